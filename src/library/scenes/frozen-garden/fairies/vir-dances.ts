// Vir's second turn in the contest: a dance, three times over, and she is faultless. What she does on her skates before and after it
// stands in vir-skates.ts.

import type { Pose } from '../../../characters/act.ts';
import { arms, legs } from '../../../characters/fairies/acts.ts';
import { changing } from '../../../characters/fairies/leaping.ts';
import { mouths } from '../../../characters/fairies/mouths.ts';
import { vir, virSkating } from '../../../characters/fairies/vir.ts';
import { type Build, inStep, still } from '../../../characters/figure.ts';
import { pose } from '../../../characters/rig.ts';
import { turnByTurn } from '../../../keys.ts';
import { after, ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

/** A blade is heard as it pushes off, at each of these frames. */
export const pushesOff = (...frames: readonly number[]) =>
  Object.fromEntries(frames.map((frame) => [frame, sounds('Skate_Frondisel')]));

export const threeTimes = after(3, (game) => game.skateDanceDone(), 'loopCntM');

/** She stands in one piece, and from frame 1 on her legs move. */
export const fromStanding: Build = changing(vir, virSkating, { to: 0 }, { from: 1 });

/** Until it is her turn, and after it, she has a hand on her hip and her chin up. */
export const dares: Pose = { head: { turn: 8, x: -3, y: 1 }, ...arms([-19, 39, 62], [8, 16, 30]) };
/** Before and after it we see her from the front: she turns her head while she blinks. */
export const turnsHead = { ...inStep(7), loop: true };

/** One arm up, the other one out. */
const begins: Pose = { head: { y: -1.6 }, ...arms([-98, -118], [52, 60, 50]) };

clip('vinapose', () => ({
  layers: pose(
    fromStanding,
    { eyes: turnsHead, mouth: { shows: { 10: still(mouths.vir.smiling) } } },
    {
      0: dares,
      5: {
        body: { y: 5, scaleY: 0.95 },
        head: { y: 3, turn: 3 },
        ...arms([-40, -24], [30, 16]),
        ...legs([-16, 12], [14, -14]),
      },
      10: { ...begins, body: {} },
    },
  ),
  scripts: {
    10: ends((game) => game.currentVir?.stopAt('vir_dance11')),
  },
}));

/** A kick to one side, with her arm high above it; then the same to the other. */
const kicks: Pose = {
  body: { turn: -4, y: -3 },
  head: { turn: -10.2, y: -2 },
  ...arms([-112, -128], [44, 50, 96]),
  ...legs([-40, -46, -34], []),
  wings: { turn: -6 },
};
const kicksBack: Pose = {
  body: { turn: 4, y: -3 },
  head: { turn: 12.5, y: -2 },
  ...arms([-50, -56, -100], [112, 128]),
  ...legs([], [36, 50, 40]),
  wings: { turn: 3 },
};
const eased = (to: Pose): Pose =>
  Object.fromEntries(Object.entries(to).map(([part, move]) => [part, { ...move, ease: 1 }]));
const kicking = 35;
clip('vinanormalcopy10', () => ({
  frames: kicking,
  rounds: 3,
  layers: pose(
    virSkating,
    { eyes: { [3 * kicking - 3]: turnsHead }, mouth: still(mouths.vir.smiling) },
    {
      // The last time she has to be back in time.
      ...turnByTurn(kicking, [30, 30, 25], (until) => ({
        0: begins,
        7: eased(kicks),
        13: kicks,
        17: begins,
        24: eased(kicksBack),
        [until]: kicksBack,
      })),
      [3 * kicking - 1]: dares,
    },
  ),
  scripts: { ...pushesOff(3, 19), 34: threeTimes },
}));
