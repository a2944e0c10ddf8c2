// Zir flies in, paints a rainbow over the frozen garden, and is off again: an arrow, straight from hand to heel.
import { arms, zirs } from '../../../characters/fairies/acts.ts';
import { leaping } from '../../../characters/fairies/changing.ts';
import { fading, flies, type Way } from '../../../characters/fairies/flying.ts';
import { zir, zirFlying } from '../../../characters/fairies/zir.ts';
import { both, free, type Part, pose, still } from '../../../characters/rig.ts';
import { ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

/**
 * Builds the clips for taking off, hovering and landing, and strings them together into three
 * flights: in, along the rainbow, and out. The flights share the ground point, the shadow and,
 * where she starts from the ground, the same rise. Their way points are timed to the crouches of
 * the leaps, so frame numbers in one place depend on those in another. Each flight calls the game
 * on its last frame.
 */
const [takesOff, lands] = ['J_normal0411', 'J_normal0411copy2'];
const leaps = leaping(zir, zirFlying);
/**
 * Taking off ends in this pose, hovering begins and ends in it, and landing starts from it, so the
 * clips join without a jump.
 */
const inTheAir = zirs.rests.height;
/**
 * The hands change their drawing in mid-leap: taking off switches to 1 at frame 12, landing begins
 * with 1 and is back at 0 from frame 4.
 */
const reaching = (shows: Part['shows']) => ({ mouth: still(6), ...both('Hand', { shows }) });
clip(takesOff, leaps.takesOff({ crouches: 7, until: 15, inTheAir, looks: reaching({ 12: still(1) }) }));
clip(lands, leaps.lands({ crouches: 8, until: 15, inTheAir, looks: reaching({ 0: still(1), 4: still(0) }) }));
clip('J_normal0411copy', () => ({
  layers: pose(
    zirFlying,
    { mouth: still(6) },
    { 0: inTheAir, 9: { ...inTheAir, body: { y: -5, turn: -30 }, ...arms([-56, -62], []) }, 19: inTheAir },
  ),
}));
const hovers = { show: 'J_normal0411copy', ...free };

/**
 * Its fading follows her feet: out from 7 to 15 as she rises, in over the eight frames in which
 * she comes down. On her way in there is nothing to fade out, hence the null there.
 */
const shadow = { show: 'shadow000', x: -25, y: 131.4, scaleX: 0.475, scaleY: 0.583, skewY: 180 };
const ground = [-14.3, -1.2] as const;
/**
 * She stays on the ground until 7, as long as she crouches, and is up at 15, where the take-off
 * clip ends; hovering takes over at 16.
 */
const rises: Way = { 0: ground, 7: ground, 15: [-14.3, -32.4, 1, 0, 0.4], 16: [-13.5, -32.2] };

// Landing starts at 50 and runs 15 frames, to 65, so it is done before the game is told at 66, the
// last of 67 frames.
flies('jasminflycome', {
  frames: 67,
  shows: { 0: hovers, 50: lands },
  way: {
    0: [520.2, -284.6, 0.468, -14],
    9: [509.3, -266.5, 0.49, -18, -1],
    20: [404.5, -136.3, 0.63, -12],
    31: [261.7, -46, 0.77, -4],
    41: [109.3, -17.4, 0.9, 4],
    49: [-14.2, -28.7],
    50: [-14.3, -32.4],
    58: [...ground, 1, 0, 0.6],
  },
  sparkles: {
    2: [529.4, -300.9, 0.173, 0.31, 26.2, -146.7],
    49: [81.7, -17.7, 0.29, 0.53, 82, -91, -1],
    56: [33.2, 18.7, 0.29, 0.53, 43.8, -129.1],
  },
  layers: [fading(shadow, null, [50, 58])],
  scripts: { 14: sounds('FairyFlying1_Frondisel', 'fairyFly1SND'), 66: ends((game) => game.zir1Came()) },
});

// Out to the left end of the rainbow, along all of it, and back. Only where she has been can it be seen.

/** What can be seen of the bow so far: all between its left end and her, told by angles about its middle. */
const uncovered = (share: number): string => {
  const arc = (radius: number) =>
    Array.from({ length: 12 }, (_, step) => {
      // Twelve points have eleven gaps, so the last one falls exactly on the end angle. With y
      // pointing down, the angles run from the left over the top: a share of 0.5 ends at 187 +
      // 82.5 = 269.5 degrees, almost straight up.
      const angle = ((187 + (share * 165 * step) / 11) * Math.PI) / 180;
      return `${(Math.cos(angle) * radius).toFixed(0)} ${(20 + Math.sin(angle) * radius).toFixed(0)}`;
    });
  const [start, ...outer] = arc(900);
  // Out along the wide arc and back along the narrow one; without the reversal the outline would
  // cross itself. The two corners at y 60 lie below the first points of the arcs and take in the
  // left foot.
  return `M-900 60L${start}L${outer.join('L')}L${arc(216).reverse().join('L')}L-216 60z`;
};
/**
 * The first mask path, at 37, has a share of 4/69 and reaches about 197 degrees; the share is full
 * at 102, and at 107 null takes the place of the paths.
 */
const [appears, complete] = [37, 107];

// The frames in turns are the second of two neighbouring way points, 40 and 41, 93 and 94, so a
// change there has to be made in all of these places.
flies('jasminfly1', {
  frames: 137,
  shows: { 0: takesOff, 16: hovers, 120: lands },
  way: {
    ...rises,
    22: [-89.7, -21.6, 0.89, -13.8],
    29: [-180.1, -20.8, 0.75, -30],
    34: [-241.8, -41.2, 0.66, -9.5],
    40: [-261.8, -115.1, 0.54, 15],
    41: [-257.5, -127.8, 0.55, 30],
    49: [-201.4, -218.5, 0.55, 25.3],
    61: [-58.6, -291.9, 0.55, 18.3],
    72: [86.7, -285.9, 0.55, 12],
    82: [202.4, -219, 0.55, 6.3],
    93: [281.8, -94.3, 0.55],
    94: [290.1, -65, 0.56],
    103: [196, -5.6, 0.72, -8],
    111: [89.2, -11.9, 0.86, -4],
    119: [-14.2, -28.7],
    120: [-14.3, -32.4],
    128: [...ground, 1, 0, 0.6],
  },
  turns: [41, 94],
  sparkles: {
    37: [-285.7, -18, 0.326, 0.4, -75],
    47: [-242, -138, 0.326, 0.4, -52.4],
    60: [-124.4, -252.9, 0.326, 0.4, -23.1],
    74: [50.3, -280, 0.326, 0.4, 8.3],
    88: [204.7, -192.7, 0.326, 0.4, 39.8],
    99: [276.6, -72.3, 0.326, 0.4, 64.5],
    106: [284.7, -44.2, 0.326, 0.4, 64.5],
    119: [56.7, -8, 0.34, 0.42, 150, 150, 0.5],
    125: [25.2, 37.4, 0.34, 0.42, 150],
  },
  layers: [
    fading(shadow, [7, 15], [120, 128]),
    {
      name: 'rainbow',
      show: 'rainbow8',
      from: appears,
      x: -28,
      y: -125.4,
      scaleX: 2.131,
      scaleY: 1.97,
      skewX: -1.9,
      opacity: 0.859,
      mask: {
        0: '',
        ...Object.fromEntries(
          Array.from({ length: complete - appears }, (_, step) => [
            appears + step,
            uncovered(Math.min(1, (step + 4) / 69)),
          ]),
        ),
        [complete]: null,
      },
    },
  ],
  scripts: { 19: sounds('ZirAppear_Frondisel'), 136: ends((game) => game.rainbowAppeared()) },
});

// She does not land again, so the shadow only fades out. The way ends at 66, one frame before the
// game hears that she has gone.
flies('jasminfly_go_otu_step7', {
  frames: 68,
  shows: { 0: takesOff, 16: hovers },
  way: {
    ...rises,
    21: [-4, -34, 0.98, -6],
    22: [4, -34, 0.97, 6],
    26: [100.7, -17.3, 0.9, 8],
    35: [216.3, -31.5, 0.81, 2],
    47: [358, -98.1, 0.67, -8],
    58: [461.5, -198.3, 0.56, -12],
    66: [646.8, -298.2, 0.47, -8],
  },
  turns: [22],
  to: 66,
  sparkles: {
    8: [34.7, 3.7, 0.294, 0.525, 78.4, -94.5],
    16: [34.7, 3.7, 0.294, 0.525, 78.4, -94.5],
    17: [-15.4, -29, 0.32, 0.58, -87.9, -260.8],
    66: [622.2, -257.5, 0.21, 0.38, -139.5, -312.5, -0.44],
  },
  layers: [fading(shadow, [7, 15])],
  scripts: { 17: sounds('FairyFly_Frondisel', 'fairyFlySND'), 67: ends((game) => game.zir1Gone()) },
});
