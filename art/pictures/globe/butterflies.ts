// Ten butterflies, each with its wings spread and drawn together, and the glass jar in which they come.
import { radians } from '../../../src/kit/matrix.ts';
import { fill, form, line, oval, type Pictures, type Point, picture, shine, type Tone } from '../../drawing.ts';
import { lit } from '../../paints.ts';
import { gold } from '../../palette.ts';
import { anchored, at, both, inside, spots } from '../../places.ts';
import { heart, star } from '../../shapes/nature.ts';

/**
 * Both wing paths describe the right side only; `both` supplies the left. They begin at x = 1,
 * under the body, which is 3 wide to each side and hides the seam.
 */
const upper = 'M1-3C3-19 13-29 23-27C31-25 29-9 19-3C12 1 5 2 1 2z';
const lower = 'M1 0C9-1 21 0 23 8C24 16 16 19 14 25C11 25 9 20 7 17C3 12 2 6 1 4z';

/**
 * The edge is missing here because the two pairs of wings share one; `look` adds it as the fourth
 * colour of each.
 */
type Colours = readonly [light: string, mid: string, dark: string];

/** `second` colours the lower pair of wings; the mark stands on all four. */
const look = (first: Colours, second: Colours, edge: string, mark: (size: number) => string) => ({
  wings: [...first, edge] as const,
  second: [...second, edge] as const,
  mark,
});

/**
 * A mark gives back a bare path about (0, 0) for the size asked, so that the wing can choose its
 * colour and place. At size 11 the dot has a radius of about 5.
 */
const dot = (size: number) => oval(0, 0, size * 0.46);
const shining = (size: number) => star(size * 0.6);
const spark = (size: number) => star(size * 0.62, 4, 0.4);
/**
 * `pictures` and `inJar` refer to these by their place in the list, counted from 0. A new look
 * belongs at the end; put in between, it would recolour the butterflies after it.
 */
const looks = [
  look(['#ffd9ec', '#ff8fc4', '#ec4f9c'], ['#fff3b8', '#ffd24a', '#f2a02e'], '#a82a6c', heart),
  look(['#d6f4ff', '#6ec8fa', '#2f8fe0'], ['#ffffff', '#c9ecff', '#86c9f4'], '#1d5a9c', dot),
  look(['#fff7c0', '#ffd23e', '#f5942a'], ['#ffd9b0', '#ff9a4a', '#e8622a'], '#a8560f', dot),
  look(['#ecd9ff', '#b98af2', '#7f4fd0'], ['#ffd3ee', '#ff8fd0', '#e050a8'], '#50289a', shining),
  look(['#dcffd0', '#86e07a', '#3fae5c'], ['#fffbc8', '#f2e25a', '#c9b42e'], '#1f6f3a', dot),
  look(['#ffd0c4', '#ff6f6a', '#d93a50'], ['#ffe6a8', '#ffb84a', '#ee8a2a'], '#8f2034', heart),
  look(['#ccfff4', '#4fd9c8', '#1f9c9c'], ['#fff3a8', '#ffd23e', '#e89b1c'], '#0f6270', shining),
  look(['#ffffff', '#f0e4ff', '#c8aef0'], ['#ffe3f2', '#ffb4dc', '#f07fc0'], '#7a56b8', dot),
  look(['#ffe0b0', '#ffa04a', '#f0642e'], ['#ffd0e2', '#ff86b8', '#e04f92'], '#9c3612', heart),
  look(['#b9c8ff', '#6a82ee', '#3a4cc0'], ['#d4f6ff', '#7fdcf4', '#36a8d4'], '#1f2a80', spark),
];

