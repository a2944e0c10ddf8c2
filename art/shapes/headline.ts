// Large letters for titles: plump, glossy, on a white edge that sets them off from any ground. They stand on a bow:
//
//   headline('Tutuvale', { size: 130, tones: [gold], rise: 12, lean: 4 })
import { edged, fill, line, type Shapes, type Tone } from '../drawing.ts';
import { letters } from '../lettering.ts';
import { downwards } from '../paints.ts';
import { at, inside } from '../places.ts';

interface Look {
  size: number;
  /** Each letter in the next of them. */
  tones: readonly Tone[];
  /** How much higher the middle letters stand than the outer ones. */
  rise?: number;
  /** By how many degrees the outer letters lean outwards. */
  lean?: number;
  /** The colour of the edge around all letters, and of the shadow under it. */
  edge?: string;
  shadow?: string;
}

/** The middle of the line lies at (0, 0). */
export function headline(text: string, look: Look): string {
  const { size, tones, rise = 0, lean = 0, edge = '#ffffff', shadow = '#8a5bb0' } = look;
  const whole = letters(text, size).width;
  const drawn = [...text].map((letter, i) => {
    const { path, width } = letters(letter, size);
    const x = letters(text.slice(0, i + 1), size).width - width / 2 - whole / 2;
    const side = x / (whole / 2);
    const hop = (i % 2 ? -1 : 1) * size * 0.018;
    const place = (...shapes: Shapes[]) =>
      at(x, size * 0.33 + rise * (side * side - 0.4) + hop, { turn: side * lean }, at(-width / 2, 0, ...shapes));
    return { path, place, tone: tones[i % tones.length]! };
  });
  const each = (draw: (path: string, tone: Tone) => string) =>
    drawn.map(({ path, place, tone }) => place(draw(path, tone))).join('');
  const middle = -size * 0.36;
  return [
    at(0, size * 0.045, [each((path) => line(path, shadow, size * 0.235, 0.4))]),
    each((path) => line(path, edge, size * 0.21)),
    each((path, tone) => line(path, tone[3], size * 0.085)),
    each((path, [light, mid, dark]) => edged(path, downwards(light, mid, mid, dark), mid, size * 0.012)),
    each((path, [light]) =>
      inside(path, [
        fill(
          `M${-size} ${middle}C${-size * 0.3} ${middle - size * 0.12} ${size * 0.6} ${middle + size * 0.1} ${size * 2} ${middle}V${-size}H${-size}z`,
          '#ffffff',
          0.3,
        ),
        line(path, light, size * 0.03, 0.8),
      ]),
    ),
  ].join('');
}
