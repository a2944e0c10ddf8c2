// Tivvy as the screens show her: she dances from one foot to the other and waves to whoever looks at her.
import { hand } from '../characters/hands.ts';
import { mouth } from '../characters/mouths.ts';
import { both, type Move, pose, still } from '../characters/rig.ts';
import { inOwnDress } from '../characters/tivvy.ts';
import { clip } from '../symbols.ts';

type Pose = Readonly<Record<string, Move>>;

/** On her right foot, her right hand up. */
const toTheRight: Pose = {
  head: { turn: 5, x: -3 },
  body: { x: -3 },
  rightArm: { turn: 70 },
  rightForearm: { turn: 138 },
  rightHand: { turn: 152 },
  leftArm: { turn: -44 },
  leftForearm: { turn: -72 },
  leftHand: { turn: -88 },
  leftThigh: { turn: -24, y: -6 },
  leftLeg: { turn: 34 },
  leftFoot: { turn: 30 },
};

/** The same on the other side, as a mirror would show it. */
const mirror = (shown: Pose): Pose =>
  Object.fromEntries(
    Object.entries(shown).map(([part, { x, turn, ...same }]): [string, Move] => [
      part.replace(/^(right|left)/, (side) => (side === 'right' ? 'left' : 'right')),
      { ...same, ...(x && { x: -x }), ...(turn && { turn: -turn }) },
    ]),
  );

const waving = (shown: Pose, hand: string): Pose => ({
  ...shown,
  [hand]: { turn: shown[hand]!.turn! + Math.sign(shown[hand]!.turn!) * 26 },
});

/** Both feet on the ground, her arms rounded before her. */
const gathered: Pose = {
  body: { y: 3 },
  ...both('Arm', { turn: 12 }),
  ...both('Forearm', { turn: -22 }),
  ...both('Hand', { turn: -30 }),
};

const toTheLeft = mirror(toTheRight);

clip('dancingTivvy', () => ({
  frames: 104,
  layers: pose(
    inOwnDress,
    { lips: still(mouth.laughing), rightHand: still(hand.waving), leftHand: still(hand.waving) },
    {
      0: gathered,
      12: toTheRight,
      20: waving(toTheRight, 'rightHand'),
      28: toTheRight,
      36: waving(toTheRight, 'rightHand'),
      42: toTheRight,
      52: gathered,
      64: toTheLeft,
      72: waving(toTheLeft, 'leftHand'),
      80: toTheLeft,
      88: waving(toTheLeft, 'leftHand'),
      94: toTheLeft,
      103: gathered,
    },
  ),
}));
