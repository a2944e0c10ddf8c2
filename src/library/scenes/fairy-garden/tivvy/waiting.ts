// What Tivvy does in the fairy garden again and again: she waits in her moods, looks at this and that, and claps.

import type { Script } from '../../../../kit/plan.ts';
import { moodsOf } from '../../../characters/moods.ts';
import { after, ends, goesOn } from '../../../scripts.ts';
import { clip, clips } from '../../../symbols.ts';
import { tivvy } from './figure.ts';

const waits = moodsOf(tivvy);

/** She stands at ease and looks at something. */
const looks = (name: string, eyes: string, then?: Script) =>
  clip(name, () => ({ ...waits.atEase({ eyes: { show: eyes } }), ...(then && { scripts: { 24: then } }) }));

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
looks(
  'bodyBabynormal_look_royal_house_step3',
  'Eyefrontblinkcopy6',
  ends((game) => game.lookRoyalHouse()),
);

clip('bodyBabywatch_step3', () => waits.watching());
clips(['bodyBabytense22', 'bodyBabytenseenew'], () => waits.tense());
clip('bodyBabysobingggcopy', () => waits.sobbing());

clip('bodyBabyclapingdressclipcopy6', () => waits.clapping());
