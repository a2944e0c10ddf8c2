// What the fairies bring into the frozen garden: Zir the rainbow, and Zazor a bed of flowers whose seven buds open one after the
// other. When Zaveda has passed, all of it grows.

import type { Key, Layer } from '../../../kit/plan.ts';
import { album } from '../../album.ts';
import { stopHere, waits } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { glow } from './glow.ts';

clip('rainbow8', {
  layers: [{ show: 'rainbowice', x: -128.9, y: -62.5 }],
  scripts: { 0: waits },
});

interface Bud {
  x: number;
  y: number;
  scaleX: number;
  scaleY?: number;
  skewX: number;
  skewY?: number;
}
/** A closed bud that leaps open, a third too large at first. */
function opens(at: number, { scaleX, scaleY = scaleX, skewX, skewY = skewX, ...where }: Bud): Layer {
  const sized = (by: number) => ({ scaleX: scaleX * by, scaleY: scaleY * by });
  return {
    show: 'yuyuuy',
    mode: 'single',
    ...where,
    ...sized(1),
    skewX,
    skewY,
    keys: {
      [at - 4]: sized(1),
      [at - 1]: sized(0.88),
      [at]: { ...sized(1.1), start: 1, jump: true },
      [at + 2]: sized(1.33),
      [at + 6]: sized(1),
    },
  };
}

clip('fula11', {
  frames: 75,
  layers: [
    glow(-411, 10, 3.4, 24),
    glow(-270, 50, 3.4, 31),
    glow(320, 20, 3.4, 42),
    glow(430, 30, 3.4, 49),
    { show: 'erergfg', x: 352.5, y: 22.3 },
    opens(30, { x: -251.7, y: 79, scaleX: 0.535, skewX: 5, skewY: -175 }),
    opens(24, { x: -411.4, y: 35.1, scaleX: 0.495, skewX: -11.3 }),
    { show: 'Bitmap170', x: -592, y: -12 },
    opens(30, { x: -292.6, y: -3.4, scaleX: 0.325, skewX: 42.2, skewY: -137.8 }),
    opens(24, { x: -380.4, y: -23.4, scaleX: 0.325, skewX: 7 }),
    { show: 'rttrerh', x: -444.5, y: -60.5 },
    { show: 'Symbol127', x: -289, y: 33 },
    { show: 'Bitmap176', x: 373, y: 47 },
    { show: 'Bitmap175', x: 433, y: -58 },
    opens(48, { x: 465.9, y: 63.3, scaleX: 0.325, skewX: -66.4 }),
    { show: 'Bitmap172_1', x: 323, y: -28 },
    { show: 'Bitmap174', x: 207, y: 15 },
    opens(48, { x: 386.6, y: -4.2, scaleX: 0.325, skewX: 7 }),
    opens(42, { x: 319.9, y: 34.1, scaleX: 0.544, skewX: -10.2 }),
    { show: 'Bitmap173', x: 183, y: -160 },
  ],
  scripts: { 0: waits },
});

const sparkle = (x: number, y: number, scale: number): Layer => ({
  show: 'gfgfgfiooi',
  x,
  y,
  scale,
  pivotX: 2.8,
  from: 2,
  to: 48,
});
const open: Layer = { show: 'yuyuuy', mode: 'single', start: 1 };

/** Swells from what it was to `end` within a second, a little more at first. */
function grows(layer: Layer, from: number, end: Key, last = from + 24): Layer {
  const { scale = 1, scaleX = scale, scaleY = scale } = end;
  const settles = last - 5;
  return {
    ...layer,
    keys: {
      ...layer.keys,
      [from]: { ...layer.keys?.[from] },
      [settles]: { ...end, scaleX: scaleX * 1.07, scaleY: scaleY * 1.07, ease: -0.3 },
      [last]: { ...end, scaleX, scaleY },
    },
  };
}
/** The frost on a plant melts away, and it stands there in its own colours. */
const thaws = (frosted: Layer, from: number): Layer => ({
  ...frosted,
  to: from + 11,
  keys: { [from]: {}, [from + 11]: { opacity: 0 } },
});
const becomes = (frosted: Layer, at: number, green: Layer): Layer[] => [thaws(frosted, at), { ...green, from: at }];

clip('rtyyr', {
  layers: [
    { show: 'Bitmap172', scale: 0.635, pivotX: 136, pivotY: 158 },
    { show: 'Bitmap172', x: -52, y: 46, scale: 0.432, turn: -12.7, pivotX: 136, pivotY: 158 },
  ],
});

