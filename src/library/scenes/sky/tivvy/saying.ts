// What Tivvy says in the sky: how long, and what she does meanwhile.

import { bookOf } from '../../../../../audio/lines.ts';
import type { Act } from '../../../characters/act.ts';
import { type Acting, acting } from '../../../characters/acting.ts';
import { turnedOver } from '../../../characters/acts.ts';
import type { Move } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { bareEyes } from '../../../characters/pairs-of-eyes.ts';
import { aloft, dangling, holdingOn } from '../../../characters/parachute.ts';
import { both } from '../../../characters/rig.ts';
import { again } from '../../../scripts.ts';
import type { Said } from '../../../text/speaking.ts';
import { forBoth } from './parts.ts';

/** Her bubble opens beside her head, below the parachute. */
export const beside = { book: bookOf.tivvy, at: [-124, -112], letters: 36 } as const;
const onHerLeft = { ...beside, at: [124, -112] } as const;

/** Her legs dangle and her bunches swing the other way. */
const rocking = (side: number, more: Record<string, Move>): Record<string, Move> => ({
  body: { turn: 4 * side },
  head: { turn: 2 + 5 * side },
  ...dangling(-side),
  rightBunch: { turn: -16 * side },
  leftBunch: { turn: -16 * side },
  ...more,
});
/** One hand stays on its line; the other lets go of its own, and leaves it hanging. */
const waves: Act = {
  takes: [3, 7, 10],
  height: rocking(1, { rightArm: { turn: 72 }, rightForearm: { turn: 146 }, rightHand: { turn: 168, scale: 1.3 } }),
  holds: {
    by: rocking(-1, { rightArm: { turn: 70 }, rightForearm: { turn: 134 }, rightHand: { turn: 126, scale: 1.3 } }),
    away: 6,
    back: 6,
  },
};
/** To both sides, as if the sky was hers. */
const offers: Act = {
  takes: [3, 7, 8],
  height: rocking(1, { ...both('Forearm', { turn: 148 }), ...both('Hand', { turn: 165 }) }),
  holds: { by: rocking(-1, { ...both('Forearm', { turn: 132 }), ...both('Hand', { turn: 149 }) }), away: 9, back: 9 },
};

/** To where the music comes from. */
const pointsAside: Act = {
  takes: [3, 7, 10],
  // Her hand does not swing back first: it would pass before her face.
  before: { rightArm: {}, rightForearm: {}, rightHand: {} },
  height: rocking(1, {
    rightArm: { turn: 56 },
    rightForearm: { turn: 78, scaleY: 1.25 },
    rightHand: { turn: 78, scale: 1.5 },
  }),
  holds: {
    by: rocking(-1, {
      rightArm: { turn: 62 },
      rightForearm: { turn: 88, scaleY: 1.15 },
      rightHand: { turn: 88, scale: 1.5 },
    }),
    away: 6,
    back: 6,
  },
};
const palms = new Map([
  [waves, hand.waving],
  [offers, hand.offering],
  [pointsAside, hand.pointing],
]);

interface Telling extends Omit<Acting, 'frames' | 'acts' | 'says'> {
  act?: Act;
  /** The last frame on which she speaks. */
  until: number;
  voice?: number;
  /** Under this name the story can cut her short. */
  keep?: Said['keep'];
  eyes?: string;
  /** What she speaks of, or to, is on her left. */
  left?: boolean;
}
function tells(
  name: string,
  line: Said['line'],
  { act = waves, until, voice = 12, keep, eyes, left, ...told }: Telling,
) {
  const gives = { 4: palms.get(act)!, [until + 6]: hand.gripping };
  forBoth(name, () =>
    acting(holdingOn, {
      ...told,
      frames: until + 1 + act.takes[2],
      acts: [[aloft(left ? turnedOver(act) : act), 11, until]],
      looks: {
        [left ? 'leftHand' : 'rightHand']: gives,
        ...(act === offers && { leftHand: gives }),
        ...(eyes && { eyes }),
      },
      says: { ...(left ? onHerLeft : beside), line, shown: [7, 11, until + 1, until + 6], voice, keep },
    }),
  );
}

tells('bodyBabynormalhib', 'HiBirdie_Frondisel', {
  until: 38,
  voice: 14,
  eyes: bareEyes.downRight,
  left: true,
  done: (game) => game.actionHDone(),
});
tells('bodyBabynormal_lets_collect_crown_step2', 'LetsCollectCrown_Frondisel', {
  until: 82,
  // After the parrot
  eyes: bareEyes.downLeft,
  done: (game) => game.actionHDone(),
});
tells('bodyBabynormal_there_is_one_crown_step2', 'ThereIsOneCrown_Frondisel', {
  act: offers,
  until: 66,
  voice: 14,
  done: (game) => game.actionHDone(),
});
tells('bodyBabynormal_we_have_to_collect_crown_step2', 'WeHaveToCollectCrown_Frondisel', {
  until: 64,
  keep: 'okSND',
  done: (game) => {
    game.busy = false;
    game.responseTimeH = 0;
    game.currentStep?.part('baby1').stopAt('normal');
  },
});
tells('bodyBabynormal_smthingIsTher_LetsGoThere_step2', 'SmthngIsThereLetsGo_Frondisel', {
  until: 64,
  voice: 14,
  eyes: bareEyes.downRight,
  left: true,
  act: pointsAside,
  labels: { playA: 23, v1: 24 },
  scripts: { 64: again('playA', 2) },
  done: (game) => game.somethingIsThere(),
});
