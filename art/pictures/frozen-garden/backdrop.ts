// The garden in which Vir rules when we come, and which spring comes back to: a clear morning over a dance floor of marble. Its
// greens are cool, so that ice suits them as well as blossom; the hours over it (../light.ts) only tint it. It stays while
// everything in front of it thaws, grows and blossoms.
import { fill, line, oval, type Pictures, picture, type Tone } from '../../drawing.ts';
import { around, downwards, lit } from '../../paints.ts';
import { anchored, at, faded, inside, spots, times } from '../../places.ts';
import { castle, glow, hill, motes, sky, whiteCloud } from '../../shapes/dreamland.ts';
import { gardenBush, gardenTree, grass, hazyPink, leafShade, meadow, patch } from '../../shapes/garden.ts';
import { glints } from '../../shapes/ice.ts';

const misty: Tone = ['#dcf6d8', '#98d8b4', '#4a9c98', '#3a8288'];
const goldenGreen: Tone = ['#ffdf7c', '#c8b450', '#6f9458', '#5c7a4c'];
const goldenPink: Tone = ['#ffd0a0', '#f59a8c', '#c0688a', '#9c5078'];
/** Blades that stand before everybody. */
const blades = ['#a6e6a0', '#2c8c6c'] as const;

/** The dance floor of white marble, as smooth as ice. */
function danceFloor(x: number, y: number, wide: number, deep: number): string {
  const top = oval(x, y, wide, deep);
  const petals = times(16, (i) =>
    at(0, 0, { turn: i * 22.5 }, [fill('M0-24C-13-44-11-80 0-101C11-80 13-44 0-24z', i % 2 ? '#a4d0f6' : '#ccb8f6')]),
  );
  return [
    fill(oval(x, y + 13, wide, deep), downwards('#98a8f0', '#6478d0')),
    fill(top, lit('#f4eeff', '#dcd8fb', '#b4c0f4')),
    fill(oval(x, y, wide * 0.84, deep * 0.84), lit('#ffffff', '#f4f2ff', '#d4dcfa')),
    inside(top, [
      ...[0.84, 0.66].map((part) => line(oval(x, y, wide * part, deep * part), '#8aa8e4', 1.5, 0.8)),
      ...times(24, (i) => {
        const angle = ((i + 0.5) / 24) * Math.PI * 2;
        const on = (part: number) => `${x + Math.cos(angle) * wide * part} ${y + Math.sin(angle) * deep * part}`;
        return line(`M${on(0.66)}L${on(1)}`, '#8aa8e4', 1.3, 0.6);
      }),
      at(x, y, { scale: [wide / 160, deep / 160] }, [
        ...petals,
        fill(oval(0, 0, 22), '#fff0c0'),
        line(oval(0, 0, 22), '#8aa8e4', 1.6, 0.9),
      ]),
      // The sky lies on it.
      fill(oval(x - wide * 0.3, y - deep * 0.5, wide * 0.55, deep * 0.5), around('#ffffff', 0.4)),
      fill(
        `M${x - wide * 0.5} ${y + deep}L${x - wide * 0.1} ${y - deep}H${x + wide * 0.06}L${x - wide * 0.3} ${y + deep}z`,
        '#ffffff',
        0.3,
      ),
      fill(
        `M${x - wide * 0.22} ${y + deep}L${x + wide * 0.14} ${y - deep}H${x + wide * 0.2}L${x - wide * 0.12} ${y + deep}z`,
        '#ffffff',
        0.3,
      ),
    ]),
    line(top, '#6f94d6', 4.6),
    line(top, '#ffffff', 2.6),
    glints(41, 16, [x - wide * 0.8, y - deep * 0.6], [x + wide * 0.8, y + deep * 0.6], 7),
  ].join('');
}

/** Groves far away, in two colours. Between them one looks as far as the castle. */
const groves = (green: Tone, pink: Tone) => [
  ...spots(
    '-6 228 92, 52 222 66, 96 232 84, 150 224 58, 186 230 68, 232 224 46, 276 229 52, 560 226 50, 600 231 62, 640 223 56, 676 232 82, 728 224 68, 772 231 94',
  ).map(([x, y, height], i) => at(x, y, gardenTree(height, i % 4 === 1 ? pink : green, i + 3, ((i % 3) - 1) * 0.05))),
  ...[14, 74, 122, 168, 208, 254, 306, 346, 388, 430, 476, 520, 580, 620, 658, 702, 750, 796].map((x, i) =>
    at(x, 234 + (i % 3) * 2, gardenBush(44 + ((i * 7) % 5) * 6, i % 5 === 2 ? pink : green, i + 11)),
  ),
];

const marble = danceFloor(400, 367, 322, 62);

const backdrop = [
  sky(800, 260, '#3f9cf0', '#6cbaf8', '#a4d8fb', '#d8eefa', '#fff0d8'),
  glow(400, 214, 330, 110, '#fff0cc', 0.8),
  ...spots('96 60 170 0.75, 690 74 190 0.75, 560 36 110 0.55, 262 104 96 0.5').map(([x, y, width, opacity]) =>
    at(x, y, whiteCloud(width, opacity)),
  ),
  hill([-10, 200, 90, 158, 210, 196, 330, 172, 470, 198, 620, 160, 740, 190, 810, 172], 300, ['#d6ecff', '#9cc8f0']),
  ...spots('90 158, 620 160, 330 172').map(([x, y]) =>
    fill(
      `M${x - 46} ${y + 18}Q${x - 20} ${y - 2} ${x} ${y}Q${x + 22} ${y - 1} ${x + 48} ${y + 20}Q${x + 20} ${y + 10} ${x + 6} ${y + 22}Q${x - 14} ${y + 10} ${x - 46} ${y + 18}z`,
      '#ffffff',
      0.9,
    ),
  ),
  at(404, 214, faded(0.95, castle(74, '#f4f2ff', '#b4c0f2', '#9a94ea'))),
  hill([-10, 214, 150, 204, 330, 216, 500, 206, 680, 216, 810, 204], 300, ['#c4ecd8', '#8fd0b8']),
  faded(0.94, groves(misty, hazyPink)),
  glow(400, 226, 420, 26, '#fff6d0', 0.5),
  fill(
    'M-10 232C120 222 260 232 400 227C540 222 680 232 810 226V490H-10z',
    downwards('#b8e8a0', '#7ccc88', '#46ac78', '#238264'),
  ),
  leafShade(150, 300, 170, 15),
  leafShade(640, 298, 180, 15),
  leafShade(20, 400, 170, 50),
  leafShade(786, 400, 170, 50),
  leafShade(400, 470, 260, 30),
  ...[40, 220, 300, 500, 590, 770].map((x, i) =>
    at(x, 266 + (i % 2) * 12, grass(26, 16, i + 40, ['#4aa880', '#4aa88000'])),
  ),
  meadow(21, 46, [20, 256], [780, 316]),
  patch(400, 385, 354, 77, '#0f5a5c', 0.7),
  marble,
  ...times(26, (i) => at(8 + i * 32, 492 - (i % 3) * 5, grass(40, 40 + (i % 4) * 6, i + 3, blades))),
  motes(13, 22, [30, 40], [770, 330], 6),
];

export default {
  bg_03: picture(800, 480, ...backdrop),
  /** Once more, and sharp in the closest view: everybody stands on it. */
  'marble floor': anchored(1300, 292, [-150, -604], 0.5, marble),
  /** In the evening their tops are golden; the lawn begins below. */
  'groves at dusk': anchored(1200, 194, [0, -150], 2 / 3, groves(goldenGreen, goldenPink)),
} satisfies Pictures;
