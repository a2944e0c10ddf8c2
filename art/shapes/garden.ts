// What grows in the fairies' garden: blossoming trees, leafy bushes, grasses and flowers, toadstools and butterflies. Each
// stands on its foot at (0, 0) and grows upwards; light comes from the upper left.
import { cord, edged, fill, line, oval, type Point, shine, type Tone } from '../drawing.ts';
import { around, downwards, lit, spread } from '../paints.ts';
import { gold } from '../palette.ts';
import { at, both, inside, spots, times } from '../places.ts';
import { blossoms, chance } from './dreamland.ts';
import { flower, leaf } from './nature.ts';

export const blossomPink: Tone = ['#fff0f6', '#ffc3da', '#f08db6', '#c4648f'];
/** Of stalks and young leaves. */
export const freshGreen: Tone = ['#d2f5a4', '#7fcf66', '#3f9f56', '#2a7a42'];
export const leafGreen: Tone = ['#e2f8b4', '#9bdc7c', '#52ae62', '#3a8a50'];
export const deepGreen: Tone = ['#a8e08a', '#5fb968', '#2f8a58', '#23704a'];
/** Of trees far away: paler in the sun, but with a dark side. */
export const hazyPink: Tone = ['#ffe2ee', '#f9b0d0', '#cf7fb6', '#a8609a'];
export const hazyGreen: Tone = ['#d3f0a0', '#86cf8c', '#459f86', '#2f7a6c'];
const bark: Tone = ['#dfb088', '#b07a58', '#7c4e3c', '#633b30'];

/** A round clump with a scalloped edge, as leaves and blossoms make it. */
export function clump(x: number, y: number, radius: number, bumps: number, start = 0, flat = 0.88): string {
  const point = (i: number): Point => {
    const angle = start + (i / bumps) * Math.PI * 2;
    return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius * flat];
  };
  const bump = ((Math.PI * radius) / bumps) * 1.06;
  const arcs = times(bumps, (i) => `A${bump} ${bump} 0 0 1 ${point(i + 1).join(' ')}`);
  return `M${point(0).join(' ')}${arcs.join('')}z`;
}

type Clump = readonly [x: number, y: number, radius: number];

/** Clumps from back to front in one light, each with a little shade on those behind it. */
export function heap(clumps: readonly Clump[], [light, mid, dark]: Tone, seed: number): string {
  const random = chance(seed);
  const [left, right] = [Math.min(...clumps.map(([x, , r]) => x - r)), Math.max(...clumps.map(([x, , r]) => x + r))];
  const top = Math.min(...clumps.map(([, y, r]) => y - r));
  const wide = right - left;
  const sun = spread(left + wide * 0.3, top + wide * 0.08, wide * 0.92, light, mid, dark);
  return clumps
    .map(([x, y, radius]) => {
      const outline = clump(x, y, radius, 10 + Math.round(random() * 2), random());
      const glint = clump(x - radius * 0.22, y - radius * 0.26, radius * 0.6, 8, random());
      return at(0, radius * 0.13, fill(outline, dark, 0.4)) + fill(outline, sun) + fill(glint, light, 0.42);
    })
    .join('');
}

/** A tree in bloom. `lean` bends its trunk to the right. */
export function gardenTree(height: number, tone: Tone = blossomPink, seed = 3, lean = 0): string {
  const random = chance(seed);
  const part = (share: number) => Math.round(height * share * 10) / 10;
  const top = part(lean);
  const trunk = `M${-part(0.11)} ${part(0.01)}C${-part(0.05)} ${-part(0.05)} ${-part(0.045) + top * 0.3} ${-part(0.2)} ${-part(0.05) + top * 0.7} ${-part(0.36)}L${-part(0.17) + top} ${-part(0.56)}L${top - part(0.02)} ${-part(0.45)}L${top + part(0.04)} ${-part(0.62)}L${top + part(0.07)} ${-part(0.42)}L${top + part(0.2)} ${-part(0.53)}L${part(0.06) + top * 0.7} ${-part(0.33)}C${part(0.045) + top * 0.3} ${-part(0.2)} ${part(0.05)} ${-part(0.06)} ${part(0.12)} ${part(0.01)}Q0 ${part(0.045)} ${-part(0.11)} ${part(0.01)}z`;
  const middle = -part(0.7);
  const clumps = spots(
    '-0.27 0.11 0.15, 0.27 0.1 0.15, 0 0.13 0.14, -0.33 -0.03 0.14, 0.34 -0.04 0.145, -0.12 0.03 0.17, 0.14 0.02 0.17, 0.2 -0.14 0.15, -0.22 -0.13 0.155, 0.02 -0.17 0.165, -0.08 -0.06 0.13',
  ).map(([x, y, radius]) => [top + part(x), middle + part(y), part(radius)] as const);
  const blooms = times(46, () => {
    const [angle, far] = [random() * Math.PI * 2, Math.sqrt(random())];
    const [x, y] = [top + Math.cos(angle) * far * part(0.43), middle + Math.sin(angle) * far * part(0.25)];
    const size = part(0.008) + random() * part(0.008);
    return fill(clump(x, y, size, 5, random(), 1), random() < 0.7 ? '#ffffff' : tone[2], 0.8);
  });
  return [
    patch(part(0.06), part(0.012), part(0.36), part(0.05), '#2f7a4a', 0.4),
    fill(trunk, lit(bark[0], bark[1], bark[2])),
    line(
      `M${-part(0.015)} ${-part(0.05)}Q${part(0.01)} ${-part(0.16)} ${top * 0.5} ${-part(0.3)}`,
      bark[3],
      part(0.008),
      0.35,
    ),
    heap(clumps, tone, seed),
    ...blooms,
  ].join('');
}

