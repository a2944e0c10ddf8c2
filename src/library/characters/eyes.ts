// How any eye is put together. All blink by themselves, and every clip looks somewhere else: a pose changes where somebody looks
// by showing other eyes while the lids are shut. Tivvy's stand in tivvys-eyes.ts, the fairies' in fairies/eyes.ts.
//
// On the stage all of them follow what the story is about (controller/gazes.ts): irises, lids and brows carry a note that says how.
// A clip that has to know better where Tivvy looks shows eyes with a gaze.
//
// An eye is told once, for the left of the screen, about its resting pupil. A socket says where that lies in a clip; the other
// eye is the mirror image.

import { turnedBy } from '../../kit/matrix.ts';
import type { Key, Layer } from '../../kit/plan.ts';

export type Point = readonly [x: number, y: number];
export type Lids = 'open' | 'half' | 'shut';

/** sad: others worry with her. bright: glad, even if others are sad. own: whatever others feel, this is hers. */
export type Mood = 'calm' | 'glad' | 'bright' | 'sad' | 'own';

declare module '../../kit/display.ts' {
  interface Note {
    /** Whose eye it is, and how she feels. */
    brow?: { readonly of: string; readonly mood: Mood };
    iris?: {
      /** Its place when it looks ahead, and how far it goes from there. */
      readonly ahead: Point;
      readonly reach: Reach;
      /** The opening of the eye while its lids are open. */
      readonly open: string;
      /** Her clip has her look there. */
      readonly told: boolean;
    };
    /** With open lids it comes between these shares of a look that way, and moves along, so far at most. */
    lid?: {
      readonly looking: 'up' | 'down';
      readonly shows?: readonly [from: number, to: number];
      readonly moves?: number;
    };
  }
}

export type Reach = readonly [aside: number, up: number, down: number];

export interface Socket {
  x: number;
  y: number;
  /** How wide it is there: negative for the mirror image, and less for the far eye of a turned face. */
  across?: number;
  down?: number;
  turn?: number;
}

export interface Piece extends Layer {
  /** It is there only while the lids are like that. */
  lids?: Lids;
}

export type Pieces = readonly (Piece | false | undefined)[];

export interface Pupil extends Layer {
  /** It is cut to what the lids leave free of the eyeball. */
  opening: { readonly open: string; readonly half: string };
  /** How far it can look, if not as far as Tivvy. */
  reach?: Reach;
}

export interface Eye {
  /** Whose it is, if not Tivvy's. */
  of?: string;
  mood?: Mood;
  brow: Piece;
  /** How far it sinks with the lids, half shut and shut. */
  dip?: readonly [half: number, shut: number];
  /** What lies on the eyeball, front to back. */
  over?: Pieces;
  pupil?: Pupil;
  under: Pieces;
}

export interface Gaze {
  frames?: number;
  blink?: Readonly<Record<number, Lids>>;
  /** How far the pupils lie from where they look ahead, in the eye's own points. */
  gaze?: Point;
  /** By frame, how far they have gone from there: to the right, or to any side. */
  glances?: Readonly<Record<number, number | Point>>;
  /** They glide from place to place. Else they are suddenly there. */
  glides?: boolean;
}

function pointIn({ x, y, across = 1, down = 1, turn = 0 }: Socket, right: number, low: number) {
  const way = turnedBy({ x: right * across, y: low * down }, turn);
  return { x: x + way.x, y: y + way.y };
}

/** A piece of the eye where a socket has it. */
export function put(socket: Socket, { x = 0, y = 0, ...piece }: Layer): Layer {
  const { across = 1, down = 1, turn = 0 } = socket;
  const { scale = 1, scaleX = scale, scaleY = scale, turn: own = 0, skewX = own, skewY = own, mask, ...more } = piece;
  return {
    ...more,
    ...(typeof mask === 'string' && { mask: cut(socket, mask) }),
    ...pointIn(socket, x, y),
    scaleX: scaleX * Math.abs(across),
    scaleY: scaleY * down,
    skewX: across < 0 ? turn - skewX : turn + skewX,
    skewY: across < 0 ? turn + 180 - skewY : turn + skewY,
  };
}

