// Tivvy and the royal house: it grows out of the ground before her eyes, and she goes in to practise.

import { sunRays } from '../../../art/gardens.ts';
import { shadows } from '../../../art/shadows.ts';
import { gently, says, turnedOver } from '../../../characters/acts.ts';
import { marvels } from '../../../characters/marvelling.ts';
import { bothHands } from '../../../characters/reach.ts';
import { upLeft } from '../../../characters/tivvy.ts';
import { ends, sounds, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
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

/** She hops from stone to stone and onto the step, and is smaller each time: there is time to see where she goes. */
clip('up to the door', {
  layers: [
    {
      show: 'bodyBabybackgo',
      keys: {
        5: {},
        7: { x: 0, y: -66, turn: 6, scale: 0.93, ease: 0.6 },
        10: { x: -4, y: -25, turn: 2, scale: 0.84, ease: -0.6 },
        11: { y: -20 },
        14: { x: 5, y: -104, turn: -6, scale: 0.75, ease: 0.6 },
        17: { x: 11, y: -67.5, turn: 0, scale: 0.68, ease: -0.6 },
      },
    },
    {
      show: shadows.tivvy,
      y: 236,
      keys: { 5: {}, 10: { x: -4, y: 174, scale: 0.84 }, 11: {}, 17: { x: 11, y: 92, scale: 0.68, opacity: 0.6 } },
    },
  ],
  scripts: { 17: stopHere },
});

/** Once she is inside, the open wing of the door hides what lies on the left of it. */
const throughDoor = 'M-56-500H400V500H-56z';
/** She trips from one foot to the other and in, and a light welcomes her. */
clip('rerrinside', {
  layers: [
    { show: 'up to the door', to: 0 },
    {
      show: 'bodyBabybackgo',
      x: 11,
      y: -67.5,
      scale: 0.68,
      from: 1,
      mask: { 1: null, 7: throughDoor },
      to: 13,
      keys: {
        2: { x: 5, y: -88, turn: -8, ease: 0.6 },
        4: { x: -1, y: -69, turn: -3, ease: -0.6 },
        6: { x: -7, y: -94, turn: 8, scale: 0.56, ease: 0.6 },
        7: { x: -10, y: -71, turn: 4, scale: 0.52 },
        10: { x: -70, y: -92, turn: -6, ease: 0.6 },
        13: { x: -162, y: -82, turn: 0 },
      },
    },
    {
      show: sunRays,
      x: 3,
      y: -59,
      scale: 0.35,
      opacity: 0,
      from: 1,
      keys: { 6: { scale: 1, opacity: 0.9, turn: 10 }, 14: { scale: 1.4, opacity: 0, turn: 24 } },
    },
  ],
  scripts: { 0: stopHere, 14: ends((game) => game.tivvyWentInHouse()) },
});
