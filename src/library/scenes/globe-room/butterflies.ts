// The jar of butterflies. It comes in through the room and lands on its table; touched, it swells, its lid pops off, and
// eight butterflies fly away across the room, each on a ribbon of its own colour.

import type { Layer, Numbers } from '../../../kit/plan.ts';
import type { Gradient, Outline } from '../../../kit/still.ts';
import { still } from '../../characters/rig.ts';
import { ends } from '../../scripts.ts';
import { clip, clips } from '../../symbols.ts';

// Wings: two pictures of each butterfly, open and half shut, in turn

type Wing = readonly [picture: string, place: Numbers & { x: number; y: number }];

const beats = (names: readonly string[], ...[open, shut]: readonly [Wing, Wing]) =>
  clips(names, {
    frames: 2,
    layers: [
      { show: open[0], ...open[1], to: 0 },
      { show: shut[0], ...shut[1], from: 1 },
    ],
  });

beats(['betterdsdsj'], ['fhsdjfjsd', { x: -29, y: -27, scale: 0.207 }], ['fsd', { x: -21, y: -27, scale: 0.205 }]);
beats(
  ['betterdsdsjcopy'],
  ['_674', { x: -27.1, y: -37.5, scaleX: 0.299, scaleY: 0.294, skewX: 11.7, skewY: 12.2 }],
  ['_675', { x: -20.3, y: -33.6, scale: 0.299, turn: 11.2 }],
);
beats(['betterdsdsjcopy3'], ['_672', { x: -30, y: -27, scale: 0.3 }], ['_673', { x: -21, y: -26, scale: 0.3 }]);
beats(
  ['betterdsdsjcopy4'],
  ['_680', { x: -19.7, y: -46.2, scaleX: 0.497, scaleY: 0.516, skewX: 22, skewY: 24.5 }],
  ['_681', { x: -18, y: -35.7, scale: 0.5, turn: 18.4 }],
);
beats(
  ['betterdsdsjcopy2', 'betterdsdsjcopy5'],
  ['_678', { x: -9.1, y: -52.9, scaleX: 0.504, scaleY: 0.496, skewX: 37.8, skewY: 36.3 }],
  ['_679', { x: -8, y: -43.6, scaleX: 0.509, scaleY: 0.501, skewX: 37.5, skewY: 33 }],
);
beats(
  ['betterdsdsjcopy6', 'betterdsdsjcopy7'],
  ['_670', { x: -28.9, y: -25.6, scaleX: 0.296, scaleY: 0.284, turn: 0.7 }],
  ['_671', { x: -21, y: -26, scaleX: 0.288, scaleY: 0.3 }],
);
beats(
  ['betterdsdsjcopy8', 'betterdsdsjcopy10'],
  ['jifiasdf', { x: -29, y: -28, scale: 0.212 }],
  ['strwt', { x: -21, y: -28, scale: 0.208 }],
);
beats(
  ['betterdsdsjcopy9'],
  ['fede', { x: -3.1, y: -54.3, scale: 0.358, turn: 42.2 }],
  ['ggr', { x: -3.4, y: -47.4, scale: 0.368, turn: 40.2 }],
);
beats(
  ['betterdsdsjcopy11'],
  ['fsdf', { x: -22.5, y: -44.5, scale: 0.207, turn: 18.9 }],
  ['gyruy', { x: -17.1, y: -39.8, scale: 0.209, turn: 18.5 }],
);
beats(
  ['betterdsdsjcopy12'],
  ['fdsfdsfjuy', { x: -14.3, y: -52.3, scale: 0.355, turn: 30.3 }],
  ['feer', { x: -10.1, y: -44.9, scale: 0.221, turn: 31.4 }],
);

// In the jar they sit still and beat their wings.

const sitting: readonly (readonly [name: string, wings: string, x: number, y: number])[] = [
  ['gbfgfe4u7copy', 'betterdsdsj', -6.5, 7.9],
  ['gbfgfe4u7copy13', 'betterdsdsjcopy11', -6.5, 7.9],
  ['gbfgfe4u7copy10', 'betterdsdsjcopy8', -5.9, 6],
  ['gbfgfe4u7copy11', 'betterdsdsjcopy9', -5.9, 6],
  ['gbfgfe4u7copy12', 'betterdsdsjcopy10', -5.9, 6],
  ['gbfgfe4u7copy14', 'betterdsdsjcopy12', -5.9, 6],
];
for (const [name, wings, x, y] of sitting) clip(name, { layers: [{ show: wings, x, y }] });

