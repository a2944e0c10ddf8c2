// The round buttons of all screens: an icon in the middle of the same glossy disc. What a press does is the controller's
// business, which finds each by its name on its screen.

import type { Bounds } from '../../kit/matrix.ts';
import { oval } from '../../kit/path.ts';
import type { Layer } from '../../kit/plan.ts';
import { shades } from '../art/art.ts';
import { stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';

const inMiddle = ([left, top, width, height]: Bounds, { x = 0, ...layer }: Layer): Layer => ({
  centred: true,
  x: left + width / 2 + x,
  y: top + height / 2,
  ...layer,
});

const buttons: Readonly<Record<string, readonly [icon: Layer, bounds: Bounds]>> = {
  // On the title
  PlayButtons_01: [{ show: 'PlayBT', x: 6, scale: 0.515 }, [-75.4, -68.8, 150.5, 143.8]],
  settingButtons_01: [{ show: 'SettingBT', scale: 0.256 }, [-49.6, -46.6, 97.9, 93.6]],
  InstructionBT_1: [{ show: 'questionBT', scale: 0.288, turn: -4 }, [-40, -37.8, 79.5, 76]],
  Symbol68: [{ show: 'InstructionBT', scale: 0.264 }, [-40, -37.8, 79.5, 76]],
  s1_sound: [{ show: 'SoundBT', x: 2, scale: 0.338 }, [-48, -45.5, 95.7, 91.5]],
  s2_sound: [{ show: 'SoundOffBT', x: -3, scale: 0.197 }, [-48.9, -49.4, 97.7, 93.4]],
  // On the panel at a chapter's end
  Symbol71: [{ show: 'Replay', scale: 0.269 }, [-54.5, -51.1, 106.8, 102]],
  Symbol69: [{ show: 'HomeBT', scale: 0.265 }, [-54.5, -54.7, 106.8, 102]],
  // In a corner of their screens
  FULLBUTTON_16copy2: [{ show: 'BackBT', scale: 0.194, skewY: 180 }, [-39.7, -37.3, 78.4, 74.9]],
  closeBT: [{ show: 'CancelBT', scale: 0.177 }, [-36.4, -34.2, 72, 68.8]],
};
for (const [name, [icon, bounds]] of Object.entries(buttons)) {
  const disc = { show: 'Button_setting', scale: bounds[2] / 97.9 };
  clip(name, { layers: [inMiddle(bounds, icon), inMiddle(bounds, disc)], bounds, whole: true });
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

// Whoever cannot read sees which button leads on: it is larger, shines like the sun and beckons. It can also sleep.

clip('sunshine of a button', {
  layers: [
    {
      draw: [
        { path: oval(0, 0, 78), fill: shades([0, 0, 44], [0, 0, 78], 'rgba(255,246,180,0.95)', 'rgba(255,236,140,0)') },
      ],
    },
  ],
});

const next: Layer = { show: 'BackBT', scale: 0.268, centred: true, x: 2.6 };
const again: Layer = { show: 'ReplayBT', scale: 0.324, centred: true };
const leading: Readonly<Record<string, readonly [icon: Layer, size: number, bounds: Bounds]>> = {
  // From the panel to the next card, from the card into the story, and from the end to the title
  FULLBUTTON_16copy4: [next, 1.2, [-52.8, -48.6, 103, 98.4]],
  FULLBUTTON_16copy4dfesf: [next, 0.92, [-49.6, -46.6, 97.9, 93.6]],
  FULLBUTTON_17: [again, 0.86, [-44.3, -42.6, 87.6, 83.7]],
};
const [awake, asleep, wakes, isAwake] = [0, 36, 37, 49];
for (const [name, [icon, size, bounds]] of Object.entries(leading)) {
  const disc = (show: string): Layer => ({ show, scale: 0.33, centred: true });
  clip(`${name} disc`, {
    pages: [
      [icon, disc('sunnyDisc')],
      [{ ...icon, opacity: 0.5 }, disc('moonyDisc')],
    ],
  });
  clip(`${name} face`, {
    labels: { awake, asleep, wakes },
    layers: [
      { show: 'zzzzzzzz', x: 34, y: -14, scale: 0.6, closed: true, from: asleep, to: asleep },
      {
        show: `${name} disc`,
        mode: 'single',
        scale: size,
        keys: {
          12: { scale: size * 1.07, ease: 0.4 },
          24: { scale: size, ease: -0.4 },
          [asleep]: { start: 1, scale: size * 0.84, jump: true },
          [wakes]: { start: 0 },
          [wakes + 5]: { scale: size * 1.24, ease: 0.6 },
          [isAwake]: { scale: size },
        },
      },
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
        },
      },
    ],
    scripts: { [asleep - 1]: (me) => me.playFrom('awake'), asleep: stopHere, [isAwake]: (me) => me.playFrom('awake') },
  });
  clip(name, { layers: [{ name: 'face', show: `${name} face` }], bounds, whole: true });
}
