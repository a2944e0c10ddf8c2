// The built app in a real browser, from the page's load on.
import assert from 'node:assert/strict';
import test, { after, afterEach, before } from 'node:test';
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import type { Entry } from '../src/kit/loader.ts';
import type { World } from '../src/kit/plan.ts';
import { Symbols } from '../src/kit/symbols.ts';
import { plans } from '../src/library/index.ts';
import { timeLoading } from '../tools/bench-loading.ts';
import { type Answer, launch, phone, type Served, serveBuilt } from '../tools/browser.ts';

let app: Served;
let browser: Browser;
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

async function open(how: BrowserContextOptions, prepare: (page: Page) => Promise<unknown> = async () => {}, path = '') {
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

async function readManifest(): Promise<Entry[]> {
  const { manifest } = (await (await fetch(`${app.url}manifest.json`)).json()) as { manifest: Entry[] };
  return manifest;
}

/** Lets the server name other files than it has, and answer some requests itself. */
async function answerWith(change: (files: Entry[]) => Entry[], more: Answer = () => false) {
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
function filesOf(...screens: string[]) {
  const ids = new Set<string>();
  const symbols = new Symbols(plans, (id) => (ids.add(id) ? null : undefined), {} as World);
  for (const screen of screens) for (const _ of symbols.contents(screen));
  return (files: Entry[]) => files.filter(({ id, src }) => ids.has(id) || /sounds.[A-C]/.test(src));
}

/** A second as loud as can be: whatever is heard of it is its volume. */
function tone(): Buffer {
  const rate = 8000;
  const wave = Int16Array.from({ length: rate }, (_, at) => 32767 * Math.sin((at / rate) * 400 * Math.PI * 2));
  const long = (value: number) => Buffer.from(Uint32Array.of(value).buffer);
  const short = (...values: number[]) => Buffer.from(Uint16Array.from(values).buffer);
  const format = [long(16), short(1, 1), long(rate), long(rate * 2), short(2, 16)];
  const body = [Buffer.from('WAVEfmt '), ...format, Buffer.from('data'), long(rate * 2), Buffer.from(wave.buffer)];
  return Buffer.concat([Buffer.from('RIFF'), long(36 + rate * 2), ...body]);
}

test('the app starts without a picture and a sound that are gone, and plays on at 24 ticks a second', async () => {
  const gone = ['images/gone.png', 'sounds/gone.mp3'].map((src) => ({ src, id: 'gone' }));
  await answerWith(
    (files) => [...gone, ...files],
    ({ url }, response) => {
      if (/gone/.test(url!)) response.writeHead(404).end();
      else if (/WelcomeSound/.test(url!)) response.end(tone());
      else return false;
      return true;
    },
  );
  const page = await open(phone());
  await page.touchscreen.tap(5, 5);
  await page.waitForTimeout(500);
  assert.equal(await page.evaluate('soundAtTitle'), 'suspended');
  const volume = await page.evaluate<number>('loudest()');
  assert.equal(await page.evaluate('welcomeMSC.volume'), 0.2);
  assert.ok(Math.abs(volume - 0.5) < 0.02, `the title music is heard at ${volume} of what was recorded`);

  const { length, width, height } = await page.evaluate<{ length: number; width: number; height: number }>(
    '({ length: stage.children.length, width: canvas.width, height: canvas.height })',
  );
  assert.deepEqual({ length, width, height }, { length: 1, width: 2532, height: 1170 });
  assert.equal(await page.isVisible('#preloader_tivvy'), false);

  // A busy machine wakes the page late, so the page itself says how long it has counted.
  const [ticks, seconds] = await page.evaluate<[number, number]>(`new Promise((done) => {
    const start = performance.now();
    let ticks = 0;
    const off = stage.on('tick', () => ticks++);
    setTimeout(() => done([ticks, (performance.now() - start) / 1000], off()), 2000);
  })`);
  assert.ok(Math.abs(ticks - seconds * 24) <= 3, `${ticks} ticks in ${seconds.toFixed(2)} seconds`);

  await page.context().close();
});

test('held upright, only the hint to turn the phone is seen; across, the game is back', async () => {
  await answerWith(filesOf('Welcome'));
  const page = await open(phone());
  const seen = async () => [await page.isVisible('#canvas'), await page.isVisible('#portraitHint')];
  await page.setViewportSize({ width: 390, height: 844 });
  await page.waitForTimeout(300);
  assert.deepEqual(await seen(), [false, true]);
  await page.setViewportSize({ width: 932, height: 430 });
  await page.waitForTimeout(300);
  assert.deepEqual(await seen(), [true, false]);
  assert.equal(await page.evaluate('canvas.width'), 932 * 3);
  await page.context().close();
});

test('the title is complete, whatever the network does while it loads', async () => {
  const away = (milliseconds: number): Answer => {
    let asked = 0;
    let back = Infinity;
    return ({ socket }) => {
      if (++asked === 80) back = Date.now() + milliseconds;
      const lost = asked >= 80 && Date.now() < back;
      if (lost) socket.destroy();
      return lost;
    };
  };
  const once = (path: RegExp, fault: Answer): Answer => {
    let done = false;
    return (request, response) => {
      if (done || !path.test(request.url!)) return false;
      done = true;
      return fault(request, response);
    };
  };
  const lose: Answer = ({ socket }) => Boolean(socket.destroy());
  const faults: Record<string, Answer> = {
    'it is away for 0.3 seconds': away(300),
    'it is away for a second': away(1000),
    'it is away for 5 seconds': away(5000),
    'an answer never comes': once(/images/, () => true),
    'half a picture comes': once(/images/, (_, response) => Boolean(response.end('half a picture'))),
    "the game's script is lost": once(/game/, lose),
    'the list of files is lost': once(/manifest/, lose),
  };
  for (const [what, fault] of Object.entries(faults)) {
    const few = filesOf('Welcome');
    await answerWith(few, fault);
    const page = await open(phone());
    const pictures = few(await readManifest()).filter(({ src }) => src.startsWith('images/'));
    assert.equal(await page.evaluate('Object.keys(images).length'), pictures.length, what);
    assert.ok(await page.evaluate('portraitImg.naturalWidth'), what);
    await page.context().close();
  }
});

test('on a phone four times slower than this machine, no tick is late by 150 ms when a level opens', async () => {
  const page = await open(phone(844, 390, 1));
  /** The longest that the page was busy at a stretch, in its own processor time, whatever else runs on the machine. */
  const longestTask = async (act: () => Promise<unknown>) => {
    await browser.startTracing(page, { categories: ['toplevel', 'devtools.timeline'] });
    await act();
    const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as {
      traceEvents: { name: string; pid: number; tid: number; tdur?: number }[];
    };
    const { pid, tid } = traceEvents.find(({ name }) => name === 'FireAnimationFrame')!;
    const tasks = traceEvents.filter(
      (event) => event.name.endsWith('RunTask') && event.pid === pid && event.tid === tid,
    );
    return Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000;
  };
  for (const level of [1, 3, 4]) {
    await page.evaluate(`currentLevel = ${level}; createLevelInstruction()`);
    await page.waitForTimeout(5000);
    const busy = await longestTask(async () => {
      await page.evaluate("stage.once('tick', () => startGame())");
      await page.waitForTimeout(1000);
    });
    assert.ok(busy * 4 < 150, `level ${level} opens with ${busy.toFixed()} ms of work at a stretch`);
  }
  await page.context().close();
});

test('a finger arrives at its stage point, and on the pause patch also beside a hand that rests there', async () => {
  await answerWith(filesOf('Welcome'));
  const page = await open(phone());
  await page.evaluate("stage.on('press', ({ x, y }) => { globalThis.pressed = [x, y]; })");
  await page.touchscreen.tap(211, 292.5);
  assert.deepEqual(await page.evaluate('pressed.map(Math.round)'), [200, 360]);

  await page.evaluate('startGame(); onPause(); onResume()');
  const fingers = await page.context().newCDPSession(page);
  const [hand, tap] = [
    { x: 700, y: 300, id: 1 },
    { x: 400, y: 200, id: 2 },
  ];
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [hand] });
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [hand, tap] });
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [hand] });
  await page.waitForFunction('!Paused', null, { timeout: 5000 });
  await page.context().close();
});

