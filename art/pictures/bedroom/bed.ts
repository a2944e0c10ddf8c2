// Tivvy's bed: the bed itself, its blanket before and after it is drawn up, and what lies over and under her in it.
import { edged, fill, line, oval, type Pictures, picture } from '../../drawing.ts';
import { across, around, lit, spread } from '../../paints.ts';
import { asShown, at, inside, type Placing, spots, times } from '../../places.ts';
import { heart, star } from '../../shapes/nature.ts';
import { flatOnBed, groundShadow, leaning, onBed, piece } from '../../shapes/room.ts';

/** The bed as it is part of the room: frame, mattress and pillow. */
export function bed() {
  const point = (along: number, over: number, height = 0) => onBed(along, over, height).join(' ');
  const frame = { fill: spread(480, 330, 304, '#ffc4da', '#ef8db6'), line: '#b0557f', width: 1.7 };
  const leg = (x: number, y: number) => [
    edged(
      `M${x - 6} ${y - 18}H${x + 6}L${x + 4} ${y}C${x + 3} ${y + 3} ${x - 3} ${y + 3} ${x - 4} ${y}z`,
      across('#ffd0e2', '#d9709e'),
      '#b0557f',
      1.5,
    ),
  ];
  // as it stands upright at the head of the mattress, its foot corner on the wall side at (0, 0)
  const board = 'M-3 60V-28C-3-46 14-44 30-43C42-56 72-56 84-43C100-44 117-46 117-28V60z';
  return [
    groundShadow(540, 372, 200, 36, 0.3),
    fill('M372 316L480 397L716 313V290L480 340z', '#5b2f5c', 0.34),
    groundShadow(520, 368, 170, 34, 0.42),
    leaning(621, 171, 34.2, edged(board, lit('#f2a3c4', '#c9658f'), '#a84a76', 1.6)),
    leaning(612, 176, 34.2, [
      edged(board, lit('#ffe0ec', '#ffb6d2', '#ee8ab4'), '#b0557f', 1.7),
      edged(
        'M7 60V-24C7-36 20-35 34-34C46-46 68-46 80-34C94-35 107-36 107-24V50z',
        lit('#fff4f9', '#ffcadd'),
        '#e08fb2',
        1.1,
      ),
      at(57, -32, edged(heart(15), lit('#ff9cc0', '#ee5c92'), '#b83a70', 1.4)),
    ]),
    ...leg(378, 326),
    ...leg(713, 312),
    // foot end and near side of the frame, then the mattress
    edged(
      `M${point(0, 0, -12)}L${point(0, 1, -18)}V384L${onBed(0, 0)[0]} 312z`,
      lit('#ffc9dd', '#e583ad'),
      '#b0557f',
      1.7,
    ),
    piece(`M${point(0, 1, -18)}L${point(1, 1, -14)}V296L480 384z`, frame),
    ...[0.18, 0.42, 0.66, 0.9].map((t) => leaning(480 + t * 232, 370 - t * 88, -21, fill(heart(10), '#fff0f6', 0.75))),
    ...leg(481, 396),
    edged(`M${point(0, 0)}L${point(0, 1)}V348L${onBed(0, 0)[0]} 268z`, lit('#f6ecff', '#d9c2ee'), '#a886c4', 1.3),
    edged(`M${point(0, 1)}L${point(1, 1)}V258L480 348z`, spread(560, 290, 58, '#fbf4ff', '#d6bfec'), '#a886c4', 1.3),
    line(`M${point(0, 1, -10)}L${point(1, 1, -9)}`, '#ff9fc6', 1.4),
    edged(
      `M${point(0, 0)}L${point(0, 1)}L${point(1, 1)}L${point(1, 0)}z`,
      spread(600, 180, 164, '#ffffff', '#f4eaff', '#e0cdf4'),
      '#b79ad0',
      1.3,
    ),
    line('M560 232C590 226 616 236 640 246M580 262C606 250 640 250 668 246', '#cdb6ea', 2, 0.55),
    ...pillow(),
  ];
}

