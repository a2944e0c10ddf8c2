/**
 * The melodies that the music is arranged from, with their chords. All of them are in the public domain
 * (see melodies.md). How they are written down stands in studio/score.ts.
 */
import type { Tune } from './studio/score.ts';

/**
 * A length after a colon holds for the notes behind it until another is written. The opening e4:.5
 * e4 is a single beat before the first full bar and has no chord of its own: 16 full bars, 16
 * chords. The last bar holds two beats, so that it and this upbeat make three together.
 * lullabyAndMorning builds on both strings: its r:1 fills up that last bar, and its own bar lines
 * follow. A closing | here, or a c4:3, would put its bars out of step.
 */
const lullaby: Tune = {
  beatsABar: 3,
  melody: `
    e4:.5 e4 | g4:1.5 e4:.5 e4:1 | g4:2 e4:.5 g4 | c5:1 b4:1.5 a4:.5 | a4:1 g4 d4:.5 e4 |
    f4:1 d4 d4:.5 e4 | f4:2 d4:.5 f4 | b4:.5 a4 g4:1 b4 | c5:2 c4:.5 c4 | c5:2 a4:.5 f4 | g4:2 e4:.5 c4 |
    f4:1 g4 a4 | g4:2 c4:.5 c4 | c5:2 a4:.5 f4 | g4:2 e4:.5 c4 | f4:1 e4 d4 | c4:2`,
  chords: 'C | C | C | G7 | G7 | G7 | G7 | C | F | C | F | C | F | C | G7 | C',
};

/** The morning after: a brighter verse of the same song, this game's own */
export const lullabyAndMorning: Tune = {
  beatsABar: 3,
  melody: `
    ${lullaby.melody} r:1 | a5:1 c6 a5 | g5:2 e5:1 | a5 c6 a5 | g5:3 | f5:1 a5 f5 | e5 g5 c6 | b5 a5 f5 | e5:2`,
  chords: `${lullaby.chords} | F | C | F | C | F | C | G7 | C`,
};

/**
 * One length, the :1 of the upbeat, serves every note and rest up to b4:3 in the 26th full bar.
 * The r in the middle of a bar is a counted beat: without it a4 r a5 would be a beat short. The 32
 * chords belong to the 32 full bars after the upbeat, and the closing d4:2 leaves one beat for it.
 */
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

/** Dance of the Sugar Plum Fairy, Pyotr Tchaikovsky, 1892. From its thirteenth bar on the tune is this game's own. */
export const sugarPlum: Tune = {
  beatsABar: 2,
  melody: `
    r:.5 g5:.25 e5 g5:.5 f#5 | d#5 e5 d5:.25 d5 d5:.5 | c#5:.25 c#5 c#5:.5 c5:.25 c5 c5:.5 |
    b4:.25 e5 c5 e5 b4:.5 r | r g5:.25 e5 g5:.5 f#5 | r f#5:.25 d#5 f#5:.5 f5 | r f5:.25 d5 f5:.5 e5 |
    d#5 e5 d5:.25 d5 d5:.5 | c#5:.25 c#5 c#5:.5 c5:.25 c5 c5:.5 | b4:.25 e5 c5 e5 b4:.5 r |
    c#5:.25 c#5 c#5:.5 c5:.25 c5 c5:.5 | b4:.25 e5 c5 e5 b4:.5 r |
    r b4:.25 g4 b4:.5 a4 | r c5:.25 a4 c5:.5 b4 | r d5:.25 a4 d5:.5 c5 | d5:.25 e5 f#5 g5 a5 g5 f#5 e5 |
    d5:.5 b4:.25 d5 g5:.5 b5 | a5 g5:.25 f#5 e5:1 | c5:.5 a4:.25 c5 f#5:.5 a5 | g5 f#5:.25 e5 d5:1 |
    d5:.5 b4:.25 d5 g5:.5 b5 | d6 c6:.25 b5 c6:.5 e5 | d5:.25 e5 f#5 g5 a5:.5 f#5 | g5 b5:.25 a5 g5:1 |
    d5:.5 b4:.25 d5 g5:.5 b5 | a5 g5:.25 f#5 e5:1 | c5:.5 a4:.25 c5 f#5:.5 a5 | g5 f#5:.25 e5 d5:1 |
    d5:.5 b4:.25 d5 g5:.5 b5 | d6 c6:.25 b5 c6:.5 e5 | c6 b5:.25 a5 b5:.5 d#5 | e5:1 r`,
  chords: `
    Em | Em G/D | C#dim C | Em/B Em | A#dim | B7/A | G#dim | Em/G G/D | C#dim C | Em/B Em | C#dim C | Em/B Em |
    Em | Am | D7 | D7 | G | C | D7 | G | G | C | D7 | G | G | C | D7 | G | G | C | Am B7 | Em`,
};

