// Plays a level as a child would and lays it out as a film strip, one picture every so many ticks:
//
//   npm run film -- 4
//   npm run film -- 3 --from 300 --to 700 --every 12 --out out/crown.png
//   npm run film -- 4 --leaps
//   npm run film -- 4 --dreams 20 --every 240
//
// --dreams is how many seconds the child dreams before each touch: whoever waits for her shows it, and a hand helps.
// 24 ticks are a second. Under each picture stands its tick. If the level gets stuck, the strip shows how it came to that.
// --leaps lists every part of somebody's body that is suddenly elsewhere, and the strip shows each leap: before and after.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { Player } from '../test/player.ts';
import { watchEverybody } from './leaps.ts';
import { readOptions } from './options.ts';

const { values, positionals } = readOptions(import.meta.url, {
  from: { type: 'string', default: '0' },
  to: { type: 'string', default: '100000' },
  every: { type: 'string', default: '48' },
  leaps: { type: 'boolean', default: false },
  dreams: { type: 'string', default: '0' },
  seed: { type: 'string', default: '1' },
  width: { type: 'string', default: '320' },
  out: { type: 'string', default: 'out/film.png' },
});
const [from, to, every, seed, width] = [values.from, values.to, values.every, values.seed, values.width].map(
  Number,
) as [number, number, number, number, number];
const height = (width * 480) / 800;

/** Plays the level, always the same way, and gives back its length in ticks. */
function play(each: (player: Player, tick: number) => void): number {
  const player = new Player({ level: Number(positionals[0] ?? 1), seed });
  player.habits.dreams = Number(values.dreams);
  let tick = 0;
  player.clock.ticking(() => {
    tick++;
    if (tick >= from && tick <= to) each(player, tick);
  });
  try {
    player.finish();
    player.ticks(every);
  } catch (error) {
    console.error(error instanceof Error ? error.message : error);
    console.error('`npm run names` finds what a name has to do with it.');
    process.exitCode = 1;
  }
  return tick;
}

/** The ticks after which somebody leapt. */
function findLeaps(): Set<number> {
  const found = new Set<number>();
  let watch: (() => string[]) | undefined;
  play(({ game }, tick) => {
    watch ??= watchEverybody(game);
    for (const leap of watch()) {
      console.log(`${tick - 1}: ${leap}`);
      found.add(tick - 2).add(tick - 1);
    }
  });
  return found;
}

const wanted = values.leaps ? findLeaps() : null;
if (wanted?.size === 0) {
  console.log('Nobody leaps');
  process.exit();
}
const pictures: [tick: number, picture: Canvas][] = [];
const ticks = play((player, tick) => {
  if (wanted ? !wanted.has(tick) : tick % every) return;
  const picture = createCanvas(width, height);
  player.stage.renderOn(picture.getContext('2d') as unknown as CanvasRenderingContext2D, width / 800);
  pictures.push([tick, picture]);
});

const columns = Math.max(1, Math.floor(1920 / width));
const row = height + 14;
const strip = createCanvas(columns * width, Math.max(1, Math.ceil(pictures.length / columns)) * row);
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
console.log(`${pictures.length} pictures of ${ticks} ticks in ${values.out}`);
