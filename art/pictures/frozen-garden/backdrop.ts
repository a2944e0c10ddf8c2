// The garden in which Vir rules when we come, and which spring comes back to: an early morning over a white dance floor, in
// colours that suit both. It stays while everything in front of it thaws, grows and blossoms.
import { fill, line, oval, type Pictures, picture, type Tone } from '../../drawing.ts';
import { around, downwards, lit } from '../../paints.ts';
import { at, faded, inside, spots, times } from '../../places.ts';
import { castle, glow, hill, motes, sky, whiteCloud } from '../../shapes/dreamland.ts';
import { gardenBush, gardenTree, grass, patch } from '../../shapes/garden.ts';
import { drift, glints } from '../../shapes/ice.ts';

const misty: Tone = ['#f7fdf4', '#d9f0de', '#a9d8c2', '#86bfae'];
const mistyPink: Tone = ['#fff8fb', '#f6dfee', '#dcbcdc', '#b99cc4'];

/** The dance floor of white marble, as smooth as ice. */
function danceFloor(x: number, y: number, wide: number, deep: number): string {
  const top = oval(x, y, wide, deep);
  const petals = times(16, (i) =>
    at(0, 0, { turn: i * 22.5 }, [
      fill('M0-24C-13-44-11-80 0-101C11-80 13-44 0-24z', i % 2 ? '#cfe8fb' : '#e4dcfb', 0.8),
    ]),
  );
  return [
    patch(x, y + 16, wide * 1.07, deep * 1.12, '#4a7f9c', 0.5),
    fill(oval(x, y + 13, wide, deep), downwards('#a9cbe6', '#86aed2')),
    fill(top, lit('#ffffff', '#eef9ff', '#cfe6f8')),
    inside(top, [
      ...[0.84, 0.66].map((part) => line(oval(x, y, wide * part, deep * part), '#9cc4e2', 1.5, 0.6)),
      ...times(24, (i) => {
        const angle = ((i + 0.5) / 24) * Math.PI * 2;
        const on = (part: number) => `${x + Math.cos(angle) * wide * part} ${y + Math.sin(angle) * deep * part}`;
        return line(`M${on(0.66)}L${on(1)}`, '#9cc4e2', 1.3, 0.45);
      }),
      at(x, y, { scale: [wide / 160, deep / 160] }, [
        ...petals,
        fill(oval(0, 0, 22), '#dcecfb'),
        line(oval(0, 0, 22), '#9cc4e2', 1.6, 0.7),
      ]),
      // The sky lies on it.
      fill(oval(x - wide * 0.3, y - deep * 0.5, wide * 0.55, deep * 0.5), around('#ffffff', 0.9)),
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
    line(top, '#8fb8de', 4.6),
    line(top, '#ffffff', 2.6),
    glints(41, 16, [x - wide * 0.8, y - deep * 0.6], [x + wide * 0.8, y + deep * 0.6], 7),
  ].join('');
}

/** Groves in the haze. Between them one looks as far as the castle. */
const groves = faded(0.86, [
  ...spots(
    '-6 228 92, 52 222 66, 96 232 84, 150 224 58, 186 230 68, 232 224 46, 276 229 52, 560 226 50, 600 231 62, 640 223 56, 676 232 82, 728 224 68, 772 231 94',
  ).map(([x, y, height], i) =>
    at(x, y, gardenTree(height, i % 4 === 1 ? mistyPink : misty, i + 3, ((i % 3) - 1) * 0.05)),
  ),
  ...[14, 74, 122, 168, 208, 254, 306, 346, 388, 430, 476, 520, 580, 620, 658, 702, 750, 796].map((x, i) =>
    at(x, 234 + (i % 3) * 2, gardenBush(44 + ((i * 7) % 5) * 6, i % 5 === 2 ? mistyPink : misty, i + 11)),
  ),
]);

const backdrop = [
  sky(800, 260, '#8fc6f4', '#b9e0fa', '#dff0fa', '#fdeeee', '#fff6e6'),
  glow(400, 214, 380, 130, '#fff4dc', 0.95),
  ...spots('96 60 170 0.75, 690 74 190 0.75, 560 36 110 0.55, 262 104 96 0.5').map(([x, y, width, opacity]) =>
    at(x, y, whiteCloud(width, opacity)),
  ),
  hill([-10, 200, 90, 158, 210, 196, 330, 172, 470, 198, 620, 160, 740, 190, 810, 172], 300, ['#f2f9ff', '#cfe4f6']),
  ...spots('90 158, 620 160, 330 172').map(([x, y]) =>
    fill(
      `M${x - 46} ${y + 18}Q${x - 20} ${y - 2} ${x} ${y}Q${x + 22} ${y - 1} ${x + 48} ${y + 20}Q${x + 20} ${y + 10} ${x + 6} ${y + 22}Q${x - 14} ${y + 10} ${x - 46} ${y + 18}z`,
      '#ffffff',
      0.9,
    ),
  ),
  at(404, 214, faded(0.95, castle(74, '#eef4ff', '#bcd0f0', '#a9b8ee'))),
  hill([-10, 214, 150, 204, 330, 216, 500, 206, 680, 216, 810, 204], 300, ['#e6f6f6', '#c6e8e6']),
  groves,
  glow(400, 226, 420, 34, '#ffffff', 0.75),
  fill(
    'M-10 232C120 222 260 232 400 227C540 222 680 232 810 226V490H-10z',
    downwards('#e2f7ee', '#c4eed8', '#a4dfc0', '#84cdae'),
  ),
  ...spots('250 246 210, 560 248 190, 90 262 260, 716 264 280, 180 268 130').map(([x, y, width]) =>
    at(x, y, drift(width, width * 0.13)),
  ),
  at(134, 270, gardenBush(64, misty, 4)),
  at(676, 272, gardenBush(58, misty, 9)),
  ...[40, 220, 300, 500, 590, 770].map((x, i) =>
    at(x, 266 + (i % 2) * 12, grass(26, 16, i + 40, ['#d2f5e6', '#7fc8ae'])),
  ),
  danceFloor(400, 367, 322, 62),
  ...times(26, (i) => at(8 + i * 32, 492 - (i % 3) * 5, grass(40, 40 + (i % 4) * 6, i + 3, ['#d2f5e6', '#7fc8ae']))),
  motes(13, 22, [30, 40], [770, 330], 6),
];

export default {
  bg_03: picture(800, 480, ...backdrop),
} satisfies Pictures;
