// Tivvy's face while she is made up. The game does not look for it: it knows places on the stage, and a tool paints when
// its tip is in one of them. So this is where her lashes, lids and lips have to lie.

import { pose, sway } from '../../src/library/characters/rig.ts';
import { breath, dressAt, dressed } from '../../src/library/characters/tivvy.ts';
import type { Game } from '../../src/library/game.ts';
import { clip } from '../../src/library/symbols.ts';
import type { Board, Boards, Part } from '../boards.ts';
import { line, type Picture } from '../drawing.ts';
import { symbol } from '../symbols.ts';
import { makeUp, sizes } from './make-up-room.ts';

type Place = readonly [left: number, right: number, top: number, bottom: number];

/** What a tool feels for, and the eyes that she offers to it. */
const offers = {
  Mascara: {
    eyes: 'Eyefrontblinkmhalfopen',
    places: [
      [292.85, 349.8, 226.05, 255.95],
      [410.8, 466.95, 226.05, 255.95],
    ],
  },
  EyeLiner: {
    eyes: 'EyefrontblinkmclosedEyes',
    places: [
      [314.15, 363.3, 250.65, 270.7],
      [396.05, 445.65, 250.65, 270.7],
    ],
  },
  EyeShadow: {
    eyes: 'EyefrontblinkmclosedEyescopy',
    places: [
      [314.95, 361.25, 223.2, 266.2],
      [398.1, 444.4, 223.2, 266.2],
      [304.7, 364.1, 209.25, 269.05],
      [396.05, 455.45, 209.25, 269.05],
    ],
  },
  Lipstick: { eyes: 'Eyefrontblinkm', places: [[348.95, 407.1, 287.1, 308.4]] },
} as const satisfies Record<string, { eyes: string; places: readonly Place[] }>;
type Kind = keyof typeof offers;
const kinds = Object.keys(offers) as Kind[];

for (const kind of kinds) {
  clip(`offering${kind}`, {
    layers: pose(dressed, { eyes: { show: offers[kind].eyes } }, sway(12, 24, breath)),
    scripts: dressAt(0),
  });
}

const frame = ([left, right, top, bottom]: Place): Picture => ({
  width: 0,
  height: 0,
  svg: `<g fill="none">${line(`M${left} ${top}H${right}V${bottom}H${left}z`, '#0a7d2c', 0.7)}</g>`,
});

/** The room as far as it matters: she stands where her container and her clip in it stand. */
const offering = (kind: Kind, frame: number): Part => [
  [symbol(`offering${kind}`, () => {}, frame)],
  { x: 383.4 - 2.4 * 1.234, y: 372.3 - 55.2 * 1.234, scale: 1.234 },
];

/** Held in the middle of such a place; what touches her there has to be its tip. */
const tool = (kind: Kind): Part => {
  const [left, right, top, bottom] = offers[kind].places.at(-1)!;
  return [makeUp[kind]![1](2), { ...sizes[kind]!.tool, x: (left + right) / 2, y: (top + bottom) / 2 }];
};

const close = { x: 240, y: 180, width: 280, height: 150 };
const faces = (frameOf: number): Board => ({
  width: 2 * close.width,
  height: 2 * close.height,
  parts: kinds.map(
    (kind, index): Part => [
      [offering(kind, frameOf), ...offers[kind].places.map((place): Part => [frame(place)]), tool(kind)],
      {
        x: (index % 2) * close.width,
        y: Math.floor(index / 2) * close.height,
        pivot: [close.x, close.y],
        clip: `M${close.x} ${close.y}h${close.width}v${close.height}h${-close.width}z`,
      },
    ],
  ),
});

const wearing = (shade: number): Partial<Game> =>
  shade ? Object.assign({}, ...kinds.map((kind) => ({ [`current${kind}`]: `${kind}${shade}` }))) : {};

/** Her face after so many ticks. */
const looking = (eyes: string, ticks: number, mouth: string, shade = 0): Part[] => [
  [[['_317', { x: -95, y: -90, scale: 0.67 }]], { y: -81.5, scale: 0.966 }],
  [[symbol(mouth, () => {}, 0, wearing(shade))], { x: -1.9, y: -4.3, scale: 0.966 }],
  [[symbol(eyes, () => {}, ticks, wearing(shade))], { x: 4.3, y: -56.9, scale: 1.387 }],
];

/** Many looks side by side, as far as make-up reaches. */
const rows = (looks: readonly (readonly Part[])[]): Board => ({
  width: looks[0]!.length * 180,
  height: looks.length * 125,
  parts: looks.flatMap((row, y) =>
    row.map((look, x): Part => [[look], { x: 90 + x * 180, y: 107 + y * 125, clip: 'M-90-107H90V18H-90z' }]),
  ),
});

/** Open, falling and shut. */
const blinks = { Eyefrontblink: [0, 4, 6], Eyefrontblinkm: [0, 6, 9] } as const;

export default {
  /** Nobody may see when she changes from eyes that are never made up to eyes that are not made up yet. */
  'bare-eyes': rows(
    Object.entries(blinks).map(([eyes, ticks]) => ticks.map((tick): Part => [looking(eyes, tick, 'Babymouth_normal')])),
  ),
  'make-up-shades': rows(
    blinks.Eyefrontblinkm.map((tick, row) =>
      [0, 1, 2, 3, 4, 5, 6].map(
        (shade): Part => [
          looking('Eyefrontblinkm', tick, ['Babymouth_normal', 'Symbol91', 'Babymouth_laughing'][row]!, shade),
        ],
      ),
    ),
  ),
  'make-up-places': faces(0),
  'make-up-places-leaning': faces(12),
} satisfies Boards;
