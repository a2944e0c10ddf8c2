// Clouds, birds and what else is in the sky.

import { art } from './art.ts';

art({
  'rtrrt rtrrt_1': { picture: '_159', scale: 0.688, bounds: [-206, -66, 348.8, 139] },
  'rtrrtcopy rtrrtcopy_1 rtrrtcopy2': { picture: '_160', scale: 0.438, bounds: [-194, -58, 407.3, 126.6] },
  rttrtr: { picture: '_180_1', bounds: [-318, -104, 643, 212] },
  rtrrtcopy5: { picture: '_181_1', scale: 0.312, skewX: 180 },
  crownacopy2: { picture: '_182_1', scale: 0.605, frames: 20, bounds: [-52, -40, 105.3, 81.7] },
  rtrtrt: { picture: 'Bitmap50', scale: 0.5, bounds: [-111, -73, 221, 145] },
  Mc_musiccopy: { picture: '_721', scaleX: 0.27, scaleY: 0.25, skewX: 14, skewY: 52, bounds: [-23.2, -47, 36.4, 75.1] },
  xdgzdfgzdfgzdf: { picture: '_720', scale: 0.25, turn: 53, bounds: [-33, -37.9, 65, 65] },
  Symbol70: { picture: '_719', bounds: [-1144, -27.5, 2288, 55] },
  zdfdfcopy: { picture: 'Bitmap28', scaleX: 1.056, scaleY: 1.052, bounds: [-224, -341.7, 364.3, 569.1] },
  uuiuiui_1: { picture: 'Bitmap29', bounds: [-157.3, -200.2, 315, 401] },
  ewewedffd_1: { picture: 'levelpatch', scaleX: 1.691, scaleY: 1.296, bounds: [-593, -352, 1207.4, 727.1] },
  f1copy_1: { picture: '_185', scale: 0.67 },
  f2copy_1: { picture: '_186', scale: 0.61 },
  f3copy_1: { picture: '_187', scale: 0.45 },
  f4copy_1: { picture: '_188', scale: 0.37 },
  f5copy_1: { picture: '_189', scale: 0.296 },
  asasjcopy: { picture: '_190', scale: 0.294 },
});
