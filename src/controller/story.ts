// How a scene's story is told: as rows, in the order in which a child lives through it.
//
//   { wish: 'h_Dtablet',                       // Tivvy's bubble shows the tablet.
//     carry: 'tablet', to: 'tivvy',            // The child picks it up and brings it to her.
//     send: { tivvy: 'play_game' },            // She begins to play,
//     next: 'h_Dtablet1' },                    // and will want to give it back.
//   { after: 'gameWon', send: { tivvy: 'play_game1' } },   // A clip calls gameWon when its animation ends.
//
// To add a scene: write scenes/NAME.ts in this form and name it in scenes/index.ts. Then the tests play it, as its rows tell.
// They also tell you at once if a row names a clip, label or wish that does not exist (test/stories.test.ts).
//
// Who and what: a name is a child of the scene, 'bubble1/bubble01' a child of a child, 'scene' the scene itself, and
// 'tivvy', 'zazor' and the other fairies are whichever clips play them at the moment.
//
// Everybody looks by herself at what matters (gazes.ts). Where a row knows better what it is about, it says so:
//   { after: 'danceWatchDone', send: { tivvy: 'remote' }, about: 'tv' }
//
// Nothing has to be opened to the finger or closed again: only what the story waits for can be touched, whatever lies over
// it, and a small finger may miss it by a bit. What a touch grants, it also tidies up: bubble, hand and impatience are gone.
// Whoever hesitates is shown by a hand what to touch, how to stroke and where to bring things: no row has to say it.
// A touch that no row awaits by `wish` or `when` is answered, but grants nothing: the story waits on.

import type { Clip } from '../kit/clip.ts';
import type { Clock } from '../kit/clock.ts';
import type { Call } from '../library/calls.ts';
import type { Friend } from '../library/characters/led-arm.ts';
import type { Choice, Game, Progress, SoundId } from '../library/game.ts';
import type { SoundName } from './sounds.ts';

export type Person = 'tivvy' | 'zazor' | 'zaveda' | 'dazoz' | 'duvad' | 'vir' | 'zir';
export type Names = string | readonly string[];
export type Place = string | number;
/** Clips by name, each with a label or a frame number. */
export type Frames = Readonly<Record<string, Place>>;
/** Sounds by id; with a name, if somebody will have to hush them: { laughSND: 'LaughSound_Frondisel' }; and with a
 * volume, if they are not loud: { windSND: ['Wind_Frondisel', 0.3] }. */
export type Noises =
  SoundId | readonly SoundId[] | Readonly<Partial<Record<SoundName, SoundId | readonly [id: SoundId, volume: number]>>>;

/** A place on the stage: x, y and, if told, the two scales. A scale of −1 mirrors. */
export type At = readonly [x: number, y: number, scaleX?: number, scaleY?: number];

/** What happens. All of it happens at once, in the order of these lines. */
export interface Happening {
  /** What the story waits for from now on. Every wish has a row that says how it is granted. */
  next?: string;
  /** Who plays whom from now on: the clip comes on, and the one before it goes. null: she has left. */
  cast?: Readonly<Partial<Record<Person, string | null>>>;
  hide?: Names;
  show?: Names;
  /** What Tivvy has used flies back to where it was: { back: 'remote' }. It comes from the part of a clip that has its name as
   * `role`, such as what she holds, or else from her. What she has worn was larger there, and says how many times: { back:
   * ['hat', 2] }. */
  back?: string | readonly [thing: string, worn: number];
  /** Moves clips there. */
  put?: Readonly<Record<string, At>>;
  /** To a label or frame, to rest there. */
  send?: Frames;
  /** To a label or frame, to play on from there. */
  play?: Frames;
  /** What everybody looks at until a row sends somebody on: a thing, a place in the scene, or the child. */
  about?: 'child' | At | (string & {});
  /** Who speaks about it points there, and whoever listens looks there, too. */
  points?: true;
  /** Plays on from where it stands. */
  resume?: Names;
  /** Where the hint hand points. */
  hand?: string;
  hush?: SoundName | readonly SoundName[];
  /** Takes the place of the music that plays. */
  music?: readonly [name: SoundName, id: SoundId, volume: number];
  sound?: Noises;
  /** The same, over and over until hushed. */
  loop?: Noises;
  /** She shows in her bubble what the story waits for. Until then she is patient. */
  asks?: Person;
  /** One of these, in random order; none comes again before all have come. */
  oneOf?: readonly Happening[];
  /** When all of them have come, this comes instead, once. */
  lastly?: Happening;
  /** Nothing else can be touched until a clip calls this. */
  until?: Call;
  /** Whatever these lines cannot say. */
  also?: (level: Play, touch: Touch) => void;
  /** Comes that many ticks later, 24 a second, unless the story waits for something else by then. */
  later?: Happening & { ticks: number };
  /** The level is over. */
  ends?: true;
}

