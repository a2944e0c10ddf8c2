// The thaw: a drop of clear ice grows out of the garden, and somebody sleeps in it. Hush! Then light wells up in her, her colour and
// her crown come back, she opens her eyes, and the ice is only water. Everybody claps.

import { oval } from '../../../kit/path.ts';
import type { Layer } from '../../../kit/plan.ts';
import { shades } from '../../art/art.ts';
import { chance } from '../../chance.ts';
import { arms } from '../../characters/fairies/acts.ts';
import { dreams, duvad } from '../../characters/fairies/duvad.ts';
import { mouths } from '../../characters/fairies/mouths.ts';
import { ofIce } from '../../characters/fairies/statue.ts';
import { inStep, still } from '../../characters/figure.ts';
import { pose, resting } from '../../characters/rig.ts';
import { fades } from '../../keys.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { turnsLight } from '../light.ts';
import { thing } from '../places.ts';
import { stretched } from './fairies/duvad-parts.ts';

/** As the ice has her, and as large. */
const statue: Layer = { x: -11.7, y: 12.1, scaleX: 1.323, scaleY: 1.37 };
const [shut, half] = [still(7), still(4)];

/** Nobody breathes in ice. */
clip('tytytythh', {
  layers: [{ show: 'duvad sleeps', mode: 'single', ...statue }],
});
clip('duvad sleeps', () => ({
  layers: pose(resting(duvad, dreams), { eyes: shut, mouth: still(), wings: still() }),
}));

/** She looks up, and stretches. */
clip('duvad wakes', () => ({
  layers: pose(
    duvad,
    {
      head: { show: 'HEADKAYLAcrown' },
      eyes: { ...duvad.eyes, ...shut, shows: { 4: half, 6: still() } },
      mouth: { 0: mouths.duvad.smiling, 8: mouths.duvad.laughing },
    },
    {
      0: dreams,
      4: dreams,
      9: { head: { turn: 3, y: -2 }, ...arms([-30, -10], [30, 10]) },
      14: stretched,
    },
  ),
  scripts: { 14: stopHere },
}));

const [wells, wakes, melted] = [14, 25, 39];
const shine = shades([0, 0, 0], [0, 0, 150], '#ffffff', [0.45, 'rgba(255,250,220,0.9)'], 'rgba(255,240,180,0)');
const light: Layer = { draw: [{ path: oval(0, 0, 150), fill: shine }], x: -11.7, opacity: 0 };
const ice = { x: -11.7, y: -14, centred: true, scale: 0.95 };
clip('trttrtcopy', {
  layers: [
    { ...ice, show: 'Bitmap195', skewY: 180, ...fades({ 0: 1, 21: 1, 33: 0 }) },
    {
      ...light,
      scale: 0.2,
      from: wells - 4,
      keys: {
        [wells + 6]: { scale: 1.1, opacity: 1, ease: -0.4 },
        [wells + 9]: { scale: 1.3, opacity: 1 },
        36: { scale: 2, opacity: 0 },
      },
    },
    { ...ofIce, ...fades({ 0: 1, [wells + 4]: 1, [wells + 9]: 0 }) },
    { show: 'tytytythh', from: wells + 4, to: wakes - 1 },
    { show: 'duvad wakes', ...inStep(), ...statue, from: wakes },
    { ...ice, y: -15, show: 'Bitmap194', ...fades({ 0: 1, 21: 1, 32: 0 }) },
  ],
  scripts: {
    0: stopHere,
    [wells]: (_me, game) => {
      game.playSound('RaysAppear_Frondisel').volume = 0.5;
      for (const name of ['ice_effect', 'ice_effect1', 'ice_effect2']) game.currentStep?.find(name)?.play();
    },
    // First in her, then all over the garden.
    [wells + 4]: turnsLight('to thaw'),
    [wakes]: (_me, game) => {
      if (game.allClapSND) game.allClapSND.volume = 1;
      game.currentBaby?.stopAt('laugh2');
    },
    // Until then nobody could see it behind all that light.
    [wakes + 5]: (_me, game) => game.currentStep?.find('gold')?.playFrom(20),
    [melted]: ends((game) => game.duvadAlive()),
  },
});

/** The drop stands on the ground, behind whoever looks at it. */
clip('ui8981copy2', {
  layers: [{ name: 'duvad', show: 'trttrtcopy', x: 185.8, y: 18, skewY: 180 }],
});

/** So long nothing else happens: hush, somebody sleeps. */
const sleeps = 24;
/** Then water gathers along the lower edge of the ice and falls. */
const drop = { path: 'M0-11C4-3 6 0 6 4A6 6 0 1 1-6 4C-6 0-4-3 0-11z', fill: '#dff3ff', line: '#7fc4f2', width: 1.6 };
const drops = (): Layer[] => {
  const random = chance(77);
  return Array.from({ length: 26 }, (_, index): Layer => {
    const [x, from, size] = [
      -92 + 7 * index + random() * 8,
      sleeps + 3 + Math.round(random() * 30),
      0.6 + random() * 0.5,
    ];
    const falls = from + 3 + Math.round(random() * 3);
    return {
      draw: [drop],
      x,
      y: 40 + 30 * Math.cos(x / 60) + 14 * Math.sin(index),
      scale: size * 0.2,
      from,
      to: falls + 11,
      keys: { [falls]: { scale: size }, [falls + 11]: { y: 140, scaleY: size * 1.3, opacity: 0.2, ease: -0.8 } },
    };
  });
};
clip('water of the ice', {
  layers: drops(),
  scripts: {
    [sleeps]: (_me, game) => game.currentStep?.find('ice_melting')?.find('ice1')?.find('duvad')?.playFrom(1),
    [sleeps + 59]: stopHere,
  },
});

thing('yuyuyuy', {
  layers: [
    {
      name: 'ice1',
      show: 'ui8981copy2',
      scale: 0.132,
      pivotX: 197.5,
      pivotY: 4.5,
      from: 1,
      keys: { 1: { x: 7, y: 100 }, 10: { y: -56, scale: 0.94 }, 14: { y: -44, scale: 0.9 } },
    },
    { show: 'water of the ice', x: 7, from: 14 },
  ],
  scripts: {
    14: (me, game) => {
      me.stop();
      game.allClapSND = game.playSound('AllClap_Frondisel', true);
      game.allClapSND.volume = 0.25;
    },
  },
});

/** Nobody needs the umbrella any more. It flies back to where it came from. */
clip('umbrella flies off', {
  layers: [
    {
      show: 'umbrella1',
      mode: 'single',
      x: 537.5,
      y: 249.2,
      scale: 1.09,
      turn: 14,
      from: 1,
      to: 14,
      keys: { 4: { y: 239, turn: 10 }, 14: { x: 470, y: -190, turn: 6, ease: -0.6 } },
    },
  ],
  scripts: { 0: stopHere, 15: stopHere },
});
