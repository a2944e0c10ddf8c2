// Zazor, the garden fairy, from the front. She is built like Zaveda and borrows her hands.

import { bookOf } from '../../../../audio/lines.ts';
import { clip } from '../../symbols.ts';
import type { Pose } from '../act.ts';
import { armsAt, heldAs } from '../act-moves.ts';
import { type Build, type Looks, type Part, still } from '../figure.ts';
import { hung, pose } from '../rig.ts';
import { arms, zazors } from './acts.ts';
import { type EyePieces, fairyEyes, sharp } from './eyes.ts';
import { fairyHand } from './hands.ts';
import { handsFirst, waiting } from './moods.ts';
import { mouths } from './mouths.ts';
import { teller } from './telling.ts';
import { wingsOf } from './wings.ts';
import { zaveda, zavedaEyes, zavedaFlying } from './zaveda.ts';

/** The same part of Zaveda's, hanging from another place. */
const like = (name: keyof typeof zaveda, x: number, y: number, more: Part = {}): Part => ({
  ...zaveda[name],
  x,
  y,
  ...more,
});

/** Standing. Her left is the right of the screen. Her arms are never still, and no bunch may hide one. */
export const zazor: Build = handsFirst({
  leftHand: like('leftHand', 39.4, 39.5),
  leftForearm: like('leftForearm', 33.4, 7.5, { show: 'Ashlyhand' }),
  leftArm: like('leftArm', 24.9, -18.5, { show: 'Ashlyarm' }),
  rightArm: like('rightArm', -27.5, -18.5, { show: 'Ashlyarm' }),
  eyes: { show: 'Tivlyeye2', x: -3.7, y: -75.3, turn: -1.5, rides: 'head' },
  mouth: { ...still(), show: 'zazorLips', x: -5.3, y: -43.7, turn: -1.3, rides: 'head' },
  head: hung([-2.4, -31.8], { show: 'Ashlyfacecopy', x: 0.6, y: -77.1, rides: 'body' }),
  body: { role: 'gown', show: 'Symbol140', x: 2, y: 45.1, joint: [-1, 122] },
  rightHand: like('rightHand', -42.7, 39.5),
  rightForearm: like('rightForearm', -36.7, 7.5, { show: 'Ashlyhand' }),
  backHair: { show: 'Ashlybackhaircopy', x: -1.2, y: -74.7, rides: 'head' },
  wings: { show: wingsOf.zazor, x: 7.6, y: -20.4 },
  shadow: zaveda.shadow!,
});

const { leftThigh, rightThigh } = zavedaFlying;
const leg: Part = { show: '_032dfgdfgdfgdfg' };

/** In the air her legs swing. */
const { shadow: _shadow, ...aloft } = zazor;
export const zazorFlying: Build = {
  ...aloft,
  body: { show: 'Ashlydresscopy', x: -1.3, y: 22 },
  leftThigh: { ...leftThigh, ...leg },
  rightThigh: { ...rightThigh, ...leg },
  wings: { ...zazor.wings!, rides: 'body' },
};

export const zazorEyes: EyePieces = {
  ...zavedaEyes,
  who: 'zazor',
  sockets: [
    { x: -18.9, y: 5.8 },
    { x: 18.1, y: 5.8, across: -1 },
  ],
  brow: { show: 'Symbol53', x: -0.2, y: -1.5, scaleX: 0.93, scaleY: 1.39 },
  worriedBrow: { show: 'zazorBrowWorried', x: 0.1, y: -1, ...sharp },
  pupil: { show: 'Symbol54', scaleX: 1.63, scaleY: 1.65 },
  lids: {
    open: { show: 'Symbol41_1', x: -3.3, y: -5.2, scaleX: 1.05, scaleY: 1.56 },
    half: { show: 'Symbol42_1', x: -3.5, y: -5.2, scaleX: 1.07, scaleY: 1.74 },
    shut: { show: 'Symbol45_1', x: -3.6, y: 0.3, scaleX: 1.05, scaleY: 1.46 },
    merry: { show: 'zazorEyeMerry', x: -3.6, y: -3.1, ...sharp },
  },
  dip: [0.9, 1.6],
};

