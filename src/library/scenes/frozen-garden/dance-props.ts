// What Tivvy can dance with: a fan of feathers, a hoop, a tambourine or a ribbon, each in a soap bubble that Zaveda has blown.
// They bob along the front of the stage until a finger bursts them.

import { times } from '../../../kit/list.ts';
import { oval } from '../../../kit/path.ts';
import type { Key, Layer } from '../../../kit/plan.ts';
import { shades } from '../../art/art.ts';
import { still } from '../../characters/figure.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip, once } from '../../symbols.ts';

/** Thirteen feathers spring from one joint. */
const feather: Layer = { show: 'fdfdeeew', x: 7, y: 84, pivotX: -168.7, pivotY: 78.6, scale: 0.649 };
clip('featherfan', {
  layers: [
    { show: 'Bitmap169', x: -8, y: 69, scale: 0.5 },
    ...times(13, (index) => ({ ...feather, turn: index * 11.25 - 135 })),
    { show: 'Bitmap168', x: -59, y: 18 },
  ],
});

/** Two ribbons are tied to the tambourine. However it is held, they hang, and swing a little. */
const ribbon = (path: string, colour: string, edge: string, swings: number): Layer => ({
  draw: [
    { path, line: edge, width: 7 },
    { path, line: colour, width: 4.4 },
  ],
  turn: swings,
  keys: { 9: { turn: -swings }, 18: { turn: swings } },
});
clip('ribbons of the tambourine', {
  frames: 18,
  layers: [
    ribbon('M0 0C-9 9 5 17-3 27C-7 33-5 37-7 41', '#ff6db3', '#c2347c', 7),
    ribbon('M0 0C8 7-1 16 7 24C11 29 7 32 9 35', '#7fd8ff', '#2f8fc4', -5),
  ],
});
clip('tambourine in a bubble', {
  layers: [
    { show: 'Tambourine', ...still(), turn: 64 },
    { show: 'ribbons of the tambourine', x: 14, y: 18 },
  ],
});

/** Light inside the bubble, so that what floats in it can be told from the flowers behind. */
const bright = shades(
  [0, 4, 0],
  [0, 4, 45],
  'rgba(255,255,255,0.92)',
  'rgba(248,252,255,0.8)',
  'rgba(214,236,255,0.3)',
);
const things = {
  fan: { show: 'featherfan', x: -3.1, y: 5.6, scale: 0.178, turn: 37.7, opacity: 0.898 },
  hulahoop: { show: 'hoop in a bubble', centred: true, x: -1.6, y: 2.7, scale: 0.41, turn: -17.7 },
  dafli: { show: 'tambourine in a bubble', x: -1.1, y: -4, scale: 0.82 },
  ribbon: { show: 'Bitmap193', x: -31, y: -26, scale: 0.5 },
};
clip('bubble1', {
  pages: things,
  layers: [{ show: 'poppoo', x: -50.8, y: -47.2, scale: 0.649 }, { draw: [{ path: oval(0, 4, 45), fill: bright }] }],
});

/** What a bubble leaves for a moment as it bursts. */
const splash = (from: number): Layer => {
  const to = from + 2;
  return { show: 'Bitmap266', centred: true, x: 5, y: -3, scale: 0.627, from, to, keys: { [to]: { scale: 1 } } };
};

/** What the child chooses leaves its bubble at once, and flies in a bow to where Tivvy holds it as her dance begins: when
 * the other bubbles have burst. */
const flies = (name: string, thing: Layer, held: Key, bow = 50): string => {
  once(`${name} to her hand`, { ...thing, keys: { 9: held } });
  clip(`${name} flies`, {
    layers: [
      { show: `${name} to her hand`, from: 1, keys: { 5: { y: -bow, ease: 1 }, 10: { y: 0, ease: -1 } } },
      splash(1),
    ],
    scripts: { 0: stopHere, 10: stopHere },
  });
  return name;
};
/** As thin as round her waist. */
const hoop = { ...things.hulahoop, show: 'Bitmap192', scale: 0.18 };
const flying = [
  flies('fan', things.fan, { x: 74.5, y: -116.3, scale: 0.167, turn: 203.5 }),
  // It slips under her feet, and rises round her.
  flies('hulahoop', hoop, { x: -85.3, y: -52.5, scale: 0.349, turn: 0 }, 0),
  flies('dafli', things.dafli, { x: -201.1, y: -107.4, scale: 0.667 }),
  flies('ribbon', things.ribbon, { x: -386, y: -148, scale: 0.4 }),
];

/** Where both float, the whole bubble and the bursting one. */
const bubbles: readonly (readonly [x: number, whole: string, bursting: string])[] = [
  [260, 'ba4343fnewcopy4', 'ba4343fnewcopy8'],
  [132, 'ba4343fnewcopy3', 'ba4343fnewcopy7'],
  [-2.2, 'ba4343fnewcopy2', 'ba4343fnewcopy6'],
  [-136.2, 'ba4343fnew', 'ba4343fnewcopy5'],
];
const floating = bubbles.flatMap(([x, whole, bursting], index): Layer[] => {
  const inside: Layer = { show: 'bubble1', ...still(index) };
  once(`${whole} swells`, { ...inside, scale: 0.3, keys: { 4: { scale: 1.12, ease: 0.5 }, 7: { scale: 1 } } });
  clip(whole, {
    frames: 15,
    whole: true,
    layers: [{ name: 'swelling', show: `${whole} swells`, keys: { 7: { y: -6 }, 14: { y: 0 } } }],
  });
  // What was in it is gone with it: half faded among drops and flowers, nobody could tell what it is.
  clip(bursting, {
    layers: [splash(5), { ...inside, to: 4, keys: { 4: { scale: 1.05 } } }],
    scripts: { 9: ends((game) => game.bubbleBurst()) },
  });
  const place = { x, y: -3.9, scale: 0.902, skewY: 180 };
  return [
    { name: flying[index]!, show: `${flying[index]} flies`, ...place, from: 1 },
    { name: `bubble0${index + 1}`, show: whole, ...place, to: 0 },
    { name: `bubble0${index + 1}1`, show: bursting, ...place, from: 1 },
  ];
});
clip('bubble', { layers: floating, scripts: { 0: stopHere } });
