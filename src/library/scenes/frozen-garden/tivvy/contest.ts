// Tivvy and Vir, before and during their contest: she holds out in the storm, stands up to her, and shows her: now you.

import { acting, feetStill, type Pose } from '../../../characters/acting.ts';
import { gently, isStartled, shakesHead, says as speaks } from '../../../characters/acts.ts';
import { feels } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { moodsOf } from '../../../characters/moods.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both, pose, resting, still, sway } from '../../../characters/rig.ts';
import { shapes, tells } from '../../../characters/telling.ts';
import { dressed } from '../../../characters/tivvy.ts';
import type { Game } from '../../../game.ts';
import { clip } from '../../../symbols.ts';
import { toTheLeft, toTheRight } from './figure.ts';

const atVir = { show: 'Eyefrontblinkmcopy2' };
const face = { show: 'Babyface1_all' };

// In the storm she turns away behind her arms, and her hair and skirt blow after the wind.

const shields: Pose = {
  body: { turn: 7 },
  dress: { turn: 12, scaleX: 1.12 },
  head: { turn: 13, x: 14, y: 8 },
  rightBunch: { turn: -64 },
  leftBunch: { turn: -72 },
  rightArm: { turn: 46, scaleY: 1.2 },
  rightForearm: { turn: 168, scaleY: 1.15 },
  rightHand: { turn: 178, scale: 1.3 },
  leftArm: { turn: 74, scaleY: 1.3 },
  leftForearm: { turn: 128, scaleY: 1.35 },
  leftHand: { turn: 150, scale: 1.3 },
};
clip('bodyBabynormal_protect', () => ({
  layers: pose(
    resting(dressed, shields),
    {
      eyes: { show: 'Eyefrontblinkm_tense_closed' },
      lips: { show: 'Babymouth_sad' },
      rightHand: still(hand.dancing),
      leftHand: still(hand.underChin),
    },
    sway(11, 22, {
      head: { turn: 4.1, x: 9 },
      dress: { turn: -5 },
      rightBunch: { turn: -14 },
      leftBunch: { turn: -18 },
      ...both('Forearm', { turn: 4 }),
    }),
  ),
}));

/** Straight, and a little smaller than she would like to be. */
clip('bodyBabynormal_look_vir_get_shocked_step7', () =>
  moodsOf(resting(dressed, { head: { turn: -4, y: 5 }, ...both('Arm', { turn: -5 }) })).atEase({
    eyes: atVir,
    lips: { show: 'Babymouth_sad' },
    head: face,
  }),
);

clip('bodyBabynormal_look_shock', () =>
  acting(dressed, {
    frames: 25,
    acts: [[gently(isStartled, 0.45, { takes: [1, 3, 6] }), 5, 14]],
    looks: {
      eyes: { ...atVir, shows: { 4: { show: feels(dressed, 'startled').eyes!.show! } } },
      lips: { show: 'Symbol91' },
      ...both('Hand', shapes({ 0: hand.admiring })),
    },
    exact: { 0: { ...feetStill, ...bothHands(-40, 74) }, 12: bothHands(-38, 70), 23: bothHands(-40, 74) },
    done: (game) => game.shockDone(),
  }),
);

// Her answers. One hand up beside her face, and all of her behind it.

const raised = { rightHand: { at: [-96, 22] } } as const;
tells('bodyBabyIwantcrowncopy3', {
  frames: 37,
  says: { ...toTheRight, line: 15, shown: [5, 9, 27, 32], keep: 'yesSND' },
  talking: 'lips1',
  act: gently(shakesHead, 0.35),
  feels: 'unwilling',
  looks: { head: face, dress: { show: 'tivvy_dress' }, eyes: atVir, lips: { show: 'Babymouth_sad' } },
  hands: { rightHand: shapes({ 5: hand.offering, 32: hand.resting }) },
  exact: {
    9: { ...raised, body: { scaleY: 1.1 } },
    18: { head: { turn: 2.7, y: -4 }, body: { scaleY: 1.13 }, rightHand: { at: [-94, 14] } },
    27: { head: { turn: 5.7, y: 6 }, rightHand: { at: [-48, 92] } },
  },
  done: (game) => game.youShouldNotMakeAnyoneIce(),
});

