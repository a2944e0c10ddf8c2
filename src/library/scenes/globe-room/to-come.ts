// The room is put together before all of it is there. What others still draw is left out until they have drawn it, and the
// story does not begin before: the scene has another name so long. This file goes when nothing is missing any more.

import type { Layer } from '../../../kit/plan.ts';
import { plans } from '../../symbols.ts';

export const sceneName = 'globe room to come';

const toCome = new Set([
  'Tivvy1',
  'Tivvy2',
  'sta1r',
  'done_btn',
  'shoes1',
  'fdffdfd',
  'fdffdfdcopy',
  'mc_shoes_appearing_step4',
  'mc_stockingappearing_Step4',
  'mc_perfumeMaking_zoom',
  'perfume1',
  'mtjarcolormixdrag',
  'mc_perfume_for_drag_spray_step4',
  'mc_perfume_bottle_3color',
]);

export const there = (layers: readonly Layer[]): Layer[] =>
  layers.filter(({ show }) => !show || !toCome.has(show) || plans.has(show));
