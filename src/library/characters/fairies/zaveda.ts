// Zaveda, the nature fairy: her build and the poses that several scenes share.
//
//   clip('Zavedalistens', { layers: pose(zaveda, { eyes: { show: 'Tivlyeye032copy' } }, sway(12, 24, { head: { turn: 4 } })) });

import { clip, clips } from '../../symbols.ts';
import { type Build, both, hung, type Move, mirrored, type Part, pose, still } from '../rig.ts';
import { zavedas } from './acts.ts';
import { changing } from './changing.ts';
import { blinks, type EyePieces, fairyEyes, sharp } from './eyes.ts';
import { waiting } from './moods.ts';
import { laughing } from './mouths.ts';

const arm: Part = { show: 'Ashlyarmcopy2', x: 31, y: -6.4, pivotY: -0.4, rides: 'body' };
const forearm: Part = { show: 'Ashlyhandcopy', x: 37.3, y: 23.7, rides: 'leftArm' };
const hand: Part = {
  ...still(),
  show: 'jhandcopy',
  x: 42.7,
  y: 41.7,
  scaleX: 0.882,
  scaleY: 1.019,
  skewX: 10.5,
  skewY: 9.8,
  pivotX: 4,
  pivotY: -9.3,
  rides: 'leftForearm',
};

const front: Build = {
  leftHand: hung([41, 39.5], hand),
  leftForearm: hung([35, 7.5], forearm),
  eyes: { show: 'Tivlyeye032', x: -3.2, y: -75.4, turn: -1.5, rides: 'head' },
  mouth: { ...still(), show: 'Tivlylips', x: -5.9, y: -43.9, turn: 0.7, rides: 'head' },
  leftArm: hung([26.5, -18.5], arm),
  head: hung([-2.4, -31.8], { show: 'Ashlyface', x: 1.1, y: -77.2, rides: 'body' }),
  rightHand: hung([-41, 38.4], { ...mirrored(hand), x: -42.7, y: 40.6, rides: 'rightForearm' }),
  rightForearm: hung([-35, 6.4], { ...mirrored(forearm), x: -37.2, y: 22.6, rides: 'rightArm' }),
};

const back: Build = {
  rightArm: hung([-26.5, -19.6], { ...mirrored(arm), x: -31, y: -7.5 }),
  backHair: { show: 'Ashlybackhair', x: -0.7, y: -74.8, rides: 'head' },
};

const gown: Part = { show: 'Symbol135', x: -2.4, y: 44.9, joint: [-2.4, 122] };
const flyingDress: Part = { show: 'Ashlydresscopy3', x: 2.8, y: 20.2 };
const wings: Part = { show: 'fdfdfdfdfb', x: 8.3, y: -14 };
const shadow: Part = { show: 'shadoqw', x: 0.2, y: 124.5 };
const leg: Part = { show: '_032dfgdfgdfgdfgcopy', x: 12.4, y: 99, rides: 'body' };

/** From the front, standing in her gown. Her left is the right of the screen. */
export const zaveda: Build = { ...front, body: gown, ...back, wings, shadow };

/** In the air her skirt is short and her legs swing. */
export const zavedaFlying: Build = {
  ...front,
  body: flyingDress,
  ...back,
  leftThigh: hung([18, 40.7], leg),
  rightThigh: hung([-11, 40.4], { ...leg, x: -16.6, y: 98.7 }),
  wings: { ...wings, rides: 'body' },
};

// Flying

/** Wide open, as she rests in the air: one could climb in. */
const { body: _low, head: _bowed, ...bowl } = zavedas.rests.height;
const spread = { ...bowl, head: { turn: 7 } } as Readonly<Record<string, Move & { turn: number }>>;

const openHand = still(3);

/** Her arms and legs rise and sink with the beat of her wings. */
const lifted = (by: number) =>
  Object.fromEntries(
    Object.entries(spread).map(([part, { turn }]) => [part, { turn: turn + (part.startsWith('left') ? -by : by) }]),
  );
clip('Zavedanormalcopy3', {
  layers: pose(
    zavedaFlying,
    { mouth: still(1), leftHand: openHand, rightHand: openHand },
    { 0: spread, 10: { ...lifted(12), head: { turn: 1.3 }, body: { y: -4 } }, 19: spread },
  ),
});

// Taking off and landing: she changes her skirt while she crouches.

const crouch: Record<string, Move> = {
  body: { y: 5, scaleY: 0.97 },
  head: { turn: -4.7, y: 9 },
  leftArm: { turn: -6 },
  leftForearm: { turn: 31.5 },
  rightArm: { turn: 6 },
  rightForearm: { turn: -31.5 },
};

/** The whole of her as she flies, leaning and smaller. */
function aloft(x: number, y: number, turn: number, size: number): Record<string, Move> {
  const moves = Object.entries(zavedaFlying).map(([name, { scaleX = 1, scaleY = 1 }]): [string, Move] => {
    const own = spread[name];
    return [name, { ...(own && { turn: own.turn + turn }), scaleX: scaleX * size, scaleY: scaleY * size }];
  });
  return { ...Object.fromEntries(moves), body: { x, y, turn, scale: size } };
}

