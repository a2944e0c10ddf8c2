// Puts pictures together into figures and scenes, to be looked at. `npm run boards -- heroine` draws every board of
// art/boards/heroine.ts into out/boards/, `npm run boards -- heroine heroine-hands --zoom 3` one of them, larger.
// `npm run boards -- all` lays every picture out on contact sheets, `npm run boards -- all fairies` those of one folder.
// `npm run boards` lists what there is.
import { mkdir, readdir } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { contactSheets } from './contact-sheets.ts';
import { definitionsIn, inside, type Picture, type Point } from './drawing.ts';
import { allPictures, picturesByFile } from './render.ts';

/** Where a part lies, in the words in which the game's animations say it. Angles are degrees, clockwise. */
export interface Place {
  x?: number;
  y?: number;
  scale?: number | Point;
  turn?: number;
  /** Across and down; [0, 180] mirrors left to right. */
  skew?: Point;
  /** The part's own point that comes to lie at (x, y). */
  pivot?: Point;
  opacity?: number;
  /** An outline in the part's own measure; only what lies within it shows. */
  clip?: string;
}

/** A picture or its id, or several parts, and their place. */
export type Part = readonly [shows: string | Picture | readonly Part[], place?: Place];

export interface Board {
  width: number;
  height: number;
  /** Where the point (0, 0) lies. */
  origin?: Point;
  ground?: string;
  /** From back to front. */
  parts: readonly Part[];
}

export type Boards = Record<string, Board>;

function matrix({ x = 0, y = 0, scale = 1, turn = 0, skew = [0, 0], pivot = [0, 0] }: Place): string {
  const [wide, tall] = typeof scale === 'number' ? [scale, scale] : scale;
  const [across, down, turned] = [skew[0], skew[1], turn].map((angle) => (angle * Math.PI) / 180) as [
    number,
    number,
    number,
  ];
  const skewed = ([px, py]: Point): Point => [
    px * Math.cos(down) - py * Math.sin(across),
    px * Math.sin(down) + py * Math.cos(across),
  ];
  const [a, b] = skewed([Math.cos(turned) * wide, Math.sin(turned) * wide]);
  const [c, d] = skewed([-Math.sin(turned) * tall, Math.cos(turned) * tall]);
  return `matrix(${a} ${b} ${c} ${d} ${x - a * pivot[0] - c * pivot[1]} ${y - b * pivot[0] - d * pivot[1]})`;
}

function draw([shows, place = {}]: Part, pictures: Map<string, Picture>): string {
  const inner = () => {
    if (typeof shows !== 'string')
      return 'svg' in shows ? shows.svg : shows.map((part) => draw(part, pictures)).join('');
    const picture = pictures.get(shows);
    if (!picture) console.warn(`Not drawn yet: ${shows}`);
    return picture?.svg ?? '';
  };
  const cut = place.clip ? inside(place.clip, inner()) : inner();
  return `<g transform="${matrix(place)}"${place.opacity === undefined ? '' : ` opacity="${place.opacity}"`}>${cut}</g>`;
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
  options: { zoom: { type: 'string', default: '2' } },
});
const [file, ...wanted] = positionals;
if (!file) {
  await list();
  process.exit();
}
const zoom = Number(values.zoom);
const out = fileURLToPath(new URL('../out/boards/', import.meta.url));
await mkdir(out, { recursive: true });
// A drawing that somebody is in the middle of changing must not keep others from looking at theirs.
const leaveOut = (file: string, error: unknown) => console.warn(`Left out ${file}: ${error}`);
const pictures = await allPictures(leaveOut);
const boards = file === 'all' ? contactSheets(await picturesByFile(() => {}), wanted) : await boardsIn(file);
for (const [name, { width, height, origin = [0, 0], ground = '#bfe8ff', parts }] of Object.entries(boards)) {
  const box = `${-origin[0]} ${-origin[1]} ${width} ${height}`;
  const shown = parts.map((part) => draw(part, pictures)).join('');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width * zoom}" height="${height * zoom}" viewBox="${box}">${definitionsIn(shown)}${shown}</svg>`;
  await sharp(Buffer.from(svg), { unlimited: true }).flatten({ background: ground }).png().toFile(`${out}${name}.png`);
  console.log(`out/boards/${name}.png`);
}
