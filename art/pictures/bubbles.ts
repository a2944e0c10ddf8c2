// Speech bubbles, and what stands in them where words would say less.
import { bubbleOutline } from '../../src/library/text/bubble.ts';
import { type Pictures, picture } from '../drawing.ts';

export default {
  _68: picture(287, 238, `<path d="${bubbleOutline}" fill="#fff" stroke="#00abb7" stroke-width="5"/>`),
} satisfies Pictures;
