/**
 * The melodies that the music is arranged from, with their chords. All of them are in the public domain
 * (see melodies.md). How they are written down stands in studio/score.ts.
 */
import type { Tune } from './studio/score.ts';

export const lullaby: Tune = {
  beatsABar: 3,
  melody: `
    e4:.5 e4 | g4:1.5 e4:.5 e4:1 | g4:2 e4:.5 g4 | c5:1 b4:1.5 a4:.5 | a4:1 g4 d4:.5 e4 |
    f4:1 d4 d4:.5 e4 | f4:2 d4:.5 f4 | b4:.5 a4 g4:1 b4 | c5:2 c4:.5 c4 | c5:2 a4:.5 f4 | g4:2 e4:.5 c4 |
    f4:1 g4 a4 | g4:2 c4:.5 c4 | c5:2 a4:.5 f4 | g4:2 e4:.5 c4 | f4:1 e4 d4 | c4:2`,
  chords: 'C | C | C | G7 | G7 | G7 | G7 | C | F | C | F | C | F | C | G7 | C',
};

export const blueDanube: Tune = {
  beatsABar: 3,
  melody: `
    d4:1 | d4 f#4 a4 | a4 r a5 | a5 r f#5 | f#5 r d4 | d4 f#4 a4 | a4 r a5 | a5 r g5 | g5 r c#4 |
    c#4 e4 b4 | b4 r b5 | b5 r g5 | g5 r c#4 | c#4 e4 b4 | b4 r b5 | b5 r f#5 | f#5 r d4 | d4 f#4 a4 |
    d5 r d6 | d6 r a5 | a5 r d4 | d4 f#4 a4 | d5 r d6 | d6 r b5 | b5 r e4 | e4 g4 b4 | b4:3 |
    b4:1 g#4 a4 | f#5:3 | f#5:1 d5 f#4 | f#4:2 e4:1 | b4:2 a4:1 | d4:2`,
  chords: `
    D | D | D | D | D | D | A7 | A7 | A7 | A7 | A7 | A7 | A7 | A7 | D | D | D | D | D | D | D | D | G |
    G | Em | Em | A7 | D | D | A7 | A7 | D`,
};

export const surpriseSymphony: Tune = {
  beatsABar: 2,
  melody: `
    c4:.5 c4 e4 e4 | g4 g4 e4:1 | f4:.5 f4 d4 d4 | b3 b3 g3:1 | c4:.5 c4 e4 e4 | g4 g4 e4:1 |
    c5:.5 c5 f#4 f#4 | g4:1 r | d4:.5 d4 f4 f4 | a4 a4 f4:1 | e4:.5 e4 g4 g4 | c5 c5 g4:1 |
    f4:.5 f4 a4 a4 | d5 d5 a4:1 | g4:.5 e4 d4 b3 | c4:1 r`,
  chords: 'C | C | G7 | G7 | C | C | D7 | G | Dm | Dm | C | C | F | Dm | G7 | C',
};

export const greensleeves: Tune = {
  beatsABar: 3,
  melody: `
    a4:.5 | c5:1 d5:.5 e5:.75 f#5:.25 e5:.5 | d5:1 b4:.5 g4:.75 a4:.25 b4:.5 |
    c5:1 a4:.5 a4:.75 g#4:.25 a4:.5 | b4:1 g#4:.5 e4:1 a4:.5 | c5:1 d5:.5 e5:.75 f#5:.25 e5:.5 |
    d5:1 b4:.5 g4:.75 a4:.25 b4:.5 | c5:.75 b4:.25 a4:.5 g#4:.75 f#4:.25 g#4:.5 | a4:1.5 a4 |
    g5:1.5 g5:.75 f#5:.25 e5:.5 | d5:1 b4:.5 g4:.75 a4:.25 b4:.5 | c5:1 a4:.5 a4:.75 g#4:.25 a4:.5 |
    b4:1 g#4:.5 e4:1.5 | g5:1.5 g5:.75 f#5:.25 e5:.5 | d5:1 b4:.5 g4:.75 a4:.25 b4:.5 |
    c5:.75 b4:.25 a4:.5 g#4:.75 f#4:.25 g#4:.5 | a4:1.5 a4:1`,
  chords: 'Am | G | Am | E | Am | G | Am E | Am | C | G | Am | E | C | G | Am E | Am',
};

