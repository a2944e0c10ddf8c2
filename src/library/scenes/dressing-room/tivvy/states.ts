// Tivvy in the dressing room: one labelled frame for everything that she does there.

import { touchArea } from '../../../art/interface.ts';
import { numbered, standing, type TivvysState, waitsMadeUp } from '../../../characters/states.ts';
import { clip } from '../../../symbols.ts';

/**
 * Each show must match, letter for letter, a name under which a clip is made, as in made-up.ts,
 * standing.ts and telling.ts. Some differ only in their ending: step6 looks at a necklace,
 * step6copy lifts one hand for an ear ring, step6copy2 lifts both for her hair. Labels are just as
 * strict: Normal has a capital, normal1 has none.
 */
const states: readonly TivvysState[] = [
  ...waitsMadeUp,
  { label: 'laugh', show: 'bodyBabylaughdressclipcopy5', sound: 'laughSND' },
  { label: 'clap', show: 'bodyBabyclapingdressclipcopy4', sound: 'clapSND' },
  { label: 'wow', show: 'bodyBabysurprisedflower' },
  { label: 'look_in_mirror', show: 'bodyBabytopwowmirror' },
  { label: 'thanku', show: 'bodyBabyThankyouuser' },
  { label: 'plz_click_flower', show: 'bodyBabyPlease' },
  { label: 'plz_click_flower1', show: 'bodyBabyPlease_without_txt' },
  { label: 'thanku_fr_makeup', show: 'bodyBabymakeup' },
  { label: 'look_necklace', show: 'bodyBabynormal_look_at_necklace_step6' },
  { label: 'look_earRing', show: 'bodyBabynormal_look_at_necklace_step6copy' },
  { label: 'look_hair', show: 'bodyBabynormal_look_at_necklace_step6copy2' },
  { label: 'apply_mascara', show: 'bodyBabynormal_apply_mascara_step6' },
  { label: 'apply_eyeShadow', show: 'bodyBabynormal_apply_liner_shadow_step6' },
  { label: 'apply_eyeLiner', show: 'bodyBabynormal_apply_liner_shadow_step6copy' },
  { label: 'apply_lipstick', show: 'bodyBabynormalclip_apply_lipstick_blush_step6' },
  { label: 'fold_hand', show: 'bodyBabyfoldhand' },
  { label: 'waiting', show: 'bodyBabywaitingfrondiselposen' },
  { label: 'meditation', show: 'bodyBabymeditationanimation' },
  { label: 'strech_body', show: 'bodyBabybodystretch' },
  { label: 'strech_hand', show: 'bodyBabystretchhands' },
  { label: 'waiting_frondisel_pose', show: 'bodyBabyfrondiselposewaitnew' },
  { label: 'very_nice', show: 'bodyBabyBeautifulbothhands' },
  { label: 'beautiful_exp', show: 'bodyBabyBeautifulexpression' },
  { label: 'Normal', show: 'bodyBabynormalclip_after_makeupcopy' },
  { label: 'normal1', show: 'bodyBabynormal1clip_after_makeup' },
];

/** Where jewels and hair can be put on her. */
const hit = { name: 'hit', show: touchArea, x: -6, y: -134.1, scaleX: 2.053, scaleY: 3.532 };
// The room places her at (383.4, 372.3) in scale 1.234, so the origin of the touch area comes to
// about (376, 207) on the stage: 372.3 - 134.1 × 1.234 = 206.8.
clip('Mc_BabystandingSTEP06', () => {
  const tivvy = standing(numbered(states));
  // Layers run from front to back, so the touch area lies before her whole figure. It has to
  // follow the spread, or her own layers would replace this list.
  return { ...tivvy, layers: [hit, ...tivvy.layers] };
});
