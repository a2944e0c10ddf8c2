// Duvad as she stands frozen until the finale. Only her crown glints.
import { clip } from '../../symbols.ts';
import { still } from '../rig.ts';
import { duvadEyes } from './duvad.ts';
import { eyes } from './eyes.ts';
import { virEyes } from './vir.ts';

/** Whoever is frozen has eyes of the ice fairy's blue. */
const { brow, pupil, lids } = virEyes;

eyes(
  'kgirleyescopy10',
  { ...duvadEyes, brow, pupil, lids, together: false },
  {
    frames: 80,
    gaze: {
      0: [0, 0],
      23: [-1.4, 0],
      24: [-2.4, 0],
      38: [-0.8, 0],
      39: [0, 0],
      51: [2.2, 0],
      52: [3.6, 0],
      67: [2.2, 0],
    },
  },
);

clip('crownn', {
  frames: 30,
  layers: [
    { show: 'ghjghjgjj', x: -10.3, y: -11.6 },
    { show: 'Symbol144', x: -10.1, y: -11.6, opacity: 0, keys: { 11: { opacity: 1 }, 22: { opacity: 0 } } },
    { show: 'Symbol145', x: 1.1, y: 0.1, opacity: 0, keys: { 11: { opacity: 0.859 }, 22: { opacity: 0 } } },
    { show: 'cronnnnn' },
  ],
});

/** Her crown and her pale lips. */
clip('HEADKAYLA_1', {
  layers: [
    { show: 'crownn', x: 0.7, y: -40.2 },
    {
      x: -11.7,
      y: 31,
      draw: [
        {
          path: 'M-5.5-1.5Q0 2.5 5.5-1.5Q4.5 3.2 0 3.2Q-4.5 3.2-5.5-1.5z',
          fill: '#f0b4c4',
          line: '#a0708c',
          width: 0.8,
        },
        { path: 'M-6.5-2.5Q-6-1.5-5-1.6M6.5-2.5Q6-1.5 5-1.6', line: '#a0708c', width: 0.8 },
        { path: 'M-1.5 1.7h3', line: '#ffffff', width: 0.7, opacity: 0.7 },
      ],
    },
  ],
});

clip('trttrt', {
  layers: [
    { show: 'yuuyuyuyee', y: 4.1 },
    { show: 'HEADKAYLA_1', x: -11.7, y: -71.5, scaleX: 1.323, scaleY: 1.37, pivotX: -0.1 },
    {
      ...still(),
      show: 'kgirleyescopy10',
      x: -23.7,
      y: -59.9,
      scaleX: 0.713,
      scaleY: 0.672,
      skewX: 5.3,
      skewY: -174.4,
      opacity: 0.8,
    },
    { show: 'Bitmap365', x: -91, y: -154, scale: 0.5 },
  ],
});
