// Tivvy and the royal house: it grows out of the ground before her eyes, and she goes in to practise.

import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { both, pose } from '../../../characters/rig.ts';
import { upLeft } from '../../../characters/tivvy.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { speaking, talks } from '../../../text/speaking.ts';
import { bent, offering, shaped, startled, tivvy } from './gestures.ts';

clip('bodyBabynormal_get_surprised_after_looking_royalHouse_Step3', () => startled((game) => game.surprisedForHouse()));

clip('bodyBaby_say_ok_step3', () =>
  speaking({
    frames: 37,
    layers: pose(
      tivvy,
      {
        eyes: { show: 'Eyefrontblinkcopy6' },
        lips: talks({ ...tivvy.lips, start: mouth.laughing }, 9, 27),
        ...both('Hand', shaped(hand.offering, 5, 32)),
      },
      {
        9: offering,
        15: { ...bent(7), ...both('Forearm', { turn: 108 }), head: { turn: 3, y: 8 } },
        22: { ...both('Arm', { turn: 14 }), ...both('Forearm', { turn: 152 }), head: { turn: -3, y: -4 } },
        36: {},
      },
    ),
    says: {
      ...upLeft,
      letters: 60,
      line: 'Ok_Frondisel',
      shown: [5, 9, 28, 34],
      voice: 13,
      keep: 'okSND',
    },
    scripts: { 0: (_, game) => game.stopSound(game.okSND) },
    done: (game) => game.tivvySaidOk(),
  }),
);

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
