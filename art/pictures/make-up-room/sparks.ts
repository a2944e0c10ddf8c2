// The small lights that fly apart over a chosen flower; they are seen at a sixth of this size.
import { fill, line, oval, type Picture, type Pictures, picture } from '../../drawing.ts';
import { around } from '../../paints.ts';
import { at } from '../../places.ts';
import { heart, star } from '../../shapes/nature.ts';

const light = (width: number, height: number, colour: string, shape: string): Picture =>
  picture(
    width,
    height,
    fill(oval(width / 2, height / 2, width / 2, height / 2), around(colour, 0.9)),
    at(width / 2, height / 2, line(shape, colour, 6), fill(shape, '#ffffff')),
  );

export default {
  _273: light(93, 103, '#ff9cc4', star(42, 4, 0.22)),
  _275: light(90, 93, '#ffd95a', star(38, 5, 0.5)),
  _276: light(84, 83, '#c7a2f5', oval(0, 0, 21)),
  _277: light(129, 139, '#ffe07a', star(58, 4, 0.2)),
  _279: light(112, 97, '#ff8fbf', heart(62)),
} satisfies Pictures;
