// What lies behind the other screens, and behind the cards of the later chapters: one look at the place that comes next.
// Cards and board cover the middle of the stage, so what matters stands at its sides.
import {
  around,
  at,
  cord,
  downwards,
  edged,
  faded,
  fill,
  inPoints,
  inside,
  line,
  lit,
  mirrored,
  oval,
  type Pictures,
  picture,
  shine,
  spots,
  type Tone,
  times,
} from '../../drawing.ts';
import { gold, rainbow, vir } from '../../palette.ts';
import {
  beams,
  blossoms,
  bush,
  castle,
  chance,
  fronds,
  greenLeaves,
  greens,
  hill,
  meadow,
  motes,
  mushroomHouse,
  pinkBlossom,
  rainbowBow,
  sky,
  stalk,
  sunlight,
  tree,
  tuft,
  way,
  whiteCloud,
} from '../../shapes/dreamland.ts';
import { heart, star } from '../../shapes/nature.ts';
import { daylight } from '../light.ts';

const screen = (...shapes: string[]) => picture(800, 480, shapes.join(''));
const middle = (...shapes: string[]) => at(400, 0, ...shapes);

/** A string of flags, hearts and lanterns between two hooks. */
function bunting(from: number, to: number, sag: number, count: number): string {
  const height = (part: number) => 4 * sag * part * (1 - part);
  const hung = times(count, (i) => {
    const part = (i + 0.5) / count;
    const colour = rainbow[i % rainbow.length]!;
    const flag = i % 3 === 2 ? fill(heart(19), colour) : fill('M-9 0H9L0 20z', colour);
    return at(
      from + (to - from) * part,
      height(part) + (i % 3 === 2 ? 9 : 0),
      flag,
      fill('M-9 0H0L-3 13z', '#ffffff', i % 3 === 2 ? 0 : 0.3),
    );
  });
  return line(`M${from} 0Q${(from + to) / 2} ${sag * 2} ${to} 0`, '#ffffff', 2.2, 0.9) + hung.join('');
}

const balloon = (x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    { scale: size },
    line('M0 26Q6 50-2 78', '#ffffff', 1.2, 0.8),
    fill('M0 27C-16 20-21 4-21-6C-21-19-12-27 0-27C12-27 21-19 21-6C21 4 16 20 0 27z', lit('#ffffff', colour, colour)),
    fill('M-4 30L0 25L4 30z', colour),
    shine('M-11-13Q-8-19-2-21', 3.4, 0.8),
  );

/** A soft curtain at the side of a stage, gathered by a golden cord. */
function curtain(width: number, height: number, [light, mid, dark, edge]: Tone): string {
  const waist = height * 0.62;
  const outline = `M-10-10H${width}C${width * 0.98} ${waist * 0.5} ${width * 0.75} ${waist * 0.85} ${width * 0.34} ${waist}C${width * 0.6} ${waist * 1.15} ${width * 0.66} ${height * 0.9} ${width * 0.62} ${height}H-10z`;
  const folds = [0.14, 0.34, 0.54, 0.76]
    .map(
      (part) =>
        `M${width * part}-10C${width * part} ${waist * 0.5} ${width * part * 0.6} ${waist * 0.9} ${width * part * 0.38} ${waist}C${width * part * 0.6} ${waist * 1.2} ${width * part * 0.62} ${height * 0.9} ${width * part * 0.6} ${height}`,
    )
    .join('');
  return [
    fill(outline, lit(light, mid, dark)),
    inside(outline, line(folds, dark, 7, 0.4), at(-6, 0, line(folds, '#ffffff', 2.5, 0.35))),
    line(outline, edge, 1.6, 0.7),
    line(`M-4 ${waist - 5}Q${width * 0.2} ${waist + 9} ${width * 0.36} ${waist - 2}`, gold[2], 8),
    line(`M-4 ${waist - 6.5}Q${width * 0.2} ${waist + 7} ${width * 0.36} ${waist - 3.5}`, gold[0], 3),
  ].join('');
}

const rose: Tone = ['#ffd3e4', '#ff94bf', '#e0588f', '#a83a6c'];
const violet: Tone = ['#cdb2ff', '#8f68dd', '#5a38a8', '#3a2278'];

