// What moves through several scenes: leaves in the wind, the lines of the music wave, fireflies, a flock of birds, the strips
// of sky that rush by when Tivvy is carried up; and what wraps one other symbol so that it can be placed as one.

import type { Numbers } from '../../kit/plan.ts';
import { clip } from '../symbols.ts';
import { art } from './art.ts';
import { crowns } from './crowns.ts';
import { stageFloor } from './gardens.ts';

art({
  orvoURL: { fill: 'rgb(255 255 0 / 0.008)', bounds: [-154.4, -95.5, 308.8, 191.1] },
  Arowwww: { picture: '_85', scale: 0.664, bounds: [-53, -52, 106.9, 105.6] },
  Symbol: { picture: '_722', scale: 0.5, bounds: [-19.9, -41.7, 41.5, 83.5] },
  awsawffg: { picture: 'Bitmap273', scale: 0.67, bounds: [-26, -19, 52.3, 54.3] },
  asasj: { picture: '_481', scale: 0.3, bounds: [-22, -28, 28.8, 32.1] },
  'asasjcopy asasjcopy_1': { picture: '_190', scale: 0.294, bounds: [-22, -28, 28.2, 31.5] },
  _2124tgfe: { picture: 'Bitmap85', scale: 0.25, bounds: [-1, -15, 3.3, 29.5] },

  'rttrtrtr rtvgfgfgfg': { picture: 'tyytytt', bounds: [-11.5, -24.1, 22.8, 48.6] },
  jugnu: { picture: 'jugnufly', x: -4.8, y: 7.6, bounds: [-26.6, -17.3, 47.6, 39.9] },
  trtttrt: { picture: stageFloor, bounds: [-253, -84, 506.5, 168.3] },
  mirrorr_P: { picture: 'Mirror1', skewY: 180, bounds: [-72.8, -40.5, 142.1, 66] },
  tytyytyjjjcopy5: { picture: crowns.worn, scale: 0.165, turn: -21.6, bounds: [-29.4, -21.2, 71.9, 54.9] },

  ZXGZFG: { picture: 'Symbol70', keys: { 29: { x: -226.8, y: 0.2 } }, bounds: [-1830.1, -27.8, 2288, 55] },
  uyuyuyyu: {
    picture: 'yuysdsghgh',
    scale: 0.31,
    keys: { 99: { x: -1786, y: -363 } },
    bounds: [0.6, -16.6, 43.8, 33.9],
  },
  uyuyuyyucopy: {
    picture: 'yuysdsghghcopy',
    scale: 0.31,
    keys: { 78: { x: -1720, y: -433 } },
    bounds: [0.8, -14.9, 43.8, 33.9],
  },
  ssscopy: { picture: 'sssscopy', keys: { 11: { y: 868.8 } }, bounds: [178.5, -709.7, 222.5, 1317.1] },
  sss: { picture: 'ssss', x: 1.5, y: 0.3, keys: { 11: { y: 920.3 } }, bounds: [-73.5, 315.4, 627.9, 1207.3] },
  // Leaves that the wind carries off; each turns once on its way.
  mc_leaf: { picture: 'leaf_13', keys: { 19: { x: 481, y: -462, turn: 360 } }, bounds: [-265, 169.7, 25.8, 48.3] },
  leaf_12: { picture: 'drgerty', keys: { 19: { x: -146, y: 35, turn: -360 } }, bounds: [597.3, 46, 44.7, 35.7] },
  leaf_7: { picture: 'laf_5', keys: { 19: { x: -687, y: -20, turn: -360 } }, bounds: [95.4, -19.6, 37.6, 30.4] },
  leaf_3: {
    picture: 'mc_leaf_3',
    scale: 1.742,
    turn: 154,
    keys: { 19: { x: -762, y: 7, turn: -206 } },
    bounds: [-42, -42, 85.1, 85.1],
  },
  // The glow on a spoon that is to be taken.
  Symbol120: { picture: 'Symbol121', keys: { 21: { opacity: 0 }, 44: { opacity: 1 } }, bounds: [-100, -43.3, 202, 83] },
});

/** Wings that beat once in five frames: each from its rest to another shape and back. */
const wings = (name: string, ...beats: [rest: Numbers, beat: Numbers][]) =>
  clip(name, {
    layers: beats.map(([rest, beat]) => ({ show: 'fireflywings', ...rest, keys: { 2: beat, 4: rest } })),
  });
wings(
  'wing',
  [
    { x: 5, y: -10, scaleX: 0.252, scaleY: 0.106, skewX: 5, skewY: -175 },
    { x: 5, y: -12, scaleX: 0.24, scaleY: 0.13, skewX: 22, skewY: -174 },
  ],
  [
    { x: 8, y: -12, scale: 0.193, skewX: -62, skewY: 162 },
    { x: 6, y: -13, scaleX: 0.22, scaleY: 0.17, skewX: -53, skewY: 162 },
  ],
);
wings(
  'wing1',
  [
    { x: 2, y: -14, scale: 0.189, skewX: 60, skewY: -120 },
    { x: 4, y: -14, scaleX: 0.189, scaleY: 0.17, skewX: 61, skewY: -132 },
  ],
  [
    { x: -1, y: -16, scale: 0.189, skewX: 15, skewY: -165 },
    { x: 1, y: -15, scaleX: 0.2, scaleY: 0.16, skewX: 4, skewY: -168 },
  ],
);
clip('jugnufly', {
  layers: ['wing', 'fxdgdf', 'wing1'].map((show) => ({ show, keys: { 5: { y: -4 }, 10: { y: 0 } } })),
  bounds: [-21.8, -24.9, 47.6, 39.9],
});

/** A wing beat of three pictures; the first is seen twice as long. */
const bird = (name: string, first: number) => {
  const [up, level, down] = [-54, -17, -9].map((y, index) => ({
    show: `Bitmap${first + index}`,
    x: -69,
    y,
    scale: 0.5,
  }));
  clip(name, { pages: [up!, level!, down!, up!], bounds: [-69, -54, 139.5, 108] });
};
bird('yuysdsghgh', 196);
bird('yuysdsghghcopy', 199);

clip('sssscopy', {
  layers: [-710, -265, 237].map((y) => ({ show: '_272', x: 178, y, scaleX: 0.9, scaleY: 0.594 })),
  bounds: [177, -710, 222.5, 1317.1],
});
clip('ssss', {
  layers: [
    ...[-604.9, -180.4, 283].map((y) => ({ show: '_271', x: -75, y, scaleX: 0.863, scaleY: 0.587 })),
    ...[-572.9, -148.4, 315].map((y) => ({ show: '_270', x: 431, y, scaleX: 0.871, scaleY: 0.49 })),
  ],
  bounds: [-75, -604.9, 628, 1207.3],
});
