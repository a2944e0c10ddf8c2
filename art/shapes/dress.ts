// Dresses from the front and what belongs to them. (0, 0) lies on the middle line of the chest, the waist at y 22.
import { fill, form, line, oval, type Point, shine, type Tone } from '../drawing.ts';
import { downwards } from '../paints.ts';
import { both, times } from '../places.ts';

export interface Skirt {
  /** Half the width and the height at the waist. */
  waist: Point;
  /** Half the width and the height at the sides of the hem. */
  hem: Point;
  /** How much lower the hem hangs in the middle. */
  sag: number;
  scallops: number;
}

/** The outline of a skirt with a scalloped hem. */
export function skirt({ waist: [narrow, top], hem: [wide, low], sag, scallops }: Skirt): string {
  const edge = (i: number): Point => {
    const x = wide - (2 * wide * i) / scallops;
    return [x, low + sag * (1 - (x / wide) ** 2)];
  };
  const depth = (wide / scallops) * 0.75;
  const waves = times(scallops, (i) => {
    const [x, y] = edge(i);
    const [nextX, nextY] = edge(i + 1);
    return `C${x - 1} ${y + depth} ${nextX + 1} ${nextY + depth} ${nextX} ${nextY}`;
  });
  const drop = low - top;
  return `M${-narrow} ${top}Q0 ${top + 8} ${narrow} ${top}C${narrow + 14} ${top + drop * 0.2} ${wide - 4} ${top + drop * 0.6} ${wide} ${low}${waves.join('')}C${4 - wide} ${top + drop * 0.6} ${-narrow - 14} ${top + drop * 0.2} ${-narrow} ${top}z`;
}

/** Soft folds that rise from between the scallops. */
export function folds({ waist: [narrow, top], hem: [wide, low], sag, scallops }: Skirt, colour: string): string {
  return times(scallops - 1, (i) => {
    const part = 1 - (2 * (i + 1)) / scallops;
    const end = low + sag * (1 - part ** 2);
    const rise = (end - top) * (i % 2 ? 0.5 : 0.8);
    const x = part * wide;
    const tip = part * (wide - (wide - narrow) * (rise / (end - top)) ** 1.3);
    return `M${tip} ${end - rise}Q${x + (tip - x) * 0.3} ${end - rise * 0.55} ${x - 1.3} ${end}h2.6Q${x + (tip - x) * 0.3} ${end - rise * 0.55} ${tip} ${end - rise}z`;
  })
    .map((fold) => fill(fold, downwards([colour, 0.05], [colour, 0.6])))
    .join('');
}

/** A bow, 30 points wide, its knot at (0, 0). */
export function bow(tone: Tone, knot: Tone = tone): string {
  return [
    both(
      form('M1 1C4 8 8 13 10 19L14 15L19 17C16 9 10 4 3 0z', tone),
      form('M1 0C5-9 12-11 16-8C19-4 19 4 16 8C12 10 5 7 1 0z', tone),
      line('M4-.5Q8-2 11-2M4 1Q8 3 10 4', tone[3], 1.2, 0.6),
      shine('M9-6q3-1 5 1', 2, 0.6),
    ),
    form(oval(0, 0, 4.2, 4.8), knot),
    shine('M-1.5-1.5q.5-1.5 2-1.5', 1.6, 0.9),
  ].join('');
}
