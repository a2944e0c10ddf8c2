// Whom the hint bubbles of the frozen garden ask the player to touch. An oval window cuts the pictures, so faces are in the middle.
import { type Picture, type Pictures, type Point, picture } from '../../drawing.ts';
import { duvad } from '../../palette.ts';
import { at, both, put, within } from '../../places.ts';
import { dazozStanding, features, pasted, virStanding, zavedaStanding, zazorStanding } from '../../portraits.ts';
import { crown, wing } from '../../shapes/nature.ts';
import { posedDuvad } from '../fairies/duvad.ts';
import { rainbowWing } from '../fairies/wings.ts';
import zirPictures from '../fairies/zir.ts';

const wings = (one: string, x: number, y: number, scale = 0.82) => at(x, y, both(at(8, 0, { scale }, one)));

const zirStanding = [
  wings(rainbowWing, 8, -4),
  pasted(zirPictures._615, [7, -50], 0.446),
  pasted(zirPictures._621, [-32.4, 20.3], 0.3),
  pasted(zirPictures._623, [-42.2, 49], 0.3),
  pasted(zirPictures.Jaaswhew, [-8, 61.4], [0.348, 0.347]),
  pasted(zirPictures._619, [-8, 45], 0.448),
  pasted(zirPictures._620, [22.1, 18.8], 0.3),
  pasted(zirPictures._622, [35.3, 50.2], 0.3),
  pasted(zirPictures._616, [1.9, -54], 0.446),
  features('zir', [1, -52]),
  pasted(zirPictures._614, [4, -51], 0.445),
  within([{ x: -4, y: -91.4 }, put(34, 3, 0.5)], zirPictures.Bitmap187.svg),
].join('');

const duvadStanding = [
  wings(wing(duvad.wings!), 0, -6, 0.62),
  posedDuvad({}, features('duvad', [-2, -51.5], 0.7)),
  at(2, -92, crown()),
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
