// Tivvy's turned head: its parts, the eyes and the talking mouth. Eyes blink by themselves, and each pair looks somewhere
// else:
//
//   clip('Btvyeyecopy', eyes({ gaze: [-4.6, 3] }));   // down at what she holds

import type { Key, Layer, Numbers, Plan } from '../../../../kit/plan.ts';
import { album } from '../../../album.ts';
import { inSocket, jumps, openings, type Steps } from '../../../characters/eyes.ts';
import { turnedMouth } from '../../../characters/mouths.ts';
import type { Build, Part } from '../../../characters/rig.ts';
import { clip } from '../../../symbols.ts';

/** Faces show the eyes at this size. */
const eyeSize = 0.95;

/** Open, half closed and shut, as pictures; the point of them that lies on the pupil, and their scale. */
interface Lids {
  shows: readonly [string, string, string];
  pupil: readonly [x: number, y: number];
  scale: number;
  mirrored?: boolean;
}

interface Eye {
  /** Where the pupil rests. */
  x: number;
  y: number;
  /** How wide it is; negative for the mirror image of the eye that the openings are drawn for. */
  wide: number;
  lids: Lids;
}

const far: Eye = {
  x: -28.6,
  y: 16.3,
  wide: 0.74,
  lids: { shows: ['Left1', 'Left2', 'Left3'], pupil: [98, 128], scale: 0.28 },
};
const near: Eye = {
  x: 36.3,
  y: 15.9,
  wide: -0.97,
  lids: { shows: ['Right1', 'Right2', 'Right3'], pupil: [90, 138], scale: 0.29 },
};
/** The same eyes from a second set of pictures. */
const otherFar: Lids = { shows: ['_3333_png', '_34_png', '_355555_png'], pupil: [39, 68], scale: 0.52, mirrored: true };
const otherNear: Lids = { shows: ['_07_', '_08_', '_09_'], pupil: [86, 100], scale: 0.42, mirrored: true };

/** What the lids leave open, in the eye clip's own points. */
const opening = (state: keyof typeof openings, sockets: readonly Eye[]) =>
  sockets
    .map(({ x, y, wide }) => inSocket(openings[state], { x, y, across: wide / eyeSize, down: 1 / eyeSize }))
    .join('');

// Every eye blinks on the same frames.
const [half, shut, open] = [4, 7, 10];

const lids = ({ x, y, lids: { shows, pupil: point, scale, mirrored } }: Eye): Layer[] => {
  const layer = { x, y, pivotX: point[0], pivotY: point[1], scale, skewY: mirrored ? 180 : 0 };
  return [
    { ...layer, show: shows[0], keys: { [half]: { on: false }, [open]: { on: true } } },
    { ...layer, show: shows[1], from: half, to: shut - 1 },
    { ...layer, show: shows[2], from: shut, to: open - 1 },
  ];
};

/** Cut to what the lids leave open, and gone while they are shut. */
const pupil = ({ x, wide }: Eye, cutTo: readonly Eye[], layer: Layer, keys: Record<number, Key>): Layer => ({
  x,
  scaleX: Math.abs(wide) < 0.9 ? 0.78 : 1,
  ...layer,
  mask: { 0: opening('open', cutTo), [half]: opening('half', cutTo), [open]: opening('open', cutTo) },
  keys: { ...keys, [shut]: { ...keys[shut], on: false }, [open]: { ...keys[open], on: true } },
});

/** It sinks with the lids. */
const brow = (layer: Layer & { y: number }, sinks: readonly [half: number, shut: number]): Layer => ({
  ...layer,
  keys: jumps({ [half]: sinks[0], [shut]: sinks[1], [open]: 0 }, (by) => ({ y: layer.y + by })),
});

