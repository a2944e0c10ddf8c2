// How long each line is heard, so that lips rest when the voice does:
//
//   talks(lips, 17, 17 + ticksOf('WhatHappenedToHer_Frondisel'))     the voice begins on frame 17
//
// `npm run audio` measures it on every recording and writes it into lengths.json.

import { type LineId, lines } from '../../../audio/lines.ts';
import seconds from './lengths.json';

const measured: Partial<Record<LineId, number>> = seconds;

/** A line that nobody has recorded yet lasts as long as its bubble. */
export const secondsOf = (line: LineId): number => measured[line] ?? lines[line].ticks / 24;

/** The same in frames of a clip */
export const ticksOf = (line: LineId): number => Math.round(secondsOf(line) * 24);
