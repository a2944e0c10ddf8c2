// Tivvy's joy in the sky: she cheers for her first crown and tells how many are still to come, is amazed, and can hardly
// wait.

import { fliesOut } from '../../../characters/cries.ts';
import { feels } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { hanging, letsGo, onLines, strapped } from '../../../characters/parachute.ts';
import { both, type Move, type Moves, mirrored, pose, still } from '../../../characters/rig.ts';
import { inOwnDress } from '../../../characters/tivvy.ts';
import { ends, sounds } from '../../../scripts.ts';
import { ticksOf } from '../../../text/lengths.ts';
import { speaking, talks } from '../../../text/speaking.ts';
import { standingBounds } from './moods.ts';
import { excited, forBoth } from './parts.ts';
import { beside } from './saying.ts';

// The cheer

const handsUp: Record<string, Move> = { ...both('Forearm', { turn: 148 }), ...both('Hand', { turn: 178 }) };
/** Her legs are drawn up, and the lines give. */
const crouching: Record<string, Move> = {
  ...handsUp,
  body: { y: 20, scaleY: 1.01 },
  head: { turn: 2.7, y: 12 },
  ...both('Bunch', { turn: 26 }),
  ...both('Thigh', { turn: 20 }),
  ...both('Leg', { turn: -14 }),
  ...both('Foot', { turn: 0 }),
};
const jumping: Record<string, Move> = {
  body: { x: 11, y: -72, turn: 5 },
  head: { turn: 13 },
  ...both('Bunch', { turn: -38 }),
  ...both('Arm', { turn: 104, scaleY: 1.35 }),
  ...both('Forearm', { turn: 124, scaleY: 1.35 }),
  ...both('Hand', { turn: 130, scale: 1.4 }),
  rightThigh: { turn: 34 },
  leftThigh: { turn: -34 },
  rightLeg: { turn: 44 },
  leftLeg: { turn: -50 },
  rightFoot: { turn: 40 },
  leftFoot: { turn: -46 },
};
const highest = { ...jumping, body: { x: 12, y: -76, turn: 6 }, ...both('Bunch', { turn: 20 }) };
const telling: Record<string, Move> = { ...both('Forearm', { turn: 84 }), ...both('Hand', { turn: 104 }) };
const cheer: Moves = {
  0: onLines,
  7: crouching,
  14: { ...jumping, body: { ...jumping.body, ease: 1 } },
  18: highest,
  25: { ...crouching, body: { ...crouching.body, ease: -1 } },
  33: handsUp,
  40: { ...handsUp, head: { turn: 4.9 }, ...both('Forearm', { turn: 130 }) },
  49: { ...telling, head: { turn: -3.5 } },
  // Two more: a nod for each.
  58: { ...telling, head: { turn: -9, y: 5 }, ...both('Forearm', { turn: 96 }) },
  66: { ...telling, head: { turn: -3 } },
  75: { ...telling, head: { turn: 7, y: 5 }, ...both('Forearm', { turn: 96 }) },
  84: { ...telling, head: { turn: 1 } },
  96: { ...telling, head: { turn: -3.5 } },
  103: { head: { turn: -0.8, y: 9 }, ...both('Forearm', { turn: 126 }), ...both('Hand', { turn: 150 }) },
  110: { ...telling, head: { turn: 4.7 } },
  120: onLines,
};
/** It follows her a little late and is still again when she speaks. */
const pulled: Moves = {
  7: { parachute: { y: 17, scaleY: 0.99 } },
  15: { parachute: { x: 17, y: -58, turn: 2.2, scaleY: 0.93 } },
  19: { parachute: { x: 18, y: -66, turn: 2.6, scaleY: 0.97 } },
  25: { parachute: { x: -6, y: -5, scale: 1.03 } },
  33: {},
};

