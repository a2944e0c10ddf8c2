// Tivvy's window with its curtains, in the stage's own measure, and what can be seen through it by night and in the morning.
import { edged, fill, line, oval } from '../drawing.ts';
import { across, around, downwards, lit } from '../paints.ts';
import { at, faded, inside, spots, times } from '../places.ts';
import { cloud, star } from './nature.ts';
import { box } from './room.ts';

/** Curtain rods, lamps and ribbons of the room. */
export const brass = lit('#fff6c9', '#ffd25a', '#d9912e');
/**
 * The opening, 124 by 130. Both skies fill it and `window` cuts to it; the second curtain is
 * mirrored about its middle, x 398.
 */
const glass = 'M336 40H460V170H336z';

/**
 * `hills` is declared further down, which works because it is read only when this runs; a call
 * before that line has been reached would throw.
 */
export function nightSky() {
  const stars: [number, number, number][] = spots(
    '348 62 1.5, 362 96 1.1, 377 52 1.2, 392 118 1.3, 412 60 1, 352 128 1, 425 140 1',
  );
  // Eleven stars, with t from 0 to 1, climb from (346, 146) to about (374, 114) and sink to about
  // (402, 143.5), growing from 1.2 to 3.4 and from 0.35 to 0.95 in opacity.
  const trail = times(11, (i) => {
    const t = i / 10;
    return at(346 + t * 56, 146 - Math.sin(t * 3.6) * 26 - t * 14, [
      fill(star(1.2 + t * 2.2, 4, 0.34), '#fff3b0', 0.35 + t * 0.6),
    ]);
  });
  // The trail comes after the hills, which would otherwise cover its low first stars.
  return [
    fill(glass, downwards('#2b2a72', '#5c56b4', '#a790dc')),
    fill(oval(418, 82, 44), around('#fff6c9', 0.6)),
    fill(oval(418, 82, 17), lit('#fffdf0', '#ffe9a2', '#f6cf72')),
    faded(0.45, [
      fill(oval(413, 77, 3), '#e9bf62'),
      fill(oval(423, 87, 3.8), '#e9bf62'),
      fill(oval(424, 74, 1.8), '#e9bf62'),
    ]),
    ...stars.map(([x, y, r]) => at(x, y, fill(star(r * 1.9, 4, 0.4), '#fff'))),
    ...hills('#6a5fb6', '#4b4597'),
    ...trail,
  ];
}

/**
 * The hills come last and hide the foot of the sun, which reaches y 145. The glow runs to x 486,
 * past the glass, and relies on `window` to cut it.
 */
export const morningSky = () => [
  fill(glass, downwards('#7cc4fa', '#c4e6ff', '#ffe9c9')),
  fill(oval(424, 128, 62), around('#fff3b8', 0.95)),
  fill(oval(424, 128, 17), lit('#fffdf0', '#ffe680', '#ffc845')),
  at(362, 72, fill(cloud(46, 19), '#ffffff', 0.95)),
  at(438, 62, fill(cloud(34, 14), '#ffffff', 0.85)),
  line('M364 100Q368 95 372 100Q376 95 380 100M382 90Q385 86 388 90Q391 86 394 90', '#5b7fb8', 1.6),
  ...hills('#b4e39a', '#7ccb74'),
];

const hills = (far: string, near: string) => [
  fill('M336 150C350 138 366 142 378 148C396 132 420 134 436 146C448 140 456 142 460 146V170H336z', far),
  fill('M336 160C356 148 380 156 396 160C420 148 444 152 460 160V170H336z', near),
];

export function window(...sky: string[]) {
  // Drawn for the left and used twice: 796 - x sends 316 to 480 and 360 to 436.
  const curtain = [
    edged(
      'M316 30C320 70 322 110 318 140C316 164 306 182 300 194C316 203 338 202 350 194C346 176 352 150 356 118C360 86 358 56 360 30z',
      across('#ffc6dd', '#ff9fc6', '#ffd3e5', '#f58db8', '#ffb9d6'),
      '#c4628f',
      1.5,
    ),
    line('M330 34C333 80 332 130 318 190M345 34C347 80 344 140 335 196', '#d9709f', 1.3, 0.6),
    edged('M314 128C328 138 342 138 356 130L355 139C342 146 328 146 315 137z', brass, '#b4741e', 1.1),
  ];
  // The bars reach 2 units past the glass at each end, so no gap shows at the frame. The rod
  // follows the curtains and covers their tops: it reaches down to y 32, and they start at 30.
  return [
    edged(box(326, 30, 144, 152, 6), downwards('#fffdf6', '#ecd4c6'), '#b98a6c', 1.5),
    inside(glass, [
      ...sky,
      fill('M336 40H380L340 120H336z', '#fff', 0.09),
      fill('M398 40H412L352 170H338z', '#fff', 0.06),
    ]),
    edged(box(394, 38, 7, 134, 2), '#fffaf0', '#d8b8a0', 0.8),
    edged(box(334, 100, 128, 7, 2), '#fffaf0', '#d8b8a0', 0.8),
    edged(box(318, 174, 160, 11, 5), downwards('#fffdf6', '#e6c8b4'), '#b98a6c', 1.4),
    ...curtain,
    at(796, 0, { scale: [-1, 1] }, ...curtain),
    edged(box(304, 21, 188, 11, 5.5), downwards('#f6c893', '#c17f4c'), '#8a5230', 1.5),
    edged(oval(304, 26.5, 8), brass, '#a8680f', 1.4),
    edged(oval(492, 26.5, 8), brass, '#a8680f', 1.4),
  ];
}
