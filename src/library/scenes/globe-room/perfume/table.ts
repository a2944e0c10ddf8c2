// The work table. It grows out of the perfume bottle in the room, stands close while the child mixes, and shrinks again.

import type { Key, Script } from '../../../../kit/plan.ts';
import { only } from '../../../album.ts';
import { touchable } from '../../../art/art.ts';
import { darkness } from '../../../art/bedroom.ts';
import { fades } from '../../../keys.ts';
import { ends, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { light } from '../../light.ts';
import { thing } from '../../places.ts';

// Three tiny bottles that are only pretty

for (const [name, picture] of Object.entries({ ffgf: '_440', ffgfcopy: '_446', ffgfcopy2: '_448' })) {
  thing(name, {
    frames: 4,
    layers: [
      { show: '_445', x: -8.5, y: -43.5, scale: 0.3 },
      { show: picture, x: -16, y: -10, scale: 0.3 },
    ],
  });
}

clip('spoonn', {
  layers: [
    { show: '_433', x: -84, y: -26, scale: 0.48 },
    { show: 'Bitmap116', x: -82, y: -12, scale: 0.48 },
  ],
});
thing('mc_spoon', {
  layers: [
    // It is thin, and fingers are not.
    touchable('M-95-42h190v84h-190z'),
    { show: 'spoonn' },
    { name: 'spoonGlow', show: 'Symbol120' },
  ],
});

const tiny = { y: -121.6, scale: 1.343 };
clip('ui8981copy', {
  layers: [
    { name: 'mixingJar', show: 'jaranicopy', x: 224.1, y: 123.4, scale: 0.621, skewY: 180 },
    { name: 'spoon', show: 'mc_spoon', x: 365.3, y: 160.9 },
    { name: 'perfumeBottle', show: 'perfume1copy', x: 63.6, y: 132.7, scale: 0.314, turn: -0.2 },
    { name: 'perfume1', show: 'bolleeel', x: 43.9, y: -22.4, scale: 0.78 },
    { name: 'perfume2', show: 'bolleeelcopy', x: 212.6, y: -22.4, scale: 0.78 },
    { name: 'perfume3', show: 'fggfgf', x: 372, y: -22.1 },
    { show: 'ffgf', x: 106.1, ...tiny },
    { show: 'ffgfcopy', x: 211.9, ...tiny },
    { show: 'ffgfcopy2', x: 317.6, ...tiny },
    { show: '_420', x: -83, y: -200 },
    { show: '_419', x: -152, y: -248 },
  ],
});

// It opens and closes.

const [covers, open, closing, closed] = [6, 11, 12, 23];
/** Behind the table, nothing of her sticks out. */
const tivvyIsSeen =
  (seen: boolean): Script =>
  (_me, { currentBaby }) => {
    if (currentBaby) currentBaby.visible = seen;
  };
/** In the middle of the stage, and where the bottle stands in the room. */
const close: Key = { x: 38.5, y: -2.3, scaleX: 1.59, scaleY: 1.34, opacity: 1 };
const nearer: Key = { ...close, scaleX: 1.67, scaleY: 1.4 };
/** It is there as long as the table lies before all else: nobody is seen through it. */
const shade = (deepest: number) => fades({ 1: 0, 7: deepest, [closing]: deepest, [closing + 4]: 0 });
const far: Key = { x: 611, y: 260, scaleX: 0.397, scaleY: 0.334, opacity: 0 };

clip('mc_perfumeMaking_zoom', {
  labels: { mixPerfume: open, perfumeZoomOut: closing, b1: closing + 1 },
  layers: [
    {
      name: 'hint',
      show: 'mc_perfume_making_zoom_hint',
      x: 41.7,
      y: 289.4,
      scaleX: 1.859,
      scaleY: 1.335,
      ...only(open),
    },
    {
      name: 'p1',
      show: 'ui8981copy',
      ...far,
      pivotX: 214,
      pivotY: 3,
      from: 1,
      to: closed - 1,
      keys: {
        3: { opacity: 1 },
        7: { ...nearer, ease: 0.5 },
        [open]: close,
        [closing]: { ...nearer, jump: true },
        16: far,
      },
    },
    // The room steps back into green shade, all of it: the scene shows this clip at less than half its size.
    { ...light('perfume'), x: -825.9, y: -507.6, scale: 8 / 0.468, ...shade(1) },
    { show: darkness, x: 20, y: 5, scale: 1.6, ...shade(0.5) },
  ],
  scripts: {
    0: stopHere,
    [covers]: tivvyIsSeen(false),
    [open]: ends((game) => game.setPerfumeHint()),
    [closing]: (me) => {
      const table = me.part('p1');
      table.part('mixingJar').stopAt('empty_jar');
      table.part('perfumeBottle').stopAt(3);
    },
    [closing + 2]: tivvyIsSeen(true),
    [closed]: ends((game) => game.perfumeZoomedOut()),
  },
});
