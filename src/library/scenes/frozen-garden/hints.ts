// What helps the player in the frozen garden: a bubble for Tivvy and for each fairy, and the hand that points.

import type { Layer } from '../../../kit/plan.ts';
import type { Call } from '../../calls.ts';
import { clip } from '../../symbols.ts';
import { bubble, pointing, wishes } from '../hints.ts';

/** In their bubbles the fairies show themselves. */
const portraits = {
  vir: { show: 'Bitmap218', x: 42, y: -85.5, scale: 0.33 },
  zaveda: { show: 'Bitmap219', x: 42, y: -86, scale: 0.25 },
  zazor: { show: 'Bitmap220', x: 38, y: -90, scale: 0.25 },
  dazoz: { show: 'Bitmap221', x: 36, y: -87, scale: 0.25 },
  duvad: { show: 'Bitmap222', x: 42, y: -91.6, scale: 0.25 },
  zir: { show: 'Bitmap224', x: 36, y: -87, scale: 0.25 },
} satisfies Record<string, Layer>;
/** She faces the way in which she stands on the stage. */
const mirrored = ({ x, ...portrait }: Layer & { x: number }): Layer => ({ ...portrait, x: 137 - x, skewY: 180 });

const { vir, zaveda, zazor, dazoz, duvad, zir } = portraits;
const herself: Layer = { show: 'Mc_body_baby_normal_for_hint', x: 69.4, y: -52.5, scale: 0.18, skewY: 180 };

const asked: readonly (readonly [
  bubble: string,
  inside: string,
  opened: Call,
  wishes: Readonly<Record<string, Layer>>,
  first?: 1,
])[] = [
  [
    'hint_bubble_jasmine_rainBow_step7',
    'Mc_hintbubbleZir_rainBow7',
    'actHintJ_step12',
    { j_zir1: zir, j_zir2: mirrored(zir) },
    1,
  ],
  ['hint_bubble_zazor_garden_step7', 'Mc_hintbubbleZazor_garden7', 'actHintE_step12', { e_zazor1: zazor }],
  ['hint_bubble_zaveda_nature_step7', 'Mc_hintbubbleZaveda_nature7', 'actHintA_step12', { a_zaveda1: zaveda }],
  [
    'hint_bubble_dazoz_music_step7',
    'Mc_hintbubbleLayl_music7',
    'actHintL_step12',
    { l_dazoz1: dazoz, l_dazoz2: mirrored(dazoz) },
    1,
  ],
  ['hint_bubble_duvad_statue_step7', 'Mc_hintbubblStatue', 'actHintK_step12', { k_duvad1: duvad, k_duvad2: duvad }, 1],
  [
    'hint_bubble_vir_ice_step7',
    'Mc_hintbubblice',
    'actHintM_step12',
    { m_vir1: vir, m_vir2: vir, m_vir3: vir, m_vir4: vir, m_vir5: vir, m_vir6: vir, m_duvad1: vir },
    1,
  ],
  [
    'hint_bubble_tvy_step7',
    'Mc_hintbubbletvy7',
    'actHintH_step12',
    {
      h_baby1: herself,
      h_baby2: herself,
      h_baby3: herself,
      h_baby4: herself,
      h_baby5: herself,
      h_baby6: herself,
      h_vir1: { show: 'Bitmap223', x: 31, y: -95, scale: 0.25 },
    },
    1,
  ],
];
for (const [name, inside, opened, pictures, first] of asked) {
  clip(name, bubble(inside, opened));
  clip(inside, wishes(pictures, first));
}

/** Where the scene keeps the hand, to the right of the stage. */
export const handPlace = { x: 898.4, y: 38.2, scale: 1.309 };

clip('handCursor_level7', {
  ...pointing(handPlace, {
    click_ship: { x: 458, y: 252, turn: -30, mirrored: true },
    click_zaveda2: { x: 440, y: 300, turn: 5 },
    drop_baby2: { x: 372, y: 340, turn: -53.7, mirrored: true, frame: 6 },
    click_vir: { x: 204, y: 334, turn: 10, frame: 7 },
  }),
  frames: 16,
});
