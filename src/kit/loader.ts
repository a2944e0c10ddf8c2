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

export interface Entry {
  src: string;
  id: string;
}

export interface Loading<Result> {
  /** Fails with a Missing if asking again is no use. */
  open(src: string): Promise<Result>;
  /** Fails if the file is broken. */
  file(entry: Entry, result: Result): void;
  missing(entry: Entry): void;
  /** From 0 to 1, and never back. */
  progress(part: number): void;
  /** Comes as soon as the network answers. */
  reached(): Promise<unknown>;
  connections?: number;
}

/** The server has answered that there is no such file. */
export class Missing extends Error {}

const mostTries = 8;
/** In milliseconds, before a file is asked for the second time; then twice as long each time. */
const firstPause = 250;
const longestPause = 4000;
/** In milliseconds, before a request that brings nothing is given up. */
const longestSilence = 6000;

export const wait = (milliseconds: number) => new Promise<void>((done) => setTimeout(done, milliseconds));

const pauseAfter = (tries: number) => wait(Math.min(longestPause, firstPause * 2 ** (tries - 1)));

/** Tries until it succeeds. */
export async function retry<Result>(attempt: () => Promise<Result>): Promise<Result> {
  for (let tries = 1; ; tries++) {
    try {
      return await attempt();
    } catch {
      await pauseAfter(tries);
    }
  }
}

export async function load<Result>(
  entries: readonly Entry[],
  { open, file, missing, progress, reached, connections = 20 }: Loading<Result>,
) {
  const waiting = [...entries];
  let done = 0;
  let reaching: Promise<unknown> | null = null;

  const bring = async (entry: Entry) => {
    for (let tries = 1; ; tries++) {
      try {
        // What came broken may lie in the browser's cache.
        const again = tries === 1 ? '' : `${entry.src.includes('?') ? '&' : '?'}${tries}`;
        return file(entry, await open(entry.src + again));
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

/** Inside a phone's app the files may lie on the phone itself, where `fetch` does not reach. */
export const openBytes = (src: string) =>
  new Promise<ArrayBuffer>((done, fail) => {
    const request = new XMLHttpRequest();
    let waiting: ReturnType<typeof setTimeout>;
    const waitOn = () => {
      clearTimeout(waiting);
      waiting = setTimeout(() => request.abort(), longestSilence);
    };
    request.open('GET', src);
    request.responseType = 'arraybuffer';
    request.onprogress = waitOn;
    request.onload = () => {
      if (request.status < 400 && request.response) done(request.response);
      else fail(request.status === 404 ? new Missing(src) : new Error(`${src}: ${request.status}`));
    };
    request.onerror = () => fail(new Error(`${src} does not come`));
    request.onabort = request.onerror;
    request.onloadend = () => clearTimeout(waiting);
    waitOn();
    request.send();
  });
