// The cartoon on Tivvy's television: monkey, elephant and duck on a meadow, each in a loop of its own.

import type { Layer, Plan } from '../../../kit/plan.ts';
import { album } from '../../album.ts';
import { type Build, both, type Move, type Moves, mirrored, pose, still } from '../../characters/rig.ts';
import { clip } from '../../symbols.ts';

/** Open eyes that blink once in a round. */
const blinking = (
  open: string,
  half: string,
  shut: string,
  blink: readonly [half: number, shut: number, open: number],
) =>
  album(46, { 0: { show: open }, [blink[0]]: { show: half }, [blink[1]]: { show: shut }, [blink[2]]: { show: open } });

clip('Mc_Eyebothcopy3', blinking('Symbol5', 'Symbol6', 'Symbol7', [2, 4, 9]));
clip('Mc_duckEyeboth1', blinking('Symbol8', 'Symbol9', 'Symbol12', [14, 16, 21]));

// The monkey sways its head and jumps twice

const [hanging, raised] = [0, 3];
clip(
  'monkeyrpalm',
  album(9, [
    { show: '_121', x: -10, y: -2, scale: 0.222 },
    { show: '_120', x: -9, y: -2, scale: 0.222 },
    null,
    { show: '_124', x: -4, y: -31, scale: 0.222 },
  ]),
);
const [sleeve, raisedSleeve] = [0, 1];
clip(
  'monkeyrhand',
  album(2, [
    { show: '_118', x: -6, y: -4, scale: 0.3 },
    { show: '_125', x: -6, y: -12, scale: 0.3 },
  ]),
);
const brow = (x: number) => ({ path: `M${x - 5} 1.500q5-4 10 0`, line: '#3a1c10', width: 2 });
clip('monkeyeyebrows', album(2, [{ draw: [brow(-7.5), brow(7.5)] }, null]));

const leftArm: Build = {
  leftPalm: { show: 'monkeyrpalm', ...still(hanging), x: 19, y: -9, scale: 0.9, rides: 'body' },
  leftSleeve: { show: 'monkeyrhand', ...still(sleeve), x: 13.4, y: -22, scale: 0.9, rides: 'body' },
};
const monkey: Build = {
  rightPalm: { ...mirrored(leftArm.leftPalm!), ...still(1), x: -19 },
  leftPalm: leftArm.leftPalm!,
  brows: { show: 'monkeyeyebrows', ...still(), y: -68.5, scale: 0.9, rides: 'face' },
  lashes: { show: 'Monkeyeye', ...still(), y: -59.6, scale: 0.9, rides: 'face' },
  mouth: { show: 'monkeymouth', ...still(), x: 0.6, y: -43.6, scale: 0.9, rides: 'face' },
  hair: { show: 'monkeyhair', ...still(), y: -52.2, scale: 0.9, rides: 'face' },
  face: { show: 'monkeyface', ...still(), y: -53.3, scale: 0.9, rides: 'body', joint: [0, -34] },
  neck: { show: 'monkeyneck', ...still(), y: -34.8, scale: 0.9, rides: 'body' },
  body: { show: 'monkeybody', ...still(), y: -4.1, scale: 0.9 },
  rightSleeve: { ...mirrored(leftArm.leftSleeve!), x: -13.4 },
  leftSleeve: leftArm.leftSleeve!,
  trousers: { show: 'monkeypant', ...still(), y: 21.5, scale: 0.9 },
  leftLeg: { show: 'monkeyleg', ...still(), x: 16.5, y: 41.7, scale: 0.9 },
  rightLeg: { show: 'monkeyleg', ...still(), x: -16.5, y: 41.7, scale: 0.9, skewY: 180 },
};

const monkeysGround = 62;
/** All of it squeezed to a part of its height, and so far above the ground. */
const squeezed = (height: number, above = 0): Record<string, Move> =>
  Object.fromEntries(
    Object.entries(monkey).map(([part, { y = 0, scale = 1 }]) => [
      part,
      { y: (height - 1) * (y - monkeysGround) - above, scaleY: scale * height, jump: true },
    ]),
  );
