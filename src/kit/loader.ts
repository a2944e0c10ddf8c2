// Loads many files over a network that may come and go:
//
//   await load(entries, {
//     open: (src) => openBytes(src),
//     file: ({ id }, bytes) => files.set(id, bytes),
//     missing: ({ src }) => console.warn(`${src} is missing`),
//     progress: (part) => show(part),
//     reached: () => networkIsThere(),
//   });
//
// A file that does not come is asked for again, with growing pauses, and for as long as the network is away. Only one
// that is not there, or never comes although others do, counts as done without its file: nobody has to wait for it.
// On a slow network most files wait for their turn, and that is no fault: none is given up while anything comes at all.

export interface Entry {
  src: string;
  id: string;
}

export interface Loading<Result> {
  /** Fails with a Missing if asking again is no use. */
  open(src: string, tries: number): Promise<Result>;
  /** Fails if the file is broken. */
  file(entry: Entry, result: Result): void;
  missing(entry: Entry): void;
  /** From 0 to 1, and never back. */
  progress(part: number): void;
  /** Comes as soon as the network answers. */
  reached(): Promise<unknown>;
}

/** The server has answered that there is no such file. */
export class Missing extends Error {}

/** So many files are on their way at once. */
const connections = 20;
const mostTries = 8;
/** In milliseconds, before a file is asked for the second time; then twice as long each time. */
const firstPause = 250;
const longestPause = 4000;
/** So long, in milliseconds, may nothing come over the whole network before what is on its way is asked for again. Then
 * twice as long each time: perhaps the network is only slow to answer. */
const longestSilence = 6000;
const mostDoublings = 4;

export const wait = (milliseconds: number) => new Promise<void>((done) => setTimeout(done, milliseconds));

const pauseAfter = (tries: number) => wait(Math.min(longestPause, firstPause * 2 ** (tries - 1)));

/** Tries until it succeeds. */
export async function retry<Result>(attempt: (tries: number) => Promise<Result>): Promise<Result> {
  for (let tries = 1; ; tries++) {
    try {
      return await attempt(tries);
    } catch {
      await pauseAfter(tries);
    }
  }
}

export async function load<Result>(
  entries: readonly Entry[],
  { open, file, missing, progress, reached }: Loading<Result>,
) {
  const waiting = [...entries];
  let done = 0;
  let reaching: Promise<unknown> | null = null;

  const bring = async (entry: Entry) => {
    for (let tries = 1; ; tries++) {
      try {
        // What came broken may lie in the browser's cache.
        const again = tries === 1 ? '' : `${entry.src.includes('?') ? '&' : '?'}${tries}`;
        return file(entry, await open(entry.src + again, tries));
      } catch (error) {
        if (error instanceof Missing || tries === mostTries) return missing(entry);
      }
      await pauseAfter(tries);
      reaching ??= reached().finally(() => {
        reaching = null;
      });
      await reaching;
    }
  };
  const connection = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      await bring(next);
      progress(++done / entries.length);
    }
  };
  await Promise.all(Array.from({ length: connections }, connection));
}

/** When anything came last, whichever request had asked for it. */
let heard = 0;

/** Inside a phone's app the files may lie on the phone itself, where `fetch` does not reach. */
const ask = (how: 'GET' | 'HEAD', src: string, tries: number) =>
  new Promise<XMLHttpRequest>((done, fail) => {
    const request = new XMLHttpRequest();
    const started = performance.now();
    let waiting: ReturnType<typeof setTimeout>;
    const waitOn = () => {
      const silence = performance.now() - Math.max(heard, started);
      const left = longestSilence * 2 ** Math.min(mostDoublings, tries - 1) - silence;
      if (left > 0) waiting = setTimeout(waitOn, left);
      else request.abort();
    };
    request.open(how, src);
    request.responseType = 'arraybuffer';
    request.onprogress = () => {
      heard = performance.now();
    };
    request.onload = () => done(request);
    request.onerror = () => fail(new Error(`${src} does not come`));
    request.onabort = request.onerror;
    request.onloadend = () => clearTimeout(waiting);
    waitOn();
    request.send();
  });

export async function openBytes(src: string, tries = 1): Promise<ArrayBuffer> {
  const { status, response } = await ask('GET', src, tries);
  if (status === 404) throw new Missing(src);
  if (status >= 400 || !response) throw new Error(`${src}: ${status}`);
  return response;
}

/** Comes as soon as there is a server that answers, whatever it says, and costs next to nothing. */
export const reach = (src: string): Promise<void> =>
  retry(async (tries) => {
    const { status } = await ask('HEAD', src, tries);
    // So speaks somebody on the way to it.
    if (status >= 502 && status <= 504) throw new Error(`${src}: ${status}`);
  });
