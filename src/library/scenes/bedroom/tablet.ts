// Tivvy's tablet: switched off on the bedside table, playing in her hands, and winning. Its little screens stand on their
// heads, since she holds it the other way round. In the game a bunny collects crowns above the clouds; tablet-game.ts
// shows it large.

import { times } from '../../../kit/list.ts';
import type { Layer } from '../../../kit/plan.ts';
import { crowns } from '../../art/crowns.ts';
import { clip } from '../../symbols.ts';
import { written } from '../../text/letters.ts';
import { thing } from '../places.ts';

// The world above the clouds, which the large game shows as well

const upsideDown = (show: string, x: number, y: number, scaleX: number, scaleY = scaleX): Layer => ({
  show,
  x,
  y,
  scaleX,
  scaleY,
  skewX: 180,
});
export const crownAt = (x: number, y: number) => upsideDown(crowns.won, x, y, 0.083);
export const smallCloud = (x: number, y: number) => upsideDown('rttrtrt', x, y, 0.131, 0.088);
export const largeCloud = (x: number, y: number) => upsideDown('rttrtrt', x, y, 0.33, 0.222);
/** The same clouds again and again, one band below the other. */
export const bands = (count: number, clouds: readonly Layer[]): Layer[] =>
  times(count, (band) => clouds.map((cloud) => ({ ...cloud, y: cloud.y! + band * 22.9 }))).flat();

// The little world

const clouds = bands(2, [
  ...[smallCloud(20.8, -17.4), smallCloud(-0.9, -24.6), smallCloud(-30.3, -18.5)],
  ...[largeCloud(14.3, -29.2), largeCloud(-2.3, -16.2), largeCloud(-25.4, -29.5)],
]);
const toCollect = [crownAt(14.2, -25.4), crownAt(-2.5, -12.1), crownAt(13.4, -4.1), crownAt(-3.4, 10.2)];

/** The bunny hops from crown to crown. */
const bunny = (x: number, y: number): Layer => ({ show: 'dollwep2p', x, y, scale: 0.044, turn: 180 });
clip('ytyttyty', {
  frames: 50,
  pages: {
    0: [bunny(-26.4, -23.3), ...toCollect],
    13: [bunny(13.1, -23.3), ...toCollect.slice(1)],
    29: [bunny(-1.2, -9.3), ...toCollect.slice(2)],
    41: [bunny(-26.8, -0.4), ...toCollect.slice(2)],
  },
  layers: clouds,
});
/** The same without the bunny, before anybody plays. */
clip('ytyttyty_1', {
  frames: 50,
  pages: { 0: null, 13: toCollect.slice(1), 29: toCollect.slice(2), 41: toCollect.slice(3) },
  layers: clouds,
});

// What the tablet shows

const face =
  'M-42-14.100H41.700C43.600-14.100 44.600-13 44.600-11.500V12C44.600 13.600 43.600 14.600 41.700 14.600H-42C-43.900 14.600-44.900 13.600-44.900 12V-11.500C-44.900-13-43.900-14.100-42-14.100z';
const sky: Layer = { show: '_49', x: -45, y: -14, scale: 0.3, mask: face };

clip('tyytytytytycopy_1', { layers: [{ show: 'ytyttyty_1', x: 3.7, y: 22.4, mask: face }, sky] });
clip('tyytytytytycopy', {
  layers: [
    ...[-40.8, -37.1, -33.5].map((x) => upsideDown(crowns.won, x, 10.8, 0.035)),
    { show: 'ytyttyty', x: 3.7, y: 22.4, mask: face, keys: { 20: { x: 4.7, y: -0.4 } } },
    sky,
  ],
});

const score = { size: 34, x: -16 };
clip('dferbnb', {
  layers: [
    {
      name: 'finalScoreText',
      ...written('08', { ...score, y: -1, colour: '#FFC400' }),
      glow: { colour: 'rgba(119,62,19,1)', blur: 5 },
    },
    { name: 'finalScoreShadowText', ...written('08', { ...score, x: -14, y: 1, colour: '#5B2900' }) },
    { show: crowns.won, x: -57.4, y: -1.4, scale: 0.394 },
  ],
});
clip('winnn', {
  layers: [
    { name: 'finalScore', show: 'dferbnb', x: -7.2, y: -8.9, scaleX: 0.204, scaleY: 0.116, turn: 180, mask: face },
    { show: '_50', x: -45, y: -19, scale: 0.37, mask: face },
  ],
});

const play = { ...written('Play', { size: 15, x: 0.3, y: -3.1, colour: '#FFC400', edge: '#5B2900' }), turn: 180 };
const slate: Layer = { show: '_44', x: -57, y: -21, scale: 0.37 };
const screen = (show: string): Layer => ({ show, x: 0.3, y: -3 });
const tablet = (name: string, ...below: Layer[]) =>
  thing(name, {
    pages: [null, [play, screen('tyytytytytycopy_1')], screen('tyytytytytycopy'), screen('winnn')],
    layers: [slate, ...below],
  });
export const [tabletOnTable, tabletInHand] = ['phonetabcopy', 'phonetabcopy2'];
tablet(tabletOnTable, { show: 'Bitmap248', x: -55, y: -15 });
tablet(tabletInHand);
clip('phonetabwww', { layers: [screen('winnn'), slate] });
