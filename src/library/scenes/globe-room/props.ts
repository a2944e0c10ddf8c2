// What stands about in the globe's room: the magic globe, headphones, music, the ribbon, tissues and a candle; and the round
// arrow that asks Tivvy to spin. Each waits on its frame until the story sends it on.

import type { Key, Layer } from '../../../kit/plan.ts';
import { album } from '../../album.ts';
import { touchable } from '../../art/art.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

// The globe. It breathes; when it has something to give back or to take, it glows and chimes.

const [resting, glowing] = [0, 1];

clip('gfgfg87', () => ({
  frames: 2,
  layers: [
    {
      name: 'magicStar',
      show: 'sta1r',
      x: 3.7,
      y: 44.9,
      scale: 0.66,
      skewX: 90,
      skewY: -90,
      pivotX: -196.2,
      pivotY: 3,
    },
    { name: 'globe', show: 'dfdfdg', x: 1.2, y: 3, to: resting },
    { name: 'globe_1', show: 'dfdfdgcopy', x: 1.2, y: 3, from: glowing },
  ],
  whole: true,
  scripts: { [resting]: stopHere },
}));

const breath: Record<number, Key> = { 14: { x: -0.8, scale: 0.98 }, 29: { x: -1.1, scale: 0.91 } };
const glass: Layer = { show: 'gffggf', y: -11.9 };
const light: Layer = { show: 'glow11', x: -1.1, y: -12, scale: 0.91, keys: breath };
const foot: Layer = { show: '_341', x: -28, y: 18, scale: 0.3 };

clip('dfdfdg', { frames: 30, layers: [glass, light, foot] });

const chimes = 9;
clip('dfdfdgcopy', {
  frames: 30,
  layers: [glass, light, { show: 'magicglow', x: -43.9, y: -64.9, scale: 0.9, turn: 5.7 }, foot],
  scripts: {
    0: (_me, game) => {
      game.stopSound(game.highLightSND);
      game.highLightSND = undefined;
    },
    [chimes]: (_me, game) => {
      game.highLightSND ??= game.playSound('HighLight_Frondisel');
    },
  },
});

// On the shelf

clip('Frontheadphonecopy', {
  layers: [
    touchable('M-144-115H144V120H-144z'),
    { show: '_318', x: -144, y: -105, scale: 0.9 },
    { show: 'jt5', x: -126.2, y: -115, scaleX: 1.087, scaleY: 0.886, skewX: 1.7, skewY: 4 },
  ],
  whole: true,
});

const base: Layer = { show: 'Bitmap104', x: -32, y: 11, scale: 0.25 };
const player = { x: -28, y: -5, scale: 0.3 };
const speakers: Layer[] = [
  { show: 'QWFDF', x: 8.1, y: 12.6 },
  { show: 'GGF', x: -21.9, y: 5.8 },
];

clip(
  'mc_music_01',
  album(2, [[...speakers, { show: '_378', ...player }], { show: 'mc_music_003' }], {
    layers: [base],
    whole: true,
    scripts: { 0: stopHere },
  }),
);

/** The boxes beat, two beats to a round, and the lights dance. */
const beat: Record<number, Key> = {
  4: { scale: 1.1 },
  8: { scale: 1 },
  12: {},
  15: { scale: 1.05 },
  17: { scale: 1 },
};
const lights = album(18, {
  0: { show: '_378', ...player },
  4: { show: '_379', ...player },
  8: { show: '_380', ...player },
  12: { show: '_381', ...player },
});
clip('mc_music_003', {
  frames: 18,
  layers: [
    { show: 'music', x: -1.9, y: 9.7, scale: 0.913, skewX: 16.7, skewY: -163.3 },
    ...speakers.map((speaker): Layer => ({ ...speaker, keys: beat })),
    ...lights.layers!,
  ],
});

// On the table

clip('ribbon', {
  layers: [
    touchable('M-242-293H242V293H-242z'),
    { show: '_372', x: -242, y: -293, scale: 2.352 },
    { show: 'Symbol48', x: -31.5, y: 33.9, opacity: 0.5 },
  ],
  whole: true,
});

/** Tissues, front to back; the first one is taken. */
const tissues: Layer[] = [
  { x: 3.7, y: -2.6, scale: 0.95, turn: 2.7 },
  { x: 1.4, y: -0.6, scaleX: 0.95, scaleY: 0.929 },
  { x: -1.9, y: 1.3, scaleX: 0.95, scaleY: 0.911 },
].map((place) => ({ show: 'njkcftfsdasdsd', ...place }));

clip('napkinbox', {
  frames: 2,
  layers: [
    { show: '_391', x: -32, y: -17, scale: 0.3 },
    ...tissues.slice(0, 2),
    { ...tissues[2], to: 0 },
    { show: '_392___', x: -31, y: -29, scale: 0.3 },
    { show: 'Bitmap105', x: -32, y: 19, scale: 0.5 },
  ],
  whole: true,
  scripts: { 0: stopHere },
});

clip('candle', {
  frames: 2,
  layers: [
    ...[-21, 0, 21].map((x): Layer => ({ show: 'fir', x, y: x ? -52 : -66, from: 1 })),
    { show: '_389', x: -27, y: -61, scale: 0.603 },
    { show: '_18', x: -25, y: 37, scaleX: 0.185, scaleY: 0.413 },
  ],
  whole: true,
  scripts: { 0: stopHere },
});

clip('fir', {
  frames: 20,
  layers: [
    {
      show: 'Symbol49',
      pivotY: 10,
      keys: {
        4: { scaleY: 1.12, turn: 3 },
        9: { scaleY: 0.94, turn: -2 },
        14: { scaleY: 1.08, turn: -4 },
        19: { scaleY: 1, turn: 0 },
      },
    },
  ],
});

// The round arrow, with four places that a finger passes on its way around

const gate = (name: string, x: number, y: number, scaleX: number, scaleY: number, turn = 0): Layer => ({
  name,
  show: 'hitForSoundBnMusic',
  x,
  y,
  scaleX,
  scaleY,
  turn,
});

clip('arrow22copy', {
  frames: 16,
  layers: [
    gate('hit1', 72.7, -77.8, 1.582, 1.479),
    gate('hit2', -27.4, -68, 1.348, 1.499, -13.7),
    gate('hit3', -70, 0.1, 1.64, 1.544, 93.4),
    gate('hit4', -33.8, 80.3, 1.829, 1.751, 56),
    { show: 'replayyyyy', x: 1.3, y: -1.5, keys: { 15: { turn: -360 } } },
  ],
});
