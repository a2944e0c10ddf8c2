// What Duvad has besides her figure: eyes for every mood, a mouth that talks, the crown that she won back, and the legs on
// which she comes flying.

import type { Plan } from '../../../../kit/plan.ts';
import type { Outline } from '../../../../kit/still.ts';
import { shades } from '../../../art/art.ts';
import type { Act } from '../../../characters/act.ts';
import { arms, duvads } from '../../../characters/fairies/acts.ts';
import { duvad, duvadEyes } from '../../../characters/fairies/duvad.ts';
import { fairyEyes, type Look } from '../../../characters/fairies/eyes.ts';
import { mouths } from '../../../characters/fairies/mouths.ts';
import { type Build, type Part, still } from '../../../characters/figure.ts';
import { bothHands } from '../../../characters/reach.ts';
import { hung, partsBehind, resting } from '../../../characters/rig.ts';
import { clip, clips, loops } from '../../../symbols.ts';

// Eyes. Her faces show them mirrored: what looks to the right here looks to the left on her.

/** To one side and then to the other, after the blink. */
const about: Look = {
  frames: 80,
  glances: { 23: -1.4, 24: -2.4, 39: 0, 51: 2.4, 52: 4, 67: 2.4, 68: 0 },
};
fairyEyes('kgirleyeswatch', duvadEyes, about);
fairyEyes('duvadCarefreeEyes', { ...duvadEyes, carefree: true }, { raised: 2 });
fairyEyes('kgirleyeswatchtense', duvadEyes, { ...about, worried: true });
export const duvadLooksAside = 'kgirleyescopy3';
fairyEyes(duvadLooksAside, duvadEyes, { gaze: [8.2, 1.1] });
fairyEyes('kgirleyessob', duvadEyes, { worried: true, tears: 'teardropcopy' });

const [closed, half, wide] = [
  { show: '_583', x: -15, y: -6, scale: 0.3 },
  { show: '_584', x: -13, y: -7, scaleX: 0.307, scaleY: 0.31 },
  { show: '_201', x: -19, y: -9, scaleX: 0.345, scaleY: 0.315, skewX: -5.4 },
];
clip('mokaylacopy', {
  frames: 17,
  pages: { 0: closed!, 4: half!, 8: closed!, 11: wide! },
  bounds: [-15, -6, 29.1, 13.8],
});

// Her crown

const light: Outline = {
  path: 'M0-32.6C2-6 6-2 41.900 0C6 2 2 6 0 32.600C-2 6-6 2-41.900 0C-6-2-2-6 0-32.600z',
  fill: shades([0, 0], [0, 0, 42], '#ffffff', [0.3, '#ffffffd0'], '#ffffff00'),
};
clip('fgchfghfhfghgfhgh', { layers: [{ draw: [light], scale: 2.154 }] });
loops('cfghcghfghfghfgh', {
  show: 'fgchfghfhfghgfhgh',
  keys: { 6: { x: 11.4, y: 6.9, turn: 68.9, scale: 1.44 }, 14: { x: 0, y: 0, turn: 0, scale: 1 } },
});
const glint = { show: 'cfghcghfghfghfgh', scale: 0.094 };
const duvadsCrown = 'cronnnnnyellow';
export const crownedHead = 'HEADKAYLAcrown';
clip(duvadsCrown, {
  layers: [
    // Not on its points: before a pale sky they would be gone.
    { ...glint, x: 14, y: -5, skewY: 180 },
    { ...glint, x: -26, y: -3, skewY: 180 },
    { ...glint, x: -7, y: -7, scale: 0.12 },
    { show: '_581', x: -34.4, y: -17.4, scaleX: 0.162, scaleY: 0.164 },
  ],
});
clip(crownedHead, {
  layers: [
    { show: duvadsCrown, x: 0.7, y: -40.2 },
    { show: '_630', x: -41, y: -37, scale: 0.3 },
  ],
});

/** The crown by itself, where she wears it. */
export const crownWorn: Part = { show: duvadsCrown, x: 0.6, y: -101, rides: 'head' };

