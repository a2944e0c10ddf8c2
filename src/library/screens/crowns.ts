// Crowns: the three that Tivvy collects, counted at the top of the stage, and the one that comes down to her from above.

import type { Layer } from '../../kit/plan.ts';
import { crowns } from '../art/crowns.ts';
import { thing } from '../scenes/places.ts';
import { ends } from '../scripts.ts';
import { clip, loops } from '../symbols.ts';

const won = (name: string, x: number): Layer => ({ name, show: crowns.won, x, y: -0.2, scale: 0.344 });

/** A crown that is still to be won is half as opaque. */
clip('mc_crown_collected_score_step2', {
  layers: [won('crown1', -38.4), won('crown2', 4.1), won('crown3', 46.6)],
  bounds: [-56.7, -14, 121.8, 28.6],
});

export const crownFromAbove = 'crown1c';
const moments = ['mc_crown_panning_Step4', 'hdhdhdu2', crowns.small, 'hdhdhdu2copy'].map((show) => ({ show }));
thing(crownFromAbove, { pages: [null, ...moments, null], labels: { blank: 0, come_down: 1, normal: 2 } });

loops('hdhdhdu2', { show: crowns.small, keys: { 14: { y: -6.2, ease: 0.3 }, 29: { y: 0, ease: -0.3 } } });

clip('mc_crown_panning_Step4', {
  layers: [{ show: 'hdhdhdu2', y: -260, keys: { 14: { y: 0 } } }],
  scripts: {
    14: ends((game) => game.crownCame()),
  },
});