/**
 * Each full bar falls into two halves of 1.5 beats, as in c5:1 d5:.5 and e5:.75 f#5:.25 e5:.5.
 * Where a bar has two chords, they match these halves: c5 b4 a4 goes with Am, g#4 f#4 g#4 with E.
 * The upbeat of half a beat is made up for by the last bar, which has 2.5.
 */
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

/**
 * There is no upbeat here, and the last bar is full, so the end can meet the beginning without a
 * gap. Bars 1 to 4 come back as 5 to 8 and 13 to 16, chords included: a change to one should be
 * made in all three. The c5:1 after each c5:4 is needed, or the long note's four beats would carry
 * on.
 */
export const moonlight: Tune = {
  beatsABar: 4,
  melody: `
    c5:1 c5 c5 d5 | e5:2 d5 | c5:1 e5 d5 d5 | c5:4 | c5:1 c5 c5 d5 | e5:2 d5 | c5:1 e5 d5 d5 | c5:4 |
    d5:1 d5 d5 d5 | a4:2 a4 | d5:1 c5 b4 a4 | g4:4 | c5:1 c5 c5 d5 | e5:2 d5 | c5:1 e5 d5 d5 | c5:4`,
  chords: 'C | C G | C G7 | C | C | C G | C G7 | C | Dm | F | D7 | G | C | C G | C G7 | C',
};

/** A waltz for flowers that open: this game's own */
export const flowerWaltz: Tune = {
  beatsABar: 3,
  melody: `
    a4:2 c5:1 | f5:2 e5:1 | d5:2 c5:1 | a4:3 | bb4:2 d5:1 | g5:2 f5:1 | e5:2 d5:1 | c5:3 |
    a4:2 c5:1 | f5:2 g5:1 | a5:2 f5:1 | d5:3 | bb4:1 d5 g5 | f5:2 c5:1 | e5 d5 e5 | f5:3 |
    a5:2 g#5:.5 a5 | d6:2 a5:1 | bb5:2 a5:.5 bb5 | d6:1 bb5 g5 | g5:2 f#5:.5 g5 | c6:2 g5:1 | a5:2 g5:.5 a5 |
    c6:1 a5 f5 | a5:2 g#5:.5 a5 | d6:2 a5:1 | bb5:2 a5:.5 bb5 | d6:1 bb5 g5 | f5 bb5 d6 | c6:2 a5:1 |
    g5 a5 bb5 | c6 bb5 g5 |
    a4:2 c5:1 | f5:2 g5:1 | a5:2 f5:1 | d5:3 | bb4:1 d5 g5 | f5:2 c5:1 | e5 d5 e5 | f5:3`,
  chords: `
    F | F | Bb | F | Gm | Gm | C7 | C7 | F | F | F | Bb | Gm | F/C | C7 | F |
    Dm | Dm | Gm | Gm | C7 | C7 | F | F | Dm | Dm | Gm | Gm | Bb | F/C | C7 | C7 |
    F | F | F | Bb | Gm | F/C | C7 | F`,
};

/** Horns that wait for something wonderful, and never quite arrive: this game's own */
export const climb: Tune = {
  beatsABar: 2,
  melody: `
    d4:2 | a4 | f#4 | b4 | g4 | b4 | a4 | c#5 | d5 | a4 | b4 | d5 | e5 | b4 | c#5 | e5 |
    f#5 | c#5 | d5 | a4 | g4 | b4 | d5 | e5 | f#5 | a5 | g5 | d5 | e5 | g5 | a5 | g5`,
  chords: `
    D | D | Bm | Bm | G | G | A | A | D | D/F# | G | G | Em | Em | A7 | A7 |
    Bm | F#m | G | D | Em | Bm | G | A | D | D | G | G | Em | Em | A7 | A7`,
};

