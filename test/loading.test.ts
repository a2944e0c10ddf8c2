// From the page's load to the title, over every kind of network.
import assert from 'node:assert/strict';
import test from 'node:test';
import { timeLoading } from '../tools/bench-loading.ts';
import { type Answer, phone } from '../tools/browser.ts';
import { answerWith, app, browser, filesOf, open, readManifest } from './page.ts';
import { allLevels } from './player.ts';

/** A second as loud as can be: whatever is heard of it is its volume. */
function tone(): Buffer {
  const rate = 8000;
  // At 8000 samples a second, 400 waves take 20 samples each. The fifth sample after a zero lies
  // exactly on the peak, so the full 32767 is really reached.
  const wave = Int16Array.from({ length: rate }, (_, at) => 32767 * Math.sin((at / rate) * 400 * Math.PI * 2));
  const long = (value: number) => Buffer.from(Uint32Array.of(value).buffer);
  const short = (...values: number[]) => Buffer.from(Uint16Array.from(values).buffer);
  // The format block of a WAV file: its length of 16 bytes, plain PCM, one channel, samples per
  // second, bytes per second, bytes per sample, and bits per sample.
  const format = [long(16), short(1, 1), long(rate), long(rate * 2), short(2, 16)];
  const body = [Buffer.from('WAVEfmt '), ...format, Buffer.from('data'), long(rate * 2), Buffer.from(wave.buffer)];
  // The size in a RIFF header leaves out its own first 8 bytes. The header has 44 bytes, so 36 are
  // added to the 16000 bytes of sound.
  return Buffer.concat([Buffer.from('RIFF'), long(36 + rate * 2), ...body]);
}

test('the app starts without a picture and a sound that are gone, and plays on at 24 ticks a second', async () => {
  const gone = ['images/gone.png', 'sounds/gone.mp3'].map((src) => ({ src, id: 'gone' }));
  // The first function changes the list of files, the second answers requests. It returns true for
  // those it has dealt with and false for those that are to be served as usual.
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
  // Browsers keep a page silent until it is touched, so no music could be heard before this tap.
  await page.touchscreen.tap(5, 5);
  await page.waitForFunction('loudest() > 0.1');
  // It comes in softly.
  await page.waitForTimeout(500);
  assert.equal(await page.evaluate('soundAtTitle'), 'suspended');
  const volume = await page.evaluate<number>('loudest()');
  assert.equal(await page.evaluate('welcomeMSC.volume'), 0.2);
  // The tone peaks at full scale, so the loudest value heard is itself the share of the recording
  // that comes through.
  assert.ok(Math.abs(volume - 0.5) < 0.02, `the title music is heard at ${volume} of what was recorded`);

  const { length, width, height } = await page.evaluate<{ length: number; width: number; height: number }>(
    '({ length: stage.children.length, width: canvas.width, height: canvas.height })',
  );
  assert.deepEqual({ length, width, height }, { length: 1, width: 2532, height: 1170 });
  assert.equal(await page.isVisible('#preloader_tivvy'), false);

  // A busy machine draws late, so the frames themselves say how much time the game has had.
  const [ticks, seconds] = await page.evaluate<[number, number]>(`new Promise((done) => {
    let ticks = 0;
    stage.on('tick', () => ticks++);
    requestAnimationFrame((start) => {
      ticks = 0;
      requestAnimationFrame(function look(now) {
        if (now < start + 2000) requestAnimationFrame(look);
        else done([ticks, (now - start) / 1000]);
      });
    });
  })`);
  // The measured time is used instead of the planned two seconds. If the last frame comes after
  // 2.016 seconds, 48.4 ticks are due, and 48 or 49 pass.
  assert.ok(Math.abs(ticks - seconds * 24) <= 1, `${ticks} ticks in ${seconds.toFixed(2)} seconds`);

  await page.context().close();
});

test('the title is complete, whatever the network does while it loads', async () => {
  // Cuts off every request from the 80th on until the time is over. The count and the deadline
  // belong to one call, so each fault starts with a fresh network.
  const away = (milliseconds: number): Answer => {
    let asked = 0;
    let back = Infinity;
    return ({ socket }) => {
      // Only the 80th request sets the deadline. Were it set by later ones too, each new attempt
      // would put off the network's return.
      if (++asked === 80) back = Date.now() + milliseconds;
      const lost = asked >= 80 && Date.now() < back;
      if (lost) socket.destroy();
      return lost;
    };
  };
  // Spoils the first request that matches and leaves all others to the usual answer, so a second
  // attempt at the same file succeeds.
  const once = (path: RegExp, fault: Answer): Answer => {
    let done = false;
    return (request, response) => {
      if (done || !path.test(request.url!)) return false;
      done = true;
      return fault(request, response);
    };
  };
  // Destroying a socket returns the socket, which Boolean turns into the true that marks the
  // request as dealt with.
  const lose: Answer = ({ socket }) => Boolean(socket.destroy());
  // An answer that never comes is made by returning true without writing anything: the request
  // counts as dealt with and stays open.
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
    // The number expected comes from the same shortened list that the page was given, so a picture
    // given up after a fault shows as a difference.
    assert.equal(await page.evaluate('Object.keys(images).length'), pictures.length, what);
    // A picture that is broken or not yet decoded has a natural width of 0, so this checks more
    // than that the element exists.
    assert.ok(await page.evaluate('portraitImg.naturalWidth'), what);
    await page.context().close();
  }
});