test('the older page leads through its splash and an ad into the game, however the ad behaves', async () => {
  const ad = `
    playAds = () => {
      const ad = document.createElement('div');
      ad.style = 'position: fixed; inset: 0; background: #ccc';
      adContainer.append(ad);
      endAd = () => { ad.remove(); adIsOver(); };
    };`;
  const scripts: Record<string, string | null> = {
    'it ends': `initAd = () => {}; ${ad}`,
    'it fails': 'initAd = playAds = () => { throw new Error("no ads"); }',
    'it never says anything': 'initAd = playAds = () => {}',
    'its script never comes': null,
  };
  for (const [what, script] of Object.entries(scripts)) {
    await answerWith(filesOf('Welcome', 'LevelInstruction', 'Step1'), ({ url }, response) => {
      if (!/AdSense/.test(url!)) return false;
      if (script) response.setHeader('Content-Type', 'text/javascript').end(script);
      return true;
    });
    const page = await open(phone(), undefined, 'older/');
    const see = (hidden: boolean) =>
      page.evaluate(`
        Object.defineProperty(document, 'hidden', { value: ${hidden}, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      `);
    const heard = (loud: boolean) => page.waitForFunction(`(loudness.value > 0.5) === ${loud}`);
    const tap = (x: number, y: number) => page.touchscreen.tap((x / 800) * 844, (y / 480) * 390);

    /** Touches are lost while the page turns to full screen, and a child tries again. */
    const tapUntil = async (there: string, x: number, y: number) => {
      for (let tries = 0; tries < 20 && !(await page.evaluate(`Boolean(${there})`)); tries++) {
        await tap(x, y);
        await page.waitForTimeout(500);
      }
      assert.ok(await page.evaluate(there), `${what}: ${there}`);
    };

    // It pulses, and so it never stands still enough for the browser's own tap on an element.
    const { x, y, width, height } = (await page.locator('#playBtnImg').boundingBox())!;
    await page.touchscreen.tap(x + width / 2, y + height / 2);
    assert.equal(await page.isVisible('#splash-screen'), false, what);
    if (what === 'it ends') {
      await heard(false);
      await tap(298, 361);
      assert.ok(await page.evaluate('isAdPlaying'), 'a touch on the ad is none on the game');
      await see(true);
      await page.evaluate('endAd()');
      await page.waitForTimeout(300);
      await heard(false);
      await see(false);
    } else if (what === 'it never says anything') {
      await heard(false);
      await see(true);
      await see(false);
    }
    if (what !== 'it never says anything') await heard(true);
    await tapUntil('levelInstruction', 298, 361);
    await heard(true);
    await tapUntil('currentStep && currentLevel === 1', 750, 420);
    await see(true);
    assert.ok(await page.isVisible('#tap'), what);
    await see(false);
    await tap(400, 440);
    await heard(true);
    assert.equal(await page.evaluate('Paused'), false, what);
    await page.context().close();
  }
});

