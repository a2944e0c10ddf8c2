// Tivvy's eyes from the front once she can wear make-up. Lashes, liner and shadow lie on the eyeball, each in a clip that shows
// the chosen shade in every state of the lids.

import type { Layer, Plan } from '../../kit/plan.ts';
import { clip, clips } from '../symbols.ts';
import {
  about,
  before,
  bothEyes,
  browOf,
  drawn,
  type Eye,
  front,
  type Gaze,
  inHead,
  type Lids,
  type Look,
  nose,
  openings,
  type Piece,
  put,
  type Side,
  withLids,
} from './eyes.ts';

// What lies on the lids, while they are open, half closed and shut

export const blinks = {
  once: { 6: 'half', 9: 'shut', 12: 'open' },
  twice: { 6: 'half', 9: 'shut', 12: 'open', 46: 'half', 49: 'shut', 52: 'open' },
  // Whoever has just found something looks at it for long before she blinks.
  late: { 34: 'half', 37: 'shut', 40: 'open' },
} as const satisfies Record<string, Gaze['blink']>;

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
blinking(['Eyelid_q'], 40, blinks.once, lashes, 'lid1', 'lid2', 'lid3');
blinking(['Eyelid_qcopy'], 79, blinks.twice, lashes, 'lid1', 'lid12', 'lid13');
blinking(['Eyelid_qcopy2', 'Eyelid_qcopy3'], 42, blinks.late, lashes, 'lid1', 'lid2', 'lid3');
blinking(['Eyeliner'], 40, blinks.once, liner, 'liner1', 'liner2', 'liner3');
blinking(['Eyelinercopy'], 80, blinks.twice, liner, 'liner', 'liner1', 'liner2');
blinking(['Eyelinercopy2', 'Eyelinercopy3'], 42, blinks.late, liner, 'liner1', 'liner2', 'liner3');
blinking(['eyeshadow21'], 80, blinks.twice, shadow, 'shadow1', 'shadow2');
blinking(['eyeshadow21copy4', 'eyeshadow21copy3'], 40, blinks.once, shadow, 'shadow1', 'shadow2');
blinking(['eyeshadow21copy', 'eyeshadow21copy2'], 42, blinks.late, shadow, 'shadow1', 'shadow2');
// Lids that stay shut
clips(['Eyelid_qcopy4', 'Eyelid_qcopy5'], { layers: [{ name: 'lid3', show: lashes.shut }] });
clip('Eyelinercopy4', { layers: [{ name: 'liner3', show: liner.shut }] });
clip('eyeshadow21copy5', { layers: [{ name: 'shadow2', show: shadow.shut }] });

// The eyes

/** Whatever lies on an eye stands about the middle of the eyeball. */
export const onEye: Piece = { x: -0.2, y: -0.4, scale: 0.8 };
/** Lids reach around it. */
export const onLid: Piece = { ...onEye, scale: 0.86 };

/** The eye shadow around an open eye. */
export const shadowAround = (side: Side, name = `shadow2${'RL'[side]}`): Piece => ({
  name,
  show: side ? 'eyeshadow1' : 'eyeshadow2',
  x: -0.3,
  y: -5.6,
});

interface MadeUp extends Partial<Omit<Eye, 'pupil'>> {
  /** Lashes, liner and the shadow on the closing lid, if they blink. */
  lids?: readonly [lashes: string, liner: string, shadow: string];
  pupil?: Layer;
  wide?: boolean;
}
/** An eye under all that it wears. */
export function madeUp(
  side: Side,
  { lids, wide, pupil, over = [], under = [shadowAround(side)], ...eye }: MadeUp,
): Eye {
  const [own, mode] = ['RL'[side], 'synched'] as const;
  return {
    brow: browOf({}),
    ...eye,
    over: [
      ...over,
      lids && { ...onEye, mode, name: `eyeLid${own}`, show: lids[0] },
      lids && { ...onEye, mode, name: `Eyeliner${own}`, show: lids[1], ...(wide && { y: -1.4, scale: 0.84 }) },
      lids && { ...onLid, mode, show: lids[2] },
      { show: 'Bitmap307', centred: true, y: 13.8, scaleX: 0.33, scaleY: 0.423 },
    ],
    // Wide eyes narrow as they blink.
    pupil: {
      show: 'Symbol__G4',
      ...pupil,
      opening: { open: inHead(openings[wide ? 'wide' : 'open']), half: inHead(openings.open) },
    },
    under: [
      wide && { ...drawn, show: 'ballWide', lids: 'open' },
      { show: 'Bitmap308', centred: true, x: -0.2, scaleX: 0.33, scaleY: 0.341 },
      ...under,
    ],
  };
}

