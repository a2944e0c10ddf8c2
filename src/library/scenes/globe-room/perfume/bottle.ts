// Tivvy's perfume bottle: as it stands in the room, where it hops until the child touches it, as it is filled on the work
// table, and as she sprays with it.

import { matrixOf, through } from '../../../../kit/matrix.ts';
import type { Key, Layer } from '../../../../kit/plan.ts';
import { album, showChosen } from '../../../album.ts';
import { mixingJar, perfumeBottle } from '../../../art/globe-outlines.ts';
import { glitter } from '../../../screens/sparkle.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { mixed, tinted } from './colours.ts';
import { hopping } from './potions.ts';

// The bottle, closed and filled

const glass: Layer = { show: '_334', x: -138, y: -124, scale: 0.67 };
const shimmer: Layer = { show: 'Bitmap74', x: -8, y: -40, scale: 0.5 };
const waist: Layer = { show: 'zxzxczxczxc', x: 15.6, y: 39.5, skewY: 180, opacity: 0.5 };
const foot: Layer = { show: 'bbsdsdsdj', x: 15.8, y: 114 };

clip('mc_perfume_bottle_step4', { layers: [glass, shimmer, waist, foot] });

const liquid = (index: number): Layer[] => [
  { show: `Bitmap${75 + index}`, x: -103, y: 30, scale: 0.5, mask: perfumeBottle.inside },
  { show: `Bitmap${78 + index}`, x: -119, y: 37, mask: perfumeBottle.inside },
];
const filled = album(3, [0, 1, 2].map(liquid));
clip('mc_perfume_bottle_3color', {
  ...filled,
  labels: mixed,
  layers: [glass, ...filled.layers!, shimmer, waist, foot],
  scripts: { 0: showChosen('finalColor') },
});

// In the room

const shadow: Layer = { show: 'shdddd', x: 19.4, y: 119.5 };
const standing = { x: 4.2 };

clip('mc_perfume_bottle_shaking', {
  frames: 70,
  layers: [
    hopping({ show: 'mc_perfume_bottle_step4' }),
    {
      ...shadow,
      x: 15.3,
      keys: {
        3: { scaleX: 1.09 },
        15: { scale: 0.8, opacity: 0.699 },
        18: { scaleX: 1.09, scaleY: 1, opacity: 1 },
        22: { scale: 1 },
      },
    },
  ],
});

clip('mc_perfume_bottle_disappear_step4', {
  layers: [
    { name: 'bottle', show: 'mc_perfume_bottle_3color', keys: { 14: { x: 14.1, y: 111.5, scale: 0.16, opacity: 0 } } },
    { ...shadow, x: 15.3, keys: { 14: { x: 16.6, y: 131.1, scale: 0.16, opacity: 0 } } },
  ],
  scripts: {
    14: (me, game) => {
      me.stop();
      game.perfumeGone();
    },
  },
});

const [idle, hops, full, vanishes] = [0, 1, 2, 3];
const only = (frame: number) => ({ from: frame, to: frame });
clip('perfume1', {
  layers: [
    { show: 'mc_perfume_bottle_step4', ...standing, ...only(idle) },
    { show: 'mc_perfume_bottle_shaking', ...standing, ...only(hops) },
    { name: 'innerPerfume', show: 'mc_perfume_bottle_3color', ...standing, ...only(full) },
    { show: 'mc_perfume_bottle_disappear_step4', ...standing, ...only(vanishes) },
    { ...shadow, to: full, keys: { [hops]: { on: false }, [full]: { on: true } } },
  ],
  whole: true,
  scripts: { [idle]: stopHere },
});

/** In her hand. On the second frame it sprays. */
clip('mc_perfume_for_drag_spray_step4', {
  layers: [
    { show: 'Bitmap81', x: -132, y: -95, from: 1 },
    { name: 'innerPerfume', show: 'mc_perfume_bottle_3color', scale: 0.267, turn: -0.2 },
  ],
  scripts: { 0: stopHere },
});

// On the work table. Open, it shows no cap: that stands beside it.

const body = { ...glass, mask: `${perfumeBottle.glass}${perfumeBottle.collar}` };
const neck: Layer = {
  draw: [{ path: 'M-15-58a31 7 0 1 0 62 0a31 7 0 1 0-62 0z', fill: '#5d3f78', line: '#b97ccb', width: 5 }],
};
const open: Layer[] = [body, waist, foot, neck];
const cap: Layer[] = [
  { ...glitter, x: -176, y: 70, scale: 0.7 },
  { draw: [{ path: 'M-205 52Q-180 44-155 52V108Q-180 118-205 108z', fill: '#b97ccb', line: '#5d2f78', width: 6 }] },
  { show: 'shdddd', x: -176, y: 110, scaleX: 0.35, scaleY: 0.5 },
];

