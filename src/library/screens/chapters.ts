// What stands between the game's five chapters: the card that opens one, and the panel that ends it.

import type { Layer } from '../../kit/plan.ts';
import { only } from '../album.ts';
import { crowns } from '../art/crowns.ts';
import { bareEyes } from '../characters/pairs-of-eyes.ts';
import { stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';
import { cardWords } from '../text/pages.ts';
import { cornerButtons } from './corner-buttons.ts';

// The card: one frame a chapter

/** Somebody from the chapter waits above the button that starts it; Tivvy dances on it. */
const company: readonly Layer[] = [
  { show: 'dancingTivvy', x: 749, y: 312, scale: 0.27 },
  { show: 'hoveringZaveda', x: 754, y: 316, scale: 0.36 },
  { show: 'hoveringDazoz', x: 745, y: 316, scale: 0.37 },
  ...['hoveringZazor', 'hoveringVir'].map((show) => ({ show, x: 754, y: 316, scale: 0.4 })),
];

/** What lies behind the cards. */
const places: readonly Layer[] = [
  { name: 'door', show: 'door01dsd', x: 112.1, y: 206.7, scale: 0.95, to: 1 },
  { show: 'bg_01', x: -8, y: -4.8, scale: 1.02, to: 1 },
  { show: 'Bitmap4', x: -18, y: -60, scale: 0.5, ...only(2) },
  { show: 'level04bg', ...only(3) },
  { show: 'Bitmap5', x: -4.6, y: -27.2, scale: 0.5, from: 4 },
];

clip('LevelInstruction', {
  layers: [
    ...cornerButtons,
    ...company.map((layer, page): Layer => ({ ...layer, closed: true, ...only(page) })),
    { name: 'BtnStart', show: 'FULLBUTTON_16copy4dfesf', x: 751.1, y: 428.8 },
    ...cardWords,
    ...company.map((_, page): Layer => ({ show: `cardWishes${page + 1}`, closed: true, ...only(page) })),
    { show: 'mc_instructionpatch_main', x: 401.5, y: 263.2 },
    { draw: [{ path: 'M-2-1h808v482h-808z', fill: 'rgba(0,0,0,0.369)' }] },
    ...places,
  ],
  scripts: { 0: stopHere },
});

/** The bedroom's door as nobody opens it. */
clip('door01dsd', {
  layers: [
    { show: '_91', x: -53, y: -156, scaleX: 0.823, scaleY: 0.78 },
    { show: '_89', x: -68, y: -166, scaleX: 0.801, scaleY: 0.771 },
  ],
  bounds: [-68, -166, 131.4, 331],
  whole: true,
});

// The panel waits above the stage until it drops in over the last scene.

clip('Levelup', {
  layers: [
    { name: 'mc', show: 'Symbol73', y: -500 },
    { name: 'alphaPatch', show: 'Symbol35bhhg', scale: 1.02, opacity: 0 },
  ],
  bounds: [-9.2, -466.6, 824.2, 956],
  scripts: { 0: stopHere },
});

/** Tivvy stands behind the frame of her card. */
const cardWindow = 'M290 98h240v273h-240z';

clip('Symbol73', {
  layers: [
    { show: 'starwin', x: 298, y: 74, scale: 0.9 },
    { show: 'Bitmap4400', x: 225.3, y: 41.6, turn: -1.7 },
    { name: 'BtnNext', show: 'FULLBUTTON_16copy4', x: 539.7, y: 349.6, pivotY: 0.5 },
    { name: 'BtnReplay', show: 'Symbol71', x: 400.9, y: 400.2 },
    { name: 'BtnHome', show: 'Symbol69', x: 266.4, y: 353.2 },
    // Only at the very end is it hers.
    { name: 'crown', show: crowns.worn, x: 408, y: 127, scale: 0.25, closed: true },
    { show: bareEyes.ahead, x: 408.6, y: 223.3, scale: 0.985 },
    { show: 'Babymouth01_1', x: 404.2, y: 260.7, scale: 0.686, mode: 'single', start: 7 },
    { show: 'Tivvydee', x: 315.7, y: 125.9, scaleX: 0.461, scaleY: 0.457 },
    { show: 'babyyouwin', x: 340.6, y: 96.3, scale: 0.587, mask: cardWindow },
    { show: 'Bitmap41014', x: 263, y: 71 },
  ],
  bounds: [211.9, 35.2, 377.9, 416],
});
