// The magic globe's room: a round tower in violet and teal with gold. Its colours, and the room's own measure, in which the
// dais in its middle is 1 wide from the middle to the rim; so whatever stands in the room stands in one perspective.
import { radians } from '../../src/kit/matrix.ts';
import { edged, fill, line, oval, type Point, type Tone } from '../drawing.ts';
import { across, lit } from '../paints.ts';
import { gold } from '../palette.ts';
import { type Placing, times } from '../places.ts';

export const violet: Tone = ['#d9c8ff', '#a98bea', '#7454c4', '#4a3392'];
export const teal: Tone = ['#b4f5ea', '#4fc9c0', '#23909a', '#176470'];
export const ivory: Tone = ['#ffffff', '#f4ecff', '#cdbdec', '#8e7bbd'];

const eye = { level: 150, height: 578, away: 3.48, width: 510 };
/** From the middle of the dais to the wall. */
export const wallAt = 3.75;

/** The point of the stage where a point of the room shows; `angle` in degrees from the far side, clockwise. */
export function inRoom(angle: number, far: number, height = 0): Point {
  const turn = radians(angle);
  const depth = Math.max(eye.away + far * Math.cos(turn), 0.9);
  const across = 400 + (far * Math.sin(turn) * eye.width) / depth;
  return [Math.round(across * 10) / 10, Math.round((eye.level + (eye.height - height * eye.width) / depth) * 10) / 10];
}

/** Points along a circle about the middle of the room. */
export const arc = (far: number, height: number, from: number, to: number, steps = 48): Point[] =>
  times(steps + 1, (i) => inRoom(from + ((to - from) * i) / steps, far, height));

export const path = (points: readonly Point[], closed = true) =>
  `M${points.map((point) => point.join(' ')).join('L')}${closed ? 'z' : ''}`;

/** A piece of the round wall. */
export const wallPiece = (from: number, to: number, low: number, high: number, far = wallAt) =>
  path([...arc(far, high, from, to, 24), ...arc(far, low, to, from, 24)]);

/** A round table under a cloth. (x, y) is the middle of its top, `drop` how far the cloth hangs down. */
export function draped(
  x: number,
  y: number,
  wide: number,
  deep: number,
  drop: number,
  cloth: Tone,
  trim: string,
): string {
  const [light, mid, dark, edge] = cloth;
  const folds = 13;
  const hem = times(folds + 1, (i): Point => {
    const turn = (Math.PI * i) / folds;
    return [x + Math.cos(turn) * wide * 1.05, y + drop + Math.sin(turn) * deep * 0.9];
  });
  const waves = hem
    .slice(1)
    .map(([toX, toY], i) => `Q${(hem[i]![0] + toX) / 2} ${(hem[i]![1] + toY) / 2 + 7} ${toX} ${toY}`)
    .join('');
  const skirt = `M${x + wide} ${y}L${hem[0]!.join(' ')}${waves}L${x - wide} ${y}A${wide} ${deep} 0 0 0 ${x + wide} ${y}z`;
  const creases = hem.slice(1, -1).map(([toX, toY], i) => {
    const turn = (Math.PI * (i + 1)) / folds;
    const [fromX, fromY] = [x + Math.cos(turn) * wide, y + Math.sin(turn) * deep + 8];
    return line(`M${fromX} ${fromY}Q${fromX} ${(fromY + toY) / 2} ${toX} ${toY - 2}`, i % 2 ? dark : light, 3.4, 0.5);
  });
  const top = oval(x, y, wide, deep);
  const fringe = times(25, (i) => {
    const turn = (Math.PI * (i + 0.5)) / 25;
    return oval(x + Math.cos(turn) * wide * 1.005, y + 2.5 + Math.sin(turn) * deep * 1.03, 3.1, 3.6);
  }).join('');
  return [
    fill(skirt, across(dark, mid, light, mid, mid, dark)),
    ...creases,
    line(skirt, edge, 1.7),
    edged(fringe, gold[1], gold[3], 0.9),
    edged(top, lit(light, mid, dark), edge, 1.7),
    line(oval(x, y - 0.5, wide * 0.88, deep * 0.86), trim, 1.4, 0.8),
  ].join('');
}

/** Where the room shows what is drawn to stand in its perspective. */
export const placed = {
  headPhone: { x: 303.3, y: 93.4, scale: [0.181, 0.216], turn: -4.5, pivot: [1.3, 0.8] },
  musicPlayer: { x: 220.2, y: 90.1, scale: 1.768, skew: [9.1, -170.9], pivot: [-0.1, 0] },
  ribbon: { x: 501, y: 448.7, scale: [0.176, 0.163], skew: [-121.1, 58.9], pivot: [1.6, 0.4] },
  table: { x: 408, y: 430.9, scale: [0.671, 0.894], pivot: [0.5, 0.2] },
  rightCorner: { x: 674.4, y: 437.7, scale: [0.645, 0.77], skew: [30, 22.2], pivot: [0.4, 0] },
  sunlight: { x: 523, y: 301, scale: [0.093, 2.101], skew: [-87.9, 108.2], pivot: [-0.1, 0.1] },
} as const satisfies Record<string, Placing>;
