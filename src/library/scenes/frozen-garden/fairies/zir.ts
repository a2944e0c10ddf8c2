// Zir in the frozen garden. She is there, or not: she stands dead still, and when she speaks she points. She flies in, paints a
// rainbow, and is off again: an arrow, straight from hand to heel.

import { times } from '../../../../kit/list.ts';
import { radians } from '../../../../kit/matrix.ts';
import { oval } from '../../../../kit/path.ts';
import { shades } from '../../../art/art.ts';
import { shadows } from '../../../art/shadows.ts';
import { arms, pace, zirs } from '../../../characters/fairies/acts.ts';
import { fairyEyes } from '../../../characters/fairies/eyes.ts';
import { fading, flies, type Way } from '../../../characters/fairies/flying.ts';
import { leaping } from '../../../characters/fairies/leaping.ts';
import { mouths } from '../../../characters/fairies/mouths.ts';
import { fairyStates, waitingStates } from '../../../characters/fairies/states.ts';
import { zir, zirEyes, zirFlying, zirTells, zirWaits } from '../../../characters/fairies/zir.ts';
import { free, type Part, still } from '../../../characters/figure.ts';
import { both, pose } from '../../../characters/rig.ts';
import { everyFrame } from '../../../keys.ts';
import { ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

const at = { x: 14.4, y: 1.3 };
const shadow = { show: shadows.wide, x: -10.6, y: 132.6, scaleX: 0.475, scaleY: 0.583, skewY: 180 };
fairyStates('Jasmine', { ticks: pace.zir, shadow }, [
  ...waitingStates('J_normal04', 'J_tence', 'J_sobbing'),
  { label: 'laugh', show: 'J_laugh' },
  { label: 'come_inZir', show: 'jasminflycome', at },
  { label: 'come_in2', show: 'jasminflycome' },
  { label: 'go_out', show: 'jasminfly_go_otu_step7', at },
  { label: 'fly_rainbow', show: 'jasminfly1', at },
  { label: 'i_am_rainbow_fairy', show: 'J_normalrainbowfairy' },
  {},
  { label: 'tivvy_defeated_iceFairy', show: 'J_normalrainbowfairycopy' },
  { label: 'look_duvad', show: 'J_normal04_look_duvad_step7' },
]);

fairyEyes('jaseye01_leftcopy2', zirEyes, { gaze: [-6.7, 1] });
fairyEyes('jaseye01_tence', zirEyes, { worried: true, dip: [2, 4] });
fairyEyes('jaseye01_sobbing', zirEyes, { worried: true, dip: [2, 4], tears: 'teardrop' });

const bounds = [-82.7, -138.4, 194.1, 278.8] as const;

const sad = { show: 'j_lip_sad' };
/** Friends may stand close: her arms are her own. */
clip('J_normal04', zirWaits({ bounds, but: arms([-8, -14], [4, 8]), ticks: 25 }));
clip(
  'J_normal04_look_duvad_step7',
  zirWaits({ bounds, does: 'listens', eyes: 'jaseye01_leftcopy2', mouth: { show: 'j_lip' }, ticks: 25 }),
);
clip('J_tence', zirWaits({ bounds, does: 'worries', eyes: 'jaseye01_tence', mouth: sad, ticks: 25 }));
clip('J_sobbing', zirWaits({ bounds, does: 'sobs', eyes: 'jaseye01_sobbing', mouth: sad, ticks: 19 }));
/** Upright and with her hands together: leaning, as she laughs elsewhere, she would hide Vir's face. */
const laughing = { body: { turn: -6 }, ...arms([24, 70], [-40, -70]) };
const hops = { body: { y: -12, ease: 0.6 }, head: { turn: 5, y: -2 } };
clip('J_laugh', zirWaits({ bounds, does: 'laughs', but: laughing, ticks: 14, moved: hops }));

zirTells('J_normalrainbowfairy', ['IAmRainbowFairy_Frondisel', 19, 66], (game) => game.zirSaidRainbowFairy(), {
  letters: 26,
});
// The scene shows her mirrored by now, and her bubble with her.
zirTells(
  'J_normalrainbowfairycopy',
  ['TivvyDefeatedIceFairy_Frondisel', 19, 86],
  (game) => game.tivvyDefeatIceFairy(),
  {
    // Zazor's skirt is close beside her.
    acts: [[{ ...zirs.speaks, height: { ...zirs.speaks.height, ...arms([-4, -6], [105, 109]) } }, 22, 86]],
    letters: 27,
    at: [-30, -112],
    mirrored: true,
    gaze: 'jaseye01_leftcopy2',
  },
);

// Flying

const [takesOff, lands] = ['J_normal0411', 'J_normal0411copy2'];
const leaps = leaping(zir, zirFlying, zirs);
const inTheAir = zirs.rests.height;
const reaching = (shows: Part['shows']) => ({ mouth: still(mouths.zirTalking.open), ...both('Hand', { shows }) });
clip(takesOff, leaps.takesOff({ crouches: 7, until: 15, inTheAir, looks: reaching({ 12: still(1) }) }));
clip(lands, leaps.lands({ crouches: 8, until: 15, inTheAir, looks: reaching({ 0: still(1), 4: still(0) }) }));
clip('J_normal0411copy', () => ({
  layers: pose(
    zirFlying,
    { mouth: still(mouths.zirTalking.open) },
    { 0: inTheAir, 9: { ...inTheAir, body: { y: -5, turn: -30 }, ...arms([-56, -62], []) }, 19: inTheAir },
  ),
}));
const hovers = { show: 'J_normal0411copy', ...free };

const onTheGround = { ...shadow, x: -25, y: 131.4 };
const ground = [-14.3, -1.2] as const;
const rises: Way = { 0: ground, 7: ground, 15: [-14.3, -32.4, 1, 0, 0.4], 16: [-13.5, -32.2] };

flies('jasminflycome', {
  frames: 67,
  shows: { 0: hovers, 50: lands },
  way: {
    0: [650, -300, 0.468, -14],
    9: [509.3, -266.5, 0.49, -18, 0.4],
    20: [404.5, -136.3, 0.63, -12],
    31: [261.7, -46, 0.77, -4],
    41: [109.3, -17.4, 0.9, 4],
    49: [-14.2, -28.7],
    50: [-14.3, -32.4],
    58: [...ground, 1, 0, 0.6],
  },
  sparkles: {
    9: [529.4, -290.9, 0.173, 0.31, 26.2, -146.7],
    49: [81.7, -17.7, 0.29, 0.53, 82, -91, -1],
    56: [33.2, 18.7, 0.29, 0.53, 43.8, -129.1],
  },
  layers: [fading(onTheGround, null, [50, 58])],
  scripts: { 14: sounds('FairyFlying1_Frondisel', 'fairyFly1SND'), 66: ends((game) => game.zir1Came()) },
});

// Out to the left end of the rainbow, along all of it, and back. Only where she has been can it be seen.

/** The bow is drawn about this point, so far from it lies its middle, and so much it leans. */
const [about, far, slant] = [{ x: 0.4, y: 49 }, 257, 0.033];
const [appears, complete] = [37, 107];
/** How far round she has come by then, from the left foot to the right one. */
const painted = (frame: number) => 198 + ((frame - appears) / (complete - appears)) * 182;

/** What can be seen of the bow so far: it ends in a point, as if drawn with a brush. */
const uncovered = (end: number): string => {
  const [start, point, steps] = [170, 36, 30];
  const edge = (half: number) =>
    times(steps + 1, (step) => {
      const angle = start + ((end - start) * step) / steps;
      const radius = far + half * (1 - Math.max(0, 1 - (end - angle) / point) ** 2);
      const [x, y] = [Math.cos(radians(angle)) * radius, Math.sin(radians(angle)) * radius];
      return `${(about.x + x + y * slant).toFixed(1)} ${(about.y + y).toFixed(1)}`;
    });
  return `M${[...edge(39), ...edge(-39).reverse()].join('L')}z`;
};

/** Where it grows, it is still nothing but light, a little behind its point. Unturned, that light hangs over the middle, at 270. */
const shinesAt = (frame: number) => ({ turn: painted(frame) - 270 - 4 });
const white = (opacity: number) => `rgba(255,255,255,${opacity})`;
clip('the rainbow grows', {
  layers: [
    { show: 'gfgfgfiooi', x: -10, scale: 0.6 },
    { show: 'gfgfgfiooi', x: 20, scale: 0.45, turn: 50 },
    {
      draw: [
        {
          path: oval(0, 0, 100),
          fill: shades([0, 0, 0], [0, 0, 100], white(1), [0.3, white(0.85)], [0.65, white(0.3)], white(0)),
        },
      ],
      scaleX: 0.8,
      scaleY: 0.5,
    },
  ],
});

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
    fading(onTheGround, [7, 15], [120, 128]),
    {
      show: 'the rainbow grows',
      ...about,
      pivotY: far,
      ...shinesAt(appears),
      opacity: 0,
      from: appears,
      to: complete + 8,
      keys: {
        44: { ...shinesAt(44), opacity: 1 },
        98: shinesAt(98),
        [complete + 8]: { turn: 90, opacity: 0 },
      },
    },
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
        ...everyFrame(appears, complete - 1, (frame) => uncovered(painted(frame))),
        [complete]: null,
      },
    },
  ],
  scripts: { 19: sounds('ZirAppear_Frondisel'), 136: ends((game) => game.rainbowAppeared()) },
});

flies('jasminfly_go_otu_step7', {
  frames: 68,
  shows: { 0: takesOff, 16: hovers },
  way: {
    ...rises,
    21: [-4, -34, 0.98, -6],
    22: [4, -34, 0.97, 6],
    26: [100.7, -17.3, 0.9, 8],
    35: [216.3, -31.5, 0.81, 2],
    // Below Zazor, who comes while she leaves.
    47: [358, -62, 0.67, -4],
    58: [486, -78, 0.58, -6],
    66: [646.8, -116, 0.5, -8],
  },
  turns: [22],
  to: 66,
  sparkles: {
    8: [34.7, 3.7, 0.294, 0.525, 78.4, -94.5],
    16: [34.7, 3.7, 0.294, 0.525, 78.4, -94.5],
    17: [-15.4, -29, 0.32, 0.58, -87.9, -260.8],
    66: [622.2, -86, 0.21, 0.38, -139.5, -312.5, -0.44],
  },
  layers: [fading(onTheGround, [7, 15])],
  scripts: { 17: sounds('FairyFly_Frondisel', 'fairyFlySND'), 67: ends((game) => game.zir1Gone()) },
});
