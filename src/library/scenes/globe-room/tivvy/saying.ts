// What Tivvy says in the globe's room: what she wishes for, and why she needs the crown.

import type { World } from '../../../../kit/plan.ts';
import { type Act, type Acting, acting, type Exact, feetStill } from '../../../characters/acting.ts';
import { gently, says, turnedOver } from '../../../characters/acts.ts';
import { type Feeling, feels } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { type Build, type Part, still } from '../../../characters/rig.ts';
import { sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import type { Said } from '../../../text/speaking.ts';
import { atGlobe, onGlobe, tivvy } from './figure.ts';

/** Her words open beside her head: above it, the stage is too low. */
const beside = { book: 'textb', letters: 23 } as const;
const toTheRight = { ...beside, at: [108, -84] } as const;
const toTheLeft = { ...beside, at: [-108, -84] } as const;

interface Line {
  name: string;
  frames: number;
  says: Said;
  /** She is at the height of what she does from one frame to another. */
  acts: Acting['acts'];
  feels: Feeling;
  lips?: number;
  done: (game: World) => void;
  more?: Partial<Acting>;
}

const line = (build: Build, { name, frames, says, acts, feels: feeling, lips = mouth.closed, done, more }: Line) =>
  clip(name, () => {
    const [, grown, shrinks] = says.shown;
    const looks: Record<string, Part> = {
      eyes: feels(build, feeling, grown, shrinks).eyes!,
      lips: still(lips),
    };
    return acting(build, {
      frames,
      says,
      acts,
      done,
      ...more,
      looks: { ...looks, ...more?.looks },
      exact: { 0: feetStill, ...more?.exact },
    });
  });

// At the globe one hand stays on it, and the other one speaks.

const withOneHand: Act = { ...turnedOver(says), hands: [hand.admiring, hand.offering] };
const staysOnGlobe = (...frames: number[]): Exact => ({
  0: { ...feetStill, ...onGlobe },
  ...Object.fromEntries(frames.map((frame) => [frame, onGlobe])),
});

line(atGlobe, {
  name: 'bodyBabyIamthirsty',
  frames: 105,
  says: { ...toTheRight, line: 'IAmThirstyINeedSmthngToDrink_Frondisel', shown: [4, 9, 80, 88] },
  acts: [[withOneHand, 12, 78]],
  feels: 'pleading',
  lips: mouth.sad,
  done: (game) => game.iAmThirsty(),
  more: { exact: staysOnGlobe(12, 45, 78) },
});
line(atGlobe, {
  name: 'bodyBabyballetdress',
  frames: 93,
  says: { ...toTheRight, line: 'IWantBeautilBalletDress_Frondisel', shown: [4, 9, 72, 80] },
  acts: [[withOneHand, 12, 70]],
  feels: 'delighted',
  lips: mouth.laughing,
  done: (game) => game.wantBalletDress(),
  more: { exact: staysOnGlobe(12, 40, 70) },
});
line(atGlobe, {
  name: 'bodyBabyIcrown',
  frames: 69,
  says: { ...toTheRight, line: 'IWantCrown_Frondisel', shown: [4, 9, 48, 56] },
  acts: [[withOneHand, 12, 46]],
  feels: 'delighted',
  lips: mouth.laughing,
  done: (game) => game.askedForCrwonToGlobe(),
  more: { exact: staysOnGlobe(12, 30, 46) },
});

// The globe does not hear her, so she shakes it, three times, and begs.

const shaken = { globe: { x: 3.5, y: -2.5, turn: 2, ease: -1 } };
const back = { globe: { ease: -1 } };
const pulls = {
  rightHand: { at: [-50, 112] },
  leftHand: { at: [60, 108] },
  body: { y: -4, turn: 3 },
  head: { turn: 9, y: -4 },
} as const;
const pushes = {
  rightHand: { at: [-57, 118.1] },
  leftHand: { at: [53, 114] },
  body: { y: 3, turn: -3 },
  head: { turn: -9, y: 5 },
} as const;
line(atGlobe, {
  name: 'bodyBabyIcrowncopy',
  frames: 105,
  says: { ...toTheRight, line: 'DesparateIWantCrown_Frondisel', shown: [35, 38, 92, 100] },
  acts: [[withOneHand, 46, 90]],
  feels: 'pleading',
  lips: mouth.sad,
  done: (game) => game.desparatelyWantCrown(),
  more: {
    looks: {
      eyes: {
        shows: {
          0: { show: 'eyesTense', mode: 'own', start: 0, loop: true },
          35: { show: 'eyesPleading', mode: 'own', start: 0, loop: true },
          96: { show: 'Eyefrontblink', mode: 'own', start: 0, loop: true },
        },
      },
      leftHand: { shows: { 0: still(hand.admiring), 34: still(hand.offering), 93: still(hand.resting) } },
    },
    exact: {
      0: { ...feetStill, ...onGlobe },
      5: { ...pulls, ...shaken },
      10: { ...pushes, ...back },
      15: { ...pulls, ...shaken },
      20: { ...pushes, ...back },
      25: { ...pulls, ...shaken },
      30: { ...pushes, ...back },
      46: { ...onGlobe, leftHand: { at: [88, 62, -40] } },
      68: { ...onGlobe, leftHand: { at: [92, 54, -52] } },
      90: { ...onGlobe, leftHand: { at: [86, 66, -36] } },
    },
    scripts: { 1: sounds('TivvyGrr_Frondisel') },
  },
});

// In front of the globe, and to Zaveda

const towardsZaveda = gently(turnedOver(says), 0.6);

line(tivvy, {
  name: 'bodyBaby_this_globe_fulfill_wishes_step4',
  frames: 128,
  says: { ...toTheLeft, line: 'ThisMagicalGlobeCanFulfillMyWish_Frondisel', shown: [5, 9, 109, 115], voice: 5 },
  acts: [[says, 12, 106]],
  feels: 'delighted',
  done: (game) => game.lookGlobeDone(),
});
line(tivvy, {
  name: 'bodyBabyIwantcrowncopy2',
  frames: 82,
  says: { ...toTheLeft, line: 'WantedCrownAskedGlobe_Frondisel', shown: [5, 9, 63, 69] },
  acts: [[towardsZaveda, 12, 62]],
  feels: 'pleading',
  lips: mouth.sad,
  done: (game) => game.wantCrownSoAskedToGlobe(),
  more: { labels: { playA1: 26, adfav1: 27 } },
});
line(tivvy, {
  name: 'bodyBabyYesIneedcrown',
  frames: 49,
  says: { ...toTheLeft, line: 'YesINeedCrown_Frondisel', shown: [5, 9, 40, 44] },
  acts: [[towardsZaveda, 12, 38]],
  feels: 'delighted',
  lips: mouth.sad,
  done: (game) => game.yesINeedCrown(),
  // She nods while she says it.
  more: {
    exact: {
      16: { head: { turn: -7, y: 13.5, ease: 1 } },
      24: { head: { turn: 2.7, y: -2 } },
      32: { head: { turn: 4, y: -4 } },
      40: { head: { turn: 5.7, y: 8, ease: 1 } },
    },
  },
});