const inJar: readonly (Numbers & { show: string })[] = [
  { show: 'gbfgfe4u7copy', x: 34.1, y: 8.6, scale: 1.068, skewX: 140.5, skewY: -39.5 },
  { show: 'gbfgfe4u7copy', x: 5.7, y: 17.4, scale: 0.771, skewX: 89.2, skewY: -90.8 },
  { show: 'gbfgfe4u7copy', x: 4.5, y: 8.6, scale: 0.59, turn: -79 },
  { show: 'gbfgfe4u7copy10', x: 16.7, y: -3.9, scale: 0.771, turn: -26.7 },
  { show: 'gbfgfe4u7copy12', x: 31.4, y: -5.9, scale: 0.59, turn: -56.2 },
  { show: 'gbfgfe4u7copy11', x: 20.9, y: 18.3, scaleX: 0.59, scaleY: 0.542, turn: -41 },
  { show: 'gbfgfe4u7copy14', x: 18.4, y: 4.5, turn: -30.7 },
  { show: 'gbfgfe4u7copy13', x: -3.7, y: 4.2, turn: -19 },
];
const [empty, full] = [0, 1];
clip('jarani', {
  frames: 2,
  layers: [
    { show: 'Bitmap258', x: -103, y: -78, scale: 0.67 },
    ...inJar.map((butterfly): Layer => ({ ...butterfly, mode: 'single', from: full })),
  ],
});

// Out of it they fly to the far end of the room, quickly at first, growing and turning.

interface Flight {
  wings: string;
  to: readonly [x: number, y: number];
  /** From where in the jar, as the jar shows it. */
  from: Numbers;
  colour: string;
  /** Those that climb are a little slower at the end. */
  climbs?: true;
}

const flights: Readonly<Record<string, Flight>> = {
  gbfgfe4u7copy3: {
    wings: 'betterdsdsjcopy2',
    to: [1500.1, -428.9],
    from: { x: 27.7, y: -98.5, scale: 1.068, skewX: 159.5, skewY: -20.5 },
    colour: '255,150,70',
  },
  gbfgfe4u7copy6: {
    wings: 'betterdsdsjcopy5',
    to: [1509.2, -893.8],
    from: { x: 15.4, y: -67.9, scale: 0.771, turn: -7.7 },
    colour: '255,190,60',
    climbs: true,
  },
  gbfgfe4u7copy7: {
    wings: 'betterdsdsjcopy6',
    to: [1500.1, -428.9],
    from: { x: -2, y: -51.4, scale: 0.771, skewX: 108.2, skewY: -71.8 },
    colour: '110,225,120',
  },
  gbfgfe4u7copy5: {
    wings: 'betterdsdsjcopy4',
    to: [1497.1, -1005.2],
    from: { x: 12.1, y: -45.5, scaleX: 0.59, scaleY: 0.542, turn: -22 },
    colour: '255,110,180',
    climbs: true,
  },
  gbfgfe4u7: {
    wings: 'betterdsdsj',
    to: [1378.7, -685.7],
    from: { x: 29.8, y: -65, scale: 0.59, turn: -37.2 },
    colour: '90,190,255',
    climbs: true,
  },
  gbfgfe4u7copy8: {
    wings: 'betterdsdsjcopy7',
    to: [1500.1, -428.9],
    from: { x: -0.3, y: -60, scale: 0.59, turn: -60 },
    colour: '120,240,220',
  },
  gbfgfe4u7copy2: {
    wings: 'betterdsdsjcopy',
    to: [1378.7, -685.7],
    from: { x: 14.2, y: -59.5, turn: -11.7 },
    colour: '190,130,255',
    climbs: true,
  },
  gbfgfe4u7copy4: {
    wings: 'betterdsdsjcopy3',
    to: [1754.2, -416.8],
    from: { x: -6.6, y: -66.9 },
    colour: '255,100,110',
  },
};

/** How large the room shows the jar. */
const sizeInRoom = 0.405;

/** From the jar to the butterfly, in the points of the room: a soft bow that fades behind it, and at last altogether. */
function ribbon(colour: string, bow: number): Outline[] {
  const fades = (strength: number): Gradient => ({
    from: [-100, 0],
    to: [0, 0],
    stops: [
      [0, `rgba(${colour},0)`],
      [0.45, `rgba(${colour},${strength * 0.55})`],
      [1, `rgba(${colour},${strength})`],
    ],
  });
  const bent = (wide: number) =>
    `M0 0C-24 ${bow - wide}-66 ${bow - wide}-100 0C-66 ${bow + wide}-24 ${bow + wide} 0 0z`;
  return [
    { path: bent(22), fill: fades(0.45) },
    { path: bent(11), fill: fades(0.9) },
    { path: bent(2), fill: 'rgba(255,255,255,0.55)' },
  ];
}