function pillow() {
  const frill = times(40, (i) => {
    const angle = (i / 40) * Math.PI * 2;
    const along = (value: number) => Math.sign(value) * Math.abs(value) ** 0.55;
    return edged(oval(57 * along(Math.cos(angle)), 22.5 * along(Math.sin(angle)), 5.2), '#ffe3ef', '#dc94b6', 1.1);
  });
  const cushion = 'M-50-20C-28-27 28-27 50-20C60-16 60 16 50 20C28 27-28 27-50 20C-60 16-60-16-50-20z';
  return [
    groundShadow(628, 222, 66, 30, 0.3, '#6a4a9a'),
    at(629, 203, { turn: 30 }, [
      ...frill,
      edged(cushion, lit('#ffffff', '#fffafd', '#f0d6e8'), '#d69abb', 1.5),
      line('M-30 2C-14-6 14-6 30 4M-38-8C-30-11-22-12-16-12', '#ead0e2', 2, 0.8),
      line('M34 13C40 11 44 8 46 3', '#ead0e2', 2, 0.8),
    ]),
  ];
}

const outline = '#3f73b4';
const cloth = spread(430, 215, 210, '#e2f4ff', '#b4dcfa', '#86bdf0', '#6fa6e2');

/** Stars sewn on the blanket, in rows along the bed. */
function sewnStars(upTo: number): string {
  const rows = [0.14, 0.38, 0.62, 0.86];
  return rows
    .flatMap((over, row) =>
      times(8, (i) => 0.045 + i * 0.125 + (row % 2) * 0.0625)
        .filter((along) => along < upTo)
        .map((along) => flatOnBed(along, over, 0, fill(star(6.4), '#ffffff', 0.85))),
    )
    .join('');
}

/** The blanket from the foot of the bed up to the given places on the wall side and the near side. */
export function blanket(far: number, near: number, ...over: string[]): string[] {
  const [farX, farY] = onBed(far, 0, 1);
  const [nearX, nearY] = onBed(near, 1, 1);
  const top = `M368 252C366 248 370 246 376 245L${farX} ${farY}C${farX + 26} ${farY + 26} ${nearX - 34} ${nearY - 30} ${nearX} ${nearY}L486 327C482 329 477 328 473 325z`;
  const hem = `L${nearX - 1} ${nearY + 20}C${nearX - 18} ${nearY + 30} ${nearX - 26} ${nearY + 26} ${nearX - 38} ${nearY + 36}C${nearX - 52} ${nearY + 46} ${nearX - 60} ${nearY + 42} 512 332C502 340 492 341 481 342.5`;
  const band = (along: number): [string, string] => {
    const [x1, y1] = onBed(far - along, 0, 1);
    const [x2, y2] = onBed(near - along, 1, 1);
    return [`${x1} ${y1}`, `C${x1 + 26} ${y1 + 26} ${x2 - 34} ${y2 - 30} ${x2} ${y2}`];
  };
  const [bandStart, bandCurve] = band(0.085);
  const turned = `M${farX} ${farY}C${farX + 26} ${farY + 26} ${nearX - 34} ${nearY - 30} ${nearX} ${nearY}L${nearX - 1} ${nearY + 18}C${nearX - 8} ${nearY + 22} ${nearX - 14} ${nearY + 23} ${nearX - 20} ${nearY + 24}L${onBed(near - 0.085, 1, 1).join(' ')}`;
  return [
    // hanging over the near side and the foot
    edged(`M${nearX} ${nearY}${hem}L480 326z`, spread(470, 320, 150, '#8fc2f2', '#6a9fdc', '#5688c8'), outline, 1.5),
    edged(
      'M368 252L368 271C380 276 384 284 396 290C408 294 412 304 424 309C436 313 440 324 452 328C464 330 470 337 481 342.5L482 326z',
      spread(370, 250, 140, '#b8dcf8', '#8abcee', '#6a9fdc'),
      outline,
      1.5,
    ),
    edged(top, cloth, outline, 1.5),
    inside(top, [
      sewnStars(Math.min(far, near) - 0.12),
      line('M400 262C430 262 450 280 470 304M424 246C450 250 470 262 486 282', '#ffffff', 5, 0.2),
      line('M412 254C440 256 462 274 480 296', '#4f86cc', 3, 0.16),
      ...over,
    ]),
    line('M376 249C374 252 440 300 477 324C482 326 486 325 492 322L560 294', '#ffffff', 2.2, 0.55),
    // the lining turned over at the top
    edged(
      `${turned}${reversed(bandStart, far, near)}z`,
      spread(farX, farY, 130, '#ffffff', '#fff4f9', '#f3d6e8'),
      '#c98aac',
      1.5,
    ),
    ...[0.16, 0.38, 0.6, 0.82].map((share) => {
      const along = far + (near - far) * share - 0.04;
      return flatOnBed(along, share, 2 - Math.sin(share * Math.PI) * 2.6, fill(heart(6.5), '#ff8fbd'));
    }),
    line(`M${bandStart}${bandCurve}`, '#4f7fbe', 2.4, 0.35),
  ];
}

