// Tivvy's eyes from the front. They blink by themselves, and every clip looks somewhere else: a pose changes where she
// looks by showing other eyes while the lids are shut.
//
//   clip('Eyefrontblinkgrandapa', eyes({ gaze: [-0.6, -6.5] }));   // looks up

import type { Key, Layer, Mask, Numbers, Plan } from '../../kit/plan.ts';
import { clip, clips } from '../symbols.ts';
import { free, type Part } from './rig.ts';

/** What the eye pictures leave free of the eyeball, on the left of the screen, in the head's points about the resting
 * pupil. */
export const openings = {
  open: 'M-21 1.5C-21-9.5-12-14.8 0-14.8C12-14.8 20.5-9.5 20.5 .5C20.5 11.5 12 17.8 0 17.8C-12 17.8-21 11.5-21 1.5z',
  half: 'M-20.4 7.6C-16.6-.8-9.4-5 0-5C9.4-5 16.4-1.2 19.8 5.4C17.8 13.4 10.6 17.8 0 17.8C-10.8 17.8-18.4 13.6-20.4 7.6z',
  wide: 'M-22 .4C-22-12.6-13-19.6 0-19.6C13-19.6 21.5-12.6 21.5 0C21.5 12.4 13 19 0 19C-13 19-22 12.4-22 .4z',
};

/** Where an eye lies in a clip: its resting pupil, and how large the head's points are there. Across is negative for the
 * mirror image. */
export interface Socket {
  x: number;
  y: number;
  across: number;
  down: number;
}

/** An outline as it lies in a socket. */
export const inSocket = (path: string, { x, y, across, down }: Socket): string => {
  let sideways = false;
  return path.replace(/-?(\d+\.?\d*|\.\d+)/g, (number) => {
    sideways = !sideways;
    return ` ${(sideways ? x + Number(number) * across : y + Number(number) * down).toFixed(2)}`;
  });
};

/** A face from the front shows its eyes 1.387 times as large, and its head 0.966 times. */
export const headPoint = 0.966 / 1.387;
export const frontSockets: readonly [Socket, Socket] = [
  { x: -28.2, y: 9.1, across: headPoint, down: headPoint },
  { x: 21.9, y: 9, across: -headPoint, down: headPoint },
];
const maskOf = (opening: keyof typeof openings) =>
  frontSockets.map((socket) => inSocket(openings[opening], socket)).join('');
export const openMask = maskOf('open');
const halfMask = maskOf('half');

type Point = readonly [x: number, y: number];

/** Where her face slides over her head, her nose goes with her eyes; so it is a part of them. */
export const nose: Layer = { show: 'noseFront', centred: true, x: -3.1, y: 21.6, scale: 0.4 * headPoint };

/** By frame; every value holds until the next one, and nothing moves in between. */
export type Steps = Readonly<Record<number, number>>;
/** How far the pupils lie from rest, from some frame on: the one on the left of the screen first. */
export type Glance = Readonly<Record<number, readonly [left: number, right: number]>>;

export const jumps = <T>(steps: Readonly<Record<number, T>>, key: (value: T) => Key): Record<number, Key> =>
  Object.fromEntries(Object.entries(steps).map(([frame, value]) => [frame, { jump: true, ...key(value as T) }]));

const mirror: Numbers = { skewY: 180 };

/** A part for each eye; the one on the right of the screen is the mirrored picture. */
export const pair = (show: string, left: Point, right: Point, more: Layer = {}): Layer[] => [
  { show, ...more, x: left[0], y: left[1] },
  { show, ...more, ...mirror, x: right[0], y: right[1] },
];

/** Brows that dip with the lids, told by frame how far. */
export type Brow = 'calm' | 'worried' | 'tense';
const browParts: Record<Brow, [Layer, Layer]> = {
  calm: [
    { show: 'Symbol__G5', x: -29.1, y: -22 },
    { show: 'Symbol__G5', x: 22.8, y: -21.9, skewX: 1, skewY: -179 },
  ],
  worried: [
    { show: 'Symbol1', x: -28.9, y: -19.5 },
    { show: 'Symbol1', x: 24.5, y: -18.5, skewX: -8.7, skewY: 171.3 },
  ],
  tense: [
    { show: 'Symbol18', x: -28.7, y: -19.7 },
    { show: 'Symbol18', x: 24.7, y: -18.7, scaleX: 1.051, skewY: 172.2 },
  ],
};
export const brows = (brow: Brow, dips: Steps): Layer[] =>
  browParts[brow].map((part) => ({ ...part, keys: jumps(dips, (dip) => ({ y: part.y! + dip })) }));

