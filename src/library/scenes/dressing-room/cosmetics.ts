// Mascara, eyeliner, eye shadow and lipstick in six shades: as the panels offer them, each with its tool in it, and the tool
// as it is held. Its tip lies at (0, 0), for that is what paints.

import type { Bounds } from '../../../kit/matrix.ts';
import type { Layer } from '../../../kit/plan.ts';
import { counted, type Page } from '../../album.ts';
import { touchArea } from '../../art/interface.ts';
import { inStep } from '../../characters/figure.ts';
import type { Cosmetic } from '../../game.ts';
import { clip } from '../../symbols.ts';
import { roomy, thing } from '../places.ts';

/** One page a shade, over what is the same for all. */
const inShades = (name: string, kind: Cosmetic, pages: readonly Page[], ...layers: Layer[]) =>
  thing(name, { pages, labels: counted(kind, 1, 6), layers });
/** Its picture in each shade. Where the first one has none, it begins with the second. */
const coloured = (first: number, look: Layer, from = 0, word = '_'): Page[] =>
  [0, 1, 2, 3, 4, 5].map((index) => (index < from ? null : { show: `${word}${first + index - from}`, ...look }));
const inFront = { order: -1 };

// The tools, as they stand in the panels

const handle: Layer = { show: 'fgmrereffff', ...inFront };
inShades('fdfdereffff', 'Mascara', coloured(489, { x: -10, y: -115, scale: 0.405 }), { ...handle, y: 23.7 });
clip('pencilCoat', { pages: coloured(1, {}, 0, 'pencilCoat') });
/** It is painted in the colour that it draws. */
const pencil = (place: Layer): Layer[] => [
  { show: 'pencilCoat', scale: 0.666, ...inStep(), ...place },
  { show: '_507', scale: 0.666, ...place },
];
const lead = coloured(160, { x: -218, y: -4, scale: 0.5 }, 1, 'Bitmap');
inShades('eyeliner11sdsdsdsd', 'EyeLiner', lead, ...pencil({ x: -217, y: -29 }));
inShades('fgfgrtrtrthhhppp', 'EyeShadow', coloured(526, { x: -95.5, y: -14.9, scale: 0.391 }), {
  show: 'ytytygfgfg',
  scaleY: 0.962,
});
inShades('lipsticcolor', 'Lipstick', coloured(509, { x: -14, y: -120, scaleX: 0.4, scaleY: 0.43 }), {
  show: 'lips122d2ppp',
  y: -7.5,
});

// What stands beside them and shows their colour

inShades('fdfdffff', 'Mascara', coloured(495, { x: -20, y: -106, scale: 0.632 }));
inShades('ytytytjsdsdsd', 'EyeLiner', coloured(501, { x: -85.2, y: -105, scale: 1.21 }));
inShades(
  'gfgfgfgfppp',
  'EyeShadow',
  coloured(533, { x: -70, y: 17, scale: 0.495 }, 1),
  { show: 'Bitmap165', x: 1, y: 25, scale: 0.5, ...inFront },
  { show: 'ggfgrrrrbppp' },
);

// The panels' options: the tool can be taken out of each.

const offers = (name: string, kind: Cosmetic, place: Bounds, ...layers: Layer[]) => {
  const follows = layers.map((layer) => ({ ...layer, ...inStep() }));
  thing(name, roomy(place, { labels: counted(kind, 1, 6), layers: follows }));
};
const wand: Layer = { show: 'fdfdereffff', y: 13.5, scale: 0.955 };
offers(
  'mc_mascare_shades_step6',
  'Mascara',
  [-87.4, -155.3, 186, 299.8],
  { show: 'fdfdffff', x: -21.5, y: -25, scale: 0.955 },
  { ...wand, name: 'stick', x: 30.1 },
  { ...wand, x: -21.5 },
);
offers(
  'mc_eye_liner_shades_step6',
  'EyeLiner',
  [-44.2, -38.8, 87, 79.7],
  { name: 'stick', show: 'eyeliner11sdsdsdsd', y: 16.7, scale: 0.178 },
  { show: 'ytytytjsdsdsd', y: -5.8, scale: 0.207 },
);
offers(
  'gfgfgfgf',
  'EyeShadow',
  [-103.1, -84.5, 184.1, 174.8],
  { name: 'stick', show: 'fgfgrtrtrthhhppp', x: -17.1, y: 52.6, scale: 0.743 },
  { show: 'gfgfgfgfppp', x: 6, y: -9.9, scale: 0.743 },
);
offers(
  'lips22s',
  'Lipstick',
  [-70.3, -68.1, 130.7, 125.4],
  { show: 'lipsticckpppp', x: -17.7, y: -7.5, scaleX: 0.576, scaleY: 0.513 },
  { name: 'stick', show: 'lipsticcolor', x: 17.1, y: 18.1, scaleX: 0.576, scaleY: 0.513 },
);

// The tools in the hand

const tip: Layer = { name: 'hit', show: touchArea, scale: 0.25, ...inFront };
/** From above, or its handle would lie across her eye. */
inShades('mc_drag_mascara_p', 'Mascara', coloured(489, { x: -2.9, y: 22.7, scale: 0.405, turn: -145 }), tip, {
  ...handle,
  x: 68.3,
  y: -97.1,
  turn: -145,
});
const leadInHand = coloured(160, { x: -19.1, y: -6.2, scale: 0.5 }, 1, 'Bitmap');
inShades('mc_drag_eyeLiner_P', 'EyeLiner', leadInHand, tip, ...pencil({ x: -17.8, y: -31.1 }));
inShades(
  'mc_drag_lipstick_P',
  'Lipstick',
  coloured(509, { x: -19.1, y: -0.6, scaleX: 0.4, scaleY: 0.43, turn: -45 }),
  tip,
  { show: 'lips122d2ppp', x: 71.3, y: 70.2, turn: -45 },
);
/** The applicator comes clean, too. */
const dabs = coloured(368, { x: -9.4, y: -9.1, scale: 0.5 }, 0, 'Bitmap');
thing('fgfgrtrtrthhhppp_p', {
  pages: [null, ...dabs],
  labels: counted('EyeShadow', 0, 6),
  layers: [tip, { show: 'ytytygfgfg', x: 44.4, y: 34.3, scale: 0.69, turn: 37 }],
});
