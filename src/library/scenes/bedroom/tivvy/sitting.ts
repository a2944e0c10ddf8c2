// Tivvy as she sits in bed with the blanket over her lap, turned to the television on the left. Near is the side that we
// see, far the other one.

import { turnedHand } from '../../../characters/hands.ts';
import { type Build, type Part, resting } from '../../../characters/rig.ts';
import { looseBunches, turnedHead } from './face.ts';

const shoulder = { pivotX: -1, pivotY: -19 };
const elbow = { pivotY: -20 };
const hand = { show: 'bpaw', mode: 'single', pivotY: -14 } as const;

export const middleOfFace = [34, -50] as const;

const { eyes, hair, ...face } = turnedHead(...middleOfFace, { eyes: 'Btvyeyecopy7', hair: 'bhair01copy' });
const { nearBunch, farBunch, hair: crown } = looseBunches(...middleOfFace) as Build;

export const sitting: Build = {
  eyes: eyes!,
  nearBunch: { ...nearBunch, behind: undefined },
  hair: { ...hair, ...crown },
  farBunch: { ...farBunch, behind: undefined },
  ...face,
  nearHand: { ...hand, start: turnedHand.near, x: 50, y: 106, turn: 56, rides: 'nearForearm' },
  nearForearm: { show: 'bhand', mode: 'single', start: 3, x: 81, y: 81, turn: 52, ...elbow, rides: 'nearArm' },
  nearArm: { show: 'barmsimple', mode: 'single', x: 74, y: 48, turn: -12, ...shoulder, rides: 'body' },
  farHand: { ...hand, start: turnedHand.far, x: 1, y: 116.5, turn: 30, rides: 'farForearm' },
  farForearm: { show: 'bhand', mode: 'single', start: 1, x: 10.6, y: 77.7, turn: 14, ...elbow, rides: 'farArm' },
  cover: { show: 'dfgdfg', x: 19.6, y: 153.4, scale: 1.0215, skewY: 180 },
  body: { show: 'Symbol131', x: 42.6, y: 102, turn: 5 },
  farArm: { show: 'barmsimplecopy', mode: 'single', x: 20, y: 45, turn: 16, ...shoulder, rides: 'body' },
  shadow: { show: 'bedshadow', mode: 'synched', x: 84, y: 146, scaleX: 1.5 },
};

/** She points the remote control at the television. */
export const withRemote: Build = resting(
  { ...sitting, farHand: { ...sitting.farHand, start: turnedHand.remote, pivotY: -20 } },
  { farArm: { turn: 16 }, farForearm: { turn: 58 }, farHand: { turn: 52 } },
);

const atTablet = {
  nearArm: { turn: 44 },
  nearForearm: { turn: 10 },
  nearHand: { turn: 10 },
  farArm: { turn: 20 },
  farForearm: { turn: 60 },
  farHand: { turn: 40 },
};
/** She holds the tablet on its short sides. It lies before her as on a table, so we see its screen upside down. */
export const withTablet: Build = resting(
  {
    ...sitting,
    nearHand: { ...sitting.nearHand, start: turnedHand.far },
    farHand: { ...sitting.farHand, start: turnedHand.holdingTablet },
  },
  atTablet,
);
export const tablet: Part = {
  name: 'tab1',
  show: 'phonetabcopy2',
  x: -18,
  y: 96,
  scaleX: 0.7,
  scaleY: 1.3,
  skewX: 71,
  skewY: 33,
  behind: 'nearForearm',
  rides: 'nearHand',
};
