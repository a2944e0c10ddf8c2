// All of Tivvy from the front in her ballet dress, for pictures in which she stands still:
//
//   ballerina({ left: raised, right: { ...raised, hand: 'waving' }, eyes: 'shut', mouth: 'laugh' })
//
// Her origin lies at her chest, as in her clips; she is 440 points tall. Left and right are those of the screen.
import { at, line, mirrored, type Point } from '../drawing.ts';
import { dresses, shoes, tivvy } from '../palette.ts';
import { foot, limb, slipper, trunk } from './body.ts';
import { balletDress } from './dress.ts';
import { eye, type Opening, pupil } from './eyes.ts';
import { frontHead } from './face.ts';
import { bunches } from './hair.ts';
import { hand, handPoses } from './hands.ts';
import { type Expression, mouth } from './mouths.ts';

/** Told for the left of the screen; the other side is its mirror image. */
export interface Arm {
  elbow: Point;
  wrist: Point;
  hand?: keyof typeof handPoses;
  /** How far the hand bends from the line of the forearm. */
  bend?: number;
  /** It lies in front of her head. */
  inFront?: boolean;
}

export interface Leg {
  knee: Point;
  ankle: Point;
  turn?: number;
}

export interface Stance {
  left?: Arm;
  right?: Arm;
  leftLeg?: Leg;
  rightLeg?: Leg;
  eyes?: Opening | 'none';
  mouth?: Expression | 'none';
  /** How far her head leans, clockwise. */
  head?: number;
}

export const hanging: Arm = { elbow: [-61, 66], wrist: [-55, 112], hand: 'rest' };
/** Rounded before her, as a dancer holds them low. */
export const low: Arm = { elbow: [-63, 62], wrist: [-50, 106], hand: 'dancing', bend: -24 };
/** Wide open to the side. */
export const wide: Arm = { elbow: [-74, 38], wrist: [-116, 22], hand: 'dancing', bend: 14 };
/** Up beside her head, the hand rounded inwards. */
export const raised: Arm = { elbow: [-82, 4], wrist: [-126, -30], hand: 'dancing', bend: 26 };

const standing: Leg = { knee: [-27, 168], ankle: [-30, 211], turn: 8 };

const upperArm = ({ elbow }: Arm) => limb([-36, 34, 8.5], [...elbow, 7.2], { closed: true });

const forearm = ({ elbow, wrist, hand: pose = 'rest', bend = 0 }: Arm) => {
  const along = (Math.atan2(elbow[0] - wrist[0], wrist[1] - elbow[1]) * 180) / Math.PI;
  return (
    limb([...elbow, 7.5], [...wrist, 5.5], { bulge: 0.7 }) +
    at(wrist[0], wrist[1], { turn: along + bend }, mirrored(hand(handPoses[pose])))
  );
};

const leg = ({ knee, ankle, turn = 0 }: Leg) =>
  [
    limb([-22, 126, 15], [...knee, 11.5], { closed: true }),
    limb([...knee, 12.3], [...ankle, 7.5], { bulge: 1 }),
    at(ankle[0], ankle[1], { turn }, foot(), slipper(shoes[0]!)),
  ].join('');

/** An eye with its pupil and brow, the one on the left of the screen. */
const oneEye = (opening: Opening) =>
  at(-34.7, -44.4, {}, eye(opening, tivvy.hair[3])) +
  at(-36, opening === 'open' ? -87 : -83, {}, line('M-8.5 1.8C-4-1.9 4-2.8 9 0', tivvy.hair[3], 2.8));

function head({ eyes = 'open', mouth: lips = 'smile', head: lean = 0 }: Stance): string {
  return at(
    0,
    26,
    { turn: lean },
    at(
      0,
      -26,
      {},
      at(
        0,
        -81.5,
        { scale: 0.966 },
        frontHead(),
        bunches(tivvy.hair, tivvy.gloss, ['#ffc4dd', '#ff8fbf', '#f0659f', '#c9447f']),
      ),
      lips === 'none' ? '' : at(0, -3, {}, mouth(lips)),
      eyes === 'none' ? '' : oneEye(eyes) + mirrored(oneEye(eyes)),
      eyes === 'open' ? [-34.7, 34.7].map((x) => at(x, -44.4, {}, pupil(tivvy.iris))).join('') : '',
    ),
  );
}

export function ballerina(stance: Stance = {}): string {
  const { left = hanging, right = left, leftLeg = standing, rightLeg = leftLeg } = stance;
  const [pink] = dresses as [(typeof dresses)[number]];
  const forearms = (inFront: boolean) =>
    (inFront === !!left.inFront ? forearm(left) : '') + (inFront === !!right.inFront ? mirrored(forearm(right)) : '');
  return [
    leg(leftLeg),
    mirrored(leg(rightLeg)),
    upperArm(left),
    mirrored(upperArm(right)),
    at(0, 20, {}, trunk()),
    at(0, 64.4, {}, balletDress(pink.cloth, pink.trim)),
    forearms(false),
    head(stance),
    forearms(true),
  ].join('');
}
