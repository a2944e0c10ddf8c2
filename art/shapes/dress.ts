// Dresses from the front and what belongs to them. (0, 0) lies on the middle line of the chest, the waist at y 22.
import { fill, form, line, oval, type Point, shine, type Tone } from '../drawing.ts';
import { downwards } from '../paints.ts';
import { gold } from '../palette.ts';
import { at, both, inside, times } from '../places.ts';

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

const bodice =
  'M-39-33C-35-38-29-39-24-38C-22-24-14-15 0-15C14-15 22-24 24-38C29-39 35-38 39-33C35-20 34-8 33 4C32 12 32 18 33 25Q0 35-33 25C-32 18-32 12-33 4C-34-8-35-20-39-33z';

/** The ballet dress: satin bodice, ruffled straps, three layers of tulle, a ribbon with a bow. */
export function balletDress(cloth: Tone, trim: Tone): string {
  const [light, mid, dark, edge] = cloth;
  const tulle = (layer: Skirt, above: Skirt | undefined, ...colours: string[]) => {
    const outline = skirt(layer);
    const shade = above ? inside(outline, at(0, 4, fill(skirt(above), edge, 0.22))) : '';
    return fill(outline, downwards(...colours)) + folds(layer, dark) + shade + line(outline, edge, 1.6);
  };
  const under: Skirt = { waist: [31, 22], hem: [75, 96], sag: 11, scallops: 11 };
  const middle: Skirt = { waist: [31, 22], hem: [70, 82], sag: 10, scallops: 10 };
  const upper: Skirt = { waist: [31, 22], hem: [60, 62], sag: 9, scallops: 9 };
  const ruffle =
    'M-25-37C-30-41-38-40-43-35C-49-32-51-25-49-19C-46-15-42-17-41-20C-39-15-34-15-33-20C-30-17-27-20-27-24C-24-28-24-33-25-37z';
  return [
    tulle(under, middle, light, mid, dark),
    tulle(middle, upper, '#ffffff', light, mid),
    tulle(upper, undefined, '#ffffff', '#ffffff', light),
    form(bodice, cloth),
    inside(
      bodice,
      line('M-12-12Q-15 8-13 32M12-12Q15 8 13 32', edge, 1.2, 0.35),
      fill('M-40-40h14Q-28-6-30 30h-12z', dark, 0.0),
    ),
    line('M-24-36C-22-23-14-13.5 0-13.5C14-13.5 22-23 24-36', '#fff', 2.2, 0.75),
    shine('M-26-14Q-27-4-26 6', 4, 0.5),
    both(form(ruffle, [light, light, mid, edge]), line('M-33-37Q-41-32-43-24M-30-36Q-35-30-35-23', edge, 1.1, 0.5)),
    form('M-33.5 18Q0 28 33.5 18L34.5 27Q0 37.5-34.5 27z', trim),
    shine('M-27 23.5Q-20 26-10 27', 2, 0.5),
    at(0, 28, { scale: 0.95 }, bow(trim, gold)),
  ].join('');
}
