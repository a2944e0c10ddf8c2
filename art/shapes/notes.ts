// Notes that fly through the air when there is music, on a white edge, so that they are seen before everything.
import { form, line, type Tone } from '../drawing.ts';

const head = (x: number, y: number) => `M${x - 7} ${y + 2}c0-5 5-9 10-8c5 1 6 6 2 9.5c-5 4-12 3.5-12-1.5z`;
const notes = {
  one: `${head(-4, 14)}M1.5 12V-20C5-14 15-13 13 0C11-5 8-7 5.5-7V12z`,
  two: `${head(-12, 16)}${head(11, 11)}M-6.5 14V-13L17-19V9H13V-9.5L-2.5-5.5V14z`,
};

/** One note or two under a beam, some 40 points high. */
export const note = (kind: keyof typeof notes, tone: Tone, width = 1.7) =>
  line(notes[kind], '#ffffff', 7) + form(notes[kind], tone, width);
