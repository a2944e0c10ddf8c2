// The fairies' eyes in pieces: lids in their states, irises, brows and tears. Where each piece lies and how large it is shown is
// told once, in the figures of the game.
import { fill, form, oval, type Pictures, type Point, picture, shine } from '../../drawing.ts';
import { around } from '../../paints.ts';
import { anchored, asShown, at, centred } from '../../places.ts';
import '../../../src/library/art/fairy-eyes.ts';
import type { Plan } from '../../../src/kit/plan.ts';
import { dazozEyes } from '../../../src/library/characters/fairies/dazoz.ts';
import { duvadEyes } from '../../../src/library/characters/fairies/duvad.ts';
import type { EyePieces, Piece } from '../../../src/library/characters/fairies/eyes.ts';
import { faces } from '../../../src/library/characters/fairies/faces.ts';
import { virEyes } from '../../../src/library/characters/fairies/vir.ts';
import { virFrontEyes } from '../../../src/library/characters/fairies/vir-front.ts';
import { zavedaEyes } from '../../../src/library/characters/fairies/zaveda.ts';
import { zazorEyes } from '../../../src/library/characters/fairies/zazor.ts';
import { zirEyes } from '../../../src/library/characters/fairies/zir.ts';
import { plans } from '../../../src/library/symbols.ts';
import { fairyBrow, fairyCheek, fairyEye, fairyIris } from '../../shapes/fairy-faces.ts';

/** A drop that hangs by its tip. */
const tear = [
  form(
    'M0-9.4C3.5-4 7.5-1 7.5 3.4C7.5 7.4 4.2 9.4 0 9.4C-4.2 9.4-7.5 7.4-7.5 3.4C-7.5-1-3.5-4 0-9.4z',
    ['#ffffff', '#c4ecff', '#7cc6f4', '#4a94cc'],
    1.3,
  ),
  shine('M-3.4 3.6Q-3.2 0.6-1.4-1.4', 1.8, 0.95),
].join('');

/** The soft shade around an eye, which stays while it blinks; the middle of the eye lies at `origin`. */
const shade = (width: number, height: number, shown: number | Point, origin: Point) =>
  anchored(width, height, origin, shown, fill(oval(0, -7, 11, 8.5), around('#ef8f93', 0.25)));

/**
 * How a piece lies without what it shows, so that an eye piece and a layer of a symbol can go
 * through the same `whole` below.
 */
type Placed = Omit<Piece, 'show'>;

/** Draws the parts of one fairy's eyes, each on a picture of some size, as her clips show it there. */
function partsOf({ who, size, lids, pupil, brow, worriedBrow, warmCheeks }: EyePieces) {
  // Makes one picture. The fairy's own drawing is first brought to her `size`, then handed to
  // `asShown` together with every step by which the game places it. The drawn shapes therefore
  // keep the measure of her face, and the steps alone decide where they land in the picture.
  const part = (width: number, height: number, { show, ...piece }: Piece, drawn: string) => {
    // Fills in what a placement leaves out: `scaleX` and `scaleY` fall back on `scale`, and that
    // on 1, which works because defaults are read from left to right. A centred piece turns about
    // the middle of its picture, so a lid of 99 by 58 gets the pivot (49.5, 29), and this replaces
    // a pivot of its own, being spread last. Without the flag nothing is added.
    const whole = ({ scale = 1, scaleX = scale, scaleY = scale, centred, ...place }: Placed) => ({
      ...place,
      scaleX,
      scaleY,
      ...(centred && { pivotX: width / 2, pivotY: height / 2 }),
    });
    // The lookup runs while this module loads, so `plans` must hold the symbol by then. A name
    // that is not found raises no error: only the piece's own placement is used.
    const symbol = plans.get(show) as Plan | undefined;
    // The piece comes first and the layers of its symbol after it, from the outside in, as in the
    // other lists given to `asShown`. Layers count as further steps of one chain, not as drawings
    // side by side.
    const places = [piece, ...(symbol?.layers ?? [])].map(whole);
    return picture(width, height, asShown(places, at(0, 0, { scale: size }, drawn)));
  };
  return {
    // The type admits each state that `EyePieces` knows, even one that this fairy lacks. Asking
    // for such a state throws while the module loads, since `part` takes a missing piece apart.
    lid: (state: keyof typeof lids, width: number, height: number) =>
      part(width, height, lids[state]!, fairyEye(who, state)),
    iris: (width: number, height: number) => part(width, height, pupil, fairyIris(who)),
    brow: (width: number, height: number) => part(width, height, brow, fairyBrow(who)),
    // Only the first warm cheek is drawn, moved sideways by the `apart` of her face. The list may
    // be missing for a fairy, which does no harm until this is called for her.
    warmCheek: (width: number, height: number) =>
      part(width, height, warmCheeks![0], at(faces[who].apart, 0, fairyCheek(who, true))),
    worriedBrow: (width: number, height: number) => part(width, height, worriedBrow, fairyBrow(who, 'worried')),
  };
}

