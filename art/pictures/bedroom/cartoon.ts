// The cartoon on Tivvy's television: monkey, elephant and duck in front of a meadow. On the screen a whole animal is no
// larger than a thumbnail, so everything is bold: few shapes, thick outlines, plain colours.
import { edged, fill, form, line, oval, type Pictures, picture, shine, type Tone } from '../../drawing.ts';
import { around, downwards } from '../../paints.ts';
import { at, spots } from '../../places.ts';
import { blossom, box, groundShadow } from '../../shapes/room.ts';

/**
 * Width of the thick outlines. Smaller parts such as bow, bill and mouth take 5 to 7 instead, so
 * that the line does not swallow them.
 */
const ink = 8;
/**
 * Tones run from light to dark with the outline last. Single entries are picked by number further
 * down: [1] for eyelids, [2] for the inside of the monkey's ears, [3] for creases, so their order
 * matters.
 */
const fur: Tone = ['#d99a62', '#b0703c', '#8a4e24', '#5c3014'];
const muzzle: Tone = ['#fff0d8', '#ffdcb4', '#f5c08c', '#a8683a'];
const jacket: Tone = ['#ff9a8c', '#f0524e', '#cc2f3c', '#8f1f2e'];
const trousers: Tone = ['#9fdcff', '#4aa8ec', '#2878c4', '#1c4f8c'];
const hide: Tone = ['#d6e2ff', '#a4b8ee', '#7a90d4', '#4a5c9e'];
const frock: Tone = ['#fff3a6', '#ffd24a', '#f29a2e', '#a8621a'];
const feathers: Tone = ['#ffffff', '#fff6dc', '#f7dca0', '#b98a3c'];
const bill: Tone = ['#ffd08a', '#ff9c36', '#e8701a', '#a3460c'];
const felt: Tone = ['#e3b8ff', '#a866dc', '#7a3cb4', '#4a2280'];
const dark = '#3a1c10';

/** Two eyes beside each other: open, half shut or shut, filling a picture of the given size. */
function eyes(width: number, height: number, state: 'open' | 'half' | 'shut', lid: Tone, lashes = false): string {
  // All measures are shares of the picture, so one drawing serves every animal. At 128 × 53 the
  // middle is 26.5, and an eye reaches about 26.9 sideways and 23.3 up and down.
  const [middle, reach, tall] = [height / 2, width * 0.21, height * 0.44];
  const eye = (x: number) => {
    // A shut eye is a single sagging curve. It dips half as far as its control point, 0.65 of
    // `tall`: at a height of 114 its lowest point is near y 90.
    if (state === 'shut')
      return line(`M${x - reach} ${middle}Q${x} ${middle + tall * 1.3} ${x + reach} ${middle}`, dark, height * 0.16);
    // The outline grows with the height, 4.2 at 53 and 10.3 at 129. Half of it lies outside the
    // ball, which still leaves 0.02 of the height free above and below.
    const ball = edged(oval(x, middle, reach, tall), '#ffffff', dark, height * 0.08);
    const pupil = fill(oval(x, middle + tall * 0.1, reach * 0.5, tall * 0.66), dark);
    // The glint lies wholly in the upper half of the eye, just where a lid would come down.
    const light = fill(oval(x - reach * 0.16, middle - tall * 0.2, reach * 0.17, tall * 0.2), '#ffffff');
    // Half an oval with the same two radii as the ball, closed by a straight line through the
    // middle, so it hides exactly the upper half. Change the radii of one and the lid no longer
    // fits.
    const cover = edged(
      `M${x - reach} ${middle}A${reach} ${tall} 0 0 1 ${x + reach} ${middle}z`,
      lid[1],
      dark,
      height * 0.08,
    );
    // The lid takes the place of the glint; with both, a white spot would shine on the eyelid.
    // Either must come after the pupil to be seen.
    return ball + pupil + (state === 'half' ? cover : light);
  };
  // One stroke at each outer corner, rising outwards. The ends stop 3 from the picture's edge
  // because the line is 5 wide, and half of that still has to fit.
  const lash = lashes
    ? line(
        `M${width * 0.06} ${height * 0.36}L3 ${height * 0.12}M${width * 0.94} ${height * 0.36}L${width - 3} ${height * 0.12}`,
        dark,
        5,
      )
    : '';
  // The centres at 0.27 and 0.73 mirror each other and leave 0.04 of the width between the eyes.
  // The eyes themselves are not mirrored, so both glints lie on the left, as from one light.
  return eye(width * 0.27) + eye(width * 0.73) + lash;
}

/**
 * Each part is a picture with its own corner at (0, 0). In _115 the ears come first, so the head
 * covers their inner sides. _120 is mirrored and then moved right by its full width of 67, which
 * brings it back into the picture. The arm is a function declaration further down and can be
 * called here already; an arrow function in a constant could not.
 */
