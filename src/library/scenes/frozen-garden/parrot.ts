// The parrot that comes when Dazoz plays: it swoops in with a looping, flutters in front of the trees, and dives away.

import type { Key, Layer, Mask } from '../../../kit/plan.ts';
import type { Outline } from '../../../kit/still.ts';
import { album } from '../../album.ts';
import { type Build, hung, pose, still } from '../../characters/rig.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

// Its pieces

clip(
  'Wingsofparrot_fly',
  album(4, { 0: { show: '_682', x: -148.5, y: -148.5 }, 2: { show: '_683', x: -155, y: -170 } }),
);
clip('birdmouth', album(9, { 0: null, 6: { show: 'ppp5', scale: 0.37, centred: true }, 7: null }));

/** The white of an eye with the light in it, which lies a little higher while the lid is down. */
const whites = (plain: string, blinking: string, white: string, light: string) => {
  for (const [name, up, turn] of [
    [plain, 0, 0],
    [blinking, 0.6, 2.2],
  ] as const) {
    clip(name, {
      layers: [
        { show: light, scale: 0.064, centred: true, y: -up, turn },
        { show: white, scale: 0.199, centred: true },
      ],
    });
  }
};
whites('Symbol17copy', 'Symbol18copy', '_127pngcopy', '_128pngcopy');
whites('Symbol17_1', 'Symbol18_1', '_127', '_128');

const [falls, shut, opens] = [4, 6, 9];
const opening = 'M-9 0a9 9.400 0 1 0 18 0a9 9.400 0 1 0-18 0z';
/** It comes down from above the eye. */
const lid = (down: number): readonly Outline[] => [
  { path: `M-11-12H11V${down - 1}Q0 ${down + 3.5}-11 ${down - 1}z`, fill: '#f9a79c', line: '#8c2436', width: 1.2 },
];
interface Eye {
  brow: string;
  ball: Layer;
  /** Where it is while the lid comes down, and while it is shut. */
  sinks: readonly [half: Key, shut: Key];
  whites: readonly [plain: string, blinking: string];
}
const blinking = ({ brow, ball, sinks, whites: [plain, down] }: Eye) => ({
  frames: 45,
  layers: [
    {
      show: brow,
      x: -4.3,
      y: -7.5,
      keys: {
        [falls]: { x: -4.6, y: -6.2, jump: true },
        [shut]: { x: -4.1, y: -5.8, jump: true },
        [opens]: { x: -4.3, y: -7.5, jump: true },
      },
    },
    {
      draw: lid(-12),
      mask: opening,
      keys: { [falls]: { draw: lid(-1) }, [shut]: { draw: lid(7) }, [opens]: { draw: lid(-12) } },
    },
    {
      ...ball,
      mask: opening satisfies Mask,
      keys: {
        [falls]: { ...sinks[0], jump: true },
        [shut]: { ...sinks[1], jump: true },
        [opens]: { x: ball.x!, y: ball.y!, jump: true },
      },
    },
    { show: plain, keys: { [shut]: { on: false }, [opens]: { on: true } } },
    { show: down, from: shut, to: opens - 1 },
  ] satisfies Layer[],
});
const near = blinking({
  brow: 'Symbol22copy',
  ball: { show: 'eyeballcopy', x: -3.7, y: 2.7 },
  sinks: [
    { x: -3.3, y: 3.6 },
    { x: -4.2, y: 2.7 },
  ],
  whites: ['Symbol17copy', 'Symbol18copy'],
});
const far = blinking({
  brow: 'Symbol22_1',
  ball: { show: 'eyeball', x: 2.1, y: -0.1, scaleX: 1.333, scaleY: 1.01, pivotX: -0.1 },
  sinks: [
    { x: 1.8, y: 0.5 },
    { x: 1.8, y: 0.5 },
  ],
  whites: ['Symbol17_1', 'Symbol18_1'],
});
clip('birdeyecopy2', near);
clip('birdeyecopy', near);
clip('birdeyeleftcopy2', far);
clip('birdeyeleftcopy', far);

// One beat of its wings, and one bob

