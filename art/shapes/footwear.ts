// The shoes of Tivvy's wardrobe: number 1 is a ballet slipper, the others each have a cut of their own. Drawn on her right
// foot, which hangs from its ankle at (0, 0); the ankle's place stays free.
import { cord, fill, form, line, oval, shine, type Tone } from '../drawing.ts';
import { gold, shoes, silver } from '../palette.ts';
import { at, inside } from '../places.ts';
import { slipper } from './body.ts';
import { bow } from './dress.ts';
import { flower, heart, star } from './nature.ts';

/** From the toes up to the ankle, as far as the foot is covered; behind it, what is seen of an empty shoe. */
const cutsOfShoe = {
  low: {
    front:
      'M-14.5 15C-18.5 21-18.5 30-14 32.6C-8 34.6 6 34.6 11.6 32.6C16.4 30 16 20 12.6 14C9 19 6 21 0 21C-6 21-10 19-14.5 15z',
    back: 'M-9.4 18.6C-9.6 12-5 3 1 2C8 1 13 6 12.6 14C9 19 6 21 0 21C-4 21-7 20.4-9.4 18.6z',
    hollow: 'M-7.4 18.6C-7.4 13-3.4 5.6 1.4 4.8C6.6 4 10.4 8 10 13.6C8 17 5 20 0 20C-3.6 20-5.6 19.8-7.4 18.6z',
  },
  closed: {
    front: 'M-10 8C-14 13-17 19-16.8 25C-16.4 32.4-9 35-1 35C8 35 15.4 32.4 15.6 25C15.8 19 13 12.6 9 7.4Q0 12-10 8z',
    back: 'M-8.2 9.4C-7.4 3.6-3.6-.6 1.6-.6C7-.6 9.8 3 9 7.4Q0 12-8.2 9.4z',
    hollow: 'M-6.2 8.8C-5.2 4.4-2.4 1.8 1.8 1.8C5.8 1.8 7.6 4 7 7.4Q0 10.6-6.2 8.8z',
  },
  boot: {
    front:
      'M-9.8 1C-10.4 8-12 12-14 16C-17.4 22-17.6 27-15.6 30C-12.6 34-7 35.2-1 35.2C6 35.2 12.4 34 14.8 30C16.8 26 16 20 12.6 15C10.4 11 9.6 7 9 2.4Q0 5.6-9.8 1z',
    back: 'M-5.6 3.4C-4.4 0-2-1.8 1.6-1.8C6-1.8 9.4-.4 9 2.4Q2 5.6-5.6 3.4z',
    hollow: 'M-3.8 3C-2.8 1-1 .2 1.8 .2C5 .2 7.4 1 7.2 2.2Q2 4.4-3.8 3z',
  },
} as const;
type Cut = keyof typeof cutsOfShoe;
const { low, closed, boot } = Object.fromEntries(
  Object.entries(cutsOfShoe).map(([name, { front }]) => [name, front]),
) as Record<Cut, string>;

const gleam = shine('M-13.4 22q-.6 3 1.4 5', 2.2, 0.7);
/** A pale sole, and the cap over the toes. */
const sole = (tone: Tone) =>
  inside(closed + boot, [
    line('M-20 26.5Q-1 40.5 19 26.5', '#fffdf6', 5.4) + line('M-20 23.6Q-1 37.4 19 23.6', tone[3], 1.2, 0.8),
  ]);
const toeCap = (tone: Tone) =>
  inside(closed + boot, fill('M-20 40V25C-10 16.6 9 16.6 19 25V40z', tone[0], 0.75)) +
  line('M-16.4 23.5C-10 17 9 17 15 23', tone[3], 1.3, 0.75);
const strap = (tone: Tone, y: number) => cord(`M-10.5 ${y}Q0 ${y + 6} 9.5 ${y - 1}`, tone, 5, 2.8);

const white: Tone = ['#ffffff', '#ffffff', '#e6ebf5', '#8a93ad'];

const cuts: readonly ((tone: Tone) => string[])[] = [
  (tone) => [slipper(tone)],
  (tone) => [form(low, tone), gleam, strap(tone, 9), at(0, 23, flower(7, ['#ffe0ec', '#ff9cc4', '#ee6a9f', tone[3]]))],
  (tone) => [
    form(closed, tone),
    toeCap(tone),
    gleam,
    sole(tone),
    at(0, 20, form(star(7.5), ['#ffffff', '#fff6d8', '#ffe39a', tone[3]], 1.4)),
  ],
  (tone) => [
    form(closed, tone),
    toeCap(['#ffffff', '', '', tone[3]]),
    line('M-5.5 12L4.5 15M5 11.6L-5 15M-6 16L5 19M6 15.6L-5.5 19', '#fff', 2.2),
    sole(tone),
  ],
  (tone) => [form(low, tone), gleam, strap(tone, 6), strap(tone, 12), at(-0.5, 21, { scale: 0.42 }, bow(white, gold))],
  (tone) => [
    form(boot, tone),
    toeCap(tone),
    gleam,
    sole(tone),
    line('M-8.8 2Q0 6 8 3.6', '#fff', 4.4),
    at(0, 17, form(heart(9), ['#ffffff', '#ffe0ef', '#ffb9d8', tone[3]], 1.3)),
  ],
  (tone) => [
    form(boot, tone),
    inside(boot, fill('M-20 15Q0 21 20 14V8Q0 14-20 8z', tone[0], 0.75)),
    gleam,
    sole(tone),
    at(0, 21, form(oval(0, 0, 3.4), gold, 1.2)),
  ],
  (tone) => [
    form(closed, tone),
    toeCap(tone),
    gleam,
    sole(tone),
    line('M-14 18Q-8 14-3 18T8 18T14 17', '#fff', 2, 0.85),
    at(0, 8.5, form(oval(0, 0, 4, 3.2), white, 1.2)),
  ],
  (tone) => [
    form(low, tone),
    gleam,
    strap(silver, 8),
    at(-0.5, 24, fill(star(6, 4, 0.32), '#fff6c4')),
    fill(oval(-8, 20, 1), '#fff') + fill(oval(7, 21, 1), '#fff') + fill(oval(5, 29, 0.9), '#fff'),
  ],
];

const kinds: readonly Cut[] = ['low', 'low', 'closed', 'closed', 'low', 'boot', 'boot', 'closed', 'low'];

/** What is seen behind an empty shoe: its heel, and that it is hollow. */
export function shoeBack(number: number): string {
  const { back, hollow } = cutsOfShoe[kinds[number - 1]!];
  const [, mid, dark, edge] = shoes[number - 1]!;
  return form(back, [mid, mid, dark, edge]) + fill(hollow, edge) + fill(hollow, '#2a1030', 0.35);
}

/** Shoe 1 to 9, without a foot in it. */
export const shoe = (number: number) => cuts[number - 1]!(shoes[number - 1]!).join('');
