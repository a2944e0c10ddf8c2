// What shows how Tivvy feels: tears on her lower lids, the sign of her sleep, her cheer and her balloons.
import { fill, form, line, type Pictures, picture, type Shapes, shine, type Tone } from '../../drawing.ts';
import { lettering, letters } from '../../lettering.ts';
import { gold, pink } from '../../palette.ts';
import { anchored, at } from '../../places.ts';
import { welling } from '../../shapes/feelings.ts';
import { heart } from '../../shapes/nature.ts';

const z = (size: number) => {
  const { path, width } = letters('Z', size);
  return at(-width / 2, size * 0.33, line(path, '#7a5fc0', size * 0.2), fill(path, '#e9dcff'));
};

/** The game shows its letters in a mirror. */
const mirrorWriting = (width: number, height: number, ...shapes: Shapes[]) =>
  picture(width, height, at(width / 2, height / 2, { scale: [-1, 1] }, ...shapes));

const balloon: Tone = ['#ffd0e2', '#ff6f9f', '#e8437c', '#b52e62'];

export default {
  _15: anchored(109, 69, [54.5, 28], 0.2455, at(-4, 2, { scale: 0.78 }, welling)),
  _17pngcopy: anchored(109, 69, [54.5, 28], 0.303, at(-4, 2, welling)),
  Bitmap32_1: mirrorWriting(280, 300, at(34, -40, { turn: 8 }, z(180)), at(-74, 84, { turn: -10 }, z(112))),
  Bitmap48: mirrorWriting(583, 176, at(0, -8, lettering('Hurray!', 138, [gold, pink]))),
  _84: picture(190, 178, [
    line('M95 148C88 156 104 164 95 174', balloon[3], 5),
    form('M95 136L84 152H106z', balloon, 5),
    at(95, 72, form(heart(150), balloon, 6), shine('M-52-20C-50-38-38-46-24-46', 13, 0.75)),
  ]),
} satisfies Pictures;
