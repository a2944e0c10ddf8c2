// What hangs in the panels of the make-up room to be put on Tivvy: the same things that she then wears, seen by themselves.
import type { Pictures, Shapes } from '../../drawing.ts';
import { anchored, at, centred, numbered } from '../../places.ts';
import { frontHead } from '../../shapes/face.ts';
import { resized } from '../../shapes/fairies.ts';
import { feltEyes, feltMouth } from '../../shapes/feelings.ts';
import { hairBow, hairRubber, hairStyle } from '../../shapes/hairstyles.ts';
import { necklace } from '../../shapes/jewels.ts';

const hanging = (number: number) => anchored(218, 245, [109, 82], 0.36, resized(1.92, necklace(number)));

/** Head and hair are pictures of one size that lie exactly over each other. The panel shows them squeezed. */
const onDummy = (...shapes: Shapes[]) => anchored(328, 368, [171, 205], [0.384, 0.333], resized(0.43, ...shapes));

const head = frontHead() + feltEyes('content') + feltMouth('content');

/** A band is the same picture in its ring, on the finger and on her head, so its lines are a little thicker than hers. */
const headband = (width: number, height: number, onHead: number, number: number) =>
  centred(width, height, 0.76 * onHead, at(0, -21, resized(0.76, hairRubber(number))));

export default {
  _516: hanging(1),
  ...numbered('_518', [3, 4, 5, 6, 7, 8, 9, 10], hanging),

  Bitmap166: onDummy(head),
  // Ears stay with the head.
  ...numbered('_301', [2, 3, 4, 5, 6, 7], (number) => onDummy(hairStyle(number, ''))),

  _539: headband(381, 123, 0.65, 1),
  _540: centred(224, 278, 0.15, at(0, 1.4, resized(0.88, hairRubber(2)))),
  _541: headband(476, 331, 0.375, 3),
  _542: headband(241, 165, 0.74, 4),
  _543: centred(257, 211, 0.17, at(0, -0.6, resized(0.8, hairRubber(5)))),
  _544: centred(231, 215, 0.17, resized(0.88, hairRubber(6))),
  // Shown nowhere.
  _295: headband(215, 78, 1.02, 1),
  _297: headband(215, 89, 1, 3),
  _298: headband(215, 90, 1, 4),
  _736: centred(221, 126, 0.28, at(0, -3.4, resized(0.74, hairBow(6)))),
} satisfies Pictures;
