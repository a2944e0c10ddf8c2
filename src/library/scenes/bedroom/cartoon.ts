// The cartoon on Tivvy's television: monkey, elephant and duck on a meadow, each in a loop of its own.

import { oval } from '../../../kit/path.ts';
import type { Key, Layer } from '../../../kit/plan.ts';
import type { Album } from '../../album.ts';
import { shadows } from '../../art/shadows.ts';
import { type Build, type Part, still } from '../../characters/figure.ts';
import { mirrored, pose, toAndFro } from '../../characters/rig.ts';
import { clip } from '../../symbols.ts';

/** Open eyes that blink once in a round. */
const blinking = (
  open: string,
  half: string,
  shut: string,
  at: readonly [half: number, shut: number, open: number],
): Album => ({
  frames: 46,
  pages: { 0: { show: open }, [at[0]]: { show: half }, [at[1]]: { show: shut }, [at[2]]: { show: open } },
});

// The half-shut eye comes on frame 2, the shut one on 4 and the open one again on 9, and it stays
// until the round of 46 ends. The three numbers have to rise and differ, because each is the key
// of a page.
clip('Mc_Eyebothcopy3', blinking('Symbol5', 'Symbol6', 'Symbol7', [2, 4, 9]));
clip('Mc_duckEyeboth1', blinking('Symbol8', 'Symbol9', 'Symbol12', [14, 16, 21]));

// The monkey sways its head and jumps twice

const [hanging, raised] = [0, 3];
// Pages are chosen by their place in this list: 0 hangs, 3 is raised, and 1 is what the right palm
// shows at rest. The empty page 2 has to stay, or raised would point past the end.
clip('monkeyrpalm', {
  frames: 9,
  pages: [
    { show: '_121', x: -10, y: -2, scale: 0.222 },
    { show: '_120', x: -9, y: -2, scale: 0.222 },
    null,
    { show: '_124', x: -4, y: -31, scale: 0.222 },
  ],
});
clip('monkeyrhand', {
  pages: [
    { show: '_118', x: -6, y: -4, scale: 0.3 },
    { show: '_125', x: -6, y: -12, scale: 0.3 },
  ],
});
/**
 * The brow is ten wide with x in its middle: for -7.5 it runs from -12.5 to -2.5. The curve bends
 * up by half the height of its control point, so by 2.
 */
const brow = (x: number) => ({ path: `M${x - 5} 1.500q5-4 10 0`, line: '#3a1c10', width: 2 });
clip('monkeyeyebrows', { pages: [{ draw: [brow(-7.5), brow(7.5)] }, null] });

const palm: Part = { show: 'monkeyrpalm', ...still(hanging), x: 21, y: -10 };
const sleeve: Part = { show: 'monkeyrhand', ...still(), x: 15, y: -24.5 };
const leg: Part = { show: 'monkeyleg', x: 18, y: 46.5 };
/**
 * The right side is the left one mirrored. Its x is written after the spread, so that it replaces
 * the one that came along. Whatever rides on the face follows when only the face is turned.
 */
const monkey: Build = {
  rightPalm: { ...mirrored(palm), ...still(1), x: -21 },
  leftPalm: palm,
  brows: { show: 'monkeyeyebrows', ...still(), y: -76, rides: 'face' },
  lashes: { show: 'Monkeyeye', ...still(), y: -66, rides: 'face' },
  mouth: { show: 'monkeymouth', y: -48.5, rides: 'face' },
  hair: { show: 'monkeyhair', y: -58, rides: 'face' },
  face: { show: 'monkeyface', y: -59, joint: [0, -38] },
  neck: { show: 'monkeyneck', y: -38.5 },
  body: { show: 'monkeybody', y: -4.5 },
  rightSleeve: { ...mirrored(sleeve), x: -15 },
  leftSleeve: sleeve,
  trousers: { show: 'monkeypant', y: 24 },
  leftLeg: leg,
  rightLeg: { ...mirrored(leg), x: -18 },
};

const sways = (turn: number) => ({ face: { turn } });
/**
 * Both the arms and the whole body take their frames from here, so a jump can be moved in one
 * place. Each needs 11 frames, from 44 to 55 and from 74 to 85, and the second must not begin
 * before the first is over.
 */