test('it loads while nobody looks at its page, and the title is there at the first look', async () => {
  const few = filesOf('Welcome');
  await answerWith(few);
  // The browser draws no frame of a page that cannot be seen.
  const page = await open(phone(), async (page) => {
    // Requests for a frame are only collected until the percentage reads 100, and are then handed
    // to the real function. If loading itself waited for a frame, it would never get to 100. The
    // timer does the looking, because it runs without frames.
    await page.addInitScript(`{
      const draw = requestAnimationFrame;
      const waiting = [];
      window.requestAnimationFrame = (run) => waiting.push(run);
      const look = setInterval(() => {
        if (progress_count.textContent !== '100%') return;
        clearInterval(look);
        window.requestAnimationFrame = draw;
        waiting.forEach(draw);
      }, 50);
    }`);
  });
  const pictures = few(await readManifest()).filter(({ src }) => src.startsWith('images/'));
  assert.equal(await page.evaluate('Object.keys(images).length'), pictures.length);
  await page.context().close();
});

test('browsers of early 2022 open it and play every level', async () => {
  await answerWith(filesOf('Welcome'));
  const mistakes: string[] = [];
  const page = await open(phone(), async (page) => {
    // Listening starts before the page is loaded, so mistakes made while its scripts start are
    // caught as well.
    page.on('pageerror', ({ message }) => mistakes.push(message));
    // Takes away what those browsers did not have yet, before any script of the page runs. A use
    // of it then fails here as it would there.
    await page.addInitScript(`{
      const younger = [
        [Array.prototype, 'toReversed', 'toSorted', 'toSpliced', 'with'],
        [Object, 'groupBy'],
        [Map, 'groupBy'],
        [Array, 'fromAsync'],
        [Promise, 'withResolvers', 'try'],
        [Set.prototype, 'union', 'intersection', 'difference', 'isSubsetOf'],
        [AbortSignal, 'any', 'timeout'],
        [CanvasRenderingContext2D.prototype, 'roundRect', 'reset', 'filter', 'letterSpacing', 'createConicGradient'],
        [window, 'structuredClone', 'OffscreenCanvas', 'Iterator', 'scheduler', 'requestIdleCallback'],
      ];
      for (const [owner, ...names] of younger) for (const name of names) delete owner[name];
    }`);
  });
  for (const level of allLevels) {
    await page.evaluate(`currentLevel = ${level}; startGame()`);
    await page.waitForTimeout(200);
  }
  assert.deepEqual(mistakes, []);
  // No page that has one in its script begins at all there.
  const scripts = await page.evaluate<string>('[...document.scripts].map((script) => script.textContent).join()');
  // An empty text would pass the next check without proving anything, so there must first be a
  // real amount of script.
  assert.ok(scripts.length > 100_000);
  // The pattern finds (?<= and (?<! but lets named groups such as (?<name> through.
  assert.doesNotMatch(scripts, /\(\?<[=!]/, 'a pattern that looks behind');
  await page.context().close();
});

test('on a slow connection the percentage moves steadily and never back', async () => {
  await answerWith((files) => files.slice(0, 600));
  const page = await open({}, async (page) => {
    const network = await page.context().newCDPSession(page);
    const bytes = 1.5e6;
    // Throughput is given in bytes per second and latency in milliseconds. They are set before the
    // page is opened, so that even its first request is slow.
    const conditions = { offline: false, latency: 30, downloadThroughput: bytes, uploadThroughput: bytes };
    await network.send('Network.emulateNetworkConditions', conditions);
  });
  // The page itself is listed under navigation and its files under resource, so both are needed.
  // The entries are turned into plain objects to get out of the browser.
  const sent = await page.evaluate<{ name: string; encodedBodySize: number; startTime: number; responseEnd: number }[]>(
    "[...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')].map((file) => file.toJSON())",
  );
  const [html, picture, game] = [/\/$/, /preloader/, /game/].map((name) => sent.find((file) => name.test(file.name))!);
  // At 1.5 million bytes a second, 60,000 bytes take 0.04 seconds, which leaves most of the second
  // for the connection's delays.
  assert.ok(html!.encodedBodySize + picture!.encodedBodySize < 60e3, 'the loading picture is there within a second');
  assert.ok(game!.startTime >= picture!.responseEnd, 'and nothing large is asked for before it');

  const counted = await page.evaluate<[time: number, percentage: number][]>('counted');
  const [first, last] = [counted[0]![0], counted.at(-1)![0]];
  assert.equal(counted.at(-1)![1], 100);
  for (const [index, [time, percentage]] of counted.entries()) {
    // The first entry has none before it and is compared with 0.
    assert.ok(percentage >= (counted[index - 1]?.[1] ?? 0), `back to ${percentage}%`);
    // The percentage that a perfectly steady count would show at this time. Between 200 and 4200
    // ms, 1200 ms is a quarter of the way, so anything above 10 and below 40 passes.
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
    // One good round is enough. If the bare requests take 1000 ms, the title may take up to 1500;
    // only three slower rounds fail, and the message then lists them all.
    if (title <= bare * 1.5) return;
    times.push(`${title.toFixed()} ms to the title, ${bare.toFixed()} ms for the requests`);
  }
  assert.fail(times.join('; '));
});