/** A bush of leaves, with blossoms if their tone is told. */
export function gardenBush(width: number, tone: Tone = leafGreen, seed = 5, bloom?: Tone): string {
  const random = chance(seed);
  const clumps = spots(
    '-0.3 -0.12 0.17, 0.3 -0.12 0.17, 0 -0.26 0.19, -0.2 -0.2 0.17, 0.2 -0.2 0.17, -0.36 -0.07 0.13, 0.36 -0.07 0.13, 0 -0.1 0.2',
  ).map(([x, y, radius]) => [x * width, y * width, radius * width] as const);
  const blooms = bloom
    ? times(9, (i) => {
        const x = ((i + 0.5) / 9 - 0.5) * 0.84 * width;
        return at(x, -width * (0.08 + random() * 0.26 * (1 - (Math.abs(x) / width) * 1.4)), [
          flower(width * (0.035 + random() * 0.02), bloom),
        ]);
      })
    : [];
  return patch(width * 0.05, 0, width * 0.6, width * 0.08, '#2f7a4a', 0.4) + heap(clumps, tone, seed) + blooms.join('');
}

/** Long thin blades that bend to both sides. */
export function grass(
  width: number,
  height: number,
  seed: number,
  colours: readonly [string, string] = ['#8fdc6c', '#3f9f56'],
): string {
  const random = chance(seed);
  const blades = Math.round(width / 5);
  return times(blades, (i) => {
    const x = ((i + random()) / blades - 0.5) * width;
    const tall = height * (0.55 + random() * 0.45);
    const bend = (random() - 0.5) * tall * 0.7 + (x / width) * tall * 0.5;
    return fill(
      `M${x - 2.2} 2Q${x - 1} ${-tall * 0.55} ${x + bend} ${-tall}Q${x + 2.4} ${-tall * 0.5} ${x + 2.2} 2z`,
      downwards(colours[0], colours[1]),
    );
  }).join('');
}

/** A red cap on a white stem. With a door and windows in it, somebody lives there. */
export function toadstool(height: number, inhabited = false): string {
  const cap = 'M-50-50C-50-84-24-101 0-101C24-101 50-84 50-50C50-42 30-39 0-39C-30-39-50-42-50-50z';
  const stem = 'M-25-46C-22-30-28-12-31-2Q0 6 31-2C28-12 22-30 25-46z';
  const door = 'M-11 2V-19C-11-27-6-31 0-31C6-31 11-27 11-19V2';
  const home = [
    edged(door, lit('#d99a64', '#b06c40', '#8a4f2c'), '#74401f', 1.5),
    fill(oval(6.5, -12, 1.6), gold[1]),
    both(edged(oval(20, -24, 4.6), '#ffe98a', '#b98a5c', 1.4)),
  ];
  return at(0, 0, { scale: height / 100 }, [
    at(0, 0, { scale: [inhabited ? 1 : 0.72, 1] }, edged(stem, lit('#fffdf2', '#ffeecb', '#e6c096'), '#b98a5c', 1.4)),
    ...(inhabited ? home : []),
    fill(cap, lit('#ffc4c8', '#ff7b8c', '#d9476f')),
    inside(cap, [
      spots('-28 -68 9, 2 -84 10, 31 -66 8, 4 -55 6.5, -47 -50 6').map(([x, y, radius]) =>
        fill(oval(x, y, radius, radius * 0.85), '#fff6f2', 0.95),
      ),
    ]),
    line(cap, '#a83258', 1.8, 0.8),
    shine('M-38-68C-33-82-22-90-12-93', 4, 0.6),
  ]);
}

