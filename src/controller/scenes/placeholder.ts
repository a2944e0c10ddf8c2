// Stands in for a level whose scene is still to come: it says which one, and a touch leads on.
import type { Scene } from '../story.ts';

const levels = Array.from({ length: 13 }, (_, index) => index + 1);

export const placeholder = (): Scene => ({
  symbol: 'LevelToCome',
  levels: Object.fromEntries(levels.map((level) => [level, { next: 'go_on', send: { sign: level } }])),
  story: [{ when: 'go_on', tap: 'sign', ends: true }],
});
