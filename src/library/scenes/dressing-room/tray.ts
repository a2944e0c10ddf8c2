// What ends the choosing: the Done button, and a tray that brings the hand mirror.

import { glitter } from '../../screens/sparkle.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

clip('tray', {
  layers: [
    { name: 'mirror11', show: 'Mirror1', x: -0.8, y: 22.1 },
    { show: 'dish', x: 6, y: 28.2 },
    { show: 'Bitmap265', x: -155, y: 9, scale: 0.67 },
  ],
  scripts: { 0: stopHere },
});

const [comes, there, goes] = [1, 8, 15];
clip('Mc_tray', {
  labels: { mirrorStop1: there, mirrorPlay1: there + 1, m1: there + 2 },
  layers: [
    {
      name: 'mirror1',
      show: 'tray',
      x: -270,
      y: -27.8,
      scale: 1.21,
      from: comes,
      keys: { [comes]: {}, [there]: { x: -30.5, ease: 0.5 }, [goes]: { x: -270, ease: -0.5 } },
    },
  ],
  scripts: {
    0: stopHere,
    [there]: ends((game) => game.mirrorCamein()),
    [goes]: (me) => me.stopAt(0),
  },
});

/** It breathes and sparkles, so that a child who cannot read sees what to touch when she has chosen enough. */
const [up, over, pressed, area] = [0, 1, 2, 3];
clip('doneShines', {
  frames: 40,
  layers: [
    { ...glitter, scale: 0.5 },
    { show: '_453', pivotX: 76, pivotY: 82, scale: 0.551, keys: { 20: { scale: 0.63 }, 39: { scale: 0.551 } } },
    {
      show: 'GLOWW',
      scale: 0.5,
      opacity: 0.5,
      keys: { 20: { scale: 0.62, opacity: 1 }, 39: { scale: 0.5, opacity: 0.5 } },
    },
  ],
});
clip('done_btn', {
  frames: 4,
  layers: [
    { show: 'doneShines', to: up },
    { show: '_453', x: -45, y: -47, scale: 0.585, from: over, to: over },
    { show: '_453', x: -42, y: -45, scale: 0.551, from: pressed, to: pressed },
    { draw: [{ path: 'M-43-44.700h85v82h-85z', fill: '#fff' }], from: area },
  ],
  whole: true,
  scripts: { [up]: stopHere },
});