const jumps = [44, 74];
/** In the air it throws up its arms. */
const thrownUp = (up: number, down: number): Part => ({
  shows: Object.fromEntries(
    jumps.flatMap((at) => [
      [at + 3, still(up)],
      [at + 8, still(down)],
    ]),
  ),
});
// The head is level again on frame 44, just when the first jump begins. The arms are up from 47 to
// 52 and from 77 to 82. Coming down, the right palm returns to page 1 and not to hanging, because
// that is its page at rest.
clip('monkeySways', () => ({
  frames: 110,
  layers: pose(
    monkey,
    {
      leftPalm: thrownUp(raised, hanging),
      rightPalm: thrownUp(raised, 1),
      leftSleeve: thrownUp(1, 0),
      rightSleeve: thrownUp(1, 0),
    },
    { 5: sways(7.4), 11: {}, 17: sways(-10.5), 22: sways(-1.6), 44: {} },
  ),
}));
/** All of it crouches, flies up, and lands in its knees. */
const ground = 62;
/**
 * For a jump at 44 it is pressed down to 0.79, on 47 it stands 24 higher at y 38, on 52 it is back
 * at 62 and pressed down again, and on 55 it has the 0.9 of its layer.
 */
const jump = (at: number): Record<number, Key> => ({
  [at]: { scaleY: 0.79, jump: true },
  [at + 3]: { scaleY: 0.9, y: ground - 24, jump: true },
  [at + 8]: { scaleY: 0.79, y: ground, jump: true },
  [at + 11]: { scaleY: 0.9, jump: true },
});
// It has to last as long as monkeySways, 110 frames, or the arms would fly up at another moment
// than the body. The shadow has no keys and so stays on the ground.
clip('Mrmonkeyinwelcome', {
  frames: 110,
  layers: [
    { show: 'monkeySways', y: ground, pivotY: 69, scale: 0.9, keys: { ...jump(jumps[0]!), ...jump(jumps[1]!) } },
    { show: shadows.plain, x: -37, y: 54, scaleX: 0.275, scaleY: 0.321 },
  ],
});

// The elephant rocks its head and flaps its arms

const onFace = { scale: 1.51, rides: 'face' };
/**
 * The face and both hands have joints, as they are the parts that the moves below turn. Hair,
 * trunk, eyes and ears ride on the face and need no moves of their own.
 */
const elephant: Build = {
  hair: { show: 'Mc_EleHair', y: -132.9, ...onFace },
  leftHand: { show: 'Mc_EleLhand', ...still(), x: 54.5, y: -11.3, scale: 1.51, joint: [30, -32] },
  trunk: { show: 'Mc_EleTrunk', x: 2.7, y: -63.8, ...onFace },
  eyes: { show: 'Mc_Eyebothcopy3', y: -100.7, ...onFace },
  leftEar: { show: 'Mc_EleEarleft', x: -42.3, y: -95.3, ...onFace },
  face: { show: 'Mc_EleFace', ...still(), x: -1.8, y: -100.2, scale: 1.51, joint: [0, -64] },
  rightEar: { show: 'Mc_EleearRight', x: 29.6, y: -99.8, ...onFace },
  frock: { show: 'Mc_EleUpdress', y: -25.2, scale: 1.51 },
  rightHand: { show: 'Mc_EleRhand', x: -44.8, y: -19.4, scaleX: 1.815, scaleY: 1.51, joint: [-28, -34] },
  skirt: { show: 'Mc_EleDowndress', x: -1.1, y: 40.3, scale: 1.51 },
  leftLeg: { show: 'Mc_EleLleg', x: 20.2, y: 73.7, scale: 1.51 },
  rightLeg: { show: 'mc_EleRleg', x: -22.3, y: 73.7, scale: 1.51 },
  shadow: { show: 'Bitmap35', x: -66, y: 72, scale: 0.5 },
};
const rocks = (turn: number) => ({ face: { turn } });
const low = { leftHand: { turn: 7.2 }, rightHand: { turn: 17.5 } };
const high = { leftHand: { turn: -11 }, rightHand: { turn: -6 } };
/**
 * These widths replace those of the build: the left hand grows from 1.51 to 1.7, while the right
 * one shrinks from 1.815 to 1.36.
 */
