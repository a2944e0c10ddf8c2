/**
 * Reads melodies and chords as text, and lets a band play them.
 *
 * A melody names pitch and beats; a length holds until the next one, `r` rests, and every bar must add up:
 *   'c5:1 d5 e5 | g5:1.5 e5:.5 r:1'
 * Chords stand bar by bar, several in a bar share it evenly, and `r` leaves the melody alone:
 *   'C | Am F | G7/B'
 */
import { type Instrument, type Note, percussion, play, type Stereo } from './instruments.ts';
import { loudness } from './loudness.ts';
import { along, decibels, dice, gain, mix, samples, type Wave, wholeFrames } from './wave.ts';

export interface Tune {
  beatsABar: number;
  melody: string;
  chords: string;
}

interface Score extends Tune {
  /** Beats a minute */
  tempo: number;
  /** The share of reverberation */
  hall?: number;
  /** Half-tones by which the whole piece lies higher than it is written */
  raise?: number;
  band: readonly Part[];
}

export interface Part {
  on: Instrument;
  /** What to make of the score ('melody', 'bass' ...: see `manners`), a melody of its own, or a rhythm */
  plays: string;
  /** Half-tones up or down */
  shift?: number;
  /** dB against what is usual for its role (see `balance`); several values are spread over the piece. */
  level?: number | readonly number[];
  pan?: number;
  /** Lowest and highest note, as written, that she takes over; the others are somebody else's. */
  takes?: readonly [low: number, high: number];
  /** First bar and the bar after the last; all bars unless given. */
  bars?: readonly [from: number, to: number];
}

interface Tone {
  beat: number;
  beats: number;
  pitch: number;
  /** Against the rest of the part */
  weight?: number;
}

interface Chord {
  beat: number;
  beats: number;
  bass: number;
  /** Pitch classes, the root first */
  classes: number[];
  /** The same close together, each chord near the one before */
  voicing: number[];
}

/** What can be made of a chord. Any other word in `plays` is read as a melody of its own, or as a rhythm. */
const manners = {
  bass: ({ bass, beats }: Chord) => [{ beat: 0, beats, pitch: bass }],
  'bass and fifth': ({ bass, classes, beats }: Chord) => {
    const fifth = bass + ((classes[2]! - bass + 120) % 12);
    return [
      { beat: 0, beats: beats / 2, pitch: bass },
      { beat: beats / 2, beats: beats / 2, pitch: fifth > bass + 7 ? fifth - 12 : fifth, weight: 0.85 },
    ];
  },
  'after beats': ({ voicing, beats }: Chord) =>
    range(1, beats).flatMap((beat) =>
      voicing.map((pitch) => ({ beat, beats: 0.6, pitch, weight: beat > 1 ? 0.8 : 0.9 })),
    ),
  'off beats': ({ voicing, beats }: Chord) =>
    range(0, beats).flatMap((beat) => voicing.map((pitch) => ({ beat: beat + 0.5, beats: 0.35, pitch }))),
  held: ({ voicing, beats }: Chord) => voicing.map((pitch) => ({ beat: 0, beats, pitch })),
  rolling: ({ bass, voicing, beats }: Chord) => {
    const steps = [bass + 12, voicing[0]!, voicing[1]!, voicing[2]!, voicing[1]!, voicing[0]!];
    return range(0, beats * 2).map((i) => ({
      beat: i / 2,
      beats: Math.min(1.2, beats - i / 2),
      pitch: steps[i % steps.length]!,
      weight: i === 0 ? 1 : 0.8,
    }));
  },
  flowing: ({ voicing, beats }: Chord) => {
    const ladder = [...voicing, ...voicing.map((pitch) => pitch + 12)];
    const steps = [0, 1, 2, 3, 4, 3, 2, 1];
    return range(0, beats * 4).map((i) => ({
      beat: i / 4,
      beats: 0.6,
      pitch: ladder[steps[i % steps.length]!]!,
      weight: i % 4 === 0 ? 1 : 0.75,
    }));
  },
  strolling: ({ bass, voicing, beats }: Chord) =>
    range(0, beats).map((beat) => ({
      beat,
      beats: 1.5,
      pitch: [bass + 12, ...voicing][beat % 4]!,
      weight: beat ? 0.8 : 1,
    })),
  climbing: ({ voicing, beats }: Chord) =>
    range(0, beats * 4).map((i) => ({
      beat: i / 4,
      beats: 0.5,
      pitch: voicing[i % 3]! + 12 * Math.floor(i / 3),
      weight: 0.7 + (0.3 * i) / (beats * 4),
    })),
  'inner voice': ({ voicing, beats }: Chord, next: Chord, scale: Set<number>) => {
    // Holds one tone of the chord and steps towards the next chord at the end.
    const [here, there] = [voicing[1]!, next.voicing[1]!];
    let passing = here + Math.sign(there - here);
    while (passing !== there && !scale.has(passing % 12)) passing += Math.sign(there - here);
    return [
      { beat: 0, beats: beats - 1, pitch: here },
      { beat: beats - 1, beats: 1, pitch: passing === there ? voicing[2]! : passing, weight: 0.85 },
    ];
  },
} satisfies Record<string, (chord: Chord, next: Chord, scale: Set<number>) => Tone[]>;

