// The land of the fairies as it lies behind the game's screens: hills, blossoming trees, a castle far away, flowers close by.
// All of it stands on its foot at (0, 0) and grows upwards.
import {
  around,
  at,
  both,
  downwards,
  edged,
  faded,
  fill,
  inside,
  line,
  lit,
  oval,
  type Point,
  shine,
  spots,
  spread,
  type Tone,
  times,
} from '../drawing.ts';
import { gold, rainbow } from '../palette.ts';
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

/** Where the balls of a crown lie, how large they are and how deep in the shade; parts of its width and height. */
const balls: readonly (readonly [x: number, y: number, radius: number, depth: 0 | 1 | 2])[] = [
  [-0.3, 0.18, 0.2, 2],
  [0, 0.24, 0.21, 2],
  [0.3, 0.17, 0.2, 2],
  [-0.38, -0.04, 0.18, 1],
  [0.37, -0.05, 0.19, 1],
  [0.16, 0.03, 0.24, 1],
  [-0.15, 0.04, 0.23, 1],
  [0.17, -0.24, 0.22, 1],
  [-0.2, -0.24, 0.21, 0],
  [0, -0.36, 0.2, 0],
  [-0.08, -0.12, 0.16, 0],
];

/** A crown of leaves or blossoms, each ball lit from the upper left. */
function foliage(width: number, height: number, [light, mid, dark]: Tone): string {
  const paints = [lit('#ffffff', light, mid), lit(light, mid, mid), lit(mid, dark, dark)];
  return balls
    .map(([x, y, radius, depth]) =>
      fill(oval(x * width, y * height, radius * width, radius * width * 0.92), paints[depth]!),
    )
    .join('');
}

export const pinkBlossom: Tone = ['#ffe3ef', '#ffbcd8', '#f495bd', '#d0709c'];
export const greenLeaves: Tone = ['#dff7b8', '#a5de85', '#6fbf72', '#4c9a58'];
const brown: Tone = ['#d9a578', '#b57c52', '#8a5638', '#6e4229'];
const green: Tone = ['#c9f29b', '#6fc95a', '#3f9f56', '#2c7f42'];

export function tree(height: number, tone: Tone = pinkBlossom, seed = 3, bark: Tone = brown): string {
  const random = chance(seed);
  const [wide, crown] = [height * 0.78, height * 0.62];
  const trunk = `M${-height * 0.1} 0C${-height * 0.04} ${-height * 0.08}${-height * 0.05} ${-height * 0.3}${-height * 0.1} ${-height * 0.52}L${-height * 0.02} ${-height * 0.46}L${height * 0.08} ${-height * 0.56}C${height * 0.03} ${-height * 0.3} ${height * 0.04} ${-height * 0.08} ${height * 0.1} 0Q0 ${height * 0.03}${-height * 0.1} 0z`;
  const dots = times(16, () => {
    const [angle, far] = [random() * Math.PI * 2, Math.sqrt(random()) * 0.4];
    return at(
      Math.cos(angle) * wide * far,
      -height * 0.68 + Math.sin(angle) * crown * far,
      fill(oval(0, 0, height * 0.012 + random() * height * 0.01), '#ffffff', 0.75),
    );
  });
  return [fill(trunk, lit(bark[0], bark[1], bark[2])), at(0, -height * 0.68, foliage(wide, crown, tone)), ...dots].join(
    '',
  );
}

export const bush = (width: number, tone: Tone = greenLeaves) =>
  at(0, -width * 0.2, foliage(width, width * 0.55, tone));

/** A house in a mushroom: who lives there is at home. */
export function mushroomHouse(height: number, cap: Tone = ['#ffc0ce', '#ff7f9f', '#e0567f', '#b03a62']): string {
  const size = height / 100;
  const roof = 'M-50-50C-50-84-24-101 0-101C24-101 50-84 50-50C50-42 30-39 0-39C-30-39-50-42-50-50z';
  const stem = 'M-25-46C-22-30-28-12-31-2Q0 6 31-2C28-12 22-30 25-46z';
  return at(
    0,
    0,
    { scale: size },
    edged(stem, lit('#fffdf2', '#ffeecb', '#ecc99a'), '#b98a5c', 1.6),
    fill('M-11 2V-19C-11-27-6-31 0-31C6-31 11-27 11-19V2z', lit('#d99a64', '#b06c40', '#8a4f2c')),
    line('M-11 2V-19C-11-27-6-31 0-31C6-31 11-27 11-19V2', '#74401f', 1.5),
    fill(oval(6.5, -12, 1.6), gold[1]),
    both(edged(oval(20, -24, 4.6), '#ffe98a', '#b98a5c', 1.4)),
    fill(roof, lit(cap[0], cap[1], cap[2])),
    inside(
      roof,
      ...spots('-28 -68 9, 2 -84 10, 31 -66 8, 4 -55 6.5, -47 -50 6').map(([x, y, radius]) =>
        fill(oval(x, y, radius, radius * 0.85), '#fff6f2', 0.95),
      ),
    ),
    line(roof, cap[3], 1.8),
    shine('M-38-68C-33-82-22-90-12-93', 4, 0.6),
  );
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
  return at(
    0,
    0,
    { scale: height / 110 },
    tower(-36, -46, 15),
    tower(36, -50, 15),
    tower(-18, -62, 17),
    tower(19, -58, 17),
    fill('M-44 0V-34h88V0z', lit('#ffffff', walls, shade)),
    tower(0, -74, 22),
    fill('M-8 0V-14a8 9 0 0 1 16 0V0z', '#b58fd0'),
  );
}