const monkey: Pictures = {
  _115: picture(209, 153, [
    ...[28, 181].map((x) => form(oval(x, 78, 23, 27), fur, ink) + fill(oval(x, 78, 12, 15), muzzle[2])),
    form(oval(104.5, 77, 74, 71), fur, ink),
    form('M104 48C84 22 46 36 48 74C34 98 54 138 104 138C154 138 174 98 160 74C162 36 124 22 104 48z', muzzle, 6),
    fill(oval(64, 100, 13, 9), '#ff9a97', 0.7),
    fill(oval(144, 100, 13, 9), '#ff9a97', 0.7),
    fill(oval(104, 86, 9, 6), dark),
  ]),
  _114: picture(181, 218, [
    form(
      'M90 54C70 34 36 46 30 82C27 104 24 112 14 118C4 74 22 30 70 20C64 12 70 5 78 8C84 2 94 3 96 10C104 3 114 8 110 20C158 30 177 74 167 118C157 112 154 104 151 82C145 46 111 34 90 54z',
      fur,
      ink,
    ),
    shine('M46 48C54 38 64 33 74 32', 9, 0.4),
  ]),
  Bitmap39: picture(128, 53, eyes(128, 53, 'open', muzzle, true)),
  _116: picture(137, 61, [
    form('M12 10C50 24 88 24 125 10C122 42 98 56 68 56C38 56 15 42 12 10z', ['#c23a55', '#a82c48', '#8e2740', dark], 7),
    fill(oval(68, 47, 26, 9), '#ff9fac'),
  ]),
  _119: picture(43, 80, form(box(6, 4, 31, 72, 14), fur, ink)),
  _117: picture(115, 207, [
    form(
      'M30 8C44 2 72 2 86 8C104 20 112 60 110 110C110 160 104 200 58 202C12 200 6 160 5 110C4 60 12 20 30 8z',
      jacket,
      ink,
    ),
    form('M44 5C40 70 40 140 50 200H66C76 140 76 70 72 5z', ['#fffbe0', '#ffe48a', '#f3c04f', '#b9822a'], 5),
    ...[46, 92, 138].map((y) => fill(oval(58, y, 7), '#f0524e')),
  ]),
  _122: picture(149, 99, [
    form('M14 6H135C146 30 147 66 142 92H84L75 62L66 92H8C3 66 4 30 14 6z', trousers, ink),
    line('M14 20H136', '#ffd23e', 9),
  ]),
  _123: picture(103, 156, [
    form('M20 6H64C68 40 68 80 66 112H22C18 80 16 40 20 6z', fur, ink),
    form('M16 116C16 100 40 98 60 104C84 108 98 122 97 138C96 150 84 151 60 151H26C10 151 10 134 16 116z', muzzle, ink),
  ]),
  _118: picture(51, 75, form('M12 8C24 2 40 4 44 16C48 36 46 56 42 70H10C5 50 4 24 12 8z', jacket, ink)),
  _121: picture(84, 160, hangingArm(84)),
  _120: picture(67, 160, at(67, 0, { scale: [-1, 1] }, hangingArm(67))),
  _124: picture(130, 154, [
    form('M8 132C30 122 50 96 62 60L94 70C88 112 58 146 22 150C8 151 2 140 8 132z', fur, ink),
    form(
      'M56 62C44 46 44 32 54 30C62 28 66 34 68 40C66 22 70 8 80 8C90 8 90 24 90 38C96 24 104 14 112 19C120 25 112 40 106 50C104 66 96 78 80 78C68 78 62 72 56 62z',
      muzzle,
      ink,
    ),
  ]),
  _125: picture(74, 62, form('M8 18C22 4 52 4 68 16C72 30 68 48 60 56C42 60 20 58 8 50C3 40 3 26 8 18z', jacket, ink)),
};

/** Forearm and palm, hanging down. */
function hangingArm(width: number): string {
  // The 12 kept back make room for the palm, which bulges past `w`, and for half its outline: at a
  // width of 84, `w` is 72 and the hand's side runs through x 76.
  const w = width - 12;
  // Only the sideways measures follow the width; the heights are fixed for pictures 160 high. The
  // palm comes second and covers the end of the forearm around y 106.
  return [
    form(
      `M${w * 0.2} 8C${w * 0.4} 2 ${w * 0.7} 3 ${w * 0.82} 12C${w * 0.94} 50 ${w * 0.98} 80 ${w} 108H${w * 0.4}C${w * 0.26} 80 ${w * 0.14} 40 ${w * 0.2} 8z`,
      fur,
      ink,
    ),
    form(
      `M${w * 0.36} 106C${w * 0.2} 112 ${w * 0.2} 136 ${w * 0.4} 148C${w * 0.6} 158 ${w * 0.95} 156 ${w + 4} 138C${w + 8} 122 ${w + 2} 106 ${w * 0.9} 102C${w * 0.7} 98 ${w * 0.5} 100 ${w * 0.36} 106z`,
      muzzle,
      ink,
    ),
  ].join('');
}

