// Duvad gives Tivvy the crown. She lifts it up, it sinks down on her, and she gives thanks; a second one flies up to the two
// others, and she cheers.

import { bookOf } from '../../../../../audio/lines.ts';
import type { Layer } from '../../../../kit/plan.ts';
import { crowns } from '../../../art/crowns.ts';
import { heldAs } from '../../../characters/act-moves.ts';
import { acting } from '../../../characters/acting.ts';
import { hurray } from '../../../characters/cries.ts';
import { feet, hands, stands, to } from '../../../characters/dancing.ts';
import { duvadsHand } from '../../../characters/fairies/hands.ts';
import { grounded } from '../../../characters/fairies/moods.ts';
import { mouths } from '../../../characters/fairies/mouths.ts';
import { inStep, type Part, still } from '../../../characters/figure.ts';
import { atRim, hand, thumbOf } from '../../../characters/hands.ts';
import { moodsOf } from '../../../characters/moods.ts';
import { laughingMouth } from '../../../characters/mouths.ts';
import { paintedEyes } from '../../../characters/pairs-of-eyes.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both, partsBehind, resting } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { awaits, crownFliesUp, ray, lastCrown as worn } from '../../../characters/won-crown.ts';
import { everyFrame } from '../../../keys.ts';
import { sounds, stops } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { byItsRim, duvadLooksAside, gives, giving, looksOn } from '../fairies/duvad-parts.ts';
import { does, kept, toTheRight } from './figure.ts';

/** Her words open over Duvad: on her other side they would lie on Vir's crown. */
const pastTheCrown = { ...toTheRight, at: [70, -186] } as const;

const glitters = (x: number, y: number, from: number): Layer => ({
  draw: [{ path: ray, fill: '#ffffff', line: '#f2b430', width: 0.8 }],
  x,
  y,
  scale: 0,
  from,
  to: from + 12,
  keys: { [from + 5]: { scale: 6 }, [from + 12]: { scale: 0, turn: 60 } },
});
/** It glitters as it goes from hand to hand. */
clip('crown in their hands', {
  frames: 37,
  layers: [
    glitters(-150, -100, 0),
    glitters(120, -100, 9),
    glitters(-16, 40, 17),
    glitters(-16, -130, 24),
    { show: crowns.worn },
  ],
});
const carried: Part = { show: 'crown in their hands', pivotX: worn.pivotX };

// Duvad stands in for herself, so that both have their fingers on the rim in one clip.

/** She holds it out, and Tivvy takes the one end of it. Once her words are gone, she brings it a little closer, and lets go when
 * Tivvy draws it to herself. */
const [offers, comesCloser, takes, has] = [17, 41, 50, 56];
const offered = { ...gives, ...byItsRim(-36, 22) } as const;
const holdsOneEnd = { ...offered, rightHand: [-30, 18] } as const;
clip('DUVAD_crowntotvy', () =>
  acting(giving, {
    frames: 60,
    says: { book: bookOf.duvad, line: 1, at: [22, -112], letters: 23, shown: [0, 3, 37, 41], voice: null },
    looks: {
      ...thumbOf(giving, 'right', { show: duvadsHand.thumb, to: offers }),
      ...thumbOf(giving, 'left', { show: duvadsHand.thumb, to: takes }),
      crown: { ...carried, scaleX: 0.188, scaleY: 0.182, to: takes - 1 },
      eyes: duvadLooksAside,
      mouth: still(mouths.duvad.laughing),
      rightHand: { 0: duvadsHand.behindRim, [offers]: duvadsHand.hanging },
      leftHand: { 0: duvadsHand.behindRim, [takes + 2]: duvadsHand.hanging },
    },
    exact: {
      0: gives,
      7: gives,
      [offers]: offered,
      [offers + 7]: holdsOneEnd,
      [comesCloser]: holdsOneEnd,
      [takes]: { ...gives, ...byItsRim(-46, 22), rightHand: [-30, 18] },
      59: heldAs(giving, grounded(giving, looksOn)),
    },
  }),
);

