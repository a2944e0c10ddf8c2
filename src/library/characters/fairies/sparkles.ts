// The cloud of sparkles that a flying fairy trails behind her.
import type { Layer, Numbers } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';

/** One sparkle: a star grows and goes out, and a second one grows beside it and stays. */
clip('fgfgmmmsas', {
  layers: [
    { show: 'dfddnnnna', from: 9, y: -3.3, scale: 0.098, keys: { 21: { x: -1.9, y: -2.2, scale: 0.29 } } },
    { show: 'dfddnnnna', to: 13, scale: 0.098, keys: { 13: { y: 2.3, scale: 0.29 } } },
  ],
});

/** How sparkles are turned, and how far each of them has come when the burst begins. */
const turns: readonly (readonly [Numbers, starts: readonly number[]])[] = [
  [{ scale: 0.812, skewY: 180 }, [1, 1, 1, 1, 7, 14]],
  [{ scale: 0.812, turn: 111 }, [1, 3, 6, 9]],
  [{ skewX: -111, skewY: 69 }, [1, 3, 6, 9, 21, 21]],
  [{}, [1, 1, 1, 1, 7, 14, 15, 19]],
];
const sparkles = turns.flatMap(([turned, starts]) => starts.map((start) => ({ ...turned, start })));
clip('gffgfgfkjkww', {
  frames: 17,
  // Like the seeds of a sunflower, no two lie close together.
  layers: sparkles.map((sparkle, index): Layer => {
    const [far, angle] = [Math.sqrt((index + 0.5) / sparkles.length), index * 2.4];
    const [x, y] = [11.5 * far * Math.cos(angle), 5.8 * far * Math.sin(angle)];
    return { show: 'fgfgmmmsas', mode: 'synched', loop: false, x, y, ...sparkle };
  }),
});

clip('uyuy7jjjy', {
  layers: [
    { show: 'gffgfgfkjkww', x: 52.2, y: -1.8, scale: 6.744, skewX: 180 },
    { show: 'gffgfgfkjkww', x: 64.1, y: 25.2, scaleX: 14.888, scaleY: 16.232 },
  ],
});
