// What Tivvy does in the fairy garden again and again: she waits in her moods, looks at this and that, and claps.

import type { Script } from '../../../../kit/plan.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { both, type Move, type Part, pose, still, sway } from '../../../characters/rig.ts';
import { clip } from '../../../symbols.ts';
import { after } from '../../bedroom/tivvy/beats.ts';
import { goesOn, tivvy } from './gestures.ts';

type Moved = Readonly<Record<string, Move>>;

/** One breath, and the frame on which it is deepest. */
const breathes = (deepest: number, looks: Readonly<Record<string, Part>>, moved: Moved) =>
  pose(tivvy, looks, sway(deepest, 2 * deepest, moved));

const easy: Moved = {
  head: { turn: 2.7 },
  body: { y: -0.4 },
  ...both('Arm', { y: -0.5 }),
  ...both('Forearm', { y: -0.9 }),
};

/** She stands at ease and looks at something. */
const looks = (name: string, eyes: string, then?: Script) =>
  clip(name, () => ({
    layers: breathes(12, { eyes: { show: eyes } }, easy),
    ...(then && { scripts: { 24: then } }),
  }));

looks('bodyBabynormal_step3', 'Eyefrontblink');
looks(
  'bodyBabynormal_look_flowers_step3',
  'Eyefrontblink_look_flowers_step3',
  after(3, (game) => game.currentBaby?.stopAt('amazed')),
);
looks(
  'bodyBabynormal_look_ice_statue_step3',
  'Eyefrontblinkdownup',
  after(2, (game) => game.currentBaby?.stopAt('wow_crown')),
);
looks('bodyBabynormal_look_zaveda_step3', 'Eyefrontblinkcopy6', (me, game) => {
  game.loopCntH = 0;
  goesOn('get_surprised')(me, game);
});
looks('bodyBabynormal_look_royal_house_step3', 'Eyefrontblinkcopy6', (me, game) => {
  me.stop();
  game.lookRoyalHouse();
});

clip('bodyBabywatch_step3', () => ({
  layers: breathes(12, { eyes: { show: 'Babyst4happy1_1' }, lips: still(mouth.laughing) }, { head: { y: -1.2 } }),
}));

const tense: Record<string, Part> = { eyes: { show: 'Babyst4happyteennss_1' }, lips: still(mouth.sad) };
clip('bodyBabytense22', () => ({ layers: breathes(12, tense, { head: { y: -1.9 } }) }));
clip('bodyBabytenseenew', () => ({ layers: breathes(12, tense, { body: { y: -1, scaleY: 1.008 } }) }));

clip('bodyBabysobingggcopy', () => ({
  layers: breathes(
    11,
    { eyes: { show: 'QDeyesob_1', y: -58.3 }, lips: still(mouth.sad) },
    { head: { turn: -0.7, x: -2.7, y: -2 }, lips: { scaleY: 0.84 }, ...both('Forearm', { y: -1.6 }) },
  ),
}));

const apart: Moved = { ...both('Forearm', { turn: -122, scaleY: 1.1 }), ...both('Hand', { turn: -142 }) };
const together: Moved = {
  head: { turn: 1.5, y: -1 },
  lips: { scaleY: 0.94 },
  ...both('Forearm', { turn: -103, scaleY: 1.28 }),
  ...both('Hand', { turn: -164 }),
};
clip('bodyBabyclapingdressclipcopy6', () => ({
  layers: pose(
    tivvy,
    {
      lips: { ...still(mouth.laughing), y: -7.3, scaleY: 0.8 },
      leftHand: still(hand.admiring),
      rightHand: still(hand.waiting),
    },
    { 0: apart, 5: together, 10: apart },
  ),
}));
