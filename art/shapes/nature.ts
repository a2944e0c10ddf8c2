// Small things that turn up everywhere: flowers, leaves, hearts, stars, sparkles, clouds and fairy wings. Each is drawn about
// (0, 0) in the size asked for, so that its outline stays equally thick.
import { radians } from '../../src/kit/matrix.ts';
import { edged, fill, form, line, oval, type Point, pen, shine, type Tone } from '../drawing.ts';
import { around, downwards, spread } from '../paints.ts';
import { gold } from '../palette.ts';
import { at, faded, inside, spots, times } from '../places.ts';

const turns = (count: number, draw: (turn: number) => string) => times(count, (i) => draw((360 / count) * i)).join('');

/** A flower seen from the front. */
export function flower(radius: number, tone: Tone, petals = 5, heart: Tone = gold): string {
  const wide = radius * Math.sin(Math.PI / petals) * 0.98;
  const petal = `M0 0C${-wide * 1.5} ${-radius * 0.45} ${-wide * 0.9} ${-radius} 0 ${-radius}C${wide * 0.9} ${-radius} ${wide * 1.5} ${-radius * 0.45} 0 0z`;
  const light = spread(-radius * 0.2, -radius * 0.3, radius * 1.25, tone[0], tone[1], tone[2]);
  const thin = Math.min(pen, radius * 0.12);
  return [
    turns(petals, (turn) => at(0, 0, { turn }, line(petal, tone[3], thin * 2))),
    turns(petals, (turn) => at(0, 0, { turn }, line(petal, tone[3], thin * 0.6), fill(petal, light))),
    form(oval(0, 0, radius * 0.27), heart, thin),
  ].join('');
}

/** A leaf that grows upwards from its stalk at (0, 0). */
export function leaf(length: number, width: number, tone: Tone): string {
  const half = width / 2;
  const outline = `M0 0C${-half * 1.5} ${-length * 0.25} ${-half} ${-length * 0.75} 0 ${-length}C${half} ${-length * 0.75} ${half * 1.5} ${-length * 0.25} 0 0z`;
  const thin = Math.min(pen, width * 0.14);
  return (
    form(outline, tone, thin) +
    line(`M0 ${length * 0.06}Q${half * 0.15} ${-length * 0.45} 0 ${-length * 0.78}`, tone[3], thin * 0.7, 0.6)
  );
}

/** The path of a heart, its middle at (0, 0). */
export const heart = (width: number) => {
  const [half, up, down] = [width / 2, width * 0.36, width * 0.5];
  return `M0 ${-up * 0.42}C${half * 0.2} ${-up * 1.25} ${half} ${-up * 1.3} ${half} ${-up * 0.25}C${half} ${down * 0.35} ${half * 0.35} ${down * 0.65} 0 ${down}C${-half * 0.35} ${down * 0.65} ${-half} ${down * 0.35} ${-half} ${-up * 0.25}C${-half} ${-up * 1.3} ${-half * 0.2} ${-up * 1.25} 0 ${-up * 0.42}z`;
};

/** The path of a star. `depth` says how far its valleys lie from the middle: 0.5 is plump, 0.2 a sparkle. */
export const star = (radius: number, points = 5, depth = 0.5) => {
  const corners = times(points * 2, (i) => {
    const [angle, far] = [(Math.PI * i) / points, i % 2 ? radius * depth : radius];
    return `${(far * Math.sin(angle)).toFixed(2)} ${(-far * Math.cos(angle)).toFixed(2)}`;
  });
  return `M${corners.join('L')}z`;
};

/** A spark of magic: a thin star in its own glow. */
export const sparkle = (radius: number, colour = '#fff6c4', middle = '#ffffff') =>
  fill(oval(0, 0, radius), around(colour, 0.8)) +
  fill(star(radius, 4, 0.16), middle) +
  fill(oval(0, 0, radius * 0.2), middle);

