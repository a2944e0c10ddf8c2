// Morning mist on the garden stage: low banks far away over the grass. What stands before them is drawn
// once more, so that all that is near keeps its colours.
import { fill, oval, type Pictures } from '../../drawing.ts';
import { downwards } from '../../paints.ts';
import { anchored, inside, times } from '../../places.ts';
import { chance } from '../../shapes/dreamland.ts';
import { bushes, fence, gate, webTree } from './stage.ts';

const [white, blue] = ['#ffffff', '#b4d4ff'];

/** Billows from left to right, flat and long. Their upper edge can be seen; below, they are lost in the grass. */
function bank(left: number, right: number, top: number, high: number, seed: number): string {
  const random = chance(seed);
  const billows = times(Math.round((right - left) / (high * 1.5)), (i, all = (right - left) / (high * 1.5)) => {
    const part = (i + 0.5) / all;
    const swells = Math.sin(part * Math.PI) ** 0.5 * (0.55 + random() * 0.75);
    return oval(left + (right - left) * part, top + high, high * 1.7 * swells + 6, high * swells);
  });
  return fill(billows.join(''), downwards([white, 0.95], [white, 0.85], [blue, 0.5], [blue, 0.12], [blue, 0]));
}

/** Around the floor, which lies before them. */
const behindTheFloor = 'M0 140H800V310H584V236H214V310H0z';

export default {
  'morning mist': anchored(1600, 340, [0, -280], 0.5, [
    inside(behindTheFloor, [
      bank(30, 330, 192, 24, 3),
      bank(270, 620, 196, 23, 8),
      bank(520, 840, 188, 25, 5),
      bank(96, 300, 216, 15, 12),
      bank(330, 560, 218, 14, 6),
      fence,
      gate,
      webTree,
      bushes,
    ]),
  ]),
} satisfies Pictures;