const leg: Layer = { show: 'bird_legzxzxzx', x: -20.1, y: 4.3, skewX: -4, skewY: 176, pivotX: 1.8, pivotY: -9.3 };
const wing: Layer = { show: 'Wingsofparrot_fly', pivotX: -138.8, pivotY: 61.6 };
const parrot: Build = {
  wing: { ...wing, x: -18.7, y: -24.7, scaleX: 0.325, scaleY: 0.409, turn: -24, rides: 'body' },
  beak: { ...still(6), show: 'birdmouth', x: -40.2, y: -39.1, turn: -0.8, rides: 'face' },
  eye: { show: 'birdeyecopy2', x: -34.3, y: -57.3, turn: 0.3, rides: 'face' },
  leg: { ...leg, rides: 'body' },
  farEye: {
    show: 'birdeyeleftcopy2',
    x: -56.4,
    y: -50.6,
    scaleX: 0.67,
    scaleY: 1.013,
    skewX: -23.3,
    skewY: 154.1,
    rides: 'face',
  },
  face: hung([-30, -36], { show: 'birdfacecc', x: -39.6, y: -55.6, turn: -6.2, rides: 'body' }),
  body: { show: 'birdbodycopy', x: -19.3, y: -12.8 },
  farWing: { ...wing, x: -41.2, y: -20, scaleX: 0.308, scaleY: 0.372, skewX: 28.2, skewY: 208.2, rides: 'body' },
  foot: { show: 'bird_feet', x: -12.3, y: 23.2, turn: -129.8, pivotX: 6, pivotY: -6.8, rides: 'leg' },
  farLeg: { ...leg, x: -32.6, y: 8.9, scale: 0.81, skewX: -17, skewY: 163, rides: 'body' },
  farFoot: {
    show: 'bird_feet',
    x: -24,
    y: 24.3,
    scale: 0.81,
    turn: -124.6,
    pivotX: 4.7,
    pivotY: -7.3,
    rides: 'farLeg',
  },
  tail: { show: 'birdtail', x: -2.8, y: 7.8, turn: 0.9, pivotX: -22.1, pivotY: -35.4, rides: 'body' },
};
clip('birdtodog_step01', () => ({
  layers: pose(
    parrot,
    { eye: { shows: { 6: { show: 'birdeyecopy' } } }, farEye: { shows: { 6: { show: 'birdeyeleftcopy' } } } },
    {
      0: {},
      6: {
        body: { y: -15, scaleX: 0.88, scaleY: 1.1 },
        face: { x: 4, y: -20, turn: 20 },
        leg: { turn: 14 },
        farLeg: { turn: 12 },
        tail: { turn: 10 },
      },
      11: { body: { y: -5 }, face: { turn: 9 }, leg: { turn: -6 }, farLeg: { turn: -5 }, tail: { turn: -4 } },
      16: { body: { y: 0.5 } },
      18: {},
    },
    {
      0: {},
      5: { wing: { turn: 94 }, farWing: { turn: -88 } },
      10: { wing: { turn: 84, scaleY: 0.3 }, farWing: { turn: -78, scaleY: 0.28 } },
      12: { wing: { turn: 14 }, farWing: { turn: -12 } },
      18: {},
    },
  ),
}));

// Its way

type Stop = readonly [x: number, y: number, scale: number, turn: number, loopFrame: number, ease?: number];
const along = (stops: Readonly<Record<number, Stop>>, turnsAt = 0): Record<number, Key> =>
  Object.fromEntries(
    Object.entries(stops).map(([frame, [x, y, scale, turn, start, ease = 0]]): [number, Key] => [
      Number(frame),
      {
        x,
        y,
        scale,
        skewX: turn,
        skewY: Number(frame) < turnsAt ? turn + 180 : turn,
        start,
        ease,
        ...(Number(frame) === turnsAt && turnsAt > 0 && { jump: true }),
      },
    ]),
  );
const flying: Layer = { show: 'birdtodog_step01', mode: 'synched', pivotX: -22.7, pivotY: -3.6 };
const first = (keys: Record<number, Key>): Layer => ({ ...flying, ...keys[0], keys });

clip('birdflytodog_step01', {
  layers: [
    first(
      along(
        {
          0: [-1535, -803.7, 0.731, 78.7, 0],
          6: [-1235.2, -459.5, 0.8, 64.4, 6, 0.5],
          12: [-985.4, -297.4, 0.84, 44.9, 12],
          20: [-587.9, -287.4, 0.89, 1, 1],
          26: [-317.6, -422.9, 0.94, 1.3, 7],
          32: [-31.8, -388.2, 0.98, 66.5, 13],
          33: [-16, -369.5, 1, 168.7, 14],
          39: [25, -299.6, 1, 179.4, 1, -0.5],
          46: [41.4, -132.3, 1, 212.1, 8],
          51: [-13.6, -24.5, 1, 239.5, 13],
          57: [-118.4, -63.3, 1, 353.6, 15],
          61: [-128.9, -108.2, 1, 355.9, 0],
          65: [-131.5, -153.8, 1, 353.6, 5],
          69: [-127.5, -99.3, 1, 360, 9],
          73: [-111, -46.8, 1, 359.4, 0],
        },
        33,
      ),
    ),
  ],
  scripts: {
    73: ends((game) => game.currentStep?.find('charli')?.stopAt('fly')),
  },
});

clip('birdflyaway_step01', {
  layers: [
    first(
      along({
        0: [160.8, -206.6, 1, 0, 0],
        6: [-29, -337.2, 1.02, 2, 6],
        13: [-236.9, -139.2, 1.03, 4.3, 13],
        22: [-541.1, 75.9, 1.06, 7.3, 3],
        31: [-900.7, 164.5, 1.08, 10.3, 12],
        40: [-1265.8, 66.9, 1.11, 13.3, 2],
        49: [-1762.9, -246.9, 1.13, 16.5, 6],
      }),
    ),
  ],
  scripts: { 49: (_me, game) => game.currentStep?.find('charli')?.stopAt('blank') },
});

clip('Mc_charli', {
  ...album(4, [
    null,
    { show: 'birdflytodog_step01', x: 56.6, y: 50 },
    { ...flying, mode: 'own', x: -54.5, y: 3.1, turn: -0.6 },
    { show: 'birdflyaway_step01', x: -215.9, y: 209.9 },
  ]),
  labels: { blank: 0, fly_in: 1, fly: 2, fly_out: 3 },
  whole: true,
  scripts: { 0: stopHere },
});