const levelBrows = [
  brow({ show: 'Symbol4', x: -30.5, y: -27, scaleX: 0.85 }, [1.2, 3.6]),
  brow({ show: 'Symbol4', x: 38, y: -31, skewY: 180 }, [0.9, 3.3]),
];
/** Their inner ends rise. */
const tenseBrows = [
  brow({ show: 'browSteep', centred: true, x: -29, y: -22, scaleX: 0.33, scaleY: 0.42 }, [2.4, 4.4]),
  brow({ show: 'browSteep', centred: true, x: 34, y: -24, scale: 0.42, skewY: 180 }, [2.6, 4.6]),
];
const tears: Layer[] = [
  { show: 'tearRolls', x: far.x - 9, y: 40, scaleX: 0.8 },
  { show: 'tearRolls', x: near.x + 12, y: 40, skewY: 180, start: 18 },
  { show: 'sobingdrop', x: far.x, y: 33, scaleX: 0.75 },
  { show: 'sobingdrop', x: near.x, y: 33, skewY: 180 },
];

interface Look {
  /** How far the pupils lie from where they look ahead. */
  gaze?: readonly [x: number, y: number];
  /** After the blink they glance to one side and to the other: by frame, how far. */
  glance?: Steps;
  tense?: boolean;
  tears?: boolean;
  otherLids?: boolean;
}

function eyes({ gaze: [dx, dy] = [0, 0], glance, ...look }: Look = {}): Plan {
  const pair = look.otherLids
    ? [
        { ...far, lids: otherFar },
        { ...near, lids: otherNear },
      ]
    : [far, near];
  return {
    frames: glance ? 75 : 40,
    layers: [
      ...(look.tears ? tears : []),
      ...(look.tense ? tenseBrows : levelBrows),
      ...pair.map((eye) =>
        pupil(
          eye,
          pair,
          { show: 'Symbol2', x: eye.x + dx, y: eye.y + dy },
          jumps(glance ?? {}, (by) => ({ x: eye.x + dx + by })),
        ),
      ),
      ...pair.flatMap(lids),
    ],
  };
}

const aside = [-7.6, -3.9] as const;
const toBothSides: Steps = { 16: -2.4, 19: -6, 29: -2.4, 32: -1.2, 42: 2.4, 46: 4.8, 57: 2.4, 60: 0 };
const searching: Steps = { 16: -1.6, 19: -5.2, 29: -1.6, 32: 1.6, 42: 5.2, 46: 8.6, 57: 5, 60: -0.2 };
const searchingFar: Steps = { ...searching, 29: -0.1, 32: 3.1, 42: 6.7, 46: 10.1, 57: 6.5 };

clip('Btvyeye', eyes());
clip('Btvyeyecopy7', eyes({ gaze: aside }));
clip('Btvyeyecopy', eyes({ gaze: [-4.6, 3] }));
clip('Btvyeyecopy2', eyes({ gaze: [2.3, 2.8] }));
clip('BtvyeyeNwatch', eyes({ glance: toBothSides }));
clip('BtvyeyeTwatch', eyes({ glance: toBothSides, tense: true, otherLids: true }));
clip('Btvyeyetensewwww', eyes({ gaze: aside, glance: searching, tense: true }));
clip('Btvyeyetens', eyes({ gaze: aside, glance: searchingFar, tense: true }));
clip('Btvyeyesobing', eyes({ gaze: aside, tense: true, tears: true }));
clip('Btvyeyesob', eyes({ tense: true, tears: true, otherLids: true }));
clip('Btvyeyeuser', eyes({ gaze: [0.9, 0.2], otherLids: true }));

/** A single eye about its pupil, which sinks a little with the lids. */
function single(
  wide: number,
  shown: Lids,
  browAt: Numbers & { y: number },
  sinks: number,
  looks: Numbers,
  glance: Steps = {},
): Plan {
  const eye: Eye = { x: 0, y: 0, wide, lids: shown };
  const { x = 0, y = 0 } = looks;
  return {
    frames: Object.keys(glance).length ? 75 : 40,
    layers: [
      brow({ show: '_011_', centred: true, scaleX: 0.158, scaleY: 0.397, ...browAt }, [1.2 * sinks, 3.6]),
      pupil(
        eye,
        [eye],
        { show: '_010_', centred: true, scaleY: 0.362, ...looks },
        { ...jumps({ [half]: sinks, [open]: 0 }, (by) => ({ y: y + by })), ...jumps(glance, (by) => ({ x: x + by })) },
      ),
      ...lids(eye),
    ],
  };
}
const singleFar = [0.74, otherFar, { x: -2, y: -43 }, 0.9, { x: -4, y: -2, scaleX: 0.305 }] as const;
// Whoever shows this one turns it over, which must not happen to the light in its pupil.
const singleNear = [
  0.97,
  { ...otherNear, mirrored: false },
  { x: -2, y: -46 },
  1.7,
  { x: 5, y: -2, scaleX: 0.39, skewY: 180 },
] as const;
clip('Eyebkink001', single(...singleFar));
clip('Eyeblink002', single(...singleNear));
clip('Eyebkinkwatch', single(...singleFar, toBothSides));
clip(
  'Eyeblinkwacth1',
  single(...singleNear, { ...toBothSides, 16: 2.4, 19: 6, 29: 2.4, 32: 1.2, 42: -2.4, 46: -4.8, 57: -2.4 }),
);

