// The fairies' mouths.
import { inPoints, type Pictures, picture } from '../../drawing.ts';
import { fairyMouth } from '../../shapes/fairies.ts';
import type { Expression } from '../../shapes/mouths.ts';

/** Seen from the front, its middle in the middle. */
const front = (expression: Expression, size = 0.5, shown = 0.3) =>
  picture(28 / shown, 18 / shown, inPoints(shown, [14 / shown, 9 / shown], fairyMouth(expression, size)));

export default {
  _209_1: front('smile'),
  _211___h: front('smile', 0.56),
  _213___h: front('speaking'),
  _214___h: front('open'),
  _215___h: front('murmuring'),
  _388: front('sad', 0.5, 0.2),
} satisfies Pictures;
