// What Zazor can be sent to do on the garden stage.
import { pace } from '../../../characters/fairies/acts.ts';
import { fairyStates } from '../../../characters/fairies/states.ts';

fairyStates('Mc_Zazor_Step5', { ticks: pace.zazor }, [
  { label: 'normal', show: 'Elisanormalcopy2' },
  { label: 'watch', show: 'Elisanormalwatch' },
  { label: 'tense', show: 'Elisasad' },
  { label: 'sob', show: 'Elisasob' },
  {},
  { label: 'laugh', show: 'ZazorHappy' },
  {},
  { label: 'look_baby2', show: 'Elisanormallookh' },
  { label: 'thanx_fr_rescue_me', show: 'ZazorThankyoukid' },
  { label: 'wow', show: 'Elisawow' },
  { label: 'roam_do_magic', show: 'gfgfgfcopy2', at: { x: 12.1, y: -9.3 } },
  {},
  { label: 'look_baby1', show: 'Elisanormalcopy7' },
  { label: 'i_will_go', show: 'ZazorIllgo' },
  { label: 'go_out', show: 'gfgfgfcopy3', at: { x: 11.5, y: -5.7 } },
  { label: 'come_in1', show: 'mc_zazor_come_in_with_flower_crown_step5', at: { x: 7.6, y: -3.6 } },
  { label: 'beautiful_hairStyle', show: 'ZazorYourhairstyle' },
  { label: 'look_baby1_crown', show: 'Elisanormal_look_tivvy_with_flower_crown_step5' },
  { label: 'cn_u_show_me_dance', show: 'Elisacan' },
  { label: 'clap_baby1', show: 'Elisaclapcopy' },
  { label: 'bravo', show: 'Elisasuperb' },
  { label: 'roam_do_magic1', show: 'gfgfgfcopy5', at: { x: 12.1, y: -9.3 } },
  { label: 'surprise_for_you', show: 'Elisasurprise' },
  { label: 'u_r_ready_fr_dance_show', show: 'Elisaready' },
  { label: 'surprise', show: 'Elisasurprisefor' },
]);
