// The fairies' hands. Each set shares one frame, so that one takes the other's place at the wrist.
import { at, inPoints, type Picture, type Pictures, type Point, picture } from '../../drawing.ts';
import { resized } from '../../shapes/fairies.ts';
import { type HandPose, hand, handPoses as pose } from '../../shapes/hands.ts';

/** The wrist lies at `wrist`; `turn` lets the hand follow its forearm. */
const fairyHand =
  (width: number, height: number, wrist: Point, shown: number | Point, turn: number) =>
  (shape: HandPose, more = 0): Picture =>
    picture(width, height, inPoints(shown, wrist, at(0, 0, { turn: turn + more }, resized(0.78, hand(shape, 5.2)))));

/** Zaveda's and Zazor's, which are squeezed to 0.882 × 1.019 of their size. */
const front = fairyHand(140, 130, [65, 20], [0.2646, 0.3057], -17);

export default {
  _205: front(pose.dancing),
  _467: front(pose.slender),
  _210___h: front(pose.spread),
  _212___h: front(pose.offering),
  Handaag: fairyHand(347, 322, [161.2, 49.6], [0.1067, 0.1233], -17)(pose.pointing),
} satisfies Pictures;
