// What the stage shows, against a picture of it that is drawn from nothing:
//
//   stage.render();
//   assert.ok(farthestFromWhole(stage) <= 8);

import { newCanvas } from '../src/kit/canvas.ts';
import type { Stage } from '../src/kit/stage.ts';

/** Used again and again: thousands of them would fill the memory before any is thrown away. */
const sheet = newCanvas(1, 1);

/** The greatest difference of a colour between the two, of 255. */
export function farthestFromWhole(stage: Stage): number {
  const { width, height } = stage.canvas;
  Object.assign(sheet, { width, height });
  const pen = sheet.getContext('2d')!;
  stage.renderOn(pen, stage.scaleX, 0, 0, stage.scaleY);
  const whole = pen.getImageData(0, 0, width, height).data;
  const shown = stage.canvas.getContext('2d')!.getImageData(0, 0, width, height).data;
  let farthest = 0;
  for (let at = 0; at < whole.length; at++) farthest = Math.max(farthest, Math.abs(shown[at]! - whole[at]!));
  return farthest;
}
