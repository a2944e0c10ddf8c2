// All that Tivvy does in the globe's room, one labelled frame each, and all that she does on the stage in the sky.

import type { Layer } from '../../../../kit/plan.ts';
import { shadows } from '../../../art/shadows.ts';
import { plateUnderHer } from '../../../art/tivvy.ts';
import { standing, type TivvysState, whenever } from '../../../characters/states.ts';
import { clip } from '../../../symbols.ts';
import { place } from '../../places.ts';

/** So many frames on which she does nothing. */
const nothing = (frames: number): TivvysState[] => Array(frames).fill({});

/**
 * These seven states are spread into the room's list just before its last entry, and their names
 * baby45 to baby51 fill the gap between baby44 and baby52 there. The stage in the sky does not
 * take them. The tense and sob entries use the same sound channels, tenseSND and sobbingSND, as
 * her moods without the bottle, but they need labels of their own because both sets stand in one
 * list.
 */
const atBottle: readonly TivvysState[] = [
  { label: 'look_at_bubbleBottle', name: 'baby45', show: 'bodyBabynormal_look_green_soluton_bottle_step4' },
  { label: 'bubble_bottle', name: 'baby46', show: 'bodyBabynormalbottel' },
  // Her moods with the bottle in her hands, in the order in which she loses her patience
  { label: 'normal_bubbleBottle', name: 'baby47', show: 'bodyBabynormalbottelbubble' },
  { label: 'tense_bubbleBottle', name: 'baby48', show: 'bodyBabytensebottele', sound: 'tenseSND' },
  { label: 'sob_bubbleBottle', name: 'baby49', show: 'bodyBabysobbottele', sound: 'sobbingSND' },
  { label: 'surprisingly_look_floor', name: 'baby50', show: 'bodyBabynormallookrays' },
  { label: 'look_floor', name: 'baby51', show: 'bodyBabynormal_look_floor_step4' },
];

/**
 * Both lists below spread these three in, each time after two entries, so watch, tense and sob
 * fall on frames 2, 3 and 4 in the room and in the sky alike. A change to a label, a name or the
 * order here changes both places at once.
 */
const losesPatience: readonly TivvysState[] = [
  { label: 'watch', name: 'baby2', show: 'bodyBabyhappydressclipcopy3', sound: 'watchSND' },
  { label: 'tense', name: 'baby3', show: 'bodyBabytensewatch', sound: 'tenseSND' },
  { label: 'sob', name: 'baby4', show: 'bodyBabysobbing', sound: 'sobbingSND' },
];

/**
 * The place in the list is the frame, counted from 0: blank is 0, normal is 1, the three moods are
 * 2 to 4, the empty entry is 5, laugh is 6, and headPhone comes out at 11. An entry put in or
 * taken out moves all that follow, and the empty ones hold their frames open. The number in a name
 * is not the frame: baby5 is on frame 8. Each `show` has to match the name under which a clip is
 * defined, as bodyBabyIcrown is in saying.ts. The labels normal and Normal differ by one capital
 * and are two states.
 */
