/**
 * The sound effects' prop room: air, water, wings, palms and chimes, each to be shaped by a recipe. Every prop comes at
 * full scale, so that a recipe's gains tell how its parts stand to each other.
 */
import { type Instrument, mono, type Note, percussion, play } from './instruments.ts';
import {
  along,
  clamp,
  cut,
  dice,
  filter,
  follow,
  full,
  type Glide,
  make,
  mix,
  noise,
  RATE,
  samples,
  shape,
  sine,
  struck,
  type Wave,
  wholeFrames,
} from './wave.ts';

const letters = 'c.d.ef.g.a.b';

/** 'c6 e6 g6', one note every `every` seconds; '.' waits, 'c5+e5' sounds together. */
export function notes(on: Instrument, text: string, every: number, loud: number | number[] = 0.6, hold = 1): Note[] {
  const steps = text.split(' ');
  return steps.flatMap((step, i) =>
    (step === '.' ? [] : step.split('+')).map((name) => ({
      on,
      at: i * every,
      seconds: hold,
      pitch: letters.indexOf(name[0]!) + (name[1] === '#' ? 1 : 0) + 12 * (Number(name.at(-1)) + 1),
      loud: along([loud].flat(), i / steps.length),
    })),
  );
}

/** Plays notes in a small hall and lets them ring until `seconds`. */
export async function ring(all: readonly Note[], seconds: number, hall = 0.45): Promise<Wave> {
  return full(cut(mono(await play(all, hall)), 0, seconds, Math.min(0.5, seconds / 3)));
}

/** Notes without a wrong neighbour, so that any of them may sound together */
const pentatonic = [0, 2, 4, 7, 9];

/** Fairy dust: many small high notes at random; `rise` from 0 to 1 moves them from low to high. */
export function glitter(seconds: number, count: number, seed: number, from = 84, octaves = 2, rise = 0): Note[] {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) => {
    const share = (i + roll()) / count;
    const step = Math.floor(clamp((1 - rise) * roll() + rise * share + (roll() - 0.5) * 0.2, 0, 0.99) * octaves * 5);
    return {
      on: (['celesta', 'glockenspiel', 'music box'] as const)[i % 3]!,
      at: share * seconds,
      seconds: 0.8,
      pitch: from + Math.floor(step / 5) * 12 + pentatonic[step % 5]!,
      loud: 0.3 + 0.3 * roll() * (1 - share * 0.5),
    };
  });
}

/** A harp, brushed upwards */
export function brush(from: number, octaves: number, seconds: number, loud: number[] = [0.4, 0.7]): Note[] {
  const count = octaves * 5 + 1;
  return Array.from({ length: count }, (_, i) => ({
    on: 'harp' as const,
    at: (seconds * i) / count,
    seconds: 1.5,
    pitch: from + Math.floor(i / 5) * 12 + pentatonic[i % 5]!,
    loud: along(loud, i / count),
  }));
}

/** Moving air: its pitch follows a curve, and it swells and fades. */
export function whoosh(seconds: number, hertz: Glide, peak = 0.45, width = 1.2, seed = 1): Wave {
  const air = filter(filter(noise(seconds, seed), 'band', hertz, width), 'band', hertz, width * 0.7);
  return full(
    air.map((value, i) => {
      const share = i / air.length;
      return value * Math.sin((Math.PI / 2) * (share < peak ? share / peak : (1 - share) / (1 - peak))) ** 1.5;
    }),
  );
}

/** Soft wing strokes, each a puff of air */
export function wings(seconds: number, strokes: number, hertz: number, seed = 1): Wave {
  const air = filter(filter(noise(seconds, seed), 'low', hertz), 'high', 120);
  return full(
    air.map((value, i) => {
      const stroke = (((i / RATE) * strokes) / seconds) % 1;
      return value * (0.08 + Math.sin(Math.PI * stroke ** 0.7) ** 3);
    }),
  );
}

