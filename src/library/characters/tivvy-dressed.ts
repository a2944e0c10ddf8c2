// Tivvy from the front, wearing what was chosen for her: the build on which most of her later clips stand, and the
// moods that several places share.

import type { Clip } from '../../kit/clip.ts';
import type { Plan, Script } from '../../kit/plan.ts';
import type { Game } from '../game.ts';
import { clip } from '../symbols.ts';
import { type Build, type Move, pose, sway } from './rig.ts';

/** Parts with a name of their own are those that her wardrobe reaches. */
export const dressed: Build = {
  eyes: { name: 'eyes', show: 'Eyefrontblinkm', x: 4.3, y: -56.9, scale: 1.387 },
  lips: { name: 'lips', show: 'Babymouth_laughing', x: -1.9, y: -4.3, scale: 0.966 },
  head: { name: 'head', show: 'tivvy_head_add_hair', y: -81.5, scale: 0.966 },
  leftHand: { show: 'c_finger1_1', mode: 'single', x: 55.3, y: 112.9 },
  rightHand: { show: 'c_finger1_1', mode: 'single', x: -57, y: 118.1, skewY: 180 },
  leftForearm: { show: 'hand1', mode: 'single', x: 61.7, y: 71.6, skewY: 180 },
  rightForearm: { show: 'hand1', mode: 'single', x: -63.9, y: 71.6 },
  dress: { name: 'Dress', show: 'swim_dress_all', x: -0.1, y: 64.4, scale: 0.99 },
  swimDress: { show: 'swimdress2112', x: -2.7, y: 145.9 },
  body: { show: 'c_body1_1', x: -4.1, y: 41.4, scaleX: 1.172, scaleY: 1.051 },
  rightArm: { show: 'babyhand02copy_1', x: -34.9, y: 30.2 },
  leftArm: { show: 'Babyhand01copy_1', x: 35.8, y: 36.5 },
  leftFoot: { name: 'LShoe', show: 'B_leg3_step4', x: 25, y: 215.8, scale: 1.23, skewX: -22, skewY: 158 },
  rightFoot: { name: 'RShoe', show: 'B_leg3_step4', x: -28, y: 215.8, scale: 1.205, turn: 22 },
  leftLeg: { name: 'LLeg', show: 'B_leg2_step4', x: 24, y: 165, skewY: 180 },
  leftThigh: { name: 'LThigh', show: 'B_leg1_step4', x: 22, y: 142, skewY: 180 },
  rightLeg: { name: 'RLeg', show: 'B_leg2_step4', x: -24, y: 165 },
  rightThigh: { name: 'RThigh', show: 'B_leg1_step4', x: -22, y: 142 },
};

/** Puts her clothes on the body that shows now, and her lipstick on this one. */
export function dress(me: Clip, game: Pick<Game, 'changeD' | 'currentLipstick'>) {
  game.changeD();
  me.find('lips')?.stopAt(game.currentLipstick || 'Lipstick0');
}

/** Other bodies may have taken her clothes meanwhile, so she dresses again at each of these frames. */
export const dressAt = (...frames: number[]): Record<number, Script> =>
  Object.fromEntries(frames.map((at) => [at, dress]));

const breath: Record<string, Move> = {
  eyes: { y: -1.6 },
  lips: { y: -1.2 },
  head: { y: -1.3 },
  leftHand: { y: -0.8 },
  rightHand: { y: -0.9 },
  leftForearm: { y: -0.7 },
  rightForearm: { y: -0.7 },
  leftArm: { y: -0.9 },
  rightArm: { y: -0.9 },
  dress: { y: -1.2, scaleY: 1 },
  body: { y: -1.4, scaleY: 1.06 },
};

const mood = (eyes: string, lips: string, middle: number, last: number, moved: Record<string, Move>): Plan => ({
  layers: pose(dressed, { eyes: { show: eyes }, lips: { show: lips } }, sway(middle, last, moved)),
  scripts: dressAt(0, middle, last),
  bounds: [-91.8, -184, 183.2, 438.3],
});

clip(
  'bodyBabyhappydressclipcopy4',
  mood('Eyewatchblinkm', 'Babymouth_laughing', 12, 24, { ...breath, eyes: { y: -1.2 }, head: { y: -1.2 } }),
);
clip('bodyBabytenseclip_after_makeupcopy', mood('Babyst4happyteennssmekup', 'Babymouth_sad', 12, 24, breath));
