// Lets the kit draw in Node: a canvas package in place of the browser's, and the drawn pictures from disk.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { createCanvas, GlobalFonts, Image, Path2D } from '@napi-rs/canvas';
import { type Canvas, drawWith, type Image as Picture } from '../src/kit/canvas.ts';
import type { Images } from '../src/kit/symbols.ts';

const images = fileURLToPath(new URL('../www/public/images/', import.meta.url));
const pacifico = fileURLToPath(
  new URL('../node_modules/@fontsource/pacifico/files/pacifico-latin-400-normal.woff2', import.meta.url),
);

export function drawInNode() {
  drawWith({
    canvas: (width, height) => createCanvas(width, height) as unknown as Canvas,
    outline: (path) => new Path2D(path) as unknown as globalThis.Path2D,
  });
  if (existsSync(pacifico)) GlobalFonts.registerFromPath(pacifico, 'Pacifico');
}

/** The pictures on disk, each read when it is first asked for. */
export function drawnPictures(): Images {
  const there = new Set(existsSync(images) ? readdirSync(images) : []);
  const read = new Map<string, Picture>();
  return (id) => {
    if (!there.size) throw new Error('No picture is drawn yet: npm run art');
    if (!there.has(`${id}.png`)) return undefined;
    let picture = read.get(id);
    if (!picture) {
      const image = new Image();
      image.src = readFileSync(`${images}${id}.png`);
      picture = image as unknown as Picture;
      read.set(id, picture);
    }
    return picture;
  };
}
