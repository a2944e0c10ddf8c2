// What helps the player on the garden stage: the bubbles with Tivvy's and Zazor's wishes. The hand that points is the
// dressing room's, too.

import type { Layer } from '../../../kit/plan.ts';
import { flowerCrown } from '../../art/gardens.ts';
import { loops } from '../../symbols.ts';
import { asks, each, herself } from '../hints.ts';
import { muslinCloth } from './rescue.ts';

/**
 * A skewY of 180 with no skewX turns the figure left to right about her own origin, so place and
 * size stay those of herself.
 */
const mirrored: Layer = { ...herself, skewY: 180 };
/**
 * The spread comes first, so only the picture is exchanged and a name added; place, size and
 * mirroring carry over from the figure above.
 */
const dressed: Layer = { ...mirrored, name: 'hintTivvy', show: 'Mc_body_baby_normal_for_hintcopy12345' };
/**
 * Two entries below share this layer, so moving it shifts the web both with the cloth and alone.
 */
const web: Layer = { show: 'Spidersds', x: 13, y: -121, scale: 0.336 };
// In move_cloth the cloth is listed before the web because earlier layers lie in front. It is
// drawn at 1.4 * 0.377, about 0.53, so smaller than the resting cloth at 0.754.
asks(
  'hint_bubble_tvy_step5',
  'Mc_hintbubbletvy5',
  'actHintH_step5',
  {
    h_Dshowel: { show: 'fdsfsd', x: 33, y: -92, scale: 0.271 },
    h_baby1: mirrored,
    h_baby2: herself,
    h_baby3: mirrored,
    ...each('h_baby', [4, 5, 6], dressed),
    h_DmusklinCloth: { show: muslinCloth, x: 71.5, y: -51.7, scale: 0.754 },
    move_cloth: [{ show: 'mc_hint_for_move_cloth_on_web_step5', x: 71.4, y: -51.7, scale: 1.4 }, web],
    h_bee1: web,
  },
  { scale: 1.1 },
);

/** Round and round: the only lesson in rubbing. */
loops('mc_hint_for_move_cloth_on_web_step5', {
  show: 'rrtrtrbbcopy2',
  x: -29.9,
  y: 10.5,
  scale: 0.377,
  keys: {
    2: { x: -39.2, y: -2.7 },
    4: { x: -26.9, y: -14.5 },
    6: { x: -9.8, y: -18.6 },
    8: { x: 7.7, y: -18.2 },
    10: { x: 24.3, y: -13.1 },
    12: { x: 33.9, y: -0.2 },
    14: { x: 21.8, y: 11.8 },
    16: { x: 4.7, y: 16 },
    18: { x: -12.9, y: 15.6 },
    19: { x: -21.4, y: 14 },
  },
});

// The crown's unequal scales keep the proportion it has on the finger: 1.382 / 1.864 and 1.664 /
// 2.245 are both about 0.74. Change them together, or it looks squashed.
asks(
  'hint_bubble_Zazor_step5',
  'Mc_hintbubbleZazor5',
  'actHintE',
  {
    ...each('e_zazor', [1, 2, 3, 4, 5, 6, 7, 8], { show: 'Bitmap147', x: 41, y: -83, scale: 0.25 }),
    e_DFCrown: { show: flowerCrown, x: 40, y: -70, scaleX: 1.382, scaleY: 1.864 },
    b_bee1: null,
  },
  { scale: 1 },
);
