// What Tivvy does in the fairy garden again and again: she waits in her moods, looks at this and that, and claps.

import type { Script } from '../../../../kit/plan.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { both, type Move, pose, still } from '../../../characters/rig.ts';
import { waitingAs } from '../../../characters/waiting.ts';
import { after } from '../../../scripts.ts';
import { clip, clips } from '../../../symbols.ts';
import { goesOn, tivvy } from './gestures.ts';

const waits = waitingAs(tivvy);

/** She stands at ease and looks at something. */
const looks = (name: string, eyes: string, then?: Script) =>
  clip(name, () => ({ ...waits.atEase(eyes), ...(then && { scripts: { 24: then } }) }));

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

clip('bodyBabywatch_step3', waits.watching);
clips(['bodyBabytense22', 'bodyBabytenseenew'], waits.tense);
clip('bodyBabysobingggcopy', waits.sobbing);

type Moved = Readonly<Record<string, Move>>;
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
