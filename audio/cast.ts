/**
 * Who speaks in the game, and how a mood changes her manner.
 *
 * Every voice is a mixture of the speech model's own ones, each with its share. The throat is what somebody is born
 * with; the manner is her melody, her pace and her energy. So a mood leaves her the same person.
 */
import type { Mood, Speaker } from './lines.ts';

export type Blend = Readonly<Record<string, number>>;

export interface Character {
  throat: Blend;
  manner: Blend;
  /** How many times smaller than an adult she is. */
  smaller: number;
}

export type Singer = Speaker | 'Dazoz';

export const cast: Record<Singer, Character> = {
  // A small girl, lively and clear
  Tivvy: {
    throat: { af_heart: 0.5, af_bella: 0.3, af_sky: 0.2 },
    manner: { af_sky: 0.6, jf_tebukuro: 0.4 },
    smaller: 1.22,
  },
  // Warm and low
  Zaveda: { throat: { bf_emma: 0.6, af_heart: 0.4 }, manner: { bf_emma: 0.6, af_heart: 0.4 }, smaller: 1 },
  // Bright
  Zazor: {
    throat: { af_aoede: 0.5, af_heart: 0.5 },
    manner: { af_aoede: 0.4, jf_gongitsune: 0.3, af_heart: 0.3 },
    smaller: 1.12,
  },
  // Singing
  Dazoz: { throat: { af_sarah: 0.6, af_heart: 0.4 }, manner: { af_sky: 0.5, jf_gongitsune: 0.5 }, smaller: 1.1 },
  // Quick
  Zir: { throat: { af_nova: 1 }, manner: { af_nova: 0.5, jf_tebukuro: 0.3, af_jessica: 0.2 }, smaller: 1.2 },
  // Soft and dreamy
  Duvad: {
    throat: { af_nicole: 0.4, af_heart: 0.6 },
    manner: { af_heart: 0.7, jf_gongitsune: 0.3 },
    smaller: 1.05,
  },
  // Cool and proud
  Vir: { throat: { bf_isabella: 0.6, af_kore: 0.4 }, manner: { bf_isabella: 0.7, bf_alice: 0.3 }, smaller: 1.02 },
  // Tiny
  Bee: { throat: { af_heart: 0.5, af_bella: 0.5 }, manner: { af_sky: 0.3, jf_tebukuro: 0.7 }, smaller: 1.45 },
};

/** Whose manner colours a mood. */
const moods: Partial<Record<Mood, string>> = {
  calm: 'af_sky',
  happy: 'af_jessica',
  curious: 'bf_alice',
  proud: 'bf_alice',
  sad: 'af_nicole',
};

export function mannerOf(who: Singer, mood?: Mood): Blend {
  const usual = Object.entries(cast[who].manner);
  const colour = mood && moods[mood];
  if (!colour) return Object.fromEntries(usual);
  const blend = Object.fromEntries(usual.map(([voice, share]) => [voice, share * 0.7]));
  return { ...blend, [colour]: (blend[colour] ?? 0) + 0.3 };
}
