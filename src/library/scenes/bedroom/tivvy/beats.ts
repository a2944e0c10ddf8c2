import type { World } from '../../../../kit/plan.ts';

/** The clip that holds all that Tivvy does in bed; nothing while she is looked at by herself. */
export const inBed = (game: World) => game.currentStep?.part('baby2');
