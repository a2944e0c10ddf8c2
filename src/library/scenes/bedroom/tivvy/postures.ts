// How Tivvy holds her arms when something is wrong, half turned to us: she rubs her eyes with both fists, or clasps her
// hands. Told by where each piece of an arm points on the screen, in degrees: 0 is down, 90 to the left, 180 up.

import { type Build, type Move, resting } from '../../../characters/rig.ts';

type Arm = readonly [upper: number, forearm: number, hand: number];

const held = (near: Arm, far: Arm, face: Move) => (build: Build) => {
  const { nearHand, nearForearm, farHand, farForearm } = build as Required<Build>;
  const arm = (side: 'near' | 'far', pointing: Arm) =>
    Object.fromEntries(
      ['Arm', 'Forearm', 'Hand'].map((piece, index) => {
        const { turn = 0 } = build[`${side}${piece}`]!;
        return [`${side}${piece}`, { turn: pointing[index]! - turn }];
      }),
    );
  // Her hands lie before her face.
  const inFront = { nearHand, farHand, nearForearm, farForearm, ...build } as Build;
  return resting(inFront, { face, ...arm('near', near), ...arm('far', far) });
};

export const rubbingEyes = held([-163, 135, 135], [107, 178, 178], { y: 9, turn: -4 });
export const clasping = held([-24, 122, 104], [26, -128, -110], { y: 5, turn: -2 });
