// Tivvy's eyes from the front. They blink by themselves, and every clip looks somewhere else: a pose changes where she
// looks by showing other eyes while the lids are shut.
//
//   clip('Eyefrontblinkgrandapa', eyes({ gaze: [-0.6, -6.5] }));   // looks up

import type { Key, Layer, Mask, Plan } from '../../kit/plan.ts';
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
const openMask = maskOf('open');
const halfMask = maskOf('half');

export type Point = readonly [x: number, y: number];

/** Where her face slides over her head, her nose goes with her eyes; so it is a part of them. */
export const nose: Layer = { show: 'noseFront', centred: true, x: -3.1, y: 21.6, scale: 0.4 * headPoint };

/** By frame; every value holds until the next one, and nothing moves in between. */
export type Steps = Readonly<Record<number, number>>;
export const jumps = <T>(steps: Readonly<Record<number, T>>, key: (value: T) => Key): Record<number, Key> =>
  Object.fromEntries(Object.entries(steps).map(([frame, value]) => [frame, { jump: true, ...key(value as T) }]));

/** A part for each eye; the one on the right of the screen is the mirrored picture. */
export const pair = (show: string, left: Point, right: Point, more: Layer = {}): Layer[] => [
  { show, ...more, x: left[0], y: left[1] },
  { show, ...more, skewY: 180, x: right[0], y: right[1] },
];

/** The frames on which the lids are half closed, shut and open again. */
type Blink = readonly [half: number, shut: number, open: number];

export interface Look {
  frames?: number;
  blink?: Blink;
  /** How far the pupils lie from where they look ahead; by frame if she looks about. */
  gaze?: Point | Readonly<Record<number, Point>>;
  /** They glide from place to place. Else they are suddenly there. */
  glides?: boolean;
  brow?: keyof typeof browParts;
  /** How far her brows are down all the time. */
  frowns?: number;
  tears?: boolean;
}

/** To either side after the blink, and down by so much all the time. */
export const about = (down = 0): Readonly<Record<number, Point>> => ({
  0: [0, down],
  16: [-1.3, down],
  19: [-3.8, down],
  29: [-2, down],
  32: [0, down],
  42: [1.7, down],
  46: [3.4, down],
  57: [1.9, down],
  60: [0, down],
});

const browParts = {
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
} as const satisfies Record<string, readonly Layer[]>;
/** They dip with the lids. */
export const brows = ({ brow = 'calm', frowns = 0, blink: [half, shut, open] = [4, 6, 10] }: Look): Layer[] =>
  browParts[brow].map((part) => ({
    ...part,
    keys: jumps({ 0: 0, [half]: 1.8, [shut]: 2.8, [open]: 0 }, (dip) => ({ y: part.y + frowns + dip })),
  }));

/** For lids that do not move. */
export const stillBrows: Layer[] = brows({}).map((brow) => ({ ...brow, keys: undefined }));

const pathOf = ({ gaze = [0, 0] }: Look): Readonly<Record<number, Point>> => ('length' in gaze ? { 0: gaze } : gaze);
const downward = (look: Look) => pathOf(look)[0]![1];

/** Pupils are never mirrored, or they would squint. */
export const pupils = (look: Look, mask: Mask = openMask, more: Record<number, Key> = {}): Layer[] =>
  [-28.1, 21.6].map((x) => {
    const at = ([dx, dy]: Point) => ({ x: x + dx, y: 9 + dy });
    const { 0: first, ...later } = pathOf(look);
    const path = Object.entries(later).map(([frame, to]) => [frame, { ...at(to), jump: !look.glides }]);
    return { show: 'Symbol__G4', ...at(first!), mask, keys: { ...Object.fromEntries(path), ...more } };
  });

/** They well up under the eyes, and drops roll over her cheeks. */
export const tears: Layer[] = [
  ...pair('tearRolls', [-36.6, 25], [30.6, 25], { scale: headPoint }).map((tear, eye) => ({
    ...tear,
    start: 18 * eye,
  })),
  ...pair('QDteardrop_1', [-27.2, 20.5], [21.1, 20.4], { scale: 0.57 }),
];

/** The lower lid goes along with a look up, or much white would show: a stare. */
export const following = (look: Look, keys: Record<number, Key> = {}): Layer[] =>
  downward(look) > -3 ? [] : pair('liftedLid', [-28.2, 9], [21.9, 9], { centred: true, scale: 0.4 * headPoint, keys });

/** Eyes without make-up. */
export function eyes(look: Look = {}): Plan {
  const { frames = 40, blink = [4, 6, 10], brow = 'calm' } = look;
  const [half, shut, open] = blink;
  const down = downward(look);
  const whileOpen = { [half]: { on: false }, [open]: { on: true } };
  // Who looks up looks ahead for the moment of a blink, or nothing but white would be left under the lids.
  const [ahead, up] =
    down < 0
      ? [
          { jump: true, y: 9 },
          { jump: true, y: 9 + down },
        ]
      : [{}, {}];
  return {
    frames,
    bounds: [-54.1, brow === 'calm' ? -24.9 : -23.9, 102, look.tears ? 50.3 : brow === 'calm' ? 47.8 : 46.8],
    layers: [
      ...(look.tears ? tears : []),
      ...brows(look),
      ...following(look, whileOpen),
      ...pupils(
        look,
        { 0: openMask, [half]: halfMask, [open]: openMask },
        { [half]: ahead, [shut]: { on: false }, [open]: { on: true, ...up } },
      ),
      // The upper lid goes along with a look down.
      ...pair(down < 3 ? 'Symbol__G1' : 'eyeDown', [-33, 0.5], [26.7, 0.3], { keys: whileOpen }),
      ...pair('Symbol__G2', [-33.1, 0.6], [26.5, 0.4], { from: half, to: shut - 1 }),
      ...pair('Symbol__G3', [-33.3, 0.7], [26.9, 1], { from: shut, to: open - 1 }),
      nose,
    ],
  };
}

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
  Babyst4happy1_1: { frames: 73, gaze: about() },
  Babyst4happyteennss_1: { frames: 73, gaze: about(), brow: 'tense' },
  Eyefrontblinktense: { frames: 73, gaze: about(), brow: 'worried' },
  QDeyesob_1: { brow: 'worried', tears: true },
  // She follows a butterfly, and looks from one flower to the next.
  Eyefrontblinklookbutterfly: {
    frames: 100,
    blink: [88, 90, 94],
    gaze: { 0: [3.4, 0.8], 10: [5.2, -1.8], 19: [4.8, -6.5], 31: [-4.4, -6.7], 37: [-4.4, -6.7], 43: [-5.5, -4.4] },
    glides: true,
  },
  Eyefrontblinklookflowerr: {
    frames: 42,
    blink: [34, 37, 40],
    gaze: { 0: [-3.1, 1.6], 25: [4.4, 0.7] },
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