/**
 * The parts are not drawn to one scale: the head is 132 wide, its eyes about 250. The three states
 * of the eyes also differ in size, by up to 10 across and 15 in height, and the drawing adapts to
 * each.
 */
const elephant: Pictures = {
  _100: picture(132, 146, [
    form(oval(66, 73, 60, 67), hide, ink),
    fill(oval(30, 96, 13, 10), '#ff9fc6', 0.75),
    fill(oval(102, 96, 13, 10), '#ff9fc6', 0.75),
  ]),
  _101: picture(143, 64, [
    form(
      'M14 56C4 30 28 18 44 26C46 6 78 2 84 20C100 8 134 18 130 44C128 58 118 60 108 52C92 60 76 58 68 50C52 62 28 62 14 56z',
      ['#ff9cc8', '#f0609c', '#c93a7c', '#8f2458'],
      ink,
    ),
  ]),
  _102: picture(90, 126, [
    form('M80 22C62 2 22 4 10 36C0 70 16 116 46 120C70 122 84 98 84 70z', hide, ink),
    fill('M68 36C54 24 34 28 27 48C22 72 32 98 48 102C62 102 70 84 70 66z', '#ffb9d8', 0.9),
  ]),
  _103: picture(62, 110, [
    form('M8 22C22 2 50 6 56 36C60 66 50 100 32 104C16 106 6 86 6 62z', hide, ink),
    fill('M18 34C28 24 42 30 44 46C46 64 38 84 30 86C20 86 16 70 16 58z', '#ffb9d8', 0.9),
  ]),
  _99: picture(101, 137, [
    form(
      'M18 12C34 2 58 4 66 20C72 54 60 78 62 96C64 108 76 106 80 94C84 82 98 86 96 100C94 124 76 134 56 130C30 126 26 100 24 78C22 54 10 34 18 12z',
      hide,
      ink,
    ),
    line('M34 50H56M32 70H54M36 92H56', hide[3], 5, 0.5),
  ]),
  _104: picture(255, 129, eyes(255, 129, 'open', hide, true)),
  _105: picture(253, 119, eyes(253, 119, 'half', hide, true)),
  _106: picture(245, 114, eyes(245, 114, 'shut', hide, true)),
  _94: picture(156, 151, [
    form(
      'M48 8C60 22 96 22 108 8C134 16 146 40 142 70C138 104 138 126 146 144H10C18 126 18 104 14 70C10 40 22 16 48 8z',
      frock,
      ink,
    ),
    form(
      'M40 14C54 38 102 38 116 14C122 24 122 36 116 44C100 58 56 58 40 44C34 36 34 24 40 14z',
      ['#ffffff', '#fff0f6', '#ffd0e4', '#c9447f'],
      5,
    ),
  ]),
  _93: picture(195, 120, [
    form(
      'M40 8H155C172 36 186 66 189 98C174 114 160 112 146 102C130 116 114 116 98 104C82 116 66 116 50 102C36 112 20 114 6 98C9 66 23 36 40 8z',
      frock,
      ink,
    ),
    ...[46, 98, 150].map((x) => blossom(x, 72, 14, '#ff6ca8', '#ffffff')),
  ]),
  _95: picture(113, 102, [
    form('M10 24C22 4 44 6 56 22C74 42 98 54 106 74C110 92 92 100 76 94C46 88 16 66 8 44C6 36 6 30 10 24z', hide, ink),
  ]),
  _96: picture(127, 95, [
    form(
      'M118 20C106 4 84 6 70 20C50 38 24 46 10 64C2 80 18 92 36 88C70 84 106 64 120 42C124 34 122 26 118 20z',
      hide,
      ink,
    ),
  ]),
  _97: picture(88, 115, elephantLeg(88)),
  _98: picture(105, 115, elephantLeg(105)),
  Bitmap35: picture(267, 88, groundShadow(133, 44, 132, 42, 0.5)),
};

/**
 * A leg for a picture 115 high. Its sides keep fixed distances from the left and right edges, 16
 * at the top and 5 at the foot, so a wider leg gets broader without a thicker rim. The two sides
 * are written out separately and have to be changed alike.
 */
