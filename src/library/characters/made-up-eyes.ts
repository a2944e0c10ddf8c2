// Tivvy's eyes from the front once she can wear make-up. Lashes, liner and shadow each blink by themselves and show the
// chosen shade in every state of the lids.

import type { Layer, Plan } from '../../kit/plan.ts';
import type { Page } from '../album.ts';
import { clip, clips } from '../symbols.ts';
import { about, brows, following, type Look, nose, pair, pupils, stillBrows, tears } from './eyes.ts';

// What lies on the lids, while they are open, half closed and shut

const blinks: Readonly<Record<string, readonly (readonly [half: number, shut: number, open: number])[]>> = {
  once: [[6, 9, 12]],
  twice: [
    [6, 9, 12],
    [46, 49, 52],
  ],
  // Whoever has just found something looks at it for long before she blinks.
  late: [[34, 37, 40]],
};
const worn = (names: string | readonly string[], frames: number, when: string, lids: readonly [Page, Page, Page]) => {
  const pages = blinks[when]!.flatMap(([half, shut, open]) => [
    [half, lids[1]],
    [shut, lids[2]],
    [open, lids[0]],
  ]);
  clips([names].flat(), { frames: frames, pages: { 0: lids[0], ...Object.fromEntries(pages) } });
};

const lashes = (open: string, half: string, shut: string): [Layer, Layer, Layer] => [
  { name: open, show: 'juyuyu' },
  { name: half, show: 'eyel02' },
  { name: shut, show: 'eyel03' },
];
const liner = (open: string, half: string, shut: string): [Layer, Layer, Layer] => [
  { name: open, show: 'eyeliner2' },
  { name: half, show: 'eyeliner3' },
  { name: shut, show: 'eyeliner4', y: 8.1 },
];
const shadow: [Page, Layer, Layer] = [null, { name: 'shadow1', show: 'eyes01' }, { name: 'shadow2', show: 'eyes02' }];

worn('Eyelid_q', 40, 'once', lashes('lid1', 'lid2', 'lid3'));
worn('Eyelid_qcopy', 79, 'twice', lashes('lid1', 'lid12', 'lid13'));
worn(['Eyelid_qcopy2', 'Eyelid_qcopy3'], 42, 'late', lashes('lid1', 'lid2', 'lid3'));
worn('Eyeliner', 40, 'once', liner('liner1', 'liner2', 'liner3'));
worn('Eyelinercopy', 80, 'twice', liner('liner', 'liner1', 'liner2'));
worn(['Eyelinercopy2', 'Eyelinercopy3'], 42, 'late', liner('liner1', 'liner2', 'liner3'));
worn('eyeshadow21', 80, 'twice', shadow);
worn(['eyeshadow21copy4', 'eyeshadow21copy3'], 40, 'once', shadow);
worn(['eyeshadow21copy', 'eyeshadow21copy2'], 42, 'late', shadow);
// Lids that stay shut
clips(['Eyelid_qcopy4', 'Eyelid_qcopy5'], { layers: [lashes('', '', 'lid3')[2]] });
clip('Eyelinercopy4', { layers: [liner('', '', 'liner3')[2]] });
clip('eyeshadow21copy5', { layers: [shadow[2]] });

// The eyes

/** Whatever lies on an eye stands about the middle of the eyeball. */
export const onEyes = (show: string, scale = 0.8): Layer[] => pair(show, [-28.4, 8.7], [22.1, 8.6], { scale });
/** Lids reach around the eyeball. */
export const lidsOnEyes = (show: string): Layer[] => onEyes(show, 0.86);

/** Names for the part of her right eye, on the left of the screen, and of her left one; and other symbols, if they differ. */
export const naming = (layers: readonly Layer[], right: string, left: string, shows: readonly string[] = []): Layer[] =>
  layers.map((layer, eye) => ({ ...layer, name: eye ? left : right, show: shows[eye] ?? layer.show }));

/** Under the make-up lies the bare eye, front to back: the lower lid, the pupil, the eyeball. */
export const underEyes: Layer[] = [-38, 12].map((x) => ({ show: 'Bitmap307', x, y: 17, scaleX: 0.33, scaleY: 0.423 }));
export const eyeballs = pair('Bitmap308', [-45.2, -5.7], [38.9, -5.8], { scaleX: 0.33, scaleY: 0.341 });
/** The eye shadow around the open eyes. */
export const openShadows: Layer[] = [
  { show: 'eyeshadow2', x: -30, y: 3.4 },
  { show: 'eyeshadow1', x: 24, y: 3.4 },
];