test('on a slow connection the percentage moves steadily and never back', async () => {
  await answerWith((files) => files.slice(0, 600));
  const page = await open({}, async (page) => {
    const network = await page.context().newCDPSession(page);
    const bytes = 1.5e6;
    const conditions = { offline: false, latency: 30, downloadThroughput: bytes, uploadThroughput: bytes };
    await network.send('Network.emulateNetworkConditions', conditions);
  });
  const sent = await page.evaluate<{ name: string; encodedBodySize: number; startTime: number; responseEnd: number }[]>(
    "[...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')].map((file) => file.toJSON())",
  );
  const [html, picture, game] = [/\/$/, /preloader/, /game/].map((name) => sent.find((file) => name.test(file.name))!);
  assert.ok(html!.encodedBodySize + picture!.encodedBodySize < 60e3, 'the loading picture is there within a second');
  assert.ok(game!.startTime >= picture!.responseEnd, 'and nothing large is asked for before it');

  const counted = await page.evaluate<[time: number, percentage: number][]>('counted');
  const [first, last] = [counted[0]![0], counted.at(-1)![0]];
  assert.equal(counted.at(-1)![1], 100);
  for (const [index, [time, percentage]] of counted.entries()) {
    assert.ok(percentage >= (counted[index - 1]?.[1] ?? 0), `back to ${percentage}%`);
    const wanted = (100 * (time - first)) / (last - first);
    assert.ok(Math.abs(percentage - wanted) < 15, `${percentage}% after ${wanted.toFixed()}% of the time`);
  }
  await page.context().close();
});

test('the title is there nearly as soon as bare requests could bring its files', async () => {
  // Other work on the machine may slow down one of them, but hardly the same one three times.
  const times: string[] = [];
  for (let round = 0; round < 3; round++) {
    const { title, bare } = await timeLoading(browser, app.url);
    if (title <= bare * 1.5) return;
    times.push(`${title.toFixed()} ms to the title, ${bare.toFixed()} ms for the requests`);
  }
  assert.fail(times.join('; '));
});
