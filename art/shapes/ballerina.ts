// All of Tivvy from the front in her ballet dress, for pictures in which she stands still:
//
//   ballerina({ left: raised, right: { ...raised, hand: 'open' }, feels: 'laughing' })
//
// Her origin lies at her chest, as in her clips; she is 440 points tall. Left and right are those of the screen.
import { degrees } from '../../src/kit/matrix.ts';
import type { Feeling } from '../../src/library/characters/feelings.ts';
import type { Point } from '../drawing.ts';
import { shoes, tivvy } from '../palette.ts';
import { at, mirrored } from '../places.ts';
import { foot, limb, slipper, trunk } from './body.ts';
import { frontHead } from './face.ts';
import { fairyHand } from './fairies.ts';
import { feltEyes, feltMouth } from './feelings.ts';
import { gown } from './gowns.ts';
import { beads, bunches } from './hair.ts';
import type { handPoses } from './hands.ts';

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

interface Stance {
  left?: Arm;
  right?: Arm;
  /** None where her legs are laid on and move. */
  leftLeg?: Leg | null;
  rightLeg?: Leg | null;
  feels?: Feeling;
  /** Faces whose eyes, or eyes and mouth, are laid on and move. */
  lacks?: 'eyes' | 'face';
  /** Another dancer's hair and the number of her dress; without them she is Tivvy herself. */
  hair?: string;
  dress?: number;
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
  const along = degrees(Math.atan2(elbow[0] - wrist[0], wrist[1] - elbow[1]));
  return (
    limb([...elbow, 7.5], [...wrist, 5.5], { bulge: 1.9 }) +
    at(wrist[0], wrist[1], { turn: along + bend }, mirrored(fairyHand(pose, 0, 1, 5.5)))
  );
};

const leg = ({ knee, ankle, turn = 0 }: Leg) =>
  [
    limb([-22, 126, 15], [...knee, 11.5], { closed: true }),
    limb([...knee, 12.3], [...ankle, 7.5], { bulge: 2.4 }),
    at(ankle[0], ankle[1], { turn }, foot(), slipper(shoes[0]!)),
  ].join('');

const head = ({ feels = 'content', lacks, hair = bunches(tivvy.hair, tivvy.gloss, beads), head: lean = 0 }: Stance) =>
  at(0, 26, { turn: lean }, [
    at(0, -107.5, { scale: 0.966 }, [
      frontHead(!lacks),
      lacks ? '' : feltEyes(feels),
      lacks === 'face' ? '' : feltMouth(feels),
      hair,
    ]),
  ]);

export function ballerina(stance: Stance = {}): string {
  const { left = hanging, right = left, leftLeg = standing, rightLeg = leftLeg, dress = 1 } = stance;
  const forearms = (inFront: boolean) =>
    (inFront === !!left.inFront ? forearm(left) : '') + (inFront === !!right.inFront ? mirrored(forearm(right)) : '');
  return [
    leftLeg ? leg(leftLeg) : '',
    rightLeg ? mirrored(leg(rightLeg)) : '',
    upperArm(left),
    mirrored(upperArm(right)),
    at(0, 20, trunk()),
    at(0, 64.4, gown(dress)),
    forearms(false),
    head(stance),
    forearms(true),
  ].join('');
}
