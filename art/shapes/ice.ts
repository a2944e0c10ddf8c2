// Ice and snow: snow that lies on things, icicles that hang from them, frost that grows over them, and what is left when all of
// that melts.
import { fill, line, oval, type Point, shine, type Tone } from '../drawing.ts';
import { downwards, lit } from '../paints.ts';
import { at, faded, spots, times } from '../places.ts';
import { chance } from './dreamland.ts';
import { star } from './nature.ts';

export const ice: Tone = ['#ffffff', '#c4ecff', '#7fc4f2', '#4a8fcc'];
export const snow: Tone = ['#ffffff', '#f6fcff', '#cfe6fb', '#9cc4e8'];

/** Snow lying on something round, `width` wide; its upper edge is at `-height`, and it drips over the edge at 0. */
export function snowCap(width: number, height: number, seed = 3): string {
  const random = chance(seed);
  const half = width / 2;
  const drops = Math.max(3, Math.round(width / 13));
  const hem = times(drops, (i) => {
    const [from, to] = [half - (width * i) / drops, half - (width * (i + 1)) / drops];
    const deep = height * (0.16 + random() * 0.4);
    return `C${from - 1} ${deep} ${to + 1} ${deep} ${to} 0`;
  }).join('');
  const path = `M${-half} 0C${-half * 0.98} ${-height * 0.8}${-half * 0.5} ${-height} 0 ${-height}C${half * 0.5} ${-height} ${half * 0.98} ${-height * 0.8} ${half} 0${hem}z`;
  return [
    at(0, height * 0.12, fill(path, snow[3], 0.4)),
    fill(path, downwards(snow[0], snow[0], snow[1], snow[2])),
    shine(
      `M${-half * 0.6} ${-height * 0.45}Q${-half * 0.35} ${-height * 0.8} 0 ${-height * 0.82}`,
      Math.min(4, height * 0.14),
      0.9,
    ),
  ].join('');
}

/** Icicles that hang from a level edge at y 0, the longest `length` long. */
export function icicles(width: number, length: number, seed = 5): string {
  const random = chance(seed);
  const count = Math.round(width / 9);
  return times(count, (i) => {
    const x = ((i + 0.5) / count - 0.5) * width;
    const [long, half] = [length * (0.35 + random() * 0.65), 2.6 + random() * 2.6];
    return (
      fill(
        `M${x - half} -2Q${x - half * 0.5} ${long * 0.5} ${x} ${long}Q${x + half * 0.5} ${long * 0.5} ${x + half} -2z`,
        downwards('#ffffff', '#d8f1ff', ['#8fccf4', 0.9]),
      ) + line(`M${x - half * 0.4} 0Q${x - half * 0.2} ${long * 0.4} ${x} ${long * 0.7}`, '#ffffff', 0.9, 0.9)
    );
  }).join('');
}

/** A flake of six arms. */
export function flake(radius: number, colour = '#ffffff', width = radius * 0.1, opacity = 1): string {
  const arm = `M0 0V${-radius}M${-radius * 0.24} ${-radius * 0.84}L0 ${-radius * 0.6}L${radius * 0.24} ${-radius * 0.84}M${-radius * 0.2} ${-radius * 0.52}L0 ${-radius * 0.32}L${radius * 0.2} ${-radius * 0.52}`;
  return faded(opacity, ...[0, 60, 120, 180, 240, 300].map((turn) => at(0, 0, { turn }, line(arm, colour, width))));
}

/** A frost flower, as it grows over a window from its corner at (0, 0) towards the lower right. */
export function frostFern(length: number, seed: number): string {
  const random = chance(seed);
  const fronds = times(9, (i) => {
    const long = length * (0.5 + random() * 0.5);
    const twigs = times(8, (twig) => {
      const along = long * (0.16 + twig * 0.1);
      const side = long * 0.2 * (1 - twig * 0.1);
      return `M0 ${along}L${side} ${along + side * 0.9}M0 ${along}L${-side} ${along + side * 0.9}`;
    }).join('');
    return at(0, 0, { turn: -4 - i * 10.5 - random() * 4 }, [
      line(`M0 0V${long}${twigs}`, '#ffffff', length * 0.008 + 0.5, 0.8),
    ]);
  });
  return fronds.join('');
}

/** A clear crystal that grows upwards from (0, 0). */
function crystal(height: number, width: number): string {
  const half = width / 2;
  const path = `M${-half * 0.8} 0L${-half} ${-height * 0.66}L${-half * 0.1} ${-height}L${half} ${-height * 0.72}L${half * 0.7} 0z`;
  return [
    fill(path, lit(ice[0], ice[1], ice[2])),
    fill(`M${half * 0.1} 0L${half * 0.16} ${-height * 0.62}L${half} ${-height * 0.72}L${half * 0.7} 0z`, ice[2], 0.55),
    fill(`M${-half} ${-height * 0.66}L${-half * 0.1} ${-height}L${half * 0.16} ${-height * 0.62}z`, '#ffffff', 0.75),
    line(path, ice[3], 1.5),
  ].join('');
}

/** Crystals side by side, the highest in the middle. */
export const crystals = (height: number) =>
  spots('-0.62 0.5 -24, 0.66 0.46 26, -0.34 0.78 -11, 0.36 0.7 13, 0 1 1')
    .map(([x, size, turn]) =>
      at(x * height * 0.5, 0, { turn }, crystal(height * size, height * 0.32 * (0.6 + size * 0.4))),
    )
    .join('');

/** Glints that are strewn over an area. */
export const glints = (seed: number, count: number, [left, top]: Point, [right, bottom]: Point, size = 7) => {
  const random = chance(seed);
  return times(count, () =>
    at(left + random() * (right - left), top + random() * (bottom - top), [
      fill(star(size * (0.4 + random() * 0.6), 4, 0.16), '#ffffff', 0.6 + random() * 0.4),
    ]),
  ).join('');
};

/** A soft heap of snow on the ground that runs out into it. */
export const drift = (width: number, height: number) =>
  fill(oval(0, height * 0.1, width * 0.5, height * 0.62), '#5f94e4', 0.34) +
  fill(
    `M${-width / 2} 0C${-width * 0.34} ${-height * 0.3}${-width * 0.3} ${-height}${-width * 0.08} ${-height}C${width * 0.06} ${-height} ${width * 0.1} ${-height * 0.6} ${width * 0.2} ${-height * 0.56}C${width * 0.34} ${-height * 0.5} ${width * 0.36} ${-height * 0.1} ${width / 2} 0C${width * 0.3} ${height * 0.34}${-width * 0.3} ${height * 0.34}${-width / 2} 0z`,
    downwards('#ffffff', '#f4faff', '#c4dcfc'),
  );
