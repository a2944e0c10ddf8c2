// The ship that brings Tivvy: a flower bud that flies in like a bumblebee, lands on two leaves, and opens.

import { box } from '../../../kit/path.ts';
import type { Key, Layer } from '../../../kit/plan.ts';
import { inStep, still } from '../../characters/figure.ts';
import { everyFrame } from '../../keys.ts';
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

// It opens petal by petal. Played backwards, it closes.

/** So long it takes. */
const opens = 10;
/** How far a petal leans, how long and how wide it is: first in the bud, then wide open. */
type Petal = readonly [turn: number, long: number, wide: number, turn: number, long: number, wide: number];
/** So large they are drawn. */
const drawn = { long: 240, wide: 88 };
/** All but one in the middle have a mirror image. */
const petals = (show: string, ...told: readonly Petal[]) =>
  told.flatMap((petal): Layer[] => {
    const leaning = (side: number, [turn, long, wide]: readonly number[]) => ({
      turn: side * turn!,
      scaleX: wide! / drawn.wide,
      scaleY: long! / drawn.long,
    });
    return (petal[3] ? [-1, 1] : [1]).map((side) => ({
      show,
      pivotX: 85,
      pivotY: 322,
      ...leaning(side, petal),
      keys: { [opens]: leaning(side, petal.slice(3)) },
    }));
  });
clip('petals that open', {
  layers: [
    { show: 'leaves under the petals', pivotX: 150, pivotY: 116, scale: 0.5, keys: { [opens]: { scale: 0.53 } } },
    ...petals(
      'pink petal that opens',
      [0, 124, 42, 0, 62, 38],
      [24, 130, 62, 24, 72, 38],
      [22, 130, 60, 46, 92, 38],
      [20, 126, 56, 65, 112, 38],
      [17, 124, 50, 81, 120, 38],
    ),
    ...petals(
      'rose petal that opens',
      [4, 120, 54, 12, 72, 36],
      [18, 118, 50, 35, 84, 36],
      [16, 118, 48, 55, 106, 36],
      [14, 116, 44, 72, 120, 36],
    ),
  ],
});
const shrinks = (frame: number): Pick<Layer, 'keys' | 'to'> => ({
  to: frame,
  keys: { [frame]: { scale: 0, ease: 0.5 } },
});
clip('the blossom opens', {
  layers: [
    { show: 'Bitmap215', centred: true, x: 106, y: 92, scale: 0.5, ...shrinks(6) },
    { show: 'Bitmap214', centred: true, x: 106, y: 72, ...shrinks(3) },
    { ...pane, x: 159.4, y: 78.5, ...shrinks(5) },
    { ...pane, x: 54.1, y: 78.3, ...shrinks(5) },
    { show: 'petals that open', ...inStep(), x: 106, y: 172, keys: { [opens]: { y: 162, scaleY: 0.8, start: opens } } },
    // Its mast grows out of it, and back into it.
    { show: 'cv', ...still(), x: 106.4, y: 54.4, pivotX: 19.4, pivotY: 174, ...shrinks(6) },
  ],
});

const closed: Layer[] = [
  { show: 'Bitmap215', x: 87, y: 70, scale: 0.5 },
  { show: 'Bitmap214', x: 27, y: 50 },
  { ...pane, x: 159.4, y: 78.5 },
  { ...pane, x: 54.1, y: 78.3, skewY: 180 },
  { show: 'Bitmap209', x: 0, y: 1, scale: 0.5 },
  { ...twinkle(106.3, -31.5, 0.352), ...still(1) },
  { show: 'cv', ...still(), x: 87, y: -119.6 },
];
const halfway = (frame: number): Layer => ({ show: 'the blossom opens', ...still(frame) });
clip('fgf', { pages: [closed, halfway(3), halfway(7), { show: 'Bitmap212', x: -58, y: 81, scale: 0.5 }] });

