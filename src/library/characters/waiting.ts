// How Tivvy waits in the clothes she came in: at ease, watching, tense, in tears and laughing. Each mood is one breath in a
// loop, whatever she stands on or hangs from:
//
//   const waits = waitingAs(holdingOn);
//   clip('bodyBabytensepp', waits.tense);

import type { Plan } from '../../kit/plan.ts';
import { mouth } from './mouths.ts';
import { type Build, both, type Move, type Part, pose, still, sway } from './rig.ts';

export function waitingAs(build: Build) {
  const breathes = (
    deepest: number,
    looks: Readonly<Record<string, Part>>,
    moved: Readonly<Record<string, Move>>,
  ): Plan => ({ layers: pose(build, looks, sway(deepest, 2 * deepest, moved)) });

  return {
    /** She looks at something, or at us. */
    atEase: (eyes = 'Eyefrontblink') =>
      breathes(12, { eyes: { show: eyes } }, { head: { turn: 2.7 }, body: { y: -0.4 }, ...both('Arm', { y: -0.5 }) }),

    watching: () =>
      breathes(
        12,
        { eyes: { show: 'Babyst4happy1_1' }, lips: still(mouth.laughing) },
        { head: { y: -1.2 }, body: { y: -0.7 }, ...both('Arm', { y: -0.9 }) },
      ),

    tense: () =>
      breathes(
        12,
        { eyes: { show: 'Babyst4happyteennss_1' }, lips: still(mouth.sad) },
        { head: { y: -1.9 }, body: { y: -0.8, scaleY: 1.01 }, ...both('Arm', { y: -0.9 }) },
      ),

    sobbing: () =>
      breathes(
        11,
        { eyes: { show: 'QDeyesob_1', y: -58.3 }, lips: still(mouth.sad) },
        {
          head: { turn: -0.7, x: -2.7, y: -2.2 },
          lips: { scaleY: 0.84 },
          body: { y: -0.5 },
          ...both('Arm', { y: -1 }),
        },
      ),

    laughing: () =>
      breathes(
        5,
        { lips: still(mouth.laughing) },
        {
          head: { turn: 1.9, x: 3.5, y: -3.5 },
          body: { y: -1.1, scaleY: 1.01 },
          ...both('Arm', { y: -1.6, turn: 0.5 }),
        },
      ),
  };
}
