// The buttons in the corners of every screen and scene: two links, full screen, the makers' mark, more games. They stand at
// the same places everywhere, in front of whatever the screen shows:
//
//   clip('CreditScreen', { layers: [...cornerButtons, ...] });

import type { Layer } from '../../kit/plan.ts';
import { art } from '../art/art.ts';
import { clip } from '../symbols.ts';

export const cornerButtons: readonly Layer[] = [
  { name: 'BtnFacebook', show: 'Symbol30copy', x: 38.8, y: 35 },
  { name: 'BtnYouTube', show: 'Symbol9copy', x: 114.6, y: 35 },
  { name: 'fullScreenBtn', show: 'Symbol19copy2', x: 190.3, y: 35 },
  { name: 'BtnQDM', show: 'Symbol1copy', x: 650, y: 35, scale: 0.9 },
  { name: 'moreBtn', show: 'moreGamescopytivvyGames', x: 48.8, y: 433.8, scaleX: 0.741, scaleY: 0.733 },
];

art({
  Symbol30copy: { picture: 'icon1', scale: 0.4, bounds: [-30.5, -29.7, 61, 59.4], whole: true },
  Symbol9copy: { picture: 'icon2', scale: 0.41, bounds: [-31.1, -30.3, 63, 60.8], whole: true },
  moreGamescopytivvyGames: { picture: 'FlowerLogo', scale: 0.462, bounds: [-65.5, -73.4, 135, 136.4], whole: true },
});
clip('Symbol19copy2', {
  layers: [
    { name: 'fullScreen1', show: 'Symbol74' },
    { name: 'fullScreen2', show: 'Symbol75' },
  ],
  bounds: [-32, -30.3, 63.1, 61],
  whole: true,
});

/** The makers' mark lights up under the mouse. */
const [out, over, down, area] = [0, 1, 2, 3];
const mark = { show: 'lim1', x: -161.5, y: -36.5 };
const pages = {
  [out]: mark,
  [over]: [
    { show: 'Mc_logoTotal_Linkcopy4', x: -44.3, y: -7.9 },
    { ...mark, show: 'lim2' },
  ],
  [down]: mark,
  [area]: { ...mark, name: 'area' },
};
clip('Symbol1copy', {
  pages,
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

/** Where each star starts and how large it is, and the same for where it ends. */
const stars = [
  [-26, 13, 1, -53, -19, 0.2],
  [30, -30, 0.53, 41, -37, 0.25],
  [3, -5, 0.79, -8, -46, 0.31],
  [8, 30, 0.79, -17, 5, 0.15],
  [42, -2, 0.7, 94, 11, 0.14],
  [48, 42, 1.03, 90, 87, 0.2],
  [-10, 62, 0.52, -35, 91, 0.1],
  [20, 55, 0.7, 24, 90, 0.15],
] as const;
clip('mcParticleInternal_linknwcopy', {
  frames: 14,
  layers: stars.map(([x, y, scale, endX, endY, endScale]): Layer => {
    return { show: 'Symbol97', x, y, scale, keys: { 12: { x: endX, y: endY, scale: endScale, turn: -40 } } };
  }),
  bounds: [-50.6, -43, 130.6, 121.7],
});
