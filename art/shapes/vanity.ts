// What lies on a fairy's dressing table: make-up in rosy cases with golden rings, and flasks of scent. Tools stand upright with
// their painting end up, (0, 0) in the middle of their foot.
import { cord, fill, form, line, oval, pen, shine, type Tone } from '../drawing.ts';
import { across, downwards, lit } from '../paints.ts';
import { gold } from '../palette.ts';
import { at, inside, times } from '../places.ts';
import { heart } from './nature.ts';

export const rose: Tone = ['#ffe0ec', '#ff9cc4', '#e8609a', '#a82c66'];
export const cream: Tone = ['#ffffff', '#fff6ea', '#f3d8c4', '#b98a6c'];

/** A round case seen from the side: lighter to the left of its middle, darker at both edges. */
const turned = ([light, mid, dark]: Tone) => across(dark, mid, light, mid, mid, dark);

/** A tube from `low` up to `high`. `top` says how far its upper end bulges, and `bottom` its lower one. */
export function tube(low: number, high: number, half: number, tone: Tone, top = 0, bottom = half * 0.16, width = pen) {
  const path = `M${-half} ${low}V${high}Q${-half} ${high - top} 0 ${high - top}Q${half} ${high - top} ${half} ${high}V${low}Q0 ${low + bottom * 2}${-half} ${low}z`;
  return [
    fill(path, turned(tone)),
    shine(`M${-half * 0.48} ${low - half * 0.3}V${high + half * 0.35}`, half * 0.2, 0.7),
    line(path, tone[3], width),
  ].join('');
}

/** A golden ring around a tube. */
export const ring = (y: number, half: number, height: number, width = pen) =>
  tube(y, y - height, half, gold, 0, half * 0.16, width);

/** The bristles of a mascara, `length` high and a little thicker in the middle, on the rod that ends at (0, 0). */
export function bristles(length: number, half: number, [light, mid, dark, edge]: Tone, rod: number): string {
  const rows = Math.round(length / (half * 0.42));
  const spine = `M0 0V${-rod - length}`;
  const hairs = times(rows, (i) => {
    const part = (i + 0.5) / rows;
    const reach = half * (0.62 + 0.38 * Math.sin(part * Math.PI) ** 0.7);
    const y = -rod - part * length;
    return `M${-reach} ${y + half * 0.16}L${reach} ${y - half * 0.16}`;
  }).join('');
  const bulk = `M${-half * 0.4} ${-rod}C${-half} ${-rod - length * 0.2}${-half} ${-rod - length * 0.8} 0 ${-rod - length}C${half} ${-rod - length * 0.8} ${half} ${-rod - length * 0.2} ${half * 0.4} ${-rod}z`;
  return [
    cord(spine, gold, half * 0.5, half * 0.24),
    fill(bulk, across(dark, mid, light, mid, dark)),
    line(hairs, edge, half * 0.3),
    line(hairs, mid, half * 0.13),
  ].join('');
}

/** A lipstick's bullet with its slanted tip, `length` high; its foot is round, as it stands in its case. */
export function bullet(length: number, half: number, [light, mid, dark, edge]: Tone, width = pen): string {
  const path = `M${-half} 0V${-length * 0.62}C${-half} ${-length * 0.86}${-half * 0.1} ${-length} ${half * 0.45} ${-length}Q${half} ${-length} ${half} ${-length * 0.86}V0Q0 ${half * 0.5}${-half} 0z`;
  const slope = `M${-half * 0.82} ${-length * 0.64}C${-half * 0.74} ${-length * 0.82} 0 ${-length * 0.95} ${half * 0.5} ${-length * 0.95}C${half * 0.98} ${-length * 0.9} ${half * 0.2} ${-length * 0.66}${-half * 0.82} ${-length * 0.64}z`;
  return [
    fill(path, across(dark, mid, mid, mid, dark)),
    fill(slope, light, 0.85),
    shine(`M${-half * 0.45} ${-length * 0.1}V${-length * 0.5}`, half * 0.26, 0.5),
    line(path, edge, width),
  ].join('');
}

/** The hairs of a brush, pointing up from the ring at (0, 0). */
export const tuft = (length: number, half: number) =>
  `M${-half * 0.72} 0C${-half * 1.2} ${-length * 0.4}${-half * 0.9} ${-length * 0.8} 0 ${-length}C${half * 0.9} ${-length * 0.8} ${half * 1.2} ${-length * 0.4} ${half * 0.72} 0z`;

/** A flask of scent with a round stopper, `width` wide. */
export function flask(width: number, tone: Tone): string {
  const half = width / 2;
  const belly = `M${-half * 0.3} ${-half * 1.7}C${-half * 0.3} ${-half * 1.4}${-half} ${-half * 1.3}${-half} ${-half * 0.6}C${-half} ${half * 0.02}${-half * 0.6} 0 0 0C${half * 0.6} 0 ${half} ${half * 0.02} ${half} ${-half * 0.6}C${half} ${-half * 1.3} ${half * 0.3} ${-half * 1.4} ${half * 0.3} ${-half * 1.7}z`;
  return [
    fill(belly, lit('#ffffff', tone[0], tone[1])),
    inside(belly, [
      fill(
        `M${-half} ${-half * 0.78}Q0 ${-half * 0.66} ${half} ${-half * 0.78}V4H${-half}z`,
        downwards(tone[1], tone[2]),
      ),
    ]),
    shine(
      `M${-half * 0.66} ${-half * 0.86}Q${-half * 0.74} ${-half * 0.5}${-half * 0.56} ${-half * 0.26}`,
      width * 0.09,
      0.85,
    ),
    line(belly, tone[3], pen * 0.85),
    at(0, -half * 0.5, fill(heart(width * 0.3), '#ffffff', 0.85)),
    form(`M${-half * 0.38} ${-half * 1.66}h${half * 0.76}v${-half * 0.26}h${-half * 0.76}z`, gold, pen * 0.7),
    form(oval(0, -half * 2.22, half * 0.36), tone, pen * 0.85),
  ].join('');
}
