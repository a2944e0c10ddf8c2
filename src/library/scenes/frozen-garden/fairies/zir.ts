// Zir in the frozen garden. She is there, or not: she stands dead still, and when she speaks she points.
import { pace, zirs } from '../../../characters/fairies/acts.ts';
import { fairyEyes } from '../../../characters/fairies/eyes.ts';
import { laughing } from '../../../characters/fairies/laughing.ts';
import { inMood } from '../../../characters/fairies/moods.ts';
import { zirTells } from '../../../characters/fairies/telling.ts';
import { zir, zirEyes } from '../../../characters/fairies/zir.ts';
import { type Part, still } from '../../../characters/rig.ts';
import { inStates, type State } from '../../../characters/states.ts';
import { clip } from '../../../symbols.ts';

const states: readonly State[] = [
  { label: 'blank' },
  { label: 'normal', show: 'J_normal04' },
  { label: 'tense', show: 'J_tence' },
  { label: 'sob', show: 'J_sobbing' },
  { label: 'laugh', show: 'J_laugh' },
  { label: 'come_inZir', show: 'jasminflycome' },
  { label: 'come_in2', show: 'jasminflycome' },
  { label: 'go_out', show: 'jasminfly_go_otu_step7' },
  { label: 'fly_rainbow', show: 'jasminfly1' },
  { label: 'i_am_rainbow_fairy', show: 'J_normalrainbowfairy' },
  {},
  { label: 'tivvy_defeated_iceFairy', show: 'J_normalrainbowfairycopy' },
  { label: 'look_duvad', show: 'J_normal04_look_duvad_step7' },
];
const jasmine = inStates(states, (show) => (show.startsWith('jasmin') ? { x: 14.4, y: 1.3 } : {}), pace.zir);
const shadow = { show: 'shadow000', x: -10.6, y: 132.6, scaleX: 0.475, scaleY: 0.583, skewY: 180 };
/** Her flights bring a shadow of their own. */
const shadowAt = { 0: { on: false }, 1: { on: true }, 5: { on: false }, 9: { on: true } };
clip('Jasmine', { ...jasmine, layers: [...jasmine.layers, { ...shadow, keys: shadowAt }] });

fairyEyes('jaseye01_leftcopy2', zirEyes, { gaze: [-6.7, 1] });
fairyEyes('jaseye01_tence', zirEyes, { worried: true, dip: [2, 4] });
fairyEyes('jaseye01_sobbing', zirEyes, { worried: true, dip: [2, 4], tears: 'teardrop' });

const bounds = [-82.7, -138.4, 194.1, 278.8] as const;

const looks = (eyes: string, mouth: Part) => ({ eyes: { show: eyes }, mouth });

clip('J_normal04', {
  ...inMood(zir, null, { looks: looks('jaseye01_leftcopy', still(5)), breath: [12, 25, zirs.waits] }),
  bounds,
});
clip('J_normal04_look_duvad_step7', {
  ...inMood(zir, zirs.listens, { looks: looks('jaseye01_leftcopy2', { show: 'j_lip' }), breath: [12, 25, zirs.waits] }),
  bounds,
});
const sad = { show: 'j_lip_sad' };
clip('J_tence', {
  ...inMood(zir, zirs.worries, {
    looks: looks('jaseye01_tence', sad),
    breath: [12, 25, { ...zirs.waits, head: { turn: 1.7, y: -3 }, leftArm: { turn: 3.7 } }],
  }),
  bounds,
});
clip('J_sobbing', {
  ...inMood(zir, zirs.worries, {
    looks: looks('jaseye01_sobbing', sad),
    breath: [9, 19, { ...zirs.waits, head: { turn: -4, y: 3 }, body: { y: 2 }, leftArm: { turn: 6 } }],
    share: 1.15,
  }),
  bounds,
});
clip('J_laugh', { ...laughing.zir(7), bounds });

zirTells('J_normalrainbowfairy', {
  frames: 75,
  letters: 26,
  says: [['IAmRainbowFairy_Frondisel', 19, 66]],
  done: (game) => game.zirSaidRainbowFairy(),
});
// The scene shows her mirrored by now, and her bubble with her.
zirTells('J_normalrainbowfairycopy', {
  frames: 95,
  letters: 30,
  says: [['TivvyDefeatedIceFairy_Frondisel', 19, 86]],
  at: [0, -140],
  mirrored: true,
  gaze: 'jaseye01_leftcopy2',
  done: (game) => game.tivvyDefeatIceFairy(),
});
