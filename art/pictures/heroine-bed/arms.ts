// Tivvy's arms and hands as she stands turned to the side, sits and lies in bed. In its symbol every upper arm hangs from
// its shoulder at (-1, -19), every lower arm from its elbow at (0, -20), and every hand from its wrist: at (0, -14) where
// she is turned, at (6.3, -14.2) from the front. So a pose can change the shape of a hand without moving it.
import type { Pictures, Point } from '../../drawing.ts';
import { anchored, at, centred, mirrored, spots } from '../../places.ts';
import { limb } from '../../shapes/body.ts';
import { fairyHand } from '../../shapes/fairies.ts';
import { closedFingers, type HandPose, hand, handPoses as pose } from '../../shapes/hands.ts';
import { shovel } from '../../shapes/shovel.ts';

const upperArm = (width: number, height: number, scale: number, [left, top]: Point) =>
  anchored(width, height, [(-1 - left) / scale, (-19 - top) / scale], scale, [
    limb([0, 0, 8.5], [0, 34, 7.2], { closed: true }),
  ]);

const forearm = () => anchored(80, 180, [40, 23.3], 0.3, limb([0, 0, 7.5], [0, 40, 5.5], { bulge: 1.9 }));

/** A hand in a picture whose middle is the middle of its symbol. */
const paw = ([x, y]: Point, shape: string, scale = 0.3) => {
  const [width, height] = [Math.round(52 / scale), Math.round(56 / scale)];
  return anchored(width, height, [width / 2 + x / scale, height / 2 + y / scale], scale, shape);
};
const turned: Point = [0, -14];
/** A hand that does something. */
const soft = (shown: Parameters<typeof fairyHand>[0]) => fairyHand(shown, 0, 1, 5.5);
/** Her right hand, where she is turned the far one. */
const right = (shown: HandPose) => at(0, 0, { scale: [-1, 1] }, hand(shown));

const frontPicture = (shape: string, scale = 0.3) => {
  const [width, height] = [Math.round(30 / scale), Math.round(34 / scale)];
  return anchored(width, height, [width / 2 + 6.3 / scale, height / 2 - 14.2 / scale], scale, shape);
};
const frontHand = (shown: HandPose, scale?: number) => frontPicture(hand(shown), scale);

/** The remote control lies along her hand, so this hand is drawn in two halves, both pointing to the left. */
const aroundRemote: Point = [20, 0];
const lying = (shape: string) => at(0, 0, { turn: 90 }, shape);

/** In the garden she holds a shovel, which leans to the right; four fingers close around it. */
const aroundShovel: Point = [-5, 13];
const fingersOnShovel = [-7.8, -2.6, 2.6, 7.8].map((along): Point[] => {
  const [x, y] = [aroundShovel[0] + along * 0.74, aroundShovel[1] - along * 0.67];
  return [
    [x + 4, y + 4.5],
    [x - 1, y - 1],
    [x - 4, y - 4.5],
  ];
});

export default {
  _24: upperArm(58, 121, 0.447, [-14, -29]),
  _25: upperArm(68, 145, 0.374, [-13, -29]),
  _41___: upperArm(70, 145, 0.369, [-14, -28]),
  _42: upperArm(87, 182, 0.3, [-14, -29]),
  _74: upperArm(74, 139, 0.443, [-15, -32]),
  _75: upperArm(74, 139, 0.45, [-16.6, -31.3]),
  _34: forearm(),
  _35: forearm(),
  _73: anchored(88, 178, [43, 1], 0.296, limb([0, 0, 7.5], [6.8, 46, 5.5], { bulge: 1.9 })),

  _26: paw(turned, right(pose.fistAcross)),
  _32: paw(turned, right(pose.loose)),
  _33: paw(turned, hand(pose.rest)),
  _51: paw(turned, mirrored(soft('giving'))),
  _53: paw(turned, soft('pointing'), 0.202),
  _66: paw(turned, soft('giving'), 0.201),
  _67: paw(turned, mirrored(soft('open'))),
  _57: paw(aroundRemote, lying(hand({ palm: [0, 9, 7.6, 9.5] })), 0.206),
  _56: paw(
    aroundRemote,
    lying(
      closedFingers([
        spots('-7 5, -1 6.5, 4 9'),
        spots('7 10, 2 10.5, -3 11'),
        spots('7 15, 2 15.5, -3 15.5'),
        spots('6 19.5, 2 20, -2 19.5'),
      ]),
    ),
    0.098,
  ),

  _76: frontHand(pose.fistAcross, 0.194),
  _77: frontHand(pose.loose),
  _79: frontHand(pose.rest),
  _80: frontPicture(fairyHand('fromBack', 26, 0.8, 5.5)),
  Bitmap129: frontHand({ palm: [-3, 12, 9, 10] }, 0.25),
  Bitmap130: frontPicture(closedFingers(fingersOnShovel), 0.25),
  _457: centred(276, 66, 0.58, at(0, 0, { scale: 1.3 }, shovel())),
} satisfies Pictures;