const talking = (show: string, scale = 0.3): Layer => ({ show, scale, centred: true });
clip(
  'leaps34lipsing',
  album(42, {
    0: talking('_21'),
    6: talking('_30', 0.33),
    11: talking('_64'),
    15: talking('_30', 0.26),
    20: talking('_21'),
    27: talking('_65'),
    32: talking('_30', 0.26),
    36: talking('_21'),
  }),
);

/** Something on her face, told from its middle, so that it goes with the head. */
const onFace = (x: number, y: number, part: Part): Part => ({
  ...part,
  x: x + (part.x ?? 0),
  y: y + (part.y ?? 0),
  rides: 'face',
});

/** Her head with its middle at (x, y). She nods about her neck. */
export const turnedHead = (x: number, y: number, { eyes, hair }: { eyes: string; hair: string }): Build => ({
  eyes: onFace(x, y, { show: eyes, x: -20.5, y: -1.7, scale: eyeSize }),
  hair: onFace(x, y, { show: hair, mode: 'single', x: 4, y: -36, scale: 1.03 }),
  mouth: onFace(x, y, {
    show: 'leaps34',
    mode: 'single',
    start: turnedMouth.closed,
    x: -26,
    y: 54,
    scaleX: 1.403,
    scaleY: 1.232,
  }),
  face: {
    show: 'baby_face',
    mode: 'single',
    x: x + 2.1,
    y: y + 6.1,
    scale: 1.47,
    rides: 'body',
    joint: [x + 8, y + 74],
  },
});

/** It hangs from its bead. */
const bunch = { show: 'hair_bow', pivotX: 14.8, pivotY: -28.3 };

/** Her hair in pieces, so that her bunches can swing; they take the place of the part of the same name. */
export const looseBunches = (x: number, y: number): Record<string, Part> => ({
  hair: onFace(x, y, { show: 'bhair01copy2', x: 8.8, y: -66.8, scaleX: 1.17, scaleY: 1.19 }),
  nearBunch: onFace(x, y, { ...bunch, x: 90, y: -62, scaleX: 0.9, skewY: 180, behind: 'eyes' }),
  farBunch: onFace(x, y, { ...bunch, x: -88, y: -62, scaleX: 0.72, behind: 'hair' }),
});

/** All of the same head in pieces. */
export const headInPieces = (x: number, y: number): Record<string, Part> => ({
  ...looseBunches(x, y),
  eyes: onFace(x, y, { show: 'Eyeblink002', x: 14, y: 13.4, scale: eyeSize, skewY: 180 }),
  farEye: onFace(x, y, { show: 'Eyebkink001', x: -47.7, y: 13.8, scale: eyeSize, behind: 'eyes' }),
  nose: onFace(x, y, { show: 'Symbolsdfsdf', x: -26, y: 30, behind: 'mouth' }),
  farBlush: onFace(x, y, { show: 'hvjhjvjghjghj', x: -65, y: 37, behind: 'nose' }),
  nearBlush: onFace(x, y, { show: 'cgjhgjhgjhgj', x: 36, y: 39, behind: 'farBlush' }),
  face: { show: 'baby_facecopy', x: x - 0.7, y: y - 1.6 },
  ear: onFace(x, y, { show: 'ghcfhfh', x: 73, y: 21, behind: 'nearForearm' }),
});

/** The blanket over her lap and legs. */
clip('dfgdfg', { frames: 2, layers: [{ show: '_37', x: -94, y: -70, scale: 0.777 }] });
