// Tivvy in the fairy garden wears what she came in.

import { doing } from '../../../characters/doing.ts';
import { inOwnDress as tivvy } from '../../../characters/tivvy.ts';

export { tivvy };
export const does = doing(tivvy);
