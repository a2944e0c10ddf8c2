// Mouths from the front. Each expression is one outline; lipstick changes only its colour.
import { fill, form, inside, line, shine, type Tone } from '../drawing.ts';
import { mouth as inner, lipsticks } from '../palette.ts';

interface Mouth {
  lips: string;
  /** Where the mouth is open, with tongue and teeth in it. */
  open?: string;
  tongue?: string;
  teeth?: string;
  /** The line between closed lips, and the corners. */
  lines: string;
  gloss: string;
}

export const mouths = {
  smile: {
    lips: 'M-17-4C-11-2-7-4.5-4-4.5Q-1.5-4.5 0-3Q1.5-4.5 4-4.5C7-4.5 11-2 17-4C13 3.5 7 7 0 7C-7 7-13 3.5-17-4z',
    lines: 'M-18-5C-9 2.5 9 2.5 18-5M-21-7Q-20-4-17-4.5M21-7Q20-4 17-4.5',
    gloss: 'M-3.5 4q3.5 1 7 0',
  },
} satisfies Record<string, Mouth>;

export type Expression = keyof typeof mouths;

export function mouth(expression: Expression, lipstick: Tone = lipsticks[0] as Tone): string {
  const { lips, open, tongue, teeth, lines, gloss }: Mouth = mouths[expression];
  return [
    form(lips, lipstick, 1.5),
    open &&
      inside(
        open,
        fill(open, inner.inside),
        tongue ? fill(tongue, inner.tongue) : '',
        teeth ? fill(teeth, inner.teeth) : '',
      ),
    line(lines, lipstick[3], 1.7),
    shine(gloss, 1.8, 0.6),
  ].join('');
}
