// The flowers that are the menu of the dressing room. Each has a dial with a picture of what it offers; the dial lights up while
// the panels show those things. flower-bed.ts says where they stand.

import { Clip } from '../../../kit/clip.ts';
import type { Key, Layer, Plan, Script } from '../../../kit/plan.ts';
import { album } from '../../album.ts';
import { stopHere } from '../../scripts.ts';
import { clip, clips } from '../../symbols.ts';

clip(
  'uipopup',
  album(
    2,
    [
      { show: 'poppoo', x: -43, y: -45, scale: 0.561, turn: -0.6 },
      { show: 'xcxcvb', x: -0.6, y: 0.1 },
    ],
    { scripts: { 0: stopHere } },
  ),
);

type Picture = readonly [kind: string, picture: string, x: number, y: number];
const dials = (name: string, pictures: readonly Picture[], at: Layer) =>
  clip(
    name,
    album(
      pictures.length,
      pictures.map(([, show, x, y]) => ({ show, x, y, scale: 0.5 })),
      {
        labels: Object.fromEntries(pictures.map(([kind], index) => [kind, index])),
        layers: [{ name: 'BGDial', show: 'uipopup', ...at }],
        scripts: { 0: stopHere },
      },
    ),
  );
dials(
  'Baby_hair_rubber_in_flower_for_option_step06',
  [
    ['HairRubber', 'Bitmap155', -23, -113],
    ['EarRing', 'Bitmap156', -31, -124],
    ['Necklace', 'Bitmap157', -25, -122],
    ['Hair', 'Bitmap158', -21, -124],
    ['HairBow', 'Bitmap159', -24, -112],
  ],
  { x: 1.8, y: -93.8 },
);
dials(
  'fgfgpppp',
  [
    ['Mascara', 'Bitmap149', -2, -33],
    ['EyeShadow', 'Bitmap150', -20, -29],
    ['Blush', 'Bitmap151', -21, -28],
    ['Lipstick', 'Bitmap152', -4, -29],
    ['EyeLiner', 'Bitmap153', -12, -25],
    ['Concealer', 'Bitmap154', -23, -20],
  ],
  { x: 9.7, y: 1.7 },
);

// Flowers that offer jewels and hair

const face = 'Baby_hair_rubber_in_flower_for_option_step06';
const rising = { skewX: 90, skewY: -90 };

/** Its dial grows out of the flower; then the flower is open. */
clip('ghj', {
  layers: [
    {
      name: 'mc1',
      show: face,
      x: 2.1,
      y: 79.5,
      scale: 0.689,
      opacity: 0,
      keys: { 9: { x: -6, y: 98.6, scale: 1.1, opacity: 1, ease: 0.85 }, 13: { scale: 1.05 }, 14: {} },
    },
  ],
  scripts: {
    0: stopHere,
    14: (me, game) => {
      me.stop();
      game.flowerAnim();
      if (me.parent instanceof Clip) me.parent.stopAt(1);
    },
  },
});

clip('mc_hair_rubber_step6', {
  layers: [
    { show: 'sta1r', x: 5, y: -59.5, scale: 0.777, ...rising, closed: true },
    { name: 'mc1', show: face, x: 2.7, y: 60.3, keys: { 7: { y: 49.3 }, 14: { y: 60.3 } } },
  ],
  scripts: { 0: (_me, game) => game.flowerAnim() },
});

export const jewels = ['HairRubber', 'EarRing', 'Necklace', 'Hair', 'HairBow'];
jewels.forEach((kind, index) => {
  const shows: Script = (me) => {
    me.stop();
    for (const clip of ['mc2', 'mc22']) me.part(clip).part('mc1').stopAt(kind);
  };
  clip(`Mc_Flower_Flot${index + 1}`, {
    layers: [
      { name: 'mc2', show: 'ghj', y: 25.5, pivotY: 25.5, to: 0 },
      { show: 'sta1r', x: 0.5, y: -27.3, scale: 0.816, ...rising, to: 0 },
      { name: 'mc22', show: 'mc_hair_rubber_step6', x: -8.8, y: 35.2, scale: 1.05, from: 1 },
    ],
    whole: true,
    scripts: { 0: shows, 1: shows },
  });
});

// Buds, and the dials of make-up over them

const sway = (show: string, rest: Key & { x: number; y: number }, leans: Key): Layer => ({
  show,
  ...rest,
  keys: { 10: leans, 20: { turn: 0, scaleX: 1, ...rest } },
});
clip('erdrervv', {
  layers: [
    sway('rrr', { x: 13.2, y: 45.3 }, { scaleX: 1.03 }),
    sway('f1', { x: 7.8, y: 4.8 }, { x: 9.8, y: 4.6, turn: 3 }),
    sway('f2', { x: -12.9, y: -2.7 }, { x: -14, turn: -2 }),
    sway('f3', { x: -5.1, y: -30.9 }, { x: -2.8, y: -32, turn: 5 }),
    sway('f4', { x: -20.4, y: -38.5 }, { x: -21.8, y: -37.9, turn: -5.2 }),
    sway('f5', { x: -18.2, y: -48.1 }, { x: -18.4, y: -50.1 }),
    sway('asasj', { x: -3.1, y: -26.6 }, { y: -29.4 }),
  ],
  scripts: { 0: stopHere, 20: (me) => me.playFrom(1) },
});

/** A bud, and the flower that it becomes. */
export const [shut, inBloom] = [0, 1];
clips(['yuyuuynew', ...[1, 2, 3, 4, 5].map((number) => `yuyuuynew${number}`)], {
  layers: [
    { name: 'flower01', show: 'erdrervv', x: 25.2, y: 26.1, turn: -12, pivotX: 19.4, pivotY: 57.5, to: shut },
    { show: 'Bitmap138', x: 16, y: 16, scale: 0.5, to: shut },
    { show: '_483', x: -111, y: -79, scale: 0.768, from: inBloom },
  ],
  whole: true,
  scripts: { [shut]: stopHere },
});

const bob = [4.7, 3.4, 2.2, 0.8, -0.6, -2.1, -3.7, -5.4, -4.1, -2.7, -1.3, 0.1, 1.6, 3.1, 4.7];
const dial: Plan = {
  layers: [
    { name: 'mc1', show: 'fgfgpppp', x: 0.5, keys: Object.fromEntries(bob.map((y, frame) => [frame, { y }])) },
    { show: 'sta1r', x: 5, y: -59.5, scale: 0.777, ...rising },
  ],
  whole: true,
};
clips(
  [1, 2, 3, 4].map((number) => `rtrtrthhhpppp${number}`),
  dial,
);
