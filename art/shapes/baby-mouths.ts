// Tivvy's mouths from the front, drawn about their middle: soft lines without paint, and the same under lipstick. Those of
// the talking ones whose names begin alike can follow one another, since the upper lip stays and the jaw moves.
import { fill, line, oval, type Tone } from '../drawing.ts';
import { downwards } from '../paints.ts';
import { mouth as inner } from '../palette.ts';
import { at, inside } from '../places.ts';

/**
 * A mouth whose lips meet. Its `line` is also the mark by which `babyMouth` tells it from an open
 * one, so that key must not turn up in `Open`.
 */
interface Closed {
  /** A hint of the lower lip. */
  lip: string;
  /** Where the lips meet, and how thick that is. */
  line: readonly [path: string, width: number];
  /** Both lips, once they wear lipstick. */
  lips: string;
  /**
   * A crease in the chin below the mouth. It belongs to the skin, so it keeps its colour and width
   * under lipstick.
   */
  fold?: string;
}

/**
 * A mouth with something to see inside. `opening` bounds the tongue and teeth, so those may be
 * drawn roughly and larger than they appear; `lips` and `corners` are not cut off by it.
 */
interface Open {
  /** Both lips, once they wear lipstick: fuller below than above, and thin at the corners. */
  lips: string;
  opening: string;
  /**
   * May hang out below, as the clip cuts it. In `laugh` the oval has its middle at y = 15, just
   * where the opening ends, so what shows is at most its upper half, from y = 7 down.
   */
  tongue?: string;
  /**
   * A band whose top and sides lie beyond the opening; what shows as the edge of the teeth is its
   * curved lower side. In `laugh` it spans -24 to 24 while the opening ends at -21 and 21, and its
   * edge sags to y = 0.5 in the middle.
   */
  teeth?: string;
  /**
   * Short strokes just outside the ends of the opening. Left out, the mouth simply has no creases
   * there.
   */
  corners?: string;
  /**
   * The hint of a lower lip, as in a closed mouth, but here it is kept under lipstick and takes on
   * its middle tone.
   */
  lip?: string;
  fold?: string;
}

/**
 * Points count from the middle of the mouth, with y growing downwards. Left and right are both
 * written out, so a change to one side of an even mouth has to be made on the other by hand, with
 * the sign of x turned. `satisfies` checks the rows and still keeps their names for `BabyMouth`.
 */