/** What a finger carries. */
export interface Held {
  image: Clip;
  /** Tells where to. */
  row: Carry;
  thing: string;
  /** What is missing where it was taken. */
  gap: readonly Clip[];
}

/** The level in which a story is played, for all that rows cannot say. */
export interface Play {
  readonly number: number;
  readonly game: Game;
  readonly scene: Scene;
  /** The scene as it stands on the stage. */
  readonly clip: Clip;
  /** Stands still whenever the story does. */
  readonly time: Clock;
  /** Something has to end before anything can be touched. */
  readonly closed: boolean;
  readonly held: Held | null;
  readonly carriesTivvy: boolean;
  readonly helpingHand: { hurry(): void };
  random(): number;
  shuffled<T>(things: readonly T[]): T[];
  /** A new clip of the library. */
  build(symbol: string): Clip;
  /** By its name in the story. */
  find(name: string): Clip | undefined;
  stands(where?: Frames): boolean;
  sees(name: string): boolean;
  /** She never weeps while she waits. */
  isProud(clip: Clip | undefined): boolean;
  /** Whether a row can happen now. */
  holds(row: Row): boolean;
  /** Whether the child may do now what a row tells. */
  awaits(row: Row): boolean;
  /** The things that can be touched: neither what has been brought already, nor an empty place. */
  offered(row: Tap | Carry): readonly string[];
  happen(what: Happening, touch?: Touch): void;
}

/** Where a touch was, and what it touched or brought. */
export interface Touch {
  x: number;
  y: number;
  thing: string;
  /** How much of a place has been rubbed, from 0 to 1. */
  rubbed?: number;
  /** How it hung on the finger that has brought it. Touched where it lies, and then somebody else, it has never hung there. */
  hung?: Placed;
}

/** How an image lies on the stage. */
export type Placed = Pick<Clip, 'x' | 'y' | 'scaleX' | 'scaleY' | 'turn'>;

interface Condition {
  /** Holds only while a bubble stands open and shows this. */
  wish?: Names;
  /** Holds only while the story waits for this, whether somebody shows it or not. */
  when?: Names;
  /** Holds only while these clips stand there. */
  while?: Frames;
  if?: (level: Play) => boolean;
}

/** What a player does. */
interface Deed extends Condition {
  /** Happens when the bubble has opened. */
  asked?: Happening;
  /** When the hand may point there, if not always. */
  leads?: (level: Play) => boolean;
  /** As long as nobody touches anything, the things shake in turn: each by itself, while something happens, or by what it
   * does at that place. */
  beckons?: true | Happening | Place;
}

export interface Tap extends Deed, Happening {
  tap: Names;
}

