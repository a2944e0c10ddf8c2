// Plays a level as a child would and lays it out as a film strip, one picture every so many ticks:
//
//   npm run film -- 4
//   npm run film -- 3 --from 300 --to 700 --every 12 --out out/crown.png
//
// 24 ticks are a second. Under each picture stands its tick.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { Player } from '../test/player.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    from: { type: 'string', default: '0' },
    to: { type: 'string', default: '100000' },
    every: { type: 'string', default: '48' },
    seed: { type: 'string', default: '1' },
    width: { type: 'string', default: '320' },
    out: { type: 'string', default: 'out/film.png' },
  },
});
const [from, to, every, seed, width] = [values.from, values.to, values.every, values.seed, values.width].map(
  Number,
) as [number, number, number, number, number];

const player = new Player({ level: Number(positionals[0] ?? 1), seed });
const height = (width * 480) / 800;
const pictures: [tick: number, picture: Canvas][] = [];
let tick = 0;
player.clock.ticking(() => {
  tick++;
  if (tick < from || tick > to || tick % every) return;
  const picture = createCanvas(width, height);
  player.stage.renderOn(picture.getContext('2d') as unknown as CanvasRenderingContext2D, width / 800);
  pictures.push([tick, picture]);
});
player.finish();
player.ticks(every);

const columns = Math.max(1, Math.floor(1920 / width));
const row = height + 14;
const strip = createCanvas(columns * width, Math.ceil(pictures.length / columns) * row);
const pen = strip.getContext('2d');
pen.font = '11px sans-serif';
pictures.forEach(([at, picture], index) => {
  const [x, y] = [(index % columns) * width, Math.floor(index / columns) * row];
  pen.drawImage(picture, x, y);
  pen.fillText(String(at), x + 2, y + height + 11);
});
const out = resolve(values.out);
mkdirSync(dirname(out), { recursive: true });
writeFileSync(out, strip.toBuffer('image/png'));
console.log(`${pictures.length} pictures of ${tick} ticks in ${values.out}`);