const twoMore = 'IHaveToJustCollect2Crowns_Frondisel';
const inTheJump = { from: 7, to: 32 };
forBoth('bodyBabyhurray', () => {
  const plan = speaking({
    frames: 121,
    layers: pose(
      { ...inOwnDress, parachute: hanging.parachute! },
      {
        ...both('Hand', { shows: { 0: still(hand.fist), 40: still(hand.offering), 116: still(hand.gripping) } }),
        ...both('Forearm', { shows: { 14: still(1), 25: still(0) } }),
        eyes: feels(inOwnDress, 'delighted', 7, 38).eyes!,
        lips: {
          shows: {
            7: still(mouth.wow),
            14: still(mouth.laughing),
            ...talks(inOwnDress.lips, 40, 40 + ticksOf(twoMore)).shows,
          },
        },
        // Legs in one piece with her cannot be drawn up.
        inOnePiece: { ...strapped.body!, rides: 'body', behind: 'head', shows: { 7: null, 33: {} } },
        dress: { show: 'swimdressN', ...inTheJump },
        body: inTheJump,
        ...both('Thigh', { ...inTheJump, rides: 'body' }),
        ...both('Leg', inTheJump),
        ...both('Foot', inTheJump),
      },
      cheer,
      pulled,
    ),
    says: {
      ...beside,
      line: twoMore,
      shown: [36, 40, 115, 121],
    },
    done: (game) => game.just2Crowns(),
    scripts: {
      0: (_, game) => game.stopSound(game.hurraySND),
      1: sounds('Hurray_Frondisel', 'hurraySND'),
      38: (_, game) => game.stopSound(game.hurraySND),
    },
  });
  const word = fliesOut('Symbol5copy', 7, 33, {
    7: { x: 14, y: 8.1, scale: 0.111, opacity: 0.2 },
    14: { x: 97, y: -76.6, scale: 0.43, opacity: 1 },
    25: { x: 141.3, y: -77.4, scale: 0.7 },
    33: { x: 263, y: -164, scale: 0.85, opacity: 0 },
  });
  return { ...plan, layers: [word, ...plan.layers!] };
});

// Amazement

forBoth('bodyBabynormal_say_wow_step2', () => ({
  layers: [
    fliesOut('Symbol5copy3', 5, 21, {
      5: { x: 14.2, y: -15.6, scale: 0.185, opacity: 0 },
      13: { x: 74.6, y: -59, scale: 0.67, opacity: 1 },
      21: { x: 135, y: -114.5, scale: 1.16, opacity: 0 },
    }),
    ...pose(
      strapped,
      {
        eyes: { show: 'Eyefrontblinkcopy8' },
        lips: { shows: { 6: still(mouth.wow), 13: still(mouth.laughing), 20: still(mouth.closed) } },
        ...both('Hand', letsGo(hand.admiring, 4, 24)),
      },
      { 0: onLines, 13: { ...handsUp, head: { turn: 3.2, y: -2.6 }, body: { scaleY: 1.01 } }, 26: onLines },
    ),
  ],
  bounds: standingBounds,
  scripts: {
    5: sounds('Wow_Frondisel'),
    26: ends((game) => game.tivvySaidWow()),
  },
}));

// Excitement

/** She bounces in her straps, first to one side, then to the other. */
const beforeHerChest = (up: number, side = 0): Record<string, Move> => ({
  head: { turn: 7 * side, y: -5 * up },
  body: { y: -12 * up, turn: 4 * side },
  rightBunch: { turn: 24 * up - 12 * side },
  leftBunch: { turn: -24 * up - 12 * side },
  ...both('Arm', { turn: -8, scaleY: 0.77, y: -up }),
  ...both('Forearm', { turn: 222 }),
  ...both('Hand', { turn: 180 - 10 * up }),
});
const arm = { show: 'QDarm1copy', mode: 'single' } as const;
forBoth('QD_tivvyexcited', () => ({
  layers: pose(
    strapped,
    {
      ...feels(strapped, 'delighted'),
      leftArm: arm,
      rightArm: { ...mirrored({ ...strapped.leftArm!, ...arm }), x: -34.9, y: 30.2 },
      ...both('Forearm', { show: 'QDhand1copy2' }),
      ...both('Hand', { show: 'QDpam', start: excited.palm }),
    },
    {
      0: beforeHerChest(0),
      6: beforeHerChest(1, 1),
      12: beforeHerChest(0),
      18: beforeHerChest(1, -1),
      24: beforeHerChest(0),
    },
  ),
  bounds: [-126.2, -202.3, 263.9, 461.7],
  scripts: {
    24: (me, game) => {
      const tivvy = game.currentStep?.find('baby1');
      const next: Record<string, () => void> = {
        excited: () => game.tivvySawCrown(),
        excited1: () => game.excited1Done(),
        excited2: () => tivvy?.stopAt('there_is_1Crown'),
      };
      const goesOn = next[tivvy?.label ?? ''];
      if (!goesOn) return;
      me.stop();
      goesOn();
    },
  },
}));
