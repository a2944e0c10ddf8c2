// What Tivvy's clips in the frozen garden share. She is small there, and her words are as large as ever.

import { bookOf } from '../../../../../audio/lines.ts';
import type { Exact } from '../../../characters/act.ts';
import { doing } from '../../../characters/doing.ts';
import type { Looks } from '../../../characters/figure.ts';
import { dressed } from '../../../characters/tivvy.ts';

export const does = doing(dressed);

/** Her words open to the left of the screen, or to the right. */
export const toTheLeft = { book: bookOf.tivvy, at: [-60, -168], letters: 45 } as const;
export const toTheRight = { ...toTheLeft, at: [62, -166] } as const;

/** Eyes and lips that can be reached by name in a clip in which others are seen. */
export const kept = (parts: Readonly<Record<string, string>>): Looks =>
  Object.fromEntries(
    Object.entries(parts).map(([name, show]) => [`${name}Kept`, { name, show, mask: '', behind: 'dress' }]),
  );
/** Those others, where it is not what she feels that shows them. */
export const instead = (parts: Readonly<Record<string, string>>): Looks =>
  Object.fromEntries(Object.entries(parts).map(([name, show]) => [name, { name: undefined, show }]));

/** Her hands lie on her heart, so much lower, or where it is when she leans aside. */
export const onHeart = (y: number, x = 0): Exact[number] => ({
  head: { turn: -4, y: y - 3 },
  rightHand: { at: [x - 10, 56 + y], turn: 160, scale: 1.4 },
  leftHand: { at: [x + 10, 54 + y], turn: -160, scale: 1.4 },
});