/** Its body at (0, 0), its head above. `open` is how far its wings are spread. */
function butterfly({ wings, second, mark }: (typeof looks)[number], open: number): string {
  const pale: Tone = ['#ffffff', '#ffffff', wings[0], wings[3]];
  // The upper wing comes after the lower one and its mark, so it lies on top where they overlap.
  // The lower mark takes the light colour of the upper wing, which ties the two pairs together.
  const half = [
    form(lower, second, 1.7),
    at(14, 9, fill(mark(7), pale[2], 0.95)),
    form(upper, wings, 1.7),
    at(18, -16, fill(mark(11), '#ffffff', 0.95)),
    shine('M12-22Q17-26 22-25', 1.6, 0.7),
  ];
  // Only the wings are squeezed; feelers and body keep their size and are drawn over them. With
  // `open` at 0.68, the upper mark moves from (18, -16) to about (12.2, -14.4).
  return [
    at(0, 0, { scale: [open, open === 1 ? 1 : 0.9] }, both(...half)),
    both(line('M1-9C2-17 5-20 9-20.5', wings[3], 1.4), fill(oval(9.4, -20.5, 1.5), wings[3])),
    form(
      'M0-10C3-10 3.4-6 3 0C3 8 1.5 14 0 16C-1.5 14-3 8-3 0C-3.4-6-3-10 0-10z',
      ['#a8707c', '#74485c', '#4a2c40', '#3a1f32'],
      1.1,
    ),
    line('M-2 2H2M-1.8 6H1.8', '#ffd9a8', 1.2, 0.7),
  ].join('');
}

/** Look, picture, its size, and where the wing beat shows its corner. */
const pictures: readonly (readonly [
  look: number,
  open: boolean,
  id: string,
  size: Point,
  corner: Point,
  scale: number,
  turn?: number,
])[] = [
  [0, true, '_672', [190, 177], [-30, -27], 0.3],
  [0, false, '_673', [132, 149], [-21, -26], 0.3],
  [1, true, '_674', [222, 212], [-27.1, -37.5], 0.297, 12],
  [1, false, '_675', [160, 173], [-20.3, -33.6], 0.299, 11.2],
  [2, true, '_670', [190, 177], [-28.9, -25.6], 0.29, 0.7],
  [2, false, '_671', [132, 149], [-21, -26], 0.294],
  [3, true, '_678', [153, 151], [-9.1, -52.9], 0.5, 37],
  [3, false, '_679', [116, 117], [-8, -43.6], 0.505, 35],
  [4, true, '_680', [140, 131], [-19.7, -46.2], 0.506, 23],
  [4, false, '_681', [103, 104], [-18, -35.7], 0.5, 18.4],
  [5, true, 'fhsdjfjsd', [280, 261], [-29, -27], 0.207],
  [5, false, 'fsd', [200, 220], [-21, -27], 0.205],
  [6, true, 'jifiasdf', [274, 260], [-29, -28], 0.212],
  [6, false, 'strwt', [200, 224], [-21, -28], 0.208],
  [7, true, 'fsdf', [338, 333], [-22.5, -44.5], 0.207, 18.9],
  [7, false, 'gyruy', [255, 278], [-17.1, -39.8], 0.209, 18.5],
  [8, true, 'fede', [217, 213], [-3.1, -54.3], 0.358, 42.2],
  [8, false, 'ggr', [164, 173], [-3.4, -47.4], 0.368, 40.2],
  [9, true, 'fdsfdsfjuy', [216, 213], [-14.3, -52.3], 0.355, 30.3],
  [9, false, 'feer', [262, 274], [-10.1, -44.9], 0.221, 31.4],
];

/**
 * Each entry becomes one picture under its id, so the ids must differ: a repeated one would
 * replace the earlier picture.
 */
const flight = Object.fromEntries(
  pictures.map(([look, open, id, [width, height], [x, y], scale, turn = 0]) => {
    const angle = radians(turn);
    // This undoes the placing by the wing beat, which turns and scales the picture about its
    // corner: it finds the pixel that lands on the beat's own (0, 0). Without a turn, a corner at
    // (-30, -27) and a scale of 0.3 give (100, 90). With the corner at (-9.1, -52.9), a scale of
    // 0.5 and a turn of 37, it is about (78.2, 73.5).
    const middle: Point = [
      -(x * Math.cos(angle) + y * Math.sin(angle)) / scale,
      (x * Math.sin(angle) - y * Math.cos(angle)) / scale,
    ];
    // The drawing is turned the opposite way, so that it stands upright once the wing beat has
    // turned its picture. The folded one is smaller as a whole, too: its wings reach sideways
    // 0.765 × 0.68, about 0.52, against 0.925 for the open one.
    return [
      id,
      anchored(width, height, middle, scale, [
        at(0, open ? 0.8 : 0, { turn: -turn, scale: open ? 0.925 : 0.765 }, butterfly(looks[look]!, open ? 1 : 0.68)),
      ]),
    ];
  }),
);