const party = screen(
  sky(800, 320, '#a468ee', '#c488f2', '#f2a6e0', '#ffd0dc'),
  sunlight(400, 250, 420, 800, 330),
  at(400, 312, rainbowBow(330, 10, 0.32)),
  at(90, 150, whiteCloud(190, 0.7)),
  at(700, 132, whiteCloud(210, 0.75)),
  at(520, 92, whiteCloud(120, 0.5)),
  hill([-10, 270, 170, 240, 400, 274, 620, 236, 810, 262], 480, greens.far),
  at(610, 244, castle(150)),
  at(70, 270, tree(140, undefined, 5)),
  at(770, 276, tree(150, undefined, 9)),
  at(170, 262, tree(84, greenLeaves, 3)),
  at(520, 262, bush(60, pinkBlossom)),
  at(690, 262, bush(66)),
  hill([-10, 300, 200, 282, 400, 290, 600, 280, 810, 302], 480, greens.middle),
  hill([-10, 356, 200, 340, 400, 334, 600, 340, 810, 356], 480, greens.near),
  fill(oval(400, 424, 370, 58), '#fff3c4', 0.4),
  fill(oval(400, 420, 330, 46), '#fffbe0', 0.5),
  meadow(8, 60, [0, 352], [800, 478]),
  beams(400, -80, 540, [-38, -19, 0, 19, 38]),
  daylight('party'),
  // Below the makers' mark.
  at(0, 42, bunting(-10, 400, 30, 13)),
  at(0, 42, bunting(400, 810, 30, 13)),
  balloon(46, 128, 0.95, '#ff94bf'),
  balloon(92, 96, 0.8, '#ffd23e'),
  balloon(752, 116, 0.95, '#8fd0f7'),
  balloon(708, 148, 0.75, '#c9a2f5'),
  at(8, 492, fronds(80)),
  at(792, 492, fronds(80)),
);

/** Evening over the clouds, for those who read. */
const clouds = screen(
  sky(800, 480, '#7d83dc', '#a996ea', '#e9b0e0', '#ffd3d3'),
  at(400, 470, rainbowBow(470, 13, 0.3)),
  motes(3, 46, [0, 0], [800, 300], 7),
  at(
    74,
    70,
    fill(oval(0, 0, 62), around('#fff6c4', 0.6)),
    fill('M12-30A31 31 0 1 0 30 12A25 25 0 1 1 12-30z', lit('#fffbe0', '#ffe88a', '#ffcf5c')),
  ),
  at(20, 190, whiteCloud(170, 0.55)),
  at(780, 230, whiteCloud(190, 0.6)),
  at(60, 400, whiteCloud(250, 0.85)),
  at(745, 420, whiteCloud(280, 0.85)),
  at(330, 470, whiteCloud(330, 0.95)),
  at(560, 478, whiteCloud(300, 0.95)),
  at(130, 482, whiteCloud(280, 1)),
  at(760, 486, whiteCloud(230, 1)),
  at(34, 470, stalk(70, 16, blossoms[0]!)),
);

/** A clearing in the fairies' wood, with room for thanks. */
const clearing = screen(
  sky(800, 330, '#aebcf8', '#d8c4fa', '#ffd3e6', '#fff0d8'),
  sunlight(430, 190, 380, 800, 330),
  at(690, 110, whiteCloud(170, 0.7)),
  at(250, 70, whiteCloud(150, 0.5)),
  hill([-10, 290, 180, 262, 400, 296, 600, 262, 810, 280], 480, greens.far),
  at(640, 268, castle(96)),
  hill([-10, 312, 200, 318, 420, 306, 620, 322, 810, 300], 480, greens.middle),
  way([
    [640, 268, 3],
    [610, 296, 6],
    [650, 322, 10],
    [520, 356, 24],
    [420, 420, 60],
    [330, 490, 130],
  ]),
  at(36, 330, tree(190, undefined, 12)),
  at(772, 326, tree(170, undefined, 4)),
  at(700, 330, mushroomHouse(54)),
  at(742, 344, bush(56)),
  at(560, 326, bush(48, pinkBlossom)),
  meadow(77, 60, [0, 352], [800, 474]),
  beams(420, -60, 470, [-26, -9, 9, 26]),
  motes(6, 24, [240, 60], [780, 330]),
  at(-4, 492, fronds(86)),
  at(28, 492, stalk(60, 15, blossoms[1]!)),
);

/** The stage in the garden, before the great show. */
const gardenStage = screen(
  sky(800, 330, '#a6dcff', '#d6f0ff', '#fdf6d8'),
  sunlight(400, 120, 420, 800, 330),
  at(150, 70, whiteCloud(170, 0.8)),
  at(640, 90, whiteCloud(190, 0.8)),
  hill([-10, 270, 200, 236, 420, 270, 640, 232, 810, 260], 480, greens.far),
  at(150, 280, tree(150, undefined, 2)),
  at(660, 280, tree(160, undefined, 6)),
  hill([-10, 306, 210, 290, 420, 306, 640, 288, 810, 308], 480, greens.middle),
  fill('M-10 404Q400 360 810 404V490H-10z', downwards('#ffe3b0', '#f2b878', '#c98450')),
  line('M-10 404Q400 360 810 404', '#fff3d8', 4, 0.9),
  line(
    'M60 398L20 490M200 388L180 490M340 383L335 490M480 383L490 490M620 388L650 490M760 399L800 490',
    '#a8643c',
    1.6,
    0.45,
  ),
  curtain(150, 410, rose),
  at(800, 0, mirrored(curtain(150, 410, rose))),
  middle(
    ...times(8, (i) =>
      at(
        -350 + i * 100,
        0,
        fill('M-54-6H54V20Q0 64-54 20z', lit(rose[0], rose[1], rose[2])),
        line('M-54 20Q0 64 54 20', gold[1], 5),
      ),
    ),
  ),
  beams(400, -60, 520, [-30, -10, 10, 30]),
  motes(14, 24, [60, 60], [740, 400]),
  at(24, 486, stalk(70, 17, blossoms[0]!)),
  at(64, 490, stalk(50, 13, blossoms[2]!)),
  at(690, 490, stalk(46, 13, blossoms[1]!)),
);

