// Tivvy's television and what is on: the cartoon, always the same one, and the fairy channel, where Dazoz dances the
// steps that Tivvy knows. The remote control in her hands sends it to a programme.

import { oval } from '../../../kit/path.ts';
import type { Layer } from '../../../kit/plan.ts';
import { only } from '../../album.ts';
import { dazozEyes } from '../../characters/fairies/dazoz.ts';
import { fairyEyes } from '../../characters/fairies/eyes.ts';
import { type Build, type Moves, still } from '../../characters/figure.ts';
import { pose } from '../../characters/rig.ts';
import { clip, once } from '../../symbols.ts';
import { thing } from '../places.ts';
import { screen } from './outlines.ts';

/** An old set: its picture springs up from a line of light, and falls back into one. */
const glass = 'M-34-42H48V50H-34z';
once('screenLightsUp', { draw: [{ path: glass, fill: '#ffffff' }], opacity: 0.9, keys: { 5: { opacity: 0 } } });
once('screenGoesDark', {
  draw: [{ path: 'M-36-32H36V32H-36z', fill: '#f4fbff' }],
  x: 12,
  y: 11,
  scaleY: 0.5,
  skewY: -13,
  keys: { 3: { scaleX: 1, scaleY: 0.03 }, 6: { scaleX: 0.04, opacity: 1 }, 8: { opacity: 0 } },
});

thing('tv1', {
  layers: [
    { show: 'screenLightsUp', ...only(1) },
    { show: 'screenLightsUp', ...only(2) },
    { show: 'screenGoesDark', ...only(3) },
    { show: 'tv_01', x: 16.8, y: 12.7, scaleX: 0.218, scaleY: 0.233, skewY: -171.8, ...only(1) },
    { show: 'dfdfdfde', x: 12, y: 9.9, ...only(2) },
  ]
    .map((layer): Layer => ({ ...layer, mask: screen }))
    .concat({ show: 'tv1111111', x: -69.3, y: -51.5, scale: 0.425 }),
  bounds: [-69.3, -51.5, 123.6, 101.9],
});

/** Leans the cartoon into the slant of the screen. */
clip('tv_01', {
  layers: [{ show: 'tvcartoon', x: 46.1, y: 3.2, scaleX: 2.062, scaleY: 2.227, skewX: 2.4, skewY: 28.5 }],
});

// Dazoz, tapping

fairyEyes('laylaeye', dazozEyes, { frames: 43, gaze: [-3.8, 0] });

const dazoz: Build = {
  eyes: { show: 'laylaeye', x: -2, y: -40, scale: 1.064, turn: 5.5, rides: 'face' },
  face: { show: 'jface', x: 10.4, y: -41.2, rides: 'body', joint: [0, 4] },
  body: { show: 'jbody_1', y: 45.6 },
  arm: { show: 'jhand2', x: -28.2, y: 38.9, rides: 'body', joint: [-17, 16] },
  hand: { show: 'jhand_1', x: -40, y: 72.3, skewY: 180, rides: 'arm' },
  farArm: { show: 'jhandcopy2', x: 33.4, y: 42.2, rides: 'body', joint: [21, 16] },
  lowerLeg: { show: 'leghhd11', ...still(), x: -8.2, y: 110.1, rides: 'upperLeg' },
  tappingLowerLeg: { show: 'leghhd1', ...still(), x: 14.2, y: 107.4, rides: 'tappingUpperLeg' },
  upperLeg: { show: 'leghhd1s', ...still(), x: -8.3, y: 76, joint: [-8, 65] },
  tappingUpperLeg: { show: 'leghhd1sw', ...still(), x: 14.1, y: 75, joint: [14, 64] },
  foot: { show: 'leghhd1asd', ...still(), x: -11, y: 133, rides: 'lowerLeg' },
  tappingFoot: { show: 'leghhdsa', ...still(), x: 14, y: 134, rides: 'tappingLowerLeg' },
  farHand: { show: 'jhand_1', x: 56, y: 78.3, rides: 'farArm' },
};

