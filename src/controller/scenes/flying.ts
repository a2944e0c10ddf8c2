// A fairy who flies is heard until she has landed.
import type { Happening } from '../story.ts';

export const flies: Happening = { sound: { fairyFly1SND: 'FairyFlying1_Frondisel' } };
export const landed = ['fairyFlySND', 'fairyFly1SND'] as const;
