// Dazoz's piccolo and her hand on it while she plays, and how her fingers run over it. All hands share one frame, and so do all
// fingers: their middle lies where the hand's knuckles do, 19 points below its wrist.
import type { Pictures, Point } from '../../drawing.ts';
import { anchored, at } from '../../places.ts';
import { resized } from '../../shapes/fairies.ts';
import { closedFingers, hand } from '../../shapes/hands.ts';
import { piccolo } from '../fairies/hands.ts';

/** Which of the four fingers are lifted. */
const fingering = (...lifted: readonly number[]) => {
  const paths = [-8.1, -2.7, 2.7, 8.1].map((x, finger): Point[] =>
    lifted.includes(finger)
      ? [
          [x, -4.5],
          [x - 0.6, -8.5],
          [x - 2.2, -4],
        ]
      : [
          [x, -5],
          [x + 0.6, 4],
        ],
  );
  return anchored(64, 48, [32, 25], 0.5, closedFingers(paths, 4.8));
};

/** Its thumb lies below the piccolo and moves a little as she plays. */
const playing = (turn: number, thumb: number) =>
  anchored(70, 74, [35, 10], 0.5, [
    resized(0.78, hand({ palm: [0, 15, 10.5, 11], fingers: [[62 + thumb, 6, -20]], thickness: 6, turn }, 5.2)),
  ]);

export default {
  /** Its mouthpiece lies at (0, 0). */
  'piccolo at her lips': anchored(60, 290, [30, 12], 0.3, at(0, 38, { turn: -90, scale: [1.55, 1.3] }, piccolo)),
  Bitmap177: fingering(),
  Bitmap178: fingering(1),
  Bitmap179: fingering(0, 2),
  Bitmap180: fingering(3),
  Bitmap181: fingering(1, 2),
  Bitmap182: fingering(0, 3),
  Bitmap184: playing(0, 0),
  Bitmap185: playing(4, 8),
  Bitmap186: playing(-4, -6),
} satisfies Pictures;