export const moonlight: Tune = {
  beatsABar: 4,
  melody: `
    c5:1 c5 c5 d5 | e5:2 d5 | c5:1 e5 d5 d5 | c5:4 | c5:1 c5 c5 d5 | e5:2 d5 | c5:1 e5 d5 d5 | c5:4 |
    d5:1 d5 d5 d5 | a4:2 a4 | d5:1 c5 b4 a4 | g4:4 | c5:1 c5 c5 d5 | e5:2 d5 | c5:1 e5 d5 d5 | c5:4`,
  chords: 'C | C G | C G7 | C | C | C G | C G7 | C | Dm | F | D7 | G | C | C G | C G7 | C',
};

export const canCan: Tune = {
  beatsABar: 2,
  melody: `
    d5:.5 f5 e5 d5 | g5:1 g5 | g5:.5 a5 e5 f5 | d5:1 d5 | d5:.5 f5 e5 d5 | c5 c6 b5 a5 | g5 f5 e5 d5 |
    c5:1 g4 | d5:.5 f5 e5 d5 | g5:1 g5 | g5:.5 a5 e5 f5 | d5:1 d5 | d5:.5 f5 e5 d5 | c5 g5 d5 e5 |
    c5:1 e5 | c5 r`,
  chords: 'G7 | C | C | G7 | G7 | C | G7 | C | G7 | C | C | G7 | G7 | C G7 | C | C',
};

export const minuet: Tune = {
  beatsABar: 3,
  melody: `
    d5:1 g4:.5 a4 b4 c5 | d5:1 g4 g4 | e5 c5:.5 d5 e5 f#5 | g5:1 g4 g4 | c5 d5:.5 c5 b4 a4 |
    b4:1 c5:.5 b4 a4 g4 | f#4:1 g4:.5 a4 b4 g4 | a4:3 | d5:1 g4:.5 a4 b4 c5 | d5:1 g4 g4 |
    e5 c5:.5 d5 e5 f#5 | g5:1 g4 g4 | c5 d5:.5 c5 b4 a4 | b4:1 c5:.5 b4 a4 g4 | a4:1 b4:.5 a4 g4 f#4 |
    g4:3 | b5:1 g5:.5 a5 b5 g5 | a5:1 d5:.5 e5 f#5 d5 | g5:1 e5:.5 f#5 g5 d5 | c#5:1 b4:.5 c#5 a4:1 |
    a4:.5 b4 c#5 d5 e5 f#5 | g5:1 f#5 e5 | f#5 a4 c#5 | d5:3 | d5:1 g4:.5 f#4 g4:1 | e5 g4:.5 f#4 g4:1 |
    d5 c5 b4 | a4:.5 g4 f#4 g4 a4:1 | d4:.5 e4 f#4 g4 a4 b4 | c5:1 b4 a4 | b4:.5 d5 g4:1 f#4 | g4:3`,
  chords: `
    G | G | C | G | Am | G | D | D | G | G | C | G | Am | G | D7 | G | G | D | Em | A | A7 | Em | A | D |
    G | C | G | D | D7 | Am | G | G`,
};

