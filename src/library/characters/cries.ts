// "Wow!" and "Hurray!": drawn words that fly out of Tivvy's mouth, up and to the right of the screen, grow and fade. Told is when
// a word comes, when it can be read best, and when it is gone; and where it leaves her cheek, if her head is elsewhere.
import type { Layer } from '../../kit/plan.ts';

/** Its letters are written for a mirror. */
const fliesOut =
  (word: string) =>
  (comes: number, high: number, gone: number, [x, y] = [44, -16]): Layer => ({
    show: word,
    skewX: -26,
    skewY: 154,
    from: comes,
    to: gone,
    keys: {
      [comes]: { x, y, scale: 0.15, opacity: 0.2 },
      [high]: { x: x + 94, y: y - 84, scale: 0.8, opacity: 1, ease: 0.6 },
      [gone]: { x: x + 142, y: y - 130, scale: 1, opacity: 0 },
    },
  });
export const wow = fliesOut('Symbol5copy3');
export const hurray = fliesOut('Symbol5copy');