/** The jar, tipped more and more until it is empty; then it swings back to its burner. */
const tipping: Readonly<Record<number, Required<Pick<Key, 'x' | 'y' | 'turn'>>>> = {
  0: { x: 162, y: -140, turn: -83 },
  3: { x: 158, y: -146, turn: -90 },
  27: { x: 152, y: -156, turn: -99 },
};
const size = 2;
const tipped = (frame: number) => {
  const [from, to] = frame < 3 ? [0, 3] : [3, 27];
  const part = (frame - from) / (to - from);
  const [start, end] = [tipping[from]!, tipping[to]!];
  const between = (number: 'x' | 'y' | 'turn') => start[number] + (end[number] - start[number]) * part;
  return { x: between('x'), y: between('y'), turn: between('turn') };
};
/** The inside of the tipped jar, in the points of the bottle. */
const insideJar = (frame: number) => {
  const rest = { skewX: 0, skewY: 0, pivotX: 0, pivotY: 0, scaleX: size, scaleY: size };
  const matrix = matrixOf({ ...rest, ...tipped(frame) });
  return mixingJar.glass.replace(/(-?[\d.]+)[ ,]?(-?[\d.]+)/g, (_point, x, y) => {
    const at = through(matrix, Number(x), Number(y));
    return `${at.x.toFixed(1)} ${at.y.toFixed(1)} `;
  });
};
const pouring = Array.from({ length: 28 }, (_, frame) => frame);
const home: Key = { x: 520, y: -30, turn: 0, scale: size * 1.1, opacity: 0 };
const carried = (show: string): Layer => ({ show, ...tipping[0], scale: size, keys: { ...tipping, 33: home } });
for (const [name, layer] of Object.entries({
  jaranidropcopy: { show: 'jarfornt', y: 2.1 },
  jaranidropcopy2: { show: 'jarback', x: -1.3, y: -63.8 },
})) {
  clip(name, { frames: 3, layers: [layer] });
}

/** The stream falls from the lip of the jar into the neck; its end rises with what is in the bottle. */
const lip = { x: 20, y: -104 };
const stream = (to: number) => ({ scaleY: (to - lip.y) / 124 });
const [bottom, brim] = [100, 42];

clip('mc_perfume_bottle_nocap', {
  frames: 34,
  layers: [
    body,
    {
      name: 'liquid4',
      show: 'tyytytscs',
      ...lip,
      pivotY: -62,
      ...stream(-70),
      to: 26,
      keys: { 3: stream(bottom), 24: stream(brim), 26: stream(-80) },
    },
    carried('jaranidropcopy'),
    {
      name: 'mixingJar1',
      show: 'jaranidrop',
      x: 170,
      y: -92,
      scaleX: size,
      scaleY: size,
      mask: Object.fromEntries(pouring.map((frame) => [frame, insideJar(frame)])),
      to: 27,
      keys: { 3: { y: -98 }, 15: { y: -58, turn: -2 }, 27: { y: 4, turn: -5 } },
    },
    carried('jaranidropcopy2'),
    {
      name: 'liquid5',
      show: 'clo',
      x: 16,
      y: bottom + 6,
      scale: 0.06,
      mask: perfumeBottle.inside,
      from: 3,
      keys: { 3: {}, 7: { scale: 0.5 }, 14: { y: 78, scale: 0.9 }, 20: { y: 54, scale: 1 }, 24: { y: brim, turn: 1 } },
    },
    {
      name: 'liquid6',
      show: 'color',
      x: 16,
      y: bottom + 52,
      mask: perfumeBottle.inside,
      from: 7,
      keys: { 7: {}, 14: { y: 123 }, 24: { y: brim + 45 } },
    },
    waist,
    foot,
    neck,
  ],
  scripts: {
    0: tinted({ liquid4: 'finalColor', mixingJar1: 'finalColor' }),
    3: tinted({ liquid5: 'finalColor' }),
    7: tinted({ liquid6: 'finalColor' }),
    33: (me, game) => {
      me.stop();
      game.solutionInPerfumeBottle();
    },
  },
});

const onTable = { x: 4, scale: 0.99 };
clip('perfume1copy', {
  layers: [
    { name: 'perfumeBottle1', show: 'mc_perfume_bottle_step4', ...onTable, ...only(0) },
    { show: 'openPerfumeBottle', ...onTable, ...only(1) },
    { name: 'perfumeBottle2', show: 'mc_perfume_bottle_nocap', ...onTable, ...only(2) },
    { name: 'perfumeBottle3', show: 'mc_perfume_bottle_3color', ...onTable, ...only(3) },
    ...cap.map((layer): Layer => ({ ...layer, from: 1, to: 2 })),
    { show: 'shdddd', x: 15, y: 119 },
  ],
  scripts: { 0: stopHere },
});
clip('openPerfumeBottle', { layers: open });
