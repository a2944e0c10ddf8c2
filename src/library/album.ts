// Clips whose frames are pages: each shows a picture of its own, and a page lies open until the next one begins.
//
//   clip('leaps', { pages: [{ show: '_21' }, null, { show: '_30' }] });                 // 1 is empty
//   clip('hand1', { pages: { 0: { show: '_7', scale: 0.3 }, 2: { show: '_337' } } });   // 1 is like 0
//   clip('drops', { pages: { spoon: { show: 'spoonn' }, jar: { show: '_426' } } });     // 1 is 'jar'
//
// Pages under labels wait until the story turns to one of them.

import { list, times } from '../kit/list.ts';
import type { Layer, Plan, Script } from '../kit/plan.ts';
import type { Mixture, Wardrobe } from './game.ts';
import { stopHere } from './scripts.ts';

/** For a layer that is there on one frame only. */
export const only = (frame: number) => ({ from: frame, to: frame });

/** What lies on a page, front to back. */
export type Page = Layer | readonly Layer[] | null;

/** A plan that may have pages. What its layers show lies behind all of them. */
export interface Album extends Plan {
  /** One a frame; or by the frame or the label on which each begins. */
  pages?: readonly Page[] | Readonly<Record<string, Page>>;
}

/** The same as a plan without pages, for whoever puts their layers among others. */
export function album({ pages, ...plan }: Album): Plan & { layers: readonly Layer[] } {
  const { layers = [] } = plan;
  if (!pages) return { ...plan, layers };
  const names = Object.keys(pages);
  const labelled = names.some((name) => Number.isNaN(Number(name)));
  const starts = names.map((name, index) => (labelled ? index : Number(name)));
  const { frames = starts.at(-1)! + 1 } = plan;
  const leaves = Object.values(pages).flatMap((page: Page, index) => {
    const [from, next = frames] = [starts[index]!, starts[index + 1]];
    const span = { ...(from > 0 && { from }), ...(next < frames && { to: next - 1 }) };
    return list<Layer>(page ?? []).map((layer) => ({ ...layer, ...span }));
  });
  return {
    ...(labelled && {
      labels: Object.fromEntries(names.map((name, frame) => [name, frame])),
      scripts: { 0: stopHere },
    }),
    ...plan,
    frames,
    layers: [...leaves, ...layers],
  };
}

/** Pictures that all lie alike, one a page: `{ pages: alike({ scale: 0.3 }, ['_7', null, '_337']) }`. */
export const alike = (place: Layer, pictures: readonly (string | null)[] | Readonly<Record<number, string | null>>) =>
  Object.fromEntries(
    Object.entries(pictures).map(([frame, show]): [string, Page] => [frame, show ? { ...place, show } : null]),
  );

/** Labels that count up, one a frame: Hair1 on frame 0, Hair2 on frame 1 ... */
export const counted = (word: string, first: number, last: number): Record<string, number> =>
  Object.fromEntries(times(last - first + 1, (frame) => [`${word}${first + frame}`, frame]));

/** Under what the game remembers it: currentDress, color1. */
export type ChosenAs = Extract<keyof Wardrobe, `current${string}`> | keyof Mixture;

/** Opens an album at what the player chose for Tivvy, or at a colour that she mixed. While nothing is chosen, the first page
 * stays open. */
export const showChosen =
  (choice: ChosenAs): Script =>
  (me, game) => {
    me.stop();
    me.stopAt(game[choice]);
  };