/** Everybody looks at it: it is a little larger than on her head. */
const crownAt = (x: number, y: number, turn = 0) => ({ crown: { at: [x, y], scale: 0.36, turn } }) as const;
/** Both hands on the rim, before her skirt. */
const byTheRim = (y: number, x = 0) => ({ ...crownAt(x, y), ...bothHands(-74, y + 9, { turn: -60 }, x) });
const holds = byTheRim(85);
/** One palm on her cheek: for me? And the other hand on the rim. */
const marvels = {
  head: { turn: -3, x: -8 },
  body: { turn: 2 },
  rightHand: { at: [-59, 28], turn: 189, scale: 1.5 },
} as const;
const reaches = {
  ...marvels,
  leftHand: { at: [80, 98], turn: -80 },
} as const;
/** Her right hand draws it past her left one, until its other end is there. */
const draws = (frame: number) => {
  const x = (139 * (has - frame)) / (has - takes);
  return { ...crownAt(x, 86), rightHand: { at: [Math.min(x - 74, 12), 95], turn: -60 } } as const;
};
does('bodyBabynormalclip_take_crown_take', {
  frames: 60,
  // The crown that Duvad holds out lies before her fingers.
  build: partsBehind(dressed, 'body', 'leftHand', 'leftForearm'),
  feels: { 0: 'glad', 4: 'startled', 15: 'delighted' },
  looks: {
    ...kept({ eyes: paintedEyes.right, eyes_1: paintedEyes.ahead, lips: laughingMouth }),
    head: { show: 'Babyface1_all' },
    rightHand: { 7: hand.onCheek, [comesCloser + 4]: atRim.behindRim },
    leftHand: { 16: atRim.behindRim },
    ...thumbOf(dressed, 'right', { from: takes + 2 }),
    ...thumbOf(dressed, 'left', { shows: { 0: null, 20: {}, [takes + 1]: null, [has]: {} } }),
    crown: { ...worn, ...carried, from: takes },
    duvad: { show: 'DUVAD_crowntotvy', ...inStep(), x: 227, y: 44.6, scaleX: 1.911, scaleY: 1.978, behind: 'body' },
  },
  exact: {
    5: { head: { y: -8 }, body: { scaleY: 1.08 } },
    11: marvels,
    15: marvels,
    21: reaches,
    [comesCloser]: reaches,
    // Down before her chest, and not across her laughing mouth.
    [comesCloser + 4]: { rightHand: { at: [-36, 78], turn: 250 } },
    ...everyFrame(takes, has - 1, draws),
    [takes]: { ...draws(takes), leftHand: { at: [63, 98], turn: -80 } },
    [takes + 2]: { ...draws(takes + 2), leftHand: { at: [74, 95], turn: 60 } },
    [has]: { ...holds, head: { turn: 2, y: 4 } },
    59: { ...holds, head: { turn: -2, y: 6 } },
  },
  scripts: { 2: sounds('ThisCrownIsForYou_Frondisel') },
  done: (game) => game.tookCrown(),
});

// She lifts it up as high as she can. From there it rises by itself, hangs over her in the light, and sinks down on her.

/** Both hands on the rim, before her face; they come from below. */
const lifted = (y: number) => ({ ...crownAt(0, y), ...bothHands(-71, y + 30, { turn: -130 }) });
const [floats, lands] = [6, 22];
does('bodyBabynormalclip_say_thanx_fr_crown_step7', {
  frames: 50,
  says: {
    ...pastTheCrown,
    book: bookOf.tivvyAnswers,
    line: 'ThanxSound_Frondisel',
    // First everybody sees her with it.
    shown: [27, 31, 45, 49],
    voice: 29,
    keep: 'thnxSND',
  },
  talking: 'lips_1',
  feels: { 0: 'delighted', 3: 'amazed', [lands]: 'delighted', 42: 'glad' },
  looks: {
    ...kept({ eyes: paintedEyes.ahead, eyes_1: paintedEyes.right, lips: 'Babymouth_normal' }),
    ...both('Hand', {
      0: atRim.behindRim,
      [floats]: { show: 'c_finger1_1', ...still(hand.offering) },
      46: hand.resting,
    }),
    ...thumbOf(dressed, 'right', { to: floats - 1 }),
    ...thumbOf(dressed, 'left', { to: floats - 1 }),
    crown: { ...worn, shows: { [floats]: { ...inStep(), show: 'crown in their hands' } } },
  },
  exact: {
    0: { ...holds, head: { turn: -2, y: 6 } },
    2: { head: { y: 10 }, body: { y: 4 }, ...byTheRim(94) },
    3: { head: { y: 8 }, ...lifted(44) },
    4: { head: { y: 4 }, ...lifted(-34) },
    5: { head: { y: 0 }, ...lifted(-106) },
    [floats]: { head: { y: -2 }, ...crownAt(0, -174), ...awaits(-84) },
    8: { head: { y: -5 }, ...crownAt(0, -232, 3), ...awaits(-90) },
    11: { head: { y: -6 }, ...crownAt(0, -248, 0), ...awaits(-80) },
    17: { head: { y: -6 }, ...crownAt(0, -242, -3), ...awaits(-76) },
    [lands]: { head: { y: -2 }, crown: {}, ...awaits(-64) },
    24: { head: { y: 9 }, crown: {}, ...awaits(-40) },
    28: { head: { y: -6, turn: 3 }, ...bothHands(-92, 30, { scale: 1.2 }) },
    35: { head: { y: 2, turn: -2 }, ...bothHands(-86, 44, { scale: 1.2 }) },
    41: { head: { y: -4, turn: 3 }, ...bothHands(-92, 30, { scale: 1.2 }) },
    45: bothHands(-88, 78, { scale: 1.1 }),
  },
  scripts: { [floats]: sounds('HouseLightAppear_Frondisel'), [lands]: sounds('RightSelection_Frondisel') },
  done: (game) => game.thanxForCrown(),
});

