// Tivvy's evening: she yawns, lies down, falls asleep, dreams, and laughs in her dream.

import type { Plan, Script } from '../../../../kit/plan.ts';
import { album } from '../../../album.ts';
import { mouth } from '../../../characters/mouths.ts';
import { type Build, type Moves, type Part, pose, still, sway } from '../../../characters/rig.ts';
import { after, ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { lying, lyingDown, tuckedIn, upright } from './front.ts';
import { inBed } from './in-bed.ts';

const stretching: Moves[number] = {
  rightArm: { turn: 100 },
  rightForearm: { turn: 225 },
  rightHand: { turn: 215 },
  leftArm: { turn: -100 },
  leftForearm: { turn: -225 },
  leftHand: { turn: -215 },
  body: { y: -2, scaleY: 1.02 },
};

/** As she lies down, one arm comes to lie on the blanket and the other one under it. */
const onceLying = 57;
const untilThen = { to: onceLying - 1 };

clip('bodyBabyyawning', () => ({
  layers: pose(
    upright,
    {
      rightHand: { start: 23, shows: { 51: still(16), 56: still(15) } },
      rightForearm: { shows: { 53: still(1) } },
      eyes: {
        show: 'Eyefrontblinklgrandpa',
        shows: {
          9: { show: 'Eyefrontblink', ...still(7) },
          25: still(),
          40: still(7),
          46: still(4),
          56: { show: 'Eyefrontblinkgrandapa', ...still() },
        },
      },
      mouth: { shows: { 25: still(mouth.wow), 46: still(mouth.worried), 56: still(mouth.closed) } },
      leftHand: { start: 23, shows: { 47: still() }, to: 63 },
      handAtCheek: { ...lying.leftHand, rides: undefined, behind: 'leftHand', from: 64 },
      leftForearm: { shows: { 47: still(1) }, ...untilThen },
      armOnBlanket: { ...upright.rightArm, behind: 'leftForearm', from: onceLying },
      forearmUnderBlanket: { ...upright.leftForearm, start: 1, behind: 'cover', from: onceLying },
      rightArm: untilThen,
      shadow: { to: 63 },
      shadowOnPillow: { ...lying.shadow, behind: 'leftArm', from: 52 },
    },
    {
      0: { face: { turn: 7 } },
      5: { rightForearm: { turn: 20 }, leftForearm: { turn: -20 } },
      9: { ...stretching, face: { turn: -11.8 } },
      25: { ...stretching, face: { turn: 20.9 }, mouth: { scale: 1.2 } },
      31: { ...stretching, face: { turn: 20 }, mouth: { scale: 2.3 } },
      40: { face: { turn: 16.9 }, rightForearm: { turn: 30 }, leftForearm: { turn: -30 }, mouth: { scale: 1.9 } },
      46: {},
      64: { ...lyingDown, armOnBlanket: lyingDown.rightArm!, forearmUnderBlanket: lyingDown.leftForearm! },
    },
    {
      46: {},
      52: { shadow: { opacity: 0 }, shadowOnPillow: { opacity: 0 } },
      64: { shadow: { opacity: 0 } },
    },
  ),
  scripts: {
    24: sounds('YawnSound_Frondisel', 'yawnSND'),
    64: ends((game) => game.yawnDone()),
  },
}));

/** She lies and breathes. Only the arm on the blanket follows her breath. */
function lies(
  changes: Record<string, Part | null>,
  deepest: number,
  last: number,
  breath: Moves[number],
  build: Build = tuckedIn,
): Plan {
  const resting = {
    leftArm: { x: 0, y: 0, turn: 0 },
    leftForearm: { x: 0, y: 0, turn: 0 },
    leftHand: { x: 0, y: 0, turn: 0 },
  };
  return { layers: pose(build, changes, sway(deepest, last, { ...resting, ...breath })) };
}
const breathing: Moves[number] = { face: { turn: -0.7, x: -1, y: -0.8 }, body: { scaleY: 0.87 } };
/** The blanket rises and sinks over her. */
const asleepBreathing: Moves[number] = {
  ...breathing,
  face: { turn: -1.6, x: -1.5, y: -2 },
  cover: { y: -6, scaleX: 1.31, scaleY: 1.21 },
};

clip('bodyBabysliping_eyes_open_step1', () =>
  lies({ eyes: { show: 'Eyefrontblinkgrandapa', mode: 'own', start: 0 } }, 15, 29, breathing, lying),
);

/** Half open, however often she blinks. */
clip('Eyefrontblinkgrandapacopy', {
  frames: 40,
  layers: [{ show: 'Eyefrontblink', ...still(4), keys: { 6: { start: 7 }, 10: { start: 4 } } }],
});
/** The more she is stroked, the lower her lids sink. */
clip(
  'sinkingLids',
  album(4, [
    { show: 'Eyefrontblinkgrandapacopy' },
    { show: 'Eyefrontblink', ...still(4), y: 3, scaleY: 0.82 },
    { show: 'Eyefrontblink', ...still(4), y: 6, scaleY: 0.6 },
    { show: 'Eyefrontblink', ...still(7) },
  ]),
);
clip('bodyBabyslipingcopy', () =>
  lies(
    {
      eyes: { name: 'eyes', show: 'sinkingLids', mode: 'own', start: 0 },
      cover: null,
      blanket: { ...lying.cover, name: 'blanket', show: 'blanket', behind: 'rightArm' },
    },
    15,
    29,
    breathing,
    lying,
  ),
);

/** One sign rises while the other one fades. */
clip('zzzzzzzz', {
  frames: 50,
  layers: [
    {
      show: 'zzzzzzz',
      keys: {
        0: { x: 9, y: -53, opacity: 0.39 },
        29: { x: 14, y: -86, opacity: 0 },
        30: { jump: true, x: 0, y: 0, opacity: 1 },
        49: { x: 9, y: -52, opacity: 0.39 },
      },
    },
    {
      show: 'zzzzzzz',
      keys: { 30: { x: 10, y: -55, scaleX: 0.94, opacity: 0.39 }, 49: { x: 16, y: -84, opacity: 0 } },
    },
  ],
});
const sleepSign: Part = { show: 'zzzzzzzz', x: 8, y: 34, scaleX: 0.7, scaleY: 0.8, turn: 17.8 };

const asleep: Record<string, Script> = {
  sleep1: after(5, (game, me) => {
    game.playSound('DreamBubbleAppear_Frondisel');
    inBed(game)?.stopAt('sleep_dream');
    me.playFrom(1);
  }),
  sleep_dream: after(4, (game) => {
    game.stopSound(game.sleepSND);
    game.isHappy = true;
    game.laughSND = game.playSound('LaughSound_Frondisel');
    inBed(game)?.stopAt('laugh_sleep');
  }),
};
clip('bodyBabysliping', () => ({
  ...lies({ sleepSign }, 15, 29, asleepBreathing),
  scripts: { 29: (me, game) => asleep[inBed(game)?.label ?? '']?.(me, game) },
}));

/** She smiles in her sleep, and giggles whenever the dream is at its best. */
clip('bodyBabyslipinglaugh', () =>
  lies(
    {
      sleepSign: { ...sleepSign, glow: { colour: '#FFFFFF', x: 0, y: 0, blur: 10 } },
      mouth: { start: mouth.closed, shows: { 9: still(mouth.laughing), 24: still(mouth.closed) } },
    },
    16,
    32,
    { face: { turn: 1.5, x: 2, y: -2.5 }, body: { x: 1, y: -1.5 } },
  ),
);
