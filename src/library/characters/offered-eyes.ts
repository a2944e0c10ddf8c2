// Tivvy's eyes while she is made up: half closed for the mascara, shut for eyeliner and eye shadow, and held still. Every
// layer lies where it lies when she blinks, so nothing shifts once she looks again. Seen in the make-up room that is also
// where the tools feel for her eyes; the test beside this file holds the two together.

import type { Layer, Plan } from '../../kit/plan.ts';
import type { Cosmetic } from '../game.ts';
import { stopHere } from '../scripts.ts';
import { clip, clips, plans } from '../symbols.ts';
import { nose, pair, pupils, stillBrows } from './eyes.ts';
import { eyeballs, lidsOnEyes, naming, onEyes, openShadows, underEyes } from './made-up-eyes.ts';

/** What she offers to each tool; her lips are painted while she looks on. */
export const eyesFor = {
  Mascara: 'Eyefrontblinkmhalfopen',
  EyeLiner: 'EyefrontblinkmclosedEyes',
  EyeShadow: 'EyefrontblinkmclosedEyescopy',
  Lipstick: 'Eyefrontblinkm',
} as const satisfies Record<Cosmetic, string>;

/** The same shades, but these show only what they are sent to, never by themselves what she wears. */
for (const shades of ['eyel02', 'eyel03', 'eyeliner3', 'eyes01']) {
  clip(`${shades}copy`, () => ({ ...(plans.get(shades) as Plan), scripts: { 0: stopHere } }));
}

/** Her right eye follows her wardrobe, her left one waits to be told. */
const halfWaiting = (shades: string, right: string, left: string, on = onEyes): Layer[] => {
  const [first, second] = naming(on(shades), right, left);
  return [first!, { ...second!, show: `${shades}copy` }];
};

/** Layers of a holder, told from where they lie on her face. */
const inHolder = ({ x = 0, y = 0 }: Layer, layers: readonly Layer[]): Layer[] =>
  layers.map((layer) => ({ ...layer, x: layer.x! - x, y: layer.y! - y }));

const lashes = { name: 'eyeLid', show: 'Symbol111', x: -3.3, y: 3.3 };
const lashZone = { show: 'Symbol112', y: 0.8, scaleX: 2.882, scaleY: 1.73, pivotX: 0.3, pivotY: -0.1 };
clip('Symbol111', {
  layers: [
    { ...lashZone, name: 'hit1', x: -34.9, skewX: -54.5, skewY: 156.4 },
    { ...lashZone, name: 'hit2', x: 35.6, skewX: 54.5, skewY: 23.6 },
    ...inHolder(lashes, halfWaiting('eyel02', 'lid1', 'lid2')),
    ...inHolder(
      lashes,
      onEyes('Bitmap394').map((layer) => ({ ...layer, scale: 0.32, centred: true })),
    ),
  ],
});

clip('Eyefrontblinkmhalfopen', {
  frames: 40,
  layers: [
    ...stillBrows,
    lashes,
    ...halfWaiting('eyeliner3', 'liner', 'liner2'),
    ...halfWaiting('eyes01', 'shadow1', 'shadow2', lidsOnEyes),
    ...underEyes,
    ...pupils({ gaze: [0, -0.9] }),
    ...eyeballs,
    ...naming(openShadows, 'shadow2R', 'shadow2L'),
    nose,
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
const [rightLine, leftLine] = inHolder(lidLines, pair('eyeliner4', [-28.4, 15.2], [22.1, 15.1], { scale: 0.8 })) as [
  Layer,
  Layer,
];
const rightMount = { name: 'linerR', show: 'Symbol93', x: -24.1, y: -0.3 };
const leftMount = { name: 'linerL', show: 'Symbol94', x: 24.1, y: 0.4 };
clip('Symbol93', { layers: inHolder(rightMount, [{ ...rightLine, name: 'liner' }]) });
clip('Symbol94', { layers: inHolder(leftMount, [{ ...leftLine, name: 'liner' }]) });
clip('Symbol92', {
  layers: [
    { name: 'hit01', show: 'Symbol95', x: 24.4, y: 0.1 },
    { name: 'hit2', show: 'Symbol95', x: -24, y: 0.1 },
    leftMount,
    rightMount,
    { ...rightLine, show: 'liner0' },
    { ...leftLine, show: 'liner0' },
  ],
});

clips(['EyefrontblinkmclosedEyes', 'EyefrontblinkmclosedEyescopy'], {
  layers: [
    ...stillBrows,
    ...halfWaiting('eyel03', 'lid1', 'lid2'),
    lidLines,
    ...naming(lidsOnEyes('eyes02'), 'shadow1', 'shadow2'),
    ...underEyes,
    ...pupils({}),
    ...eyeballs,
    ...naming(openShadows, 'eyeshadow1', 'eyeshadow2'),
    nose,
  ],
  scripts: {
    0: (me, game) => {
      for (const lid of ['lid1', 'lid2']) me.part(lid).stopAt(game.currentMascara);
    },
  },
});
