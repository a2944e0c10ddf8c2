// What is seen of Tivvy for a moment as she spins: a foot, her trunk and her far arm, turned to the left of the screen.
import type { Pictures } from '../../drawing.ts';
import { anchored, at } from '../../places.ts';
import { foot, limb, trunk } from '../../shapes/body.ts';
import { turnedBody } from '../../shapes/turned.ts';

export default {
  _325: anchored(104, 112, [54, 20], 0.36, at(0, 0, { turn: 10, scale: [0.92, 1] }, foot())),
  _326: anchored(176, 160, [88, 51], 0.443, turnedBody(trunk())),
  _327: anchored(58, 121, [29, 22.4], 0.447, limb([0, 0, 7.6], [0, 34, 6.6], { closed: true })),
} satisfies Pictures;
