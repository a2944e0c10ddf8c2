// Tivvy's hands from the front: pose, size, and the pixel at which the wrist joins the forearm.
import { wrists } from '../../../src/library/characters/wrists.ts';
import { form, line, type Pictures, type Point } from '../../drawing.ts';
import { dresses, gold, tivvy } from '../../palette.ts';
import { anchored, at } from '../../places.ts';
import { bow } from '../../shapes/dress.ts';
import { fairyHand as handOf, resized } from '../../shapes/fairies.ts';
import { closedFingers, type HandPose, hand, handPoses as pose } from '../../shapes/hands.ts';
import props from '../screens/props.ts';

/** How large the game shows them: in `c_finger1_1`, and many are larger than at rest there. */
const hands: Partial<Record<keyof typeof wrists, readonly [HandPose, width: number, height: number, shown?: number]>> =
  {
    _8: [pose.rest, 86, 100],
    _179: [pose.fromBack, 113, 128, 0.45],
    _255: [pose.snapReady, 92, 88],
    _178: [pose.open, 112, 117, 0.45],
    _264: [pose.besideFace, 78, 102],
    _259: [pose.clasped, 70, 106, 0.39],
    _174: [pose.onCheek, 106, 118, 0.45],
    _16: [pose.dances, 56, 125],
    _157: [pose.fistAcross, 80, 86],
    _338: [pose.framing, 93, 120],
    _340: [pose.laidOn, 102, 133],
    _156: [pose.fistAlong, 96, 88],
    _333: [pose.waggingNo, 86, 146],
    _339: [pose.inFright, 126, 129, 0.45],
    _158: [pose.giving, 107, 134, 0.45],
    _161: [pose.open, 111, 125, 0.45],
    _346: [pose.overRim, 66, 110, 0.39],
    efwe: [pose.pointsOut, 103, 187, 0.328],
    _265: [pose.snapping, 99, 122],
    _576: [pose.warning, 74, 147],
    _319: [pose.greeting, 100, 89],
    Hand4456: [pose.shouting, 133, 167, 0.204],
  };

/** Drawn lying on their side, fingers to the left. */
const lying = (width: number, height: number, wrist: Point, shown: HandPose, scale = 0.3) =>
  anchored(width, height, wrist, scale, at(0, 0, { turn: 90 }, hand(shown, width + 8 < wrist[0] ? 3.9 : undefined)));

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

/** Her hand mirror lies, its glass turned up to her face, and she holds it by its end. */
const mirrorInHand = [
  at(-42, 0, [
    resized(0.58, [
      at(0, 0, { scale: [0.297, 0.303] }, at(-props._566.width / 2, -props._566.height / 2, props._566.svg)),
    ]),
  ]),
  hand({ ...pose.fistAlong, turn: 90 }),
].join('');

/** Pictures that begin below the wrist: there the hand grows out of the forearm's round end, which is narrower. */
const wristWidth = ([, y]: Point) => (y < 0 ? 3.9 : undefined);

export default {
  ...(Object.fromEntries(
    Object.entries(hands).map(([id, [pose, width, height, shown = 0.3]]) => {
      const wrist = wrists[id as keyof typeof wrists];
      return [id, anchored(width, height, wrist, shown, hand(pose, wristWidth(wrist)))];
    }),
  ) as Pictures),
  _258: anchored(107, 108, wrists._258, 0.39, handOf('open', 0, 0.78, 5.5)),
  _257: anchored(94, 96, wrists._257, 0.39, handOf('fromBack', 0, 0.68, 5.5)),
  _336: lying(100, 56, wrists._336, pose.flatAside, 0.42),
  _263: lying(121, 69, [135, 27.7], pose.thoughtful),
  Bitmap148: anchored(181, 102, wrists.Bitmap148, 0.5, mirrorInHand),
  // The hand around the ribbon's stick: what lies behind the stick, the stick, and the fingers in front of it.
  _323: anchored(68, 105, [14.3, 2.7], 0.3, hand({ palm: [5, 17, 7.4, 12] }, 3.3)),
  _321: anchored(206, 75, [193, 15], 0.445, ribbonStick),
  _322: anchored(75, 70, [24.3, -30.7], 0.3, closedFingers(roundStick)),
} satisfies Pictures;
