// What every picture is made of: paths, paints and a place to put them. A file under art/pictures/ looks like this:
//
//   export default {
//     Bitmap7: centred(120, 80, 0.5, form(oval(0, 0, 25, 16), gold), shine('M-14-6q8-6 16-5')),
//   } satisfies Pictures;
//
// art/README.md tells the rest on half a page.
import { definitionsIn, lit, short } from './paints.ts';

export { oval } from '../src/kit/path.ts';

export interface Picture {
  width: number;
  height: number;
  svg: string;
}

export type Pictures = Record<string, Picture>;

/** A material: its light, middle and dark colour and the colour of its outline. */
export type Tone = readonly [light: string, mid: string, dark: string, line: string];

export type Point = readonly [x: number, y: number];

/** One shape, or a list of them: later ones lie over earlier ones. */
export type Shapes = string | readonly Shapes[];

export const together = (shapes: Shapes): string =>
  typeof shapes === 'string' ? shapes : shapes.map(together).join('');

/** How thick outlines are, in stage points. */
export const pen = 1.9;

/** One picture of the given size in pixels. */
export function picture(width: number, height: number, ...shapes: Shapes[]): Picture {
  const body = together(shapes);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${definitionsIn(body)}<g fill="none" stroke-linejoin="round" stroke-linecap="round">${body}</g></svg>`;
  return { width, height, svg };
}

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
export const cutOff = (...shapes: Shapes[]) => `<g stroke-linecap="butt">${together(shapes)}</g>`;

/** The soft highlight on hair, glass and metal. */
export const shine = (path: string, width = 4, opacity = 0.5, colour = '#fff') => line(path, colour, width, opacity);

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
