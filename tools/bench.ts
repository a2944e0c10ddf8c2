// Measures in a real browser what drawing costs against bare calls, loading against bare requests, and whether a level opens
// without a stutter:
//
//   npm run bench
//   npm run bench -- 3 5      # other levels than 1, 4, 7 and 12
//   npm run bench -- --all    # all of their seconds, not only some
import { readdir } from 'node:fs/promises';
import { basename, extname } from 'node:path';
import { createServer } from 'vite';
import type { Ticks } from './bench-level.ts';
import { timeLoading } from './bench-loading.ts';
import { timeOpening } from './bench-opening.ts';
import { launch, serveBuilt, startBrowser } from './browser.ts';
import { readOptions } from './options.ts';

type Row = [what: string, times: string, ratio: string, held: boolean];
/** In these levels, much stands still for long. Of so many of their seconds one is measured. */
const calm: Readonly<Record<number, number>> = { 1: 8, 4: 12, 7: 8, 12: 24 };
const { values, positionals } = readOptions(import.meta.url, { all: { type: 'boolean', default: false } });
const wanted = (positionals.length ? positionals : Object.keys(calm)).map(Number);
const everyOf = (level: number) => (values.all ? 1 : (calm[level] ?? 10));

let fails = false;
function tell([what, times, ratio, held]: Row) {
  console.log(`${held ? 'holds' : 'FAILS'}  ${what}: ${times}; ${ratio}`);
  fails ||= !held;
}

/** The average second of a level, and the one in which the game draws longest. */
function rowOf(level: number, ticks: Ticks): Row {
  const during = (from: number, to: number) => {
    const [drawn, bare] = [0, 1].map((at) => ticks.slice(from, to).reduce((sum, tick) => sum + tick[at]!, 0));
    return { drawn: drawn!, bare: bare!, ratio: drawn! / bare!, second: ticks[from]![2] };
  };
  const seconds = Array.from({ length: Math.max(1, Math.floor(ticks.length / 24)) }, (_, at) =>
    during(at * 24, at * 24 + 24),
  );
  const all = during(0, seconds.length * 24);
  const busiest = seconds.reduce((one, other) => (one.drawn > other.drawn ? one : other));
  const worst = Math.max(...seconds.map(({ ratio }) => ratio));
  const average = (milliseconds: number) => (milliseconds / seconds.length).toFixed();
  const most = level in calm ? 0.5 : 1;
  return [
    `level ${level} on a phone, milliseconds a second`,
    `${average(all.drawn)} on average, bare calls ${average(all.bare)}; ` +
      `${busiest.drawn.toFixed()} at its busiest, ${busiest.second} seconds in, bare calls ${busiest.bare.toFixed()}`,
    `${all.ratio.toFixed(2)} times (${most} at most), and never more than ${worst.toFixed(2)} (1.05 at most)`,
    all.ratio <= most && worst <= 1.05,
  ];
}

const server = await createServer({
  configFile: false,
  root: new URL('..', import.meta.url).pathname,
  logLevel: 'error',
  // Whoever goes on working meanwhile would have the page load anew.
  server: { hmr: false, watch: null },
});
await server.listen();
const browser = await startBrowser(['--disable-background-networking']);
const page = await browser.newPage();
await page.goto(`${server.resolvedUrls!.local[0]}tools/bench.html`);
await page.waitForFunction('globalThis.bench && globalThis.benchLevel');
console.log('Drawing figures and clips ...');
const { stage, bare, clips, idle } = (await page.evaluate('bench()')) as Record<
  'stage' | 'bare' | 'clips' | 'idle',
  number
>;
tell([
  '60 figures of 20 turning pictures',
  `${stage.toFixed(2)} ms, bare calls ${bare.toFixed(2)} ms`,
  `${(stage / bare).toFixed(2)} times (1.15 at most)`,
  stage <= bare * 1.15,
]);
tell([
  '2,000 live clips',
  `${idle.toFixed(2)} ms without drawing, ${clips.toFixed(2)} ms drawn`,
  `${((idle / clips) * 100).toFixed(1)} % (10 % at most)`,
  idle * 10 <= clips,
]);

const files = await readdir(new URL('../www/public/images/', import.meta.url));
const pictures = files.filter((file) => extname(file) === '.png').map((file) => basename(file, '.png'));
for (const level of wanted) {
  console.log(`Playing level ${level} ...`);
  tell(
    rowOf(
      level,
      (await page.evaluate(`benchLevel(${level}, ${JSON.stringify(pictures)}, ${everyOf(level)})`)) as Ticks,
    ),
  );
}

console.log('Building and loading ...');
const built = await serveBuilt();
const loading = await timeLoading(browser, built.url);
tell([
  'from the first request to the title',
  `${loading.title.toFixed()} ms, bare requests over 20 connections ${loading.bare.toFixed()} ms`,
  `${(loading.title / loading.bare).toFixed(2)} times (1.25 at most)`,
  loading.title <= loading.bare * 1.25,
]);

// Without a graphics card, on every machine: it would only help with the drawing, and change the ratio.
const plainBrowser = await launch();
for (const level of wanted) {
  console.log(`Opening level ${level} ...`);
  const { opening, bare } = await timeOpening(plainBrowser, built.url, server.resolvedUrls!.local[0]!, level);
  tell([
    `level ${level} opens`,
    `${opening.toFixed(1)} ms of work at a stretch, bare calls draw the title in ${bare.toFixed(1)}`,
    `${(opening / bare).toFixed(1)} times (15 at most)`,
    opening <= bare * 15,
  ]);
}
await plainBrowser.close();
await built.close();
await browser.close();
await server.close();
process.exit(fails ? 1 : 0);
