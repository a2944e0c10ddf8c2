// What makes music in the globe's room: the headphones on their stand and the small music player.
import {
  cord,
  edged,
  fill,
  form,
  line,
  oval,
  type Pictures,
  pen,
  picture,
  type Shapes,
  shine,
  type Tone,
} from '../../drawing.ts';
import { lit } from '../../paints.ts';
import { gold } from '../../palette.ts';
import { anchored, asShown, at, both, numbered } from '../../places.ts';
import { placed } from '../../shapes/globe.ts';
import { star } from '../../shapes/nature.ts';
import { box, groundShadow } from '../../shapes/room.ts';

const mint: Tone = ['#d6fff4', '#66dfcf', '#22a99f', '#0f6f72'];
const candy: Tone = ['#ffd3e8', '#ff86bd', '#ea4d95', '#a8296a'];

/**
 * As Tivvy wears them: (0, 0) lies in the middle of her forehead, the ear pieces at her ears. Where they are seen small,
 * their outlines have to be thicker.
 */
function headphones(thick = 1): string {
  const band = 'M-90 34C-98-26-62-77 0-77C62-77 98-26 90 34';
  // The band comes first, so that the ear pieces cover its ends. They are drawn for the right side
  // only, and `both` adds the left. In the band only the outer width grows with `thick`: at 2 it
  // is 17.8 round the same 10.6, so the outline gets heavier and the coloured part stays as it is.
  return [
    cord(band, mint, 10.6 + 3.6 * thick, 10.6),
    line('M-84-12C-74-50-40-74 0-74C20-74 38-68 52-56', '#ffffff', 3.4, 0.85),
    both(
      form('M70 20C78 14 86 16 88 24V76C86 84 78 87 70 80C64 64 64 36 70 20z', candy, pen * thick),
      form('M84 14C98 15 102.5 34 102.5 50C102.5 66 98 84 84 85C79 62 79 38 84 14z', mint, pen * thick),
      shine('M93 28Q97 38 97 48', 3.4, 0.8),
      at(91.5, 57, { scale: [0.66, 1] }, form(star(10.5), gold, 1.3)),
    ),
  ].join('');
}

/** An arm to hang them on, standing on the shelf. */
const stand = [
  groundShadow(303, 140, 21, 3, 0.4, '#2c1d66'),
  form('M288 140.5C288 135 296 133.5 303 133.5C310 133.5 318 135 318 140.5z', gold, 1.2),
  form(box(300.6, 84, 4.8, 51, 2), gold, 1.1),
  form(
    'M284 86C286 76 294 72.5 303 72.5C312 72.5 320 76 322 86C314 80 292 80 284 86z',
    ['#e5d6ff', '#ab8bea', '#7450c2', '#4a3292'],
    1.1,
  ),
].join('');

// The music player, as it stands on the shelf: we see its front and its left side.

const front =
  'M191 91.5L259 92.5Q264.5 93 264.3 98L262.8 122Q262 127 257 127.5L191 134Q186 134 186 128.5V97Q186 91.5 191 91.5z';
/**
 * It reaches to x 189 while the front begins at 186. `player` therefore draws it before the front,
 * which hides the seam.
 */
const side = 'M188 92.5L178 94.5Q174.5 96 174.5 100V125Q175 129 179 130.5L189 134z';

/** Its lights dance while it plays; `bars` tells how high. */
function player(bars: readonly number[]): string {
  const lights = ['#8df06e', '#ffe45e', '#ff9c4a', '#ff6f9f', '#b98cff', '#62d4ff'];
  return [
    cord('M196 93C198 85 206 83.5 224 85C242 86.5 250 88 252 94', gold, 4.6, 2.6),
    edged(side, lit(candy[2], candy[2], candy[3]), candy[3], 1.6),
    form(front, candy, 1.7),
    line('M192 94.5L258 95.3', '#ffffff', 1.8, 0.75),
    edged('M216.5 99L245.5 98.5V113.5L216.5 115.5z', '#3a2470', candy[3], 1.4),
    ...bars.map((bar, i) => {
      // The six bars start 4.3 apart, the last at 241, so with its width of 3 it ends at 244, just
      // inside the right edge of the screen at 245.5. The feet rise a little from bar to bar, like
      // the lower edge of the screen.
      const x = 219.5 + i * 4.3;
      return fill(box(x, 113 - i * 0.25 - bar, 3, bar), lights[i]!);
    }),
    ...[0, 1, 2].map((i) =>
      form(
        oval(221 + i * 9.5, 122.3 - i * 0.9, 3.3, 3.1),
        i === 1 ? gold : ['#ffffff', '#ffffff', '#e6d8ff', candy[3]],
        1,
      ),
    ),
  ].join('');
}

