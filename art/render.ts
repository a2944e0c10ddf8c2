// Draws the pictures of art/pictures/ into www/public/images/, in parallel and only those whose drawing has changed.
import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { dirname } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import sharp from 'sharp';
import type { Picture, Pictures } from './drawing.ts';

const sources = fileURLToPath(new URL('./pictures/', import.meta.url));
const images = fileURLToPath(new URL('../www/public/images/', import.meta.url));
/** What was drawn last time. Beside the packages, since it is as easily made again as they are. */
const record = fileURLToPath(new URL('../node_modules/.cache/drawn.json', import.meta.url));

/** Every picture of the game by its id. Two drawings under one id are a mistake. */
export async function allPictures(whenBroken?: (file: string, error: unknown) => void): Promise<Map<string, Picture>> {
  const found = new Map<string, Picture>();
  for (const file of (await readdir(sources, { recursive: true })).filter((name) => name.endsWith('.ts')).sort()) {
    let pictures: Pictures;
    try {
      pictures = ((await import(pathToFileURL(sources + file).href)) as { default: Pictures }).default;
    } catch (error) {
      if (!whenBroken) throw error;
      whenBroken(file, error);
      continue;
    }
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

async function render() {
  const pictures = await allPictures();
  await mkdir(images, { recursive: true });
  const drawn: Record<string, string> = await readRecord();
  const there = new Set(await readdir(images));
  const waiting: [string, Picture, string][] = [];
  for (const [id, picture] of pictures) {
    const mark = createHash('sha1').update(picture.svg).digest('base64');
    if (drawn[id] !== mark || !there.has(`${id}.png`)) waiting.push([id, picture, mark]);
  }
  for (const id of Object.keys(drawn).filter((name) => !pictures.has(name))) {
    await rm(`${images}${id}.png`, { force: true });
    delete drawn[id];
  }
  const count = waiting.length;
  await Promise.all(
    Array.from({ length: availableParallelism() }, async () => {
      for (let next = waiting.pop(); next; next = waiting.pop()) {
        const [id, picture, mark] = next;
        await sharp(Buffer.from(picture.svg)).png({ compressionLevel: 9 }).toFile(`${images}${id}.png`);
        drawn[id] = mark;
      }
    }),
  );
  await mkdir(dirname(record), { recursive: true });
  // Written beside and then put in place, so that a second run at the same time never reads half of it.
  await writeFile(`${record}.${process.pid}`, JSON.stringify(drawn));
  await rename(`${record}.${process.pid}`, record);
  if (count) console.log(`${count} pictures drawn`);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await render();
