// How long each line is heard, so that lips rest when the voice does:
//
//   17 + ticksOf('WhatHappenedToHer_Frondisel')      where a voice ends that begins on frame 17
//   pausesOf('PlayingGameWant3Crowns_Frondisel')     [[32, 45]]: meanwhile she breathes
//
// `npm run audio` measures it on every recording and writes into lengths.json when the voice stops, goes on and stops.

import { type LineId, lines } from '../../../audio/lines.ts';
import seconds from './lengths.json';

const measured: Partial<Record<LineId, number[]>> = seconds;

/** A line that nobody has recorded yet lasts as long as its bubble. */
function turnsOf(line: LineId): number[] {
  if (!(line in lines)) throw new Error(`there is no line named ${line} in audio/lines.ts`);
  return measured[line]?.map((second) => Math.round(second * 24)) ?? [lines[line].ticks];
}

/** In frames of a clip */
export const ticksOf = (line: LineId): number => turnsOf(line).at(-1)!;

/** Counted from where the voice begins */
export function pausesOf(line: LineId): [stops: number, goesOn: number][] {
  const turns = turnsOf(line);
  return turns.flatMap((tick, i) => (i % 2 ? [[turns[i - 1]!, tick] as [number, number]] : []));
}