const crouches: Moves[number] = {
  body: { y: 12 },
  arm: { turn: 10 },
  farArm: { turn: -10 },
  upperLeg: { turn: 14 },
  tappingUpperLeg: { turn: -14 },
};
const leaps: Moves[number] = {
  body: { y: -34 },
  arm: { turn: 66 },
  farArm: { turn: -66 },
  upperLeg: { y: -34, turn: 62 },
  tappingUpperLeg: { y: -34, turn: -62 },
};
const onTiptoe: Moves[number] = { body: { y: -12 }, upperLeg: { y: -12 }, foot: { y: -4, scaleY: 1.5 } };
/** Her other leg is out as high as her arm. */
const balances: Moves[number] = {
  ...onTiptoe,
  body: { x: -4, y: -12, turn: 8 },
  arm: { turn: 112 },
  farArm: { turn: -84 },
  tappingUpperLeg: { y: -12, turn: -86 },
};
const spins: Moves[number] = {
  ...onTiptoe,
  arm: { turn: 128 },
  farArm: { turn: -128 },
  tappingUpperLeg: { x: -4, y: -12, turn: -34 },
  tappingLowerLeg: { turn: 44 },
};
/** She leaps there and back, stands on one leg, and spins: a child knows at a glance that this is ballet. */
clip('L_normaltappingcopy2', () => ({
  frames: 13,
  rounds: 6,
  layers: pose(
    dazoz,
    {},
    { 0: crouches, 9: leaps, 17: crouches, 21: crouches, 30: leaps, 37: crouches },
    { 37: {}, 46: balances, 59: balances, 62: spins, 71: spins, 77: {} },
  ),
}));

/** Drawn from the front only, she is never seen as thin as paper. */
const turnsRound: Layer['keys'] = {
  61: { scaleX: 1 },
  63: { scaleX: 0.5 },
  64: { scaleX: -0.5, jump: true },
  66: { scaleX: -1 },
  68: { scaleX: -0.5 },
  69: { scaleX: 0.5, jump: true },
  71: { scaleX: 1 },
};
/** To the far side and back, with her shadow. Then she stays for as long. */
const slides = (show: string, x: number, y: number, far: Layer, more: Layer = {}): Layer => ({
  ...more,
  show,
  x,
  y,
  keys: { 3: { x, y }, 16: far, 23: far, 36: { x, y }, ...more.keys },
});
clip('vvdgrrhhcopy', {
  frames: 40,
  rounds: 2,
  layers: [
    slides('L_normaltappingcopy2', -2.7, 6.6, { x: -102.5, y: -15.1 }, { name: 'dancer', keys: turnsRound }),
    slides('Symbol14', -7, 136.9, { x: -101.3, y: 109.7 }),
  ],
  // Her steps take a little less than her way.
  scripts: { 0: (me) => me.part('dancer').play(), 39: (me) => me.part('dancer').stop() },
});

/** A flower of four colours with a dark heart. */
clip('dfdfdfde', {
  layers: [
    {
      draw: [
        { path: oval(14, -27.5, 2.4), fill: '#ff5a7a' },
        { path: oval(17.5, -24, 2.4), fill: '#4aa8ec' },
        { path: oval(14, -20.5, 2.4), fill: '#5cc47e' },
        { path: oval(10.5, -24, 2.4), fill: '#ffd23e' },
        { path: oval(14, -24, 1.6), fill: '#45207d' },
      ],
    },
    { show: 'vvdgrrhhcopy', x: -0.4, y: 4.7, scale: 0.148, skewY: 180 },
    { show: 'Bitmap2_1', x: -32, y: -46.7, scaleX: 1.019, scaleY: 1.046, skewY: 11.1 },
  ],
  bounds: [-32, -46.7, 64, 97.3],
});
