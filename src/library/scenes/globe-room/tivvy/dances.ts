// The dance steps that Tivvy practises in the globe's room.

import type { Clip } from '../../../../kit/clip.ts';
import type { Layer, World } from '../../../../kit/plan.ts';
import { at, dances, to } from '../../../characters/dancing.ts';
import { hand } from '../../../characters/hands.ts';
import { both, still } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { again, ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { ribbonInHand, tivvy } from './figure.ts';

const smiling = { show: 'Babymouth_normal', mode: 'own', start: 0, name: 'lips' } as const;
const laughing = { show: 'Babymouth_laughing1', mode: 'own', start: 0, name: 'lips1' } as const;
const narrow = { x: 17, scaleX: 0.6, scaleY: 0.78 };

// One leg up to the side, and once across the other

const onOneLeg = {
  leftHand: at(150, 52, -110, { scale: 1.3 }),
  rightHand: at(-60, -58, 160, { scale: 1.4 }),
  shadow: narrow,
};
const crossed = { rightFoot: at(49, 206, -14) };
clip('bodyBabydance07', () =>
  dances(tivvy, {
    frames: 96,
    looks: {
      ...both('Thigh', { show: 'B_leg2_step4' }),
      lips: { ...smiling, shows: { 15: laughing, 48: smiling } },
      rightHand: { shows: { 12: still(hand.waiting), 44: still(hand.dancing), 89: still(hand.resting) } },
      leftHand: { shows: { 12: still(hand.dancing), 89: still(hand.resting) } },
    },
    steps: {
      9: to(27, -62, 5.7, {
        rightFoot: at(-12, 212),
        rightHand: at(-34, 118),
        leftHand: at(80, 100),
        shadow: { x: 17, scaleX: 0.76 },
      }),
      15: to(46, -90, 9, { rightFoot: at(-44, 190, 30), rightHand: at(-96, -10, 120), leftHand: at(130, 84, -60) }),
      21: to(74, -98, 18, { ...onOneLeg, rightFoot: at(-92, 140, 60) }),
      30: to(55, -82, 9, { ...onOneLeg, rightFoot: at(-84, 148, 50) }),
      38: to(68, -100, 16, { ...onOneLeg, rightFoot: at(-92, 136, 60) }),
      48: to(0, -81.5, 0, { rightFoot: at(-60, 206), rightHand: at(-110, 70), leftHand: at(110, 70) }),
      58: to(27, -66, 2.7, { rightFoot: at(-7, 212), rightHand: at(-50, 112), leftHand: at(80, 112) }),
      68: to(20, -82, -6.3, { ...crossed, rightHand: at(-96, 60, 60), leftHand: at(112, 70, -50), shadow: narrow }),
      80: to(36, -92, 2.5, {
        ...crossed,
        rightHand: at(-64, -56, 146, { scale: 1.4 }),
        leftHand: at(148, 12, -110, { scale: 1.3 }),
        shadow: narrow,
      }),
      88: to(16, -78, 0.9, { rightFoot: at(-11, 218), rightHand: at(-84, 104), leftHand: at(97, 109) }),
    },
    done: (game) => game.danceStep1Done(),
  }),
);

// She taps with one foot and the other, to the left and quickly back to the right

const beaming = { show: 'Babymouthnormal5', mode: 'own', start: 0 } as const;
const tapper = { ...dressed, dress: { ...dressed.dress, show: 'tivvy_dress' } };
const armsOut = { rightHand: at(-138, 30, 90), leftHand: at(134, 20, -90), shadow: { scaleX: 0.71 } };
const tapsRight = to(-13.5, -98, -3, { ...armsOut, rightFoot: at(-30, 190, 30), leftFoot: at(8, 214) });
const tapsLeft = to(-18, -88, -8, {
  ...armsOut,
  rightHand: at(-142, 4, 110),
  leftHand: at(132, 44, -70),
  rightFoot: at(-18, 214),
  leftFoot: at(26, 188, -30),
});
const dips = to(9.4, -58, 8.7, {
  rightFoot: at(-14, 215),
  leftFoot: at(12, 215),
  rightHand: at(-56, 118),
  leftHand: at(60, 118),
  shadow: { scaleX: 0.71 },
});
const opens = to(13.3, -86, 7.5, { rightHand: at(-122, 68, 60), leftHand: at(128, 74, -60) });
const dancingHands = both('Hand', still(hand.dancing));

clip('bodyBabydance08', () =>
  dances(tapper, {
    frames: 38,
    looks: { ...dancingHands, lips: { shows: { 34: beaming } } },
    steps: {
      8: opens,
      15: dips,
      23: to(38, -94, 14, {
        rightFoot: at(-6, 216),
        leftFoot: at(34, 186, -30),
        rightHand: at(-66, -44, 150, { scale: 1.4 }),
        leftHand: at(143, 49, -80),
        shadow: { scaleX: 0.71 },
      }),
      30: to(6, -94, 2, {
        rightFoot: at(-14, 215),
        leftFoot: at(30, 192, -30),
        rightHand: at(-118, -40, 130, { scale: 1.3 }),
        leftHand: at(142, 56, -80),
        shadow: { scaleX: 0.71 },
      }),
      37: tapsRight,
    },
  }),
);
clip('bodyBabydance08copy', () =>
  dances(tapper, {
    frames: 8,
    looks: { ...dancingHands, lips: beaming },
    steps: { 0: tapsRight, 4: tapsLeft, 7: tapsRight },
  }),
);
clip('bodyBabydance08copy2', () =>
  dances(tapper, {
    frames: 26,
    looks: { ...dancingHands, lips: { ...beaming, shows: { 10: smiling } } },
    steps: { 0: tapsRight, 10: dips, 18: opens },
  }),
);

const [taps, lands, done] = [38, 117, 143];
const [start, farLeft, end] = [0.7, -236.2, 291.2];
const dancer = (name: string, show: string, x: number, more: Layer = {}): Layer => ({
  name,
  show,
  x,
  y: -6.2,
  ...more,
});
clip('dance08copy', {
  layers: [
    dancer('baby', 'bodyBabydance08', start, { to: taps - 1 }),
    dancer('baby1', 'bodyBabydance08copy', start, {
      from: taps,
      to: lands - 1,
      keys: { [taps]: {}, 85: { x: farLeft }, [lands - 1]: { x: end - 16.5 } },
    }),
    dancer('baby3', 'bodyBabydance08copy2', end, { from: lands }),
  ],
  scripts: {
    0: (me, game) => {
      game.innerBaby = me.part('baby');
    },
    [taps]: (me, game) => {
      game.innerBaby = me.part('baby1');
      game.footTappingSND = game.playSound('FootTapping_Frondisel', true);
    },
    [lands]: (me, game) => {
      game.innerBaby = me.part('baby3');
      game.stopSound(game.footTappingSND);
    },
    [done]: ends((game) => game.danceStep2Done()),
  },
});

// One leg crosses high over the other, and comes down

const crossedHigh = { rightFoot: at(76, 186, -40), shadow: narrow };
const crossedLow = { rightFoot: at(38, 214.5, -16), shadow: narrow };
clip('Babydancestp1_step4', () =>
  dances(dressed, {
    frames: 105,
    looks: {
      lips: { show: 'Babymouthnormal' },
      rightHand: { ...still(hand.dancing), shows: { 70: still(hand.atChest), 82: still(hand.dancing) } },
      leftHand: { ...still(hand.dancing), shows: { 70: still(hand.atChest), 81: still(hand.dancing) } },
    },
    steps: {
      10: to(27, -66, 2.7, { rightFoot: at(-7, 212), rightHand: at(-24, 106), leftHand: at(84, 108), shadow: narrow }),
      15: to(24, -74, -3, { rightFoot: at(40, 190, -20), rightHand: at(-100, 60, 60), leftHand: at(110, 106) }),
      20: to(21, -82, -7, { ...crossedHigh, rightHand: at(-112, 0, 110), leftHand: at(131, 98, -40) }),
      30: to(36, -86, 2.5, {
        ...crossedHigh,
        rightHand: at(-72, -52, 150, { scale: 1.4 }),
        leftHand: at(141, 84, -60),
      }),
      38: to(33, -78, -3, { ...crossedHigh, rightHand: at(-100, -4, 110, { scale: 1.3 }), leftHand: at(138, 92, -50) }),
      45: to(40, -84, 5, { ...crossedHigh, rightHand: at(-74, -46, 150, { scale: 1.4 }), leftHand: at(143, 80, -60) }),
      51: to(36, -98, 2.3, {
        rightFoot: at(78, 176, -44),
        rightHand: at(-70, -66, 160, { scale: 1.5 }),
        leftHand: at(152, 24, -100, { scale: 1.3 }),
        shadow: narrow,
      }),
      58: to(5, -68, -12.4, { ...crossedLow, rightHand: at(-60, 118), leftHand: at(107, 118) }),
      66: to(0, -58, -12.4, { ...crossedLow, rightHand: at(-10, 120), leftHand: at(64, 120) }),
      73: to(18, -81, -4.7, { ...crossedLow, rightHand: at(-30, 104), leftHand: at(84, 46, -60) }),
      79: to(32, -88, 3, { ...crossedLow, rightHand: at(-64, 84), leftHand: at(136, -14, -120, { scale: 1.3 }) }),
      84: to(42, -92, 7.5, { ...crossedLow, rightHand: at(-72, 84), leftHand: at(146, -34, -140, { scale: 1.4 }) }),
      95: to(34, -70, 6, { rightFoot: at(-10, 216), rightHand: at(-54, 112), leftHand: at(109, 108) }),
    },
    done: (game) => game.danceStepDone(),
  }),
);

// Two jumps, the second one higher

const together = { rightFoot: at(-14, 215), leftFoot: at(12, 215), shadow: { scaleX: 0.65 } };
const apart = { rightFoot: at(-52, 216), leftFoot: at(52, 216) };
const upright = to(0, -90, 0, { ...apart, rightHand: at(-112, 60, 50), leftHand: at(112, 60, -50) });
const squats = (y: number, low: number) =>
  to(-18, y, -7, { ...together, rightHand: at(-62, low), leftHand: at(52, low) });
const leaps = (y: number, feet: number) =>
  to(4, y, 2.5, {
    rightFoot: at(-74, feet, 50),
    leftFoot: at(74, feet, -50),
    rightHand: at(-116, -60, 150, { scale: 1.5 }),
    leftHand: at(116, -60, -150, { scale: 1.5 }),
    shadow: { scale: 0.8, opacity: 0.48 },
  });
const squatsWide = to(0, -62, 0, { ...apart, rightHand: at(-128, 40, 80), leftHand: at(128, 40, -80) });
const heard = { ...beaming, name: 'lips_1' };
clip('Babydancestp4', () =>
  dances(dressed, {
    frames: 89,
    looks: {
      ...dancingHands,
      eyes: { name: undefined },
      lips: { show: 'Babymouthnormal', shows: { 27: heard, 80: { show: 'Babymouthnormal', name: 'lips' } } },
    },
    steps: {
      8: opens,
      19: squats(-56, 112),
      27: leaps(-118, 180),
      33: squatsWide,
      39: upright,
      43: upright,
      53: squats(-50, 116),
      63: leaps(-130, 164),
      70: squatsWide,
      76: upright,
      80: upright,
    },
    scripts: Object.fromEntries([27, 63].map((top) => [top, sounds('Jump_Frondisel', 'jumpSND')])),
    done: (game) => game.danceStepDone(),
  }),
);

// The ribbon: over her head in long waves, then once around herself

const highWave = (wave: number) =>
  to(70 + 3 * wave, -98, 15 + wave, {
    rightFoot: at(46, 208, -24),
    leftFoot: at(37.8, 212),
    rightHand: at(-76 - 6 * wave, -64 + 10 * wave, -128 - 26 * wave),
    leftHand: at(146, 50 - 8 * wave, -90, { scale: 1.3 }),
    ribbon: { turn: 120 + 14 * wave, scale: 1.5 },
    shadow: narrow,
  });
const [ribbonA, waved] = [35, 50];
const waves = Object.fromEntries(
  [29, 32, 35, 38, 41, 44, 47, 50, 53].map((frame) => [frame, highWave(frame % 2 ? 1 : -1)]),
);
const swishes = (sound: 'ribbonSND' | 'ribbonMoveSND', id: string) => (_me: Clip, game: World) => {
  game.stopSound(game[sound]);
  game[sound] = game.playSound(id);
};
clip('bodyBabyRibbon', () => ({
  ...dances(tivvy, {
    frames: 105,
    looks: {
      ...ribbonInHand,
      leftHand: { shows: { 14: still(hand.dancing), 96: still(hand.resting) } },
      lips: { ...smiling, shows: { 19: laughing, 59: smiling } },
    },
    steps: {
      9: to(22, -62, 5.7, { rightHand: at(-50, 120, -14), leftHand: at(80, 104), ribbon: { turn: 60 } }),
      19: to(52, -92, 9, {
        rightFoot: at(51, 212, -20),
        rightHand: at(-104, 6, -90),
        leftHand: at(128, 70, -60),
        ribbon: { turn: 100, scale: 1.4 },
        shadow: narrow,
      }),
      ...waves,
      59: to(20, -66, 5.7, { rightHand: at(-104, 84, -100), leftHand: at(96, 90), ribbon: { turn: 130, scale: 1.3 } }),
      66: to(6, -88, 2.5, {
        rightHand: at(-92, -30, -150),
        leftHand: at(110, 70, -50),
        ribbon: { turn: 100, scale: 1.4 },
      }),
      75: to(36, -86, 12.4, {
        rightHand: at(-60, -70, -200),
        leftHand: at(130, 60, -70),
        ribbon: { turn: 60, scale: 1.5 },
      }),
      84: to(-24, -84, -8.7, {
        rightHand: at(30, 60, -330),
        leftHand: at(120, 70, -60),
        ribbon: { turn: -6, scale: 1.5 },
      }),
      91: to(-36, -78, -13.5, {
        rightHand: at(-90, 90, -400),
        leftHand: at(110, 80, -50),
        ribbon: { turn: 104, scale: 1.3 },
      }),
      99: to(-6, -82, -2.2, { rightHand: at(-66, 108, -366) }),
      104: to(0, -81.5, 0, { rightHand: at(-57, 118.1, -360) }),
    },
    scripts: {
      9: swishes('ribbonSND', 'Ribbon_Frondisel'),
      29: swishes('ribbonMoveSND', 'RibbonMove_Frondisel'),
      [waved]: (me, game) => {
        again(ribbonA, 3)(me, game);
        if (game.loopCntH === 0) game.stopSound(game.ribbonMoveSND);
      },
      66: swishes('ribbonSND', 'Ribbon_Frondisel'),
    },
    done: (game) => game.ribbonDone(),
  }),
  labels: { ribbonA, b2: ribbonA + 1 },
  bounds: [-125.6, -194.6, 251.2, 452.8],
}));
