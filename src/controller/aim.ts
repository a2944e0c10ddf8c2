// What a small finger means. A child of three does not aim, so a touch beside a thing still means it.

import type { Clip } from '../kit/clip.ts';
import type { Level } from './level.ts';
import { type Area, list, type Names } from './story.ts';

export interface Point {
  x: number;
  y: number;
}

/** How far beside a thing a touch may be, in points of the 800 × 480 stage; nearer things come first. */
export const misses = [0, 12, 24];

export const apart = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

const directions = [0, 45, 90, 135, 180, 225, 270, 315].map((turn) => (turn * Math.PI) / 180);

const touches = (clip: Clip, { x, y }: Point, miss: number) =>
  miss === 0
    ? clip.touches(x, y)
    : directions.some((turn) => clip.touches(x + miss * Math.cos(turn), y + miss * Math.sin(turn)));

/** Which of some things a finger means. */
export function meant(level: Level, names: Names, point: Point, miss: number): string | undefined {
  return list(names).find((name) => {
    const clip = level.find(name);
    return clip && level.sees(name) && touches(clip, point, miss);
  });
}

/** Whether a finger is on one of some things, or near enough. */
export const isOn = (level: Level, names: Names, point: Point, far: readonly number[] = misses) =>
  far.some((miss) => meant(level, names, point, miss) !== undefined);

export const isIn = (level: Level, place: string | Area, point: Point) =>
  typeof place === 'string'
    ? isOn(level, place, point)
    : point.x >= place.x[0] && point.x <= place.x[1] && point.y >= place.y[0] && point.y <= place.y[1];
