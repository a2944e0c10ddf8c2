// Tivvy as she spins about herself: each of these is seen for a moment.
import type { Pictures } from '../../drawing.ts';
import { anchored, at } from '../../places.ts';
import { balletDress } from '../../shapes/gowns.ts';
import { turnedBody } from '../../shapes/turned.ts';
import { fromBehind, halfAside, halfAway } from '../../shapes/turning.ts';

/** In these pictures she is a little smaller than in the others, so that all of her finds room. */
const size = 0.93;
const whole = (width: number, height: number, figure: string) =>
  anchored(width, height, [width / 2, height - 226 / 0.9], 0.9, at(0, 0, { scale: size }, figure));

export default {
  _324: anchored(197, 195, [90, 57], 0.757, at(0, 0, { scale: 0.93 }, turnedBody(balletDress()))),
  _328: whole(298, 478, halfAside()),
  _329: whole(305, 463, fromBehind()),
  _330: whole(293, 451, halfAway()),
} satisfies Pictures;
