// What hangs on the finger in the globe's room, one labelled frame for each thing that can be taken.

import type { Layer } from '../../../kit/plan.ts';
import type { Page } from '../../album.ts';
import { paperTissue } from '../../art/globe-room.ts';
import { still } from '../../characters/figure.ts';
import { bottleOfBubbles } from '../../characters/props.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { wavyRibbon } from './props.ts';

const at = (show: string, x: number, y: number, scale: number): Layer => ({ show, x, y, scale });
const headphones: Layer = { ...at('cfadf', -27, -18, 0.185), turn: -4.5 };

/** As large as she will wear it. */
const dress = (number: number, top: number): Layer => at(`_${235 + number}`, -45.6, top, 0.38);

/** A pair: where each of the two hangs, how large and how far turned they are. */
const stockings = (show: string, x: number, y: number, otherX: number, otherY: number, scale: number, turn: number) =>
  [at(show, x, y, scale), at(show, otherX, otherY, scale)].map((one) => ({
    ...one,
    skewX: turn,
    skewY: turn - 180,
  }));

const shoes = (start: number): Layer[] => [
  { ...at('shoes1', 28.7, -7, 1.13), ...still(start), skewX: -15.4, skewY: 164.6 },
  { ...at('shoes1', -29.1, -8, 1.13), ...still(start), turn: 13.1 },
];

const nothing = ['', null] as const;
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
  ['Juice1', at('Bitmap251', -10.2, -34.8, 0.402)],
  ['Juice2', at('Bitmap252', -9, -34.8, 0.402)],
  ['Juice3', at('Bitmap253', -10.2, -34.8, 0.402)],
  ['Juice4', at('Bitmap254', -10.2, -34.8, 0.402)],
  ['Juice5', at('Bitmap255', -10.2, -34.2, 0.402)],
  ['Juice6', at('Bitmap256', -10.2, -34.2, 0.402)],
  nothing,
  ['Dress2', dress(2, -22.8)],
  ['Dress3', dress(3, -21.2)],
  ['Dress4', dress(4, -25.3)],
  ['Dress5', dress(5, -23)],
  ['Dress6', dress(6, -23)],
  ['Dress7', dress(7, -15.5)],
  ['Dress8', dress(8, -25.8)],
  ['Dress9', dress(9, -25.3)],
  nothing,
  ['Stocking2', stockings('_409', 19.6, -2.4, 37.9, -3.8, 0.192, 13.5)],
  ['Stocking3', stockings('_410', 20.7, -12.1, 38.8, -13.9, 0.196, 14.5)],
  ['Stocking4', stockings('_411', 14.1, -14.7, 32, -14.7, 0.189, 13)],
  ['Stocking5', stockings('_412', 14.5, -12.8, 35.2, -12.8, 0.187, 14.7)],
  ['Stocking6', stockings('_413', 16.6, -11.8, 34.6, -11.8, 0.184, 16.2)],
  ['Stocking7', stockings('_414', 16, -16, 38, -16, 0.2, 17.2)],
  ['Stocking8', stockings('_415', 15.4, -10.5, 37.4, -10.5, 0.191, 17.7)],
  ['Stocking9', stockings('_416', 15.6, -16.8, 35.6, -16.6, 0.203, 14)],
  nothing,
  ...[2, 3, 4, 5, 6, 7, 8, 9].map((number) => [`Shoe${number}`, shoes(number - 2)] as const),
];
clip('tytyytyjjjcopy2', {
  pages: things.map(([, page]) => page),
  labels: Object.fromEntries(things.flatMap(([label], frame) => (label ? [[label, frame]] : []))),
  scripts: { 0: stopHere },
});
