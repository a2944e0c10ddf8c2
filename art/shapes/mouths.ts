// Mouths from the front, drawn about their middle. Each expression is one outline; lipstick changes only its colour.
import { fill, form, inside, line, oval, shine, type Tone } from '../drawing.ts';
import { mouth as inner, lipsticks } from '../palette.ts';

/**
 * Holds the outlines of all expressions and turns one of them into a drawing in a given lipstick.
 * A shape is either closed, with lips to fill, or open, with an opening that lips are drawn
 * around; the key `lips` alone tells the two apart. The table is checked against both types but
 * keeps its own keys, and these become the names that callers may use.
 */
interface Closed {
  lips: string;
  /** The line between the lips and the corners of the mouth. */
  lines: string;
  gloss: string;
}

interface Open {
  /**
   * Serves as the middle of the lip strokes, as the dark fill and as the clip for tongue and
   * teeth, so it has to be a closed path.
   */
  opening: string;
  /**
   * May reach out of the opening, since it is clipped: when she laughs it goes down to 23, while
   * the opening ends at 15.
   */
  tongue?: string;
  /**
   * Drawn over the tongue. Only the lower edge needs care; the other sides run past the opening
   * and are cut off.
   */
  teeth?: string;
  corners?: string;
}

export const mouths = {
  smile: {
    lips: 'M-20-7.3C-11-.9 11-.9 20-7.3C17 3.3 9 8 0 8C-9 8-17 3.3-20-7.3z',
    lines: 'M-22.5-9.3Q-21.5-6.8-19-6.8M22.5-9.3Q21.5-6.8 19-6.8',
    gloss: 'M-4 3.3q4 .8 8 0',
  },
  glance: {
    lips: 'M-11-2C-7-1-5-3.5-2-3.5Q0-3.5 1-2.2Q2.5-3.5 4.5-3.5C8-3.5 11-3 14-5C11 3 6 5 1 5C-4 5-8 3-11-2z',
    lines: 'M-12-2.5C-5 2 8 1.5 15-6M17-8.5Q17.5-5.5 14-5',
    gloss: 'M-1 2.5q3 .8 5 0',
  },
  sad: {
    lips: 'M-13 6C-9-1-4-3.5-1.5-3.5Q-.5-3.5 0-2.8Q.5-3.5 1.5-3.5C4-3.5 9-1 13 6C9 4.5 5 6 0 6C-5 6-9 4.5-13 6z',
    lines: 'M-14 6.5C-7-.5 7-.5 14 6.5M-4.5 8.6q4.5-1.2 9 0',
    gloss: 'M-3 3.3q3-.6 6 0',
  },
  worried: {
    lips: 'M-9 1C-6-3-3-3.5-1.5-3.5Q-.4-3.5 0-2.5Q.4-3.5 1.5-3.5C3-3.5 6-3 9 1C6 3.5 3 4.5 0 4.5C-3 4.5-6 3.5-9 1z',
    lines: 'M-10.5 2C-7-1-5-1-3 .5Q0 2.5 3 .5C5-1 7-1 10.5 2',
    gloss: 'M-2 3.2h4',
  },
  kiss: {
    lips: 'M-6 0C-6-4.5-3.5-6-1.8-6Q-.4-6 0-4.8Q.4-6 1.8-6C3.5-6 6-4.5 6 0C6 4 3.5 6 0 6C-3.5 6-6 4-6 0z',
    lines: 'M-3 0Q0 1.2 3 0M0-1v2',
    gloss: 'M-2 3.6q2 .6 4 0',
  },
  laugh: {
    opening: 'M-21-8C-10-4 10-4 21-8C21 6 12 15 0 15C-12 15-21 6-21-8z',
    teeth: 'M-24-12H24V-3Q0 4-24-3z',
    tongue: oval(0, 15, 12, 8),
    corners: 'M-24-9Q-23-6-20-7M24-9Q23-6 20-7',
  },
  open: {
    opening: 'M-17-6C-8-3 8-3 17-6C16 4 9 10 0 10C-9 10-16 4-17-6z',
    teeth: 'M-20-9H20V-3Q0 2.5-20-3z',
    tongue: oval(0, 10.5, 9, 5.5),
    corners: 'M-20-8Q-19-5-16-5.5M20-8Q19-5 16-5.5',
  },
  speaking: {
    opening: 'M-12-5C-6-6.5 6-6.5 12-5C13 3 8 8.5 0 8.5C-8 8.5-13 3-12-5z',
    teeth: 'M-14-9H14V-3.5Q0-.5-14-3.5z',
    tongue: oval(0, 9, 7.5, 4.5),
  },
  round: { opening: oval(0, 0.5, 8.5, 7.5), tongue: oval(0, 8, 6, 4) },
  small: { opening: oval(0, 0, 5.5, 5.8), tongue: oval(0, 6, 4, 3) },
  wow: { opening: oval(0, 0, 8, 10.5), tongue: oval(0, 10.5, 6, 5) },
  surprised: { opening: oval(0, 0, 10, 8.5), teeth: 'M-12-10H12V-5.5Q0-3-12-5.5z', tongue: oval(0, 9, 7.5, 4.5) },
  scared: {
    opening: 'M-16 6C-15-4-8-8 0-8C8-8 15-4 16 6C9 3-9 3-16 6z',
    teeth: 'M-14-10H14V-4.5Q0-6.5-14-4.5z',
    corners: 'M-18 8q1-2 3-2M18 8q-1-2-3-2',
  },
  sobbing: {
    opening: 'M-13 6C-14-3-7-7.5 0-7.5C7-7.5 14-3 13 6C8 8-8 8-13 6z',
    tongue: oval(0, 8, 8.5, 5),
    corners: 'M-15.5 8q.5-2 2.5-2M15.5 8q-.5-2-2.5-2',
  },
  murmuring: { opening: 'M-10 2C-9-4-5-5.5 0-5.5C5-5.5 9-4 10 2C7 6-7 6-10 2z', tongue: oval(0, 6, 6.5, 3.5) },
} satisfies Record<string, Closed | Open>;

/**
 * Follows the keys of the table, so a new expression needs no change here or in `mouth`.
 */
export type Expression = keyof typeof mouths;

/** Lips 3.4 points thick all around an open mouth. */
const ring = 3.4;

export function mouth(expression: Expression, lipstick: Tone = lipsticks[0]!): string {
  // The wider type is what allows optional parts to be read below, though `round`, for one, has no
  // teeth or corners.
  const shape: Closed | Open = mouths[expression];
  const [light, mid, _dark, edge] = lipstick;
  if ('lips' in shape)
    return form(shape.lips, lipstick, 1.5) + line(shape.lines, edge, 1.7) + shine(shape.gloss, 1.8, 0.6);
  const { opening, tongue, teeth, corners } = shape;
  // The order matters. Strokes of 6, 3.4 and about 1.2 points lie on the same path, each leaving a
  // rim of the one before. The inside then covers their inner halves, and the last thin line draws
  // the border again. Corners come first so that the lips cover their ends; where there are none,
  // join turns undefined into nothing.
  return [
    corners && line(corners, edge, 1.7),
    line(opening, edge, ring + 2.6),
    line(opening, mid, ring),
    line(opening, light, ring * 0.35, 0.8),
    inside(
      opening,
      fill(opening, inner.inside),
      tongue ? fill(tongue, inner.tongue) : '',
      teeth ? fill(teeth, inner.teeth) : '',
    ),
    line(opening, edge, 1.1),
  ].join('');
}
