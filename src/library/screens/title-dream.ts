// The dream on the title: Tivvy dances from one foot to the other and waves to whoever looks at her, and two fairies hover
// about her.
import type { Layer } from '../../kit/plan.ts';
import { zazor } from '../characters/fairies/zazor.ts';
import { hand } from '../characters/hands.ts';
import { mouth } from '../characters/mouths.ts';
import { both, type Move, pose, still, sway } from '../characters/rig.ts';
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

clip('titleDancer', () => ({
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

const { shadow, ...hovering } = zazor;

clip('titleFairy', () => ({
  layers: pose(
    hovering,
    { mouth: still(1), leftHand: still(3), rightHand: still(3) },
    sway(20, 40, {
      face: { turn: 5 },
      leftArm: { turn: -24 },
      leftForearm: { turn: -70 },
      rightArm: { turn: 24 },
      rightForearm: { turn: 70 },
    }),
  ),
}));

/** Up and down in the air, each in her own time. */
const floating = (fairy: Layer, frames: number, rise: number): Layer => ({
  ...fairy,
  keys: {
    [frames / 2]: { y: fairy.y! - rise, x: fairy.x! + rise * 0.4, ease: 0.6 },
    [frames]: { y: fairy.y, x: fairy.x, ease: -0.4 },
  },
});

clip('titleDream', {
  frames: 121,
  layers: [
    { show: 'titleDancer', y: -166, scale: 0.74 },
    { show: 'shadow000' },
    floating({ show: 'Zavedanormalcopy3', x: -112, y: -300, scale: 0.4, turn: -8 }, 120, 16),
    floating({ show: 'titleFairy', x: 118, y: -262, scale: 0.36, turn: 8 }, 90, -14),
  ],
});