// Hers stays where it is, and a second one flies up to the two others.

/** Where the view shows it then, in Tivvy's points. Whoever changes that view (`allOfThem`, in the controller's crown.ts) or
 * her place in the scene moves this, too; test/frozen-garden.test.ts looks whether they fit. */
const empty = { x: -90, y: -480, size: 0.213 };
crownFliesUp('a crown flies up', {
  number: 3,
  from: { x: 5, y: -184, size: 0.36 },
  to: empty,
  aside: 96,
  ticks: 28,
  done: (game) => game.crown3Collected(),
});
const up = { head: { y: -6 }, ...bothHands(-104, 4, { scale: 1.3 }) };
const rises = 8;
does('bodyBabynormalclip_crown_fly_Step7', {
  frames: 31,
  feels: { 0: 'glad', 3: 'delighted' },
  looks: {
    ...kept({
      eyes: paintedEyes.ahead,
      eyes_1: 'Eyefrontblinkm_look_at_up',
      lips: 'Babymouth_normal',
      lips1: laughingMouth,
    }),
    ...both('Hand', { 4: hand.spread }),
    crown: worn,
    flight: { show: 'a crown flies up', from: rises, behind: 'hips' },
  },
  exact: {
    0: {},
    4: { head: { y: 12 }, body: { y: 5 }, ...bothHands(-70, 70) },
    [rises]: up,
    19: { head: { y: -2, turn: 3 }, ...bothHands(-100, 14, { scale: 1.3 }) },
    30: up,
  },
  // She is as happy for as long as it flies.
  scripts: { 30: (me) => me.playFrom(rises) },
});

/** Out of her knees into the air, with everything that she has, between two faces close beside her. Then she tells it. */
const inTheAir = { ...hands([-96, -80], [94, -80]), ...feet([-67, 180, 50], [68, 180, -36]) };
const tells = (x: number, tilt: number) => to(x, -84, tilt, hands([-104, 24], [104, 24]));
does('bodyBabyhurray1all', {
  frames: 80,
  // Under the rainbow, whose colours it has, and level, or it would lie on it.
  before: [{ ...hurray(7, 15, 25, [86, -182], 1.15), skewX: -4, skewY: 176 }],
  says: { ...pastTheCrown, line: 'IWonCrown_Frondisel', shown: [26, 30, 74, 79] },
  talking: 'lips_1',
  feels: { 0: 'delighted', 7: 'laughing', 23: 'delighted' },
  looks: {
    ...kept({ eyes: paintedEyes.ahead, lips: 'Babymouth_normal', lips1: 'Babymouth_laughing' }),
    ...both('Hand', { 0: hand.spread, 23: hand.offering, 74: hand.resting }),
    crown: worn,
  },
  steps: {
    6: to(0, -56, 1, hands([-90, 104], [90, 104])),
    9: to(5, -100, 3, hands([-82, 14], [82, 14])),
    11: to(8, -120, 5, inTheAir),
    14: to(9, -124, 7, inTheAir),
    18: to(2, -66, 2, hands([-102, 50], [102, 50])),
    23: stands(),
    30: to(4, -78, 4.9, hands([-98, 66], [98, 66])),
    39: tells(-4, -3.5),
    55: tells(-4, -3.5),
    62: to(0, -70, 0, hands([-96, 70], [96, 70])),
    69: tells(5, 4.7),
  },
  scripts: { 5: sounds('Hurray_Frondisel', 'hurraySND'), 30: stops('hurraySND') },
  done: (game) => game.iWonCrown(),
});

/** The last laugh of the dream. Friends are close on both sides: she bends less than elsewhere. */
const upright = { head: { turn: 9, x: 14 } };
clip('bodyBabylaughdressclipcopy2', () =>
  moodsOf(resting({ crown: worn, ...dressed }, upright)).laughing({
    lips: { show: laughingMouth },
    head: { show: 'Babyface1_all' },
  }),
);
