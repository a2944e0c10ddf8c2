// Tivvy and the six fairies: which clip plays each of them now, whose bubble is whose, and how they bear waiting.

import type { Game, Letter, SoundId } from '../library/game.ts';
import type { SoundName } from './sounds.ts';
import type { Person } from './story.ts';

type Role = Extract<keyof Game, `current${'Baby' | 'Zazor' | 'Zaveda' | 'Dazoz' | 'Duvad' | 'Vir' | 'Zir'}`>;

interface Character {
  letter: Letter;
  /** Who plays her now. */
  role: Role;
  /** After so many ticks of waiting her mood changes. */
  patience: number;
  tense: [SoundName, SoundId];
  sob: [SoundName, SoundId];
}

const fairy = (
  name: 'Zazor' | 'Zaveda' | 'Dazoz' | 'Duvad' | 'Vir' | 'Zir',
  letter: Exclude<Letter, 'H'>,
): Character => ({
  letter,
  role: `current${name}`,
  patience: 120,
  tense: [`tense${letter}SND`, `Tense${name}_Frondisel`],
  sob: [`sobbing${letter}SND`, `Sob${name}_Frondisel`],
});

export const people: Readonly<Record<Person, Character>> = {
  tivvy: {
    letter: 'H',
    role: 'currentBaby',
    patience: 150,
    tense: ['tenseSND', 'TensedSound_Frondisel'],
    sob: ['sobbingSND', 'SobSound_Frondisel'],
  },
  zazor: fairy('Zazor', 'E'),
  zaveda: fairy('Zaveda', 'A'),
  dazoz: fairy('Dazoz', 'L'),
  duvad: fairy('Duvad', 'K'),
  vir: fairy('Vir', 'M'),
  zir: fairy('Zir', 'J'),
};

export const everybody = Object.keys(people) as Person[];

export const byLetter = (letter: string) => everybody.find((person) => people[person].letter === letter);
