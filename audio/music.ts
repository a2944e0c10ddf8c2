/** The music: which band plays which melody where. */

import { brush } from './studio/foley.ts';
import { play, type Stereo } from './studio/instruments.ts';
import { after, between, darker, type Part, playEndless, playOnce, rounds } from './studio/score.ts';
import { mix, sine, struck } from './studio/wave.ts';
import * as tunes from './tunes.ts';

export const loops = {
  // The title: a music box over a cello; harp, flute and strings come in one after the other.
  WelcomeSound_Frondisel: () =>
    playEndless(
      {
        ...tunes.canon,
        tempo: 80,
        band: [
          { on: 'music box', plays: 'melody', shift: 12, pan: 0.1 },
          { on: 'cello', plays: 'bass', shift: 12 },
          { on: 'harp', plays: 'flowing', pan: 0.3, bars: [2, 16] },
          { on: 'flute', plays: 'melody', level: -4, pan: -0.2, bars: [4, 8] },
          { on: 'slow strings', plays: 'held', level: [-8, 0, -2], pan: -0.1, bars: [4, 16] },
          { on: 'flute', plays: 'inner voice', shift: 12, pan: -0.3, bars: [8, 16] },
        ],
      },
      0.5,
    ),

  // Bedroom
  IngameSound1_Frondisel: () =>
    playEndless(
      {
        ...tunes.lullaby,
        tempo: 82,
        band: [
          { on: 'music box', plays: 'melody', shift: 12, pan: 0.1 },
          { on: 'harp', plays: 'rolling', level: [-2, 0, -3], pan: 0.35 },
          { on: 'slow strings', plays: 'held', level: [-9, 0, -7] },
          { on: 'clarinet', plays: 'inner voice', pan: -0.35, bars: [8, 16] },
          { on: 'cello', plays: 'bass', shift: 12, pan: -0.1 },
        ],
      },
      0.5,
    ),

  // Falling asleep, and on into the dream
  IngameSound21_Frondisel: () =>
    playEndless(
      {
        ...tunes.moonlight,
        tempo: 94,
        band: [
          { on: 'celesta', plays: 'melody', pan: 0.1, bars: [0, 8] },
          { on: 'recorder', plays: 'melody', pan: -0.1, bars: [8, 12] },
          { on: 'celesta', plays: 'melody', pan: 0.1, bars: [12, 16] },
          { on: 'recorder', plays: 'inner voice', shift: 12, pan: -0.3, bars: [4, 8] },
          { on: 'guitar', plays: 'rolling', pan: 0.35 },
          { on: 'slow strings', plays: 'held', level: [-8, 0, -8] },
          { on: 'bass', plays: 'bass and fifth' },
        ],
      },
      0.45,
    ),

  // Sky
  IngameSound2_Frondisel: () =>
    playEndless(
      {
        ...tunes.blueDanube,
        tempo: 160,
        band: [
          { on: 'flute', plays: 'melody', level: [-3, 0, -2], pan: -0.1 },
          { on: 'celesta', plays: 'melody', level: -3, pan: 0.2 },
          { on: 'strings', plays: 'melody', level: -5, pan: -0.3, bars: [16, 32] },
          { on: 'pizzicato', plays: 'after beats', pan: 0.3 },
          { on: 'clarinet', plays: 'inner voice', pan: -0.4 },
          { on: 'pizzicato', plays: 'bass', shift: 12 },
        ],
      },
      0.45,
    ),

  // Room of the magic globe: on tiptoe through the house, then a look into its darker corners
  IngameSound3_Frondisel: () =>
    playEndless(
      {
        ...after(tunes.surpriseSymphony, darker(tunes.surpriseSymphony)),
        tempo: 100,
        band: [
          { on: 'pizzicato', plays: 'melody', pan: -0.15 },
          { on: 'celesta', plays: 'melody', shift: 12, level: -4, pan: 0.25, bars: [8, 32] },
          { on: 'bassoon', plays: 'bass and fifth', shift: 12, pan: 0.1 },
          { on: 'oboe', plays: 'inner voice', shift: 12, pan: -0.3, bars: [16, 32] },
          { on: 'harp', plays: 'off beats', pan: 0.4 },
          { on: 'percussion', plays: 'triangle . . . . . . .' },
        ],
      },
      0.4,
    ),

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

  // Frozen garden: glass and cold air
  IngameSound5_Frondisel: () =>
    playEndless(
      {
        ...tunes.greensleeves,
        tempo: 84,
        band: [
          { on: 'celesta', plays: 'melody', shift: 12, pan: 0.1 },
          { on: 'crystal', plays: 'bass', shift: 36, level: -5, pan: -0.3 },
          { on: 'vibraphone', plays: 'rolling', shift: 12, pan: 0.35 },
          { on: 'choir', plays: 'held', level: [-9, 0, -7], pan: -0.1 },
          { on: 'flute', plays: 'inner voice', shift: 12, pan: -0.35, bars: [8, 16] },
          { on: 'pad', plays: 'bass', shift: 12 },
        ],
      },
      0.7,
    ),

  // The climb through the sky: the second round lies higher than the first.
  SpeedBG_Frondisel: () => {
    const band: Part[] = [
      { on: 'piccolo', plays: 'melody', level: -5, pan: 0.15 },
      { on: 'strings', plays: 'melody', pan: -0.2 },
      { on: 'pizzicato', plays: 'off beats', pan: 0.3 },
      { on: 'horn', plays: 'inner voice', pan: -0.35 },
      { on: 'bass', plays: 'bass and fifth' },
      { on: 'percussion', plays: 'drum hat drum hat /2' },
    ];
    return playEndless({
      ...rounds(tunes.canCan, 2),
      tempo: 152,
      band: [...between(0, 16, band), ...between(16, 32, band.slice(0, -1), 2), ...between(16, 32, band.slice(-1))],
    });
  },

  // Finale: everybody joins in.
  WinSound_Frondisel: () =>
    playEndless({
      ...tunes.odeToJoy,
      tempo: 126,
      band: [
        { on: 'strings', plays: 'melody', shift: 12, level: [-4, 0], pan: -0.15 },
        { on: 'glockenspiel', plays: 'melody', shift: 12, level: -6, pan: 0.2 },
        { on: 'trumpet', plays: 'melody', shift: 12, level: -4, pan: 0.1, bars: [12, 16] },
        { on: 'flute', plays: 'flowing', shift: 12, level: -2, pan: 0.35, bars: [8, 16] },
        { on: 'harp', plays: 'flowing', pan: 0.35 },
        { on: 'horn', plays: 'inner voice', pan: -0.35 },
        { on: 'strings', plays: 'held' },
        { on: 'bass', plays: 'bass' },
        { on: 'timpani', plays: 'bass', shift: 12, level: -5 },
        { on: 'percussion', plays: 'triangle . triangle .' },
      ],
    }),

  // The music player in the globe room: made for a ribbon
  MusicPlayer_Frondisel: () =>
    playEndless({
      ...tunes.furElise,
      tempo: 138,
      band: [
        { on: 'celesta', plays: 'melody', pan: 0.1 },
        { on: 'violin', plays: 'melody', level: -5, pan: -0.15, bars: [8, 13] },
        { on: 'harp', plays: 'rolling', pan: 0.3 },
        { on: 'flute', plays: 'inner voice', shift: 12, pan: -0.3, bars: [13, 21] },
        { on: 'slow strings', plays: 'held' },
        { on: 'pizzicato', plays: 'bass', shift: 12 },
      ],
    }),

  // One nod of her head takes 28 of the game's ticks: two beats.
  Headphone_Frondisel: () =>
    playEndless(
      {
        ...tunes.brotherJohn,
        tempo: (60 * 24) / 14,
        band: [
          { on: 'marimba', plays: 'melody', shift: 12, pan: 0.1 },
          { on: 'ocarina', plays: 'melody', shift: 12, level: -6, pan: -0.2, bars: [4, 8] },
          { on: 'guitar', plays: 'off beats', pan: 0.35 },
          { on: 'bass', plays: 'bass and fifth' },
          { on: 'vibraphone', plays: 'inner voice', shift: 12, pan: -0.35 },
          { on: 'percussion', plays: 'drum hat clap hat /2' },
        ],
      },
      0.2,
    ),

  TivvyDance_Frondisel: () =>
    playEndless({
      ...tunes.minuet,
      tempo: 152,
      band: [
        { on: 'flute', plays: 'melody', pan: -0.1 },
        { on: 'music box', plays: 'melody', shift: 12, level: -3, pan: 0.2, bars: [8, 32] },
        { on: 'pizzicato', plays: 'after beats', pan: 0.3 },
        { on: 'clarinet', plays: 'inner voice', pan: -0.35 },
        { on: 'bass', plays: 'bass' },
        { on: 'percussion', plays: 'triangle . .' },
      ],
    }),

  // Proud and brilliant, against Tivvy's friendly minuet
  VirDance_Frondisel: () =>
    playEndless(
      {
        ...tunes.turkishMarch,
        tempo: 112,
        band: [
          { on: 'vibraphone', plays: 'melody', pan: 0.15 },
          { on: 'violin', plays: 'melody', level: -4, pan: -0.15 },
          { on: 'glockenspiel', plays: 'melody', level: -8, pan: 0.3, bars: [16, 24] },
          { on: 'strings', plays: 'off beats', pan: 0.3 },
          { on: 'oboe', plays: 'inner voice', pan: -0.35 },
          { on: 'cello', plays: 'bass and fifth', shift: 12 },
          { on: 'percussion', plays: 'triangle . . .' },
        ],
      },
      0.5,
    ),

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
    const music = await playEndless(
      {
        ...rounds(tunes.weasel, 2),
        tempo: 150,
        band: [
          { on: 'xylophone', plays: 'melody', shift: 12, pan: 0.1 },
          { on: 'bassoon', plays: 'melody', shift: -12, level: -5, pan: -0.2, bars: [8, 16] },
          { on: 'pizzicato', plays: 'after beats', pan: 0.2 },
          { on: 'clarinet', plays: 'inner voice', pan: -0.3 },
          { on: 'bassoon', plays: 'bass', shift: 12 },
          { on: 'percussion', plays: 'block . lowblock block . lowblock /2' },
        ],
      },
      0.2,
    );
    const whistle = sine(0.5, { 0: 700, 0.4: 1500 }).map(
      (value, i, all) => value * Math.sin((Math.PI * i) / all.length),
    );
    const boing = struck(sine(0.45, { 0: 180, 0.06: 330, 0.12: 210, 0.2: 290, 0.3: 220 }), 0.6);
    const gag = mix(
      [18 * 0.4 - 0.5, whistle, 0.05],
      [18 * 0.4, boing, 0.14],
      [42 * 0.4 - 0.5, whistle, 0.05],
      [42 * 0.4, boing, 0.14],
    );
    return music.map((side) => side.map((value, i) => value + (gag[i] ?? 0))) as Stereo;
  },

  // Television, fairy channel: tap shoes and little bells
  TV2_Frondisel: () =>
    playEndless(
      {
        ...rounds(tunes.skipToMyLou, 2),
        tempo: 116,
        band: [
          { on: 'celesta', plays: 'melody', shift: 12, pan: 0.1 },
          { on: 'flute', plays: 'melody', shift: 12, level: -5, pan: -0.2, bars: [4, 8] },
          { on: 'harp', plays: 'off beats', pan: 0.3 },
          { on: 'clarinet', plays: 'inner voice', pan: -0.3 },
          { on: 'pizzicato', plays: 'bass and fifth', shift: 12 },
          { on: 'percussion', plays: 'block . lowblock block lowblock . block . /4' },
        ],
      },
      0.25,
    ),
} satisfies Record<string, () => Promise<Stereo>>;

