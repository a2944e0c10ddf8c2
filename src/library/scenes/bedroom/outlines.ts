// What the room's windows, doors and screens let through. Clips cut to these outlines what lies behind; the pictures
// around them are drawn to fit.

import { times } from '../../../kit/list.ts';

/** In the door's own points. */
export const doorOpening = 'M-54-155H54V163H-54z';

/** The television's glass, in the set's own points. */
export const screen = 'M-20-3C-20-7-18-9-14-10L38-23C42-24 44-22 44-18V24C44 28 42 30 38 31L-14 45C-18 46-20 45-20 41z';

/** The front of the tablet as it fills the stage. */
export const tabletScreen = 'M-258-150H259V150H-258z';

/** The path of a puffy cloud: an oval with round bumps all around. */
export function puffy(x: number, y: number, across: number, down: number, bumps: number): string {
  const corner = (i: number) => {
    const angle = ((i + 0.5) / bumps) * Math.PI * 2;
    return `${(x + across * Math.cos(angle)).toFixed(1)} ${(y + down * Math.sin(angle)).toFixed(1)}`;
  };
  const radius = (Math.PI * Math.hypot(across, down)) / Math.SQRT2 / bumps;
  const arcs = times(bumps, (i) => `A${radius * 1.04} ${radius * 1.04} 0 0 1 ${corner(i + 1)}`);
  return `M${corner(0)}${arcs.join('')}z`;
}

/** The cloud in which Tivvy dreams, about that point and without its tail. */
export const cloudAround = (x: number, y: number) => puffy(x, y, 110, 80.5, 11);
/** Where her dream shows in it, in the points of the clip that holds both. */
export const dreamCloud = puffy(-0.2, -32, 101, 71.5, 11);
