// The seven hair styles of Tivvy's wardrobe and what she ties into them. Styles are drawn for the head of face.ts and lie
// over it, so nothing may fall into the face; number 1 is her own.
import { fill, form, line, oval, pen, shine, type Tone } from '../drawing.ts';
import { spread } from '../paints.ts';
import { gold, hairColours } from '../palette.ts';
import { at, both, inside, spots } from '../places.ts';
import { bow } from './dress.ts';
import { ear } from './face.ts';
import { beads, bunches, topHair as fullHair, strands } from './hair.ts';
import { flower, heart, leaf, star } from './nature.ts';

/** The highlights on each colour of hair. */
const glosses = ['#e0a878', '#fff8d8', '#ffc9a0', '#ffe3f0', '#9d8c96', '#ead9ff', '#f0c090'];

/** Without bunches at the sides the hair lies closer to the head. */
const topHair: typeof fullHair = (...look) => at(0, 0, { scale: [0.975, 1] }, fullHair(...look));

interface Hair {
  tone: Tone;
  gloss: string;
}

/** A coil of hair, its middle at (0, 0). */
const bun = ({ tone, gloss }: Hair, radius: number) =>
  [
    form(oval(0, 0, radius, radius * 0.92), tone),
    strands(
      `M${-radius * 0.7} ${radius * 0.25}C${-radius * 0.5} ${-radius * 0.7} ${radius * 0.6} ${-radius * 0.7} ${radius * 0.6} ${radius * 0.1}C${radius * 0.5} ${radius * 0.6} ${-radius * 0.3} ${radius * 0.5} ${-radius * 0.2} 0C${-radius * 0.1} ${-radius * 0.3} ${radius * 0.2} ${-radius * 0.2} ${radius * 0.2} ${radius * 0.1}`,
      tone,
    ),
    shine(
      `M${-radius * 0.55} ${-radius * 0.35}Q${-radius * 0.3} ${-radius * 0.72} ${radius * 0.1} ${-radius * 0.72}`,
      4,
      0.6,
      gloss,
    ),
  ].join('');

/** A lock that hangs beside the face on the left of the screen, down to `end`. */
const sideLock = ({ tone, gloss }: Hair, end: number, out = 93) =>
  [
    form(
      `M-72 10C-79 ${end * 0.4}-76 ${end * 0.8}-67 ${end}C-78 ${end + 4}-${out} ${end - 2}-${out} ${end * 0.6}C-${out + 1} 0-90-24-82-44z`,
      tone,
    ),
    strands(`M-82-20C-86 ${end * 0.3}-84 ${end * 0.7}-77 ${end - 6}`, tone),
    shine(`M-${out - 6} ${end * 0.15}Q-${out - 5} ${end * 0.35}-${out - 8} ${end * 0.5}`, 3.4, 0.5, gloss),
  ].join('');

/** Hair is tucked behind it, so that ear rings hang from something. */
const earInFront = inside('M-112 20H-83.5C-83 30-82.4 34-81.5 38C-80.4 52-76.4 66-70 78V90H-112z', ear);

const ring = (tone: Tone, width: number) => form(oval(0, 0, width, width * 0.32), tone);

/** A long lock, and a plait with a bow at its end: what can swing on its own. */
const looseLock = (hair: Hair) => sideLock(hair, 100, 91) + strands('M-88 30C-90 60-86 80-76 94', hair.tone);
function plait({ tone, gloss }: Hair) {
  const pieces = [0, 1, 2, 3, 4].map((piece) =>
    at(-97 + piece * 2.5, 20 + piece * 18, [
      form('M-15-9C-17 3-9 12 1 13C11 11 17 2 14-9C6-13-8-13-15-9z', tone),
      line('M-13-6Q-3-2 1 11M13-6Q7-2 1 11', tone[3], 1.3, 0.5),
      shine('M-10-4q-1 4 2 8', 2.6, 0.5, gloss),
    ]),
  );
  return [
    form('M-84-48C-112-36-116 0-108 16C-98 24-86 22-78 12z', tone),
    form('M-92 104C-98 110-94 118-88 120C-80 118-78 110-82 104z', tone),
    ...pieces.reverse(),
    at(-87, 103, { scale: 0.5 }, bow(['#fff0a0', '#ffcf4a', '#ee9f2a', '#a8680f'], gold)),
  ].join('');
}

