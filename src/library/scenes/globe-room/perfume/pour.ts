// The jar is tipped over Tivvy's open bottle. What runs out of it fills the bottle to the brim, and the empty jar swings back to
// its burner.

import { oval } from '../../../../kit/path.ts';
import type { Key, Layer } from '../../../../kit/plan.ts';
import { perfumeBottle } from '../../../art/globe-outlines.ts';
import { jarBack, jarFront } from '../../../art/globe-room.ts';
import { everyFrame } from '../../../keys.ts';
import { ends } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { body, foot, neck, waist } from './bottle.ts';
import { tinted } from './colours.ts';

clip('jaranidropcopy', { frames: 3, layers: [{ show: jarFront, y: 2.1 }] });
clip('jaranidropcopy2', { frames: 3, layers: [{ show: jarBack, x: -1.3, y: -63.8 }] });

/** The jar, tipped more and more until it is empty; then it swings back to its burner. */
const tipping = (show: string): Layer => ({
  show,
  x: 162,
  y: -140,
  scale: 2,
  turn: -83,
  keys: {
    3: { x: 158, y: -146, turn: -90 },
    27: { x: 152, y: -156, turn: -99 },
    33: { x: 485, y: -76, turn: 0, scale: 1.98 },
  },
});
/** Its belly lies to the right of its neck. */
const insideJar = (frame: number) => oval(180 - frame * 0.3, -140 - frame * 0.6, 114, 126);

/** The stream falls from the lip of the jar into the neck; its end rises with what is in the bottle. */
const lip = -104;
const downTo = (y: number): Key => ({ scaleY: (y - lip) / 124 });

clip('mc_perfume_bottle_nocap', {
  layers: [
    body,
    {
      name: 'liquid4',
      show: 'tyytytscs',
      x: 20,
      y: lip,
      pivotY: -62,
      ...downTo(-70),
      to: 26,
      keys: { 3: downTo(100), 24: downTo(42), 26: downTo(-80) },
    },
    tipping('jaranidropcopy'),
    {
      name: 'mixingJar1',
      show: 'jaranidrop',
      x: 170,
      y: -92,
      scale: 2,
      mask: everyFrame(0, 27, insideJar),
      to: 27,
      keys: { 15: { y: -58, turn: -2 }, 27: { y: 4, turn: -5 } },
    },
    tipping('jaranidropcopy2'),
    {
      name: 'liquid5',
      show: 'clo',
      x: 16,
      y: 106,
      scale: 0.06,
      mask: perfumeBottle.inside,
      from: 3,
      keys: { 7: { scale: 0.5 }, 14: { y: 78, scale: 0.9 }, 20: { y: 54, scale: 1 }, 24: { y: 42, turn: 1 } },
    },
    {
      name: 'liquid6',
      show: 'color',
      x: 16,
      y: 152,
      mask: perfumeBottle.inside,
      from: 7,
      keys: { 14: { y: 123 }, 24: { y: 87 } },
    },
    waist,
    foot,
    neck,
  ],
  scripts: {
    0: tinted({ liquid4: 'finalColor', mixingJar1: 'finalColor' }),
    3: tinted({ liquid5: 'finalColor' }),
    7: tinted({ liquid6: 'finalColor' }),
    33: ends((game) => game.solutionInPerfumeBottle()),
  },
});
