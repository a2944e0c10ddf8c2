// Tivvy looks about: at the globe that can do so much, for a crown that does not come, at the posters, at Zaveda.

import { heldAs } from '../../../characters/act-moves.ts';
import { breathesIn, gently, isStartled, looksUp, says, turnedOver } from '../../../characters/acts.ts';
import { feels } from '../../../characters/feelings.ts';
import { type Move, still } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { bareEyes, gaze } from '../../../characters/pairs-of-eyes.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both, pose, resting } from '../../../characters/rig.ts';
import { goesOn, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { does, looks, tivvy, upperBody } from './figure.ts';

does('bodyBabylookglobe', {
  frames: 44,
  acts: [[gently(says, 0.7), 17, 33]],
  looks: {
    ...both('Thigh', { show: 'B_leg1copy2_1', ...still() }),
    ...both('Leg', { show: 'B_leg2copy2_1', ...still() }),
    ...both('Foot', { show: 'B_leg3_1', ...still(1) }),
    eyes: gaze({ 8: bareEyes.atFloor, 38: bareEyes.ahead }),
    lips: { 8: mouth.laughing, 43: mouth.closed },
  },
  scripts: { 43: goesOn('lamp_can_fulfill_wish') },
});

const quickly = { takes: [3, 5, 5] } as const;
does('bodyBabynormallookroom', {
  frames: 63,
  acts: [
    [gently(looksUp, 0.6, quickly), 15, 27],
    [gently(turnedOver(looksUp), 0.6, quickly), 46, 53],
  ],
  looks: {
    eyes: gaze({ 8: 'Eyefrontblinkleft', 37: 'Eyefrontblinkr', 58: bareEyes.ahead }),
    lips: { 0: 'lipsCurious', 54: 'lipsSad' },
  },
  scripts: {
    62: (me, game) => {
      game.frastetedSND = game.playSound('Frasteted_Frondisel');
      goesOn('sad1')(me, game);
    },
  },
});

does('bodyBabysadcopy', {
  frames: 22,
  acts: [[gently(breathesIn, 0.6, { takes: [0, 9, 9] }), 10, 12]],
  feels: { 0: 'pleading' },
  looks: { leftThigh: 'B_leg2_step4copy2thvgt' },
  scripts: { 4: sounds('TensedSound_Frondisel', 'tenseSND'), 21: goesOn('sad1') },
});

// The storm

/** It comes from her left and blows her bunches and her skirt away; she holds on to nothing, and trembles. */
const inStorm = resting(tivvy, {
  ...upperBody(heldAs(tivvy, turnedOver(says), 0.8)),
  body: { turn: -8 },
  head: { turn: -6, y: 8 },
  dress: { skewX: 10 },
  rightBunch: { turn: 74 },
  leftBunch: { turn: 58 },
});
const trembles = (by: number): Readonly<Record<string, Move>> => ({
  head: { turn: by * 3, x: by * 4 },
  body: { turn: by * 0.8 },
  rightBunch: { turn: by * 12 },
  leftBunch: { turn: by * -10 },
});
clip('bodyBabyscared', () => ({
  layers: pose(
    inStorm,
    { ...feels(tivvy, 'startled'), ...both('Hand', hand.spread) },
    { 0: {}, 2: trembles(-1), 4: {}, 6: trembles(1), 8: {} },
  ),
}));

/** It is over, and something glitters in the window. She forgets to let her arms sink. */
looks('tivvySeesSpark', 'eyesStartled', {
  leaning: { ...upperBody(heldAs(tivvy, turnedOver(says), 0.35)), head: { turn: 5, y: 2 } },
  looks: { lips: 'lipsAmazed', ...both('Hand', hand.spread) },
});

const atMouth = bothHands(-52, 30);
does('bodyBabypanic', {
  frames: 38,
  acts: [[isStartled, 7, 12]],
  feels: { 0: 'startled', 30: 'pleading' },
  looks: both('Hand', { 4: hand.onCheek, 30: hand.resting }),
  exact: {
    4: { head: { y: 25, scaleY: 0.92 }, ...bothHands(-60, 66) },
    7: { head: { turn: -4, x: -5, y: -3 }, ...atMouth },
    20: { head: { turn: -2, x: -4, y: 2 }, ...bothHands(-50, 34) },
    29: { head: { turn: -4, x: -5 }, ...atMouth },
  },
  scripts: { 3: sounds('TivvyScared_Frondisel', 'scaredSND'), 37: goesOn('look_zaveda_scared') },
});

// At the posters. She strokes the dancer on the left, on one leg like her; on the right she sees herself among the fairies.

/** The dancer's pose, as well as a baby can: both hands up beside her head, one foot at her knee. */
const onToes = (turn: number, far = 1) => ({
  head: { turn },
  body: { turn: turn / 2 },
  ...bothHands(-127 * far, -124 * far),
  leftThigh: { turn: -38 * far },
  leftLeg: { turn: 34 * far },
  leftFoot: { turn: 14 * far },
  leftBunch: { turn: -30 * far },
});
does('bodyBabymovinghandpoz', {
  frames: 45,
  feels: { 10: 'proud', 22: 'delighted', 41: null },
  looks: {
    rightHand: { 14: hand.admiring, 38: hand.resting },
    leftHand: { 14: hand.dancing, 38: hand.resting },
  },
  exact: {
    7: { head: { turn: 3.4, y: 11 }, body: { y: 4 } },
    14: onToes(-5),
    22: onToes(-2, 0.9),
    30: onToes(-6),
    37: onToes(-5),
    // Her arms come down beside her face.
    41: bothHands(-124, 10),
  },
  scripts: { 14: sounds('WatchSound_Frondisel', 'watchSND') },
  done: (game) => game.movedHandOnPoster(),
});

/** One hand on her heart. */
const remembers = (turn: number, y: number) => ({
  head: { turn },
  body: { y },
  rightHand: [-14, 49] as const,
  leftHand: [34, 79] as const,
});
does('bodyBabyremember', {
  frames: 50,
  looks: {
    eyes: gaze({ 8: bareEyes.upRight, 44: bareEyes.ahead }),
    lips: { 8: mouth.laughing, 49: mouth.closed },
    rightHand: { 7: hand.atChest, 43: hand.resting },
    leftHand: { 8: hand.admiring, 45: hand.resting },
  },
  exact: { 8: remembers(-11.2, -2), 18: remembers(-7, 1), 29: remembers(-12, -2), 41: remembers(-11.2, -2) },
  scripts: { 8: sounds('WatchSound_Frondisel', 'watchSND') },
  done: (game) => game.showRandomHint(),
});