const crouching = squeezed(0.88);
const jumping = { ...squeezed(1, 18), ...both('Leg', { y: -22, scaleY: 0.54, jump: true }) };
const jump = (at: number): Moves => ({ [at]: crouching, [at + 3]: jumping, [at + 8]: crouching, [at + 11]: standing });
const standing = squeezed(1);
const sways = (turn: number) => ({ face: { turn } });

const inTheAir = (part: number, rest: number) => ({
  47: still(part),
  52: still(rest),
  77: still(part),
  82: still(rest),
});
clip('Mrmonkeyinwelcome', () => ({
  frames: 110,
  layers: [
    ...pose(
      monkey,
      {
        leftPalm: { shows: inTheAir(raised, hanging) },
        rightPalm: { shows: inTheAir(raised, 1) },
        leftSleeve: { shows: inTheAir(raisedSleeve, sleeve) },
        rightSleeve: { shows: inTheAir(raisedSleeve, sleeve) },
      },
      { 0: {}, 5: sways(7.4), 11: {}, 17: sways(-10.5), 22: sways(-1.6), ...jump(44), ...jump(74) },
    ),
    { show: '_18', x: -37, y: 54, scaleX: 0.275, scaleY: 0.321 },
  ],
}));

// The elephant rocks its head and flaps its arms

const onFace = { rides: 'face' };
const elephant: Build = {
  hair: { show: 'Mc_EleHair', y: -132.9, scale: 1.51, ...onFace },
  leftHand: { show: 'Mc_EleLhand', ...still(), x: 54.5, y: -11.3, scale: 1.51, joint: [30, -32] },
  trunk: { show: 'Mc_EleTrunk', x: 2.7, y: -63.8, scale: 1.51, ...onFace },
  eyes: { show: 'Mc_Eyebothcopy3', y: -100.7, scale: 1.51, ...onFace },
  leftEar: { show: 'Mc_EleEarleft', x: -42.3, y: -95.3, scale: 1.51, ...onFace },
  face: { show: 'Mc_EleFace', ...still(), x: -1.8, y: -100.2, scale: 1.51, joint: [0, -64] },
  rightEar: { show: 'Mc_EleearRight', x: 29.6, y: -99.8, scale: 1.51, ...onFace },
  frock: { show: 'Mc_EleUpdress', y: -25.2, scale: 1.51 },
  rightHand: { show: 'Mc_EleRhand', x: -44.8, y: -19.4, scaleX: 1.815, scaleY: 1.51, joint: [-28, -34] },
  skirt: { show: 'Mc_EleDowndress', x: -1.1, y: 40.3, scale: 1.51 },
  leftLeg: { show: 'Mc_EleLleg', x: 20.2, y: 73.7, scale: 1.51 },
  rightLeg: { show: 'mc_EleRleg', x: -22.3, y: 73.7, scale: 1.51 },
  shadow: { show: 'Bitmap35', x: -66, y: 72, scale: 0.5 },
};

const rocks = (turn: number) => ({ face: { turn } });
const low = { leftHand: { turn: 7.2 }, rightHand: { turn: 17.5 } };
const high = { leftHand: { turn: -11 }, rightHand: { turn: -6 } };
const flapped = { leftHand: { turn: -30, scaleX: 1.7 }, rightHand: { turn: 20, scaleX: 1.36 } };
const arms: Moves = {
  0: low,
  19: { leftHand: { ...high.leftHand, jump: true }, rightHand: { ...high.rightHand, jump: true } },
  ...Object.fromEntries(Array.from({ length: 7 }, (_, beat) => [28 + beat * 4, beat % 2 ? flapped : high])),
};
clip('McElephant03', () => ({
  frames: 60,
  layers: pose(
    elephant,
    {},
    {
      0: rocks(-5.2),
      19: rocks(-5.2),
      28: rocks(-7.9),
      33: rocks(-2.9),
      38: rocks(-7.9),
      43: rocks(-2.9),
      48: rocks(-7.9),
      54: rocks(-5.2),
    },
    arms,
  ),
}));

// The duck hops and flaps its wings

