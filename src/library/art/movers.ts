// Small things that several scenes move about: leaves in the wind, the lines of the music wave, and what wraps one other
// symbol so that it can be placed as one.
import type { Bounds } from '../../kit/display.ts';
import type { Key, Layer } from '../../kit/plan.ts';
import { clip } from '../symbols.ts';
import { art } from './art.ts';

art({
  orvoURL: { fill: 'rgb(255 255 0 / 0.008)', bounds: [-154.4, -95.5, 308.8, 191.1] },
  Arowwww: { picture: '_85', scale: 0.664, bounds: [-53, -52, 106.9, 105.6] },
  Symbol: { picture: '_722', scale: 0.5, bounds: [-19.9, -41.7, 41.5, 83.5] },
  awsawffg: { picture: 'Bitmap273', scale: 0.67, bounds: [-26, -19, 52.3, 54.3] },
  asasj: { picture: '_481', scale: 0.3, bounds: [-22, -28, 28.8, 32.1] },
  asasjcopy_1: { picture: '_190', scale: 0.294, bounds: [-22, -28, 28.2, 31.5] },
  _2124tgfe: { picture: 'Bitmap85', scale: 0.25, bounds: [-1, -15, 3.3, 29.5] },
});

/** One other symbol at some place. */
const wraps = (name: string, layer: Layer, bounds: Bounds) => clip(name, { layers: [layer], bounds });

const shin = { show: 'tyytytt', x: -0.5, y: -13.1 };
wraps('rttrtrtr', shin, [-11.5, -24.1, 22.8, 48.6]);
wraps('rtvgfgfgfg', shin, [-11.5, -24.1, 22.8, 48.6]);
wraps('jugnu', { show: 'jugnufly', x: -4.8, y: 7.6 }, [-26.6, -17.3, 47.6, 39.9]);
wraps('trtttrt', { show: 'ytytytyty' }, [-253, -84, 506.5, 168.3]);
wraps('Symbol138_1', { show: 'Symbol137_1' }, [-78.5, -130.6, 157, 261.4]);
wraps('swimdressNcopy_1', { show: 'ghbfhf_1', x: -0.8, y: 37.8 }, [-80, -42, 158.3, 159.7]);
wraps(
  'mirrorr_P',
  { show: 'Mirror1', x: 4.2, y: -3.8, skewY: 180, pivotX: 0.1, pivotY: -0.3 },
  [-72.8, -40.5, 142.1, 66],
);
wraps(
  'tytyytyjjjcopy5',
  { show: 'crown03copy', x: 36.7, y: 5.5, scale: 0.165, turn: -21.6, pivotX: 156.5, pivotY: 64.2 },
  [-29.4, -21.2, 71.9, 54.9],
);

/** One other symbol that moves evenly from the first frame to the last. */
const moves = (name: string, layer: Layer, last: number, end: Key, bounds: Bounds) =>
  clip(name, { layers: [{ ...layer, keys: { [last]: end } }], bounds });

moves('ZXGZFG', { show: 'Symbol70', x: -686.1, y: -0.3 }, 29, { x: -226.8, y: 0.2 }, [-1830.1, -27.8, 2288, 55]);
moves(
  'uyuyuyyu',
  { show: 'yuysdsghgh', x: 22.3, y: 0.3, scale: 0.313 },
  99,
  { x: -1786.4, y: -363.2 },
  [0.6, -16.6, 43.8, 33.9],
);
moves(
  'uyuyuyyucopy',
  { show: 'yuysdsghghcopy', x: 22.4, y: 2, scale: 0.313 },
  78,
  { x: -1719.8, y: -432.9 },
  [0.8, -14.9, 43.8, 33.9],
);
moves('ssscopy', { show: 'sssscopy', x: 1.5, y: 0.3 }, 11, { y: 920.3 }, [178.5, -709.7, 222.5, 1317.1]);
moves('sss', { show: 'ssss', x: 1.5, y: 0.3 }, 11, { y: 920.3 }, [-73.5, 315.4, 627.9, 1207.3]);

// Leaves that the wind carries off; each turns once on its way.
moves(
  'mc_leaf',
  { show: 'leaf_13', x: -252, y: 193.7 },
  19,
  { x: 480.6, y: -462.2, turn: 360 },
  [-265, 169.7, 25.8, 48.3],
);
moves('leaf_12', { show: 'drgerty', x: 619.3, y: 63 }, 19, { x: -146.8, y: 35, turn: -360 }, [597.3, 46, 44.7, 35.7]);
moves(
  'leaf_7',
  { show: 'laf_5', x: 113.3, y: -5.6 },
  19,
  { x: -687.7, y: -19.5, turn: -360 },
  [95.4, -19.6, 37.6, 30.4],
);
moves(
  'leaf_3',
  { show: 'mc_leaf_3', scale: 1.742, turn: 153.8 },
  19,
  { x: -761.9, y: 7, turn: -206.2 },
  [-42, -42, 85.1, 85.1],
);

/** The glow on a spoon that is to be taken. */
clip('Symbol120', {
  layers: [{ show: 'Symbol121', keys: { 21: { opacity: 0 }, 44: { opacity: 1 } } }],
  bounds: [-100, -43.3, 202, 83],
});