/** Pupils are never mirrored, or they would squint. */
export const pupils = ([dx, dy]: Point, glance: Glance, mask?: Mask, more: Record<number, Key> = {}): Layer[] =>
  [-28.1, 21.6].map((x, eye) => ({
    show: 'Symbol__G4',
    x: x + dx,
    y: 9 + dy,
    mask,
    keys: { ...more, ...jumps(glance, (by) => ({ x: x + dx + by[eye]! })) },
  }));

/** They well up under the eyes, and drops roll over her cheeks. */
export const tears: Layer[] = [
  ...pair('tearRolls', [-36.6, 25], [30.6, 25], { scale: headPoint }).map((tear, eye) => ({
    ...tear,
    start: 18 * eye,
  })),
  ...pair('QDteardrop_1', [-27.2, 20.5], [21.1, 20.4], { scale: 0.57 }),
];

/** The frames on which the lids are half closed, shut and open again. */
type Blink = readonly [half: number, shut: number, open: number];

interface Look {
  frames?: number;
  blink?: Blink;
  /** How far the pupils lie from where they look ahead. */
  gaze?: Point;
  glance?: Glance;
  brow?: Brow;
  dips?: Steps;
  tears?: boolean;
  bounds?: Plan['bounds'];
}

const eyeBounds = [-54.1, -24.9, 102, 47.8] as const;

/** Eyes without make-up. */
export function eyes(look: Look = {}): Plan {
  const { frames = 40, blink = [4, 6, 10], gaze = [0, 0], glance = {}, brow = 'calm', bounds = eyeBounds } = look;
  const [half, , open] = blink;
  const dips = look.dips ?? { [half]: 1.8, [open]: 0 };
  return {
    frames,
    bounds,
    layers: [
      ...(look.tears ? tears : []),
      ...brows(brow, dips),
      ...following(gaze[1], { [half]: { on: false }, [open]: { on: true } }),
      ...pupils(gaze, glance, { 0: openMask, [half]: halfMask, [open]: openMask }, sinkingWithLids(blink, gaze[1])),
      ...lids(blink, gaze[1]),
      nose,
    ],
  };
}

/** Who looks up looks ahead for the moment of a blink, or nothing but white would be left under the lids. */
const sinkingWithLids = ([half, shut, open]: Blink, down: number): Record<number, Key> => ({
  ...(down < 0 && { [half]: { jump: true, y: 9 } }),
  [shut]: { on: false },
  [open]: { on: true, ...(down < 0 && { jump: true, y: 9 + down }) },
});

/** The lower lid goes along with a look up, or much white would show: a stare. */
export function following(down: number, keys: Record<number, Key> = {}): Layer[] {
  if (down > -3) return [];
  return pair('liftedLid', [-28.2, 9], [21.9, 9], { centred: true, scale: 0.4 * headPoint, keys });
}

const lids = ([half, shut, open]: Blink, down: number): Layer[] => [
  // And the upper one with a look down.
  ...pair(down < 3 ? 'Symbol__G1' : 'eyeDown', [-33, 0.5], [26.7, 0.3], {
    keys: { [half]: { on: false }, [open]: { on: true } },
  }),
  ...pair('Symbol__G2', [-33.1, 0.6], [26.5, 0.4], { from: half, to: shut - 1 }),
  ...pair('Symbol__G3', [-33.3, 0.7], [26.9, 1], { from: shut, to: open - 1 }),
];

clip('Eyefrontblink', eyes({ dips: { 4: 1.8, 6: 3.5, 10: 0 } }));

const gazes: Record<string, Point> = {
  Eyefrontblinkr: [-5.5, 0.2],
  Eyefrontblinkleft: [5.6, -5.4],
  Eyefrontblinklgrandpa: [-4, -3.1],
  Eyefrontblinkgrandapa: [-0.6, -6.5],
  Eyefrontblinkdownupcopy: [4, -8.3],
  Eyefrontblinkd1: [-4, 4.9],
  Eyefrontblinkcopy8: [-4.2, 2.4],
  Eyefrontblinkcopy7: [5.4, -1.7],
  Eyefrontblinkcopy5: [-5.1, -1.3],
  Eyefrontblinkcopy2: [-0.3, 4.8],
  Eyefrontblinkcopy: [2.4, 3.6],
};
for (const [name, gaze] of Object.entries(gazes)) clip(name, eyes({ gaze }));

