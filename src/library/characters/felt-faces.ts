// The faces of characters/feelings.ts as clips that play: eyes that blink, tears that roll, lips that tremble. They wear her
// make-up like all others, and bare faces simply wear shade 0.

import type { Key, Layer, Plan } from '../../kit/plan.ts';
import { album } from '../album.ts';
import { clip } from '../symbols.ts';
import { frontSockets, inSocket, nose, openings, type Socket } from './eyes.ts';
import { type Face, faces, feelings, feltClips } from './feelings.ts';
import { shades } from './make-up.ts';

const named = (word: string, name: string) => `${word}${name[0]!.toUpperCase()}${name.slice(1)}`;
const sevenOf = (picture: string, scale: number): Layer[] =>
  Array.from({ length: 7 }, (_, shade) => ({ show: `${picture}${shade}`, centred: true, scale }));

for (const opening of ['wide', 'bow', 'squeezed']) {
  clip(named('lid', opening), shades('Mascara', sevenOf(`lid-${opening}-`, 0.4)));
}
/** These belong to her talking and waiting faces, too. */
const everyday: Readonly<Record<string, string>> = {
  smile: 'Babymouth_normal',
  laugh: 'Babymouth_laughing',
  sad: 'Babymouth_sad',
};
/** Feelings' mouths, and those of sad talk. */
const mouths = new Set<string>([
  ...feelings.map((feeling) => faces[feeling].mouth[0]),
  'sadSmall',
  'sadWide',
  'sadRound',
]);
for (const mouth of mouths) {
  if (!everyday[mouth]) clip(named('mouth', mouth), shades('Lipstick', sevenOf(named('mouth', mouth), 0.4)));
}

/** It wells up under the eye, rolls over the cheek and falls. */
clip('tearRolls', {
  frames: 36,
  layers: [
    {
      show: 'tearDrop',
      centred: true,
      scale: 0.1,
      opacity: 0,
      keys: {
        8: { scale: 0.4, opacity: 1 },
        14: { scale: 0.46, x: -2, y: 6 },
        28: { scale: 0.4, x: -10, y: 34, ease: -0.8 },
        34: { x: -11, y: 52, opacity: 0 },
        35: { x: 0, y: 0, scale: 0.1, jump: true },
      },
    },
  ],
});

/** The eyes of a turned head, as bedroom/tivvy/face.ts has them: the far one first. */
const asideSockets: readonly [Socket, Socket] = [
  { x: -28.9, y: 16.3, across: 0.74 / 0.95, down: 1 / 0.95 },
  { x: 36.3, y: 15.9, across: -0.97 / 0.95, down: 1 / 0.95 },
];

/** Eyes that laugh or are squeezed show no shadow below their line. */
const aboveLid: Partial<Record<Face['eyes'][0], string>> = {
  bow: 'M-40-44L40-44L40 10L22 10C16-4 9-12 0-12C-9-12-16.4-4-22.6 12L-40 12z',
  squeezed: 'M-40-44L40-44L40 5L18.6 5C6 0-8-4-22-6L-40-6z',
};

/** When those eyes blink that are open. */
const blink = { half: 40, shut: 42, open: 46, frames: 72 };