/** A bubble sings while it rises: higher towards its end. Small ones sing high. */
export const bubble = (hertz: number, seconds = 0.09): Wave =>
  cut(struck(sine(seconds, { 0: hertz, [seconds]: hertz * 1.9 }), seconds * 2.2, 0.004), 0);

/** Water running into a vessel: the fuller it is, the higher it sings. */
export function pour(seconds: number, from: number, to: number, seed = 1): Wave {
  const roll = dice(seed);
  const drops = Array.from({ length: Math.round(seconds * 42) }, () => {
    const at = roll() * (seconds - 0.1);
    const hertz = along([from, to], at / seconds) * (0.75 + roll() * 0.7);
    return [at, bubble(hertz, 0.03 + roll() * 0.05), 0.25 + roll() * 0.6] as const;
  });
  const stream = filter(noise(seconds, seed), 'band', { 0: from * 2.5, [seconds]: to * 2.5 }, 1);
  return full(shape(mix(...drops, [0, stream, 0.25]), { 0: 0.4, 0.06: 1, [seconds - 0.12]: 1, [seconds]: 0 }));
}

/** Two palms: three tiny slaps within a hundredth of a second, then the hollow between the hands */
export function clap(seed: number, hertz = 1100): Wave {
  const roll = dice(seed);
  const slap = (fall: number) => struck(noise(0.16, seed + Math.floor(roll() * 99)), fall, 0.0008);
  const hands = mix(
    [0, slap(0.02), 0.6],
    [0.004 + roll() * 0.003, slap(0.02), 0.7],
    [0.01 + roll() * 0.004, slap(0.14)],
  );
  const tuned = hertz * (0.85 + roll() * 0.35);
  return full(mix([0, filter(hands, 'band', tuned, 1.1)], [0, filter(hands, 'band', tuned * 2.6, 0.9), 0.45]));
}

/** Two fingers */
export const snap = (): Wave =>
  full(mix([0, struck(filter(noise(0.12, 18), 'band', 2300, 1.6), 0.07, 0.0005)], [0, tap(1650, 0.05), 0.15]));

/** Something soft lands. A phone plays no bass: there the knock above it is all that is heard. */
export const thud = (hertz = 95, fall = 0.28): Wave =>
  mix(
    [0, struck(sine(fall, { 0: hertz * 1.7, 0.05: hertz, [fall]: hertz * 0.8 }), fall, 0.002)],
    [0, struck(sine(fall, 400 + 2 * hertz), fall * 0.6, 0.002), 0.55],
    [0, struck(filter(noise(fall, 5), 'low', 900), fall * 0.4, 0.001), 0.5],
  );

/** Wood or plastic, touched with a fingertip */
export const tap = (hertz: number, fall = 0.06): Wave =>
  mix(
    [0, struck(sine(0.12, hertz), fall, 0.0006)],
    [0, struck(sine(0.12, hertz * 2.71), fall * 0.5, 0.0004), 0.35],
    [0, struck(filter(noise(0.03, 3), 'band', hertz * 3, 1), 0.012, 0.0003), 0.5],
  );

/** Glass, touched with a spoon */
export const clink = (hertz: number, fall = 0.4): Wave =>
  mix(
    ...[1, 2.76, 5.4, 8.93].map(
      (partial, i) => [0, struck(sine(fall, hertz * partial), fall / (1 + i * 0.7), 0.0005), 0.8 / (1 + i)] as const,
    ),
  );

/** Old hinges, on a good day */
export const creak = (seconds: number): Wave => {
  const rubbing = sine(seconds, { 0: 190, [seconds * 0.6]: 260, [seconds]: 330 }).map((value) => Math.tanh(4 * value));
  return full(shape(filter(rubbing, 'band', 900, 1), { 0: 0, [seconds / 5]: 1, [seconds]: 0 }));
};

