// Who and what comes by in the sky: a parrot, who flies in and later away, and a wave of music.

import type { Key, Layer } from '../../../kit/plan.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { thing } from '../places.ts';

/** Both times it looks to the left. */
const parrot: Layer = { show: 'mc_parrot2', scale: 0.587, skewX: -3, skewY: 177 };

thing('bird1', {
  layers: [{ ...parrot, x: 400.5, y: -170.2, keys: { 79: { x: 34, y: -16, scale: 0.78, ease: 0.5 } } }],
  scripts: {
    79: ends((game) => {
      game.stopSound(game.birdComingSND);
      game.birdFlyingSND = game.playSound('BirdFlying_Frondisel', true);
    }),
  },
});

/** It flies ahead, turns round to see whether she comes, hops up and down in the air, and is off to the crown. */
const waits = { x: -222, scale: 0.83 };
clip('bird1copy', {
  layers: [
    {
      ...parrot,
      scale: 0.787,
      x: 17.7,
      y: -7.2,
      keys: {
        22: { ...waits, y: -16, ease: 0.7 },
        24: { ...waits, y: -16, skewY: -3, jump: true },
        30: { ...waits, y: -40, ease: 0.7 },
        36: { ...waits, y: -16, ease: -0.7 },
        42: { ...waits, y: -40, ease: 0.7 },
        48: { ...waits, y: -16, ease: -0.7 },
        53: { ...waits, y: -20, skewY: 177, jump: true },
        79: { x: -501.1, y: -76.8, scale: 0.92, ease: -0.7 },
      },
    },
  ],
  scripts: {
    0: stopHere,
    79: (me, game) => {
      me.stop();
      game.stopSound(game.birdFlyingSND);
      me.visible = false;
    },
  },
});

// The music. The scene shows it mirrored; each note is mirrored here, so that it can be read there.

type Spot = readonly [x: number, y: number];

/** A note travels along; where it ends before the round does, it has faded out. */
const travels = (note: Layer, from: number, to: number, [x, y]: Spot, [endX, endY]: Spot, end: Key = {}): Layer => ({
  ...note,
  x,
  y,
  from,
  to,
  keys: { [to]: { x: endX, y: endY, ...end } },
});

const pair: Layer = { show: 'Mc_musiccopy', scaleX: 1.69, scaleY: 0.84, skewX: 20.7, skewY: -144.7 };
const quaver: Layer = { show: 'xdgzdfgzdfgzdf', scaleX: -1.35, scaleY: 1.35, turn: 53.3 };

/** Up and down in its place. */
const bobs = (x: number, scale: number, turn: number, heights: readonly [number, number, number, number]): Layer => ({
  show: 'Symbol',
  x,
  y: heights[3],
  scaleX: -scale,
  scaleY: scale,
  turn,
  keys: Object.fromEntries([8, 15, 22, 29].map((frame, i) => [frame, { y: heights[i]! }])),
});

clip('rrrcopy', {
  layers: [
    travels(pair, 0, 29, [-888.1, -92.1], [-180.5, -41.9]),
    travels(pair, 0, 22, [-696.3, -52.7], [-180.5, -62.6]),
    travels({ ...quaver, turn: 47.7 }, 0, 29, [-1013.3, 24.9], [-239.9, 24.1], { turn: 83.9 }),
    travels({ ...quaver, turn: 47.7 }, 0, 29, [-951, -37.6], [-166.2, -2.7], { turn: 83.9 }),
    travels(quaver, 0, 22, [-820, -1.5], [-254.9, 37.9]),
    travels(quaver, 0, 22, [-752.8, -28.8], [-157.4, -33.7]),
    travels(quaver, 11, 29, [-911.6, 38.3], [-454.9, -8.5], { opacity: 0 }),
    travels(quaver, 15, 29, [-861.3, -3.1], [-587.8, -3.1], { opacity: 0 }),
    travels(quaver, 15, 29, [-951, -37.6], [-587.8, -30], { opacity: 0 }),
    bobs(-314.5, 1, 0, [-48.2, -14.4, -4, -35.1]),
    bobs(-899.7, 0.9, -13, [-13.8, -3.2, -42.9, -48.1]),
    ...[-67.3, -28.9, 11.1, 22.5].map((y): Layer => ({ show: 'ZXGZFG', mode: 'synched', x: -58.9, y })),
  ],
});

clip('Horrer_gbfxgcopy', {
  layers: [{ show: 'rrrcopy', x: 967.3, y: 31.1, mask: 'M-90-104H694V99H-90z' }],
  bounds: [-0.1, -103.8, 694.2, 202.3],
});

/** It comes in from the corner of the stage as large as it will be: squashed notes are no notes. Again and again; Tivvy looks
 * about her as soon as it has reached her. */
clip('musicwavecopy', {
  frames: 69,
  layers: [
    {
      show: 'Horrer_gbfxgcopy',
      x: -440,
      scaleX: 0.61,
      scaleY: 0.63,
      from: 1,
      to: 67,
      keys: { 37: { x: 0 }, 67: { scaleX: 1.01, scaleY: 0.72, opacity: 0, ease: -0.5 } },
    },
  ],
  scripts: {
    0: stopHere,
    14: (_, game) => {
      const { currentBaby } = game;
      if (['listening_music', 'look_here_there'].includes(currentBaby?.label ?? '')) return;
      game.loopCntH = 0;
      currentBaby?.stopAt('look_here_there');
    },
    67: (me) => me.playFrom(1),
  },
});
