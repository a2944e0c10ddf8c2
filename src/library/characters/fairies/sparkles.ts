// The cloud of sparkles that a flying fairy trails behind her: gold, and Vir's are of ice.
import type { Layer, Numbers } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';

/** How sparkles are turned, and how far each of them has come when the burst begins. */
const turns: readonly (readonly [Numbers, starts: readonly number[]])[] = [
  [{ scale: 0.812, skewY: 180 }, [1, 1, 1, 1, 7, 14]],
  [{ scale: 0.812, turn: 111 }, [1, 3, 6, 9]],
  [{ skewX: -111, skewY: 69 }, [1, 3, 6, 9, 21, 21]],
  [{}, [1, 1, 1, 1, 7, 14, 15, 19]],
];
const sparkles = turns.flatMap(([turned, starts]) => starts.map((start) => ({ ...turned, start })));

function trails(star: Layer, one: string, burst: string, cloud: string) {
  // A star grows and goes out, and a second one grows beside it and stays.
  clip(one, {
    layers: [
      { ...star, from: 9, y: -3.3, scale: 0.098, keys: { 21: { x: -1.9, y: -2.2, scale: 0.29 } } },
      { ...star, to: 13, scale: 0.098, keys: { 13: { y: 2.3, scale: 0.29 } } },
    ],
  });
  clip(burst, {
    frames: 17,
    // Like the seeds of a sunflower, no two lie close together.
    layers: sparkles.map((sparkle, index): Layer => {
      const [far, angle] = [Math.sqrt((index + 0.5) / sparkles.length), index * 2.4];
      const [x, y] = [11.5 * far * Math.cos(angle), 5.8 * far * Math.sin(angle)];
      return { show: one, mode: 'synched', loop: false, x, y, ...sparkle };
    }),
  });
  clip(cloud, {
    layers: [
      { show: burst, x: 52.2, y: -1.8, scale: 6.744, skewX: 180 },
      { show: burst, x: 64.1, y: 25.2, scaleX: 14.888, scaleY: 16.232 },
    ],
  });
}
/** What streams behind a fairy who flies. */
export const sparkleTrail = 'uyuy7jjjy';
trails({ show: 'dfddnnnna' }, 'fgfgmmmsas', 'gffgfgfkjkww', sparkleTrail);

const crystal = 'M4-1Q4.600 3.400 9 4Q4.600 4.600 4 9Q3.400 4.600-1 4Q3.400 3.400 4-1z';
trails(
  { draw: [{ path: crystal, fill: '#ffffff', line: '#a4d6fa', width: 0.7 }] },
  'sparkle of ice',
  'burst of ice',
  'trail of ice',
);
