// Vir from the side: here she dances and skates (vir-dances.ts, vir-skates.ts), and here she stands after her fall, and is sorry.

import { bookOf } from '../../../../../audio/lines.ts';
import { shadows } from '../../../art/shadows.ts';
import type { Act, Pose } from '../../../characters/act.ts';
import { armsAt, heldAs } from '../../../characters/act-moves.ts';
import { arms, limbsOf, pace, virs } from '../../../characters/fairies/acts.ts';
import { fading, flies } from '../../../characters/fairies/flying.ts';
import { mouths } from '../../../characters/fairies/mouths.ts';
import { fairyStates, waitingStates } from '../../../characters/fairies/states.ts';
import { teller } from '../../../characters/fairies/telling.ts';
import { vir, virWaits, virWorriedEyes } from '../../../characters/fairies/vir.ts';
import { free, still } from '../../../characters/figure.ts';
import { ends } from '../../../scripts.ts';
import { clip, clips } from '../../../symbols.ts';

export const frets = 'vinawatchtense';
const looksAtTivvy = 'vinanormal_look_baby2_step7';
/** What carries her about stands a little beside her poses. */
const skates = { x: 11.6, y: -10.2 };
export const shadow = { show: shadows.wide, x: -0.3, y: 126.8, scaleX: 0.573, scaleY: 0.704, skewY: 180 };
fairyStates('Mc_vinastep2', { ticks: pace.vir, stands: { y: -6 }, shadow }, [
  ...waitingStates('vinanormal', frets, 'vinasobbing'),
  {},
  { label: 'laugh', show: 'vir laughs with them' },
  {},
  { label: 'skate_dance', show: 'tytytytdd', at: skates },
  { label: 'ice_fall_dance', show: 'tytytytddcopy', at: skates },
  { label: 'fall_down', show: 'vinanormalcopy8' },
  { label: 'sorry_duvad', show: 'vinahey' },
  { label: 'byeTC', show: 'vinabye' },
  { label: 'sad_skate', show: 'vir gets up' },
  { label: 'look_baby2', show: looksAtTivvy },
  { label: 'look_duvad', show: 'vir is moved' },
  { label: 'look_zir2', show: 'vinanormal_look_zir2_step7' },
  { label: 'go_vir', show: 'miago', at: { x: 11.6, y: -10.4 } },
  {},
  { label: 'vir_dance1', show: 'vinapose' },
  { label: 'vir_dance11', show: 'vinanormalcopy10' },
  { label: 'vir_dance2', show: 'gfggfghhhrscopy', at: { x: -1.3, y: -7.9 } },
]);

// Waiting: since she has laughed, she is never as cool as before

/** Her eyes have stayed round, and her cheeks red. */
export const warmly = { eyes: 'virWarmEyes', mouth: mouths.vir.warm } as const;
clip('vinanormal', virWaits({ ...warmly, ticks: 19 }));
clips([looksAtTivvy, 'vinanormal_look_zir2_step7'], virWaits({ ...warmly, does: 'listens', ticks: 19 }));
/** Both hands together before her chest: she is forgiven, or somebody gives away a crown. */
const together = arms([0, 122, 162], [0, -122, -162]);
clip('vir is moved', virWaits({ ...warmly, does: 'listens', but: together, ticks: 19 }));
/** Zir stands before her, and leaning back she would hide behind her. */
const upright = { body: { turn: -4 }, head: { turn: -6 }, ...together };
const claps = { body: { y: -3 }, head: { turn: -5, y: -2 }, ...arms([-24, 16, 8], [24, -16, -8]) };
clip('vir laughs with them', virWaits({ does: 'laughs', but: upright, ticks: 10, moved: claps }));
clip(frets, virWaits({ does: 'worries', eyes: virWorriedEyes, mouth: mouths.vir.sad }));
clip('vinasobbing', virWaits({ does: 'sobs', eyes: 'vinagirleyessobbing', mouth: mouths.vir.sad, ticks: 19 }));

// Speaking: whoever thaws needs both hands for it

/** Her hands are folded before she speaks, and after it. */
const folded = armsAt(vir, limbsOf(heldAs(vir, virs.rests)));
const onHeart: Pose = { leftArm: { turn: -22 }, leftForearm: { turn: 94 }, leftHand: { turn: 110 } };
/** She bows to Duvad, past Tivvy. */
const isSorry: Act = {
  ...virs.speaks,
  height: { head: { turn: -20, x: 5, y: 13 }, ...onHeart, body: { turn: -5, y: 2 } },
};
/** Her scene shows her mirrored, and her bubble with her. */
const virTells = teller({
  book: bookOf.vir,
  build: folded,
  speaks: virs.speaks,
  gaze: warmly.eyes,
  mouth: still(warmly.mouth),
  at: [42, -116],
  letters: 29,
  rests: 8,
});
virTells('vinahey', [3, 7, 57, 11], (game) => game.sryBalletDancer(), {
  // High above Tivvy, who stands close beside her
  at: [-14, -138],
  acts: [[isSorry, 12, 54]],
  gaze: virWorriedEyes,
  mouth: still(mouths.vir.sad),
  mirrored: true,
});
virTells('vinabye', ['ByeTCVir_Frondisel', 7, 42, 11], (game) => game.virSaidByeTC(), { mirrored: true });

// Flying off

clip(
  'vinaflying',
  virWaits({
    ...warmly,
    does: 'rests',
    ticks: 10,
    moved: { body: { y: -3, scaleY: 1.02 }, head: { turn: 0.7, y: -2 }, wings: { y: -3 } },
  }),
);
flies('miago', {
  shows: { 0: { show: 'vinaflying', ...free } },
  way: { 0: [-11.5, 4.4], 44: [493.2, -401.7, 0.8, 0, -1] },
  layers: [fading({ ...shadow, x: -11.9, y: 137.2 }, [0, 6])],
  scripts: { 44: ends((game) => game.virWent()) },
});
