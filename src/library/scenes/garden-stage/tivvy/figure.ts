// How Tivvy is built on the garden stage.

import { doing } from '../../../characters/doing.ts';
import type { Build } from '../../../characters/figure.ts';
import { dressed } from '../../../characters/tivvy.ts';

/** As she is in level 7. */
export const tivvy: Build = { ...dressed, dress: { ...dressed.dress, show: 'swim_dress_all_without_necklace' } };
export const does = doing(tivvy);