/** dB below the melody at which each role is heard, but not noticed. */
const balance: Record<string, number> = {
  melody: 0,
  'inner voice': -8,
  bass: -5,
  'bass and fifth': -6,
  rolling: -9,
  flowing: -10,
  strolling: -9,
  climbing: -7,
  'after beats': -10,
  'off beats': -10,
  held: -11,
};
const OWN_MELODY = -4;
const OWN_RHYTHM = -15;

/** Some instruments take a while to speak, in seconds: their players begin so much earlier. */
const early: Partial<Record<Instrument, number>> = {
  flute: 0.04,
  piccolo: 0.06,
  clarinet: 0.025,
  oboe: 0.04,
  violin: 0.06,
  cello: 0.09,
  strings: 0.05,
  'slow strings': 0.13,
  choir: 0.13,
};

const range = (from: number, to: number) => Array.from({ length: Math.round(to - from) }, (_, i) => from + i);

const letters: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };

function pitchClass(name: string): number {
  const sharps = name.slice(1).replace(/[^#b]/g, '');
  return (letters[name[0]!.toLowerCase()]! + (sharps.startsWith('#') ? 1 : sharps.startsWith('b') ? -1 : 0) + 12) % 12;
}

/** Notes such as `c#5:.5`; the first bar may be short, then it leads into the second one, on which beat 0 lies. */
function readMelody(text: string, beatsABar: number): { tones: Tone[]; beats: number } {
  const tones: Tone[] = [];
  let [beat, length] = [0, 1];
  const bars = text.split('|').map((bar) => bar.trim().split(/\s+/).filter(Boolean));
  bars.forEach((bar, index) => {
    const start = beat;
    for (const token of bar) {
      const [, name, octave, beats] = /^([a-g][#b]?|r)(\d?)(?::([\d.]+))?$/.exec(token) ?? [];
      if (!name) throw new Error(`Not a note: ${token}`);
      length = beats ? Number(beats) : length;
      if (name !== 'r') tones.push({ beat, beats: length, pitch: pitchClass(name) + 12 * (Number(octave) + 1) });
      beat += length;
    }
    const sum = beat - start;
    if (index === 0 && sum < beatsABar - 0.001 && bars.length > 1) {
      for (const tone of tones) tone.beat -= sum;
      beat = 0;
    } else if (bar.length > 0 && Math.abs(sum - beatsABar) > 0.001) {
      // The last bar may leave room for the upbeat that leads back to the start.
      const upbeat = index === bars.length - 1 && tones[0]!.beat < 0 ? -tones[0]!.beat : 0;
      if (Math.abs(sum + upbeat - beatsABar) > 0.001)
        throw new Error(`Bar ${index} has ${sum} beats: ${bar.join(' ')}`);
      beat += upbeat;
    }
  });
  return { tones, beats: beat };
}

const qualities: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  7: [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  dim: [0, 3, 6],
  sus4: [0, 5, 7],
  6: [0, 4, 7, 9],
};

/** Chords lie around the D above the middle C. */
const MIDDLE = 62;

function readChords(text: string, beatsABar: number): Chord[] {
  const chords: Chord[] = [];
  let middle = MIDDLE;
  text.split('|').forEach((bar, index) => {
    const names = bar.trim().split(/\s+/);
    names.forEach((name, i) => {
      if (name === 'r') return;
      const [, root, quality, low] = /^([A-G][#b]?)(m7|maj7|m|7|6|dim|sus4)?(?:\/([A-G][#b]?))?$/.exec(name) ?? [];
      if (!root) throw new Error(`Not a chord: ${name}`);
      const classes = qualities[quality ?? '']!.map((step) => (pitchClass(root) + step) % 12);
      const bass = 36 + pitchClass(low ?? root);
      // Of a chord with four tones the fifth is left out.
      const upper = classes.length > 3 ? [classes[0]!, classes[1]!, classes[3]!] : classes;
      const voicing = upper.map((tone) => nearest(tone, middle)).sort((a, b) => a - b);
      middle = (voicing[1]! + MIDDLE) / 2;
      const beats = beatsABar / names.length;
      chords.push({ beat: index * beatsABar + i * beats, beats, bass: bass > 43 ? bass - 12 : bass, classes, voicing });
    });
  });
  return chords;
}

const nearest = (tone: number, to: number) => tone + 12 * Math.round((to - tone) / 12);

interface Sheet {
  part: Part;
  notes: Note[];
}

/** Writes out what each player plays, and how many seconds it takes. */
export function arrange({ tempo, beatsABar, melody, chords, raise = 0, band }: Score): {
  sheets: Sheet[];
  seconds: number;
} {
  const tune = readMelody(melody, beatsABar);
  const harmony = readChords(chords, beatsABar);
  const beats = chords.split('|').length * beatsABar;
  if (Math.abs(beats - tune.beats) > 0.001) throw new Error(`Melody of ${tune.beats} beats, chords of ${beats}`);
  const roll = dice(tempo + beats);
  const seconds = wholeFrames((beats * 60) / tempo);
  const beatSeconds = seconds / beats;

  const sheets = band.map((part) => {
    const { on, plays, shift = 0, level = 0, pan, takes = [0, 127], bars = [0, beats / beatsABar] } = part;
    const raised = shift + (on === 'percussion' ? 0 : raise);
    const levels = typeof level === 'number' ? [level] : level;
    const notes = tonesOf(plays, on, tune.tones, harmony, beatsABar, beats)
      .map((tone) => ({ ...tone, beat: (tone.beat + beats) % beats }))
      .filter(({ beat }) => beat >= bars[0] * beatsABar && beat < bars[1] * beatsABar)
      .filter(({ pitch }) => pitch >= takes[0] && pitch <= takes[1])
      .map(({ beat, beats: length, pitch, weight = 1 }): Note => {
        // Phrases of four bars swell and sink; nobody plays two notes quite alike.
        const swell = 0.9 + 0.14 * Math.sin((Math.PI * (beat % (4 * beatsABar))) / (4 * beatsABar));
        const accent = beat % beatsABar === 0 ? 1.05 : 0.97;
        const dynamics = 10 ** ((along(levels, beat / beats) - Math.max(...levels)) / 40);
        return {
          on,
          pan,
          pitch: pitch + raised,
          at: beat * beatSeconds - (early[on] ?? 0) + (roll() - 0.5) * 0.014,
          seconds: length * beatSeconds,
          loud: 0.62 * dynamics * weight * swell * accent * (0.94 + roll() * 0.12),
        };
      });
    return { part, notes };
  });
  return { sheets, seconds };
}

function tonesOf(
  plays: string,
  on: Instrument,
  tune: Tone[],
  harmony: Chord[],
  beatsABar: number,
  beats: number,
): Tone[] {
  if (plays === 'melody') return tune;
  const manner = manners[plays as keyof typeof manners];
  if (manner) {
    const scale = new Set(tune.map(({ pitch }) => pitch % 12));
    return harmony.flatMap((chord, i) =>
      manner(chord, harmony[(i + 1) % harmony.length]!, scale).map((tone) => ({
        ...tone,
        beat: tone.beat + chord.beat,
      })),
    );
  }
  const own = on === 'percussion' ? readRhythm(plays) : readMelody(plays, beatsABar);
  return range(0, Math.ceil(beats / own.beats)).flatMap((round) =>
    own.tones.map((tone) => ({ ...tone, beat: tone.beat + round * own.beats })),
  );
}

/** 'triangle . . .' strikes on the first of four beats, 'drum,clap' both at once; '/2' at the end halves the steps. */
function readRhythm(text: string): { tones: Tone[]; beats: number } {
  const [pattern, division = '1'] = text.split('/') as [string, string?];
  const steps = pattern.trim().split(/\s+/);
  const tones = steps.flatMap((names, i) =>
    (names === '.' ? [] : names.split(',')).map((name) => {
      const pitch = percussion[name as keyof typeof percussion];
      if (!pitch) throw new Error(`Nothing to strike: ${name}`);
      return { beat: i / Number(division), beats: 1 / Number(division), pitch };
    }),
  );
  return { tones, beats: steps.length / Number(division) };
}

/** Plays a score so that its end runs into its beginning. */
export async function playEndless(score: Score): Promise<Stereo> {
  const { sheets, seconds } = arrange(score);
  // Who begins before the first beat does so at the end of the round before.
  const inRound = (round: number) => (note: Note) => ({
    ...note,
    at: ((note.at + seconds) % seconds) + round * seconds,
  });
  const twice = await balanced(
    sheets.map(({ part, notes }) => ({ part, notes: [...notes.map(inRound(0)), ...notes.map(inRound(1))] })),
    score.hall,
  );
  // The second round already carries the echo of a round before it. Its last moment is blended into that echo's source.
  const length = samples(seconds);
  const blend = samples(0.03);
  return both(twice, (wave) => {
    const round = wave.slice(length, 2 * length);
    for (let i = 0; i < blend; i++) {
      const at = length - blend + i;
      round[at]! += ((wave[at]! - round[at]!) * i) / blend;
    }
    return round;
  });
}

/** Plays a score once, a little later, since some begin before the first beat. */
export function playOnce(score: Score): Promise<Stereo> {
  const later = (note: Note) => ({ ...note, at: note.at + 0.15 });
  return balanced(
    arrange(score).sheets.map(({ part, notes }) => ({ part, notes: notes.map(later) })),
    score.hall,
  );
}

/** Records every player alone and sets the level of each by measurement. */
async function balanced(sheets: readonly Sheet[], hall?: number): Promise<Stereo> {
  const tracks: Stereo[] = [];
  for (const { part, notes } of sheets) {
    const track = await play(notes, hall);
    const role = balance[part.plays] ?? (part.on === 'percussion' ? OWN_RHYTHM : OWN_MELODY);
    const level = LEAD + role + (typeof part.level === 'object' ? Math.max(...part.level) : (part.level ?? 0));
    const factor = decibels(level - loudness(track));
    tracks.push(both(track, (wave) => gain(wave, factor)));
  }
  return [0, 1].map((side) => mix(...tracks.map((track) => [0, track[side]!] as const))) as Stereo;
}

/** Loud enough for a fine measurement; the finished clip gets its own level. */
const LEAD = -23;

export const both = ([left, right]: Stereo, change: (wave: Wave) => Wave): Stereo => [change(left), change(right)];

/** The whole tune again and again, for a band that changes on the way; an upbeat fills the last bar before it. */
export function rounds(tune: Tune, times: number): Tune {
  const upbeat = readMelody(tune.melody, tune.beatsABar).tones[0]!.beat < 0;
  return {
    ...tune,
    melody: Array(times)
      .fill(tune.melody)
      .join(upbeat ? ' ' : ' | '),
    chords: Array(times).fill(tune.chords).join(' | '),
  };
}