interface MadeUp extends Look {
  /** Her lashes and her liner, on the right eye and on the left one, and the shadow on the closing lids. */
  lids?: readonly [lashes: readonly [string, string], liner: readonly [string, string], shadow: string];
}
const usual = [['Eyelid_q', 'Eyelid_q'], ['Eyeliner', 'Eyeliner'], 'eyeshadow21'] as const;
const [blinksLate, lateShadow] = [blinks.late![0]!, 'eyeshadow21copy2'];

/** Eyes that carry her make-up. */
function madeUpEyes({ lids: [lashes, liner, shadow] = usual, ...look }: MadeUp): Plan {
  return {
    frames: look.frames ?? 40,
    // All else begins anew with each blink, and finds its shade.
    scripts: {
      0: (me, game) => {
        for (const shadow of ['shadow2L', 'shadow2R']) me.part(shadow).stopAt(game.currentEyeShadow || 'EyeShadow0');
      },
    },
    layers: [
      ...(look.tears ? tears : []),
      ...brows({ blink: [6, 9, 12], ...look }),
      ...naming(onEyes(''), 'eyeLidR', 'eyeLidL', lashes),
      ...naming(onEyes(''), 'EyelinerR', 'EyelinerL', liner),
      ...lidsOnEyes(shadow),
      ...following(look),
      ...underEyes,
      ...pupils(look),
      ...eyeballs,
      ...naming(openShadows, 'shadow2R', 'shadow2L'),
      nose,
    ],
  };
}

const looks: Readonly<Record<string, MadeUp>> = {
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
  Eyewatchblinkm: { frames: 73, gaze: about() },
  Babyst4happyteennssmekup: { frames: 73, gaze: about(), brow: 'worried' },
  Babyst4happyteesobmakeup: { brow: 'worried', tears: true },
  // She hums, looks up and blinks twice.
  Eyefrontblinkhandfold: {
    frames: 80,
    gaze: [3.6, -5],
    lids: [['Eyelid_qcopy', 'Eyelid_qcopy'], ['Eyelinercopy', 'Eyelinercopy'], 'eyeshadow21'],
  },
  Eyefrontblinkm_tense_closed: {
    frames: 1,
    brow: 'tense',
    lids: [['Eyelid_qcopy4', 'Eyelid_qcopy5'], ['Eyelinercopy4', 'Eyelinercopy4'], 'eyeshadow21copy5'],
  },
  // Her gaze glides to the bubbles, or to the piccolo, and rests there.
  Eyefrontblinkmlookprop_bubble: {
    blink: blinksLate,
    gaze: { 0: [-4.4, 0], 25: [0, 2.6] },
    glides: true,
    lids: [['Eyelid_qcopy3', 'Eyelid_qcopy3'], ['Eyelinercopy3', 'Eyelinercopy3'], lateShadow],
  },
  Eyefrontblinkmlookprop_bubble1: {
    blink: blinksLate,
    gaze: [0, 2.3],
    lids: [['Eyelid_qcopy3', 'Eyelid_qcopy3'], ['Eyelinercopy2', 'Eyelinercopy2'], lateShadow],
  },
  Eyefrontblinkmlook_picolo_music: {
    frames: 42,
    blink: blinksLate,
    gaze: { 0: [3.4, 2.6], 25: [-4.8, 0] },
    glides: true,
    lids: [['Eyelid_qcopy2', 'Eyelid_qcopy3'], ['Eyelinercopy2', 'Eyelinercopy3'], lateShadow],
  },
};
for (const [name, look] of Object.entries(looks)) clip(name, madeUpEyes(look));

/** For her small figure: open, still, and as large as a face shows them. */
const large = 1.387;
const enlarged = ({ x = 0, y = 0, scale = 1, scaleX = scale, scaleY = scale, mask, ...layer }: Layer): Layer => ({
  ...layer,
  x: x * large,
  y: y * large,
  scaleX: scaleX * large,
  scaleY: scaleY * large,
});
clip('eyeshint', {
  layers: [
    ...stillBrows,
    ...naming(onEyes('juyuyu'), 'lid1', 'lid1_1'),
    ...naming(onEyes('eyeliner2'), 'liner1', 'liner1_1'),
    ...underEyes,
    ...pupils({}),
    ...eyeballs,
    ...naming(openShadows, 'shadow2R', 'shadow2L'),
    nose,
  ].map(enlarged),
});
