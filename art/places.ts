// Where shapes lie: moved, turned and mirrored, cut out, strewn about, or told as a clip of the game shows them.
import { combine, identity, type Matrix, matrixOf, type Placing as Placed } from '../src/kit/matrix.ts';
import { type Picture, type Pictures, type Point, picture, type Shapes, together } from './drawing.ts';
import { define, short } from './paints.ts';

/**
 * A picture drawn in stage points, so that every outline comes out equally thick on the stage. `anchor` is the pixel
 * at which the point (0, 0) lies, `shown` how large the game shows its pixels there.
 */
export const anchored = (width: number, height: number, anchor: Point, shown: number | Point, ...shapes: Shapes[]) =>
  picture(width, height, inPoints(anchor, shown, ...shapes));

/** The same around the picture's own middle. */
export const centred = (width: number, height: number, shown: number | Point, ...shapes: Shapes[]) =>
  anchored(width, height, [width / 2, height / 2], shown, ...shapes);

/** Shapes in stage points, for a part of a picture. */
export function inPoints(anchor: Point, shown: number | Point, ...shapes: Shapes[]): string {
  const [across, down] = typeof shown === 'number' ? [shown, shown] : shown;
  return `<g transform="translate(${short(anchor[0])} ${short(anchor[1])}) scale(${short(1 / across)} ${short(1 / down)})">${together(shapes)}</g>`;
}

/** How shapes lie at their place; `turn` in degrees, clockwise. */
interface Lying {
  turn?: number;
  scale?: number | Point;
}

/** Shapes moved to (x, y): `at(40, 20, crown())` or `at(40, 20, { turn: 30, scale: 0.5 }, crown())`. */
export function at(x: number, y: number, lying: Lying, ...shapes: Shapes[]): string;
export function at(x: number, y: number, ...shapes: Shapes[]): string;
export function at(x: number, y: number, first: Lying | Shapes = '', ...shapes: Shapes[]): string {
  if (typeof first === 'string' || 'length' in first) return at(x, y, {}, first, ...shapes);
  const { turn, scale } = first;
  const turned = turn ? ` rotate(${short(turn)})` : '';
  const scaled = scale ? ` scale(${[scale].flat().map(short).join(' ')})` : '';
  return `<g transform="translate(${short(x)} ${short(y)})${turned}${scaled}">${together(shapes)}</g>`;
}

/** Shapes as a mirror standing on x = 0 shows them. */
export const mirrored = (...shapes: Shapes[]) => `<g transform="scale(-1 1)">${together(shapes)}</g>`;

/** Shapes and their mirror image. */
export const both = (...shapes: Shapes[]) => together(shapes) + mirrored(...shapes);

/** Only what lies within the outline. */
export function inside(path: string, ...shapes: Shapes[]): string {
  const clip = define((id) => `<clipPath id="${id}"><path d="${path}"/></clipPath>`);
  return `<g clip-path="${clip}">${together(shapes)}</g>`;
}

/** Shapes as far as light falls on them: all there where `light` is white, gone where there is none. */
export function masked(light: string, ...shapes: Shapes[]): string {
  const mask = define(
    (id) => `<mask id="${id}" maskUnits="userSpaceOnUse" x="-800" y="-800" width="1700" height="1700">${light}</mask>`,
  );
  return `<g mask="${mask}">${together(shapes)}</g>`;
}

/** Shapes that thin out from left to right: all there at one point, gone at the other. */
export function thinning(from: number, to: number, ...shapes: Shapes[]): string {
  const light = define(
    (id) =>
      `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${from}" x2="${to}"><stop stop-color="#fff"/><stop offset="1" stop-color="#000"/></linearGradient>`,
  );
  return masked(`<path d="M-100-100H900V600H-100z" fill="${light}"/>`, ...shapes);
}

export const faded = (opacity: number, ...shapes: Shapes[]) => `<g opacity="${opacity}">${together(shapes)}</g>`;

// Many of a kind

export { times } from '../src/kit/list.ts';

/** Pictures whose ids are counted up: `...numbered('_281', shoes, onFoot)` makes _281, _282 and so on. */
export function numbered<Row>(first: string, rows: readonly Row[], draw: (row: Row, i: number) => Picture): Pictures {
  const [, name = '', number] = /^(.*?)([0-9]+)$/.exec(first) ?? [];
  return Object.fromEntries(rows.map((row, i) => [`${name}${Number(number) + i}`, draw(row, i)]));
}

/** A place and whatever else is told of it in numbers: its size, its turn. */
export type Spot = readonly [x: number, y: number, more: number, still: number, further: number];

/** Places as one writes them down: `spots('70 70 12, 180 128 8').map(([x, y, size]) => at(x, y, sparkle(size)))`. */
export const spots = <Place extends readonly number[] = Spot>(places: string) =>
  places.split(',').map((place) => place.trim().split(/\s+/).map(Number) as readonly number[] as Place);

// Places in the words of the game's clips, for drawings that have to fit where a clip shows them. Where several are told, they
// lead from the stage or the figure inwards:
//
//   _86: picture(338, 202, asShown([{ x: 365, y: 212, scale: 0.66 }], fill('M372 250L510 209z', '#bfe6ff')))

export interface Placing extends Partial<Placed> {
  scale?: number | Point;
  /** Across and down; [0, 180] mirrors left to right. */
  skew?: Point;
  /** The part's own point that comes to lie at (x, y). */
  pivot?: Point;
}

export const put = (x: number, y: number, scale: number | Point = 1, skew: Point = [0, 0]): Placing => ({
  x,
  y,
  scale,
  skew,
});

function shown(places: readonly Placing[]): Matrix {
  let matrix = identity();
  for (const { scale = 1, skew = [0, 0], pivot = [0, 0], ...place } of places) {
    const [scaleX, scaleY] = typeof scale === 'number' ? [scale, scale] : scale;
    const [[skewX, skewY], [pivotX, pivotY]] = [skew, pivot];
    const whole = { x: 0, y: 0, scaleX, scaleY, turn: 0, skewX, skewY, pivotX, pivotY, ...place };
    matrix = combine(matrix, matrixOf(whole), identity());
  }
  return matrix;
}

const moved = (by: readonly number[], shapes: Shapes) =>
  `<g transform="matrix(${by.map((value) => value.toFixed(5)).join(' ')})">${together(shapes)}</g>`;

/** Shapes where a clip shows them. */
export function within(places: readonly Placing[], ...shapes: Shapes[]): string {
  const { a, b, c, d, x, y } = shown(places);
  return moved([a, b, c, d, x, y], shapes);
}

/** Shapes told in the points of the stage or the figure, for a picture that is shown turned, mirrored or squeezed there. */
export function asShown(places: readonly Placing[], ...shapes: Shapes[]): string {
  const { a, b, c, d, x, y } = shown(places);
  const size = a * d - b * c;
  return moved(
    [d, -b, -c, a, c * y - d * x, b * x - a * y].map((value) => value / size),
    shapes,
  );
}
