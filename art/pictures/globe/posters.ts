// The two pictures on the wall of the globe's room. On the left a dancer whom Tivvy copies; on the right her own dream.
import { edged, fill, form, line, oval, type Pictures } from '../../drawing.ts';
import { around, downwards } from '../../paints.ts';
import { gold } from '../../palette.ts';
import { anchored, at, inside, spots } from '../../places.ts';
import { zavedaStanding, zazorStanding } from '../../portraits.ts';
import { ballerina, raised, wide } from '../../shapes/ballerina.ts';
import { rainbowBow } from '../../shapes/dreamland.ts';
import { arc, path, wallAt, wallPiece } from '../../shapes/globe.ts';
import { hairStyle } from '../../shapes/hairstyles.ts';
import { crown, sparkle } from '../../shapes/nature.ts';

const near = wallAt - 0.05;

/** On the tips of her toes, her arms rounded over her head; her feet stand at (0, 0). */
const dancer = at(0, -247, [
  ballerina({
    left: { elbow: [-92, -30], wrist: [-62, -112], hand: 'dancing', bend: 40, inFront: true },
    leftLeg: { knee: [-8, 172], ankle: [-5, 216] },
    rightLeg: { knee: [-54, 156], ankle: [-16, 184], turn: -58 },
    feels: 'content',
    hair: hairStyle(2),
    dress: 3,
  }),
]);

const leftAngles = [-60, -51.8] as const;
const banner = wallPiece(...leftAngles, 0.72, 2.12, near);

const leftPoster = [
  fill(wallPiece(leftAngles[0] + 0.5, leftAngles[1] + 0.8, 0.67, 2.1, near), '#221455', 0.3),
  form(banner, ['#5fd0cc', '#2a98a4', '#1a6f88', '#114e66'], 1.5),
  inside(banner, [
    fill(oval(117, 106, 40, 66), around('#fff0d0', 0.85, ['#ffc8dc', 0.4], ['#ffc8dc', 0])),
    fill('M80 186Q118 176 156 184V230H80z', '#14607a', 0.7),
    at(117, 185, { scale: [0.19, 0.235] }, dancer),
    ...spots('101 62, 133 66, 99 150, 136 148').map(([x, y]) => at(x, y, sparkle(5))),
  ]),
  line(path([...arc(near, 2.04, ...leftAngles, 8), ...arc(near, 0.8, leftAngles[1], leftAngles[0], 8)]), gold[1], 1.3),
].join('');

const rightAngles = [51, 71.5] as const;
const canvas = wallPiece(rightAngles[0] + 1, rightAngles[1] - 1, 1.02, 2.07, near);

const rightPoster = [
  fill(wallPiece(rightAngles[0] + 0.8, rightAngles[1] + 0.8, 0.86, 2.2, near), '#221455', 0.3),
  form(wallPiece(...rightAngles, 0.92, 2.17, near), gold, 1.5),
  fill(canvas, downwards('#8f9cf4', '#cfb6f6', '#ffd2e2', '#ffeccc')),
  inside(canvas, [
    at(728, 190, { scale: [0.8, 1] }, rainbowBow(104, 7, 0.6)),
    fill('M640 168Q720 148 800 172V210H640z', '#9fe08a'),
    edged(oval(724, 184, 60, 14), '#fff2f8', '#e79fc0', 1.5),
    at(680, 136, { scale: [0.29, 0.35] }, zavedaStanding),
    at(762, 136, { scale: [0.31, 0.39] }, zazorStanding),
    fill(oval(724, 130, 34, 48), around('#ffffff', 0.9)),
    at(720, 132, { scale: [0.18, 0.215] }, ballerina({ left: wide, right: raised, feels: 'glad' })),
    at(720, 83, { scale: [0.36, 0.42] }, crown()),
    ...spots('668 92 5, 694 78 6, 748 76 6, 776 66 5').map(([x, y, size]) => at(x, y, sparkle(size))),
  ]),
  line(canvas, gold[3], 1.3),
].join('');

/** It hangs as far to the right as it can: whoever stands there keeps her head clear of those in the picture. */
const small = 0.84;
const [right, top] = [790, 40];
const hung = at(right * (1 - small), top * (1 - small), { scale: small }, rightPoster);

export default {
  j1: anchored(833, 549, [-548.4 / 0.3, -30.7 / 0.3], 0.3, hung),
  j2: anchored(197, 632, [-87.5 / 0.3, -30.3 / 0.3], 0.3, leftPoster),
} satisfies Pictures;
