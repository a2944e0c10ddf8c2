// The leaves that lie on the garden stage, the dustbin that swallows them, and what the player carries there.

import type { Key, Layer } from '../../../kit/plan.ts';
import { album } from '../../album.ts';
import { ends, sounds, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { place } from '../places.ts';

const leafNames = ['leaf1', 'leaf2', 'leaf3', 'leaf4', 'leaf5'] as const;

interface Leaf {
  /** As it lies there, with its glow, and as it shakes. */
  lying: string;
  shaking: string;
  picture: string;
  glow: Layer;
  /** How flat it crouches before it hops, and how far down. */
  crouch: readonly [scaleY: number, y: number];
  /** From the crouch to the top of its hop, in five steps. */
  turns: readonly number[];
  stretches: readonly number[];
  heights: readonly number[];
}

const kinds: Readonly<Record<string, Leaf>> = {
  sdsdw: {
    lying: 'tytytcw',
    shaking: 'shakeniggg',
    picture: 'tytytcwcopy',
    glow: { show: 'Symbol123', x: 1, y: 1, scale: 1.126 },
    crouch: [0.8, 4.5],
    turns: [-16.2, 14.7, -20.7, 17.7, 0],
    stretches: [0.84, 0.88, 0.92, 0.96, 1],
    heights: [-6, -16.4, -26.9, -37.3, -47.7],
  },
  _45445g: {
    lying: 'rtrv4',
    shaking: 'dfdfsdf',
    picture: 'rtrv4copy',
    glow: { show: 'Symbol126', x: 1.9, y: 1.3 },
    crouch: [0.82, 3.1],
    turns: [12.7, -9.7, 12.7, -8.2, 0],
    stretches: [0.86, 0.89, 0.93, 0.97, 1],
    heights: [-7, -17.2, -27.4, -37.6, -47.7],
  },
  ereregg: {
    lying: 'yuy6',
    shaking: 'zgfgdfg',
    picture: 'yuy6copy',
    glow: { show: 'Symbol125', x: 0.2, y: 1.1, scale: 1.061 },
    crouch: [0.86, 2.4],
    turns: [18.2, -11.7, 12, -7, 0],
    stretches: [0.89, 0.91, 0.94, 0.97, 1],
    heights: [-5.1, -12.7, -20.2, -27.7, -35.3],
  },
};

for (const [name, leaf] of Object.entries(kinds)) {
  clip(leaf.lying, { layers: [{ show: leaf.picture }, { name: 'Lglow', ...leaf.glow }] });

  const [flat, low] = leaf.crouch;
  const crouches: Key = { scaleY: flat, y: low };
  const hops = leaf.turns.map((turn, step): [number, Key] => [
    6 + 2 * step,
    { turn, scaleY: leaf.stretches[step], y: leaf.heights[step] },
  ]);
  clip(leaf.shaking, {
    layers: [
      // A finger also catches it in mid-air.
      place(0, -20, 70, 92),
      { show: leaf.lying, keys: { 4: crouches, ...Object.fromEntries(hops), 17: crouches, 20: { scaleY: 1, y: 0 } } },
    ],
    scripts: {
      4: sounds('Shaking_Frondisel', 'shakingSND'),
      29: ends((game) => game.endShakeEffect()),
    },
  });

  clip(name, {
    layers: [
      { name: 'l1', show: leaf.lying, to: 0 },
      { ...place(0, 0, 70, 56), to: 0 },
      { name: 'l2', show: leaf.shaking, from: 1 },
    ],
    whole: true,
    scripts: {
      // None of them glows before the first one has shaken.
      0: (me, game) => {
        me.stop();
        if (game.nextAction !== 'h_leaves') me.part('l1').part('Lglow').visible = false;
      },
      1: (_me, game) => {
        for (const leaf of leafNames) {
          const glow = game.currentStep?.find(leaf)?.find('l1')?.find('Lglow');
          if (glow) glow.visible = true;
        }
      },
    },
  });
}

// The dustbin. Its lid opens for a leaf, and it swallows.

const [closed, open, swallows] = [0, 1, 2];
const lid: Layer = { show: '_474', x: -35, y: -137, scale: 0.3 };
const [opens, opened, falls, shut] = [1, 6, 7, 12];

clip('dustbinLid', {
  labels: { opens, falls },
  layers: [
    {
      ...lid,
      keys: { [opened]: { x: -118.2, y: -113.4, skewX: -112.2, skewY: 67.8, jump: true }, [falls]: { on: false } },
    },
    // It swings about its left edge, and bounces when it has fallen shut.
    {
      show: '_474',
      scale: 0.3,
      pivotX: 130,
      pivotY: 124,
      from: opens,
      to: shut,
      keys: {
        [opens]: { x: 0, y: -108, turn: -12 },
        3: { x: -34, y: -126, turn: -62 },
        [opened - 1]: { x: -67, y: -97, turn: -120 },
        [opened]: { on: false },
        [falls]: { on: true, x: -60, y: -104, turn: -96 },
        9: { x: -22, y: -118, turn: -40 },
        10: { x: 4, y: -97, turn: 0 },
        11: { y: -104, turn: 5 },
        [shut]: { y: -99.6, turn: 0 },
      },
    },
  ],
  scripts: { 0: stopHere, [opened]: stopHere, [shut]: (me) => me.stopAt(0) },
});

const belly: Layer = { show: '_473', x: -121, y: -88, scale: 0.665 };
/** Its foot stands still while it gulps. */
const foot = { x: 0, y: 137, pivotX: 182, pivotY: 339 };
clip('dustbinGulps', {
  layers: [
    {
      show: '_473',
      ...foot,
      scale: 0.665,
      keys: {
        9: { scale: 0.665 },
        11: { scaleX: 0.71, scaleY: 0.615 },
        13: { scaleX: 0.64, scaleY: 0.69 },
        15: { scale: 0.665 },
      },
    },
  ],
  scripts: { 15: stopHere },
});

clip('dustbin', {
  layers: [
    { name: 'lid', show: 'dustbinLid' },
    { name: 'leaf01', show: 'ytyhhj', x: 2, y: -88, from: swallows },
    { ...belly, to: open },
    { show: 'dustbinGulps', from: swallows },
  ],
  whole: true,
  scripts: {
    [closed]: (me) => {
      me.stop();
      if (me.part('lid').frame > 0) me.part('lid').playFrom('falls');
    },
    [open]: (me) => me.part('lid').playFrom('opens'),
    [swallows]: (me) => {
      if (me.part('lid').frame === 0) me.part('lid').playFrom('opens');
    },
  },
});

clip('ytyhhj', {
  layers: [
    {
      name: 'leaf02',
      show: 'fttrtrt',
      mask: 'M-70-130H70V2Q40 16 0 16Q-40 16-70 2z',
      x: 2.4,
      y: -65.9,
      scale: 1.102,
      keys: { 14: { x: 0.3, y: 53.9, scale: 1 } },
    },
  ],
  scripts: {
    0: (_me, game) => game.stopSound(game.dropSND),
    4: sounds('DropInDustbin_Frondisel', 'dropSND'),
    14: ends((game) => game.leafInDustbin()),
  },
});

const leafPages = (pages: readonly [one: Layer, two: Layer | Layer[], four: Layer]) => [
  pages[0],
  pages[1],
  pages[1],
  pages[2],
  pages[2],
];

clip(
  'fttrtrt',
  album(
    5,
    leafPages([
      { show: 'tytytcwcopy', x: -0.3, y: 2.8 },
      { show: 'rtrv4copy', turn: 19.5 },
      { show: 'yuy6copy', x: 0.6, y: 2.4 },
    ]),
    { labels: Object.fromEntries(leafNames.map((leaf, frame) => [leaf, frame])), scripts: { 0: stopHere } },
  ),
);

/** What hangs on the finger. */
const half: Layer = { show: 'Bitmap259', scale: 0.67 };
const carried: readonly (readonly [label: string, page: Layer | Layer[]])[] = [
  ['blank', { ...half, x: 19.1, y: -13.3, skewY: 180 }],
  ['showel', { show: 'fdsfsd', x: -47, y: -68, scale: 0.422 }],
  ...leafPages([
    { show: 'tytytcwcopy', x: 1.7, y: -11.2, scale: 1.05 },
    [
      { ...half, x: 29.8, y: -22, skewY: 180 },
      { ...half, x: -26, y: -15 },
    ],
    { show: 'yuy6copy', x: 0.8, y: -8.7, scale: 1.155 },
  ]).map((page, index) => [leafNames[index]!, page] as const),
  ['musklinCloth', { show: 'rrtrtrbb', x: -0.4, y: 8.5, scale: 1.238 }],
  [
    'flowerCrown',
    {
      show: 'Symbol11',
      x: 1.6,
      y: 3.9,
      scaleX: 1.664,
      scaleY: 2.245,
      skewX: -37.7,
      skewY: -35.8,
      pivotX: 21.9,
      pivotY: 9,
    },
  ],
];
clip(
  'tytyytyjjjcopy3',
  album(
    carried.length,
    carried.map(([, page]) => page),
    { labels: Object.fromEntries(carried.map(([label], frame) => [label, frame])), scripts: { 0: stopHere } },
  ),
);
