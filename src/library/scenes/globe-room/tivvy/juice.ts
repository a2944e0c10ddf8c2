// Tivvy is thirsty: she breathes heavily at the globe, and drinks what it grants her.

import { breathesIn, gently } from '../../../characters/acts.ts';
import { hand } from '../../../characters/hands.ts';
import { bareEyes } from '../../../characters/looks.ts';
import { pose, resting, toAndFro } from '../../../characters/rig.ts';
import { anew, ends } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { atGlobe, does, onGlobe, tivvy } from './figure.ts';

/** Her tongue hangs out of a tired smile and goes with her breath. */
clip('pantingMouth', {
  frames: 10,
  layers: [
    {
      draw: [
        { path: 'M-8 0V11C-8 18-4.5 21 0 21C4.5 21 8 18 8 11V0z', fill: '#ff9fac', line: '#a23e4c', width: 1.8 },
        { path: 'M0 4V12', line: '#e26d80', width: 1.6 },
      ],
      y: 6,
      keys: { 4: { scaleY: 0.8 }, 9: { scaleY: 1 } },
    },
    { show: 'Babymouth_laughing1' },
  ],
});
/** One hand lies on the globe, the other one fans air to her cheek. */
const fans = (side: 1 | -1) => ({ ...onGlobe, leftHand: [104 - 8 * side, -4, -165 - 25 * side] }) as const;
/** The breath that is heard: in until the first of these frames, and out until the second. */
const [full, out] = [10, 22];
does('bodyBabybreathinghigh', {
  build: atGlobe,
  frames: 30,
  acts: [[gently(breathesIn, 0.9, { takes: [2, 8, 12], hands: [hand.admiring, hand.flat] }), full, full + 1]],
  feels: { 0: 'sad', [full + 1]: 'unwilling', [out]: 'sad' },
  looks: {
    lips: { show: 'pantingMouth' },
    leftHand: hand.flat,
    sweat: { show: 'tearRolls', x: 60, y: -100, scale: 0.8, skewY: 180, rides: 'head', behind: 'rightForearm' },
  },
  exact: { ...toAndFro(0, 20, 5, fans(1), fans(-1)), 25: fans(-1), 29: fans(1) },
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
