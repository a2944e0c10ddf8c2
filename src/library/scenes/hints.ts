// How every scene asks its player for something: a bubble shows what somebody wishes for, and a hand taps where to go.
//
//   asks('hint_bubble_tvy_step1', 'Mc_hintbubbletvy1', 'actHintH_step1', {
//     h_baby1: { show: 'Bitmap46', x: 2, y: -92, scale: 0.5 },
//     ...each('h_baby', [2, 3, 5], herself),
//   });
//   clip('handCursor_level1', pointing(hand1, { click_door: { x: 129, y: 208 }, click_clock: { x: 715, y: 328 } }));

import { list } from '../../kit/list.ts';
import { oval } from '../../kit/path.ts';
import type { Key, Layer, Plan } from '../../kit/plan.ts';
import type { BubbleCall } from '../calls.ts';
import { ends, stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';

interface Bubble {
  /** The first wish, if not frame 1. */
  first?: number;
  frames?: number;
  scale?: number;
  /** What is wished for by somebody who stands so far below her bubble that its tail has to be longer. */
  farBelow?: string;
}

/** What the story waits for, and how it is shown, cut to the middle of the bubble; there it stands, too, if it says no
 * place. For null there is no bubble at all: it only counts the time until somebody helps. */
export function asks(
  name: string,
  inside: string,
  opened: BubbleCall,
  wishes: Readonly<Record<string, Layer | readonly Layer[] | null>>,
  { first = 1, frames = 10, scale = 1.2, farBelow }: Bubble = {},
) {
  const last = frames - 1;
  const opens = {
    2: { scale: scale * 0.6, opacity: 1, jump: true },
    [last - 2]: { scale: scale * 1.08 },
    [last]: { x: -0.2, y: -1.5, scale },
  };
  // It springs up out of its tail, never see-through, and tells the story as soon as it stands open. By the time it can be seen,
  // whoever stands in it has dressed.
  clip(name, {
    labels: { canAct: last },
    layers: [{ name: 'hint', show: inside, x: -0.5, y: -0.6, scale: 0.217, opacity: 0, keys: opens }],
    scripts: { 0: stopHere, canAct: ends((game) => game[opened]()) },
  });

  const bubble: Layer = { show: 'hintshapecopy', x: 67.6, y: -37.6, scale: 0.729, skewY: 180 };
  const longTail: Layer = { show: 'hint bubble with a long tail', x: 0.5, y: -95.2, scale: 0.603 };
  const middle = { x: 68.6, y: -52.4 };
  const mask = oval(middle.x, middle.y, 61, 38);
  const placed = (layer: Layer) =>
    layer.show && layer.x === undefined ? { ...middle, centred: true, ...layer } : layer;
  const pages = Object.entries(wishes).map(
    ([word, wish]) =>
      wish && [...list(wish).map((layer) => ({ ...placed(layer), mask })), word === farBelow ? longTail : bubble],
  );
  clip(inside, {
    pages: [...Array<Layer>(first).fill(bubble), ...pages],
    labels: Object.fromEntries(Object.keys(wishes).map((wish, index) => [wish, first + index])),
    scripts: { 0: stopHere },
  });
}

/** Tivvy, as her own bubble shows her. */
export const herself: Layer = { show: 'Mc_body_baby_normal_for_hint', x: 69.6, y: -53.4, scale: 0.152 };

/** Wishes that are shown by the same picture: h_baby2, h_baby3, h_baby5. */
export const each = (word: string, numbers: readonly number[], picture: Layer) =>
  Object.fromEntries(numbers.map((number) => [`${word}${number}`, picture]));

interface Target {
  /** Where the finger taps on the stage. */
  x: number;
  y: number;
  /** Unturned, the hand reaches in from the left. */
  turn?: number;
  /** It reaches in from the right. */
  mirrored?: boolean;
  scale?: number;
  /** If not simply the next one. */
  frame?: number;
}

/** The tip of its finger, in the tapping hand's own points. */
export const fingertip = { pivotX: 36.1, pivotY: -9.7 };

/** One labelled frame for each target. On frame 0 it points at nothing. `placed` is how the scene places this clip. */
export function pointing(
  placed: { x: number; y: number; scale: number },
  targets: Readonly<Record<string, Target>>,
): Plan {
  const frames = Object.entries(targets).map(([label, { frame }], index) => [label, frame ?? index + 1] as const);
  const keys = Object.values(targets).map(
    ({ x, y, turn = 0, mirrored = false, scale = 0.64 }, index): [number, Key] => [
      frames[index]![1],
      {
        jump: true,
        x: (x - placed.x) / placed.scale,
        y: (y - placed.y) / placed.scale,
        scale,
        skewX: turn,
        skewY: mirrored ? turn + 180 : turn,
      },
    ],
  );
  return {
    labels: { empty: 0, ...Object.fromEntries(frames) },
    layers: [{ show: 'handCursor123', ...fingertip, from: 1, closed: true, keys: Object.fromEntries(keys) }],
    scripts: { 0: stopHere },
  };
}
