// How Tivvy waits under her parachute.

import type { Plan } from '../../../../kit/plan.ts';
import { moodsOf } from '../../../characters/moods.ts';
import { holdingOn } from '../../../characters/parachute.ts';
import { forBoth } from './parts.ts';

export const standingBounds = [-125.6, -194.6, 250.2, 454] as const;

const waits = moodsOf(holdingOn, 'hands full');
const moods: Readonly<Record<string, () => Plan>> = {
  bodyBabynormalclipcopy2: () => waits.atEase(),
  bodyBabynormal_look_crownCloud_step2: () => waits.atEase({ eyes: { show: 'Eyefrontblinkcopy8' } }),
  bodyBabyhappydressclipcopy: () => waits.watching(),
  bodyBabytensepp: () => waits.tense(),
  bodyBabysobinggg: () => waits.sobbing(),
  bodyBabylaughdressclipcopy: () => waits.laughing(),
};
for (const [name, mood] of Object.entries(moods)) forBoth(name, () => ({ ...mood(), bounds: standingBounds }));