interface MadeUpLook extends Look {
  /** What lies on the lids of her right eye and of her left one. */
  lids?: Readonly<Record<Side, MadeUp['lids']>>;
}
const both = (...lids: NonNullable<MadeUp['lids']>) => [lids, lids] as const;

/** Eyes that carry her make-up. */
function madeUpEyes({ lids = both('Eyelid_q', 'Eyeliner', 'eyeshadow21'), ...look }: MadeUpLook): Plan {
  const eye = (side: Side) => madeUp(side, { brow: browOf(look), over: before(look, side), lids: lids[side] });
  return {
    frames: look.frames ?? 40,
    // All else begins anew with each blink, and finds its shade.
    scripts: {
      0: (me, game) => {
        for (const shadow of ['shadow2L', 'shadow2R']) me.part(shadow).stopAt(game.currentEyeShadow || 'EyeShadow0');
      },
    },
    layers: bothEyes(eye, { blink: blinks.once, ...look }),
  };
}

const looks: Readonly<Record<string, MadeUpLook>> = {
  Eyefrontblinkm: {},
  Eyefrontblinkm_look_vir: { gaze: [-5.7, -1.6] },
  Eyefrontblinkmlookrightcopy: { gaze: [-2.1, 4.3] },
  Eyefrontblinkm_look_down: { gaze: [0, 3.1] },
  Eyefrontblinkmlookright: { gaze: [-4.3, 3.4] },
  Eyefrontblinkmlookleft: { gaze: [4.3, 1.7] },
  eyesAtBin: { gaze: [-5, 2.6] },
  Eyefrontblinkmcopy4: { gaze: [5.8, -1.8] },
  Eyefrontblinkmcopy3: { gaze: [-5.5, 0.3] },
  Eyefrontblinkmcopy2: { gaze: [-5.6, -2], brow: 'worried' },
  Eyefrontblinkm_look_at_up: { gaze: [-3.7, -6.1] },
  Eyefrontblinkcopy9: { gaze: [-5, -1.4], frowns: 5 },
  Eyewatchblinkm: { ...about },
  Babyst4happyteennssmekup: { ...about, brow: 'worried' },
  Babyst4happyteesobmakeup: { brow: 'worried', tears: true },
  // She hums, looks up and blinks twice.
  Eyefrontblinkhandfold: {
    frames: 80,
    blink: blinks.twice,
    gaze: [3.6, -5],
    lids: both('Eyelid_qcopy', 'Eyelinercopy', 'eyeshadow21'),
  },
  Eyefrontblinkm_tense_closed: {
    frames: 1,
    blink: {},
    brow: 'tense',
    lids: [
      ['Eyelid_qcopy4', 'Eyelinercopy4', 'eyeshadow21copy5'],
      ['Eyelid_qcopy5', 'Eyelinercopy4', 'eyeshadow21copy5'],
    ],
  },
  // Her gaze glides to the bubbles, or to the piccolo, and rests there.
  Eyefrontblinkmlookprop_bubble: {
    blink: blinks.late,
    gaze: [-4.4, 0],
    glances: { 25: [4.4, 2.6] },
    glides: true,
    lids: both('Eyelid_qcopy3', 'Eyelinercopy3', 'eyeshadow21copy2'),
  },
  Eyefrontblinkmlookprop_bubble1: {
    blink: blinks.late,
    gaze: [0, 2.3],
    lids: both('Eyelid_qcopy3', 'Eyelinercopy2', 'eyeshadow21copy2'),
  },
  Eyefrontblinkmlook_picolo_music: {
    frames: 42,
    blink: blinks.late,
    gaze: [3.4, 2.6],
    glances: { 25: [-8.2, -2.6] },
    glides: true,
    lids: [
      ['Eyelid_qcopy2', 'Eyelinercopy2', 'eyeshadow21copy'],
      ['Eyelid_qcopy3', 'Eyelinercopy3', 'eyeshadow21copy2'],
    ],
  },
};
for (const [name, look] of Object.entries(looks)) clip(name, madeUpEyes(look));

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
