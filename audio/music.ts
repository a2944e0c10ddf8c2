/** The music: which band plays which melody where. */

import { brush } from './studio/foley.ts';
import { play, type Stereo } from './studio/instruments.ts';
import { playEndless, playOnce, rounds } from './studio/score.ts';
import { mix, sine, struck } from './studio/wave.ts';
import * as tunes from './tunes.ts';

/**
 * Recipes, not finished sound: nothing is played until somebody calls an entry. Where the music
 * keeps step with a movement, the tempo is worked out from the game's 24 ticks a second, 1440 a
 * minute. A beat of 18 ticks gives 1440 / 18 = 80 beats a minute; three beats in 31 ticks give
 * about 139.4. If such a movement changes its length, the number of ticks here must follow. Each
 * key also has loops: true in audio/manners.ts; a new one needs that too, since a sound without an
 * entry there counts as a noise that is heard once.
 */
export const loops = {
  // The title: a music box over a cello; harp, flute and strings come in one after the other.
  WelcomeSound_Frondisel: () =>
    playEndless({
      ...tunes.canon,
      tempo: 80,
      hall: 0.5,
      band: [
        { on: 'music box', plays: 'melody', shift: 12, pan: 0.1 },
        { on: 'cello', plays: 'bass', shift: 12 },
        { on: 'harp', plays: 'flowing', pan: 0.3, bars: [2, 16] },
        { on: 'flute', plays: 'melody', level: -4, pan: -0.2, bars: [4, 8] },
        { on: 'slow strings', plays: 'held', level: [-8, 0, -2], pan: -0.1, bars: [4, 16] },
        { on: 'flute', plays: 'inner voice', shift: 12, pan: -0.3, bars: [8, 16] },
      ],
    }),

  // Bedroom: two sways a bar. First the evening, then the last morning.
  IngameSound1_Frondisel: () =>
    playEndless({
      ...tunes.lullabyAndMorning,
      tempo: 86,
      hall: 0.5,
      band: [
        { on: 'music box', plays: 'melody', shift: 12, pan: 0.1, bars: [0, 16] },
        { on: 'harp', plays: 'rolling', level: [-2, 0, -3], pan: 0.35, bars: [0, 16] },
        { on: 'slow strings', plays: 'held', level: [-9, 0], bars: [4, 16] },
        { on: 'clarinet', plays: 'inner voice', pan: -0.35, bars: [8, 16] },
        { on: 'cello', plays: 'bass', shift: 12, pan: -0.1 },
        { on: 'flute', plays: 'melody', pan: -0.15, bars: [16, 24] },
        { on: 'pizzicato', plays: 'after beats', pan: 0.3, bars: [16, 24] },
        {
          on: 'celesta',
          plays: 'r:3 | r | r | r:1 c6:.5 e6 g6:1 | r:3 | r | r | r:1 g6:.5 e6 c6:1',
          pan: 0.35,
          bars: [16, 24],
        },
      ],
    }),

  // Falling asleep, and on into the dream: a breath lasts two beats.
  IngameSound21_Frondisel: () =>
    playEndless({
      ...tunes.moonlight,
      tempo: 96,
      hall: 0.55,
      raise: -5,
      band: [
        { on: 'celesta', plays: 'melody', shift: 12, pan: 0.1, bars: [0, 8] },
        { on: 'recorder', plays: 'melody', shift: 12, pan: -0.1, bars: [8, 12] },
        { on: 'celesta', plays: 'melody', shift: 12, pan: 0.1, bars: [12, 16] },
        // Somebody sings along in the dream, higher and higher.
        {
          on: 'flute',
          plays: `
              r:4 | r | r | r | g5:2 a5 | g5:4 | a5:2 f5 | e5:4 | f5:2 a5 | c6 a5 | a5 f#5 | g5:4 |
              e5:2 g5 | g5 b5 | c6 b5 | c6:4`,
          level: -3,
          pan: -0.35,
        },
        { on: 'music box', plays: 'r:4 | r | r | r:1 g5:.5 c6 e6:1 r', shift: 12, level: -6, pan: 0.4, bars: [0, 8] },
        { on: 'harp', plays: 'strolling', shift: 12, level: 3, pan: 0.3 },
        { on: 'slow strings', plays: 'held', level: [-6, 0, -6], bars: [3, 16] },
      ],
    }),

  // Sky: the flute calls, the celesta answers. The parachute sways once a bar, in 31 ticks.
  IngameSound2_Frondisel: () =>
    playEndless({
      ...tunes.blueDanube,
      tempo: (3 * 60 * 24) / 31,
      hall: 0.45,
      band: [
        { on: 'flute', plays: 'melody', shift: 12, takes: [0, 75], pan: -0.15, bars: [0, 24] },
        { on: 'celesta', plays: 'melody', takes: [76, 127], pan: 0.25, bars: [0, 24] },
        { on: 'flute', plays: 'melody', shift: 12, pan: -0.15, bars: [24, 32] },
        { on: 'strings', plays: 'melody', level: -3, pan: -0.3, bars: [24, 32] },
        { on: 'pizzicato', plays: 'after beats', pan: 0.3, bars: [8, 24] },
        { on: 'harp', plays: 'rolling', shift: 12, pan: 0.3, bars: [16, 32] },
        { on: 'pizzicato', plays: 'bass', shift: 12 },
      ],
    }),

  // Room of the magic globe, dressing room and stage: a dance on tiptoe, first curious, then sunny.
  // While she rocks, her feet are back in place every 9 of the game's ticks: half a beat.
  IngameSound3_Frondisel: () =>
    playEndless({
      ...tunes.sugarPlum,
      tempo: (60 * 24) / 18,
      hall: 0.5,
      band: [
        { on: 'celesta', plays: 'melody', shift: 12, pan: 0.1, bars: [0, 12] },
        { on: 'recorder', plays: 'melody', pan: -0.15, bars: [12, 24] },
        { on: 'flute', plays: 'melody', pan: -0.15, bars: [24, 32] },
        { on: 'celesta', plays: 'melody', shift: 12, level: -4, pan: 0.2, bars: [24, 32] },
        // Somebody answers from a dark corner.
        {
          on: 'clarinet',
          plays: `
              r:2 | r | r | r:1.5 e4:.25 c#4 | a#3:.5 r:1 d#4:.25 b3 | a3:.5 r:1 d4:.25 b3 | g#3:.5 r:1.5 | r:2 | r |
              r:1.5 b3:.25 g3 | e3:.5 r:1.5 | r:2 | r | r | r | r`,
          level: -3,
          pan: -0.4,
          bars: [0, 16],
        },
        // A bird sings into the long notes.
        {
          on: 'music box',
          plays: `
              r:2 | r:1 g5:.25 c6 e6 c6 | r:2 | r:1 b5:.25 d6 g6 d6 | r:2 | r | r | r:1 d6:.25 b5 g5:.5`,
          level: -3,
          pan: 0.4,
          bars: [16, 31],
        },
        // The second time the cello dances along, in longer steps.
        {
          on: 'cello',
          plays: `
              g3:1 b3:.5 d4 | e4:1.5 c4:.5 | d4:1 a3:.5 c4 | b3:1.5 d4:.5 | g3:1 b3:.5 d4 | e4:1 g4 | a3 b3 | e3 r`,
          pan: -0.3,
          bars: [24, 32],
        },
        { on: 'pizzicato', plays: 'off beats', pan: 0.3 },
        { on: 'pizzicato', plays: 'bass and fifth', shift: 12, pan: -0.1 },
        { on: 'harp', plays: 'flowing', level: [-6, 0], pan: 0.35, bars: [14, 31] },
        { on: 'slow strings', plays: 'held', bars: [12, 16] },
        { on: 'slow strings', plays: 'held', bars: [24, 31] },
        { on: 'percussion', plays: 'triangle . . . . . . .' },
        { on: 'percussion', plays: '. tambourine . tambourine /2', bars: [24, 31] },
      ],
    }),

  // Garden stage
  IngameSound4_Frondisel: () =>
    playEndless({
      ...rounds(tunes.augustin, 2),
      tempo: 168,
      band: [
        { on: 'clarinet', plays: 'melody', shift: 12, pan: -0.1, bars: [0, 16] },
        { on: 'recorder', plays: 'melody', shift: 12, pan: 0.1, bars: [16, 32] },
        { on: 'xylophone', plays: 'melody', shift: 12, level: -6, pan: 0.25, bars: [16, 32] },
        { on: 'accordion', plays: 'after beats', pan: 0.3 },
        { on: 'clarinet', plays: 'inner voice', pan: -0.35, bars: [16, 32] },
        { on: 'bass', plays: 'bass' },
        { on: 'percussion', plays: '. tambourine tambourine' },
      ],
    }),

  // The garden in bloom, and golden after the thaw: the hoop turns round her in two beats, 19 ticks.
  IngameSound5_Frondisel: () =>
    playEndless({
      ...tunes.flowerWaltz,
      tempo: (2 * 60 * 24) / 19,
      hall: 0.5,
      band: [
        { on: 'horn', plays: 'melody', pan: -0.1, bars: [0, 8] },
        { on: 'clarinet', plays: 'melody', shift: 12, pan: 0.1, bars: [8, 16] },
        { on: 'strings', plays: 'melody', pan: -0.2, bars: [16, 32] },
        { on: 'horn', plays: 'melody', pan: -0.1, bars: [32, 40] },
        { on: 'violin', plays: 'melody', shift: 12, level: -3, pan: -0.25, bars: [32, 40] },
        // Buds that open, one after the other
        {
          on: 'flute',
          plays: `
              r:3 | r | r | r:1 c6:.5 d6 e6 f6 | r:3 | r | r | r:1 g5:.5 bb5 c6 e6 |
              r:3 | r | r | r:1 f5:.5 bb5 d6 f6 | r:3 | r | r | r:1 a5:.5 c6 f6 a6`,
          level: -3,
          pan: 0.3,
          bars: [0, 16],
        },
        { on: 'celesta', plays: 'rolling', shift: 24, level: -3, pan: 0.35, bars: [32, 40] },
        { on: 'harp', plays: 'rolling', shift: 12, level: [-4, 0], pan: 0.35, bars: [8, 40] },
        { on: 'pizzicato', plays: 'after beats', pan: 0.25, bars: [0, 24] },
        { on: 'cello', plays: 'bass', shift: 12, pan: -0.1 },
        { on: 'percussion', plays: 'triangle . . . . .', bars: [16, 40] },
      ],
    }),

  // The climb through the stars: harp and celesta run ahead, horns and strings wait for something wonderful.
  SpeedBG_Frondisel: () =>
    playEndless({
      ...tunes.climb,
      tempo: 152,
      hall: 0.6,
      band: [
        { on: 'horn', plays: 'melody', shift: 0, pan: -0.15, bars: [0, 24] },
        { on: 'strings', plays: 'melody', level: [-4, 0], pan: 0.1, bars: [16, 32] },
        { on: 'harp', plays: 'climbing', level: [-3, 0], pan: 0.3 },
        { on: 'celesta', plays: 'climbing', shift: 12, level: [-8, 0], pan: -0.3, bars: [8, 32] },
        { on: 'slow strings', plays: 'held', level: [-9, 0], bars: [8, 32] },
        { on: 'cello', plays: 'bass', shift: 12 },
      ],
    }),

  // Finale: one fairy's instrument after the other has the tune, and then everybody joins in. They laugh in elevens.
  WinSound_Frondisel: () =>
    playEndless({
      ...tunes.odeToJoy,
      tempo: (60 * 24) / 11,
      band: [
        { on: 'flute', plays: 'melody', shift: 12, pan: -0.1, bars: [0, 2] },
        { on: 'clarinet', plays: 'melody', shift: 12, pan: 0.15, bars: [2, 4] },
        { on: 'oboe', plays: 'melody', shift: 12, pan: -0.25, bars: [4, 6] },
        { on: 'vibraphone', plays: 'melody', shift: 12, pan: 0.3, bars: [6, 8] },
        { on: 'piccolo', plays: 'melody', shift: 12, pan: -0.3, bars: [8, 10] },
        { on: 'violin', plays: 'melody', shift: 12, pan: 0.2, bars: [10, 12] },
        { on: 'strings', plays: 'melody', shift: 12, pan: -0.15, bars: [12, 16] },
        { on: 'trumpet', plays: 'melody', shift: 12, level: -3, pan: 0.1, bars: [12, 16] },
        { on: 'glockenspiel', plays: 'melody', shift: 12, level: -6, pan: 0.25, bars: [12, 16] },
        { on: 'harp', plays: 'flowing', pan: 0.35, bars: [8, 16] },
        { on: 'horn', plays: 'inner voice', pan: -0.35, bars: [12, 16] },
        { on: 'pizzicato', plays: 'off beats', pan: -0.3, bars: [0, 12] },
        { on: 'bass', plays: 'bass and fifth' },
        { on: 'percussion', plays: 'triangle . triangle .', bars: [12, 16] },
      ],
    }),

  // The music player in the globe room: one small note is one circle of the ribbon.
  MusicPlayer_Frondisel: () =>
    playEndless({
      ...tunes.furElise,
      tempo: 120,
      band: [
        { on: 'celesta', plays: 'melody', pan: 0.1, bars: [0, 8] },
        { on: 'violin', plays: 'melody', pan: -0.15, bars: [8, 16] },
        { on: 'flute', plays: 'melody', pan: -0.1, bars: [16, 20] },
        { on: 'celesta', plays: 'melody', pan: 0.1, bars: [16, 29] },
        { on: 'harp', plays: 'rolling', pan: 0.3 },
        { on: 'pizzicato', plays: 'after beats', pan: -0.3, bars: [8, 20] },
        { on: 'slow strings', plays: 'held', level: [-6, 0], bars: [20, 29] },
        { on: 'cello', plays: 'bass', shift: 12, bars: [8, 29] },
      ],
    }),

  // One nod of her head takes 28 of the game's ticks: two beats.
  Headphone_Frondisel: () =>
    playEndless({
      ...tunes.brotherJohn,
      tempo: (60 * 24) / 14,
      hall: 0.2,
      band: [
        { on: 'marimba', plays: 'melody', shift: 12, pan: 0.1 },
        { on: 'ocarina', plays: 'melody', shift: 12, level: -6, pan: -0.2, bars: [4, 8] },
        { on: 'guitar', plays: 'off beats', pan: 0.35 },
        { on: 'bass', plays: 'bass and fifth' },
        { on: 'vibraphone', plays: 'inner voice', shift: 12, pan: -0.35 },
        { on: 'percussion', plays: 'drum hat clap hat /2' },
      ],
    }),

  // Under Vir, who sways every 17.5 ticks: ice, and a proud violin over it
  TivvyDance_Frondisel: () =>
    playEndless({
      ...rounds(tunes.greensleeves, 2),
      tempo: (1.5 * 60 * 24) / 17.5,
      hall: 0.65,
      band: [
        { on: 'celesta', plays: 'melody', shift: 12, pan: 0.1, bars: [0, 16] },
        { on: 'violin', plays: 'melody', shift: 12, pan: -0.1, bars: [16, 32] },
        { on: 'glockenspiel', plays: 'inner voice', shift: 24, level: -3, pan: 0.35, bars: [16, 32] },
        { on: 'vibraphone', plays: 'rolling', shift: 12, pan: 0.35, bars: [0, 16] },
        { on: 'harp', plays: 'rolling', shift: 12, pan: 0.3, bars: [16, 32] },
        { on: 'choir', plays: 'held', level: [-9, 0], pan: -0.2, bars: [8, 24] },
        { on: 'crystal', plays: 'bass', shift: 36, level: -5, pan: -0.3 },
        { on: 'cello', plays: 'bass and fifth', shift: 12 },
      ],
    }),

  // Under Tivvy's later dances: friendly and light. The hoop turns in two beats.
  VirDance_Frondisel: () =>
    playEndless({
      ...tunes.minuet,
      tempo: (2 * 60 * 24) / 19,
      band: [
        { on: 'flute', plays: 'melody', pan: -0.1, bars: [0, 16] },
        { on: 'music box', plays: 'melody', shift: 12, pan: 0.2, bars: [8, 24] },
        { on: 'clarinet', plays: 'melody', shift: 12, pan: -0.2, bars: [24, 32] },
        { on: 'celesta', plays: 'inner voice', shift: 24, pan: 0.35, bars: [16, 32] },
        { on: 'pizzicato', plays: 'after beats', pan: 0.3, bars: [0, 16] },
        { on: 'harp', plays: 'rolling', shift: 12, pan: 0.3, bars: [16, 32] },
        { on: 'pizzicato', plays: 'bass', shift: 12 },
        { on: 'percussion', plays: 'triangle . .', bars: [8, 32] },
      ],
    }),

  // Three music boxes share the tune, its rolling chords and its inner voice, spread from left to
  // right, over a celesta that has the bass, raised by 24 where the others are raised by 12.
  // Nobody has bars, so all four play from beginning to end. The tempo is a plain number, tied to
  // no movement. In audio/manners.ts this clip is `air`, not `music`: it loops and belongs to the
  // ground, but has no usual volume of its own.
  DollMusic_Frondisel: () =>
    playEndless({
      ...tunes.littleStar,
      tempo: 116,
      band: [
        { on: 'music box', plays: 'melody', shift: 12 },
        { on: 'music box', plays: 'rolling', shift: 12, pan: 0.2 },
        { on: 'music box', plays: 'inner voice', shift: 12, pan: -0.2 },
        { on: 'celesta', plays: 'bass', shift: 24 },
      ],
    }),

  // Television, cartoon: a chase with a tumble at the end of each round
  async TV1_Frondisel() {
    // Waits for the finished tune, because the gag is added to its samples afterwards. The
    // percussion fills a bar with six half beats, so a bar has three beats; the low bassoon joins
    // in at bar 8, where the second round begins. One round is thus 24 beats, and the whole tune
    // 48 beats or 20 seconds. The gag below relies on these numbers: whoever changes the tempo,
    // the rounds or the melody must work out its places again.
    const music = await playEndless({
      ...rounds(tunes.weasel, 2),
      tempo: 144,
      hall: 0.2,
      band: [
        { on: 'xylophone', plays: 'melody', shift: 12, pan: 0.1 },
        { on: 'bassoon', plays: 'melody', shift: -12, level: -5, pan: -0.2, bars: [8, 16] },
        { on: 'pizzicato', plays: 'after beats', pan: 0.2 },
        { on: 'clarinet', plays: 'inner voice', pan: -0.3 },
        { on: 'bassoon', plays: 'bass', shift: 12 },
        { on: 'percussion', plays: 'block . lowblock block . lowblock /2' },
      ],
    });
    // A whistle of half a second whose pitch climbs from 700 to 1500 in the first 0.4 seconds. The
    // half sine laid over it starts at nothing, is full in the middle and sinks back to almost
    // nothing at the end; a quarter of the way in, it lets about 0.71 through. Without it the
    // whistle would start and stop abruptly, which is heard as a click.
    const whistle = sine(0.5, { 0: 700, 0.4: 1500 }).map(
      (value, i, all) => value * Math.sin((Math.PI * i) / all.length),
    );
    // The pitch wobbles like a spring that comes to rest: from 180 up by 150, down by 120, up by
    // 80 and down by 70, each swing smaller than the one before. The times in the table are
    // seconds from the start of the sound, so the wobble is over at 0.3 of its 0.45 seconds.
    const boing = struck(sine(0.45, { 0: 180, 0.06: 330, 0.12: 210, 0.2: 290, 0.3: 220 }), 0.6);
    // Places the gag once in each round: 18 and 42 lie 24 beats apart, just one round. At 144
    // beats a minute they fall at 7.5 and 17.5 seconds. The whistle begins half a second earlier,
    // at 7 and 17, and as it lasts half a second, it ends just as the boing strikes. The 144
    // repeats the tempo above and the 0.5 the whistle's length, so they have to change together. A
    // beat before 1.2 would put the whistle's start ahead of the tune. The last number of each
    // entry is its strength.
    const gag = mix(
      ...[18, 42].flatMap((beat) => [
        [(beat * 60) / 144 - 0.5, whistle, 0.05] as const,
        [(beat * 60) / 144, boing, 0.14] as const,
      ]),
    );
    // Both sides get the same gag, so it sounds from the middle. Adding it sample by sample keeps
    // the tune exactly as long as it was, which a loop needs to run on without a gap. The gag is
    // over before the tune: its last boing starts at 17.5 seconds and takes 0.45. From there on
    // gag[i] is undefined, and without the 0 every later sample would become NaN. The cast is
    // needed because map gives back a plain array, not a pair of sides.
    return music.map((side) => side.map((value, i) => value + (gag[i] ?? 0))) as Stereo;
  },

  // Television, fairy channel: tap shoes and little bells, a tap every 13 ticks; at the end the shoes are alone.
  TV2_Frondisel: () =>
    playEndless({
      ...tunes.skipToMyLou,
      tempo: (60 * 24) / 13,
      hall: 0.25,
      band: [
        { on: 'celesta', plays: 'melody', shift: 12, pan: 0.1, bars: [0, 8] },
        { on: 'flute', plays: 'melody', shift: 12, pan: -0.2, bars: [4, 12] },
        { on: 'music box', plays: 'off beats', shift: 12, pan: 0.35, bars: [8, 12] },
        { on: 'harp', plays: 'off beats', pan: 0.3, bars: [0, 8] },
        { on: 'clarinet', plays: 'inner voice', pan: -0.3, bars: [4, 12] },
        { on: 'pizzicato', plays: 'bass and fifth', shift: 12 },
        { on: 'percussion', plays: 'block . . . lowblock . . . block . . . lowblock . block . /4' },
        { on: 'percussion', plays: 'block . lowblock block lowblock . block . /4', level: 11, bars: [12, 13] },
      ],
    }),
} satisfies Record<string, () => Promise<Stereo>>;

