// The land of the fairies as it lies behind the game's screens: hills, blossoming trees, a castle far away, flowers close by.
// All of it stands on its foot at (0, 0) and grows upwards.
import { fill, line, oval, type Point, type Tone } from '../drawing.ts';
import { around, downwards, lit, spread } from '../paints.ts';
import { rainbow } from '../palette.ts';
import { at, faded, times } from '../places.ts';
import { cloud, cloudWhite, flower, leaf, sparkle } from './nature.ts';

/** The same numbers for the same seed, from 0 to 1, so that a meadow grows alike each time it is drawn. */
export function chance(seed: number) {
  let state = seed;
  return () => {
    state = (state * 16807 + 11) % 2147483647;
    return (state % 100003) / 100003;
  };
}

/** Leafy green, from the far hills to the grass at our feet. */
export const greens = {
  far: ['#d6efcf', '#b4dfc0'],
  middle: ['#c4ee9e', '#8fd489'],
  near: ['#a9e57c', '#5dbb63'],
} as const;

/** A rolling hill that fills everything below its crest, which is told from left to right: x, y, x, y ... */
export function hill(crest: readonly number[], bottom: number, [light, dark]: readonly [string, string]): string {
  let [x, y] = crest as [number, number];
  let path = `M${x} ${y}`;
  for (let at = 2; at < crest.length; at += 2) {
    const [nextX, nextY] = [crest[at]!, crest[at + 1]!];
    const half = (nextX - x) / 2;
    path += `C${x + half} ${y} ${nextX - half} ${nextY} ${nextX} ${nextY}`;
    [x, y] = [nextX, nextY];
  }
  return fill(`${path}V${bottom}H${crest[0]}z`, downwards(light, dark)) + line(path, '#ffffff', 3, 0.35);
}

/** The castle of the fairies in the haze, about as wide as high. */
export function castle(height: number, walls = '#f4e9ff', shade = '#cdbbea', roofs = '#e59ac6'): string {
  const tower = (x: number, top: number, wide: number) => {
    const half = wide / 2;
    return [
      fill(`M${x - half} 0V${top}H${x + half}V0z`, lit('#ffffff', walls, shade)),
      fill(
        `M${x - half - 3} ${top}L${x} ${top - wide * 1.5}L${x + half + 3} ${top}Q${x} ${top + 5} ${x - half - 3} ${top}z`,
        lit('#ffd3e8', roofs, '#b87fc0'),
      ),
      fill(`M${x - 2} ${top + 16}a2 2.6 0 0 1 4 0v6h-4z`, '#ffe9a0'),
      line(`M${x} ${top - wide * 1.5}v-7`, roofs, 1.2),
      fill(`M${x} ${top - wide * 1.5 - 8}l8 3l-8 3z`, '#ffe07a'),
    ].join('');
  };
  return at(0, 0, { scale: height / 110 }, [
    tower(-36, -46, 15),
    tower(36, -50, 15),
    tower(-18, -62, 17),
    tower(19, -58, 17),
    fill('M-44 0V-34h88V0z', lit('#ffffff', walls, shade)),
    tower(0, -74, 22),
    fill('M-8 0V-14a8 9 0 0 1 16 0V0z', '#b58fd0'),
  ]);
}

export const rainbowBow = (radius: number, band: number, opacity = 0.5) =>
  faded(opacity, [
    rainbow.map((colour, i) => {
      const reach = radius - i * band;
      return line(`M${-reach} 0A${reach} ${reach} 0 0 1 ${reach} 0`, colour, band + 0.6);
    }),
  ]);

export const whiteCloud = (width: number, opacity = 0.9) => fill(cloud(width, width * 0.46), cloudWhite, opacity);

export const blossoms: readonly Tone[] = [
  ['#ffe0ec', '#ff9cc4', '#f0659f', '#c9447f'],
  ['#fffbe0', '#ffe07a', '#f3b83c', '#b4781a'],
  ['#ffffff', '#f4ecff', '#cdb8f0', '#9a82cc'],
  ['#e3f6ff', '#9fdcf8', '#5cb2e6', '#2f78b0'],
];

/** Motes of magic in the air. */
export function motes(seed: number, count: number, [left, top]: Point, [right, bottom]: Point, size = 7): string {
  const random = chance(seed);
  return times(count, () =>
    at(left + random() * (right - left), top + random() * (bottom - top), sparkle(size * (0.4 + random()))),
  ).join('');
}

