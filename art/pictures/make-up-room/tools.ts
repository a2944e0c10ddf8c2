// What Tivvy is made up with. Each tool is a handle that serves all six shades and a tip in the shade's own colour, which also
// coats the pencil; the shelf shows it small, the finger carries it at almost twice that size.
import { cord, fill, form, line, oval, type Pictures, shine, type Tone } from '../../drawing.ts';
import { around, downwards, lit } from '../../paints.ts';
import { eyeLiners, eyeShadows, gold, lipsticks, mascaras } from '../../palette.ts';
import { anchored, at, centred, inside, numbered } from '../../places.ts';
import { heart, sparkle, star } from '../../shapes/nature.ts';
import { bristles, bullet, cream, ring, rose, tube, tuft } from '../../shapes/vanity.ts';

/** A colour with lighter and darker neighbours, for what is told as one colour only. */
function toneOf(colour: string): Tone {
  const parts = [1, 3, 5].map((start) => Number.parseInt(colour.slice(start, start + 2), 16));
  const mixed = (target: number, part: number) =>
    `#${parts
      .map((value) =>
        Math.round(value + (target - value) * part)
          .toString(16)
          .padStart(2, '0'),
      )
      .join('')}`;
  return [mixed(255, 0.45), mixed(255, 0.12), mixed(0, 0.18), mixed(0, 0.45)];
}

const shades = [1, 2, 3, 4, 5, 6];

// Mascara. The brush stands in front of nothing and runs down behind the handle's golden rod.

const lash = (shade: number): Tone => toneOf(mascaras[shade]!);

const wand = anchored(60, 271, [30, 0], 0.2, [
  cord('M0 0V12', gold, 3.6, 1.8),
  tube(51.5, 15, 4.6, rose, 0.6),
  ring(17.5, 4.9, 5.5, 1.5),
  at(0, 35, fill(heart(5.4), '#ffffff', 0.95)),
]);

const brush = (shade: number) =>
  anchored(53, 180, [26.5, 180], 0.12, cord('M0 1V-9', gold, 3.6, 1.8), bristles(14, 2.5, lash(shade), 6.6));

/** The bottle into which the wand is screwed, standing on its cap. */
const bottle = (shade: number) =>
  anchored(63, 335, [31.5, 329], 0.19, [
    tube(-1.2, -60, 4.6, lash(shade), 1.4, 0.4),
    ring(-1.4, 4.9, 4.6, 1.5),
    at(0, -34, fill(heart(6), '#ffffff', 0.9)),
    at(0, -46, fill(star(2, 4, 0.3), '#ffffff', 0.9)),
    at(0, -22, fill(star(2, 4, 0.3), '#ffffff', 0.9)),
  ]);

// Eyeliner. A level pencil whose lead points to the left; its colours are laid over it, so that each is painted in the one that
// it draws.

const lead = (tone: Tone) => cord('M2.2 0H6.8', tone, 2.8, 1.5) + line('M2.4-.3H6', tone[0], 0.6, 0.8);

const barrel = ([light, mid, dark, edge]: Tone) =>
  [
    fill('M19-5.1H88V5.1H19C17.6 2 17.6-2 19-5.1z', downwards(light, mid, mid, dark)),
    fill('M18.3-2H88V1.8H18.2z', '#ffffff', 0.28),
    line('M19-5.1H88M19 5.1H88M19-5.1C17.6-2 17.6 2 19 5.1', edge, 1.6),
    ...[34, 46, 58, 70].map((x) => at(x, 0, { turn: -90 }, fill(heart(4.6), '#ffffff', 0.9))),
  ].join('');

