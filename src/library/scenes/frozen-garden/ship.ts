// The ship that brings Tivvy: a flower bud that flies in like a bumblebee, lands on two leaves, and opens.

import type { Key, Layer } from '../../../kit/plan.ts';
import { inStep, still } from '../../characters/figure.ts';
import { ends, sounds, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { thing } from '../places.ts';

// Its light

clip('cv', {
  pages: [
    { show: 'Bitmap206', x: -11.6, y: -11.9 },
    { show: 'Bitmap205', x: -44.6, y: 18.6 },
    { show: 'Bitmap207', x: -126, y: -12.9 },
    { show: 'Bitmap208', x: -202, y: -87.9 },
  ],
});

/** It turns about itself, grows and fades, again and again. */
clip('sacxcs21', {
  frames: 18,
  layers: [
    {
      show: 'zdfsdfsdf',
      x: 71.4,
      y: 121.7,
      scale: 0.9,
      keys: { 7: { scale: 1.34, turn: 710.6 }, 12: { scale: 1.48, turn: 0, opacity: 0 } },
    },
  ],
  scripts: { 12: (me) => me.playFrom(0) },
});

clip('windo02', {
  layers: [
    { show: 'Bitmap213', x: 0.1, y: -1.6, scale: 0.5 },
    { show: '_697', x: -0.3, y: -0.3, scale: 0.3 },
  ],
});

const twinkle = (x: number, y: number, scale: number): Layer => ({
  show: 'sacxcs21',
  x,
  y,
  scale,
  pivotX: 71.4,
  pivotY: 121.7,
});
const pane: Layer = { show: 'windo02', pivotX: 18.1, pivotY: 12.9 };
const mast = (grown: number): Layer => ({ show: 'cv', ...still(grown), x: 87, y: -119.6 });
const leaf: Layer = { show: 'Bitmap215', x: 87, y: 70, scale: 0.5 };

const closed: Layer[] = [
  leaf,
  { show: 'Bitmap214', x: 27, y: 50 },
  { ...pane, x: 159.4, y: 78.5 },
  { ...pane, x: 54.1, y: 78.3, skewY: 180 },
  { show: 'Bitmap209', x: 0, y: 1, scale: 0.5 },
  { ...twinkle(106.3, -31.5, 0.352), ...still(1) },
  mast(0),
];
const opening: Layer[] = [
  leaf,
  { ...pane, x: 170.6, y: 76.9, turn: 17 },
  { ...pane, x: 39.2, y: 78.5, skewX: -19.7, skewY: 160.3 },
  { show: 'Bitmap210', x: 0, y: -2, scale: 0.5 },
  twinkle(83.8, 73.5, 0.473),
  twinkle(129, 41.9, 0.473),
  twinkle(101.9, -27.1, 0.798),
  mast(1),
  { show: 'Bitmap203', x: 45, y: 6, scale: 0.5 },
];
const open: Layer[] = [
  twinkle(104.5, -17.1, 0.798),
  twinkle(149.7, 35.3, 0.798),
  { show: 'Bitmap211', x: -47, y: 48, scale: 0.5 },
  mast(2),
];
/** A calm light, which sinks as soon as Tivvy has left the blossom. */
clip('light of the blossom', {
  layers: [{ ...mast(3), keys: { 58: {}, 82: { opacity: 0 } } }],
  scripts: { 82: stopHere },
});
const wide: Layer[] = [{ show: 'Bitmap212', x: -58, y: 81, scale: 0.5 }, { show: 'light of the blossom' }];
clip('fgf', { pages: [closed, opening, open, wide] });
/** All its light was for Tivvy. */
const lights = ['sacxcs21', 'cv', 'light of the blossom'];
const unlit = (ship: readonly Layer[]) => ship.filter(({ show }) => !lights.includes(show!));
/** It puts out its leaves, opens, goes aside, closes again, and is off into the sky. */
const [goes, isClosed] = [33, 52];
clip('the blossom closes', {
  frames: isClosed - goes,
  pages: { 0: unlit(wide), [44 - goes]: unlit(open), [48 - goes]: unlit(opening) },
});

const inMiddle = { x: 106.2, y: 90.5, pivotX: 106.2, pivotY: 90.5 };
clip('sheep2', {
  layers: [
    { show: 'the blossom closes', ...inStep(), ...inMiddle, from: goes, to: isClosed - 1 },
    {
      show: 'fgf',
      ...still(),
      ...inMiddle,
      keys: {
        14: { start: 1 },
        16: { start: 2 },
        18: { start: 3 },
        [goes]: { on: false },
        [isClosed]: { on: true, start: 0 },
        57: {},
        66: { x: -330, y: -230, scale: 0.27, ease: -0.5 },
        67: { opacity: 0 },
      },
    },
    {
      show: 'leg',
      x: 103.2,
      y: 141.4,
      scale: 0.676,
      pivotX: 116.7,
      pivotY: 31.9,
      to: 57,
      keys: { 1: {}, 13: { y: 185.8, scale: 1 }, 51: {}, 57: { y: 149.8, scale: 0.39 } },
    },
  ],
});

// As soon as Tivvy is lifted out, it flies off to the left, where nobody stands before it.

/** On that frame of `sheep2` it is a bud again, with its legs drawn in; here it takes so long. */
const [bud, drawnIn] = [57, 24];
const away = (x: number, y: number, scale: number, turn: number): Key => ({
  x: inMiddle.x + x,
  y: inMiddle.y + y,
  scale,
  turn,
});
/** How far it has closed by then. Each key has to say it: a clip in step counts from the last one. */
const closing = (frame: number, place: Key): Record<number, Key> => ({
  [frame]: { ...place, start: bud - (drawnIn + 1 - frame) },
});
const aside = away(-230, 0, 1, 0);
clip('the blossom flies off', {
  layers: [
    // Wide open it is low: it waddles out from under their feet, and only then it closes.
    {
      show: 'sheep2',
      ...inStep(bud - drawnIn),
      ...inMiddle,
      from: 1,
      to: drawnIn,
      keys: {
        ...closing(3, away(-20, 6, 1, 5)),
        ...closing(6, away(-90, 8, 1, -5)),
        ...closing(9, away(-165, 8, 1, 5)),
        ...closing(12, aside),
        ...closing(drawnIn, aside),
      },
    },
    {
      show: 'sheep2',
      ...still(bud),
      ...inMiddle,
      ...aside,
      from: drawnIn + 1,
      to: 55,
      keys: {
        29: { ...away(-226, 12, 1, 4), ease: 0.5 },
        39: away(-310, -80, 0.86, -12),
        47: away(-410, -140, 0.68, 6),
        55: away(-620, -470, 0.4, -10),
      },
    },
  ],
  scripts: { 0: stopHere, 56: stopHere },
});

clip('front of the blossom', { layers: [{ show: 'petals before Tivvy' }] });

const at = (x: number, y: number, scale: number): Key => ({ x, y, scale });
const landed = { x: 23, y: 291.6, scale: 1.65 };
thing('sheep3', {
  labels: { stopShip1: 86, playShip1: 87, s1: 88, stopShip2: 119, playShip2: 120, s2: 121 },
  layers: [
    { name: 'petals', show: 'front of the blossom', x: -72.7, y: 425.25, scale: 0.825, from: 104, to: 119 },
    {
      name: 'baby',
      show: 'Mc_Babystanding_coming_out_of_ship_STEP07',
      x: 201.8,
      y: 425,
      scale: 0.42,
      opacity: 0,
      from: 103,
      to: 119,
      // She peeps over the petals, jumps up a little too high, and is there.
      keys: {
        104: { opacity: 1, jump: true },
        107: { y: 414 },
        113: { y: 270, scale: 0.69, ease: 0.4 },
        117: { y: 286.3, scale: 0.66 },
      },
    },
    // Until somebody taps it, the star on its mast twinkles.
    { ...twinkle(198.4, 239.6, 0.58), from: 86, to: 99 },
    // It swings to and fro across the stage, below the crowns at the top, comes nearer, and sinks.
    {
      show: 'sheep2',
      ...still(),
      pivotX: 106.1,
      pivotY: 90.5,
      from: 1,
      to: 85,
      keys: {
        1: at(250, -165.8, 0.453),
        3: { ...at(134.3, -93.9, 0.53), ease: 0.9 },
        6: at(124.5, 1.1, 0.6),
        9: at(224.6, 44.6, 0.66),
        12: at(332, 70.8, 0.72),
        16: at(475, 108.6, 0.81),
        20: at(596.6, 172, 0.89),
        23: at(483.6, 205, 0.96),
        32: at(159.3, 282, 1.15),
        38: at(-54.5, 312, 1.27),
        41: at(-161.9, 328, 1.34),
        44: at(-239.3, 342, 1.4),
        47: at(-127.1, 346, 1.46),
        56: at(207.3, 330, 1.65),
        58: at(206.3, 334, 1.65),
        83: at(194.9, 454.5, 1.65),
        85: { x: 197.9, y: 450.4, scaleX: 1.79, scaleY: 1.56 },
      },
    },
    { name: 'blossom', show: 'sheep2', ...inStep(), ...landed, from: 86, to: 119 },
    { name: 'leaving', show: 'the blossom flies off', ...landed, from: 119 },
    // Its shadow comes when it begins to sink.
    {
      show: 'f',
      x: 192.8,
      y: 585.9,
      scale: 0.537,
      opacity: 0,
      pivotX: 170.5,
      pivotY: 24.2,
      from: 56,
      to: 119,
      keys: {
        83: { scaleX: 1.25, scaleY: 1.59, opacity: 1 },
        99: {},
        119: { y: 560.6, scaleX: 0.62, scaleY: 0.79, opacity: 0 },
      },
    },
  ],
  scripts: {
    3: sounds('TivvyFly_Frondisel'),
    stopShip1: ends((game) => game.currentStep?.find('hand1')?.stopAt('click_ship')),
    99: sounds('TivvyAppear_Frondisel'),
    // From now on Tivvy is who stands in the ship.
    103: (me, game) => {
      game.currentBaby = me.part('baby');
      game.currentBaby.stopAt('normal');
    },
    stopShip2: ends((game) => game.tivvyComing()),
    153: stopHere,
  },
});