/** The lower edge of the turned lining, from the near side back to the wall side. */
function reversed(end: string, far: number, near: number): string {
  const [x1, y1] = onBed(far - 0.085, 0, 1);
  const [x2, y2] = onBed(near - 0.085, 1, 1);
  return `C${x2 - 34} ${y2 - 30} ${x1 + 26} ${y1 + 26} ${end}`;
}

const bedSheet: Placing = { x: 484.9, y: 277.7, scale: 0.857, pivot: [139.8, 83.7] };

/**
 * Over her hips and legs, whether she sits or lies: the same blanket, its lining drawn up around her. Towards the foot of
 * the bed it runs over into the blanket that lies there, so it has no edge on that side.
 */
function cover(): string[] {
  const lap =
    'M476 219C530 217 576 224 586 246C590 262 580 280 564 293C540 290 510 282 492 266C478 252 472 234 476 219z';
  const lining =
    'M494 212C530 206 588 212 602 240C608 256 600 274 583 288.5C577 291 570 292 564 293C580 280 590 262 586 246C576 224 530 217 476 219C480 215 487 213 494 212z';
  const folds = 'M486 250C510 236 542 234 574 246M500 268C524 256 548 258 572 268';
  return [
    fill(lap, cloth),
    inside(lap, [
      fill(oval(548, 242, 44, 20), around('#ffffff', 0.6)),
      fill(oval(558, 284, 56, 17), around('#3f73b4', 0.42)),
      sewnStars(0.46),
      line(folds, '#4f86cc', 2.6, 0.3),
      line('M494 243C516 231 546 229 572 240', '#ffffff', 3.5, 0.35),
    ]),
    edged(lining, lit('#ffffff', '#fff4f9', '#f3d6e8'), '#c98aac', 1.5),
    line('M500 218C534 217 578 225 587 247C591 262 582 278 568 290', '#4f7fbe', 2, 0.3),
    ...spots('512 214 8, 538 214.5 14, 565 220 28, 587 232 50, 596 251 82, 589 272 118').map(([x, y, turn]) =>
      at(x, y, { turn }, fill(heart(5.6), '#ff8fbd')),
    ),
  ];
}

const inBed: Placing[] = [
  { x: 556.3, y: 201.1, scale: 0.418, skew: [0, 180] },
  { x: -2.4, y: -55.5 },
  { x: -35.4, y: 146 },
];

export default {
  _86: picture(338, 202, [
    asShown([bedSheet, { x: 0, y: 8, scale: [0.77, 0.784], skew: [0, -1.1] }], ...blanket(0.5, 0.44)),
  ]),
  _87: picture(364, 202, [
    asShown(
      [bedSheet, { x: 0, y: 9, scale: [0.768, 0.786], skew: [0, -1.1] }],
      blanket(0.52, 0.5, fill(oval(505, 262, 70, 24), around('#ffffff', 0.45))),
    ),
  ]),
  _37: picture(429, 260, asShown([...inBed, { x: -94, y: -70, scale: 0.777 }], ...cover())),
  Bitmap3: picture(130, 122, fill(oval(65, 61, 64, 58), around('#4a3a7c', 0.5, ['#4a3a7c', 0.34], ['#4a3a7c', 0]))),
} satisfies Pictures;