clip('fula11copy', {
  frames: 50,
  layers: [
    glow(-430, 0, 5, 9),
    glow(-180, 50, 5, 14),
    glow(330, 0, 5, 20),
    glow(490, 0, 5, 25),
    sparkle(250.9, 27.1, 0.48),
    sparkle(385, 32.3, 0.573),
    sparkle(484, 4.4, 0.573),
    sparkle(-431.9, -21.4, 0.573),
    sparkle(-299, 32.3, 0.573),
    sparkle(-155.6, 16.1, 0.573),
    thaws({ show: 'Bitmap176', x: 373, y: 47 }, 10),
    thaws({ show: 'Bitmap174', x: 207, y: 15 }, 6),
    grows({ ...open, x: -411.4, y: 35.1, scale: 0.495, turn: -11.3 }, 2, { x: -414.5, y: 3.7, scale: 0.71 }),
    grows({ ...open, x: -251.7, y: 79, scale: 0.535, skewX: 5, skewY: -175 }, 9, { x: -245.8, y: 67.5, scale: 0.73 }),
    grows({ show: 'rttrerh', x: -444.5, y: -60.5 }, 9, { x: -420.6, y: -97.2, scale: 1.95, turn: 33.7 }),
    grows({ show: 'awsawffg', x: 398.7, y: 65.4 }, 25, { x: 391, y: 36.4, scale: 2.19 }),
    ...becomes({ show: 'Bitmap175', x: 433, y: -58 }, 24, {
      show: 'dsdbbfe',
      x: 479.5,
      y: -35.3,
      scale: 0.566,
      skewX: -29,
      skewY: 151,
    }),
    grows({ ...open, x: 465.9, y: 63.3, scale: 0.325, turn: -66.4 }, 0, { x: 473.2, y: 53.6, scale: 0.49 }),
    grows({ ...open, x: 386.6, y: -4.2, scale: 0.325, turn: 7 }, 0, { x: 391.1, y: -32.7, scale: 0.52 }),
    grows(
      { show: 'erergfg', x: 352.5, y: 22.3 },
      0,
      { x: 309.6, y: -23.1, scaleX: 2.61, scaleY: 2.02, skewX: 3.5 },
      49,
    ),
    ...becomes(
      { show: 'Bitmap172_1', x: 323, y: -28 },
      11,
      grows({ show: 'ty656u7', x: 455, y: 63.9 }, 11, { x: 461.2, y: 54.3, scale: 1.09 }),
    ),
    thaws({ show: 'Bitmap173', x: 183, y: -160 }, 10),
    grows({ show: 'rtyyr', x: 316.9, y: 7.9 }, 11, { x: 310.4, y: -21.3, scaleX: 1.09, scaleY: 1.25 }),
    grows({ ...open, x: 319.9, y: 34.1, scale: 0.544, turn: -10.2 }, 11, { x: 310.5, y: 14, scale: 0.7 }),
    grows({ show: 'ghhgrr', x: 371.2, y: 49.9 }, 11, { x: 369.7, y: 47.7, scaleX: 1.09, scaleY: 1.34 }),
    grows({ show: 'tytytyjjyy', x: 495.6, y: -22.9 }, 16, { x: 505.6, y: -40.5, scale: 1.09 }),
    grows({ show: 'dewewgfgtf', x: -130.6, y: 59.1 }, 0, { x: -58.9, y: 44.9, scale: 1.6, turn: 15 }, 49),
    ...becomes(
      { show: 'Symbol128', x: -342, y: 40.5 },
      16,
      grows({ show: 'rtrtrtrtrs', x: -341.8, y: 35.1 }, 16, { y: 40.7, scale: 1.07 }),
    ),
    grows({ ...open, x: -380.4, y: -23.4, scale: 0.325, turn: 7 }, 7, { x: -383, y: -27.5, scale: 0.35 }),
    grows({ ...open, x: -292.6, y: -3.4, scale: 0.325, skewX: 42.2, skewY: -137.8 }, 7, {
      x: -289.4,
      y: -6.2,
      scale: 0.48,
    }),
    ...becomes(
      { show: 'Symbol127', x: -289, y: 33 },
      7,
      grows({ show: 'rtrt454545', x: -386.8, y: 38.6 }, 7, { x: -389.7, scale: 1.07 }),
    ),
  ],
  scripts: { 49: stopHere },
});

clip(
  'ytytytjs',
  album(
    3,
    [{ show: 'fula11', mode: 'single' }, { show: 'fula11', mode: 'single', start: 74 }, { show: 'fula11copy' }],
    { scripts: { 0: waits } },
  ),
);