export const rainbowBow = (radius: number, band: number, opacity = 0.5) =>
  faded(
    opacity,
    ...rainbow.map((colour, i) => {
      const reach = radius - i * band;
      return line(`M${-reach} 0A${reach} ${reach} 0 0 1 ${reach} 0`, colour, band + 0.6);
    }),
  );

export const whiteCloud = (width: number, opacity = 0.9) => fill(cloud(width, width * 0.46), cloudWhite, opacity);

/** Blades of grass in a fan. */
export const tuft = (height: number, colour = '#4fae58') =>
  [-28, -12, 4, 20, 34]
    .map((turn, i) =>
      at(
        0,
        0,
        { turn },
        fill(`M-2 0Q-1 ${-height * 0.6} 1 ${-height * (i % 2 ? 1 : 0.8)}Q3 ${-height * 0.5} 2 0z`, colour),
      ),
    )
    .join('');

/** A flower on its stalk, with two leaves. */
export function stalk(height: number, radius: number, tone: Tone, leaves: Tone = green): string {
  return [
    line(`M0 0Q${-height * 0.08} ${-height * 0.5} 0 ${-height}`, leaves[2], 2.6),
    at(-1, -height * 0.3, { turn: -52 }, leaf(height * 0.42, height * 0.2, leaves)),
    at(-1, -height * 0.22, { turn: 48 }, leaf(height * 0.46, height * 0.2, leaves)),
    at(0, -height, flower(radius, tone)),
  ].join('');
}

export const blossoms: readonly Tone[] = [
  ['#ffe0ec', '#ff9cc4', '#f0659f', '#c9447f'],
  ['#fffbe0', '#ffe07a', '#f3b83c', '#b4781a'],
  ['#ffffff', '#f4ecff', '#cdb8f0', '#9a82cc'],
  ['#e3f6ff', '#9fdcf8', '#5cb2e6', '#2f78b0'],
];

/** Small flowers strewn over the grass between two heights; those further up are smaller. */
export function meadow(seed: number, count: number, [left, top]: Point, [right, bottom]: Point): string {
  const random = chance(seed);
  const spots = times(count, () => [left + random() * (right - left), random(), random()] as const);
  return spots
    .sort((one, other) => one[1] - other[1])
    .map(([x, depth, kind]) => {
      const size = 0.45 + depth * 0.75;
      const y = top + (bottom - top) * depth;
      return kind < 0.35
        ? at(x, y, { scale: size }, tuft(15, depth > 0.5 ? '#4fae58' : '#7fcb74'))
        : at(x, y, flower(5.5 * size, blossoms[Math.floor(kind * 97) % blossoms.length]!));
    })
    .join('');
}

/** Motes of magic in the air. */
export function motes(seed: number, count: number, [left, top]: Point, [right, bottom]: Point, size = 7): string {
  const random = chance(seed);
  return times(count, () =>
    at(left + random() * (right - left), top + random() * (bottom - top), sparkle(size * (0.4 + random()))),
  ).join('');
}

/** A way through the grass. `bends` are its middle and half its width, from far to near. */
export function way(bends: readonly (readonly [x: number, y: number, half: number])[]): string {
  const side = (sign: 1 | -1) => bends.map(([x, y, half]): Point => [x + sign * half, y]);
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
  return fill(
    `M${left[0]!.join(' ')}${curve(left)}L${right[0]!.join(' ')}${curve(right)}z`,
    downwards('#fff6dc', '#ffe9bd', '#f6d49a'),
  );
}

/** Large leaves close to the eye, in the shade of the picture's corner. */
export const fronds = (size: number, colours: readonly [string, string] = ['#4aa75a', '#2c7f4c']) =>
  [-62, -38, -14, 12, 36, 60]
    .map((turn, i) =>
      at(
        0,
        0,
        { turn },
        fill(
          `M0 0C${-size * 0.2} ${-size * 0.3}${-size * 0.16} ${-size * 0.75} 0 ${-size * (i % 2 ? 1 : 0.82)}C${size * 0.16} ${-size * 0.75} ${size * 0.2} ${-size * 0.3} 0 0z`,
          lit(colours[0], colours[0], colours[1]),
        ),
        line(`M0 0V${-size * 0.66}`, '#9fe08a', 1.4, 0.45),
      ),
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
    fill(wood, lit(brown[0], brown[1], brown[2])),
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
      at(
        x,
        y,
        { turn },
        fill(
          `M-6 0L${-length * 0.11} ${length}H${length * 0.11}L6 0z`,
          downwards([colour, 0], [colour, strength], [colour, 0]),
        ),
      ),
    )
    .join('');

/** The whole sky of a picture, from above to the horizon. */
export const sky = (width: number, height: number, ...colours: string[]) =>
  fill(`M0 0h${width}v${height}h${-width}z`, downwards(...colours));

/** The sun's own light over everything, wherever it stands. */
export const sunlight = (x: number, y: number, radius: number, width: number, height: number) =>
  fill(`M0 0h${width}v${height}h${-width}z`, spread(x, y, radius, ['#fff3c4', 0.75], ['#fff3c4', 0]));
