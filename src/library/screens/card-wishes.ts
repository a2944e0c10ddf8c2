// What awaits the child in each chapter, for those who cannot read its card yet: three things in bubbles under the words.

import type { Layer } from '../../kit/plan.ts';
import { oval } from '../../kit/still.ts';
import { clip } from '../symbols.ts';

clip('cardBubble', {
  layers: [
    {
      draw: [
        {
          path: oval(0, 0, 46),
          fill: {
            from: [-14, -16, 4],
            to: [0, 0, 46],
            stops: [
              [0, 'rgba(255,255,255,0.95)'],
              [0.7, 'rgba(255,236,250,0.85)'],
              [1, 'rgba(214,226,255,0.9)'],
            ],
          },
          line: '#FFFFFF',
          width: 2.5,
        },
        { path: 'M-34-16Q-28-30-14-36', line: '#FFFFFF', width: 5 },
      ],
    },
  ],
});

const bow = (radius: number) => `M${-radius} 14A${radius} ${radius} 0 0 1 ${radius} 14`;
const rainbow: Layer = {
  draw: ['#FF7F9F', '#FFB067', '#FFE26B', '#8FDC7A', '#6FC3F2', '#B68CF0'].map((colour, index) => ({
    path: bow(33 - index * 4),
    line: colour,
    width: 4.4,
  })),
};

/** Her shoe with its hollow behind it. */
clip('emptyShoe', {
  layers: [
    { show: '_283', x: -16.3, y: -17.4, scale: 0.3 },
    { show: '_402', x: -9.4, y: -19.5, scale: 0.3 },
  ],
});
clip('cardShoes', {
  layers: [
    { show: 'emptyShoe', x: -17, turn: 22 },
    { show: 'emptyShoe', x: 17, skewX: -22, skewY: 158 },
  ],
});

/** Lying on a table, as it does in her room. */
clip('cardTablet', {
  layers: [{ show: 'phonetabcopy', scaleX: 0.56, scaleY: 0.86, skewX: 63.6, skewY: 17.1, centred: true }],
});

const violet = {
  from: [-6, -24, 2],
  to: [0, 0, 40],
  stops: [
    [0, '#C79BFF'],
    [0.6, '#8A4FE0'],
    [1, '#6A2BB0'],
  ],
} as const;
clip('cardNotes', {
  layers: [
    {
      draw: [
        {
          path: 'M-11 16V-20L19-27V10M-11-9L19-16',
          line: '#6A2BB0',
          width: 5,
        },
        { path: 'M-13-22L21-30V-18L-13-10z', fill: violet, line: '#6A2BB0', width: 2 },
        {
          path: 'M-27 18a9 7 -18 1 0 17-5a9 7 -18 1 0-17 5zM3 12a9 7 -18 1 0 17-5a9 7 -18 1 0-17 5z',
          fill: violet,
          line: '#6A2BB0',
          width: 2,
        },
      ],
    },
  ],
});

/** `y` is how much lower than the middle of its bubble it hangs. */
const thing = (show: string, scale: number, more: Partial<Layer> = {}): Layer => ({
  show,
  scale,
  centred: true,
  ...more,
});
const still = (start: number) => ({ mode: 'single', start }) as const;

/** For each chapter, and how high on the card there is room for them. */
const wishes: readonly (readonly [y: number, ...things: [Layer, Layer, Layer]])[] = [
  [345, thing('tv1', 0.56, { ...still(1), y: 4 }), thing('cardTablet', 0.85), thing('cardNotes', 1)],
  [358, thing('mc_parrot2', 1), thing('crown0', 1), thing('sdbb', 0.3, still(1))],
  [358, thing('Tivvy_Dress4', 0.42), thing('crown0', 1), thing('cardShoes', 1.2)],
  [368, thing('dsdsds', 2.6), thing('Tivvy_Necklace3', 0.85, { y: 10 }), thing('TivvyHairBow2', 0.9)],
  [385, rainbow, thing('crown0', 1), thing('sdbb', 0.3, still(1))],
];

wishes.forEach(([y, ...things], page) => {
  const room = 418 - y;
  const size = Math.min(1, room / 46);
  clip(`cardWishes${page + 1}`, {
    frames: 97,
    layers: things.flatMap((shown, index): Layer[] => {
      const rise = index % 2 ? 5 : -5;
      const floats = ({ y: lower = 0, ...layer }: Layer): Layer => {
        const rest = y + lower;
        return {
          ...layer,
          x: 400 + (index - 1) * 118,
          y: rest,
          keys: {
            24: { y: rest - rise, ease: 0.5 },
            48: { y: rest, ease: -0.5 },
            72: { y: rest + rise, ease: 0.5 },
            96: { y: rest, ease: -0.5 },
          },
        };
      };
      return [floats({ ...shown, scale: (shown.scale ?? 1) * size }), floats({ show: 'cardBubble', scale: size })];
    }),
  });
});
