// Tivvy's eyes while she is made up: half closed for the mascara, shut for eyeliner and eye shadow, and held still. Every
// layer lies where it lies when she blinks, so nothing shifts once she looks again. Seen in the make-up room that is also
// where the tools feel for her eyes; the test beside this file holds the two together.

import type { Layer } from '../../kit/plan.ts';
import type { Cosmetic } from '../game.ts';
import { stopHere } from '../scripts.ts';
import { clip, clips, sameAs } from '../symbols.ts';
import { type Piece, put } from './eyes.ts';
import { paintedEyes } from './pairs-of-eyes.ts';
import { bothEyes, front, madeUp, onEye, onLid, type Side, shadowAround } from './tivvys-eyes.ts';

/** What she offers to each tool; her lips are painted while she looks on. */
export const eyesFor = {
  Mascara: 'Eyefrontblinkmhalfopen',
  EyeLiner: 'EyefrontblinkmclosedEyes',
  EyeShadow: 'EyefrontblinkmclosedEyescopy',
  Lipstick: paintedEyes.ahead,
} as const satisfies Record<Cosmetic, string>;

/** The same shades, but these show only what they are sent to, never by themselves what she wears. */
for (const shades of ['eyel02', 'eyel03', 'eyeliner3', 'eyes01']) {
  clip(`${shades}copy`, () => ({ ...sameAs(shades)(), scripts: { 0: stopHere } }));
}

/** Her right eye follows her wardrobe, her left one waits to be told. */
const halfWaiting = (side: Side, shades: string, [right, left]: readonly [string, string], on = onEye): Piece => ({
  ...on,
  name: side ? left : right,
  show: side ? `${shades}copy` : shades,
});

/** On both eyes, in a holder that lies somewhere on her face. */
const inHolder = ({ x = 0, y = 0 }: Layer, piece: (side: Side) => Piece): Layer[] =>
  front.map((socket, side) => put({ ...socket, x: socket.x - x, y: socket.y - y }, piece(side as Side)));

const lashes = { name: 'eyeLid', show: 'Symbol111', x: -3.3, y: 3.3 };
const lashZone = { show: 'Symbol112', y: 0.8, scaleX: 2.882, scaleY: 1.73, pivotX: 0.3, pivotY: -0.1 };
clip('Symbol111', {
  layers: [
    { ...lashZone, name: 'hit1', x: -34.9, skewX: -54.5, skewY: 156.4 },
    { ...lashZone, name: 'hit2', x: 35.6, skewX: 54.5, skewY: 23.6 },
    ...inHolder(lashes, (side) => halfWaiting(side, 'eyel02', ['lid1', 'lid2'])),
    ...inHolder(lashes, () => ({ ...onEye, show: 'lid-quarter-fine', scale: 0.32, centred: true })),
  ],
});

clip('Eyefrontblinkmhalfopen', {
  frames: 40,
  layers: [
    lashes,
    ...bothEyes(
      (side) =>
        madeUp(side, {
          over: [
            halfWaiting(side, 'eyeliner3', ['liner', 'liner2']),
            halfWaiting(side, 'eyes01', ['shadow1', 'shadow2'], onLid),
          ],
        }),
      { gaze: [0, -3] },
    ),
  ],
  scripts: {
    0: (me, game) => {
      for (const shadow of ['shadow1', 'shadow2', 'shadow2L', 'shadow2R']) {
        me.part(shadow).stopAt(game.currentEyeShadow || 0);
      }
      for (const liner of ['liner', 'liner2']) me.part(liner).stopAt(game.currentEyeLiner);
    },
  },
});

// Her shut lids end in a thin line, which the eyeliner then covers.

const lidLines = { name: 'eyeLiner', show: 'Symbol92', x: -3.3, y: 15.9 };
const mounts = [
  { name: 'linerR', show: 'Symbol93', x: -24.1, y: -0.3 },
  { name: 'linerL', show: 'Symbol94', x: 24.1, y: 0.4 },
];
for (const [side, { show, x, y }] of mounts.entries()) {
  const mount = { x: lidLines.x + x, y: lidLines.y + y };
  clip(show, { layers: [inHolder(mount, () => ({ ...onEye, name: 'liner', show: 'eyeliner4' }))[side]!] });
}
clip('Symbol92', {
  layers: [
    { name: 'hit01', show: 'Symbol95', x: 24.4, y: 0.1 },
    { name: 'hit2', show: 'Symbol95', x: -24, y: 0.1 },
    ...mounts,
    ...inHolder(lidLines, () => ({ ...onEye, show: 'liner0', y: 6.1 })),
  ],
});

clips(['EyefrontblinkmclosedEyes', 'EyefrontblinkmclosedEyescopy'], {
  layers: [
    ...inHolder({}, (side) => halfWaiting(side, 'eyel03', ['lid1', 'lid2'])),
    lidLines,
    ...bothEyes((side) =>
      madeUp(side, {
        over: [{ ...onLid, name: `shadow${side + 1}`, show: 'eyes02' }],
        under: [shadowAround(side, { blink: { 0: 'shut' } }, `eyeshadow${side + 1}`)],
      }),
    ),
  ],
  scripts: {
    0: (me, game) => {
      for (const lid of ['lid1', 'lid2']) me.part(lid).stopAt(game.currentMascara);
    },
  },
});
