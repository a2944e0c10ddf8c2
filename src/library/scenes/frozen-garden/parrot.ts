// The parrot that comes when Dazoz plays: it swoops in with a looping, flutters in front of the trees, and dives away.

import { oval } from '../../../kit/path.ts';
import type { Key, Layer } from '../../../kit/plan.ts';
import { type Build, still } from '../../characters/figure.ts';
import { hung, pose } from '../../characters/rig.ts';
import { ends } from '../../scripts.ts';
import { clip, clips } from '../../symbols.ts';
import { thing } from '../places.ts';

// Its pieces

clip('Wingsofparrot_fly', {
  frames: 4,
  pages: { 0: { show: '_682', x: -148.5, y: -148.5 }, 2: { show: '_683', x: -155, y: -170 } },
});
/**
 * The one frame of the mouth clip that has a picture; the parrot below is held on it. It has to
 * stay below 7, because the empty page on 7 is written after it and would replace it.
 */
const beak = 6;
clip('birdmouth', { frames: 9, pages: { 0: null, [beak]: { show: 'ppp5', scale: 0.37, centred: true }, 7: null } });

/**
 * The lid is drawn wider than the eye, and this cuts it, and the light, to shape.
 */
const mask = oval(0, 0, 9, 9.4);
/** An eye that blinks: a dark button, and the light in it. All of them have doubles. */
function eye(names: string[], buttons: string[], [button, lid]: [string, string], brow: string, light: string) {
  // Both names get the same drawing, so `looks` can make do with the first.
  clips(buttons, {
    layers: [
      { show: lid, scale: 0.064, centred: true },
      { show: button, scale: 0.199, centred: true },
    ],
  });
  // The lid hangs from -12 down to `y`, and its lower edge sags by 2.25 in the middle, half of the
  // 4.5 by which the curve is pulled.
  const lowered = (y: number) => `M-11-12H11V${y}Q0 ${y + 4.5}-11 ${y}z`;
  // Front to back, so the lid slides over the light and the button, and the brow stays before them
  // all.
  const looks = (browY: number, lidY: number): Layer[] => [
    { show: brow, x: -4.3, y: browY },
    { draw: [{ path: lowered(lidY), fill: '#f9a79c', line: '#8c2436', width: 1.2 }], mask },
    { show: light, mask },
    { show: buttons[0] },
  ];
  // At -13 the lid ends above the mask, even where it sags, and nothing of it shows. A blink
  // brings it down to 6 and the brow down by 1.7, on frames 4 to 8 of 45.
  const open = looks(-7.5, -13);
  // Half shut they would look cross.
  clips(names, { frames: 45, pages: { 0: open, 4: looks(-5.8, 6), 9: open } });
}
eye(
  ['birdeyecopy2', 'birdeyecopy'],
  ['Symbol17copy', 'Symbol18copy'],
  ['_127pngcopy', '_128pngcopy'],
  'Symbol22copy',
  'eyeballcopy',
);
eye(['birdeyeleftcopy2', 'birdeyeleftcopy'], ['Symbol17_1', 'Symbol18_1'], ['_127', '_128'], 'Symbol22_1', 'eyeball');

// One beat of its wings, and one bob

const leg: Layer = { show: 'bird_legzxzxzx', pivotX: 1.8, pivotY: -9.3 };
/**
 * Both wings share this pivot. Where `skewX` and `skewY` lie 180 apart, as on the far wing, a
 * piece is mirrored, and so the two wings need turns of opposite sign to beat together.
 */
const wing: Layer = { show: 'Wingsofparrot_fly', pivotX: -138.8, pivotY: 61.6 };
const farEye: Layer = { x: -56.4, y: -50.6, scaleX: 0.67, scaleY: 1.013, skewX: -23.3, skewY: 154.1 };
/**
 * Pieces ride in chains: a foot on its leg, the leg on the body, beak and eyes on the face and
 * that on the body too. A key for the body therefore carries the whole bird.
 */
