// Vir, the ice fairy, from the front: she is told about her waist, with her face above it.
import { fill, form, type Pictures, type Point, picture, type Shapes, shine } from '../../drawing.ts';
import { skin, vir } from '../../palette.ts';
import { anchored, at, both, inside, mirrored } from '../../places.ts';
import { limb } from '../../shapes/body.ts';
import { fairyFace, fairyHand, fairyHead, partOf, resized } from '../../shapes/fairies.ts';
import { strands } from '../../shapes/hair.ts';
import { crown } from '../../shapes/nature.ts';
import { iceDress } from './vir.ts';

const { hair } = vir;

/** Hair combed back on both sides of a parting. */
const fringe =
  'M0-61C31-61 51-44 51-14C51-2 50 8 46.5 18C45 8 45-2 43-10C36-18 26-28 19-41C10-31-6-27-24-26C-26-28-27-30-28-33C-36-26-41-18-43-9C-45 0-45 8-46.5 18C-50 8-51-2-51-14C-51-44-31-61 0-61z';

/**
 * The shadow is the fringe itself, moved slightly down and cut to the face. The hair then covers
 * all but a narrow strip of it below the hairline, so the order matters.
 */
const face = resized(1.09, [
  fairyHead('vir'),
  inside(fairyFace, at(0.6, 3.4, fill(fringe, skin[3], 0.25))),
  form(fringe, hair),
  strands('M19-43C6-35-10-32-24-31M20-45C8-53-12-54-28-44M22-43C34-34 44-24 47-10', hair, 1.3),
  shine('M-38-32C-30-44-18-50-4-52', 4, 0.9),
]);

const onChest = (...shapes: Shapes[]) => at(3, 18, ...shapes);
/**
 * Wider than the skirt of the side view, 29 against 26, with the same length and icicles.
 */
const skirt = onChest(iceDress.iceGown(29, 42, 8));

/**
 * The closing 3.8 is also the last figure of the forearm in `_635`, where it meets the hand.
 */
const handOf = (
  width: number,
  height: number,
  wrist: Point,
  pose: Parameters<typeof fairyHand>[0],
  turn = -6,
  size = 0.54,
) => anchored(width, height, wrist, 0.3, fairyHand(pose, turn, size, 3.8));

/**
 * Ends in the same point and thickness, [15, 90, 5.2], with which the shin begins. Change both
 * together, or the knee comes apart.
 */
const thigh = limb([14, 66, 6.4], [15, 90, 5.2], { closed: true });
const shin = limb([15, 90, 5.2], [15, 121, 3.9]);
/**
 * The two moves of 3 cancel out for the one leg and make the other its mirror image about x = 3: a
 * knee at 15 gets its partner at -9.
 */
const legs = at(3, 0, both(at(-3, 0, thigh, shin, at(13.8, 122.4, mirrored(iceDress.skate)))));

/**
 * Upper arm and forearm, `_634` and `_635`, likewise share their elbow at [34.5, 20.5]. The skirt
 * and the legs are both framed about x = 3, the line about which the legs are mirrored.
 */
export default {
  _632: partOf(257, 239, 0.444, [1, -66.6], at(1, -61.6, face)),
  _548: anchored(214, 133, [107, 119], [0.379, 0.351], resized([1.08, 0.98], crown(vir.dress, ['#58b7ec', '#ffffff']))),
  Miadressnew: partOf(201, 478, [0.352, 0.346], [3, 58], legs),

  _634: partOf(
    79,
    99,
    0.3,
    [31, 12],
    limb([26, 5.5, 5], [34.5, 20.5, 4.6], { closed: true }),
    iceDress.cap(27.4, 5.8, -20),
  ),
  _635: partOf(98, 145, 0.3, [39.5, 35.5], limb([34.5, 20.5, 4.6], [42, 51, 3.8])),
  _636: handOf(57, 67, [34, 4], 'dancing', -6, 0.5),
  _648: handOf(62, 66, [36, 4], 'loose', -17),
  _646: handOf(73, 73, [40, 4], 'fromBack', -8),

  // In her short dress
  // The sharper picture lies below, so the larger one leaves its place free.
  Bitmap188: anchored(111, 79, [55.5, 44], 0.5, iceDress.upper),
  Bitmap22: picture(67, 89, at(33.5, 48, inside('M-34-48H34V-21.7H-34zM-34 17.2H34V41H-34z', iceDress.upper))),
  _637: partOf(208, 113, 0.3, [3, 53], skirt),
  _638: partOf(95, 122, 0.3, [15, 78], thigh),
  _639: partOf(88, 122, 0.3, [15, 107.5], shin),
} satisfies Pictures;
