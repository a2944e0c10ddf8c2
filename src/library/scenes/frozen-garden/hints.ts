// What helps the player in the frozen garden: a bubble for Tivvy and for each fairy, and the hand that points.

import type { Layer } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';
import { asks, each, herself, pointing } from '../hints.ts';

// In their bubbles the fairies show themselves, facing the way in which they stand on the stage.

const mirrored = ({ x, ...portrait }: Layer & { x: number }): Layer => ({ ...portrait, x: 137 - x, skewY: 180 });

const zir = { show: 'Bitmap224', x: 36, y: -87, scale: 0.25 };
asks(
  'hint_bubble_jasmine_rainBow_step7',
  'Mc_hintbubbleZir_rainBow7',
  'actHintJ_step12',
  { j_zir1: zir, j_zir2: mirrored(zir) },
  // Then she stands before the others, and no bubble fits between their faces.
  { farBelow: 'j_zir2' },
);
const dazoz = { show: 'Bitmap221', x: 36, y: -87, scale: 0.25 };
asks('hint_bubble_dazoz_music_step7', 'Mc_hintbubbleLayl_music7', 'actHintL_step12', {
  l_dazoz1: dazoz,
  l_dazoz2: mirrored(dazoz),
});
const zazor = { show: 'Bitmap220', x: 38, y: -90, scale: 0.25 };
asks(
  'hint_bubble_zazor_garden_step7',
  'Mc_hintbubbleZazor_garden7',
  'actHintE_step12',
  { e_zazor1: zazor },
  { first: 0 },
);
const zaveda = { show: 'Bitmap219', x: 42, y: -86, scale: 0.25 };
asks(
  'hint_bubble_zaveda_nature_step7',
  'Mc_hintbubbleZaveda_nature7',
  'actHintA_step12',
  { a_zaveda1: zaveda },
  { first: 0 },
);
const duvad = { show: 'Bitmap222', x: 42, y: -91.6, scale: 0.25 };
asks('hint_bubble_duvad_statue_step7', 'Mc_hintbubblStatue', 'actHintK_step12', each('k_duvad', [1, 2], duvad));
const vir = { show: 'Bitmap218', x: 42, y: -85.5, scale: 0.33 };
asks('hint_bubble_vir_ice_step7', 'Mc_hintbubblice', 'actHintM_step12', {
  ...each('m_vir', [1, 2, 3, 4, 5, 6], vir),
  m_duvad1: vir,
});
asks('hint_bubble_tvy_step7', 'Mc_hintbubbletvy7', 'actHintH_step12', {
  ...each('h_baby', [1, 2, 3, 4, 5, 6], { ...herself, skewY: 180 }),
  h_vir1: { show: 'Bitmap223', x: 31, y: -95, scale: 0.25 },
});

/** Where the scene keeps the hand, to the right of the stage. */
export const handPlace = { x: 898.4, y: 38.2, scale: 1.309 };

clip('handCursor_level7', {
  ...pointing(handPlace, {
    click_ship: { x: 458, y: 252, turn: -30, mirrored: true },
    click_zaveda2: { x: 422, y: 334, turn: 5 },
    drop_baby2: { x: 372, y: 340, turn: -53.7, mirrored: true, frame: 6 },
    click_vir: { x: 280, y: 334, turn: 10, frame: 7 },
  }),
  frames: 16,
});