/** A soap bubble, its film thicker towards the rim; the light on it comes from the upper left. */
export function soapBubble(wide: number, high = wide, thin = wide * 0.04): string {
  const on = (turn: number, far: number) => {
    const angle = radians(turn);
    return `${(Math.cos(angle) * wide * far).toFixed(1)} ${(Math.sin(angle) * high * far).toFixed(1)}`;
  };
  const bow = (from: number, to: number, far: number) =>
    `M${on(from, far)}A${wide * far} ${high * far} 0 0 1 ${on(to, far)}`;
  const film = oval(0, 0, wide, high);
  return [
    fill(film, around('#ffffff', 0.34, ['#fff2fb', 0.3], ['#ecdfff', 0.36], ['#a9e6ff', 0.75])),
    line(bow(20, 92, 0.9), '#ff9ccf', thin * 2.2, 0.55),
    line(bow(28, 84, 0.82), '#ffe9a0', thin * 1.3, 0.5),
    line(bow(196, 268, 0.9), '#8ff0e4', thin * 2.2, 0.5),
    line(film, '#4f9ad0', thin * 1.9, 0.75),
    line(film, '#ffffff', thin),
    line(bow(202, 250, 0.79), '#ffffff', thin * 3.6, 0.95),
    line(bow(190, 193, 0.79), '#ffffff', thin * 3.4, 0.95),
    line(bow(36, 62, 0.8), '#ffffff', thin * 2, 0.8),
  ].join('');
}

const puffs: readonly Point[] = spots(
  '-0.5 0.28, -0.37 -0.1, -0.12 -0.36, 0.17 -0.3, 0.39 -0.04, 0.5 0.28, 0.26 0.44, -0.24 0.44',
);

/** The path of a cloud within the given size. */
export function cloud(width: number, height: number): string {
  const [first, ...rest] = puffs.map(([x, y]) => [x * width * 0.84, y * height * 0.84] as const);
  let from = first as Point;
  const arcs = [...rest, from].map(([x, y]) => {
    const flat = Math.min(y, from[1]) > height * 0.3;
    const radius = Math.hypot(x - from[0], y - from[1]) * (flat ? 1.6 : 0.56);
    from = [x, y];
    return `A${radius} ${radius} 0 0 1 ${x} ${y}`;
  });
  return `M${(first as Point).join(' ')}${arcs.join('')}z`;
}

/** White with a blue shade, for clouds of every size. */
export const cloudWhite = downwards('#ffffff', '#ffffff', '#dcebff');

/** The right wing of a pair, 86 points wide, rooted at (0, 0). See-through, so that what lies behind shines through. */
export function wing([light, mid, dark, edge]: Tone): string {
  const upper = 'M0 0C4-34 36-74 66-76C88-77 88-50 74-30C62-14 34 0 0 0z';
  const lower = 'M0 0C30-4 62 2 72 18C80 34 64 48 46 46C24 43 6 22 0 0z';
  const film = spread(8, -8, 92, light, mid, dark);
  const veil = (path: string) => faded(0.82, fill(path, film)) + line(path, edge, 1.5);
  return [
    veil(lower),
    line('M8 6C24 20 38 30 52 34M12 4C30 8 48 14 62 22', '#ffffff', 1.6, 0.75),
    veil(upper),
    line('M7-10C18-34 36-56 60-64M12-9C30-22 50-36 72-46M14-5C30-8 46-14 58-22', '#ffffff', 1.7, 0.8),
    shine('M30-52Q42-66 58-69', 3, 0.7),
    at(63, -56, fill(star(5, 4, 0.2), '#fff', 0.95)),
    at(50, 36, fill(star(3.6, 4, 0.2), '#fff', 0.95)),
    at(38, -28, fill(star(3, 4, 0.2), '#fff', 0.9)),
  ].join('');
}

/** A crown from the front, 60 points wide, its band standing on y 0. */
export function crown(tone: Tone = gold, gems: readonly [string, string] = ['#ff5f8f', '#6fc3f2']): string {
  const body = 'M-27 0L-31-27L-17-14L-11-35L0-17L11-35L17-14L31-27L27 0Q0 7-27 0z';
  const gem = (x: number, y: number, colour: string, size: number) =>
    edged(oval(x, y, size), colour, tone[3], 1.2) + shine(`M${x - size * 0.4} ${y - size * 0.4}h.1`, size * 0.6, 0.9);
  return [
    form(body, tone),
    inside(body, line('M-28-6.5Q0 .5 28-6.5', tone[0], 2.2, 0.9), line('M-24-22L-21-10M-9-28L-7-13', '#fff', 2, 0.5)),
    ...spots('-31 -28, -11 -36, 11 -36, 31 -28').map(([x, y]) => form(oval(x, y, 2.8), tone, 1.5)),
    gem(0, -6.5, gems[0], 4.2),
    gem(-15, -5, gems[1], 2.9),
    gem(15, -5, gems[1], 2.9),
  ].join('');
}
