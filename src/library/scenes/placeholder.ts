// Says which level will be played here one day. It goes when the last scene has come.

import type { Layer } from '../../kit/plan.ts';
import { places } from '../screens/chapters.ts';
import { stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';
import { written } from '../text/letters.ts';

/** The chapter of each level, counted like the frames from 0. */
const chapters = [0, 0, 1, 1, 1, 2, 3, 3, 3, 3, 3, 3, 4, 4];

const words = (_chapter: number, level: number): Layer => ({
  ...written(`Level ${level}`, { x: 400, y: 190, size: 96, colour: '#660099', edge: '#ffffff' }),
  from: level,
  to: level,
});

clip('levelPlace', { frames: 5, layers: places });

clip('levelSign', {
  layers: [
    ...chapters.map(words),
    { show: 'FULLBUTTON_16copy4dfesf', x: 400, y: 330 },
    { draw: [{ path: 'M0 0h800v480h-800z', fill: 'rgb(255 255 255 / 0.35)' }] },
    {
      show: 'levelPlace',
      mode: 'single',
      keys: Object.fromEntries(chapters.map((chapter, level) => [level, { start: chapter }])),
    },
  ],
  scripts: { 0: stopHere },
});

clip('LevelToCome', { layers: [{ name: 'sign', show: 'levelSign' }], scripts: { 0: stopHere } });
