// Tivvy's morning, the end of the game: she wakes, tells of her lovely dream and laughs.

import { feels } from '../../../characters/feelings.ts';
import { mouth } from '../../../characters/mouths.ts';
import { free, inStep, type Moves, type Part, pose, still, sway } from '../../../characters/rig.ts';
import { again, ends, sounds, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { ticksOf } from '../../../text/lengths.ts';
import { speaking } from '../../../text/speaking.ts';
import { drawnUp, lyingDown, tuckedIn, upright } from './front.ts';
import { inBed } from './in-bed.ts';

const yawning: Moves[number] = {
  face: { turn: 4.1, y: -10 },
  rightForearm: { turn: -45 },
  rightHand: { turn: -45 },
};
clip('bodyBabyeyeopenlookgrandapa', () => ({
  layers: pose(
    tuckedIn,
    {
      eyes: { shows: { 9: inStep(7), 21: { show: 'Eyefrontblinkgrandapa', ...inStep(20) }, 41: inStep() } },
      mouth: { shows: { 13: still(mouth.wow), 41: still(mouth.closed) } },
    },
    { 9: { face: { x: 2, y: -2 }, rightArm: { x: 1, y: -2 } }, 21: yawning, 36: yawning, 48: {}, 54: {} },
    { 12: {}, 20: { mouth: { scale: 1.7 } }, 34: { mouth: { scale: 1.7 } }, 40: {} },
  ),
  scripts: {
    13: sounds('YawnSound_Frondisel', 'yawnSND'),
    54: ends((game) => inBed(game)?.stopAt('lovely_dream')),
  },
}));

const telling: Moves[number] = {
  face: { turn: -0.8 },
  leftArm: { turn: -30 },
  leftForearm: { turn: 125 },
  leftHand: { turn: 140 },
};
const line = 'SuchALovelyDreamItWas_Frondisel';
const spoken = ticksOf(line) + 4;
/** Her lips talk on by themselves while she repeats what her hands do, and rest when all is said. */
clip('lipsOfHerDream', {
  layers: [
    { show: 'Babymouth01lipsyn_1', to: spoken - 1 },
    { show: 'Babymouth01_1', ...still(mouth.closed), from: spoken },
  ],
  scripts: { [spoken]: stopHere },
});

/** She sits up out of her pillow, and the blanket slides down. */
clip('bodyBabyyawningcopy3', () =>
  speaking({
    frames: 64,
    labels: { repeatA: 22, ghvh1: 23 },
    layers: pose(
      upright,
      {
        mouth: {
          shows: { 16: { show: 'lipsOfHerDream', ...free }, 55: { show: 'Babymouth01_1', ...still(mouth.closed) } },
        },
        leftHand: { shows: { 12: still(26), 60: still() } },
      },
      {
        0: { ...lyingDown, cover: drawnUp },
        3: { ...lyingDown, cover: drawnUp, face: { ...lyingDown.face, turn: -48 } },
        10: { face: { turn: 6, y: -6 }, body: { scaleY: 1.04 }, cover: { y: 5 } },
        16: { ...telling, face: { turn: 5.5 }, leftArm: { turn: -45 }, leftForearm: { turn: 140 } },
        22: telling,
        38: {
          face: { turn: -6, x: -3 },
          body: { turn: -1.5, scaleY: 1.02 },
          leftArm: { turn: -38 },
          leftForearm: { turn: 112 },
          leftHand: { turn: 120 },
        },
        55: telling,
        63: {},
      },
    ),
    says: {
      book: 'textb',
      line,
      at: [70, -80],
      to: [86, -54],
      size: 1.16,
      shown: [11, 16, 55, 61],
      voice: 20,
      mirrored: true,
    },
    scripts: { 54: again('repeatA', 3) },
    done: (game) => game.lovelyDream(),
  }),
);

const balloons = (x: number, y: number, scale: number, skew: number): Part => ({
  show: 'Heart001',
  x,
  y,
  scale,
  skewX: skew,
});
clip('bodyBabyyawningcopy5', () => ({
  layers: pose(
    upright,
    {
      hearts1: balloons(205, 30, 1.25, 6),
      hearts2: balloons(170, 60, 0.9, -8),
      hearts3: balloons(-130, 30, 1.15, 10),
      hearts4: balloons(-170, 70, 0.8, -6),
      ...feels(upright, 'laughing'),
    },
    sway(6, 12, {
      face: { turn: -7, y: -3 },
      body: { y: -2, turn: -1.5, scaleY: 1.04 },
      rightForearm: { y: -4, turn: -8 },
      leftForearm: { y: -4, turn: 8 },
    }),
  ),
}));
