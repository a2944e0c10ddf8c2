// All pairs of eyes that Tivvy has from the front, by where she looks: bare ones, and those she has once she can wear make-up.
// The eyes of her feelings stand in felt-faces.ts.

import type { Plan } from '../../kit/plan.ts';
import { iris } from '../art/tivvy.ts';
import { clip, clips } from '../symbols.ts';
import { type Gaze, type Lids, put, withLids } from './eyes.ts';
import { free, type Part } from './figure.ts';
import {
  bothEyes,
  eyes,
  front,
  type Look,
  type MadeUpLook,
  madeUp,
  madeUpEyes,
  nose,
  onEye,
  type Side,
} from './tivvys-eyes.ts';

/** After the blink to one side and to the other. */
export const about: Gaze = {
  frames: 73,
  glances: { 16: -1.3, 19: -3.8, 29: -2, 32: 0, 42: 1.7, 46: 3.4, 57: 1.9, 60: 0 },
};

/** Eyes that many clips show, by where she looks on the screen. */
export const bareEyes = {
  ahead: 'Eyefrontblink',
  up: 'Eyefrontblinkgrandapa',
  left: 'Eyefrontblinkcopy5',
  upLeft: 'Eyefrontblinkdownup',
  upRight: 'Eyefrontblinkcopy6',
  down: 'Eyefrontblinkcopy2',
  atFloor: 'Eyefrontblinkd1copy',
  downLeft: 'Eyefrontblinkcopy8',
  downRight: 'Eyefrontblinkcopy',
} as const;
/** The same with make-up. */
export const paintedEyes = {
  ahead: 'Eyefrontblinkm',
  left: 'Eyefrontblinkmcopy3',
  right: 'Eyefrontblinkmcopy4',
} as const;

const bare: Readonly<Record<string, Look>> = {
  [bareEyes.ahead]: {},
  Eyefrontblinkr: { gaze: [-5.5, 0.2] },
  Eyefrontblinkleft: { gaze: [5.6, -5.4] },
  Eyefrontblinklgrandpa: { gaze: [-4, -3.1] },
  [bareEyes.up]: { gaze: [-0.6, -6.5] },
  [bareEyes.upLeft]: { gaze: [-4.3, -6.6] },
  Eyefrontblinkdownupcopy: { gaze: [4, -8.3] },
  Eyefrontblinkd1: { gaze: [-4, 4.9] },
  [bareEyes.atFloor]: { gaze: [0, 4.5] },
  [bareEyes.downLeft]: { gaze: [-4.2, 2.4] },
  Eyefrontblinkcopy7: { gaze: [5.4, -1.7] },
  [bareEyes.upRight]: { gaze: [5.3, -3.8] },
  [bareEyes.left]: { gaze: [-5.1, -1.3] },
  Eyefrontblinkcopy4: { gaze: [0, 3.8] },
  [bareEyes.down]: { gaze: [-0.3, 4.8] },
  [bareEyes.downRight]: { gaze: [2.4, 3.6] },
  Babyst4happy1_1: about,
  Babyst4happyteennss_1: { ...about, brow: 'tense' },
  Eyefrontblinktense: { ...about, brow: 'worried' },
  QDeyesob_1: { brow: 'worried', tears: true },
  // She follows a butterfly, and looks from one flower to the next.
  Eyefrontblinklookbutterfly: {
    frames: 100,
    blink: { 89: 'half', 90: 'shut', 92: 'open' },
    gaze: [3.4, 0.8],
    glances: { 10: [1.8, -2.6], 19: [1.4, -7.3], 31: [-7.8, -7.5], 37: [-7.8, -7.5], 43: [-8.9, -5.2] },
    glides: true,
  },
  Eyefrontblinklookflowerr: {
    frames: 42,
    blink: { 36: 'half', 37: 'shut', 39: 'open' },
    gaze: [-3.1, 1.6],
    glances: { 25: [7.5, -0.9] },
    glides: true,
  },
};
for (const [name, look] of Object.entries(bare)) clip(name, eyes(look));
clips(['Symbol51', 'Symbol47', 'Tween3', 'Tween4'], {
  layers: [-24.8, 24.9].map((x) => ({ show: iris, x })),
});

