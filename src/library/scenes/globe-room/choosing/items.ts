// All that Tivvy can wear out of the magic globe: dresses, stockings and shoes, eight of each. The first of each kind is what
// she comes in, so they count from 2.
//
// Each thing flies out in a bubble of its own, and each of these bubbles is three clips: the flight (flights.ts) carries the
// floating bubble, which holds the bubble itself with the thing in it (bubbles.ts). This table says which belong together.

import type { Layer } from '../../../../kit/plan.ts';
import { counted } from '../../../album.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

export const kinds = ['Dress', 'Stocking', 'Shoe'] as const;
export type Kind = (typeof kinds)[number];
type Item = readonly [flight: string, floating: string, bubble: string];

/** Its flight, its floating bubble and its bubble, from item 2 to item 9. */
const items: Readonly<Record<Kind, readonly Item[]>> = {
  Dress: [2, 3, 4, 5, 6, 7, 8, 9].map((number) => [
    `dress_${number % 2 ? 'right' : 'left'}${number}`,
    `rtrtrta${number}`,
    `yuyuuy${number}`,
  ]),
  Stocking: ['left5', 'right2', 'left4', 'right4', 'left3', 'right3', 'left1', 'right1'].map((flight, index) => [
    `stocking_${flight}`,
    `mc_bubble_floating_stocking_step4${8 - index}`,
    `mc_bubble_stocking_step4${8 - index}`,
  ]),
  Shoe: ['left4', 'right3', 'left3', 'right2', 'left2', 'right1', 'left1', 'right'].map((flight, index) => [
    `shoe_${flight}`,
    `mc_bubble_floating_shoe_step${[47, 46, 45, 44, 43, 42, 41, 4][index]}`,
    `mc_bubble_shoe_step${[47, 46, 45, 4, 43, 42, 41, 49][index]}`,
  ]),
};

/** One after the other, as the globe lets them go. */
export const named = (kind: Kind) =>
  items[kind].map(([flight, floating, bubble], index) => ({
    name: `${kind}${index + 2}`,
    index,
    flight,
    floating,
    bubble,
  }));

// Their pictures, one a page.

const dresses: readonly (readonly [x: number, y: number, scale: number])[] = [
  [-82, -40, 0.686],
  [-80, -40, 0.67],
  [-80, -46, 0.67],
  [-80, -40, 0.67],
  [-80, -40, 0.67],
  [-80, -27, 0.67],
  [-80, -45, 0.67],
  [-81, -46, 0.67],
];
clip('sleepingdressall', {
  pages: dresses.map(([x, y, scale], index) => ({ show: `_${237 + index}`, x, y, scale })),
  labels: counted('Dress', 2, 9),
});

const waits = { scripts: { 0: stopHere } };
const eight = [0, 1, 2, 3, 4, 5, 6, 7];

clip('socks21', {
  pages: eight.map((index) => ({ show: `_${409 + index}`, x: -82, y: -149 })),
  labels: counted('Stocking', 2, 9),
  ...waits,
});

/** Each shoe before its inside. */
clip('shoes1', {
  pages: eight.map((index): Layer[] => [
    { show: `_${281 + index}`, x: -6, y: index === 4 || index === 5 ? -7 : -5, scale: 0.3 },
    { show: `_${400 + index}`, x: 1, y: -7, scale: 0.3 },
  ]),
  labels: counted('Shoe', 2, 9),
  ...waits,
});
