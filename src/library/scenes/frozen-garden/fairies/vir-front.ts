// Vir faces the player: she flies in, challenges Tivvy, and shows her hand when it is Tivvy's turn to dance. She moves one part
// of her at a time, and as few as will do.

import { bookOf } from '../../../../../audio/lines.ts';
import { shadows } from '../../../art/shadows.ts';
import type { Pose } from '../../../characters/act.ts';
import { armsAt, heldAs } from '../../../characters/act-moves.ts';
import { acting } from '../../../characters/acting.ts';
import { arms, legs, limbsOf, virsFromTheFront as manners, pace } from '../../../characters/fairies/acts.ts';
import { flies } from '../../../characters/fairies/flying.ts';
import { grounded, handsFirst, waiting } from '../../../characters/fairies/moods.ts';
import { mouths } from '../../../characters/fairies/mouths.ts';
import { fairyStates, waitingStates } from '../../../characters/fairies/states.ts';
import { teller } from '../../../characters/fairies/telling.ts';
import { virFrontFlying, virFrontLooksAside } from '../../../characters/fairies/vir-front.ts';
import { free, inStep, type Shown, still } from '../../../characters/figure.ts';
import { both, pose, resting, toAndFro, together } from '../../../characters/rig.ts';
import { turnByTurn } from '../../../keys.ts';
import { ends, forgets, sounds } from '../../../scripts.ts';
import { clip, clips } from '../../../symbols.ts';

const looksAtTivvy = 'bellafrontnormal_look_baby1_step7';
export const shadow = { show: shadows.wide, x: -0.2, y: 127.2, scaleX: 0.579, scaleY: 0.711, skewY: 180 };
fairyStates('bellafrontstep02', { ticks: pace.vir, stands: { y: -7.3 }, shadow }, [
  ...waitingStates('bellafrontnormal', 'bellafrontTense', 'bellafrontSobbing'),
  { label: 'cannot_look_away', show: 'vir cannot look away' },
  { label: 'laugh', show: 'bellafrontHappy' },
  { label: 'leads_the_ice', show: 'vir leads the ice' },
  { label: 'come_in1', show: 'miacome', at: { x: -2.3, y: -15.4 } },
  { label: 'u_challenged_me', show: 'bellafrontnormalcopy' },
  { label: 'look_baby1', show: looksAtTivvy },
  { label: 'look_baby2', show: looksAtTivvy },
  { label: 'look_duvad', show: looksAtTivvy },
  { label: 'ok_lets_begin', show: 'bellafrontnormalcopy2' },
  { label: 'ice_magic', show: 'bellafrontnormalcopy3', at: { y: -7.3 } },
  { label: 'look_zir2', show: 'bellafrontnormalcopy4' },
  { label: 'hand_on_waist', show: 'bellafrontnormalcopy5' },
  { label: 'show_tivvy_hand', show: 'bellafrontnormalcopy6' },
  { label: 'skate_magic', show: 'bellafrontmagic', at: {} },
  { label: 'sad_skate', show: 'bellafrontTensesket' },
  { label: 'sorry_duvad', show: 'bellafront_sorry_ballet_dancer_step7' },
]);

// Waiting: a candle that hardly moves