export const babyMouths = {
  smile: {
    lips: 'M-18-7.4C-12-4.4-7-4.6-3.2-5.6Q0-3.6 3.2-5.6C7-4.6 12-4.4 18-7.4C14.6 2.6 8 7.8 0 7.8C-8 7.8-14.6 2.6-18-7.4z',
    lip: 'M-13-3C-7 .6 7 .6 13-3C10 3.2 6 5.4 0 5.4C-6 5.4-10 3.2-13-3z',
    line: ['M-18-7.4C-10 1.2 10 1.2 18-7.4M-20-8.6Q-19-6.8-17-6.6M20-8.6Q19-6.8 17-6.6', 2.4],
  },
  smirk: {
    lips: 'M-13.6-5.4C-9-3-5-3.6-1.6-4.8Q1.4-3 4.4-5C8-4.6 12-5 17-7.6C14 3.4 8 7.8 1.4 7.8C-5 7.8-10.6 3-13.6-5.4z',
    lip: 'M-9-1.6C-4 1.6 6 1 12-3C9 4 5 6 0 6C-4 6-7.6 3.6-9-1.6z',
    line: ['M-13.6-5.4C-8 1.6 8 1.6 17-7.6M-15-6.6Q-14-5-12.4-5M19.4-8.6Q18.6-6.6 16-6.6', 2.4],
  },
  sad: {
    lips: 'M-17 7C-14-3.6-7-9.4-2.6-8.6Q0-6.8 2.6-8.6C7-9.4 14-3.6 17 7C11 2.6 6 3.6 0 3.6C-6 3.6-11 2.6-17 7z',
    lip: 'M-9 2C-5-1.6 5-1.6 9 2C7 6.6 4 7.6 0 7.6C-4 7.6-7 6.6-9 2z',
    line: ['M-17 7C-13-2.5-5-5.5 0-4.2C5-5.5 13-2.5 17 7', 2.6],
    fold: 'M-6 10Q0 7.8 6 10',
  },
  worried: {
    lips: 'M-11 2.4C-8-4.4-4.6-4.8-2-3.6Q0-2.8 2-4.4C5-6 8.6-3.4 11 2.4C8 5.4 4 5.8 0 5.8C-4 5.8-8 5.4-11 2.4z',
    lip: 'M-6 1.5C-3 .5 3 .5 6 1.5C4 5 2 5.2 0 5.2C-2 5.2-4 5-6 1.5z',
    line: ['M-11 2.4C-7-3-3 2.4 0 0C3-2.4 7-2 11 2.4', 2.3],
  },
  giggle: {
    lips: 'M-27-10.6C-22-2.4-15 .8-8-.8C-5-1.6-2.4 .6 0 .6C2.4 .6 5-1.6 8-.8C15 .8 22-2.4 27-10.6C25 3.6 13 12.6 0 12.6C-13 12.6-25 3.6-27-10.6z',
    lip: 'M-13 4C-6 7.4 6 7.4 13 4C10 10.4 6 12.4 0 12.4C-6 12.4-10 10.4-13 4z',
    line: [
      'M-27-10.6C-23 0-15 4.6-9 3.4C-5 2.6-3 4.6 0 4.6C3 4.6 5 2.6 9 3.4C15 4.6 23 0 27-10.6M-30.6-10Q-28-13.6-24-11.4M30.6-10Q28-13.6 24-11.4',
      3,
    ],
  },
  proud: {
    lips: 'M-27-10.4C-19-3.6-11-2.2-4.4-3.8Q0-1.4 4.4-3.8C11-2.2 19-3.6 27-10.4C23 5 12 12.4 0 12.4C-12 12.4-23 5-27-10.4z',
    lip: 'M-15 1.4C-8 5 8 5 15 1.4C12 9.4 7 11 0 11C-7 11-12 9.4-15 1.4z',
    line: ['M-27-10.4C-18 5.4 18 5.4 27-10.4M-31-9.4Q-28.4-13.6-24.4-11.6M31-9.4Q28.4-13.6 24.4-11.6', 3],
    fold: 'M-9 17Q0 20.6 9 17',
  },
  plead: {
    lips: 'M-9.4 3.4C-8-4.6-4.4-7.4-1.8-6Q0-5 1.8-6C4.4-7.4 8-4.6 9.4 3.4C7.4 6.4 4 8 0 8C-4 8-7.4 6.4-9.4 3.4z',
    lip: 'M-6 .6C-2-.6 2-.6 6 .6C5.4 6.4 3 7.6 0 7.6C-3 7.6-5.4 6.4-6 .6z',
    line: ['M-9.4 3.4C-7-2.4-3.4-3.2 0-1.6C3.4-3.2 7-2.4 9.4 3.4', 2.8],
  },
  kiss: {
    lips: 'M-5.6 1C-5-6-2-7.6 0-5.4C2-7.6 5-6 5.6 1C5 5.4 3 7.6 0 7.6C-3 7.6-5 5.4-5.6 1z',
    lip: 'M-4.4 1C-2 .2 2 .2 4.4 1C4 5 2.4 6 0 6C-2.4 6-4 5-4.4 1z',
    line: ['M-5 .4C-4-4.4-1.4-4.6 0-2.4C1.4-4.6 4-4.4 5 .4', 2.6],
  },
  laugh: {
    lips: 'M-22.6-9.4C-16-9-9-11.6-4-10.6Q0-8.4 4-10.6C9-11.6 16-9 22.6-9.4C23 8 13.4 19.6 0 19.6C-13.4 19.6-23 8-22.6-9.4z',
    opening: 'M-21-8C-10-4 10-4 21-8C21 6 12 15 0 15C-12 15-21 6-21-8z',
    tongue: oval(0, 15, 12, 8),
    teeth: 'M-24-12H24V-3Q0 4-24-3z',
    corners: 'M-24-9Q-23-6-20-7M24-9Q23-6 20-7',
  },
  roar: {
    lips: 'M-31-14.6C-22-14-12-17-5.4-15.6Q0-12.6 5.4-15.6C12-17 22-14 31-14.6C33.4 9 19.6 26 0 26C-19.6 26-33.4 9-31-14.6z',
    opening: 'M-29-13C-14-7 14-7 29-13C31 7 18 21 0 21C-18 21-31 7-29-13z',
    tongue: oval(0, 21, 17, 11),
    teeth: 'M-32-18H32V-6Q0 2-32-6z',
    corners: 'M-33-14Q-31.6-10.4-28-11.6M33-14Q31.6-10.4 28-11.6',
  },
  delight: {
    lips: 'M-24.8-11.6C-17.6-11-9.6-13.8-4.4-12.6Q0-10 4.4-12.6C9.6-13.8 17.6-11 24.8-11.6C27.4 11 15.4 25 0 25C-15.4 25-27.4 11-24.8-11.6z',
    opening: 'M-23-10C-11-5 11-5 23-10C25 9 14 20 0 20C-14 20-25 9-23-10z',
    tongue: oval(0, 20, 13, 9),
    teeth: 'M-26-15H26V-3.6Q0 3-26-3.6z',
    corners: 'M-26.6-11Q-25.4-7.6-22-8.6M26.6-11Q25.4-7.6 22-8.6',
  },
  wail: {
    lips: 'M-23 14.4C-29.4-5-16.6-18.8-4.4-18.8Q0-17 4.4-18.8C16.6-18.8 29.4-5 23 14.4C19 21.6 10 21.8 0 21.8C-10 21.8-19 21.6-23 14.4z',
    opening: 'M-21 13C-27-4-15-15 0-15C15-15 27-4 21 13C17 19 9 16.6 0 16.6C-9 16.6-17 19-21 13z',
    tongue: 'M-15 19C-15 6-7 3.4 0 6.4C7 3.4 15 6 15 19z',
    teeth: 'M-13-17H13V-11Q0-8.6-13-11z',
    corners: 'M-27 15Q-25 10.6-21.6 12M27 15Q25 10.6 21.6 12',
  },
  tremble: {
    lips: 'M-21 10C-20-4-10-11-3.4-10.4Q0-8.8 3.4-10.4C10-11 20-4 21 10C17 9 14 14.6 7 16Q0 17-7 16C-14 14.6-17 9-21 10z',
    opening:
      'M-19 8.6C-18-2-9-7.4 0-7.4C9-7.4 18-2 19 8.6C15 4.4 11.4 9.4 7.4 7C3.6 4.6 .6 9-3.4 8C-8 6.8-12.4 3.6-19 8.6z',
    tongue: oval(1, 9, 9, 4),
    corners: 'M-22 11Q-21 8-18.6 8.4M22 11Q21 8 18.6 8.4',
    lip: 'M-13 6C-7 8.6 7 8.6 13 6.6C12 13.4 7 16 0 16C-7 16-12 13.4-13 6z',
    fold: 'M-7 20.4Q-3.4 18.4 0 20Q3.6 21.6 7 19.6',
  },
  gasp: {
    lips: 'M-13.2 0C-13.2-10-8.6-17.4-3.4-17.4Q0-15.6 3.4-17.4C8.6-17.4 13.2-10 13.2 0C13.2 11 8 18.8 0 18.8C-8 18.8-13.2 11-13.2 0z',
    opening: oval(0, 0, 11.5, 14),
    tongue: oval(0, 14, 8.5, 7),
  },
  surprised: {
    lips: 'M-11.8 0C-11.6-7-7.4-11.4-3-11.4Q0-9.8 3-11.4C7.4-11.4 11.6-7 11.8 0C11.6 7.6 7 12.4 0 12.4C-7 12.4-11.6 7.6-11.8 0z',
    opening: oval(0, 0, 10, 8.5),
    tongue: oval(0, 9, 7.5, 4.5),
    teeth: 'M-12-10H12V-5.5Q0-3-12-5.5z',
  },
  ask: {
    lips: 'M-8.6 0C-8.6-6.8-5.6-10-2.4-10Q0-8.6 2.4-10C5.6-10 9-6.8 9 0C9 7 5.8 11.2 0 11.2C-5.8 11.2-8.6 7-8.6 0z',
    opening: 'M-7 0C-7-5.6-4-7 0-7C4-7 7.4-5 7.4 0C7.4 5.4 4.6 7.6 0 7.6C-4.6 7.6-7 5.4-7 0z',
    tongue: oval(0, 8, 5, 3.6),
  },
  happySmall: {
    lips: 'M-15.6-6.6C-11-6-6.4-8-2.8-7.2Q0-5.6 2.8-7.2C6.4-8 11-6 15.6-6.6C15 4.8 8 10 0 10C-8 10-15 4.8-15.6-6.6z',
    opening: 'M-14-5.4C-7-2 7-2 14-5.4C13 3 7 6.4 0 6.4C-7 6.4-13 3-14-5.4z',
    tongue: oval(0, 7.4, 7.4, 3.6),
    teeth: 'M-16-8H16V-2.4Q0 .4-16-2.4z',
    corners: 'M-17-6.4Q-16-4.4-14-5M17-6.4Q16-4.4 14-5',
  },
  happyWide: {
    lips: 'M-19.8-7.8C-13.6-7.2-7.4-9.8-3.4-8.8Q0-6.8 3.4-8.8C7.4-9.8 13.6-7.2 19.8-7.8C20.6 8.6 12.2 18.2 0 18.2C-12.2 18.2-20.6 8.6-19.8-7.8z',
    opening: 'M-18-6.4C-9-2.4 9-2.4 18-6.4C18.6 7 11 14 0 14C-11 14-18.6 7-18-6.4z',
    tongue: oval(0, 14.4, 11, 6.6),
    teeth: 'M-20-9H20V-1.8Q0 2-20-1.8z',
    corners: 'M-21-7.4Q-20-5-18-6M21-7.4Q20-5 18-6',
  },
  happyRound: {
    lips: 'M-12.4-3C-11-7.4-6-8.8-2.6-7.8Q0-6.2 2.6-7.8C6-8.8 11-7.4 12.4-3C13 7 7.8 15.4 0 15.4C-7.8 15.4-13 7-12.4-3z',
    opening: 'M-10.6-2.6C-9.4-5-5-4.4 0-3.2C5-4.4 9.4-5 10.6-2.6C11 5.6 6.6 11.4 0 11.4C-6.6 11.4-11 5.6-10.6-2.6z',
    tongue: oval(0, 12, 6.4, 4.6),
    teeth: 'M-13-8H13V-1.2Q0 1-13-1.2z',
    corners: 'M-14-4.8Q-13-2.8-11.2-3.2M14-4.8Q13-2.8 11.2-3.2',
  },
  sadClosed: {
    lips: 'M-16 6C-13-4-6.6-8.8-2.6-8Q0-6.4 2.6-8C6.6-8.8 13-4 16 6C11 2.2 6 3.4 0 3.4C-6 3.4-11 2.2-16 6z',
    lip: 'M-8 .6C-4-2.4 4-2.4 8 .6C6.4 6 3 7 0 7C-3 7-6.4 6-8 .6z',
    line: ['M-16 6C-11-3.6-5-4.6 0-3.6C5-4.6 11-3.6 16 6', 2.4],
  },
  sadSmall: {
    lips: 'M-14.8 5.8C-12.6-4.6-6.6-8.2-2.6-7.6Q0-6.2 2.6-7.6C6.6-8.2 12.6-4.6 14.8 5.8C9.4 11.6-9.4 11.6-14.8 5.8z',
    opening: 'M-13 4.6C-11-3-6-4.6 0-4.6C6-4.6 11-3 13 4.6C8 7.6-8 7.6-13 4.6z',
    tongue: oval(0, 8.4, 8, 4),
    corners: 'M-16 7Q-15 4.4-13 4.6M16 7Q15 4.4 13 4.6',
  },
  sadWide: {
    lips: 'M-17.8 9.2C-19-3.6-10-9-3-8.6Q0-7 3-8.6C10-9 19-3.6 17.8 9.2C13 18.6-13 18.6-17.8 9.2z',
    opening: 'M-16 8C-17-2-9-5.4 0-5.4C9-5.4 17-2 16 8C12 14-12 14-16 8z',
    tongue: oval(0, 14, 11, 6),
    teeth: 'M-10-8H10V-3Q0-1.2-10-3z',
    corners: 'M-19 10Q-18 7-16 8M19 10Q18 7 16 8',
  },
  sadRound: {
    lips: 'M-10.4 3.4C-10.4-4-6-8-2.4-7.8Q0-6.4 2.4-7.8C6-8 10.4-4 10.4 3.4C10.4 10.6 7 14.8 0 14.8C-7 14.8-10.4 10.6-10.4 3.4z',
    opening: 'M-8.8 3.4C-8.8-2.4-5-4.8 0-4.8C5-4.8 8.8-2.4 8.8 3.4C8.8 8.8 6 11 0 11C-6 11-8.8 8.8-8.8 3.4z',
    tongue: oval(0, 11, 6, 4.2),
  },
} satisfies Record<string, Closed | Open>;