const inMiddle = { x: 106.2, y: 90.5, pivotX: 106.2, pivotY: 90.5 };
/** On these frames it begins to open, and to close again. */
const [parts, shuts] = [8, 41];
clip('sheep2', {
  layers: [
    {
      show: 'the blossom opens',
      ...still(),
      ...inMiddle,
      from: parts,
      to: shuts + opens,
      keys: {
        ...everyFrame(parts, parts + opens, (frame) => ({ start: frame - parts })),
        [parts + opens]: { on: false },
        ...everyFrame(shuts, shuts + opens, (frame) => ({ on: true, start: shuts + opens - frame })),
      },
    },
    {
      show: 'fgf',
      ...still(),
      ...inMiddle,
      keys: {
        [parts]: { on: false },
        [parts + opens]: { on: true, start: 3 },
        [shuts]: { on: false },
        [shuts + opens + 1]: { on: true, start: 0 },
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

/** Light wells out of it as it opens, stays round Tivvy until her friends lift her, and sinks. */
const shines = 94;
clip('light of the blossom', {
  layers: [
    {
      show: 'cv',
      ...still(3),
      pivotX: 19,
      pivotY: 129.6,
      scale: 0.1,
      opacity: 0,
      // Nothing shines under the leaves on which it rests.
      mask: box([-400, -400, 800, 560]),
      keys: {
        10: { scale: 1.14, opacity: 1, ease: 0.4 },
        15: { scale: 1.08 },
        42: { scale: 1.16, turn: 4 },
        69: { scale: 1.08, turn: 8 },
        81: { scale: 1, opacity: 0 },
      },
    },
  ],
  scripts: { 81: stopHere },
});

// As soon as Tivvy is lifted out, it flies off to the left, where nobody stands before it.

/** On that frame of `sheep2` it is a bud again, with its leaves drawn in; here it takes so long. */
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
const shadow: Layer = { show: 'f', pivotX: 170.5, pivotY: 24.2 };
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
    {
      ...shadow,
      x: 102.9,
      y: 178.4,
      scaleX: 0.758,
      scaleY: 0.964,
      from: 1,
      to: 39,
      keys: {
        3: { x: 82.9 },
        6: { x: 12.9 },
        9: { x: -62.1 },
        12: { x: -127.1 },
        29: {},
        39: { x: -180, scale: 0.4, opacity: 0 },
      },
    },
  ],
  scripts: { 0: stopHere, 56: stopHere },
});

const at = (x: number, y: number, scale: number): Key => ({ x, y, scale });
const landed = { x: 23, y: 291.6, scale: 1.65 };
thing('sheep3', {
  labels: { stopShip1: 86, playShip1: 87, s1: 88, stopShip2: 119, playShip2: 120, s2: 121 },
  layers: [
    { name: 'petals', show: 'petals before Tivvy', x: -72.7, y: 425.25, scale: 0.825, from: 104, to: 119 },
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
        104: { y: 462, scale: 0.33, opacity: 1, jump: true },
        108: { y: 412, scale: 0.42, ease: 0.6 },
        113: { y: 270, scale: 0.69, ease: 0.4 },
        117: { y: 286.3, scale: 0.66 },
      },
    },
    // Until somebody taps it, the star on its mast twinkles. Then it falls into the blossom, and lights it.
    {
      ...twinkle(198.4, 239.6, 0.58),
      from: 86,
      to: 103,
      keys: { [shines]: {}, 100: { y: 318, scale: 1.2, ease: -0.5 }, 103: { scale: 1.5, opacity: 0 } },
    },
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
    { show: 'light of the blossom', x: 198, y: 308, scale: 1.65, from: shines, to: 119 },
    // Its shadow comes when it begins to sink.
    {
      name: 'shadow',
      ...shadow,
      x: 192.8,
      y: 585.9,
      scale: 0.537,
      opacity: 0,
      from: 56,
      to: 119,
      keys: { 83: { scaleX: 1.25, scaleY: 1.59, opacity: 1 } },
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
