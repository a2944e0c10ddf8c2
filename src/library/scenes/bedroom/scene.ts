// Tivvy's room, front to back, as it stands when a level begins. The story (the controller's bedroom) opens, hides, moves
// and carries what is named here.

import { oval } from '../../../kit/path.ts';
import type { Layer } from '../../../kit/plan.ts';
import { shades } from '../../art/art.ts';
import { fades } from '../../keys.ts';
import { cornerButtons } from '../../screens/corner-buttons.ts';
import { bigHand } from '../../screens/hands.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { place } from '../places.ts';
import { handPlace } from './hints.ts';
import { tabletOnTable } from './tablet.ts';

/** What can be seen of the night between curtain and bar. */
const pane = 'M358 41H394V99H358z';
const twinkle = (x: number, y: number, size: number, at: number): Layer => ({
  draw: [{ path: 'M0-5C.6-1.2 1.2-.6 5 0C1.2.6.6 1.2 0 5C-.6 1.2-1.2.6-5 0C-1.2-.6-.6-1.2 0-5z', fill: '#FFFBE0' }],
  x,
  y,
  scale: 0,
  keys: { [at]: { scale: 0 }, [at + 12]: { scale: size }, [at + 24]: { scale: 0 } },
});
/** Somebody is awake out there: stars twinkle, and now and then one falls. */
clip('nightSky', {
  frames: 168,
  layers: [
    {
      draw: [
        { path: 'M0 0L26-17', line: shades([0, 0], [26, -17], '#FFFBE0', 'rgba(255,251,224,0)'), width: 1.8 },
        { path: oval(0, 0, 2), fill: '#FFFFFF' },
      ],
      mask: pane,
      x: 420,
      y: 32,
      from: 120,
      to: 136,
      keys: { 136: { x: 332, y: 90 } },
    },
    twinkle(376, 52, 1.1, 4),
    twinkle(364, 94, 0.8, 40),
    twinkle(411, 60, 0.8, 66),
    twinkle(392, 119, 0.9, 92),
    twinkle(376, 52, 0.9, 140),
  ],
});

/** The sun rises while the dark lifts. */
clip('sunlight', {
  labels: { rises: 1 },
  layers: [{ show: 'morning', closed: true, ...fades({ 1: 0, 25: 1 }) }],
  scripts: { 0: stopHere, 25: stopHere },
});

clip('Step1', {
  layers: [
    // Beside the stage, until a finger brings them in.
    { name: 'bigHand', show: bigHand, x: 1265, y: 104.5, scale: 0.8, turn: 23.2 },
    { name: 'dragObj', show: 'tytyytyjjj', x: 1083.5, y: 166.4 },
    { name: 'Dbaby', show: 'Mc_Babyhint', x: 965.3, y: 229.7, scale: 0.558 },
    { name: 'hand1', show: 'handCursor_level1', ...handPlace },

    ...cornerButtons,
    { name: 'dreamOpens', show: 'dreamOpens' },
    { name: 'dreamCloses', show: 'dreamCloses', closed: true },

    { name: 'hitTab1', ...place(739.1, 383.9, 118, 88) },
    { name: 'hitTab', ...place(545.8, 211.6, 50, 36) },
    { name: 'hitFace', ...place(600, 208, 60, 97) },
    { name: 'hitBaby3', ...place(423.1, 342.3, 112.1, 240.8) },
    { name: 'hitRug', ...place(430, 421, 356, 84) },
    { name: 'hitBaby2', ...place(566.8, 170, 92, 159.6) },
    { name: 'hintH', show: 'hint_bubble_tvy_step1', x: 246, y: 221, scale: 0.836 },
    { name: 'tablet_zoom', show: 'ytytyty', x: 390.3, y: -101.7, pivotY: -366.9, scale: 0.95 },

    // The night covers what follows.
    { name: 'blackPatch', show: 'mc_black_patch_step1', x: 400.2, y: 235.8, scaleX: 1.165, scaleY: 0.89 },
    { name: 'arrowLeft', show: 'arrow11', x: 254.8, y: 353.5, scale: 0.671, turn: -45.2 },
    { name: 'arrowRight', show: 'arrow11', x: 625.3, y: 359.6, scale: 0.706, skewX: 45.2, skewY: -134.8 },

    { name: 'baby3', show: 'Mc_BabystandingSTEP01', x: 428.5, y: 353, scale: 0.565 },
    { name: 'baby1', show: 'Mc_Babystnd34_R', x: 182, y: 276, scale: 0.496, skewY: 180 },
    // She lays it on her blanket, far enough away that a finger can bring it back to her.
    { name: 'remote1', show: 'mc_tv_remote_with_shadow', x: 536, y: 283, scale: 0.98, turn: -5.4 },
    { name: 'remote', show: 'mc_tv_remote_with_shadow', x: 270, y: 241, scale: 1.05, turn: 3.1 },
    { name: 'baby2', show: 'Mc_Babysittingnightdress', x: 556.3, y: 201.1, scale: 0.418, skewX: 0.2, skewY: -179.8 },

    { name: 'clock', show: 'mc_clock', x: 754.9, y: 328.5, scale: 0.988 },
    { name: 'bedSheet', show: 'trtrtrt', x: 484.9, y: 277.7, pivotX: 139.8, pivotY: 83.7, scale: 0.857 },
    // Side by side on the wall, each large enough to be known for what it is.
    { name: 'machine', show: 'mc_airfreshner', x: 665, y: 103, scale: 1.6, turn: 0.8 },
    { name: 'lightSwitch', show: 'Switch', x: 707, y: 105, scaleX: 1.5, scaleY: 1.5, skewX: 0.8, skewY: 170.6 },
    { show: '_141', x: 692, y: 90, scaleX: 0.19, scaleY: 0.22 },
    { name: 'tablet', show: tabletOnTable, x: 748, y: 378.9, scaleX: 0.598, scaleY: 0.915, skewX: 63.6, skewY: 17.1 },
    { name: 'tv', show: 'tv1', x: 247.9, y: 186.6, scale: 0.997 },
    { name: 'door', show: 'door01', x: 112.1, y: 206.7, scale: 0.95 },
    { name: 'morning', show: 'sunlight' },
    { show: 'nightSky' },
    { show: 'bg_01', x: -8, y: -4.8, scale: 1.02 },
  ],
});