/**
 * One row for each picture of the dancing lights, with six heights for the six colours in
 * `player`. The screen is only about 15 high: a 12 in the fifth bar already reaches up to y 100,
 * close under its upper edge.
 */
const loudness = [
  [5, 8, 11, 8, 5, 3],
  [9, 5, 7, 12, 9, 6],
  [4, 11, 5, 7, 12, 9],
  [12, 7, 10, 4, 8, 11],
] as const;

/**
 * Its upper edge follows the slanting bottom of the player but lies about a point higher, so the
 * player has to be drawn after it to stand without a gap. `Bitmap104` draws the same shapes again
 * over a shadow; a change here has to be made there too.
 */
const playerStand = [
  form('M177 129L190 133L262 126L266 137Q266 141 262 141H179Q175 141 175 137z', gold, 1.2),
  line('M180 136.5L261 135', '#ffffff', 1.4, 0.6),
].join('');

/**
 * Player and stand are separate pictures with their own size and scale. Since both go through
 * `placed.musicPlayer`, their shapes can share one set of coordinates and still meet on the shelf.
 */
const onShelf = (width: number, height: number, left: number, top: number, scale: number, ...shapes: Shapes[]) =>
  picture(width, height, asShown([placed.musicPlayer, { x: left, y: top, scale }], ...shapes));

/**
 * Drawn in the pixels of its own picture, 48 by 57, with its middle at (24, 28.5). Whoever uses it
 * elsewhere first moves it by minus that much, so that it is scaled about its middle.
 */
const speaker = [
  form(oval(24, 28.5, 21, 25.5), ['#ffffff', '#f1e6ff', '#bfa8e8', '#7450c2'], 4.5),
  fill(oval(24, 28.5, 15, 18.5), lit('#8d6bd8', '#55369c', '#2c1a5c')),
  fill(oval(24, 28.5, 6.5, 8), lit('#ffe9a0', gold[1], gold[2])),
  line('M12 22Q15 14 21 12', '#ffffff', 3, 0.7),
].join('');

/**
 * In `bdhgdh` the point (220, 112) of the shelf drawing is brought to the middle of the picture
 * and enlarged there. The speakers come last, over the front of the player, and the right one is
 * smaller because that end is farther away.
 */
export default {
  _318: anchored(320, 233, [160, 116.7], [0.641, 0.738], headphones(1.3)),
  jt5: picture(232, 390, [
    asShown([placed.headPhone, { x: -126.2, y: -115, scale: [1.087, 0.886], skew: [1.7, 4] }], stand),
  ]),
  ...numbered('_378', loudness, (bars) => onShelf(187, 130, -28, -5, 0.3, player(bars))),
  _382_1: picture(48, 57, speaker),
  Bitmap104: onShelf(256, 104, -32, 11, 0.25, [
    groundShadow(220, 141, 52, 3.5, 0.45, '#2c1d66'),
    form('M177 129L190 133L262 126L266 137Q266 141 262 141H179Q175 141 175 137z', gold, 1.2),
    line('M180 136.5L261 135', '#ffffff', 1.4, 0.6),
  ]),
  bdhgdh: picture(267, 112, [
    at(133, 56, { scale: 1.86 }, [
      at(-220, -112, [
        playerStand,
        player(loudness[0]),
        at(202.4, 110, { scale: 0.49 }, at(-24, -28.5, speaker)),
        at(256.6, 106.6, { scale: [0.35, 0.37] }, at(-24, -28.5, speaker)),
      ]),
    ]),
  ]),
  cfadf: anchored(270, 225, [135, 108], 0.37, at(0, 0, { scale: [0.46, 0.47] }, headphones(2))),
} satisfies Pictures;