const onHerHip = { rightHand: still(2) };
const upright = handsFirst(virFrontFlying);
const waits = waiting(upright, manners, {
  eyes: 'virFrontLaughingEyes',
  mouth: { show: 'virLaughs', scaleX: 0.3, scaleY: 0.3, centred: true },
});
clip('bellafrontnormal', waits({ eyes: virFrontLooksAside, looks: onHerHip }));
clip('bellafrontnormalcopy4', waits({ does: 'listens', looks: onHerHip }));
clip(looksAtTivvy, waits({ does: 'listens', eyes: virFrontLooksAside, looks: onHerHip }));
/** She is too proud to be sad: both hands on her hips, her chin up, and her toes tap. */
clips(
  ['bellafrontTense', 'bellafrontTensesket'],
  waits({
    but: { head: { turn: -8, y: -4 }, ...arms([-19, 39, 62], [19, -39, -62]) },
    eyes: virFrontLooksAside,
    mouth: mouths.virFront.calm,
    looks: both('Hand', still(2)),
    moved: { head: { turn: 2 }, ...legs([-8, -18], []) },
  }),
);
clip('bellafrontSobbing', waits({ does: 'sobs', eyes: 'bellaeyeSobbing', mouth: mouths.virFront.worried, ticks: 19 }));
clip('bellafrontHappy', waits({ does: 'laughs', ticks: 12 }));
clip(
  'bellafrontnormalcopy5',
  waits({ eyes: virFrontLooksAside, looks: onHerHip, moved: { head: { turn: -1, y: -0.7 }, body: { y: -1.5 } } }),
);

/** Her hand follows the ice over the rainbow. */
clip(
  'vir leads the ice',
  waits({
    but: arms([-106, -112, -112], [19, -39, -62]),
    eyes: virFrontLooksAside,
    mouth: mouths.virFront.smiling,
    looks: onHerHip,
    ticks: 60,
    moved: { head: { turn: 4, y: -2 }, ...arms([-8, -8], []) },
  }),
);

// Tivvy dances for her, four times. At first Vir is too proud; then she cannot look away; then her foot taps along, and at last she
// nearly smiles. At once her chin is up again.

/** Longer than any dance of Tivvy's, and until she has held out her hand. */
const [beat, beats] = [24, 9];
const lasts = beat * beats;
const nods = (turn: number, y: number): Pose => ({ head: { turn, y }, body: { y: y / 3 } });
const proud = nods(-9, -5);
/** Closer and closer to what she sees. */
const leans = (far: number): Pose => ({
  body: { turn: far / 3, x: far / 3 },
  head: { turn: far, x: far / 2, y: far / 2 },
});
const taps = legs([-6, -20], []);
const [calm, half] = [{ show: 'bellalips', ...still() }, 'vir half smiles'];
clip(half, { layers: [{ show: 'virHalfSmiles', scale: 0.3, centred: true }] });

interface Watching {
  moves: Readonly<Record<number, Pose>>;
  mouth?: Readonly<Record<number, Shown>>;
  taps?: readonly [from: number, until: number];
}
const watching: readonly Watching[] = [
  { moves: { 8: proud, 52: proud, 64: {}, 84: leans(4), 100: leans(4), 108: proud } },
  { moves: { 10: leans(5), ...toAndFro(28, 124, 12, leans(8), leans(12)), 134: proud } },
  {
    moves: { ...toAndFro(12, 96, 6, nods(6, 5), nods(-2, 0)), 104: proud },
    mouth: { 50: half, 96: calm },
    taps: [18, 90],
  },
  {
    moves: { ...toAndFro(6, 78, 6, nods(8, 7), nods(-5, 0)), 86: proud },
    mouth: { 14: half, 76: calm },
    taps: [6, 78],
  },
];
clip('vir cannot look away', () => ({
  frames: beat,
  rounds: beats,
  byTurns: { count: watching.length },
  layers: pose(
    resting(upright, heldAs(upright, grounded(upright, manners.rests))),
    {
      ...onHerHip,
      eyes: virFrontLooksAside,
      mouth: { shows: turnByTurn(lasts, watching, ({ mouth }) => mouth) },
    },
    turnByTurn(lasts, watching, ({ moves }) => ({ 0: {}, ...moves, [lasts - 1]: {} })),
    turnByTurn(lasts, watching, ({ taps: [from, until] = [0, 0] }) => toAndFro(from, until, 6, {}, taps)),
  ),
}));

// Speaking

