// Where on the stage the tip of a make-up tool paints Tivvy, and which part of her it paints there. The places stand still
// while she breathes. painting.ts paints them.

import type { Cosmetic } from '../../library/game.ts';
import type { Area } from '../story.ts';

export const makeUpPlaces = {
  Mascara: [
    { part: ['eyes', 'eyeLid', 'lid1'], x: [292.85, 349.8], y: [226.05, 255.95] },
    { part: ['eyes', 'eyeLid', 'lid2'], x: [410.8, 466.95], y: [226.05, 255.95] },
  ],
  EyeLiner: [
    { part: ['eyes', 'eyeLiner', 'linerR'], x: [314.15, 363.3], y: [250.65, 270.7] },
    { part: ['eyes', 'eyeLiner', 'linerL'], x: [396.05, 445.65], y: [250.65, 270.7] },
  ],
  EyeShadow: [
    { part: ['eyes', 'shadow1'], x: [314.95, 361.25], y: [223.2, 266.2] },
    { part: ['eyes', 'shadow2'], x: [398.1, 444.4], y: [223.2, 266.2] },
    { part: ['eyes', 'eyeshadow1'], x: [304.7, 364.1], y: [209.25, 269.05] },
    { part: ['eyes', 'eyeshadow2'], x: [396.05, 455.45], y: [209.25, 269.05] },
  ],
  Lipstick: [{ part: ['lips'], x: [348.95, 407.1], y: [287.1, 308.4] }],
} as const satisfies Record<Cosmetic, readonly Area[]>;
