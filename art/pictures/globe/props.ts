// What lies ready on the table of the globe's room: dance ribbon, paper tissues and candlestick; and the arrow that shows how
// to swipe.
import { cord, edged, fill, form, line, oval, type Pictures, picture, shine, type Tone } from '../../drawing.ts';
import { dresses, gold, pink } from '../../palette.ts';
import { anchored, asShown, at, centred, spots, times } from '../../places.ts';
import { bow } from '../../shapes/dress.ts';
import { placed } from '../../shapes/globe.ts';
import { heart, sparkle, star } from '../../shapes/nature.ts';
import { groundShadow } from '../../shapes/room.ts';

const satin: Tone = ['#ffc4ec', '#ff4fc0', '#e0149a', '#a00a6c'];

// The ribbon, lying on the table, in points of the stage about (0, 0).

const curls =
  'M-30 2C-24-20-6-22-4-8C-2 6-22 10-20-2C-18-16 6-24 10-8C13 6-8 12-6 0C-4-16 22-24 26-8C29 6 10 14 9 2C9-10 32-20 38-2';

/**
 * The bow comes last, so that it sits over the stick's end at (-4, -24). The shadow in `Bitmap2`
 * reuses `curls` but repeats the stick's path, so a change to the stick has to be made there too.
 */
const ribbonOnTable = [
  cord('M-44 14L-4-24', pink, 5.6, 3.2),
  line('M-38 8.3L-36 10.5M-30 0.7L-28 2.9M-22-6.9L-20-4.7M-14-14.5L-12-12.3', '#ffffff', 1.8),
  cord(curls, satin, 7.4, 4.4),
  line('M-28-3C-22-18-10-18-7-10M-17-8C-12-18 2-18 7-9M0-8C6-18 18-18 23-9', '#ffe0f6', 1.6, 0.9),
  at(-4, -24, { scale: 0.42 }, bow(dresses[0]!.trim, gold)),
].join('');

// The tissue box, about its own middle.

const paper: Tone = ['#ffffff', '#ffffff', '#dfe6fb', '#93a0cf'];
const boxTone: Tone = ['#fff0f8', '#ffb3d6', '#ef6fae', '#ad3d7c'];

const boxFront = [
  form('M-22.5-7C-24-1-24 13-22.5 20Q0 25 22.5 20C24 13 24-1 22.5-7Q0-2-22.5-7z', boxTone, 1.7),
  line('M-22 17Q0 22 22 17', '#ffffff', 2, 0.8),
  at(0, 8, form(heart(12.5), ['#ffffff', '#fff2f9', '#ffd0e6', boxTone[3]], 1.1)),
  at(-14, 5, fill(star(2.8, 4, 0.3), '#ffffff')),
  at(14, 5, fill(star(2.8, 4, 0.3), '#ffffff')),
  shine('M-19-3Q-20 2-19.5 7', 2, 0.7),
].join('');

/**
 * As wide as the top of `boxFront`, 22.5 to either side, and exported at the same `tissueScale`,
 * so that the rim and the front fit together.
 */
const boxBack = [form(oval(0, -8, 22.5, 7), boxTone, 1.6), fill(oval(0, -7.5, 14.5, 4), '#8a2b62')].join('');

const tissue = [
  form('M-13 17C-17 6-13-3-7-8C-5-15-1-21 3-25C5-17 11-12 12-3C17 4 16 11 12 17Q0 20-13 17z', paper, 1.3),
  line('M2-21C0-8-6 0-8 14M4-16C6-4 6 6 4 16M9-6C11 2 11 8 9 14', paper[3], 1.1, 0.45),
].join('');

// The candlestick with its three candles, about its own middle; its foot stands at y 46.

const candleAt = [
  [-16, -24],
  [0, -38],
  [16, -24],
] as const;

/**
 * The middle candle, index 1, ends at y -4 and the outer two at 6. The cups painted after them
 * start one point lower, at -3 and 7, so candles and cups have to be changed together.
 */
const candlestick = [
  ...candleAt.flatMap(([x, y], i) => [
    line(`M${x} ${y - 2}v-6`, '#5b3a48', 1.7),
    form(
      `M${x - 4.6} ${i === 1 ? -4 : 6}V${y + 2}Q${x - 4.6} ${y - 2} ${x} ${y - 2}Q${x + 4.6} ${y - 2} ${x + 4.6} ${y + 2}V${i === 1 ? -4 : 6}z`,
      ['#ffffff', '#fff1dc', '#f0cfae', '#b98a5c'],
      1.4,
    ),
    line(`M${x - 4.6} ${y + 2}q1 6 2.4 4.5t2.6 3t2.4-4`, '#ffffff', 1.8, 0.9),
  ]),
  cord('M-16 10C-16 24 16 24 16 10', gold, 5.6, 3.2),
  form('M-3 0H3L3.5 34H-3.5z', gold, 1.3),
  form(oval(0, 20, 5.2, 4.6), gold, 1.3),
  ...spots('-16 7, 0 -3, 16 7').map(([x, y]) =>
    form(`M${x - 8} ${y}H${x + 8}Q${x + 6} ${y + 6} ${x} ${y + 6}Q${x - 6} ${y + 6} ${x - 8} ${y}z`, gold, 1.3),
  ),
  form('M-15 46C-14 38-5 36 0 32C5 36 14 38 15 46Q0 50-15 46z', gold, 1.4),
  shine('M-9 42Q-6 39-3 38', 1.8, 0.8),
].join('');