const dressed = (standing: Pick<Part, 'from' | 'to'>, aloft: Pick<Part, 'from' | 'to'>) =>
  changing(zaveda, zavedaFlying, standing, aloft);

const unseen = { scale: 0.81, opacity: 0 };
const awayFromShadow = { x: 45.6, y: -48.4, turn: -18.4, scale: 0.81, opacity: 0 };

clip('Zavedanormalcopy4', {
  layers: pose(
    dressed({ to: 0 }, { from: 1 }),
    { leftHand: { shows: { 10: openHand } }, rightHand: { shows: { 10: openHand } } },
    { 0: {}, 6: crouch, 14: aloft(-18.7, -84, -18.8, 0.9) },
    { 9: { shadow: {} }, 14: { shadow: awayFromShadow } },
  ),
});

/** Straight up with a jump, both hands thrown up. */
clip('Zavedanormalcopy9', {
  layers: pose(
    dressed({ to: 0 }, { from: 1 }),
    { mouth: still(1), leftHand: { shows: { 7: openHand } }, rightHand: { shows: { 7: openHand } } },
    {
      0: {},
      4: crouch,
      9: {
        body: { y: -52 },
        head: { turn: 3 },
        ...both('Arm', { turn: 78 }),
        ...both('Forearm', { turn: 146 }),
      },
    },
    { 0: { shadow: {} }, 4: { shadow: unseen } },
  ),
});
const settled = Object.fromEntries(Object.keys(zavedaFlying).map((name): [string, Move] => [name, { ease: 1 }]));

clip('Zavedanormalcopy', {
  layers: pose(
    dressed({ from: 14 }, { to: 13 }),
    {
      mouth: still(1),
      leftHand: { ...openHand, shows: { 5: still(0) } },
      rightHand: { ...openHand, shows: { 5: still(0) } },
    },
    { 0: aloft(7.7, -43.9, 20, 0.89), 8: crouch, 14: settled },
    { 0: { shadow: unseen }, 3: { shadow: unseen }, 8: { shadow: {} } },
  ),
});

// Standing

export const zavedaWaits = waiting(zaveda, zavedas, { eyes: 'zavedaLaughingEyes', mouth: laughing });
clip('Zavedanormall', zavedaWaits({ mouth: 0 }));
clip('Zavedanormalcopy2', zavedaWaits({ mouth: 1 }));
clips(
  ['Zavedanormal_look_tivvy', 'Zavedanormallooktvy'],
  zavedaWaits({ does: 'listens', eyes: 'Tivlyeye032copy', mouth: 0 }),
);
clip('Zavedawatch', zavedaWaits({ eyes: 'Tivlyeyewatch', mouth: 3 }));
clip('Zavedasadcopy3', zavedaWaits({ does: 'worries', eyes: 'Tivlyeyesad', mouth: 2, ticks: 22 }));
clip('Zavedasobcopy2', zavedaWaits({ does: 'sobs', eyes: 'Tivlyeyesob', mouth: 2, ticks: 17 }));

// Her eyes

export const zavedaEyes: EyePieces = {
  who: 'zaveda',
  size: 0.5,
  sockets: [
    { x: -18.4, y: 5.8 },
    { x: 17.6, y: 5.8, mirrored: true },
  ],
  brow: { show: 'Symbol44', x: -0.4, y: -0.5, scaleX: 1.26, scaleY: 1.3 },
  worriedBrow: { show: 'zavedaBrowWorried', x: -0.4, y: -0.5, ...sharp },
  pupil: { show: 'Symbol43', scaleX: 1.74, scaleY: 1.84 },
  lids: {
    open: { show: 'Symbol41', x: -2.7, y: -3, scaleX: 0.99, scaleY: 1.69 },
    half: { show: 'Symbol42', x: -3.2, y: -3, scaleX: 1.02, scaleY: 1.94 },
    shut: { show: 'Symbol45', x: -2.6, y: 2.1, scaleX: 1.02, scaleY: 1.62 },
  },
  base: { show: '_211', x: -11.7, y: -19.9, scale: 0.293 },
  blink: blinks.quick,
  frames: 45,
  dip: [0.7, 1.1],
};

export const sad = { worried: true, dip: [0.3, 1.2] } as const;

fairyEyes('Tivlyeye032', zavedaEyes);
fairyEyes('Tivlyeye032copy', zavedaEyes, { gaze: [-4.4, 0.2] });
fairyEyes('zavedaLaughingEyes', zavedaEyes, { raised: 2 });
fairyEyes('Tivlyeyesad', zavedaEyes, sad);
fairyEyes('Tivlyeyesob', zavedaEyes, {
  ...sad,
  tears: 'teardrop',
});
/** Glances to both sides after the blink. */
fairyEyes('Tivlyeyewatch', zavedaEyes, {
  frames: 73,
  gaze: {
    0: [0, 0],
    16: [-1.5, -0.1],
    19: [-2.4, -0.1],
    29: [-1.5, -0.1],
    32: [-0.5, -0.1],
    42: [1.5, -0.1],
    46: [2.5, -0.1],
    57: [1.4, -0.1],
    60: [0.1, -0.1],
  },
});
