// Zaveda in the fairy garden. She comes flying, tells Tivvy of the frozen fairy (zaveda-tells.ts), waves a house out of the
// ground and flies off again.

import type { Key, Layer, Script } from '../../../kit/plan.ts';
import { album } from '../../album.ts';
import { pace } from '../../characters/fairies/acts.ts';
import { zaveda, zavedaWaits } from '../../characters/fairies/zaveda.ts';
import { free, inStep, still } from '../../characters/rig.ts';
import { inStates, type State } from '../../characters/states.ts';
import { ends, sounds } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

const [comes, goes, conjures] = ['yytytyt', 'yytytytcopy', 'yytytytcopy4'];

const states: readonly State[] = [
  { label: 'normal', show: 'Zavedanormall' },
  { label: 'watch', show: 'Zavedawatch' },
  { label: 'tense', show: 'Zavedasadcopy3' },
  { label: 'sob', show: 'Zavedasobcopy2' },
  { label: 'blank' },
  { label: 'laugh', show: 'ZavedaHappycopy2' },
  {},
  { label: 'come_in', show: comes },
  { label: 'hello_welcome', show: 'ZavedaHellokid' },
  { label: 'look_tivvy3', show: 'zavedaListens' },
  { label: 'sorry_you_cant', show: 'ZavedaHellokidcopy' },
  { label: 'lost_compition_became_ice', show: 'ZavedaThisfairylost' },
  { label: 'lost_compition_became_ice1', show: 'Zaveda_defeat_ice_fairy_to_break_ice_shield_step3' },
  { label: 'its_fairy_house_go_take_rest', show: 'ZavedaHellokidcopy3' },
  { label: 'go_out', show: goes },
  { label: 'move_wand', show: conjures },
  { label: 'there is', show: 'Zavedathereis' },
];

/** Her flights begin and end a little beside the place where she stands. */
const inFlight = { x: 8.3, y: -6, pivotY: 2 };

clip('Mc_Zaveda3', {
  ...inStates(states, (show) => ([comes, goes, conjures].includes(show) ? inFlight : {}), pace.zaveda),
  bounds: [-68.8, -146.1, 154.4, 280],
});

/** While Tivvy grieves for the frozen fairy, Zaveda does not smile at her. */
const grief = ['shock', 'touch_statue', 'wat_happened'];
const feelsWithHer: Script = (me, game) => {
  const face = grief.includes(game.currentBaby?.label ?? '') ? 1 : 0;
  for (const part of ['eyes', 'mouth']) me.part(part).stopAt(face);
};
clip('zavedaGladOrSorryEyes', album(2, [{ show: 'Tivlyeye032copy' }, { show: 'Zavedapities' }]));
const { show: lips } = zaveda.mouth!;
clip(
  'zavedaGladOrSorryMouth',
  album(2, [
    { show: lips, ...still(0) },
    { show: lips, ...still(2) },
  ]),
);
clip(
  'zavedaListens',
  zavedaWaits({
    does: 'listens',
    looks: {
      eyes: { name: 'eyes', show: 'zavedaGladOrSorryEyes' },
      mouth: { name: 'mouth', show: 'zavedaGladOrSorryMouth', ...free },
    },
    scripts: { 0: feelsWithHer },
  }),
);

// She rises, flies a loop over the place of the house, and lands where she stood. Her sparkles stay behind her, and some
// of them fall on the place.

const [appears, lands] = [44, 54];

const loop: Record<number, Key> = {
  10: { x: -8, y: -62, scale: 1, turn: 4.8 },
  18: { x: 40, y: -190, scale: 0.94, turn: 8 },
  26: { x: 190, y: -318, scale: 0.86, turn: 13 },
  33: { x: 372, y: -330, scale: 0.8, turn: 17.7 },
  39: { x: 468, y: -268, scale: 0.78, turn: 14 },
  44: { x: 392, y: -172, scale: 0.8, turn: 4 },
  49: { x: 190, y: -104, scale: 0.86, turn: 10 },
  [lands]: { x: 13.2, y: -44.8, scale: 0.89, turn: 20.1 },
};

/** Sparkles that fall where the house is going to stand; the second cloud follows the first. */
const shower = (from: number, x: number): Layer => ({
  show: 'uyuy7jjjy',
  from,
  to: 70,
  x,
  y: -330,
  scale: 0.5,
  opacity: 0,
  keys: {
    [from]: {},
    [from + 6]: { y: -250, scale: 0.9, opacity: 1 },
    [from + 18]: { y: -10, scale: 1.1 },
    [from + 24]: { y: 40, opacity: 0 },
  },
});

clip('yytytytcopy4', {
  frames: 71,
  layers: [
    shower(29, 250),
    shower(35, 300),
    { show: 'Zavedanormalcopy9', ...inStep(), to: 9, x: -8.3, y: 8.1 },
    { show: 'Zavedanormalcopy3', ...still(14), from: 10, to: lands - 1, keys: loop },
    { show: 'Zavedanormalcopy', ...inStep(), from: lands, x: -8.3, y: 8.1 },
    {
      show: 'uyuy7jjjy',
      from: 1,
      x: -30,
      y: 90,
      scale: 0.6,
      opacity: 0,
      keys: {
        1: {},
        8: { y: 40, opacity: 1 },
        18: { x: -30, y: -90 },
        26: { x: 90, y: -230 },
        33: { x: 270, y: -290 },
        39: { x: 400, y: -290 },
        44: { x: 430, y: -210 },
        49: { x: 290, y: -110 },
        [lands]: { x: 80, y: -60 },
        64: { x: 0, y: 0, opacity: 0 },
      },
    },
  ],
  scripts: {
    29: sounds('RaysAppear_Frondisel'),
    39: sounds('HouseLightAppear_Frondisel'),
    [appears]: (_me, game) => {
      game.playSound('HouseLightAppear_Frondisel');
      const house = game.currentStep?.find('royalHouse');
      if (!house) return;
      game.currentStep?.find('light')?.playFrom('to flower-house');
      house.stopAt('appearHouse');
      house.visible = true;
    },
    70: ends((game) => game.movedWand()),
  },
});
