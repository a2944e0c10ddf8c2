// How Tivvy waits under her parachute.

import type { Plan } from '../../../../kit/plan.ts';
import { holdingOn } from '../../../characters/parachute.ts';
import { waitingAs } from '../../../characters/waiting.ts';
import { forBoth } from './parts.ts';

export const standingBounds = [-125.6, -194.6, 250.2, 454] as const;

const waits = waitingAs(holdingOn);
const moods: Readonly<Record<string, () => Plan>> = {
  bodyBabynormalclipcopy2: () => waits.atEase(),
  bodyBabynormal_look_crownCloud_step2: () => waits.atEase('Eyefrontblinkcopy8'),
  bodyBabyhappydressclipcopy: waits.watching,
  bodyBabytensepp: waits.tense,
  bodyBabysobinggg: waits.sobbing,
  bodyBabylaughdressclipcopy: waits.laughing,
};
for (const [name, mood] of Object.entries(moods)) forBoth(name, () => ({ ...mood(), bounds: standingBounds }));
