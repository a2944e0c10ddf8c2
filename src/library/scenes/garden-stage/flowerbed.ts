// The flowerbed along the front of the stage. As Zazor's sparkles pass, its nine buds open one after the other, and the next
// time they close again.

import { times } from '../../../kit/list.ts';
import type { Key, Layer } from '../../../kit/plan.ts';
import { only } from '../../album.ts';
import { sparkleTrail } from '../../characters/fairies/sparkles.ts';
import { still } from '../../characters/figure.ts';
import { tulip } from '../../screens/props.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { gardenBud, inBloom, opens, shut } from '../flowers.ts';
import { petal } from '../petals.ts';

const [open, closing, closed] = [25, 26, 52];

/** Each opens in the first sweep and closes in the second. */
interface Flower extends Layer {
  opens: number;
  closes: number;
}
const [large, little] = [gardenBud, tulip];
const flowers: readonly Flower[] = [
  { show: large, x: 383.5, y: -64, scale: 0.88, opens: 22, closes: 46 },
  { show: little, x: 323.5, y: -14, scale: 0.72, opens: 19, closes: 44 },
  { show: large, x: 194.5, y: -58, scale: 0.94, opens: 17, closes: 42 },
  { show: little, x: 88.1, y: -24, scale: 0.8, opens: 14, closes: 42 },
  { show: large, x: -15.8, y: -66, scaleX: -0.9, scaleY: 0.9, opens: 11, closes: 36 },
  { show: little, x: -149.1, y: -18, scale: 0.74, opens: 8, closes: 30 },
  { show: large, x: -240.3, y: -56, scaleX: -0.92, scaleY: 0.92, opens: 6, closes: 30 },
  { show: large, x: -456.1, y: -62, scaleX: -0.86, scaleY: 0.86, opens: 2, closes: 27 },
  { show: little, x: -507.9, y: -22, scale: 0.8, opens: 3, closes: 27 },
];
const growing = flowers.flatMap(({ opens: first, closes, ...flower }): Layer[] => [
  { ...opens(flower, first, Math.min(first + 6, open)), to: open - 1 },
  // They do not nod together.
  { ...flower, show: `${flower.show} nods`, start: (first * 7) % 72, ...only(open) },
  {
    ...flower,
    ...still(inBloom),
    from: closing,
    keys: { [closes]: { start: shut }, [closes + 3]: { turn: 8 }, [closes + 6]: { turn: 0 } },
  },
]);

/** Open flowers nod as long as nothing happens to them. */
for (const show of [large, little]) {
  clip(`${show} nods`, {
    frames: 72,
    layers: [
      { show, ...still(inBloom), y: 60, pivotY: 60, keys: { 18: { turn: 3 }, 54: { turn: -3 }, 71: { turn: 0 } } },
    ],
  });
}

/** Petals that the spell has whirled up sink for two seconds. They turn into view and out of it: half faded, pink
 * is grey on green. */
const sinking = times(24, (index): Layer => {
  const across = (index * 373) % 800;
  // None passes before Tivvy's face, in the middle.
  const [x, y] = [-520 + across + (across > 360 ? 240 : 0), -640 + ((index * 97) % 330)];
  const side = index % 2 ? 1 : -1;
  const size = 1.8;
  return petal(index, (index * 5) % 14, 46, size, (step) => ({
    x: x + side * (step % 2 ? 30 : -14),
    y: y + 75 * step,
    turn: side * 70 * step,
    scaleX: step % 4 ? size : 0,
  }));
});
clip('petals sink', { layers: sinking, scripts: { 61: stopHere } });

/** The sparkles come from the left and go out on the right. */
const sweep: Record<number, Key> = {
  2: { x: -364.3, opacity: 1 },
  4: { x: -298 },
  14: { x: 33.5 },
  19: { x: 199.3 },
  [open]: { x: 317.4, opacity: 0 },
  [closing]: { x: -430.6, jump: true },
  30: { x: -298, opacity: 1 },
  45: { x: 199.3 },
  51: { x: 317.4, opacity: 0 },
  [closed]: {},
};
const along = (layer: Layer): Layer => ({ ...layer, x: -430.6, opacity: 0, keys: sweep });

/** The long strips of leaves hide the feet of all that grows behind them. */
const greenery: readonly Layer[] = [
  ...['Bitmap140', 'Bitmap144', 'Bitmap145'].map((show, i): Layer => ({ show, x: -380 + i * 290, y: -22, scale: 0.5 })),
  ...['Bitmap142', 'Bitmap143', 'Bitmap141'].map((show, i): Layer => ({ show, x: -590 + i * 390, y: -40, scale: 0.5 })),
  ...[-423, -203.7, 60, 262, 470].map((x, i): Layer => {
    const inShade = i < 2 && { brightness: -0.15, cached: true };
    return { show: 'tyytty', x, y: -34 - (i % 2) * 8, scale: 0.95, ...inShade };
  }),
  ...[-540, -330, -96, 136, 300, 520].map((x, i): Layer => {
    const turn = i % 2 ? 24 : -20;
    return { show: 'Bitmap139', x, y: 8, pivotX: 35, pivotY: 112, scale: 0.5, turn };
  }),
];

clip('tytyjhjhjq', {
  labels: { flowerStop1: open, flowerPlay1: closing, f1: 27, flowerStop2: closed },
  layers: [
    along({ show: sparkleTrail, y: -70, pivotX: 58, pivotY: 12, scaleX: 0.9, scaleY: 1.2 }),
    { show: 'petals sink', from: 14, to: open, closed: true },
    ...growing,
    // One golden light runs along the bed with them.
    along({ show: 'honey-light', y: -60, centred: true, scaleX: 4.4, scaleY: 3 }),
    ...greenery,
  ],
  scripts: { 0: stopHere, [open]: stopHere, [closed]: stopHere },
});

// There is a surprise in them. Light wells up behind one flower after the other, and dust of gold rises from it.

const swells = 30;
/** From the middle of the stage to both sides. */
const hiding = [4, 2, 6, 0, 7].map((index) => flowers[index]!);
clip('surpriseInTheFlowers', {
  frames: hiding.length * swells,
  layers: hiding.flatMap(({ x, y = 0 }, index): Layer[] => {
    const comes = index * swells;
    const last = hiding.length * swells - 1;
    const wells: Layer = {
      show: 'honey-light',
      centred: true,
      x,
      y: y - 30,
      scaleX: 3,
      scaleY: 4.2,
      opacity: 0,
      from: comes,
      keys: { [comes + 14]: { opacity: 1 }, [Math.min(last, comes + 34)]: { opacity: 0 } },
    };
    const rises = [-44, 8, 52, -16, 30].map((aside, mote): Layer => {
      const begins = comes + 3 + mote * 4;
      return {
        show: 'gold-dust',
        centred: true,
        x: x! + aside,
        y: y - 40,
        scaleX: 1,
        scaleY: 1.4,
        opacity: 0,
        from: begins,
        keys: {
          [begins + 5]: { y: y - 80, opacity: 1 },
          [Math.min(last, begins + 20)]: { x: x! + 1.3 * aside, y: y - 210, opacity: 0 },
        },
      };
    });
    return [...rises, wells];
  }),
});