/** An arrow of light that runs round nearly a full circle, against the clock. Its tail is thin and it has no edge but a glow, so
 * that nobody takes it for a sign. */
function roundArrow(): string {
  // Gives a point on the arrow: `along` is 0 at the tail and 1 at the end of the shaft, `aside` is
  // the distance outwards from radius 30.5. As y grows downwards, the falling angle turns against
  // the clock; 5.2 radians are about 298 degrees.
  const on = (along: number, aside: number) => {
    const [angle, far] = [-0.1 - 5.2 * along, 30.5 + aside];
    return `${(far * Math.cos(angle)).toFixed(2)} ${(far * Math.sin(angle)).toFixed(2)}`;
  };
  // One edge of the shaft in 33 points. Half the width grows from 0.4 at the tail to 3.8 at the
  // head, and `sign` picks the outer or the inner edge.
  const side = (sign: number) => times(33, (step) => on(step / 32, sign * (0.4 + (3.4 * step) / 32)));
  // The barbs sit slightly back on the shaft, at 0.98. The tip at 1.13 comes to about -5.98
  // radians, which leaves some 0.4 before the circle would close on the tail.
  const head = [on(0.98, 10), on(1.13, 0.5), on(0.98, -10)];
  // Out along the outer edge, round the head and back along the inner one. Without `reverse` the
  // line would jump to the tail and cross itself.
  const arrow = `M${[...side(1), ...head, ...side(-1).reverse()].join('L')}z`;
  // Six strokes over one another, from 11 wide and faint to 2 wide and stronger, add up to a glow
  // that fades outwards.
  const glow = times(6, (step) => line(arrow, '#ff9d1e', 11 - step * 1.8, 0.13 + step * 0.03));
  const stars = spots('-41 -9, -22 -19, 7 -40, 22 -17, 40 12, -17 20').map(([x, y], i) =>
    at(x, y, sparkle(i % 2 ? 4 : 5.5)),
  );
  return [...glow, edged(arrow, '#ffd04a', '#ffd04a', 2), fill(arrow, '#fff3a6'), ...stars].join('');
}

const glint = picture(15, 13, at(7.5, 6.5, fill(star(6.4, 4, 0.18), '#ffffff'), fill(oval(0, 0, 1.5), '#ffffff')));

const flame = [
  form(
    'M32 6C36 40 58 66 58 106C58 142 48 164 32 164C16 164 6 142 6 106C6 66 28 40 32 6z',
    ['#fff6c4', '#ffc93e', '#ff8a2a', '#d95a14'],
    5,
  ),
  fill('M32 66C36 88 46 102 46 124C46 144 40 154 32 154C24 154 18 144 18 124C18 102 28 88 32 66z', '#fffbe0'),
].join('');

const tissueScale = 0.228;

/**
 * The shadow is drawn at (503, 449.5) and the ribbon at (501, 446), so it falls 2 to the right and
 * 3.5 below.
 */
export default {
  _372: picture(206, 249, asShown([placed.ribbon, { x: -242, y: -293, scale: 2.352 }], at(501, 446, ribbonOnTable))),
  // Its shadow on the cloth.
  Bitmap2: picture(271, 156, [
    asShown(
      [
        placed.ribbon,
        { x: -31.5, y: 33.9 },
        { x: 0, y: 0, scale: [2.843, 2.663], skew: [-121.5, 60.4], pivot: [135.5, 78] },
      ],
      at(503, 449.5, line(curls, '#0f4f66', 6.5, 0.6), line('M-44 14L-4-24', '#0f4f66', 4.5, 0.6)),
    ),
  ]),
  _391: anchored(213, 160, [106.7, 56.7], tissueScale, boxFront),
  _392___: anchored(207, 100, [103.3, 96.7], tissueScale, boxBack),
  Bitmap105: anchored(128, 36, [64, -38], 0.38, groundShadow(0, 17.5, 24, 5, 0.5, '#0f4f66')),
  _393___: centred(197, 243, 0.2166, tissue),
  _389: anchored(90, 190, [45, 101], 0.567, candlestick),
  _390__: picture(64, 170, flame),
  _451: centred(230, 227, 0.3915, roundArrow()),
  Bitmap262: glint,
  Bitmap263: glint,
} satisfies Pictures;