/** It shrinks and swells, as a drop that is about to fall. */
const tearDrop = (show: string): Plan => ({
  frames: 13,
  layers: [{ show, y: 0.7, keys: { 6: { y: -0.5, scaleY: 0.69 }, 12: { y: 0.7, scaleY: 1 } } }],
});
clip('QDteardrop_1', tearDrop('eyedropshspe01'));
clip('sobingdrop', tearDrop('eyedropshspe01copy3'));

// With make-up: each blink has clips that show the chosen shades on the lids while they are open, half closed and shut

const once = {
  blink: { 8: 'half', 9: 'shut', 11: 'open' },
  worn: ['Eyelid_q', 'Eyeliner', 'eyeshadow21'],
} as const;
const twice = {
  blink: { ...once.blink, 48: 'half', 49: 'shut', 51: 'open' },
  worn: ['Eyelid_qcopy', 'Eyelinercopy', 'eyeshadow21'],
} as const;
/** Whoever has just found something looks at it for long before she blinks. */
export const late = {
  blink: { 36: 'half', 37: 'shut', 39: 'open' },
  worn: ['Eyelid_qcopy3', 'Eyelinercopy3', 'eyeshadow21copy2'],
} as const;
export const shut = { blink: { 0: 'shut' }, worn: ['Eyelid_qcopy5', 'Eyelinercopy4', 'eyeshadow21copy5'] } as const;

const lashes = { open: 'juyuyu', half: 'eyel02', shut: 'eyel03' };
const liner = { open: 'eyeliner2', half: 'eyeliner3', shut: 'eyeliner4' };
const shadow = { half: 'eyes01', shut: 'eyes02' };

/** Lids that go through a blink. Each state has its name, and begins anew with every round: so it finds another shade. */
export function blinking(
  clipNames: readonly string[],
  frames: number,
  blink: Gaze['blink'],
  shows: Partial<Record<Lids, string>>,
  ...names: string[]
) {
  const states = Object.keys(shows);
  const page = (lids: Lids) => (shows[lids] ? { show: shows[lids], name: names[states.indexOf(lids)] } : null);
  clips(clipNames, { frames, pages: withLids({ blink }, page) });
}
blinking(['Eyelid_q'], 40, once.blink, lashes, 'lid1', 'lid2', 'lid3');
blinking(['Eyelid_qcopy'], 79, twice.blink, lashes, 'lid1', 'lid12', 'lid13');
blinking(['Eyelid_qcopy2', 'Eyelid_qcopy3'], 42, late.blink, lashes, 'lid1', 'lid2', 'lid3');
blinking(['Eyeliner'], 40, once.blink, liner, 'liner1', 'liner2', 'liner3');
blinking(['Eyelinercopy'], 80, twice.blink, liner, 'liner', 'liner1', 'liner2');
blinking(['Eyelinercopy2', 'Eyelinercopy3'], 42, late.blink, liner, 'liner1', 'liner2', 'liner3');
blinking(['eyeshadow21'], 80, twice.blink, shadow, 'shadow1', 'shadow2');
blinking(['eyeshadow21copy4', 'eyeshadow21copy3'], 40, once.blink, shadow, 'shadow1', 'shadow2');
blinking(['eyeshadow21copy', 'eyeshadow21copy2'], 42, late.blink, shadow, 'shadow1', 'shadow2');
// Lids that stay shut
clips(['Eyelid_qcopy4', 'Eyelid_qcopy5'], { layers: [{ name: 'lid3', show: lashes.shut }] });
clip('Eyelinercopy4', { layers: [{ name: 'liner3', show: liner.shut }] });
clip('eyeshadow21copy5', { layers: [{ name: 'shadow2', show: shadow.shut }] });

