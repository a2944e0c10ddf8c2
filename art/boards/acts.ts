// What Tivvy does, each act at its height: towards somebody at her right, and turned over.

import type { Act } from '../../src/library/characters/act.ts';
import { acting } from '../../src/library/characters/acting.ts';
import * as acts from '../../src/library/characters/acts.ts';
import { dressed } from '../../src/library/characters/tivvy.ts';
import { clip } from '../../src/library/symbols.ts';
import type { Boards, Part } from '../board.ts';
import { symbol } from '../symbols.ts';

/**
 * The module exports functions such as turnedOver as well, so only its objects are taken for acts.
 */
const all = Object.entries(acts).filter((entry): entry is [string, Act] => typeof entry[1] === 'object');

/**
 * Six to a row: index 7 lies at x 190 + 330 = 520 and y 220 + 500 = 720. A third row would start
 * at y 1220, below the board's 1000.
 */
const doing = (turned: boolean): Part[] =>
  all.map(([name, act], index): Part => {
    // Both boards are made on import, so `turned` in the name keeps their clips apart.
    const shown = `act-${name}-${turned}`;
    clip(shown, () =>
      acting(dressed, { frames: 60, acts: [[turned ? acts.turnedOver(act) : act, 20, 40]], legsToo: true }),
    );
    return [[symbol(shown, () => {}, 26)], { x: 190 + (index % 6) * 330, y: 220 + Math.floor(index / 6) * 500 }];
  });

export default {
  acts: { width: 2000, height: 1000, ground: '#d6ebf6', parts: doing(false) },
  'acts-turned-over': { width: 2000, height: 1000, ground: '#d6ebf6', parts: doing(true) },
} satisfies Boards;
