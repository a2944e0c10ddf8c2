// Where the parts of each fairy's face lie, and what can be seen of her eyeballs: her pupils are cut to these outlines, and her
// eyes are drawn with them. All is told for the eye on the left of the screen, about its middle, on a face 182 wide: twice as
// large as she is in the game.

export interface Face {
  /** How far each eye lies from the middle line. */
  apart: number;
  /** From the eye to its brow; the other brow may be raised. */
  brow: readonly [x: number, y: number];
  raised?: number;
  iris: readonly [x: number, y: number];
  open: string;
  half: string;
  /** As she laughs, if that makes them larger. */
  wide?: string;
}

export const faces = {
  zaveda: {
    apart: 36,
    brow: [-1, -40],
    iris: [0, 1],
    open: 'M-21.5 1C-21.5-13-12-21.5 0-21.5C12-21.5 21.5-13 21.5 1C21.5 13 12 21.5 0 21.5C-12 21.5-21.5 13-21.5 1z',
    half: 'M-21.5 1C-21.5-7.2-12-12 0-11.9C12-12 21.5-7.2 21.5 1C21.5 13 12 21.5 0 21.5C-12 21.5-21.5 13-21.5 1z',
  },
  zazor: {
    apart: 37,
    brow: [-2, -39],
    iris: [-0.5, -4],
    open: 'M-23 0C-23-14-14-24-.5-24C13-24 22.5-14 22.5 1C22.5 10 13 13.4-.5 12.6C-13 13-23 10-23 0z',
    half: 'M-23 0C-23-10-14-17-.5-17C13-17 22.5-9.5 22.5 1C22.5 10 13 13.4-.5 12.6C-13 13-23 10-23 0z',
  },
  dazoz: {
    apart: 42,
    brow: [-1, -44],
    iris: [-0.5, -0.5],
    open: 'M-30 8C-30-11-16-22 1-22C17-22 27-12 27 1C27 14 15 22-1 22.5C-17 23-29 19-30 8z',
    half: 'M-30 8C-30-3.5-16-10.5 1-11.1C17-11.9 27-6.6 27 1C27 14 15 22-1 22.5C-17 23-29 19-30 8z',
  },
  zir: {
    apart: 38,
    brow: [-3, -31],
    raised: 12,
    iris: [-0.5, -0.5],
    open: 'M-29-4C-21-16-11-20 0-19.5C11-19 20-11 26 4C19 13 10 17 0 17C-12 17-22 9-29-4z',
    half: 'M-29-4C-21-10.5-11-11.8 0-10.8C11-10 20-5.2 26 4C19 13 10 17 0 17C-12 17-22 9-29-4z',
  },
  duvad: {
    apart: 36,
    brow: [-1, -36],
    iris: [0, 3],
    open: 'M-25 6C-21-5-11-9.5 0-9.5C11-9.5 18-5 23 4C22 15 12 21.5 0 21.5C-13 21.5-24 16-25 6z',
    half: 'M-25 6C-21-.3-11-2.5 0-2.6C11-2.8 18-.9 23 4C22 15 12 21.5 0 21.5C-13 21.5-24 16-25 6z',
  },
  vir: {
    apart: 38,
    brow: [-1, -31],
    iris: [0, 0],
    open: 'M-25-1C-20-11-10-13.5 0-13.5C10-13.5 18-9 22.5 2C18 10 10 11.5 0 11.5C-11 11.5-20 8-25-1z',
    half: 'M-25-1C-20-6.5-10-7 0-6.7C10-6.6 18-4.4 22.5 2C18 10 10 11.5 0 11.5C-11 11.5-20 8-25-1z',
    wide: 'M-24 1C-23-14-13-21 0-21C13-21 23-13 23 1C21 11 12 15 0 15C-12 15-22 11-24 1z',
  },
} as const satisfies Record<string, Face>;

export type Fairy = keyof typeof faces;
