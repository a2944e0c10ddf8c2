// Tivvy's window with its curtains, in the stage's own measure, and what can be seen through it by night and in the morning.
import { across, around, at, downwards, faded, inside, lit, oval, times } from '../drawing.ts';
import { cloud, star } from './nature.ts';
import { box, piece } from './room.ts';

/** Curtain rods, lamps and ribbons of the room. */
export const brass = lit('#fff6c9', '#ffd25a', '#d9912e');
const glass = 'M336 40H460V170H336z';

export function nightSky() {
  const stars: [number, number, number][] = [
    [348, 62, 1.5],
    [362, 96, 1.1],
    [377, 52, 1.2],
    [392, 118, 1.3],
    [412, 60, 1],
    [352, 128, 1],
    [425, 140, 1],
  ];
  const trail = times(11, (i) => {
    const t = i / 10;
    return at(
      346 + t * 56,
      146 - Math.sin(t * 3.6) * 26 - t * 14,
      piece(star(1.2 + t * 2.2, 4, 0.34), {
        fill: '#fff3b0',
        opacity: 0.35 + t * 0.6,
      }),
    );
  });
  return [
    piece(glass, { fill: downwards('#2b2a72', '#5c56b4', '#a790dc') }),
    piece(oval(418, 82, 44), { fill: around('#fff6c9', 0.6) }),
    piece(oval(418, 82, 17), { fill: lit('#fffdf0', '#ffe9a2', '#f6cf72') }),
    faded(
      0.45,
      piece(oval(413, 77, 3), { fill: '#e9bf62' }),
      piece(oval(423, 87, 3.8), { fill: '#e9bf62' }),
      piece(oval(424, 74, 1.8), { fill: '#e9bf62' }),
    ),
    ...stars.map(([x, y, r]) => at(x, y, piece(star(r * 1.9, 4, 0.4), { fill: '#fff' }))),
    ...hills('#6a5fb6', '#4b4597'),
    ...trail,
  ];
}

export const morningSky = () => [
  piece(glass, { fill: downwards('#7cc4fa', '#c4e6ff', '#ffe9c9') }),
  piece(oval(424, 128, 62), { fill: around('#fff3b8', 0.95) }),
  piece(oval(424, 128, 17), { fill: lit('#fffdf0', '#ffe680', '#ffc845') }),
  at(362, 72, piece(cloud(46, 19), { fill: '#ffffff', opacity: 0.95 })),
  at(438, 62, piece(cloud(34, 14), { fill: '#ffffff', opacity: 0.85 })),
  piece('M364 100Q368 95 372 100Q376 95 380 100M382 90Q385 86 388 90Q391 86 394 90', { line: '#5b7fb8', width: 1.6 }),
  ...hills('#b4e39a', '#7ccb74'),
];

const hills = (far: string, near: string) => [
  piece('M336 150C350 138 366 142 378 148C396 132 420 134 436 146C448 140 456 142 460 146V170H336z', { fill: far }),
  piece('M336 160C356 148 380 156 396 160C420 148 444 152 460 160V170H336z', { fill: near }),
];

export function window(...sky: string[]) {
  const curtain = [
    piece(
      'M316 30C320 70 322 110 318 140C316 164 306 182 300 194C316 203 338 202 350 194C346 176 352 150 356 118C360 86 358 56 360 30z',
      {
        fill: across('#ffc6dd', '#ff9fc6', '#ffd3e5', '#f58db8', '#ffb9d6'),
        line: '#c4628f',
        width: 1.5,
      },
    ),
    piece('M330 34C333 80 332 130 318 190M345 34C347 80 344 140 335 196', {
      line: '#d9709f',
      width: 1.3,
      opacity: 0.6,
    }),
    piece('M314 128C328 138 342 138 356 130L355 139C342 146 328 146 315 137z', {
      fill: brass,
      line: '#b4741e',
      width: 1.1,
    }),
  ];
  return [
    piece(box(326, 30, 144, 152, 6), { fill: downwards('#fffdf6', '#ecd4c6'), line: '#b98a6c', width: 1.5 }),
    inside(
      glass,
      ...sky,
      piece('M336 40H380L340 120H336z', { fill: '#fff', opacity: 0.09 }),
      piece('M398 40H412L352 170H338z', { fill: '#fff', opacity: 0.06 }),
    ),
    piece(box(394, 38, 7, 134, 2), { fill: '#fffaf0', line: '#d8b8a0', width: 0.8 }),
    piece(box(334, 100, 128, 7, 2), { fill: '#fffaf0', line: '#d8b8a0', width: 0.8 }),
    piece(box(318, 174, 160, 11, 5), { fill: downwards('#fffdf6', '#e6c8b4'), line: '#b98a6c', width: 1.4 }),
    ...curtain,
    at(796, 0, { scale: [-1, 1] }, ...curtain),
    piece(box(304, 21, 188, 11, 5.5), { fill: downwards('#f6c893', '#c17f4c'), line: '#8a5230', width: 1.5 }),
    piece(oval(304, 26.5, 8), { fill: brass, line: '#a8680f', width: 1.4 }),
    piece(oval(492, 26.5, 8), { fill: brass, line: '#a8680f', width: 1.4 }),
  ];
}
