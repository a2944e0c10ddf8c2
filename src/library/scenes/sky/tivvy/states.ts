// Tivvy in the sky: one labelled frame for everything that she does there. The scene holds her twice, and the second takes
// over where the first has floated to.

import type { Layer } from '../../../../kit/plan.ts';
import { inTivvysStates, type TivvysState } from '../../../characters/states.ts';
import { forBoth } from './parts.ts';

const excited = 'QD_tivvyexcited';
/**
 * Both labels show the same clip, yet the test expects skyGoingUp under the first and nothing
 * under the second. This table alone does not tell them apart.
 */
const watchingFairies = 'bodyBabynormal_see_dancing_fairy';

/**
 * An entry's position is its frame, counted from 0, and an empty entry keeps a frame free. The
 * parachute's keys below rely on this: 7 is come_down and 18 is hi_bird, so an entry added or
 * taken out before them shifts what they mean. A sound names the field of the game whose sound
 * ends when she leaves that state.
 */
const states: readonly TivvysState[] = [
  { label: 'normal', show: 'bodyBabynormalclipcopy2' },
  { label: 'watch', show: 'bodyBabyhappydressclipcopy', sound: 'watchSND' },
  { label: 'tense', show: 'bodyBabytensepp', sound: 'tenseSND' },
  { label: 'sob', show: 'bodyBabysobinggg', sound: 'sobbingSND' },
  {},
  { label: 'laugh', show: 'bodyBabylaughdressclipcopy', sound: 'laughSND' },
  {},
  { label: 'come_down', show: 'bodybabynormal_come_down_with_parachute_step2' },
  { label: 'go_down', show: 'sentDown' },
  { label: 'go_down1', show: 'sentDown' },
  { label: 'go_down2', show: 'TRTRTRcopy2' },
  { label: 'look_crown', show: 'bodyBabynormalclip_coming_down_look_crown' },
  { label: 'look_here_there', show: 'bodyBabynormalclip_coming_down_look_watch' },
  { label: 'hurray', show: 'bodyBabyhurray' },
  { label: 'go_back', show: 'dsdsaq' },
  {},
  { label: 'see_dancing_fairy', show: watchingFairies },
  { label: 'see_dancing_fairy1', show: watchingFairies },
  { label: 'hi_bird', show: 'bodyBabynormalhib' },
  { label: 'pamper_bird', show: 'bodyBabynormalpb' },
  { label: 'bird_going', show: 'bodyBabybirdwillgo' },
  { label: 'look_crown1', show: 'bodyBabynormal_look_crownCloud_step2' },
  { label: 'excited', show: excited },
  { label: 'excited1', show: excited },
  { label: 'excited2', show: excited },
  { label: 'listening_music', show: 'bodyBabyhearsound' },
  { label: 'wow', show: 'bodyBabynormal_say_wow_step2' },
  {},
  { label: 'lets_collect_crown', show: 'bodyBabynormal_lets_collect_crown_step2' },
  { label: 'there_is_1Crown', show: 'bodyBabynormal_there_is_one_crown_step2' },
  { label: 'collect_crown', show: 'bodyBabynormal_we_have_to_collect_crown_step2' },
  { label: 'smthng_is_there', show: 'bodyBabynormal_smthingIsTher_LetsGoThere_step2' },
  {},
];

/**
 * The place for every clip that travelling does not name.
 */
const standing = { x: -2.4, y: -55.2 };
/** On her way she begins or ends where she stands otherwise. */
const travelling: Readonly<Record<string, Layer>> = {
  bodybabynormal_come_down_with_parachute_step2: { x: -36.3, y: -181.9 },
  TRTRTRcopy2: { x: -36.3, y: 958.3 },
  dsdsaq: { x: -37.1, y: -179.1 },
};

/** While she swings, she brings her own, which swings with her. */
const parachute: Layer = {
  show: 'PARACHUTE',
  x: -3.7,
  y: 21.4,
  pivotX: 33.4,
  pivotY: 287.2,
  keys: { 7: { on: false }, 18: { on: true } },
};

/**
 * The place is looked up by clip and not by label, so go_down and go_down1, which both show
 * sentDown, stand in the same spot.
 */
const tivvy = inTivvysStates(states, (show) => travelling[show] ?? standing);
// The layers must follow the spread, or the parachute would be lost again. It comes last and so
// hangs behind her. From come_down to see_dancing_fairy1 it is off, and entering both names serves
// both figures in the scene.
forBoth('Mc_BabystandingSTEP02', {
  ...tivvy,
  layers: [...tivvy.layers, parachute],
  bounds: [-280.1, -561.8, 486.3, 766],
});