/** A few blades from one root. */
function tuft(height: number, seed: number): string {
  const random = chance(seed);
  return times(5, (i) => {
    const [aside, tall] = [(i - 2) * height * 0.24, height * (1 - Math.abs(i - 2) * 0.18 - random() * 0.2)];
    const foot = aside * 0.3;
    const blade = `M${foot - height * 0.08} 0Q${foot} ${-tall * 0.6} ${aside * 1.5} ${-tall}Q${foot + height * 0.14} ${-tall * 0.5} ${foot + height * 0.08} 0z`;
    return fill(blade, downwards('#b4ec74', '#4fae50'));
  }).join('');
}

/** Grass and small flowers strewn over a lawn between two heights; those further up are smaller. */
export function meadow(seed: number, count: number, [left, top]: Point, [right, bottom]: Point): string {
  const random = chance(seed);
  return times(count, () => ({ x: left + random() * (right - left), depth: random(), kind: random() }))
    .sort((one, other) => one.depth - other.depth)
    .map(({ x, depth, kind }, i) => {
      const size = 0.45 + depth * 0.75;
      return at(x, top + (bottom - top) * depth, [
        kind < 0.35
          ? tuft(13 * size, i + seed)
          : flower(5.5 * size, blossoms[Math.floor(kind * 97) % blossoms.length]!),
      ]);
    })
    .join('');
}

/** With open wings, seen from above; (0, 0) is its body. */
export function butterfly(span: number, [light, mid, dark, edge]: Tone): string {
  const upper = 'M1-2C6-22 30-34 44-26C50-14 36 0 2 2z';
  const lower = 'M2 1C20 0 34 8 32 20C28 32 10 26 1 5z';
  return at(0, 0, { scale: span / 92 }, [
    both(
      fill(lower, lit(light, mid, dark)),
      fill(upper, lit('#ffffff', light, mid)),
      line(`${lower}${upper}`, edge, 2.4, 0.8),
      fill(oval(33, -20, 4.5), '#ffffff', 0.9),
      fill(oval(23, 16, 3.6), '#ffffff', 0.9),
      line('M1-9Q4-20 10-24', '#6b4a5e', 1.8),
    ),
    line('M0-9V10', '#6b4a5e', 5.5),
  ]);
}

/** A flower on its stalk among its leaves. */
export function tallFlower(height: number, radius: number, tone: Tone, bend = 0, petals = 6): string {
  return [
    cord(`M0 2Q${bend * 0.2} ${-height * 0.6} ${bend} ${-height}`, leafGreen, 3.4, 1.7),
    at(0, -height * 0.12, { turn: -50 }, leaf(height * 0.42, height * 0.17, leafGreen)),
    at(0, -height * 0.2, { turn: 46 }, leaf(height * 0.4, height * 0.16, leafGreen)),
    at(bend, -height, flower(radius, tone, petals)),
  ].join('');
}

/** A soft patch of light or shade on the ground. */
export const patch = (x: number, y: number, across: number, down: number, colour: string, strength: number) =>
  fill(
    oval(x, y, across, down),
    around(colour, strength, [colour, strength * 0.8], [colour, strength * 0.35], [colour, 0]),
  );

/** What the crown of a tree throws on the ground, about 200 wide. */
export const shadeOfCrown = (wider = 0) =>
  spots('0 0 62, -52 14 40, 54 8 42, -28 -32 42, 32 -30 44, 6 36 46')
    .map(([x, y, radius], i) => clump(x, y, radius + wider, 9 + (i % 3), i))
    .join('');

/** The shade that a crown of leaves throws on the lawn, with flecks of the sun that falls through it. */
export function leafShade(x: number, y: number, across: number, down: number): string {
  const random = chance(Math.round(across * 31 + down));
  const flecks = times(15, (i) => {
    const [angle, far, size] = [i * 2.4 + random(), 22 + 62 * Math.sqrt(random()), 2.4 + random() * 4.4];
    return oval(Math.cos(angle) * far, Math.sin(angle) * far * 0.78, size, size * 1.5);
  });
  return at(x, y, { scale: [across / 100, down / 86] }, [
    fill(shadeOfCrown(9), '#0c6a52', 0.168),
    fill(shadeOfCrown(), '#0c6a52', 0.336),
    fill(flecks.join(''), '#d9f56a', 0.5),
  ]);
}
