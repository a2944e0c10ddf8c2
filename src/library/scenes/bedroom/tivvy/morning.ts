// Tivvy's morning, the end of the game: she wakes, tells of her lovely dream and laughs.

import { mouth } from '../../../characters/mouths.ts';
import { inStep, type Moves, type Part, pose, still, sway } from '../../../characters/rig.ts';
import { again } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { speaking, talks } from '../../../text/speaking.ts';
import { lying, upright } from './front.ts';
import { inBed } from './in-bed.ts';

const yawning: Moves[number] = {
  face: { turn: 4.1, y: -10 },
  rightForearm: { turn: -45 },
  rightHand: { turn: -45 },
};
clip('bodyBabyeyeopenlookgrandapa', () => ({
  layers: pose(
    lying,
    {
      eyes: { shows: { 9: inStep(7), 21: { show: 'Eyefrontblinkgrandapa', ...inStep(20) }, 41: inStep() } },
      mouth: { shows: { 13: still(mouth.wow), 41: still(mouth.closed) } },
    },
    { 9: { face: { x: 2, y: -2 }, rightArm: { x: 1, y: -2 } }, 21: yawning, 36: yawning, 48: {}, 54: {} },
    { 12: {}, 20: { mouth: { scale: 1.7 } }, 34: { mouth: { scale: 1.7 } }, 40: {} },
  ),
  scripts: {
    13: (_, game) => {
      game.yawnSND = game.playSound('YawnSound_Frondisel');
    },
    54: (me, game) => {
      me.stop();
      inBed(game)?.stopAt('lovely_dream');
    },
  },
}));

const telling: Moves[number] = {
  face: { turn: -0.8 },
  leftArm: { turn: -30 },
  leftForearm: { turn: 125 },
  leftHand: { turn: 140 },
};
clip('bodyBabyyawningcopy3', () =>
  speaking({
    frames: 64,
    labels: { repeatA: 22, ghvh1: 23 },
    layers: pose(
      upright,
      { mouth: talks(upright.mouth, 16, 54), leftHand: { shows: { 12: still(26), 60: still() } } },
      {
        8: { face: { turn: -3.2 }, body: { y: 3 } },
        16: { ...telling, face: { turn: 5.5 }, leftArm: { turn: -45 }, leftForearm: { turn: 140 } },
        22: telling,
        55: telling,
        63: {},
      },
    ),
    says: {
      book: 'textb',
      line: 'SuchALovelyDreamItWas_Frondisel',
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
      mouth: { start: mouth.laughing },
    },
    sway(6, 12, {
      face: { turn: -2.7, y: -2 },
      body: { y: -2, scaleY: 1.02 },
      rightForearm: { y: -3 },
      leftForearm: { y: -3 },
    }),
  ),
}));
