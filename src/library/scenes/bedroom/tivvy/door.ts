// Tivvy at her bedroom door: she comes in, stands there and waits to be carried to bed.

import { album } from '../../../album.ts';
import { feels } from '../../../characters/feelings.ts';
import { turnedMouth } from '../../../characters/mouths.ts';
import { type Build, type Move, type Part, pose, sway } from '../../../characters/rig.ts';
import { hushAllBut, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { headInPieces, turnedHead } from './face.ts';
import { clasping, rubbingEyes } from './postures.ts';

const upperArm = { mode: 'single', pivotX: -1, pivotY: -19, rides: 'body' } as const;
const forearm = { show: 'bhand1', mode: 'single', scale: 1.12, pivotX: 2.2, pivotY: -23.5 } as const;
const hand = { show: 'bpaw', mode: 'single', pivotY: -14 } as const;

const standing: Build = {
  ...turnedHead(-22, -68, { eyes: 'Btvyeye', hair: 'bhair03' }),
  nearHand: { ...hand, x: 28, y: 112, scale: 1.2, rides: 'nearForearm' },
  nearForearm: { ...forearm, start: 3, x: 27, y: 65, turn: -2, rides: 'nearArm' },
  nearArm: { ...upperArm, show: 'barm', start: 4, x: 20, y: 32, turn: -12 },
  body: { show: 'Symbol130', mode: 'single', x: -4, y: 116 },
  farHand: { ...hand, start: 12, x: -53, y: 110, rides: 'farForearm' },
  farForearm: { ...forearm, x: -48, y: 64, turn: 8, rides: 'farArm' },
  farArm: { ...upperArm, show: 'barmcopy2', x: -36, y: 32, turn: 20 },
};

/** She breathes in up to one frame and out until another. */
const waits = (
  eyes: Part,
  mouth: number,
  breath: readonly [number, number],
  moved: Record<string, Move>,
  build: Build = standing,
) => ({
  layers: pose(build, { eyes, mouth: { start: mouth } }, sway(...breath, moved)),
});
const deeply: Record<string, Move> = {
  face: { turn: 1, y: -2.6 },
  mouth: { scaleX: 1.43, scaleY: 1.26 },
  nearArm: { y: -2.8 },
  farArm: { y: -2.8 },
  body: { y: -1.6, scaleY: 1.01 },
};

// She has just blinked, and comes in with open eyes.
clip('Babystnd34normalR', () =>
  waits({ start: 12 }, turnedMouth.closed, [11, 23], {
    face: { turn: 2, x: 4 },
    nearArm: { y: -0.8 },
    farArm: { y: -0.8 },
    body: { y: -0.4 },
  }),
);
clip('Babystnd34watchR', () => waits({ show: 'BtvyeyeNwatch' }, turnedMouth.glad, [12, 24], deeply));
clip('Babystnd34tenseR', () =>
  waits({ show: 'BtvyeyeTwatch' }, turnedMouth.unhappy, [12, 24], deeply, clasping(standing)),
);
clip('Babystnd34sobingR', () => ({
  layers: pose(
    rubbingEyes(standing),
    feels(standing, 'crying'),
    sway(9, 19, {
      face: { turn: 1.8, x: 3.6, y: -2.2 },
      mouth: { scaleX: 1.455, scaleY: 1.09 },
      nearArm: { y: -1.8 },
      farArm: { y: -1.8 },
      body: { y: -1.1, scaleY: 1.01 },
    }),
  ),
}));

// She leaps in: pushed off behind the wall, wide open in the air, and down in bent knees beside her bed.

const legAside = { show: 'bareLegAside', pivotX: 54, pivotY: 26, scale: 0.584, rides: 'hips', behind: 'body' } as const;
/** Her body as it stands, but for the legs. */
clip('gownAside', { layers: [{ show: 'nightdressAside', x: -53.7, y: -125.3, scaleX: 0.584, scaleY: 0.591 }] });
const head = headInPieces(-22, -68);
const springing: Record<string, Part> = {
  ...head,
  eyes: { ...head.eyes, start: 12 },
  farEye: { ...head.farEye, start: 12 },
  mouth: { start: turnedMouth.glad },
  hips: { x: -11, y: 140 },
  body: { show: 'gownAside', shows: { 8: { show: 'Symbol130' } }, rides: 'hips', joint: [-11, 236] },
  nearLeg: { ...legAside, x: 5.7, y: 140, to: 7 },
  farLeg: { ...legAside, x: -28.3, y: 140, to: 7 },
};
const armsOut = (near: number, far: number): Record<string, Move> => ({
  nearArm: { turn: near },
  nearForearm: { turn: near * 1.5 },
  nearHand: { turn: near * 1.5 },
  farArm: { turn: far },
  farForearm: { turn: far * 1.5 },
  farHand: { turn: far * 1.5 },
});
clip('Babystnd34comes', () => ({
  frames: 10,
  layers: pose(standing, springing, {
    0: { hips: { y: 8 }, body: { turn: -5 }, ...armsOut(-20, 20), nearLeg: { turn: -30 }, farLeg: { turn: 30 } },
    3: {
      hips: { y: -18, ease: 0.5 },
      body: { turn: -6, scaleY: 1.03 },
      face: { turn: -4 },
      nearBunch: { turn: -20 },
      farBunch: { turn: 20 },
      ...armsOut(-55, 50),
      nearLeg: { turn: -46 },
      farLeg: { turn: 40 },
    },
    5: {
      hips: { y: -30, ease: 0.5 },
      body: { turn: -2 },
      face: { turn: 4 },
      nearBunch: { turn: -46 },
      farBunch: { turn: 46 },
      ...armsOut(-76, 66),
      nearLeg: { turn: -52 },
      farLeg: { turn: 54 },
    },
    7: {
      hips: { y: -4, ease: -0.6 },
      body: { turn: 2 },
      face: { turn: 3 },
      nearBunch: { turn: -66 },
      farBunch: { turn: 66 },
      ...armsOut(-50, 44),
      nearLeg: { turn: -14, scaleY: 0.56 },
      farLeg: { turn: 24 },
    },
    8: {
      body: { scaleX: 1.06, scaleY: 0.93 },
      face: { y: 12, turn: -5 },
      nearBunch: { turn: -24 },
      farBunch: { turn: 24 },
      ...armsOut(-38, 34),
    },
    9: {},
  }),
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
      keys: { 9: { x: -5.9, y: 209.9, scaleX: 0.79, scaleY: 1.02 } },
    },
  ],
  scripts: {
    9: (me, game) => {
      if (game.currentLevel !== 1) return;
      me.stop();
      game.cameInRoom();
    },
  },
});

const place = { x: -2.4, y: -55.5 };
clip('Mc_Babystnd34_R', {
  ...album(
    6,
    [
      { show: 'Babystnd34normalR', ...place },
      { show: 'Babystnd34watchR', ...place },
      { show: 'Babystnd34tenseR', ...place },
      { show: 'Babystnd34sobingR', ...place },
      null,
      { show: 'come', x: -6.2, y: -35.4 },
    ],
    { layers: [{ show: 'shadow1', x: -12.2, y: 174.5, scaleX: 0.787, scaleY: 1.021, to: 4 }] },
  ),
  labels: { normal: 0, watch: 1, tense: 2, sob: 3, come_in: 5 },
  scripts: {
    0: stopHere,
    normal: hushAllBut(),
    watch: hushAllBut('watchSND'),
    tense: hushAllBut('tenseSND'),
    sob: hushAllBut('sobbingSND'),
    come_in: hushAllBut(),
  },
  whole: true,
  flows: true,
});
