// "Wow!" and "Hurray!": drawn words that fly out of Tivvy, up and to the right of the screen, grow and fade.
import type { Key, Layer } from '../../kit/plan.ts';

/** `way` says by frame where it is. Its letters are written for a mirror. */
export const fliesOut = (
  word: 'Symbol5copy' | 'Symbol5copy3',
  from: number,
  to: number,
  way: Readonly<Record<number, Key>>,
): Layer => ({ show: word, skewX: -26, skewY: 154, from, to, keys: way });
