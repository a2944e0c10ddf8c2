// Clouds, birds and what else is in the sky.

import { art } from './art.ts';

export const burstOfLight = 'rtrtrt';
/**
 * Each is the first or sole name in its key below. A space in one of them would make art() define
 * two symbols instead.
 */
export const clouds = {
  tall: 'rtrrt',
  long: 'rtrrtcopy',
  broad: 'rttrtr',
};

// The bounds decide where a picture lies: the tall cloud's middle is at x = -206 + 348.8 / 2 =
// -31.6 and y = -66 + 139 / 2 = 3.5. rtrrtcopy5 has none, so art() counts them as zeros and
// centres its picture on (0, 0). Symbol70 comes out at (0, 0) as well, as its bounds reach equally
// far to both sides; the clip ZXGZFG shows it by this name and moves it. The long cloud has three
// names for one content.
art({
  [`${clouds.tall} rtrrt_1`]: { picture: '_159', scale: 0.688, bounds: [-206, -66, 348.8, 139] },
  [`${clouds.long} rtrrtcopy_1 rtrrtcopy2`]: { picture: '_160', scale: 0.438, bounds: [-194, -58, 407.3, 126.6] },
  [clouds.broad]: { picture: '_180_1', bounds: [-318, -104, 643, 212] },
  rtrrtcopy5: { picture: '_181_1', scale: 0.312, skewX: 180 },
  [burstOfLight]: { picture: 'Bitmap50', scale: 0.5, bounds: [-111, -73, 221, 145] },
  Mc_musiccopy: { picture: '_721', scaleX: 0.27, scaleY: 0.25, skewX: 14, skewY: 52, bounds: [-23.2, -47, 36.4, 75.1] },
  xdgzdfgzdfgzdf: { picture: '_720', scale: 0.25, turn: 53, bounds: [-33, -37.9, 65, 65] },
  Symbol70: { picture: '_719', bounds: [-1144, -27.5, 2288, 55] },
  zdfdfcopy: { picture: 'Bitmap28', scaleX: 1.056, scaleY: 1.052, bounds: [-224, -341.7, 364.3, 569.1] },
  // The pieces of the parrot, who flies in the frozen garden, too
  'mc_beak mc_beak_1': { picture: '_162', scale: 0.2, bounds: [-8, -10, 15.4, 19.8] },
  'Symbol19 Symbol19_1': { picture: '_164', scale: 0.2, bounds: [-16.1, -8.6, 32.3, 17.2] },
  'Symbol20 Symbol20_1': { picture: '_165', scale: 0.2, bounds: [-16.1, -8.6, 32.2, 17.2] },
  'Symbol21 Symbol21_1': { picture: '_167', scale: 0.13, bounds: [-4.5, -5.5, 9.1, 11] },
  'Symbol22 Symbol22copy2': { picture: '_168', scale: 0.13, bounds: [-6, -6.9, 12, 13.9] },
  'birdh birdh_1': { picture: '_171', scale: 0.2, bounds: [-9, -9, 17.4, 17.6] },
  'birdj birdj_1': { picture: '_170', scale: 0.2, bounds: [-9, -9, 17.4, 17.6] },
  'birdQasa birdQasa_1': { picture: '_169', scale: 0.3, bounds: [-12, -9, 24.3, 18.3] },
  'birdQg birdQg_1': { picture: '_172', scale: 0.2, bounds: [-8, -5, 15.4, 10.4] },
  'birdQq birdQq_1': { picture: '_173', scaleX: 0.2, scaleY: 0.188, skewX: 6, bounds: [-6.1, -8.6, 13.1, 13.3] },
  'birdr birdr_1': { picture: '_173', scale: 0.2, bounds: [-5.6, -9.2, 11.7, 14] },
});
