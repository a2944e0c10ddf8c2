// Tivvy's hands and arms. Each clip is a set of shapes, one a frame: a pose holds the frame that it needs and picks
// another one when the gesture changes.

import { list } from '../../kit/list.ts';
import type { Layer } from '../../kit/plan.ts';
import { touchable } from '../art/art.ts';
import { clip, clips } from '../symbols.ts';
import type { Build, Looks, Part } from './figure.ts';
import { type HandPicture, handPictures } from './hand-pictures.ts';

const at = (show: string, x: number, y: number, scale = 0.3, more: Layer = {}): Layer => ({
  show,
  x,
  y,
  scale,
  ...more,
});

/** The shapes of `c_finger1_1` by what they do. */
export const hand = {
  resting: 0,
  admiring: 1,
  reaching: 2,
  loose: 3,
  letting: 4,
  waiting: 5,
  flat: 6,
  thinking: 7,
  besideFace: 8,
  atChest: 9,
  onCheek: 10,
  dancing: 11,
  fist: 12,
  framing: 13,
  laidOn: 14,
  gripping: 15,
  wagging: 16,
  spread: 17,
  offering: 18,
  waving: 20,
  aroundGlass: 21,
  pointing: 22,
  ribbonStick: 24,
  snapping: 25,
  warning: 26,
  inMirror: 32,
  shouting: 33,
};

/** A shape that hangs from her wrist, turned about it. */
const hung = (show: keyof typeof handPictures, more: Layer = {}): Layer => {
  const { wrist, scale = 0.3 }: HandPicture = handPictures[show];
  return { show, x: 6.3, y: -14.2, pivotX: wrist[0], pivotY: wrist[1], scale, ...more };
};

const shapes = [
  hung('_8'),
  hung('_179'),
  hung('_258'),
  hung('_257'),
  hung('_255'),
  hung('_178'),
  hung('_336', { turn: -90 }),
  hung('_263', { turn: -90 }),
  hung('_264'),
  hung('_259'),
  hung('_174'),
  hung('_16'),
  hung('_157'),
  hung('_338'),
  hung('_340'),
  hung('_156'),
  hung('_333'),
  hung('_339'),
  hung('_158'),
  null,
  hung('_161'),
  hung('_346'),
  hung('efwe'),
  [at('_322', -1, -5), at('_321', -4.3, 86.1, 0.445, { turn: -83.8 }), at('_323', 2, -15)],
  [hung('_156', { turn: 90 }), at('_321', -77, -20.9, 0.445)],
  hung('_265', { skewX: 45, skewY: -135 }),
  hung('_576'),
  null,
  hung('_265'),
  hung('_16', { skewX: 21.7, skewY: -158.3 }),
  hung('_319'),
  hung('_339', { turn: -15 }),
  hung('Bitmap148'),
  hung('Hand4456'),
];
clips(['c_finger1_1', 'c_finger1copy2', 'c_finger1copy3'], { pages: shapes });

/** How many times larger each shape is shown than a hand that hangs at her side. */
export const handSizes: Readonly<Record<number, number>> = Object.fromEntries(
  shapes.flatMap((shape, frame) => {
    const [layer] = list(shape);
    const { larger }: Partial<HandPicture> = handPictures[layer?.show as keyof typeof handPictures] ?? {};
    return larger ? [[frame, larger]] : [];
  }),
);

// Whoever makes a wish at the globe neither points nor shouts.
clip('c_finger1', { pages: { ...shapes, [hand.pointing]: null, [hand.shouting]: null } });

/** A hand at the end of a rim: its fingers go behind what it holds, and its thumb lies before it. */
export const atRim = { behindRim: 'hand behind a rim', thumb: 'thumb over a rim' } as const;
clip(atRim.behindRim, { layers: [hung('handBehindRim', { scale: 0.39 })] });
clip(atRim.thumb, { layers: [hung('thumbOverRim', { scale: 0.39 })] });

/** The thumb of such a hand, for as long as it holds something: that lies between the two. */
export function thumbOf(build: Build, side: 'right' | 'left', when: Part): Looks {
  const { sizes, mode, start, ...place } = build[`${side}Hand`]!;
  return { [`${side}Thumb`]: { ...place, show: atRim.thumb, ...when, rides: `${side}Hand` } };
}

/** Both upper arms without their shoulders, for arms that are raised before her face: those stay behind what she wears. */
export const withoutShoulder = { rightArm: 'rightArmWithoutShoulder', leftArm: 'leftArmWithoutShoulder' } as const;
clip(withoutShoulder.rightArm, { layers: [{ show: 'babyhand02copy_1', mask: 'M-40-9H40V50H-40z' }] });
clip(withoutShoulder.leftArm, { layers: [{ show: 'Babyhand01copy_1', mask: 'M-40-15H40V50H-40z' }] });

const lowerArm = at('_7', -13, -27);
clip('hand1', { pages: [lowerArm, at('_17', -13, -27), at('_337', -14, -21)] });
clip('hand', { pages: { 1: lowerArm, 2: null, 7: at('_73', -13, -27, 0.296) } });

clip('c_finger', {
  pages: {
    0: hung('_8'),
    2: hung('_258'),
    3: hung('_257'),
    13: { show: '_67', centred: true, scaleX: 0.349, scaleY: 0.367, skewY: 180 },
    15: { show: '_79', centred: true, scale: 0.3 },
    16: { show: '_77', centred: true, scale: 0.3 },
    23: { show: '_76', centred: true, scale: 0.194 },
    25: [
      { show: 'Bitmap130', centred: true, scale: 0.25 },
      { role: 'showel', show: 'mc_showelcopy', scale: 1.306, turn: -42 },
      { show: 'Bitmap129', centred: true, scale: 0.25 },
    ],
    26: { show: '_80', centred: true, scale: 0.3 },
  },
});

// In three-quarter view an elbow lies at (0, -20) and a wrist at (0, -14), whatever shape is shown.
const turnedWrist = { x: 0, y: -14 };

const turned = (show: string, scale = 0.3): Layer => ({ show, centred: true, scale });

clip('bhand', {
  pages: [
    { ...at('_17', -11.9, -21), scaleX: 0.276, scaleY: 0.289, skewX: 3.2, skewY: 3.2 },
    turned('_35'),
    null,
    turned('_34'),
  ],
});

const remote: Layer[] = [
  { ...turned('_56', 0.098), turn: -90 },
  { show: 'mc_tvremote', turn: -99.2, scaleX: 1.8, scaleY: 1.35 },
  { ...turned('_57', 0.206), turn: -90 },
];
/** The shapes of `bpaw`, in three-quarter view. */
export const turnedHand = {
  holdingTablet: 8,
  fist: 12,
  near: 17,
  far: 19,
  complaining: 22,
  knowing: 24,
  remote: 25,
};
clip('bpaw', {
  frames: 28,
  pages: {
    0: hung('_8', { scale: 0.247, ...turnedWrist, skewY: 180 }),
    1: hung('_257', { scale: 0.24, ...turnedWrist, turn: -94.5 }),
    8: turned('_51'),
    12: turned('_26'),
    17: turned('_33'),
    19: turned('_32'),
    20: turned('_53', 0.202),
    22: turned('_66', 0.201),
    24: turned('_67'),
    25: remote,
  },
});

clip('mc_tvremote', {
  layers: [touchable('M-24-7h48v14h-48z'), { show: '_55', centred: true, scale: 0.196 }],
  whole: true,
});
clip('mc_showelcopy', {
  layers: [touchable('M-60-14h120v28h-120z'), { show: '_457', centred: true, scale: 0.444 }],
  whole: true,
});
