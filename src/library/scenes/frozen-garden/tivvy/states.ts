// All that Tivvy does in the frozen garden, one labelled frame each.

import { numbered, standing, type TivvysState, waitsMadeUp } from '../../../characters/states.ts';
import { clip } from '../../../symbols.ts';

// Later ones were put in between, under names of their own.
const states: readonly TivvysState[] = [
  ...waitsMadeUp,
  { label: 'laugh', show: 'bodyBabylaughdressclipcopy5', sound: 'laughSND' },
  { label: 'laugh1', name: 'baby51', show: 'bodyBabylaughdressclipcopy2', sound: 'laughSND' },
  { label: 'laugh2', name: 'baby52', show: 'bodyBabylaughdressclipcopy4', sound: 'laughSND' },
  { label: 'clap_dazoz2', show: 'bodyBabyclaplookzozoda', sound: 'clapSND' },
  { label: 'clap', show: 'bodyBabyclapingdressclipcopy4', sound: 'clapSND' },
  { label: 'come_out_of_ship', show: 'gfgfz' },
  { label: 'look_prop', show: 'bodyBabynormal_look_aroud_fr_bubble_step7' },
  { label: 'look_bubble', show: 'bodyBabynormal_lookdown' },
  { label: 'look_zaveda2', show: 'bodyBabynormal_look_poster' },
  { label: 'look_zir2', name: 'baby111', show: 'bodyBabynormal_look_postercopy' },
  { label: 'look_vir', name: 'baby112', show: 'bodyBabynormal_look_postercopy2' },
  { label: 'fan', show: 'bodyBabyFeatherfan' },
  { label: 'hulahoop', show: 'bodyBabyHulahoop' },
  { label: 'dafli', show: 'bodyBabyTambourine' },
  { label: 'ribbon', show: 'bodyBabyRibbonadd' },
  { label: 'vir_tension', show: 'bodyBabynormal_look_vir_get_shocked_step7' },
  { label: 'u_shud_nt_mk_anyone_ice', show: 'bodyBabyIwantcrowncopy3' },
  { label: 'show_hand', show: 'bodyBabyIwantcrowncopy4' },
  { label: 'look_dazoz2', show: 'bodyBabynormal_look_zazor2_step5' },
  { label: 'look_duvad', name: 'baby191', show: 'bodyBabynormal_look_zazor2_step5copy' },
  { label: 'hand_on_waist', show: 'bodyBabylookingat' },
  { label: 'laugh_hand_on_waist', show: 'bodyBabylookingatcopy', sound: 'laughSND' },
  { label: 'get_umbrella', show: 'bodyBabyUmbrellacopy' },
  { label: 'umbrella_dance', show: 'bodyBabyUmbrella' },
  { label: 'thanx', show: 'bodyBaby_thanx_fairies_pp' },
  { label: 'protect_from_wind', show: 'bodyBabynormal_protect' },
  { label: 'shock_for_ice', show: 'bodyBabynormal_look_shock' },
  { label: 'ok_lets_start', show: 'bodyBaby_say_lets' },
  { label: 'dance_step1', show: 'Babydancestp3_step7' },
  { label: 'dnt_do_dis_agn', show: 'bodyBaby_dnt_do_dis_agn_step7' },
  { label: 'welcome', show: 'bodyBaby_say_welcome_step7copy' },
  { label: 'take_crown', show: 'bodyBabynormalclip_take_crown_take' },
  { label: 'thanx_crown', show: 'bodyBabynormalclip_say_thanx_fr_crown_step7' },
  { label: 'crown_fly', show: 'bodyBabynormalclip_crown_fly_Step7' },
  { label: 'hurray', show: 'bodyBabyhurray1all' },
  { label: 'good_give_hifi', show: 'bodyBabygood' },
  { label: 'bye', show: 'bodyBabybye' },
  { label: 'high_five', show: 'bodyBabyhifii' },
];

// The order of the list matters. States without a name of their own leave it to numbered, and the
// names that are given fit a count of those alone: with laugh as 5, look_zaveda2 comes to 11 and
// is followed by baby111 and baby112, and look_dazoz2 comes to 19, before baby191. A state put in
// between without a name would shift the count for those after it. The place for gfgfz is looked
// up by what is shown, not by its label come_out_of_ship, so the two spellings of gfgfz have to
// agree.
clip('Tivvy4', () => standing(numbered(states), { gfgfz: { x: 23.3, y: -58.7 } }));