/**
 * Bars 9 to 14 repeat bars 1 to 6; only then do the endings part, first to a4:3 over D, later to
 * g4:3 over G. Notes without a length lean on the bar before: e5 in the third bar takes one beat
 * from g4, and four halves after it make up the three.
 */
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

/**
 * Bar 4 rests on e4 over A and stays open, while bars 8 and 16 close on d4 over D. The f#4:1 of
 * bar 13 must name its length again: after a3:2 its four notes would otherwise last eight beats
 * instead of four.
 */
export const odeToJoy: Tune = {
  beatsABar: 4,
  melody: `
    f#4:1 f#4 g4 a4 | a4 g4 f#4 e4 | d4 d4 e4 f#4 | f#4:1.5 e4:.5 e4:2 | f#4:1 f#4 g4 a4 | a4 g4 f#4 e4 |
    d4 d4 e4 f#4 | e4:1.5 d4:.5 d4:2 | e4:1 e4 f#4 d4 | e4 f#4:.5 g4 f#4:1 d4 | e4 f#4:.5 g4 f#4:1 e4 |
    d4 e4 a3:2 | f#4:1 f#4 g4 a4 | a4 g4 f#4 e4 | d4 d4 e4 f#4 | e4:1.5 d4:.5 d4:2`,
  chords: 'D | D A | D | D A | D | D A | D | A7 D | A D | A D | A B7 | Em A | D | D A | D | A7 D',
};

/**
 * The long first note of g4:1.5 a4:.5 g4 f4 is paid for by three halves, which gives 3 beats. Bars
 * 13 to 16 are bars 5 to 8 again, melody and chords alike.
 */
export const augustin: Tune = {
  beatsABar: 3,
  melody: `
    g4:1.5 a4:.5 g4 f4 | e4:1 c4 c4 | d4 g3 g3 | e4 c4 c4 | g4:1.5 a4:.5 g4 f4 | e4:1 c4 c4 | d4 g3 g3 |
    c4:3 | d4:1 g3 g3 | e4 c4 c4 | d4 g3 g3 | e4 c4 c4 | g4:1.5 a4:.5 g4 f4 | e4:1 c4 c4 | d4 g3 g3 |
    c4:3`,
  chords: 'C | C | G7 | C | C | C | G7 | C | G7 | C | G7 | C | C | C | G7 | C',
};

/**
 * Three beats are split here into two swings of 1.5, c4:1 c4:.5 and d4:1 d4:.5, and a pair such as
 * C G7 gives each swing its chord. The a4 in the seventh bar has no length of its own: it inherits
 * 1.5 from the c4 before the bar line, and d4:1 f4:.5 completes the bar.
 */
export const weasel: Tune = {
  beatsABar: 3,
  melody: `
    c4:1 c4:.5 d4:1 d4:.5 | e4 g4 e4 c4:1.5 | c4:1 c4:.5 d4:1 d4:.5 | e4:1.5 c4 | c4:1 c4:.5 d4:1 d4:.5 |
    e4 g4 e4 c4:1.5 | a4 d4:1 f4:.5 | e4:1.5 c4`,
  chords: 'C G7 | C | C G7 | C | C G7 | C | F G7 | C',
};

/** Twice, then a verse of this game's own, and a bar for the feet alone */
export const skipToMyLou: Tune = {
  beatsABar: 4,
  melody: `
    e4:1 c4 e4:.5 e4 g4:1 | d4 b3 d4:.5 d4 f4:1 | e4 c4 e4:.5 e4 g4:1 | d4:.5 e4 f4 d4 c4:1 c4 |
    e4:1 c4 e4:.5 e4 g4:1 | d4 b3 d4:.5 d4 f4:1 | e4 c4 e4:.5 e4 g4:1 | d4:.5 e4 f4 d4 c4:1 c4 |
    a4 c5 a4:.5 a4 f4:1 | g4 c5 e4:.5 e4 g4:1 | f4 a4 d5:.5 c5 a4:1 | g4:.5 a4 b4 d5 c5:1 r | r:4`,
  chords: 'C | G7 | C | G7 C | C | G7 | C | G7 C | F | C | Dm | G7 C | r',
};

/**
 * Four bars without an upbeat, one chord to each. In the second, four quarter-beat notes take the
 * place of two halves: 4 × 0.5 + 4 × 0.25 = 3.
 */
