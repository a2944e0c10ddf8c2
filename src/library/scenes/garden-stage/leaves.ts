// The leaves that lie on the garden stage, the dustbin that swallows them, and what the player carries there.

import type { Key, Layer } from '../../../kit/plan.ts';
import { flowerCrown } from '../../art/gardens.ts';
import { shadows } from '../../art/shadows.ts';
import { ends, sounds, stopHere, stops } from '../../scripts.ts';
import { clip, once } from '../../symbols.ts';
import { place } from '../places.ts';
import { muslinCloth } from './rescue.ts';

const leafNames = ['leaf1', 'leaf2', 'leaf3', 'leaf4', 'leaf5'] as const;

interface Leaf {
  picture: string;
  /** Seen from above and from the side, as all that lies flat on the grass. */
  flat: Key;
  glow: Layer;
  lying: string;
  shaking: string;
  /** It crouches so low and so flat, and hops so high. */
  crouch: Key & { y: number; scaleY: number };
  height: number;
  /** How it wiggles meanwhile. */
  turns: readonly number[];
}

const leaves: Readonly<Record<string, Leaf>> = {
  sdsdw: {
    picture: 'tytytcwcopy',
    flat: { scaleX: 0.98, scaleY: 0.72, skewX: 38, skewY: 16 },
    glow: { show: 'Symbol123', scale: 1.126 },
    lying: 'tytytcw',
    shaking: 'shakeniggg',
    crouch: { y: 4.5, scaleY: 0.8 },
    height: 47.7,
    turns: [-16.2, 14.7, -20.7, 17.7, 0],
  },
  _45445g: {
    picture: 'rtrv4copy',
    flat: { scaleX: 0.95, scaleY: 0.62, skewX: 32, skewY: 10 },
    glow: { show: 'Symbol126' },
    lying: 'rtrv4',
    shaking: 'dfdfsdf',
    crouch: { y: 3.1, scaleY: 0.82 },
    height: 47.7,
    turns: [12.7, -9.7, 12.7, -8.2, 0],
  },
  ereregg: {
    picture: 'yuy6copy',
    flat: { scaleX: 1.08, scaleY: 0.72, skewX: 24, skewY: 9 },
    glow: { show: 'Symbol125', scale: 1.061 },
    lying: 'yuy6',
    shaking: 'zgfgdfg',
    crouch: { y: 2.4, scaleY: 0.86 },
    height: 35.3,
    turns: [18.2, -11.7, 12, -7, 0],
  },
};

for (const [name, { picture, flat, glow, lying, shaking, crouch, height, turns }] of Object.entries(leaves)) {
  clip(lying, {
    layers: [
      { show: picture, ...flat },
      { name: 'Lglow', ...glow },
    ],
  });

  const hops = turns.map((turn, step): [number, Key] => {
    const part = (step + 1) / turns.length;
    const y = crouch.y - (crouch.y + height) * part;
    return [6 + 2 * step, { turn, y, scaleY: crouch.scaleY + (1 - crouch.scaleY) * part }];
  });
  clip(shaking, {
    layers: [
      // A finger also catches it in mid-air.
      place(0, -20, 70, 92),
      { show: lying, keys: { 4: crouch, ...Object.fromEntries(hops), 17: crouch, 20: { y: 0, scaleY: 1 } } },
    ],
    scripts: {
      // The glow on all of them is heard, too.
      0: sounds('HighLight_Frondisel', 'highLightSND'),
      4: sounds('Shaking_Frondisel', 'shakingSND'),
      29: ends((game) => game.endShakeEffect()),
    },
  });

  const shadow = { show: shadows.plain, centred: true, x: -1, y: 6, scaleX: 0.26, scaleY: 0.26 };
  const still = [{ name: 'l1', show: lying }, place(0, 0, 70, 56), shadow];
  clip(name, {
    pages: [still, [{ name: 'l2', show: shaking }, shadow]],
    whole: true,
    scripts: {
      0: stopHere,
      // As soon as one has shaken, all of them glow.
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

const [opens, opened, falls, shut] = [1, 6, 7, 12];
clip('dustbinLid', {
  labels: { opens, falls },
  layers: [
    // It swings about its left edge, and bounces when it has fallen shut.
    {
      show: '_474',
      scale: 0.3,
      pivotX: 130,
      pivotY: 124,
      x: 4,
      y: -99.6,
      keys: {
        [opens]: { x: 0, y: -108, turn: -12 },
        3: { x: -34, y: -126, turn: -62 },
        [opened]: { x: -67, y: -97, turn: -112 },
        [falls]: { x: -60, y: -104, turn: -96 },
        9: { x: -22, y: -118, turn: -40 },
        10: { x: 4, y: -97, turn: 0 },
        11: { y: -104, turn: 5 },
        [shut]: { y: -99.6, turn: 0 },
      },
    },
  ],
  scripts: { 0: stopHere, [opened]: stopHere, [shut]: (me) => me.stopAt(0) },
});

/** Its foot stands still while it gulps. */
const belly: Layer = { show: '_473', x: 0, y: 137, pivotX: 182, pivotY: 339, scale: 0.665 };
once('dustbinGulps', {
  ...belly,
  keys: { 9: {}, 11: { scaleX: 0.71, scaleY: 0.615 }, 13: { scaleX: 0.64, scaleY: 0.69 }, 15: { scale: 0.665 } },
});

const [closed, open, swallows] = [0, 1, 2];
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

/** It falls behind the front of the rim, and is in before the bin gulps. */
clip('ytyhhj', {
  layers: [
    {
      name: 'leaf02',
      show: 'fttrtrt',
      mask: 'M-70-130H70V28H34Q32 36 0 36Q-32 36-34 28H-70z',
      x: 2.4,
      y: -65.9,
      scale: 1.102,
      keys: { 8: { y: 82, ease: -0.3 }, 14: { x: 0.3, y: 53.9, scale: 1 } },
    },
  ],
  scripts: {
    0: stops('dropSND'),
    4: sounds('DropInDustbin_Frondisel', 'dropSND'),
    14: ends((game) => game.leafInDustbin()),
  },
});

const round: Layer = { show: 'tytytcwcopy' };
const long: Layer = { show: 'rtrv4copy', turn: 19.5 };
const small: Layer = { show: 'yuy6copy' };
clip('fttrtrt', { pages: { leaf1: round, leaf2: long, leaf3: long, leaf4: small, leaf5: small } });

/** What hangs on the finger. */
clip('tytyytyjjjcopy3', {
  pages: {
    blank: null,
    showel: { show: 'fdsfsd', x: -47, y: -68, scale: 0.422 },
    leaf1: { ...round, y: -11, scale: 1.05 },
    leaf2: { ...long, y: -5 },
    leaf3: { ...long, y: -5 },
    leaf4: { ...small, y: -9, scale: 1.155 },
    leaf5: { ...small, y: -9, scale: 1.155 },
    musklinCloth: { show: muslinCloth, x: 46, y: -34, scale: 1.05, turn: 28 },
    flowerCrown: { show: flowerCrown, x: -36, y: 2, scaleX: 1.664, scaleY: 2.245, turn: -37 },
  },
});
