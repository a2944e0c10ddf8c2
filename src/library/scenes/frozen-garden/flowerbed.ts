// What Zir and Zazor bring into the frozen garden: the rainbow, and a bed of flowers whose seven buds open one after the other.

import type { Layer, Script } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';

/** It waits to be shown, and whoever taps it means what lies behind. */
const waits: Script = (me) => {
  me.stop();
  me.open = false;
};

clip('rainbow8', {
  layers: [{ show: 'rainbowice', x: -128.9, y: -62.5 }],
  scripts: { 0: waits },
});

interface Bud {
  x: number;
  y: number;
  scaleX: number;
  scaleY?: number;
  skewX: number;
  skewY?: number;
}
/** A closed bud that leaps open, a third too large at first. */
function opens(at: number, { scaleX, scaleY = scaleX, skewX, skewY = skewX, ...where }: Bud): Layer {
  const sized = (by: number) => ({ scaleX: scaleX * by, scaleY: scaleY * by });
  return {
    show: 'yuyuuy',
    mode: 'single',
    ...where,
    ...sized(1),
    skewX,
    skewY,
    keys: {
      [at - 4]: sized(1),
      [at - 1]: sized(0.88),
      [at]: { ...sized(1.1), start: 1, jump: true },
      [at + 2]: sized(1.33),
      [at + 6]: sized(1),
    },
  };
}

clip('fula11', {
  frames: 75,
  layers: [
    { show: 'erergfg', x: 352.5, y: 22.3 },
    opens(30, { x: -251.7, y: 79, scaleX: 0.535, skewX: 5, skewY: -175 }),
    opens(24, { x: -411.4, y: 35.1, scaleX: 0.495, skewX: -11.3 }),
    { show: 'Bitmap170', x: -592, y: -12 },
    opens(30, { x: -292.6, y: -3.4, scaleX: 0.325, skewX: 42.2, skewY: -137.8 }),
    opens(24, { x: -380.4, y: -23.4, scaleX: 0.325, skewX: 7 }),
    { show: 'rttrerh', x: -444.5, y: -60.5 },
    { show: 'Symbol127', x: -289, y: 33 },
    { show: 'Bitmap176', x: 373, y: 47 },
    { show: 'Bitmap175', x: 433, y: -58 },
    opens(48, { x: 465.9, y: 63.3, scaleX: 0.325, skewX: -66.4 }),
    { show: 'Bitmap172_1', x: 323, y: -28 },
    { show: 'Bitmap174', x: 207, y: 15 },
    opens(48, { x: 386.6, y: -4.2, scaleX: 0.325, skewX: 7 }),
    opens(42, { x: 319.9, y: 34.1, scaleX: 0.544, skewX: -10.2 }),
    { show: 'Bitmap173', x: 183, y: -160 },
  ],
  scripts: { 0: waits },
});
