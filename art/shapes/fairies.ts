// What all six fairies have in common: faces, eyes, sleeves and the cut of their clothes. Their faces are drawn about the
// middle between the two pupils, which is also the place that their eyes are laid on.
import {
  across,
  around,
  at,
  fill,
  form,
  inPoints,
  inside,
  line,
  oval,
  type Picture,
  type Point,
  picture,
  shine,
  type Tone,
} from '../drawing.ts';
import { blush, skin } from '../palette.ts';
import { eye, type Opening, pupil } from './eyes.ts';
import { type Expression, mouth } from './mouths.ts';

const short = (value: number) => String(Math.round(value * 1000) / 1000);

/** Shapes in another size, their lines as thick as before. */
export function resized(size: number | Point, ...shapes: string[]): string {
  const [wide, tall] = typeof size === 'number' ? [size, size] : size;
  const thicker = 1 / Math.sqrt(wide * tall);
  const drawn = shapes
    .join('')
    .replace(/stroke-width="([\d.]+)"/g, (_, width) => `stroke-width="${short(Number(width) * thicker)}"`);
  return at(0, 0, { scale: size }, drawn);
}

/** A closed outline whose right half is told, from the middle line at the top to the middle line at the bottom. */
export function twofold(half: string): string {
  const numbers = (half.match(/-?\d*\.?\d+/g) ?? []).map(Number);
  const points = Array.from({ length: numbers.length / 2 }, (_, i) => [numbers[i * 2]!, numbers[i * 2 + 1]!] as const);
  const back = points
    .slice(0, -1)
    .reverse()
    .map(([x, y]) => `${short(-x)} ${short(y)}`);
  return `${half}C${back.join(' ')}z`;
}

/** The outline of a fairy's face from the front, 91 points wide. */
export const fairyFace = twofold('M0-50C27-50 45.5-34 45.5-12C45.5-5 45 0 44 6C41 26 22 40 0 40');

/** A face from the front with blush and nose, without eyes, brows and mouth. */
export function fairyHead(): string {
  return [
    form(fairyFace, skin),
    inside(
      fairyFace,
      fill(oval(0, 46, 36, 17), around('#f2a585', 0.5)),
      fill(oval(-29.5, 15.5, 12.5, 8.5), around(blush, 0.85)),
      fill(oval(29.5, 15.5, 12.5, 8.5), around(blush, 0.85)),
    ),
    shine('M-34 12q2.5-2.5 5-2.5M34 12q-2.5-2.5-5-2.5', 1.7, 0.55),
    line('M-2.8 11.5q2.8 2.6 5.6 0', skin[3], 1.5),
    shine('M-.6 8h1.2', 1.6, 0.7),
  ].join('');
}

/** How large a fairy's eyes are beside Tivvy's. */
export const eyeSize = 0.53;

/** An opening state of an eye. `shown` is how large the game shows the pixels, `middle` what lies in the picture's middle. */
export function eyePicture(
  width: number,
  height: number,
  shown: Point,
  middle: Point,
  opening: Opening,
  lash: string,
): Picture {
  const origin: Point = [width / 2 - middle[0] / shown[0], height / 2 - middle[1] / shown[1]];
  return picture(width, height, inPoints(shown, origin, at(0, 0, { scale: eyeSize }, eye(opening, lash))));
}

/** The lid above an eye, which stays while it blinks; the pupil's place lies at `origin`. */
export const eyeLid = (width: number, height: number, shown: number | Point, origin: Point): Picture =>
  picture(width, height, inPoints(shown, origin, fill(oval(0, -9, 11, 8.5), around('#ef8f93', 0.4))));

/** A mouth of a fairy, drawn about its middle. */
export const fairyMouth = (expression: Expression, size = 0.56) => at(0, 0, { scale: size }, mouth(expression));

/** An iris with its pupil, `across` points wide. Both eyes share it, so its light falls from the upper left in either. */
export const iris = (
  width: number,
  height: number,
  shown: Point,
  colours: readonly [string, string, string],
  [across, down]: Point = [14.8, 16],
): Picture =>
  picture(
    width,
    height,
    inPoints(shown, [width / 2, height / 2], at(0, 0, { scale: [across / 26.6, down / 25.2] }, pupil(colours))),
  );

/** Neck and shoulders from the front; the chin throws its shadow on them. */
export function neck(): string {
  const outline = twofold(
    'M0-44C4-44 6-44 7.5-44C7-36 7.500-31 10-28C16-25 22-25 26-20C24-10 20 0 18 10C10 12 4 12 0 12',
  );
  return (
    fill(outline, across('#fbcdb0', skin[1], '#ffe5d3', skin[1], '#fbcdb0')) +
    inside(outline, fill(oval(0, -32, 14, 8), skin[3], 0.3)) +
    line(outline, skin[3])
  );
}

/** A foot in its slipper below a long gown, the one on the right of the screen. */
export const slipper = (tone: Tone) =>
  form('M3 110V121Q8 125 13 121V110z', skin) +
  form('M2 122C2 117 6 120 8 120C11 120 14 117 15 121C17 126 17 131 10 131C3 131 2 127 2 122z', tone);
