// Tivvy's evening: she yawns, lies down, falls asleep, dreams, and laughs in her dream.

import type { Script } from '../../../../kit/plan.ts';
import { type Build, free, type Looks, type Moves, type Part, still } from '../../../characters/figure.ts';
import { mouth } from '../../../characters/mouths.ts';
import { bareEyes } from '../../../characters/pairs-of-eyes.ts';
import { both, pose, sway } from '../../../characters/rig.ts';
import { after, ends, sounds, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { inBed } from './bed.ts';
import { lying, lyingDown, tuckedIn, underBlanket, upright } from './front.ts';

const stretching: Moves[number] = {
  ...both('Arm', { turn: 112 }),
  ...both('Forearm', { turn: 205 }),
  ...both('Hand', { turn: 200 }),
  body: { y: -2, scaleY: 1.02 },
};

/** Her head leans over to her left, and the fist there makes room. */
const leaning: Moves[number] = {
  ...stretching,
  leftArm: { turn: -88 },
  leftForearm: { turn: -165 },
  leftHand: { turn: -165 },
};

const laid = { ...lyingDown, armOnBlanket: lyingDown.rightArm!, forearmUnderBlanket: lyingDown.leftForearm! };
/** As she lies down, one arm comes to lie on the blanket and the other one under it. */
const onceLying = 57;
const untilThen = { to: onceLying - 1 };

clip('bodyBabyyawning', () => ({
  layers: pose(
    upright,
    {
      eyes: {
        0: 'Eyefrontblinklgrandpa',
        9: { show: bareEyes.ahead, ...still(7) },
        46: 5,
        56: bareEyes.up,
      },
      lips: { 25: mouth.wow, 46: mouth.closed },
      rightHand: { 0: 23, 51: 16, 56: 15 },
      leftHand: { 0: 23, 47: 0, 64: 13 },
      rightForearm: { 53: 1 },
      leftForearm: { shows: { 47: 1 }, ...untilThen },
      rightArm: untilThen,
      armOnBlanket: { ...upright.rightArm, behind: 'leftForearm', from: onceLying },
      forearmUnderBlanket: { ...upright.leftForearm, start: 1, behind: 'cover', from: onceLying },
    },
    {
      0: { body: { x: -22, y: 6, turn: -9 }, head: { turn: 11 } },
      5: both('Forearm', { turn: 20 }),
      9: { ...stretching, head: { turn: -11.8 } },
      25: { ...leaning, head: { turn: 20.9 }, lips: { scale: 1.2 } },
      31: { ...leaning, head: { turn: 20 }, lips: { scale: 2.3 } },
      40: { ...both('Forearm', { turn: 30 }), head: { turn: 16.9 }, lips: { scale: 1.9 } },
      46: {},
      61: laid,
      64: laid,
    },
  ),
  scripts: {
    24: sounds('YawnSound_Frondisel', 'yawnSND'),
    64: ends((game) => game.yawnDone()),
  },
}));

const breathing: Moves[number] = { head: { turn: -0.7, x: -1, y: -0.8 }, body: { scaleY: 0.87 } };
/** She lies and breathes. */
const lies = (build: Build, looks: Looks, breath = breathing) => ({
  layers: pose(build, looks, sway(15, 29, breath)),
});

clip('bodyBabysliping_eyes_open_step1', () => lies(lying, { eyes: bareEyes.up }));

/** Half open, however often she blinks. */
clip('Eyefrontblinkgrandapacopy', {
  frames: 40,
  layers: [{ show: bareEyes.ahead, ...still(5), keys: { 6: { start: 7 }, 10: { start: 5 } } }],
});
/** The more she is stroked, the lower her lids sink. */
clip('sinkingLids', {
  pages: [
    { show: 'Eyefrontblinkgrandapacopy' },
    { show: bareEyes.ahead, ...still(5), y: 3, scaleY: 0.82 },
    { show: bareEyes.ahead, ...still(5), y: 6, scaleY: 0.6 },
    { show: bareEyes.ahead, ...still(7) },
  ],
  scripts: { 0: stopHere },
});
clip('bodyBabyslipingcopy', () =>
  lies(underBlanket, {
    eyes: { name: 'eyes', show: 'sinkingLids', ...free },
    // Drawn up in itself, it does not sink once more on its way to a cover that lies there.
    cover: { name: 'blanket', role: 'blanket', show: 'blanket' },
  }),
);

/** One sign rises while the other one fades. */
const sign = { show: 'zzzzzzz' };
clip('zzzzzzzz', {
  layers: [
    { ...sign, from: 30, keys: { 49: { x: 9, y: -52, opacity: 0.39 } } },
    { ...sign, x: 9, y: -52, opacity: 0.39, to: 29, keys: { 29: { x: 16, y: -86, opacity: 0 } } },
    { ...sign, keys: { 30: { x: 10, y: -55, opacity: 0.39 }, 49: { x: 16, y: -84, opacity: 0 } } },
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
/** The blanket rises and sinks over her. */
const deeply = { ...breathing, head: { turn: -1.6, x: -1.5, y: -2 }, cover: { y: -5, scaleY: 1.16 } };
clip('bodyBabysliping', () => ({
  ...lies(tuckedIn, { sleepSign }, deeply),
  scripts: { 29: (me, game) => asleep[inBed(game)?.label ?? '']?.(me, game) },
}));

/** She smiles in her sleep, and giggles whenever the dream is at its best. */
clip('bodyBabyslipinglaugh', () => ({
  frames: 33,
  ...lies(
    tuckedIn,
    {
      sleepSign: { ...sleepSign, glow: { colour: '#FFFFFF', x: 0, y: 0, blur: 10 } },
      lips: { 9: mouth.laughing, 24: mouth.closed },
    },
    { head: { turn: 1.5, x: 2, y: -2.5 }, body: { x: 1, y: -1.5 } },
  ),
}));