function elephantLeg(width: number): string {
  // Three toenails about the middle, sized by the width: at 88 they lie at about 23, 44 and 65,
  // each 16 wide, with 5 between them.
  const toes = [0.26, 0.5, 0.74].map((share) => fill(oval(width * share, 102, width * 0.09, 7), '#ffffff'));
  // The toes are added after the leg, since its hide would otherwise cover them.
  return (
    form(
      `M16 8H${width - 16}C${width - 12} 40 ${width - 12} 66 ${width - 5} 96C${width - 6} 110 ${width - 20} 111 ${width / 2} 111C20 111 6 110 5 96C12 66 12 40 16 8z`,
      hide,
      ink,
    ) + toes.join('')
  );
}

/**
 * In _107 the feet come first, then body, then head, so that each covers the upper end or edge of
 * the one before. The hat's brim likewise hides the lower edge of the crown, and the band goes
 * over both. The duck's eyes leave out the last argument and so have no lashes.
 */
const duck: Pictures = {
  _107: picture(168, 297, [
    form('M46 250L40 276C22 278 16 292 30 292H74C80 284 72 276 64 274L68 248z', bill, ink),
    form('M98 248L102 274C90 276 84 286 92 292H136C148 290 144 278 126 276L122 248z', bill, ink),
    form(
      'M84 118C128 118 160 150 162 190C164 232 130 262 84 262C38 262 6 232 6 196C6 186 12 180 20 184C16 150 44 118 84 118z',
      feathers,
      ink,
    ),
    form(oval(84, 74, 66, 68), feathers, ink),
    fill(oval(44, 98, 13, 9), '#ff9a97', 0.7),
    fill(oval(124, 98, 13, 9), '#ff9a97', 0.7),
  ]),
  _108: picture(234, 88, [
    form('M58 60C58 24 84 6 117 6C150 6 176 24 176 60z', felt, ink),
    form('M18 56C60 46 174 46 216 56C234 62 232 78 212 80C160 86 74 86 22 80C2 78 0 62 18 56z', felt, ink),
    line('M62 50C96 44 138 44 172 50', '#ffd23e', 11),
  ]),
  _109: picture(115, 39, [
    form('M8 16C24 10 40 2 57 3C74 2 91 10 107 16C112 22 104 30 92 32C70 38 44 38 23 32C11 30 3 22 8 16z', bill, 6),
    line('M14 19C44 26 70 26 101 19', bill[3], 5),
  ]),
  Bitmap36_1: picture(116, 43, eyes(116, 43, 'open', feathers)),
  Bitmap37: picture(115, 29, eyes(115, 29, 'half', feathers)),
  Bitmap38: picture(111, 40, eyes(111, 40, 'shut', feathers)),
  _111: picture(123, 111, [
    form(
      'M14 22C30 4 62 4 82 22C104 42 120 74 114 92C104 92 100 88 96 84C98 98 90 104 80 100C78 94 74 90 70 88C66 100 54 104 46 96C20 82 4 46 14 22z',
      feathers,
      ink,
    ),
  ]),
  _113: picture(128, 147, [
    form(
      'M16 130C2 104 14 70 42 48C62 30 88 12 112 8C122 12 120 26 112 36C124 36 126 48 114 58C124 62 122 74 108 80C114 88 106 98 94 98C74 124 40 146 16 130z',
      feathers,
      ink,
    ),
  ]),
};

/**
 * From back to front: sky, sun, clouds, two hills, flowers, tree. The flowers take turns, pink at
 * even places and white at odd ones. The trunk is centred at x 170.5 like the crown, which
 * overlaps its top by 7.
 */
const meadow = [
  fill(box(0, 0, 189, 125), downwards('#8fdcff', '#cdf3ff', '#fff3cf')),
  fill(oval(132, 26, 30), around('#fff6b0', 0.9)),
  fill(oval(132, 26, 12), '#ffe25a'),
  fill(
    'M52 40C52 32 64 30 68 35C72 26 88 28 88 37C96 36 98 46 90 47H56C48 47 47 41 52 40zM96 24C97 18 106 17 109 21C113 14 124 17 124 23C130 23 131 30 125 30H99C93 30 92 25 96 24z',
    '#ffffff',
    0.95,
  ),
  fill('M0 74C30 52 70 56 100 72C130 54 166 54 189 70V125H0z', '#8fe07a'),
  fill('M0 88C50 74 120 78 189 90V125H0z', downwards('#6fd05c', '#3fae4c')),
  ...spots('16 104, 52 116, 92 108, 134 117, 172 106').map(([x, y], i) =>
    blossom(x, y, 5, i % 2 ? '#ffffff' : '#ff86b8', '#ffe25a'),
  ),
  fill(box(168, 50, 5, 29, 2), '#a8683a'),
  fill(oval(170.5, 42, 13, 15), '#3fae4c'),
].join('');

/**
 * The three sets become one, in which a name used twice would silently keep only the later
 * picture. Names therefore have to differ between the animals too.
 */
export default { ...monkey, ...elephant, ...duck, Bitmap6: picture(189, 125, meadow) } satisfies Pictures;
