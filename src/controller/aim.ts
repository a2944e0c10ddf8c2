// What a small finger means. A child of three does not aim, so a touch beside a thing still means it. And where she has to rub
// and to stroke.

import type { Clip } from '../kit/clip.ts';
import { list } from '../kit/list.ts';
import { apart, type Point, radians } from '../kit/matrix.ts';
import type { Area, Names, Play, Rub, Wipe } from './story.ts';

/** How far beside a thing a touch may be, in points of the 800 × 480 stage; nearer things come first. */
export const misses = [0, 12, 24];

/** And how far beside one of the places on her face, which lie close together. */
const beside = 10;

const directions = [0, 45, 90, 135, 180, 225, 270, 315].map(radians);

const touches = (clip: Clip, { x, y }: Point, miss: number) =>
  miss === 0
    ? clip.touches(x, y)
    : directions.some((turn) => clip.touches(x + miss * Math.cos(turn), y + miss * Math.sin(turn)));

/** Which of some things a finger means. */
export function meant(level: Play, names: Names, point: Point, miss: number): string | undefined {
  return list(names).find((name) => {
    const clip = level.find(name);
    return clip && level.sees(name) && touches(clip, point, miss);
  });
}

/** Whether a finger is on one of some things, or near enough. */
export const isOn = (level: Play, names: Names, point: Point, far: readonly number[] = misses) =>
  far.some((miss) => meant(level, names, point, miss) !== undefined);

/** The same for a place that may only be told by its edges. */
export const isIn = (level: Play, place: string | Area, { x, y }: Point) => {
  if (typeof place === 'string') return isOn(level, place, { x, y });
  const [left, right, top, bottom] = [...place.x, ...place.y];
  return x >= left - beside && x <= right + beside && y >= top - beside && y <= bottom + beside;
};

/** Whether one thing lies before another, or in the same place. */
export function isBefore(level: Play, one: string, other: string): boolean {
  const depth = (name: string) => {
    const thing = level.find(name);
    return thing ? level.clip.indexOf(thing) : -1;
  };
  return depth(one) >= depth(other);
}

export const placesOf = ({ rub }: Rub | Wipe): readonly (string | Area)[] => (typeof rub === 'string' ? [rub] : rub);

/** The line that an arrow shows, over the middles of its four zones. A bent one goes on round. */
export function lineOf(level: Play, arrow: string): Point[] {
  const zones = [1, 2, 3, 4].map((zone) => level.find(`${arrow}/hit${zone}`)!.toStage());
  const length = zones.slice(1).reduce((sum, zone, index) => sum + apart(zones[index]!, zone), 0);
  return apart(zones[0]!, zones[3]!) < 0.9 * length ? [...zones, zones[0]!] : zones;
}
