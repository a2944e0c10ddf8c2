// The recipe slides up from the bottom of the stage: two bottles, and the colour that they make.

import type { Layer } from '../../../../kit/plan.ts';
import { album } from '../../../album.ts';
import { jarBack, jarFront } from '../../../art/globe-room.ts';
import { still } from '../../../characters/figure.ts';
import { ends, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { flame, mixed } from './colours.ts';

const blue: Layer = { show: 'bolleeelcopysdfsdsd', scale: 0.58 };
const yellow: Layer = { show: 'bolleeeldddd', scale: 0.58 };
const red: Layer = { show: 'fggfgfsdasdd', scale: 0.748 };

/**
 * mixed turns the name into a page number of mix3color, 'orange' into 2, so the two must keep the
 * same order.
 */
const page = (first: Layer, second: Layer, colour: keyof typeof mixed): Layer[] => [
  { ...first, x: -101, y: -1.3 },
  { ...second, x: -1, y: -1.3 },
  { show: 'mix3color', ...still(mixed[colour]), x: 99.7, y: 21.2, scale: 0.495 },
];
/**
 * These pages have no labels and go by number: 0 makes orange, 1 purple, 2 green. That is not the
 * order of mixed, where purple is 0.
 */
const recipes = album({ pages: [page(yellow, red, 'orange'), page(red, blue, 'purple'), page(blue, yellow, 'green')] });

// The layers given here replace those spread from recipes, so recipes.layers has to be put in
// again, between the front and the back of the jar.
clip('hintpopup', {
  ...recipes,
  layers: [
    { show: jarFront, x: 99.7, y: 2.6, scale: 0.476 },
    flame,
    ...recipes.layers,
    { show: jarBack, x: 99.1, y: -28.8, scale: 0.476 },
    { show: '_450', x: -162, y: -54, scale: 0.67 },
  ],
  scripts: { 0: stopHere },
});

// It waits at 203.5, rises past its place to 78 and settles at 86 by frame 9. From perfumeback it
// sinks to 203.5 again.
clip('mc_perfume_making_zoom_hint', {
  labels: { perfumeback: 10, pb1: 11 },
  layers: [
    {
      name: 'hintP1',
      show: 'hintpopup',
      y: 203.5,
      keys: { 6: { y: 78, ease: 0.6 }, 9: { y: 86 }, 19: { y: 203.5, ease: -0.5 } },
    },
  ],
  scripts: {
    0: stopHere,
    9: ends((game) => game.perfumeHintCame()),
    19: ends((game) => game.perfumeHintGone()),
  },
});
