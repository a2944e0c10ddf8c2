// How Tivvy waits under her parachute: calm, watching, tense, in tears and laughing. Each mood is one breath in a loop.

import type { Plan } from '../../../../kit/plan.ts';
import { mouth } from '../../../characters/mouths.ts';
import { holdingOn } from '../../../characters/parachute.ts';
import { type Build, both, type Move, type Part, pose, still, sway } from '../../../characters/rig.ts';
import { forBoth } from './parts.ts';

export const standingBounds = [-125.6, -194.6, 250.2, 454] as const;

const { eyes, lips, head } = holdingOn as Record<string, Part>;
const faceFirst: Build = { eyes: eyes!, lips: lips!, head: head!, ...holdingOn };

const mood =
  (
    deepest: number,
    looks: Readonly<Record<string, Part>>,
    moved: Readonly<Record<string, Move>>,
    build = faceFirst,
  ): (() => Plan) =>
  () => ({
    layers: pose(build, looks, sway(deepest, 2 * deepest, moved)),
    bounds: standingBounds,
  });

const calm = { head: { turn: 2.7 }, body: { y: -0.3 }, ...both('Arm', { y: -0.5 }) };
forBoth('bodyBabynormalclipcopy2', mood(12, {}, calm, holdingOn));
forBoth('bodyBabynormal_look_crownCloud_step2', mood(12, { eyes: { show: 'Eyefrontblinkcopy8' } }, calm, holdingOn));

forBoth(
  'bodyBabyhappydressclipcopy',
  mood(
    12,
    { eyes: { show: 'Babyst4happy1_1' }, lips: still(mouth.laughing) },
    { head: { y: -1.2 }, body: { y: -0.7 }, ...both('Arm', { y: -0.9 }) },
  ),
);

forBoth(
  'bodyBabytensepp',
  mood(
    12,
    { eyes: { show: 'Babyst4happyteennss_1' }, lips: still(mouth.sad) },
    { head: { y: -1.9 }, body: { y: -0.8, scaleY: 1.01 }, ...both('Arm', { y: -0.9 }) },
  ),
);

forBoth(
  'bodyBabysobinggg',
  mood(
    11,
    { eyes: { show: 'QDeyesob_1', y: -58.3 }, lips: still(mouth.sad) },
    { head: { turn: -0.7, x: -2.7, y: -2.2 }, lips: { scaleY: 0.84 }, body: { y: -0.5 }, ...both('Arm', { y: -1 }) },
  ),
);

forBoth(
  'bodyBabylaughdressclipcopy',
  mood(
    5,
    { lips: still(mouth.laughing) },
    { head: { turn: 1.9, x: 3.5, y: -3.5 }, body: { y: -1.1, scaleY: 1.01 }, ...both('Arm', { y: -1.6, turn: 0.5 }) },
  ),
);
