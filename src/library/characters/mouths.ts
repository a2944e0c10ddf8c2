// Tivvy's mouths: shapes that a pose picks by their frame, mouths that talk, and mouths that wear her lipstick.

import { alike } from '../album.ts';
import { clip, clips } from '../symbols.ts';
import { bitmaps, shades } from './make-up.ts';

/**
 * Both the resting face and the pauses in talking are made from this, so a change here moves both.
 */
const closed = { show: '_69', x: -30, y: -14, scale: 0.3 };
const round = { show: '_82', x: -20, y: -12, scaleX: 0.311, scaleY: 0.377 };
const wow = { show: '_70', x: -10, y: -9, scale: 0.3 };

/** From the front. The names tell the frames, so that a pose can ask for `mouth.laughing`. */
export const mouth = {
  sad: 0,
  closed: 1,
  glancing: 2,
  scared: 4,
  worried: 6,
  laughing: 7,
  breathing: 8,
  surprised: 12,
  wow: 16,
};

// The keys come from `mouth`, so a shape and the number that a pose asks for cannot drift apart.
clip('Babymouth01_1', {
  pages: {
    [mouth.sad]: { show: '_14', x: -22, y: -12, scale: 0.3 },
    [mouth.closed]: closed,
    [mouth.glancing]: { show: '_256', x: -26, y: -10, scaleX: 0.45, scaleY: 0.481 },
    [mouth.scared]: { show: '_368', x: -24, y: -13, scale: 0.3 },
    [mouth.worried]: { show: '_78', x: -19, y: -12, scale: 0.3 },
    [mouth.laughing]: { show: '_12', x: -41, y: -18, scale: 0.439 },
    [mouth.breathing]: round,
    [mouth.surprised]: { show: '_456', x: -18.4, y: -12.2, scaleX: 0.296, scaleY: 0.3, skewY: -1 },
    [mouth.wow]: wow,
  },
  bounds: [-22, -12, 46.5, 19.5],
});

/**
 * Keeps the drawing and x of `closed`; only y goes from -14 to -13 and scale from 0.3 to 0.294.
 */
const pause = { ...closed, y: -13, scale: 0.294 };
// The last entry, at 28, is the shape of frame 0 again, so a repeat starts without a jump.
clip('Babymouth01lipsyn_1', {
  frames: 36,
  pages: {
    0: pause,
    5: { show: '_81', x: -28, y: -12, scale: 0.3 },
    9: { show: '_82', x: -23, y: -11, scale: 0.347 },
    13: pause,
    20: { ...wow, x: -11, scale: 0.299 },
    24: { show: '_83', x: -20.4, y: -11, scaleX: 0.297, scaleY: 0.3, skewY: -1 },
    28: pause,
  },
  bounds: [-30, -13, 59.4, 25.3],
});

/** In three-quarter view. */
export const turnedMouth = { closed: 0, glad: 1, unhappy: 3, playing: 13, winning: 14 };
/**
 * `closed` already names a shape in this module, so here it has to become `rests`.
 */
const { closed: rests, glad, unhappy, playing, winning } = turnedMouth;
// Frame 5 repeats the drawing of `glad` but has no name in `turnedMouth`.
clip('leaps34', {
  frames: 18,
  pages: alike(
    { scale: 0.3, centred: true },
    { [rests]: '_21', [glad]: '_30', [unhappy]: '_31', 5: '_30', [playing]: '_52', [winning]: '_54' },
  ),
});

// In her lipstick

const plain = ['lips0', 'lips1', 'lip2', 'lips3', 'lips4', 'lips5', 'lipd6'];
// A place in `plain` becomes the number in the name: 'lip2' is third and gets `Lipstick2`.
// Reordering the list renames the shades.
clip(
  'Babymouth_normal',
  shades(
    'Lipstick',
    plain.map((show, shade) => ({ name: `Lipstick${shade}`, show })),
  ),
);
/**
 * The same place and scale as `mouth.laughing` has without lipstick, so her laugh stays put when
 * she wears it.
 */
const laugh = { x: -41, y: -18, scale: 0.439, centred: false };
export const laughingMouth = 'Babymouthnormal5';
// 328 stands ahead of 322 to 327 on purpose of order: sorting them would shift which drawing
// belongs to which shade.
clips(
  [laughingMouth, 'Babymouth_laughing'],
  shades('Lipstick', [...bitmaps(328, 328, laugh), ...bitmaps(322, 327, laugh)]),
);
const small = { scale: 0.3, centred: true };
clip('Babymouth_laughing1', shades('Lipstick', [{ ...small, show: '_81' }, ...bitmaps(362, 357, small)]));
clip('Babymouth_wow', shades('Lipstick', bitmaps(350, 356, small)));
clip('Babymouth_sad', shades('Lipstick', bitmaps(335, 329, small)));
export const smilingMouth = 'Symbol91';
clip(smilingMouth, shades('Lipstick', bitmaps(342, 336, small)));
clip('Symbol90', shades('Lipstick', bitmaps(349, 343, small)));

// Three clips take three frames each. `lips1` and `lips3` are names of parts here, not the
// drawings listed in `plain`.
clip('Babymouth_normal_sync', {
  frames: 9,
  pages: {
    0: { name: 'lips1', show: 'Babymouth_normal' },
    3: { name: 'lips2', show: smilingMouth },
    6: { name: 'lips3', show: 'Symbol90' },
  },
});
