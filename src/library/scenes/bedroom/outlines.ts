// What the room's windows, doors and screens let through. Clips cut to these outlines what lies behind; the pictures
// around them are drawn to fit.

import { puffy } from '../../../kit/path.ts';

/** In the door's own points. */
export const doorOpening = 'M-54-155H54V163H-54z';

/** The television's glass, in the set's own points. */
export const screen = 'M-20-3C-20-7-18-9-14-10L38-23C42-24 44-22 44-18V24C44 28 42 30 38 31L-14 45C-18 46-20 45-20 41z';

/** The front of the tablet as it fills the stage. */
export const tabletScreen = 'M-258-150H259V150H-258z';

/** The cloud in which Tivvy dreams, about that point and without its tail. */
export const cloudAround = (x: number, y: number) => puffy(x, y, 110, 80.5, 11);
/** Where her dream shows in it, in the points of the clip that holds both. */
export const dreamCloud = puffy(-0.2, -32, 101, 71.5, 11);
