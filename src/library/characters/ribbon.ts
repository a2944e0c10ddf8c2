// The pink ribbon of Tivvy's dances: a hundred drawn frames, one for each frame of the dance that swings it.

import type { Key } from '../../kit/plan.ts';
import type { Outline } from '../../kit/still.ts';
import { clip } from '../symbols.ts';

/** The end that hangs on the stick. */
export const ribbonEnd = { x: -38, y: -44 };

const length = 235;
const pieces = 30;

/** The ribbon at a moment of its swing: a wave runs along it and grows towards the loose end. */
function ribbon(moment: number): string {
  let { x, y } = ribbonEnd;
  const points = [[x, y]];
  for (let piece = 1; piece <= pieces; piece++) {
    const along = piece / pieces;
    const wave = Math.sin(2 * Math.PI * (1.6 * along - moment / 14));
    const heading = 0.35 + 0.5 * Math.sin(moment / 9) * along + wave * (0.7 + 1.25 * along);
    x += (length / pieces) * Math.cos(heading);
    y += (length / pieces) * Math.sin(heading);
    points.push([x, y]);
  }
  const bends = points.slice(1, -1).map(([bendX, bendY], index) => {
    const [nextX, nextY] = points[index + 2]!;
    return `Q${bendX!.toFixed(1)} ${bendY!.toFixed(1)} ${((bendX! + nextX!) / 2).toFixed(1)} ${((bendY! + nextY!) / 2).toFixed(1)}`;
  });
  return `M${ribbonEnd.x} ${ribbonEnd.y}${bends.join('')}`;
}

const pink = '#FF00B6';
const drawn = (moment: number): Outline[] => [{ path: ribbon(moment), line: pink, width: 6 }];

/** In the flutter it is so quick that it leaves an echo. */
const blurred = (moment: number, echo: number): Outline[] => [
  { path: ribbon(moment - 1.5), line: 'rgba(255,0,182,0.302)', width: echo },
  { path: ribbon(moment), line: pink, width: 4 },
];

/** What each frame shows: a moment of the swing, counted on from the one before. */
function frames(): Outline[][] {
  const swing = (from: number, count: number) => Array.from({ length: count }, (_, index) => drawn(from + index));
  const hold = (moment: number, count: number) => Array<Outline[]>(count).fill(drawn(moment));
  const flutter = Array.from({ length: 6 }, (_, pass) => [
    drawn(34),
    blurred(38.5, pass < 5 ? 4 : 7),
    drawn(43),
  ]).flat();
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
