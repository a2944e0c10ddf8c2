// Loads every picture and sound while the page counts up to 100 %. On the way through a tunnel the count stands still, and
// then it goes on.
import { mannerOf } from '../../audio/manners.ts';
import type { Image } from '../kit/canvas.ts';
import { type Entry, load, openBytes, reach, retry } from '../kit/loader.ts';
import type { Around } from './app.ts';

export function loading({ app, page, window, clock, sounds }: Around) {
  /** Pictures of the page which nobody sees before the game is there come with its files. */
  const pagePictures = () =>
    [...window.document.querySelectorAll<HTMLElement>('[data-picture]')].map((element) => ({
      id: element.id,
      src: element.dataset.picture!,
    }));

  /** Never from a cache */
  const listNow = () => `manifest.json?${Date.now()}`;

  return {
    /** All pictures by their ids. */
    images: {} as Record<string, Image>,
    /** All have come that will ever come. */
    isLoaded: false,

    async loadAssets(): Promise<void> {
      await app.loadFiles(await app.listFiles());
      app.handleComplete();
    },

    /** Without this list there is nothing to show, so it is asked for until it comes. */
    listFiles: (): Promise<Entry[]> =>
      retry(async (tries) => {
        const bytes = await openBytes(listNow(), tries);
        return JSON.parse(new TextDecoder().decode(bytes)).manifest;
      }),

    /** Comes back when the title can be shown. */
    async loadFiles(files: readonly Entry[]): Promise<void> {
      // While the network works, there is time for everything that needs no files.
      void app.getReady(['Welcome', ...app.soonSeen()], true);
      await load([...pagePictures(), ...files], {
        open: openBytes,
        file: app.handleFileLoad,
        missing: ({ src }) => console.warn(`${src} could not be loaded`),
        progress: app.handleProgress,
        reached: () => reach(listNow()),
      });
      app.isLoaded = true;
      await app.getReady(['Welcome']);
      // The clock of a page that nobody looks at stands still: the game waits, and so does its music.
      await new Promise<void>((done) => clock.after(0, done));
    },

    handleProgress(part: number): void {
      const percentage = `${Math.floor(part * 100 + 1e-6)}%`;
      // Each change is painted, and there are many more files than steps.
      if (page.progress_count.textContent !== percentage) page.progress_count.textContent = percentage;
    },

    handleFileLoad({ src, id }: Entry, bytes: ArrayBuffer): void {
      if (src.startsWith('sounds/')) {
        const { usually, part } = mannerOf(id);
        sounds.add(id, bytes, usually, part);
      } else if (src.startsWith('images/')) app.images[id] = app.shelf.take(bytes);
      else {
        const element = window.document.getElementById(id)!;
        const address = URL.createObjectURL(new Blob([bytes]));
        if (element instanceof HTMLImageElement) element.src = address;
        else element.style.backgroundImage = `url(${address})`;
      }
    },
  };
}