/** An outline as it lies in a socket. */
export const cut = (socket: Socket, path: string) =>
  path.replace(/(-?\d*\.?\d+) ?(-?\d*\.?\d+)/g, (_, right, low) => {
    const { x, y } = pointIn(socket, Number(right), Number(low));
    return ` ${x.toFixed(2)} ${y.toFixed(2)}`;
  });

/** The last of these that has come by this frame. */
const latest = <T>(steps: Readonly<Record<number, T>>, frame: number) =>
  Object.entries(steps).findLast(([at]) => Number(at) <= frame)![1];

/** What changes as the lids move. */
export const withLids = <T>({ blink }: Gaze, change: (lids: Lids) => T): Record<number, T> =>
  Object.fromEntries(Object.entries<Lids>({ 0: 'open', ...blink }).map(([frame, lids]) => [frame, change(lids)]));

/** Pieces of the eye, some of which come and go with the lids. */
export const piecesIn = (socket: Socket, pieces: Pieces, gaze: Gaze): Layer[] =>
  pieces.flatMap((told) => {
    if (!told) return [];
    const { lids, ...piece } = told;
    return { ...put(socket, piece), ...(lids && { keys: withLids(gaze, (now) => ({ on: now === lids })) }) };
  });

/** A picture for each state of the lids. */
export const inTurn = ({ open, half, shut }: Readonly<Record<Lids, Piece>>): Piece[] => [
  { ...open, lids: 'open' },
  { ...half, lids: 'half' },
  { ...shut, lids: 'shut' },
];

function pupilIn(socket: Socket, { opening, reach = [5.5, 5.4, 3.5], ...piece }: Pupil, look: Gaze, of: string): Layer {
  const { gaze = [0, 0], glances, glides = false } = look;
  // Pupils are never mirrored, or they would squint.
  const { across = 1, down = 1 } = socket;
  const pupil = put({ ...socket, across: Math.abs(across) }, piece);
  const lids = withLids(look, (now) => now);
  const key = (frame: number): Key => {
    const far = latest({ 0: 0, ...glances }, frame);
    const [right, low] = typeof far === 'number' ? [far, 0] : far;
    const y = gaze[1] + low;
    const now = latest(lids, frame);
    return {
      x: pupil.x! + (gaze[0] + right) * Math.abs(across),
      // Who looks up looks ahead for the moment of a blink, or nothing but white would be left under the lids.
      y: pupil.y! + (now === 'half' ? Math.max(0, y) : y) * down,
      on: now !== 'shut',
      jump: !glides || frame in lids,
    };
  };
  const open = cut(socket, opening.open);
  const [aside, up, low] = reach;
  return {
    ...pupil,
    note: {
      iris: {
        ahead: [pupil.x!, pupil.y!],
        reach: [aside * Math.abs(across), up * down, low * down],
        open,
        told: of === 'tivvy' && (gaze[0] !== 0 || gaze[1] !== 0),
      },
    },
    mask: withLids(look, (now) => (now === 'half' ? cut(socket, opening.half) : open)),
    keys: Object.fromEntries(Object.keys({ ...glances, ...lids }).map((frame) => [frame, key(Number(frame))])),
  };
}

/** One eye, front to back. */
export function eyeIn(socket: Socket, told: Eye, gaze: Gaze): Layer[] {
  const { of = 'tivvy', mood = 'calm', dip = [1.8, 2.8], over = [], pupil, ...eye } = told;
  const brow = put(socket, eye.brow);
  const sunk = { open: 0, half: dip[0], shut: dip[1] };
  return [
    {
      ...brow,
      note: { brow: { of, mood } },
      keys: withLids(gaze, (lids) => ({ jump: true, y: brow.y! + sunk[lids] * (socket.down ?? 1) })),
    },
    ...piecesIn(socket, over, gaze),
    ...(pupil ? [pupilIn(socket, pupil, gaze, of)] : []),
    ...piecesIn(socket, eye.under, gaze),
  ];
}
