/**
 * Strings the cast's cries together to laughs, sobs and sighs:
 *
 *   await feel('Zir', 'giggle, in .3s, chuckle -3 ^1, 4t, hum 1s -8 ^0/2/-3')
 *
 * `-3` is softer by 3 dB, `^1` higher by a half-tone, `^0/2/-3` a melody. A length, in seconds or in the game's ticks,
 * stretches a cry; on its own it is a rest. Besides her cries everybody can breathe `in` and `out` and `sniff`.
 */
import type { Singer } from './cast.ts';
import { take } from './studio/takes.ts';
import { bent } from './studio/throat.ts';
import { along, decibels, filter, full, gain, mix, noise, played, RATE, shape, type Wave } from './studio/wave.ts';

export async function feel(who: Singer, script: string): Promise<Wave> {
  const parts: [at: number, sound: Wave][] = [];
  let at = 0;
  for (const [i, step] of script.split(',').entries()) {
    const words = step.trim().split(/\s+/);
    const name = words.find((word) => /^[a-z]/.test(word));
    const length = /^([\d.]+)([st])$/.exec(words.find((word) => /^[\d.]/.test(word)) ?? '');
    const seconds = length ? Number(length[1]) / (length[2] === 't' ? 24 : 1) : undefined;
    const loud = Number(words.find((word) => word.startsWith('-')) ?? 0);
    const tune = words
      .find((word) => word.startsWith('^'))
      ?.slice(1)
      .split('/')
      .map(Number) ?? [0];
    const sound = name && (await uttered(who, name, seconds, tune, i));
    if (sound) parts.push([at, gain(full(sound), decibels(loud))]);
    at += sound ? sound.length / RATE : seconds!;
  }
  return mix(...parts);
}

async function uttered(who: Singer, name: string, seconds: number | undefined, tune: number[], seed: number) {
  if (name === 'in' || name === 'out') return breath(seconds!, name === 'in', seed);
  if (name === 'sniff') return sniff(seconds ?? 0.12, seed);
  const voice = await take(`${who}-${name}`);
  // Behind closed lips a voice is so dull that a phone would hardly play it.
  const cry = name === 'hum' ? filter(voice, 'peak', 850, 0.6, 12) : voice;
  // Played a little faster or slower, a laugh is another one from the same throat.
  return seconds === undefined && tune.length === 1 ? played(cry, 2 ** (tune[0]! / 12)) : bent(cry, { seconds, tune });
}

/** Air through an open mouth: it swells on its way in, and bursts out and fades. */
export function breath(seconds: number, inwards: boolean, seed = 1): Wave {
  const air = filter(noise(seconds, seed + 40), 'low', 4200);
  const mouth = inwards ? [1500, 2900, 4600] : [1100, 2400, 4100];
  const colours = mouth.map((hertz, i) => [0, filter(air, 'band', hertz, 4), 1 / (1 + i)] as const);
  const swell = inwards ? [0, 0.25, 0.6, 0.9, 1, 0.5, 0] : [0, 0.8, 1, 0.7, 0.45, 0.25, 0.1, 0];
  return mix(...colours).map((value, i, all) => value * along(swell, i / all.length) ** 1.5);
}

/** Through the nose, higher and shorter */
const sniff = (seconds: number, seed: number): Wave =>
  shape(filter(filter(noise(seconds, seed + 80), 'band', 2700, 2.2), 'low', 5000), {
    0: 0,
    [seconds * 0.6]: 1,
    [seconds]: 0,
  });
