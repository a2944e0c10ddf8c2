// The fairies' eyes: a pair that blinks in a loop, its pupils cut to what the lids leave open.
//
//   eyes('Tivlyeyesad', zavedaEyes, { brows: worried });
//
// A fairy has two sockets, one for each eye, and a set of pieces that is told once, for the eye on the left of the
// screen, from where its pupil rests. The other eye is its mirror image.

import type { Key, Layer, Numbers } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';
import { openings } from '../eyes.ts';

type Opening = 'open' | 'half' | 'shut';

interface Piece extends Numbers {
  show: string;
}

interface Socket {
  /** Where the pupil rests. */
  x: number;
  y: number;
  /** The far eye of a turned face is not as wide. */
  narrow?: number;
  turn?: number;
  mirrored?: boolean;
}

export interface EyePieces {
  /** How large her eyes are beside Tivvy's. */
  size: number | readonly [across: number, down: number];
  sockets: readonly [Socket, Socket];
  brow: Piece;
  pupil: Piece;
  lids: Readonly<Record<Opening, Piece>>;
  /** Each lid piece shows both eyes. */
  together?: boolean;
  /** Lies behind the eye and stays while it blinks. */
  base?: Piece | readonly [Piece, Piece];
  blink: Readonly<Record<number, Opening>>;
  /** How long it takes from one blink to the next. */
  frames: number;
  /** How far the brows sink with the lids, half shut and shut. */
  dip: readonly [half: number, shut: number];
}

export interface Look {
  frames?: number;
  /** Where the pupils look, as a distance from rest; or by frame, where they glance about. */
  gaze?: readonly [x: number, y: number] | Readonly<Record<number, readonly [x: number, y: number]>>;
  /** What is different about the brows, for each eye. */
  brows?: readonly [Numbers, Numbers];
  dip?: readonly [half: number, shut: number];
  tears?: readonly Layer[];
}

export const blinks = {
  quick: { 4: 'half', 8: 'shut', 11: 'open' },
  slow: { 4: 'half', 7: 'shut', 11: 'half', 13: 'open' },
  even: { 4: 'half', 7: 'shut', 10: 'half', 13: 'open' },
} as const;

const turned = (x: number, y: number, degrees: number) => {
  const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
  return [x * cos - y * sin, x * sin + y * cos] as const;
};

/** A point told from the pupil, in the eye clip's own points. */
function inClip({ x, y, narrow = 1, turn = 0, mirrored }: Socket, dx: number, dy: number) {
  const [right, down] = turned(dx * narrow * (mirrored ? -1 : 1), dy, turn);
  return { x: x + right, y: y + down };
}

function inSocket(socket: Socket, { show, ...piece }: Piece): Layer {
  const { narrow = 1, turn = 0, mirrored } = socket;
  const { scale = 1, scaleX = scale, scaleY = scale, skewX = 0, skewY = 0 } = piece;
  const own = piece.turn ?? 0;
  return {
    show,
    ...inClip(socket, piece.x ?? 0, piece.y ?? 0),
    scaleX: scaleX * narrow,
    scaleY,
    skewX: turn + (mirrored ? -skewX - own : skewX + own),
    skewY: turn + (mirrored ? 180 - skewY - own : skewY + own),
  };
}

/** The openings of both eyes; what lies outside is cut off the pupils. */
function openingsOf({ sockets, size }: EyePieces, state: Opening): string {
  if (state === 'shut') return '';
  const [across, down] = typeof size === 'number' ? [size, size] : size;
  const placed = (socket: Socket) =>
    openings[state].replace(/(-?\d*\.?\d+) ?(-?\d*\.?\d+)/g, (_, x, y) => {
      const point = inClip(socket, Number(x) * across, Number(y) * down);
      return ` ${point.x.toFixed(2)} ${point.y.toFixed(2)}`;
    });
  return sockets.map(placed).join('');
}

export function eyes(name: string, pieces: EyePieces, look: Look = {}) {
  clip(name, () => {
    const { sockets, blink } = pieces;
    const { frames = pieces.frames, gaze = [0, 0], brows = [{}, {}], dip = pieces.dip, tears = [] } = look;
    const states = Object.entries({ 0: 'open' as Opening, ...blink }).map(
      ([at, state]) => [Number(at), state] as const,
    );
    const sunk = { open: 0, half: dip[0], shut: dip[1] };
    const during = (state: Opening) =>
      Object.fromEntries(states.map(([at, now]): [number, Key] => [at, { on: now === state }]));
    const glances = (Array.isArray(gaze) ? { 0: gaze } : gaze) as Readonly<Record<number, readonly [number, number]>>;

    const brow = sockets.map((socket, side): Layer => {
      const layer = inSocket(socket, { ...pieces.brow, ...brows[side] });
      const keys = states.map(([at, state]): [number, Key] => [at, { y: layer.y! + sunk[state], jump: true }]);
      return { ...layer, keys: Object.fromEntries(keys) };
    });
    const pupil = sockets.map((socket): Layer => {
      const { x, y, ...layer } = inSocket({ ...socket, mirrored: false }, pieces.pupil);
      const looking = Object.entries(glances).map(([at, [dx, dy]]): [number, Key] => [
        Number(at),
        { x: x! + dx, y: y! + dy, jump: true },
      ]);
      const keys: Record<number, Key> = Object.fromEntries(looking);
      for (const [at, state] of states) keys[at] = { jump: true, ...keys[at], on: state !== 'shut' };
      return {
        ...layer,
        keys,
        mask: Object.fromEntries(states.map(([at, state]) => [at, openingsOf(pieces, state)])),
      };
    });
    const lids = (['open', 'half', 'shut'] as const).flatMap((state) =>
      (pieces.together ? [{ x: 0, y: 0 }] : sockets).map((socket) => ({
        ...inSocket(socket, pieces.lids[state]),
        keys: during(state),
      })),
    );
    const base = sockets.flatMap((socket, side) => {
      const piece = Array.isArray(pieces.base) ? (pieces.base[side] as Piece) : (pieces.base as Piece | undefined);
      return piece ? [inSocket(socket, piece)] : [];
    });
    return { frames, layers: [...tears, ...brow, ...pupil, ...lids, ...base] };
  });
}
