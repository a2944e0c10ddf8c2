// Tivvy and what she is made of: every hand, every mouth in every lipstick, every stocking, and how far her joints can bend.
import type { Boards, Part } from '../board.ts';
import { picture, type Shapes } from '../drawing.ts';
import { lipsticks } from '../palette.ts';
import { at, both, inPoints, times } from '../places.ts';
import { babyMouth, babyMouths } from '../shapes/baby-mouths.ts';
import { limb, sock } from '../shapes/body.ts';
import { hand, handPoses } from '../shapes/hands.ts';
import { stocking } from '../shapes/stockings.ts';
import { symbol } from '../symbols.ts';

const drawn = (width: number, height: number, ...shapes: Shapes[]): Part => [picture(width, height, ...shapes)];
/**
 * Object.keys gives plain strings; the cast keeps the exact names. Their order in the object
 * decides where each one is drawn.
 */
const names = <Name extends string>(of: Record<Name, unknown>) => Object.keys(of) as Name[];

const forearm = limb([0, -42, 7.5], [0, 0, 5.5], { bulge: 1.9 });
/**
 * Nine to a line: the tenth pose goes to (36, 150). The wrist is at (0, 0), where the forearm ends
 * and the hand begins.
 */
const hands = names(handPoses).map((pose, i) =>
  at(36 + (i % 9) * 60, 50 + Math.floor(i / 9) * 100, forearm, hand(handPoses[pose])),
);
/**
 * The bare mouth takes the place of the first lipstick, so the others keep their index as shade.
 * Mouth 3 in shade 2 lies at (680, 84).
 */
const mouths = names(babyMouths).flatMap((mouth, i) =>
  [undefined, ...lipsticks.slice(1)].map((lipstick, shade) =>
    at(40 + shade * 70 + (i % 2) * 500, 30 + Math.floor(i / 2) * 54, babyMouth(mouth, lipstick)),
  ),
);
const stockings = times(8, (i) => {
  const { tone, pattern } = stocking(i + 2);
  // The upper and lower limb meet at (18, 68) and the sock sits at (15, 115), so these points must
  // move together.
  const leg = [
    limb([22, 30, 15.5], [18, 68, 11.8], { tone, pattern, closed: true }),
    limb([18, 68, 11.6], [15, 115, 7.5], { tone, pattern, bulge: 2.4 }),
    at(15, 115, sock(tone, pattern)),
  ];
  return at(60 + i * 110, 0, both(...leg));
});
/**
 * The hand is nested in the forearm and adds a third of its turn: at 60 the hand stands at 80.
 */
const joints = [-100, -60, -20, 20, 60, 100, 140].map((turn, i) =>
  at(60 + i * 90, 30, [
    limb([0, 0, 8.5], [0, 34, 7.2], { closed: true }),
    at(0, 34, { turn }, [
      limb([0, 0, 7.5], [0, 42, 5.5], { bulge: 1.9 }),
      at(0, 42, { turn: turn / 3 }, hand(handPoses.rest)),
    ]),
  ]),
);

/**
 * Sizes are fixed: a 28th hand would land at y 350, below its board.
 */
export default {
  heroine: { width: 340, height: 480, origin: [170, 210], parts: [[[symbol('Mc_body_baby_normal_for_hint')]]] },
  hands: { width: 560, height: 310, parts: [drawn(560, 310, ...hands)] },
  mouths: { width: 1000, height: 840, ground: '#ffdcc2', parts: [drawn(1000, 840, ...mouths)] },
  stockings: { width: 900, height: 160, parts: [drawn(900, 160, ...stockings)] },
  joints: { width: 660, height: 130, parts: [drawn(660, 130, inPoints([0, 0], 1, ...joints))] },
} satisfies Boards;
