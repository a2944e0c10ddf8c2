// A bee is caught in a spider's web and calls for help. The spider runs from a shovel, and a cloth wipes the web away.

import { bookOf } from '../../../../audio/lines.ts';
import { oval } from '../../../kit/path.ts';
import type { Key, Layer } from '../../../kit/plan.ts';
import { still } from '../../characters/figure.ts';
import { stopHere } from '../../scripts.ts';
import { clip, loops } from '../../symbols.ts';
import { written } from '../../text/letters.ts';
import { speaking } from '../../text/speaking.ts';
import { place, thing } from '../places.ts';

// The web, from front to back: a few strands, the bee, and all the rest of it.

/** Where the scene has the web, in its tree. */
export const web = { x: 146.3, y: 104.8, scale: 0.762 } as const;
/** Where the bee hangs in it, and how large she is. She flies off from here. */
export const caught = { x: -23, y: 20, scale: 2.5 } as const;

clip('gfgfgnmnmftf', {
  layers: [place(0, 0, 53.9, 49.3), { show: '_469', x: -34, y: -31, scale: 0.25, opacity: 0.6 }],
});

clip('rttrt4444tt', {
  labels: { end: 19 },
  layers: [{ show: 'spdeermm', keys: { 19: { opacity: 0 } } }],
  scripts: { 0: stopHere, end: stopHere },
});

/** She struggles as she beats her wings. */
const bee = { x: -9.9, y: -12.2, scale: 0.2 };
clip('dsdsdscopy', {
  frames: 4,
  pages: { 0: { show: '_266', ...bee }, 2: { show: '_468', ...bee, x: -10.5 } },
  layers: [place(0, 0, 30, 38)],
  whole: true,
});

/** She naps, and notices only when she wakes that she is caught. From then on she does not smile, and once she has called,
 * whoever sees her worries with her, until the spider has gone. */
const edge = { line: '#8a4510', width: 0.6 };
const lids: Layer = {
  draw: [
    { path: oval(-6.4, 2, 1.5, 1.8) + oval(-3.2, 2, 1.5, 1.8), fill: '#ffd23e' },
    { path: 'M-7.6 2Q-6.4 3.5-5.2 2M-4.4 2Q-3.2 3.5-2 2', ...edge },
  ],
};
const brows: Layer = { draw: [{ path: 'M-7.7 1Q-6.8-.1-5.6-.3M-4.2-.3Q-3-.1-2.1 1', ...edge }] };
const mouth: Layer = {
  draw: [
    { path: oval(-4.85, 4.5, 1.85, 1), fill: '#ffc536' },
    { path: 'M-6.1 5.1Q-4.850 3.600-3.600 5.100', ...edge },
  ],
};
clip('beeWorries', {
  pages: {
    naps: lids,
    alone: [brows, mouth],
    heard: [{ ...brows, note: { brow: { of: 'bee', mood: 'sad' } } }, mouth],
  },
});

const [calls, begs] = [1, 2];
clip('mc_spider_web_step5', {
  labels: { normal: 0, make_sound: calls, rescue_me: begs },
  layers: [
    { show: 'help', x: caught.x + 8, y: caught.y - 14, from: calls, to: calls },
    { show: 'gyuyuy', x: caught.x, y: caught.y, from: begs },
    { name: 'web1', show: 'gfgfgnmnmftf', x: caught.x, y: caught.y },
    { name: 'worries', show: 'beeWorries', ...caught, skewY: 180, closed: true },
    { name: 'bee', show: 'dsdsdscopy', ...caught, skewY: 180 },
    // She is what shines here, not the web.
    { show: 'honeyGlow', x: caught.x, y: caught.y, closed: true },
    { name: 'web2', show: 'rttrt4444tt' },
  ],
  scripts: { 0: stopHere },
});

const dim: Key = { scale: 0.86, opacity: 0.75 };
loops('honeyGlow', {
  show: 'honey-light',
  centred: true,
  ...dim,
  keys: { 24: { scale: 1, opacity: 1 }, 47: dim },
});

// Her cry for help pops out of the web, over and over.

clip('helpme', { layers: [written('Help!', { size: 46, colour: '#3f86ea', edge: '#ffffff' })] });
clip('help', {
  layers: [
    {
      show: 'helpme',
      turn: -14,
      scale: 0.2,
      opacity: 0,
      keys: {
        9: { x: 30, y: -30, scale: 1.08, opacity: 1, ease: 0.6 },
        12: { x: 34, y: -34, scale: 1 },
        26: { x: 62, y: -62, scale: 1.5, opacity: 0 },
      },
    },
  ],
  // Tivvy hears it however often it has sounded. Whoever is looking already is not disturbed.
  scripts: { 9: (_me, game) => game.currentBaby?.stopAt('look_bee_shockingly') },
});

