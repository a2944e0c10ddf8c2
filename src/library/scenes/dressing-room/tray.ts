// What ends the choosing: the Done button, and a tray that brings the hand mirror.

import type { Layer } from '../../../kit/plan.ts';
import { roundGlow } from '../../art/globe-room.ts';
import { glitter } from '../../screens/sparkle.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { thing } from '../places.ts';

clip('tray', {
  layers: [
    { name: 'mirror11', show: 'Mirror1', x: -0.8, y: 22.1 },
    { show: 'dish', x: 6, y: 28.2 },
    { show: 'Bitmap265', x: -155, y: 9, scale: 0.67 },
  ],
  scripts: { 0: stopHere },
});

const [there, away] = [8, 15];
clip('Mc_tray', {
  labels: { mirrorStop1: there, mirrorPlay1: there + 1, m1: there + 2 },
  layers: [
    {
      name: 'mirror1',
      show: 'tray',
      x: -270,
      y: -27.8,
      scale: 1.21,
      from: 1,
      keys: { [there]: { x: -30.5, ease: 0.5 }, [away]: { x: -270, ease: -0.5 } },
    },
  ],
  scripts: {
    0: stopHere,
    [there]: ends((game) => game.mirrorCamein()),
    [away]: (me) => me.stopAt(0),
  },
});

/** It breathes and sparkles, so that a child who cannot read sees what to touch when she has chosen enough. */
const tick: Layer = { show: '_453', pivotX: 76, pivotY: 82, scale: 0.551 };
clip('doneShines', {
  layers: [
    { ...glitter, scale: 0.5 },
    { ...tick, keys: { 20: { scale: 0.63 }, 39: { scale: 0.551 } } },
    {
      show: roundGlow,
      scale: 0.5,
      opacity: 0.5,
      keys: { 20: { scale: 0.62, opacity: 1 }, 39: { scale: 0.5, opacity: 0.5 } },
    },
  ],
});
/** As it stands there, under the finger, pressed, and where it can be pressed. */
thing('done_btn', {
  pages: [
    { show: 'doneShines' },
    { ...tick, scale: 0.585 },
    tick,
    { draw: [{ path: 'M-43-44.700h85v82h-85z', fill: '#fff' }] },
  ],
});
