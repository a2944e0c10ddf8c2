// The buttons in the corners of every screen and scene: two links, full screen, the makers' mark, more games. They stand at
// the same places everywhere, in front of whatever the screen shows:
//
//   clip('CreditScreen', { layers: [...cornerButtons, ...] });

import type { Bounds } from '../../kit/display.ts';
import type { Key, Layer } from '../../kit/plan.ts';
import { clip } from '../symbols.ts';

export const cornerButtons: readonly Layer[] = [
  { name: 'BtnFacebook', show: 'Symbol30copy', x: 38.8, y: 35 },
  { name: 'BtnYouTube', show: 'Symbol9copy', x: 114.6, y: 35 },
  { name: 'fullScreenBtn', show: 'Symbol19copy2', x: 190.3, y: 35 },
  { name: 'BtnQDM', show: 'Symbol1copy', x: 650, y: 35, scale: 0.9 },
  { name: 'moreBtn', show: 'moreGamescopytivvyGames', x: 48.8, y: 433.8, scaleX: 0.741, scaleY: 0.733 },
];

const button = (name: string, face: readonly Layer[], bounds: Bounds) =>
  clip(name, { layers: face, bounds, whole: true });

button('Symbol30copy', [{ show: 'icon1', x: -30.5, y: -29.7, scale: 0.401 }], [-30.5, -29.7, 61, 59.4]);
button('Symbol9copy', [{ show: 'icon2', x: -31.1, y: -30.3, scale: 0.41 }], [-31.1, -30.3, 63, 60.8]);
button(
  'Symbol19copy2',
  [
    { name: 'fullScreen1', show: 'Symbol74', x: 0.1, y: 0.2 },
    { name: 'fullScreen2', show: 'Symbol75', x: -0.5, y: 0.3 },
  ],
  [-32, -30.3, 63.1, 61],
);
button(
  'moreGamescopytivvyGames',
  [{ show: 'FlowerLogo', x: -65.5, y: -73.4, scale: 0.462 }],
  [-65.5, -73.4, 135, 136.4],
);

/** The makers' mark lights up under the mouse. */
const [out, over, down, area] = [0, 1, 2, 3];
clip('Symbol1copy', {
  frames: 4,
  layers: [
    {
      show: 'Mc_logoTotal_Linkcopy4',
      x: -56.3,
      y: -2,
      pivotX: -12,
      pivotY: 5.9,
      from: over,
      to: over,
    },
    { name: 'area', show: 'lim1', x: -161.5, y: -36.5, from: area },
    { show: 'lim1', x: -161.5, y: -36.5, keys: { [over]: { on: false }, [down]: { on: true }, [area]: { on: false } } },
    { show: 'lim2', x: -161.5, y: -36.5, from: over, to: over },
  ],
  bounds: [-161.5, -36.5, 323, 73],
  whole: true,
  scripts: {
    [out]: (me) => {
      me.stop();
      if (me.hitArea) return;
      me.hitArea = me.part('area');
      me.handy = true;
      me.on('over', () => me.stopAt(over));
      me.on('press', () => me.stopAt(down));
      me.on('click', () => me.stopAt(over));
      me.on('out', () => me.stopAt(out));
    },
  },
});

/** Its burst of stars sweeps along the letters and back. */
clip('Mc_logoTotal_Linkcopy4', {
  layers: [
    {
      show: 'mcParticleInternal_linknwcopy',
      x: -127,
      y: -3.4,
      scale: 0.618,
      turn: 11.2,
      keys: { 26: { x: 173.8, y: -9.4 }, 56: { x: -127, y: -3.4 } },
    },
  ],
  bounds: [-162.1, -27.3, 76.9, 74.1],
});

/** Where a star starts, how large, and how far it is turned; then the same for where it ends. */
type Flight = readonly [x: number, y: number, scale: number, turn: number, ...end: [number, number, number, number]];

const stars: readonly Flight[] = [
  [-26.3, 13, 1, 0, -52.7, -19.3, 0.2, -47.5],
  [30.3, -30.2, 0.529, 0, 41, -36.7, 0.25, -61],
  [3.4, -5.3, 0.785, 30, -8.1, -45.7, 0.31, -1],
  [8.2, 29.5, 0.792, 11, -16.7, 5.1, 0.15, -47.5],
  [42.2, -2.2, 0.698, -50, 94.2, 10.6, 0.14, -17],
  [48.4, 41.7, 1.025, -20, 90.2, 87.3, 0.2, -3],
  [-9.9, 61.8, 0.518, -17, -34.9, 91.2, 0.1, -6],
  [19.5, 54.7, 0.698, -50, 24, 89.5, 0.15, -75],
];

clip('mcParticleInternal_linknwcopy', {
  frames: 14,
  layers: stars.map(([x, y, scale, turn, endX, endY, endScale, endTurn]): Layer => {
    const end: Key = { x: endX, y: endY, scale: endScale, turn: endTurn };
    return { show: 'Symbol97', x, y, scale, turn, keys: { 12: end } };
  }),
  bounds: [-50.6, -43, 130.6, 121.7],
});
