// The globe's room, front to back, as it stands when level 5 begins, and the sky above it, on a frame of its own. The story
// (the controller's globe-room) shows, hides, moves and carries what is named here.

import type { Layer } from '../../../kit/plan.ts';
import { only } from '../../album.ts';
import { magicPlate } from '../../art/globe-room.ts';
import { cornerButtons } from '../../screens/corner-buttons.ts';
import { crownFromAbove } from '../../screens/crowns.ts';
import { bigHand } from '../../screens/hands.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { light } from '../light.ts';
import { place } from '../places.ts';
import { throughLight } from '../through-light.ts';
import { outOfGlobe } from './choosing/flights.ts';
import { handPlace } from './hints.ts';
import { jarPlace } from './light.ts';
import { magicGlobe } from './props.ts';

/** Tivvy at one of her places. She is larger the nearer she is. */
const tivvy = (name: string, x: number, y: number, scale: number): Layer => ({ name, show: 'Tivvy1', x, y, scale });

const corner = { show: 'UYUYU', scaleX: 0.55, scaleY: 0.63 };

/** Where something is put down or touched. */
const places: readonly Layer[] = [
  { name: 'hitFace', ...place(405, 115.5, 155, 133) },
  { name: 'hitBody', ...place(405, 263, 132, 134) },
  { name: 'hitBottle', ...place(240.5, 311, 117, 96) },
  { name: 'bubbleBottle1', ...place(405.5, 214.8, 63, 81) },
  { name: 'hitBubbleBottle1', ...place(251, 315.8, 86, 79) },
  { name: 'hitJar', ...place(393.8, 318.2, 85, 124) },
  { name: 'hitHiFi', ...place(341, 156.5, 50, 45) },
  // Smaller than the ball, since a finger may miss it: it ends below her feet and beside the tissues.
  { name: 'hitGlobe', ...place(401, 397, 46, 60) },
  { name: 'hitBaby4', ...place(362, 338.5, 162, 267) },
  { name: 'hitBaby3', ...place(586, 228.5, 132, 267) },
  { name: 'hitBaby2', ...place(129, 242, 132, 268) },
  { name: 'hitBaby1', ...place(362, 238.5, 154, 307) },
];

/** What the globe grants, and what is made of it, lies in front of all that stands in the room. */
const wishes: readonly Layer[] = [
  { name: 'BtnDone', show: 'done_btn', x: 755.2, y: 440.6, scale: 0.94 },
  {
    name: 'perfumeMaking',
    show: 'mc_perfumeMaking_zoom',
    x: 384.3,
    y: 245.1,
    scale: 0.468,
    pivotX: -4.7,
    pivotY: 16.1,
  },
  { name: 'stockingLight', show: 'mc_stockingappearing_Step4', ...outOfGlobe },
  { name: 'shoeLight', show: 'mc_shoes_appearing_step4', ...outOfGlobe },
  { name: 'dressLight', show: 'fdffdfdcopy', ...outOfGlobe },
  { name: 'juiceLight', show: 'fdffdfd', ...outOfGlobe },
];

const onTables: readonly Layer[] = [
  { name: 'bubbleBottle', show: 'mc_bubble_bottle_step4', x: 719, y: 383.8, scale: 0.94 },
  { name: 'bottleShines', show: 'bottleShines', x: 719, y: 380, closed: true },
  { name: 'magicGlobe', show: magicGlobe, x: 399.2, y: 398, scale: 1.36, turn: -5.9 },
  { name: 'candle', show: 'candle', x: 251.9, y: 400.3, scale: 0.94, pivotX: -10.1, pivotY: -12.4 },
  { name: 'tissue', show: 'napkinbox', x: 326.2, y: 437.1, scale: 0.76, skewY: 180 },
  { name: 'ribbon', show: 'ribbon', x: 501, y: 448.7, scaleX: 0.176, scaleY: 0.163, skewX: -121.1, skewY: 58.9 },
  { name: 'perfume', show: 'perfume1', x: 727, y: 382.2, scale: 0.238, turn: -0.2, pivotX: 0.7, pivotY: 0.4 },
  { name: 'butterFly', show: 'jar001', ...jarPlace },
  // So far aside that she is seen to stand there, not only her upper half.
  { ...corner, x: 722, y: 435, skewX: 30, skewY: 22.2 },
  { ...corner, x: 66, y: 435, skewX: -30, skewY: 157.8 },
  { name: 'table', show: 'table', x: 408, y: 430.9, scaleX: 0.671, scaleY: 0.894 },
];

