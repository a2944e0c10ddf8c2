// What every picture is made of: paths, paints and a place to put them. A file under art/pictures/ looks like this:
//
//   export default {
//     Bitmap7: picture(120, 80, inPoints(0.5, [60, 40], form(oval(0, 0, 25, 16), gold), shine('M-14-6q8-6 16-5'))),
//   } satisfies Pictures;
//
// art/README.md tells the rest on half a page.
import { createHash } from 'node:crypto';

export interface Picture {
  width: number;
  height: number;
  svg: string;
}

export type Pictures = Record<string, Picture>;

/** A material: its light, middle and dark colour and the colour of its outline. */
export type Tone = readonly [light: string, mid: string, dark: string, line: string];

export type Point = readonly [x: number, y: number];

/** How thick outlines are, in stage points. */
export const pen = 1.9;

/** Gradients and clips by their ids. A picture takes along those that it uses. */
const definitions = new Map<string, string>();

function define(write: (id: string) => string): string {
  const id = `d${createHash('sha1').update(write('')).digest('hex').slice(0, 8)}`;
  definitions.set(id, write(id));
  return `url(#${id})`;
}

/** The gradients and clips that some shapes use, and those that these use in turn. */
export function definitionsIn(shapes: string): string {
  const found = new Set<string>();
  const collect = (svg: string) => {
    for (const [, id = ''] of svg.matchAll(/url\(#(\w+)\)/g)) {
      if (found.has(id)) continue;
      found.add(id);
      collect(definitions.get(id) ?? '');
    }
  };
  collect(shapes);
  return `<defs>${[...found].map((id) => definitions.get(id) ?? '').join('')}</defs>`;
}

const short = (value: number) => String(Math.round(value * 1000) / 1000);

/** One picture of the given size in pixels; later shapes lie over earlier ones. */
export function picture(width: number, height: number, ...shapes: string[]): Picture {
  const body = shapes.join('');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${definitionsIn(body)}<g fill="none" stroke-linejoin="round" stroke-linecap="round">${body}</g></svg>`;
  return { width, height, svg };
}

// Many of a kind

/** What `draw` makes, as often as told: `...times(12, (i) => at(i * 20, 0, crown()))`. */
export const times = <Drawn>(count: number, draw: (i: number) => Drawn): Drawn[] =>
  Array.from({ length: count }, (_, i) => draw(i));

/** A place and whatever else is told of it in numbers: its size, its turn. */
export type Spot = readonly [x: number, y: number, more: number, still: number, further: number];

/** Places as one writes them down: `spots('70 70 12, 180 128 8').map(([x, y, size]) => at(x, y, sparkle(size)))`. */
export const spots = <Place extends readonly number[] = Spot>(places: string) =>
  places.split(',').map((place) => place.trim().split(/\s+/).map(Number) as readonly number[] as Place);

// Places

/**
 * Shapes drawn in stage points, so that every outline comes out equally thick on the stage. `scale` is how large the
 * game shows the picture's pixels there, `origin` the pixel at which the point (0, 0) lies.
 */
export function inPoints(scale: number | Point, origin: Point, ...shapes: string[]): string {
  const [across, down] = typeof scale === 'number' ? [scale, scale] : scale;
  return `<g transform="translate(${short(origin[0])} ${short(origin[1])}) scale(${short(1 / across)} ${short(1 / down)})">${shapes.join('')}</g>`;
}

/** How shapes lie at their place; `turn` in degrees, clockwise. */
interface Lying {
  turn?: number;
  scale?: number | Point;
}

/** Shapes moved to (x, y): `at(40, 20, crown())` or `at(40, 20, { turn: 30, scale: 0.5 }, crown())`. */
export function at(x: number, y: number, lying: Lying, ...shapes: string[]): string;
export function at(x: number, y: number, ...shapes: string[]): string;
export function at(x: number, y: number, lying: Lying | string = '', ...shapes: string[]): string {
  if (typeof lying === 'string') return at(x, y, {}, lying, ...shapes);
  const { turn, scale } = lying;
  const turned = turn ? ` rotate(${short(turn)})` : '';
  const scaled = scale ? ` scale(${[scale].flat().map(short).join(' ')})` : '';
  return `<g transform="translate(${short(x)} ${short(y)})${turned}${scaled}">${shapes.join('')}</g>`;
}

/** Shapes as a mirror standing on x = 0 shows them. */
export const mirrored = (...shapes: string[]) => `<g transform="scale(-1 1)">${shapes.join('')}</g>`;

/** Shapes and their mirror image. */
export const both = (...shapes: string[]) => shapes.join('') + mirrored(...shapes);

/** Only what lies within the outline. */
export function inside(path: string, ...shapes: string[]): string {
  const clip = define((id) => `<clipPath id="${id}"><path d="${path}"/></clipPath>`);
  return `<g clip-path="${clip}">${shapes.join('')}</g>`;
}

export const faded = (opacity: number, ...shapes: string[]) => `<g opacity="${opacity}">${shapes.join('')}</g>`;

// Paints

type Stop = string | readonly [colour: string, opacity: number];

const stops = (colours: readonly Stop[]) =>
  colours
    .map((stop, i) => {
      const [colour, opacity] = typeof stop === 'string' ? [stop, 1] : stop;
      const seen = opacity === 1 ? '' : ` stop-opacity="${opacity}"`;
      return `<stop offset="${short(i / (colours.length - 1))}" stop-color="${colour}"${seen}/>`;
    })
    .join('');

/** Colours from the light at the upper left to the shade at the lower right of a shape. */
export const lit = (...colours: Stop[]) =>
  define((id) => `<radialGradient id="${id}" cx=".38" cy=".26" r=".86">${stops(colours)}</radialGradient>`);

/** Colours from top to bottom. */
export const downwards = (...colours: Stop[]) =>
  define((id) => `<linearGradient id="${id}" x2="0" y2="1">${stops(colours)}</linearGradient>`);

/** Colours from left to right. */
export const across = (...colours: Stop[]) =>
  define((id) => `<linearGradient id="${id}">${stops(colours)}</linearGradient>`);

/** Colours from the middle to the edge; one colour alone fades out, for blush, glows and shadows. */
export const around = (colour: string, opacity = 1, ...more: Stop[]) =>
  define(
    (id) =>
      `<radialGradient id="${id}">${stops([[colour, opacity], ...(more.length ? more : [[colour, 0] as const])])}</radialGradient>`,
  );

/** One light that falls on several shapes: colours from the point (x, y) outwards, wherever the shapes lie. */
export const spread = (x: number, y: number, radius: number, ...colours: Stop[]) =>
  define(
    (id) =>
      `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${short(x)}" cy="${short(y)}" r="${short(radius)}">${stops(colours)}</radialGradient>`,
  );

// Shapes

/** A shape of any paint, with its outline. */
export const edged = (path: string, paint: string, edge: string, width = pen) =>
  `<path d="${path}" fill="${paint}" stroke="${edge}" stroke-width="${width}"/>`;

/** A shape of some material: lit from the upper left and outlined. */
export const form = (path: string, [light, mid, dark, edge]: Tone, width = pen) =>
  edged(path, lit(light, mid, dark), edge, width);

/** A filled shape without an outline. */
export const fill = (path: string, paint: string, opacity = 1) =>
  `<path d="${path}" fill="${paint}"${opacity === 1 ? '' : ` opacity="${opacity}"`}/>`;

/** A line with round ends. */
export const line = (path: string, colour: string, width = pen, opacity = 1) =>
  `<path d="${path}" stroke="${colour}" stroke-width="${width}"${opacity === 1 ? '' : ` opacity="${opacity}"`}/>`;

/** A cord, a stalk or a rod along a path: `width` with its outline, `inner` without. */
export const cord = (path: string, tone: Tone, width: number, inner: number) =>
  line(path, tone[3], width) + line(path, tone[1], inner);

/** Lines that end squarely, where they run into a neighbouring picture. */
export const cutOff = (...shapes: string[]) => `<g stroke-linecap="butt">${shapes.join('')}</g>`;

/** The soft highlight on hair, glass and metal. */
export const shine = (path: string, width = 4, opacity = 0.5, colour = '#fff') => line(path, colour, width, opacity);

/** The path of an ellipse. */
export const oval = (x: number, y: number, across: number, down = across) =>
  `M${short(x - across)} ${short(y)}a${across} ${down} 0 1 0 ${2 * across} 0a${across} ${down} 0 1 0 ${-2 * across} 0z`;

/** The path of a soft closed outline through the points, in their order. */
export function round(...points: Point[]): string {
  const n = points.length;
  const point = (i: number) => points[(i + n) % n] as Point;
  const curves = points.map((_, i) => {
    const [before, from, to, after] = [point(i - 1), point(i), point(i + 1), point(i + 2)];
    const bend = [from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6];
    const meet = [to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6];
    return `C${[...bend, ...meet, ...to].map(short).join(' ')}`;
  });
  return `M${point(0).map(short).join(' ')}${curves.join('')}z`;
}