export const turkishMarch: Tune = {
  beatsABar: 2,
  melody: `
    b4:.25 a4 g#4 a4 | c5:.5 r d5:.25 c5 b4 c5 | e5:.5 r f5:.25 e5 d#5 e5 | b5 a5 g#5 a5 b5 a5 g#5 a5 |
    c6:1 a5:.5 c6 | b5 a5 g5 a5 | b5 a5 g5 a5 | b5 a5 g5 f#5 | e5:1 e5:.5 f5 | g5 g5 a5:.25 g5 f5 e5 |
    d5:1 e5:.5 f5 | g5 g5 a5:.25 g5 f5 e5 | d5:1 c5:.5 d5 | e5 e5 f5:.25 e5 d5 c5 | b4:1 c5:.5 d5 |
    e5 e5 f5:.25 e5 d5 c5 | b4:1 b4:.25 a4 g#4 a4 | c5:.5 r d5:.25 c5 b4 c5 | e5:.5 r f5:.25 e5 d#5 e5 |
    b5 a5 g#5 a5 b5 a5 g#5 a5 | c6:1 a5:.5 b5 | c6 b5 a5 g#5 | a5 e5 f5 d5 | c5:1 b4 | a4`,
  chords: `
    Am | Am | Am | Am | Em | Em | B7 | Em | C | G | C | G | Am | E | Am | E | Am | Am | Am | Am | Am E |
    Am Dm | Am E | Am`,
};

export const odeToJoy: Tune = {
  beatsABar: 4,
  melody: `
    f#4:1 f#4 g4 a4 | a4 g4 f#4 e4 | d4 d4 e4 f#4 | f#4:1.5 e4:.5 e4:2 | f#4:1 f#4 g4 a4 | a4 g4 f#4 e4 |
    d4 d4 e4 f#4 | e4:1.5 d4:.5 d4:2 | e4:1 e4 f#4 d4 | e4 f#4:.5 g4 f#4:1 d4 | e4 f#4:.5 g4 f#4:1 e4 |
    d4 e4 a3:2 | f#4:1 f#4 g4 a4 | a4 g4 f#4 e4 | d4 d4 e4 f#4 | e4:1.5 d4:.5 d4:2`,
  chords: 'D | D A | D | D A | D | D A | D | A7 D | A D | A D | A B7 | Em A | D | D A | D | A7 D',
};

export const augustin: Tune = {
  beatsABar: 3,
  melody: `
    g4:1.5 a4:.5 g4 f4 | e4:1 c4 c4 | d4 g3 g3 | e4 c4 c4 | g4:1.5 a4:.5 g4 f4 | e4:1 c4 c4 | d4 g3 g3 |
    c4:3 | d4:1 g3 g3 | e4 c4 c4 | d4 g3 g3 | e4 c4 c4 | g4:1.5 a4:.5 g4 f4 | e4:1 c4 c4 | d4 g3 g3 |
    c4:3`,
  chords: 'C | C | G7 | C | C | C | G7 | C | G7 | C | G7 | C | C | C | G7 | C',
};

export const weasel: Tune = {
  beatsABar: 3,
  melody: `
    c4:1 c4:.5 d4:1 d4:.5 | e4 g4 e4 c4:1.5 | c4:1 c4:.5 d4:1 d4:.5 | e4:1.5 c4 | c4:1 c4:.5 d4:1 d4:.5 |
    e4 g4 e4 c4:1.5 | a4 d4:1 f4:.5 | e4:1.5 c4`,
  chords: 'C G7 | C | C G7 | C | C G7 | C | F G7 | C',
};

export const skipToMyLou: Tune = {
  beatsABar: 4,
  melody: 'e4:1 c4 e4:.5 e4 g4:1 | d4 b3 d4:.5 d4 f4:1 | e4 c4 e4:.5 e4 g4:1 | d4:.5 e4 f4 d4 c4:1 c4',
  chords: 'C | G7 | C | G7 C',
};

export const morningMood: Tune = {
  beatsABar: 3,
  melody: 'g5:.5 e5 d5 c5 d5 e5 | g5 e5 d5 c5 d5:.25 e5 d5 e5 | g5:.5 e5 g5 a5 e5 a5 | g5 e5 d5 c5:1.5',
  chords: 'C | C | Am | C',
};

