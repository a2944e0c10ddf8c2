// The faces of characters/feelings.ts as clips that play: eyes that blink, tears that roll, lips that tremble. They wear her
// make-up like all others; a bare face wears shade 0.
//
// A face is put together for two views. Its pieces are told once, for the eye on the left of the screen, from the middle of
// her head: how far to the side and how far down. A socket says where that is in the clip; the other eye is a mirror image.

import type { Key, Layer, Plan } from '../../kit/plan.ts';
import { clip, clips } from '../symbols.ts';
import { frontSockets, headPoint, inSocket, nose, openings, type Socket } from './eyes.ts';
import { type Face, faces, feelings, feltClips, pieceNamed } from './feelings.ts';
import { shades } from './make-up.ts';

type Eye = Face['eyes'][number];

/** How large a piece's pixels are on her head. */
const drawn = 0.4;

// What wears make-up: lids and mouths that no other face has.

const inAllShades = (picture: string): Layer[] =>
  Array.from({ length: 7 }, (_, shade) => ({ show: `${picture}${shade}`, centred: true, scale: drawn }));

for (const eye of ['wide', 'bow', 'squeezed']) {
  clip(pieceNamed('lid', eye), shades('Mascara', inAllShades(`lid-${eye}-`)));
}
/** Her everyday mouths. */
const everyday: Readonly<Record<string, string>> = {
  smile: 'Babymouth_normal',
  laugh: 'Babymouth_laughing',
  sad: 'Babymouth_sad',
};
const sadTalk = ['sadClosed', 'sadSmall', 'sadWide', 'sadRound'];
for (const mouth of new Set<string>([...feelings.map((feeling) => faces[feeling].mouth[0]), ...sadTalk])) {
  const name = pieceNamed('mouth', mouth);
  if (!everyday[mouth]) clip(name, shades('Lipstick', inAllShades(name)));
}

/** The corners of her mouth stay down while she says something sad. */
clips(['lipsSadTalking', 'Babymouth01lipsynsad'], {
  frames: 36,
  pages: {
    0: { show: 'mouthSadClosed' },
    4: { show: 'mouthSadSmall' },
    8: { show: 'mouthSadWide' },
    12: { show: 'mouthSadClosed' },
    15: { show: 'mouthSadRound' },
    19: { show: 'mouthSadSmall' },
    24: { show: 'mouthSadClosed' },
    27: { show: 'mouthSadWide' },
    32: { show: 'mouthSadRound' },
  },
});

/** A tear wells up under the eye, rolls over the cheek and falls. */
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

// Eyes

/** The eyes of a turned head, as scenes/bedroom/tivvy/face.ts has them: the far one first. */
const asideSockets: readonly [far: Socket, near: Socket] = [
  { x: -28.9, y: 16.3, across: 0.74 / 0.95, down: 1 / 0.95 },
  { x: 36.3, y: 15.9, across: -0.97 / 0.95, down: 1 / 0.95 },
];

/** Something on her face. Her eyes lie 36 points to the side of the middle and 38 below it. */
function put({ x, y, across, down }: Socket, aside: number, low: number, layer: Layer): Layer {
  const { scale = drawn, ...rest } = layer;
  return {
    x: x - (aside - 36) * across,
    y: y + (low - 38) * down,
    scaleX: Math.abs(across) * scale,
    scaleY: down * scale,
    skewY: across < 0 ? 180 : 0,
    centred: true,
    ...rest,
  };
}

/** Make-up that other eyes wear, too. It lies a little off the pupil, and lids reach around the eyeball. */
const worn = (socket: Socket, show: string, more: Layer = {}, low = 37.6): Layer =>
  put(socket, 36.4, low, { show, centred: false, ...more, scale: (more.scale ?? 0.8) / headPoint });
const lids = 0.86;
const lineOfShutEye = 46.9;

/** Eyes that are open shut on these frames. */
const blink = { half: 40, shut: 42, open: 46, frames: 72 };
const whileOpen: Record<number, Key> = { [blink.half]: { on: false }, [blink.open]: { on: true } };
const whileHalf = { from: blink.half, to: blink.shut - 1 };
const whileShut = { from: blink.shut, to: blink.open - 1 };

const shutEye = (socket: Socket, when: Layer = {}): Layer[] => [
  worn(socket, 'eyel03', when),
  worn(socket, 'eyeliner4', when, lineOfShutEye),
  worn(socket, 'eyes02', { ...when, scale: lids }),
];