/** A friendly bee: a humming tone that wavers, softened by fur */
export function buzz(seconds: number, hertz: Glide, seed = 1): Wave {
  const roll = dice(seed);
  const waver = Array.from({ length: 5 }, () => roll() * 2 * Math.PI);
  const pitch = follow(hertz);
  let phase = 0;
  const wingsHum = make(seconds, (at) => {
    // Whole numbers of wavers, so that the hum can go round in a loop
    const drift =
      Math.sin((2 * Math.PI * 3 * at) / seconds + waver[0]!) + Math.sin((2 * Math.PI * 7 * at) / seconds + waver[1]!);
    phase += (pitch(at) * (1 + 0.025 * drift)) / RATE;
    const turn = phase % 1;
    return (1 - 2 * turn) * 0.6 + Math.sin(4 * Math.PI * turn) * 0.4 + (roll() - 0.5) * 0.15;
  });
  return full(filter(filter(wingsHum, 'low', 1500), 'peak', 620, 1.5, 8));
}

export interface Whistle {
  at: number;
  seconds: number;
  /** Hertz spread over the whistle */
  tune: number[];
  loud?: number;
}

/** Birds: glides too quick to be sung */
export const birdsong = (whistles: readonly Whistle[]): Wave =>
  mix(
    ...whistles.map(({ at, seconds, tune, loud = 1 }) => {
      const points = Object.fromEntries(tune.map((hertz, i) => [(seconds * i) / (tune.length - 1), hertz]));
      const voice = sine(seconds, points).map((value, i, all) => {
        const share = i / all.length;
        return (value + 0.12 * value ** 3) * Math.sin(Math.PI * share ** 0.8) ** 0.8;
      });
      return [at, voice, loud] as const;
    }),
  );

/** Lets a steady sound go round: its last moments are faded into its first ones. */
export function seamless(wave: Wave, seconds: number): Wave {
  const length = samples(wholeFrames(seconds));
  const overlap = wave.length - length;
  const loop = wave.slice(0, length);
  for (let i = 0; i < overlap; i++) {
    const share = i / overlap;
    loop[i] = wave[i]! * Math.sqrt(share) + wave[length + i]! * Math.sqrt(1 - share);
  }
  return loop;
}

/** A parrot's phrase: a rising whistle, a chuckle, or both */
export function parrot(at: number, turn: number): Whistle[] {
  const high = 1900 + 250 * (turn % 3);
  const chuckle = [0, 1, 2].map((i) => ({
    at: at + 0.27 + i * 0.085,
    seconds: 0.07,
    tune: [high * 1.25, high * 0.95],
    loud: 0.7,
  }));
  return [{ at, seconds: 0.22, tune: [high * 0.8, high, high * 1.45] }, ...(turn % 2 ? [] : chuckle)];
}

export function rustle(seconds: number, seed: number): Wave {
  const roll = dice(seed);
  const crackles = Array.from({ length: Math.round(seconds * 60) }, () => {
    const crackle = struck(
      filter(noise(0.05, Math.floor(roll() * 999)), 'band', 1500 + roll() * 3500, 1.2),
      0.02 + roll() * 0.03,
    );
    return [roll() * seconds * 0.9, crackle, 0.3 + roll()] as const;
  });
  return cut(mix(...crackles), 0, seconds);
}

/** The game counts time in ticks, 24 a second. */
export const ticks = (count: number) => count / 24;

/** What is heard on each tick, with its gain */
export const onTicks = (...parts: (readonly [tick: number, wave: Wave, gain?: number])[]): Wave =>
  mix(...parts.map(([tick, wave, gain]) => [ticks(tick), wave, gain] as const));

export const strike = (what: keyof typeof percussion, times: number[], loud: number[]) =>
  times.map((at, i) => ({
    on: 'percussion' as const,
    at,
    seconds: 0.3,
    pitch: percussion[what],
    loud: along(loud, i / times.length),
  }));
