// The moods of the dressed Tivvy that several places share. Each is a short loop that goes on until she does something
// else: she breathes in and out, heaves, laughs or claps once in a round.

import type { Plan } from '../../kit/plan.ts';
import { clip } from '../symbols.ts';
import { hand } from './hands.ts';
import { type Build, both, type Move, type Part, pose, still, sway } from './rig.ts';
import { dressedFaceFirst, hands } from './tivvy.ts';

type Parts = Record<string, Part>;
type Moved = Record<string, Move>;

const mood = (middle: number, changes: Parts, moved: Moved, build: Build = dressedFaceFirst): Plan => ({
  layers: pose(build, changes, sway(middle, 2 * middle, moved)),
  bounds: [-91.8, -184, 183.2, 438.3],
});

const breath: Moved = {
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

clip('bodyBabyhappydressclipcopy4', () =>
  mood(
    12,
    { eyes: { show: 'Eyewatchblinkm' }, lips: { show: 'Babymouth_laughing' }, head: { show: 'Babyface1_all' } },
    { ...breath, eyes: { y: -1.2 }, head: { y: -1.2 } },
  ),
);

clip('bodyBabytenseclip_after_makeupcopy', () =>
  mood(
    12,
    { eyes: { show: 'Babyst4happyteennssmekup' }, lips: { show: 'Babymouth_sad' }, head: { show: 'Babyface1_all' } },
    breath,
  ),
);

clip('bodyBabysobclip_after_makeupcopy', () =>
  mood(
    11,
    { eyes: { show: 'Babyst4happyteesobmakeup' }, lips: { show: 'Babymouth_sad' }, head: { show: 'Babyface1_all' } },
    {
      eyes: { turn: -0.7, x: -3.4, y: -3.4, scale: 1.38 },
      lips: { turn: -0.7, x: -2.8, y: -4.2, scaleX: 0.96, scaleY: 0.88 },
      head: { turn: -0.4, x: -3.3, y: -2.5 },
      leftHand: { y: -1.6 },
      rightHand: { y: -1.7 },
      ...both('Forearm', { y: -1.5 }),
      ...both('Arm', { y: -1.7 }),
      dress: { y: -2, scaleY: 1 },
      body: { y: -2.2, scaleY: 1.06 },
    },
  ),
);

/** Its two balloons rise to the upper left, or wherever it is turned to. */
const hearts = (x: number, y: number, size: number, turn: number): Part => ({
  show: 'Heart001',
  x,
  y,
  scaleX: size,
  scaleY: size * 1.15,
  skewX: turn,
  skewY: turn + 180,
});

clip('bodyBabylaughfinaldressclipcopy5', () =>
  mood(
    5,
    {
      heart1: hearts(58, -62, 0.54, 0),
      heart2: hearts(-62, -48, 0.46, -78),
      heart3: hearts(66, 18, 0.38, 24),
      heart4: hearts(-58, 26, 0.29, -100),
      lips: { show: 'Babymouth_laughing', y: -7.3 },
    },
    {
      eyes: { turn: 3.6, x: 5, y: -2.4 },
      lips: { turn: 3.6, x: 1.8, y: -2.9 },
      head: { turn: 3.6, x: 6.6, y: -2.7 },
      ...both('Hand', { y: -1.4 }),
      ...both('Forearm', { y: -0.7 }),
      ...both('Arm', { y: -1.2 }),
      dress: { y: -1.2 },
      body: { y: -1.2 },
    },
  ),
);

/** She claps in front of her face, her hands apart at first and together in the middle of the round. */
const apart: Moved = {
  ...both('Forearm', { turn: -108 }),
  ...both('Hand', { turn: -140 }),
};
const together: Moved = {
  eyes: { turn: 1.7, x: 2, y: -3.1 },
  lips: { turn: 1.5, x: 0.9, y: -1.5, scaleY: 0.97 },
  head: { turn: 1.5, x: 2.6, y: -2.2 },
  ...both('Hand', { turn: -166 }),
  ...both('Forearm', { turn: -103, scaleY: 1.28 }),
  ...both('Arm', { turn: -3 }),
  dress: { y: -1.2 },
  body: { y: -1.2 },
};
clip('bodyBabyclapingdressclipcopy4', () => ({
  ...mood(5, {}, {}),
  layers: pose(
    { ...hands, ...dressedFaceFirst },
    {
      lips: { show: 'Babymouthnormal5', y: -7.3, scaleY: 0.801 },
      leftHand: still(hand.admiring),
      rightHand: still(hand.waiting),
    },
    { 0: apart, 5: together, 10: apart },
  ),
}));
