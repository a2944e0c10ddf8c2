// What hangs on the finger in the globe's room, one labelled frame for each thing that can be taken.

import type { Layer } from '../../../kit/plan.ts';
import type { Page } from '../../album.ts';
import { paperTissue } from '../../art/globe-room.ts';
import { still } from '../../characters/figure.ts';
import { bottleOfBubbles } from '../../characters/props.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { wavyRibbon } from './props.ts';

/**
 * Names no centre, pivot or turn, so a layer that needs more spreads this and adds its own, as the
 * headphones do with their turn.
 */
const at = (show: string, x: number, y: number, scale: number): Layer => ({ show, x, y, scale });
const headphones: Layer = { ...at('cfadf', -38, -25.3, 0.26), turn: -4.5 };

/** As large as she will wear it. */
const dress = (number: number, top: number): Layer => at(`_${235 + number}`, -45.6, top, 0.38);

/**
 * `start` is the page of `socks21` that both layers hold: 0 for Stocking2, 7 for Stocking9. In
 * each layer skewX and skewY lie 180 degrees apart, which shows the picture mirrored; change one
 * skew without the other and it is sheared.
 */
const stockings = (start: number): Layer[] => [
  { ...at('socks21', 12, 2, 0.235), ...still(start), skewX: -4, skewY: 176 },
  { ...at('socks21', -13.5, 4, 0.235), ...still(start), skewX: 3, skewY: 183 },
];
/**
 * Here the first shoe is mirrored (-15.4 and 164.6) and the second merely turned, so one picture
 * makes a pair.
 */
const shoes = (start: number): Layer[] => [
  { ...at('shoes1', 28, -10, 1.32), ...still(start), skewX: -15.4, skewY: 164.6 },
  { ...at('shoes1', -29, -11, 1.32), ...still(start), turn: 13.1 },
];

/**
 * Keeps a frame without a picture: null draws nothing, and the empty name gets no label.
 */
const nothing = ['', null] as const;
/**
 * The numbers used in the labels. Pages count from 0, hence the `number - 2` below.
 */
const eight = [2, 3, 4, 5, 6, 7, 8, 9];
/** What it is called, and what is seen of it. */
const things: readonly (readonly [label: string, page: Page])[] = [
  ['', headphones],
  ['headPhone', headphones],
  ['ribbon', { show: wavyRibbon, x: -2.4, y: -44.9, scaleX: 0.29, scaleY: 0.268, skewX: -37.6, skewY: 142.4 }],
  ['tissue', { show: paperTissue, x: 4, y: 2, scale: 0.6, turn: 8 }],
  // Nearly as it lies there, or its bowl would hang over the frame.
  ['spoon', { show: 'spoonncopy2', x: 1.7, y: 4.7, turn: 94 }],
  ['mixingJar', { name: 'mixingPerfume5', ...at('mtjarcolormixdrag', 0.9, 1, 0.4) }],
  ['perfume1', at('_426', -14, -25.9, 0.281)],
  ['perfume2', at('_425', -14.7, -25.9, 0.288)],
  ['perfume3', at('_424', -16.8, -20.3, 0.288)],
  ['perfume', { name: 'obj1', ...at('mc_perfume_for_drag_spray_step4', 1, 0, 0.75) }],
  ['bubbleBottle', at('Soloeue', -22.8, -34.6, 0.193)],
  ['bubbleBottle1', at(bottleOfBubbles, 0, 0, 0.178)],
  nothing,
  nothing,
  ...[1, 2, 3, 4, 5, 6].map((number) => [`Juice${number}`, at(`Bitmap${250 + number}`, -10.2, -34.8, 0.402)] as const),
  nothing,
  ['Dress2', dress(2, -42.8)],
  ['Dress3', dress(3, -41.2)],
  ['Dress4', dress(4, -45.3)],
  ['Dress5', dress(5, -43)],
  ['Dress6', dress(6, -43)],
  ['Dress7', dress(7, -35.5)],
  ['Dress8', dress(8, -45.8)],
  ['Dress9', dress(9, -45.3)],
  nothing,
  ...eight.map((number) => [`Stocking${number}`, stockings(number - 2)] as const),
  nothing,
  ...eight.map((number) => [`Shoe${number}`, shoes(number - 2)] as const),
];
// Pages and labels come from the same list, so a thing's place in it is its frame: headPhone is 1,
// Juice1 is 14, Dress2 is 21 and Shoe9 is 46. An entry put in between moves all later frames, and
// their labels move along. Frame 0 shows the headphones but has no label; without its stop the
// clip would run on through the things.
clip('tytyytyjjjcopy2', {
  pages: things.map(([, page]) => page),
  labels: Object.fromEntries(things.flatMap(([label], frame) => (label ? [[label, frame]] : []))),
  scripts: { 0: stopHere },
});
