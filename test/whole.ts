// What the stage shows, against a picture of it that is drawn from nothing:
//
//   stage.render();
//   assert.ok(farthestFromWhole(stage) <= 8);

import { newCanvas } from '../src/kit/canvas.ts';
import type { Stage } from '../src/kit/stage.ts';

/** How an outline is smoothed depends a little on how much of it is drawn. So not single pixels count, but small squares. */
const side = 4;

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
  for (let top = 0; top + side <= height; top += side) {
    for (let left = 0; left + side <= width; left += side) {
      const off = [0, 0, 0, 0];
      for (let y = top; y < top + side; y++) {
        for (let at = (y * width + left) * 4; at < (y * width + left + side) * 4; at++)
          off[at % 4]! += shown[at]! - whole[at]!;
      }
      for (const sum of off) farthest = Math.max(farthest, Math.abs(sum) / side ** 2);
    }
  }
  return farthest;
}
