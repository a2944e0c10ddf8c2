// What the animals of the garden have in common: their colours, eyes that blink, blushed cheeks and see-through wings. They are
// seen small, so each is told how thick its lines are.
import { around, at, both, downwards, fill, line, oval, type Tone } from '../drawing.ts';
import { blush } from '../palette.ts';
import { pupil } from './eyes.ts';

export const ginger: Tone = ['#ffe9c4', '#ffbe72', '#ef9145', '#a65522'];
export const milk: Tone = ['#ffffff', '#fff8ee', '#f6dfca', '#a65522'];
export const bunnyFur: Tone = ['#ffffff', '#fbf3f6', '#e6d3e2', '#9a7690'];
export const rosy: Tone = ['#ffdfe8', '#ffb3c6', '#f08aa8', '#9a7690'];

export const parrot = {
  red: ['#ffc0a4', '#ff6a5c', '#d93a4c', '#8f2036'],
  yellow: ['#fff3a6', '#ffd23e', '#f29a2e', '#a85a12'],
  blue: ['#a9ecff', '#3fb4ee', '#2474c8', '#174a8c'],
  green: ['#d8f7a0', '#86d764', '#3fa558', '#1f6f43'],
  cream: ['#ffffff', '#fff4e2', '#f3d9bf', '#8f2036'],
} as const satisfies Record<string, Tone>;

/** Both cheeks, blushed; (0, 0) lies between them. */
export const cheeks = (apart: number, size: number) =>
  both(fill(oval(apart, 0, size, size * 0.72), around(blush, 0.75)));

/** An open eye without its pupil, as tall as `size`; the lashes point outwards to the right. */
export const eyeWhite = (size: number, edge: string, thick: number): string => {
  const ball = oval(0, 0, size * 0.46, size * 0.5);
  return [
    fill(ball, downwards('#dfe4f6', '#ffffff', '#ffffff')),
    line(ball, edge, thick * 0.6),
    line(
      `M${-size * 0.47} ${-size * 0.12}C${-size * 0.36} ${-size * 0.62} ${size * 0.36} ${-size * 0.62} ${size * 0.47} ${-size * 0.12}`,
      edge,
      thick * 1.5,
    ),
    line(`M${size * 0.44} ${-size * 0.2}L${size * 0.6} ${-size * 0.34}`, edge, thick),
  ].join('');
};

/** The same eye, closed in a smile. */
export const shutEye = (size: number, edge: string, thick: number) =>
  line(
    `M${-size * 0.46} 0C${-size * 0.26} ${size * 0.3} ${size * 0.26} ${size * 0.3} ${size * 0.46} 0`,
    edge,
    thick * 1.5,
  ) + line(`M${size * 0.42} ${size * 0.06}L${size * 0.6} ${size * 0.14}`, edge, thick);

/** A pupil with its light at the upper left, `size` wide. */
export const litPupil = (colours: readonly [string, string, string], size: number) =>
  at(0, 0, { scale: size / 27 }, pupil(colours));

/** See-through wing of an insect, rooted at (0, 0) and pointing upwards. */
export const gauze = (length: number, half: number, thick: number, tint = '#bfe8ff') => {
  const path = `M0 0C${-half * 1.3} ${-length * 0.3}${-half} ${-length} 0 ${-length}C${half} ${-length} ${half * 1.3} ${-length * 0.3} 0 0z`;
  return [
    fill(path, downwards(['#ffffff', 0.95], [tint, 0.8])),
    line(path, '#6f9fce', thick),
    line(`M0${-length * 0.12}V${-length * 0.7}`, '#ffffff', thick, 0.9),
  ].join('');
};
