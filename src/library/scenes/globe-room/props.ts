// What stands about in the globe's room: the magic globe, headphones, music, the ribbon, tissues and a candle; and the round
// arrow that asks Tivvy to spin. Each waits on its frame until the story sends it on.

import type { Key, Layer, Script } from '../../../kit/plan.ts';
import { album } from '../../album.ts';
import { touchable } from '../../art/art.ts';
import { paperTissue } from '../../art/globe-room.ts';
import { shadows } from '../../art/shadows.ts';
import { streamOfStars } from '../../screens/sparkle.ts';
import { forgets } from '../../scripts.ts';
import { clip, loops } from '../../symbols.ts';
import { place, thing } from '../places.ts';

// The globe. It breathes; when it has something to give back or to take, it glows and chimes.

export const magicGlobe = 'gfgfg87';
/** Its light shines on the table, and on the room behind whoever stands there: on her skirt it would look spilled. */
const shines =
  (frame: 0 | 1): Script =>
  (me, game) => {
    me.stop();
    game.currentStep?.find('globeShine')?.stopAt(frame);
  };
thing(magicGlobe, {
  scripts: { 0: shines(0), 1: shines(1) },
  layers: [
    { name: 'magicStar', show: streamOfStars, x: 5.7, y: -84.6, scale: 0.66, skewX: 90, skewY: -90 },
    { name: 'globe', show: 'dfdfdg', x: 1.2, y: 3, to: 0 },
    { name: 'globe_1', show: 'dfdfdgcopy', x: 1.2, y: 3, from: 1 },
  ],
});

const glass: Layer = { show: 'gffggf', y: -11.9 };
const light: Layer = { show: 'glow11', x: -1, y: -12, scale: 0.91, keys: { 14: { scale: 0.98 }, 29: { scale: 0.91 } } };
const foot: Layer = { show: '_341', x: -28, y: 18, scale: 0.3 };

clip('dfdfdg', { layers: [glass, light, foot] });

/** It asks to be touched: light swells all around it, twice a round, and the ball with it. */
const swells = (small: number, large: number): Record<number, Key> => ({
  7: { scale: large },
  15: { scale: small },
  22: { scale: large },
  29: { scale: small },
});
clip('swellingGlow', { layers: [{ show: 'magicglow', centred: true, scale: 1.2, keys: swells(1.2, 1.55) }] });
thing('globeShine', { pages: [null, { show: 'swellingGlow' }] });
/** The globe leans a little, and the table does not. */
const tableTop = 'M-131 22a136 64 5.9 1 0 270.600 28a136 64 5.9 1 0-270.600-28z';
clip('dfdfdgcopy', {
  layers: [
    { ...glass, keys: swells(1, 1.1) },
    { ...light, keys: swells(0.91, 1) },
    { show: 'swellingGlow', x: 5, y: -12, mask: tableTop },
    foot,
  ],
  scripts: {
    0: forgets('highLightSND'),
    9: (_me, game) => {
      game.highLightSND ??= game.playSound('HighLight_Frondisel');
    },
  },
});

// On the shelf

clip('Frontheadphonecopy', {
  layers: [touchable('M-144-115H144V120H-144z'), { show: '_318', x: -144, y: -105, scale: 0.9 }],
  whole: true,
});
/** It stays while somebody wears them. */
clip('headphoneStand', {
  layers: [{ show: 'jt5', x: -126.2, y: -115, scaleX: 1.087, scaleY: 0.886, skewX: 1.7, skewY: 4 }],
});

/** Its lights change from picture to picture. */
const player = (show: string): Layer => ({ show, x: -28, y: -5, scale: 0.3 });
const speakers: Layer[] = [
  { show: 'QWFDF', x: 8.1, y: 12.6 },
  { show: 'GGF', x: -21.9, y: 5.8 },
];

thing('mc_music_01', {
  pages: [[...speakers, player('_378')], { show: 'mc_music_003' }],
  layers: [{ show: 'Bitmap104', x: -32, y: 11, scale: 0.25 }],
});

/** The boxes beat, two beats to a round. */
const beat: Record<number, Key> = { 4: { scale: 1.1 }, 8: { scale: 1 }, 12: {}, 15: { scale: 1.05 }, 17: { scale: 1 } };
clip('mc_music_003', {
  layers: [
    { show: 'musicOnWall', x: -1.9, y: 9.7, scale: 0.913, skewX: 16.7, skewY: -163.3 },
    ...speakers.map((speaker) => ({ ...speaker, keys: beat })),
    ...album({ frames: 18, pages: { 0: player('_378'), 4: player('_379'), 8: player('_380'), 12: player('_381') } })
      .layers,
  ],
});

// On the table

export const wavyRibbon = '_372';
clip('ribbon', {
  layers: [
    touchable('M-242-293H242V293H-242z'),
    { show: wavyRibbon, x: -242, y: -293, scale: 2.352 },
    { show: 'Symbol48', x: -31.5, y: 33.9, opacity: 0.5 },
  ],
  whole: true,
});

const tissue = { show: paperTissue, scale: 0.95 };
thing('napkinbox', {
  frames: 2,
  layers: [
    { show: '_391', x: -32, y: -17, scale: 0.3 },
    { ...tissue, x: 3.7, y: -2.6, turn: 2.7 },
    { ...tissue, x: 1.4, y: -0.6 },
    // One has been taken.
    { ...tissue, x: -1.9, y: 1.3, to: 0 },
    { show: '_392___', x: -31, y: -29, scale: 0.3 },
    { show: 'Bitmap105', x: -32, y: 19, scale: 0.5 },
  ],
});

export const smallFlame = 'fir';
thing('candle', {
  layers: [
    ...[-21, 0, 21].map((x): Layer => ({ show: smallFlame, x, y: x ? -52 : -66, from: 1 })),
    { show: '_389', x: -27, y: -61, scale: 0.603 },
    { show: shadows.plain, x: -25, y: 37, scaleX: 0.185, scaleY: 0.413 },
  ],
});

loops(smallFlame, {
  show: 'Symbol49',
  pivotY: 10,
  keys: {
    4: { scaleY: 1.12, turn: 3 },
    9: { scaleY: 0.94, turn: -2 },
    14: { scaleY: 1.08, turn: -4 },
    19: { scaleY: 1, turn: 0 },
  },
});

// The round arrow runs about Tivvy's feet. A finger passes four places on its way around.

clip('arrow22copy', {
  layers: [
    { name: 'hit1', ...place(72.7, -77.8, 120, 112) },
    { name: 'hit2', ...place(-27.4, -68, 102, 114), turn: -13.7 },
    { name: 'hit3', ...place(-70, 0.1, 125, 117), turn: 93.4 },
    { name: 'hit4', ...place(-33.8, 80.3, 139, 133), turn: 56 },
    { show: 'replayyyyy', x: 1.3, y: -1.5, keys: { 15: { turn: -360 } } },
  ],
});
