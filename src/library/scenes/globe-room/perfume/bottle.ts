// Tivvy's perfume bottle: as it stands in the room, where it hops until the child touches it, as it is filled on the work
// table, and as she sprays with it.

import { oval } from '../../../../kit/path.ts';
import type { Layer } from '../../../../kit/plan.ts';
import { album, showChosen } from '../../../album.ts';
import { perfumeBottle } from '../../../art/globe-outlines.ts';
import { shadows } from '../../../art/shadows.ts';
import { fades } from '../../../keys.ts';
import { glitter } from '../../../screens/sparkle.ts';
import { ends, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { thing } from '../../places.ts';
import { begins, mixed, tinted } from './colours.ts';
import { hops } from './potions.ts';

// The bottle, closed and filled

const glass: Layer = { show: '_334', x: -138, y: -124, scale: 0.67 };
const shimmer: Layer = { show: 'Bitmap74', x: -8, y: -40, scale: 0.5 };
export const waist: Layer = { show: 'zxzxczxczxc', x: 15.6, y: 39.5, skewY: 180, opacity: 0.5 };
export const foot: Layer = { show: 'bbsdsdsdj', x: 15.8, y: 114 };

clip('mc_perfume_bottle_step4', { layers: [glass, shimmer, waist, foot] });

const filled = album({
  pages: [0, 1, 2].map((colour): Layer[] => [
    { show: `Bitmap${75 + colour}`, x: -103, y: 30.5, scale: 0.5, mask: perfumeBottle.inside },
    { show: `Bitmap${78 + colour}`, x: -119, y: 37, mask: perfumeBottle.inside },
  ]),
  labels: mixed,
});
clip('mc_perfume_bottle_3color', {
  ...filled,
  layers: [glass, ...filled.layers, shimmer, waist, foot],
  scripts: { 0: showChosen('finalColor') },
});
/** In Tivvy's wish, it shows one colour after the other. */
clip('mc_perfume_bottle_3colorcopy', { ...filled, layers: [glass, ...filled.layers] });

// In the room

const shadow: Layer = { show: shadows.bottle, x: 19.4, y: 119.5 };

clip('mc_perfume_bottle_shaking', {
  frames: 70,
  layers: [
    { show: 'mc_perfume_bottle_step4', keys: hops },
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

/** It vanishes into sparks, and out of them comes the green solution. */
clip('mc_perfume_bottle_disappear_step4', {
  layers: [
    { ...glitter, x: 15, y: 40, scale: 4.5, ...fades({ 0: 0, 6: 1 }) },
    { name: 'bottle', show: 'mc_perfume_bottle_3color', keys: { 14: { x: 14.1, y: 111.5, scale: 0.16, opacity: 0 } } },
    { ...shadow, x: 15.3, keys: { 14: { x: 16.6, y: 131.1, scale: 0.16, opacity: 0 } } },
  ],
  scripts: { 0: tinted({ bottle: 'finalColor' }), 14: ends((game) => game.perfumeGone()) },
});

thing('perfume1', {
  pages: [
    [{ show: 'mc_perfume_bottle_step4', x: 4.2 }, shadow],
    { show: 'mc_perfume_bottle_shaking', x: 4.2 },
    [{ name: 'innerPerfume', show: 'mc_perfume_bottle_3color', x: 4.2 }, shadow],
    { name: 'leaving', show: 'mc_perfume_bottle_disappear_step4', x: 4.2 },
  ],
  scripts: { 2: tinted({ innerPerfume: 'finalColor' }), 3: begins('leaving') },
});

/** A puff comes out of the nozzle, grows and is blown away, as often as she sprays. */
const nozzle = { x: -5, y: -26 };
clip('puffOfPerfume', {
  layers: [
    {
      show: 'Bitmap81',
      ...nozzle,
      pivotX: 127,
      pivotY: 71,
      scale: 0.15,
      keys: { 5: { scale: 0.95, ease: 0.7 }, 9: { scale: 1.05 }, 14: { scale: 1.2, opacity: 0 } },
    },
  ],
});
/** In her hand. On the second frame it sprays. */
clip('mc_perfume_for_drag_spray_step4', {
  layers: [
    { show: 'puffOfPerfume', from: 1 },
    { name: 'innerPerfume', show: 'mc_perfume_bottle_3color', scale: 0.267, turn: -0.2 },
  ],
  scripts: { 0: stopHere },
});

// On the work table. Open, it shows no cap: that stands beside it.

export const body = { ...glass, mask: `${perfumeBottle.glass}${perfumeBottle.collar}` };
export const neck: Layer = { draw: [{ path: oval(16, -58, 31, 7), fill: '#5d3f78', line: '#b97ccb', width: 5 }] };
clip('openPerfumeBottle', { layers: [body, waist, foot, neck] });
const cap: Layer = {
  draw: [{ path: 'M-205 52Q-180 44-155 52V108Q-180 118-205 108z', fill: '#b97ccb', line: '#5d2f78', width: 6 }],
};
const sparkle: Layer = { ...glitter, x: -176, y: 70, scale: 0.7 };
const capShadow: Layer = { show: shadows.bottle, x: -176, y: 110, scaleX: 0.35, scaleY: 0.5 };
/** As soon as the jar is empty, the cap hops back on. */
const [empty, capped] = [26, 33];
clip('capHopsOn', {
  layers: [
    { ...sparkle, to: empty },
    { ...cap, keys: { [empty]: {}, 30: { x: 120, y: -230, turn: 12 }, [capped]: { x: 203, y: -181, turn: 0 } } },
    { ...capShadow, to: empty },
  ],
  scripts: { [capped]: stopHere },
});

clip('perfume1copy', {
  pages: [
    { name: 'perfumeBottle1', show: 'mc_perfume_bottle_step4', x: 4 },
    [{ show: 'openPerfumeBottle', x: 4 }, sparkle, cap, capShadow],
    [{ show: 'capHopsOn' }, { name: 'perfumeBottle2', show: 'mc_perfume_bottle_nocap', x: 4 }],
    { name: 'perfumeBottle3', show: 'mc_perfume_bottle_3color', x: 4 },
  ],
  layers: [{ show: shadows.bottle, x: 15, y: 119 }],
  scripts: { 0: stopHere, 3: tinted({ perfumeBottle3: 'finalColor' }) },
});
