// Tivvy's eyes from the front once she can wear make-up. Lashes, liner and shadow each blink by themselves and show the
// chosen shade in every state of the lids.

import type { Key, Layer, Plan, Script } from '../../kit/plan.ts';
import type { Cosmetic } from '../game.ts';
import { clip, clips } from '../symbols.ts';
import { type Brow, brows, following, type Glance, nose, openMask, pair, pupils, type Steps, tears } from './eyes.ts';

interface Stage {
  name: string;
  show: string;
  x?: number;
  y?: number;
  /** From which frames of a blink it is there, and from which it is not. */
  on: readonly number[];
  off: readonly number[];
  /** On these frames it makes sure of the chosen shade. */
  sure: readonly number[];
}

const blinkLength = 40;

/** A make-up that blinks: one layer for each state of the lids. */
export function blinking(cosmetic: Cosmetic, stages: readonly Stage[], blinks = 1): Plan {
  const scripts: Record<number, Script> = {};
  const layers = stages.map(({ name, on, off, sure, ...place }): Layer => {
    const keys: Record<number, Key> = {};
    for (let start = 0; start < blinks * blinkLength; start += blinkLength) {
      for (const frame of on) keys[start + frame] = { on: true };
      for (const frame of off) keys[start + frame] = { on: false };
      for (const frame of sure) {
        scripts[start + frame] = (me, game) => me.part(name).stopAt(game[`current${cosmetic}`] || `${cosmetic}0`);
      }
    }
    return { name, ...place, on: false, keys };
  });
  return { frames: blinks * blinkLength, layers, scripts };
}

clip(
  'Eyelid_q',
  blinking('Mascara', [
    { name: 'lid1', show: 'juyuyu', on: [0, 12], off: [6], sure: [0, 1, 12, 13, 14] },
    { name: 'lid2', show: 'eyel02', on: [6], off: [9], sure: [6, 7] },
    { name: 'lid3', show: 'eyel03', on: [9], off: [12], sure: [9, 10] },
  ]),
);
/** The same for eyes that blink twice in a round. */
clip('Eyelid_qcopy', {
  ...blinking(
    'Mascara',
    [
      { name: 'lid1', show: 'juyuyu', on: [0, 12], off: [6], sure: [0, 12] },
      { name: 'lid12', show: 'eyel02', on: [6], off: [9], sure: [6] },
      { name: 'lid13', show: 'eyel03', on: [9], off: [12], sure: [9] },
    ],
    2,
  ),
  frames: 79,
});
clip(
  'Eyelinercopy',
  blinking(
    'EyeLiner',
    [
      { name: 'liner', show: 'eyeliner2', on: [0, 12], off: [6], sure: [0, 12] },
      { name: 'liner1', show: 'eyeliner3', on: [6], off: [9], sure: [6] },
      { name: 'liner2', show: 'eyeliner4', y: 8.1, on: [9], off: [12], sure: [9] },
    ],
    2,
  ),
);
clip(
  'Eyeliner',
  blinking('EyeLiner', [
    { name: 'liner1', show: 'eyeliner2', on: [0, 12], off: [6], sure: [0, 1, 12, 13] },
    { name: 'liner2', show: 'eyeliner3', on: [6], off: [9], sure: [6, 7] },
    { name: 'liner3', show: 'eyeliner4', y: 8.1, on: [9], off: [12], sure: [9, 10] },
  ]),
);
clip(
  'eyeshadow21',
  blinking(
    'EyeShadow',
    [
      { name: 'shadow1', show: 'eyes01', on: [6], off: [9], sure: [6, 7] },
      { name: 'shadow2', show: 'eyes02', on: [9], off: [12], sure: [9, 10] },
    ],
    2,
  ),
);
clips(
  ['eyeshadow21copy4', 'eyeshadow21copy3'],
  blinking('EyeShadow', [
    { name: 'shadow1', show: 'eyes01', on: [6], off: [9], sure: [6] },
    { name: 'shadow2', show: 'eyes02', on: [9], off: [12], sure: [9] },
  ]),
);

interface Look {
  frames?: number;
  gaze?: readonly [x: number, y: number];
  glance?: Glance;
  brow?: Brow;
  dips?: Steps;
  /** The shadow on the closing lids. */
  blinkShadow?: string;
  lashes?: string;
  liner?: string;
  /** Whether liner and shadows can be reached by name, besides the lashes. */
  named?: boolean;
  tears?: boolean;
  scripts?: Plan['scripts'];
}

/** Whatever lies on an eye stands about the middle of the eyeball. */
export const onEyes = (show: string, scale = 0.8): Layer[] => pair(show, [-28.4, 8.7], [22.1, 8.6], { scale });
/** Lids reach around the eyeball. */
export const lidsOnEyes = (show: string): Layer[] => onEyes(show, 0.86);