function openEye(socket: Socket, eye: 'open' | 'wide', { pupil, gaze = [0, 0], underLid }: Face): Layer[] {
  const wide = eye === 'wide';
  const iris = put(socket, 36, 38, {
    ...(pupil ? { show: pieceNamed('pupil', pupil) } : { show: 'Symbol__G4', centred: false, scale: 1 / headPoint }),
    // The light in it is not mirrored.
    skewY: 0,
    keys: { [blink.shut]: { on: false }, [blink.open]: { on: true } },
    mask: {
      0: inSocket(openings[eye], socket),
      [blink.half]: inSocket(openings.half, socket),
      [blink.open]: inSocket(openings[eye], socket),
    },
  });
  return [
    ...(underLid ? [put(socket, 36, 39.5, { show: 'underLid', keys: whileOpen })] : []),
    worn(socket, wide ? 'lidWide' : 'juyuyu', { keys: whileOpen }),
    worn(socket, 'eyeliner2', { keys: whileOpen, scale: wide ? 0.84 : 0.8 }, wide ? 36 : undefined),
    worn(socket, 'eyel02', whileHalf),
    worn(socket, 'eyes01', { ...whileHalf, scale: lids }),
    ...shutEye(socket, whileShut),
    { ...iris, x: iris.x! + gaze[0] * Math.abs(socket.across), y: iris.y! + gaze[1] * socket.down },
    put(socket, 36, 38, { show: wide ? 'ballWide' : 'ballOpen' }),
  ];
}

const eyeOf = (socket: Socket, eye: Eye, face: Face): Layer[] => {
  if (eye === 'shut') return shutEye(socket);
  if (eye === 'bow' || eye === 'squeezed') return [worn(socket, pieceNamed('lid', eye))];
  return openEye(socket, eye, face);
};

/** Eyes that laugh or are squeezed show no eye shadow below their line. */
const aboveLid: Partial<Record<Eye, string>> = {
  bow: 'M-40-44L40-44L40 10L22 10C16-4 9-12 0-12C-9-12-16.4-4-22.6 12L-40 12z',
  squeezed: 'M-40-44L40-44L40 5L18.6 5C6 0-8-4-22-6L-40-6z',
};

/** The tears of one eye; those of the other begin later. */
const tearsOf = (socket: Socket, side: number, tears: Face['tears']): Layer[] => [
  ...(tears ? [put(socket, 50, 62, { show: 'tearRolls', centred: false, scale: 1, start: 9 * side })] : []),
  ...(tears === 'streams'
    ? [put(socket, 60, 64, { show: 'tearRolls', centred: false, scale: 1, start: 18 + 9 * side })]
    : []),
];

function cheekOf(socket: Socket, [shape, low]: NonNullable<Face['cheeks']>): Layer {
  const cheek = put(socket, shape === 'full' ? 54 : 51, low, { show: pieceNamed('cheek', shape) });
  // The far one bends away from us.
  return socket === asideSockets[0] ? { ...cheek, scaleX: cheek.scaleX! * 0.76 } : cheek;
}

/** Eyes with all that lies about them, front to back. */
function feltEyes(face: Face, sockets: readonly [Socket, Socket]): Plan {
  const { eyes, brows, cheeks, tears } = face;
  const each = (layers: (socket: Socket, side: 0 | 1) => Layer[]) => [
    ...layers(sockets[0], 0),
    ...layers(sockets[1], 1),
  ];
  const blinks = eyes.some((eye) => eye === 'open' || eye === 'wide');
  return {
    frames: blinks ? blink.frames : 1,
    layers: [
      ...each((socket, side) => tearsOf(socket, side, tears)),
      ...each((socket, side) => {
        const [shape, aside, low] = brows[side];
        return [put(socket, aside, low, { show: pieceNamed('brow', shape) })];
      }),
      ...each((socket, side) => eyeOf(socket, eyes[side], face)),
      ...each((socket, side) => {
        const above = aboveLid[eyes[side]];
        const mask = above && inSocket(above, socket);
        return [worn(socket, side ? 'eyeshadow1' : 'eyeshadow2', { mask, scale: 1 }, 30)];
      }),
      ...(cheeks ? each((socket) => [cheekOf(socket, cheeks)]) : []),
      // A turned head has its nose.
      ...(sockets === frontSockets ? [nose] : []),
    ],
  };
}

const trembling: Record<number, Key> = { 3: { skewY: 180, jump: true }, 6: { skewY: 0, jump: true } };

function feltLips({ mouth: [shape, low], trembles }: Face, aside: boolean): Plan {
  const show = everyday[shape] ?? pieceNamed('mouth', shape);
  // Turned heads show their mouths wider and higher than they are.
  const place = aside ? { y: (low - 80) * 0.8, scaleX: 0.6, scaleY: 0.8 } : { y: low - 80 };
  return { frames: trembles ? 7 : 1, layers: [{ show, ...place, keys: trembles ? trembling : undefined }] };
}

for (const feeling of feelings) {
  for (const view of ['front', 'side'] as const) {
    const { eyes, lips } = feltClips(feeling, view);
    clip(eyes, feltEyes(faces[feeling], view === 'front' ? frontSockets : asideSockets));
    clip(lips, feltLips(faces[feeling], view === 'side'));
  }
}
