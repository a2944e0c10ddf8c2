// Zir in the frozen garden. She is there, or not: she stands dead still, and when she speaks she points.
import { pace } from '../../../characters/fairies/acts.ts';
import { fairyEyes } from '../../../characters/fairies/eyes.ts';
import { fairyStates, waitingStates } from '../../../characters/fairies/states.ts';
import { zirEyes, zirTells, zirWaits } from '../../../characters/fairies/zir.ts';
import { clip } from '../../../symbols.ts';

const at = { x: 14.4, y: 1.3 };
const shadow = { show: 'shadow000', x: -10.6, y: 132.6, scaleX: 0.475, scaleY: 0.583, skewY: 180 };
fairyStates('Jasmine', { ticks: pace.zir, shadow }, [
  ...waitingStates('J_normal04', 'J_tence', 'J_sobbing'),
  { label: 'laugh', show: 'J_laugh' },
  { label: 'come_inZir', show: 'jasminflycome', at },
  { label: 'come_in2', show: 'jasminflycome' },
  { label: 'go_out', show: 'jasminfly_go_otu_step7', at },
  { label: 'fly_rainbow', show: 'jasminfly1', at },
  { label: 'i_am_rainbow_fairy', show: 'J_normalrainbowfairy' },
  {},
  { label: 'tivvy_defeated_iceFairy', show: 'J_normalrainbowfairycopy' },
  { label: 'look_duvad', show: 'J_normal04_look_duvad_step7' },
]);

fairyEyes('jaseye01_leftcopy2', zirEyes, { gaze: [-6.7, 1] });
fairyEyes('jaseye01_tence', zirEyes, { worried: true, dip: [2, 4] });
fairyEyes('jaseye01_sobbing', zirEyes, { worried: true, dip: [2, 4], tears: 'teardrop' });

const bounds = [-82.7, -138.4, 194.1, 278.8] as const;

const sad = { show: 'j_lip_sad' };
clip('J_normal04', zirWaits({ bounds, ticks: 25 }));
clip(
  'J_normal04_look_duvad_step7',
  zirWaits({ bounds, does: 'listens', eyes: 'jaseye01_leftcopy2', mouth: { show: 'j_lip' }, ticks: 25 }),
);
clip('J_tence', zirWaits({ bounds, does: 'worries', eyes: 'jaseye01_tence', mouth: sad, ticks: 25 }));
clip('J_sobbing', zirWaits({ bounds, does: 'sobs', eyes: 'jaseye01_sobbing', mouth: sad, ticks: 19 }));
clip('J_laugh', zirWaits({ bounds, does: 'laughs', ticks: 14 }));

zirTells('J_normalrainbowfairy', ['IAmRainbowFairy_Frondisel', 19, 66], (game) => game.zirSaidRainbowFairy(), {
  letters: 26,
});
// The scene shows her mirrored by now, and her bubble with her.
zirTells(
  'J_normalrainbowfairycopy',
  ['TivvyDefeatedIceFairy_Frondisel', 19, 86],
  (game) => game.tivvyDefeatIceFairy(),
  {
    letters: 30,
    at: [0, -140],
    mirrored: true,
    gaze: 'jaseye01_leftcopy2',
  },
);
