// The rabbit that comes when Dazoz plays: it hops in, jumps on the spot for joy, and hops off again.

import type { Layer } from '../../../kit/plan.ts';
import { shadows } from '../../art/shadows.ts';
import { type Build, free, inStep, type Moves, still } from '../../characters/figure.ts';
import { hung, pose, reached } from '../../characters/rig.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

// Its pieces

const picture = (show: string, scale = 0.3): Layer => ({ show, scale, centred: true });
/**
 * Indexes into the pages of the lip clip below: 1 shows _666 and 2 shows _667. Pages 0 and 3 are
 * empty, so a wrong index leaves the rabbit without a mouth.
 */
const [smiles, pants] = [1, 2];
clip('Mc_Rabbit_lip', { frames: 9, pages: [null, picture('_666'), picture('_667'), null] });
const [sits, stretched] = [0, 1];
clip('Mc_Rabbit_frontleg', { frames: 4, pages: [picture('_665'), picture('_668'), null] });
/**
 * The kicking leg is page 2, since page 1 is empty: the value for a stretched paw would make a
 * hind leg vanish.
 */
const kicks = 2;
clip('Mc_Rabbit_back_leg', { pages: [picture('_664'), null, picture('_669', 0.446)] });

/**
 * The offset moves both brows together. Shut eyes pass 0.9, which lowers them from -24 and -25 to
 * -23.1 and -24.1, so that the brows sink a little with the lids.
 */
const brows = (y: number): Layer[] => [
  { show: 'Symbol196', x: -23, y: y - 24 },
  { show: 'Symbol196', x: 13, y: y - 25, turn: 12 },
];
/** Where it looks, told from the middle of its face. */
const eyes = (x: number): Layer[] => [
  ...brows(0),
  { show: 'Symbol199', x: x - 24, y: -5, scale: 0.882 },
  { show: 'Symbol199', x: x + 10, y: -5 },
  { show: 'Symbol198', x: x - 23, y: -6 },
  { show: 'Symbol198', x: x + 11, y: -6, skewY: 180 },
];
/**
 * Looking aside moves both eyes 4 to the left, the first from -24 to -28, while the brows stay, as
 * they take no x.
 */
const [ahead, aside] = [eyes(0), eyes(-4)];
const shut: Layer[] = [
  ...brows(0.9),
  { show: 'Symbol197', x: -23, y: -4 },
  { show: 'Symbol197', x: 11, y: -4, skewY: 180 },
];
clip('Mc_Rabbit_eyes', { frames: 40, pages: { 0: ahead, 4: shut, 7: ahead } });
// The look changes only behind shut lids: they close at 9 and open aside at 13, close at 35 and
// open ahead at 39. Without those pages the eyes would jump.
clip('Mc_Rabbit_eyeslooking', { pages: { 0: ahead, 9: shut, 13: aside, 35: shut, 39: ahead } });

// How it jumps

const [paw, hindLeg] = ['Mc_Rabbit_frontleg', 'Mc_Rabbit_back_leg'];
/** It sits and looks at us over its shoulder. */
const rabbit: Build = {
  hindLeg: hung([50, 24], { ...still(sits), show: hindLeg, x: 42, y: 46, rides: 'body' }),
  leg: hung([-36, 42], { ...still(sits), show: paw, x: -42, y: 62, rides: 'body' }),
  ear: hung([-32, -48], { show: 'Mc_Rabbit_ear', x: -26, y: -56, turn: -8, rides: 'head' }),
  mouth: { ...still(smiles), show: 'Mc_Rabbit_lip', x: -52, y: 1, rides: 'head' },
  eyes: { ...inStep(), show: 'Mc_Rabbit_eyeslooking', x: -46, y: -26, rides: 'head' },
  head: hung([-30, 4], { show: 'Mc_Rabbit_facecopy', x: -46, y: -26, rides: 'body' }),
  farEar: hung([-58, -48], { show: 'Mc_Rabbit_ear', x: -62, y: -56, skewX: 14, skewY: 194, rides: 'head' }),
  body: { ...still(), show: 'Mc_Rabbit_bodycopy', x: 6, y: 22 },
  farLeg: hung([-22, 40], { ...still(sits), show: paw, x: -26, y: 60, rides: 'body' }),
  tail: hung([58, 14], { ...inStep(), show: 'Mc_Rabbit_teal', x: 66, y: 4, turn: 18, rides: 'body' }),
  arm: { show: 'Mc_rabbit_arm', x: -44, y: 52, rides: 'body' },
  farHindLeg: hung([32, 24], { ...still(sits), show: hindLeg, x: 24, y: 44, rides: 'body' }),
  shadow: { show: shadows.wide, x: 2, y: 76, scaleX: 1.073, scaleY: 1.318 },
};
/** It looks on the ground and blinks in the air. */
const blinks = { show: 'Mc_Rabbit_eyes', ...free };
/**
 * The same clip and timing as the eyes in the build, so changing back to it after a blink gives
 * the resting face again.
 */
