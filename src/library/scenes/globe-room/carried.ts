// What hangs on the finger in the globe's room, one labelled frame for each thing that can be taken.

import type { Layer } from '../../../kit/plan.ts';
import { album, type Page } from '../../album.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

const at = (show: string, x: number, y: number, scale: number): Layer => ({ show, x, y, scale });
const headphones: Layer = { ...at('cfadf', -53.8, -13.3, 0.306), turn: -24 };

const juice = (number: number): Layer =>
  at(`Bitmap${250 + number}`, number === 2 ? -15 : -17, number < 5 ? -58 : -57, 0.67);

/** How high each of the dresses 2 to 9 is cut. */
const collars = [-41, -37, -44, -40, -40, -27, -45, -44];
const dress = (top: number, index: number): Layer =>
  index === 0 ? at('_237', -82, top, 0.686) : at(`_${237 + index}`, -79, top, 0.659);

/** Where the first and the second of each pair hang, how large and how far turned. */
const stockings: readonly (readonly [
  x: number,
  y: number,
  otherX: number,
  otherY: number,
  scale: number,
  turn: number,
])[] = [
  [26.1, -3.2, 50.5, -5, 0.256, 13.5],
  [27.6, -16.2, 51.8, -18.5, 0.261, 14.5],
  [18.8, -19.6, 42.6, -19.6, 0.252, 13],
  [19.3, -17, 46.9, -17, 0.249, 14.7],
  [22.2, -15.7, 46.1, -15.7, 0.245, 16.2],
  [21.3, -21.4, 50.7, -21.4, 0.267, 17.2],
  [20.5, -14, 49.9, -14, 0.255, 17.7],
  [20.8, -22.4, 47.5, -22.1, 0.27, 14],
];

const shoes = (start: number): Layer[] => [
  { show: 'shoes1', mode: 'single', start, x: 38.3, y: -9.3, scale: 1.508, skewX: -15.4, skewY: 164.6 },
  { show: 'shoes1', mode: 'single', start, x: -38.8, y: -10.6, scale: 1.508, turn: 13.1 },
];

clip('tytyytyjjjcopy2', () => {
  const things: Readonly<Record<string, Page>> = {
    headPhone: headphones,
    ribbon: { show: '_372', x: -2.4, y: -44.9, scaleX: 0.29, scaleY: 0.268, skewX: -37.6, skewY: 142.4 },
    tissue: { show: 'njkcftfsdasdsd', x: -1.1, y: -0.1, scaleX: 0.95, scaleY: 0.911 },
    spoon: { show: 'spoonncopy2', x: 1.7, y: 4.7, turn: 56.7 },
    mixingJar: { name: 'mixingPerfume5', ...at('mtjarcolormixdrag', 1.1, 1.3, 0.5) },
    perfume1: at('_426', -20, -37, 0.401),
    perfume2: at('_425', -21, -37, 0.411),
    perfume3: at('_424', -24, -29, 0.411),
    perfume: { name: 'obj1', ...at('mc_perfume_for_drag_spray_step4', 1.3, 0, 1) },
    bubbleBottle: at('Soloeue', -29.6, -44.9, 0.25),
    bubbleBottle1: at('Bitmap250', -30, -45, 0.67),
  };
  const worn = (kind: string, first: number, pages: readonly Page[]) =>
    pages.map((page, index): [number, string, Page] => [first + index, `${kind}${index + 2}`, page]);
  const offered = [
    ...[1, 2, 3, 4, 5, 6].map((number): [number, string, Page] => [13 + number, `Juice${number}`, juice(number)]),
    ...worn('Dress', 21, collars.map(dress)),
    ...worn(
      'Stocking',
      30,
      stockings.map(([x, y, otherX, otherY, scale, turn], index) =>
        [
          [x, y],
          [otherX, otherY],
        ].map(([left, top]) => ({ ...at(`_${409 + index}`, left!, top!, scale), skewX: turn, skewY: turn - 180 })),
      ),
    ),
    ...worn('Shoe', 39, [0, 1, 2, 3, 4, 5, 6, 7].map(shoes)),
  ];
  const pages: Record<number, Page> = { 0: headphones, 12: null, 20: null, 29: null, 38: null };
  const labels: Record<string, number> = {};
  for (const [frame, label, page] of [
    ...Object.entries(things).map(([label, page], index): [number, string, Page] => [index + 1, label, page]),
    ...offered,
  ]) {
    pages[frame] = page;
    labels[label] = frame;
  }
  return album(47, pages, { labels, scripts: { 0: stopHere } });
});
