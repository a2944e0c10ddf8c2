// The pieces of the parrot, who flies in the sky and in the frozen garden.

import { art } from './art.ts';

art({
  mc_beak: { picture: '_162', x: -8, y: -10, scale: 0.2, bounds: [-8, -10, 15.4, 19.8] },
  Symbol19: { picture: '_164', x: -16.1, y: -8.6, scale: 0.2, skewX: -0.8, bounds: [-16.1, -8.6, 32.3, 17.2] },
  Symbol20: { picture: '_165', x: -16.1, y: -8.6, scale: 0.2, skewX: -0.7, bounds: [-16.1, -8.6, 32.2, 17.2] },
  Symbol21: { picture: '_167', x: -4.4, y: -5.5, scale: 0.129, skewX: 0.8, bounds: [-4.5, -5.5, 9.1, 11] },
  Symbol22: {
    picture: '_168',
    x: -5.6,
    y: -6.9,
    scaleX: 0.132,
    scaleY: 0.133,
    skewX: 1.4,
    bounds: [-6, -6.9, 12, 13.9],
  },
  mc_beak_1: 'mc_beak',
  Symbol19_1: 'Symbol19',
  Symbol20_1: 'Symbol20',
  Symbol21_1: 'Symbol21',
  Symbol22copy2: 'Symbol22',

  birdh: { picture: '_171', x: -9, y: -9, scale: 0.2, bounds: [-9, -9, 17.4, 17.6] },
  birdj: { picture: '_170', x: -9, y: -9, scale: 0.2, bounds: [-9, -9, 17.4, 17.6] },
  birdQasa: { picture: '_169', x: -12, y: -9, scale: 0.3, bounds: [-12, -9, 24.3, 18.3] },
  birdQg: { picture: '_172', x: -8, y: -5, scale: 0.2, bounds: [-8, -5, 15.4, 10.4] },
  birdQq: {
    picture: '_173',
    x: -4.7,
    y: -8.6,
    scaleX: 0.201,
    scaleY: 0.188,
    skewX: 6.1,
    skewY: 1.2,
    bounds: [-6.1, -8.6, 13.1, 13.3],
  },
  birdr: { picture: '_173', x: -5.6, y: -9.2, scale: 0.2, skewX: -0.6, bounds: [-5.6, -9.2, 11.7, 14] },
  birdh_1: 'birdh',
  birdj_1: 'birdj',
  birdQasa_1: 'birdQasa',
  birdQg_1: 'birdQg',
  birdQq_1: 'birdQq',
  birdr_1: 'birdr',
});
