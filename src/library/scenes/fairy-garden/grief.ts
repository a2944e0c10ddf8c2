// What is sad in the fairy garden: Tivvy cannot have the crown, and the fairy who wears it is frozen.

import type { World } from '../../../kit/plan.ts';

/** What Tivvy does and the wishes that are open meanwhile. */
const deeds = ['shock', 'touch_statue', 'wat_happened'];
const wishes = ['h_statue', 'h_baby4', 'h_baby7', 'a_zaveda4'];

/** Nobody smiles now, not even between two clips. */
export const isSadMoment = ({ currentBaby, nextAction }: World) =>
  deeds.includes(currentBaby?.label ?? '') || (currentBaby?.label === 'normal' && wishes.includes(nextAction));
