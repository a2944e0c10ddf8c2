// From one place to the next the dream goes through light. Golden and full of stars, it comes in from all sides, as a cloud closes
// round Tivvy, and covers her last; out of the same cloud the other place opens round her. Whatever it does not cover is as clear
// as ever. The story of the place that she leaves ends with it (the controller's scenes/places.ts).
//
//   ...lightAround({ 1: 165, 12: 430 })    leaves a cloud clear that grows: half its height, by frame
//   ...lightWithin({ 3: 60, 11: 640 })     fills it, and leaves clear what is around it

import { times } from '../../kit/list.ts';
import { puffy } from '../../kit/path.ts';
import type { Layer } from '../../kit/plan.ts';
import type { Outline } from '../../kit/still.ts';
import { shades } from '../art/art.ts';
import { evenly, everyFrame } from '../keys.ts';
import { stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';

type Point = readonly [x: number, y: number];
const middle: Point = [400, 200];
/** How much wider than high its clouds are, and how many bumps they have. */
const [wide, bumps] = [1.366, 11];

/** On that part of a full turn, so far away. */
const onRound = ([x, y]: Point, turn: number, far: number): Point => [
  x + wide * far * Math.cos(turn * 2 * Math.PI),
  y + far * Math.sin(turn * 2 * Math.PI),
];
const twinkle = ([x, y]: Point, size: number) => {
  const [top, right, bottom, left] = [`${x} ${y - size}`, `${x + size} ${y}`, `${x} ${y + size}`, `${x - size} ${y}`];
  return `M${top}Q${x} ${y} ${right}Q${x} ${y} ${bottom}Q${x} ${y} ${left}Q${x} ${y} ${top}z`;
};

const rays = times(16, (index) => {
  const [left, right] = [-0.012, 0.012].map((beside) => onRound(middle, index / 16 + beside, 700).join(' '));
  return `M${middle.join(' ')}L${left}L${right}z`;
});
const stars = times(34, (index) => twinkle(onRound(middle, index * 0.382, 70 + index * 9), 6 + ((index * 7) % 11)));
const around = (far: number) =>
  [
    [...middle, 0],
    [...middle, far],
  ] as const;
/** All of the stage. */
export const fullLight: Layer = {
  draw: [
    {
      path: 'M-300-200H1100V680H-300z',
      fill: shades(...around(560), '#fffce0', [0.3, '#ffeb9c'], [0.65, '#ffca6a'], '#ff9f7c'),
    },
    { path: rays.join(''), fill: shades(...around(600), '#fffbd800', [0.2, '#fffbd870'], '#fff0b830') },
    { path: stars.join(''), fill: '#ffffffe6' },
  ],
  closed: true,
};

type Heights = Readonly<Record<number, number>>;

/** Light on one side of a cloud's rim, and stars that run along it. */
function lightBy(heights: Heights, at: Point, mask: (cloud: string) => string): Layer[] {
  const frames = Object.keys(heights).map(Number);
  const [from, to] = [Math.min(...frames), Math.max(...frames)];
  const high = (frame: number) => Math.round(evenly(heights, frame));
  const cloud = (frame: number) => puffy(...at, wide * high(frame), high(frame), bumps);
  const rim = (frame: number): Outline[] => {
    const running = times(bumps, (index) =>
      twinkle(onRound(at, (index + high(frame) / 300) / bumps, high(frame) + 24), 12 + ((index * 5) % 9)),
    );
    return [
      { path: cloud(frame), line: '#fff3b08c', width: 22 },
      { path: cloud(frame), line: '#ffffff', width: 7 },
      { path: running.join(''), fill: '#ffffff' },
    ];
  };
  return [
    { from, to, closed: true, keys: everyFrame(from, to, (frame) => ({ draw: rim(frame) })) },
    { ...fullLight, from, to, mask: everyFrame(from, to, (frame) => mask(cloud(frame))) },
  ];
}
/** The stage runs the other way round, and so the cloud is a hole in it. */
export const lightAround = (heights: Heights, at = middle) =>
  lightBy(heights, at, (cloud) => `M-300-200V680H1100V-200z${cloud}`);
export const lightWithin = (heights: Heights, at = middle) => lightBy(heights, at, (cloud) => cloud);

const [gone, fills, full] = [13, 16, 28];
/** Behind nothing but the buttons. The cloud is never so small that it would cut her face. */
function fading(name: string, closesRound: Point, smallest: number): Layer {
  clip(name, {
    labels: { fills },
    layers: [
      { ...fullLight, to: 0 },
      ...lightAround({ 1: 165, 7: 290, [gone - 1]: 430 }),
      ...lightAround({ [fills]: 430, 21: 330, 25: smallest + 80, [full - 1]: smallest }, closesRound),
      { ...fullLight, from: full },
    ],
    scripts: { [gone]: stopHere, [full]: stopHere },
  });
  return { name: 'betweenPlaces', show: name, closed: true };
}
export const throughLight = fading('light fades', [400, 165], 110);
/** Where her face fills the picture. */
export const throughLightCloseBy = fading('light fades close by', middle, 165);
