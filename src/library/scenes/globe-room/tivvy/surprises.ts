// Something wonderful is there: Tivvy ducks, springs up, claps her hands under her chin and marvels.

import type { Plan, World } from '../../../../kit/plan.ts';
import { acting, feetStill } from '../../../characters/acting.ts';
import { isStartled } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { both, still } from '../../../characters/rig.ts';
import { clip, clips } from '../../../symbols.ts';
import { bothHands, faces, tivvy } from './figure.ts';

const waist = bothHands(-36, 81);
const underChin = bothHands(-37, 36, { scale: 1.16 });

/** `heard` is when she cries out. */
const marvels = (heard: number, done: (game: World) => void): Plan =>
  acting(tivvy, {
    frames: 52,
    acts: [[isStartled, 14, 18]],
    looks: {
      ...faces({ 8: 'startled', 22: 'delighted', 43: null }),
      ...both('Hand', { shows: { 13: still(hand.atChest), 22: still(hand.underChin), 44: still(hand.resting) } }),
    },
    exact: {
      0: feetStill,
      8: { head: { turn: -4, y: 10, ease: 1 }, ...waist },
      17: bothHands(-74, 26),
      26: { head: { turn: -8.2, y: 3 }, ...underChin },
      31: { head: { turn: -4, y: 1 }, ...underChin },
      36: { head: { turn: -8.2, y: 3 }, ...underChin },
      43: { head: { turn: 2.7, y: 6 }, ...waist },
    },
    scripts: {
      0: (_me, game) => game.stopSound(game.surpriseSND),
      [heard]: (_me, game) => {
        game.surpriseSND = game.playSound('Surprise_Frondisel');
      },
    },
    done,
  });

clips(['bodyBabysurprised', 'bodyBabysurprisedcopyds'], () =>
  marvels(12, (game) => {
    if (game.currentBaby?.label === 'juice_surprised') game.giveJuiceHint();
    else if (game.currentBaby?.label === 'dress_surprise') game.wowDressDone();
  }),
);
clip('bodyBabysurprisedcopy2', () => marvels(9, (game) => game.currentBaby?.stopAt('shout_crown')));
clip('bodyBabysurprisedcopy4', () => marvels(9, (game) => game.wowLeavesDone()));
