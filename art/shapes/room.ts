// What rooms and the things in them are drawn with, beyond the common shapes: boxes, flat flowers, shadows on the ground and
// the bed's plane.
import { fill, oval, type Point, type Shapes, together } from '../drawing.ts';
import { around } from '../paints.ts';
import { at, within } from '../places.ts';

export interface Look {
  fill?: string;
  line?: string;
  width?: number;
  opacity?: number;
  dash?: string;
}

/** A shape of any paint, with or without an outline. */
export function piece(path: string, { fill, line, width = 1.5, opacity, dash }: Look): string {
  const looks = { fill, stroke: line, 'stroke-width': line && width, opacity, 'stroke-dasharray': dash };
  const written = Object.entries(looks).map(([name, value]) => (value === undefined ? '' : ` ${name}="${value}"`));
  return `<path d="${path}"${written.join('')}/>`;
}

/** The path of a rectangle with round corners. */
export function box(x: number, y: number, width: number, height: number, round = 0): string {
  const turn = (dx: number, dy: number) => (round ? `a${round} ${round} 0 0 1 ${dx} ${dy}` : '');
  return `M${x + round} ${y}h${width - 2 * round}${turn(round, round)}v${height - 2 * round}${turn(-round, round)}h${2 * round - width}${turn(-round, -round)}v${2 * round - height}${turn(round, -round)}z`;
}

/** A flat flower for wallpaper and cloth. */
export function blossom(x: number, y: number, radius: number, petals: string, middle: string): string {
  const petal = (turn: number) =>
    at(0, 0, { turn }, fill(oval(0, -radius * 0.58, radius * 0.38, radius * 0.48), petals));
  return at(x, y, ...[0, 72, 144, 216, 288].map(petal), fill(oval(0, 0, radius * 0.28), middle));
}

/** The soft shadow that a thing throws on what it stands on. */
export const groundShadow = (x: number, y: number, across: number, down: number, strength = 0.4, colour = '#4a2a5e') =>
  fill(oval(x, y, across, down), around(colour, strength, [colour, strength * 0.75], [colour, 0]));

/** Shapes on an upright surface whose level lines fall by `slope` degrees to the right. */
export const leaning = (x: number, y: number, slope: number, ...shapes: Shapes[]) =>
  within([{ x, y, skew: [0, slope] }], ...shapes);

// The bed stands at an angle to the room. Its mattress, the blanket on it and the cover over whoever lies there are
// drawn on one plane: `along` runs from the foot (0) to the head (1), `over` from the wall side (0) to the near side (1).

const mattress = { farFoot: [372, 250], nearFoot: [480, 328], nearHead: [712, 240], farHead: [618, 176] } as const;

const between = (from: Point, to: Point, share: number): Point => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
];

export function onBed(along: number, over: number, height = 0): Point {
  const far = between(mattress.farFoot, mattress.farHead, along);
  const near = between(mattress.nearFoot, mattress.nearHead, along);
  const [x, y] = between(far, near, over);
  return [Math.round(x * 10) / 10, Math.round((y - height) * 10) / 10];
}

/** Lays a flat drawing, one unit to a point of the stage, on the bed so that its middle is at the given place. */
export const flatOnBed = (along: number, over: number, height: number, ...shapes: Shapes[]) =>
  `<g transform="matrix(0.86 -0.33 0.74 0.53 ${onBed(along, over, height).join(' ')})">${together(shapes)}</g>`;

/** The shade of the floor lamp on the stage; the night covers it once more, since the lamp is off then. */
export const lampShade = 'M744 122H784L800 176C801 180 798 182 794 182H734C730 182 727 180 728 176z';
