// The particles of which bursts of magic are made.
import { fill, line, oval, type Picture, type Pictures, picture } from '../drawing.ts';
import { around, spread } from '../paints.ts';
import { at } from '../places.ts';
import { blossoms } from '../shapes/dreamland.ts';
import { flower, heart, star } from '../shapes/nature.ts';

/** A bright shape in its own glow, filling its picture. */
const spark = (width: number, height: number, shape: string, colour: string): Picture => {
  // Half the size serves both as the middle and as the glow's radii, so 93 by 103 gives 46.5 and
  // 51.5 and the glow just touches all four edges.
  const [across, down] = [width / 2, height / 2];
  // The shape must be a path drawn about 0 0. Its white fill covers the inner half of the coloured
  // line, which leaves about 2.5 of the 5 to see.
  return picture(width, height, [
    fill(oval(across, down, across, down), around(colour, 0.85)),
    at(across, down, line(shape, colour, 5), fill(shape, '#ffffff')),
  ]);
};

/** Rose outside and golden inside, as if the sun shone through its petals. */
const flowerOfLight = (() => {
  // It starts and ends at 0 0 with its tip 190 above, so turning it swings it about the flower's
  // middle.
  const petal = 'M0 0C-46-40-60-120 0-190C60-120 46-40 0 0z';
  // Six petals, 60 degrees apart. The colours spread from the flower's middle to 195, just past
  // the tip, and shrink along with the petal.
  const ring = (size: number, first: number, colours: Parameters<typeof spread>[3][]) =>
    [0, 60, 120, 180, 240, 300].map((turn) =>
      at(0, 0, { turn: turn + first, scale: size }, fill(petal, spread(0, 0, 195, ...colours))),
    );
  // The larger ring lies behind, turned by 30 degrees, so its petals show in the gaps of the front
  // ring, whose tips reach only 190 * 0.86 = 163. The white light comes last and covers the point
  // where all petals meet.
  return [
    fill(oval(0, 0, 198), around('#fff6b0', 0.9, ['#ffe07a', 0.5], ['#ffb070', 0])),
    ...ring(1, 30, [
      ['#fff6b0', 0.95],
      ['#ffd060', 0.8],
      ['#ff9a90', 0.66],
      ['#ff7fb4', 0.5],
    ]),
    ...ring(0.86, 0, [
      ['#fffbe0', 1],
      ['#ffe98a', 0.9],
      ['#ffc06a', 0.75],
      ['#ff9ab8', 0.6],
    ]),
    fill(oval(0, 0, 96), around('#ffffff', 1, ['#fffbd8', 0.8], ['#fff2a8', 0])),
  ];
})();

/**
 * The flower of light is drawn about 0 0 and moved by 200 both ways; its glow of radius 198 then
 * leaves 2 free at each edge. The blossom in _733 keeps its own colours, which spark would not
 * allow, as it fills its shape with white.
 */
export default {
  // Soft lights, which are shown much larger than they are drawn.
  'honey-light': picture(100, 100, [
    fill(oval(50, 50, 50), around('#ffe98a', 0.85, ['#ffd95e', 0.5], ['#ffc94a', 0.16], ['#ffc94a', 0])),
  ]),
  'gold-dust': picture(40, 40, [
    fill(oval(20, 20, 20), around('#ffffff', 1, ['#fff2a8', 0.95], ['#ffd23e', 0.4], ['#ffc23e', 0])),
  ]),
  'flower-of-light': picture(400, 400, at(200, 200, ...flowerOfLight)),
  _273: spark(93, 103, star(42, 4, 0.22), '#ff9cc4'),
  _275: spark(90, 93, star(38, 5, 0.5), '#ffd95a'),
  _276: spark(84, 83, oval(0, 0, 21), '#c7a2f5'),
  _277: spark(129, 139, star(58, 4, 0.2), '#ffe07a'),
  _279: spark(112, 97, heart(62), '#ff8fbf'),
  _274: spark(72, 69, star(31, 4, 0.22), '#ffd95a'),
  _278: spark(88, 98, star(36, 5, 0.5), '#ff9cc4'),
  _730: spark(152, 168, star(66, 4, 0.2), '#ffe07a'),
  _731: spark(86, 95, heart(58), '#ff8fbf'),
  _732: spark(112, 116, star(47, 5, 0.5), '#8fe0a0'),
  _733: picture(157, 174, fill(oval(78.5, 87, 78), around('#fff2a8', 0.9)), at(78.5, 87, flower(56, blossoms[0]!, 5))),
} satisfies Pictures;