const flapped = { leftHand: { turn: -30, scaleX: 1.7 }, rightHand: { turn: 20, scaleX: 1.36 } };
// Head and arms have a table each, since they change on different frames. Telling the same pose
// twice holds it: the head rests at -5.2 until 19, and the arms stay low until 18, so that they go
// up within one frame instead of drifting there from the start. The head ends as it began, and the
// round closes without a jerk.
clip('McElephant03', () => ({
  frames: 60,
  layers: pose(
    elephant,
    {},
    { 0: rocks(-5.2), 19: rocks(-5.2), ...toAndFro(28, 48, 5, rocks(-7.9), rocks(-2.9)), 54: rocks(-5.2) },
    { 0: low, 18: low, 19: high, ...toAndFro(28, 52, 4, high, flapped) },
  ),
}));

// The duck hops and flaps its wings

const [folded, spread] = [0, 2];
// The empty page keeps spread at number 2.
clip('duckhand', {
  pages: [{ show: '_111', x: -6, y: -6, scale: 0.3 }, null, { show: '_113', x: -6, y: -38, scale: 0.3 }],
});
clip('Symbol3', {
  layers: [{ draw: [{ path: oval(0, 0, 2.7, 3), fill: '#ff9cc8', line: '#e86a9c' }] }],
});

/**
 * The eyes and the far wing do without this skew. That is how one picture of a wing can point to
 * both sides.
 */
const onDuck = { rides: 'body', scale: 1.2, skewY: 180 };
const duck: Build = {
  hat: { show: 'duckhat', x: -1.2, y: -74.4, ...onDuck },
  beak: { show: 'duckbeak', ...still(), x: 0.6, y: -30.8, ...onDuck },
  eyes: { show: 'Mc_duckEyeboth1', x: 0.4, y: -44.6, scale: 1.2, rides: 'body' },
  wing: { show: 'duckhand', ...still(folded), x: -27, y: 3, ...onDuck },
  body: { show: 'duckbody', scale: 1.2, skewY: 180 },
  farWing: { show: 'duckhand', ...still(folded), x: 33, y: -1, scale: 1.2, rides: 'body' },
  tail: { show: 'Symbol3', x: 42, y: 36, ...onDuck },
};
/**
 * The body is equally high in both poses, so in the air only the wings move.
 */
const flaps = (wing: number, farWing: number) => ({
  body: { y: -12, jump: true },
  wing: { turn: wing, jump: true },
  farWing: { turn: farWing, jump: true },
});
const [up, down] = [flaps(24.2, -20.4), flaps(0, 0)];
const flapping = { shows: { 5: still(spread), 26: still(folded) } };
// The hop lasts from 5 to 26. The wings change their picture on these two frames, and the shadow,
// which is no part of the duck, has to name them once more in its own keys.
clip('Symbol28n', () => ({
  frames: 50,
  layers: [
    ...pose(
      duck,
      { wing: flapping, farWing: flapping },
      { 0: {}, 5: down, 8: up, 12: down, 15: up, 18: down, 21: up, 26: { body: { jump: true } } },
    ),
    {
      show: shadows.plain,
      x: -54,
      y: 66,
      scale: 0.4,
      keys: { 5: { jump: true, x: -37, scale: 0.332 }, 26: { jump: true, x: -54, scale: 0.4 } },
    },
  ],
}));

// The channel

/** A strawberry, so that it may be mirrored. */
const badge: Layer = {
  x: -57.6,
  y: -28.7,
  draw: [
    { path: 'M0 6.500C-4 4-6.500 0-5.500-2.800C-4-5 4-5 5.500-2.800C6.500 0 4 4 0 6.500z', fill: '#f0405a' },
    {
      path: 'M-4.500-4.600L0-6.800L4.500-4.600C3-2 1.500-2.400 0-2.200C-1.500-2.400-3-2-4.500-4.600z',
      fill: '#3fae4c',
    },
    { path: 'M-2.600.200h1v1h-1zM1.600-.400h1v1h-1zM-.400 2.400h1v1h-1z', fill: '#3a1c10' },
  ],
};

// Its 25 frames do not limit the animals, whose rounds last 110, 60 and 50. No layer here has
// keys; all that moves is inside their clips.
clip('tvcartoon', {
  frames: 25,
  layers: [
    badge,
    { show: 'Mrmonkeyinwelcome', x: -55, y: 17, scale: 0.32 },
    { show: 'McElephant03', x: 21, y: 13, scale: 0.32 },
    { show: 'Symbol28n', x: -18, y: 24, scale: 0.31 },
    { show: 'Bitmap6', x: -99, y: -64, scale: 1.05 },
  ],
});
