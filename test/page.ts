// The built app in a real browser, from the page's load on. Whoever imports this has a server and a browser for all tests of
// the file:
//
//   await answerWith(filesOf('Welcome'));     // Only the title has to load.
//   const page = await open(phone());         // It is there.

import { after, afterEach, before } from 'node:test';
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import type { Entry } from '../src/kit/loader.ts';
import type { World } from '../src/kit/plan.ts';
import { Symbols } from '../src/kit/symbols.ts';
import { plans } from '../src/library/index.ts';
import { type Answer, launch, type Served, serveBuilt } from '../tools/browser.ts';

export let app: Served;
export let browser: Browser;
/** What the server does to a request, for a test; true if it has answered. */
let answer: Answer = () => false;
before(async () => {
  app = await serveBuilt((request, response) => answer(request, response));
  // As on a phone: nothing is heard before the first touch.
  browser = await launch('--autoplay-policy=document-user-activation-required');
});
afterEach(() => {
  answer = () => false;
});
after(async () => {
  await browser?.close();
  await app?.close();
});

/** Notes each percentage with its time, and listens at the loudspeaker. */
const witness = `
  globalThis.counted = [];
  addEventListener('DOMContentLoaded', () => {
    new MutationObserver(() => counted.push([performance.now(), parseInt(progress_count.textContent)]))
      .observe(progress_count, { childList: true });
  });
  const connect = AudioNode.prototype.connect;
  AudioNode.prototype.connect = function (to, ...more) {
    if (to === this.context.destination) {
      globalThis.loudness = this.gain;
      globalThis.ear = this.context.createAnalyser();
      connect.call(this, ear);
    }
    return connect.call(this, to, ...more);
  };
  globalThis.isHeard = () => ear.context.state === 'running' && loudness.value > 0.5;
  globalThis.loudest = () => {
    const samples = new Float32Array(ear.fftSize);
    ear.getFloatTimeDomainData(samples);
    return Math.max(...samples.map(Math.abs));
  };
  (function look() {
    if (globalThis.currentScreen) {
      requestAnimationFrame(() => {
        globalThis.soundAtTitle = ear.context.state;
        console.info('The title is there');
      });
    } else requestAnimationFrame(look);
  })();
`;

export async function open(
  how: BrowserContextOptions,
  prepare: (page: Page) => Promise<unknown> = async () => {},
  path = '',
) {
  const context = await browser.newContext(how);
  const page = await context.newPage();
  await page.addInitScript(witness);
  await prepare(page);
  // Asking the page anything would count as a touch.
  const title = page.waitForEvent('console', {
    predicate: (line) => /title is there/.test(line.text()),
    timeout: 60_000,
  });
  await page.goto(app.url + path, { waitUntil: 'commit' });
  await title;
  return page;
}

export async function readManifest(): Promise<Entry[]> {
  const { manifest } = (await (await fetch(`${app.url}manifest.json`)).json()) as { manifest: Entry[] };
  return manifest;
}

/** Lets the server name other files than it has, and answer some requests itself. */
export async function answerWith(change: (files: Entry[]) => Entry[], more: Answer = () => false) {
  answer = () => false;
  const body = JSON.stringify({ manifest: change(await readManifest()) });
  answer = (request, response) => {
    if (more(request, response)) return true;
    if (!request.url!.startsWith('/manifest.json')) return false;
    response.setHeader('Content-Type', 'application/json').end(body);
    return true;
  };
}

/** The files of some screens: enough to play them. */
export function filesOf(...screens: string[]) {
  const ids = new Set<string>();
  const symbols = new Symbols(plans, (id) => (ids.add(id) ? null : undefined), {} as World);
  for (const screen of screens) for (const _ of symbols.contents(screen));
  return (files: Entry[]) => files.filter(({ id, src }) => ids.has(id) || /sounds.[A-C]/.test(src));
}
