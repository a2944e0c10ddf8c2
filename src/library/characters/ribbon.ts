// The pink ribbon of Tivvy's dances: a hundred drawn frames, one for each frame of the dance that swings it.

import type { Key } from '../../kit/plan.ts';
import type { Outline } from '../../kit/still.ts';
import { clip } from '../symbols.ts';

/** The end that hangs on the stick. */
export const ribbonEnd = { x: -38, y: -44 };

const length = 250;
const pieces = 64;
const coils = 4;

/** The ribbon at a moment of its swing. It winds like a spring, and its coils run along it and widen towards the loose end. */
function ribbon(moment: number): string {
  const heading = 0.3 + 0.22 * Math.sin(moment / 9);
  const [cos, sin] = [Math.cos(heading), Math.sin(heading)];
  const on = (piece: number) => {
    const along = piece / pieces;
    const wide = 26 * Math.min(1, along * 2.2) * (0.75 + 0.45 * along);
    const turned = 2 * Math.PI * (coils * along - moment / 14);
    const [far, aside] = [length * along + wide * Math.sin(turned), wide * Math.cos(turned)];
    return [ribbonEnd.x + far * cos - aside * sin, ribbonEnd.y + far * sin + aside * cos] as const;
  };
  const points = Array.from({ length: pieces }, (_, piece) => on(piece + 1));
  const bends = points.slice(0, -1).map(([x, y], index) => {
    const [nextX, nextY] = points[index + 1]!;
    return `Q${x.toFixed(1)} ${y.toFixed(1)} ${((x + nextX) / 2).toFixed(1)} ${((y + nextY) / 2).toFixed(1)}`;
  });
  return `M${ribbonEnd.x} ${ribbonEnd.y}${bends.join('')}`;
}

/** Silk: a dark edge, and light along its middle. */
const drawn = (moment: number): Outline[] => {
  const path = ribbon(moment);
  return [
    { path, line: '#c2347c', width: 8 },
    { path, line: '#ff6db3', width: 5.4 },
    { path, line: '#ffb3d8', width: 1.9 },
  ];
};

/** In the flutter it is so quick that it leaves an echo. */
const blurred = (moment: number, echo: number): Outline[] => [
  { path: ribbon(moment - 1.5), line: 'rgba(255,109,179,0.3)', width: echo },
  ...drawn(moment),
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
