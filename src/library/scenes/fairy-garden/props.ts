// The ice fairy's poster and the house that Zaveda conjures up. Each stands on its frame until the story sends it to another.

import { times } from '../../../kit/list.ts';
import { oval } from '../../../kit/path.ts';
import type { Key, Layer } from '../../../kit/plan.ts';
import { alike, only } from '../../album.ts';
import { sunRays } from '../../art/gardens.ts';
import { shadows } from '../../art/shadows.ts';
import { burstOfLight } from '../../art/sky.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip, loops, once } from '../../symbols.ts';
import { light } from '../light.ts';
import { thing } from '../places.ts';

const shine = (keys: Layer['keys']): Layer => ({ show: burstOfLight, from: 1, scale: 0.5, opacity: 0, keys });
/** The crown on the frozen fairy's head shines each time that it chimes. */
clip('crownShines', {
  layers: [shine({ 10: { scale: 0.9, opacity: 1, ease: 0.6 }, 18: { scale: 0.82 }, 33: { scale: 0.5, opacity: 0 } })],
  scripts: { 0: stopHere, 33: (me) => me.stopAt(0) },
});
/** So does the poster, for as long as it is wished for. */
clip('posterShines', {
  layers: [shine({ 14: { scale: 0.95, opacity: 1, ease: 0.4 }, 28: { scale: 0.85 }, 50: { scale: 0.55, opacity: 0 } })],
  scripts: { 0: stopHere, 60: (me) => me.playFrom(1) },
});

// The poster. It hangs small on the tree, comes close when it is touched, and the ice fairy speaks.

export const poster = 'uuiuiui';
export const posterComesClose = 'yuyuyuyu';
const small: Key = { x: -245.5, y: 119.2, scaleX: 0.178, scaleY: 0.169, skewX: -6.3, skewY: -4.7 };
const [close, leaves, away] = [14, 15, 29];
const large: Key = { x: 57.7, y: 76.5, scale: 1, skewX: 0, skewY: 0 };
/** It takes its way above everybody's head, and grows only where nobody can be seen any more. */
const overTheTree: Key = { x: -222, y: -42, scale: 0.28, skewX: -3, skewY: -3 };
const overAll: Key = { x: 46, y: -72, scale: 0.38, skewX: 0, skewY: 0 };

thing('erere', {
  pages: [
    { show: poster, ...small, x: -365.2 },
    { name: 'p1', show: posterComesClose, x: -119.7 },
  ],
});

/** Small as it is, nobody would see who is meant: while Zaveda names the ice fairy, her poster comes forward on the tree. */
const onTheTree: Key = { x: 0, y: 0, scaleX: 0.187, scaleY: 0.177, skewX: -6.3, skewY: -4.7 };
const forward: Key = { x: -27, y: -17, scale: 0.36, skewX: -3, skewY: -3 };
clip('posterComesForward', {
  layers: [
    { show: 'ice glitters', x: -4, y: -42, scale: 0.4, from: 10, to: 50 },
    {
      show: poster,
      ...onTheTree,
      from: 1,
      keys: { 8: { ...forward, scale: 0.38, ease: 0.6 }, 11: forward, 50: forward, 58: { ...onTheTree, ease: -0.3 } },
    },
  ],
  scripts: { 0: stopHere, 58: (me) => me.stopAt(0) },
});

/** While the ice fairy speaks out of her poster, the crowns and the ice about her glitter, but never her dress: there a white glint
 * looks like a hole. */
clip('posterGlitters', {
  frames: 54,
  layers: [
    { show: 'ice glitters', x: -2, y: -128, scale: 0.9, from: 1 },
    { show: 'ice glitters', x: 62, y: -76, scale: 0.6, from: 14 },
    { show: 'ice glitters', x: -86, y: -92, scale: 0.5, from: 24 },
    { show: 'ice glitters', x: 114, y: -134, scale: 0.6, from: 34 },
  ],
});

clip(posterComesClose, {
  labels: { go_back: leaves, b1: leaves + 1 },
  layers: [
    { show: 'posterGlitters', x: 57.7, y: 76.5, closed: true, ...only(close) },
    {
      show: poster,
      ...small,
      keys: {
        4: overTheTree,
        9: overAll,
        [close]: { ...large, ease: 0.4 },
        [leaves]: {},
        [leaves + 5]: { ...overAll, ease: -0.4 },
        [leaves + 10]: overTheTree,
        [away]: small,
      },
    },
    // Around it, evening falls over all of the stage.
    {
      ...light('poster'),
      x: -330.6,
      y: -160.5,
      scale: 7.62,
      opacity: 0,
      from: 1,
      to: away - 1,
      keys: { 10: { opacity: 1 }, [leaves + 4]: {}, [away - 1]: { opacity: 0 } },
    },
  ],
  scripts: {
    [close]: ends((game) => {
      game.maiChallengeSND = game.playSound('MiasChallenge_Frondisel');
      game.isCan1 = true;
    }),
    [away]: ends((game) => game.posterZoomOut()),
  },
});