const inRoom: readonly TivvysState[] = [
  { label: 'blank' },
  { label: 'normal', name: 'babyn', show: 'bodyBabynormalclipcopy5' },
  ...losesPatience,
  ...nothing(1),
  { label: 'laugh', show: 'bodyBabylaughdressclipcopy3', sound: 'laughSND' },
  { label: 'laugh1', show: 'bodyBabylaughdressclipcopy3', sound: 'laughSND' },
  { label: 'clap', name: 'baby5', show: 'bodyBabyclapingdressclipcopy3', sound: 'clapSND' },
  {
    label: 'laugh_bubbleBottle',
    name: 'baby6',
    show: 'bodyBabylaughdressclip_look_green_solution_step4',
    sound: 'laughSND',
  },
  ...nothing(1),

  // Headphones, butterflies, music and a ribbon
  { label: 'headPhone', show: 'bodyBabymusic' },
  { label: 'look_butterFly', show: 'bodyBabyatbutterfly_when_they_r_at_left_side_of_tivvy_step4' },
  { label: 'look_butterFlyJar', name: 'baby7', show: 'bodyBabyatbutterfly_when_they_r_at_left_side_of_tivvy_step412' },
  { label: 'look_butterFly1', show: 'bodyBabyatbutterfly' },
  { label: 'musicPlayer_thinking', show: 'bodyBabythinking1' },
  { label: 'think_ribbon', show: 'bodyBabyremembercopy2' },
  { label: 'ribbon', show: 'bodyBabyRibbon' },
  { label: 'move_round', show: 'mc_spinning_come_in_front_step4' },
  { label: 'go_up', name: 'baby8', show: 'fgfgfgfg11' },

  // Perfume
  { label: 'look_perfume', name: 'baby9', show: 'bodyBabynormal_look_perfume_step4' },
  { label: 'no_perfume', name: 'baby10', show: 'bodyBabyno' },
  { label: 'smell', name: 'baby11', show: 'bodyBaby_smell_perfume_step4' },
  { label: 'hi_fi', name: 'baby12', show: 'bodyBabyhifi' },
  { label: 'look_flower', name: 'baby13', show: 'bodyBaby_look_perfume_flowers_step4' },
  { label: 'spray_perfume', name: 'baby14', show: 'bodyBabynormalclip_spray_perfume_onBody_Step4' },
  ...nothing(1),

  // While the child chooses, and when she has chosen
  { label: 'fold_hand', name: 'baby15', show: 'bodyBabyfoldhand' },
  { label: 'waiting', name: 'baby16', show: 'bodyBabywaitingfrondiselposen' },
  { label: 'meditation', name: 'baby17', show: 'bodyBabymeditationanimation' },
  { label: 'strech_body', name: 'baby18', show: 'bodyBabybodystretch' },
  { label: 'strech_hand', name: 'baby19', show: 'bodyBabystretchhands' },
  { label: 'waiting_frondisel_pose', name: 'baby20', show: 'bodyBabyfrondiselposewaitnew' },
  { label: 'very_nice', name: 'baby21', show: 'bodyBabyBeautifulbothhands' },
  { label: 'beautiful_exp', name: 'baby22', show: 'bodyBabyBeautifulexpression' },
  ...nothing(1),
  { label: 'dance_step3', name: 'baby23', show: 'Babydancestp1_step4' },
  { label: 'dance_step4', name: 'baby24', show: 'Babydancestp4' },
  ...nothing(1),

  // At the posters
  { label: 'move_hand_on_poster', show: 'bodyBabymovinghandpoz' },
  { label: 'look_poster1', name: 'baby25', show: 'bodyBabynormal_look_poster' },
  ...nothing(4),
  { label: 'look_poster', show: 'bodyBabynormal_look_normal_zaveda_step3' },
  { label: 'remember_herself', show: 'bodyBabyremember' },
  ...nothing(4),
  { label: 'wave', show: 'bodyBabywavesgoodbye' },

  // At the globe
  { label: 'hands_on_globe_deep_breath', show: 'bodyBabybreathinghigh' },
  { label: 'i_am_thirsty', show: 'bodyBabyIamthirsty' },
  { label: 'lamp_can_fulfill_wish', name: 'baby26', show: 'bodyBaby_this_globe_fulfill_wishes_step4' },
  { label: 'juice_surprised', name: 'baby27', show: 'bodyBabysurprised' },
  { label: 'dress_surprise', name: 'baby28', show: 'bodyBabysurprisedcopyds' },
  { label: 'drink_juice', name: 'baby29', show: 'bodyBabydrinkinganimation' },
  { label: 'messy_mouth', name: 'messy_baby', show: 'bodyBabynormaldirtylip' },
  { label: 'look_globe', name: 'baby30', show: 'bodyBabylookglobe' },
  { label: 'i_want_ballet_dress', show: 'bodyBabyballetdress' },
  { label: 'look_magic_globe', name: 'baby31', show: 'bodyBabynormal_look_down_happily' },

  // The crown that the globe does not grant
  { label: 'dance_step1', name: 'baby32', show: 'bodyBabydance07' },
  { label: 'think_crown', name: 'baby33', show: 'bodyBabythinkinganimation_withouthat_step4' },
  { label: 'i_want_crown', name: 'baby34', show: 'bodyBabyIcrown' },
  { label: 'look_here_there', name: 'baby35', show: 'bodyBabynormallookroom' },
  { label: 'sad', name: 'baby36', show: 'bodyBabysadcopy' },
  { label: 'sad1', name: 'baby37', show: 'bodyBaby_sad_after_asking_fr_crown' },
  { label: 'sad2', name: 'baby372', show: 'bodyBaby_sad_after_asking_fr_crown2' },
  { label: 'shake_globe_dialog', name: 'baby38', show: 'bodyBabyIcrowncopy' },
  { label: 'wind_scared', name: 'baby39', show: 'bodyBabyscared' },
  { label: 'panic', name: 'baby40', show: 'bodyBabypanic' },
  { label: 'look_zaveda_scared', name: 'baby41', show: 'bodyBaby_sad_look_at_zaveda' },
  { label: 'want_crown_asked_globe', name: 'baby42', show: 'bodyBabyIwantcrowncopy2' },
  { label: 'yes', name: 'baby43', show: 'bodyBabyYesIneedcrown' },
  { label: 'dance_step2', name: 'baby44', show: 'dance08copy' },
  { label: 'sees_spark', show: 'tivvySeesSpark' },
  ...atBottle,
  { label: 'Normal', name: 'baby52', show: 'bodyBabynormalclipcheck' },
];

