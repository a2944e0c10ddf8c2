// Mascara, eyeliner, eye shadow and lipstick in six shades: as the panels offer them, each with its tool in it, and the tool
// as it is held. Its tip lies at (0, 0), for that is what paints.

import type { Bounds } from '../../../kit/display.ts';
import type { Layer, Plan } from '../../../kit/plan.ts';
import { album, counted, type Page } from '../../album.ts';
import { inStep } from '../../characters/rig.ts';
import type { Cosmetic } from '../../game.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { option } from './option.ts';

const waits: Plan = { whole: true, scripts: { 0: stopHere } };
const six = [0, 1, 2, 3, 4, 5];

/** One page a shade, over or under what is the same for all. */
const inShades = (kind: Cosmetic, pages: readonly Page[], always: readonly Layer[], over = false): Plan => {
  const plan = album(6, pages, { labels: counted(kind, 1, 6), layers: always, ...waits });
  const paged = plan.layers!.slice(0, -always.length || undefined);
  return over ? { ...plan, layers: [...always, ...paged] } : plan;
};
const shade = (first: number, look: Layer, from = 0, word = '_'): Page[] =>
  six.map((index) => (index < from ? null : { show: `${word}${first + index - from}`, ...look }));

// The tools, as they stand in the panels

const handle = { show: 'fgmrereffff', y: 23.7 };
clip('fdfdereffff', inShades('Mascara', shade(489, { x: -10, y: -115, scale: 0.405 }), [handle], true));
clip(
  'eyeliner11sdsdsdsd',
  inShades('EyeLiner', shade(160, { x: -218, y: -4, scale: 0.5 }, 1, 'Bitmap'), [
    { show: '_507', x: -217, y: -29, scale: 0.666 },
  ]),
);
clip(
  'fgfgrtrtrthhhppp',
  inShades('EyeShadow', shade(526, { x: -95.5, y: -14.9, scale: 0.391, turn: 1.2 }), [
    { show: 'ytytygfgfg', y: -0.3, scaleY: 0.962 },
  ]),
);
clip(
  'lipsticcolor',
  inShades('Lipstick', shade(509, { x: -14, y: -120, scaleX: 0.4, scaleY: 0.43 }), [{ show: 'lips122d2ppp', y: -7.5 }]),
);

// What stands beside them and shows their colour

const colours = { labels: counted('Mascara', 1, 5), ...waits };
clip('fdfdffff', album(6, shade(495, { x: -20, y: -106, scale: 0.632 }), colours));
clip(
  'ytytytjsdsdsd',
  album(6, shade(501, { x: -61, y: -105, scale: 1.21 }), { ...colours, labels: counted('EyeLiner', 1, 5) }),
);
const palette = inShades('EyeShadow', shade(533, { x: -70, y: 17, scale: 0.495 }, 1), [{ show: 'ggfgrrrrbppp' }]);
clip('gfgfgfgfppp', { ...palette, layers: [{ show: 'Bitmap165', x: 1, y: 25, scale: 0.5 }, ...palette.layers!] });

// The panels' options: the tool can be taken out of each.

const offers = (name: string, kind: Cosmetic, bounds: Bounds, ...layers: Layer[]) =>
  clip(name, option({ frames: 6, labels: counted(kind, 1, 6), layers, ...waits }, bounds));

const wand: Layer = { show: 'fdfdereffff', ...inStep(), y: 13.5, scale: 0.955 };
offers(
  'mc_mascare_shades_step6',
  'Mascara',
  [-87.4, -155.3, 186, 299.8],
  { show: 'fdfdffff', ...inStep(), x: -21.5, y: -25, scale: 0.955 },
  { ...wand, name: 'stick', x: 30.1 },
  { ...wand, x: -21.5 },
);
offers(
  'mc_eye_liner_shades_step6',
  'EyeLiner',
  [-44.2, -38.8, 87, 79.7],
  { name: 'stick', show: 'eyeliner11sdsdsdsd', ...inStep(), x: 0.3, y: 16.7, scale: 0.178 },
  { show: 'ytytytjsdsdsd', ...inStep(), x: 0.7, y: -5.8, scale: 0.207 },
);
offers(
  'gfgfgfgf',
  'EyeShadow',
  [-103.1, -84.5, 184.1, 174.8],
  { name: 'stick', show: 'fgfgrtrtrthhhppp', ...inStep(), x: -17.1, y: 52.6, scale: 0.743 },
  { show: 'gfgfgfgfppp', ...inStep(), x: 6, y: -9.9, scale: 0.743 },
);
offers(
  'lips22s',
  'Lipstick',
  [-70.3, -68.1, 130.7, 125.4],
  { show: 'lipsticckpppp', x: -17.7, y: -7.5, scaleX: 0.576, scaleY: 0.513 },
  { name: 'stick', show: 'lipsticcolor', ...inStep(), x: 17.1, y: 18.1, scaleX: 0.576, scaleY: 0.513 },
);

// The tools in the hand

const tip = (place: Layer): Layer => ({ name: 'hit', show: 'hitForSoundBnMusic', ...place });
const tool = (name: string, plan: Plan, hit: Layer, bounds: Bounds) =>
  clip(name, { ...plan, bounds, layers: [tip(hit), ...plan.layers!] });

const brush = shade(489, { x: -22.4, y: -4.9, scaleX: 0.404, scaleY: 0.407, skewX: -50.1, skewY: -47.3 });
tool(
  'mc_drag_mascara_p',
  inShades(
    'Mascara',
    [...brush.slice(0, 5), { show: '_494', x: -15.3, y: 0, scale: 0.387, turn: -50.2 }],
    [{ show: 'fgmrereffff', x: 90.8, y: 76.5, scaleX: 0.981, scaleY: 0.977, turn: -50.2 }],
    true,
  ),
  { x: -1.4, y: -0.9, scaleX: 0.293, scaleY: 0.193, turn: 39.7 },
  [-22.4, -20.6, 194.6, 169.5],
);
tool(
  'mc_drag_eyeLiner_P',
  inShades('EyeLiner', shade(160, { x: -19.1, y: -6.2, scale: 0.5 }, 1, 'Bitmap'), [
    { show: '_507', x: -17.8, y: -31.1, scale: 0.666 },
  ]),
  { x: -0.2, y: -0.9, scaleX: 0.38, scaleY: 0.163 },
  [-17.8, -31.1, 434.8, 58.6],
);
tool(
  'mc_drag_lipstick_P',
  inShades('Lipstick', shade(509, { x: -19.1, y: -0.6, scaleX: 0.4, scaleY: 0.43, turn: -45 }), [
    { show: 'lips122d2ppp', x: 71.3, y: 70.2, turn: -45.2 },
  ]),
  { x: -0.7, y: -0.9, scaleX: 0.186, scaleY: 0.303, turn: -11.3 },
  [-19.1, -20.1, 152.6, 152.2],
);
/** The applicator comes clean, too. */
const dabs = shade(368, { x: -9.4, y: -9.1, scale: 0.5 }, 0, 'Bitmap');
tool(
  'fgfgrtrtrthhhppp_p',
  album(7, [null, ...dabs], {
    labels: counted('EyeShadow', 0, 6),
    layers: [{ show: 'ytytygfgfg', x: 44.4, y: 34.3, scale: 0.69, turn: 37 }],
    ...waits,
  }),
  { x: -0.1, y: -0.2, scaleX: 0.162, scaleY: 0.205, turn: -53.5 },
  [-14.9, -13.8, 118.4, 96.4],
);
