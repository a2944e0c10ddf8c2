// Clouds with air in them: heaps of round billows, one before the other, lit from the upper left and gone to mist below.
import { radians } from '../../src/kit/matrix.ts';
import { fill, form, line, oval, type Point, shine, type Tone } from '../drawing.ts';
import { around, downwards } from '../paints.ts';
import { pink } from '../palette.ts';
import { at, both, inside } from '../places.ts';
import { heart } from './nature.ts';

/** Light, body, shade, and what shines along the upper edge of clouds that are near. */
export type Mist = readonly [light: string, body: string, shade: string, rim?: string];

const morningMist: Mist = ['#ffe4d4', '#ffb8cc', '#a880e0', '#ffffff'];

/** Billows from left to right. */
export type Heap = readonly (readonly [x: number, y: number, radius: number])[];

/** Full in the middle and gone at the edge, without a visible point or rim. */
const soft = (colour: string, strength: number) =>
  around(
    colour,
    strength,
    ...[0.94, 0.74, 0.45, 0.19, 0.05, 0].map((part) => [colour, Number((part * strength).toFixed(2))] as const),
  );

function drawnHeap(heap: Heap, [light, body, shade, rim]: Mist): string {
  const foot = Math.max(...heap.map(([, y, radius]) => y + radius * 0.8));
  const [left, right] = [heap[0]!, heap.at(-1)!];
  const belly = `M${right[0]} ${foot}L${heap
    .toReversed()
    .map(([x, y]) => `${x} ${y}`)
    .join('L')}L${left[0]} ${foot}z`;
  const outline = belly + heap.map(([x, y, radius]) => oval(x, y, radius)).join('');
  const largest = Math.max(...heap.map(([, , radius]) => radius));
  const billows = [
    fill(outline, downwards(light, light, body, [shade, 1], [shade, 0.9], [shade, 0.4], [shade, 0])),
    inside(outline, [
      ...heap.map(([x, y, radius]) =>
        fill(oval(x + radius * 0.7, y + radius * 0.5, radius * 0.9), soft(shade, (0.5 * radius) / largest)),
      ),
      ...heap.map(([x, y, radius]) =>
        fill(oval(x - radius * 0.2, y - radius * 0.3, radius), soft(light, 0.9 * (radius / largest) ** 1.5)),
      ),
    ]),
  ];
  if (!rim) return billows.join('');
  return [
    fill(outline, downwards(rim, rim, [rim, 0.7], [rim, 0], [rim, 0])),
    inside(outline, at(largest * 0.02, largest * 0.04, billows)),
  ].join('');
}

/** Heaps from back to front. */
export const cloudOf = (heaps: readonly Heap[], mist = morningMist) =>
  heaps.map((heap) => drawnHeap(heap, mist)).join('');

const silk: readonly Tone[] = [pink, ['#fffdf4', '#fff3c9', '#ffdc86', '#d99a3a']];

/** Where Tivvy's left fist holds the lines of her parachute; from there a strap leads on to her shoulder. */
const fist: Point = [56.5, -50.5];

/** Tivvy's parachute, 218 points wide. She hangs at (0, 0), and its canopy swells up to 282 points above her. */
export function parachute(): string {
  const [half, rim, height] = [109, -164, 118];
  // The seams of a dome, seen from the side.
  const seams = [-90, -52, -17, 17, 52, 90].map((angle) => half * Math.sin(radians(angle)));
  const seam = (x: number, upwards: boolean) => {
    const bow = `A${Math.abs(x).toFixed(1)} ${height} 0 0 ${upwards === x < 0 ? 1 : 0}`;
    return upwards ? `${bow} 0 ${rim - height}` : `${bow} ${x.toFixed(1)} ${rim}`;
  };
  const panels = seams.slice(1).map((right, i) => {
    const left = seams[i]!;
    const hem = `Q${(left + right) / 2} ${rim - (right - left) * 0.42} ${right.toFixed(1)} ${rim}`;
    return form(`M0 ${rim - height}${seam(left, false)}${hem}${seam(right, true)}z`, silk[i % 2]!);
  });
  return [
    both(line(`M17-17L${fist}`, '#8d6a86', 2.2)),
    ...seams.map((x) => line(`M${Math.sign(x) * fist[0]} ${fist[1]}L${x} ${rim}`, '#b07f9c', 1.3, 0.9)),
    ...panels,
    at(0, rim - 62, fill(heart(34), '#ffffff', 0.92)),
    shine(`M-84 ${rim - 62}Q-66 ${rim - 94}-36 ${rim - 108}`, 5, 0.55),
  ].join('');
}
