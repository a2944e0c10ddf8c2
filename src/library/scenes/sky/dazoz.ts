// Dazoz in the realm: she plays her piccolo while Zazor dances, until they see Tivvy, and flies off with her. The scene shows
// her mirrored: she faces the side from which Tivvy comes.

import { shades } from '../../art/art.ts';
import type { Exact } from '../../characters/act.ts';
import { acting } from '../../characters/acting.ts';
import { arms, dazozs, legs } from '../../characters/fairies/acts.ts';
import {
  dazozEyes,
  dazozFlying,
  dazozListens,
  dazozLooksAhead,
  dazozLooksAside,
  dazozSobs,
  dazozStands,
  dazozWaits,
  dazozWorries,
} from '../../characters/fairies/dazoz.ts';
import { fairyEyes } from '../../characters/fairies/eyes.ts';
import { fading, flies } from '../../characters/fairies/flying.ts';
import { waiting } from '../../characters/fairies/moods.ts';
import { atHerMouth, atPiccolo, notesRise, playing } from '../../characters/fairies/piccolo.ts';
import { fairyStates } from '../../characters/fairies/states.ts';
import { type Build, free, inStep } from '../../characters/figure.ts';
import { pose } from '../../characters/rig.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

fairyStates('Dazoz', dazozStands, [
  { label: 'normal', show: dazozListens },
  { label: 'watch', show: 'dazozWaves' },
  { label: 'tense', show: dazozWorries },
  { label: 'sob', show: dazozSobs },
  {},
  { label: 'dance', show: 'L_normaldance' },
  { label: 'look_zazor', show: 'dazozSeesTivvy' },
  { label: 'go_inside', show: 'trtrtrtv', at: { x: 19.3, y: 0.7 } },
]);

/** A glance to one side and then to the other. */
fairyEyes('laylaeyewatch_00000', dazozEyes, {
  frames: 73,
  glances: { 16: -0.6, 19: -2, 29: -1, 32: 1, 42: 2.3, 46: 3.5, 57: 2.1, 60: 0.3 },
});

clip('L_normalwatch', dazozWaits({ eyes: 'laylaeyewatch_00000', ticks: 26 }));

/** She waves with her piccolo. */
const waits = waiting(dazozFlying, dazozs);
clip(
  'dazozWaves',
  waits({
    eyes: dazozLooksAside,
    but: { ...arms([-24, -40], [80, 100, 40]), ...legs([0], [0]) },
    ticks: 12,
    moved: { body: { y: -8 }, head: { turn: -6 }, rightForearm: { turn: 30 }, rightHand: { turn: 40 } },
  }),
);

/** It is her music that Tivvy has followed: she sways to it, up on her toes and down again, and her piccolo with her mouth. */
const sways = (side: 1 | -1): Exact[number] => ({
  ...playing(4 * side, -6),
  body: { x: 4 * side, y: -6, turn: 2 * side, ease: 0.6 },
});
/** The scene shows her mirrored, but not her notes. */
const notes = { ...notesRise, skewY: 180 };
clip('L_normaldance', () =>
  acting(atPiccolo, {
    frames: 37,
    acts: [],
    looks: { notes },
    exact: { 0: playing(), 9: sways(-1), 18: playing(), 27: sways(1), 36: playing() },
  }),
);

/** Her piccolo sinks when she sees who has come. */
const lowered = 9;
clip('dazozLowersPiccolo', {
  layers: pose(dazozFlying, { eyes: { show: dazozLooksAhead } }, { 0: atHerMouth, [lowered]: dazozs.listens.height }),
});
clip('dazozSeesTivvy', {
  layers: [
    { show: 'dazozLowersPiccolo', ...inStep(), to: lowered - 1 },
    { show: dazozListens, from: lowered },
  ],
  scripts: { [lowered]: stopHere },
});

/** From behind, her head is all hair. */
clip('dazozHairFromBehind', {
  layers: [
    {
      draw: [
        {
          path: 'M-52-6Q-52-58 0-60Q53-58 54-4Q60 30 50 50Q30 58 2 57Q-28 58-46 49Q-58 30-52-6z',
          fill: shades([-20, -60], [10, 50], '#8d6bd8', '#4b2f8c'),
          line: '#2c1a5c',
          width: 3,
        },
        { path: 'M-36-22Q-30-42-8-46M-40 44Q-30 20-32 0M2 56Q6 24 2 0M42 46Q36 20 36 0', line: '#a98cf0', width: 3 },
      ],
    },
  ],
});
const { eyes, mouth, hair, head, wings, backHair, ...below } = dazozFlying;
const fromBehind: Build = { head: { ...head!, show: 'dazozHairFromBehind' }, wings: wings!, ...below };
const inTheAir = dazozs.rests.height;
clip('dazozFliesOff', {
  layers: pose(fromBehind, {}, { 0: inTheAir, 8: { ...inTheAir, body: { ...inTheAir.body, y: -5 } }, 16: inTheAir }),
});

flies('trtrtrtv', {
  shows: { 0: { show: dazozListens }, 9: { show: 'dazozFliesOff', ...free } },
  turns: [9],
  way: { 0: [-14.9, -0.7], 4: [-20, -35.8], 14: [-62, -168, 0.56], 20: [-76, -206, 0.26], 23: [-73, -204, 0.1] },
  to: 23,
  sparkles: { 0: [12, 110, 0.46, 0.8, 0], 14: [-27, -88, 0.36, 0.64, 0], 23: [-64, -182, 0.1, 0.2, 0] },
  layers: [fading({ ...dazozStands.shadow, x: -25, to: 5 }, [0, 4])],
  scripts: { 24: stopHere },
});
