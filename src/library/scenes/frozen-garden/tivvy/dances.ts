// Tivvy's dances in the contest: with a fan, a hoop and a tambourine, and one step of her own. ribbon.ts has the one with the
// ribbon, umbrella.ts the last one. They are warm and a little clumsy, where Vir's are cold and perfect. What she dances with
// goes where her hand goes.

import { times } from '../../../../kit/list.ts';
import type { Script } from '../../../../kit/plan.ts';
import { feet, hands, type Limbs, type Steps, stands, type Told, to } from '../../../characters/dancing.ts';
import { inStep, type Part } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { laughingMouth } from '../../../characters/mouths.ts';
import type { At } from '../../../characters/reach.ts';
import { both, toAndFro } from '../../../characters/rig.ts';
import type { Game } from '../../../game.ts';
import { turnByTurn } from '../../../keys.ts';
import { after, sounds, stops } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { petal } from '../../petals.ts';
import { does } from './figure.ts';

/** Whoever counts next begins anew. */
export const danced = (game: Game) => {
  game.loopCntH = 0;
  game.propActDone();
};
export const laughs = (from: number, until: number, show: string) => ({
  [from]: { name: 'lips1', show },
  [until]: { name: 'lips', show: 'Babymouth_normal' },
});
const chuckles = sounds('CunningLaugh_Frondisel', 'cunningLaughSND');
/** However often she repeats what she does. */
export const chucklesOnce: Script = (me, game) => {
  if (game.loopCntH === 0) chuckles(me, game);
};

type Point = readonly [x: number, y: number];
const head = { show: 'Babyface1_all' };
const sways = { rightFoot: [-9.4, 208.3, 5] } as const;

// She hops from one foot to the other, and each time she waves the fan, petals fly out of it. Then she hides behind it: peekaboo!

/** Her hand is there, and the fan is turned so far; it hangs from her hand as she comes and goes. */
const fan = (x: number, y: number, turn: number): Limbs => ({ fan: { turn }, rightHand: [x, y] });
const dips = (...limbs: readonly Limbs[]) => to(0, -64, 0, feet([-30, 215, 36], [28, 215, -18]), ...limbs);
const wavesUp = to(26, -104, 8, fan(-100, -16, 4), { rightFoot: [-72, 192, 50], leftHand: [138, 34] });
const wavesDown = to(-20, -100, -7, fan(-114, 66, -96), { leftFoot: [74, 192, -40], leftHand: [118, -30] });
const between = dips(fan(-113, 28, -46), { leftHand: [122, 70] });
const inTheAir = feet([-70, 152, 60], [80, 150, -50]);
const hidden = (x: number, tilt: number, foot: Limbs) =>
  to(x, -80, tilt, fan(x - 6, 56, 20), { leftHand: [96, 100] }, foot);
/** When the fan is waved, and where it is then. */
const waves: readonly Point[] = [
  [-108, -34],
  [-128, 66],
  [-108, -34],
  [-112, -90],
];
const waved = [17, 24, 31, 42];
clip('petals from the fan', {
  layers: waves.flatMap(([x, y], wave) =>
    times(7, (index) => {
      const [angle, far] = [Math.PI * (0.75 + 0.16 * index), 150 + 60 * ((index * 3) % 4)];
      return petal(index, waved[wave]!, 26, 1.9, (step) => ({
        x: x + far * Math.cos(angle) * Math.sqrt(step / 4),
        y: y + far * Math.sin(angle) * Math.sqrt(step / 4) + 7 * step ** 2,
        turn: 70 * index + 90 * step,
        opacity: step === 4 ? 0 : 1,
      }));
    }),
  ),
});
does('bodyBabyFeatherfan', {
  frames: 70,
  looks: {
    head,
    lips: { 14: { name: 'lips1', show: laughingMouth } },
    rightHand: hand.fist,
    leftHand: { 11: hand.dancing, 67: hand.resting },
    fan: {
      show: 'featherfan',
      x: -48.3,
      y: 127.4,
      scale: 0.326,
      pivotX: 8.6,
      pivotY: 82.2,
      behind: 'rightHand',
      rides: 'rightHand',
    },
    petals: { show: 'petals from the fan', ...inStep(), behind: 'shadow' },
  },
  steps: {
    0: stands(fan(-45.3, 114.4, -203.5)),
    6: dips(fan(-67, 109, -165)),
    11: to(14, -84, 4, fan(-107, 59, -96), { leftHand: [104, 94] }),
    17: wavesUp,
    20: between,
    24: wavesDown,
    27: between,
    31: wavesUp,
    36: dips(fan(-103, 66, -80), { leftHand: [112, 90] }),
    42: to(4, -150, 2, fan(-104, -72, 10), inTheAir, { leftHand: [130, -50] }),
    47: dips(fan(-80, 117, -50), { leftHand: [110, 84] }),
    51: hidden(-6, -8, { leftFoot: [50, 204, -30] }),
    54: hidden(0, 0, {}),
    57: hidden(8, 8, { rightFoot: [-50, 204, 44] }),
    59: hidden(8, 8, { rightFoot: [-50, 204, 44] }),
    63: to(12, -90, 4, fan(-99, 58, -90), { leftHand: [116, 66] }),
    // She folds it, and it is gone.
    69: { ...stands(fan(-45.3, 114.4, 156.5)), fan: { turn: 156.5, scale: 0.1 } },
  },
  scripts: { 14: chuckles },
  done: danced,
});

