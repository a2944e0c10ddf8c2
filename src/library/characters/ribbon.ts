// The pink ribbon of Tivvy's dances: a hundred drawn frames, one for each frame of the dance that swings it.

import { times } from '../../kit/list.ts';
import type { Key } from '../../kit/plan.ts';
import type { Outline } from '../../kit/still.ts';
import { everyFrame } from '../keys.ts';
import { clip } from '../symbols.ts';
import { inStep } from './figure.ts';
import { hand } from './hands.ts';

/** The end that hangs on the stick. */
export const ribbonEnd = { x: -38, y: -44 };

/** Her right hand holds the stick of her ribbon, and the ribbon goes wherever its tip goes. */
export const ribbonInHand = {
  rightHand: hand.ribbonStick,
  ribbon: {
    show: 'Ribbon1',
    ...inStep(),
    x: 23,
    y: 106,
    pivotX: ribbonEnd.x,
    pivotY: ribbonEnd.y,
    turn: 30,
    rides: 'rightHand',
    behind: 'leftForearm',
  },
};

const length = 250;
const pieces = 64;
const coils = 4;
/** So far below the stick in a lowered hand. */
const floor = 84;

export type Point = readonly [x: number, y: number];

/** The ribbon at a moment of its swing. It winds like a spring, and its coils run along it and widen towards the loose end. */
function swung(moment: number): Point[] {
  const heading = 0.3 + 0.22 * Math.sin(moment / 9);
  const [cos, sin] = [Math.cos(heading), Math.sin(heading)];
  return times(pieces, (piece) => {
    const along = (piece + 1) / pieces;
    const wide = 26 * Math.min(1, along * 2.2) * (0.75 + 0.45 * along);
    const turned = 2 * Math.PI * (coils * along - moment / 14);
    const [far, aside] = [length * along + wide * Math.sin(turned), wide * Math.cos(turned)];
    return [ribbonEnd.x + far * cos - aside * sin, ribbonEnd.y + far * sin + aside * cos];
  });
}

/** It falls to the floor in one wide curl. */
const hung: readonly Point[] = times(pieces, (piece) => {
  const along = (piece + 1) / pieces;
  const turned = 2 * Math.PI * 1.4 * along;
  return [ribbonEnd.x - 20 * along - 34 * Math.sin(turned), ribbonEnd.y + floor * along + 24 * (1 - Math.cos(turned))];
});

/** It is flat: as if written with a broad pen, it is wide here and narrow there, and shows one side or the other. */
const broad = { x: 3, y: -5 };

/** Silk, with a dark edge. Its other side lies in the shade. */
export function silk(points: readonly Point[], wide = 1): Outline[] {
  const pen = { x: broad.x * wide, y: broad.y * wide };
  const sides = ['', ''];
  const heading = points.at(-1)![0] - ribbonEnd.x;
  let [fromX, fromY]: Point = [ribbonEnd.x, ribbonEnd.y];
  for (const [x, y] of points) {
    const [acrossX, acrossY] = [x - fromX, y - fromY];
    const turned = acrossX * pen.y - acrossY * pen.x;
    // All go round the same way, or where they cross there would be holes.
    const corners = [
      [fromX, fromY],
      [x, y],
      [x + pen.x, y + pen.y],
      [fromX + pen.x, fromY + pen.y],
    ];
    if (turned > 0) corners.reverse();
    sides[turned * heading > 0 ? 1 : 0] +=
      `M${corners.map((corner) => corner.map((value) => value.toFixed(1)).join(' ')).join('L')}z`;
    [fromX, fromY] = [x, y];
  }
  const [front, back] = sides as [string, string];
  return [
    { path: front + back, line: '#c2347c', width: 4.4 },
    { path: back, fill: '#e2508f', line: '#e2508f', width: 1.6 },
    { path: front, fill: '#ff85c0', line: '#ff85c0', width: 1.6 },
  ];
}
const drawn = (moment: number) => silk(swung(moment));

/** In the flutter it is so quick that it leaves an echo. */
const blurred = (moment: number, echo: number): Outline[] => [
  { path: drawn(moment - 1.5)[0]!.path, line: 'rgba(255,109,179,0.3)', width: echo },
  ...drawn(moment),
];

/** What each frame shows: a moment of the swing, counted on from the one before. */
function frames(): Outline[][] {
  const swing = (from: number, count: number) => times(count, (index) => drawn(from + index));
  const hold = (moment: number, count: number) => Array<Outline[]>(count).fill(drawn(moment));
  const flutter = times(6, (pass) => [drawn(34), blurred(38.5, pass < 5 ? 4 : 7), drawn(43)]).flat();
  return [
    ...swing(0, 30),
    ...hold(29, 1),
    ...swing(30, 4),
    ...flutter,
    ...swing(44, 3),
    ...hold(47, 11),
    ...swing(48, 4),
    ...hold(47, 5),
    ...hold(46, 1),
    ...swing(52, 3),
    ...hold(47, 5),
    ...swing(55, 7),
    ...hold(62, 4),
    ...[63, 64, 64, 63].map(drawn),
  ];
}

clip('Ribbon1', () => {
  const keys: Record<number, Key> = {};
  const outlines = frames();
  outlines.forEach((draw, frame) => {
    keys[frame] = { draw };
  });
  return { frames: outlines.length, layers: [{ draw: outlines[0]!, keys }], bounds: [-45.5, -54.8, 110.9, 84.7] };
});

/** It hangs; when she begins to dance, it is drawn up off the floor, and swings on as above from this frame. */
export const drawnUp = 9;
clip('ribbonHangs', () => {
  const towards = swung(drawnUp);
  const drawing = (frame: number) =>
    silk(
      hung.map(([x, y], piece) => {
        const [toX, toY] = towards[piece]!;
        return [x + ((toX - x) * frame) / drawnUp, y + ((toY - y) * frame) / drawnUp];
      }),
      // At rest it is seen how broad it is.
      2 - frame / drawnUp,
    );
  return { layers: [{ draw: drawing(0), keys: everyFrame(0, drawnUp, (frame) => ({ draw: drawing(frame) })) }] };
});
