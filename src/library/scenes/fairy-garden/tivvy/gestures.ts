// What Tivvy's clips in the fairy garden are put together from: she stands as she came from the sky, and each clip begins and
// ends like that, so that any can follow any other.

import type { Plan, World } from '../../../../kit/plan.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import {
  type Build,
  both,
  inStep,
  type Move,
  type Moves,
  type Part,
  pose,
  type Showing,
  still,
} from '../../../characters/rig.ts';
import { inOnePiece } from '../../../characters/tivvy.ts';

export const tivvy: Build = inOnePiece;

type Pose = Moves[number];

/** She goes down in her knees, and her feet stay where they are. */
export const bent = (by: number): Record<string, Move> => ({
  body: { y: by / 2, scaleX: 1 + by / 700, scaleY: 1 - by / 261 },
});

/** Hands out beside her shoulders, palms up. */
export const offering: Pose = { ...both('Arm', { turn: 6 }), ...both('Forearm', { turn: 132 }) };

/** A hand that takes a shape for some time. */
export const shaped = (shape: number, from: number, until: number): Part => ({
  shows: { [from]: still(shape), [until + 1]: still(hand.resting) },
});

/** Hands together before her chest: her upper arms point at us, and short ones take their place. */
export const clasped: Pose = {
  ...both('Arm', { turn: -10 }),
  ...both('Forearm', { turn: -114 }),
  ...both('Hand', { turn: -146 }),
};
export const clasping = (from: number, until: number): Record<string, Part> => ({
  ...both('Arm', { shows: { [from]: null, [until + 1]: {} } }),
  ...both('ShortArm', { show: 'babyhand02copy8', x: -50.6, y: 56.7, turn: 24.5, behind: 'head', from, to: until }),
  rightHand: shaped(hand.underChin, from, until + 5),
  leftHand: shaped(hand.atChest, from, until),
});

interface Spring {
  /** What she looks at with wide eyes. */
  eyes: string;
  /** How she stands meanwhile. */
  up: Pose;
  /** The frame on which she begins to lower her hands, and the one on which she stands again. */
  until: number;
  last: number;
  /** The last frame on which her hands are open. */
  open?: number;
}

interface Spring {
  /** What she looks at with wide eyes. */
  eyes: string;
  /** How she stands meanwhile. */
  up: Pose;
  /** The frame on which she begins to lower her hands, and the one on which she stands again. */
  until: number;
  last: number;
  /** The last frame on which her hands are open. */
  open?: number;
}

/** Out of the top of her head, so that neither the frozen fairy nor her crown is hidden behind her words. */
export const upLeft = { book: 'textb', at: [-52, -176], letters: 42 } as const;
export const upRight = { ...upLeft, at: [56, -172] } as const;

/** Something wonderful is there: she ducks with closed eyes, springs up, marvels, and calms down with a blink. */
export function springUp({ eyes, up, until, last, open = until }: Spring) {
  const looks: Record<number, Showing> = {
    0: inStep(2),
    7: still(9),
    13: { show: eyes, ...still() },
    [until]: { show: 'Eyefrontblink', ...inStep(2) },
  };
  const moves: Moves = {
    7: { ...bent(9), head: { turn: -3.5, y: 17 } },
    13: { ...up, body: { y: -2, scaleY: 1.015 } },
    [until]: up,
    [last]: {},
  };
  return { parts: { eyes: { shows: looks }, ...both('Hand', shaped(hand.admiring, 13, open)) }, moves };
}

/** Something is there that was not there before. */
export function startled(done: (game: World) => void): Plan {
  const { parts, moves } = springUp({
    eyes: 'Eyefrontblinkcopy6',
    up: {
      head: { turn: -3, y: -3 },
      ...both('Arm', { turn: 4 }),
      ...both('Forearm', { turn: -128 }),
      ...both('Hand', { turn: -150 }),
    },
    until: 37,
    last: 44,
  });
  return {
    layers: pose(tivvy, { ...parts, lips: { shows: { 13: still(mouth.laughing), 37: still(mouth.closed) } } }, moves),
    scripts: {
      13: (_, game) => game.playSound('Surprise_Frondisel'),
      44: (me, game) => {
        me.stop();
        done(game);
      },
    },
  };
}