const pencil = anchored(653, 88, [2, 47], 0.16, [
  lead(toneOf(eyeLiners[1])),
  form('M7.5-1.6L19-4.9C17.6-2 17.6 2 19 4.9L7.5 1.6z', ['#fff0d6', '#f8cf9c', '#dc9f66', '#8a5230'], 1.6),
  barrel(rose),
  fill('M84-5.3H92V5.3H84z', downwards(gold[0], gold[1], gold[2])),
  line('M84-5.3H92M84 5.3H92M84-5.3V5.3M88-5.1V5.1', gold[3], 1.4),
  form('M92-5.3H97.5Q102.5-5 102.5 0Q102.5 5 97.5 5.3H92z', rose, 1.6),
]);
const pencilCoat = (shade: number) => anchored(653, 88, [2, 47], 0.16, barrel(toneOf(eyeLiners[shade]!)));

const pencilTip = (shade: number) => anchored(72, 27, [2.5, 12.7], 0.12, lead(toneOf(eyeLiners[shade]!)));

/** What it has drawn: a heart, filled in as a child does it. */
const drawnHeart = (shade: number) => {
  const [, mid, , edge] = toneOf(eyeLiners[shade]!);
  const outline = 'M0-5C-6-10-12.5-15-12.5-21.5C-12.5-29-3-31 0-23C3-31 12.5-29 12.5-21.5C12.5-15 6-10 0-5z';
  return anchored(141, 174, [70.5, 164], 0.205, [
    line(outline, edge, 3.8),
    line('M-9-25L-9.5-18.5L-4.5-24L-5-13.5L.5-20L0-9.5L5-20L5.5-13.5L9.5-23', mid, 3),
    line(outline, mid, 2),
  ]);
};

// Eye shadow. The palette is a golden shell: a mirror in its lid, four pans in its lower half.

/** The lower half of the palette, 70 points from its middle to both sides; pans in one shade, from light to deep. */
function pans([light, mid, dark, edge]: Tone): string {
  const pan = (x: number, y: number, wide: number, tall: number, colours: readonly string[]) => {
    const path = oval(x, y, wide, tall);
    return [
      fill(oval(x, y + 1.6, wide + 2.4, tall + 1.8), gold[3], 0.45),
      fill(path, lit(...colours)),
      fill(oval(x, y + tall * 0.34, wide * 0.62, tall * 0.4), around('#ffffff', 0.35)),
      line(path, edge, 2.8),
      shine(
        `M${x - wide * 0.58} ${y - tall * 0.35}Q${x - wide * 0.3} ${y - tall * 0.72} ${x + wide * 0.1} ${y - tall * 0.72}`,
        3.4,
        0.7,
      ),
    ].join('');
  };
  return [
    pan(-43, 19, 19, 15.5, ['#ffffff', light, light]),
    pan(0, 23, 24, 20, [light, mid, mid]),
    pan(43, 19, 19, 15.5, [mid, dark, dark]),
  ].join('');
}

const shell = 'M-66 2C-78 8-80 24-72 38C-62 56-38 68 0 70C38 68 62 56 72 38C80 24 78 8 66 2z';
const lid = 'M-62 0C-76-10-76-32-64-48C-50-66-24-74 0-74C24-74 50-66 64-48C76-32 76-10 62 0z';
const glass = 'M-53-8C-63-16-62-32-53-43C-41-57-20-63 0-63C20-63 41-57 53-43C62-32 63-16 53-8z';

const palette = centred(234, 239, 0.664, [
  at(0, 0, { scale: 0.97 }, [
    form(lid, rose, 4.6),
    fill(glass, downwards('#bfe8ff', '#eefaff', '#cfe0ff')),
    inside(glass, fill('M-52 4L-14-76H4L-34 4zM-16 4L22-76H28L-10 4z', '#ffffff', 0.65)),
    cord(glass, gold, 5.4, 2.4),
    form(shell, cream, 4.6),
    line('M-63 9C-71 14-72 25-66 35C-57 49-36 60 0 62C36 60 57 49 66 35C72 25 71 14 63 9z', gold[1], 2.4),
    form('M-24-5H24Q30-5 30 1Q30 7 24 7H-24Q-30 7-30 1Q-30-5-24-5z', gold, 4),
    at(0, 17, { scale: 0.98 }, pans(eyeShadows[1]!)),
  ]),
]);

const pansOver = (shade: number) => anchored(283, 118, [141.5, 0], 0.495, pans(eyeShadows[shade]!));

