// What helps the player on the garden stage: the bubbles with Tivvy's and Zazor's wishes. The hand that points is the
// dressing room's, too.

import type { Key, Layer } from '../../../kit/plan.ts';
import { followWardrobe, preview } from '../../characters/preview.ts';
import { pose } from '../../characters/rig.ts';
import { clip } from '../../symbols.ts';
import { bubble, wishes } from '../hints.ts';

clip('hint_bubble_tvy_step5', bubble('Mc_hintbubbletvy5', 'actHintH_step5', { scale: 1.1 }));
clip('hint_bubble_Zazor_step5', bubble('Mc_hintbubbleZazor5', 'actHintE', { scale: 1 }));

/** She sees herself in what she wears now. */
clip('Mc_body_baby_normal_for_hintcopy12345', { layers: pose(preview), scripts: { 0: followWardrobe } });

const herself: Layer = { show: 'Mc_body_baby_normal_for_hint', x: 69.6, y: -51.6, scale: 0.169 };
const mirrored = { skewY: 180 };
const dressed: Layer = {
  name: 'hintTivvy',
  ...herself,
  show: 'Mc_body_baby_normal_for_hintcopy12345',
  ...mirrored,
};
const web: Layer = { show: 'Spidersds', x: 13, y: -121, scale: 0.336 };

clip(
  'Mc_hintbubbletvy5',
  wishes(
    {
      h_Dshowel: { show: 'fdsfsd', x: 33, y: -92, scale: 0.271 },
      h_baby1: { ...herself, ...mirrored },
      h_baby2: herself,
      h_baby3: { ...herself, ...mirrored },
      h_baby4: dressed,
      h_baby5: dressed,
      h_baby6: dressed,
      h_DmusklinCloth: { show: 'rrtrtrbb', x: 71.5, y: -51.7, scale: 0.754 },
      move_cloth: [{ show: 'mc_hint_for_move_cloth_on_web_step5', x: 71.4, y: -51.7, scale: 1.4 }, web],
      h_bee1: web,
    },
    1,
  ),
);

/** Round and round: the only lesson in rubbing. */
const round: readonly (readonly [x: number, y: number])[] = [
  [-29.9, 10.5],
  [-39.2, -2.7],
  [-26.9, -14.5],
  [-9.8, -18.6],
  [7.7, -18.2],
  [24.3, -13.1],
  [33.9, -0.2],
  [21.8, 11.8],
  [4.7, 16],
  [-12.9, 15.6],
  [-21.4, 14],
];
clip('mc_hint_for_move_cloth_on_web_step5', {
  layers: [
    {
      show: 'rrtrtrbbcopy2',
      scale: 0.377,
      keys: Object.fromEntries(round.map(([x, y], step): [number, Key] => [Math.min(19, 2 * step), { x, y }])),
    },
  ],
});

const zazor: Layer = { show: 'Bitmap147', x: 41, y: -83, scale: 0.25 };
const asked = wishes(
  {
    ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map((wish) => [`e_zazor${wish}`, zazor])),
    e_DFCrown: {
      show: 'Symbol11',
      x: 71.2,
      y: -51.3,
      scaleX: 1.382,
      scaleY: 1.864,
      pivotX: 21.9,
      pivotY: 9,
      skewX: 2,
      skewY: 2,
    },
  },
  1,
);
/** The freed bee asks for nothing that a bubble could show: here it only counts the time until the hand points at her. */
const unseen = asked.frames!;
clip('Mc_hintbubbleZazor5', {
  ...asked,
  frames: unseen + 1,
  labels: { ...asked.labels, b_bee1: unseen },
  layers: asked.layers!.map((layer) => ({ ...layer, to: Math.min(layer.to ?? unseen, unseen - 1) })),
});
