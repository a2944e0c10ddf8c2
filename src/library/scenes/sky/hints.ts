// What helps the player in the sky: the bubble with Tivvy's wishes and the hand that points.

import type { Layer } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';
import { openFlower } from '../fairy-garden/flowers.ts';
import { asks, each, pointing, herself as standing } from '../hints.ts';

const herself: Layer = { show: 'Bitmap57', x: 9, y: -118, scale: 0.25 };
/** Down there she wants to stand. By now her bubble opens to the other side. */
const onTheMeadow: Layer[] = [
  { ...standing, y: -57, scale: 0.14, skewY: 180 },
  ...[26, 45, 94, 114].map((x, index): Layer => ({ show: openFlower, x, y: index % 2 ? -24 : -32, scale: 0.42 })),
  { draw: [{ path: 'M0-34Q68-50 137-34V0H0z', fill: '#9BE07F' }] },
];
asks(
  'hint_bubble_tvy_step2',
  'Mc_hintbubbletvy2',
  'actHint_step2',
  {
    h_Dbird: { show: 'Bitmap55', x: 40.5, y: -90, scale: 0.35 },
    ...each('h_baby', [1, 2, 3], herself),
    go_back: herself,
    h_crownCloud: { show: 'Bitmap58', x: -6, y: -89 },
    h_crown: { show: 'Bitmap59', x: 34.8, y: -74.4, scale: 0.5 },
    h_baby4: onTheMeadow,
  },
  { first: 0 },
);

/** Where the scene keeps the hand, to the right of the stage. */
export const handPlace = { x: 970.4, y: 96.5, scale: 1.426 };

clip(
  'handCursor_level2',
  pointing(handPlace, {
    click_cloud: { x: 400, y: 372, turn: 80, mirrored: true, scale: 0.95 },
    click_crownCloud: { x: 156, y: 336, turn: 80, mirrored: true, scale: 0.8 },
    click_fairy: { x: 362, y: 416, turn: -10 },
    click2_go_back: { x: 425, y: 385, turn: -50 },
  }),
);
