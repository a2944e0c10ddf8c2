// The shoes of Tivvy's wardrobe: number 1 is a ballet slipper, the others each have a cut of their own. Drawn on her right
// foot, which hangs from its ankle at (0, 0); the ankle's place stays free.
import { at, fill, form, inside, line, oval, shine, type Tone } from '../drawing.ts';
import { gold, shoes, silver } from '../palette.ts';
import { slipper } from './body.ts';
import { bow } from './dress.ts';
import { flower, heart, star } from './nature.ts';

/** From the toes up to the ankle, as far as the foot is covered. */
const low = 'M-13.5 14C-17 21-15 32-1 33C12 32 16 22 12 13C9 18 6 20 0 20C-6 20-10 18-13.5 14z';
const closed = 'M-9 3C-15 10-17 20-15 26C-13 32-7 33.5-1 33.5C6 33.5 12 31 14 25C15 18 13 10 8 3Q0 7-9 3z';
const boot = 'M-9.5 0C-11 6-15.5 12-15.5 22C-15.5 30-9 33.5-1 33.5C7 33.5 14 30 14 21C14 12 10 7 8.5 2Q0 5-9.5 0z';

const gleam = shine('M-10 24q1 4 5 5', 2.2, 0.7);
const sole = (tone: Tone) => line('M-14.5 28C-10 34 8 34.5 13 28', tone[3], 2.4, 0.8);
const strap = (tone: Tone, y: number) =>
  line(`M-10.5 ${y}Q0 ${y + 6} 9.5 ${y - 1}`, tone[3], 5) + line(`M-10.5 ${y}Q0 ${y + 6} 9.5 ${y - 1}`, tone[1], 2.8);

const white: Tone = ['#ffffff', '#ffffff', '#e6ebf5', '#8a93ad'];

const cuts: readonly ((tone: Tone) => string[])[] = [
  (tone) => [slipper(tone)],
  (tone) => [
    form(low, tone),
    gleam,
    strap(tone, 9),
    at(0, 23, {}, flower(7, ['#ffe0ec', '#ff9cc4', '#ee6a9f', tone[3]])),
  ],
  (tone) => [
    form(closed, tone),
    gleam,
    sole(tone),
    at(0, 20, {}, form(star(7.5), ['#ffffff', '#fff6d8', '#ffe39a', tone[3]], 1.4)),
  ],
  (tone) => [
    form(closed, tone),
    inside(closed, fill('M-18 26C-8 20 8 20 18 26V40H-18z', '#fff')),
    line('M-15 26C-8 20.5 8 20.5 14 26', tone[3], 1.2, 0.6),
    line('M-5.5 9.5L4.5 13M5 9L-5 13M-6 14L5 18M6 13.5L-5.5 18', '#fff', 2.2),
    sole(tone),
  ],
  (tone) => [form(low, tone), gleam, strap(tone, 6), strap(tone, 12), at(-0.5, 21, { scale: 0.42 }, bow(white, gold))],
  (tone) => [
    form(boot, tone),
    gleam,
    sole(tone),
    line('M-8.8 2Q0 6 8 3.6', '#fff', 4.4),
    at(0, 17, {}, form(heart(9), ['#ffffff', '#ffe0ef', '#ffb9d8', tone[3]], 1.3)),
  ],
  (tone) => [
    form(boot, tone),
    inside(boot, fill('M-20 15Q0 21 20 14V8Q0 14-20 8z', tone[0], 0.75)),
    gleam,
    sole(tone),
    at(0, 21, {}, form(oval(0, 0, 3.4), gold, 1.2)),
  ],
  (tone) => [
    form(closed, tone),
    gleam,
    sole(tone),
    line('M-14 18Q-8 14-3 18T8 18T14 17', '#fff', 2, 0.85),
    at(0, 8.5, {}, form(oval(0, 0, 4, 3.2), white, 1.2)),
  ],
  (tone) => [
    form(low, tone),
    gleam,
    strap(silver, 8),
    at(-0.5, 24, {}, fill(star(6, 4, 0.32), '#fff6c4')),
    fill(oval(-8, 20, 1), '#fff') + fill(oval(7, 21, 1), '#fff') + fill(oval(5, 29, 0.9), '#fff'),
  ],
];

/** Shoe 1 to 9, without a foot in it. */
export const shoe = (number: number) => cuts[number - 1]!(shoes[number - 1]!).join('');
