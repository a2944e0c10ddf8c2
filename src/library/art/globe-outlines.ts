// Outlines that the magic globe's pictures and its clips share: what liquid and thoughts are cut to, and where pieces meet.

import { puffy } from '../../kit/path.ts';

/**
 * A juice glass, 75 high. (0, 0) is the middle of glass and straw together. Its rim lies at -17, the full juice stands at -1
 * and sinks to 52; the straw comes down from -29 and always ends at the juice.
 */
export const juiceGlass = {
  /** The juice is cut to this. */
  inside: 'M-15.4-17L-12.8 50Q-12.4 55.5 0 55.5Q12.4 55.5 12.8 50L15.4-17z',
  front: { x: -18.6, y: -21.6, scale: 0.3 },
  back: { x: -18.6, y: -21.6, scale: 0.5 },
  /** The end that she takes between her lips. */
  strawEnd: { x: -5.1, y: -58.5, scale: 0.3 },
  /** The upper end of the straw below. */
  straw: { x: 0, y: -29 },
  juice: { top: -1, bottom: 52 },
  /** On the rim, at the upper left: the slice of orange and that of kiwi. */
  slice: { x: -14, y: -19 },
} as const;

/** Tivvy's bottle of soap bubbles. (0, 0) lies in its neck, and its belly is as deep as the liquid reaches. */
export const bubbleBottle = {
  belly:
    'M-24-38C-24-14-28-8-44-1C-78 14-99 38-99 66C-99 110-56 135 0 135C56 135 99 110 99 66C99 38 78 14 44-1C28-8 24-14 24-38z',
  /** The colour of the glass's edges. */
  glass: '#4f97cc',
} as const;

/**
 * Tivvy's perfume bottle in its own points; its middle line stands at 16. The open bottle, the liquid and the closed bottle
 * have one outline.
 */
export const perfumeBottle = {
  glass: 'M-14-40C-34-58-103-46-103 18C-103 66-70 100-40 117H72C102 100 135 66 135 18C135-46 66-58 46-40Q16-33-14-40z',
  /** Liquid is cut to this. */
  inside: 'M-14-33C-36-50-97-38-97 18C-97 62-66 95-38 111H70C98 95 129 62 129 18C129-38 68-50 46-33Q16-26-14-33z',
  /** A band with studs round the neck, and the cylinder that closes it. */
  collar: 'M-17-58Q16-50 49-58V-40Q16-31-17-40z',
  cap: 'M-9-112C-9-118 41-118 41-112V-58Q16-51-9-58z',
} as const;

/** The mixing jar in its own points; its mouth is 62 wide and lies at -64. */
export const mixingJar = {
  glass: 'M-28-62L-27-47C-52-38-65-14-65 12C-65 48-38 70 0 70C38 70 65 48 65 12C65-14 52-38 27-47L28-62Q0-54-28-62z',
} as const;

/** The pixel of each picture of the globe's burst that lies at the mouth of the globe, from the first picture to the last. */
export const burstMouth = [
  [125.5, 323],
  [209.5, 559],
  [258.5, 599],
  [258, 627],
  [262.5, 519],
] as const;

const thoughtMiddle = [12, -27] as const;

/** The cloud of Tivvy's thoughts in its own points, before it is mirrored. */
export const thoughtCloud = {
  x: -104,
  y: -106,
  scale: 0.665,
  middle: thoughtMiddle,
  outline: puffy(...thoughtMiddle, 72, 55, 10),
  /** What she thinks of is cut to this. */
  inside: puffy(...thoughtMiddle, 67, 50, 10),
} as const;
