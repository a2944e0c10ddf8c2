// What comes again and again in the globe's room.

import type { Happening } from '../../story.ts';

export const tivvyAsks: Happening = { send: { tivvy: 'normal' }, asks: 'tivvy' };

/** Some of her clips at the globe draw it themselves, and the table under it. */
export const globe = ['table', 'magicGlobe'];
/** Where it stands, whoever draws it. */
export const atGlobe = { about: [396, 372] } as const;

export const bubblesCome = 'BubblesAppear_Frondisel';
export const bubblesGo = 'BubblesDisappear_Frondisel';
