// Tivvy in the fairy garden: one labelled frame for everything that she does there. The scene holds her four times, at each
// place where she is put down, and shows one of them.

import type { Layer } from '../../../../kit/plan.ts';
import { standing, type TivvysState } from '../../../characters/states.ts';
import { clip } from '../../../symbols.ts';

/**
 * The labels are what the rest of the story calls her by: the looks in waiting.ts send her to
 * 'amazed' or 'wow_crown' with `stopAt`, so a label renamed here must be renamed there and in the
 * tests. `show` has to be the exact name under which a clip is registered. Two labels may share
 * one clip, as 'jump_for_crown' and 'jump1' do. Keep the order and the empty entries too: each
 * takes up a place, and taking one out moves up all that follow. The name 'baby5' is how the walk
 * into the house is found and started from outside.
 */
const states: readonly TivvysState[] = [
  { label: 'normal', show: 'bodyBabynormal_step3' },
  { label: 'watch', show: 'bodyBabywatch_step3', sound: 'watchSND' },
  { label: 'tense', show: 'bodyBabytense22', sound: 'tenseSND' },
  { label: 'sob', show: 'bodyBabysobingggcopy', sound: 'sobbingSND' },
  { label: 'blank' },
  { label: 'clap', show: 'bodyBabyclapingdressclipcopy6', sound: 'clapSND' },
  {},
  { label: 'come_down', show: 'TRTRTRcopy' },
  { label: 'look_flowers', show: 'bodyBabynormal_look_flowers_step3' },
  { label: 'amazed', show: 'bodyBabynormal_get_amazed' },
  { label: 'touch_flower', show: 'bodyBabytouchingflowers' },
  { label: 'look_fairy_statue', show: 'bodyBabylookatfairy' },
  {},
  { label: 'look_duvad', show: 'bodyBabynormal_look_ice_statue_step3' },
  { label: 'wow_crown', show: 'bodyBabywowcrown' },
  { label: 'lets_get_crown', show: 'bodyBabylets' },
  { label: 'jump_for_crown', show: 'bodyBabyjump' },
  { label: 'jump1', show: 'bodyBabyjump' },
  { label: 'sad', show: 'bodyBabysad' },
  { label: 'sad2', show: 'bodyBabysad1', sound: 'tenseSND' },
  { label: 'sad_to_normal', show: 'bodyBabysadreturn' },
  { label: 'sadly_i_want_crown', show: 'bodyBabyIwantcrown' },
  { label: 'sad1', show: 'bodyBabytenseenew' },
  { label: 'look_zaveda', show: 'bodyBabynormal_look_zaveda_step3' },
  { label: 'get_surprised', show: 'bodyBabynormal_get_surprised_after_looking_zaveda_step3' },
  { label: 'wow', show: 'bodyBabywowexpression' },
  { label: 'look_zaveda1', show: 'bodyBabynormal_look_normal_zaveda_step3' },
  { label: 'thanx', show: 'bodyBabyThankyou' },
  { label: 'i_am_playing_game', show: 'bodyBabyIwantcrowncopy' },
  { label: 'touch_statue', show: 'bodyBaby_touch_ice_statue_step3' },
  { label: 'wat_happened', show: 'bodyBabyWhathappened' },
  { label: 'shock', show: 'bodyBabyshocksad' },
  { label: 'think1', show: 'bodyBabythinking' },
  { label: 'i_wl_defeat_her', show: 'bodyBaby_i_wl_defeat_her_step3' },
  { label: 'look_royal_house', show: 'bodyBabynormal_look_royal_house_step3' },
  { label: 'surprise_house', show: 'bodyBabynormal_get_surprised_after_looking_royalHouse_Step3' },
  { label: 'ok', show: 'bodyBaby_say_ok_step3' },
  {},
  { label: 'go_in_house', name: 'baby5', show: 'rerrinside' },
  { show: 'rerrinside' },
];

/** Whoever jumps brings her shadow along, and none follows her into the house. */
const travelling: Readonly<Record<string, Layer>> = {
  bodyBabyjump: { x: -2.4, y: -55.2 },
  TRTRTRcopy: { x: -36.3, y: -181.9 },
  rerrinside: { x: -3.3, y: -23.4, pivotX: -0.1, pivotY: -0.3 },
};

// The shadows in `travelling` are keyed by clip and not by label, so one entry for `bodyBabyjump`
// serves both jumping states, and `rerrinside` both of the last two. A clip renamed in the list
// above has to be renamed there as well, or its entry no longer matches.
clip('Mc_BabystandingSTEP02a', () => standing(states, travelling));
