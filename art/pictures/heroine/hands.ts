// Tivvy's hands from the front.
import { type HandPicture, handPictures } from '../../../src/library/characters/hand-pictures.ts';
import { fill, form, line, oval, type Pictures, type Point } from '../../drawing.ts';
import { dresses, gold, pink, skin } from '../../palette.ts';
import { anchored, at } from '../../places.ts';
import { bow } from '../../shapes/dress.ts';
import { resized } from '../../shapes/fairies.ts';
import { closedFingers, type HandPose, hand, handPoses as pose } from '../../shapes/hands.ts';
import props from '../screens/props.ts';

/** The size of the picture in pixels, and how large the hand is in it. */
type Drawn = readonly [HandPose, width: number, height: number, size?: number];
const lying = (shown: HandPose): HandPose => ({ ...shown, turn: 90 });
const hands: Partial<Record<keyof typeof handPictures, Drawn>> = {
  _8: [pose.rest, 86, 100],
  _179: [pose.fromBack, 113, 128],
  _258: [pose.open, 107, 108, 0.78],
  _257: [pose.fromBack, 94, 96, 0.68],
  _255: [pose.fistAcross, 92, 88, 1.3],
  _178: [pose.open, 112, 117],
  _336: [lying(pose.flatAside), 100, 56],
  _263: [lying(pose.pointing), 121, 69, 0.85],
  _264: [pose.atChin, 78, 102],
  _259: [pose.clasped, 70, 106],
  _174: [pose.onCheek, 106, 118],
  _16: [pose.dances, 56, 125],
  _157: [pose.fistAcross, 80, 86, 1.3],
  _338: [pose.giving, 93, 120, 0.85],
  _340: [pose.laidOn, 102, 133],
  _156: [pose.fistAlong, 96, 88, 1.2],
  _333: [pose.pointing, 86, 146],
  _339: [pose.inFright, 126, 129],
  _158: [pose.giving, 107, 134],
  _161: [pose.open, 111, 125],
  _346: [pose.overRim, 66, 110],
  handBehindRim: [pose.behindRim, 90, 110],
  efwe: [pose.pointing, 103, 187],
  _265: [pose.snapping, 99, 122, 1.1],
  _576: [pose.pointing, 74, 147],
  _319: [pose.fromBack, 100, 89, 0.6],
  Hand4456: [pose.onCheek, 133, 167],
};

const roundStick: readonly (readonly Point[])[] = [13.5, 18.5, 22.8, 26].map((y, i) => [
  [10.5 - i * 0.4, y - 1],
  [4, y - 2],
  [-1.5 + i * 0.7, y],
]);

/** The stick of her dance ribbon, lying: it is held at its right end. */
const ribbonStick = [
  form('M-84-2.6L-4-2.6Q-1 0-4 2.6L-84 2.6z', pink),
  line('M-70-2.1L-64 1.6M-52-2.2L-46 1.7M-34-2.3L-28 1.9M-16-2.4L-10 2.1', '#fff', 2, 0.85),
  at(-70, 2, { scale: 0.75 }, bow(dresses[0]!.trim, gold)),
].join('');

/** She holds her hand mirror by its end. Its glass, which lay flat on the plate, is seen from the front and wide enough for her
 * head. */
const mirrorInHand = [
  at(-36, 0, { scale: [0.202, -0.297] }, at(-props._566.width / 2, -props._566.height / 2, props._566.svg)),
  hand({ ...pose.fistAlong, turn: 90 }),
].join('');

const thumb: readonly [Point, Point, Point] = [
  [-3.6, 8.6],
  [-4.6, 15],
  [-1.2, 24.4],
];

export default {
  ...(Object.fromEntries(
    Object.entries(hands).map(([id, [pose, width, height, size = 1]]) => {
      const { wrist, scale = 0.3, larger = 1 }: HandPicture = handPictures[id as keyof typeof handPictures];
      const drawn = hand({ ...pose, thickness: (pose.thickness ?? 6.2) * size }, 5.5 / size, size);
      return [id, anchored(width, height, wrist, scale * larger, resized(size, drawn))];
    }),
  ) as Pictures),
  Bitmap148: anchored(181, 102, handPictures.Bitmap148.wrist, 0.5, mirrorInHand),
  // It grows out of the hand that goes behind the rim: no line lies between them.
  thumbOverRim: anchored(90, 110, handPictures.thumbOverRim.wrist, 0.39, [
    closedFingers([thumb], 7.4),
    fill(oval(...thumb[0], 4.6), skin[1]),
  ]),
  // The hand around the ribbon's stick: what lies behind the stick, the stick, and the fingers in front of it.
  _323: anchored(68, 105, [14.3, 2.7], 0.3, hand({ palm: [5, 17, 7.4, 12] }, 3.3)),
  _321: anchored(206, 75, [193, 15], 0.445, ribbonStick),
  _322: anchored(75, 70, [24.3, -30.7], 0.3, closedFingers(roundStick)),
} satisfies Pictures;