const closingBrows = (shut: number): Steps => ({ 4: 1.8, 6: shut, 10: 0 });
clip('Eyefrontblinkdownup', eyes({ gaze: [-4.3, -6.6], dips: closingBrows(3) }));
clip('Eyefrontblinkd1copy', eyes({ gaze: [0, 4.5], dips: closingBrows(3.1) }));
clip('Eyefrontblinkcopy6', eyes({ gaze: [5.3, -3.8], dips: closingBrows(2.7) }));
clip('Eyefrontblinkcopy4', eyes({ gaze: [0, 3.8], dips: closingBrows(2.6) }));

/** Other eyes from some frame on. They begin in a blink, and when they open, she looks elsewhere. */
export const gaze = (shown: Readonly<Record<number, string>>): Part => ({
  shows: Object.fromEntries(Object.entries(shown).map(([frame, show]) => [frame, { ...free, show, start: 6 }])),
});

/** A look to either side after the blink. */
const lookAbout: Glance = {
  16: [-0.8, -1.8],
  19: [-3.4, -4.4],
  29: [-1.6, -2.6],
  32: [-0.4, -0.6],
  42: [1.8, 1.6],
  46: [3, 3.8],
  57: [2.6, 1.2],
  60: [0, 0],
};
const tenseBounds = [-54.1, -23.9, 102, 46.8] as const;
const longBlink: Blink = [4, 7, 10];
const slightDips: Steps = { 4: 0.6, 7: 1.2, 10: 0 };

clip('Babyst4happy1_1', eyes({ frames: 73, glance: lookAbout }));
clip(
  'Babyst4happyteennss_1',
  eyes({ frames: 73, glance: lookAbout, brow: 'tense', dips: { 4: 0.9, 6: 1.7, 10: 0 }, bounds: tenseBounds }),
);
clip(
  'Eyefrontblinktense',
  eyes({ frames: 73, glance: lookAbout, brow: 'worried', blink: longBlink, dips: slightDips, bounds: tenseBounds }),
);
clip(
  'QDeyesob_1',
  eyes({ brow: 'worried', blink: longBlink, dips: slightDips, tears: true, bounds: [-54.1, -23.9, 102, 50.3] }),
);

clips(['Symbol51', 'Symbol47'], {
  layers: [
    { show: 'HD4', x: -34.9, y: -9.4, scaleX: 0.225, scaleY: 0.201 },
    { show: 'HD4', x: 14.8, y: -9.4, scaleX: 0.225, scaleY: 0.201 },
  ],
});

/** Until she blinks, her pupils glide together from place to place, told as how far they lie from where they look ahead. */
function gliding(pupils: string, path: Readonly<Record<number, Point>>, look: Look & { blink: Blink }): Plan {
  const [half] = look.blink;
  const blinking = eyes(look);
  const at = ([x, y]: Point) => ({ x: x - 3.25, y: y + 9 });
  const keys = Object.fromEntries(Object.entries(path).map(([frame, to]) => [frame, at(to)]));
  const layers = blinking.layers!.map((layer) => (layer.show === 'Symbol__G4' ? { ...layer, from: half } : layer));
  return {
    ...blinking,
    layers: layers.toSpliced(2, 0, { show: pupils, mask: openMask, to: half - 1, ...at(path[0]!), keys }),
  };
}
clip(
  'Eyefrontblinklookflowerr',
  gliding('Symbol51', { 0: [-3.1, 1.6], 25: [4.4, 0.7] }, { frames: 42, blink: [34, 37, 40], gaze: [4.5, 0.6] }),
);
const upAndAcross = {
  0: [3.4, 0.8],
  10: [5.2, -1.8],
  19: [4.8, -6.5],
  31: [-4.4, -6.7],
  37: [-4.4, -6.7],
  43: [-5.5, -4.4],
} as const;
clip('Eyefrontblinklookbutterfly', gliding('Symbol47', upAndAcross, { frames: 100, blink: [88, 90, 94] }));

/** It shrinks and swells, as a drop that is about to fall. */
const tearDrop = (show: string): Plan => ({
  frames: 13,
  layers: [{ show, y: 0.7, keys: { 6: { y: -0.5, scaleY: 0.69 }, 12: { y: 0.7, scaleY: 1 } } }],
});
clip('QDteardrop_1', tearDrop('eyedropshspe01'));
clip('sobingdrop', tearDrop('eyedropshspe01copy3'));