// The hoop turns round her waist eight times; her hips go one way and her hands the other.

clip('hulahoop2', {
  pages: [
    { show: '_572', x: -197, y: 3, scaleX: 0.669, scaleY: 0.676 },
    { show: '_573', x: -197, y: -73, scaleX: 0.667, scaleY: 0.669 },
  ],
});
const hoop = (half: number, behind: string): Part => ({
  show: 'hulahoop2',
  mode: 'single',
  start: half,
  y: 66,
  scale: 0.681,
  behind,
});
const turns = (hips: number, hoop: Told, right: At, left: At) => ({
  hips: { x: hips },
  near: hoop,
  far: hoop,
  ...hands(right, left),
});
const [rounds, round] = [8, 19];
const onHerRight = (hoop: Told = [-84.1, 69, 11.5]) => to(10, -80.8, 4.2, turns(-13, hoop, [-122, 18], [106, 66]));
const toHerLeft = (hoop: Told = [-2.2, 64.5, -0.5]) => to(5.1, -81.3, 2.7, turns(-8, hoop, [-121, 33], [106, 35]));
const once: Steps = {
  0: onHerRight(),
  4: to(2.1, -81.3, 1.3, turns(2, [-2.8, 122.5, 3], [-115, 51], [112, 31])),
  9: to(-10, -81.5, -4, turns(11, [80.2, 65, -13.9], [-112, 62], [110, 12])),
  14: toHerLeft(),
  18: onHerRight(),
};
const last = (rounds - 1) * round;
does('bodyBabyHulahoop', {
  frames: round,
  rounds,
  looks: {
    head,
    lips: { show: laughingMouth },
    near: hoop(0, 'leftBunch'),
    far: hoop(1, 'leftArm'),
    ...both('Hand', hand.dancing),
  },
  steps: {
    ...turnByTurn(
      round,
      times(rounds, () => once),
      (steps) => steps,
    ),
    // It comes up round her from the ground. At last it drops to her feet, and is gone.
    0: onHerRight([0, 240]),
    [last + 11]: to(-5, -81.4, -2, turns(4, [44, 88, -8], [-115, 51], [108, 20])),
    [last + 14]: toHerLeft([0, 199]),
    [last + 18]: onHerRight({ at: [0, 199], opacity: 0 }),
  },
  scripts: { 1: sounds('RingMove_Frondisel'), 4: chucklesOnce, 18: after(rounds, danced) },
});

// The tambourine over her head, and again beside her hip.

const rattles =
  (keep: 'tabourineSND' | 'tamb1SND'): Script =>
  (me, game) => {
    stops('tabourineSND', 'tamb1SND')(me, game);
    sounds('Tabourine1_Frondisel', keep)(me, game);
  };
