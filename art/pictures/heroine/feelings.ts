// What Tivvy's face can feel, in pieces for the left of the screen: brows, cheeks, tears, wet and sparkling pupils, and the
// mouths of her feelings and of sad talk in every lipstick.
import { pieceNamed } from '../../../src/library/characters/feelings.ts';
import type { Pictures, Shapes } from '../../drawing.ts';
import { lipsticks, tivvy } from '../../palette.ts';
import { anchored, at } from '../../places.ts';
import { type BabyMouth, babyMouth } from '../../shapes/baby-mouths.ts';
import { babyIris, eyeballOf, pupil } from '../../shapes/eyes.ts';
import { frontNose } from '../../shapes/face.ts';
import { type Brow, brow, type Cheek, cheeks, liftedLid, tear, underLid } from '../../shapes/feelings.ts';

/** Each stands with its middle in the middle of a picture this large, in the head's points. */
const piece = (width: number, height: number, ...shapes: Shapes[]) =>
  anchored(width / 0.4, height / 0.4, [width / 0.8, height / 0.8], 0.4, ...shapes);

const brows: readonly Brow[] = ['calm', 'high', 'sad', 'steep', 'knit', 'bent'];

/** How large the picture of a mouth is. */
const mouths: Partial<Record<BabyMouth, readonly [width: number, height: number]>> = {
  roar: [78, 56],
  giggle: [68, 34],
  wail: [64, 48],
  gasp: [36, 40],
  ask: [28, 28],
  proud: [72, 44],
  plead: [32, 24],
  delight: [64, 52],
  sadClosed: [44, 24],
  sadSmall: [44, 28],
  sadWide: [52, 40],
  sadRound: [32, 36],
};

export default {
  ...Object.fromEntries(brows.map((shape) => [pieceNamed('brow', shape), piece(32, 28, brow(shape))])),
  ...Object.fromEntries(
    (Object.keys(cheeks) as Cheek[]).map((shape) => [pieceNamed('cheek', shape), piece(64, 44, cheeks[shape])]),
  ),
  noseFront: piece(20, 20, frontNose),
  tearDrop: piece(22, 30, tear),
  liftedLid: piece(48, 42, liftedLid),
  underLid: piece(44, 40, underLid),
  ballWide: piece(48, 44, eyeballOf('wide')),
  pupilWet: piece(40, 38, at(0, 0, { scale: babyIris * 1.115 }, pupil(tivvy.iris, 'wet'))),
  pupilSpark: piece(40, 38, at(0, 0, { scale: babyIris * 1.1 }, pupil(tivvy.iris, 'spark'))),
  ...Object.fromEntries(
    (Object.entries(mouths) as [BabyMouth, readonly [number, number]][]).flatMap(([name, [width, height]]) =>
      lipsticks.map((lipstick, shade) => [
        `${pieceNamed('mouth', name)}${shade}`,
        piece(width, height, babyMouth(name, shade ? lipstick : undefined)),
      ]),
    ),
  ),
} satisfies Pictures;