const looks = { show: 'Mc_Rabbit_eyeslooking', ...inStep() };

/**
 * Both jumps use this for take-off and landing, so a change here shows in all of them. The ears
 * take opposite turns, 20 and -20, because the far one is set up as a mirror image.
 */
const crouches: Moves[number] = {
  body: { y: 6, scaleY: 0.88 },
  head: { x: -4, y: 17, turn: -4, scaleY: 0.92 },
  ear: { turn: 20 },
  farEar: { turn: -20 },
  leg: { y: 4, scaleY: 0.88 },
  farLeg: { y: 4, scaleY: 0.88 },
  arm: { y: 2, scaleY: 0.88 },
  hindLeg: { y: 3, scaleY: 0.89 },
  farHindLeg: { y: 3, scaleY: 0.89 },
  tail: { turn: -10 },
  shadow: { scaleX: 0.96, scaleY: 1.18, opacity: 0.801 },
};
// Frame 24 is the same rest as frame 0, so it can repeat without a jerk. Mouth and eyes change on
// the very frames of the poses, 5, 12, 19 and 24; move them together. The body only goes up and
// down here.
clip('Mc_rabbit_cyclejumpnew', () => ({
  layers: pose(
    rabbit,
    {
      mouth: { shows: { 5: still(pants), 12: still(smiles), 19: still(pants), 24: still(smiles) } },
      eyes: { shows: { 5: blinks, 12: looks, 19: blinks, 24: looks } },
    },
    {
      0: {},
      5: crouches,
      12: reached(1, {
        body: { y: -126, scaleY: 1.09 },
        head: { turn: 5 },
        ear: { turn: -10 },
        farEar: { turn: 10 },
        leg: { scaleY: 1.1, turn: 84 },
        farLeg: { scaleY: 1.1, turn: 62 },
        arm: { scaleY: 1.1, turn: 60 },
        hindLeg: { scaleY: 1.3, turn: -40 },
        farHindLeg: { scaleY: 1.3, turn: -22 },
        tail: { turn: 24 },
        shadow: { scaleX: 0.86, scaleY: 1.05 },
      }),
      19: reached(-0.99, crouches),
      24: {},
    },
  ),
}));

