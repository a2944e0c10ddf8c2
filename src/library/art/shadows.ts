// The shadows on the ground: one soft oval, as large as whoever throws it needs it.

import { art } from './art.ts';

export const shadows = {
  plain: '_18',
  tivvy: 'SHADOW22',
  fairy: 'shadoqw',
  wide: 'shadow000',
  bottle: 'shdddd',
};

art({
  [`hshadow hshadow_1 ${shadows.tivvy}`]: {
    picture: shadows.plain,
    scaleX: 0.51,
    scaleY: 0.52,
    bounds: [-69, -14, 138.2, 29.2],
  },
  [shadows.fairy]: { picture: shadows.plain, scaleX: 0.282, scaleY: 0.346 },
  [`${shadows.wide} shadow1 Symbol50`]: { picture: shadows.plain, scale: 0.53, bounds: [-72, -15, 143.6, 29.8] },
  [shadows.bottle]: { picture: shadows.plain, scaleX: 0.578, scaleY: 0.743 },
});
