// The soap bubbles that carry dresses, stockings and shoes, and how a bubble bobs. The thing inside is hidden while Tivvy
// wears it or a finger carries it; then the bubble floats on empty.

import type { Layer } from '../../../../kit/plan.ts';
import { tallStar } from '../../../art/make-up-room.ts';
import { clip } from '../../../symbols.ts';
import { type Kind, kinds, named } from './items.ts';

/** Bubbles are shown the other way round and tilted by so much; what is in them leans against that. */
export const tilt = 16.7;

/** Where the middle of a bubble lies in its own points. */
const middle = { x: -4, y: -9 };

const inside: Readonly<Record<Kind, Readonly<Record<string, Layer>>>> = {
  Dress: { Dress: { show: 'sleepingdressall', ...middle, pivotY: 39.3, scale: 1.407, turn: -tilt } },
  Stocking: {
    Stocking11: { show: 'socks21', x: 24, y: -14, scale: 0.62, turn: -tilt - 5 },
    Stocking12: { show: 'socks21', x: -34, y: -6, scale: 0.62, turn: -tilt + 5 },
  },
  Shoe: {
    Shoe11: { show: 'shoes1', x: 50, y: -22, scale: 3.7, skewX: -33.1, skewY: 146.9, pivotX: 10, pivotY: 12 },
    Shoe12: { show: 'shoes1', x: -58, y: 5, scale: 3.7, turn: -4.6, pivotX: 10, pivotY: 12 },
  },
};

const gloss: readonly Layer[] = [
  { show: 'Bitmap113', x: 33, y: -113 },
  { show: 'Bitmap114', x: -12, y: 99 },
];
const skin: Layer = { show: 'ttrrt', x: middle.x + 0.5, y: middle.y - 2.2, scale: 2.797 };

/** One bubble after the other glints. */
const turnOf = 12;
clip('bubbleGlints', {
  frames: 8 * turnOf,
  layers: [
    {
      show: tallStar,
      x: 70,
      y: -88,
      scale: 0.4,
      opacity: 0,
      to: 18,
      keys: { 6: { opacity: 1, scale: 4, turn: 30 }, 18: { opacity: 0, scale: 1, turn: 80 } },
    },
  ],
});

/** Up and down in a second, slowest at both ends. */
export const bobbing = (layer: Layer): Layer => {
  const up = (by: number, ease = 0) => ({ y: (layer.y ?? 0) - by, ease });
  return {
    ...layer,
    keys: { 3: up(1.2, -0.6), 9: up(6.6), 12: up(7.9, 0.6), 15: up(6.6, -0.6), 21: up(1.2), 24: up(0, 0.6) },
  };
};

/** Where a bubble hangs in its floating clip. */
export const hung = { x: 8.5, y: 9.7, scale: 0.629, skewX: -tilt, skewY: 180 - tilt } as const;

for (const kind of kinds) {
  const pictures = Object.entries(inside[kind]);
  for (const { name: item, index, floating, bubble } of named(kind)) {
    clip(bubble, {
      ...(kind === 'Dress' && { frames: 8, labels: { Dress: 0, vsdvds: 1 } }),
      layers: [
        { show: 'bubbleGlints', start: index * turnOf },
        ...gloss,
        ...pictures.map(([name, picture]) => ({ name, ...picture })),
        skin,
      ],
      scripts: {
        0: (me) => {
          me.stop();
          for (const [name] of pictures) me.part(name).stopAt(item);
        },
      },
    });
    clip(floating, { layers: [bobbing({ name: 'bubble2', show: bubble, ...hung })] });
  }
}
