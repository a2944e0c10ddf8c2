// Tivvy's legs and feet from the front, bare and in the stockings of her wardrobe: her right leg, on the left of the screen.
import { fill, oval, type Pictures, type Point, picture, type Shapes } from '../../drawing.ts';
import { around } from '../../paints.ts';
import { shadow, shoes } from '../../palette.ts';
import { anchored, at, inPoints } from '../../places.ts';
import { foot, type Joint, limb, slipper, sock } from '../../shapes/body.ts';
import { stocking } from '../../shapes/stockings.ts';

const numbers = [2, 3, 4, 5, 6, 7, 8, 9];

/** Thighs and lower legs hang about the knee at (0, 0). */
const hip: Joint = [4.4, -37.8, 15.5];
const underThigh: Joint = [0, 0, 11.8];
const knee: Joint = [0, 0, 11.6];
const ankle: Joint = [-2.7, 46.8, 7.5];
/** A baby's calves are round. */
const calf = 2.4;

/** The game turns feet and shoes by 22 degrees. */
const turned = (ankle: Point, ...shapes: Shapes[]) => inPoints(ankle, 0.6025, at(0, 0, { turn: -22 }, ...shapes));
/** The starry socks are put on narrower than the others. */
const widened = (ankle: Point, ...shapes: Shapes[]) =>
  inPoints(ankle, [0.53, 0.6133], at(0, 0, { turn: -22 }, ...shapes));

const socks: readonly (readonly [id: string, width: number, height: number, ankle: Point])[] = [
  ['Bitmap56', 63, 65, [20.9, 9]],
  ['Bitmap64', 64, 64, [20.7, 9.3]],
  ['Bitmap65', 70, 66, [21.8, 12.3]],
  ['Bitmap281', 62, 61, [19.6, 5.4]],
  ['Bitmap282', 62, 64, [19.5, 8.9]],
  ['Bitmap283', 62, 61, [19.6, 5.4]],
  ['Bitmap284', 62, 61, [19.6, 5.4]],
  ['Bitmap285', 62, 64, [19, 8.7]],
];

const dressed: Pictures = Object.fromEntries(
  numbers.flatMap((number, i) => {
    const [sockId, width, height, at] = socks[i]!;
    const look = stocking(number);
    return [
      [
        `_${701 + i}`,
        anchored(252, 284, [106.3, 193.7], [0.2925, 0.2985], limb(hip, underThigh, { ...look, closed: true })),
      ],
      [
        `_${709 + i}`,
        anchored(
          number < 4 ? 138 : 137,
          number < 4 ? 193 : 192,
          [51.8, 4.2],
          [0.2973, 0.299],
          limb(knee, ankle, { ...look, bulge: calf }),
        ),
      ],
      [sockId, picture(width, height, (number === 4 ? widened : turned)(at, sock(look.tone, look.pattern)))],
    ];
  }),
);

export default {
  _151: anchored(159, 187, [103, 87], [0.3645, 0.357], limb([1.1, -13.9, 15.5], [-20.6, 15.2, 11.5], { closed: true })),
  _152: anchored(115, 218, [49, 14], 0.316, limb(knee, [-6.95, 46.1, 7.5], { bulge: calf })),
  _11: anchored(104, 104, [32.4, 15.2], 0.3615, at(0, 0, { turn: -22 }, foot())),
  Bitmap34: picture(60, 68, turned([17.5, 8.7], foot())),
  Bitmap277: picture(65, 67, turned([21.5, 7.1], slipper(shoes[0]!))),
  ...dressed,
  // Shades on stockinged legs. They are faint, since they reach a little past the leg.
  Bitmap241: picture(64, 54, fill(oval(13, 20, 9, 18), around(shadow, 0.12))),
  Bitmap242: picture(21, 76, fill(oval(8, 38, 8, 37), around(shadow, 0.06))),
  Bitmap275: picture(64, 54, fill(oval(13, 20, 9, 18), around(shadow, 0.12))),
  Bitmap276: picture(21, 76, fill(oval(8, 38, 8, 37), around(shadow, 0.06))),
} satisfies Pictures;