export const littleHans: Tune = {
  beatsABar: 4,
  melody: `
    g5:.5 e5 e5:1 f5:.5 d5 d5:1 | c5:.5 d5 e5 f5 g5 g5 g5:1 | g5:.5 e5 e5:1 f5:.5 d5 d5:1 |
    c5:.5 e5 g5 g5 c5:2`,
  chords: 'C G7 | C | C G7 | C',
};

export const brotherJohn: Tune = {
  beatsABar: 4,
  melody: `
    c4:1 d4 e4 c4 | c4 d4 e4 c4 | e4 f4 g4:2 | e4:1 f4 g4:2 | g4:.5 a4 g4 f4 e4:1 c4 |
    g4:.5 a4 g4 f4 e4:1 c4 | c4 g3 c4:2 | c4:1 g3 c4:2`,
  chords: 'C | C | C | C | C | C | C G7 | C G7',
};

export const littleStar: Tune = {
  beatsABar: 4,
  melody: `
    c5:1 c5 g5 g5 | a5 a5 g5:2 | f5:1 f5 e5 e5 | d5 d5 c5:2 | g5:1 g5 f5 f5 | e5 e5 d5:2 | g5:1 g5 f5 f5 |
    e5 e5 d5:2 | c5:1 c5 g5 g5 | a5 a5 g5:2 | f5:1 f5 e5 e5 | d5 d5 c5:2`,
  chords: 'C | F C | G7 C | G7 C | C G7 | C G7 | C G7 | C G7 | C | F C | G7 C | G7 C',
};

export const canon: Tune = {
  beatsABar: 4,
  melody: `
    f#5:2 e5 | d5 c#5 | b4 a4 | b4 c#5 | d5:1 f#5 a5 g5 | f#5 d5 f#5 e5 | d5 b4 d5 a5 | g5 b5 a5 g5 |
    a5:.5 f#5:.25 g5 a5:.5 f#5:.25 g5 a5 a4 b4 c#5 d5 e5 f#5 g5 |
    f#5:.5 d5:.25 e5 f#5:.5 f#4:.25 g4 a4 b4 a4 g4 a4 f#4 g4 a4 |
    g4:.5 b4:.25 a4 g4:.5 f#4:.25 e4 f#4 e4 d4 e4 f#4 g4 a4 b4 |
    g4:.5 b4:.25 a4 b4:.5 c#5:.25 d5 a4 b4 c#5 d5 e5 f#5 g5 a5 | f#5:1 d5:.5 f#5 e5:1 a5 | d5 f#5 c#5 a4 |
    b4 g4:.5 b4 a4:1 d5 | b4:.5 c#5 d5:1 c#5:2`,
  chords: `
    D A | Bm F#m | G D | G A | D A | Bm F#m | G D | G A | D A | Bm F#m | G D | G A | D A | Bm F#m | G D |
    G A`,
};

export const furElise: Tune = {
  beatsABar: 3,
  melody: `
    e5:.5 d#5 | e5 d#5 e5 b4 d5 c5 | a4:1 r:.5 c4 e4 a4 | b4:1 r:.5 e4 g#4 b4 | c5:1 r:.5 e4 e5 d#5 |
    e5 d#5 e5 b4 d5 c5 | a4:1 r:.5 c4 e4 a4 | b4:1 r:.5 e4 c5 b4 | a4:1 r:.5 b4 c5 d5 |
    e5:1.5 g4:.5 f5 e5 | d5:1.5 f4:.5 e5 d5 | c5:1.5 e4:.5 d5 c5 | b4:1 r:.5 e4 e5 e4 |
    e5 d#5 e5 d#5 e5 d#5 | e5 d#5 e5 b4 d5 c5 | a4:1 r:.5 c4 e4 a4 | b4:1 r:.5 e4 g#4 b4 |
    c5:1 r:.5 e4 e5 d#5 | e5 d#5 e5 b4 d5 c5 | a4:1 r:.5 c4 e4 a4 | b4:1 r:.5 e4 c5 b4 | a4:2`,
  chords: 'r | Am | E | Am | r | Am | E | Am | C | G | Am | E | r | r | Am | E | Am | r | Am | E | Am',
};
