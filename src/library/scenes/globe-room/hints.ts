// What helps the player in the globe's room and on the way up to the stage: the bubbles with Tivvy's and Zaveda's wishes, and
// the hand that points.

import type { Layer } from '../../../kit/plan.ts';
import { crownFromAbove } from '../../screens/crowns.ts';
import { clip, loops } from '../../symbols.ts';
import { asks, each, herself, pointing } from '../hints.ts';
import { juicy } from './choosing/drops.ts';
import { wavyRibbon } from './props.ts';

const mirrored = { skewY: 180 };
const bottle: Layer = { show: 'jfhjhgj', x: 43, y: -82, scale: 0.444 };

asks(
  'hint_bubble_tvy_step4',
  'Mc_hintbubbletvy4',
  'actHintH_step4',
  {
    ...each('h_baby', [1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 12, 13, 14, 15, 16, 17], { ...herself, ...mirrored }),
    h_baby10: { show: 'Mc_body_baby_normal_forhint', x: 65.4, y: -55.6, scale: 0.164, ...mirrored },
    // Her bubble is turned over at the left poster, so she is drawn the other way round.
    ...each('h_baby', [21, 31], herself),
    // These two stand on their heads, and so does the bubble that shows them.
    h_DheadPhone: { show: 'cfadf', x: 91.4, y: -28.3, scale: 0.205, turn: -179.7 },
    h_DbutterFly: { show: 'thrty', x: 36, y: -79, scale: 0.176 },
    h_DmusicPlayer: { show: 'bdhgdh', x: 20.9, y: -36.4, scale: 0.352, skewX: -177, skewY: 3 },
    h_Dribbon: { show: wavyRibbon, x: 108.6, y: -51, scaleX: 0.267, scaleY: 0.247, turn: 121.1 },
    clean_mouth: [
      { show: 'chfghfgh', x: 80.8, y: -39.2, scale: 0.67 },
      { show: 'splashedInHint', x: 69.5, y: -40.4, scale: 0.86 },
      { show: 'Bitmap63', x: 34.2, y: -88, scale: 0.272 },
    ],
    h_Dperfume: [{ show: 'mc_perfume_bottle_3color', x: 72, y: -58.1, scale: 0.214, skewX: 0.2, skewY: -179.8 }],
    spray_perfume: [
      { show: 'perfumehint', x: 47.2, y: -49.3 },
      { ...herself, ...mirrored, y: -55.1, scale: 0.241 },
    ],
    h_DbubbleBottle: bottle,
    h_dropBubbleBottle: bottle,
    h_Dcrown: { show: crownFromAbove, mode: 'single', start: 3, x: 63.5, y: -49 },
  },
  { scale: 1.1 },
);

const zaveda: Layer = { show: 'Bitmap127', x: 91, y: -82, scale: 0.25, ...mirrored };
asks('hint_bubble_zaveda_step4', 'Mc_hintbubblezaveda4', 'actHintA_step4', each('a_zaveda', [1, 2], zaveda), {
  scale: 1.1,
});

clip('splashedInHint', {
  layers: [
    { name: 'right', show: 'dropOfJuice', x: -10.7, scale: 0.242 },
    { name: 'left', show: 'dropOfJuice', x: 10.7, scale: 0.242, ...mirrored },
  ],
  scripts: { 0: juicy('right', 'left') },
});

/** The tissue wipes to and fro. */
const wiping = { x: -1, scaleX: 0.279, scaleY: 0.201, turn: 152.7 };
loops('chfghfgh', { show: 'njkcftfsdasdsd_hint', ...wiping, keys: { 14: { x: -39.2, turn: 192.4 }, 28: wiping } });

const bottleOfAllColours = { name: 'innerPerfume', show: 'mc_perfume_bottle_3colorcopy', scale: 0.056, ...mirrored };
loops('perfumehint', { ...bottleOfAllColours, keys: { 15: { y: 20.2 }, 29: { y: 0 } } });

/** Where the scene keeps the hand, to the right of the stage. */
export const handPlace = { x: 935.8, y: 4.4, scale: 1.41 };

clip('handCursor_level4', {
  ...pointing(handPlace, {
    drop_baby1: { x: 410, y: 258, turn: -77, mirrored: true },
    drop_baby2: { x: 185, y: 211, turn: 77 },
    drop_baby3: { x: 620, y: 216, turn: -70, mirrored: true },
    baby5: { x: 378, y: 262 },
    give_hiFi: { x: 332, y: 146, turn: 54 },
    drop_spoon: { x: 398, y: 298, turn: 64 },
    drop_jar: { x: 293, y: 307, turn: 54 },
    pick_bubbleBottle: { x: 378, y: 219, turn: 3 },
    drop_bubbleBottle: { x: 292, y: 330, turn: 42 },
    baby7: { x: 268, y: 194, turn: -2 },
    tissue: { x: 324, y: 412, turn: 95 },
    drop_in_bigJar: { x: 409, y: 293, turn: -50, mirrored: true },
    drop_baby4: { x: 423, y: 322, turn: -54, mirrored: true },
    drop_perfume: { x: 360, y: 231, turn: -12 },
    drop_baby5: { x: 494, y: 296, turn: -50, mirrored: true },
  }),
  frames: 16,
});
