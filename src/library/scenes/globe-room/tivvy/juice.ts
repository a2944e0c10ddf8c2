// Tivvy is thirsty: she breathes heavily at the globe, and drinks what it grants her.

import { acting, feetStill } from '../../../characters/acting.ts';
import { breathesIn, gently } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { mouth } from '../../../characters/mouths.ts';
import { both, pose, resting, still } from '../../../characters/rig.ts';
import { ends } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { atGlobe, onGlobe, tivvy } from './figure.ts';

const last = 29;
clip('bodyBabybreathinghigh', () =>
  acting(atGlobe, {
    frames: last + 1,
    acts: [[gently(breathesIn, 0.7, { takes: [2, 8, 12] }), 10, 11]],
    looks: { lips: still(mouth.breathing), leftHand: still(hand.admiring) },
    exact: {
      0: { ...feetStill, ...onGlobe, leftHand: { at: [55.3, 112.9] } },
      10: { ...onGlobe, leftHand: { at: [55.3, 112.9] } },
    },
    scripts: {
      1: (_me, game) => {
        game.stopSound(game.fastBreathSND);
        game.fastBreathSND = game.playSound('FastBreath_Frondisel');
      },
      // She goes on breathing until somebody asks what she wants.
      [last]: (_me, game) => {
        game.loopCntH++;
        if (game.loopCntH === 3) game.deepBreathDone();
      },
    },
  }),
);

const holdsGlass = { ...both('Arm', { turn: -6 }), ...both('Forearm', { turn: -118 }) };
const drinks = resting(tivvy, { head: { y: 4 } });
clip('bodyBabydrinkinganimation', () => ({
  frames: 28,
  layers: pose(
    drinks,
    {
      eyes: { show: 'Eyefrontblinkd1copy' },
      lips: { show: 'Babymouth_kiss', mode: 'own' },
      juice: {
        name: 'juice',
        show: 'mc_drink_in_tivvy_hand_Step4copy',
        x: 0,
        y: 44,
        behind: 'rightHand',
        rides: 'body',
      },
      ...both('Hand', still(hand.aroundGlass)),
    },
    {
      0: {},
      5: holdsGlass,
      14: { ...holdsGlass, head: { turn: 2.5 }, body: { scaleY: 1.07, y: -2 } },
      23: holdsGlass,
      27: {},
    },
  ),
  scripts: {
    0: (me, { currentJuice }) => {
      const juice = me.part('juice');
      juice.stopAt(currentJuice);
      const full = juice.children[0];
      if (full && 'playFrom' in full) (full as typeof juice).playFrom(1);
    },
    27: ends((game) => game.juiceDone()),
  },
}));
