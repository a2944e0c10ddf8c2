// The way up to the stage in the sky: Tivvy on her plate rides a column of light, and the sky rushes down past her.

import { times } from '../../../kit/list.ts';
import type { Key, Layer } from '../../../kit/plan.ts';
import { shades } from '../../art/art.ts';
import { everyFrame, fades } from '../../keys.ts';
import { streamOfStars } from '../../screens/sparkle.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

/** Two columns of light, one shining through the other. */
clip('vhkjh', {
  layers: [
    { show: 'Symbol30', x: 0.2, y: 0.1, ...fades({ 0: 0, 7: 1, 14: 0 }) },
    { show: 'Symbol29', x: 0.2, y: 0.1, ...fades({ 0: 1, 7: 0.4, 14: 1 }) },
  ],
});

// Leaves fall through a ray from above: somewhere there is a garden. One after the other they drift in over the upper edge of the
// picture, and out of it below.

const [above, below, falls] = [-235, 325, 56];
/** The first one is drawn smaller. */
const leafPictures: readonly Layer[] = [
  { show: 'mc_leaf_3', scale: 0.95 },
  ...['laf_5', 'mc_leaf_2', 'drgerty', 'leaf_13'].map((show) => ({ show, scale: 0.57 })),
];
const driftingLeaves = times(10, (index): Layer => {
  const name = `drifting leaf ${index}`;
  const begins = index * 4;
  const side = index % 2 ? 1 : -1;
  const drifts = everyFrame(begins, begins + falls, (frame): Key => {
    const part = (frame - begins) / falls;
    const sways = Math.sin(9 * part + index);
    return { x: 26 * sways, y: above + (below - above) * part, turn: side * 160 * part + 45 * sways };
  });
  clip(name, {
    layers: [{ ...leafPictures[index % leafPictures.length], from: begins, keys: drifts }],
  });
  return { show: name, x: -73 + side * (30 + ((index * 47) % 110)) };
});
clip('driftingLeaves', { layers: driftingLeaves });

clip('rayscometop', {
  layers: [
    { show: 'driftingLeaves', from: 9 },
    { show: 'greenrase', x: -72.9, y: -1.9, ...fades({ 0: 0, 9: 1 }) },
  ],
  scripts: { 0: stopHere, 9: stopHere },
});

// The light under her plate, which grows stronger and weaker. It begins behind the plate's near rim, is brightest there and in
// its middle, and is lost in the clouds below.

const beams = times(12, (layer) => {
  const wide = 1 - layer * 0.065;
  return {
    path: `M${-208 * wide}-216Q0-176 ${208 * wide}-216L${224 * wide} 222.5H${-224 * wide}z`,
    fill: shades(
      [0, -222.5],
      [0, 222.5],
      'rgba(255,250,150,0.18)',
      [0.3, 'rgba(255,246,196,0.11)'],
      'rgba(255,240,214,0)',
    ),
  };
});
export const glimmer = 'resee';
clip(glimmer, {
  layers: [
    { show: 'hcfhfh', x: 128.9, keys: { 9: { scaleX: 0.82 }, 18: { scaleX: 1 } } },
    { show: 'cghghh', x: -149.9, keys: { 9: { scaleX: 1.28 }, 18: { scaleX: 1 } } },
    { draw: beams, ...fades({ 0: 0.7, 9: 1, 18: 0.7 }) },
  ],
});

// She rises into view, stands, and rises out of it again.

/** By where it is when she is below the stage, in its middle and above it. She is soon in the picture and leaves it late, so that
 * the sky is never empty for long. */
const rising = (below: number, middle: number, above: number): Partial<Layer> => ({
  y: below,
  keys: {
    19: { y: middle, ease: 1 },
    33: { y: middle + (above - middle) * 0.34, ease: -0.8 },
    39: { y: above },
  },
});
const sparkles = { show: streamOfStars, scale: 1.129, turn: 90, ...rising(737.4, 187.4, -372.1) };

clip('Mc_Baby_standing_pan_STEP42', () => ({
  labels: { stop1: 0, play1: 1, ps1: 2, stop2: 19, stop3: 20, play2: 21, ps2: 22, stop4: 39 },
  layers: [
    { name: 'baby', show: 'Tivvy2', x: 6.2, scale: 0.713, ...rising(438.5, -114.6, -678.5) },
    { name: 'star1', x: 75.6, ...sparkles },
    { name: 'star2', x: -55.8, ...sparkles },
    { name: 'panningEffect', show: glimmer, x: 0.2, scaleX: 0.723, scaleY: 1.495, ...rising(900.1, 352.1, -207.9) },
  ],
  scripts: {
    stop1: stopHere,
    stop2: ends((game) => {
      if (game.currentLevel === 5) game.currentStep?.find('heaven')?.playFrom('falls');
      game.tivvyStable();
    }),
    stop3: stopHere,
    33: (_me, game) => game.currentStep?.find('betweenPlaces')?.playFrom('fills'),
    stop4: ends((game) => (game.babyGone = true)),
  },
}));
