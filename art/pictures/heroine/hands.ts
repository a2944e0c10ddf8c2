// Tivvy's hands from the front: pose, size, and the pixel at which the wrist joins the forearm.
import { form, line, type Pictures, type Point } from '../../drawing.ts';
import { dresses, gold, tivvy } from '../../palette.ts';
import { anchored, at } from '../../places.ts';
import { bow } from '../../shapes/dress.ts';
import { resized } from '../../shapes/fairies.ts';
import { closedFingers, type HandPose, hand, handPoses as pose } from '../../shapes/hands.ts';
import props from '../screens/props.ts';

const hands: Record<string, readonly [HandPose, width: number, height: number, wrist: Point, scale?: number]> = {
  _8: [pose.rest, 86, 100, [64.3, 2.7]],
  _179: [pose.admiring, 113, 128, [87.7, 6]],
  _258: [pose.reaching, 107, 108, [71, 6]],
  _257: [pose.loose, 94, 96, [74.3, 2.7]],
  _255: [pose.snapReady, 92, 88, [71, 2.7]],
  _178: [pose.waiting, 112, 117, [74.3, 22.7]],
  _264: [pose.besideFace, 78, 102, [21, 9.3]],
  _259: [pose.atChest, 70, 106, [27.7, -14]],
  _174: [pose.slender, 54, 118, [21, -14]],
  _16: [pose.dancing, 56, 125, [34.3, 6]],
  _157: [pose.fist, 80, 86, [57.7, -4]],
  _338: [pose.framing, 93, 120, [51, 6]],
  _340: [pose.onGlobe, 102, 133, [64.3, 9.3]],
  _156: [pose.gripping, 96, 88, [84.3, 9.3]],
  _333: [pose.waggingNo, 86, 146, [57.7, 2.7]],
  _339: [pose.spread, 126, 129, [54.3, 22.7]],
  _158: [pose.offering, 107, 134, [41, 19.3]],
  _161: [pose.waving, 111, 125, [77.7, -4]],
  _346: [pose.aroundGlass, 66, 110, [27.7, -14]],
  efwe: [pose.pointing, 103, 187, [25.9, 18.5], 0.205],
  _265: [pose.snapping, 99, 122, [37.7, -10.7]],
  _576: [pose.warning, 74, 147, [21, 9.3]],
  _319: [pose.greeting, 100, 89, [74.3, 0]],
  Hand4456: [pose.shouting, 133, 167, [84.8, 13.7], 0.204],
};

/** Drawn lying on their side, fingers to the left. */
const lying = (width: number, height: number, wrist: Point, shown: HandPose) =>
  anchored(width, height, wrist, 0.3, at(0, 0, { turn: 90 }, hand(shown, width + 8 < wrist[0] ? 3.9 : undefined)));

const roundStick: readonly (readonly Point[])[] = [13.5, 18.5, 22.8, 26].map((y, i) => [
  [10.5 - i * 0.4, y - 1],
  [4, y - 2],
  [-1.5 + i * 0.7, y],
]);

/** The stick of her dance ribbon, lying: it is held at its right end. */
const ribbonStick = [
  form('M-84-2.6L2-2.6Q5 0 2 2.6L-84 2.6z', tivvy.dress),
  line('M-70-2.1L-64 1.6M-52-2.2L-46 1.7M-34-2.3L-28 1.9M-16-2.4L-10 2.1', '#fff', 2, 0.85),
  at(-70, 2, { scale: 0.75 }, bow(dresses[0]!.trim, gold)),
].join('');

/** Her hand mirror lies before her, its glass turned up to her face. */
const mirrorInHand = [
  hand({ palm: [-3, 12, 7.6, 9] }),
  at(-29, 14, { turn: -6 }, [
    resized(0.64, [
      at(0, 0, { scale: [0.297, 0.303] }, at(-props._566.width / 2, -props._566.height / 2, props._566.svg)),
    ]),
  ]),
  closedFingers(
    [-8, -3.2, 1.6].map((x): Point[] => [
      [x + 3, 6],
      [x - 1, 12],
      [x + 1.5, 18],
    ]),
  ),
].join('');

/** Pictures that begin below the wrist: there the hand grows out of the forearm's round end, which is narrower. */
const wristWidth = ([, y]: Point) => (y < 0 ? 3.9 : undefined);

export default {
  ...(Object.fromEntries(
    Object.entries(hands).map(([id, [shown, width, height, wrist, scale = 0.3]]) => [
      id,
      anchored(width, height, wrist, scale, hand(shown, wristWidth(wrist))),
    ]),
  ) as Pictures),
  _336: lying(100, 56, [94, 21], pose.small),
  _263: lying(121, 69, [135, 27.7], pose.thoughtful),
  Bitmap148: anchored(181, 102, [143, 18], 0.5, mirrorInHand),
  // The hand around the ribbon's stick: what lies behind the stick, the stick, and the fingers in front of it.
  _323: anchored(68, 105, [14.3, 2.7], 0.3, hand({ palm: [5, 17, 7.4, 12] }, 3.3)),
  _321: anchored(206, 75, [193, 15], 0.445, ribbonStick),
  _322: anchored(75, 70, [24.3, -30.7], 0.3, closedFingers(roundStick)),
} satisfies Pictures;