export const crowned: Build = { ...duvad, head: { ...duvad.head, show: crownedHead } };

/** Dazoz stands close beside her, and wants to see the crown, too. */
export const folded = { wings: { scale: 0.68 } } as const;
/** Whoever lifts the crown off her head has both forearms beside her face, and not before it. */
export const giving = partsBehind(resting(duvad, folded), 'head', 'leftForearm', 'rightForearm');
/** The crown before her, and a hand at each end of its rim. */
export const byItsRim = (x: number, y: number) =>
  ({ crown: [x, y], ...bothHands(-38.5, y + 3.5, { turn: -60 }, x) }) as const;
export const gives = { head: { turn: -9, x: -4 }, body: { turn: -3 }, ...byItsRim(-14, 24) } as const;

/** When she has given it away, she stands as upright as she did then. */
export const looksOn: Act = { ...duvads.listens, height: { ...duvads.listens.height, head: { turn: 6 }, ...folded } };

/** Free at last. */
export const stretched = { head: { turn: 6, y: -3 }, body: { y: -4 }, ...arms([-96, -118], [96, 118]) };

// Her legs in the air: below the gown little of them can be seen.

const bone = (top: number, bottom: number, long: number): Plan => {
  const round = (wide: number, y: number, over: number) => `C${-wide} ${over} ${wide} ${over} ${wide} ${y}`;
  const path = `M${-top} ${-long}${round(top, -long, -long - top * 1.3)}L${bottom} ${long}${round(-bottom, long, long + bottom * 1.3)}z`;
  const fill = shades([-6, 0], [6, 0], '#ffeada', [0.6, '#ffdcc2'], '#f8bf9e');
  return { layers: [{ draw: [{ path, fill, line: '#b9694c', width: 2.2 }] }] };
};
clips(['kleg', 'kleg2'], bone(6.4, 5.4, 12));
clip('kleg3', bone(5.4, 3.9, 13));

/** Laced over the instep; it points to the left of the screen. */
const shoe: readonly Outline[] = [
  {
    path: 'M-4-6C-4.500 0-7 2.500-12 4C-17 5.500-17 10-12.500 10.200H1.500C6 10.200 6 2 4.500-6Q0-3.500-4-6z',
    fill: shades([-12, -4], [6, 10], '#ffb0a8', '#e0566a'),
    line: '#a8394c',
    width: 1.7,
  },
  { path: 'M-6 1L1-1M-8 3.600L1 2', line: '#ffe3dc', width: 1.4 },
];
clips(['shoeszozoda', 'shoeszozoda2'], { layers: [{ draw: shoe }] });

const thigh: Part = { show: 'kleg', x: 7.4, y: 57.2, scale: 0.773, turn: 2.5, rides: 'body' };
const shin: Part = { show: 'kleg3', scale: 0.773 };
const { legs, wings, ...figure } = crowned;

/** In the air, where her legs swing, and nothing troubles her. */
export const duvadFlying: Build = {
  ...figure,
  eyes: { ...duvad.eyes, show: 'duvadCarefreeEyes' },
  mouth: { ...duvad.mouth, ...still(mouths.duvad.laughing) },
  leftThigh: hung([7, 48], thigh),
  rightThigh: hung([-9, 47], { ...thigh, show: 'kleg2', x: -10.3, y: 56.1, turn: -7.4 }),
  rightFoot: hung([-13, 87], { show: 'shoeszozoda', x: -13.4, y: 89.2, scale: 0.8, rides: 'rightLeg' }),
  leftFoot: hung([8, 87], { show: 'shoeszozoda2', x: 7.5, y: 88.9, scale: 0.8, rides: 'leftLeg' }),
  leftLeg: hung([8, 66], { ...shin, x: 8.3, y: 76.1, rides: 'leftThigh' }),
  rightLeg: hung([-12, 66], { ...shin, x: -12.5, y: 76.4, rides: 'rightThigh' }),
  wings: wings!,
};
