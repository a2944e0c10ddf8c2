// Arms, legs, feet and the trunk. A figure is jointed like a paper doll: the piece nearer to the trunk ends in a round cap
// about the joint, and the next piece starts there, open and equally wide. So a joint is closed at every angle.
import { degrees } from '../../src/kit/matrix.ts';
import { cutOff, fill, form, line, oval, type Tone } from '../drawing.ts';
import { across, downwards, spread } from '../paints.ts';
import { skin } from '../palette.ts';
import { at, both, inside } from '../places.ts';

/** A joint: its place and half the width of the limb there. */
export type Joint = readonly [x: number, y: number, radius: number];

interface LimbLook {
  tone?: Tone;
  /** How much fuller than a straight limb it is halfway. */
  bulge?: number;
  /** Round at the upper end too: a shoulder or a hip. */
  closed?: boolean;
  /** Stripes, dots and hems. The limb hangs down from (0, 0), and what sticks out is cut off. */
  pattern?: string;
}

/** An arm or leg piece from its upper joint to its lower one. */
export function limb(
  from: Joint,
  to: Joint,
  { tone = skin, bulge = 0, closed = false, pattern = '' }: LimbLook = {},
): string {
  const [x, y, top] = from;
  const [endX, endY, low] = to;
  const length = Math.hypot(endX - x, endY - y);
  // An open end is tucked a little way into the cap above it, which hides where the two outlines meet.
  const tuck = closed ? 0 : 0.4;
  const [first, second] = [length * 0.3, length * 0.7];
  const side = `M${tuck - top} 0Q${-top} 1${-top} 4C${-top - bulge} ${first} ${-low - bulge} ${second} ${-low} ${length}`;
  const back = `C${low + bulge} ${second} ${top + bulge} ${first} ${top} 4Q${top} 1 ${top - tuck} 0`;
  const start = closed ? `A${top} ${top} 0 0 0 ${-top} 0z` : '';
  const outline = `${side}A${low} ${low} 0 0 0 ${low} ${length}${back}${start}`;
  const knob = oval(0, 0, top - 1.6);
  const [light, mid, dark, edge] = tone;
  const colour =
    tone === skin ? across('#fdd0b4', mid, '#ffe4d1', mid, '#fdd0b4') : across(dark, mid, light, mid, dark);
  return at(x, y, { turn: degrees(Math.atan2(x - endX, endY - y)) }, [
    // Bent far, an open end shows: it is round inside its outline.
    closed ? '' : fill(knob, colour) + (pattern && inside(knob, pattern)),
    fill(outline, colour),
    pattern && inside(outline, pattern),
    cutOff(line(outline, edge)),
  ]);
}

/** A bare foot from the front, hanging from its ankle at (0, 0); her right one, on the left of the screen. */
const footOutline = 'M-7.3 0C-7.5 5-13 11-13.5 19C-14 27-8 31-1 31C7 31 12 27 12 19C12 12 7.5 5 7.3 0';

export function foot(): string {
  return [
    fill(footOutline, spread(-1, 6, 27, '#ffe5d3', skin[1], '#fdbfa3')),
    cutOff(line(footOutline, skin[3])),
    line('M-8 29.5v-3.5M-3.5 31v-4M1.5 31v-4M6 29.5v-3.5', skin[3], 1.3, 0.7),
  ].join('');
}

/** The foot in a stocking. */
export const sock = (tone: Tone, pattern: string) =>
  fill(footOutline, downwards(tone[1], tone[1], tone[2])) +
  inside(footOutline, pattern) +
  cutOff(line(footOutline, tone[3]));

/** A ballet slipper on that foot; the ankle's place stays free. */
export function slipper(tone: Tone): string {
  const [light, , , edge] = tone;
  return [
    form('M-12.5 13C-16 20-14 31-1 32C11 32 15 22 11 12C9 18 6 21 0 21C-6 21-10 19-12.5 13z', tone),
    line('M-11.5 15C-9 20-5 22.5 0 22.5C5 22.5 8 20 10 15', light, 1.6, 0.9),
    line('M-10.5 11Q0 17 9.5 10', edge, 4.4),
    line('M-10.5 11Q0 17 9.5 10', tone[1], 2.2),
    at(-0.5, 22.5, { scale: 0.34 }, [
      both(form('M0 0C5-10 14-11 17-7C19-2 18 5 15 8C10 10 4 6 0 0z', tone, 3.4)),
      fill(oval(0, 0, 4.5), edge),
    ]),
    line('M-9 25q1 3 4 4', '#fff', 2, 0.6),
  ].join('');
}

/** Neck, shoulders and chest, down to below the waist; (0, 0) lies in the middle under the chin. */
export function trunk(): string {
  const outline =
    'M-13-20C-12-6-13 2-18 6C-26 9-36 9-39 16C-36 26-34 36-33 46H33C34 36 36 26 39 16C36 9 26 9 18 6C13 2 12-6 13-20';
  return [
    fill(`${outline}z`, across('#fbcdb0', skin[1], '#ffe5d3', skin[1], '#fbcdb0')),
    inside(`${outline}z`, fill(oval(0, -4, 24, 13), skin[3], 0.28)),
    line(outline, skin[3]),
  ].join('');
}