/** Something sparkles in the powder. */
const glitter = anchored(140, 90, [0, 0], 0.5, [
  at(46, 10, sparkle(11)),
  at(22, 30, sparkle(7)),
  at(58, 32, sparkle(6)),
  at(6, 12, sparkle(5)),
]);

const hairs: Tone = ['#fffaf0', '#f6dcc0', '#d3a680', '#8a5a3c'];

/** A level brush; its hairs point to the left. Between them and the handle it has a golden ring. */
const shadowBrush = anchored(375, 58, [0, 29], 0.22, [
  at(22, 0, { turn: -90 }, form(tuft(20.5, 5), hairs, 1.7)),
  line('M18-1.6L9-1.2M18 1.8L8 1.4', hairs[3], 1, 0.5),
  at(33, 0, { turn: -90 }, tube(0, -13, 3.9, gold, 0, 0)),
  form('M32-3.9C44-5.6 58-4.4 80-1.9Q82.5 0 80 1.9C58 4.4 44 5.6 32 3.9z', rose, 1.7),
  shine('M38-2Q48-3.2 60-2', 1.3, 0.75),
  at(46, 0.4, { turn: -90 }, fill(heart(4.4), '#ffffff', 0.9)),
]);

/** Powder that clings to the hairs of the brush; `length` of them are covered. Their tips lie at (0, 0). */
const dab = ([light, mid, dark, edge]: Tone, length = 14) =>
  inside(`M-2-9H${length - 2}Q${length + 2}-5 ${length - 1} 0Q${length + 2} 4 ${length - 2} 9H-2z`, [
    at(21.5, 0, { turn: -90 }, form(tuft(20.5, 5.4), [light, mid, dark, edge], 1.9)),
    shine(`M6-2.4Q${length * 0.5}-3.6 ${length * 0.8}-3`, 1.3, 0.8),
  ]);

const dabOnShelf = (shade: number) => anchored(82, 75, [4, 37.5], 0.165, dab(eyeShadows[shade]!, 11));
const dabInHand = (shade: number) =>
  anchored(46, 44, [4, 7], 0.36, at(0, 0, { turn: 37 }, dab(eyeShadows[shade]!, 11)));

// Lipstick.

const stick = anchored(88, 249, [44, 0], 0.2, [
  fill(oval(0, 3.2, 6, 1.9), gold[3]),
  tube(17, 3.4, 6.1, gold, -1.6, 0.6),
  tube(47, 19, 7.6, rose, -1.8),
  ring(21.6, 7.8, 3.6, 1.6),
  at(0, 34, fill(heart(8), '#ffffff', 0.95)),
]);

const lipColour = (shade: number) =>
  anchored(69, 138, [34.5, 118], [0.155, 0.168], bullet(18.6, 4.3, lipsticks[shade]!, 1.7));

const closedStick = anchored(70, 308, [35, 0], 0.184, [
  tube(54, 32, 5.1, rose),
  ring(34.5, 5.3, 5, 1.5),
  tube(29, 2.8, 5.1, cream, 0.8, 0.4),
  at(0, 16, fill(heart(7), rose[1])),
  at(0, 8.6, fill(star(1.8, 4, 0.3), rose[1])),
  at(0, 23.6, fill(star(1.8, 4, 0.3), rose[1])),
]);

export default {
  _488: wand,
  ...numbered('_489', shades, brush),
  ...numbered('_495', shades, bottle),
  _507: pencil,
  ...numbered('Bitmap160', shades.slice(1), pencilTip),
  ...numbered('pencilCoat1', shades, pencilCoat),
  ...numbered('_501', shades, drawnHeart),
  _538: palette,
  ...numbered('_533', shades.slice(1), pansOver),
  Bitmap165: glitter,
  _532: shadowBrush,
  ...numbered('_526', shades, dabOnShelf),
  ...numbered('Bitmap368', shades, dabInHand),
  _515: stick,
  ...numbered('_509', shades, lipColour),
  _508: closedStick,
} satisfies Pictures;
