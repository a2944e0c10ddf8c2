// Butterflies: eight of them fly out of their jar in the globe's room, and eight through the frozen garden when there is music.

import type { Layer } from '../../kit/plan.ts';
import { clip, clips } from '../symbols.ts';

/** Spread wings and folded ones take turns. */
const flutters = (names: string, spread: string, folded: string, wings: Layer) =>
  clips(names.split(' '), { pages: [spread, folded].map((show) => ({ show, centred: true, ...wings })) });
flutters('betterdsdsj', 'fhsdjfjsd', 'fsd', { scale: 0.206 });
flutters('betterdsdsjcopy betterdsdsjcopyMKUKNM', '_674', '_675', { scale: 0.3, turn: 12 });
flutters('betterdsdsjcopy3 betterdsdsjcopyFJHDVC', '_672', '_673', { scale: 0.3 });
flutters('betterdsdsjcopyFJRE', '_676', '_677', { scale: 0.5, turn: 60 });
flutters('betterdsdsjcopy4 betterdsdsjcopyGNDBV', '_680', '_681', { scale: 0.5, turn: 22 });
flutters('betterdsdsjcopy2 betterdsdsjcopy5 betterdsdsjcopyVAC betterdsdsjcopySCSAC', '_678', '_679', {
  scale: 0.5,
  turn: 37,
});
flutters('betterdsdsjcopy6 betterdsdsjcopy7 betterdsdsjcopyNSV betterdsdsjcopyacX', '_670', '_671', { scale: 0.295 });
flutters('betterdsdsjcopy8 betterdsdsjcopy10', 'jifiasdf', 'strwt', { scale: 0.21 });
flutters('betterdsdsjcopy9', 'fede', 'ggr', { scale: 0.363, turn: 41 });
flutters('betterdsdsjcopy11', 'fsdf', 'gyruy', { scale: 0.208, turn: 18.7 });
clip('betterdsdsjcopy12', {
  layers: [
    { show: 'fdsfdsfjuy', centred: true, scale: 0.355, turn: 30, to: 0 },
    { show: 'feer', centred: true, scale: 0.221, turn: 31, from: 1 },
  ],
});

/** Where a butterfly sets out, in its own points. */
export const setsOut = { x: -6.2, y: 7 };

/** One sails off, growing. Those that climb high glide, the others wheel about. */
export function sails(name: string, wings: string, x: number, y: number) {
  const glides = y < -640;
  const [last, ease] = glides ? [98, 1] : [99, 0.6];
  const grown = glides ? { scale: 1.69, turn: 2 } : { scale: 1.59, turn: 88.7 };
  clip(name, {
    frames: last + 2,
    layers: [{ show: wings, ...setsOut, to: last, keys: { [last]: { x, y, ease, ...grown } } }],
  });
  return { last, ease };
}

/** Eight of them, as they come out of a jar. */
export const swarm = (...names: readonly string[]): Layer[] =>
  [
    { x: 27.7, y: -98.5, scale: 1.068, skewX: 159.5, skewY: -20.5 },
    { x: 15.4, y: -67.9, scale: 0.771, turn: -7.7 },
    { x: -2, y: -51.4, scale: 0.771, skewX: 108.2, skewY: -71.8 },
    { x: 12.1, y: -45.5, scaleX: 0.59, scaleY: 0.542, turn: -22 },
    { x: 29.8, y: -65, scale: 0.59, turn: -37.2 },
    { x: -0.3, y: -60, scale: 0.59, turn: -60 },
    { x: 14.2, y: -59.5, turn: -11.7 },
    { x: -6.6, y: -66.9 },
  ].map((place, index) => ({ show: names[index], ...place }));
