// What Tivvy says in the dressing room: she asks for a flower, admires herself in the mirror, and thanks the child.

import { bookOf } from '../../../../../audio/lines.ts';
import { oval } from '../../../../kit/path.ts';
import { laughs, says, thanks } from '../../../characters/acts.ts';
import { wow } from '../../../characters/cries.ts';
import { doing } from '../../../characters/doing.ts';
import type { Part } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { after, sounds, stops } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

const does = doing(dressed);

/** She lifts the mirror beside her face and turns one cheek to it, then the other. */
const admires = (turn: number, x: number) => ({
  head: { turn, x, y: -2 },
  dress: { y: -1.5 },
  rightArm: { turn: 30 },
  rightForearm: { turn: 150 },
  rightHand: { turn: -98, scale: 1.5 },
});
/** What she sees in it: herself, a little aslant. The mirror hangs still while she admires herself. */
const mask = oval(0, 0, 13.5, 26);
clip('inHandMirror', {
  layers: [
    { draw: [{ path: 'M-14-2L14-22V-14L-14 6zM-14 10L14-10V-7L-14 13z', fill: 'rgba(255,255,255,0.3)' }], mask },
    { show: 'Mc_body_baby_normal_for_hint', y: 23, scale: 0.27, skewY: 180, mask },
  ],
});
/** It goes where her hand goes. */
const reflection: Part = { show: 'inHandMirror', x: -1.9, y: 104.7, turn: 77, rides: 'rightHand' };
const looking = { name: 'eyes', show: 'Eyefrontblinkmlookrightcopy' };
/** What the make-up was for, so she takes her time. */
const rounds = 3;
const [frames, lowers] = [27, 64];
does('bodyBabytopwowmirror', {
  frames,
  byTurns: { count: 1, rounds },
  before: [wow(5, 13, 26, [102, -40])],
  looks: {
    mirror11: { ...reflection, from: 6 },
    eyes: { ...looking, shows: { 5: 'eyesDelighted', [lowers]: looking } },
    lips: {
      6: { name: 'lips1', show: 'Babymouth_wow' },
      16: { name: 'lips2', show: 'Babymouth_laughing' },
      [lowers]: { name: 'lips', show: 'Babymouth_normal' },
    },
    rightHand: { 3: hand.inMirror },
  },
  exact: {
    6: admires(-3.2, 0),
    18: admires(-9, -4),
    28: admires(-8, -3),
    38: admires(6, 2),
    50: admires(5, 1),
    [lowers]: admires(-6, -2),
  },
  scripts: {
    5: (me, game) => {
      if (game.loopCntH === 0) sounds('Wow_Frondisel')(me, game);
    },
    [frames - 1]: after(rounds, (game) => game.wowInMirror()),
  },
});

// Her lines, all of one length

/** Her head reaches up to the ceiling, so her words stand beside it. */
const shown = { book: bookOf.tivvyAnswers, shown: [9, 13, 44, 50], voice: 10 } as const;
const toTheRight = { ...shown, at: [100, -44], letters: 27 } as const;
const lips = { show: 'Babymouth_laughing' };
const line = { frames: 53, legsToo: true, talking: 'lips_1', looks: { lips } };

does('bodyBabyThankyouuser', {
  ...line,
  says: { ...toTheRight, line: 'ThanxSound_Frondisel' },
  acts: thanks,
  talking: 'lips_2',
  looks: { lips: { ...lips, shows: { 7: { name: 'lips_1', show: 'Babymouth_normal' } } } },
  done: (game) => game.tivvySaidThanx(),
});
/** With open eyes, or nobody could see it. */
does('bodyBabymakeup', {
  ...line,
  feels: 'delighted',
  says: { ...toTheRight, line: 'ThanxForMakeup_Frondisel' },
  acts: laughs,
  done: (game) => game.tivvySaidThanx(),
});

const please = 'PleaseClickOnFlower_Frondisel';
does('bodyBabyPlease', {
  ...line,
  says: { ...toTheRight, line: please, keep: 'clickOnflowerSND' },
  acts: says,
  done: (game) => game.plzClickOnFlower(),
});
/** When she has been given something already, her voice is enough. */
does('bodyBabyPlease_without_txt', {
  ...line,
  acts: [[says, 13, 42]],
  looks: {
    lips: { ...lips, shows: { 10: { name: 'lips_1', show: 'Babymouth_normal_sync' }, 45: { name: 'lips', ...lips } } },
  },
  // She does not ask twice at once.
  scripts: { 0: stops('clickOnflowerSND'), 10: sounds(please, 'clickOnflowerSND') },
  done: (game) => game.plzClickOnFlower(),
});
