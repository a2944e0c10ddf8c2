// The sparkle of magic things: small stars and dots drift to the right and go out, again and again. They come out of the point
// (-196, 0); turned, they rise from there. `glitter` has them all about one point.

import { turnedBy } from '../../kit/matrix.ts';
import { oval } from '../../kit/path.ts';
import type { Layer } from '../../kit/plan.ts';
import { shades } from '../art/art.ts';
import { broadStar, pinkStar } from '../art/gardens.ts';
import { tallStar } from '../art/make-up-room.ts';
import { clip } from '../symbols.ts';

export const streamOfStars = 'sta1r';
export const glitter: Layer = { show: streamOfStars, pivotX: -125, closed: true };

/** Where each one sets out and how far it drifts, how much of it is left at the end, and how far it turns. */
const stars = [
  ['Symbol31', -59, -22, 96, -34, 0.6, 40],
  ['Symbol32', -45, 26, 84, 20, 0.55, -30],
  ['Symbol38', -71, 6, 145, -10, 0.7, 0],
  [tallStar, -35, -44, 72, -22, 0.5, 24],
  [pinkStar, -67, 44, 110, 12, 0.6, 52],
  ['Symbol31', -27, 8, 104, 30, 0.47, -44],
  [broadStar, -51, -58, 120, 8, 0.72, 18],
  [broadStar, -77, -8, 132, -46, 0.6, -36],
] as const;

clip('mcParticleInternal1', {
  frames: 26,
  layers: stars.map(([show, x, y, far, up, left, turn]): Layer => {
    const on = (part: number) => ({ x: x + far * part, y: y + up * part, turn: turn * part });
    return {
      show,
      ...on(0),
      opacity: 0,
      to: 24,
      keys: {
        7: { ...on(0.3), opacity: 0, scale: 0.5 },
        12: { ...on(0.5), opacity: 1, scale: 1 },
        19: { ...on(0.8), opacity: 1 },
        24: { ...on(1), opacity: 0, scale: left },
      },
    };
  }),
});

const stream = {
  show: 'mcParticleInternal1',
  mode: 'synched',
  loop: false,
  x: -135.2,
  y: -6.5,
  scale: 0.859,
  turn: 6.2,
} as const;
clip(streamOfStars, {
  frames: 21,
  layers: [
    { ...stream, start: 7, from: 12 },
    // It goes on where the first one ends, so that nothing goes out before its time.
    { ...stream, start: 16, to: 10 },
    { ...stream, start: 7, from: 1 },
  ].map((layer) => ({ ...layer, closed: true })),
});

/** A touch on something that does nothing else: a few stars leap out from under the finger, and are gone. */
clip('twinkle', {
  frames: 14,
  layers: [tallStar, broadStar, pinkStar, tallStar, broadStar, pinkStar].map((show, index): Layer => {
    const on = (far: number) => turnedBy({ x: far, y: 0 }, index * 60 - 80);
    return {
      show,
      ...on(12),
      scale: 0.6,
      keys: { 4: { ...on(29), scale: 1.5, turn: 30 }, 8: on(37), 13: { ...on(42), scale: 0.5, opacity: 0, turn: 60 } },
    };
  }),
  scripts: { 13: (me) => me.leave() },
});

/** A touch on somebody sad comforts her: nothing glitters, but it grows warm and light behind her. */
clip('comfort', {
  frames: 19,
  layers: [
    {
      draw: [{ path: oval(0, 0, 64), fill: shades([0, 0, 0], [0, 0, 64], '#fffbe6', [0.6, '#fff3c4b0'], '#fff0b800') }],
      scale: 0.4,
      opacity: 0,
      keys: { 5: { scale: 1.1, opacity: 1 }, 9: {}, 18: { scale: 1.4, opacity: 0 } },
    },
  ],
  scripts: { 18: (me) => me.leave() },
});
