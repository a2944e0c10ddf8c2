// "Wow!" and "Hurray!": drawn words that fly away from Tivvy's cheek, up and to the right of the screen, and grow. Told is when
// a word comes, when it has grown, and when it is gone; and where it leaves her, if her head is elsewhere.
import type { Layer } from '../../kit/plan.ts';

/** Its letters are written for a mirror. It grows away from its first one, so that it never lies on her face. */
const fliesOut =
  (word: string, [pivotX, pivotY]: readonly [number, number]) =>
  (comes: number, high: number, gone: number, [x, y] = [112, -48], size = 1): Layer => ({
    show: word,
    pivotX,
    pivotY,
    skewX: -26,
    skewY: 154,
    from: comes,
    to: gone,
    keys: {
      [comes]: { x, y, scale: size * 0.5 },
      [high]: { x: x + 14, y: y - 12, scale: size * 0.8, ease: 0.6 },
      [gone - 3]: { x: x + 22, y: y - 20, scale: size * 0.88, opacity: 1 },
      [gone]: { x: x + 28, y: y - 26, scale: size * 0.94, opacity: 0 },
    },
  });
export const wow = fliesOut('Symbol5copy3', [106, 28]);
export const hurray = fliesOut('Symbol5copy', [122, -4]);
