/*
 * Plays faults of the network to the loader on mocked clocks, so that minutes pass in an instant.
 * The first test drives `load` through its callbacks and then checks the counters and lists they
 * have filled; the second drives `openBytes` through a fake request class. Each has a `pass` that
 * moves time in small steps and lets promises settle after each step, since much of what is tested
 * happens only once a promise has settled.
 */
import assert from 'node:assert/strict';
import test, { mock } from 'node:test';
import { times } from './list.ts';
import { load, Missing, openBytes } from './loader.ts';

test('loads twenty files at a time through every fault of the network, and leaves out only what is not there', async () => {
  mock.timers.enable({ apis: ['setTimeout', 'Date'] });
  let away = false;
  /** What happens to each file whenever it is asked for; the last holds from then on. */
  const faults: Record<string, ('fails' | 'is gone' | 'comes')[]> = {
    gone: ['is gone'],
    never: ['fails'],
    late: ['fails', 'fails', 'fails', 'fails', 'comes'],
    broken: ['comes'],
    'broken once': ['comes'],
  };
  const ids = [...Object.keys(faults), ...times(95, (index) => `${index}`)];
  const tries: Record<string, number> = {};
  const files: string[] = [];
  const missing: string[] = [];
  const parts: number[] = [];
  let open = 0;
  let most = 0;
  const loaded = load(
    ids.map((id) => ({ src: `${id}.png?7`, id })),
    {
      open: async (src) => {
        const id = src.split('.')[0]!;
        const fault = faults[id] ?? ['comes'];
        tries[id] = (tries[id] ?? 0) + 1;
        most = Math.max(most, ++open);
        await new Promise((done) => setTimeout(done, 10));
        open--;
        // The number of tries picks the fault, held at the last one: `late` fails four times and
        // comes at the fifth, while `never` fails all eight times.
        const what = fault[Math.min(tries[id], fault.length) - 1];
        if (what === 'is gone') throw new Missing();
        if (away || what === 'fails') throw new Error();
        return id;
      },
      file: ({ id }) => {
        if (id === 'broken' || (id === 'broken once' && tries[id] === 1)) throw new Error();
        files.push(id);
      },
      missing: ({ id }) => missing.push(id),
      progress: (part) => parts.push(part),
      reached: async () => {
        while (away) await new Promise((done) => setTimeout(done, 100));
      },
    },
  );
  const pass = async (milliseconds: number) => {
    for (let time = 0; time < milliseconds; time += 10) {
      mock.timers.tick(10);
      await new Promise(setImmediate);
    }
  };
  await pass(20);
  // This costs a file at most one try: after its pause it waits in `reached` until `away` is false
  // again.
  away = true;
  await pass(60_000);
  away = false;
  // Long enough for `never`: the pauses before its eighth try add up to 250 + 500 + 1000 + 2000 +
  // 3 × 4000 = 15,750 milliseconds.
  await pass(60_000);
  await loaded;
  mock.timers.reset();
  assert.equal(most, 20);
  assert.deepEqual(missing.sort(), ['broken', 'gone', 'never']);
  assert.equal(files.length, ids.length - 3);
  assert.equal(tries.gone, 1);
  assert.deepEqual(
    parts,
    ids.map((_, index) => (index + 1) / ids.length),
  );
});

test('as long as anything comes, nothing is given up because it waits for its turn', async () => {
  /** A request that does nothing by itself */
  class Request {
    static all: Request[] = [];
    status = 200;
    response = new ArrayBuffer(1);
    onprogress = () => {};
    onload = () => {};
    onabort = () => {};
    onloadend = () => {};
    open() {}
    send() {
      Request.all.push(this);
    }
    abort() {
      this.onabort();
      this.onloadend();
    }
  }
  Object.assign(globalThis, { XMLHttpRequest: Request });
  let now = 0;
  const time = mock.method(performance, 'now', () => now);
  mock.timers.enable({ apis: ['setTimeout'] });
  const given: string[] = [];
  for (const [src, tries] of [
    ['first', 1],
    ['waits', 1],
    ['asked again', 2],
  ] as const)
    openBytes(src, tries).catch(() => given.push(src));
  const pass = async (seconds: number, comes = false) => {
    for (let second = 0; second < seconds; second++) {
      // Only the first request hears anything, yet it keeps the other two alive, because `heard`
      // is shared by all requests.
      if (comes) Request.all[0]!.onprogress();
      // Has to move before the timers fire, as they measure the silence by it.
      now += 1000;
      mock.timers.tick(1000);
      await new Promise(setImmediate);
    }
  };
  await pass(60, true);
  assert.deepEqual(given, []);
  // Something came last at second 59, so first tries end at 65, and the second try, which may wait
  // 12 seconds, at 71.
  await pass(6);
  assert.deepEqual(given, ['first', 'waits']);
  await pass(6);
  assert.deepEqual(given, ['first', 'waits', 'asked again']);
  mock.timers.reset();
  time.mock.restore();
});