/**
 * Pieces with an end, made by playOnce instead of playEndless. Audio/manners.ts matches this: both
 * have the part 'solo' there and no loops, unlike the `herOwn` sounds, which are solos that go
 * round. A piece that moves from here to the loops above, or back, needs its manners changed as
 * well. Piccolo's tempo follows from the claps: 1440 / 11 is about 130.9 beats a minute.
 */
export const melodies = {
  // The wave that carries music across the sky
  async MusicWave_Frondisel() {
    // The tempo is the same as in IngameSound2_Frondisel, the music of the sky: three beats in 31
    // ticks, about 139.4 a minute. At bar 4 the celesta and the horn join the flute, so that the
    // second half sounds fuller than the first. The tune is kept aside, since the strokes over the
    // strings are played separately and laid under it at the end.
    const tune = await playOnce({
      ...rounds(tunes.morningMood, 2),
      tempo: (3 * 60 * 24) / 31,
      hall: 0.6,
      raise: 2,
      band: [
        { on: 'flute', plays: 'melody', pan: -0.1 },
        { on: 'celesta', plays: 'melody', shift: 12, level: -4, pan: 0.2, bars: [4, 8] },
        { on: 'harp', plays: 'rolling', pan: 0.3 },
        { on: 'slow strings', plays: 'held', level: [-6, 0] },
        { on: 'horn', plays: 'inner voice', pan: -0.3, bars: [4, 8] },
        { on: 'cello', plays: 'bass', shift: 12 },
      ],
    });
    // Two strokes over the strings, the second 5.2 seconds after the first. That is about where
    // celesta and horn come in: four bars of 31 ticks are 124 ticks, or 5.17 seconds. These notes
    // go to play directly, without a tempo, so the 5.2 does not move when the tune gets faster or
    // slower and must be worked out anew. Each note of the second stroke is copied with only its
    // time changed. The closing 0.6 is the same as the tune's hall.
    const strings = await play(
      [...brush(62, 3, 0.9), ...brush(62, 3, 1).map((note) => ({ ...note, at: note.at + 5.2 }))],
      0.6,
    );
    // Lays left on left and right on right, both from the very start, with the strokes at 0.6 so
    // that they stay behind the tune. Here mix may make the result longer than the tune if the
    // strings ring on; that does no harm in a piece that is heard once, whereas TV1_Frondisel has
    // to keep its length and adds its samples by hand.
    return tune.map((side, i) => mix([0, side], [0, strings[i]!, 0.6])) as Stereo;
  },

  // Tivvy claps along, every 11 ticks.
  Piccolo_Frondisel: () =>
    playOnce({
      ...tunes.littleHans,
      tempo: (60 * 24) / 11,
      hall: 0.4,
      band: [
        { on: 'piccolo', plays: 'melody', shift: 12 },
        { on: 'harp', plays: 'off beats', pan: 0.3 },
        { on: 'pizzicato', plays: 'bass and fifth', shift: 12, pan: -0.2 },
      ],
    }),
} satisfies Record<string, () => Promise<Stereo>>;