/**
 * Here the figures are only bound; nothing is drawn until a lid, iris or brow is asked for below.
 */
const zaveda = partsOf(zavedaEyes);
const zazor = partsOf(zazorEyes);
const dazoz = partsOf(dazozEyes);
const zir = partsOf(zirEyes);
const duvad = partsOf(duvadEyes);
const vir = partsOf(virEyes);
/**
 * Vir has a second set of figures for the view from the front, so her lids and brow are placed
 * apart from those of the side view.
 */
const virFront = partsOf(virFrontEyes);

/**
 * The numbers are the width and height of each picture. For a centred piece they also set the
 * pivot: ten more in width moves it five to the right, so a size can't be changed by itself. The
 * shades and the tear bypass `partsOf` and carry their own scale. At 0.293 the shade's half width
 * of 11 becomes about 37.5 pixels, which about x = 40 runs from 2.5 to 77.5 in a picture 80 wide.
 */
export default {
  _207: zaveda.lid('open', 99, 58),
  _208: zaveda.lid('half', 99, 52),
  _209: zaveda.lid('shut', 98, 54),
  _210: zaveda.iris(40, 37),
  _212: zaveda.brow(50, 20),
  zavedaBrowWorried: zaveda.worriedBrow(73, 44),
  _211: shade(80, 77, 0.293, [40, 68]),

  _207pngcopy: zazor.lid('open', 99, 58),
  _208pngcopy: zazor.lid('half', 99, 52),
  _209pngcopy: zazor.lid('shut', 98, 54),
  zazorEyeMerry: zazor.lid('merry', 121, 65),
  _462: zazor.iris(88, 85),
  _461: zazor.brow(114, 42),
  zazorBrowWorried: zazor.worriedBrow(61, 40),

  dazozEyeOpen: dazoz.lid('open', 138, 113),
  dazozEyeHalf: dazoz.lid('half', 136, 113),
  dazozEyeShut: dazoz.lid('shut', 130, 101),
  _382: dazoz.iris(92, 92),
  _392: dazoz.brow(47, 29),
  dazozBrowWorried: dazoz.worriedBrow(80, 45),
  _390: shade(89, 96, 0.344, [45, 67]),

  _394: zir.lid('open', 161, 112),
  _395: zir.lid('half', 210, 132),
  _396: zir.lid('shut', 196, 135),
  zirEyeMerry: zir.lid('merry', 130, 60),
  _409_: zir.iris(50, 50),
  _408_: zir.brow(57, 25),
  zirBrowWorried: zir.worriedBrow(72, 42),

  _232: duvad.lid('open', 149, 92),
  _233: duvad.lid('half', 150, 83),
  _234: duvad.lid('shut', 145, 80),
  duvadEyeMerry: duvad.lid('merry', 172, 96),
  _235: duvad.iris(80, 79),
  _236: duvad.brow(97, 45),
  duvadBrowWorried: duvad.worriedBrow(96, 66),
  Bitmap53: shade(79, 85, [0.36, 0.33], [36.4, 62.2]),
  Bitmap54: shade(75, 79, [0.4, 0.33], [31.2, 55]),

  _180: vir.lid('open', 143, 89),
  _181: vir.lid('half', 130, 72),
  _182: vir.lid('shut', 132, 73),
  virEyeWide: vir.lid('wide', 166, 146),
  _603: vir.iris(95, 94),
  _369: vir.brow(145, 67),
  virCheekWarm: vir.warmCheek(160, 116),
  virBrowWorried: vir.worriedBrow(101, 56),

  _640: virFront.lid('open', 116, 92),
  _641: virFront.lid('half', 118, 92),
  _643: virFront.lid('shut', 118, 93),
  _644: virFront.brow(76, 28),

  _231: centred(109, 69, 0.3, tear),
} satisfies Pictures;
