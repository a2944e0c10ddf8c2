// The six juices of the magic globe: the glass in its layers, what floats in it, and each glass as it is carried.
import { juiceGlass } from '../../../src/library/art/globe-outlines.ts';
import { fill, form, line, oval, type Pictures, picture, type Tone } from '../../drawing.ts';
import { across, downwards, lit } from '../../paints.ts';
import { anchored, at, inside, numbered, spots, times } from '../../places.ts';
import { freshGreen } from '../../shapes/garden.ts';

const glassLine = '#4d93bd';

const mango: Tone = ['#fff0a0', '#ffcb3a', '#f5a01e', '#b96f0c'];
const orange: Tone = ['#ffd890', '#ff9d33', '#f2741a', '#b04c0c'];
const chocolate: Tone = ['#c99470', '#8a5236', '#613420', '#42210f'];
const strawberry: Tone = ['#ffc0d0', '#ff6f94', '#e23d6c', '#a01f48'];
const kiwi: Tone = ['#dcf5a0', '#9fd84a', '#6cb32c', '#3f7a18'];
const berries: Tone = ['#e3c0ff', '#a968e6', '#7a3cc0', '#50228a'];

// In points of the glass.

const wall = 'M-17.4-17L-14.8 51Q-14.2 58.5 0 58.5Q14.2 58.5 14.8 51L17.4-17';
/**
 * Its radii and height are those of the upper ends of `wall`, and the arcs in `back` and `front`
 * repeat them. Change one and the others must follow, or the rim comes away from the sides.
 */
const rim = oval(0, -17, 17.4, 3.7);

/**
 * What lies behind the juice. The wall is closed here to be filled, and the arc runs over the top
 * of the oval, which is the far half of the rim.
 */
const back = [
  fill(`${wall}z`, across(['#c4e8fa', 0.55], ['#ffffff', 0.25], ['#c4e8fa', 0.5])),
  fill(rim, '#e8f7ff', 0.45),
  line('M-17.4-17A17.4 3.7 0 0 1 17.4-17', glassLine, 1.7),
].join('');

/**
 * What lies before the juice. The wall stays open, since closing it would draw a straight line
 * across the mouth; the arc runs below, along the near half of the rim.
 */
const front = [
  line(wall, glassLine, 2),
  line('M-17.4-17A17.4 3.7 0 0 0 17.4-17', glassLine, 1.7),
  line('M-16.6-16.4A16.6 3.1 0 0 0 16.6-16.4', '#ffffff', 1.2, 0.9),
  line('M-12.5-9L-11 26', '#ffffff', 3.6, 0.8),
  line('M-10.7 32L-10.4 38', '#ffffff', 3.4, 0.75),
  line('M12.5-8L10.6 42', '#ffffff', 1.6, 0.55),
  fill('M-13.6 53Q0 58 13.6 53Q13 57.5 0 57.5Q-13 57.5-13.6 53z', '#ffffff', 0.6),
].join('');

/** Clear, with the juice in it; `thick` in pixels. */
const strawWith = ([, mid, dark]: Tone, width: number, height: number, thick: number) => {
  // Half of what is left over goes to each side: a straw 17 thick in a picture 24 wide starts at
  // 3.5, and one as thick as its picture starts at 0.
  const x = (width - thick) / 2;
  // The white goes down first and shows through as a thin gap on both sides: the juice covers the
  // thickness from 0.16 to 0.84, the dark walls only the outer tenths.
  return picture(width, height, [
    fill(`M${x} 0h${thick}v${height}h${-thick}z`, '#ffffff'),
    fill(`M${x + thick * 0.16} 0h${thick * 0.68}v${height}h${-thick * 0.68}z`, across(mid, mid, dark)),
    fill(
      `M${x} 0h${thick * 0.1}v${height}h${-thick * 0.1}zM${x + thick * 0.9} 0h${thick * 0.1}v${height}h${-thick * 0.1}z`,
      dark,
    ),
  ]);
};

const lyingStraw = (tone: Tone) => {
  const upright = strawWith(tone, 24, 429, 17);
  // The quarter turn to the left takes a point (x, y) of the upright straw to (y, -x), above the
  // picture. Moving it down by 24, the old width, brings it back in. The top end of the straw
  // comes to lie on the left.
  return picture(429, 24, at(0, 24, { turn: -90 }, upright.svg));
};

