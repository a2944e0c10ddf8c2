// The dance that Tivvy has seen on the fairy channel: she winds up, hops from place to place, taps where she lands, turns around
// in the air, and ends in a pose.

import type { Key, Plan, Script } from '../../../../kit/plan.ts';
import type { Call } from '../../../calls.ts';
import { feels } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { both, free, type Move, type Moves, pose, still } from '../../../characters/rig.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { barefoot, stands } from './barefoot.ts';

const arms = (upper: number, lower: number, fingers = lower) => ({
  ...both('Arm', { turn: upper }),
  ...both('Forearm', { turn: lower }),
  ...both('Hand', { turn: fingers }),
});

/** Feet together, hands at her skirt: from here every step begins, and here it ends. */
const ready: Record<string, Move> = {
  head: { turn: 1.1 },
  body: { x: 7 },
  ...arms(14, -14, -32),
  ...stands([7, 0], [14, 0]),
  shadow: { x: 7, scaleX: 0.63, scaleY: 0.83 },
};

/** She has wound up and dances on in rounds of thirteen frames; on these of each she is off the ground. */
const start = 33;
const inTheAir = { from: 1, middle: 3, to: 6 };

const winding: Moves = {
  0: {},
  9: {
    head: { turn: 5.7 },
    body: { x: 17, y: 8, turn: 3, ease: 1 },
    ...arms(6, 4),
    ...stands([17, 8], [14, 0]),
    shadow: { x: 17, scaleX: 0.76 },
  },
  19: {
    head: { turn: 6.5 },
    body: { x: 9, y: -9, ease: 1 },
    ...arms(48, 74, 82),
    ...stands([9, -9], [14, -3], [0, -3]),
    shadow: { x: 7, scaleX: 0.63, scaleY: 0.83 },
  },
  32: ready,
};

clip('bodyBabytapping', () => ({
  frames: 33,
  layers: pose(
    barefoot,
    {
      lips: { show: 'Babymouth_normal', ...free, shows: { 20: { show: 'Babymouth_laughing' } } },
      ...both('Hand', { shows: { 10: still(hand.dancing) } }),
    },
    winding,
  ),
}));

/** Both feet are off the ground; her arms fly up. */
const hop: Record<string, Move> = {
  head: { turn: 4 },
  body: { x: 7, y: -34, ease: 0.6 },
  ...arms(84, 104, 112),
  ...both('Bunch', { turn: 44 }),
  ...stands([7, -34], [-10, -36], [24, -36], [16, -16]),
  shadow: { x: 7, scaleX: 0.46, scaleY: 0.6 },
};
const landed: Record<string, Move> = {
  ...ready,
  head: { turn: -3 },
  body: { x: 7, y: 9, ease: -0.6 },
  ...arms(24, -8, -24),
  ...both('Bunch', { turn: -16 }),
  ...stands([7, 9], [14, 0]),
};

/** One foot after the other touches the floor. */
const feetHeard = (until: number): Record<number, Script> => ({
  [inTheAir.to]: (_me, game) => {
    if (game.currentLevel === 1) game.footTappingSND = game.playSound('FootTapping_Frondisel');
  },
  [until]: (_me, game) => {
    if (game.currentLevel === 1) game.stopSound(game.footTappingSND);
  },
});

/** A hop that carries her aside, and a tap where she has landed. */
clip('bodyBabytappingani', () => ({
  frames: 13,
  layers: pose(
    barefoot,
    { lips: { show: 'Babymouth_laughing', ...still() }, ...both('Hand', still(hand.dancing)) },
    {
      0: ready,
      [inTheAir.middle]: hop,
      [inTheAir.to]: landed,
      8: {
        ...ready,
        head: { turn: -8 },
        body: { x: 1, y: -4, turn: -4, ease: 0.6 },
        ...arms(30, -10, -28),
        ...both('Bunch', { turn: 10 }),
        ...stands([1, -4], [14, 0], [10, -30], [0, -20]),
      },
      10: { ...landed, body: { x: 7, y: 3, ease: -0.6 }, ...stands([7, 3], [14, 0]) },
      12: ready,
    },
  ),
  scripts: feetHeard(12),
}));

