// Dazoz in the realm: she dances with Zazor, looks at her when she speaks, and flies off with her.

import { pace } from '../../characters/fairies/acts.ts';
import { dazozEyes, dazozFlying, dazozWaits } from '../../characters/fairies/dazoz.ts';
import { fairyEyes } from '../../characters/fairies/eyes.ts';
import { fading, flies } from '../../characters/fairies/flying.ts';
import { fairyStates } from '../../characters/fairies/states.ts';
import type { Moves } from '../../characters/figure.ts';
import { pose } from '../../characters/rig.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

const shadow = { show: 'shadoqw', x: -5.7, y: 134.4, scale: 0.86 };
fairyStates('Dazoz', { ticks: pace.dazoz, stands: { x: 4.5 }, shadow }, [
  { label: 'normal', show: 'L_normal' },
  { label: 'watch', show: 'L_normalwatch' },
  { label: 'tense', show: 'L_tence' },
  { label: 'sob', show: 'L_sobbing' },
  {},
  { label: 'dance', show: 'L_normaldance' },
  { label: 'look_zazor', show: 'L_normal_look_zir2_step7' },
  { label: 'go_inside', show: 'trtrtrtv', at: { x: 19.3, y: 0.7 } },
]);

/** A glance to one side and then to the other. */
fairyEyes('laylaeyewatch_00000', dazozEyes, {
  frames: 73,
  glances: { 16: -0.6, 19: -2, 29: -1, 32: 1, 42: 2.3, 46: 3.5, 57: 2.1, 60: 0.3 },
});

clip('L_normalwatch', dazozWaits({ eyes: 'laylaeyewatch_00000', ticks: 26 }));

/** One foot kicks out, then the other, and her arms fly up. */
const kicks = (side: 'left' | 'right', aside: number, arm: number, leg: number): Moves[number] => ({
  body: { x: aside, y: -8, turn: aside * 0.5, ease: 0.6 },
  head: { turn: 9 },
  rightArm: { turn: arm },
  leftArm: { turn: -60 },
  [`${side}Thigh`]: { turn: leg },
  [`${side}Leg`]: { turn: leg * 1.2 },
});
const low: Moves[number] = { body: { y: 4 }, rightArm: { turn: 20 }, leftArm: { turn: -20 } };
clip('L_normaldance', {
  layers: pose(
    dazozFlying,
    { eyes: { show: 'laylaeyedcopy' } },
    { 0: {}, 4: low, 12: kicks('left', -9, 77, -43), 17: low, 29: kicks('right', 10, 42, 36), 36: {} },
  ),
});

flies('trtrtrtv', {
  shows: { 0: { show: 'L_normal' } },
  way: { 0: [-14.9, -0.7], 4: [-9.8, -35.8], 14: [24, -168, 0.56], 20: [38, -206, 0.26], 23: [35, -204, 0.1] },
  to: 23,
  sparkles: { 0: [-42, 110, 0.46, 0.8, 0], 14: [-11, -88, 0.36, 0.64, 0], 23: [26, -182, 0.1, 0.2, 0] },
  layers: [fading({ ...shadow, x: -25, to: 5 }, [0, 4])],
  scripts: { 24: stopHere },
});
