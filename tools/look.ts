// Draws a symbol, or a strip of its frames, with the real pictures into a PNG.
//
//   npm run look -- Btvyeye --frames 0-39
//   npm run look -- Mc_Babysittingnightdress --label watch --frames 0-24 --out out/watch.png
//
// --label sends the symbol there first; --frames A-B then shows what the ticks from A to B show, twelve pictures at
// most. --level N says which level is being played, --wear Dress4,Hair2 what Tivvy wears, --size N how high a picture is.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { createCanvas } from '@napi-rs/canvas';
import type { Canvas } from '../src/kit/canvas.ts';
import type { Bounds } from '../src/kit/display.ts';
import { Stage } from '../src/kit/stage.ts';
import { Symbols } from '../src/kit/symbols.ts';
import { plans } from '../src/library/index.ts';
import { drawInNode, drawnPictures } from './canvas.ts';
import { quietGame } from './quiet-game.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    label: { type: 'string' },
    frames: { type: 'string' },
    out: { type: 'string', default: 'out/look.png' },
    level: { type: 'string', default: '1' },
    wear: { type: 'string', default: '' },
    size: { type: 'string', default: '480' },
  },
});
const [name] = positionals;
if (!name) throw new Error('Name a symbol: npm run look -- Btvyeye');

drawInNode();
const [from = 0, to = from] = (values.frames ?? '0').split('-').map(Number);
const count = Math.min(12, to - from + 1);
const moments = new Set(
  Array.from({ length: count }, (_, index) => Math.round(from + ((to - from) * index) / Math.max(1, count - 1))),
);

const worn = Object.fromEntries(
  values.wear.split(',').map((choice) => [`current${choice.replace(/\d+$/, '')}`, choice]),
);
const game = quietGame({ currentLevel: Number(values.level), ...(values.wear && worn) });
const pictures = drawnPictures();
const missing = new Set<string>();
const symbols = new Symbols(
  plans,
  (id) => {
    const picture = pictures(id);
    if (picture === undefined && id !== name) missing.add(id);
    return picture ?? (id === name ? undefined : null);
  },
  game,
);

/** Plays the symbol from its start and hands over each wanted moment. */
function play(each: (stage: Stage, extent: Bounds | null) => void) {
  const stage = new Stage(createCanvas(1, 1) as unknown as Canvas, 800, 480);
  const clip = stage.add(symbols.build(name!));
  stage.step();
  if (values.label) {
    if (!(values.label in clip.plan.labels)) throw new Error(`${name} has no label "${values.label}"`);
    clip.stopAt(values.label);
  }
  for (let tick = 0; tick <= to; tick++) {
    if (tick > 0) stage.step();
    // A clip that a script holds back still shows the frame that was asked for.
    if (!values.label && !clip.playing && clip.frame !== tick) clip.stopAt(Math.min(tick, clip.plan.frames - 1));
    if (moments.has(tick)) each(stage, stage.extent());
  }
}

let [left, top, right, bottom] = [0, 0, 1, 1];
play((_stage, extent) => {
  if (!extent) return;
  left = Math.min(left, extent[0]);
  top = Math.min(top, extent[1]);
  right = Math.max(right, extent[0] + extent[2]);
  bottom = Math.max(bottom, extent[1] + extent[3]);
});
// Things parked beside the stage would make a whole scene tiny.
if (right - left > 1200 || bottom - top > 900) [left, top, right, bottom] = [0, 0, 800, 480];

const margin = 8;
const scale = (Number(values.size) * (moments.size > 6 ? 0.5 : 1)) / (bottom - top);
const width = Math.ceil((right - left) * scale) + margin * 2;
const height = Math.ceil((bottom - top) * scale) + margin * 2;
const columns = Math.min(moments.size, Math.max(1, Math.floor(2000 / width)));
const sheet = createCanvas(columns * width, Math.ceil(moments.size / columns) * height);
const pen = sheet.getContext('2d');
pen.fillStyle = '#d8ecf8';
pen.fillRect(0, 0, sheet.width, sheet.height);

let cell = 0;
play((stage) => {
  const x = (cell % columns) * width + margin;
  const y = Math.floor(cell / columns) * height + margin;
  const canvas = createCanvas(width, height);
  stage.renderOn(canvas.getContext('2d') as unknown as CanvasRenderingContext2D, scale, -left * scale, -top * scale);
  pen.drawImage(canvas, x, y);
  cell++;
});

const out = resolve(values.out);
mkdirSync(dirname(out), { recursive: true });
writeFileSync(out, sheet.toBuffer('image/png'));
console.log(`${name}: ${moments.size} of its moments in ${values.out}`);
if (missing.size) console.log(`No such pictures yet: ${[...missing].join(' ')}`);
