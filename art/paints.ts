// What shapes are filled with: lights and shades. Gradients are made where they are used; ids and definitions look after
// themselves.
import { createHash } from 'node:crypto';

/** Gradients and clips by their ids. A picture takes along those that it uses. */
const definitions = new Map<string, string>();

export function define(write: (id: string) => string): string {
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

export const short = (value: number) => String(Math.round(value * 1000) / 1000);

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
