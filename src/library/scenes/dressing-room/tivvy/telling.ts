// What Tivvy says in the dressing room: she asks for a flower, admires herself in the mirror, and thanks the child.

import { bookOf } from '../../../../../audio/lines.ts';
import { oval } from '../../../../kit/path.ts';
import type { Layer } from '../../../../kit/plan.ts';
import type { Exact } from '../../../characters/act.ts';
import { gently, laughs, says, thanks } from '../../../characters/acts.ts';
import { wow } from '../../../characters/cries.ts';
import { doing } from '../../../characters/doing.ts';
import { inStep, still } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { onCheeks } from '../../../characters/marvelling.ts';
import { paintedEyes } from '../../../characters/pairs-of-eyes.ts';
import { preview } from '../../../characters/preview.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both, pose } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { after, sounds, stopHere, stops } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

const does = doing(dressed);

const atHerSide = [-57, 113] as const;
/** She lifts the mirror beside her face and turns one cheek to it, then the other. */
const admires = (turn: number, x: number): Exact[number] => ({
  head: { turn, x, y: -2 },
  dress: { y: -1.5 },
  leftHand: { at: [99 + x, 18], turn: 98, scale: 1.5 },
  rightHand: atHerSide,
});
/** What the make-up was for, so she takes her time. Then she puts the mirror back on its plate, with the hand on that side of her;
 * the story takes it from there (controller/scenes/hand-mirror.ts). */
const rounds = 4;
const [takes, raised, seen, frames, lowers, letsGo] = [5, 11, 13, 27, 66, 87];

/** What she sees in it while it is upright: herself, with all that she wears on her head. No gleam lies on her eyes. */
const mask = oval(0, -16.3, 14, 20.2);
const fades: Layer = {
  mask,
  opacity: 0,
  keys: { [raised]: {}, [seen]: { opacity: 1 }, [lowers - 6]: {}, [lowers]: { opacity: 0 } },
};
/** She gasps and laughs with her. */
clip('reflection', () => ({
  layers: pose(preview, {
    eyes: { shows: { 2: 'eyesDelighted' } },
    lips: { shows: { 3: 'Babymouth_wow', 13: 'Babymouth_laughing' } },
  }),
  scripts: { 13: stopHere },
}));
clip('inHandMirror', {
  layers: [
    { draw: [{ path: 'M-14-24L14-42V-36L-14-18zM-14 5L14-13V-11L-14 7z', fill: 'rgba(255,255,255,0.3)' }], ...fades },
    { show: 'reflection', y: -4.3, scale: 0.14, ...fades },
  ],
});
/** Where each shape of her hand hangs. */
const wrist = { x: 6.3, y: -14.2, pivotX: 6.3, pivotY: -14.2 };
const empty = (shape: number) => ({ show: 'c_finger1_1', ...still(shape) });
const upright = { scaleX: 0.202, scaleY: -0.297 };
const tips = (from: number, to: number, keys: Layer['keys']): Layer[] => [
  { ...empty(hand.gripping), ...wrist, turn: 90, from, to },
  { show: '_566', centred: true, x: -29.7, y: -14.2, from, to, keys },
];
/** Her reflection stays in the glass, however she turns it. On its way from the plate and back the glass tips: there it lies as
 * flat as the plate. On the last frame her hand has let go. */
clip('handWithMirror', {
  frames: letsGo + 1,
  layers: [
    { role: 'mirror11', show: 'inHandMirror', x: -29.7, y: -14.2, turn: -90, ...inStep() },
    ...tips(takes, raised - 1, { [takes]: { scaleX: 0.212, scaleY: -0.217 }, [raised - 1]: upright }),
    { ...empty(hand.inMirror), from: raised, to: lowers },
    ...tips(lowers + 1, letsGo, {
      [lowers + 1]: upright,
      [letsGo - 1]: { scaleX: 0.165, scaleY: -0.175 },
      [letsGo]: { on: false },
    }),
  ],
});
/** She steps up to the plate on her toes. If she only leaned over, her arm would come out from behind her back. */
const atPlate = { x: 42, y: -10 };
const reaches = { hips: atPlate, body: { turn: -3 }, head: { turn: 5, x: 36, y: -10 } };
/** An empty hand hangs straight from its wrist, where her fist lies along the mirror: the same direction, told in another way. */
const [open, closed] = [-94, 176];

const looking = { name: 'eyes', show: 'Eyefrontblinkmlookrightcopy' };
does('bodyBabytopwowmirror', {
  frames,
  rounds,
  before: [wow(5, 13, 26, [106, -84])],
  looks: {
    eyes: { ...looking, shows: { [raised]: 'eyesDelighted', [lowers]: paintedEyes.right } },
    lips: {
      6: { name: 'lips1', show: 'Babymouth_wow' },
      16: { name: 'lips2', show: 'Babymouth_laughing' },
      [lowers]: { name: 'lips', show: 'Babymouth_normal' },
    },
    leftHand: {
      2: empty(hand.reaching),
      [takes]: { show: 'handWithMirror', ...inStep(takes) },
      [letsGo + 10]: empty(hand.letting),
      [letsGo + 14]: empty(hand.resting),
    },
  },
  exact: {
    [takes - 1]: { ...reaches, leftHand: { at: [170, -17], turn: open, scale: 1 } },
    [takes]: { ...reaches, leftHand: { at: [170, -17], turn: closed, scale: 1 } },
    [raised + 1]: admires(3.2, 0),
    18: admires(9, 4),
    28: admires(8, 3),
    38: admires(-6, -2),
    50: admires(-5, -1),
    60: admires(6, 2),
    // Her hand goes down with the mirror.
    [letsGo]: { ...reaches, leftHand: { at: [156, -48], turn: closed, scale: 1 } },
    [letsGo + 6]: { hips: atPlate, leftHand: { at: [158, -18], turn: closed, scale: 1 } },
    [letsGo + 9]: { hips: atPlate, leftHand: { at: [166, -13], turn: closed, scale: 1 } },
    [letsGo + 10]: { hips: atPlate, leftHand: { at: [168, -12], turn: open, scale: 1 } },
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
/** With open eyes, or nobody could see it, and she holds her face up between her hands. */
does('bodyBabymakeup', {
  ...line,
  feels: 'delighted',
  says: { ...toTheRight, at: [114, -44], line: 'ThanxForMakeup_Frondisel' },
  acts: gently(laughs, 0.3),
  looks: { lips, ...both('Hand', { 7: hand.atChest, 10: hand.onCheek, 46: hand.resting }) },
  exact: {
    6: { head: { turn: 3, y: 8, ease: 1 }, ...bothHands(-40, 84) },
    13: onCheeks({ turn: -10, x: -7, y: -3 }),
    23: onCheeks({ turn: -5, x: -6 }),
    33: onCheeks({ turn: -10, x: -7, y: -3 }),
    43: onCheeks({ turn: -5, x: -6 }),
  },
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
