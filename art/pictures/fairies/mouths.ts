// The fairies' mouths.
import { inPoints, type Pictures, picture } from '../../drawing.ts';
import { fairyMouth } from '../../shapes/fairies.ts';
import type { Expression } from '../../shapes/mouths.ts';

/** Seen from the front, its middle in the middle. */
const front = (expression: Expression, size = 0.5, shown = 0.3) =>
  picture(28 / shown, 18 / shown, inPoints(shown, [14 / shown, 9 / shown], fairyMouth(expression, size)));

/** Vir's from the side; her face shows them at three quarters of their size. */
const aside = (expression: Expression, size: readonly [number, number]) =>
  picture(120, 80, inPoints(0.3, [60, 40], fairyMouth(expression, size)));

export default {
  _209_1: front('smile'),
  _211___h: front('smile', 0.56),
  _213___h: front('speaking'),
  _214___h: front('open'),
  _215___h: front('murmuring'),
  _388: front('sad', 0.5, 0.2),
  _220: picture(93, 52, inPoints(0.3, [46.5, 26], fairyMouth('smile', [0.46, 0.5]))),
  _230: picture(104, 45, inPoints(0.3, [52, 22.5], fairyMouth('sad', 0.68))),
  _617: picture(74, 32, inPoints(0.3, [37, 17.5], fairyMouth('smile', [0.42, 0.46]))),
  _618: picture(84, 56, inPoints(0.3, [42, 28], fairyMouth('open', [0.46, 0.5]))),
  _583: picture(97, 46, inPoints(0.158, [48.5, 23], fairyMouth('smile', [0.3, 0.34]))),
  _201: picture(118, 69, inPoints(0.158, [59, 34.5], fairyMouth('open', [0.36, 0.4]))),
  _631: picture(135, 49, inPoints(0.1056, [67.5, 14], fairyMouth('sad', [0.38, 0.35]))),
  _605: aside('glance', [0.62, 0.62]),
  _612: aside('smile', [0.56, 0.62]),
  _602: aside('open', [0.6, 0.64]),
  _606: aside('laugh', [0.6, 0.64]),
  _608: aside('scared', [0.56, 0.6]),
} satisfies Pictures;
