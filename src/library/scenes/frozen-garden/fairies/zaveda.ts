// Zaveda in the frozen garden: she flies a loop, and all that Zazor woke grows; later she throws four soap bubbles, each with
// something in it that Tivvy can dance with.

import { arms, pace } from '../../../characters/fairies/acts.ts';
import { flies } from '../../../characters/fairies/flying.ts';
import { mouths } from '../../../characters/fairies/mouths.ts';
import { fairyStates, waitingStates } from '../../../characters/fairies/states.ts';
import { zavedaSobs, zavedaTells, zavedaWaits, zavedaWorries } from '../../../characters/fairies/zaveda.ts';
import {
  ground,
  hovers,
  inFlight,
  lands,
  rushes,
  takesOff,
  zavedaFliesAway,
  zavedaFliesIn,
  zavedaJoinsThem,
} from '../../../characters/fairies/zaveda-flights.ts';
import { still } from '../../../characters/figure.ts';
import { ends, sounds, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

const looks = 'Zavedanormal_look_tivvy';
/** Tivvy stands close to her: on that side her hand rests on her skirt. */
const besideTivvy = arms([-34, -60, -100], [26, -20]);
clip('zavedaBesideTivvy', zavedaWaits({ but: besideTivvy, mouth: mouths.zaveda.beaming }));
/** All of her sways from side to side. */
const sways = { body: { turn: 8, y: -3 }, head: { turn: 6 }, ...arms([0, -14], [8, 8]) };
clip('zaveda cheers', zavedaWaits({ does: 'laughs', ticks: 24, moved: sways }));
fairyStates('Mc_Zaveda5', { ticks: pace.zaveda }, [
  ...waitingStates('zavedaBesideTivvy', zavedaWorries, zavedaSobs),
  {},
  { label: 'laugh', show: 'zaveda cheers' },
  {},
  { label: 'come_in1', show: zavedaFliesIn, at: inFlight },
  { label: 'come_in2', show: zavedaJoinsThem, at: inFlight },
  { label: 'fly_grow_flower', show: 'yytytytcopy5', at: inFlight },
  { label: 'i_am_nature_spirit', show: 'ZavedaHellokidcopy2' },
  { label: 'go_out1', show: 'zavedaLeavesTheGarden', at: inFlight },
  { label: 'throw_bubble', show: 'yytytytcopy3', at: inFlight },
  { label: 'look_dazoz2', show: looks },
  { label: 'look_zir2', show: looks },
  { label: 'look_duvad', show: looks },
  { label: 'look_baby1', show: looks },
  { show: looks },
]);

zavedaTells('ZavedaHellokidcopy2', ['IAmNatureSpirit_Frondisel', 15, 86], (game) => game.IAmNatureSpirit());

flies('yytytytcopy5', {
  shows: { 0: takesOff, 17: hovers, 75: lands },
  way: {
    0: ground,
    16: ground,
    17: [-46.2, -70.5, 0.89, -18.9],
    25: [-197.8, -84.3, 0.89, -14.5],
    // Below the crowns at the top.
    35: [-164.2, -170, 0.89, -9],
    45: [39.2, -184, 0.89, -3.5],
    55: [227.5, -180, 0.89, 2],
    64: [220.2, -110.7, 0.89, 7],
    74: [22.5, -58.1, 0.89, 12],
    75: [10.2, 0, 0.973, -7.1],
    83: [...ground, 1, 0, 0.5],
  },
  sparkles: {
    9: [3.6, 23.6, 0.3, 0.5, 90],
    30: [-230.8, -114.5, 0.34, 0.6, 30],
    31: [-255.1, -146, 0.34, 0.6, 180],
    60: [261.4, -235.3, 0.34, 0.6, 190],
    61: [291.2, -176.8, 0.34, 0.6, -20],
    74: [95.8, -74, 0.34, 0.6, -30, -30, 0.3],
    81: [51.3, -25.7, 0.3, 0.5, -40],
  },
  scripts: {
    17: rushes,
    29: (_me, game) => game.zavedaGrowingFlowers(),
    89: ends((game) => game.flowersGrowen()),
  },
});

/** She leaves below the crowns at the top, and with her head in the picture. */
clip('zavedaLeavesTheGarden', {
  layers: [{ show: zavedaFliesAway, keys: { 17: {}, 27: { y: 72 }, 48: { y: 66 }, 65: { y: 84 }, 75: { y: 280 } } }],
  scripts: { 75: stopHere },
});

// Past the front of the stage, low and large; behind her the bubbles well up and settle, exactly where they float from then on.

const bubble = (from: number, prop: number, comes: number, rests: number) => ({
  show: 'bubble1',
  ...still(prop),
  from,
  x: comes,
  y: 215.3,
  scale: 0.34,
  opacity: 0,
  keys: {
    [from + 4]: { x: comes + (rests - comes) * 0.8, y: 206, scale: 1.26, opacity: 1 },
    [from + 6]: { x: rests, y: 212.4, scale: 1.11, opacity: 1 },
  },
});
const [fan, hoop, tambourine, ribbon] = [0, 1, 2, 3];

flies('yytytytcopy3', {
  frames: 84,
  shows: { 0: takesOff, 17: hovers },
  way: {
    // A step aside, or her hand would brush over Tivvy's face.
    0: ground,
    4: ground,
    16: [ground[0] + 44, ground[1]],
    17: [32, -100, 0.891, -18.9],
    // High beside Tivvy's head, however high her hair is, and gold dust falls on it.
    20: [4, -205, 0.87, -16],
    24: [-100, -268, 0.74, -8],
    25: [-105, -268, 0.72],
    32: [14.8, -203.6, 0.91, 4],
    // Above the bubbles that well up.
    44: [307, -44, 1.08, -18],
    45: [298, -24, 1.1, -18.4],
    54: [50.6, 14, 1.12, -12],
    // Up again before she comes to Tivvy, and over her, far enough away for her feet to pass above the highest hair.
    59: [66, -60, 1, -16],
    64: [4, -266, 0.74, -10],
    // Off to the side: above there is no room for her head.
    74: [-330, -280, 0.6, -6],
    83: [-660, -260, 0.6, -6],
  },
  turns: [25, 45],
  sparkles: {
    17: [-42.4, -80.7, 0.33, 0.58, 20],
    24: [-130, -94.7, 0.33, 0.58, 30],
    25: [-160, -126.5, 0.33, 0.58, 180],
    42: [262.1, -84.2, 0.4, 0.7, 220],
    60: [90, -10, 0.4, 0.7, 300],
    72: [-230, -195, 0.45, 0.75, 370],
    // The last of them go out before she is gone.
    82: [-590, -215, 0, 0, 380],
  },
  layers: [
    bubble(45, ribbon, 215.7, 241.4),
    bubble(51, tambourine, 47.7, 76.5),
    bubble(57, hoop, -120.5, -88.6),
    bubble(63, fan, -281.3, -246.2),
  ],
  scripts: {
    3: rushes,
    45: sounds('BubblesAppear_Frondisel'),
    83: (_me, game) => game.zaveda2Gone(),
  },
});
