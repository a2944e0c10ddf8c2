// The fairies' eyes: a pair that blinks in a loop, its pupils cut to what the lids leave open.
//
//   fairyEyes('Tivlyeyesad', zavedaEyes, { worried: true });
//
// A fairy has two sockets, one for each eye, and a set of pieces that is told once, for the eye on the left of the
// screen, from the middle of the eye. The other eye is its mirror image.

import type { Key, Layer, Numbers } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';
import { type Face, type Fairy, faces } from './faces.ts';

type Blink = 'open' | 'half' | 'shut';
type Opening = Blink | 'wide' | 'merry';

/** A symbol or a picture, placed from the middle of the eye. */
export interface Piece extends Numbers {
  show: string;
  centred?: boolean;
}

interface Socket {
  /** Where the middle of the eye lies. */
  x: number;
  y: number;
  /** The far eye of a turned face is not as wide. */
  narrow?: number;
  turn?: number;
  mirrored?: boolean;
}

export interface EyePieces {
  who: Fairy;
  /** How large her face is in the eye clip, which is shown squeezed in some figures. */
  size: number | readonly [across: number, down: number];
  sockets: readonly [Socket, Socket];
  brow: Piece;
  worriedBrow: Piece;
  pupil: Piece;
  lids: Readonly<Record<Blink, Piece> & Partial<Record<Opening, Piece>>>;
  /** Symbols that show both eyes at once, in place of the lids while she blinks. */
  pairs?: Readonly<Record<Blink, string>>;
  /** Cheeks that are seen only while she laughs. */
  warmCheeks?: readonly [Piece, Piece];
  /** Lies behind the eye and stays while it blinks. */
  base?: Piece;
  blink: Readonly<Record<number, Blink>>;
  /** How long it takes from one blink to the next. */
  frames: number;
  /** How far the brows sink with the lids, half shut and shut. */
  dip: readonly [half: number, shut: number];
}

export interface Look {
  frames?: number;
  /** Where the pupils look, as a distance from rest. */
  gaze?: readonly [x: number, y: number];
  /** By frame, how far they have darted to the right. */
  glances?: Readonly<Record<number, number>>;
  worried?: boolean;
  blink?: EyePieces['blink'];
  /** How far the brows are raised. */
  raised?: number;
  /** How each eye laughs. */
  laughs?: readonly [Opening, Opening];
  dip?: readonly [half: number, shut: number];
  /** What rolls from them. */
  tears?: string;
}

/** Pictures of their own are drawn in this size. */
export const sharp = { scale: 0.25, centred: true } as const;

export const blinks = {
  quick: { 4: 'half', 8: 'shut', 11: 'open' },
  slow: { 4: 'half', 7: 'shut', 11: 'half', 13: 'open' },
  even: { 4: 'half', 7: 'shut', 10: 'half', 13: 'open' },
} as const;

const turned = (x: number, y: number, degrees: number) => {
  const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
  return [x * cos - y * sin, x * sin + y * cos] as const;
};

/** A point told from the middle of the eye, in the eye clip's own points. */
function inClip({ x, y, narrow = 1, turn = 0, mirrored }: Socket, dx: number, dy: number) {
  const [right, down] = turned(dx * narrow * (mirrored ? -1 : 1), dy, turn);
  return { x: x + right, y: y + down };
}

/** A piece of the eye where one of the two sockets has it. */
export function inSocket(socket: Socket, { x = 0, y = 0, ...piece }: Piece): Layer {
  const { narrow = 1, turn = 0, mirrored } = socket;
  const { scale = 1, scaleX = scale, scaleY = scale, skewX = 0, skewY = 0, turn: own = 0, show, centred } = piece;
  return {
    show,
    ...(centred && { centred }),
    ...inClip(socket, x, y),
    scaleX: scaleX * narrow,
    scaleY,
    skewX: turn + (mirrored ? -skewX - own : skewX + own),
    skewY: turn + (mirrored ? 180 - skewY - own : skewY + own),
  };
}

const bySize = ({ size }: EyePieces) => (typeof size === 'number' ? ([size, size] as const) : size);

