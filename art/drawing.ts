// What every picture is made of: a size and SVG shapes. A picture file under art/pictures/ looks like this:
//
//   export default {
//     Bitmap7: picture(120, 80, shape('M10 40 q50 -60 100 0z', { fill: shade('#ffd9ea', '#ff9cc8'), line: '#c9447f' })),
//   } satisfies Pictures;

export interface Picture {
  width: number;
  height: number;
  svg: string;
}

export type Pictures = Record<string, Picture>;

/** One picture of the given size in pixels; later shapes lie over earlier ones. */
export function picture(width: number, height: number, ...shapes: string[]): Picture {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${shapes.join('')}</svg>`;
  return { width, height, svg };
}
