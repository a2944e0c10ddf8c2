// What the animals of the garden have in common: their colours, eyes that blink, blushed cheeks and see-through wings. They are
// seen small, so each is told how thick its lines are.
import { edged, fill, line, oval, type Tone } from '../drawing.ts';
import { around, downwards } from '../paints.ts';
import { blush } from '../palette.ts';
import { both } from '../places.ts';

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

/** Animals have plain dark buttons for eyes, `size` high. What moves in them when they look somewhere is `eyeLight`. */
export const buttonEye = (size: number, colour: string) => fill(oval(0, 0, size * 0.42, size * 0.5), colour);

export const eyeLight = (size: number) =>
  fill(oval(-size * 0.17, -size * 0.2, size * 0.13), '#ffffff') +
  fill(oval(size * 0.1, size * 0.16, size * 0.06), '#ffffff', 0.6);

/** The same eye, closed in a smile. */
export const shutEye = (size: number, colour: string, thick: number) =>
  line(`M${-size * 0.42} 0C${-size * 0.24} ${size * 0.3} ${size * 0.24} ${size * 0.3} ${size * 0.42} 0`, colour, thick);

/** See-through wing of an insect, rooted at (0, 0) and pointing upwards. */
export const gauze = (length: number, half: number, thick: number, tint = '#bfe8ff') => {
  const path = `M0 0C${-half * 1.3} ${-length * 0.3}${-half} ${-length} 0 ${-length}C${half} ${-length} ${half * 1.3} ${-length * 0.3} 0 0z`;
  return [
    edged(path, downwards(['#ffffff', 0.95], [tint, 0.8]), '#6f9fce', thick),
    line(`M0${-length * 0.12}V${-length * 0.7}`, '#ffffff', thick, 0.9),
  ].join('');
};