interface Grip extends Deed, Happening {
  /** One touch picks it up, the next puts it down. Whoever touches another of these things instead has changed her mind. */
  carry: Names;
  /** What the finger carries, and the label it shows; if not told, Dbaby for Tivvy, else dragObj at the thing's name. */
  as?: Frames | ((level: Play, thing: string) => Frames);
  /** It is on the finger at once, and so far from it is its tip, so that what lies under it can be seen. */
  tip?: readonly [x: number, y: number];
  /** What hides it on its way: Tivvy is carried along behind the table. */
  behind?: string;
  /** What is then missing, if not the whole thing. */
  takes?: (thing: string) => Names;
  /** Brought, it goes on by itself as this part of a clip, which begins when it is there. */
  becomes?: string;
  /** Happens as it is picked up. */
  picked?: Happening;
  /** Tivvy wears it from now on, and what she wore before is back in its place. */
  wears?: Choice;
}

export interface Bring extends Grip {
  /** Any of these places will do. */
  to: Names;
  /** All of the things are wanted. This happens with each; the row itself, when the last has been brought. */
  each?: Happening;
}

/** It is rubbed with, and goes back to its place. */
export interface Wipe extends Grip, Rubbing {}

export type Carry = Bring | Wipe;

export interface Swipe extends Condition, Happening {
  /** An arrow with the zones hit1 to hit4 from tail to head. */
  swipe: string;
  /** The mouse need not be pressed. */
  hovering?: true;
}

interface Rubbing {
  /** Each of these places needs it. */
  rub: Names | readonly Area[];
  /** How far a finger has to come there, in points of the stage, to and fro and in as many strokes as it likes. */
  far: number;
  /** Happens with each move. */
  each?: Happening;
  /** The mouse need not be pressed. */
  hovering?: true;
}

/** A place on the stage that no clip marks; it is called by the way to the part that is seen there. */
export interface Area {
  part: readonly string[];
  x: readonly [number, number];
  y: readonly [number, number];
}

export interface Rub extends Condition, Happening, Rubbing {}

/** The child does nothing for so many ticks while the row holds, and carries nothing. It comes again and again. */
export interface Lull extends Condition, Happening {
  quiet: number;
}

/** A beat of the story that no player brings about: a clip calls when its animation ends, or raises a flag. */
export interface Beat extends Condition, Happening {
  after: Call | Flag;
}
export type Flag = Extract<keyof Progress, 'isHappy' | 'isCan1' | 'babyGone'>;

export type Row = Tap | Carry | Swipe | Rub | Lull | Beat;

/** Told anew for each level, so that what it remembers in variables of its own is forgotten with the level. */
export type Telling = () => Scene;

/** From left to right on the stage. */
interface Pair {
  hands: Readonly<Partial<Record<Friend, 'leftHand' | 'rightHand'>>>;
  /** What the story waits for then, if not always. */
  when?: Names;
}

export interface Scene {
  symbol: string;
  /** What is not there at first. */
  hidden?: readonly string[];
  /** Who else has a face that no star covers, and is looked at when she speaks, flies by or is sad: a bee, a bird. */
  guests?: readonly string[];
  /** What its clips begin to play by themselves, so that it is ready by then. */
  plays?: readonly SoundId[];
  /** How each of its levels begins. */
  levels: Readonly<Record<number, Happening>>;
  story: readonly Row[];
  /** Where somebody's bubble opens while such a clip plays her. */
  bubbles?: Readonly<Record<string, At>>;
  /** After how many ticks somebody's mood changes while she waits for the player and such a clip plays her, if not as
   * usual. */
  patience?: Readonly<Record<string, number>>;
  /** Clips that never weep while they wait. */
  proud?: readonly string[];
  /** Who holds whose hand while both are free to (hand-in-hand.ts). */
  handInHand?: readonly Pair[];
  /** For what happens on every tick or move of a finger and fits no row. */
  tick?: (level: Play) => void;
  move?: (level: Play, finger: { x: number; y: number; down: boolean }) => void;
}

/** Tells the scene that plays a level. */
export const sceneOf = (level: number, scenes: readonly Telling[]): Scene | undefined =>
  scenes.map((tell) => tell()).find(({ levels }) => level in levels);
