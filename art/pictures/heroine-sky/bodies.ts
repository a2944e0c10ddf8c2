// Tivvy below her head in her ballet dress, whole and in the pieces that only the sky needs. (0, 0) lies in the middle under
// her chin.
import { edged, type Pictures, type Point } from '../../drawing.ts';
import { downwards } from '../../paints.ts';
import { dresses, shoes } from '../../palette.ts';
import { anchored, at, both } from '../../places.ts';
import { foot, limb, slipper, trunk } from '../../shapes/body.ts';
import { balletDress } from '../../shapes/gowns.ts';
import { belt, shoulderStrap } from '../../shapes/harness.ts';

const [pink] = dresses as [(typeof dresses)[number]];
const dress = balletDress();

/** With its joints where those of her jointed figure lie, so that one can take the place of the other. */
const leg = (knee: Point, ankle: Point, hangs: { turn?: number; scale?: Point } = {}) =>
  [
    limb([-23.4, 129, 15.5], [...knee, 11.5], { closed: true }),
    limb([...knee, 12.3], [...ankle, 7.5], { bulge: 2.4 }),
    at(...ankle, hangs, foot(), slipper(shoes[0]!)),
  ].join('');

const upperBody = (...worn: string[]) => at(0, 20, trunk()) + at(0, 64.4, dress, ...worn);

const standing = both(leg([-27.9, 166.8], [-30.5, 213.6])) + upperBody();
const hanging =
  both(leg([-25, 167], [-23, 213], { turn: -10, scale: [0.93, 1.12] })) + upperBody(belt(), both(shoulderStrap()));

/** What she wears under every dress: white satin with a frill around each leg, about the middle of her hips. */
const bloomers = (() => {
  const [light, mid, , edge] = pink.cloth;
  const satin = 'M-38-21Q0-13 38-21C41-8 42 4 40 15Q24 23 3 16Q0 12-3 16Q-24 23-40 15C-42 4-41-8-38-21z';
  const frill = 'M3 14Q23 21 40 13l1.5 5q-3.5 5-7 1.6q-4 4.6-8 1.2q-4 3.6-8 .2q-4 2.6-7.6-1q-4 1.6-7.4-2z';
  return edged(satin, downwards('#ffffff', '#ffffff', light), edge) + both(edged(frill, mid, edge, 1.4));
})();

export default {
  ggg: anchored(225, 377, [113.2, 4.2], [0.698, 0.6935], standing),
  _1009: anchored(253, 423, [127.2, 4.7], [0.621, 0.62], hanging),
  _149: anchored(260, 262, [131.1, 70.5], 0.604, dress, belt()),
  _150: anchored(57, 189, [151.9, 148.1], 0.267, shoulderStrap()),
  _13: anchored(210, 110, [102.2, 53.9], 0.447, bloomers),
  _153: anchored(109, 116, [32.4, 15.2], 0.3615, at(0, 0, { turn: -22 }, foot(), slipper(shoes[0]!))),
} satisfies Pictures;
