// Whom the hint bubbles of the frozen garden ask the player to touch. An oval window cuts the pictures, so faces are in the middle.
import { at, both, line, type Picture, type Pictures, type Point, picture } from '../../drawing.ts';
import { type Character, dazoz, duvad, zir } from '../../palette.ts';
import { pasted, virStanding, within, zavedaStanding, zazorStanding } from '../../portraits.ts';
import { eye, pupil } from '../../shapes/eyes.ts';
import { fairyMouth, type Placing, put } from '../../shapes/fairies.ts';
import { wing } from '../../shapes/nature.ts';
import dazozPictures from '../fairies/dazoz.ts';
import { wholeDuvad } from '../fairies/duvad.ts';
import hands from '../fairies/hands.ts';
import { rainbowWing } from '../fairies/wings.ts';
import zirPictures from '../fairies/zir.ts';

/** Eyes, brows and mouth of those who look to the left of the screen. */
const features = ({ iris, hair }: Character, lash: string, [x, y]: Point, size: number, [mouthX, mouthY]: Point) =>
  [
    ...(
      [
        [-21, 1, 0.78],
        [17.5, 0, 1],
      ] as const
    ).map(([dx, dy, narrow], i) =>
      at(
        x + dx * size,
        y + dy * size,
        { scale: [0.58 * narrow * size, 0.62 * size] },
        at(0, 0, { scale: [i ? -1 : 1, 1] }, eye('open', lash)),
        at(-2, 0, {}, pupil(iris)),
        line(i ? 'M-13-40Q0-47 15-39' : 'M-15-39Q0-47 13-40', hair[2], 4),
      ),
    ),
    at(mouthX, mouthY, {}, fairyMouth('smile', 0.46 * size)),
  ].join('');

const wings = (one: string, x: number, y: number, scale = 0.82) => at(x, y, {}, both(at(8, 0, { scale }, one)));

const heldOut: Placing = { x: -45.7, y: 54.6, skewX: 13.7, skewY: -166.3, pivotX: 3.9, pivotY: -9.5 };
const dazozStanding = [
  wings(wing(dazoz.wings!), 6, -6),
  pasted(dazozPictures._219, [9, -25], 0.509),
  within(
    [{ x: -28.9, y: 7.3, pivotX: 9.8, pivotY: -26.4 }, put(-24, 19.2, [0.298, 0.3], [-64.7, -66.7])],
    dazozPictures._222,
  ),
  pasted(dazozPictures.fsdfs, [-7.8, 64.4], [0.347, 0.346]),
  pasted(dazozPictures._223, [24.9, 34.4], 0.3),
  pasted(dazozPictures._218, [0.4, -53.2], 0.555),
  features(dazoz, '#2a1440', [-7.5, -48], 1, [-14.6, -20.8]),
  within([heldOut, put(2.6, 0.7, 0.63, [-11.5, 168.5]), put(33.4, -35.9, 0.473, [-10.7, 168.4])], hands._225),
  pasted(dazozPictures._217, [3, -62], 0.605),
].join('');

const zirStanding = [
  wings(rainbowWing, 8, -4),
  pasted(zirPictures._615, [7, -50], 0.446),
  pasted(zirPictures._621, [-32.4, 20.3], 0.3),
  pasted(zirPictures._623, [-42.2, 49], 0.3),
  pasted(zirPictures.Jaaswhew, [-8, 61.4], [0.348, 0.347]),
  pasted(zirPictures._620, [22.1, 18.8], 0.3),
  pasted(zirPictures._622, [35.3, 50.2], 0.3),
  pasted(zirPictures._616, [1.9, -54], 0.446),
  features(zir, '#181e3c', [-7.5, -48], 1, [-13.5, -22.7]),
  pasted(zirPictures._614, [4, -51], 0.445),
  within([{ x: -4, y: -91.4 }, put(34, 3, 0.5)], zirPictures.Bitmap187),
].join('');

const duvadStanding = [
  wings(wing(duvad.wings!), 0, -6, 0.62),
  wholeDuvad,
  features(duvad, '#5a2a18', [-8, -50], 0.8, [-12, -29]),
].join('');

/** As large as her wings allow; `middle` is the point of the figure that lies in the picture's middle. */
const portrait = (width: number, height: number, [x, y]: Point, figure: string, span = 158): Picture => {
  const size = width / span;
  return picture(width, height, at(width / 2 - x * size, height / 2 - y * size, { scale: size }, figure));
};

export default {
  Bitmap218: portrait(162, 203, [0, -50], virStanding, 162),
  Bitmap219: portrait(214, 300, [0, -28], zavedaStanding, 162),
  Bitmap220: portrait(249, 362, [0, -28], zazorStanding),
  Bitmap221: portrait(262, 323, [5, -24], dazozStanding),
  Bitmap222: portrait(211, 317, [0, -32], duvadStanding, 124),
  Bitmap223: portrait(286, 364, [0, -50], virStanding, 186),
  Bitmap224: portrait(265, 317, [8, -28], zirStanding),
} satisfies Pictures;
