// Tivvy's hands and lower arms. Each clip is a set of shapes, one a frame: a pose holds the frame that it needs and picks
// another one when the gesture changes.

import type { Layer } from '../../kit/plan.ts';
import { touchable } from '../art/art.ts';
import { clip, clips } from '../symbols.ts';

const at = (show: string, x: number, y: number, scale = 0.3, more: Layer = {}): Layer => ({
  show,
  x,
  y,
  scale,
  ...more,
});

/** The shapes of `c_finger1_1` by what they do. */
export const hand = {
  resting: 0,
  admiring: 1,
  reaching: 2,
  loose: 3,
  letting: 4,
  waiting: 5,
  thinking: 7,
  besideFace: 8,
  atChest: 9,
  underChin: 10,
  dancing: 11,
  fist: 12,
  framing: 13,
  gripping: 15,
  wagging: 16,
  spread: 17,
  offering: 18,
  waving: 20,
  aroundGlass: 21,
  pointing: 22,
  ribbonStick: 24,
  snapping: 25,
  warning: 26,
  inMirror: 32,
  shouting: 33,
};

const shapes = [
  at('_8', -13, -15),
  at('_179', -20, -16),
  at('_258', -15, -16),
  at('_257', -16, -15),
  at('_255', -15, -15),
  at('_178', -16, -21),
  at('_336', 0, 14, 0.3, { turn: -90 }),
  at('_263', -2, 26.3, 0.3, { turn: -90 }),
  at('_264', 0, -17),
  at('_259', -2, -10),
  at('_174', 0, -10),
  at('_16', -4, -16),
  at('_157', -11, -13),
  at('_338', -9, -16),
  at('_340', -13, -17),
  at('_156', -19, -17),
  at('_333', -11, -15),
  at('_339', -10, -21),
  at('_158', -6, -20),
  null,
  at('_161', -17, -13),
  at('_346', -2, -10),
  at('efwe', 1, -18, 0.205),
  [at('_322', -1, -5), at('_321', -4.3, 86.1, 0.445, { turn: -83.8 }), at('_323', 2, -15)],
  [at('_156', 24, 5.5, 0.3, { skewX: 66.7, skewY: -113.3 }), at('_321', -77, -5, 0.445)],
  at('_265', 17.8, -5, 0.3, { skewX: 45, skewY: -135 }),
  at('_576', 0, -17),
  null,
  at('_265', -5, -11),
  at('_16', 19.4, -11.6, 0.3, { skewX: 21.7, skewY: -158.3 }),
  at('_319', -16, -14),
  at('_339', -13.9, -11.3, 0.3, { turn: -15 }),
  at('Bitmap148', -65, -23, 0.5),
  at('Hand4456', -11, -17, 0.204),
];
clips(['c_finger1_1', 'c_finger1copy2', 'c_finger1copy3'], { pages: shapes });
// Whoever makes a wish at the globe neither points nor shouts.
clip('c_finger1', { pages: { ...shapes, [hand.pointing]: null, [hand.shouting]: null } });

const lowerArm = at('_7', -13, -27);
clip('hand1', { pages: [lowerArm, at('_17', -13, -27), at('_337', -14, -21)] });
clip('hand', { pages: { 1: lowerArm, 2: null, 7: at('_73', -13, -27, 0.296) } });

clip('c_finger', {
  pages: {
    0: at('_8', -13, -15),
    2: at('_258', -15, -16),
    3: at('_257', -16, -15),
    13: { show: '_67', centred: true, scaleX: 0.349, scaleY: 0.367, skewY: 180 },
    15: { show: '_79', centred: true, scale: 0.3 },
    16: { show: '_77', centred: true, scale: 0.3 },
    23: { show: '_76', centred: true, scale: 0.194 },
    25: [
      { show: 'Bitmap130', centred: true, scale: 0.25 },
      { show: 'mc_showelcopy', scale: 1.306, turn: -42 },
      { show: 'Bitmap129', centred: true, scale: 0.25 },
    ],
    26: { show: '_80', centred: true, scale: 0.3 },
  },
});

// In three-quarter view an elbow lies at (0, -20) and a wrist at (0, -14), whatever shape is shown.

const turned = (show: string, scale = 0.3): Layer => ({ show, centred: true, scale });

clip('bhand', {
  pages: [
    { ...at('_17', -11.9, -21), scaleX: 0.276, scaleY: 0.289, skewX: 3.2, skewY: 3.2 },
    turned('_35'),
    null,
    turned('_34'),
  ],
});

const remote: Layer[] = [
  { ...turned('_56', 0.098), turn: -90 },
  { show: 'mc_tvremote', turn: -99.2 },
  { ...turned('_57', 0.206), turn: -90 },
];
/** The shapes of `bpaw`, in three-quarter view. */
export const turnedHand = {
  holdingTablet: 8,
  fist: 12,
  near: 17,
  far: 19,
  complaining: 22,
  knowing: 24,
  remote: 25,
};
clip('bpaw', {
  frames: 28,
  pages: {
    0: at('_8', 15.9, -14.7, 0.247, { skewY: 180 }),
    1: at('_257', 0.8, 3.8, 0.24, { turn: -94.5 }),
    8: turned('_51'),
    12: turned('_26'),
    17: turned('_33'),
    19: turned('_32'),
    20: turned('_53', 0.202),
    22: turned('_66', 0.201),
    24: turned('_67'),
    25: remote,
  },
});

clip('mc_tvremote', {
  layers: [touchable('M-24-7h48v14h-48z'), { show: '_55', centred: true, scale: 0.196 }],
  whole: true,
});
clip('mc_showelcopy', {
  layers: [touchable('M-60-14h120v28h-120z'), { show: '_457', centred: true, scale: 0.444 }],
  whole: true,
});