/** Bent over towards her lips, striped. */
const strawEnd = (stripe: string) => {
  // Three strokes share this path: a wide one for the outline, a white one, and the dashes that
  // make the stripes. The short white piece at the end hides the first dash, so that the stripes
  // do not begin right at the foot, where the straight tube of a full glass joins on.
  const way = 'M0-28V-45Q0-51.5 5.5-52.5L11-53.5';
  return [
    line(way, '#7a5aa8', 4.8),
    line(way, '#ffffff', 3.2),
    `<path d="${way}" stroke="${stripe}" stroke-width="3.2" stroke-linecap="butt" stroke-dasharray="2.2 3"/>`,
    `<path d="M0-28V-30" stroke="#ffffff" stroke-width="3.2" stroke-linecap="butt"/>`,
  ].join('');
};

const body = ([light, mid, dark]: Tone) =>
  picture(102, 193, [
    fill('M0 0H102V193H0z', downwards(mid, mid, dark)),
    fill('M0 0H102V193H0z', across([light, 0.55], [light, 0.15], [dark, 0.25])),
    ...spots('22 40 5, 70 64 4, 46 104 5.5, 80 130 4, 26 150 4').map(([x, y, size]) =>
      fill(oval(x, y, size), light, 0.5),
    ),
  ]);

/**
 * The fill ends 1 pixel inside the picture. The line is 3 wide and runs 2.5 inside, so its outer
 * side falls exactly on the edge of the fill and nothing is cut off.
 */
const surface = ([light, mid, , edge]: Tone, width: number, height: number) =>
  picture(width, height, [
    fill(oval(width / 2, height / 2, width / 2 - 1, height / 2 - 1), lit('#ffffff', light, mid)),
    line(oval(width / 2, height / 2, width / 2 - 2.5, height / 2 - 2.5), edge, 3, 0.35),
  ]);

/** Half a slice, `radius` wide from its middle, cut side down. */
const orangeSlice = (radius: number) => {
  const half = (reach: number) => `M${-reach} 0A${reach} ${reach} 0 0 1 ${reach} 0z`;
  const part = (i: number) => {
    // Five parts share the half circle, 36 degrees each, counted from the left over the top. A
    // part uses only 0.12 to 0.88 of its share: the first goes from about 4.3 to 31.7 degrees, and
    // between neighbours some 8.6 degrees of pith stay visible.
    const [from, to] = [((i + 0.12) * Math.PI) / 5, ((i + 0.88) * Math.PI) / 5];
    const spot = (angle: number, far: number) =>
      `${(-Math.cos(angle) * far * radius).toFixed(2)} ${(-Math.sin(angle) * far * radius).toFixed(2)}`;
    return `M${spot((from + to) / 2, 0.14)}L${spot(from, 0.76)}Q${spot((from + to) / 2, 0.88)} ${spot(to, 0.76)}z`;
  };
  return [
    form(half(radius), orange, radius * 0.1),
    fill(half(radius * 0.87), '#fff3cf'),
    ...[0, 1, 2, 3, 4].map((i) => fill(part(i), lit('#ffd27a', '#ff9d33'))),
  ].join('');
};

const kiwiSlice = (radius: number) =>
  [
    form(oval(0, 0, radius), ['#c9e88a', '#8cc63f', '#5f9a2a', '#6b4a22'], radius * 0.13),
    fill(oval(0, 0, radius * 0.34, radius * 0.3), '#fbffe0'),
    ...times(12, (i) =>
      at(0, 0, { turn: i * 30 }, fill(oval(0, -radius * 0.52, radius * 0.06, radius * 0.11), '#3a2a1a')),
    ),
  ].join('');

/** Cut lengthwise, its tip on the right; 176 wide. */
const strawberrySlice = (size: number) =>
  at(0, 0, { scale: size }, [
    form(
      'M-58-38C-20-48 30-38 62-20C78-10 87-4 87 1C87 7 78 12 62 22C30 40-20 48-58 38C-78 22-78-22-58-38z',
      strawberry,
      6,
    ),
    fill('M-52-22C-20-30 24-20 54 0C24 22-20 30-52 22C-62 10-62-10-52-22z', '#ffe3ea'),
    fill('M-46-8C-24-14 10-8 30 0C10 8-24 14-46 8C-50 3-50-3-46-8z', strawberry[1], 0.6),
    ...spots('-18 -34, 20 -29, 52 -15, -18 34, 20 30, 52 16').map(([x, y]) => fill(oval(x, y, 5, 3.5), '#fff0b0')),
    form(
      'M-62-30C-74-40-86-38-88-30C-82-28-80-24-80-18C-88-14-91-6-90 2C-82 2-78 6-78 14C-84 20-86 28-82 34C-74 34-66 30-62 26C-70 10-70-12-62-30z',
      freshGreen,
      4.5,
    ),
  ]);

