// Draws the pictures of art/pictures/ into www/public/images/ and those of art/page.ts into www/public/pictures/, in
// parallel and only those whose drawing has changed.
import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { dirname } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import sharp, { type PngOptions, type Raw } from 'sharp';
import { isPath } from '../src/kit/path.ts';
import type { Picture, Pictures } from './drawing.ts';
import page from './page.ts';

const sources = fileURLToPath(new URL('./pictures/', import.meta.url));
const shipped = fileURLToPath(new URL('../www/public/', import.meta.url));
/** What was drawn last time. Beside the packages, since it is as easily made again as they are. */
const record = fileURLToPath(new URL('../node_modules/.cache/drawn.json', import.meta.url));

/** The pictures of every file of art/pictures/. */
export async function picturesByFile(
  whenBroken?: (file: string, error: unknown) => void,
): Promise<Map<string, Pictures>> {
  const files = new Map<string, Pictures>();
  for (const file of (await readdir(sources, { recursive: true })).filter((name) => name.endsWith('.ts')).sort()) {
    try {
      const { default: pictures } = (await import(pathToFileURL(sources + file).href)) as { default?: Pictures };
      if (!pictures) throw new Error(`art/pictures/${file} draws nothing: its table has to follow "export default"`);
      for (const [id, picture] of Object.entries(pictures)) findSlips(`${id}, in art/pictures/${file},`, picture);
      files.set(file, pictures);
    } catch (error) {
      if (!whenBroken) throw error;
      whenBroken(file, error);
    }
  }
  return files;
}

/** A path with a slip would simply not be seen. */
function findSlips(name: string, { svg }: Picture) {
  const odd = svg.match(/NaN|undefined|Infinity/);
  if (odd) throw new Error(`${name} has ${odd[0]} in place of a number`);
  for (const [, path] of svg.matchAll(/ d="([^"]*)"/g)) {
    if (!isPath(path!)) throw new Error(`${name} has a slip in the path ${path}`);
  }
}

/** Every picture of the game by its id. Two drawings under one id are a mistake. */
export async function allPictures(whenBroken?: (file: string, error: unknown) => void): Promise<Map<string, Picture>> {
  const found = new Map<string, Picture>();
  for (const [file, pictures] of await picturesByFile(whenBroken)) {
    for (const [id, picture] of Object.entries(pictures)) {
      if (found.has(id)) throw new Error(`${file} draws ${id}, which another file draws too`);
      found.set(id, picture);
    }
  }
  return found;
}

async function readRecord(): Promise<Record<string, string>> {
  try {
    return JSON.parse(await readFile(record, 'utf8'));
  } catch {
    return {};
  }
}

/** Every picture by the file that it is drawn into. */
async function allFiles(): Promise<Map<string, Picture>> {
  const game = [...(await allPictures())].map(([id, picture]) => [`images/${id}.png`, picture] as const);
  const around = Object.entries(page).map(([name, picture]) => [`pictures/${name}`, picture] as const);
  return new Map([...game, ...around]);
}

/** As many colours as a picture needs, up to 256. */
const painting: PngOptions = { palette: true, quality: 90, dither: 0.6 };

/** How far a picture may lie from its drawing, on average, in steps of 255. */
const tolerance = 3;

/**
 * Below this many bytes to a pixel a picture is one large and even light. It is small as it is, and 256 colours would
 * lie on it in bands.
 */
const even = 0.01;

/** Below this many bytes it is not worth looking for a smaller file. */
const smallEnough = 1500;

/**
 * A picture that covers the stage is mostly sky, wall and lawn, and the grain of 256 colours would lie on all of them. So
 * it keeps its colours, told in steps so small that nobody sees them.
 */
const step = 3;
const coversTheStage = (pixels: Buffer, { width, height }: Raw) => {
  if (width < 800 || height < 480) return false;
  let seen = 0;
  for (let alpha = 3; alpha < pixels.length; alpha += 4 * 97) seen += pixels[alpha]! === 255 ? 1 : 0;
  return seen > pixels.length / 4 / 97 / 2;
};

