// The cat that comes when Dazoz plays: it leaps in, jumps for joy three times, and is off in three leaps. The scene shows it
// mirrored, so here it comes from the right.

import { oval } from '../../../kit/path.ts';
import type { Layer } from '../../../kit/plan.ts';
import { type Build, inStep, type Moves, still } from '../../characters/figure.ts';
import { pose, reached } from '../../characters/rig.ts';
import { after, ends, sounds } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { thing } from '../places.ts';

// Its head

const [smiles, meows] = [0, 6];
// Only frames 0 and 6 hold a mouth, and the nulls at 1 and 7 end them. So smiles and meows are
// frame numbers to hold still on: a mouth left playing would vanish in between.
clip('catlip', {
  frames: 9,
  pages: {
    [smiles]: { show: '_696', scale: 0.2, centred: true },
    1: null,
    [meows]: { show: '_695', scale: 0.3, centred: true },
    7: null,
  },
});

/** Brows, pupils and lids, which leave so much of the pupils open; all of it sinks with them. */
const eyes = (lids: string, sinks: number, high: number): Layer[] => {
  // Both ovals form one mask, shared by the two pupils. As the lids sink, it gets lower and
  // flatter: for half shut eyes the left oval moves from y 9 to 13 and its height drops from 17 to
  // 9. At height 0 nothing of the pupils is left.
  const mask = oval(-23, 9 + 4 * sinks, 13, high) + oval(21.5, 3 + 4 * sinks, 13.5, high);
  return [
    { show: 'Symbol165', x: -25.1, y: sinks - 8 },
    { show: 'Symbol165', x: 11.7, y: sinks - 15.1, scale: 1.071 },
    { show: 'Symbol156', x: -24.2, y: 11.5 + 0.6 * sinks, mask },
    { show: 'Symbol156', x: 19, y: 4.7 + 0.6 * sinks, scale: 1.105, mask },
    { show: lids, x: -22.7, y: 9.4 },
    { show: lids, x: 20.6, y: 2.8, scale: 1.06, skewY: 180 },
  ];
};
/**
 * A blink closes more slowly than it opens: half from frame 4, shut from 7, half again from 11 and
 * open from 13, which leaves 30 of the 43 frames with open eyes.
 */
const [open, half, shut] = [eyes('Symbol162', 0, 17), eyes('Symbol163', 1, 9), eyes('Symbol164', 2.8, 0)];
clip('cateye', { frames: 43, pages: { 0: open, 4: half, 7: shut, 11: half, 13: open } });

/**
 * Layers are listed from front to back, so the face must come last or it would cover mouth and
 * eyes. The skews of the mouth lie 180 apart, which mirrors it as well as tilting it.
 */
const head = (mouth: number): Layer[] => [
  { show: 'catlip', ...still(mouth), x: 0.7, y: 38, skewX: -7.1, skewY: 172.9 },
  { show: 'cateye', x: -0.6, y: 11.5 },
  { show: 'catface' },
];
// The mouth is fixed in each head, so a pose changes it by showing another clip. This one is the
// default in the build below.
clip('cat head', { layers: head(smiles) });
clip('cat head meowing', { layers: head(meows) });

// Its body

const cat: Build = {
  head: { show: 'cat head', x: -21.5, y: -17.5, turn: 7.2 },
  leg: { show: 'catlegstand', x: -1.4, y: 59 },
  hindLeg: { show: 'catbackleg', x: 30, y: 46.6 },
  body: { show: 'catbodystand', x: 0.9, y: 37.4 },
  tail: { show: 'cattealstan', x: 17.5, y: 26.1 },
  farHindLeg: { show: 'catbackleg', x: 12.8, y: 45.3 },
  farLeg: { show: 'catlegstand', x: -17.1, y: 56.5 },
  shadow: { show: 'shadowcat', x: 15, y: 62.3 },
};
/**
 * Places count from those in the build, so an empty pose is the cat standing: here the front leg
 * goes from y 59 to 60.8. The shadow is left out, as it stays on the ground and has its own keys
 * in each jump.
 */
const crouches: Moves[number] = {
  head: { x: -4, y: 20.8, scaleY: 0.91, turn: -13.9 },
  leg: { y: 1.8, scaleY: 0.91 },
  hindLeg: { y: 1.8, scaleY: 0.91 },
  body: { y: 3, scaleY: 0.91 },
  tail: { y: 4, scaleY: 0.83 },
  farHindLeg: { y: 1.8, scaleY: 0.91 },
  farLeg: { y: 1.8, scaleY: 0.91 },
};

// It crouches at 4 and again on landing at 16, with the top of the jump at 11, where the shadow is
// smallest and palest. The meow starts with the first crouch, and the rest from 22 to 28 separates
// the jumps.
clip('standjumping', () => ({
  layers: pose(
    cat,
    { head: { show: 'cat head meowing' } },
    {
      0: {},
      4: crouches,
      11: reached(1, {
        head: { x: 8.3, y: -112.3, scaleY: 1.17, turn: 2.2 },
        // Its paws reach for the notes.
        leg: { x: -34, y: -118, scaleY: 1.25, turn: 84 },
        hindLeg: { x: -1, y: -80, scaleY: 1.5, turn: -24 },
        body: { x: 4.2, y: -101.6, scaleY: 1.25 },
        tail: { x: 3.4, y: -105.8, scaleY: 1.22, turn: -13.4 },
        farHindLeg: { x: 4, y: -82, scaleY: 1.5, turn: -8 },
        farLeg: { x: -24, y: -128, scaleY: 1.25, turn: 112 },
      }),
      16: crouches,
      22: {},
    },
    { 0: {}, 11: { shadow: { scale: 0.72, opacity: 0.738 } }, 22: {} },
  ),
  scripts: {
    4: sounds('CatMeow_Frondisel'),
    28: after(3, (game) => game.jumpDone()),
  },
}));