/** Flat in the air: its paws reach forwards, its hind legs trail. */
const stretches = (height: number, lean: number) => ({
  leg: { x: -18, y: height - 20, turn: lean },
  farLeg: { x: -12, y: height - 14, turn: lean - 8 },
  hindLeg: { x: 18, y: height + 8, turn: lean - 46 },
  farHindLeg: { x: 20, y: height + 8, turn: lean - 54 },
});
// At frame 5 the body given here replaces the whole body of the crouch, its scaleY too. Legs get
// the height of the body through stretches: at -80 with lean 14 the near paw is at -100 and the
// near hind leg turns by -32. The shadow is smallest at 13, where the body is highest. The arm is
// hidden from 9 until 22, while the paws reach out. The way below counts on take-off at 5 and
// landing at 22.
clip('Mc_rabbit_cyclejumpD', () => ({
  layers: pose(
    rabbit,
    {
      mouth: { shows: { 5: still(pants), 27: still(smiles) } },
      eyes: { shows: { 5: blinks, 27: looks } },
      leg: { shows: { 9: still(stretched), 16: still(sits) } },
      farLeg: { shows: { 9: still(stretched), 16: still(sits) } },
      hindLeg: { shows: { 9: still(kicks), 13: still(sits) } },
      farHindLeg: { shows: { 9: still(kicks), 13: still(sits) } },
      arm: { shows: { 9: null, 22: {} } },
    },
    {
      0: {},
      5: { ...crouches, body: { x: 4, y: 4, scaleX: 0.94, turn: -6 } },
      9: {
        body: { y: -80, scaleX: 1.1, turn: 14 },
        head: { turn: -10 },
        ear: { turn: 34 },
        farEar: { turn: 30 },
        ...stretches(-80, 14),
        tail: { turn: 30 },
        shadow: { scaleX: 0.85, scaleY: 1, opacity: 0.6 },
      },
      13: {
        body: { y: -100, scaleX: 1.08 },
        head: { turn: 0 },
        ear: { turn: 24 },
        farEar: { turn: 20 },
        ...stretches(-100, 4),
        tail: { turn: 14 },
        shadow: { scaleX: 0.7, scaleY: 0.87, opacity: 0.391 },
      },
      18: {
        body: { y: -62, turn: -14 },
        head: { turn: -15 },
        ear: { turn: 8 },
        farEar: { turn: 4 },
        leg: { turn: 20 },
        farLeg: { turn: 26 },
        hindLeg: { turn: -34 },
        farHindLeg: { turn: -38 },
        shadow: { scaleX: 0.86, scaleY: 1.05, opacity: 0.6 },
      },
      22: crouches,
      27: {},
    },
  ),
}));

// Its way. It only travels while it is in the air.

const spot = { x: 10.8, y: 6.4 };
// Each start has to agree with the jump: from 33 to 50 are 17 frames, which lead from 5 to 22.
// Keys without x hold the place, so the ground does not slide under a sitting rabbit. At 57 the
// jump on the spot takes over at the same place, and the clip stops there until it is played on
// from going_out. At 58 a narrow scaleX of 0.45 widens to 0.831 within two frames, which makes the
// turn. The game hears that it is done at 131, one frame after the rabbit's last.
clip('Mc_Rabbitjumpsand', {
  labels: { going_out: 58 },
  layers: [
    {
      show: 'Mc_rabbit_cyclejumpD',
      mode: 'synched',
      skewY: 180,
      x: -723.4,
      y: -43.7,
      scale: 0.831,
      to: 130,
      keys: {
        5: { start: 5 },
        22: { x: -379.7, y: -57.6, start: 22 },
        28: { start: 0 },
        33: { start: 5 },
        50: { ...spot, start: 22 },
        56: { start: 0 },
        57: { on: false },
        // It turns and leaves as it came, since Dazoz stands on the other way: slowly, for the music goes on.
        58: { on: true, start: 5, skewY: 0, scaleX: 0.45 },
        60: { start: 7, scaleX: 0.831 },
        75: { x: -180, y: -20, start: 22 },
        81: { start: 0 },
        86: { start: 5 },
        103: { x: -390, y: -50, start: 22 },
        107: { start: 0 },
        112: { start: 5 },
        129: { x: -740, start: 22 },
      },
    },
    { show: 'Mc_rabbit_cyclejumpnew', ...spot, scale: 0.831, skewY: 180, from: 57, to: 57 },
  ],
  scripts: { 57: stopHere, 131: ends((game) => game.playPiccoloDone()) },
});

// This mirrors the whole way, so what runs to the right inside comes in from the right here. The
// rabbit is mirrored twice on its way in, and so faces as it is drawn. Its size is 0.831 times
// 1.249, about 1.04.
clip('Mc_Rabbit3sand', {
  layers: [{ name: 'r1', show: 'Mc_Rabbitjumpsand', x: -933.2, y: -5.7, scale: 1.249, skewY: 180 }],
});
