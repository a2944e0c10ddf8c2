// Zaveda in the fairy garden. She comes flying, tells Tivvy of the frozen fairy (zaveda-tells.ts), waves a house out of the
// ground and flies off again.

import type { Layer } from '../../../kit/plan.ts';
import type { Act } from '../../characters/acting.ts';
import { arms, pace, zavedas } from '../../characters/fairies/acts.ts';
import { flight } from '../../characters/fairies/flying.ts';
import { fairyStates } from '../../characters/fairies/states.ts';
import { zavedaWaits } from '../../characters/fairies/zaveda.ts';
import { ground, hovers, inFlight, lands } from '../../characters/fairies/zaveda-flights.ts';
import { still } from '../../characters/rig.ts';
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
  { label: 'come_in', show: 'yytytyt', at: inFlight },
  { label: 'hello_welcome', show: 'ZavedaHellokid' },
  { label: 'look_tivvy3', show: 'zavedaListens' },
  { label: 'sorry_you_cant', show: 'ZavedaHellokidcopy' },
  { label: 'lost_compition_became_ice', show: 'ZavedaThisfairylost' },
  { label: 'lost_compition_became_ice1', show: 'Zaveda_defeat_ice_fairy_to_break_ice_shield_step3' },
  { label: 'its_fairy_house_go_take_rest', show: 'ZavedaHellokidcopy3' },
  { label: 'go_out', show: 'yytytytcopy', at: inFlight },
  { label: 'move_wand', show: 'yytytytcopy4', at: inFlight },
  { label: 'there is', show: 'Zavedathereis' },
]);

clip('zavedaListens', zavedaWaits({ does: 'listens', mouth: 0 }));

/** Her arms hang: she stands close to Tivvy. */
const { rests } = zavedas;
const besideHer: Act = { ...rests, height: { ...rests.height, ...arms([-8, -16, -8], [8, 16, 8]) } };
clip('zavedaStandsBy', zavedaWaits({ does: besideHer, mouth: 0 }));

// She rises, flies a loop over the place of the house, and lands where she stood. Her sparkles stay behind her, and some
// of them fall on the place.

const [appears, back] = [44, 54];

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
    [from + 6]: { y: -250, scale: 0.9, opacity: 1 },
    [from + 18]: { y: -10, scale: 1.1 },
    [from + 24]: { y: 40, opacity: 0 },
  },
});

const loop = flight({
  frames: 71,
  shows: { 0: 'Zavedanormalcopy9', 10: { show: hovers.show, ...still(14) }, [back]: lands },
  way: {
    0: ground,
    9: ground,
    10: [-8, -62, 1, 4.8],
    18: [40, -190, 0.94, 8],
    26: [190, -318, 0.86, 13],
    33: [372, -330, 0.8, 17.7],
    39: [468, -268, 0.78, 14],
    44: [392, -172, 0.8, 4],
    49: [190, -104, 0.86, 10],
    53: [44, -57, 0.88, 18],
    [back]: ground,
  },
  sparkles: {
    1: [-30, 90, 0.6, 0.6, 0],
    18: [-30, -90, 0.6, 0.6, 0],
    26: [90, -230, 0.6, 0.6, 0],
    33: [270, -290, 0.6, 0.6, 0],
    39: [400, -290, 0.6, 0.6, 0],
    44: [430, -210, 0.6, 0.6, 0],
    49: [290, -110, 0.6, 0.6, 0],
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