/** She takes no hand off her hip for it. */
const daring = armsAt(together(upright, onHerHip), limbsOf(heldAs(upright, manners.rests)));
const virTells = teller({
  book: bookOf.vir,
  build: daring,
  speaks: manners.speaks,
  gaze: virFrontLooksAside,
  mouth: still(),
  at: [64, -92],
  letters: 28,
});
virTells('bellafrontnormalcopy', ['UHvChallengedMe_Frondisel', 7, 86, 11], (game) => game.youChallenged());
virTells('bellafrontnormalcopy2', ['OkLetsBegin_Frondisel', 7, 71, 11], (game) => game.virSaidLetsStart(), {
  at: [-66, -84],
});
virTells('bellafront_sorry_ballet_dancer_step7', [5, 7, 56, 11], (game) => game.sryBalletDancer());

/** Your turn. Her own music begins as she holds out her hand. */
clip('bellafrontnormalcopy6', () =>
  acting(daring, {
    frames: 53,
    acts: [[manners.speaks, 15, 44]],
    looks: {
      // She has turned her head to us while she blinked.
      eyes: { show: virFrontLooksAside, ...inStep(9), loop: true },
      mouth: { ...still(), shows: { 7: still(mouths.virFront.smiling), 52: still() } },
    },
    scripts: {
      2: forgets('tivvyDanceSND', 'virDanceSND'),
      22: (_me, game) => {
        if (game.virDanceSND) return;
        game.virDanceSND = game.playSound('VirDance_Frondisel', true);
        game.virDanceSND.volume = 0.3;
      },
    },
    done: (game) => game.virShowedHand(),
  }),
);

// Flying in

clip(
  'bellafrontnormal_come_in_step7',
  waits({ ticks: 6, looks: onHerHip, moved: { body: { y: -5 }, ...legs([3.5], [-4.2]), wings: { y: -5 } } }),
);

flies('miacome', {
  shows: { 0: { show: 'bellafrontnormal_come_in_step7', ...free }, 44: { show: 'bellafrontnormal', ...free } },
  way: {
    // Low enough for her crown: the view is close.
    0: [-445.1, -216, 0.81],
    7: [-180, -186, [0.86, 0.84]],
    12: [-72, -122, [0.89, 0.86]],
    // In the middle of the storm she hangs quite still.
    16: [-50, -112, [0.9, 0.87]],
    32: [-42, -108, [0.92, 0.89]],
    38: [-14, -60, [0.96, 0.92]],
    44: [2.3, 15.9, [1, 0.94]],
    48: [2.3, 12, [1, 0.97]],
    52: [2.3, 8.1],
  },
  sparkles: { 0: [-552.2, -222, 0.324, 0.579, -75.1, 112], 51: [-0.4, -61.8, 0.36, 0.64, -22.1, 164.9] },
  trail: 'trail of ice',
  layers: [
    // The storm opens round her like a flake of snow.
    {
      show: 'flake of the storm',
      x: -230,
      y: -210,
      scale: 0.2,
      opacity: 0,
      from: 6,
      to: 50,
      keys: {
        7: { x: -180, y: -199, scale: 0.5, opacity: 0.9 },
        12: { x: -72, y: -135, scale: 1, opacity: 1, turn: 4 },
        16: { x: -50, y: -125, scale: 1.25, turn: 6, ease: 0.6 },
        32: { x: -42, y: -121, scale: 1.3, turn: 10 },
        38: { x: -14, y: -73, scale: 1.4, opacity: 0.9, turn: 14 },
        50: { x: 2, y: 0, scale: 2, opacity: 0, turn: 30 },
      },
    },
    {
      ...shadow,
      from: 37,
      x: 2.1,
      y: 142.6,
      keys: {
        37: { scaleX: 0.469, scaleY: 0.576, opacity: 0.5 },
        44: { scaleX: 0.62, scaleY: 0.71, opacity: 1 },
        52: { scaleX: 0.58, scaleY: 0.71 },
      },
    },
  ],
  flows: pace.vir,
  scripts: { 9: sounds('FairyFlying1_Frondisel', 'fairyFly1SND'), 52: ends((game) => game.virCame()) },
});
