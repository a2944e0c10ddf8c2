// The fairies' eyes: a pair that blinks in a loop.
//
//   fairyEyes('Tivlyeyesad', zavedaEyes, { worried: true });

import type { Numbers } from '../../../kit/plan.ts';
import { clip } from '../../symbols.ts';
import { cut, type Eye, eyeIn, type Gaze, inTurn, type Lids, type Pieces, piecesIn, type Socket } from '../eyes.ts';
import { type Face, type Fairy, faces } from './faces.ts';

type Opening = Lids | 'wide' | 'merry';

/** A symbol or a picture, placed from the middle of the eye. */
export interface Piece extends Numbers {
  show: string;
  centred?: boolean;
}

export interface EyePieces extends Gaze {
  who: Fairy;
  /** How large her face is in the eye clip, which is shown squeezed in some figures. */
  size: number | readonly [across: number, down: number];
  sockets: readonly [Socket, Socket];
  brow: Piece;
  worriedBrow: Piece;
  pupil: Piece;
  lids: Readonly<Record<Lids, Piece> & Partial<Record<Opening, Piece>>>;
  /** Symbols that show both eyes at once, in place of the lids unless she laughs. */
  pairs?: Pieces;
  /** Cheeks that are seen only while she laughs. */
  warmCheeks?: readonly [Piece, Piece];
  /** Lies behind the eye and stays while it blinks. */
  base?: Piece;
  /** She worries with nobody: she is too cool, or does not see yet that somebody is sad. */
  carefree?: true;
  /** How far the brows sink with the lids, half shut and shut. */
  dip: readonly [half: number, shut: number];
}

export interface Look extends Gaze {
  worried?: boolean;
  /** How far the brows are raised. */
  raised?: number;
  /** How each eye laughs. Merry ones stay shut. */
  laughs?: readonly ['open' | 'wide' | 'merry', 'open' | 'wide' | 'merry'];
  /** Nobody's tears end her smile: she comforts somebody, or laughs at herself. */
  bright?: true;
  dip?: readonly [half: number, shut: number];
  /** What rolls from them. */
  tears?: string;
}

/** Pictures of their own are drawn in this size. */
export const sharp = { scale: 0.25, centred: true } as const;

export const blinks = {
  quick: { 7: 'half', 8: 'shut', 10: 'open' },
  slow: { 6: 'half', 7: 'shut', 9: 'open' },
} as const;

/** Whoever weeps has her eyes shut for two thirds of the time, and looks up between two sobs. */
function weeps({ frames = 39 }: Gaze): Gaze {
  const [opens, shuts] = [Math.round(frames / 3), Math.round((2 * frames) / 3)];
  return { blink: { 0: 'shut', [opens]: 'half', [opens + 2]: 'open', [shuts - 2]: 'half', [shuts]: 'shut' } };
}

export function fairyEyes(name: string, pieces: EyePieces, look: Look = {}) {
  const { who, size, sockets, lids, pairs, base, warmCheeks, carefree, dip, ...gaze } = {
    ...pieces,
    ...(look.tears && weeps(pieces)),
    ...look,
  };
  const { worried, laughs, bright, tears, raised = 0 } = look;
  const [across, down] = typeof size === 'number' ? [size, size] : size;
  const face: Face = faces[who];
  const onFace = (path: string) => cut({ x: 0, y: 0, across, down }, path);
  const outline = (face.open.match(/-?\d*\.?\d+/g) ?? []).map(Number);
  const [acrossIt, downIt] = [0, 1].map((odd) => outline.filter((_, index) => index % 2 === odd)) as [
    number[],
    number[],
  ];
  /** Where the lowest point of the eyeball is. */
  const lid = Math.max(...downIt);
  const halfOf = (numbers: number[]) => (Math.max(...numbers) - Math.min(...numbers)) / 2;

  const eye = (side: number): Eye => {
    const open = laughs?.[side] ?? 'open';
    const merry = open === 'merry';
    const brow = worried ? pieces.worriedBrow : pieces.brow;
    const lifted = worried ? 3 : side * (face.raised ?? 0);
    return {
      of: who,
      mood: bright ? 'bright' : laughs ? 'glad' : worried ? 'sad' : carefree ? 'own' : 'calm',
      brow: {
        ...brow,
        x: (face.brow[0] + (worried ? 1 : 0)) * across + (brow.x ?? 0),
        y: (face.brow[1] - lifted) * down + (brow.y ?? 0) - raised,
      },
      dip,
      // Out of the middle of the lower lid, one a little after the other.
      over: [
        !!tears && { show: tears, x: -5 * across, y: (lid + 2) * down, scaleX: across, scaleY: down, start: side * 6 },
      ],
      pupil: merry
        ? undefined
        : {
            ...pieces.pupil,
            x: face.iris[0] * across,
            y: face.iris[1] * down,
            reach: [0.38 * halfOf(acrossIt) * across, 0.34 * halfOf(downIt) * down, 0.32 * halfOf(downIt) * down],
            opening: { open: onFace((open === 'wide' && face.wide) || face.open), half: onFace(face.half) },
          },
      under: [
        ...(merry ? [lids.merry!] : pairs && !laughs ? [] : inTurn({ ...lids, open: lids[open]! })),
        base,
        laughs && warmCheeks?.[side],
      ],
    };
  };
  clip(name, () => ({
    frames: gaze.frames,
    layers: [
      ...sockets.flatMap((socket, side) => eyeIn(socket, eye(side), gaze)),
      ...(laughs ? [] : piecesIn({ x: 0, y: 0 }, pairs ?? [], gaze)),
    ],
  }));
}