clip(
  'gyuyuy',
  speaking({
    frames: 70,
    says: {
      book: bookOf.bee,
      line: 'RescueMe_Frondisel',
      // Away from Tivvy, who stands on the other side of her.
      at: [-12, -23],
      shown: [0, 5, 64, 70],
      voice: 3,
      letters: 21.2,
    },
    done: (game) => game.beeSaidRescueMe(),
  }),
);

// The spider. Eight legs carry it off so fast that it gets into its own way.

const legs = [-1, 1].flatMap((side) =>
  [-34, -8, 18, 44].map((turn, index): Layer => {
    const swings = (index % 2 === 0) === side > 0 ? 16 : -12;
    return {
      show: 'tytyty11',
      x: side * -4.5,
      y: -9 + index * 3.4,
      pivotX: 4.7,
      pivotY: -8.1,
      scaleX: side,
      turn: side * turn,
      keys: { 2: { turn: side * (turn + swings) }, 4: { turn: side * turn } },
    };
  }),
);
clip('tytyycopy2', { layers: [{ show: 'tytytyvv', keys: { 2: { y: -2 }, 4: { y: 0 } } }, ...legs] });

/** It jumps with fright, looks back once, and climbs up its web in zigzags, out of the picture. */
clip('tytyty', {
  layers: [
    {
      show: 'tytyycopy2',
      keys: {
        2: { y: 5, scaleX: 1.2, scaleY: 0.7 },
        5: { x: 36, y: -20, scaleX: 0.9, scaleY: 1.2, turn: 160, ease: 0.6 },
        11: { x: 18, y: -66, scale: 1, turn: 190 },
        16: { x: -42, y: -93, turn: 130 },
        21: { x: -28, y: -150, turn: 190 },
        26: { x: -76, y: -176, turn: 130 },
        31: { x: -85, y: -236, turn: 170 },
        39: {},
      },
    },
  ],
  scripts: {
    31: (_me, game) => {
      game.stopSound(game.insectMoveSND);
      game.stopSound(game.scareSpiderSND);
      const spider = game.currentStep?.find('spider');
      if (spider) spider.visible = false;
    },
    39: stopHere,
  },
});
thing('mc_spider_step5', { pages: [{ show: 'tytyycopy2', ...still() }, { show: 'tytyty' }] });

// Shovel and cloth

const shovel: Layer = { show: '_457', centred: true, y: -31, scale: 0.444, turn: -78 };
/** It sticks in the ground: grass closes around its blade. */
clip('shovel in the ground', {
  layers: [
    {
      draw: [
        {
          path: 'M-36 14Q-35 8-38 4Q-32 8-31 12Q-29 4-32-2Q-26 4-25 11Q-21 2-22-5Q-17 3-17 11Q-13 3-9-1Q-11 6-10 12Q-5 3 0-3Q-3 6-2 12Q3 5 9 3Q4 9 4 12Q9 9 14 9Q10 12 9 15Q-12 20-36 14z',
          fill: '#7fb98a',
        },
        {
          path: 'M-31 15Q-31 10-34 7Q-28 10-27 14Q-24 8-26 2Q-20 7-19 14Q-15 7-13 4Q-14 10-13 14Q-8 8-4 4Q-7 10-6 14Q0 9 5 8Q1 12 1 15Q-12 19-31 15z',
          fill: '#a6d69c',
        },
      ],
      x: 5,
    },
    { ...shovel, mask: 'M-70-130H70V9Q-10 14-70 9z' },
    { show: 'Shadow123', x: -46, y: 3, scale: 0.3 },
  ],
});
/** It leaves her hand by its middle, as large as she has held it. */
clip('shovel in the air', {
  layers: [{ ...shovel, y: 0, scale: 0.62, keys: { 11: { y: shovel.y!, scale: shovel.scale! } } }],
  scripts: { 11: stopHere },
});
clip('shovel', { pages: { stands: { show: 'shovel in the ground' }, flies: { show: 'shovel in the air' } } });
thing('mc_showel', { layers: [{ role: 'inPlace', show: 'shovel' }] });

const cloth: Layer = { show: '_472', x: -19, y: -33, scale: 0.3 };
export const muslinCloth = 'rrtrtrbb';
thing(muslinCloth, { layers: [cloth] });
clip('rrtrtrbbcopy2', { layers: [cloth] });
