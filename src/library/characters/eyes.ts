// How eyes are put together: Tivvy's, bare or made up, and the fairies', from the front and from the side. All blink by
// themselves, and every clip looks somewhere else: a pose changes where somebody looks by showing other eyes while the lids are
// shut.
//
//   clip('Eyefrontblinkgrandapa', eyes({ gaze: [-0.6, -6.5] }));   // looks up
//
// An eye is told once, for the left of the screen, about its resting pupil. A socket says where that lies in a clip; the other
// eye is the mirror image.

import type { Key, Layer, Plan } from '../../kit/plan.ts';
import { clip, clips } from '../symbols.ts';
import { free, type Part } from './rig.ts';

export type Point = readonly [x: number, y: number];
export type Lids = 'open' | 'half' | 'shut';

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
}

export interface Eye {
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
  const [sin, cos] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
  return { x: x + right * across * cos - low * down * sin, y: y + right * across * sin + low * down * cos };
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

function pupilIn(socket: Socket, { opening, ...piece }: Pupil, look: Gaze): Layer {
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
  return {
    ...pupil,
    mask: withLids(look, (now) => cut(socket, now === 'half' ? opening.half : opening.open)),
    keys: Object.fromEntries(Object.keys({ ...glances, ...lids }).map((frame) => [frame, key(Number(frame))])),
  };
}

/** One eye, front to back. */
export function eyeIn(socket: Socket, { dip = [1.8, 2.8], over = [], pupil, ...eye }: Eye, gaze: Gaze): Layer[] {
  const brow = put(socket, eye.brow);
  const sunk = { open: 0, half: dip[0], shut: dip[1] };
  return [
    { ...brow, keys: withLids(gaze, (lids) => ({ jump: true, y: brow.y! + sunk[lids] * (socket.down ?? 1) })) },
    ...piecesIn(socket, over, gaze),
    ...(pupil ? [pupilIn(socket, pupil, gaze)] : []),
    ...piecesIn(socket, eye.under, gaze),
  ];
}

// Tivvy's

/** What the eye pictures leave free of the eyeball, in the head's points. */
export const openings = {
  open: 'M-21 1.5C-21-9.5-12-14.8 0-14.8C12-14.8 20.5-9.5 20.5 .5C20.5 11.5 12 17.8 0 17.8C-12 17.8-21 11.5-21 1.5z',
  half: 'M-20.4 7.6C-16.6-.8-9.4-5 0-5C9.4-5 16.4-1.2 19.8 5.4C17.8 13.4 10.6 17.8 0 17.8C-10.8 17.8-18.4 13.6-20.4 7.6z',
  wide: 'M-22 .4C-22-12.6-13-19.6 0-19.6C13-19.6 21.5-12.6 21.5 0C21.5 12.4 13 19 0 19C-13 19-22 12.4-22 .4z',
};
/** A face from the front shows its eyes 1.387 times as large, and its head 0.966 times. */
export const headPoint = 0.966 / 1.387;
export const inHead = (path: string) => cut({ x: 0, y: 0, across: headPoint, down: headPoint }, path);
/** A picture that was drawn in the head's points. */
export const drawn = { centred: true, scale: 0.4 * headPoint };

export type Sockets = readonly Socket[];
export const front: Sockets = [
  { x: -28.2, y: 9.1 },
  { x: 21.9, y: 9, across: -1 },
];
/** Of a head that is turned to the left of the screen. */
export const aside: Sockets = [
  { x: -28.7, y: 16.3, across: 1.12, down: 1.51 },
  { x: 36.3, y: 15.9, across: -1.47, down: 1.51 },
];

/** Where her face slides over her head, her nose goes with her eyes; so it is a part of them. */
export const nose: Layer = { ...drawn, show: 'noseFront', x: -3.1, y: 21.6 };

/** 0 is her right eye, on the left of the screen. */
export type Side = 0 | 1;
export const bothEyes = (eye: (side: Side) => Eye, gaze: Gaze = {}, sockets = front): Layer[] => [
  ...sockets.flatMap((socket) => eyeIn(socket, eye((socket.across ?? 1) < 0 ? 1 : 0), gaze)),
  ...(sockets === front ? [nose] : []),
];

export interface Look extends Gaze {
  brow?: keyof typeof brows;
  /** How far her brows are down all the time. */
  frowns?: number;
  tears?: boolean;
}

const brows = {
  calm: { show: 'Symbol__G5', x: -0.9, y: -31 },
  worried: { show: 'Symbol1', x: -1.6, y: -28 },
  tense: { show: 'Symbol18', x: -1.6, y: -28.2 },
} as const satisfies Record<string, Layer>;
export const browOf = ({ brow = 'calm', frowns = 0 }: Look): Layer => ({ ...brows[brow], y: brows[brow].y + frowns });

/** It wells up under the eye, rolls over her cheek and falls. */
export const rollingTear = (side: Side): Layer => ({
  show: 'tearRolls',
  x: -8.4,
  y: 15.9,
  scale: headPoint,
  start: 18 * side,
});

/** Before the eyeball lie her tears, and the lower lid, which goes along with a look up: much white would be a stare. */
export const before = ({ tears, gaze = [0, 0] }: Look, side: Side): Pieces => [
  tears && rollingTear(side),
  tears && { show: 'QDteardrop_1', x: 1, y: 11.4, scale: 0.57 },
  gaze[1] <= -3 && { ...drawn, show: 'liftedLid', lids: 'open' },
];

/** Eyes without make-up. */
export function eyes(look: Look = {}, sockets = front): Plan {
  const { frames = 40, blink = { 4: 'half', 6: 'shut', 10: 'open' }, gaze = [0, 0], brow = 'calm', tears } = look;
  const lids = { x: -4.8, y: -8.6 };
  const eye = (side: Side): Eye => ({
    brow: browOf(look),
    over: before(look, side),
    pupil: { show: 'Symbol__G4', opening: { open: inHead(openings.open), half: inHead(openings.half) } },
    under: inTurn({
      // The upper lid goes along with a look down.
      open: { ...lids, show: gaze[1] < 3 ? 'Symbol__G1' : 'eyeDown' },
      half: { ...lids, show: 'Symbol__G2' },
      shut: { ...lids, show: 'Symbol__G3' },
    }),
  });
  const [top, height] = brow === 'calm' ? [-24.9, 47.8] : [-23.9, 46.8];
  return {
    frames,
    ...(sockets === front && { bounds: [-54.1, top, 102, tears ? 50.3 : height] }),
    layers: bothEyes(eye, { ...look, blink }, sockets),
  };
}

/** After the blink to one side and to the other. */
export const about: Gaze = {
  frames: 73,
  glances: { 16: -1.3, 19: -3.8, 29: -2, 32: 0, 42: 1.7, 46: 3.4, 57: 1.9, 60: 0 },
};

const looks: Readonly<Record<string, Look>> = {
  Eyefrontblink: {},
  Eyefrontblinkr: { gaze: [-5.5, 0.2] },
  Eyefrontblinkleft: { gaze: [5.6, -5.4] },
  Eyefrontblinklgrandpa: { gaze: [-4, -3.1] },
  Eyefrontblinkgrandapa: { gaze: [-0.6, -6.5] },
  Eyefrontblinkdownup: { gaze: [-4.3, -6.6] },
  Eyefrontblinkdownupcopy: { gaze: [4, -8.3] },
  Eyefrontblinkd1: { gaze: [-4, 4.9] },
  Eyefrontblinkd1copy: { gaze: [0, 4.5] },
  Eyefrontblinkcopy8: { gaze: [-4.2, 2.4] },
  Eyefrontblinkcopy7: { gaze: [5.4, -1.7] },
  Eyefrontblinkcopy6: { gaze: [5.3, -3.8] },
  Eyefrontblinkcopy5: { gaze: [-5.1, -1.3] },
  Eyefrontblinkcopy4: { gaze: [0, 3.8] },
  Eyefrontblinkcopy2: { gaze: [-0.3, 4.8] },
  Eyefrontblinkcopy: { gaze: [2.4, 3.6] },
  Babyst4happy1_1: about,
  Babyst4happyteennss_1: { ...about, brow: 'tense' },
  Eyefrontblinktense: { ...about, brow: 'worried' },
  QDeyesob_1: { brow: 'worried', tears: true },
  // She follows a butterfly, and looks from one flower to the next.
  Eyefrontblinklookbutterfly: {
    frames: 100,
    blink: { 88: 'half', 90: 'shut', 94: 'open' },
    gaze: [3.4, 0.8],
    glances: { 10: [1.8, -2.6], 19: [1.4, -7.3], 31: [-7.8, -7.5], 37: [-7.8, -7.5], 43: [-8.9, -5.2] },
    glides: true,
  },
  Eyefrontblinklookflowerr: {
    frames: 42,
    blink: { 34: 'half', 37: 'shut', 40: 'open' },
    gaze: [-3.1, 1.6],
    glances: { 25: [7.5, -0.9] },
    glides: true,
  },
};
for (const [name, look] of Object.entries(looks)) clip(name, eyes(look));
clips(['Symbol51', 'Symbol47', 'Tween3', 'Tween4'], {
  layers: [-24.8, 24.9].map((x) => ({ show: 'Symbol__G4', x })),
});

/** Other eyes from some frame on. They begin in a blink, and when they open, she looks elsewhere. */
export const gaze = (shown: Readonly<Record<number, string>>): Part => ({
  shows: Object.fromEntries(Object.entries(shown).map(([frame, show]) => [frame, { ...free, show, start: 6 }])),
});

/** It shrinks and swells, as a drop that is about to fall. */
const tearDrop = (show: string): Plan => ({
  frames: 13,
  layers: [{ show, y: 0.7, keys: { 6: { y: -0.5, scaleY: 0.69 }, 12: { y: 0.7, scaleY: 1 } } }],
});
clip('QDteardrop_1', tearDrop('eyedropshspe01'));
clip('sobingdrop', tearDrop('eyedropshspe01copy3'));
