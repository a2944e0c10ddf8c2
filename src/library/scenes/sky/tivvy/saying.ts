// What Tivvy says in the sky. She waves with one hand, or lifts both, while her bubble is up.

import type { Plan, World } from '../../../../kit/plan.ts';
import { hand } from '../../../characters/hands.ts';
import { leftOnLine, letsGo, onLines, strapped } from '../../../characters/parachute.ts';
import { both, type Move, type Part, pose, toAndFro } from '../../../characters/rig.ts';
import { again } from '../../../scripts.ts';
import { type Said, speaking, talks } from '../../../text/speaking.ts';
import { forBoth } from './parts.ts';

interface Says {
  line: Said['line'];
  /** The last frame on which she speaks. */
  until: number;
  voice?: number;
  eyes?: Part;
  /** Under this name the story can cut her short. */
  keep?: Said['keep'];
  done: (game: World) => void;
}

/** Her bubble opens beside her head, below the parachute. */
export const beside = { book: 'textb', at: [-124, -112], letters: 36 } as const;

/** Her legs dangle and her bunches swing the other way. */
const dangling = (side: number): Record<string, Move> => ({
  body: { turn: 3.5 * side },
  rightBunch: { turn: -14 * side },
  leftBunch: { turn: -14 * side },
});

/** `out` is how far the wave swings from her, 0 to 1. */
const waving = (out: number): Record<string, Move> => ({
  ...dangling(1 - 2 * out),
  head: { turn: 6.7 - 9 * out },
  rightForearm: { turn: 152 - 18 * out },
  rightHand: { turn: 176 - 51 * out },
  ...leftOnLine,
});

function waves({ line, until, voice = 12, eyes = {}, keep, done }: Says, more: Plan = {}): Plan {
  const last = until + 10;
  return speaking({
    ...more,
    frames: last + 1,
    layers: pose(
      strapped,
      {
        eyes,
        lips: talks(strapped.lips, 11, until),
        rightHand: letsGo(hand.waving, 4, until + 6),
      },
      {
        0: onLines,
        ...toAndFro(11, until + 1, 6, waving(0), waving(1)),
        [last]: onLines,
      },
    ),
    says: { ...beside, line, shown: [7, 11, until + 1, until + 6], voice, keep },
    done,
  });
}

forBoth('bodyBabynormalhib', () =>
  waves({
    line: 'HiBirdie_Frondisel',
    until: 38,
    voice: 14,
    eyes: { show: 'Eyefrontblinkcopy' },
    done: (game) => game.actionHDone(),
  }),
);

forBoth('bodyBabynormal_lets_collect_crown_step2', () =>
  waves({
    line: 'LetsCollectCrown_Frondisel',
    until: 82,
    // After the parrot
    eyes: { show: 'Eyefrontblinkcopy8' },
    done: (game) => game.actionHDone(),
  }),
);

forBoth('bodyBabynormal_we_have_to_collect_crown_step2', () =>
  waves({
    line: 'WeHaveToCollectCrown_Frondisel',
    until: 64,
    keep: 'okSND',
    done: (game) => {
      game.busy = false;
      game.responseTimeH = 0;
      game.currentStep?.part('baby1').stopAt('normal');
    },
  }),
);

forBoth('bodyBabynormal_smthingIsTher_LetsGoThere_step2', () =>
  waves(
    {
      line: 'SmthngIsThereLetsGo_Frondisel',
      until: 64,
      voice: 14,
      done: (game) => game.somethingIsThere(),
    },
    { labels: { playA: 23, v1: 24 }, scripts: { 64: again('playA', 2) } },
  ),
);

const offering = (up: number): Record<string, Move> => ({
  ...dangling(1 - 2 * up),
  head: { turn: 6.7 - 10 * up, y: -3 * up },
  ...both('Forearm', { turn: 148 - 16 * up }),
  ...both('Hand', { turn: 165 - 16 * up }),
});
forBoth('bodyBabynormal_there_is_one_crown_step2', () =>
  speaking({
    frames: 75,
    layers: pose(
      strapped,
      {
        lips: talks(strapped.lips, 11, 66),
        ...both('Hand', letsGo(hand.offering, 4, 71)),
      },
      { 0: onLines, ...toAndFro(11, 67, 9, offering(0), offering(1)), 74: onLines },
    ),
    says: {
      ...beside,
      line: 'ThereIsOneCrown_Frondisel',
      shown: [7, 11, 67, 71],
      voice: 14,
    },
    done: (game) => game.actionHDone(),
  }),
);