tells('bodyBaby_say_lets', {
  frames: 50,
  says: { ...toTheLeft, book: 'textbpppp', line: 5, shown: [5, 9, 40, 45], keep: 'okSND' },
  talking: 'lips_1',
  act: gently(speaks, 0.4),
  feels: 'content',
  looks: { eyes: { shows: { 9: { name: 'eyes_1', show: 'Eyefrontblinkmcopy3' }, 49: { show: 'Eyefrontblinkm' } } } },
  hands: { rightHand: shapes({ 5: hand.offering, 45: hand.resting }) },
  exact: {
    9: { ...raised, head: { turn: 7.2, x: 21 }, body: { turn: 4 }, dress: { turn: 4 } },
    40: { ...raised, head: { turn: 7.2, x: 21 }, body: { turn: 4 }, dress: { turn: 4 } },
  },
  done: (game) => game.tivvySaidOkLetsStart(),
});

const wags = (x: number) => ({ rightHand: { at: [x, 20], scale: 1.2 } }) as const;
tells('bodyBaby_dnt_do_dis_agn_step7', {
  frames: 79,
  says: { ...toTheRight, line: 26, shown: [5, 9, 69, 74] },
  talking: 'lips_1',
  act: gently(speaks, 0.3),
  feels: 'unwilling',
  looks: { head: face, dress: { show: 'tivvy_dress' }, eyes: atVir, lips: { show: 'Babymouth_sad' } },
  hands: { rightHand: shapes({ 5: hand.warning, 51: hand.offering, 74: hand.resting }) },
  exact: {
    9: wags(-96),
    13: wags(-82),
    17: { ...wags(-104), head: { turn: -7, y: 11 } },
    21: wags(-84),
    26: { ...wags(-102), head: { turn: -2, y: 2 } },
    30: wags(-84),
    34: { ...wags(-100), head: {} },
    40: { ...wags(-90), head: { turn: 2.7 } },
    51: { ...wags(-92), head: { turn: 2.7 } },
    60: { rightHand: { at: [-100, 6] }, head: { turn: 2.7, y: -4 } },
    69: { rightHand: { at: [-66, 84] }, head: { turn: 5.7, y: 7 } },
  },
  done: (game) => game.dntDoThisAgain(),
});

/** Whoever danced last, her music is over. */
const silent = (game: Game, dances: readonly ('virDanceSND' | 'tivvyDanceSND')[]) => {
  for (const dance of dances) {
    game.stopSound(game[dance]);
    game[dance] = undefined;
  }
};
const shows = { ...raised, head: { turn: 7.2, x: 21 }, body: { turn: 4 }, dress: { turn: 4 } } as const;
clip('bodyBabyIwantcrowncopy4', () =>
  acting(dressed, {
    frames: 44,
    acts: [[gently(speaks, 0.3), 16, 34]],
    looks: {
      head: face,
      dress: { show: 'tivvy_dress' },
      eyes: atVir,
      rightHand: shapes({ 5: hand.warning, 39: hand.resting }),
    },
    exact: { 0: feetStill, 9: { rightHand: { at: [-98, 8] }, head: { turn: -5.2 } }, 18: shows, 34: shows },
    scripts: {
      0: (_me, game) => silent(game, ['virDanceSND', 'tivvyDanceSND']),
      18: (_me, game) => {
        silent(game, ['virDanceSND']);
        game.stopSound(game.ingame5MSC);
        game.tivvyDanceSND ??= Object.assign(game.playSound('TivvyDance_Frondisel', true), { volume: 0.3 });
      },
    },
    done: (game) => game.showHandToFairy(),
  }),
);
