// The flowers that are the menu of the dressing room. Each has a dial with a picture of what it offers; the dial lights up while
// the panels show those things. flower-bed.ts says where they stand.

import { Clip } from '../../../kit/clip.ts';
import { oval } from '../../../kit/path.ts';
import type { Layer, Script } from '../../../kit/plan.ts';
import { streamOfStars } from '../../screens/sparkle.ts';
import { stopHere } from '../../scripts.ts';
import { clip, clips } from '../../symbols.ts';

const dark: Layer = { show: 'poppoo', x: -43, y: -45, scale: 0.561 };
/** What is offered would be lost before her dress. */
const mist: Layer = { draw: [{ path: oval(0, 0, 37), fill: 'rgba(255,255,255,0.6)' }] };
clip('uipopup', { pages: [[dark, mist], { show: 'xcxcvb' }], scripts: { 0: stopHere } });

const offer = (show: string, x: number, y: number): Layer => ({ show, x, y, scale: 0.5 });
const face = 'Baby_hair_rubber_in_flower_for_option_step06';
const jewels = {
  HairRubber: offer('Bitmap155', -23, -113),
  EarRing: offer('Bitmap156', -31, -124),
  Necklace: offer('Bitmap157', -25, -122),
  Hair: offer('Bitmap158', -21, -124),
  HairBow: offer('Bitmap159', -24, -112),
};
clip(face, { pages: jewels, layers: [{ name: 'BGDial', show: 'uipopup', x: 1.8, y: -93.8 }] });
clip('fgfgpppp', {
  pages: {
    Mascara: offer('Bitmap149', -2, -33),
    EyeShadow: offer('Bitmap150', -20, -29),
    Blush: offer('Bitmap151', -21, -28),
    Lipstick: offer('Bitmap152', -4, -29),
    EyeLiner: offer('Bitmap153', -12, -25),
    Concealer: offer('Bitmap154', -23, -20),
  },
  layers: [{ name: 'BGDial', show: 'uipopup', x: 9.7, y: 1.7 }],
});

const rising: Layer = { show: streamOfStars, x: 5, y: -59.5, scale: 0.777, skewX: 90, skewY: -90, closed: true };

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
      keys: { 9: { x: -6, y: 98.6, scale: 1.1, opacity: 1, ease: 0.85 }, 13: { scale: 1.05 } },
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
  layers: [rising, { name: 'mc1', show: face, x: 2.7, y: 60.3, keys: { 7: { y: 49.3 }, 14: { y: 60.3 } } }],
  scripts: { 0: (_me, game) => game.flowerAnim() },
});

/** The flowers with jewels and hair, from left to right. */
export const jewelFlowers = Object.keys(jewels).map((kind, index) => {
  const show = `Mc_Flower_Flot${index + 1}`;
  const shows: Script = (me) => {
    me.stop();
    for (const clip of ['mc2', 'mc22']) me.part(clip).part('mc1').stopAt(kind);
  };
  const shut: Layer[] = [
    { name: 'mc2', show: 'ghj', y: 25.5, pivotY: 25.5 },
    { ...rising, x: 0.5, y: -27.3 },
  ];
  const open: Layer = { name: 'mc22', show: 'mc_hair_rubber_step6', x: -8.8, y: 35.2, scale: 1.05 };
  clip(show, { pages: [shut, open], whole: true, scripts: { 0: shows, 1: shows } });
  return { name: kind, show };
});

/** Over the buds of make-up bobs a dial. */
clips(
  [1, 2, 3, 4].map((number) => `rtrtrthhhpppp${number}`),
  {
    layers: [{ name: 'mc1', show: 'fgfgpppp', x: 0.5, y: 4.7, keys: { 7: { y: -5.4 }, 14: { y: 4.7 } } }, rising],
    whole: true,
  },
);
