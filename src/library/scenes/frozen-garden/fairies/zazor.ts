// Zazor in the frozen garden: one sweep over the frozen buds, and the flowerbed blooms. She stands, frets and laughs there as
// she does on the garden stage.

import { arms, pace } from '../../../characters/fairies/acts.ts';
import { fairyEyes } from '../../../characters/fairies/eyes.ts';
import { flies } from '../../../characters/fairies/flying.ts';
import { sparkleTrail } from '../../../characters/fairies/sparkles.ts';
import { fairyStates, waitingStates } from '../../../characters/fairies/states.ts';
import {
  zazorBeams,
  zazorEyes,
  zazorListens,
  zazorListensAside,
  zazorSobs,
  zazorTells,
  zazorWaits,
  zazorWorries,
} from '../../../characters/fairies/zazor.ts';
import { inStep, still } from '../../../characters/figure.ts';
import { ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { lands, magic, swoops, takesOff } from '../../garden-stage/zazor/flights.ts';
import { bedInBloom } from '../flowerbed.ts';

// Ties the state labels of Mc_Zazor5 to clips by name, then defines those clips that belong to
// this garden: a cheering, a listening and a speaking pose, and three flights. Each flight pairs
// way points with sparkles and frame scripts, and its last script calls the game, so the way has
// to be over by then. Where a flight starts from her standing place, the offset in the table
// cancels its first way point: fly_flower adds 11.7 and -9.7 to -11.7 and 9.7, which leaves her at
// zero. Change one and the other must follow, or she jumps as she takes off.
fairyStates('Mc_Zazor5', { ticks: pace.zazor }, [
  ...waitingStates(zazorBeams, zazorWorries, zazorSobs),
  { label: 'laugh', show: 'zazor cheers' },
  { label: 'come_in1', show: 'gfgfgfcopy6', at: { x: 7.6, y: -3.6 } },
  { label: 'come_in2', show: 'gfgfgfcopy6' },
  { label: 'fly_flower', show: 'gfgfgfcopy', at: { x: 11.7, y: -9.7 } },
  { label: 'i_am_gardenFairy', show: 'ZazorThankyoukidcopy' },
  { label: 'go_out', show: 'gfgfgfcopy7', at: { x: 11.4, y: -5.7 } },
  { label: 'look_zir2', show: 'Elisanormal_look_zir2_step7' },
  { label: 'look_duvad', show: zazorListensAside },
]);

/** She waves to everybody. Her other arm is close to her: Zir stands there. */
const waves = { body: { y: -3 }, head: { turn: -8, y: -2 }, ...arms([0, 34, 60], []) };
// The resting pose sets both arms, but the wave gives angles for the first one only and an empty
// list for the second, which keeps that arm out of the wave.
clip('zazor cheers', zazorWaits({ does: 'laughs', but: arms([-85, -135], [4, -96]), ticks: 12, moved: waves }));
// Both sets of eyes are looked up by these names below: this one while she speaks, the next, which
// looks further aside (3.7 against 1.6), while she listens.
fairyEyes('Tivlyeye2copy4', zazorEyes, { gaze: [1.6, 0.4] });
fairyEyes('Tivlyeye2copy5', zazorEyes, { gaze: [3.7, 1.7] });

clip('Elisanormal_look_zir2_step7', zazorListens('Tivlyeye2copy5'));
zazorTells('ZazorThankyoukidcopy', ['IAmGardenFairy_Frondisel', 16, 69], (game) => game.IAmGardenFairy(), {
  at: [56, -112],
  letters: 25,
  gaze: 'Tivlyeye2copy4',
});

// She comes from far off, so her scale grows from 0.4 to 1 on the way. The landing clip is held
// still while she glides and is placed again at 34 to play, just as the last stretch down begins.
// Way and script both end at 40, so they must be moved together.
flies('gfgfgfcopy6', {
  shows: { 0: { show: lands, ...still() }, 34: lands },
  way: {
    0: [620, -246, 0.4, -7],
    7: [385.3, -239.3, 0.48, -10],
    16: [220.7, -222.9, 0.59, -12],
    24: [80, -178.1, 0.68, -8],
    34: [-12.4, -24.9, 0.8, -2.3],
    40: [-11.4, 5.7, 1, 0, 0.6],
  },
  sparkles: {
    21: [151.5, -206.7, 0.262, 0.469, -14],
    34: [8.9, -115.8, 0.34, 0.61, -48],
    39: [-10.3, -59.3, 0.34, 0.61, -60],
  },
  scripts: { 40: ends((game) => game.zazor1Came()) },
});

// Up to the left, across the sky, and down again; below her a second trail passes along the bed, and the buds open.
flies('gfgfgfcopy', {
  frames: 74,
  shows: { 0: takesOff, 15: magic, 51: swoops, 63: lands },
  way: {
    0: [-11.7, 9.7],
    4: [-30, 2, 1, -8, -0.6],
    14: [-293.1, -132, 0.9, -12],
    15: [-314.2, -134, 0.886, -6],
    // Below the crowns at the top.
    23: [-169.9, -146, 0.88, 6],
    33: [14.3, -154, 0.87, 12],
    41: [158.2, -172, 0.865, 14],
    51: [329, -159.9, 0.86, 8],
    56: [227.6, -61.5, 0.94, -10],
    63: [-8.6, -16.4, 1.05, -4],
    71: [-12.1, 9.4, 1, 0, 0.6],
  },
  sparkles: {
    2: [-20, 30, 0.3, 0.4, 30],
    15: [-331.5, -139.5, 0.4, 0.5, 30, 30, 0.75],
    51: [241.8, -189.6, 0.5, 0.6, 180, 180, 0.25],
    62: [79.6, -31.1, 0.4, 0.5, 150],
    69: [21, 6.9, 0.3, 0.4, 150],
  },
  layers: [
    {
      show: sparkleTrail,
      from: 22,
      to: 57,
      x: -498.1,
      y: 159.5,
      scaleX: 0.5,
      scaleY: 0.6,
      turn: 180,
      opacity: 0,
      keys: {
        31: { x: -252.5, y: 222.3, opacity: 1 },
        50: { x: 326.1, y: 222.3, opacity: 1 },
        57: { x: 433.8, y: 199.9, opacity: 0 },
      },
    },
    { show: bedInBloom, ...inStep(), x: -21.9, y: 216.4, scaleX: 0.894, scaleY: 0.821 },
  ],
  scripts: { 21: sounds('ZazorAppear_Frondisel'), 73: ends((game) => game.flowersAppeared()) },
});

// The arrival turned round: she shrinks from 0.8 to 0.4 after the start, and at 40 the landing
// clip stands in as a still pose. She goes out on the side opposite to the one she came from, x
// ending at -596 where the arrival began at 620.
flies('gfgfgfcopy7', {
  shows: { 0: takesOff, 40: { show: lands, ...still() } },
  way: {
    0: [-11.4, 5.7],
    6: [-12.4, -24.9, 0.8, 4, -0.6],
    // Below the crowns at the top.
    13: [-62.2, -119, 0.72, -6],
    22: [-203.6, -174, 0.61, -12],
    32: [-361.7, -214, 0.51, -10],
    40: [-596, -271.2, 0.4, -7],
  },
  sparkles: {
    1: [16.3, 26.4, 0.34, 0.5, 90],
    6: [-13.4, -35.2, 0.34, 0.5, 90],
    39: [-486.4, -268.7, 0.2, 0.3, 0, 0, 0.14],
  },
  scripts: { 3: sounds('FairyFly_Frondisel', 'fairyFlySND'), 40: ends((game) => game.zazor1Gone()) },
});
