// Tivvy's bottle of soap bubbles. The game draws the liquid itself, so the glass is see-through. (0, 0) lies in the neck,
// as in the bottle's own clip.
import { bubbleBottle } from '../../../src/library/art/globe-outlines.ts';
import { edged, fill, form, line, type Pictures, shine } from '../../drawing.ts';
import { downwards, spread } from '../../paints.ts';
import { anchored, at, centred, inside } from '../../places.ts';
import { heart, soapBubble } from '../../shapes/nature.ts';

const { belly, glass } = bubbleBottle;

const bottle = [
  // Without it the stopper would float.
  fill('M-24-40H24C24-14 28-8 44-1Q0 9-44-1C-28-8-24-14-24-40z', '#d9f3ff', 0.6),
  edged(belly, spread(-30, 30, 140, ['#ffffff', 0.05], ['#e8f6ff', 0.12], ['#a9d8f4', 0.42]), glass, 6.6),
  line('M-86 56C-84 36-70 20-50 12', '#fff', 9, 0.75),
  line('M-88 76Q-87 82-85 87', '#fff', 8, 0.6),
  line('M82 84C76 106 56 120 34 126', '#fff', 5, 0.45),
  form('M-29-52H29V-38Q0-31-29-38z', ['#ffffff', '#dff0fb', '#a9cfe9', glass], 5),
  form(
    'M-22-86C-22-98-12-101 0-101C12-101 22-98 22-86L25-52Q0-45-25-52z',
    ['#ffd0e2', '#ff86b8', '#e84f92', '#a82c66'],
    4,
  ),
  shine('M-13-88Q-14-74-15-62', 6, 0.6),
  at(0, 62, fill(heart(46), '#ff86b8', 0.85), line(heart(46), '#fff', 3.4), shine('M-14-11q3-4 8-4', 4.5, 0.7)),
].join('');

export default {
  _370: anchored(229, 271, [103 / 0.906, 105 / 0.906], 0.906, bottle),
  _369_1: anchored(261, 122, [101 / 0.771, -45 / 0.771], 0.771, [
    inside('M-110 46H110V150H-110z', fill(belly, downwards('#b8e86a', '#5cc25a', '#1f9a4a'))),
  ]),
  Bitmap88: centred(100, 100, 1, soapBubble(46, 46, 3.4)),
} satisfies Pictures;
