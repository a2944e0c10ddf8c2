// Tivvy in the globe's room: she can be dressed, but wears no make-up yet.

import type { Pose } from '../../../characters/act.ts';
import { heldAs } from '../../../characters/act-moves.ts';
import { looksUp } from '../../../characters/acts.ts';
import { doing } from '../../../characters/doing.ts';
import { type Build, still } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { looking } from '../../../characters/moods.ts';
import { dressed, plainFace } from '../../../characters/tivvy.ts';
import { magicGlobe } from '../props.ts';

export const tivvy: Build = {
  ...dressed,
  eyes: plainFace.eyes!,
  lips: plainFace.lips!,
  dress: { ...dressed.dress, show: 'swim_dress_all_without_necklace' },
};
export const does = doing(tivvy);
export const looks = looking(tivvy);

/** What she does with all of her but her legs. */
export const upperBody = (pose: Pose): Pose =>
  Object.fromEntries(Object.entries(pose).filter(([part]) => !/hips|Thigh|Leg|Foot/.test(part)));

/** Her eyes are on something high above her, and all of her goes after them. */
export const up = upperBody(heldAs(tivvy, looksUp, 0.45));

const { leftHand, leftForearm, rightHand, rightForearm, ...behindGlobe } = tivvy;
/** She stands behind the table with both hands on the globe. Table and globe are drawn with her, just where the room has them,
 * so that her hands can lie on top. */
export const atGlobe: Build = {
  rightHand: { ...rightHand, ...still(hand.admiring) },
  rightForearm: rightForearm!,
  leftHand: { ...leftHand, ...still(hand.admiring) },
  leftForearm: leftForearm!,
  globe: { show: magicGlobe, x: -3.7, y: 204.6, scale: 1.73, turn: -5.9 },
  table: { show: 'table', x: 7.5, y: 246.5, scaleX: 0.854, scaleY: 1.138 },
  ...behindGlobe,
};
/** Under her hands it swells. */
export const swollen = { y: -10.5, scale: 1.943 };
/** Where that hand lies. */
export const onGlobe = { rightHand: [-57, 118.1], globe: swollen } as const;

/** The stick points away from her: its ribbon falls beside her foot, and not over her skirt and between her legs. */
export const ribbonLowered = [-72, 104, 168] as const;
/** The ribbon hangs from its tip down to the floor. */
export const ribbonHangs = { rightHand: ribbonLowered, ribbon: { turn: -25 } };
