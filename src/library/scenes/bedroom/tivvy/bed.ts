// Tivvy in bed: one labelled frame for everything that she does there. The story sends her from one to the next, and some
// of them go on by themselves.

import type { World } from '../../../../kit/plan.ts';
import { inTivvysStates, type TivvysState } from '../../../characters/states.ts';
import { clip } from '../../../symbols.ts';

/** While she is looked at by herself, there is no bed. */
export const inBed = (game: World) => game.currentStep?.part('baby2');

const states: readonly TivvysState[] = [
  { label: 'normal', show: 'bodyBaby34normal_03copy' },
  { label: 'watch', show: 'bodyBaby34watch', sound: 'watchSND' },
  { label: 'tense', show: 'bodyBaby34tense', sound: 'tenseSND' },
  { label: 'sob', show: 'bodyBaby34sobbing', sound: 'sobbingSND' },
  {},
  { label: 'tablet', show: 'bodyBaby34normal_03copy3' },
  { label: 'normal_tablet', show: 'bodyBaby34normal_tab' },
  { label: 'tense_tablet', show: 'bodyBaby34tense_tab', sound: 'tenseSND' },
  { label: 'sob_tablet', show: 'bodyBaby34sobtab', sound: 'sobbingSND' },
  { label: 'play_game', show: 'bodyBaby34normal_play_tab_game_step1' },
  { label: 'play_game1', show: 'bodyBaby34normal_play_tab_game_winScreen' },
  { label: 'remote', show: 'bodyBaby343remote' },
  { label: 'change_channel', show: 'bodyBaby343remote' },
  { label: 'close_tv', show: 'bodyBaby343remote' },
  { label: 'tv', show: 'bodyBaby34normal_remote' },
  { label: 'sadly_move_face', show: 'bodyBaby34no' },
  { label: 'same_cartoon', show: 'bodyBaby34Every' },
  { label: 'laugh_tv', show: 'bodyBaby34laugh', sound: 'laughSND' },
  { label: 'i_know_this_step', show: 'bodyBaby34thisstep' },
  { label: 'normal_remote', show: 'bodyBaby34normal_remote' },
  { label: 'tense_remote', show: 'bodyBaby34tense_remote', sound: 'tenseSND' },
  { label: 'sob_remote', show: 'bodyBaby34sobbing_remote', sound: 'sobbingSND' },
  { label: 'yawn', show: 'bodyBabyyawning' },
  { label: 'sleep0', show: 'bodyBabysliping_eyes_open_step1' },
  { label: 'half_open_eye', show: 'bodyBabyslipingcopy' },
  { label: 'sleep', show: 'bodyBabysliping' },
  { label: 'sleep1', show: 'bodyBabysliping' },
  { label: 'sleep_dream', show: 'bodyBabysliping' },
  { label: 'laugh_sleep', show: 'bodyBabyslipinglaugh', sound: 'laughSND' },
  { label: 'sleep_dream1', show: 'bodyBabyslipinglaugh' },
  { label: 'sleep_dream2', show: 'bodyBabyslipinglaugh' },
  { label: 'wakeUp', show: 'bodyBabyeyeopenlookgrandapa' },
  { label: 'lovely_dream', show: 'bodyBabyyawningcopy3' },
  { label: 'end_laugh', show: 'bodyBabyyawningcopy5', sound: 'laughSND' },
  { label: 'look_table', show: 'bodyBaby34normal_look_tablet_step1' },
];

const names: Record<string, string> = {
  bodyBaby343remote: 'babytv',
  bodyBabysliping: 'baby',
  bodyBabyslipingcopy: 'drowsy',
};

/** Turned to the side she is drawn the right way round; from the front she is turned over, as the whole clip is. */
const turned = { x: -18.6, y: -59.6, scale: 0.979, skewY: 180 };
const fromFront = { x: -2.4, y: -55.5 };

const there = inTivvysStates(states, (show) => ({
  name: names[show],
  ...(show.startsWith('bodyBaby34') ? turned : fromFront),
}));
const [sleeps, dreams, wakes] = ['sleep1', 'sleep_dream', 'wakeUp'].map((label) => there.labels![label]);

clip('Mc_Babysittingnightdress', {
  ...there,
  layers: [
    { name: 'dreamBubble', show: 'tytyt', x: -4.5, y: -183.4, scale: 1.04, from: dreams, to: wakes! - 1 },
    { show: 'dreamComes', from: sleeps, to: dreams },
    ...there.layers,
  ],
});
