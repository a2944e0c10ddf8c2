// What a figure is made of, and what can be said about it: parts with what they show, looks that change them, and moves.
//
//   build    { hand: { show: 'c_finger1_1', x: 90, rides: 'forearm' } }
//   looks    { hand: { 0: 3, 12: 'bpaw' } }              its third shape, and from frame 12 on another symbol
//   moves    { 12: { hand: { turn: 20 } }, 24: {} }      turned by then, and at rest again

import type { Layer, Mode, Numbers } from '../../kit/plan.ts';

/** What a part shows from some frame on. What it leaves out stays as it was, unless it shows another symbol, which then plays by
 * itself; null shows nothing. */
export interface Showing {
  show?: string;
  name?: string;
  mode?: Mode;
  start?: number;
  loop?: boolean;
}

/** A symbol plays by itself; a number is the frame of its own clip that the part holds. */
export type Shown = Showing | string | number | null;

type Spot = readonly [x: number, y: number];
/** In the figure's points. */
export interface Growing {
  shoulder: Spot;
  /** Where the arm itself begins, if it has come off there. */
  begins?: Spot;
  elbow: Spot;
  /** How far it rests turned towards her, and how much longer than drawn. */
  inwards?: number;
  longer?: number;
}

export interface Part extends Layer {
  /** The part that carries it. What a pose leaves unsaid about this one follows from that one, as if glued on. */
  rides?: string;
  /** Where it turns when a pose says only how far, in the figure's points: the neck for a head. Else its own pivot. */
  joint?: readonly [x: number, y: number];
  /** An upper arm grows out of the body at the shoulder: there it begins at rest, and it ends at the elbow. */
  grows?: Growing;
  /** How far it is turned at rest from where acts expect it. They expect arms that hang down. */
  raised?: number;
  /** What of it lies before her face when it is raised, if not all. */
  raisedShow?: string;
  /** How many times longer it is at rest than acts expect. */
  stretched?: number;
  /** By frame of its clip: how large that is shown at least. Each shape of a hand is drawn for the size in which it acts. */
  sizes?: Readonly<Record<number, number>>;
  /** A part that its build lacks: right behind which other one it lies. */
  behind?: string;
  /** And with which other one it moves, in whose place it is seen. */
  twinOf?: string;
  /** By frame, if it changes: other eyes behind a blink, another shape of the hand. */
  shows?: Readonly<Record<number, Shown>>;
}
/** How a part differs in a pose. What it shows can stand there alone, and so can what it shows by frame. */
export type Look = Part | string | number | Readonly<Record<number, Shown>>;
export type Looks = Readonly<Record<string, Look | null>>;

export type Build = Readonly<Record<string, Part>>;

/** Places are distances from rest and turns are clockwise on the screen; scales and opacity are what they become. */
export interface Move extends Numbers {
  /** How the movement that ends here is spread: −1 starts slowly, 1 ends slowly. */
  ease?: number;
  /** It is suddenly here. */
  jump?: boolean;
}
export type Moves = Readonly<Record<number, Readonly<Record<string, Move>>>>;

/** Holds one frame of a clip. */
export const still = (start = 0): Showing => ({ mode: 'single', start });
/** Runs a clip once, frame by frame with the pose, and then holds its last frame. */
export const inStep = (start = 0): Showing => ({ mode: 'synched', start, loop: false });
/** Lets a clip play by itself. */
export const free: Showing = { mode: 'own', start: 0, loop: true };

/** What a part shows when nothing else is told. */
export const atRest = ({ show, name, mode = 'own', start = 0, loop = true }: Part): Showing => ({
  show,
  name,
  mode,
  start,
  loop,
});

/** However shortly it is told. */
export const showing = (shown: Shown): Showing | null =>
  typeof shown === 'string' ? { ...free, show: shown } : typeof shown === 'number' ? still(shown) : shown;