// The royal house. It grows out of the ground, glows, and opens its door.

/** Its wings turn on their hinges, into the room in which they stand open, and back. */
const turning = times(6, (step) => `doorway-${step + 1}`);
const [isOpen, shuts, isShut] = [7, 8, 15];
clip('doorOfHouse', {
  pages: alike({ x: -47.3, y: -32.2, scale: 0.667 }, [
    null,
    ...turning,
    '_269',
    '_269',
    ...[...turning].reverse(),
    null,
  ]),
  scripts: { [isOpen]: stopHere, [isShut]: stopHere },
});

/** Stones lead from where Tivvy stands to the door, each smaller than the last: the house stands further back, and so is small. */
const stones = [
  [86, 534, 47],
  [152, 520, 40],
  [204, 506, 33],
  [232, 492, 26],
] as const;
const laid = 18;
clip('steppingStones', {
  frames: laid + 1,
  layers: stones.map(([x, y, wide], index): Layer => {
    const begins = 12 - 4 * index;
    const stone = [
      { path: oval(0, wide * 0.09, wide, wide * 0.27), fill: '#8a74a8' },
      { path: oval(0, 0, wide, wide * 0.25), fill: '#dccdea' },
      { path: oval(-wide * 0.1, -wide * 0.04, wide * 0.72, wide * 0.14), fill: '#f4ecfa' },
    ];
    return {
      draw: stone,
      x,
      y,
      from: begins,
      scale: 0.1,
      keys: { [begins + 4]: { scale: 1.15 }, [begins + 6]: { scale: 1 } },
    };
  }),
  scripts: { [laid]: stopHere },
});
const path: Layer = { show: 'steppingStones', start: laid };

const house: Layer = { show: 'mc_royal_house', x: 241.3, y: 304.2 };
const shadow: Layer = { show: shadows.wide, x: 241, y: 468, scaleX: 2.4, scaleY: 1.3 };
const settling: Layer[] = [
  { ...house, show: 'houseSettles' },
  shadow,
  { show: 'steppingStones' },
  { show: 'uyuyuy', x: 241.3, y: 267 },
];
const open: Layer[] = [
  { ...house, show: 'doorOfHouse' },
  house,
  shadow,
  path,
  { show: 'light sets', x: 241.3, y: 267 },
];
const shut: Layer[] = [{ ...house, show: 'doorOfHouse', start: shuts }, house, shadow, path];
const appearing: Layer = { ...house, show: 'mc_royal_house_appearing' };
thing('ccsdsdcopy', { pages: [shut, settling, open, appearing], labels: { appearHouse: 3 } });

/** As wide and as high as it is, it stands on the same ground. */
const grounded: Layer = { show: 'mc_royal_house', y: 155.6, pivotY: 155.6 };
clip('mc_royal_house_appearing', {
  layers: [
    {
      ...grounded,
      scale: 0.2,
      keys: {
        4: { scaleX: 0.46, scaleY: 0.28 },
        9: { scaleX: 0.74, scaleY: 0.94, ease: 0.5 },
        14: { scaleX: 0.9, scaleY: 1.13, ease: 0.5 },
      },
    },
  ],
  scripts: { 14: ends((game) => game.royalHouseAppeared()) },
});
/** It shot up higher than it is, and sways until it has found its height. */
once('houseSettles', {
  ...grounded,
  scaleX: 0.9,
  scaleY: 1.13,
  keys: { 4: { scaleX: 1.08, scaleY: 0.91 }, 8: { scaleX: 0.97, scaleY: 1.05 }, 13: { scale: 1 } },
});

once('light rises', { show: sunRays, scale: 0.5, opacity: 0, keys: { 16: { scale: 1, opacity: 1, ease: 1 } } });
once('light sets', { show: sunRays, x: 2.6, y: -55.9, scale: 0.72, turn: 6, keys: { 14: { scale: 0.6, opacity: 0 } } });
loops('uyuyuy', {
  show: 'light rises',
  x: 2.6,
  y: -55.9,
  scale: 0.68,
  keys: { 6: { scale: 0.77, turn: 12.5 }, 12: { scale: 0.68, turn: 0 } },
});