/** Her lids come down a second time before she has looked about, and her eyes with them. */
const aboutPainted = { ...once, ...about, blink: twice.blink };

const withMakeUp: Readonly<Record<string, MadeUpLook>> = {
  [paintedEyes.ahead]: once,
  Eyefrontblinkm_look_vir: { ...once, gaze: [-5.7, -1.6] },
  Eyefrontblinkmlookrightcopy: { ...once, gaze: [-2.1, 4.3] },
  Eyefrontblinkm_look_down: { ...once, gaze: [0, 3.1] },
  Eyefrontblinkmlookright: { ...once, gaze: [-4.3, 3.4] },
  Eyefrontblinkmlookleft: { ...once, gaze: [4.3, 1.7] },
  eyesAtBin: { ...once, gaze: [-5, 2.6] },
  [paintedEyes.right]: { ...once, gaze: [5.8, -1.8] },
  [paintedEyes.left]: { ...once, gaze: [-5.5, 0.3] },
  Eyefrontblinkmcopy2: { ...once, gaze: [-5.6, -2], brow: 'worried' },
  Eyefrontblinkm_look_at_up: { ...once, gaze: [-3.7, -6.1] },
  Eyefrontblinkcopy9: { ...once, gaze: [-5, -1.4], frowns: 5 },
  Eyewatchblinkm: aboutPainted,
  Babyst4happyteennssmekup: { ...aboutPainted, brow: 'worried' },
  Babyst4happyteesobmakeup: { ...once, brow: 'worried', tears: true },
  // She hums and looks up.
  Eyefrontblinkhandfold: { ...twice, frames: 80, gaze: [3.6, -5] },
  Eyefrontblinkm_tense_closed: {
    ...shut,
    wornRight: ['Eyelid_qcopy4', 'Eyelinercopy4', 'eyeshadow21copy5'],
    frames: 1,
    brow: 'tense',
  },
  // Her gaze glides to the bubbles, or to the piccolo, and rests there.
  Eyefrontblinkmlookprop_bubble: { ...late, gaze: [-4.4, 0], glances: { 25: [4.4, 2.6] }, glides: true },
  Eyefrontblinkmlookprop_bubble1: {
    ...late,
    worn: ['Eyelid_qcopy3', 'Eyelinercopy2', 'eyeshadow21copy2'],
    gaze: [0, 2.3],
  },
  Eyefrontblinkmlook_picolo_music: {
    ...late,
    wornRight: ['Eyelid_qcopy2', 'Eyelinercopy2', 'eyeshadow21copy'],
    frames: 42,
    gaze: [3.4, 2.6],
    glances: { 25: [-8.2, -2.6] },
    glides: true,
  },
};
for (const [name, look] of Object.entries(withMakeUp)) clip(name, madeUpEyes(look));

/** Other eyes from some frame on. They begin shut, and when they open, she looks elsewhere. */
export const gaze = (shown: Readonly<Record<number, string>>): Part => ({
  shows: Object.fromEntries(
    Object.entries(shown).map(([frame, show]) => [frame, { ...free, show, start: show in withMakeUp ? 9 : 6 }]),
  ),
});

/** For her small figure: open, still, and as large as a face shows them. */
const size = 1.387;
const large = front.map(({ x, y, across = 1 }) => ({ x: x * size, y: y * size, across: across * size, down: size }));
const still = (side: Side) =>
  madeUp(side, {
    over: [
      { ...onEye, name: side ? 'lid1_1' : 'lid1', show: 'juyuyu' },
      { ...onEye, name: side ? 'liner1_1' : 'liner1', show: 'eyeliner2' },
    ],
  });
clip('eyeshint', { layers: [...bothEyes(still, {}, large), put({ x: 0, y: 0, across: size, down: size }, nose)] });