/**
 * Taken from the table, so a new row is a valid name at once, and a removed one is an error
 * wherever it is still asked for.
 */
export type BabyMouth = keyof typeof babyMouths;

/** Her own lips: the line, the hint of a lower lip, and the fold of the chin. */
const [edge, lipColour, foldColour] = ['#a23e4c', '#f4959b', '#c9727a'];

/** Lipstick on a baby's mouth: a breath of colour that does not reach its corners, without a dark edge. */
const painted = (lips: string, [light, mid, dark]: Tone, size: number) =>
  at(0, 0, { scale: size }, fill(lips, downwards(mid, mid, light)), line(lips, dark, 1.2, 0.75));

/**
 * Builds the mouth around (0, 0) from back to front, as later shapes cover earlier ones; the
 * caller moves it to the face. Of the four tones of a lipstick the first three paint the lips, and
 * the last one draws the lines in place of her own lip colour.
 */
export function babyMouth(name: BabyMouth, lipstick?: Tone): string {
  // Widened on purpose: the rows' own types lack the keys they leave out, and asking those for
  // `fold` or `corners` would not compile.
  const shape: Closed | Open = babyMouths[name];
  // Made before the two kinds part, since both may have one. Without a fold it is an empty string,
  // which adds nothing to the drawing.
  const fold = shape.fold ? line(shape.fold, foldColour, 1.6, 0.8) : '';
  // Whoever passes this test is closed and leaves the function in one of the two returns, so below
  // it `shape` can be nothing but `Open`.
  if ('line' in shape) {
    const [parting, width] = shape.line;
    // The line comes after the lip, so that the tint does not cover the place where the lips meet.
    if (!lipstick) return fill(shape.lip, lipColour) + line(parting, edge, width) + fold;
    // The paint covers both lips, so the hint of the lower one is not drawn. The line lies on top
    // in the darkest tone and a fifth thinner: 2.4 becomes 1.92 in `smile`.
    return painted(shape.lips, lipstick, 1) + line(parting, lipstick[3], 0.8 * width) + fold;
  }
  const { lips, opening, tongue, teeth, corners, lip } = shape;
  // The order matters. `lips` is one filled shape across the whole mouth, and the inside drawn
  // over it leaves a ring of colour; the other way round, paint would cover tongue and teeth. At
  // 0.93 the ring narrows towards the corners: in `laugh` the lips end at 22.6 * 0.93 = 21.0,
  // right where the opening does, while below they reach 18.2 against its 15. The teeth follow the
  // tongue and cover it where they meet.
  return [
    lip ? fill(lip, lipstick?.[1] ?? lipColour) : '',
    corners ? line(corners, lipstick?.[3] ?? edge, 1.9) : '',
    lipstick ? painted(lips, lipstick, 0.93) + line(opening, lipstick[3], 1.4) : line(opening, edge, 3.6),
    inside(opening, [
      // Dark inside a ring of colour, a laugh would be a cry.
      fill(opening, lipstick ? inner.soft : inner.inside),
      tongue ? fill(tongue, inner.tongue) : '',
      teeth ? fill(teeth, inner.teeth) : '',
    ]),
    fold,
  ].join('');
}