const parrot: Build = {
  wing: { ...wing, x: -18.7, y: -24.7, scaleX: 0.325, scaleY: 0.409, turn: -24, rides: 'body' },
  beak: { ...still(beak), show: 'birdmouth', x: -40.2, y: -39.1, rides: 'face' },
  eye: { show: 'birdeyecopy2', x: -34.3, y: -57.3, rides: 'face' },
  leg: { ...leg, x: -20.1, y: 4.3, skewX: -4, skewY: 176, rides: 'body' },
  farEye: { show: 'birdeyeleftcopy2', ...farEye, rides: 'face' },
  face: hung([-30, -36], { show: 'birdfacecc', x: -39.6, y: -55.6, turn: -6.2, rides: 'body' }),
  body: { show: 'birdbodycopy', x: -19.3, y: -12.8 },
  farWing: { ...wing, x: -41.2, y: -20, scaleX: 0.308, scaleY: 0.372, skewX: 28.2, skewY: 208.2, rides: 'body' },
  foot: { show: 'bird_feet', x: -12.3, y: 23.2, turn: -129.8, pivotX: 6, pivotY: -6.8, rides: 'leg' },
  farLeg: { ...leg, x: -32.6, y: 8.9, scale: 0.81, skewX: -17, skewY: 163, rides: 'body' },
  farFoot: { show: 'bird_feet', x: -24, y: 24.3, scale: 0.81, turn: -124.6, pivotX: 5, pivotY: -7, rides: 'farLeg' },
  tail: { show: 'birdtail', x: -2.8, y: 7.8, pivotX: -22.1, pivotY: -35.4, rides: 'body' },
};
// Body and wings have keys on different frames, hence two sets. Both begin and end with an empty
// key, at rest, so the loop of 19 frames, 0 to 18, closes without a jerk. On frame 6 each eye
// changes to its double.
clip('birdtodog_step01', () => ({
  layers: pose(
    parrot,
    { eye: { shows: { 6: { show: 'birdeyecopy' } } }, farEye: { shows: { 6: { show: 'birdeyeleftcopy' } } } },
    {
      0: {},
      6: {
        body: { y: -15, scaleX: 0.88, scaleY: 1.1 },
        face: { x: 4, y: -20, turn: 20 },
        leg: { turn: 14 },
        farLeg: { turn: 12 },
        tail: { turn: 10 },
      },
      11: { body: { y: -5 }, face: { turn: 9 }, leg: { turn: -6 }, farLeg: { turn: -5 }, tail: { turn: -4 } },
      18: {},
    },
    {
      0: {},
      5: { wing: { turn: 94 }, farWing: { turn: -88 } },
      10: { wing: { turn: 84, scaleY: 0.3 }, farWing: { turn: -78, scaleY: 0.28 } },
      12: { wing: { turn: 14 }, farWing: { turn: -12 } },
      18: {},
    },
  ),
}));

// Its way

/** From each place on its wings go on beating from that frame of the loop. */
const at = (x: number, y: number, scale: number, turn: number, start: number): Key => ({ x, y, scale, turn, start });
/**
 * Synched, it takes its frame from the `start` of the keys. To keep the beat even, `start` goes on
 * by the frames between two keys, less 19 when the loop is full: from 12 on frame 12 to 1 on frame
 * 20, since 12 + 8 - 19 = 1.
 */
const flying: Layer = { show: 'birdtodog_step01', mode: 'synched', pivotX: -22.7, pivotY: -3.6 };

// Two layers, because the first is mirrored and the second is not; they change over between 32 and
// 33, while `start` runs on from 13 to 14. In the second the turn climbs to about 360 and is not
// put back to 0, or the bird would spin all the way back.
clip('birdflytodog_step01', {
  layers: [
    // It comes from the left, and has turned over at the height of its looping.
    {
      ...flying,
      skewY: 180,
      to: 32,
      keys: {
        0: at(-1535, -803.7, 0.731, -78.7, 0),
        6: { ...at(-1235.2, -459.5, 0.8, -64.4, 6), ease: 0.5 },
        12: at(-985.4, -297.4, 0.84, -44.9, 12),
        20: at(-587.9, -287.4, 0.89, -1, 1),
        26: at(-317.6, -422.9, 0.94, -1.3, 7),
        32: at(-31.8, -388.2, 0.98, -66.5, 13),
      },
    },
    {
      ...flying,
      from: 33,
      keys: {
        33: at(-16, -369.5, 1, 168.7, 14),
        39: { ...at(25, -299.6, 1, 179.4, 1), ease: -0.5 },
        46: at(41.4, -132.3, 1, 212.1, 8),
        51: at(-13.6, -24.5, 1, 239.5, 13),
        57: at(-118.4, -63.3, 1, 353.6, 15),
        61: at(-128.9, -108.2, 1, 355.9, 0),
        65: at(-131.5, -153.8, 1, 353.6, 5),
        69: at(-127.5, -99.3, 1, 360, 9),
        73: at(-111, -46.8, 1, 359.4, 0),
      },
    },
  ],
  scripts: { 73: ends((game) => game.currentStep?.find('charli')?.stopAt('fly')) },
});

// Over Dazoz's head: cat and rabbit cross below.
clip('birdflyaway_step01', {
  layers: [
    {
      ...flying,
      keys: {
        0: at(160.8, -206.6, 1, 0, 0),
        6: at(-29, -337.2, 1.02, 2, 6),
        13: at(-236.9, -470, 1.03, 4.3, 13),
        22: at(-541.1, -520, 1.06, 7.3, 3),
        31: at(-900.7, -450, 1.08, 10.3, 12),
        40: at(-1265.8, -350, 1.11, 13.3, 2),
        49: at(-1762.9, -246.9, 1.13, 16.5, 6),
      },
    },
  ],
  scripts: { 49: (_me, game) => game.currentStep?.find('charli')?.stopAt('blank') },
});

thing('Mc_charli', {
  pages: {
    blank: null,
    fly_in: { show: 'birdflytodog_step01', x: 56.6, y: 50 },
    fly: { ...flying, mode: 'own', x: -54.5, y: 3.1, turn: -0.6 },
    fly_out: { show: 'birdflyaway_step01', x: -215.9, y: 209.9 },
  },
});
