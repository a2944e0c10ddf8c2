// Measures in a real browser what the stage costs on top of the drawing itself, and the loading on top of bare requests.
import { readdir } from 'node:fs/promises';
import { basename, extname } from 'node:path';
import { chromium } from 'playwright-core';
import { createServer } from 'vite';
import { timeLoading } from './bench-loading.ts';
import { findChromium, serveBuilt } from './browser.ts';

const server = await createServer({
  configFile: false,
  root: new URL('..', import.meta.url).pathname,
  logLevel: 'error',
});
await server.listen();
const browser = await chromium.launch({ executablePath: findChromium(), args: ['--disable-background-networking'] });
const page = await browser.newPage();
await page.goto(`${server.resolvedUrls!.local[0]}tools/bench.html`);
await page.waitForFunction('globalThis.bench && globalThis.benchLevel');
const { stage, bare, clips, idle } = (await page.evaluate('bench()')) as Record<
  'stage' | 'bare' | 'clips' | 'idle',
  number
>;
const files = await readdir(new URL('../www/public/images/', import.meta.url));
const pictures = files.filter((file) => extname(file) === '.png').map((file) => basename(file, '.png'));
/** The level with the largest pictures. */
const sky = (await page.evaluate(`benchLevel(3, ${JSON.stringify(pictures)})`)) as Record<
  'drawn' | 'bare' | 'from',
  number
>;
const built = await serveBuilt();
const loadings = [await timeLoading(browser, built.url), await timeLoading(browser, built.url)];
const loading = loadings.reduce((one, other) => (one.title / one.bare < other.title / other.bare ? one : other));
await built.close();
await browser.close();
await server.close();

const rows: [string, string, string, boolean][] = [
  [
    '60 figures of 20 turning pictures',
    `${stage.toFixed(2)} ms, bare calls ${bare.toFixed(2)} ms`,
    `${(stage / bare).toFixed(2)} times (1.15 at most)`,
    stage <= bare * 1.15,
  ],
  [
    '2,000 live clips',
    `${idle.toFixed(2)} ms without drawing, ${clips.toFixed(2)} ms drawn`,
    `${((idle / clips) * 100).toFixed(1)} % (10 % at most)`,
    idle * 10 <= clips,
  ],
  [
    `level 3 at its busiest, ${sky.from.toFixed(0)} seconds in, at 3 pixels to a point`,
    `${sky.drawn.toFixed(2)} ms, bare calls ${sky.bare.toFixed(2)} ms`,
    `${(sky.drawn / sky.bare).toFixed(2)} times (1.2 at most)`,
    sky.drawn <= sky.bare * 1.2,
  ],
  [
    'from the first request to the title',
    `${loading.title.toFixed()} ms, bare requests over 20 connections ${loading.bare.toFixed()} ms`,
    `${(loading.title / loading.bare).toFixed(2)} times (1.25 at most)`,
    loading.title <= loading.bare * 1.25,
  ],
];
for (const [what, times, ratio, held] of rows) console.log(`${held ? 'holds' : 'FAILS'}  ${what}: ${times}; ${ratio}`);
process.exit(rows.every((row) => row[3]) ? 0 : 1);
