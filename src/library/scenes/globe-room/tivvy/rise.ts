// The floor lets go, and light pushes Tivvy up on it, slowly at first, then faster and faster, out of the room.

import { oval } from '../../../../kit/path.ts';
import type { Layer } from '../../../../kit/plan.ts';
import { shades } from '../../../art/art.ts';
import { soakedPlate } from '../../../art/globe-room.ts';
import { shadows } from '../../../art/shadows.ts';
import { plateUnderHer } from '../../../art/tivvy.ts';
import { feels } from '../../../characters/feelings.ts';
import type { Move } from '../../../characters/figure.ts';
import { both, pose } from '../../../characters/rig.ts';
import { fades } from '../../../keys.ts';
import { streamOfStars } from '../../../screens/sparkle.ts';
import { ends, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { glimmer } from '../climb.ts';
import { wonderBegins } from '../light.ts';
import { tivvy } from './figure.ts';

/** She keeps her balance with both arms. */
const balance = (turn: number, far = 1): Readonly<Record<string, Move>> => ({
  head: { turn, y: -2 },
  body: { turn: turn / -3, scaleY: 1.07 },
  ...both('Arm', { turn: 58 * far }),
  ...both('Forearm', { turn: 76 * far }),
  ...both('Hand', { turn: 84 * far }),
});
const balances = 12;
clip('bodyBabynormal', () => ({
  layers: pose(tivvy, feels(tivvy, { 6: 'delighted' }), {
    0: {},
    5: { body: { y: 4, scaleY: 1.02 }, head: { y: 4 } },
    [balances]: balance(4),
    18: balance(-4, 0.94),
    24: balance(4),
  }),
  scripts: { 24: (me) => me.playFrom(balances) },
}));

/** What was poured on it dries while it rises. */
clip('greenOfPlate', {
  layers: [{ show: soakedPlate, ...fades({ 0: 1, 3: 0.9, 14: 0 }) }],
  scripts: { 14: stopHere },
});

clip('trtrtvv1', {
  layers: [
    { name: 'baby', show: 'bodyBabynormal', x: 6.1, y: -60.8 },
    { show: shadows.plain, x: -62, y: 160, scaleX: 0.511, scaleY: 0.5 },
    { show: 'greenOfPlate', y: 184, scale: 1.02 },
    { show: plateUnderHer, y: 179.8, scale: 1.054 },
  ],
});

const last = 34;
/** Up and out of the room. When her head is out of the picture, the rest of her follows at once. */
const rises = (from: number, high: number): Partial<Layer> => ({
  y: from,
  keys: { 16: { y: from - high * 0.15, ease: -1 }, 25: { y: from - high, ease: -0.8 } },
});
const [unfolds, unfolded] = [9, 16];
const sparkles: Layer = {
  show: streamOfStars,
  y: 198.7,
  scaleX: 0.24,
  turn: 90,
  from: unfolds,
  keys: { [unfolded]: { y: 257.2, scaleX: 1.13 }, [last]: { y: -394.4, ease: -0.5 } },
};
/** Where the plate lay, all is light. */
const opening = [
  { path: oval(0, 184, 232, 76), fill: '#d3a13c' },
  { path: oval(0, 187, 222, 69), fill: shades([0, 200, 0], [0, 200, 222], '#fffef0', [0.55, '#fff3a8'], '#f2b94e') },
];

/** The light comes out of the floor, and nothing of it shows below. */
const aboveFloor = 'M-232-1400H232V180A232 72 0 0 1-232 180z';

clip('fgfgfgfg11', {
  layers: [
    { name: 'baby', show: 'trtrtvv1', ...rises(-0.3, 768) },
    { ...sparkles, x: 75.6 },
    { ...sparkles, x: -55.8 },
    { show: glimmer, x: -1.7, scaleY: 2.067, mask: aboveFloor, ...rises(635.2, 786.6) },
    { draw: opening },
  ],
  scripts: {
    0: wonderBegins('rise'),
    [last]: ends((game) => game.tivvyGoneUp1()),
  },
});
