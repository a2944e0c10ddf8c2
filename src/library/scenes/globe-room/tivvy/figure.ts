import { heldAs, type Pose } from '../../../characters/acting.ts';
import { looksUp } from '../../../characters/acts.ts';
import { type Feeling, feltClips } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { ribbonEnd } from '../../../characters/ribbon.ts';
import { type Build, free, inStep, resting, type Showing, still } from '../../../characters/rig.ts';
import { dressed, plainFace } from '../../../characters/tivvy.ts';

export const tivvy: Build = {
  ...dressed,
  eyes: plainFace.eyes!,
  lips: plainFace.lips!,
  dress: { ...dressed.dress, show: 'swim_dress_all_without_necklace' },
};

/** What she does with all of her but her legs. */
export const upperBody = (pose: Pose): Pose =>
  Object.fromEntries(Object.entries(pose).filter(([part]) => !/hips|Thigh|Leg|Foot/.test(part)));

/** Her eyes are on something high above her, and all of her goes after them. */
export const lookingUp = resting(tivvy, upperBody(heldAs(tivvy, looksUp, 0.45)));

const { leftHand, leftForearm, rightHand, rightForearm, ...behindGlobe } = tivvy;
/** She stands behind the table with her right hand on the globe, the other one behind it. Both are drawn with her, just where
 * the room has them, so that her hand can lie on top. */
export const atGlobe: Build = {
  rightHand: { ...rightHand, ...still(hand.admiring) },
  rightForearm: rightForearm!,
  globe: { show: 'gfgfg87', x: -3.6, y: 194.1, scale: 1.943, turn: -5.9 },
  table: { show: 'table', x: 7.5, y: 246.5, scaleX: 0.854, scaleY: 1.138 },
  leftHand: leftHand!,
  leftForearm: leftForearm!,
  ...behindGlobe,
};
/** Where that hand lies. */
export const onGlobe = { rightHand: { at: [-57, 118.1] } } as const;

/** What her face says, by frame; null is her face at rest. */
export function faces(told: Readonly<Record<number, Feeling | null>>, atRest: number = mouth.closed) {
  const shows = (part: 'eyes' | 'lips', rest: Showing) =>
    Object.fromEntries(
      Object.entries(told).map(([frame, feeling]): [string, Showing] => [
        frame,
        feeling ? { ...free, show: feltClips(feeling)[part] } : rest,
      ]),
    );
  return {
    eyes: { shows: shows('eyes', { ...free, show: 'Eyefrontblink' }) },
    lips: { ...still(atRest), shows: shows('lips', { ...still(atRest), show: 'Babymouth01_1' }) },
  };
}

/** Her right hand holds the stick of her ribbon, and the ribbon goes wherever its tip goes. */
export const ribbonInHand = {
  rightHand: still(hand.ribbonStick),
  ribbon: {
    show: 'Ribbon1',
    ...inStep(),
    x: 28,
    y: 123,
    pivotX: ribbonEnd.x,
    pivotY: ribbonEnd.y,
    turn: 30,
    rides: 'rightHand',
    behind: 'leftForearm',
  },
} satisfies Build;
