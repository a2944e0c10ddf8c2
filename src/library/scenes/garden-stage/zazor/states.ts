// What Zazor can be sent to do on the garden stage, and what she says there.

import type { Act } from '../../../characters/act.ts';
import { arms, pace, zazors } from '../../../characters/fairies/acts.ts';
import { fairyHand } from '../../../characters/fairies/hands.ts';
import { waiting } from '../../../characters/fairies/moods.ts';
import { mouths } from '../../../characters/fairies/mouths.ts';
import { fairyStates } from '../../../characters/fairies/states.ts';
import {
  bounds,
  zazor,
  zazorListensAside,
  zazorLooksAside,
  zazorSobs,
  zazorTells,
  zazorWorries,
} from '../../../characters/fairies/zazor.ts';
import { clip } from '../../../symbols.ts';
import { bringing, inHerHands, rests, speaks } from './flower-crown.ts';

fairyStates('Mc_Zazor_Step5', { ticks: pace.zazor }, [
  { label: 'normal', show: 'Elisanormalcopy2' },
  { label: 'watch', show: 'Elisanormalwatch' },
  { label: 'tense', show: zazorWorries },
  { label: 'sob', show: zazorSobs },
  { label: 'sways', show: 'Zazor sways' },
  { label: 'laugh', show: 'ZazorHappy' },
  { label: 'gives_crown', show: 'Zazor gives the crown', at: { x: 12.1, y: -9.3 } },
  { label: 'look_baby2', show: 'Elisanormallookh' },
  { label: 'thanx_fr_rescue_me', show: 'ZazorThankyoukid' },
  { label: 'wow', show: 'Elisawow' },
  { label: 'roam_do_magic', show: 'gfgfgfcopy2', at: { x: 12.1, y: -9.3 } },
  {},
  { label: 'look_baby1', show: zazorListensAside },
  { label: 'i_will_go', show: 'ZazorIllgo' },
  { label: 'go_out', show: 'gfgfgfcopy3', at: { x: 11.5, y: -5.7 } },
  { label: 'come_in1', show: 'mc_zazor_come_in_with_flower_crown_step5', at: { x: 7.6, y: -3.6 } },
  { label: 'beautiful_hairStyle', show: 'ZazorYourhairstyle' },
  { label: 'look_baby1_crown', show: 'Elisanormal_look_tivvy_with_flower_crown_step5' },
  { label: 'cn_u_show_me_dance', show: 'Elisacan' },
  { label: 'clap_baby1', show: 'Elisaclapcopy' },
  { label: 'bravo', show: 'Elisasuperb' },
  { label: 'roam_do_magic1', show: 'gfgfgfcopy5', at: { x: 12.1, y: -9.3 } },
  { label: 'surprise_for_you', show: 'Elisasurprise' },
  { label: 'u_r_ready_fr_dance_show', show: 'Elisaready' },
  { label: 'surprise', show: 'Elisasurprisefor' },
]);

/** Her words open beside her cheek, away from Tivvy, and her hand stays below them: it would seem to hold their tail. */
const below = (act: Act): Act => ({ ...act, height: { ...act.height, leftForearm: { turn: -84 } } });
const speaksUp = below(zazors.speaks);
/** Above her head, the stage is too low. */
const onTheLeft = { at: [62, -56], letters: 23 } as const;
const onTheRight = { at: [58, -62], letters: 18.8, speaks: speaksUp } as const;

// To Tivvy, who has freed her and stands close: the hand on that side stays on her skirt.
const { rightArm, rightForearm } = zazors.rests.height;
const speaksClose: Act = {
  ...speaksUp,
  hands: [fairyHand.hanging, fairyHand.open],
  height: { ...speaksUp.height, rightArm: rightArm!, rightForearm: rightForearm! },
};
zazorTells(
  'ZazorThankyoukid',
  ['ThanxToRescueIMGardenFairy_Frondisel', 16, 69],
  (game) => game.thanxRescueMeGardenFairy(),
  { ...onTheLeft, acts: [[speaksClose, 19, 69]] },
);
zazorTells('Elisawow', ['AllTheBest_Frondisel', 16, 69, 22], (game) => game.zazorSaidWow(), {
  ...onTheLeft,
  acts: [[speaksClose, 19, 69]],
});

// On the other side of the stage
/** There, in the flowers: one hand points down to them, past the stage, and she bends over it. */
const pointsDown: Act = {
  ...speaksUp,
  hands: [fairyHand.pointing, fairyHand.hanging],
  height: {
    body: { turn: -7, y: 3 },
    head: { turn: -9, x: -5, y: 5 },
    ...arms([-37, 18], [46, 30, 30]),
  },
  holds: { by: { rightArm: { turn: 36 }, rightForearm: { turn: 22 }, rightHand: { turn: 22 } }, away: 5, back: 7 },
};
zazorTells('Elisasurprisefor', ['SurpriseForYouInFlowers_Frondisel', 16, 73], (game) => game.surpriseForU(), {
  ...onTheRight,
  acts: [[pointsDown, 19, 73]],
});
zazorTells('ZazorIllgo', ['IWlGoAndComeInSmtym_Frondisel', 16, 69], (game) => game.iWlGoComeInSmtym(), onTheRight);

clip(
  'Elisanormal_look_tivvy_with_flower_crown_step5',
  waiting(
    bringing,
    zazors,
  )({ bounds, does: rests, eyes: zazorLooksAside, mouth: mouths.zazor.beaming, looks: inHerHands }),
);
zazorTells(
  'ZazorYourhairstyle',
  ['BeautifulHairStyleCrownForYou_Frondisel', 16, 69],
  (game) => game.zazorSaidBeautifulHairStyle(),
  {
    ...onTheRight,
    build: bringing,
    acts: [[speaks, 16, 69]],
    looks: inHerHands,
  },
);
zazorTells('Elisacan', ['CanYouShoeMeAnyDance_Frondisel', 16, 69], (game) => game.canYouShowDance(), onTheRight);
zazorTells('Elisasuperb', ['Bravo_Frondisel', 13, 63, 19], (game) => game.zazorSaidBravo(), {
  ...onTheRight,
  // She swings both arms up from below.
  build: zazor,
  acts: [[below(zazors.laughs), 13, 63]],
});
zazorTells('Elisasurprise', ['AnotherSurpriseInBuds_Frondisel', 16, 91], (game) => game.surpriseInFlowers(), {
  ...onTheRight,
  acts: [[pointsDown, 19, 91]],
  // Five rows have to stay below the makers' mark.
  at: [48, -44],
  letters: 18.3,
});
zazorTells(
  'Elisaready',
  ['URReadyForDanceShow_Frondisel', 16, 64],
  (game) => game.youAreReadyForDanceShow(),
  onTheRight,
);
