/** How each character laughs, sobs and worries. */
import { dice, type Wave } from './studio/wave.ts';
import { pause, type Sound, type Voicing, vocalise } from './vocalise.ts';
import type { Singer } from './voices.ts';

interface Laugh {
  vowel: Sound;
  /** Seconds from one "ha" to the next. */
  beat: number;
  /** Half-tones of the first and the last "ha". */
  from: number;
  to: number;
  breath?: number;
}

const laughs: Record<Exclude<Singer, 'Bee'>, Laugh> = {
  Tivvy: { vowel: 'e', beat: 0.18, from: 8, to: 1 },
  Zaveda: { vowel: 'uh', beat: 0.23, from: 5, to: -2, breath: 0.05 },
  Zazor: { vowel: 'e', beat: 0.2, from: 7, to: 0 },
  Dazoz: { vowel: 'a', beat: 0.21, from: 12, to: 0 },
  Zir: { vowel: 'i', beat: 0.16, from: 7, to: 1 },
  Duvad: { vowel: 'uh', beat: 0.24, from: 4, to: -1, breath: 0.15 },
  Vir: { vowel: 'a', beat: 0.25, from: 3, to: -2 },
};

/** A bout of laughter: it bursts out on the second call, then runs down. */
export function bout({ vowel, beat, from, to, breath = 0 }: Laugh, calls: number, seed: number): Voicing[] {
  const roll = dice(seed);
  return Array.from({ length: calls }, (_, i) => {
    const share = i / (calls - 1);
    const pitch = from + (to - from) * share - (i === 0 ? 2 : 0) + roll();
    const loud = -7 * share ** 1.5 - (i === 0 ? 3 : 0);
    const length = beat * (0.92 + 0.16 * roll() + 0.12 * share);
    return [
      { sound: 'h', into: vowel, seconds: length * 0.38, loud: [loud - 16, loud - 9] },
      {
        sound: vowel,
        seconds: length * 0.5,
        tune: [pitch + 0.5, pitch + 1, pitch - 1.5],
        loud: [loud, loud - 1, loud - 6],
        breath,
      },
      { sound: vowel, into: 'h', seconds: length * 0.12, loud: [loud - 14, loud - 22] },
    ] satisfies Voicing[];
  }).flat();
}

export const inhale = (seconds: number, loud = -12): Voicing => ({
  sound: 'h',
  into: 'i',
  seconds,
  loud: [loud - 14, loud - 3, loud, loud - 12],
});
export const exhale = (seconds: number, loud = -12): Voicing => ({
  sound: 'h',
  into: 'uh',
  seconds,
  loud: [loud - 8, loud, loud - 5, loud - 14, loud - 28],
});

/** Two bouts with a breath between them and a contented end: 80 ticks, after which the game cuts it. */
export function laugh(who: keyof typeof laughs): Promise<Wave> {
  const style = laughs[who];
  const calls = Math.round(1.45 / style.beat);
  const second = { ...style, from: style.from - 1, to: style.to - 1 };
  return vocalise(who, [
    ...bout(style, calls, 1),
    inhale(0.22),
    pause(0.05),
    ...bout(second, calls - 1, 2),
    {
      sound: style.vowel,
      into: 'm',
      seconds: 0.28,
      tune: [style.to + 2, style.to, style.to - 3],
      loud: [-9, -8, -20],
      breath: 0.2,
    },
  ]);
}

export const trembling = (from: number, to: number, waves: number): number[] =>
  Array.from({ length: waves * 2 + 1 }, (_, i) => from + ((to - from) * i) / (waves * 2) + (i % 2 ? 0.7 : -0.4));

/** Soft and small, so that it moves without frightening: "hoo-hoo-hoo", and two sniffs. */
export const sob = (who: Singer, rounds = 3, high = 2): Promise<Wave> =>
  vocalise(
    who,
    Array.from({ length: rounds }, (_, i): Voicing[] => {
      const top = high + [0, 1.5, -0.5][i % 3]!;
      const breathed: Voicing = { sound: 'h', into: 'u', seconds: 0.07, loud: [-20, -11] };
      return [
        breathed,
        { sound: 'u', seconds: 0.15, tune: [top, top + 1.5, top - 1], loud: [-4, -1, -10], breath: 0.2 },
        breathed,
        { sound: 'u', seconds: 0.15, tune: [top + 1, top + 2, top - 1], loud: [-4, 0, -10], breath: 0.2 },
        breathed,
        {
          sound: 'u',
          seconds: 0.65,
          tune: trembling(top + 1, top - 4, 4),
          loud: [-4, 0, -5, -12, -34],
          breath: 0.25,
        },
        pause(0.16),
        { sound: 's', into: 'h', seconds: 0.1, loud: [-26, -15, -28] },
        pause(0.05),
        { sound: 's', into: 'h', seconds: 0.16, loud: [-26, -13, -28] },
        pause(0.2),
      ];
    }).flat(),
  );

/** A sigh first, since the game may cut the rest: then a worried "hmm" and a questioning one. */
export const worry = (who: Singer): Promise<Wave> =>
  vocalise(who, [
    { sound: 'h', into: 'o', seconds: 0.06, loud: [-16, -8] },
    { sound: 'o', into: 'u', seconds: 0.75, tune: [2, 4, 2, -1, -3], loud: [-3, 0, -4, -10, -20], breath: 0.15 },
    exhale(0.35, -16),
    pause(0.35),
    { sound: 'm', seconds: 0.8, tune: [-1, 0, 2, 1, -2], loud: [-4, 2, 3, 0, -14], breath: 0.05 },
    pause(0.45),
    { sound: 'm', seconds: 0.3, tune: [-1, 0], loud: [-2, 2, -8] },
    { sound: 'm', seconds: 0.45, tune: [1, 3, 5], loud: [-4, 3, -12] },
    pause(0.3),
    exhale(0.7, -13),
  ]);
