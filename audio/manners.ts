// How a sound behaves among the others: the studio records it so, and the game plays it so. Whatever is not named here is
// heard once, as loud as all of its kind.

import type { Part } from '../src/kit/sound.ts';
import { type LineId, lines } from './lines.ts';
import type recorded from './recorded.json';

/** Every sound that there is: a new one has its name as soon as it is recorded, and a line as soon as it is written. */
export type SoundId = keyof typeof recorded | LineId;

interface Manner {
  /** What it is to the others (src/kit/sound.ts): who makes way to whom. */
  part?: Part;
  /** Its end runs into its beginning. */
  loops?: true;
  /** Begins with a rest: what is heard is seen a little later. */
  rests?: true;
  /** dB against others of its kind */
  louder?: number;
  /** Recorded as softly as it should lie under the voices. From the volume at which the game usually plays it, it is heard
   * just so: turned down once more, it would be lost on a phone. */
  usually?: number;
}

const loops = { loops: true } as const;
const rests = { rests: true } as const;
const both = { ...loops, ...rests };
/** Goes on until a child helps, and must not wear her out. */
const soft = { louder: -8 } as const;
const music = { ...loops, part: 'ground', usually: 0.4 } as const;
/** The music of a place falls silent while somebody in it plays or listens to music of her own. */
const ofPlace = { ...music, part: 'backdrop' } as const;
const herOwn = { ...loops, part: 'solo' } as const;
const air = { ...loops, part: 'ground' } as const;

const manners: Partial<Record<SoundId, Manner>> = {
  WelcomeSound_Frondisel: music,
  IngameSound1_Frondisel: ofPlace,
  IngameSound21_Frondisel: ofPlace,
  IngameSound2_Frondisel: ofPlace,
  IngameSound3_Frondisel: ofPlace,
  IngameSound4_Frondisel: ofPlace,
  IngameSound5_Frondisel: ofPlace,
  SpeedBG_Frondisel: music,
  TivvyDance_Frondisel: music,
  VirDance_Frondisel: music,
  WinSound_Frondisel: music,
  DollMusic_Frondisel: air,
  Headphone_Frondisel: herOwn,
  MusicPlayer_Frondisel: herOwn,
  TV1_Frondisel: herOwn,
  TV2_Frondisel: herOwn,
  MusicWave_Frondisel: { part: 'solo' },
  Piccolo_Frondisel: { part: 'solo' },

  BirdAmbience_Frondisel: air,
  Nature_Frondisel: air,
  Night_Frondisel: air,
  SkyAmbience_Frondisel: { ...air, usually: 0.2 },
  SnowAmbience_Frondisel: { ...air, usually: 0.2 },
  Wind_Frondisel: { ...air, louder: 8 },

  LaughSound_Frondisel: loops,
  // Under her music
  Skate_Frondisel: { louder: -4 },
  SleepingSound_Frondisel: { ...loops, ...soft },
  SobSound_Frondisel: { ...loops, ...soft },
  SobDazoz_Frondisel: soft,
  SobDuvad_Frondisel: soft,
  SobVir_Frondisel: soft,
  SobZaveda_Frondisel: soft,
  SobZazor_Frondisel: soft,
  SobZir_Frondisel: soft,

  AllClap_Frondisel: loops,
  ArrowIndicator_Frondisel: { ...loops, ...soft },
  BeeFlying_Frondisel: loops,
  BirdComing_Frondisel: loops,
  BirdFlying_Frondisel: { ...loops, ...soft },
  BottleHop_Frondisel: both,
  ClapSound_Frondisel: both,
  ClockAlarm_Frondisel: both,
  // It comes together with a click.
  DoorOpen_Frondisel: { louder: -2 },
  // Louder than the laugh that follows
  HighFive_Frondisel: { louder: 1 },
  DrinkJuice_Frondisel: both,
  FootTapping_Frondisel: loops,
  GoingUp_Frondisel: loops,
  HighLight_Frondisel: { ...loops, ...soft },
  HoneyBee_Frondisel: loops,
  IpadCharFly_Frondisel: loops,
  LiquidPour1_Frondisel: rests,
  RibbonMove_Frondisel: loops,
  RibbonSwing_Frondisel: rests,
  Ribbon_Frondisel: rests,
  Shaking_Frondisel: loops,
  Spin_Frondisel: both,
  StageTapping_Frondisel: both,
  Tabourine1_Frondisel: rests,
  TivvyFly_Frondisel: rests,
  ZazorClap_Frondisel: both,
};

/** A sound that nobody has named here yet has its manners, too. */
export const mannerOf = (id: string): Manner & { part: Part } => ({
  part: id in lines ? 'voice' : 'noise',
  ...manners[id as SoundId],
});