/** Where a way bends, and half its width there. */
export type Bend = readonly [x: number, y: number, half: number];

/** A way through the grass, from far to near; or a layer of it, `wider` and as far `aside` as told in parts of its half width. */
export function way(
  bends: readonly Bend[],
  colours: readonly string[] = ['#fff6dc', '#ffe9bd', '#f6d49a'],
  wider = 1,
  aside = 0,
): string {
  const side = (sign: 1 | -1) => bends.map(([x, y, half]): Point => [x + half * (aside + sign * wider), y]);
  const curve = (points: readonly Point[]) =>
    points
      .slice(1)
      .map(([x, y], i) => {
        const [fromX, fromY] = points[i]!;
        const middle = (fromY + y) / 2;
        return `C${fromX} ${middle} ${x} ${middle} ${x} ${y}`;
      })
      .join('');
  const [left, right] = [side(-1), side(1).reverse()];
  return fill(`M${left[0]!.join(' ')}${curve(left)}L${right[0]!.join(' ')}${curve(right)}z`, downwards(...colours));
}

/** Large leaves close to the eye, in the shade of the picture's corner. */
export const fronds = (size: number, colours: readonly [string, string] = ['#4aa75a', '#2c7f4c']) =>
  [-62, -38, -14, 12, 36, 60]
    .map((turn, i) =>
      at(0, 0, { turn }, [
        fill(
          `M0 0C${-size * 0.2} ${-size * 0.3}${-size * 0.16} ${-size * 0.75} 0 ${-size * (i % 2 ? 1 : 0.82)}C${size * 0.16} ${-size * 0.75} ${size * 0.2} ${-size * 0.3} 0 0z`,
          lit(colours[0], colours[0], colours[1]),
        ),
        line(`M0 0V${-size * 0.66}`, '#9fe08a', 1.4, 0.45),
      ]),
    )
    .join('');

/** A branch in bloom that hangs into the picture from its upper left corner. */
export function branch(length: number, seed = 5): string {
  const random = chance(seed);
  const along = (part: number): Point => [length * part, length * (0.04 + 0.3 * part * part)];
  const wood = `M-10 -8Q${length * 0.5} ${length * 0.02} ${along(1).join(' ')}Q${length * 0.5} ${length * 0.08} -10 12z`;
  const spots = times(15, (i) => {
    const [x, y] = along((i + 0.3) / 14.5);
    return [x + (random() - 0.5) * 16, y + (random() - 0.4) * 26, random()] as const;
  });
  return [
    fill(wood, lit('#d9a578', '#b57c52', '#8a5638')),
    ...spots.map(([x, y, turn]) =>
      at(x, y, { turn: 60 + turn * 120 }, leaf(17, 8, ['#dff7b8', '#a5de85', '#6fbf72', '#4c9a58'])),
    ),
    ...spots.map(([x, y, size]) => at(x, y, flower(7 + size * 6, ['#fff2f7', '#ffc9df', '#f79cc2', '#d9739f']))),
  ].join('');
}

/** A soft light in the air, in front of what lies behind it. */
export const glow = (x: number, y: number, acrossX: number, down: number, colour = '#fff6d8', strength = 0.85) =>
  fill(oval(x, y, acrossX, down), around(colour, strength));

/** Light that falls through the air from above, in broad beams. */
export const beams = (
  x: number,
  y: number,
  length: number,
  turns: readonly number[],
  colour = '#fff8dc',
  strength = 0.35,
) =>
  turns
    .map((turn) =>
      at(x, y, { turn }, [
        fill(
          `M-6 0L${-length * 0.11} ${length}H${length * 0.11}L6 0z`,
          downwards([colour, 0], [colour, strength], [colour, 0]),
        ),
      ]),
    )
    .join('');

/** The whole sky of a picture, from above to the horizon. */
export const sky = (width: number, height: number, ...colours: string[]) =>
  fill(`M0 0h${width}v${height}h${-width}z`, downwards(...colours));

/** The sun's own light over everything, wherever it stands. */
export const sunlight = (x: number, y: number, radius: number, width: number, height: number) =>
  fill(`M0 0h${width}v${height}h${-width}z`, spread(x, y, radius, ['#fff3c4', 0.75], ['#fff3c4', 0]));