/**
 * Names are counted afresh here, so the same name means something else than in the room: baby8 is
 * her jump here and going up there, and baby5 is looking up here and clapping there. Code that
 * asks for a part by name must know which of the two clips it holds. Her jump leads on to
 * hurray_crown, and the crown in her hand is looked for under baby8 and then under baby9.
 */
const onStage: readonly TivvysState[] = [
  { label: 'blank' },
  { label: 'normal', name: 'baby1', show: 'bodyBabynormalclipcopy5' },
  ...losesPatience,
  ...nothing(1),
  { label: 'look_above', name: 'baby5', show: 'bodyBabynormal_look_above_in_panning_step4' },
  { label: 'surprised_looking_crown', name: 'baby6', show: 'bodyBabysurprisedcopy2' },
  { label: 'shout_crown', name: 'baby7', show: 'bodyBabynormal_shout_crown_step4' },
  { label: 'jump', name: 'baby8', show: 'bodyBabyjumpcopy' },
  { label: 'hurray_crown', name: 'baby9', show: 'bodyBaby_hurray_holding_crown_hurry' },
  { label: 'end_laugh', name: 'baby10', show: 'bodyBabylaughfinaldressclipcopy5' },
  { label: 'wow_leaves', name: 'baby11', show: 'bodyBabysurprisedcopy4' },
];

/** These bring their own place. */
const travelling: Readonly<Record<string, Layer>> = {
  mc_spinning_come_in_front_step4: { x: 3.8, y: -36.7 },
  fgfgfgfg11: { x: -8.6, y: 5.4 },
  dance08copy: { x: -3.1, y: -48.9 },
};

// Tivvy in the room: her states stand as the list gives them, with one more layer for the mouth
// that gets dirty when she drinks the juice.
clip('Tivvy1', () => {
  // The places in `travelling` are keyed by what a state shows, not by its label. They therefore
  // apply to move_round, go_up and dance_step2, and a clip that is renamed has to be renamed there
  // too.
  const tivvy = standing(inRoom, travelling);
  // Her mouth, which is wiped with a tissue
  const mouth = { name: 'mHit', show: 'Symbol118', x: -4.5, y: -61.6 };
  // The spread comes first so that the `layers` and `bounds` after it win; the other way round,
  // her own layers would replace the list and mHit would be lost. The condition holds for one
  // state only, messy_mouth, so the mouth cannot be found by its name on the other frames.
  return {
    ...tivvy,
    layers: [whenever(inRoom, ({ label }) => label === 'messy_mouth', mouth), ...tivvy.layers],
    bounds: [-70.8, -147.9, 23, 46],
  };
});

/**
 * Her shadow for the sky. It lies 5.2 higher than the plate below, at 180.2 against 185.4, so the
 * two numbers should be moved together.
 */
const onPlate = { show: shadows.tivvy, x: -4, y: 180.2 };
// Tivvy in the sky, on a plate that belongs to this clip and not to her states.
clip('Tivvy2', () => {
  // The second argument is empty because none of the clips in `onStage` is among those that bring
  // their own place. The third gives the shadow, which the room's call leaves out.
  const tivvy = standing(onStage, {}, onPlate);
  // The hitBaby layer is there only while a state shows something. Of the thirteen entries, blank
  // and the empty one have no `show`, which leaves eleven frames with it. The plate has no such
  // condition and stays through all thirteen, even when she is not to be seen. It is last in the
  // list, after her, just as her shadow comes after her in spin.ts.
  return {
    ...tivvy,
    layers: [
      whenever(onStage, ({ show }) => show !== undefined, { name: 'hitBaby', ...place(-1.3, -28, 234.6, 429.5) }),
      ...tivvy.layers,
      { show: plateUnderHer, x: -8.6, y: 185.4, scale: 1.054 },
    ],
    whole: false,
  };
});