const styles: readonly ((hair: Hair, hanging: (lock: string) => string, ear: string) => string[])[] = [
  ({ tone, gloss }) => [bunches(tone, gloss, beads)],
  // A ballerina's bun.
  (hair) => [
    at(0, -126, bun(hair, 32)),
    at(0, -103, ring(['#ffd0e2', '#ff94bd', '#ec6398', '#b93e72'], 22)),
    both(sideLock(hair, 52, 90)),
    topHair(hair.tone, hair.gloss, 'parted'),
  ],
  // Two little buns, like the ears of a bear.
  (hair) => [
    both(at(-58, -112, bun(hair, 30))),
    both(sideLock(hair, 34, 88)),
    topHair(hair.tone, hair.gloss, 'straight'),
  ],
  // Curls all over: one soft cloud with one light on it.
  ({ tone, gloss }) => {
    const [light, mid, dark, edge] = tone;
    const half = spots(
      '81 36 14, 80 9 15, 77 -24 20, 70 -58 23, 49 -88 25, 20 -106 26, 66 -46 19, 42 -68 21, 20 -58 20, 66 -18 16, 44 -29 18, 15 -35 18',
    );
    const curls = [...half.map(([x, ...rest]) => [-x, ...rest] as const), ...half, [0, -82, 25] as const];
    const shape = curls.map(([x, y, radius]) => oval(x, y, radius)).join('');
    const sun = spread(-34, -96, 240, light, mid, dark);
    return [
      line(shape, edge, pen * 2),
      fill(oval(0, -66, 62, 30), mid),
      ...curls.map(([x, y, radius]) =>
        at(x, y, [
          line(`M${-radius} 0A${radius} ${radius} 0 0 0 ${radius} 0`, edge, 1.8, 0.35),
          at(-x, -y, fill(oval(x, y, radius), sun)),
          line(
            `M${-radius * 0.55} ${radius * 0.3}C${-radius * 0.6} ${-radius * 0.7} ${radius * 0.6} ${-radius * 0.6} ${radius * 0.45} ${radius * 0.1}C${radius * 0.35} ${radius * 0.5} ${-radius * 0.1} ${radius * 0.4}-1-1`,
            dark,
            1.7,
            0.4,
          ),
          shine(`M${-radius * 0.5} ${-radius * 0.34}q2.5-5 7.5-6`, 2.8, 0.55, gloss),
        ]),
      ),
    ];
  },
  // A bob with a straight fringe.
  (hair) => [both(sideLock(hair, 53, 91)), topHair(hair.tone, hair.gloss, 'straight')],
  // Long and loose, with a knot on top.
  (hair, hanging, ear) => [
    at(0, -122, bun(hair, 27)),
    hanging(both(looseLock(hair))),
    both(ear),
    topHair(hair.tone, hair.gloss, 'parted'),
  ],
  // A plait over her shoulder.
  (hair, hanging, ear) => {
    const { tone, gloss } = hair;
    return [
      hanging(plait(hair)),
      ear,
      at(0, 0, { scale: [-1, 1] }, sideLock(hair, 26, 88)),
      at(-14, -124, { turn: -8 }, [
        form('M-26 14C-30-10-14-24 4-22C22-20 32-6 28 14z', tone),
        strands('M-16 8C-16-8-4-16 6-14M0 10C2-4 10-8 18-4', tone),
      ]),
      topHair(tone, gloss, 'swept'),
    ];
  },
];

const hairOf = (number: number): Hair => ({ tone: hairColours[number - 1]!, gloss: glosses[number - 1]! });

export const hairStyle = (number: number, ear = earInFront) =>
  styles[number - 1]!(hairOf(number), (lock) => lock, ear).join('');
/** The same without what hangs and swings. */
export const tiedStyle = (number: number) => styles[number - 1]!(hairOf(number), () => '', earInFront).join('');
/** What hangs, on the left of the screen. */
export const hangingHair = { longLock: looseLock(hairOf(6)), plait: plait(hairOf(7)) };

