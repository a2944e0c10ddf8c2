// Tivvy and the royal house: it grows out of the ground before her eyes, and she goes in to practise.

import { sunRays } from '../../../art/gardens.ts';
import { gently, says, turnedOver } from '../../../characters/acts.ts';
import { marvels } from '../../../characters/marvelling.ts';
import { bothHands } from '../../../characters/reach.ts';
import { upLeft } from '../../../characters/tivvy.ts';
import { ends, sounds, stopHere } from '../../../scripts.ts';
import { clip, once } from '../../../symbols.ts';
import { does } from './figure.ts';

does('bodyBabynormal_get_surprised_after_looking_royalHouse_Step3', {
  ...marvels(45, 37),
  scripts: { 13: sounds('Surprise_Frondisel') },
  done: (game) => game.surprisedForHouse(),
});

does('bodyBaby_say_ok_step3', {
  frames: 37,
  says: { ...upLeft, letters: 60, line: 'Ok_Frondisel', shown: [5, 9, 28, 34], voice: 13, keep: 'okSND' },
  acts: gently(turnedOver(says), 0.6),
  feels: 'glad',
  exact: { 9: bothHands(-96, 44), 15: { head: { turn: 3, y: 8 }, ...bothHands(-92, 68) }, 22: bothHands(-98, 26) },
  done: (game) => game.tivvySaidOk(),
});

clip('bodyBabybackgo', {
  layers: [{ show: 'Bitmap60', x: -121, y: -184, scale: 0.5 }],
  bounds: [-121, -184, 236.5, 434.5],
});

/** From the grass onto the step: there is time to see where she goes. */
once('up to the door', {
  show: 'bodyBabybackgo',
  x: 0.8,
  y: 38,
  scale: 1.16,
  keys: {
    5: {},
    8: { x: 14, y: -12, turn: 7, scale: 1.12, ease: 0.6 },
    11: { x: 8, y: 20, turn: 2, scale: 1.08, ease: -0.6 },
    15: { x: 6, y: -76, turn: -7, scale: 1.03, ease: 0.6 },
    19: { x: 0.8, y: -32.1, turn: 0, scale: 1, ease: -0.6 },
  },
});

/** Once she is inside, the open wing of the door hides what lies on the left of it. */
const throughDoor = 'M-104-500H400V500H-104z';
/** She trips from one foot to the other, up the step and in, and a light welcomes her. */
clip('rerrinside', {
  layers: [
    { show: 'up to the door', to: 0 },
    {
      show: 'bodyBabybackgo',
      x: 0.8,
      y: -32.1,
      from: 1,
      mask: { 1: null, 7: throughDoor },
      to: 13,
      keys: {
        2: { x: -8, y: -66, turn: -8, ease: 0.6 },
        4: { x: -18, y: -34, turn: -3, ease: -0.6 },
        6: { x: -28, y: -80, turn: 8, scale: 0.82, ease: 0.6 },
        7: { x: -33.5, y: -43.5, turn: 4, scale: 0.76 },
        10: { x: -130, y: -78, turn: -6, ease: 0.6 },
        13: { x: -278.9, y: -60.8, turn: 0, scale: 0.77 },
      },
    },
    {
      show: sunRays,
      x: -20,
      y: -60,
      scale: 0.6,
      opacity: 0,
      from: 1,
      keys: { 6: { scale: 1.7, opacity: 0.9, turn: 10 }, 14: { scale: 2.4, opacity: 0, turn: 24 } },
    },
  ],
  scripts: { 0: stopHere, 14: ends((game) => game.tivvyWentInHouse()) },
});
