// How Tivvy dances on the garden stage: each dance is told as steps, where her hips, feet and hands are at some frames. Legs and
// arms follow, and bunches and skirt swing after her.

import type { Plan, World } from '../../../../kit/plan.ts';
import { acting, type Exact } from '../../../characters/acting.ts';
import type { Move, Part } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';

export type Place = readonly [x: number, y: number, turn?: number];
type Hands = readonly [right: Place, left: Place];

export interface Step {
  /** How far she has moved, to the side and down. */
  hips?: Place;
  /** On the ground below her, if not told; from where she stands, as her hands are. */
  right?: Place;
  left?: Place;
  hands?: Hands;
  head?: Move;
  body?: Move;
  /** How much of her shadow is left. */
  shadow?: number;
  ease?: number;
}

const feet = { right: [-37.1, 215.8], left: [37.8, 215.8] } as const;
const low: Hands = [
  [-57, 118.1],
  [55.3, 112.9],
];
/** Wide open, and high above her head. */
export const wide: Hands = [
  [-128, 44],
  [128, 44],
];
export const high: Hands = [
  [-106, -78],
  [106, -78],
];

function steps(told: Readonly<Record<number, Step>>): Exact {
  let before = { x: 0, y: 0 };
  return Object.fromEntries(
    Object.entries(told).map(([frame, step]) => {
      const { ease, head = {}, body = {}, hands = low, shadow = 1 } = step;
      const [x, y] = step.hips ?? [0, 0];
      const foot = (side: 'right' | 'left'): Move & { at: readonly [number, number] } => {
        const [restX, restY] = feet[side];
        const [footX, footY, turn = 0] = step[side] ?? [0, 0];
        return { at: [restX + x + footX, restY + footY], turn, ease };
      };
      const moves = step.hips ? 1 : 0;
      const swing = moves * Math.max(-50, Math.min(50, (before.x - x) * 0.55));
      const rise = moves * Math.max(-40, Math.min(40, (y - before.y) * 0.7));
      before = { x, y };
      return [
        frame,
        {
          hips: { x, y, ease },
          body: { ...body, ease },
          head: { ...head, ease },
          dress: { turn: -swing * 0.18, scaleX: 0.99 + Math.abs(rise) / 260, ease },
          rightBunch: { turn: swing - rise, ease },
          leftBunch: { turn: swing + rise, ease },
          rightFoot: foot('right'),
          leftFoot: foot('left'),
          rightHand: { at: [hands[0][0] + x, hands[0][1] + y], ease },
          leftHand: { at: [hands[1][0] + x, hands[1][1] + y], ease },
          shadow: { x, scaleX: shadow, scaleY: 0.6 + 0.4 * shadow, opacity: Math.min(1, shadow * 1.4), ease },
        },
      ];
    }),
  );
}

const onTheGround: Part = { show: 'SHADOW22', y: 240, behind: 'rightThigh' };

interface Dance {
  frames: number;
  steps: Readonly<Record<number, Step>>;
  looks?: Readonly<Record<string, Part>>;
  scripts?: Plan['scripts'];
  done?: (game: World) => void;
}
export const dancing = ({ steps: told, looks = {}, ...plan }: Dance): Plan =>
  acting(dressed, { acts: [], looks: { shadow: onTheGround, ...looks }, exact: steps(told), ...plan });
