// Vir on her skates. She pushes off, jumps and glides on one leg; the second time the ice is smoother than she thought.
import type { Pose } from '../../../characters/acting.ts';
import { changing } from '../../../characters/fairies/changing.ts';
import { flies } from '../../../characters/fairies/flying.ts';
import { vir, virSkating } from '../../../characters/fairies/vir.ts';
import { type Build, inStep, type Moves, pose, still } from '../../../characters/rig.ts';
import { ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

// Her figures

const glides: Pose = {
  body: { turn: -3 },
  arm: { turn: -24 },
  forearm: { turn: -30 },
  hand: { turn: -60 },
  farArm: { turn: 24 },
  farForearm: { turn: 30 },
  farHand: { turn: 60 },
};
const pushes: Pose = {
  body: { turn: -9.5 },
  face: { turn: -6 },
  arm: { turn: -96 },
  forearm: { turn: -110 },
  hand: { turn: -120 },
  farArm: { turn: 62 },
  farForearm: { turn: 78 },
  farHand: { turn: 90 },
  thigh: { turn: -34 },
  shin: { turn: -58 },
  skate: { turn: -54 },
};
const crouches: Pose = {
  ...glides,
  body: { y: 7, scaleY: 0.95 },
  thigh: { turn: -22 },
  shin: { turn: 18 },
  farThigh: { turn: 20 },
  farShin: { turn: -18 },
};
const jumps: Pose = {
  body: { y: -30 },
  arm: { turn: -112 },
  forearm: { turn: -128 },
  hand: { turn: -128 },
  farArm: { turn: 112 },
  farForearm: { turn: 128 },
  farHand: { turn: 128 },
  thigh: { turn: -52 },
  shin: { turn: 46 },
  skate: { turn: 30 },
  farThigh: { turn: 44 },
  farShin: { turn: -40 },
  farSkate: { turn: -26 },
};
/** On one leg, the other one stretched out behind her. */
const lifts: Pose = {
  body: { turn: 11.2, x: -4 },
  face: { turn: 6 },
  arm: { turn: 30 },
  forearm: { turn: 80 },
  hand: { turn: 84 },
  farArm: { turn: 96 },
  farForearm: { turn: 110 },
  farHand: { turn: 120 },
  farThigh: { turn: 34 },
  farShin: { turn: 88 },
  farSkate: { turn: 76 },
};
const balances: Pose = {
  body: { turn: 17.1, x: -6 },
  face: { turn: 2 },
  arm: { turn: -78 },
  forearm: { turn: -88 },
  hand: { turn: -92 },
  farArm: { turn: 120 },
  farForearm: { turn: 126 },
  farHand: { turn: 130 },
  farThigh: { turn: 66 },
  farShin: { turn: 74 },
  farSkate: { turn: 64 },
};

const onIce: Build = changing(vir, virSkating, { to: 0 }, { from: 1 });
const [resting, pleased, proud, hurt] = [still(0), still(3), still(2), still(7)];

const setsOff: Moves = { 0: {}, 9: glides, 17: pushes, 22: pushes, 26: glides };
clip('vinanormalcopy6', () => ({
  layers: pose(
    onIce,
    { mouth: { shows: { 9: pleased, 46: proud, 77: pleased, 105: resting } } },
    {
      ...setsOff,
      28: crouches,
      31: jumps,
      34: jumps,
      38: crouches,
      41: glides,
      46: lifts,
      58: balances,
      69: balances,
      77: glides,
      85: pushes,
      92: pushes,
      97: glides,
      105: {},
    },
  ),
}));

// The fall

/** Twice she nearly falls, and her arms row. */
const rows = (turn: number, near: number, far: number): Pose => ({
  ...balances,
  body: { turn, x: -6 },
  face: { turn: 34 - 2 * turn },
  arm: { turn: near },
  forearm: { turn: near - 12 },
  hand: { turn: near - 16 },
  farArm: { turn: far },
  farForearm: { turn: far + 10 },
  farHand: { turn: far + 12 },
  farThigh: { turn: 66 + (turn - 17) * 2 },
});
const [forwards, backwards] = [rows(24, -130, 90), rows(8, -36, 150)];

/** She sits on the ice, both hands beside her and both skates in the air. */
const sits: Pose = {
  body: { y: 56.4, turn: 8.5 },
  face: { turn: -4 },
  arm: { turn: -26 },
  forearm: { turn: -10 },
  hand: { turn: -70 },
  farArm: { turn: 30 },
  farForearm: { turn: 12 },
  farHand: { turn: 70 },
  thigh: { turn: -78 },
  shin: { turn: -84 },
  skate: { turn: -60 },
  farThigh: { turn: 74 },
  farShin: { turn: 82 },
  farSkate: { turn: 60 },
};
const bounces: Pose = {
  ...sits,
  body: { y: 35, turn: 4 },
  face: { turn: -12 },
  arm: { turn: -90 },
  forearm: { turn: -110 },
  farArm: { turn: 90 },
  farForearm: { turn: 110 },
  thigh: { turn: -96 },
  shin: { turn: -110 },
  farThigh: { turn: 92 },
  farShin: { turn: 108 },
};

clip('vinanormalcopy7', () => ({
  layers: pose(
    onIce,
    { mouth: { shows: { 9: pleased, 34: proud, 59: hurt } } },
    {
      ...setsOff,
      34: lifts,
      46: balances,
      55: balances,
      59: forwards,
      63: backwards,
      67: balances,
      71: forwards,
      75: backwards,
      79: balances,
      83: pushes,
      88: sits,
      94: bounces,
      99: sits,
    },
  ),
}));
clip('vinanormalcopy8', () => ({
  layers: pose(
    virSkating,
    { mouth: hurt },
    { 0: sits, 9: { ...sits, body: { ...sits.body, scaleY: 1.03 }, face: { turn: -1 } }, 19: sits },
  ),
}));

// Over the ice: she ends where she began.

const shadow = { show: 'shadow000', x: -11.9, y: 137.1, scaleX: 0.573, scaleY: 0.704, skewY: 180 };

clip('tytytytdd', {
  frames: 107,
  layers: [
    flies({
      show: 'vinanormalcopy6',
      x: -11.5,
      y: 4.2,
      keys: {
        9: {},
        17: { x: -105.7, ease: 0.7 },
        46: { x: -105.7 },
        57: { x: -142.1 },
        67: { x: -11.5 },
        77: { x: -11.5 },
        86: { x: -72.3 },
        94: { x: -11.5 },
      },
    }),
    {
      ...shadow,
      keys: {
        9: {},
        17: { x: -114.5, scaleX: 0.45, ease: 0.7 },
        25: { x: -114.5, scaleX: 0.45, scaleY: 0.7, opacity: 1 },
        32: { scaleX: 0.14, scaleY: 0.21, opacity: 0 },
        39: { x: -114.5, scaleX: 0.45, scaleY: 0.7, opacity: 1 },
        46: { x: -92.4, scaleX: 0.34 },
        57: { x: -151, scaleX: 0.45 },
        67: { x: -11.9, scaleX: 0.573 },
        77: { x: -11.9 },
        86: { x: -72.6 },
        94: { x: -11.9 },
      },
    },
  ],
  scripts: { 32: sounds('Jump_Frondisel'), 106: ends((game) => game.skateDanceDone()) },
});

clip('tytytytddcopy', {
  frames: 107,
  layers: [{ show: 'vinanormalcopy7', ...inStep(), x: -11.5, y: 4.2 }, shadow],
  scripts: {
    81: sounds('VirFall_Frondisel'),
    97: sounds('VirOuch_Frondisel'),
    106: ends((game) => game.skateDanceFall()),
  },
});
