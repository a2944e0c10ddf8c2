// What hangs in the panels of the make-up room to be put on Tivvy: the same things that she then wears, seen by themselves.
import { fill, line, oval, type Pictures, type Shapes, type Tone } from '../../drawing.ts';
import { gold } from '../../palette.ts';
import { anchored, at, centred, numbered, spots } from '../../places.ts';
import { bow } from '../../shapes/dress.ts';
import { frontHead } from '../../shapes/face.ts';
import { resized } from '../../shapes/fairies.ts';
import { feltEyes, feltMouth } from '../../shapes/feelings.ts';
import { berry, hairBow, hairRubber, hairStyle, mint, sea, snow } from '../../shapes/hairstyles.ts';
import { necklace } from '../../shapes/jewels.ts';
import { flower } from '../../shapes/nature.ts';

const hanging = (number: number) => anchored(218, 245, [109, 82], 0.36, resized(1.92, necklace(number)));

/** Head and hair are pictures of one size that lie exactly over each other. The panel shows them squeezed. */
const onDummy = (...shapes: Shapes[]) => anchored(328, 368, [171, 205], [0.384, 0.333], resized(0.43, ...shapes));

const head = frontHead() + feltEyes('content') + feltMouth('content');

/** A headband that nobody wears stands open like a gate; its ends reach down to `high`. */
function headband(wide: number, high: number, [light, mid, , edge]: Tone): string {
  const arch = (side: number) => `C${wide * 1.16 * side} ${-high * 0.1} ${wide * 0.75 * side} ${-high}`;
  const path = `M${-wide * 0.8} ${high}${arch(-1)} 0 ${-high}S${wide * 1.16} ${-high * 0.1} ${wide * 0.8} ${high}`;
  return [
    line(path, edge, 7),
    line(path, mid, 4.6),
    line(
      `M${-wide * 0.86} ${high * 0.2}Q${-wide * 0.78} ${-high * 0.62}${-wide * 0.3} ${-high * 0.98}`,
      light,
      1.4,
      0.9,
    ),
  ].join('');
}

const dottedBand = [
  headband(18.5, 8.2, berry),
  ...spots('-17.4 2, 17.4 2, -13.6 -4.6, 13.6 -4.6, -5.4 -7.8, 5.4 -7.8').map(([x, y]) =>
    at(x, y, fill(oval(0, 0, 1.3), '#fff')),
  ),
].join('');

const flowerBand = [
  headband(19, 11.5, mint),
  ...spots('-17 2, 17 2, -11 -7, 11 -7, 0 -10').map(([x, y], i) => at(x, y, flower(i === 4 ? 6.4 : 5.4, snow, 5))),
].join('');

const bowBand = [headband(18, 10.5, sea), at(0, -6.6, resized(0.7, bow(snow, gold)))].join('');

export default {
  _516: hanging(1),
  ...numbered('_518', [3, 4, 5, 6, 7, 8, 9, 10], hanging),

  Bitmap166: onDummy(head),
  // Ears stay with the head.
  ...numbered('_301', [2, 3, 4, 5, 6, 7], (number) => onDummy(hairStyle(number, ''))),

  _539: centred(381, 123, 0.2, dottedBand),
  _540: centred(224, 278, 0.15, at(0, 1.4, resized(0.88, hairRubber(2)))),
  _541: centred(476, 331, 0.1, at(0, 0.8, { scale: 0.97 }, flowerBand)),
  _542: centred(241, 165, 0.19, bowBand),
  _543: centred(257, 211, 0.17, at(0, -0.6, resized(0.8, hairRubber(5)))),
  _544: centred(231, 215, 0.17, resized(0.88, hairRubber(6))),
  _736: centred(221, 126, 0.28, at(0, -3.4, resized(0.74, hairBow(6)))),
} satisfies Pictures;
