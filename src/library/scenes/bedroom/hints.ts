// What helps the player in Tivvy's room: the bubble with her wishes, the hand that points, and what hangs on the finger
// while it is carried.

import { oval } from '../../../kit/path.ts';
import type { Layer } from '../../../kit/plan.ts';
import { bareLegs } from '../../characters/lifted.ts';
import { bareEyes } from '../../characters/pairs-of-eyes.ts';
import { clip, loops } from '../../symbols.ts';
import { asks, pointing } from '../hints.ts';

const bed: Layer = { show: 'Bitmap46', x: 2, y: -92, scale: 0.5 };
const herself: Layer = { show: 'Bitmap47', x: 34, y: -87, scale: 0.424 };
const remote: Layer = { show: '_55', x: 105, y: -60, scale: 0.34, skewX: 5.4, skewY: -174.6 };
const tablet: Layer = { show: '_44', x: 81.5, y: -75.1, scaleX: 0.227, scaleY: 0.36, skewX: -59.4, skewY: 158.4 };
/** Where her tablet belongs: from above it comes to lie there, again and again. */
const putDown: Layer[] = [
  { show: 'tabletPutDown', x: 68, y: -59 },
  { show: 'bedsideTable', x: 18, y: -82, scale: 0.45 },
];
clip('tabletPutDown', {
  frames: 48,
  layers: [
    {
      ...tablet,
      x: 10,
      y: -14,
      scaleX: 0.17,
      scaleY: 0.27,
      keys: {
        0: { x: -8, y: -34, opacity: 0 },
        5: { opacity: 1 },
        16: { x: 10, y: -14 },
        42: { opacity: 1 },
        47: { opacity: 0 },
      },
    },
  ],
});
/** She dances on it. */
const rug: Layer = {
  draw: [
    { path: oval(69, -25, 45, 11), fill: '#F59BC4' },
    { path: oval(69, -25.5, 37, 8), fill: '#FFD3E6' },
  ],
};
const strokedFace: Layer[] = [
  { show: 'hrrr', x: 76, y: -31, scale: 0.56 },
  { show: 'fsgg', x: 32.1, y: -85.6, scale: 0.351 },
];

asks(
  'hint_bubble_tvy_step1',
  'Mc_hintbubbletvy1',
  'actHintH_step1',
  {
    h_baby1: bed,
    h_Dremote: remote,
    h_Dremote1: remote,
    h_baby2: herself,
    h_baby3: [
      { ...remote, x: 116, y: -43, scale: 0.21 },
      { ...herself, x: 20 },
    ],
    h_baby4: [{ ...herself, x: 45, y: -89, scale: 0.3 }, rug],
    h_baby5: bed,
    h_baby7: herself,
    h_Dtablet: tablet,
    h_Dtablet1: putDown,
    move_hand: strokedFace,
  },
  { first: 0 },
);

/** A hand that strokes in rounds. */
loops('hrrr', {
  show: 'hdddd',
  turn: -60,
  scale: 1.85,
  keys: {
    3: { x: 2.7, y: -7 },
    7: { x: 21.1, y: -9 },
    11: { x: 30.4, y: -1 },
    15: { x: 16.9, y: 5 },
    19: { x: 0.3, y: 1.2 },
  },
});

/** Where the scene keeps the hand, to the right of the stage. */
export const handPlace = { x: 927.8, y: 47.3, scale: 1.5 };

clip(
  'handCursor_level1',
  pointing(handPlace, {
    click_door: { x: 82, y: 224, turn: -27.5, mirrored: true },
    pick_baby1: { x: 158, y: 272, turn: -5.2 },
    drop_baby2: { x: 568, y: 226, turn: -54.5, mirrored: true },
    drop_baby3: { x: 425, y: 414, turn: 66.4 },
    click_switch: { x: 716, y: 113, turn: 12, mirrored: true },
    click_Mmachine: { x: 654, y: 104, turn: 35 },
    click_baby2: { x: 600, y: 228, turn: -20, mirrored: true },
    click_bedSheet: { x: 448, y: 252, turn: 54 },
    click_dreamBubble: { x: 508, y: 126, turn: -100 },
    click_clock: { x: 730, y: 334, turn: 26.5 },
    pick_tablet: { x: 534, y: 216, turn: -2.8 },
    drop_tab: { x: 722, y: 388, turn: -38 },
  }),
);

// On the finger

const carriedRemote: Layer = { show: 'mc_tvremote', scale: 1.69, turn: -5.4 };
const carriedTablet: Layer = {
  show: '_44',
  x: -19.3,
  y: -23.3,
  scaleX: 0.273,
  scaleY: 0.417,
  skewX: 63.6,
  skewY: 17.1,
};
/** Out of her hands it comes no larger than it was there. */
const handedBack: Layer = { ...carriedTablet, x: -13, y: -16, scaleX: 0.19, scaleY: 0.29 };
clip('tytyytyjjj', {
  pages: { remote: carriedRemote, remote1: carriedRemote, tablet: carriedTablet, hitTab: handedBack },
});

clip('Mc_Babyhint', {
  labels: { normal: 0 },
  layers: [
    { show: bareEyes.ahead, x: 1.8, y: -112.1, scale: 1.387 },
    { show: 'Bitmap235', x: -128, y: -250, scale: 0.5 },
    { show: bareLegs, x: -2.5, y: -55.2 },
  ],
});
