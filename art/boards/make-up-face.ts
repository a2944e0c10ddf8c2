// Tivvy's face while she is made up. The game does not look for it: it knows places on the stage, and a tool paints when
// its tip is in one of them. So this is where her lashes, lids and lips have to lie.

import { makeUpPlaces } from '../../src/controller/scenes/make-up-places.ts';
import { eyesFor } from '../../src/library/characters/offered-eyes.ts';
import { pose, sway } from '../../src/library/characters/rig.ts';
import { breath, dressed } from '../../src/library/characters/tivvy.ts';
import type { Game } from '../../src/library/game.ts';
import { clip } from '../../src/library/symbols.ts';
import type { Board, Boards, Part } from '../boards.ts';
import { line, type Picture } from '../drawing.ts';
import { symbol } from '../symbols.ts';
import { makeUp, sizes } from './make-up-room.ts';

type Kind = keyof typeof makeUpPlaces;
const kinds = Object.keys(makeUpPlaces) as Kind[];

for (const kind of kinds) {
  clip(`offering${kind}`, { layers: pose(dressed, { eyes: { show: eyesFor[kind] } }, sway(12, 24, breath)) });
}

const frames = (kind: Kind): Picture => ({
  width: 0,
  height: 0,
  svg: makeUpPlaces[kind]
    .map(({ x, y }) => `<g fill="none">${line(`M${x[0]} ${y[0]}H${x[1]}V${y[1]}H${x[0]}z`, '#0a7d2c', 0.7)}</g>`)
    .join(''),
});

/** The room as far as it matters: she stands where her container and her clip in it stand. */
const offering = (kind: Kind, frame: number): Part => [
  [symbol(`offering${kind}`, () => {}, frame)],
  { x: 383.4 - 2.4 * 1.234, y: 372.3 - 55.2 * 1.234, scale: 1.234 },
];

/** Held in the middle of such a place; what touches her there has to be its tip. */
const tool = (kind: Kind): Part => {
  const { x, y } = makeUpPlaces[kind].at(-1)!;
  return [makeUp[kind]![1](2), { ...sizes[kind]!.tool, x: (x[0] + x[1]) / 2, y: (y[0] + y[1]) / 2 }];
};

const close = { x: 240, y: 180, width: 280, height: 150 };
const faces = (frameOf: number): Board => ({
  width: 2 * close.width,
  height: 2 * close.height,
  parts: kinds.map(
    (kind, index): Part => [
      [offering(kind, frameOf), [frames(kind)], tool(kind)],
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
