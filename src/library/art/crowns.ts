// Tivvy's crown, wherever it is seen.

import { art } from './art.ts';

/**
 * `plain` is the picture that `small` and `won` show below; the other four are names of symbols.
 */
export const crowns = {
  plain: '_46',
  small: 'crown0',
  won: 'crowna_1',
  worn: 'crown03copy',
  onCloud: 'crownacopy2',
};

// A space parts two names, so `crowna` is the same symbol as `won`.
art({
  [crowns.small]: { picture: crowns.plain, scale: 0.25, bounds: [-30, -23, 59.6, 46.3] },
  [`${crowns.won} crowna`]: { picture: crowns.plain, scale: 0.45, frames: 16, bounds: [-53, -40, 106.7, 82.8] },
  [crowns.worn]: { picture: '_581', scale: 0.917, bounds: [-209, -101, 387.2, 204.6] },
  [crowns.onCloud]: { picture: '_182_1', scale: 0.605, frames: 20, bounds: [-52, -40, 105.3, 81.7] },
});
