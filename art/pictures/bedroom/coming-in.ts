// Tivvy in her nightdress, turned to the side, in pieces: so she can leap into her room.
import type { Pictures } from '../../drawing.ts';
import { anchored, at } from '../../places.ts';
import { foot, limb, trunk } from '../../shapes/body.ts';
import { gown } from '../../shapes/nightdress.ts';
import { turnedBody } from '../../shapes/turned.ts';

export default {
  nightdressAside: anchored(184, 320, [76, 36], [0.584, 0.591], turnedBody(trunk(), gown())),
  /** It hangs from her hip. */
  bareLegAside: anchored(96, 206, [54, 26], 0.584, [
    limb([0, 0, 11.6], [-2, 66, 7.4], { bulge: 2 }) + at(-2, 65, { turn: 28 }, foot()),
  ]),
} satisfies Pictures;
