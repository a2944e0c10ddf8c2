// What Tivvy's clips in the frozen garden share. She is small there, and her words are as large as ever.

import type { Said } from '../../../text/speaking.ts';

type Where = Pick<Said, 'book' | 'at' | 'letters'>;
/** Her words open to the left of the screen, or to the right. */
export const toTheLeft: Where = { book: 'textb', at: [-60, -168], letters: 45 };
export const toTheRight: Where = { ...toTheLeft, at: [62, -166] };
