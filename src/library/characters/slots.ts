// What Tivvy's clothes go into. Her chosen clothes exist once and move to whichever of her bodies is on show, into the
// empty clips that its head, dress, legs and feet hold ready (controller/wardrobe.ts).

import { times } from '../../kit/list.ts';
import type { Layer } from '../../kit/plan.ts';
import { type Album, counted, only } from '../album.ts';
import { stopHere } from '../scripts.ts';
import { clip, clips } from '../symbols.ts';

/** Where things sit on her head, front to back; each figure brings its own clips for them. */
export const headgear = (earRing: string, bow: string, rubber: string, hairStyle: string): Layer[] => [
  { name: 'REarRing', show: earRing, x: -82.5, y: 80.2, scale: 0.5, turn: 0.7 },
  { name: 'LEarRing', show: earRing, x: 82.5, y: 80.2, scale: 0.5, skewX: -0.7, skewY: 179.3 },
  { name: 'bow', show: bow, x: -45, y: -94, turn: -26.7 },
  { name: 'flowerCrown', show: 'flowerCrownOnHead', x: -89, y: -92 },
  { name: 'rubber', show: rubber, x: 8.3, y: -106, scaleX: 0.744, scaleY: 0.642, turn: 2.7 },
  { name: 'hairStyle', show: hairStyle, x: -3.6, y: -12.4, scaleX: 1.479, scaleY: 1.415 },
  { show: '_317', x: -95, y: -90, scale: 0.67 },
];

clip('flowerCrownOnHead', {
  pages: [null, { show: 'flowerCrownWorn', y: -4, scale: 0.4 }],
  scripts: { 0: (me, game) => me.stopAt(game.hasFlowerCrown ? 1 : 0) },
});
const head = headgear('tivvy_add_earRing', 'tivvy_hair_bow_add_step6', 'tivvy_hair_rubber_add_step6', 'tivvy_add_hair');
/** One head has two published names: `dressed` shows the first, and some clips are known to show the second. */
clips(['tivvy_head_add_hair', 'Babyface1_all'], { layers: head, scripts: { 0: stopHere } });
clip('tivvy_hair_style_1p', { frames: 8, layers: head, bounds: [-130, -117, 259, 227.6], scripts: { 0: stopHere } });
clip('tivvy_head_add_hair_blush_step6', { layers: head });

// Where her hair can swing, what hangs is a part of its own, behind her ears, and the rest is this.
clip('TivvyTiedHair1', {
  layers: [{ show: 'hairWithoutBunches', x: -86.1, y: -73.6, scaleX: 0.454, scaleY: 0.471 }],
});
clip('TivvyTiedHair6', { layers: [{ show: 'tiedHair6', x: -62, y: -101, scale: 0.198 }] });
clip('TivvyTiedHair7', { layers: [{ show: 'tiedHair7', x: -79.4, y: -97.4, scale: 0.333 }] });
clip('tivvyHeadAlone', { layers: [{ show: 'headWithoutBunches', x: -130, y: -117, scale: 0.667 }] });
/** From the bead that holds it, which lies in the middle of the clip. */
const hangs = (show: string): Layer => ({ show, pivotX: 90, pivotY: 40, scale: 0.667 });
/** By her hair style: two bunches, two long locks, or one plait. */
const hanging = (plait: Layer | null): Album => ({
  pages: { 0: hangs('bunch'), 1: null, 5: hangs('longLock'), 6: plait },
  labels: counted('Hair', 1, 7),
  scripts: { 0: stopHere },
});
clip('tivvyBunch', hanging(hangs('plait')));
clip('tivvyLeftBunch', hanging(null));

/** The necklace lies over the dress. */
export const dressPlaces = (necklace: string, dress: string): Layer[] => [
  { name: 'necklace', show: necklace, x: -0.8, y: -27.4, scaleX: 0.58, scaleY: 0.55 },
  { name: 'dress', show: dress, y: 0.1 },
];
const dressAndNecklace = dressPlaces('tivvy_necklace_add_in', 'tivvy_dresscopy');
clip('swim_dress_all', { frames: 9, layers: dressAndNecklace });
// For clips that play before she owns a necklace. Once she has one, it stays on her there, too.
clip('swim_dress_all_without_necklace', { layers: dressAndNecklace });
clip('tivvy_dress', { frames: 9, layers: dressPlaces('tivvy_necklace_add_in', 'dress23456') });
clip('tivvy_dresscopy', { frames: 5 });

clips(['B_leg1_step4', 'B_leg2_step4'], { frames: 9, scripts: { 0: stopHere } });
clip('B_leg2_step4copy2thvgt', { frames: 9, bounds: [-31, -30.4, 47.7, 65.7] });

const ownShoe: Layer = { show: 'Bitmap277', x: -6, y: -7, scale: 0.5 };
const bareFoot: Layer = { show: '_11', x: -5, y: -8, scale: 0.3 };
const shoePlace = { x: 9.9, y: 11.7, pivotX: 16.1, pivotY: 18.3 };
const sockPlace = { x: 10.2, y: 8.7, pivotX: 15.6, pivotY: 15.1 };

/** A foot that waits for shoe and sock on frame 0, and wears the shoe that she came in on frame 1. */
export const foot = (shoe: string, socks: string): Layer[] => [
  { name: 'shoe', show: shoe, ...shoePlace, scaleX: 1.044 },
  { ...ownShoe, ...only(1) },
  { name: 'socks', show: socks, ...sockPlace },
  { show: 'Bitmap34', x: -4, y: -7.8, scale: 0.5, ...only(1) },
  { ...bareFoot, ...only(0) },
];
clip('B_leg3_step4', { frames: 3, layers: foot('shuwu', 'sto001'), scripts: { 0: stopHere } });

// The legs of bodies that are never dressed.
const plainFoot = { ...bareFoot, x: -6 };
clip('B_leg3_1', {
  pages: [
    plainFoot,
    [ownShoe, plainFoot],
    [
      { show: 'shuwu', ...shoePlace, x: 10.4 },
      { show: 'sto001', ...sockPlace },
    ],
  ],
  scripts: { 0: stopHere },
});

/** Her bare leg, then the stockings 2 to 9 under a shading that makes them round. */
const stockings = (bare: Layer, first: number, cloth: Layer, shading: Layer): Album => ({
  pages: [bare, ...times(8, (index) => [shading, { ...cloth, show: `_${first + index}` }])],
  scripts: { 0: stopHere },
});
clip(
  'B_leg1copy2_1',
  stockings(
    { show: '_151', x: -31, y: -26, scale: 0.3 },
    701,
    { x: -17.9, y: -41.4, scaleX: 0.255, scaleY: 0.24, skewX: 28.7, skewY: 30.6 },
    { show: 'Bitmap241', x: -16, y: 3, scale: 0.5 },
  ),
);
clip(
  'B_leg2copy2_1',
  stockings(
    { show: '_152', x: -19, y: -30, scale: 0.3 },
    709,
    { x: -18, y: -28.3, scale: 0.279, turn: 5.9 },
    { show: 'Bitmap242', x: 5, y: -13, scale: 0.5 },
  ),
);
