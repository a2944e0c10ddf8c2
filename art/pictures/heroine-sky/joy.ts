// How Tivvy shows her joy in the sky: a wide mouth, two open palms, and a word that flies out of her.
import { type Pictures, picture } from '../../drawing.ts';
import { lettering } from '../../lettering.ts';
import { gold, pink } from '../../palette.ts';
import { anchored, at, centred } from '../../places.ts';
import { babyMouth } from '../../shapes/baby-mouths.ts';
import { type HandPose, hand } from '../../shapes/hands.ts';

const openPalm: HandPose = {
  palm: [-4.2, 10.8, 7.4, 8],
  fingers: [
    [-16, 5.8],
    [-4, 7],
    [9, 7],
    [22, 5.6],
    [72, 4.4, -20],
  ],
};

export default {
  _175: centred(188, 89, 0.4337, babyMouth('laugh')),
  _176: anchored(117, 152, [91.5, 4], 0.2, hand(openPalm)),
  // The game shows it in a mirror.
  Bitmap49: picture(471, 125, at(235, 58, { scale: [-1, 1] }, lettering('WOW', 128, [gold, pink]))),
} satisfies Pictures;
