// Zaveda comes flying and flies away. When she has landed or gone, the story of the level goes on.
import { anew, ends, sounds } from '../../scripts.ts';
import { free } from '../figure.ts';
import { type Flight, flies } from './flying.ts';

/** Where her poses on the ground lie, so that she comes to stand just where she stands. */
export const ground = [-8.3, 8.1] as const;

/** Where a scene holds her flights, if she stands at its (0, 0). */
export const inFlight = { x: 8.3, y: -6, pivotY: 2 };

/** Round and round, for as long as she is in the air. */
export const hovers = { show: 'Zavedanormalcopy3', ...free };
export const [takesOff, straightUp, lands] = ['Zavedanormalcopy4', 'Zavedanormalcopy9', 'Zavedanormalcopy'];
export const landsAmongFriends = 'zavedaLandsAmongFriends';

/** In the frozen garden she comes twice, and each time the story goes on in another way. */
export const landed = ends((game) => {
  const { label } = game.currentZaveda ?? {};
  if (label === 'come_in1') game.zaveda1Came();
  else if (label === 'come_in2') game.allCameIn();
  else game.zavedaCame();
});

export const gone = ends((game) => {
  if (game.currentZaveda?.label === 'go_out1') game.zaveda1GoOut();
  else game.zavedaGoOut();
});

export const rushes = sounds('FairyFly_Frondisel', 'fairyFlySND');
/** Others may be flying beside her. */
export const sparkles = anew('FairyFlying1_Frondisel', 'fairyFly1SND');

/** She comes flying and lands, alone or among friends. */
export const [zavedaFliesIn, zavedaJoinsThem] = ['yytytyt', 'zavedaJoinsThem'];
const comes: Flight = {
  shows: { 0: hovers, 59: lands },
  way: {
    0: [692.3, -308.6, 0.409, -41.2],
    7: [615.5, -232.2, 0.47, -33.8],
    16: [511.4, -173.7, 0.54, -24.3],
    25: [391.8, -167.1, 0.62, -14.8],
    35: [263, -180.2, 0.7, -4.1],
    45: [135.1, -160.3, 0.78, 6.3],
    58: [13.2, -44.8, 0.89, 20.1],
    59: ground,
  },
  sparkles: { 0: [707, -347.8, 0.193, 0.345, 33.2, -139.7], 74: [35.1, -81.4, 0.33, 0.58, 40.2, -132.7, 0.5] },
  scripts: {
    9: rushes,
    20: sparkles,
    75: landed,
  },
};
flies(zavedaFliesIn, comes);
flies(zavedaJoinsThem, { ...comes, shows: { 0: hovers, 59: landsAmongFriends } });

/** She takes off and is gone. */
export const zavedaFliesAway = 'yytytytcopy';
flies(zavedaFliesAway, {
  shows: { 0: takesOff, 17: hovers },
  way: {
    0: ground,
    16: ground,
    17: [-39.1, -80.3, 0.891, -18.9],
    // Steeply at first: whoever stands beside her keeps her hair. Then she is in no hurry: nobody else is there yet.
    23: [-62, -196, 0.84, -17],
    29: [-128, -240, 0.8, -14.5],
    40: [-245, -240, 0.72, -10.1],
    52: [-355, -232, 0.64, -5.8],
    65: [-470, -276, 0.54, -1.5],
    75: [-683, -514.4, 0.41, 3.8],
  },
  sparkles: {
    1: [19.6, 94.8, 0.293, 0.525, 152.6, -20.3],
    17: [1.8, -9.4, 0.33, 0.58, 152.6, -20.3, -0.35],
    18: [-2.1, -2.6, 0.33, 0.58, 132.9, -40.1],
    75: [-661, -463.8, 0.19, 0.35, 138.9, -34, -0.22],
  },
  scripts: { 4: rushes, 75: gone },
});
