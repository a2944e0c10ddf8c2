/**
 * What the cast utters without words, in the speech model's phonetic letters: raw material for moods.ts.
 *
 *   await take('Zir-giggle')
 */
import type { Utterance } from './studio/speech.ts';

const giggle = 'hihihˈi, hihihi!';
const laugh = 'hɑhɑhˈɑ, hɑhɑhɑ!';
const sob = 'hˈuːhuːhuː…';
const hum = 'hˈmmm.';

/** Letters and pace; everybody laughs, sobs and worries in her own way. */
const letters: Partial<Record<Utterance['who'], Record<string, [letters: string, pace: number]>>> = {
  Tivvy: {
    giggle: [giggle, 1.2],
    laugh: [laugh, 1.2],
    chuckle: ['hihihihˈihi!', 1.3],
    sob: [sob, 0.8],
    wail: ['hˈuː, huːhuːhuː…', 0.9],
    hum: ['hˈmmmm.', 0.7],
    hm: ['hˈm?', 0.8],
    ooh: ['ˈuː!', 0.8],
    oh: ['ˈoʊ!', 0.8],
    aah: ['ˈɑː!', 0.8],
    eek: ['ˈiːː!', 0.8],
    whee: ['wˈiː!', 0.8],
    hmph: ['hˈmf!', 0.9],
    growl: ['ɡɹˈɹːːː!', 0.8],
    yawn: ['hˈɑːːːʊm.', 0.6],
    mwah: ['mwˈɑː!', 1],
    shoo: ['ʃˈuː! ʃˈuː!', 1],
    babble: ['bˈɑbɑ, dˈidi, nˈɑnɑ!', 1.1],
  },
  Zaveda: {
    giggle: [giggle, 1.1],
    laugh: [laugh, 1.1],
    chuckle: ['ˈoʊ hoʊhoʊhoʊ!', 1.2],
    sob: [sob, 0.8],
    wail: ['ˈoʊ, hˈuː… huːː…', 0.8],
    worry: ['ˈoʊː… hˈmm…', 0.8],
    hum: [hum, 0.8],
  },
  Zazor: {
    giggle: [giggle, 1.25],
    laugh: [laugh, 1.2],
    chuckle: ['hɛhɛhˈɛ, hɛhɛhɛ!', 1.2],
    sob: [sob, 0.8],
    wail: ['hˈɪhɪ… hˈɪhɪhɪ…', 0.9],
    worry: ['ˈoʊ, ˈoʊ, ˈoʊ!', 0.9],
    hum: [hum, 0.9],
  },
  Dazoz: {
    giggle: [giggle, 1.2],
    laugh: [laugh, 1.15],
    chuckle: ['hˈɑːhɑhɑhɑhɑ!', 1.15],
    sob: [sob, 0.8],
    wail: ['ˈuːhuː, ˈuːhuːhuː.', 0.8],
    worry: ['ˈaɪ jaɪ jˈaɪ.', 0.8],
    hum: [hum, 0.8],
  },
  Zir: {
    giggle: [giggle, 1.3],
    laugh: [laugh, 1.3],
    chuckle: ['tihihihi, tihihˈi!', 1.4],
    sob: [sob, 0.8],
    wail: ['hɪ, hɪ, hˈɪːhɪ…', 1],
    worry: ['ˈʌʔˈoʊ!', 0.9],
    hum: [hum, 1],
  },
  Duvad: {
    giggle: [giggle, 1.1],
    laugh: [laugh, 1.1],
    chuckle: ['hmhmhˈm, hmhm.', 1],
    sob: [sob, 0.8],
    wail: ['hˈmm… hmhˈmm…', 0.75],
    worry: ['ˈɔːː… hˈmm…', 0.75],
    hum: [hum, 0.75],
  },
  Vir: {
    giggle: [giggle, 1.1],
    laugh: [laugh, 1.1],
    chuckle: ['hˈɑː! hɑhɑhɑ.', 1],
    sob: [sob, 0.8],
    wail: ['hˈʌ, hˈuː.', 0.8],
    worry: ['hˈmf.', 0.9],
    hum: [hum, 0.9],
    ouch: ['ˈaʊtʃ!', 1],
  },
  Bee: { meow: ['miˈaʊː.', 0.8] },
};

export const cries: Record<string, Utterance> = Object.fromEntries(
  Object.entries(letters).flatMap(([who, all]) =>
    Object.entries(all).map(([name, [text, pace]]) => [
      `${who}-${name}`,
      { who: who as Utterance['who'], words: `/${text}/`, pace },
    ]),
  ),
);