export const morningMood: Tune = {
  beatsABar: 3,
  melody: 'g5:.5 e5 d5 c5 d5 e5 | g5 e5 d5 c5 d5:.25 e5 d5 e5 | g5:.5 e5 g5 a5 e5 a5 | g5 e5 d5 c5:1.5',
  chords: 'C | C | Am | C',
};

/**
 * Five bars, not four or eight: the e5:.5 f5 that ends the fourth runs on into the fifth, which
 * closes on c6:2. Both strings therefore have five entries.
 */
export const littleHans: Tune = {
  beatsABar: 4,
  melody: `
    g5:.5 e5 e5:1 f5:.5 d5 d5:1 | c5:.5 d5 e5 f5 g5 g5 g5:1 | g5:.5 e5 e5:1 f5:.5 d5 d5:1 |
    c5:.5 e5 g5 g5 c5:1 e5:.5 f5 | g5 e5 c6 g5 c6:2`,
  chords: 'C G7 | C | C G7 | C | C',
};

/** Nobody listens for long, so it begins with its liveliest bars. */
export const brotherJohn: Tune = {
  beatsABar: 4,
  melody: `
    g4:.5 a4 g4 f4 e4:1 c4 | g4:.5 a4 g4 f4 e4:1 c4 | c4 g3 c4:2 | c4:1 g3 c4:2 | c4:1 d4 e4 c4 | c4 d4 e4 c4 |
    e4 f4 g4:2 | e4:1 f4 g4:2`,
  chords: 'C | C | C | C | C | C | C | C',
};

/**
 * Chords change in the middle of most bars, after two beats: a5 a5 lies over F, g5:2 over C. The
 * last four bars are the first four again, so melody and chords have to be changed in both places.
 */
export const littleStar: Tune = {
  beatsABar: 4,
  melody: `
    c5:1 c5 g5 g5 | a5 a5 g5:2 | f5:1 f5 e5 e5 | d5 d5 c5:2 | g5:1 g5 f5 f5 | e5 e5 d5:2 | g5:1 g5 f5 f5 |
    e5 e5 d5:2 | c5:1 c5 g5 g5 | a5 a5 g5:2 | f5:1 f5 e5 e5 | d5 d5 c5:2`,
  chords: 'C | F C | G7 C | G7 C | C G7 | C G7 | C G7 | C G7 | C | F C | G7 C | G7 C',
};

/**
 * The same four bars of chords, two chords to a bar, go round four times under 16 bars of melody.
 * Above them the notes quicken from two beats to one and then to halves and quarters, before they
 * calm down again. The last bar stops on c#5 over A, which leads back to the D of the beginning.
 */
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

/** With its sunny second part: a ribbon is no sad thing. */
export const furElise: Tune = {
  beatsABar: 3,
  melody: `
    e5:.5 d#5 | e5 d#5 e5 b4 d5 c5 | a4:1 r:.5 c4 e4 a4 | b4:1 r:.5 e4 g#4 b4 | c5:1 r:.5 e4 e5 d#5 |
    e5 d#5 e5 b4 d5 c5 | a4:1 r:.5 c4 e4 a4 | b4:1 r:.5 e4 c5 b4 | a4:1 r c5 |
    c5:2 f5:.5 e5 | e5:1 d5 bb5:.75 a5:.25 | a5:.5 g5 f5 e5 d5 c5 | bb4:1 a4 a4:.25 g4 a4 b4 |
    c5:2 d5:.5 d#5 | e5:1.5 e5:.5 f5 a4 | c5:2 d5:.75 b4:.25 | c5:1 r:.5 g4 c5 d5 |
    e5:1.5 g4:.5 f5 e5 | d5:1.5 f4:.5 e5 d5 | c5:1.5 e4:.5 d5 c5 | b4:1 r:.5 e4 e5 e4 |
    e5 d#5 e5 d#5 e5 d#5 | e5 d#5 e5 b4 d5 c5 | a4:1 r:.5 c4 e4 a4 | b4:1 r:.5 e4 g#4 b4 |
    c5:1 r:.5 e4 e5 d#5 | e5 d#5 e5 b4 d5 c5 | a4:1 r:.5 c4 e4 a4 | b4:1 r:.5 e4 c5 b4 | a4:2`,
  chords: `
    r | Am | E | Am | r | Am | E | Am | F | Bb | F | C7 F | C | C F | C C G7 | C | C | G | Am | E | r |
    r | Am | E | Am | r | Am | E | Am`,
};
