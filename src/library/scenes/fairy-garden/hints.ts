// What helps the player in the fairy garden: the bubbles with Tivvy's and Zaveda's wishes, the hand that points, and Tivvy as
// she hangs on the finger.

import type { Layer } from '../../../kit/plan.ts';
import { still } from '../../characters/figure.ts';
import { legsInShoes } from '../../characters/lifted.ts';
import { bareEyes } from '../../characters/pairs-of-eyes.ts';
import { clip } from '../../symbols.ts';
import { asks, each, pointing } from '../hints.ts';
import { closedFlower } from './flowers.ts';
import { poster } from './props.ts';

const flowers: Layer[] = [
  ...[40, 68, 96].map((x, i): Layer => ({ show: closedFlower, ...still(), x, y: -56 - (i % 2) * 6, scale: 1.05 })),
  { show: '_193', x: 132.3, y: -60.5, scale: 0.283, skewY: 180 },
];
const herself: Layer = { show: 'Bitmap63', x: 36, y: -84, scale: 0.25 };
/** Beside the frozen fairy, nobody beams. */
const worried: Layer = { ...herself, show: 'tivvy-worries' };
const longs: Layer = { ...herself, show: 'tivvy-longs-for-crown', x: 20 };
asks(
  'hint_bubble_tvy_step3',
  'Mc_hintbubbletvy3',
  'actHintH_step3',
  {
    h_baby1: flowers,
    h_baby2: { show: 'Bitmap62', x: 46, y: -87, scale: 0.26 },
    h_statue: longs,
    h_baby3: herself,
    h_baby4: worried,
    h_baby6: { ...longs, show: 'tivvy-wants-crown' },
    h_baby7: worried,
    h_baby8: herself,
    h_poster: { show: poster, x: 69.4, y: -51.8, scale: 0.17, skewX: 6.4, skewY: -175.3 },
    h_baby5: [
      { show: 'Bitmap27', x: 30.1, y: -81.1, scale: 0.262 },
      { show: '_268', x: 9.2, y: -120, scale: 0.178 },
    ],
  },
  { frames: 6 },
);
const zaveda: Layer = { show: 'Bitmap61_1', x: 32.4, y: -82, scale: 0.25 };
asks(
  'hint_bubble_zaveda_step3',
  'Mc_hintbubblezaveda3',
  'actHintA_step3',
  {
    ...each('a_zaveda', [1, 2, 3], zaveda),
    // She speaks of the frozen fairy.
    a_zaveda4: { ...zaveda, show: 'zaveda-worries' },
  },
  { first: 0, frames: 6, scale: 1.1 },
);

/** Where the scene keeps the hand, to the right of the stage. */
export const handPlace = { x: 960.1, y: 50, scale: 1.354 };

clip('handCursor_level3', {
  ...pointing(handPlace, {
    drop_baby2: { x: 620, y: 400, turn: 47 },
    baby1: { x: 676, y: 372, turn: 3 },
    baby2: { x: 604, y: 440, turn: -10 },
    drop_baby3: { x: 369, y: 390, turn: -47, mirrored: true },
    baby3: { x: 407, y: 376, turn: -3, mirrored: true },
    drop_baby4: { x: 671, y: 290, turn: 43 },
  }),
  frames: 16,
});

clip('Baby_p', {
  layers: [
    { show: bareEyes.ahead, x: 4.3, y: -56.9, scale: 1.387 },
    { show: 'Tivvydsbjds', x: -126, y: -195, scale: 0.984 },
    { show: legsInShoes },
  ],
});
