// What can be seen of a thing on the stage, and where on it a child would put her finger.

import { createCanvas } from '@napi-rs/canvas';
import type { Display } from '../src/kit/display.ts';
import type { Stage } from '../src/kit/stage.ts';

export type Point = readonly [x: number, y: number];

const pixel = createCanvas(1, 1).getContext('2d');

/** Parts of a thing's width and height, from its middle to its edges. */
const outwards = [0, 1, 2, 3, 4, 5, 6, 7, 8]
  .flatMap((across, _index, parts) => parts.map((down) => [across / 8, down / 8] as const))
  .sort((one, other) => Math.hypot(one[0] - 0.5, one[1] - 0.5) - Math.hypot(other[0] - 0.5, other[1] - 0.5));

/** On the thing, near its middle, and where nothing else covers it. Places that are only there to be hit are never seen, so
 * any point of them will do. */
export function spotOn(stage: Stage, thing: Display): Point | null {
  let hidden: Point | null = null;
  for (const point of pointsOn(thing)) {
    if (isOnTop(stage, thing, point)) return point;
    hidden ??= point;
  }
  return hidden;
}

export function isSeen(stage: Stage, thing: Display): boolean {
  for (const point of pointsOn(thing)) if (isOnTop(stage, thing, point)) return true;
  return false;
}

/** Some points on which it is drawn, from its middle outwards. */
function* pointsOn(thing: Display): Generator<Point> {
  const extent = thing.isShown && thing.extent();
  if (!extent) return;
  const [left, top, width, height] = extent;
  let found = 0;
  for (const [across, down] of outwards) {
    const { x, y } = thing.toStage(left + width * across, top + height * down);
    if (x < 0 || x >= 800 || y < 0 || y >= 480 || !thing.touches(x, y)) continue;
    yield [x, y];
    if (++found === 9) return;
  }
}

/** Without it, the stage would look different there. */
function isOnTop(stage: Stage, thing: Display, [x, y]: Point): boolean {
  const look = () => {
    pixel.setTransform(1, 0, 0, 1, 0, 0);
    pixel.clearRect(0, 0, 1, 1);
    stage.renderOn(pixel as unknown as CanvasRenderingContext2D, 1, -x, -y);
    return pixel.getImageData(0, 0, 1, 1).data;
  };
  const withIt = look();
  thing.visible = false;
  const without = look();
  thing.visible = true;
  return withIt.some((value, index) => Math.abs(value - without[index]!) > 4);
}
