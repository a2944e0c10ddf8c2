// The two pictures on the wall of the globe's room. On the left a dancer whom Tivvy copies; on the right her own dream.
import {
  around,
  at,
  downwards,
  edged,
  fill,
  form,
  inPoints,
  inside,
  line,
  oval,
  type Pictures,
  picture,
  spots,
} from '../../drawing.ts';
import { gold } from '../../palette.ts';
import { zavedaStanding, zazorStanding } from '../../portraits.ts';
import { ballerina, raised, wide } from '../../shapes/ballerina.ts';
import { rainbowBow } from '../../shapes/dreamland.ts';
import { arc, path, wallAt, wallPiece } from '../../shapes/globe.ts';
import { crown, sparkle } from '../../shapes/nature.ts';

const near = wallAt - 0.05;

/** Cream and rose on teal, as on old theatre bills; she stands on the tip of her toes, 150 high, her feet at (0, 0). */
const dancer = [
  line('M-1-58C-2-40 0-20 1-4', '#fff3e4', 7),
  line('M4-58C16-46 18-36 2-30', '#fff3e4', 6),
  fill('M-2-8L1 2L4-8z', '#ff9cc4'),
  line('M-6-98C-24-104-26-130-5-141M6-98C24-104 26-130 5-141', '#fff3e4', 4.6),
  fill('M-7-100Q0-104 7-100L6-70H-6z', '#ff9cc4'),
  fill('M-34-60C-26-74-10-78 0-78C10-78 26-74 34-60Q26-54 18-58Q9-51 0-57Q-9-51-18-58Q-26-54-34-60z', '#ffd0e4'),
  line('M-20-64Q-10-72 0-73M20-64Q12-71 4-73', '#ff9cc4', 1.6),
  line('M0-106v8', '#fff3e4', 4.5),
  fill(oval(0, -114, 8.5, 9.5), '#fff3e4'),
  fill('M-9-113C-10-128 10-128 9-113C5-119-4-119-9-113z', '#7a4428'),
  fill(oval(0, -127, 4.5), '#7a4428'),
].join('');

const leftAngles = [-60, -51.8] as const;
const banner = wallPiece(...leftAngles, 0.72, 2.12, near);

const leftPoster = [
  fill(wallPiece(leftAngles[0] + 0.5, leftAngles[1] + 0.8, 0.67, 2.1, near), '#221455', 0.3),
  form(banner, ['#5fd0cc', '#2a98a4', '#1a6f88', '#114e66'], 1.5),
  inside(
    banner,
    fill(oval(117, 106, 40, 66), around('#fff0d0', 0.85, ['#ffc8dc', 0.4], ['#ffc8dc', 0])),
    fill('M80 186Q118 176 156 184V230H80z', '#14607a', 0.7),
    at(117, 184, { scale: [0.72, 0.86] }, dancer),
    ...spots('101 62, 133 66, 99 150, 136 148').map(([x, y]) => at(x, y, sparkle(5))),
  ),
  line(path([...arc(near, 2.04, ...leftAngles, 8), ...arc(near, 0.8, leftAngles[1], leftAngles[0], 8)]), gold[1], 1.3),
].join('');

const rightAngles = [51, 71.5] as const;
const canvas = wallPiece(rightAngles[0] + 1, rightAngles[1] - 1, 1.02, 2.07, near);

const rightPoster = [
  fill(wallPiece(rightAngles[0] + 0.8, rightAngles[1] + 0.8, 0.86, 2.2, near), '#221455', 0.3),
  form(wallPiece(...rightAngles, 0.92, 2.17, near), gold, 1.5),
  fill(canvas, downwards('#8f9cf4', '#cfb6f6', '#ffd2e2', '#ffeccc')),
  inside(
    canvas,
    at(728, 190, { scale: [0.8, 1] }, rainbowBow(104, 7, 0.6)),
    fill('M640 168Q720 148 800 172V210H640z', '#9fe08a'),
    edged(oval(724, 184, 60, 14), '#fff2f8', '#e79fc0', 1.5),
    at(680, 136, { scale: [0.29, 0.35] }, zavedaStanding),
    at(762, 136, { scale: [0.31, 0.39] }, zazorStanding),
    fill(oval(724, 130, 34, 48), around('#ffffff', 0.9)),
    at(720, 132, { scale: [0.18, 0.215] }, ballerina({ left: wide, right: raised, feels: 'glad' })),
    at(720, 83, { scale: [0.36, 0.42] }, crown()),
    ...spots('668 92 5, 694 78 6, 748 76 6, 776 66 5').map(([x, y, size]) => at(x, y, sparkle(size))),
  ),
  line(canvas, gold[3], 1.3),
].join('');

export default {
  j1: picture(833, 549, inPoints(0.3, [-548.4 / 0.3, -30.7 / 0.3], rightPoster)),
  j2: picture(197, 632, inPoints(0.3, [-87.5 / 0.3, -30.3 / 0.3], leftPoster)),
} satisfies Pictures;
