// The dance that Tivvy has seen on the fairy channel: she winds up, hops from place to place, taps where she lands, and ends in
// a pose.

import type { Key, Plan, Script } from '../../../../kit/plan.ts';
import type { Call } from '../../../calls.ts';
import { feet, type Step, stands, to, turnedOver } from '../../../characters/dancing.ts';
import { doing } from '../../../characters/doing.ts';
import { feels } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both } from '../../../characters/rig.ts';
import { endsOnLevel, onLevel, sounds, stopHere, stops } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { barefoot } from './floor.ts';

const does = doing(barefoot);
const looks = { ...both('Hand', hand.dancing), ...feels(barefoot, 'glad') };

does('bodyBabytapping', {
  frames: 33,
  looks: both('Hand', { 10: hand.dancing }),
  steps: { 9: to(27, -66, 6, bothHands(-70, 112)), 19: to(12, -96, 6, bothHands(-104, 62)) },
});

/** She hops in rounds of thirteen frames; on these of each she is off the ground. */
const round = 13;
const inTheAir = { from: 1, middle: 3, to: 6 };
const hop = {
  [inTheAir.middle]: to(0, -118, 4, bothHands(-106, 8), feet([-58, 180, 40], [58, 180, -40])),
  [inTheAir.to]: to(0, -66, -3, bothHands(-98, 96)),
};

/** One foot after the other touches the floor. */
const feetHeard = (until: number, from = inTheAir.to): Record<number, Script> => ({
  [from]: onLevel(1, sounds('FootTapping_Frondisel', 'footTappingSND')),
  [until]: onLevel(1, stops('footTappingSND')),
});

does('bodyBabytappingani', {
  frames: round,
  looks,
  steps: { ...hop, 9: to(-10, -88, -9, bothHands(-108, 66), { leftFoot: [66, 196, -30] }) },
  scripts: feetHeard(round - 1),
});

/** The last hop lands in a pose: one arm high, one foot out. */
const finale = to(18, -80, 9, { leftHand: [136, -12, 200], leftFoot: [76, 208, -30] });
does('danceEnds', {
  frames: 24,
  looks: { ...looks, ...feels(barefoot, 'delighted') },
  steps: { ...hop, 10: finale, 16: to(15, -84, 6, finale), 23: finale },
  scripts: { ...feetHeard(9), 23: stopHere },
});

const start = 33;
/** From place to place, with a hop every so many frames. */
const hops = (from: number, every: number, places: readonly number[], before = 0): Record<number, Key> =>
  Object.fromEntries(
    places.flatMap((x, index): [number, Key][] => [
      [from + every * index + inTheAir.from, { x: places[index - 1] ?? before }],
      [from + every * index + inTheAir.to, { x }],
    ]),
  );

/** Sent to a side by a finger, she sets off at once: two hops that way, an arm and a foot first. */
const secondHop = 16;
const off = to(34, -112, 12, { leftHand: [150, -10], rightHand: [-92, 70] }, feet([-30, 196, 24], [86, 186, -36]));
const lands = to(24, -64, 8, { leftHand: [146, 26], rightHand: [-84, 92] }, { leftFoot: [62, 212, -14] });
const setsOff = (name: string, turned = (step: Step) => step) =>
  does(name, {
    frames: start,
    looks: { ...looks, ...both('Hand', { 2: hand.dancing }) },
    steps: {
      [inTheAir.middle]: turned(off),
      [inTheAir.to]: turned(lands),
      12: stands(bothHands(-90, 92)),
      [secondHop + inTheAir.middle]: turned(off),
      [secondHop + inTheAir.to]: turned(lands),
    },
    scripts: { ...feetHeard(secondHop - 2), ...feetHeard(start - 1, secondHop + inTheAir.to) },
  });
setsOff('setsOffToTheRight');
setsOff('setsOffToTheLeft', turnedOver);

/** After how she begins, and the places to which that takes her, she hops on. Only in the evening does the story wait for her to
 * end. */
function dance(begins: string, first: readonly number[], places: readonly number[], end: number, done: Call): Plan {
  const lastHop = start + round * (places.length - 1);
  const [x] = first.slice(-1);
  const keys = hops(start, round, places, x);
  return {
    layers: [
      { show: begins, to: start - 1, keys: hops(0, secondHop, first) },
      { show: 'bodyBabytappingani', x, from: start, to: lastHop - 1, keys },
      { show: 'danceEnds', from: lastHop, keys },
    ],
    scripts: {
      [start]: onLevel(1, sounds('CunningLaugh_Frondisel', 'cunningLaughSND')),
      [end]: endsOnLevel(1, (game) => game[done]()),
    },
  };
}

const toTheRight = [187.5, 94, 0];
const toTheLeft = [-262.5, -175, -87, 0];
clip('tappinganicopy', dance('bodyBabytapping', [], [94, ...toTheRight, -131, ...toTheLeft], 151, 'danceDone'));
clip('tappingani_towards_right', dance('setsOffToTheRight', [70, 120], [155, ...toTheRight], 89, 'gestureDanceDone'));
clip('tappingani_towards_left', dance('setsOffToTheLeft', [-95, -165], [-215, ...toTheLeft], 95, 'gestureDanceDone'));
