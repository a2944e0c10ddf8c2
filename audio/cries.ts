/**
 * What the cast utters without words, in the speech model's phonetic letters: raw material for moods.ts.
 *
 *   await take('Zir-giggle')
 */
import type { Utterance } from './studio/speech.ts';

/**
 * One speaker's cries by name. A script in feelings.ts calls them by it, and finds a name only if
 * it begins with a small letter. `in`, `out` and `sniff` are made from noise there before a take
 * is asked for, so a cry with one of these names would not be heard.
 */
type Letters = Record<string, [letters: string, pace: number]>;

/**
 * Spread first into a speaker's list, so an entry of the same name further down would replace the
 * shared one. Bee does not get these and has only her `meow`.
 */
const everybody: Letters = {
  giggle: ['hihihˈi, hihihi!', 1.2],
  laugh: ['hɑhɑhˈɑ, hɑhɑhɑ!', 1.2],
  sob: ['hˈuːhuːhuː…', 0.8],
  hum: ['hˈmmm.', 0.8],
};

/** Everybody also laughs, sobs and worries in a way of her own. */
const own: Partial<Record<Utterance['who'], Letters>> = {
  Tivvy: {
    ...everybody,
    chuckle: ['hihihihˈihi!', 1.3],
    titter: ['hɛhˈɛhɛhɛ, hɛ!', 1.2],
    wail: ['hˈuː, huːhuːhuː…', 0.9],
    hm: ['hˈm?', 0.8],
    ooh: ['ˈuː!', 0.8],
    oh: ['ˈoʊ!', 0.8],
    aah: ['ˈɑː!', 0.8],
    whee: ['wˈiː!', 0.8],
    hmph: ['hˈmf!', 0.9],
    growl: ['ɡɹˈɹːːː!', 0.8],
    yawn: ['hˈɑːːːʊm.', 0.6],
    mwah: ['mwˈɑː!', 1],
    shoo: ['ʃˈuː! ʃˈuː!', 1],
    babble: ['bˈɑbɑ, dˈidi, nˈɑnɑ!', 1.1],
  },
  Zaveda: {
    ...everybody,
    chuckle: ['ˈoʊ hoʊhoʊhoʊ!', 1.2],
    titter: ['hɑhˈɑː, hɑhɑ.', 1.1],
    wail: ['ˈoʊ, hˈuː… huːː…', 0.8],
    worry: ['ˈoʊː… hˈmm…', 0.8],
  },
  Zazor: {
    ...everybody,
    chuckle: ['hɛhɛhˈɛ, hɛhɛhɛ!', 1.2],
    titter: ['hɑhɑhɑhˈɑhɑ!', 1.25],
    wail: ['hˈɪhɪ… hˈɪhɪhɪ…', 0.9],
    worry: ['ˈoʊ, ˈoʊ, ˈoʊ!', 0.9],
  },
  Dazoz: {
    ...everybody,
    chuckle: ['hˈɑːhɑhɑhɑhɑ!', 1.15],
    titter: ['hihˈiːhi, hihi!', 1.1],
    wail: ['ˈuːhuː, ˈuːhuːhuː.', 0.8],
    worry: ['ˈaɪ jaɪ jˈaɪ.', 0.8],
  },
  Zir: {
    ...everybody,
    chuckle: ['tihihihi, tihihˈi!', 1.4],
    titter: ['hihi, hihˈihihi!', 1.35],
    wail: ['hɪ, hɪ, hˈɪːhɪ…', 1],
    worry: ['ˈʌʔˈoʊ!', 0.9],
  },
  Duvad: {
    ...everybody,
    chuckle: ['hmhmhˈm, hmhm.', 1],
    titter: ['hɛhɛhˈɛ, hɛ.', 1],
    wail: ['hˈmm… hmhˈmm…', 0.75],
    worry: ['ˈɔːː… hˈmm…', 0.75],
  },
  Vir: {
    ...everybody,
    chuckle: ['hˈɑː! hɑhɑhɑ.', 1],
    titter: ['hˈɑ, hɑhɑ.', 1],
    wail: ['hˈʌ, hˈuː.', 0.8],
    worry: ['hˈmf.', 0.9],
    ouch: ['ˈaʊtʃ!', 1],
  },
  Bee: { meow: ['miˈaʊː.', 0.8] },
};

/**
 * Flattens speaker and cry into one record with ids such as `Tivvy-giggle`, the form in which
 * feelings.ts asks for a take. The slashes mark phonetic letters, where spoken lines have plain
 * words: this one becomes `/hihihˈi, hihihi!/` at pace 1.2.
 */
export const cries: Record<string, Utterance> = Object.fromEntries(
  Object.entries(own).flatMap(([who, all]) =>
    Object.entries(all).map(([name, [letters, pace]]) => [
      `${who}-${name}`,
      { who: who as Utterance['who'], words: `/${letters}/`, pace },
    ]),
  ),
);
