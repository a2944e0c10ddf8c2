// Duvad as a statue of ice, the ice around her, and the crown that still glints on her head.
import { dreams } from '../../../src/library/characters/fairies/duvad.ts';
import { inIce } from '../../../src/library/characters/fairies/statue.ts';
import { fill, form, line, oval, type Pictures, picture, type Shapes, shine, together } from '../../drawing.ts';
import { around, spread } from '../../paints.ts';
import { duvad, gold } from '../../palette.ts';
import { anchored, asShown, at, centred, inside, put, spots } from '../../places.ts';
import { features } from '../../portraits.ts';
import { resized } from '../../shapes/fairies.ts';
import { crown, star, wing } from '../../shapes/nature.ts';
import { posedDuvad } from './duvad.ts';

/** Turns every colour to ice: dark ones to a deep blue, light ones to white. A hint of her fair hair and her rose dress still
 * shimmers through, so that nobody takes her for the ice fairy. */
const frozen = (
  ...shapes: Shapes[]
) => `<filter id="frost" color-interpolation-filters="sRGB" x="-5%" y="-5%" width="110%" height="110%">
<feColorMatrix values="1.04 .4 -.44 0 -.1 .24 1.24 -.46 0 -.07 .34 -.44 1.08 0 0 0 0 0 1 0"/>
<feComponentTransfer><feFuncR type="table" tableValues=".04 .2 .46 .76 1"/><feFuncG type="table" tableValues=".24 .44 .68 .89 1"/><feFuncB type="table" tableValues=".54 .74 .9 1 1"/></feComponentTransfer>
</filter><g filter="url(#frost)">${together(shapes)}</g>`;

/**
 * The pose comes from the figures of the game, so a change to `dreams` changes this picture too.
 * Only the sleeping face is placed here.
 */
const sleeping = posedDuvad(dreams, features('duvad', [-2, -51.5], 0.7, { asleep: true }));

/**
 * Scales about the origin first and moves afterwards, so `x` and `y` of `inIce` are not scaled
 * themselves.
 */
const asStatue = (...shapes: Shapes[]) => at(inIce.x, inIce.y, resized([inIce.scaleX, inIce.scaleY], ...shapes));

/**
 * The negative width mirrors the second wing. The roots at 6 and -10 lie evenly about x = -2,
 * where the face is placed too.
 */
const wings = [
  at(6, -6, { scale: 0.62 }, wing(duvad.wings!)),
  at(-10, -6, { scale: [-0.46, 0.62] }, wing(duvad.wings!)),
].join('');

/**
 * One outline serves the fill, the clip and both edge lines, so they can't drift apart. It stays
 * between 2 and 164 across and 1 and 315 down, which leaves room for the lines in a picture of 167
 * by 318.
 */
const block =
  'M50 5C80 1 112 3 128 14C146 34 156 70 153 104C164 138 160 186 153 216C156 250 150 286 138 305C112 315 52 315 28 305C16 286 10 250 13 216C4 186 2 138 12 104C8 70 16 34 34 14C38 9 44 6 50 5z';

/**
 * Every colour of the body is partly clear, so that what lies behind the ice shows through. The
 * gleams run past the block on purpose and are cut at its outline; the edge lines follow after the
 * clip, or their outer half would be lost.
 */
const casing = [
  fill(block, spread(60, 90, 230, ['#ffffff', 0.1], ['#c4ecff', 0.24], ['#7cc4f0', 0.55])),
  inside(block, [
    fill('M-10 230L60-20H86L10 330z', '#ffffff', 0.28),
    fill('M70 330L160 60V110L92 330z', '#ffffff', 0.18),
    fill('M10 300Q84 270 160 300V330H0z', '#ffffff', 0.4),
    line('M34 60Q22 100 28 150M140 200Q146 240 136 282', '#ffffff', 4, 0.75),
    line('M118 34L108 62L118 84M40 196L54 220L46 246M128 130L116 148', '#ffffff', 1.4, 0.8),
  ]),
  line(block, '#eafaff', 3, 0.9),
  line(block, '#7cbbe4', 1.2, 0.7),
  ...spots('46 44 7, 126 100 6, 34 270 7, 120 262 5').map(([x, y, radius]) =>
    at(x, y, fill(star(radius, 4, 0.2), '#fff', 0.95)),
  ),
].join('');

/**
 * Moved down by 16.4, which at 0.267 is about 61 pixels below the middle of its picture.
 */
const crownBody = at(0, 16.4, resized([0.78, 0.74], crown()));

/**
 * The test on `x` picks out the middle jewel, which is larger, lower and rose, while those at -13
 * and 13 are blue. It must stay at exactly 0 to be told apart.
 */
const band = [
  form('M-21-3Q0 3 21-3V2.2Q0 8-21 2.2z', gold, 1.2),
  ...[-13, 0, 13].map((x) =>
    form(
      oval(x, x ? 0.6 : 2.2, x ? 1.8 : 2.4),
      x ? ['#e2f7ff', '#8fd6ff', '#3f8fe0', gold[3]] : ['#ffd0e0', '#ff6f9f', '#d93a72', gold[3]],
      0.8,
    ),
  ),
  shine('M-18-1.4Q-10 1.4-4 1.8', 1, 0.9),
].join('');

/**
 * Only the figure goes through `frozen`; crown and band keep their gold.
 */
export default {
  Bitmap365: picture(367, 614, asShown([put(-91, -154, 0.5)], frozen(asStatue(wings, sleeping)))),
  Bitmap24: picture(167, 318, casing),
  fahfad: centred(299, 150, 0.267, crownBody),
  teh: anchored(370, 81, [185, 36], 0.123, band),
  Glow13: picture(710, 218, fill(oval(355, 109, 350, 106), around('#ffffff', 0.95))),
  Tivvy234: picture(457, 250, fill(oval(228, 125, 226, 122), around('#fffbe0', 0.8))),
} satisfies Pictures;
