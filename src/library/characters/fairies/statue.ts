// Duvad as she stands frozen until the finale. Only her crown glints.
import { fades } from '../../keys.ts';
import { clip } from '../../symbols.ts';
import { still } from '../rig.ts';
import { duvadEyes } from './duvad.ts';
import { fairyEyes } from './eyes.ts';

fairyEyes('kgirleyescopy10', duvadEyes, {
  worried: true,
  frames: 80,
  glances: { 23: -1.4, 24: -2.4, 38: -0.8, 39: 0, 51: 2.2, 52: 3.6, 67: 2.2 },
});

clip('crownn', {
  frames: 30,
  layers: [
    { show: 'ghjghjgjj', x: -10.3, y: -11.6 },
    { show: 'Symbol144', x: -10.1, y: -11.6, ...fades({ 0: 0, 11: 1, 22: 0 }) },
    { show: 'Symbol145', x: 1.1, y: 0.1, ...fades({ 0: 0, 11: 0.859, 22: 0 }) },
    { show: 'cronnnnn' },
  ],
});

/** Her crown and her pale lips. */
clip('HEADKAYLA_1', {
  layers: [
    { show: 'crownn', x: 0.7, y: -40.2 },
    {
      x: -11.7,
      y: 30,
      scale: 0.36,
      opacity: 0.7,
      draw: [
        {
          path: 'M-11 4C-9-4-5-8-3-8Q-.6-8 0-5.6Q.6-8 3-8C5-8 9-4 11 4C7 9-7 9-11 4z',
          fill: '#f58a82',
          line: '#ac4250',
          width: 1.7,
        },
        { path: 'M-12.6 5C-6-1 6-1 12.6 5', line: '#ac4250', width: 2.1 },
        { path: 'M-3 5q3-.6 6 0', line: '#ffffff', width: 2.2, opacity: 0.6 },
      ],
    },
  ],
});

clip('trttrt', {
  layers: [
    { show: 'yuuyuyuyee', y: 4.1 },
    { show: 'HEADKAYLA_1', x: -11.7, y: -71.5, scaleX: 1.323, scaleY: 1.37, pivotX: -0.1 },
    { ...still(), show: 'kgirleyescopy10', x: -23.7, y: -59.9, scale: 0.69, skewX: 5, skewY: -175, opacity: 0.8 },
    { show: 'Bitmap365', x: -91, y: -154, scale: 0.5 },
  ],
});
