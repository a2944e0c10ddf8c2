// Draws the pictures of art/pictures/ into www/public/images/ and those of art/page.ts into www/public/pictures/, in
// parallel and only those whose drawing has changed.
import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { dirname } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import sharp from 'sharp';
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
      files.set(file, ((await import(pathToFileURL(sources + file).href)) as { default: Pictures }).default);
    } catch (error) {
      if (!whenBroken) throw error;
      whenBroken(file, error);
    }
  }
  return files;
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

async function draw(file: string, { svg }: Picture) {
  const image = sharp(Buffer.from(svg));
  await (file.endsWith('.jpg') ? image.jpeg({ quality: 86 }) : image.png({ compressionLevel: 9 })).toFile(
    shipped + file,
  );
}

async function render() {
  const pictures = await allFiles();
  for (const folder of ['images', 'pictures']) await mkdir(shipped + folder, { recursive: true });
  const drawn: Record<string, string> = await readRecord();
  const there = new Set(await readdir(shipped, { recursive: true }));
  const waiting: [string, Picture, string][] = [];
  for (const [file, picture] of pictures) {
    const mark = createHash('sha1').update(picture.svg).digest('base64');
    if (drawn[file] !== mark || !there.has(file)) waiting.push([file, picture, mark]);
  }
  for (const file of Object.keys(drawn).filter((name) => !pictures.has(name))) {
    await rm(shipped + file, { force: true });
    delete drawn[file];
  }
  const count = waiting.length;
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
  if (count) console.log(`${count} pictures drawn`);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await render();