export const melodies = {
  // The wave that carries music across the sky
  async MusicWave_Frondisel() {
    const tune = await playOnce(
      {
        ...rounds(tunes.morningMood, 2),
        tempo: 134,
        band: [
          { on: 'flute', plays: 'melody', pan: -0.1 },
          { on: 'celesta', plays: 'melody', shift: 12, level: -4, pan: 0.2, bars: [4, 8] },
          { on: 'harp', plays: 'rolling', pan: 0.3 },
          { on: 'slow strings', plays: 'held', level: [-6, 0] },
          { on: 'horn', plays: 'inner voice', pan: -0.3, bars: [4, 8] },
          { on: 'cello', plays: 'bass', shift: 12 },
        ],
      },
      0.6,
    );
    const strings = await play(
      [...brush(60, 3, 0.9), ...brush(60, 3, 1).map((note) => ({ ...note, at: note.at + 5.2 }))],
      0.6,
    );
    return tune.map((side, i) => mix([0, side], [0, strings[i]!, 0.6])) as Stereo;
  },

  Piccolo_Frondisel: () =>
    playOnce(
      {
        ...tunes.littleHans,
        tempo: 104,
        band: [
          { on: 'piccolo', plays: 'melody', shift: 12 },
          { on: 'harp', plays: 'off beats', pan: 0.3 },
          { on: 'pizzicato', plays: 'bass and fifth', shift: 12, pan: -0.2 },
        ],
      },
      0.4,
    ),
} satisfies Record<string, () => Promise<Stereo>>;
