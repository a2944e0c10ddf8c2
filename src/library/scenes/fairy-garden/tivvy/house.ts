// Tivvy and the royal house: it grows out of the ground before her eyes, and she goes in to practise.

import { gently, says as speaks, turnedOver } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both } from '../../../characters/rig.ts';
import { shapes, tells } from '../../../characters/telling.ts';
import { upLeft } from '../../../characters/tivvy.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { marvels, tivvy } from './figure.ts';

clip('bodyBabynormal_get_surprised_after_looking_royalHouse_Step3', () =>
  marvels({ frames: 45, until: 37, heard: 'Surprise_Frondisel', done: (game) => game.surprisedForHouse() }),
);

tells('bodyBaby_say_ok_step3', {
  build: tivvy,
  frames: 37,
  says: { ...upLeft, letters: 60, line: 'Ok_Frondisel', shown: [5, 9, 28, 34], voice: 13, keep: 'okSND' },
  act: gently(turnedOver(speaks), 0.6),
  feels: 'glad',
  hands: both('Hand', shapes({ 5: hand.offering, 32: hand.resting })),
  exact: { 9: bothHands(-96, 44), 15: { head: { turn: 3, y: 8 }, ...bothHands(-92, 68) }, 22: bothHands(-98, 26) },
  done: (game) => game.tivvySaidOk(),
});

clip('bodyBabybackgo', {
  layers: [{ show: 'Bitmap60', x: -121, y: -184, scale: 0.5 }],
  bounds: [-121, -184, 236.5, 434.5],
});

/** Once she is inside, the open wing of the door hides what lies on the left of it. */
const throughDoor = 'M-104-500H400V500H-104z';
clip('rerrinside', {
  layers: [
    {
      show: 'bodyBabybackgo',
      x: 0.8,
      y: -32.1,
      mask: { 0: null, 7: throughDoor },
      to: 13,
      keys: { 7: { x: -33.5, y: -43.5, scale: 0.76 }, 13: { x: -278.9, y: -60.8, scale: 0.77 } },
    },
  ],
  scripts: {
    0: stopHere,
    14: (me, game) => {
      me.stop();
      game.tivvyWentInHouse();
    },
  },
});
