// Loads every picture and sound while the page counts up to 100 %. On the way through a tunnel the count stands still, and
// then it goes on.
import type { Image } from '../kit/canvas.ts';
import { type Entry, insist, load, openBytes } from '../kit/loader.ts';
import type { Around } from './app.ts';
import { musicOf, usualVolume } from './sound.ts';

export function loading({ app, page, clock, sounds }: Around) {
  /** Without this list there is nothing to show, so it is asked for until it comes. */
  const manifest = (): Promise<Entry[]> =>
    insist(async () => JSON.parse(new TextDecoder().decode(await openBytes('manifest.json'))).manifest);

  /** Nobody sees them before the game is there, so they come with its files. */
  const pagePictures: Record<string, (address: string) => void> = {
    'pictures/portrait.png': (address) => {
      page.portraitImg.src = address;
    },
    'pictures/Bg_Pause.jpg': (address) => {
      page.blackpatch.style.backgroundImage = `url(${address})`;
    },
  };

  return {
    /** All pictures by their ids. */
    images: {} as Record<string, Image>,

    async loadAssets(): Promise<void> {
      await load([...(await manifest()), ...Object.keys(pagePictures).map((src) => ({ src, id: src }))], {
        open: openBytes,
        file: app.handleFileLoad,
        missing: ({ src }) => console.warn(`${src} could not be loaded`),
        progress: app.handleProgress,
        reached: () => insist(() => openBytes(`manifest.json?${Date.now()}`, 'HEAD')),
      });
      await app.getReady(['Welcome']);
      // The clock of a page that nobody looks at stands still: the game waits, and so does its music.
      await new Promise<void>((done) => clock.after(0, done));
      app.handleComplete();
    },

    handleProgress(part: number): void {
      const percentage = `${Math.floor(part * 100 + 1e-6)}%`;
      // Each change is painted, and there are many more files than steps.
      if (page.progress_count.textContent !== percentage) page.progress_count.textContent = percentage;
    },

    handleFileLoad({ src, id }: Entry, bytes: ArrayBuffer): void {
      if (pagePictures[id]) pagePictures[id](URL.createObjectURL(new Blob([bytes])));
      else if (src.startsWith('sounds/')) sounds.add(id, bytes, usualVolume(id), musicOf(id));
      else app.images[id] = app.shelf.take(bytes);
    },
  };
}
