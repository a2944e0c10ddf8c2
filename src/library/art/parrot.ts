// The pieces of the parrot, who flies in the sky and in the frozen garden.

import { art } from './art.ts';

// Two names in a key make two symbols with the same content, so a change to an entry reaches both.
// birdQq and birdr share picture _173, but birdQq is a little flatter and skewed by 6. The beak's
// middle lies at (-0.3, -0.1), worked out from its bounds.
art({
  'mc_beak mc_beak_1': { picture: '_162', scale: 0.2, bounds: [-8, -10, 15.4, 19.8] },
  'Symbol19 Symbol19_1': { picture: '_164', scale: 0.2, bounds: [-16.1, -8.6, 32.3, 17.2] },
  'Symbol20 Symbol20_1': { picture: '_165', scale: 0.2, bounds: [-16.1, -8.6, 32.2, 17.2] },
  'Symbol21 Symbol21_1': { picture: '_167', scale: 0.13, bounds: [-4.5, -5.5, 9.1, 11] },
  'Symbol22 Symbol22copy2': { picture: '_168', scale: 0.13, bounds: [-6, -6.9, 12, 13.9] },

  'birdh birdh_1': { picture: '_171', scale: 0.2, bounds: [-9, -9, 17.4, 17.6] },
  'birdj birdj_1': { picture: '_170', scale: 0.2, bounds: [-9, -9, 17.4, 17.6] },
  'birdQasa birdQasa_1': { picture: '_169', scale: 0.3, bounds: [-12, -9, 24.3, 18.3] },
  'birdQg birdQg_1': { picture: '_172', scale: 0.2, bounds: [-8, -5, 15.4, 10.4] },
  'birdQq birdQq_1': { picture: '_173', scaleX: 0.2, scaleY: 0.188, skewX: 6, bounds: [-6.1, -8.6, 13.1, 13.3] },
  'birdr birdr_1': { picture: '_173', scale: 0.2, bounds: [-5.6, -9.2, 11.7, 14] },
});
