// Tivvy is thirsty: she breathes heavily at the globe, and drinks what it grants her.

import { breathesIn, gently } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { bareEyes } from '../../../characters/looks.ts';
import { pose, resting } from '../../../characters/rig.ts';
import { anew, ends } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { atGlobe, does, onGlobe, tivvy } from './figure.ts';

const bothHandsRest = { ...onGlobe, leftHand: [55.3, 112.9] } as const;
/** The breath that is heard: in until the first of these frames, and out until the second. */
const [full, out] = [10, 22];
const gasps = { show: 'mouthYawn' };
does('bodyBabybreathinghigh', {
  build: atGlobe,
  frames: 30,
  acts: [[gently(breathesIn, 0.9, { takes: [2, 8, 12] }), full, full + 1]],
  feels: { 0: 'sad', [full + 1]: 'unwilling', [out]: 'sad' },
  looks: {
    lips: { 0: gasps, [full + 1]: { show: 'mouthAsk' }, [out]: gasps },
    leftHand: hand.admiring,
    sweat: { show: 'tearRolls', x: 60, y: -100, scale: 0.8, skewY: 180, rides: 'head', behind: 'rightForearm' },
  },
  exact: { 0: bothHandsRest, 10: bothHandsRest },
  scripts: {
    // She goes on breathing until somebody asks what she wants, ever more calmly.
    1: (me, game) => {
      anew('FastBreath_Frondisel', 'fastBreathSND')(me, game);
      game.fastBreathSND!.volume = 2 / (2 + game.loopCntH);
    },
    29: (_me, game) => {
      game.loopCntH++;
      if (game.loopCntH === 3) game.deepBreathDone();
    },
  },
});

/** Her right hand lies round the glass, and her left fist leads the straw to her lips. */
const holdsGlass = {
  rightArm: { turn: -4 },
  rightForearm: { turn: -68, scaleY: 0.66 },
  rightHand: { turn: -70 },
  leftArm: { turn: 8, scaleY: 1.1 },
  leftForearm: { turn: 126, scaleY: 1.62 },
  leftHand: { turn: 112 },
};
clip('bodyBabydrinkinganimation', () => ({
  layers: pose(
    resting(tivvy, { head: { y: 4 } }),
    {
      eyes: bareEyes.atFloor,
      lips: 'Babymouth_kiss',
      juice: {
        name: 'juice',
        show: 'mc_drink_in_tivvy_hand_Step4copy',
        x: -7,
        y: 56,
        behind: 'rightHand',
        rides: 'body',
      },
      spurts: { ...tivvy.lips, name: 'spurts', show: 'juiceSpurts', mode: 'own', behind: 'rightHand' },
      rightHand: hand.aroundGlass,
      leftHand: hand.fist,
    },
    {
      0: holdsGlass,
      14: { ...holdsGlass, head: { turn: 2.5 }, body: { scaleY: 1.07, y: -2 } },
      27: holdsGlass,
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
