// Tivvy at her bedroom door: she leaps in, stands there and waits to be carried to bed.

import { gown } from '../../../art/tivvy.ts';
import type { Move, Part } from '../../../characters/figure.ts';
import { turnedMouth } from '../../../characters/mouths.ts';
import { pose } from '../../../characters/rig.ts';
import { inTivvysStates } from '../../../characters/states.ts';
import { ends } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { standing } from './turned.ts';

// Pushed off behind the wall, wide open in the air, and down in bent knees beside her bed

const leg: Part = { show: 'bareLegAside', y: 140, pivotX: 54, pivotY: 26, scale: 0.584, rides: 'hips', behind: 'body' };
/** Her body as it stands, but for the legs. */
clip('gownAside', { layers: [{ show: 'nightdressAside', x: -53.7, y: -125.3, scaleX: 0.584, scaleY: 0.591 }] });

/** How high she is, and how far arms, legs and bunches fly out. */
const leaps = (y: number, out: number, head = 0): Record<string, Move> => ({
  hips: { y },
  head: { turn: head },
  rightArm: { turn: 68 * out },
  leftArm: { turn: -76 * out },
  rightForearm: { turn: 100 * out },
  leftForearm: { turn: -114 * out },
  rightBunch: { turn: 60 * out },
  leftBunch: { turn: -60 * out },
  rightLeg: { turn: 54 * out },
  leftLeg: { turn: -52 * out },
});
clip('Babystnd34comes', () => ({
  layers: pose(
    standing,
    {
      lips: turnedMouth.glad,
      eyes: { show: 'Btvyeye', start: 12 },
      hips: { x: -11, y: 140 },
      body: { show: 'gownAside', shows: { 8: gown }, rides: 'hips' },
      leftLeg: { ...leg, x: 5.7, to: 7 },
      rightLeg: { ...leg, x: -28.3, to: 7 },
    },
    {
      0: leaps(8, 0.5),
      3: leaps(-18, 0.8, -4),
      5: leaps(-30, 1, 4),
      7: leaps(-4, 0.6, 3),
      8: {
        body: { scaleX: 1.06, scaleY: 0.93 },
        head: { y: 12, turn: -5 },
        rightArm: { turn: 40 },
        leftArm: { turn: -40 },
      },
      9: {},
    },
  ),
}));

/** The wall beside the door hides her until she is in the doorway. */
const room = 'M246-500H-500V500H246z';
clip('come', {
  layers: [
    {
      show: 'Babystnd34comes',
      mask: room,
      x: 396.3,
      y: -62.1,
      scale: 0.945,
      keys: { 9: { x: 3.8, y: -20.1, scale: 1 } },
    },
    {
      show: 'shadow1',
      mask: room,
      x: 387,
      y: 155.3,
      scaleX: 0.744,
      scaleY: 0.965,
      keys: { 9: { x: -5.9, y: 216.4, scaleX: 0.79, scaleY: 1.02 } },
    },
  ],
  scripts: {
    9: ends((game) => game.cameInRoom()),
  },
});

const atDoor = inTivvysStates(
  [
    { label: 'normal', show: 'Babystnd34normalR' },
    { label: 'watch', show: 'Babystnd34watchR', sound: 'watchSND' },
    { label: 'tense', show: 'Babystnd34tenseR', sound: 'tenseSND' },
    { label: 'sob', show: 'Babystnd34sobingR', sound: 'sobbingSND' },
    {},
    { label: 'come_in', show: 'come' },
  ],
  (show) => (show === 'come' ? { x: -6.2, y: -35.4 } : { x: -2.4, y: -55.5 }),
);
const shadow = { show: 'shadow1', x: -12.2, y: 181, scaleX: 0.787, scaleY: 1.021, to: 4 };
clip('Mc_Babystnd34_R', { ...atDoor, layers: [...atDoor.layers, shadow] });
