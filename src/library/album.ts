// Clips whose frames are pages: each shows a picture of its own, and a page lies open until the next one begins.
//
//   clip('hand1', album(3, { 0: { show: '_7', x: -13, y: -27, scale: 0.3 }, 2: { show: '_337' } }));   // 1 is like 0
//   clip('leaps', album(3, [{ show: '_21' }, null, { show: '_30' }]));                                 // 1 is empty
//   clip('drops', labelled({ spoon: { show: 'spoonn' }, jar: { show: '_426' } }));                     // 1 is 'jar'

import type { Layer, Plan, Script } from '../kit/plan.ts';
import type { Mixture, Wardrobe } from './game.ts';
import { stopHere } from './scripts.ts';

/** For a layer that is there on one frame only. */
export const only = (frame: number) => ({ from: frame, to: frame });

/** What lies on a page, front to back. */
export type Page = Layer | readonly Layer[] | null;
type Pages = readonly Page[] | Readonly<Record<number, Page>>;

export function album(frames: number, pages: Pages, { layers = [], ...plan }: Plan = {}): Plan {
  const starts = Object.keys(pages).map(Number);
  const leaves = Object.values(pages).flatMap((page: Page, index) => {
    const [from, next = frames] = [starts[index]!, starts[index + 1]];
    const span = { ...(from > 0 && { from }), ...(next < frames && { to: next - 1 }) };
    return [page ?? []].flat().map((layer) => ({ ...layer, ...span }));
  });
  return { frames, ...plan, layers: [...leaves, ...layers] };
}

/** Pictures that all lie alike, one a page: `album(3, alike({ scale: 0.3 }, ['_7', null, '_337']))`. */
export const alike = (place: Layer, pictures: readonly (string | null)[] | Readonly<Record<number, string | null>>) =>
  Object.fromEntries(
    Object.entries(pictures).map(([frame, show]): [string, Page] => [frame, show ? { ...place, show } : null]),
  );

/** One page a label. The first lies open until the story turns to another. */
export const labelled = (pages: Readonly<Record<string, Page>>, plan: Plan = {}): Plan =>
  album(Object.keys(pages).length, Object.values(pages), {
    labels: Object.fromEntries(Object.keys(pages).map((label, frame) => [label, frame])),
    scripts: { 0: stopHere },
    ...plan,
  });

/** Labels that count up, one a frame: Hair1 on frame 0, Hair2 on frame 1 ... */
export const counted = (word: string, first: number, last: number): Record<string, number> =>
  Object.fromEntries(Array.from({ length: last - first + 1 }, (_, frame) => [`${word}${first + frame}`, frame]));

export type Choice = Extract<keyof Wardrobe, `current${string}`> | keyof Mixture;

/** Opens an album at what the player chose for Tivvy, or at a colour that she mixed. While nothing is chosen, the first page stays open. */
export const showChosen =
  (choice: Choice): Script =>
  (me, game) => {
    me.stop();
    me.stopAt(game[choice]);
  };