const [folded, spread] = [0, 2];
clip(
  'duckhand',
  album(3, [{ show: '_111', x: -6, y: -6, scale: 0.3 }, null, { show: '_113', x: -6, y: -38, scale: 0.3 }]),
);
clip('Symbol3', {
  layers: [
    {
      draw: [
        {
          path: 'M-2.700 1.800C-3-1.500-.500-3.200 1.200-3.200C2.900-2.800 2.900 1 1.400 2.600C0 3.800-2.400 3.400-2.700 1.800z',
          fill: '#e86a9c',
        },
        {
          path: 'M-1.800 1.200C-1.900-.900-.300-2.200.900-2.200C1.900-1.800 1.800.700.800 1.800C-.200 2.500-1.700 2.200-1.800 1.200z',
          fill: {
            from: [0, -2],
            to: [0, 2],
            stops: [
              [0, '#ffd0e4'],
              [1, '#ff9cc8'],
            ],
          },
        },
      ],
    },
  ],
});

const onDuck = { rides: 'body', scale: 1.2, skewY: 180 };
const duck: Build = {
  hat: { show: 'duckhat', x: -1.2, y: -74.4, ...onDuck },
  beak: { show: 'duckbeak', ...still(), x: 0.6, y: -30.8, ...onDuck },
  eyes: { show: 'Mc_duckEyeboth1', x: 0.4, y: -44.6, scale: 1.2, rides: 'body' },
  wing: { show: 'duckhand', ...still(folded), x: -27, y: 3, ...onDuck },
  body: { show: 'duckbody', ...still(), scale: 1.2, skewY: 180 },
  farWing: { show: 'duckhand', ...still(folded), x: 33, y: -1, scale: 1.2, rides: 'body' },
  tail: { show: 'Symbol3', x: 42, y: 36, ...onDuck },
};
const flaps = (wing: number, farWing: number): Record<string, Move> => ({
  body: { y: -12, jump: true },
  wing: { turn: wing, jump: true },
  farWing: { turn: farWing, jump: true },
});
const [up, down] = [flaps(24.2, -20.4), flaps(0, 0)];
const flapping = { shows: { 5: still(spread), 26: still(folded) } };
const duckShadow: Layer = { show: '_18', x: -54, y: 66, scale: 0.4 };

clip(
  'Symbol28n',
  (): Plan => ({
    frames: 50,
    layers: [
      ...pose(
        duck,
        { wing: flapping, farWing: flapping },
        { 0: {}, 5: down, 8: up, 12: down, 15: up, 18: down, 21: up, 26: { body: { jump: true } } },
      ),
      { ...duckShadow, keys: { 5: { jump: true, x: -37, scale: 0.332 }, 26: { jump: true, x: -54, scale: 0.4 } } },
    ],
  }),
);

// The channel

/** A strawberry, so that it may be mirrored. */
const badge: Layer = {
  x: -57.6,
  y: -28.7,
  draw: [
    {
      path: 'M0 6.500C-4 4-6.500 0-5.500-2.800C-4-5 4-5 5.500-2.800C6.500 0 4 4 0 6.500z',
      fill: '#f0405a',
      line: 'rgba(110,20,50,0.4)',
      width: 1,
    },
    {
      path: 'M-4.500-4.600L-1.500-4.200L0-6.800L1.500-4.200L4.500-4.600C3-2 1.500-2.400 0-2.200C-1.500-2.400-3-2-4.500-4.600z',
      fill: '#3fae4c',
    },
    { path: 'M-2.600.200h1v1h-1zM1.600-.400h1v1h-1zM-.400 2.400h1v1h-1z', fill: '#3a1c10' },
  ],
};

clip('tvcartoon', {
  frames: 25,
  layers: [
    badge,
    { show: 'Mrmonkeyinwelcome', x: -55, y: 17, scale: 0.32 },
    { show: 'McElephant03', x: 21, y: 13, scale: 0.32 },
    { show: 'Symbol28n', x: -18, y: 24, scale: 0.31 },
    { show: 'Bitmap6', x: -99, y: -64, scale: 1.05 },
  ],
});
