// The rainbow as the card of the last chapter shows it, and the same in ice, which nothing shows any more. In the frozen
// garden the view comes so close to it that it is made of lines: src/library/scenes/frozen-garden/rainbow.ts.
import { band, outer, rainbow, bandsWide as width } from '../../../src/library/art/rainbow.ts';
import { fill, line, type Pictures, picture } from '../../drawing.ts';
import { downwards } from '../../paints.ts';
import { anchored, at, faded } from '../../places.ts';
import { star } from '../../shapes/nature.ts';

const foot = { x: 139.5, y: 151 };

/** A bow `inwards` pixels inside the rainbow's outer edge, from the left foot to the right one. */
const bow = (inwards: number, backwards = false) => {
  const [across, down] = [outer.wide - inwards, outer.high - inwards];
  const ends = [foot.x - across, foot.x + across];
  if (backwards) ends.reverse();
  return `${ends[0]} ${foot.y}A${across} ${down} 0 0 ${backwards ? 0 : 1} ${ends[1]} ${foot.y}`;
};
/** Everything between two bows. */
const arch = (from: number, to: number) => `M${bow(from)}L${bow(to, true)}z`;

const colours = [
  ...rainbow.map((colour, i) => line(`M${bow((i + 0.5) * band)}`, colour, band + 0.5)),
  line(`M${bow(0.8)}`, '#ffffff', 1.2, 0.7),
  faded(0.5, line(`M${bow(band * 1.2)}`, '#ffffff', 1.6)),
  // It fades into the light where it touches the ground.
  fill(`M0 128H279V153H0z`, downwards(['#ffffff', 0], ['#ffffff', 0.5])),
].join('');

/** Under ice, one sees its colours no more. */
const frozen = [
  fill(arch(-2.6, width + 2.6), downwards(['#ffffff', 0.86], ['#d4f0ff', 0.74], ['#a4d8f8', 0.78])),
  line(`M${bow(width * 0.3)}`, '#ffffff', 3, 0.5),
  ...[-2.6, width + 2.6].map((edge) => line(`M${bow(edge)}`, '#5f9fd4', 1.1)),
].join('');

export default {
  rainbowice: picture(279, 153, colours),
  Bitmap216: anchored(1395, 756, [2.4 / 0.205, 1 / 0.2053], [0.205, 0.2053], frozen),
  Bitmap217: picture(56, 44, [
    at(28, 22, fill(star(21, 4, 0.2), '#ffffff'), at(13, -9, fill(star(8, 4, 0.2), '#ffffff'))),
  ]),
} satisfies Pictures;