const onOneLeg = { rightFoot: [6, 179, 30] } as const;
const overHerHead = to(67.5, -99.5, 16.1, onOneLeg, hands([-44, -46], [155, 55]));
/** Her other hand swings out as she shakes it. */
const beside = to(30, -80, 11.4, { leftFoot: [75, 215.8] }, hands([-87, 14], [124, 40]));
const shakesBack = to(26, -80, 8, { leftFoot: [75, 215.8] }, hands([-96, 62], [108, 84]));
/** Whichever way she turns it. */
const ribbonsHang = (steps: Steps): Steps =>
  Object.fromEntries(
    Object.entries(steps).map(([frame, step]) => [frame, { ...step, ribbons: { turn: 0, ...step.ribbons } }]),
  );
does('bodyBabyTambourine', {
  frames: 104,
  looks: {
    head,
    lips: laughs(15, 59, 'Babymouth_laughing1'),
    rightHand: { 0: hand.fist, 101: hand.resting },
    leftHand: { 12: hand.dancing, 101: hand.resting },
    // Her fist is round its rim, whatever her arm does.
    tambourine: { show: 'Tambourine', x: -57, y: 176, scale: 1.3, turn: -55, behind: 'rightHand', rides: 'rightHand' },
    ribbons: {
      show: 'ribbons of the tambourine',
      x: -17,
      y: 173,
      scale: 1.3,
      behind: 'tambourine',
      rides: 'tambourine',
    },
  },
  steps: ribbonsHang({
    // As it has come to her.
    0: stands({ tambourine: { turn: 171 } }),
    9: to(26.9, -66, 5.7, sways, { rightHand: [-62, 118], tambourine: {} }),
    13: to(40, -82, 8, onOneLeg, { rightHand: [-92, 48] }),
    15: to(46.1, -90, 9, onOneLeg, hands([-72, -12], [141, 73])),
    21: overHerHead,
    26: to(52, -98, 10.2, onOneLeg, hands([-80, 14], [141, 67])),
    35: overHerHead,
    41: to(50, -84, 9.4, onOneLeg, hands([-75, 4], [143, 73])),
    49: overHerHead,
    54: to(10, -88, 0, hands([-103, 20], [141, 73])),
    59: to(-29.5, -77.8, -12, hands([-123, 90], [91, 84])),
    64: to(-2.8, -81.5, -0.1, hands([-122, 70], [100, 78])),
    70: shakesBack,
    78: beside,
    83: shakesBack,
    89: beside,
    93: shakesBack,
    97: { ...beside, tambourine: {} },
    // It is gone like the fan.
    103: stands({ tambourine: { at: [-10, 122], scale: 0.1 }, ribbons: { scale: 0.1 } }),
  }),
  scripts: { 21: rattles('tabourineSND'), 50: rattles('tamb1SND'), 78: rattles('tamb1SND') },
  done: danced,
});

// The step that she knows best, without anything in her hands.

const behind = feet([7, 209.6], [46.6, 216.7]);
const uncrossed = feet([-7, 211.6], [46.6, 216.7]);
const quivers = (turn: number, x: number) => to(x, -79.1, turn, uncrossed, hands([-17, 109.4], [78.8, 110.4]));
does('Babydancestp3_step7', {
  frames: 85,
  looks: { lips: laughs(10, 80, laughingMouth), ...both('Hand', { 6: hand.dancing, 80: hand.resting }) },
  steps: {
    10: to(26.9, -68.9, 2.7, { rightFoot: [-7, 211.6] }, hands([-22.7, 103.6], [49.1, 108.2])),
    20: to(20.1, -82.1, -6.3, behind, hands([-92, 96], [117, 80])),
    32: to(36.2, -82.1, 2.5, behind, hands([-86, -6], [132, 26])),
    40: to(32.8, -80.5, 0.9, behind, hands([-60.8, 100.2], [109.7, 104.4])),
    47: quivers(4.9, 40),
    ...toAndFro(54, 58, 2, quivers(8.9, 45.4), quivers(7, 42.4)),
    60: quivers(7, 42.4),
    67: to(45.4, -54.9, 8.9, uncrossed, hands([-14, 124], [80, 126])),
    72: to(6.2, -124.3, -1.7, feet([-1.6, 177.8, 12], [55.2, 176.7, -12]), hands([-101, 56], [106, 49])),
    78: to(0, -69.5, 0, feet([-41.1, 213], [42.8, 213]), hands([-47.4, 121.2], [41.6, 120.3])),
    84: stands(),
  },
  scripts: { 72: sounds('Jump_Frondisel') },
  done: (game) => game.propActDone(),
});
