// The fairies' mouths, each in the middle of its picture.
import type { Fairy } from '../../../src/library/characters/fairies/faces.ts';
import type { Pictures, Point } from '../../drawing.ts';
import { at, centred } from '../../places.ts';
import { type Feeling, fairyMouth } from '../../shapes/fairy-faces.ts';

/** `shown` is how large the game shows the pixels, `size` how large her face is beside the one she is drawn on. */
const drawn = (
  [width, height]: Point,
  shown: number | Point,
  who: Fairy,
  feeling: Feeling,
  size: number | Point = 0.5,
  [x, y]: Point = [0, 0],
) => centred(width, height, shown, at(x, y, { scale: size }, fairyMouth(who, feeling)));

/**
 * A missing `size` is passed on as undefined, so the 0.5 of `drawn` applies. The mouth is moved up
 * by 1 in the measure of the face, which at 0.3 is a little over three pixels.
 */
const front = (who: Fairy, feeling: Feeling, size?: number | Point) =>
  drawn([112, 76], 0.3, who, feeling, size, [0, -1]);
/**
 * For faces that are turned aside: a slightly smaller mouth, and no move upwards. Its own 0.46
 * takes the place of the default in `drawn`.
 */
const turned = (who: Fairy, feeling: Feeling, size: number | Point = 0.46) => drawn([100, 72], 0.3, who, feeling, size);

/** Vir's from the side; her face shows them at three quarters of their size. */
const virAside = (feeling: Feeling, size: number | Point = 0.62) => drawn([136, 96], 0.3, 'vir', feeling, size);

/**
 * `size` and `shown` work against each other. A mouth at 0.5 that is shown at 0.3 is drawn with
 * about 1.67 pixels to a unit; the same mouth shown at 0.2, as in `_388`, needs 2.5 to look
 * equally large. So `shown` has to follow the scale at which the game shows that picture, and a
 * change of looks belongs in `size`. A pair squeezes width and height separately: [0.42, 0.32]
 * makes a speaking mouth narrower and much flatter than the plain 0.5, which gives one feeling
 * several shapes. Where the game squeezes the picture itself, `shown` is the pair, as in `_647`.
 */
export default {
  _209_1: front('zaveda', 'rest'),
  _211___h: front('zaveda', 'rest', [0.54, 0.58]),
  _213___h: front('zaveda', 'speaking'),
  _214___h: front('zaveda', 'laughing', [0.4, 0.42]),
  _215___h: front('zaveda', 'speaking', [0.42, 0.32]),
  _388: drawn([112, 76], 0.2, 'zaveda', 'worried'),
  zavedaLaughs: front('zaveda', 'laughing'),
  zavedaGrieves: front('zaveda', 'grieving', [0.5, 0.44]),
  zavedaMourns: front('zaveda', 'grieving', [0.36, 0.34]),

  zazorSmiles: front('zazor', 'rest'),
  zazorBeams: front('zazor', 'rest', [0.54, 0.58]),
  zazorSpeaks: front('zazor', 'speaking'),
  zazorCalls: front('zazor', 'laughing', [0.42, 0.44]),
  zazorMurmurs: front('zazor', 'speaking', [0.42, 0.32]),
  zazorWorries: front('zazor', 'worried'),
  zazorLaughs: front('zazor', 'laughing'),
  zazorGrieves: front('zazor', 'grieving', [0.42, 0.4]),

  _220: drawn([93, 52], 0.3, 'dazoz', 'rest', 0.48),
  _613: drawn([91, 64], 0.198, 'dazoz', 'speaking', [0.32, 0.36]),
  dazozSpeaks: turned('dazoz', 'speaking'),
  dazozLaughs: turned('dazoz', 'laughing'),
  dazozWorries: turned('dazoz', 'worried'),
  dazozGrieves: turned('dazoz', 'grieving', [0.3, 0.36]),

  _617: drawn([74, 32], 0.3, 'zir', 'rest', 0.45),
  _618: drawn([84, 56], 0.3, 'zir', 'speaking', 0.48),
  zirLaughs: turned('zir', 'laughing'),
  zirWorries: turned('zir', 'worried'),
  zirGrieves: turned('zir', 'grieving', [0.38, 0.36]),

  _583: drawn([97, 46], 0.158, 'duvad', 'rest', 0.36, [0, -0.4]),
  _201: drawn([118, 69], 0.158, 'duvad', 'laughing', 0.33, [0, -1]),
  _631: drawn([135, 49], 0.1056, 'duvad', 'worried', [0.32, 0.27]),
  duvadGrieves: drawn([92, 60], 0.158, 'duvad', 'grieving', [0.24, 0.22]),
  _584: drawn([92, 60], 0.158, 'duvad', 'speaking', 0.36),

  _605: virAside('rest'),
  _612: virAside('rest', [0.76, 0.74]),
  _602: virAside('speaking', [0.74, 0.7]),
  _606: virAside('laughing'),
  _608: virAside('worried', [0.74, 0.8]),
  _230: drawn([104, 45], 0.3, 'vir', 'worried', [0.74, 0.8]),
  virSmiles: virAside('warm'),
  virGrieves: virAside('grieving', [0.4, 0.38]),

  _633: drawn([96, 48], 0.3, 'vir', 'rest', [0.64, 0.6]),
  _647: drawn([144, 55], [0.2, 0.195], 'vir', 'rest', 0.545),
  _645: drawn([118, 40], 0.2, 'vir', 'worried', [0.56, 0.5]),
  virSpeaks: front('vir', 'speaking', 0.6),
  virHalfSmiles: front('vir', 'warm', [0.42, 0.44]),
  virLaughs: front('vir', 'laughing', 0.545),
} satisfies Pictures;
