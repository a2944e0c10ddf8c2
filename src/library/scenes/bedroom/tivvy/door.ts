// Tivvy at her bedroom door: she comes in, stands there and waits to be carried to bed.

import { album } from '../../../album.ts';
import { feels } from '../../../characters/feelings.ts';
import { turnedMouth } from '../../../characters/mouths.ts';
import { type Build, type Move, type Part, pose, sway } from '../../../characters/rig.ts';
import { hushAllBut, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { turnedHead } from './face.ts';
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

/** The wall beside the door hides her until she is in the doorway. */
const room = 'M246-500H-500V500H246z';
clip('come', {
  layers: [
    {
      show: 'Babystnd34normalR',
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
