// The room is put together before all of it is there. What others still draw is left out until they have drawn it, and the
// story does not begin before: the scene has another name so long. This file goes when nothing is missing any more.

import type { Layer } from '../../../kit/plan.ts';
import { plans } from '../../symbols.ts';

export const sceneName = 'globe room to come';

const toCome = new Set(['Tivvy1', 'Tivvy2', 'done_btn']);

export const there = (layers: readonly Layer[]): Layer[] =>
  layers.filter(({ show }) => !show || !toCome.has(show) || plans.has(show));