Object.entries(flights).forEach(([name, { wings, from, to, colour, climbs }], index) => {
  const [start, arrives] = climbs ? [{ x: -5.9, y: 6 }, 98] : [{ x: -6.5, y: 7.9 }, 99];
  const ease = climbs ? 1 : 0.6;
  const end = { x: to[0], y: to[1], ease };
  const [across, down] = [to[0] - start.x, to[1] - start.y];
  const wide = 1 / sizeInRoom / (from.scale ?? from.scaleX ?? 1);
  clip(`ribbon of ${name}`, {
    frames: arrives + 2,
    layers: [
      {
        draw: ribbon(colour, index % 2 ? 34 : -34),
        opacity: 0,
        keys: { 5: { opacity: 0.9 }, 44: { opacity: 0.8 }, 90: { opacity: 0 } },
      },
    ],
  });
  clip(name, {
    frames: arrives + 2,
    layers: [
      {
        show: wings,
        ...start,
        to: arrives,
        keys: { [arrives]: { ...end, ...(climbs ? { scale: 1.69, turn: 2 } : { scale: 1.59, turn: 88.7 }) } },
      },
      {
        show: `ribbon of ${name}`,
        mode: 'synched',
        ...start,
        scaleX: 0,
        scaleY: wide,
        turn: (Math.atan2(down, across) * 180) / Math.PI,
        to: arrives,
        keys: { [arrives]: { ...end, scaleX: Math.hypot(across, down) / 100 } },
      },
    ],
  });
});

// The jar's lid and body move as one, until the lid flies off.

const [lands, swells, pops, lidGone, gone] = [16, 18, 23, 33, 125];

clip('jar001', {
  labels: { butterFlyCame: lands, bfc: lands + 1 },
  layers: [
    { show: 'dust of butterflies', x: -20, y: -80, from: pops, to: gone - 1 },
    ...Object.entries(flights).map(
      ([show, { from }]): Layer => ({ show, mode: 'synched', loop: false, ...from, from: pops, to: gone - 1 }),
    ),
    {
      show: 'dwew',
      x: -394.2,
      y: -53.9,
      from: 1,
      to: lidGone,
      keys: {
        1: {},
        7: { x: 70.4, y: -65.8, skewX: 18.1, skewY: 18.9, ease: 1 },
        11: { x: -2.6, y: -55, skewX: -6.7, skewY: -6.7 },
        14: { x: 17.5, y: -51.4, skewX: 3.8, skewY: 3.8 },
        [lands]: { x: 11.1, y: -51.3, skewX: -0.2, skewY: -0.2 },
        [swells]: {},
        22: { y: -62, scaleY: 1.59, ease: 1 },
        [pops]: { y: -120.9, scaleY: 1, skewX: 0, skewY: 0 },
        25: { x: -72.4, y: -308.2, turn: 610.2 },
        [lidGone]: { x: -366.6, y: -122.2, turn: 720 },
      },
    },
    {
      show: 'jarani',
      ...still(full),
      x: -405.3,
      y: 15.2,
      from: 1,
      to: gone - 1,
      keys: {
        1: {},
        7: { x: 43.3, y: -2, skewX: 13.6, skewY: 14.4, ease: 1 },
        11: { x: -5.4, y: 14.9, skewX: -6.7, skewY: -6.7 },
        14: { x: 2, y: 16.8, skewX: 3.8, skewY: 3.8 },
        [lands]: { x: 0.2, y: 17.8, skewX: -0.2, skewY: -0.2 },
        [swells]: {},
        22: { y: 6, scaleY: 1.16, ease: 1 },
        [pops]: { y: 26, scaleY: 0.89, start: empty },
        27: { y: 15, scaleY: 1.04, ease: 1 },
        29: { y: 17.8, scaleY: 1 },
      },
    },
  ],
  whole: true,
  scripts: {
    0: (me) => me.stop(),
    butterFlyCame: ends((game) => {
      game.playSound('Surprise_Frondisel');
      game.currentBaby?.stopAt('look_butterFlyJar');
    }),
    [swells]: (_me, game) => {
      for (const light of ['hush', 'dusk']) game.currentStep?.find(light)?.playFrom('jar');
    },
    [gone]: (me, game) => {
      game.butterFlyGone();
      me.stopAt(0);
    },
  },
});