/** Names for the part of her right eye, on the left of the screen, and of her left one. */
export const naming = (layers: readonly Layer[], right: string, left: string): Layer[] =>
  layers.map((layer, eye) => ({ ...layer, name: eye ? left : right }));

/** Eyes that carry her make-up. */
export function madeUpEyes(look: Look = {}): Plan {
  const { frames = 40, gaze = [0, 0], glance = {}, brow = 'calm', dips = {}, blinkShadow = 'eyeshadow21' } = look;
  const liner = onEyes(look.liner ?? 'Eyeliner');
  return {
    frames,
    scripts: look.scripts,
    layers: [
      ...(look.tears ? tears : []),
      ...brows(brow, dips),
      ...naming(onEyes(look.lashes ?? 'Eyelid_q'), 'eyeLidR', 'eyeLidL'),
      ...(look.named ? naming(liner, 'EyelinerR', 'EyelinerL') : liner),
      ...lidsOnEyes(blinkShadow),
      ...following(gaze[1]),
      ...underEyes,
      ...pupils(gaze, glance, openMask),
      ...eyeballs,
      ...(look.named ? naming(openShadows, 'shadow2R', 'shadow2L') : openShadows),
      nose,
    ],
  };
}

/** Under the make-up lies the bare eye, front to back: the lower lid, the pupil, the eyeball. */
export const underEyes: Layer[] = [-38, 12].map((x) => ({
  show: 'Bitmap307',
  x,
  y: 17,
  scaleX: 0.33,
  scaleY: 0.423,
}));
export const eyeballs = pair('Bitmap308', [-45.2, -5.7], [38.9, -5.8], { scaleX: 0.33, scaleY: 0.341 });
/** The eye shadow around the open eyes. */
export const openShadows: Layer[] = [
  { show: 'eyeshadow2', x: -30, y: 3.4 },
  { show: 'eyeshadow1', x: 24, y: 3.4 },
];

clip(
  'Eyefrontblinkm',
  madeUpEyes({
    named: true,
    dips: { 6: 0.5, 9: 1.5, 12: 0 },
    scripts: {
      0: (me, game) => {
        for (const side of ['shadow2L', 'shadow2R']) me.part(side).stopAt(game.currentEyeShadow || 'EyeShadow0');
      },
    },
  }),
);

const earlyDips: Steps = { 4: 1.8, 6: 2.5, 10: 0 };
const aside = { named: true, dips: earlyDips, blinkShadow: 'eyeshadow21copy4' };
clip('Eyefrontblinkm_look_vir', madeUpEyes({ ...aside, gaze: [-5.7, -1.6] }));
clip('Eyefrontblinkmlookrightcopy', madeUpEyes({ ...aside, gaze: [-2.1, 4.3] }));

/** She hums, looks up and blinks twice. */
clip(
  'Eyefrontblinkhandfold',
  madeUpEyes({
    frames: 80,
    gaze: [3.6, -5],
    lashes: 'Eyelid_qcopy',
    liner: 'Eyelinercopy',
    dips: { 6: 1.8, 9: 2.5, 12: 0, 46: 1.8, 49: 2.5, 52: 0 },
  }),
);

const lookAbout: Glance = {
  16: [-0.9, -2.1],
  19: [-3.3, -3.3],
  29: [-1.5, -2.7],
  32: [-0.3, -0.6],
  42: [1.8, 0.6],
  46: [3, 3.6],
  57: [2.7, 1.5],
  60: [0.3, 0],
};
const slightDips: Steps = { 4: 0.6, 7: 1.2, 10: 0 };
clip('Eyewatchblinkm', madeUpEyes({ frames: 73, glance: lookAbout, dips: earlyDips }));
clip('Babyst4happyteennssmekup', madeUpEyes({ frames: 73, glance: lookAbout, brow: 'worried', dips: slightDips }));
clip('Babyst4happyteesobmakeup', madeUpEyes({ brow: 'worried', dips: slightDips, tears: true }));

/** For her small figure: open, still, and as large as a face shows them. */
const large = 1.387;
const enlarged = ({ x = 0, y = 0, scale = 1, scaleX = scale, scaleY = scale, ...layer }: Layer): Layer => ({
  ...layer,
  x: x * large,
  y: y * large,
  scaleX: scaleX * large,
  scaleY: scaleY * large,
});
clip('eyeshint', {
  layers: [
    ...brows('calm', {}),
    ...naming(onEyes('juyuyu'), 'lid1', 'lid1_1'),
    ...naming(onEyes('eyeliner2'), 'liner1', 'liner1_1'),
    ...underEyes,
    ...pupils([0, 0], {}),
    ...eyeballs,
    ...naming(openShadows, 'shadow2R', 'shadow2L'),
    nose,
  ].map(enlarged),
});