/** Pictures are drawn anew when this changes, too. */
const way = JSON.stringify([painting, tolerance, even, smallEnough, step]);

/**
 * A film of light and the beams of a wonder are enlarged until the grain of 256 colours would show as streaks, and the night
 * over the bedroom would lie on bed and pillow as sand. So they keep all of them.
 */
const keepsColours = (file: string) =>
  file.startsWith('images/light-') || ['images/wonder-beams.png', 'images/_717.png'].includes(file);

/** A small file that shows the pixels: with 256 colours if these suffice, else the better of two ways to write all. */
async function compact(pixels: Buffer, raw: Raw): Promise<Buffer> {
  const write = (options: PngOptions) =>
    sharp(pixels, { raw })
      .png({ compressionLevel: 9, ...options })
      .toBuffer();
  if (coversTheStage(pixels, raw)) {
    for (let i = 0; i < pixels.length; i++)
      if (i % 4 < 3) pixels[i] = Math.min(255, Math.round(pixels[i]! / step) * step);
    const ways = await Promise.all([write({}), write({ adaptiveFiltering: true })]);
    return ways[0].length < ways[1].length ? ways[0] : ways[1];
  }
  const plain = await write({});
  if (plain.length < Math.max(smallEnough, raw.width * raw.height * even)) return plain;
  const fewColours = await write(painting);
  if (difference(pixels, await sharp(fewColours).ensureAlpha().raw().toBuffer()) < tolerance) return fewColours;
  const filtered = await write({ adaptiveFiltering: true });
  return plain.length < filtered.length ? plain : filtered;
}

/** Between what two pictures show, so colours count as much as they can be seen through. Every seventh pixel will do. */
function difference(one: Buffer, other: Buffer): number {
  const step = 4 * 7;
  let sum = 0;
  for (let pixel = 0; pixel < one.length; pixel += step) {
    const opacity = one[pixel + 3]!;
    const otherOpacity = other[pixel + 3]!;
    sum += (opacity - otherOpacity) ** 2;
    for (let channel = pixel; channel < pixel + 3; channel++) {
      sum += ((one[channel]! * opacity - other[channel]! * otherOpacity) / 255) ** 2;
    }
  }
  return Math.sqrt((sum * step) / one.length / 4);
}

async function draw(file: string, { svg }: Picture) {
  const image = sharp(Buffer.from(svg));
  if (file.endsWith('.jpg')) {
    await image.jpeg({ quality: 86 }).toFile(shipped + file);
    return;
  }
  const { data, info } = await image.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const raw = { width: info.width, height: info.height, channels: 4 } as const;
  const small = keepsColours(file) ? sharp(data, { raw }).png({ compressionLevel: 9 }).toBuffer() : compact(data, raw);
  await writeFile(shipped + file, await small);
}

async function render() {
  const pictures = await allFiles();
  for (const folder of ['images', 'pictures']) await mkdir(shipped + folder, { recursive: true });
  const drawn: Record<string, string> = await readRecord();
  const there = new Set(await readdir(shipped, { recursive: true }));
  const waiting: [string, Picture, string][] = [];
  for (const [file, picture] of pictures) {
    const mark = createHash('sha1')
      .update((keepsColours(file) ? `all colours ${way}` : way) + picture.svg)
      .digest('base64');
    if (drawn[file] !== mark || !there.has(file)) waiting.push([file, picture, mark]);
  }
  for (const file of Object.keys(drawn).filter((name) => !pictures.has(name))) {
    await rm(shipped + file, { force: true });
    delete drawn[file];
  }
  const count = waiting.length;
  if (count) console.log(`Drawing ${count} pictures`);
  await Promise.all(
    Array.from({ length: availableParallelism() }, async () => {
      for (let next = waiting.pop(); next; next = waiting.pop()) {
        const [file, picture, mark] = next;
        await draw(file, picture);
        drawn[file] = mark;
      }
    }),
  );
  await mkdir(dirname(record), { recursive: true });
  // Written beside and then put in place, so that a second run at the same time never reads half of it.
  await writeFile(`${record}.${process.pid}`, JSON.stringify(drawn));
  await rename(`${record}.${process.pid}`, record);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await render();
