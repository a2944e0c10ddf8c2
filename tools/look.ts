// Draws symbols, or strips of their frames, with the real pictures into a PNG.
//
//   npm run look -- Btvyeye --frames 0-39
//   npm run look -- Mc_Babysittingnightdress --label watch --frames 0-24 --out out/watch.png
//   npm run look -- bodyBabyhifi bodyBabysurprisedflower=Dress4,Shoe3 --frames 0-8
//
// --label sends the symbol there first; --frames A-B then shows what the ticks from A to B show, twelve pictures at
// most. --level N says which level is being played, --wear Dress4,Hair2 what Tivvy wears; behind a = she wears it in
// that picture only. --size N is how high a picture is, --ground the colour behind it. --view X,Y,WIDTH,HEIGHT shows only
// that part of the stage, closer. --with FILE adds the symbols of a file that is no part of the game.
//
// It also tells which file makes each of them, and where a picture may be cut off.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { createCanvas } from '@napi-rs/canvas';
import type { Canvas, Image, Pen } from '../src/kit/canvas.ts';
import { Stage } from '../src/kit/stage.ts';
import type { Game } from '../src/library/game.ts';
import { drawInNode, drawnPictures } from './canvas.ts';
import { readOptions } from './options.ts';
import { showQuietly } from './quiet-game.ts';
import { sourceOf } from './sources.ts';

const { values, positionals } = readOptions(import.meta.url, {
  label: { type: 'string' },
  frames: { type: 'string' },
  out: { type: 'string', default: 'out/look.png' },
  level: { type: 'string', default: '1' },
  wear: { type: 'string', default: '' },
  size: { type: 'string', default: '480' },
  ground: { type: 'string', default: '#d8ecf8' },
  view: { type: 'string' },
  with: { type: 'string' },
});
if (!positionals.length) throw new Error('Name a symbol: npm run look -- Btvyeye');
if (values.with) await import(pathToFileURL(resolve(values.with)).href);

drawInNode();
const [from = 0, to = from] = (values.frames ?? '0').split('-').map(Number);
const count = Math.min(12, to - from + 1);
const moments = new Set(
  Array.from({ length: count }, (_, index) => Math.round(from + ((to - from) * index) / Math.max(1, count - 1))),
);
const pictures = drawnPictures();
const missing = new Set<string>();
const over = new Set<string>();

/** "Dress4,Hair2" as the game remembers it. */
const choices = (wear: string) =>
  Object.fromEntries(
    wear.split(',').flatMap((choice) => (choice ? [[`current${choice.replace(/\d+$/, '')}`, choice]] : [])),
  );

/** Plays a symbol from its start and hands over each wanted moment. */
function play(symbol: string, each: (stage: Stage) => void) {
  const [name = '', wear = ''] = symbol.split('=');
  const stage = new Stage(createCanvas(1, 1) as unknown as Canvas, 800, 480);
  const clip = showQuietly(
    stage,
    name,
    pictures,
    { currentLevel: Number(values.level), ...choices(values.wear), ...choices(wear) } as Partial<Game>,
    (picture) => missing.add(picture),
  );
  stage.step();
  if (values.label) {
    if (!(values.label in clip.plan.labels)) throw new Error(`${name} has no label "${values.label}"`);
    clip.stopAt(values.label);
  }
  const { frames } = clip.plan;
  // What has one frame only is held by what goes on inside it.
  if (!values.label && frames > 1 && to >= frames) over.add(`${name} has the frames 0 to ${frames - 1}`);
  for (let tick = 0; tick <= to; tick++) {
    if (tick > 0) stage.step();
    // A clip that a script holds back still shows the frame that was asked for.
    if (!values.label && !clip.playing && clip.frame !== tick) clip.stopAt(Math.min(tick, clip.plan.frames - 1));
    if (!moments.has(tick)) continue;
    stage.look();
    each(stage);
  }
}

/** The sides at which a picture is painted up to its edge: on purpose, as a wall is, or because its drawing is larger. */
function paintedEdges(picture: Image): string[] {
  const { width, height } = picture;
  const pen = (createCanvas(width, height) as unknown as Canvas).getContext('2d') as Pen;
  pen.drawImage(picture as CanvasImageSource, 0, 0);
  const isPainted = (x: number, y: number, wide: number, high: number) =>
    pen.getImageData(x, y, wide, high).data.some((value, index) => index % 4 === 3 && value > 128);
  return [
    isPainted(0, 0, width, 1) && 'top',
    isPainted(width - 1, 0, 1, height) && 'right',
    isPainted(0, height - 1, width, 1) && 'bottom',
    isPainted(0, 0, 1, height) && 'left',
  ].filter((side) => side !== false);
}

let [left, top, right, bottom] = [0, 0, 1, 1];
for (const symbol of positionals) {
  play(symbol, (stage) => {
    const [x, y, width, height] = stage.extent() ?? [0, 0, 0, 0];
    left = Math.min(left, x);
    top = Math.min(top, y);
    right = Math.max(right, x + width);
    bottom = Math.max(bottom, y + height);
  });
}
if (values.view) {
  const [x = 0, y = 0, width = 800, height = 480] = values.view.split(',').map(Number);
  [left, top, right, bottom] = [x, y, x + width, y + height];
}
// Things parked beside the stage would make a whole scene tiny.
else if (right - left > 1200 || bottom - top > 900) [left, top, right, bottom] = [0, 0, 800, 480];

const margin = 8;
const cells = positionals.length * moments.size;
const scale = (Number(values.size) * (cells > 6 ? 0.5 : 1)) / (bottom - top);
const width = Math.ceil((right - left) * scale) + margin * 2;
const height = Math.ceil((bottom - top) * scale) + margin * 2;
const columns = Math.min(cells, Math.max(1, Math.floor(2000 / width)));
const sheet = createCanvas(columns * width, Math.ceil(cells / columns) * height);
const pen = sheet.getContext('2d');
pen.fillStyle = values.ground;
pen.fillRect(0, 0, sheet.width, sheet.height);

let cell = 0;
for (const symbol of positionals) {
  play(symbol, (stage) => {
    const x = (cell % columns) * width + margin;
    const y = Math.floor(cell / columns) * height + margin;
    const canvas = createCanvas(width, height);
    stage.renderOn(canvas.getContext('2d') as unknown as Pen, scale, -left * scale, -top * scale);
    pen.drawImage(canvas, x, y);
    cell++;
  });
}

const out = resolve(values.out);
mkdirSync(dirname(out), { recursive: true });
writeFileSync(out, sheet.toBuffer('image/png'));
console.log(`${cells} moments in ${values.out}`);
for (const name of new Set(positionals.map((symbol) => symbol.split('=')[0]!))) {
  const source = await sourceOf(name);
  if (source) console.log(`${name}: ${source}`);
  const picture = pictures(name);
  const edges = picture ? paintedEdges(picture) : [];
  if (edges.length) console.log(`${name} is painted up to its edge (${edges.join(', ')}): what is larger is cut off`);
}
if (over.size) console.log(`${[...over].join(', ')}: what comes later shows how it plays on`);
if (missing.size) console.log(`No such pictures yet: ${[...missing].join(' ')}`);
