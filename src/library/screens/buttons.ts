// The round buttons of all screens: an icon on the same glossy disc. What a press does is the controller's business, which
// finds each by its name on its screen.

import type { Bounds } from '../../kit/display.ts';
import type { Layer } from '../../kit/plan.ts';
import { oval } from '../../kit/still.ts';
import { stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';

type Row = readonly [icon: Layer, disc: Layer, bounds: Bounds];

const buttons: Readonly<Record<string, Row>> = {
  // On the title
  PlayButtons_01: [
    { show: 'PlayBT', x: -18.5, y: -33.4, scale: 0.515 },
    { show: 'Button_setting_12', scale: 1.7 },
    [-75.4, -68.8, 150.5, 143.8],
  ],
  settingButtons_01: [
    { show: 'SettingBT', x: -21.5, y: -22.6, scale: 0.256 },
    { show: 'Button_setting' },
    [-49.6, -46.6, 97.9, 93.6],
  ],
  InstructionBT_1: [
    { show: 'questionBT', x: -14.5, y: -17.8, scale: 0.288, turn: -4 },
    { show: 'bt1', x: -40, y: -37.8, scale: 0.27 },
    [-40, -37.8, 79.5, 76],
  ],
  Symbol68: [
    { show: 'InstructionBT', x: -7.4, y: -19.8, scale: 0.264 },
    { show: 'bt1', x: -40, y: -37.8, scale: 0.27 },
    [-40, -37.8, 79.5, 76],
  ],
  s1_sound: [
    { show: 'SoundBT', x: -21.1, y: -23.5, scale: 0.338 },
    { show: 'bt1', x: -48, y: -45.5, scale: 0.326 },
    [-48, -45.5, 95.7, 91.5],
  ],
  s2_sound: [
    { show: 'SoundOffBT', x: -26.8, y: -30.6, scale: 0.197 },
    { show: 'bt1', x: -48.9, y: -49.4, scale: 0.332 },
    [-48.9, -49.4, 97.7, 93.4],
  ],

  // On the panel at a chapter's end
  Symbol71: [
    { show: 'Replay', x: -29, y: -25.4, scale: 0.269 },
    { show: 'Button_settingcopy', x: 0.6, y: -0.8, scale: 1.115 },
    [-54.5, -51.1, 106.8, 102],
  ],
  Symbol69: [
    { show: 'HomeBT', x: -22.4, y: -30.8, scale: 0.265 },
    { show: 'Button_settingcopy', x: 0.6, y: -4.4, scale: 1.115 },
    [-54.5, -54.7, 106.8, 102],
  ],

  // In a corner of their screens
  FULLBUTTON_16copy2: [
    { show: 'BackBT', x: 16.8, y: -16.9, scale: 0.194, skewY: 180 },
    { show: 'Button_setting', scale: 0.801 },
    [-39.7, -37.3, 78.4, 74.9],
  ],
  closeBT: [
    { show: 'CancelBT', x: -14, y: -12.9, scale: 0.177 },
    { show: 'Button_setting', scale: 0.735 },
    [-36.4, -34.2, 72, 68.8],
  ],
};

// Whoever cannot read sees which button leads on: it is larger, shines like the sun and beckons. It can also sleep.

const leading: Readonly<Record<string, readonly [icon: Layer, size: number, bounds: Bounds]>> = {
  // Next
  FULLBUTTON_16copy4: [{ show: 'BackBT', x: -21.7, y: -22.8, scale: 0.268 }, 1.2, [-52.8, -48.6, 103, 98.4]],
  // Start
  FULLBUTTON_16copy4dfesf: [{ show: 'BackBT', x: -21.7, y: -22.8, scale: 0.268 }, 1.06, [-49.6, -46.6, 97.9, 93.6]],
  // Play again
  FULLBUTTON_17: [{ show: 'ReplayBT', x: -22.4, y: -25.6, scale: 0.324 }, 1.02, [-44.3, -42.6, 87.6, 83.7]],
};

clip('sunshine of a button', {
  layers: [
    {
      draw: [
        {
          path: oval(0, 0, 78),
          fill: {
            from: [0, 0, 44],
            to: [0, 0, 78],
            stops: [
              [0, 'rgba(255,246,180,0.95)'],
              [1, 'rgba(255,236,140,0)'],
            ],
          },
        },
      ],
    },
  ],
});

const [awake, asleep, wakes, isAwake] = [0, 36, 37, 49];
for (const [name, [icon, size, bounds]] of Object.entries(leading)) {
  const disc = { scale: 0.33, centred: true };
  clip(`${name} awake`, { layers: [icon, { show: 'sunnyDisc', ...disc }] });
  clip(`${name} asleep`, {
    layers: [
      { ...icon, opacity: 0.5 },
      { show: 'moonyDisc', ...disc },
    ],
  });
  clip(`${name} face`, {
    labels: { awake, asleep, wakes },
    layers: [
      { show: 'zzzzzzzz', x: 34, y: -14, scale: 0.6, closed: true, from: asleep, to: asleep },
      {
        show: `${name} awake`,
        scale: size,
        keys: {
          12: { scale: size * 1.07, ease: 0.4 },
          24: { scale: size, ease: -0.4 },
          [asleep]: { on: false, jump: true, scale: size * 0.8 },
          [wakes]: { on: true },
          [wakes + 5]: { scale: size * 1.24, ease: 0.6 },
          [wakes + 9]: { scale: size * 0.95 },
          [isAwake]: { scale: size },
        },
      },
      { show: `${name} asleep`, scale: size * 0.84, from: asleep, to: asleep },
      {
        show: 'sunshine of a button',
        closed: true,
        scale: size * 0.8,
        opacity: 0.5,
        keys: {
          12: { scale: size * 1.08, opacity: 1 },
          24: { scale: size * 0.8, opacity: 0.5 },
          [asleep]: { on: false },
          [wakes]: { on: true },
          [isAwake]: {},
        },
      },
    ],
    scripts: { [asleep - 1]: (me) => me.playFrom('awake'), asleep: stopHere, [isAwake]: (me) => me.playFrom('awake') },
  });
  clip(name, { layers: [{ name: 'face', show: `${name} face` }], bounds, whole: true });
}

for (const [name, [icon, disc, bounds]] of Object.entries(buttons)) {
  clip(name, { layers: [icon, disc], bounds, whole: true });
}

clip('settingBT', {
  layers: [{ show: 'settingButtons_01', x: 0.4, y: -1.6, scale: 0.81 }],
  bounds: [-39.7, -39.2, 79.3, 75.8],
  whole: true,
});

/** The game shows one of its faces: sound on, or off. */
clip('Symbol65', {
  layers: [
    { name: 's1', show: 's1_sound', x: 0.1, y: -2.7, scale: 0.825 },
    { name: 's2', show: 's2_sound', y: -0.3, scale: 0.81 },
  ],
  bounds: [-39.6, -40.3, 79.1, 75.6],
  whole: true,
});
