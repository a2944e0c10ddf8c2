// Says which level will be played here one day. It goes when the last scene has come.

import type { Layer } from '../../kit/plan.ts';
import { stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';

const levels = Array.from({ length: 13 }, (_, index) => index + 1);

const words = (level: number): Layer => ({
  text: { words: `Level ${level}`, font: '96px Pacifico', colour: '#ad35e8', align: 'center' },
  x: 400,
  y: 160,
  from: level,
  to: level,
});

clip('levelSign', {
  layers: [...levels.map(words), { draw: [{ path: 'M0 0h800v480h-800z', fill: '#e9d7f7' }] }],
  scripts: { 0: stopHere },
});

clip('LevelToCome', { layers: [{ name: 'sign', show: 'levelSign' }], scripts: { 0: stopHere } });
