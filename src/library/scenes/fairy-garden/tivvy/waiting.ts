// What Tivvy does in the fairy garden again and again: she waits in her moods, looks at this and that, and claps.

import { looking, moodsOf } from '../../../characters/moods.ts';
import { bareEyes } from '../../../characters/pairs-of-eyes.ts';
import { eyes } from '../../../characters/tivvys-eyes.ts';
import { after, ends, goesOn } from '../../../scripts.ts';
import { clip, clips } from '../../../symbols.ts';
import { tivvy } from './figure.ts';

const waits = moodsOf(tivvy);
clip('bodyBabynormal_step3', () => waits.atEase());
clip('bodyBabywatch_step3', () => waits.watching());
// One tense mood under two names, for the states 'tense' and 'sad1'; a change here shows in both.
clips(['bodyBabytense22', 'bodyBabytenseenew'], () => waits.tense());
clip('bodyBabysobingggcopy', () => waits.sobbing());
clip('bodyBabyclapingdressclipcopy6', () => waits.clapping());

const looks = looking(tivvy);
clip('Eyefrontblink_look_flowers_step3', eyes({ gaze: [-2.6, 4] }));
clip('Eyefrontblinktensee', eyes({ gaze: [5.5, -1.8], brow: 'tense' }));
// One look lasts 25 ticks, so three of them take 75, and the voice on frame 13 of 'amazed' comes
// on tick 89. Changing the count moves every later tick in the tests.
looks('bodyBabynormal_look_flowers_step3', 'Eyefrontblink_look_flowers_step3', {
  next: after(3, (game) => game.currentBaby?.stopAt('amazed')),
});
looks('bodyBabynormal_look_ice_statue_step3', bareEyes.upLeft, {
  next: after(2, (game) => game.currentBaby?.stopAt('wow_crown')),
});
looks('bodyBabynormal_look_zaveda_step3', bareEyes.upLeft, {
  // The counter goes back to zero before she moves on, so the next state never starts with an old
  // count. `goesOn` only makes the script, which is why it is called again with `me` and `game`.
  next: (me, game) => {
    game.loopCntH = 0;
    goesOn('get_surprised')(me, game);
  },
});
// No next state is named here: the story is told that she has looked, and she is not sent on from
// this clip.
looks('bodyBabynormal_look_royal_house_step3', bareEyes.upRight, { next: ends((game) => game.lookRoyalHouse()) });