// One leap on the spot: crouch at 3, highest at 11, down on its front paws at 19, standing at 24.
// The clips below add the way and pick these frames by number in their start values, so shifting a
// key here means changing them too.
clip('standjump1', () => ({
  layers: pose(
    cat,
    { tail: { show: 'cattealstancopy' } },
    {
      0: {},
      3: crouches,
      7: {
        head: { x: 31.9, y: -54.8, scaleY: 0.96, turn: 31.5 },
        leg: { x: -24.7, y: -79.1, turn: 110.2 },
        hindLeg: { y: -40.3, turn: -5.2 },
        body: { y: -53.1, scaleY: 0.96, turn: 31.5 },
        tail: { x: -5.5, y: -46.1, turn: 30 },
        farHindLeg: { x: 2.4, y: -40.7 },
        farLeg: { x: -15.9, y: -88.2, turn: 112.2 },
      },
      11: {
        head: { x: -7.6, y: -86, scale: 1.05, turn: 18.2 },
        leg: { x: -42.3, y: -101.4, scale: 1.1, turn: 102 },
        hindLeg: { x: -4.9, y: -69.5, scaleX: 1.15, scaleY: 1.05, turn: -13.4 },
        body: { x: -12.1, y: -79.5, scaleX: 1.13, scaleY: 1.07, turn: 23.3 },
        tail: { x: -13.4, y: -82, scaleX: 0.95, scaleY: 1.07, turn: 51.8 },
        farHindLeg: { x: -5.8, y: -67.5, scaleX: 1.15, scaleY: 1.05, turn: -9.4 },
        farLeg: { x: -36.4, y: -110.2, scale: 1.1, turn: 104 },
      },
      15: {
        head: { x: -2.8, y: -41.7, scaleY: 0.96, turn: -4.6 },
        leg: { x: -13.1, y: -51.6, turn: 28.4 },
        hindLeg: { x: 8.6, y: -54.4, turn: -41.4 },
        body: { x: 1.4, y: -45.9, scaleY: 0.96, turn: -4.6 },
        tail: { y: -44.1, turn: 24 },
        farHindLeg: { x: 12.1, y: -45.2, turn: -37.4 },
        farLeg: { x: -12.9, y: -54.7, turn: 50.1 },
      },
      19: {
        head: { x: -8.1, y: 17.6, scaleY: 0.96, turn: -17.6 },
        leg: { y: -1.7, scaleY: 1.13 },
        hindLeg: { x: -1.4, y: -15.3, scaleX: 1.06, scaleY: 0.85 },
        body: { x: -1.3, y: -7.1, scaleX: 1.06, scaleY: 0.96, turn: -8.2 },
        tail: { x: -2.3, y: -8.9, scaleX: 1.06, scaleY: 0.87 },
        farHindLeg: { x: -1.2, y: -11.3, scaleX: 1.06, scaleY: 0.87 },
        farLeg: { y: -1.4, scaleY: 1.11 },
      },
      24: {},
    },
    { 0: {}, 11: { shadow: { scale: 0.74, opacity: 0.602 } }, 19: { shadow: { x: -5, scale: 0.89 } }, 24: {} },
  ),
}));

// Its way. It only travels while it is in the air.

const leaping: Layer = { show: 'standjump1', ...inStep(), y: -0.3 };

// At frame 10 the leap is set to its frame 8, so by 21 it has reached 19, the landing, just as x
// comes to 0. There it stands still, in the place where the jumps on the spot begin.
clip('catjumpin', {
  layers: [
    {
      ...leaping,
      x: 550.4,
      y: -47.2,
      keys: { 10: { x: 175.1, y: -58.9, start: 8 }, 21: { x: 0, y: -0.3, start: 19 }, 27: still() },
    },
  ],
  scripts: { 27: ends((game) => game.currentStep?.find('cat')?.stopAt('jump')) },
});

/** It turns and leaves as it came: Dazoz stands on the other way. */
clip('catjumponsand', {
  layers: [
    {
      ...leaping,
      keys: {
        2: { start: 2, scaleX: 0.55 },
        3: { start: 3, skewY: 180, jump: true },
        5: { start: 5, scaleX: 1 },
        19: { x: 170, y: -15.5, start: 19 },
        24: { start: 0 },
        27: { start: 3 },
        43: { x: 400, start: 18 },
        49: { start: 0 },
        53: { start: 3 },
        69: { x: 760, start: 18 },
      },
    },
  ],
  scripts: {
    69: ends((game) => {
      // The sound is stopped first and apart from the lookup, so it ends even if there is no
      // current step or no cat in it.
      game.stopSound(game.birdAmbienceSND);
      game.currentStep?.find('cat')?.stopAt('blank');
    }),
  },
});

/**
 * The scripts above name these pages as strings, so rename both together. Coming in leads on to
 * jump and going out to blank, but jump only reports jumpDone and does not start jump_out itself.
 */
const states = {
  blank: null,
  jump_in: { show: 'catjumpin' },
  jump: { show: 'standjumping' },
  jump_out: { show: 'catjumponsand' },
};
thing('Mc_catstnd1', { pages: states });
