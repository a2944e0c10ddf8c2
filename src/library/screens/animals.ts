// The bee and the parrot. Both beat their wings by themselves, wherever a scene lets them fly.

import { oval } from '../../kit/path.ts';
import type { Key, Layer, Plan } from '../../kit/plan.ts';
import { ends, stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';
import { crownFromAbove } from './crowns.ts';

// The bee

export const flyingBee = 'dsdsds';
clip(flyingBee, {
  layers: [
    { show: '_266', x: -9.9, y: -12.2, scale: 0.2, to: 1 },
    { show: '_267', x: -10, y: -12.4, scale: 0.2, from: 2 },
  ],
  bounds: [-9.9, -12.2, 19.7, 24.3],
});

/** It sits in the flowers until it is sent on, and leaves them open when it has gone. */
clip('rtrtrtrtt', {
  layers: [
    {
      show: flyingBee,
      x: -6.4,
      y: 22.3,
      scale: 0.6,
      turn: 25.7,
      keys: { 5: { x: -5.9, y: 2.1, scale: 1.01, turn: 6.2 }, 102: { x: -513.7, y: -280.5, scale: 1.4, turn: 37.7 } },
    },
  ],
  bounds: [-14.9, 13.1, 16.9, 18.3],
  scripts: {
    0: stopHere,
    102: ends((game) => {
      game.stopSound(game.beeFlySND);
      game.currentStep?.find('frontFlowers')?.stopAt(2);
    }),
  },
});

// The parrot

/** The lights in them are cut to what the lids leave open. */
const eyeOpenings = oval(-8.2, 1.2, 5.4, 6.4) + oval(10.5, 0.8, 4.1, 5.9);

const whileOpen = { 4: { on: false }, 10: { on: true } };

/** `gaze` is how far these lights lie from where they are when it looks ahead. */
export const parrotEyes = ([x, y] = [0, 0]): Plan => ({
  frames: 35,
  layers: [
    { show: 'Symbol19', y: -0.1, keys: whileOpen },
    // Half shut it would look cross.
    { show: '_166', x: -16.1, y: -8.5, scale: 0.2, skewX: -0.7, from: 4, to: 9 },
    ...[
      { show: 'Symbol21', x: 11.3 + x, y: 0.1 + y, scaleX: 0.869, mask: eyeOpenings },
      { show: 'Symbol21', x: -6.5 + x, y: 1.2 + y, mask: eyeOpenings },
      { show: 'Symbol22', x: 10.3, y: 0.6, scaleX: 0.755, scaleY: 0.922 },
      { show: 'Symbol22', x: -8.7, y: 1.2 },
    ].map((layer): Layer => ({ ...layer, keys: whileOpen })),
  ],
  bounds: [-16.2, -8.7, 32.3, 17.2],
});
clip('dfdfdfdf', parrotEyes());

/** Its eyes go with the head, frame by frame, wherever the head does not play by itself. */
export const parrotHead = (eyes: string, more: Layer = {}): Plan => ({
  layers: [
    { show: 'mc_beak', x: 6, y: 13.3 },
    { show: eyes, x: 1.9, y: 1.9, ...more },
    { show: '_163', x: -20, y: -24, scale: 0.3 },
  ],
  bounds: [-20, -24, 40.2, 47.1],
});
clip('birdQ', parrotHead('dfdfdfdf'));

/** Up on frame 4 and down again on frame 8. */
const flaps = (rest: Layer, up: Key): Layer => {
  const { x, y, pivotX, pivotY } = rest;
  return { ...rest, keys: { 4: up, 8: { x, y, pivotX, pivotY, turn: 0, scaleX: rest.scaleX ?? 1, ease: up.ease } } };
};
clip('mc_parrot2', {
  layers: [
    flaps({ show: 'birdQ', x: 4, y: 6, pivotX: 1, pivotY: 21 }, { y: 3 }),
    flaps(
      { show: 'birdh_1', x: -5, y: 9, pivotX: 9, pivotY: 1, scaleX: 1.4, scaleY: 1.4 },
      { y: 3.5, scaleX: 1.7, turn: -69, ease: 1 },
    ),
    flaps({ show: 'birdQq_1', x: -5, y: 30 }, { x: -6, y: 24.5, turn: 8 }),
    flaps({ show: 'birdQasa_1', x: 1.5, y: 15, scaleX: 1.15, scaleY: 1.6 }, { y: 10 }),
    flaps({ show: 'birdQg_1', x: -8, y: 21, pivotX: 4, pivotY: -3, scaleX: 1.6, scaleY: 1.6 }, { y: 16, turn: 5 }),
    flaps({ show: 'birdr_1', x: 6, y: 29 }, { x: 4.5, y: 23, turn: 9 }),
    flaps(
      { show: 'birdj_1', x: 11, y: 9, pivotX: -7, pivotY: 2.5, scaleX: 1.4, scaleY: 1.4 },
      { y: 4, scaleX: 1.6, turn: 104, ease: 1 },
    ),
  ],
  bounds: [-20.9, -38.8, 46.7, 67.6],
});

/** What the player carries in the sky and in the fairy garden. */
export const parrotOrCrown = 'tytyytyjjjcopy';
const parrot = [
  { show: 'mc_beak', x: -3.3, y: 1.2, scale: 0.587, skewX: -3, skewY: 177 },
  { show: 'dfdfdfdf', x: -1.3, y: -5.7, scale: 0.587, skewX: -3, skewY: 177 },
  { show: 'fdfsdf', x: -13, y: -20, scale: 0.202 },
];
clip(parrotOrCrown, { pages: { bird1: parrot, crown: { show: crownFromAbove } }, bounds: [-13, -20, 28, 38.5] });
