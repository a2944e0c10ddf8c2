// Tivvy is thirsty: she breathes heavily at the globe, and drinks what it grants her.

import { breathesIn, gently } from '../../../characters/acts.ts';
import { inStep } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { bareEyes } from '../../../characters/pairs-of-eyes.ts';
import { pose, resting } from '../../../characters/rig.ts';
import { anew, ends } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { atGlobe, does, onGlobe, swollen, tivvy } from './figure.ts';

/** The breath that is heard: in until the first of these frames, and out until the second. */
const [full, out] = [10, 22];

/** Phew! Little clouds leave her round lips, one after the other: a single one would look like a smear on her cheek. */
const cloud = 'M-9 5C-15 5-16-3-10-4C-9-11 1-12 3-7C9-10 15-5 12 0C14 5 8 8 4 5C0 9-6 9-9 5z';
clip('cloudOfBreath', {
  frames: 30,
  layers: [1.5, 1.25, 1, 0.8, 0.6].map((scale, index) => {
    const leaves = full + 1 + 2 * index;
    return {
      draw: [{ path: cloud, fill: '#ffffff', line: '#8db3de', width: 1.6 }],
      scale: 0.3,
      from: leaves,
      keys: {
        [leaves]: {},
        [leaves + 7]: { x: -88 + 5 * index, y: 16, scale, ease: 0.2 },
        [leaves + 11]: { x: -100 + 5 * index, y: 10, scale: scale * 1.2, opacity: 0 },
      },
    };
  }),
});

/** Both hands lie on the globe, which breathes with her, and her head hangs lower with each breath out. */
const leans = (far: number) =>
  ({
    ...onGlobe,
    leftHand: [49.6, 118.1],
    globe: far ? swollen : {},
    head: { turn: 2 + 3 * far, y: 4 + 12 * far },
  }) as const;
does('bodyBabybreathinghigh', {
  build: atGlobe,
  frames: 30,
  acts: [[gently(breathesIn, 0.9, { takes: [2, 8, 12], hands: hand.admiring }), full, full + 1]],
  looks: {
    eyes: { 0: bareEyes.ahead, [full + 1]: 'eyesAsleep', [out]: bareEyes.ahead },
    lips: { 0: 'Babymouth_kiss', [full]: 'lipsCurious', [out + 2]: 'Babymouth_kiss' },
    sweat: { show: 'tearRolls', x: -58, y: -100, scale: 0.8, rides: 'head', behind: 'rightForearm' },
    breath: { show: 'cloudOfBreath', ...inStep(), x: -9, y: -2, rides: 'head', behind: 'rightForearm' },
  },
  exact: { 0: leans(0), [full]: leans(0), [out - 4]: leans(1), 29: leans(0) },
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
    resting(tivvy, { head: { x: 5, y: 4 } }),
    {
      eyes: bareEyes.atFloor,
      lips: { show: 'Babymouth_kiss', mode: 'own', scaleX: 1.4, scaleY: 1.4 },
      juice: {
        name: 'juice',
        show: 'mc_drink_in_tivvy_hand_Step4copy',
        x: -7,
        y: 57,
        behind: 'rightHand',
        rides: 'body',
      },
      spurts: { ...tivvy.lips, name: 'spurts', show: 'juiceSpurts', mode: 'own', behind: 'rightHand' },
      rightHand: hand.aroundGlass,
      leftHand: hand.fist,
    },
    {
      0: holdsGlass,
      14: { ...holdsGlass, body: { scaleY: 1.07, y: -2 } },
      27: holdsGlass,
    },
  ),
  scripts: {
    0: (me, { currentJuice }) => {
      const juice = me.part('juice');
      juice.stopAt(currentJuice);
      // No drop is left on her face from the glass before.
      me.part('spurts').playFrom(0);
      const full = juice.children[0];
      if (full && 'playFrom' in full) (full as typeof juice).playFrom(1);
    },
    27: ends((game) => game.juiceDone()),
  },
}));