/**
 * The order is that of the glass numbers, which count from 1, so `fullGlass` looks up `number -
 * 1`. A juice without a `slice` gets an empty string there, which adds nothing to the picture.
 */
const shares = [
  { tone: mango, stripe: '#ff9d33' },
  {
    tone: orange,
    stripe: '#ff9d33',
    slice: at(juiceGlass.slice.x, juiceGlass.slice.y, { turn: 37.5 }, orangeSlice(9.5)),
  },
  { tone: chocolate, stripe: '#b06a44' },
  { tone: strawberry, stripe: '#ff6f94', slice: at(0, 2, strawberrySlice(0.12)) },
  { tone: kiwi, stripe: '#8cc63f', slice: at(juiceGlass.slice.x, juiceGlass.slice.y, kiwiSlice(8.6)) },
  { tone: berries, stripe: '#8cc63f' },
] as const;

/** A whole full glass. */
function fullGlass(number: number): string {
  const { tone, stripe, ...more } = shares[number - 1]!;
  const [light, mid, dark] = tone;
  const slice = 'slice' in more ? more.slice : '';
  // Later pieces cover earlier ones. A slice on the rim goes behind the whole glass, but the
  // strawberry of glass 4 floats, so it waits until the surface is there. The juice is a plain
  // rectangle 40 wide and needs the clipping to take the form of the glass.
  return [
    slice && number !== 4 ? slice : '',
    back,
    inside(juiceGlass.inside, [
      fill('M-20-1H20V60H-20z', downwards(mid, mid, dark)),
      fill('M-20-1H20V60H-20z', across([light, 0.55], [light, 0.15], [dark, 0.25])),
    ]),
    fill(oval(0, -1, 14.7, 3.4), lit('#ffffff', light, mid)),
    number === 4 ? slice : '',
    strawEnd(stripe),
    fill('M-1.6-30H1.6V-1H-1.6z', '#ffffff'),
    fill('M-1-30H1V-1H-1z', mid),
    front,
  ].join('');
}

/**
 * The slight shrinking makes room for the foot: with its outline the glass reaches down to 59.5,
 * and the picture ends about 58.6 below the origin. Times 0.98 it ends at 58.3.
 */
const carried = (number: number) => anchored(64, 174, [35, 86.6], 0.67, at(0, 0, { scale: 0.98 }, fullGlass(number)));

/**
 * The anchor is given in points and divided by the scale. It lies 195 pixels down in a picture
 * only 104 high: what is seen runs from about y -58.5 to -27.3, just the bent end of the straw.
 */
const end = (stripe: string) => anchored(64, 104, [5.1 / 0.3, 58.5 / 0.3], 0.3, strawEnd(stripe));

/**
 * `Bitmap82` and `_351` have different scales but the same origin, 18.6 points from the left and
 * 21.6 from the top, and both are 81 points high. So back and front fit together with the juice
 * between them; change their anchors only as a pair.
 */
export default {
  Bitmap82: anchored(75, 162, [18.6 / 0.5, 21.6 / 0.5], 0.5, back),
  _351: anchored(124, 270, [62, 72], 0.3, front),

  _347: body(mango),
  _353: body(orange),
  _357: body(chocolate),
  _395___: body(strawberry),
  _365: body(kiwi),
  _367: body(berries),
  _348: surface(mango, 154, 40),
  _352: surface(orange, 154, 40),
  _356: surface(chocolate, 102, 25),
  _360: surface(strawberry, 102, 24),
  _363: surface(kiwi, 102, 24),
  _366: surface(berries, 102, 24),

  _350: lyingStraw(['#ffe080', '#ffb436', '#f08a1c', '#b0600c']),
  Bitmap83: strawWith(chocolate, 12, 118, 12),
  Bitmap84: strawWith(strawberry, 13, 115, 12.5),
  Bitmap85: strawWith(['#dff0b0', '#a8d070', '#7aa844', '#4d7a24'], 13, 118, 12.5),
  _349: end('#ff9d33'),
  _355: end('#b06a44'),
  _358: end('#ff6f94'),
  _362: end('#8cc63f'),

  _354: picture(121, 49, at(60.5, 46, { scale: [1, 0.78] }, orangeSlice(57))),
  _359: picture(184, 97, at(92, 48.5, strawberrySlice(1))),
  _361: picture(84, 84, at(42, 42, kiwiSlice(38))),

  ...numbered('Bitmap251', [1, 2, 3, 4, 5, 6], carried),
} satisfies Pictures;
