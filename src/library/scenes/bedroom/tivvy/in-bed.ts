// The clip that holds all that Tivvy does in bed. While she is looked at by herself, there is none.

import type { World } from '../../../../kit/plan.ts';

export const inBed = (game: World) => game.currentStep?.part('baby2');