fairyEyes('Tivlyeye2', zazorEyes);
fairyEyes('zazorLaughingEyes', zazorEyes, { laughs: ['merry', 'merry'], raised: 2 });
fairyEyes('Tivlyeye2copy3', zazorEyes, { gaze: [1.6, 3] });
fairyEyes('Tivlyeye2copy2', zazorEyes, { gaze: [-5.4, 1] });
export const zazorLooksAside = 'Tivlyeyesidecopy2';
fairyEyes(zazorLooksAside, zazorEyes, { gaze: [-3.6, 0.8] });
/** To one side and to the other, after the blink. */
fairyEyes('Tivlyeyewatchelisa', zazorEyes, {
  frames: 73,
  glances: { 16: -1.6, 19: -2.8, 29: -1, 32: 0.6, 42: 1.8, 46: 3, 57: 1.6, 60: -0.2 },
});

fairyEyes('Tivlyeyesadcopy', zazorEyes, { worried: true });
fairyEyes('Tivlyeyesobcopy', zazorEyes, { worried: true, tears: 'teardrop' });

export const zazorWaits = waiting(zazor, zazors, { eyes: 'zazorLaughingEyes', mouth: mouths.zazor.laughing });

export const bounds = [-72.1, -141.2, 159.5, 275.5] as const;

clip('Elisanormalcopy2', zazorWaits({ bounds, mouth: mouths.zazor.smiling }));
export const zazorBeams = 'Elisanormal';
clip(zazorBeams, zazorWaits({ bounds, mouth: mouths.zazor.beaming }));
clip('Elisanormalwatch', zazorWaits({ bounds, eyes: 'Tivlyeyewatchelisa', mouth: mouths.zazor.smiling }));

export const zazorListens = (eyes: string, but?: Pose) =>
  zazorWaits({ bounds, does: 'listens', but, eyes, mouth: mouths.zazor.smiling });
/** Tivvy stands so close then that their heads would touch. */
const uprightly = { head: { turn: -6 } };
clip('Elisanormallookh', zazorListens('Tivlyeye2copy2', uprightly));
export const zazorListensAside = 'Elisanormalcopy7';
clip(zazorListensAside, zazorListens(zazorLooksAside));

export const [zazorWorries, zazorSobs] = ['Elisasad', 'Elisasob'];
clip(zazorWorries, zazorWaits({ does: 'worries', eyes: 'Tivlyeyesadcopy', mouth: mouths.zazor.worried, ticks: 22 }));
clip(zazorSobs, zazorWaits({ does: 'sobs', eyes: 'Tivlyeyesobcopy', mouth: mouths.zazor.worried, ticks: 17 }));

clip('ZazorHappy', zazorWaits({ does: 'laughs', ticks: 16 }));

/** In front of her chest: apart, her forearms point towards us, or her hands would lie on her face. */
const claps = (upper: number, lower: number, long: number): Pose => ({
  ...arms([-upper, lower, 180], [upper, -lower, -180]),
  leftForearm: { turn: lower, scaleY: long },
  rightForearm: { turn: -lower, scaleY: long },
});
const [apart, joined] = [claps(58, 154, 0.6), claps(20, 108, 1)];
const clapping: Looks = {
  eyes: { show: 'Tivlyeye2copy2' },
  mouth: still(mouths.zazor.beaming),
  leftHand: still(fairyHand.laidOn),
  rightHand: still(fairyHand.open),
};
clip('Elisaclapcopy', () => ({
  layers: pose(zazor, clapping, {
    0: apart,
    7: { ...joined, head: { turn: 5.7, y: -2 }, body: { y: -2 } },
    14: apart,
  }),
}));

/** While Tivvy dances, she rocks from side to side with the beat, and claps with each, low enough to be seen beaming. */
const between = claps(48, 122, 0.72);
const leansTo = (side: 1 | -1): Pose => ({
  body: { turn: 6 * side, ease: 0.2 },
  head: { turn: -10 * side, ease: 0.4 },
  ...claps(14, 98, 1),
});
clip('Zazor sways', () => ({
  layers: pose(
    zazor,
    clapping,
    { 0: leansTo(-1), 4: between, 9: leansTo(1), 13: between, 18: leansTo(-1) },
    // What hangs behind her head follows late.
    {
      0: { backHair: { turn: 4 } },
      3: { backHair: { turn: 7 } },
      12: { backHair: { turn: -7 } },
      18: { backHair: { turn: 4 } },
    },
  ),
}));

/** Before she speaks and after it, her arms are where they are when she waits. */
const resting = Object.entries(heldAs(zazor, zazors.rests)).filter(([part]) => /arm/i.test(part));
const ready = armsAt(zazor, Object.fromEntries(resting));

export const zazorTells = teller({
  book: bookOf.zazor,
  build: ready,
  speaks: zazors.speaks,
  gaze: 'Tivlyeye2copy2',
  mouth: still(mouths.zazor.beaming),
  at: [-56, -112],
  letters: 18,
  bounds,
});