// The jar, about its own place; its neck lies under the lid at (11, -62), the foot of its stand at 128.

const belly =
  'M-13-60C-13-52-15-48-23-44C-50-33-60-10-60 14C-60 46-40 72-10 80H32C62 72 82 46 82 14C82-10 72-33 45-44C37-48 35-52 35-60z';

/**
 * The order goes from back to front: stand, half-clear glass, grass held inside the glass, and
 * only then the outline, which covers the cut edge of the grass. The ribbon is one path drawn
 * twice, 11 wide and then 7, which leaves a dark rim of 2 on each side.
 */
const jar = [
  form('M-30 126C-28 104-10 98-8 84H30C32 98 50 104 52 126Q11 136-30 126z', gold, 3.6),
  shine('M-18 118Q-12 106 0 100', 4, 0.8),
  form('M-26 74C-36 78-36 90-26 92Q11 100 48 92C58 90 58 78 48 74z', ['#ffd3e8', '#ff86bd', '#ea4d95', '#a8296a'], 3.4),
  fill(belly, lit(['#ffffff', 0.55], ['#dff6ff', 0.26], ['#8fd4ee', 0.55])),
  inside(belly, [
    fill('M-64 58Q11 72 86 58V86H-64z', '#8edc6a', 0.8),
    fill('M-64 67Q11 80 86 67V86H-64z', '#57b55a', 0.75),
  ]),
  line(belly, '#4a9cc0', 4.4),
  line('M-48 14C-47-6-38-22-22-30', '#ffffff', 7.5, 0.95),
  line('M-48 27Q-47 34-44 40', '#ffffff', 6.5, 0.9),
  line('M69 22C66 40 56 54 42 61', '#ffffff', 4.2, 0.7),
  // A ribbon about its neck
  line('M-16-47Q11-38 38-47', '#a8296a', 11),
  line('M-16-47Q11-38 38-47', '#ff86bd', 7),
].join('');

/**
 * The lid has a (0, 0) of its own, because it is also a picture by itself. Whoever puts it on the
 * jar must move it to the neck.
 */
const lid = [
  form('M-21 2C-21-10-14-14 0-14C14-14 21-10 21 2V10Q0 17-21 10z', ['#ffe9f4', '#ff9ccb', '#e85a9f', '#a8296a'], 2.6),
  line('M-20 3Q0 10 20 3', '#ffffff', 2.4, 0.8),
  form(oval(0, -14, 5, 4.2), gold, 2),
  shine('M-14-4Q-13-8-8-9.5', 2.6, 0.8),
].join('');

/**
 * Commas part the butterflies and spaces their numbers: the first is look 5 at (46, 6), scaled by
 * 0.74 and turned by 24, in the points of the jar. Later ones lie over earlier ones.
 */
const inJar: readonly (readonly [look: number, x: number, y: number, scale: number, turn: number])[] = spots(
  '5 46 6 0.74 24, 4 -24 2 0.74 -26, 3 12 -20 0.72 8, 0 12 38 0.86 -10',
);

/**
 * `anchored` wants pixels, hence 103 and 78 points are divided by 0.67. In `thrty` the butterflies
 * follow the jar and so lie over its glass, and the lid comes last. At 1.33 the foot of the stand
 * reaches 112 + 128 × 1.33, about 282 of 295, and the knob ends about 3 below the upper edge; a
 * larger scale would cut the lid off.
 */
export default {
  ...flight,
  Bitmap258: anchored(314, 314, [103 / 0.67, 78 / 0.67], 0.67, jar),
  Bitmap257: anchored(74, 58, [37, 31], 0.67, lid),
  thrty: picture(363, 295, [
    at(167, 112, { scale: 1.33 }, [
      jar,
      ...inJar.map(([look, x, y, scale, turn]) => at(x, y, { scale, turn }, butterfly(looks[look]!, 1))),
      at(11, -62, { scale: 1.1 }, lid),
    ]),
  ]),
} satisfies Pictures;
