// The moods of the dressed Tivvy that several places share. Each is a short loop that goes on until she does something
// else.

import type { Plan, Script } from '../../kit/plan.ts';
import { clip } from '../symbols.ts';
import { hand } from './hands.ts';
import { both, type Move, type Part, pose, sway } from './rig.ts';
import { dressAt, dressedFaceFirst } from './tivvy.ts';

interface Mood {
  eyes: string;
  lips: string;
  /** The frames on which she has breathed in and out again. */
  beat: readonly [middle: number, last: number];
  breath: Record<string, Move>;
  also?: Record<string, Part | null>;
  scripts?: Record<number, Script>;
}

const mood =
  ({ eyes, lips, beat: [middle, last], breath, also = {}, scripts }: Mood) =>
  (): Plan => ({
    frames: last + 1,
    layers: pose(dressedFaceFirst, { eyes: { show: eyes }, lips: { show: lips }, ...also }, sway(middle, last, breath)),
    scripts: scripts ?? dressAt(0, middle, last),
    bounds: [-91.8, -184, 183.2, 438.3],
  });

const breathing: Record<string, Move> = {
  eyes: { y: -1.6 },
  lips: { y: -1.2 },
  head: { y: -1.3 },
  leftHand: { y: -0.8 },
  rightHand: { y: -0.9 },
  ...both('Forearm', { y: -0.7 }),
  ...both('Arm', { y: -0.9 }),
  dress: { y: -1.2, scaleY: 1 },
  body: { y: -1.4, scaleY: 1.06 },
};

clip(
  'bodyBabyhappydressclipcopy4',
  mood({
    eyes: 'Eyewatchblinkm',
    lips: 'Babymouth_laughing',
    beat: [12, 24],
    breath: { ...breathing, eyes: { y: -1.2 }, head: { y: -1.2 } },
  }),
);

clip(
  'bodyBabytenseclip_after_makeupcopy',
  mood({ eyes: 'Babyst4happyteennssmekup', lips: 'Babymouth_sad', beat: [12, 24], breath: breathing }),
);

clip(
  'bodyBabysobclip_after_makeupcopy',
  mood({
    eyes: 'Babyst4happyteesobmakeup',
    lips: 'Babymouth_sad',
    beat: [11, 22],
    breath: {
      eyes: { x: -3.4, y: -3.4, turn: -0.7, scale: 1.38 },
      lips: { x: -2.8, y: -4.2, turn: -0.7, scaleX: 0.96, scaleY: 0.88 },
      head: { x: -3.3, y: -2.5, turn: -0.4 },
      leftHand: { y: -1.6 },
      rightHand: { y: -1.7 },
      ...both('Forearm', { y: -1.5 }),
      ...both('Arm', { y: -1.7 }),
      dress: { y: -2, scaleY: 1 },
      body: { y: -2.2, scaleY: 1.06 },
    },
  }),
);

const balloon = (x: number, y: number, scaleX: number, scaleY: number, turn: number): Part => ({
  show: 'Heart001',
  x,
  y,
  scaleX,
  scaleY,
  skewX: turn,
  skewY: turn,
});

clip(
  'bodyBabylaughfinaldressclipcopy5',
  mood({
    eyes: 'Eyefrontblinkm',
    lips: 'Babymouth_laughing',
    beat: [5, 10],
    also: {
      heart1: balloon(-70, -60, 0.54, 0.62, 0),
      heart2: balloon(70, -60, 0.5, 0.58, 60),
      heart3: balloon(-60, -130, 0.4, 0.46, 20),
      heart4: balloon(60, -130, 0.29, 0.34, 80),
      lips: { show: 'Babymouth_laughing', y: -7.3 },
    },
    breath: {
      head: { turn: 3.6, x: 6.6, y: -2.7 },
      eyes: { turn: 3.6, x: 5, y: -2.4 },
      lips: { turn: 3.6, x: 1.8, y: -2.9 },
      ...both('Hand', { y: -1.4 }),
      ...both('Forearm', { y: -0.7 }),
      ...both('Arm', { y: -1.2 }),
      dress: { y: -1.2 },
      body: { y: -1.2 },
    },
    scripts: Object.fromEntries([0, 5, 10].map((at) => [at, (_me, game) => game.changeD()])),
  }),
);
void hand;
