/** Laughs, sobs, sighs and all else that the characters utter without words. */
import { bout, exhale, inhale, laugh, sob, trembling, worry } from './feelings.ts';
import { take } from './studio/takes.ts';
import { endless, filter, mix, noise, RATE, struck, type Wave } from './studio/wave.ts';
import { pause, type Voicing, vocalise } from './vocalise.ts';

type Recipe = () => Promise<Wave>;

export const moods = {
  LaughSound_Frondisel: async () => endless(await laugh('Tivvy'), 80 / 24),
  LaughZaveda_Frondisel: () => laugh('Zaveda'),
  LaughZazor_Frondisel: () => laugh('Zazor'),
  LaughDazoz_Frondisel: () => laugh('Dazoz'),
  LaughZir_Frondisel: () => laugh('Zir'),
  LaughDuvad_Frondisel: () => laugh('Duvad'),
  LaughVir_Frondisel: () => laugh('Vir'),

  async AllLaugh_Frondisel() {
    const everybody = await Promise.all([
      laugh('Tivvy'),
      laugh('Zazor'),
      laugh('Zaveda'),
      laugh('Dazoz'),
      laugh('Zir'),
      laugh('Duvad'),
    ]);
    return mix(
      ...everybody.map((wave, i) => [[0, 0.11, 0.27, 0.4, 0.19, 0.33][i]!, wave, i === 0 ? 1 : 0.55] as const),
    );
  },

  // Sly, but only for fun: low, slow and from behind closed teeth
  CunningLaugh_Frondisel: () =>
    vocalise('Tivvy', [
      ...bout({ vowel: 'e', beat: 0.22, from: 1, to: 5 }, 4, 3),
      ...bout({ vowel: 'i', beat: 0.17, from: 8, to: 2 }, 7, 4),
    ]),

  SobSound_Frondisel: async () => endless(await sob('Tivvy', 4, 3), 7.4),
  SobZaveda_Frondisel: () => sob('Zaveda'),
  SobZazor_Frondisel: () => sob('Zazor'),
  SobDazoz_Frondisel: () => sob('Dazoz'),
  SobZir_Frondisel: () => sob('Zir'),
  SobDuvad_Frondisel: () => sob('Duvad'),
  SobVir_Frondisel: () => sob('Vir'),
  CrySound_Frondisel: () => sob('Tivvy', 2, 5),

  TensedSound_Frondisel: () => worry('Tivvy'),
  TenseZaveda_Frondisel: () => worry('Zaveda'),
  TenseZazor_Frondisel: () => worry('Zazor'),
  TenseDazoz_Frondisel: () => worry('Dazoz'),
  TenseZir_Frondisel: () => worry('Zir'),
  TenseDuvad_Frondisel: () => worry('Duvad'),
  TenseVir_Frondisel: () => worry('Vir'),

  // "Hmm?"
  WatchSound_Frondisel: () =>
    vocalise('Tivvy', [
      { sound: 'h', into: 'm', seconds: 0.06, loud: [-16, -10] },
      { sound: 'm', seconds: 0.75, tune: [0, -1, 1, 4, 7], loud: [-2, 2, 3, 2, -10] },
    ]),

  // A squeal that ends in a giggle
  Excited_Frondisel: () =>
    vocalise('Tivvy', [
      { sound: 'y', into: 'i', seconds: 0.08, tune: [4, 7] },
      { sound: 'i', seconds: 0.42, tune: [7, 10, 11, 10, 11, 9], loud: [-4, 0, 0, -5] },
      ...bout({ vowel: 'i', beat: 0.15, from: 8, to: 4 }, 3, 5),
    ]),

  // "Ooh!"
  Surprise_Frondisel: () =>
    vocalise('Tivvy', [
      inhale(0.16, -9),
      { sound: 'o', into: 'u', seconds: 0.55, tune: [2, 8, 9, 6, 3], loud: [-3, 0, -1, -5, -18] },
    ]),

  // A gasp, then a small "oh!"
  Shocking_Frondisel: () =>
    vocalise('Tivvy', [
      inhale(0.4, -5),
      pause(0.08),
      { sound: 'o', seconds: 0.4, tune: [4, 6, 3, 0], loud: [-3, 0, -5, -18], breath: 0.1 },
    ]),

  TivvyScared_Frondisel: () =>
    vocalise('Tivvy', [
      inhale(0.14, -8),
      { sound: 'a', seconds: 0.42, tune: trembling(8, 6, 3), loud: [-4, 0, -3, -14] },
      { sound: 'h', into: 'u', seconds: 0.1, loud: [-14, -10] },
      { sound: 'u', seconds: 0.3, tune: [4, 2], loud: [-6, -16], breath: 0.2 },
    ]),

  // "Hmph!", and a long breath out
  Frasteted_Frondisel: () =>
    vocalise('Tivvy', [
      { sound: 'h', into: 'm', seconds: 0.07, loud: [-12, -8] },
      { sound: 'm', seconds: 0.3, tune: [5, 3, -2], loud: [2, 4, -8] },
      { sound: 'f', seconds: 0.12, loud: [-6, -16] },
      pause(0.12),
      { sound: 'uh', into: 'h', seconds: 0.6, tune: [0, -2, -5], loud: [-5, -6, -22], breath: 0.45 },
    ]),

  // More kitten than tiger
  async TivvyGrr_Frondisel() {
    const growl = await vocalise('Tivvy', [
      { sound: 'er', seconds: 1, tune: [-7, -5, -3, -4, -6], loud: [-6, 0, 0, -3, -16], breath: 0.05 },
    ]);
    return growl.map((value, i) => value * (0.62 + 0.38 * Math.sin((i / RATE) * 2 * Math.PI * 27)));
  },

  FastBreath_Frondisel: () => vocalise('Tivvy', [inhale(0.5, -6), pause(0.04), exhale(0.6, -5)]),

  // A long sniff, then "aah!"
  Smelling_Frondisel: () =>
    vocalise('Tivvy', [
      { sound: 'h', into: 's', seconds: 0.75, loud: [-20, -10, -8, -7, -16] },
      pause(0.08),
      { sound: 'a', seconds: 0.8, tune: [3, 6, 4, 0, -2], loud: [-5, 0, -3, -9, -24], breath: 0.12 },
    ]),

  Relaxed_Frondisel: () =>
    vocalise('Tivvy', [
      inhale(0.45),
      { sound: 'a', seconds: 1, tune: [5, 4, 1, -2, -4], loud: [-3, 0, -4, -10, -26], breath: 0.25 },
    ]),

  YawnSound_Frondisel: () =>
    vocalise('Tivvy', [
      { sound: 'h', into: 'a', seconds: 0.38, loud: [-18, -11, -8] },
      { sound: 'a', seconds: 0.45, tune: [1, 5, 7], loud: [-6, -1, 0], breath: 0.2 },
      { sound: 'a', into: 'o', seconds: 0.4, tune: [7, 5, 1], loud: [0, -2], breath: 0.15 },
      { sound: 'o', into: 'm', seconds: 0.4, tune: [1, -2, -4], loud: [-3, -8, -22], breath: 0.25 },
    ]),

  async SleepingSound_Frondisel() {
    const breath = await vocalise('Tivvy', [
      { sound: 'h', into: 'er', seconds: 1.3, loud: [-24, -12, -8, -9, -24] },
      pause(0.25),
      { sound: 'f', into: 'u', seconds: 1.35, loud: [-24, -12, -13, -17, -34] },
      pause(0.6),
    ]);
    // The gentlest of snores while the air goes in
    return breath.map((value, i) => value * (i < 1.3 * RATE ? 0.6 + 0.4 * Math.sin((i / RATE) * 2 * Math.PI * 24) : 1));
  },

  // "Twinkle, twinkle, little star"
  TivvyHumming_Frondisel: () =>
    vocalise(
      'Tivvy',
      [0, 0, 7, 7, 9, 9, 7].map((note, i) => ({
        sound: 'm',
        seconds: i === 6 ? 0.56 : 0.28,
        tune: [note - 0.6, note, note, note],
        loud: [-7, 0, 0, i === 6 ? -14 : -4],
      })),
    ),

  // One soft sound for each time that her hand strokes the frozen fairy
  TivvyMovingHandOnKyla_Frondisel: () =>
    vocalise(
      'Tivvy',
      [1, 2, 0].flatMap((top): Voicing[] => [
        { sound: 'm', seconds: 0.85, tune: [top, top + 2, top, top - 3], loud: [-10, 0, -2, -18], breath: 0.1 },
        pause(0.25),
      ]),
    ),

  TalkSound_Frondisel: () =>
    vocalise(
      'Tivvy',
      (['a', 'i', 'o', 'e', 'u', 'a'] as const).flatMap((vowel, i): Voicing[] => [
        { sound: i % 2 ? 'n' : 'y', into: vowel, seconds: 0.07, tune: [i % 3] },
        { sound: vowel, seconds: 0.14, tune: [2 + (i % 3) * 2, 1 + (i % 2) * 3], loud: [0, -4] },
      ]),
    ),

  VirOuch_Frondisel: () => take('Vir-ouch'),

  // "Mwah!": the lips part with a small smack
  async Kiss_Frondisel() {
    const lips = await vocalise('Tivvy', [
      { sound: 'm', seconds: 0.22, tune: [1, 4], loud: [-4, 2] },
      { sound: 'w', into: 'a', seconds: 0.07, tune: [5, 6], loud: [-8, -3] },
      { sound: 'a', seconds: 0.24, tune: [6, 3], loud: [-2, -16], breath: 0.2 },
    ]);
    const smack = struck(filter(noise(0.05), 'band', { 0: 1400, 0.03: 3600 }, 2.5), 0.05, 0.002);
    return mix([0, lips], [0.215, smack, Math.max(...lips) * 2]);
  },
} satisfies Record<string, Recipe>;

/** Voices that the game uses as sound effects */
export const calls = {
  ScareSpider_Frondisel: () => take('ScareSpider_Frondisel'),

  CatMeow_Frondisel: () =>
    vocalise('Bee', [
      { sound: 'm', seconds: 0.09, tune: [-2, 0], loud: [-6, 0] },
      { sound: 'i', into: 'a', seconds: 0.3, tune: [1, 5, 6], loud: [-4, 0] },
      { sound: 'a', into: 'u', seconds: 0.36, tune: [6, 3, -2, -5], loud: [0, -3, -9, -26] },
    ]),
} satisfies Record<string, Recipe>;