const people: readonly Layer[] = [
  // When Tivvy is startled, her hair flies as far as the fairy's wreath.
  { name: 'zaveda', show: 'Mc_Zaveda3a', x: 570, y: 281.2, scale: 1.277 },
  tivvy('baby5', 632.1, 280.6, 0.786),
  tivvy('baby4', 404, 280.6, 0.786),
];
/** The storm rattles at the whole room, so the walls go on a little beyond the stage, and so does their light. */
const beyond = { x: -12, y: -7.2, scale: 1.03 };
const onShelf = { x: 299, y: 88, scaleX: 0.215, scaleY: 0.257, turn: -4.5 };
const fartherBack: readonly Layer[] = [
  { name: 'wind', show: 'tornadocopy2', x: 668.3, y: 210.2, scale: 0.669, pivotX: 3, pivotY: -1 },
  tivvy('baby3', 611.1, 177.3, 0.457),
  tivvy('baby1', 406.4, 202.5, 0.634),
  // It lies on the floor, so her shoes are before it.
  { name: 'arrowRound', show: 'arrow22copy', x: 404, y: 302, scaleX: 1.25, scaleY: 0.42 },
  tivvy('baby2', 208, 188, 0.52),
  // Behind her, or her new shoes would look bleached.
  { name: 'globeShine', show: 'globeShine', x: 406, y: 382, scale: 1.7, closed: true },
  // Behind her, or they would drift over her eyes.
  { name: 'flowers', show: 'flowerblowing_v1', x: 465.4, y: 101.3, scale: 0.94 },
  { name: 'dusk', show: 'dusk', closed: true },
  { name: 'plant1', show: 'plant', x: 100, y: 356, scale: 1.08, closed: true },
  { name: 'plant2', show: 'plant', x: 757, y: 342, closed: true },
  { name: 'light', show: 'globeRoomLight', ...beyond, closed: true },
  { name: 'musicPlayer', show: 'mc_music_01', x: 220.2, y: 90.1, scale: 1.768, skewX: 9.1, skewY: -170.9 },
  { name: 'headPhone', show: 'Frontheadphonecopy', ...onShelf },
  { show: 'headphoneStand', ...onShelf, closed: true },
  { name: 'curtains', show: 'curtains', x: 307, y: 43, closed: true },
  { show: 'Bitmap101', x: 307, y: 43 },
  { name: 'window', show: 'fdfdfdfer', x: 509.1, y: 88.2, scale: 0.663, pivotX: 105.8, pivotY: 68 },
  { show: 'fdfrrrer', x: 523, y: 301, scaleX: 0.093, scaleY: 2.101, skewX: -87.9, skewY: 108.2 },
  { name: 'floor1', show: 'fgfgfgfgf', x: 397.8, y: 331.2, scale: 0.663 },
  { name: 'floor2', show: magicPlate, x: 399, y: 328.1, scaleX: 0.657, scaleY: 0.674 },
  { show: 'Bitmap363', x: 231, y: 177.5, scaleX: 0.5, scaleY: 0.501 },
  { show: 'Bitmap262', x: 54, y: 129.2 },
  { show: 'Bitmap263', x: 119.8, y: 335.6 },
  { show: 'j2', x: 87.5, y: 30.3, scale: 0.3 },
  { show: 'j1', x: 548.4, y: 30.7, scale: 0.3 },
  { show: 'bggggggg' },
  { show: 'bggggggg', ...beyond, mask: 'M-12-12H812V492H-12zM12 12V468H788V12z', closed: true },
  // The evening is seen through the window only.
  { show: 'bg_02', mask: 'M438 42H582V136H438z' },
];

const inSky: readonly Layer[] = [
  // Any nearer it would hang on her hair.
  { name: 'crown', show: crownFromAbove, x: 272, y: 182 },
  { name: 'baby7', show: 'Mc_Baby_standing_pan_STEP42', x: 393.8, y: 387, scale: 0.94 },
  { name: 'focusLeaves', show: 'rayscometop', x: 461.1, y: 196.6, scale: 0.94 },
  { name: 'heaven', show: 'heaven', closed: true },
  light('climb'),
  { name: 'panEffect1', show: 'ssscopy', x: 123.2, y: -147.2 },
  { name: 'panEffect2', show: 'sss', x: 101.4, y: -147.2, scaleX: 1.255 },
  { show: 'vhkjh', x: 394.7, y: 296.1, scaleX: 0.941, scaleY: 0.867 },
  { show: '_723', x: -16, y: -9.1 },
];

const [room, sky] = [0, 1];
const on = (frame: number, ...layers: Layer[]) => layers.map((layer) => ({ ...layer, ...only(frame) }));

clip('Step4', () => ({
  layers: [
    // Beside the stage, until a finger brings them in.
    { name: 'bigHand', show: bigHand, x: 923.5, y: 268.1, scale: 0.752 },
    { name: 'Dbaby', show: 'TivvyDrag', x: 1145.5, y: 528.8, scale: 0.961 },
    { name: 'dragObj', show: 'tytyytyjjjcopy2', x: 1133.7, y: 390.7, scale: 1.208 },
    { name: 'hand1', show: 'handCursor_level4', ...handPlace },

    ...cornerButtons,
    throughLight,

    ...on(room, ...places),
    { name: 'hintA', show: 'hint_bubble_zaveda_step4', x: 668, y: 134, scale: 0.86 },
    { name: 'hintH', show: 'hint_bubble_tvy_step4', x: 311, y: 138.4, scale: 0.94, skewY: 180 },
    ...on(room, ...wishes, ...onTables, ...people),
    { name: 'crownCollected', show: 'mc_crown_collected_score_step2', x: 290.9, y: 24.7, scale: 1.084 },
    ...on(room, ...fartherBack),
    ...on(sky, ...inSky),
  ],
  scripts: { [room]: stopHere, [sky]: stopHere },
}));
