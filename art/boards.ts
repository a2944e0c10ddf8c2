// Puts pictures together into figures and scenes, to be looked at. `npm run boards -- heroine` draws every board of
// art/boards/heroine.ts into out/boards/, `npm run boards -- heroine heroine-hands --zoom 3` one of them, larger.
// `npm run boards -- all` lays every picture out on contact sheets, `npm run boards -- all fairies` those of one folder.
// `npm run boards` lists what there is.
import { existsSync } from 'node:fs';
import { mkdir, readdir } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { matrixOf, type Placing } from '../src/kit/matrix.ts';
import type { Boards, Part, Place } from './board.ts';
import { contactSheets } from './contact-sheets.ts';
import type { Picture } from './drawing.ts';
import { definitionsIn } from './paints.ts';
import { inside } from './places.ts';
import { allPictures, picturesByFile } from './render.ts';

const atRest: Placing = { x: 0, y: 0, scaleX: 1, scaleY: 1, turn: 0, skewX: 0, skewY: 0, pivotX: 0, pivotY: 0 };

function transform({ scale = 1, ...place }: Place): string {
  const { a, b, c, d, x, y } = matrixOf({ ...atRest, scaleX: scale, scaleY: scale, ...place });
  return `matrix(${a} ${b} ${c} ${d} ${x} ${y})`;
}

function draw([shows, place = {}]: Part, pictures: Map<string, Picture>): string {
  const inner = () => {
    if (typeof shows !== 'string')
      return 'svg' in shows ? shows.svg : shows.map((part) => draw(part, pictures)).join('');
    const picture = pictures.get(shows);
    if (!picture) console.warn(`Not drawn yet: ${shows}`);
    return picture?.svg ?? '';
  };
  const cut = place.mask ? inside(place.mask, inner()) : inner();
  return `<g transform="${transform(place)}"${place.opacity === undefined ? '' : ` opacity="${place.opacity}"`}>${cut}</g>`;
}

async function boardsIn(file: string): Promise<Boards> {
  const { default: boards = {} } = (await import(`./boards/${file}.ts`)) as { default?: Boards };
  return Object.fromEntries(Object.entries(boards).filter(([name]) => !wanted.length || wanted.includes(name)));
}

async function list() {
  for (const name of (await readdir(new URL('boards/', import.meta.url))).sort()) {
    const file = name.replace(/\.ts$/, '');
    const boards = Object.keys(await boardsIn(file));
    if (boards.length) console.log(`${file}: ${boards.join(', ')}`);
  }
  console.log('all: every picture, folder by folder');
}

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { zoom: { type: 'string' } },
});
const [file, ...wanted] = positionals;

async function paint(file: string) {
  const out = fileURLToPath(new URL('../out/boards/', import.meta.url));
  await mkdir(out, { recursive: true });
  // A drawing that somebody is in the middle of changing must not keep others from looking at theirs.
  const leaveOut = (file: string, error: unknown) => console.warn(`Left out ${file}: ${error}`);
  const pictures = await allPictures(leaveOut);
  const boards = file === 'all' ? contactSheets(await picturesByFile(() => {}), wanted) : await boardsIn(file);
  for (const [name, { width, height, origin = [0, 0], ground = '#bfe8ff', parts }] of Object.entries(boards)) {
    const box = `${-origin[0]} ${-origin[1]} ${width} ${height}`;
    const shown = parts.map((part) => draw(part, pictures)).join('');
    // A board as wide as many scenes is looked at from afar.
    const zoom = Number(values.zoom ?? (width > 2000 ? 0.3 : 2));
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width * zoom}" height="${height * zoom}" viewBox="${box}">${definitionsIn(shown)}${shown}</svg>`;
    await sharp(Buffer.from(svg), { unlimited: true })
      .flatten({ background: ground })
      .png()
      .toFile(`${out}${name}.png`);
    console.log(`out/boards/${name}.png`);
  }
}

const isThere = file === 'all' || existsSync(new URL(`boards/${file}.ts`, import.meta.url));
await (file && isThere ? paint(file) : list());
