// The end of the game: Tivvy, with her crown and in all that was chosen for her, laughs among the six fairies.

import { shadows } from '../art/shadows.ts';
import { moodsOf } from '../characters/moods.ts';
import { laughingMouth } from '../characters/mouths.ts';
import { dressed } from '../characters/tivvy.ts';
import { lastCrown } from '../characters/won-crown.ts';
import { clip } from '../symbols.ts';
import { cornerButtons } from './corner-buttons.ts';

// Earlier layers lie in front, so moving a line changes who covers whom. A skewY of 180 mirrors a
// figure. The wide shadow shares its x of 504 with winDuvad and has to move along with her.
clip('YouWin', {
  layers: [
    ...cornerButtons,
    { show: 'you_winNew', x: 304, y: 12, scale: 0.512 },
    { name: 'BtnPlayAgain', show: 'FULLBUTTON_17', x: 751.3, y: 430 },
    { name: 'baby', show: 'Symbol1_1', x: 431, y: 314, scale: 0.48 },
    { name: 'winZaveda', show: 'ZavedaHappyyouwin', x: 572, y: 322.6, scale: 0.684 },
    // Her wing lies behind Zaveda's hair.
    { name: 'winDazoz', show: 'L_laughyouwin', x: 672, y: 336, scale: 0.74 },
    { name: 'winZir', show: 'J_laughyouwin', x: 111, y: 340, scale: 0.72, skewY: 180 },
    { name: 'winVir', show: 'MC_You_Win_Mai', x: 223, y: 324, scale: 0.91 },
    { name: 'winZazor', show: 'ZazorHappyyouwin', x: 303, y: 316.5, scale: 0.656, skewY: 180 },
    { name: 'winDuvad', show: 'KAYLAhappy_without_crown_youwin', x: 504, y: 316, scaleX: 0.82, scaleY: 0.845 },
    { show: shadows.wide, x: 504, y: 401, scaleX: 0.37, scaleY: 0.45 },
    { show: 'confetti' },
    { show: 'uwin', x: -12.5, y: -7.4, scale: 1.03 },
  ],
});

// Places here shrink with the 0.48 that YouWin gives this clip: Bitmap1 at y 172.3 comes to 314 +
// 82.7, about 397 on the screen.
clip('Symbol1_1', {
  labels: { laugh: 0 },
  layers: [
    { name: 'baby', show: 'bodyBabylaughdressclipyuowin', x: -2.6, y: -20.1, pivotX: -0.2, pivotY: 35.1 },
    { show: 'Bitmap1', x: -69.8, y: 172.3, scale: 0.5 },
  ],
});

const laughing = { lips: { show: laughingMouth }, head: { show: 'Babyface1_all' } };
// The plan is a function, so it is put together when the clip is first built. As dressed is spread
// last, a crown of its own would replace lastCrown.
clip('bodyBabylaughdressclipyuowin', () => moodsOf({ crown: lastCrown, ...dressed }).laughing(laughing));
// The same laugh, without lastCrown added.
clip('bodyBabylaughdressclipcopy5', () => moodsOf(dressed).laughing(laughing));