/** Eyes with all that lies about them. Everything is told from the middle of a head whose eyes lie at (∓36, 38). */
function feltEyes(face: Face, sockets: readonly [Socket, Socket]): Plan {
  const put = (side: 0 | 1, x: number, y: number, size: number, layer: Layer): Layer => {
    const { across, down, ...at } = sockets[side];
    const { scale = 1, ...rest } = layer;
    return {
      x: at.x - (x - 36) * across,
      y: at.y + (y - 38) * down,
      scaleX: Math.abs(across) * size * scale,
      scaleY: down * size * scale,
      skewY: across < 0 ? 180 : 0,
      ...rest,
    };
  };
  const each = (make: (side: 0 | 1) => readonly Layer[]) => [...make(0), ...make(1)];
  const looking = face.eyes.some((eye) => eye === 'open' || eye === 'wide');
  const awake: Record<number, Key> = { [blink.half]: { on: false }, [blink.open]: { on: true } };
  const span = { half: { from: blink.half, to: blink.shut - 1 }, shut: { from: blink.shut, to: blink.open - 1 } };

  /** Make-up lies a little off the pupil, and larger. */
  const worn = (side: 0 | 1, show: string, size = 0.8, y = 37.6, more: Layer = {}) =>
    put(side, 36.4, y, size * (1.387 / 0.966), { show, ...more });
  const closing = (side: 0 | 1) => [
    worn(side, 'eyel02', 0.8, 37.6, span.half),
    worn(side, 'eyel03', 0.8, 37.6, span.shut),
    worn(side, 'eyeliner4', 0.8, 46.9, span.shut),
    worn(side, 'eyes01', 0.86, 37.6, span.half),
    worn(side, 'eyes02', 0.86, 37.6, span.shut),
  ];
  const eyeOn = (side: 0 | 1): readonly Layer[] => {
    const eye = face.eyes[side];
    if (eye === 'shut') return [worn(side, 'eyel03'), worn(side, 'eyeliner4', 0.8, 46.9), worn(side, 'eyes02', 0.86)];
    if (eye === 'bow' || eye === 'squeezed') return [worn(side, named('lid', eye))];
    const [dx, dy] = face.gaze ?? [0, 0];
    const wide = eye === 'wide';
    const pupil = put(side, 36, 38, 1, {
      ...(face.pupil
        ? { show: named('pupil', face.pupil), centred: true, scale: 0.4 }
        : { show: 'Symbol__G4', scale: 1.387 / 0.966 }),
      skewY: 0,
      keys: { [blink.shut]: { on: false }, [blink.open]: { on: true } },
      mask: {
        0: inSocket(openings[eye], sockets[side]),
        [blink.half]: inSocket(openings.half, sockets[side]),
        [blink.open]: inSocket(openings[eye], sockets[side]),
      },
    });
    return [
      ...(face.underLid ? [put(side, 36, 39.5, 0.4, { show: 'underLid', centred: true, keys: awake })] : []),
      worn(side, wide ? 'lidWide' : 'juyuyu', 0.8, 37.6, { keys: awake }),
      worn(side, 'eyeliner2', wide ? 0.84 : 0.8, wide ? 36 : 37.6, { keys: awake }),
      ...closing(side),
      { ...pupil, x: pupil.x! + dx * Math.abs(sockets[side].across), y: pupil.y! + dy * sockets[side].down },
      put(side, 36, 38, 0.4, { show: wide ? 'ballWide' : 'ballOpen', centred: true }),
    ];
  };
  return {
    frames: looking ? blink.frames : face.tears ? 36 : 1,
    layers: [
      ...(face.tears ? each((side) => [put(side, 50, 62, 1, { show: 'tearRolls', start: 9 * side })]) : []),
      ...(face.tears === 'streams'
        ? each((side) => [put(side, 60, 64, 1, { show: 'tearRolls', start: 18 + 9 * side })])
        : []),
      ...each((side) => {
        const [shape, x, y] = face.brows[side];
        return [put(side, x, y, 0.4, { show: named('brow', shape), centred: true })];
      }),
      ...each(eyeOn),
      ...each((side) => {
        const above = aboveLid[face.eyes[side]];
        const mask = above && inSocket(above, sockets[side]);
        return [worn(side, side ? 'eyeshadow1' : 'eyeshadow2', 1, 30, { mask })];
      }),
      ...(face.cheeks
        ? each((side) => {
            const cheek = put(side, face.cheeks![0] === 'full' ? 54 : 51, face.cheeks![1], 0.4, {
              show: named('cheek', face.cheeks![0]),
              centred: true,
            });
            // The far one bends away.
            return [{ ...cheek, scaleX: cheek.scaleX! * (sockets === asideSockets && side === 0 ? 0.76 : 1) }];
          })
        : []),
      ...(sockets === frontSockets ? [nose] : []),
    ],
  };
}

const trembling: Record<number, Key> = { 3: { skewY: 180, jump: true }, 6: { skewY: 0, jump: true } };

function feltLips({ mouth: [shape, y], trembles }: Face, aside: boolean): Plan {
  const show = everyday[shape] ?? named('mouth', shape);
  const place = aside ? { x: 0, y: (y - 80) * 0.8, scaleX: 0.6, scaleY: 0.8 } : { y: y - 80 };
  return { frames: trembles ? 7 : 1, layers: [{ show, ...place, keys: trembles ? trembling : undefined }] };
}

for (const feeling of feelings) {
  const face = faces[feeling];
  for (const view of ['front', 'side'] as const) {
    const { eyes, lips } = feltClips(feeling, view);
    clip(eyes, feltEyes(face, view === 'front' ? frontSockets : asideSockets));
    clip(lips, feltLips(face, view === 'side'));
  }
}

/** Talk while something is wrong: the corners of her mouth stay down. */
clip(
  'lipsSadTalking',
  album(24, {
    0: { show: 'mouthSadClosed' },
    4: { show: 'mouthSadSmall' },
    8: { show: 'mouthSadWide' },
    12: { show: 'mouthSadClosed' },
    15: { show: 'mouthSadRound' },
    19: { show: 'mouthSadSmall' },
  }),
);
