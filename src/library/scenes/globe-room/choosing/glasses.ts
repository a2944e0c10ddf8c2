// Six glasses of juice. Each stands full until it is played; then the juice sinks, and the straw below it grows. In Tivvy's
// hand stands the one that was chosen.

import { oval } from '../../../../kit/path.ts';
import type { Layer } from '../../../../kit/plan.ts';
import { counted } from '../../../album.ts';
import { shades } from '../../../art/art.ts';
import { juiceGlass } from '../../../art/globe-outlines.ts';
import { largeBubble } from '../../../art/globe-room.ts';
import { still } from '../../../characters/figure.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

const { juice, straw, strawEnd, inside: mask, slice } = juiceGlass;
/** A full glass of juice is so high. */
const deep = 57.9;
const empty = 28;

/** The straw's colour and how many times longer it is in the empty glass, the end for her lips, the juice's surface, and its
 * body with what is left of its height at the end. */
const juices = [
  ['mango1_juice', 'trtrt3', 2.8, '_349', 'trtre334', 'rfereg', 0.04],
  ['orange_juice', 'TRTRHH', 2.81, '_349', 'Tween5', 'rerg4', 0.04],
  ['choco_juice', 'rer1', 2.87, '_355', 'VEE', 'ERERG', 0.07],
  ['Strawberry_juice', 'ru74h', 2.92, '_358', 'gr3', 'rt44h', 0.06],
  ['Kiwi_juice', '_2124tgfe', 2.8, '_362', 'fegtt', 'greev', 0.1],
  ['mixjuice_juice', 'reer3', 2.85, '_362', 'ferh', 'e3rr34', 0.08],
] as const;
export const glasses = juices.map(([glass]) => glass);

const onJuice: Readonly<Record<string, Layer[]>> = {
  Strawberry_juice: [
    {
      show: 'Strawberryslicecut2',
      y: 2,
      scale: 0.262,
      to: 24,
      keys: { 24: { y: 44, scale: 0.19, turn: 24, opacity: 0 } },
    },
  ],
  // The last drops of orange lie on the bottom, full of pulp.
  orange_juice: [{ show: 'Tween6', y: juice.bottom, mask, from: empty, to: empty }],
};
const behindRim: Readonly<Record<string, Layer[]>> = {
  orange_juice: [{ show: 'iuge3', ...slice, scale: 0.6, turn: 37.5, pivotY: 6.4 }],
  Kiwi_juice: [{ show: '_361', ...slice, scale: 0.3, centred: true }],
};

for (const [glass, colour, longer, end, surface, body, left] of juices) {
  // One straw is drawn in its full length, the others as long as they are in a full glass.
  const [short, long, half] = colour === 'trtrt3' ? [1 / longer, 1, 42] : [1, longer, 14.8];
  clip(glass, {
    layers: [
      { show: '_351', ...juiceGlass.front },
      { show: colour, ...straw, pivotY: -half, scaleY: short, keys: { [empty]: { scaleY: long } } },
      { show: end, ...strawEnd },
      ...(onJuice[glass] ?? []),
      { show: surface, y: juice.top, mask, to: empty, keys: { [empty]: { y: juice.bottom } } },
      {
        show: body,
        y: juice.top + deep / 2,
        mask,
        to: empty,
        keys: { [empty]: { y: juice.bottom + (deep * left) / 2, scaleX: 1.1, scaleY: left } },
      },
      ...(behindRim[glass] ?? []),
      { show: 'Bitmap82', ...juiceGlass.back },
    ],
    scripts: { 0: stopHere, [empty + 1]: stopHere },
  });
}

clip('Tween6', {
  layers: [
    {
      draw: [
        { path: oval(0, 0, 15, 3.9), fill: shades([0, -4], [0, 4], '#ffd890', '#ff9d33') },
        { path: 'M-8-0.600h1M-3 1.400h1M2-1.200h1M6 0.900h1M10-0.300h1', line: '#fff0c8', width: 1.2 },
      ],
    },
  ],
});

const labels = counted('Juice', 1, 6);
clip('mc_drink_in_tivvy_hand_Step4copy', {
  pages: glasses.map((show, index) => ({ name: `glass${index || ''}`, show })),
  labels,
});
/** The flying bubbles are all alike; this is what makes each a juice of its own. */
clip('drink1', { pages: glasses.map((show) => ({ show, ...still() })), labels, scripts: { 0: stopHere } });

/** A soap bubble closes round her empty glass, and carries it off past her elbow. */
const away = 28;
clip('emptyGlassLeaves', {
  layers: [
    {
      name: 'bubble',
      show: 'emptyGlassInBubble',
      keys: {
        5: { x: 34, y: 30, scale: 0.8 },
        15: { x: 104, y: 30, scale: 0.74 },
        [away - 4]: { x: 160, y: -32, scale: 0.7, opacity: 0.9 },
        [away]: { x: 176, y: -50, scale: 0.9, opacity: 0 },
      },
    },
  ],
  scripts: { 0: (me) => me.part('bubble').playFrom(0), [away]: stopHere },
});
clip('emptyGlassInBubble', {
  layers: [
    { name: 'glass', show: 'emptyGlass', keys: { 4: { scale: 0.86, y: 8 } } },
    { show: largeBubble, scale: 0.3, opacity: 0, keys: { 4: { scaleX: 0.6, scaleY: 0.78, opacity: 1 } } },
  ],
  scripts: { 4: stopHere },
});
clip('emptyGlass', {
  pages: glasses.map((show) => ({ show, ...still(empty + 1) })),
  labels,
  scripts: { 0: stopHere },
});