/** What can be seen of one eyeball; the rest is cut off its pupil. */
function openingOf(pieces: EyePieces, socket: Socket, state: Opening): string {
  if (state === 'shut' || state === 'merry') return '';
  const [across, down] = bySize(pieces);
  const { open, [state]: path = open }: Partial<Record<Opening, string>> & { open: string } = faces[pieces.who];
  return path.replace(/(-?\d*\.?\d+) ?(-?\d*\.?\d+)/g, (_, x, y) => {
    const point = inClip(socket, Number(x) * across, Number(y) * down);
    return ` ${point.x.toFixed(2)} ${point.y.toFixed(2)}`;
  });
}

export function fairyEyes(name: string, pieces: EyePieces, look: Look = {}) {
  const { blink, frames, dip, pairs, sockets, gaze = [0, 0], glances = {}, worried, laughs } = { ...pieces, ...look };
  const states = Object.entries({ 0: 'open' as Blink, ...blink }).map(([at, state]) => [Number(at), state] as const);
  const during = (seen: (state: Blink) => boolean) =>
    Object.fromEntries(states.map(([at, state]): [number, Key] => [at, { on: seen(state) }]));

  const eye = (socket: Socket, side: number): Layer[] => {
    const [across, down] = bySize(pieces);
    const face: Face = faces[pieces.who];
    const laugh = laughs?.[side];
    /** Eyes that laugh stay shut; wide ones blink. */
    const shown = (state: Blink): Opening => (laugh === 'merry' || (laugh && state === 'open') ? laugh : state);

    const brow = worried ? pieces.worriedBrow : pieces.brow;
    const lifted = worried ? 3 : side * (face.raised ?? 0);
    const browAt = inSocket(socket, {
      ...brow,
      x: (face.brow[0] + (worried ? 1 : 0)) * across + (brow.x ?? 0),
      y: (face.brow[1] - lifted) * down + (brow.y ?? 0) - (look.raised ?? 0),
    });
    const sunk = { open: 0, half: dip[0], shut: dip[1] };
    const sinks = states.map(([at, state]): [number, Key] => [at, { y: browAt.y! + sunk[state], jump: true }]);

    const pupil = inSocket({ ...socket, mirrored: false }, pieces.pupil);
    const [x, y] = [pupil.x! + face.iris[0] * across + gaze[0], pupil.y! + face.iris[1] * down + gaze[1]];
    const looks: Record<number, Key> = {};
    for (const [at, far] of Object.entries(glances)) looks[Number(at)] = { x: x + far, jump: true };
    for (const [at, state] of states) looks[at] = { jump: true, ...looks[at], on: state !== 'shut' };
    const mask = Object.fromEntries(states.map(([at, state]) => [at, openingOf(pieces, socket, shown(state))]));

    // Out of the middle of the lower lid, one a little after the other.
    const lid = Math.max(...(face.open.match(/-?\d*\.?\d+/g) ?? []).map(Number).filter((_, index) => index % 2));
    const tear = { x: -5 * across, y: (lid + 2) * down, scaleX: across, scaleY: down };
    const lids = pairs && !laughs ? [] : [...new Set(states.map(([, state]) => shown(state)))];
    return [
      ...(look.tears ? [{ ...inSocket(socket, { show: look.tears, ...tear }), start: side * 6 }] : []),
      { ...browAt, keys: Object.fromEntries(sinks) },
      ...(laugh === 'merry' ? [] : [{ ...pupil, x, y, keys: looks, mask }]),
      ...lids.map((opening) => ({
        ...inSocket(socket, pieces.lids[opening]!),
        keys: during((state) => shown(state) === opening),
      })),
      ...(pieces.base ? [inSocket(socket, pieces.base)] : []),
      ...(laughs && pieces.warmCheeks ? [inSocket(socket, pieces.warmCheeks[side]!)] : []),
    ];
  };

  clip(name, () => {
    const bothLids = Object.entries((!laughs && pairs) || {}).map(([opening, show]) => ({
      show,
      keys: during((state) => state === opening),
    }));
    return { frames, layers: [...sockets.flatMap(eye), ...bothLids] };
  });
}
