// Speech bubbles, and what stands in them where words would say less.
import { bubbleColours, bubbleOutline } from '../../src/library/text/bubble.ts';
import { cord, edged, fill, form, oval, type Pictures, picture, shine } from '../drawing.ts';
import { lettering } from '../lettering.ts';
import { around } from '../paints.ts';
import { dazoz, pink, shoes, zaveda, zazor } from '../palette.ts';
import { anchored, at, both, mirrored } from '../places.ts';
import { bow } from '../shapes/dress.ts';
import { crown } from '../shapes/nature.ts';

const bubble = (outline: string, width: number) => edged(outline, bubbleColours.fill, bubbleColours.line, width);

/** Taller than the others and shown upside down: it hangs from the web, under the bee. */
const beesBubble =
  'M179 5C292 5 353 64 353 176C353 244 330 296 282 324C280 348 268 380 246 411C236 386 226 362 222 344C208 347 194 348 179 348C66 348 5 288 5 176C5 64 66 5 179 5z';

const [satin] = shoes as [(typeof shoes)[number]];

/** A ballet slipper on the tip of its toes, hanging from its ribbon at (0, 0). */
function slipper(): string {
  return [
    form('M-11 0C-15 14-13 36-6 48Q0 52 6 48C13 36 15 14 11 0Q0-8-11 0z', satin),
    fill('M-9 1Q0-6 9 1C9 12 5 19 0 19C-5 19-9 12-9 1z', satin[3], 0.75),
    shine('M-8 24Q-7 34-4 41', 2.4),
  ].join('');
}

/** How to win a crown: dance for it. */
function dancingForACrown(): string {
  return [
    fill(oval(0, -42, 39), around('#ffe98a', 0.9)),
    at(0, -27, crown()),
    both(cord('M0 2C-4 14-16 18-13 30', satin, 5, 2.6)),
    at(-13, 30, { turn: 9 }, slipper()),
    mirrored(at(-13, 30, { turn: 9 }, slipper())),
    at(0, 0, bow(satin)),
  ].join('');
}

export default {
  _68: picture(287, 238, at(142, 104.5, bubble(bubbleOutline([139, 100.5], 26).path, 4))),
  Bitmap135: picture(358, 416, bubble(beesBubble, 7)),
  Bitmapxxxxccxc: picture(409, 108, [
    at(204.5, 54, mirrored(lettering('All the best!', 66, [pink, zazor.dress, zaveda.dress, dazoz.dress]))),
  ]),
  spoz: anchored(246, 493, [123, 224], 0.32, dancingForACrown()),
} satisfies Pictures;