/** A tall window through which the dream's night looks in. */
const arch = [
  fill('M-46 170V-40A46 50 0 0 1 46-40V170z', downwards('#27357e', '#5a4db8', '#b98ae0')),
  ...spots('-22 -30, 14 -52, 24 0, -10 30').map(([x, y]) => at(x, y, fill(star(6, 4, 0.2), '#ffffff', 0.95))),
  line('M0-90V170M-46 30H46', gold[1], 4),
  cord('M-46 170V-40A46 50 0 0 1 46-40V170z', gold, 9, 5.5),
].join('');

const bottle = (x: number, colour: string, size = 1) =>
  at(
    x,
    0,
    { scale: size },
    edged('M-5-30H5V-20C14-16 15 0 11 0H-11C-15 0-14-16-5-20z', lit('#ffffff', colour, colour), '#3a2278', 1.5),
    fill('M-5-36H5V-30H-5z', gold[2]),
    shine('M-6-12v6', 2.4, 0.9),
  );

/** The room of the magic globe: violet and teal and gold; its light comes from the middle. */
const globeRoom = [
  fill('M-18-60H802V482H-18z', downwards('#4a35a0', '#7a6cd8', '#8fc4e0')),
  ...times(9, (i) => fill(`M${i * 100 - 30}-60h50V400h-50z`, '#ffffff', 0.05)),
  at(58, 130, arch),
  at(742, 130, arch),
  fill('M-18 372H802V482H-18z', downwards('#3f8f9c', '#27607c')),
  fill(oval(400, 430, 380, 60), around('#b9fff2', 0.55)),
  line('M-18 372H802', gold[1], 5),
  at(-18, -60, curtain(120, 570, violet)),
  at(802, -60, mirrored(curtain(120, 570, violet))),
  at(
    40,
    452,
    fill('M-60 0H70V40H-60z', '#7a4a2c'),
    line('M-60 0H70', '#d99a64', 6),
    at(0, -3, bottle(-12, '#ff8fbf'), bottle(20, '#7fe0a0', 0.85), bottle(48, '#ffd23e', 0.7)),
  ),
  motes(40, 44, [0, 0], [800, 440], 9),
].join('');

const ice: Tone = vir.dress;

const icicles = times(27, (i) => {
  const length = 26 + ((i * 37) % 48);
  return at(
    i * 31 - 8,
    -28,
    fill(`M-13 0H13L1 ${length + 28}Q0 ${length + 31}-1 ${length + 28}z`, lit('#ffffff', '#d6efff', '#8cc6f2')),
    shine(`M-5 26v${length * 0.4}`, 2, 0.8),
  );
}).join('');

/** What the ice fairy has touched. */
const frost: Tone = ['#ffffff', '#d9f0ff', '#9fd0f5', '#6aa5d8'];
const frozenTree = (height: number) => tree(height, frost, 5, ['#dcecfb', '#a9c8ea', '#7a9fd0', '#5f86b8']);

function snow(seed: number, count: number): string {
  const random = chance(seed);
  return times(count, () => fill(oval(random() * 805, random() * 470, 1.2 + random() * 3), '#ffffff', 0.85)).join('');
}

const frozenGarden = [
  fill('M-5-28H806V482H-5z', downwards('#5f8fe0', '#9cc6f6', '#dff1ff', '#ffffff')),
  faded(
    0.5,
    fill(
      'M-5 60C160 0 240 130 420 60C580 0 680 110 806 40V120C680 190 580 80 420 140C240 210 160 80-5 140z',
      downwards(['#b9fff0', 0], ['#b9fff0', 0.9], ['#d9b9ff', 0]),
    ),
  ),
  hill([-10, 290, 180, 250, 400, 296, 620, 246, 810, 284], 482, ['#e8f5ff', '#c2dff8']),
  at(640, 254, castle(130, '#f2faff', '#b5d6f4', '#8fc0ee')),
  at(62, 344, frozenTree(230)),
  at(748, 350, frozenTree(240)),
  hill([-10, 336, 200, 350, 420, 330, 640, 352, 810, 334], 482, ['#ffffff', '#cfe6fa']),
  hill([-10, 420, 200, 404, 420, 424, 640, 402, 810, 422], 482, ['#ffffff', '#b9dbf7']),
  ...[24, 60, 690, 780].map((x, i) => at(x, 488, stalk(66 - (i % 2) * 16, 15, ice, frost))),
  at(120, 486, tuft(26, '#9fcdf0')),
  icicles,
  snow(5, 130),
  motes(11, 20, [0, 60], [800, 400], 8),
].join('');

export default {
  uwin: party,
  instr: clouds,
  credit_screen800X480: clearing,
  info4: gardenStage,
  Bitmap4: picture(1640, 1084, inPoints(0.5, [36, 120], globeRoom)),
  Bitmap5: picture(1620, 1020, inPoints(0.5, [9.2, 54.4], frozenGarden)),
} satisfies Pictures;
