// Zaveda in the fairy garden. She comes flying, tells Tivvy of the frozen fairy (zaveda-tells.ts), waves a house out of the
// ground and flies off again.

import type { Layer } from '../../../kit/plan.ts';
import type { Act, Pose } from '../../characters/act.ts';
import { arms, pace, zavedas } from '../../characters/fairies/acts.ts';
import { flight } from '../../characters/fairies/flying.ts';
import { fairyHand } from '../../characters/fairies/hands.ts';
import { mouths } from '../../characters/fairies/mouths.ts';
import { sparkleTrail } from '../../characters/fairies/sparkles.ts';
import { fairyStates } from '../../characters/fairies/states.ts';
import { spread, zavedaFlying, zavedaWaits } from '../../characters/fairies/zaveda.ts';
import {
  ground,
  hovers,
  inFlight,
  lands,
  zavedaFliesAway,
  zavedaFliesIn,
} from '../../characters/fairies/zaveda-flights.ts';
import { still } from '../../characters/figure.ts';
import { both, pose } from '../../characters/rig.ts';
import { ends, sounds } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

fairyStates('Mc_Zaveda3', { ticks: pace.zaveda, bounds: [-68.8, -146.1, 154.4, 280] }, [
  { label: 'normal', show: 'zavedaStandsBy' },
  { label: 'watch', show: 'Zavedawatch' },
  { label: 'tense', show: 'Zavedasadcopy3' },
  { label: 'sob', show: 'Zavedasobcopy2' },
  { label: 'blank' },
  { label: 'laugh', show: 'ZavedaHappycopy2' },
  {},
  { label: 'come_in', show: zavedaFliesIn, at: inFlight },
  { label: 'hello_welcome', show: 'ZavedaHellokid' },
  { label: 'look_tivvy3', show: 'zavedaListens' },
  { label: 'sorry_you_cant', show: 'ZavedaHellokidcopy' },
  { label: 'lost_compition_became_ice', show: 'ZavedaThisfairylost' },
  { label: 'lost_compition_became_ice1', show: 'Zaveda_defeat_ice_fairy_to_break_ice_shield_step3' },
  { label: 'its_fairy_house_go_take_rest', show: 'ZavedaHellokidcopy3' },
  { label: 'go_out', show: zavedaFliesAway, at: inFlight },
  { label: 'move_wand', show: 'yytytytcopy4', at: inFlight },
  { label: 'there is', show: 'Zavedathereis' },
]);

clip('zavedaListens', zavedaWaits({ does: 'listens', mouth: mouths.zaveda.smiling }));

/** Her arms hang: she stands close to Tivvy. */
const { rests } = zavedas;
const besideHer: Act = { ...rests, height: { ...rests.height, ...arms([-8, -16, -8], [8, 16, 8]) } };
clip('zavedaStandsBy', zavedaWaits({ does: besideHer, mouth: mouths.zaveda.smiling }));

// She rises, flies a loop over the place of the house, and lands where she stood. Her sparkles stay behind her, and some
// of them fall on the place.

const [appears, back] = [44, 54];

/** Sparkles that fall where the house is going to stand; the second cloud follows the first. */
const shower = (from: number, x: number): Layer => ({
  show: sparkleTrail,
  from,
  to: 70,
  x,
  y: -330,
  scale: 0.5,
  opacity: 0,
  keys: {
    [from + 6]: { y: -250, scale: 0.9, opacity: 1 },
    [from + 18]: { y: -10, scale: 1.1 },
    [from + 24]: { y: 40, opacity: 0 },
  },
});

/** Over the place she lifts a hand, and as it sweeps down the house grows. */
const lifts = 30;
const wand = (arm: number, forearm: number, hand: number, head: number): Pose => ({
  ...spread(0),
  head: { turn: head },
  leftArm: { turn: arm },
  leftForearm: { turn: forearm },
  leftHand: { turn: hand },
});
clip('zavedaConjures', {
  layers: pose(
    zavedaFlying,
    { mouth: still(mouths.zaveda.beaming), ...both('Hand', still(fairyHand.open)) },
    {
      0: spread(0),
      7: { ...wand(-112, -158, -168, -2), body: { y: -3 } },
      9: { ...wand(-114, -162, -172, -2), body: { y: -3 } },
      14: { ...wand(-30, -36, -44, 12), body: { y: 3 } },
      17: wand(-28, -34, -50, 11),
      23: spread(0),
    },
  ),
});

const loop = flight({
  frames: 71,
  shows: { 0: 'Zavedanormalcopy9', 10: hovers, [lifts]: 'zavedaConjures', [back]: lands },
  way: {
    0: ground,
    9: ground,
    10: [-8, -62, 1, 4.8],
    18: [26, -190, 0.94, 8],
    26: [104, -292, 0.88, 11],
    33: [168, -310, 0.84, 8],
    39: [188, -272, 0.83, 2],
    44: [166, -210, 0.84, 0],
    49: [104, -128, 0.86, 10],
    53: [44, -57, 0.88, 18],
    [back]: ground,
  },
  sparkles: {
    1: [-30, 90, 0.6, 0.6, 0],
    18: [-30, -90, 0.6, 0.6, 0],
    26: [60, -210, 0.6, 0.6, 0],
    33: [170, -240, 0.6, 0.6, 0],
    39: [240, -230, 0.6, 0.6, 0],
    44: [250, -170, 0.6, 0.6, 0],
    49: [170, -90, 0.6, 0.6, 0],
    [back]: [80, -60, 0.6, 0.6, 0],
    64: [0, 0, 0.6, 0.6, 0],
    70: [0, 0, 0.6, 0.6, 0],
  },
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
clip('yytytytcopy4', { ...loop, layers: [shower(29, 250), shower(35, 300), ...loop.layers!] });