const berry: Tone = ['#ffd2e4', '#ff8fbd', '#ec5f98', '#b93e72'];
const sea: Tone = ['#d4fbf2', '#7fe0cf', '#36b3a4', '#1d7a72'];
/** Deep enough to be seen on pink curls, too. */
const raspberry: Tone = ['#ff9cc8', '#ee4c92', '#cf3078', '#8f2559'];
const lilac: Tone = ['#ecd9ff', '#c090f0', '#8f58d6', '#65399f'];
const cherry: Tone = ['#ffc8bc', '#f77a6c', '#d84a54', '#a52f42'];
const snow: Tone = ['#ffffff', '#ffffff', '#e2e8f6', '#8a93ad'];
const mint: Tone = ['#dcf7cc', '#98dc84', '#58b45a', '#35803f'];

const bows: readonly (() => string)[] = [
  () => at(0, 0, { scale: [1.75, 1.3] }, bow(berry, gold)),
  () => both(at(-11, 5, { turn: -62 }, leaf(20, 12, mint))) + flower(21, cherry, 6),
  () => at(0, -1, form(star(24), gold), shine('M-7-7q2-4 6-5', 3, 0.8)),
  () =>
    both(
      form('M0 2C-7-17-19-19-19-6C-19 4-12 8-6 6C-14 10-14 22-6 21C-2 20 0 12 0 4z', lilac),
      fill(oval(-12, -5, 3.2), '#fff', 0.8),
    ) + form('M-1.8-10Q0-13 1.8-10L1.6 14Q0 17-1.6 14z', gold, 1.4),
  () => at(0, 0, form(heart(42), cherry), shine('M-13-10q2-4 7-4', 3.4, 0.8)),
  () => at(0, 0, { scale: [2, 1.25] }, bow(sea, snow)) + both(fill(oval(-22, -2, 2.4), '#fff', 0.9)),
];
/** Bow 1 to 6, its knot at (0, 0). */
export const hairBow = (number: number) => bows[number - 1]!();

/** A band from ear to ear, its top at (0, 0). Its round ends lie at the edge of her hair, on curls in the dip between two of them. */
const around = 'M-86 61A88 88 0 0 1 86 61Q86 69 79 66A89 89 0 0 0-79 66Q-86 69-86 61z';
const band = (tone: Tone) => form(around, tone) + shine('M-64 28C-55 15-44 6-30 .6', 3, 0.55);
const strewnOn = (mark: string) =>
  spots('-65 33 -50 .8, 65 33 50 .8, -37 11.4 -25 .95, 37 11.4 25 .95, 0 4.6 0 1')
    .map(([x, y, turn, scale]) => at(x, y, { turn, scale }, mark))
    .join('');

/** A crown no wider than her parting. */
const tiara = (() => {
  const body = 'M-13 13L-14.2-12L-7.2-3L0-19L7.2-3L14.2-12L13 13Q0 18-13 13z';
  const tips = [
    [-14.2, -12.6],
    [0, -20.4],
    [14.2, -12.6],
  ] as const;
  return [
    form(body, gold),
    inside(body, line('M-14 7Q0 12 14 7', gold[0], 2, 0.9), line('M-10.6-4L-9.4 3', '#fff', 2, 0.6)),
    ...tips.map(([x, y]) => form(oval(x, y, 2.3), gold, 1.4)),
    form(oval(0, 4, 3.4), ['#ffd0e0', '#ff5f8f', '#e03a72', gold[3]], 1.3),
  ].join('');
})();

const rubbers: readonly (() => string)[] = [
  () => band(raspberry) + strewnOn(fill(oval(0, 0, 5.6), '#fff')),
  () => tiara,
  () => band(mint) + strewnOn(flower(14.5, snow, 5)),
  () => band(sea) + at(38, 10, { turn: 25, scale: 1.6 }, bow(snow, gold)),
  () => at(0, -3, both(form('M2 4L8 20L13 16L19 19L10 2z', lilac, 1.6)), flower(16, lilac, 9, gold)),
  () =>
    form(oval(-10, 0, 11), cherry) +
    form(oval(10, 0, 11), cherry) +
    shine('M-15-4q1-3 4-4M5-4q1-3 4-4', 2.6, 0.8) +
    form(oval(0, 0, 4), gold, 1.4),
];
/** Rubber 1 to 6; it sits on top of her head. */
export const hairRubber = (number: number) => rubbers[number - 1]!();
