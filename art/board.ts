// What a board is made of: pictures, put together by boards.ts.
import type { Numbers } from '../src/kit/plan.ts';
import type { Picture, Point } from './drawing.ts';

/** Where a part lies, in the words of the game's layers, so that a board can become the first draft of a scene. */
export interface Place extends Numbers {
  /** An outline in the part's own measure; only what lies within it shows. */
  mask?: string;
}

/** A picture or its id, or several parts, and their place. */
export type Part = readonly [shows: string | Picture | readonly Part[], place?: Place];

export interface Board {
  width: number;
  height: number;
  /** Where the point (0, 0) lies. */
  origin?: Point;
  ground?: string;
  /** From back to front. */
  parts: readonly Part[];
}

export type Boards = Record<string, Board>;
