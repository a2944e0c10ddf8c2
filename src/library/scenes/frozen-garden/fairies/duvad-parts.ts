// What Duvad has besides her figure: eyes for every mood, a mouth that talks, the crown that she won back, and the legs on
// which she comes flying.
import type { Outline } from '../../../../kit/still.ts';
import { album } from '../../../album.ts';
import { duvad, duvadEyes } from '../../../characters/fairies/duvad.ts';
import { fairyEyes, type Look } from '../../../characters/fairies/eyes.ts';
import { type Build, hung, type Part, still } from '../../../characters/rig.ts';
import { clip } from '../../../symbols.ts';

// Eyes. Her faces show them mirrored: what looks to the right here looks to the left on her.

/** To one side and then to the other, after the blink. */
const about: Look = {
  frames: 80,
  glances: { 23: -1.4, 24: -2.4, 39: 0, 51: 2.4, 52: 4, 67: 2.4, 68: 0 },
};
fairyEyes('kgirleyeswatch', duvadEyes, about);
fairyEyes('kgirleyeswatchtense', duvadEyes, { ...about, worried: true, dip: [0.5, 1] });
fairyEyes('kgirleyescopy3', duvadEyes, { gaze: [8.2, 1.1] });
fairyEyes('kgirleyessob', duvadEyes, { worried: true, dip: [0.5, 1], tears: 'teardropcopy' });

const [closed, half, wide] = [
  { show: '_583', x: -15, y: -6, scale: 0.3 },
  { show: '_584', x: -13, y: -7, scaleX: 0.307, scaleY: 0.31 },
  { show: '_201', x: -19, y: -9, scaleX: 0.345, scaleY: 0.315, skewX: -5.4 },
];
clip('mokaylacopy', album(17, { 0: closed!, 4: half!, 8: closed!, 11: wide! }, { bounds: [-15, -6, 29.1, 13.8] }));

// Her crown

const light: Outline = {
  path: 'M0-32.6C2-6 6-2 41.900 0C6 2 2 6 0 32.600C-2 6-6 2-41.900 0C-6-2-2-6 0-32.600z',
  fill: {
    from: [0, 0],
    to: [0, 0, 42],
    stops: [
      [0, '#ffffff'],
      [0.3, '#ffffffd0'],
      [1, '#ffffff00'],
    ],
  },
};
clip('fgchfghfhfghgfhgh', { layers: [{ draw: [light], scale: 2.154 }] });
clip('cfghcghfghfghfgh', {
  layers: [
    {
      show: 'fgchfghfhfghgfhgh',
      keys: { 6: { x: 11.4, y: 6.9, turn: 68.9, scale: 1.44 }, 14: { x: 0, y: 0, turn: 0, scale: 1 } },
    },
  ],
});
const glint = (x: number, y: number, scale: number, more: Part = {}) => ({
  show: 'cfghcghfghfghfgh',
  x,
  y,
  scale,
  ...more,
});
clip('cronnnnnyellow', {
  layers: [
    glint(9.7, -15.4, 0.094, { skewY: 180 }),
    glint(-31.5, -15.3, 0.094, { skewY: 180 }),
    glint(-8.7, -12.5, 0.156),
    { show: '_581', x: -34.4, y: -17.4, scaleX: 0.162, scaleY: 0.164 },
  ],
});
clip('HEADKAYLAcrown', {
  layers: [
    { show: 'cronnnnnyellow', x: 0.7, y: -40.2 },
    { show: '_630', x: -41, y: -37, scale: 0.3 },
  ],
});

export const crowned: Build = { ...duvad, head: { ...duvad.head, show: 'HEADKAYLAcrown' } };

// Her legs in the air: below the gown little of them can be seen.

const skin = {
  from: [-6, 0],
  to: [6, 0],
  stops: [
    [0, '#ffeada'],
    [0.6, '#ffdcc2'],
    [1, '#f8bf9e'],
  ],
} as const;
const bone = (top: number, bottom: number, long: number): Outline => ({
  path: `M${-top} ${-long}C${-top} ${-long - top * 1.3} ${top} ${-long - top * 1.3} ${top} ${-long}L${bottom} ${long}C${bottom} ${long + bottom * 1.3} ${-bottom} ${long + bottom * 1.3} ${-bottom} ${long}z`,
  fill: skin,
  line: '#b9694c',
  width: 2.2,
});
clip('kleg', { layers: [{ draw: [bone(6.4, 5.4, 12)] }] });
clip('kleg2', { layers: [{ draw: [bone(6.4, 5.4, 12)] }] });
clip('kleg3', { layers: [{ draw: [bone(5.4, 3.9, 13)] }] });

/** Laced over the instep; it points to the left of the screen. */
const shoe = (name: string, shade: number) =>
  clip(name, {
    layers: [
      {
        draw: [
          {
            path: 'M-4-6C-4.500 0-7 2.500-12 4C-17 5.500-17 10-12.500 10.200H1.500C6 10.200 6 2 4.500-6Q0-3.500-4-6z',
            fill: {
              from: [-12 + shade, -4],
              to: [6, 10],
              stops: [
                [0, '#ffb0a8'],
                [1, '#e0566a'],
              ],
            },
            line: '#a8394c',
            width: 1.7,
          },
          { path: 'M-6 1L1-1M-8 3.600L1 2', line: '#ffe3dc', width: 1.4 },
        ],
      },
    ],
  });
shoe('shoeszozoda', 0);
shoe('shoeszozoda2', 3);

const thigh: Part = { show: 'kleg', x: 7.4, y: 57.2, scale: 0.773, turn: 2.5, rides: 'body' };
const shin: Part = { show: 'kleg3', scale: 0.773 };
const { legs, wings, ...figure } = crowned;

/** In the air, where her legs swing. */
export const duvadFlying: Build = {
  ...figure,
  eyes: { ...duvad.eyes, show: 'kgirleyeswatch' },
  mouth: { ...duvad.mouth, ...still(1) },
  leftThigh: hung([7, 48], thigh),
  rightThigh: hung([-9, 47], { ...thigh, show: 'kleg2', x: -10.3, y: 56.1, turn: -7.4 }),
  rightFoot: hung([-13, 87], { show: 'shoeszozoda', x: -13.4, y: 89.6, rides: 'rightLeg' }),
  leftFoot: hung([8, 87], { show: 'shoeszozoda2', x: 7.5, y: 89.3, rides: 'leftLeg' }),
  leftLeg: hung([8, 66], { ...shin, x: 8.3, y: 76.1, rides: 'leftThigh' }),
  rightLeg: hung([-12, 66], { ...shin, x: -12.5, y: 76.4, rides: 'rightThigh' }),
  wings: wings!,
};
