// All that Tivvy does on the garden stage, one labelled frame each.

import { numbered, standing, type TivvysState, waitsMadeUp } from '../../../characters/states.ts';
import { clip } from '../../../symbols.ts';

/**
 * Builds two clips of Tivvy, one that can be stopped at any of many labelled states and one with a
 * single state. Each row pairs a label, by which other code sends her there, with the name of the
 * clip to show; the crown flight, for example, calls stopAt('thanx1'). So a renamed label must
 * change in those calls too, and a show must match the name its clip is registered under, as
 * 'bodyBabywowexpressioncopy' does in surprises.ts.
 */
const states: readonly TivvysState[] = [
  ...waitsMadeUp,
  { label: 'come_up', show: 'tytytytqw' },
  { label: 'look_here_there', show: 'bodyBabynormallookroomcopy' },
  { label: 'wow', show: 'bodyBabywowexpressioncopy' },
  { label: 'look_dustbin', show: 'bodyBabynormal_look_dustbin_step5' },
  { label: 'look_bee_shockingly', show: 'bodyBabysurprisedcopy3' },
  { label: 'thanx', show: 'bodyBabyThankyoucopy' },
  { label: 'look_zazor2', show: 'bodyBabynormal_look_zazor2_step5' },
  { label: 'look_flowers', show: 'bodyBabynormal_look_flowers_step5' },
  { label: 'leaf_left', show: 'bodyBabynormalleafleft' },
  { label: 'leaf_right', show: 'bodyBabynormalleafright' },
  { label: 'surprise_watching', show: 'bodyBabysurprisedflower' },
  { label: 'ok', show: 'bodyBabyOk' },
  { label: 'thanx1', show: 'bodyBabyThankyoucopy2' },
  { label: 'sure', show: 'bodyBabyyess' },
  { label: 'danceLeft', show: 'Babydancestp10_step5' },
  { label: 'end_laugh', show: 'bodyBabylaughfinaldressclipcopy5', sound: 'laughSND' },
  { label: 'look_flowers1', show: 'bodyBabynormal_look_flowers_after_makeupstep5' },
  { label: 'hurray', show: 'bodyBabyhurrayn' },
  { label: 'dance_step1', show: 'Babydancestp2_step5' },
  { label: 'dance_step2', show: 'Babydancestp9_step5' },
  { label: 'look_bee', show: 'bodyBabynormal_look_bee1_step5' },
  { label: 'wait', show: 'bodyBabywait' },
  { label: 'search_anim', show: 'bodyBabysearching' },
  { label: 'scare_spider', show: 'bodyBabysearchingcopy' },
  { label: 'hi_fi', show: 'bodyBabyhifi' },
  { label: 'look_zazor1', show: 'bodyBabynormal_look_zazor1_step5' },
  { label: 'beautiful', show: 'bodyBaby_beautifullaila' },
  { label: 'hi_i_am_tivvy', show: 'bodyBabynormalhibcopy' },
  { label: 'Normal', show: 'bodyBabynormalclip_after_makeupcopy2' },
];

/**
 * Shared by the two dances below, so moving it shifts both alike.
 */
const there = { x: -2.4, y: -55.2 };
/**
 * Keyed by the show name, not by the label: danceLeft is found here as Babydancestp10_step5.
 * Renaming a show in the list above means renaming its key here. The x is the same throughout,
 * while the y of come_up differs from that of the dances by 29.7.
 */
const travelling = {
  // The floor that carries her up brings her to exactly the place where she stands.
  tytytytqw: { x: -2.4, y: -25.5 },
  Babydancestp10_step5: there,
  Babydancestp9_step5: there,
};
clip('Tivvy3', () => standing(numbered(states), travelling));

/** She stands there before the story begins with her. */
clip('Tivvy3copy', () =>
  standing([{ label: 'normal', name: 'baby121', show: 'bodyBabynormalclip_after_makeupcopy3' }]),
);
