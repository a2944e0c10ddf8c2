// Loads many files at once and tells how far it is:
//
//   await load(entries, {
//     open: ({ src }) => openPicture(src),
//     file: ({ id }, picture) => pictures.set(id, picture),
//     failed: ({ src }) => console.warn(`${src} is missing`),
//     progress: (part) => show(part),
//   });
//
// A file that fails is tried once more after all others, and then counts as done: nobody has to wait for it.

export interface Entry {
  src: string;
  id: string;
}

export interface Loading<Result> {
  open(entry: Entry): Promise<Result>;
  file(entry: Entry, result: Result): void;
  /** Called once for each try that fails. */
  failed(entry: Entry): void;
  /** From 0 to 1, and never back. */
  progress(part: number): void;
  connections?: number;
}

export async function load<Result>(
  entries: readonly Entry[],
  { open, file, failed, progress, connections = 20 }: Loading<Result>,
) {
  const waiting = entries.map((entry) => ({ entry, tries: 2 }));
  let done = 0;
  const connection = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const { entry, tries } = next;
      const loaded = await open(entry).then(
        (result) => ({ result }),
        () => null,
      );
      if (loaded) file(entry, loaded.result);
      else {
        failed(entry);
        if (tries > 1) {
          waiting.push({ entry, tries: tries - 1 });
          continue;
        }
      }
      progress(++done / entries.length);
    }
  };
  await Promise.all(Array.from({ length: connections }, connection));
}

/** A picture that the browser unpacks when it is first drawn, and may pack again: all of them together fill a phone. */
export const openPicture = (src: string) =>
  new Promise<HTMLImageElement>((done, fail) => {
    const picture = new Image();
    picture.onload = () => done(picture);
    picture.onerror = fail;
    picture.src = src;
  });

/** Inside a phone's app the files may lie on the phone itself, where `fetch` does not reach. */
export const openBytes = (src: string) =>
  new Promise<ArrayBuffer>((done, fail) => {
    const request = new XMLHttpRequest();
    request.open('GET', src);
    request.responseType = 'arraybuffer';
    request.onload = () => (request.status < 400 && request.response ? done(request.response) : fail(request.status));
    request.onerror = fail;
    request.send();
  });