/** The last hop lands in a pose: one arm high, one foot out. */
const finale: Record<string, Move> = {
  head: { turn: 9 },
  body: { x: 10, y: 2, turn: 3 },
  ...arms(14, -14, -32),
  leftArm: { turn: -92, scaleY: 1.4 },
  leftForearm: { turn: -128, scaleY: 1.3 },
  leftHand: { turn: -134, scale: 1.4 },
  ...stands([10, 2], [14, 0], [34, -4], [0, -24]),
  shadow: { x: 12, scaleX: 0.8, scaleY: 0.83 },
};
clip('danceEnds', () => ({
  frames: 24,
  layers: pose(
    barefoot,
    { ...feels(barefoot, 'delighted'), ...both('Hand', still(hand.dancing)) },
    {
      0: ready,
      [inTheAir.middle]: hop,
      [inTheAir.to]: { ...landed, ...both('Bunch', { turn: -30 }) },
      9: { ...finale, ...both('Bunch', { turn: 20 }) },
      13: finale,
      18: { ...finale, head: { turn: 6 }, body: { x: 10, y: 0, turn: 2 } },
      23: finale,
    },
  ),
  scripts: { ...feetHeard(9), 23: stopHere },
}));

/** On her way from place to place she moves only while she is in the air, and each way begins with a turn. */
function hopping(places: Readonly<Record<number, number>>): Record<number, Key> {
  const keys: Record<number, Key> = {};
  let [left, x, scaleX] = [start, 0, 1];
  for (const [at, to] of Object.entries(places)) {
    const arrives = Number(at);
    const hops: [number, number][] = [];
    for (let begins = start; begins < arrives; begins += 13) {
      const [up, down] = [Math.max(left, begins + inTheAir.from), Math.min(arrives, begins + inTheAir.to)];
      if (down - up > 2) hops.push([up, down]);
    }
    const ticks = hops.reduce((sum, [up, down]) => sum + down - up, 0);
    const way = to - x;
    for (const [index, [up, down]] of hops.entries()) {
      const step = way / ticks;
      keys[up] = { x, scaleX };
      if (index === 0) {
        // Like a figure of paper she is narrow for a moment, and never gone.
        const middle = Math.floor((up + down) / 2);
        keys[middle] = { x: x + step * (middle - up), scaleX: scaleX * 0.35 };
        scaleX = -scaleX;
        keys[middle + 1] = { jump: true, x: x + step * (middle + 1 - up), scaleX: scaleX * 0.35 };
      }
      x += step * (down - up);
      keys[down] = { x, scaleX };
    }
    left = arrives;
  }
  return keys;
}

/** She winds up and dances from place to place, by frame. Only in the evening does the story wait for her to end. */
const dance = (places: Readonly<Record<number, number>>, done: Call): Plan => {
  const end = Math.max(...Object.keys(places).map(Number));
  const lastHop = start + 13 * Math.floor((end - start - 10) / 13);
  const keys = hopping(places);
  return {
    layers: [
      { show: 'bodyBabytapping', to: start - 1 },
      { show: 'bodyBabytappingani', from: start, to: lastHop - 1, keys },
      { show: 'danceEnds', from: lastHop, keys },
    ],
    scripts: {
      [start]: (_me, game) => {
        if (game.currentLevel === 1) game.cunningLaughSND = game.playSound('CunningLaugh_Frondisel');
      },
      [end]: (me, game) => {
        if (game.currentLevel !== 1) return;
        me.stop();
        game[done]();
      },
    },
  };
};

const [toTheRight, toTheLeft] = [187.5, -262.5];
clip('tappinganicopy', dance({ 61: toTheRight, 89: 0, 121: toTheLeft, 151: 0 }, 'danceDone'));
clip('tappingani_towards_right', dance({ 61: toTheRight, 89: 0 }, 'gestureDanceDone'));
clip('tappingani_towards_left', dance({ 65: toTheLeft, 95: 0 }, 'gestureDanceDone'));
