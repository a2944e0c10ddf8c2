// Zaveda in the fairy garden. She comes flying, tells Tivvy of the frozen fairy (zaveda-tells.ts), waves a house out of the
// ground and flies off again (zaveda-flies.ts).

import type { Act } from '../../characters/act.ts';
import { arms, pace, zavedas } from '../../characters/fairies/acts.ts';
import { fairyHand } from '../../characters/fairies/hands.ts';
import { mouths } from '../../characters/fairies/mouths.ts';
import { fairyStates } from '../../characters/fairies/states.ts';
import { zavedaSobs, zavedaWaits, zavedaWorries } from '../../characters/fairies/zaveda.ts';
import { inFlight } from '../../characters/fairies/zaveda-flights.ts';
import { clip, clips } from '../../symbols.ts';
import { atTheHouse } from './zaveda-flies.ts';

fairyStates('Mc_Zaveda3', { ticks: pace.zaveda, bounds: [-68.8, -146.1, 154.4, 280] }, [
  { label: 'normal', show: 'zavedaStandsBy' },
  { label: 'watch', show: 'Zavedawatch' },
  { label: 'tense', show: zavedaWorries },
  { label: 'sob', show: zavedaSobs },
  { label: 'blank' },
  { label: 'laugh', show: 'zavedaIsDelighted' },
  { label: 'at_house', show: 'zavedaAtTheHouse', at: atTheHouse },
  { label: 'come_in', show: 'zavedaComes', at: inFlight },
  { label: 'hello_welcome', show: 'ZavedaHellokid' },
  { label: 'look_tivvy3', show: 'zavedaListens' },
  { label: 'sorry_you_cant', show: 'ZavedaHellokidcopy' },
  { label: 'lost_compition_became_ice', show: 'ZavedaThisfairylost' },
  { label: 'lost_compition_became_ice1', show: 'Zaveda_defeat_ice_fairy_to_break_ice_shield_step3' },
  { label: 'its_fairy_house_go_take_rest', show: 'ZavedaHellokidcopy3', at: atTheHouse },
  { label: 'go_out', show: 'zavedaLeaves', at: inFlight },
  { label: 'move_wand', show: 'yytytytcopy4', at: inFlight },
  { label: 'there is', show: 'Zavedathereis' },
]);

clip('zavedaListens', zavedaWaits({ does: 'listens', mouth: mouths.zaveda.smiling }));

/** Her arms hang: somebody stands close to her. A clip has one place, so there is a second one for her place at the house. */
const besideHer = arms([-8, -16, -8], [8, 16, 8]);
clips(['zavedaStandsBy', 'zavedaAtTheHouse'], zavedaWaits({ but: besideHer, mouth: mouths.zaveda.smiling }));

/** Her hands have flown to her heart, and she leans towards Tivvy: laughing out loud, she would be laughing at her. */
const delights: Act = {
  ...zavedas.rests,
  hands: fairyHand.laidOn,
  height: { body: { turn: -9 }, head: { turn: -9, y: 6 }, ...arms([-20, 118], [20, -118]) },
};
clip(
  'zavedaIsDelighted',
  zavedaWaits({
    does: delights,
    eyes: 'zavedaLaughingEyes',
    mouth: mouths.zaveda.beaming,
    ticks: 16,
    moved: { body: { y: -4 }, head: { turn: 5, y: -3 } },
  }),
);
