// The thaw: a block of ice comes up in the middle of the garden, with Duvad in it. Everybody claps, gold shines out of the ice,
// it runs down in drops, and her colour and her crown come back.

import type { Layer } from '../../../kit/plan.ts';
import { box } from '../../../kit/still.ts';
import { shades } from '../../art/art.ts';
import { chance } from '../../chance.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { turnsLight } from '../light.ts';
import { thing } from '../places.ts';

/** Nobody breathes in ice. */
clip('tytytythh', {
  layers: [{ show: 'KAYLAnormal_without_crown', mode: 'single', x: -11.7, y: 6.8, scale: 1.323 }],
});

const melted = 39;
const frost = shades([0, -30, 60], [0, -30, 330], 'rgba(196,228,250,0.78)', 'rgba(150,200,240,0.6)');
clip('trttrtcopy', {
  layers: [
    { draw: [{ path: box([-340, -260, 680, 520]), fill: frost }], keys: { 8: {}, 34: { opacity: 0 } } },
    { show: 'Bitmap24', y: 4.1, pivotX: 83.5, pivotY: 159, keys: { [melted]: { y: 41.4, scaleY: 0.83, opacity: 0 } } },
    { show: 'cronnnnnyellow', x: -10.6, y: -126.6, scale: 1.35, opacity: 0, keys: { [melted]: { opacity: 1 } } },
    { show: 'tytytythh' },
  ],
  scripts: { 0: stopHere, [melted]: ends((game) => game.duvadAlive()) },
});

// The block, told in its own points

const pane =
  'M19-140L105-152L215-144L315-154L381-134L405-50L395 46L405 120L371 160L275 152L185 162L83 154L21 160L-9 110L3 0L-11-78z';
clip('ui8981copy2', {
  layers: [
    { name: 'duvad', show: 'trttrtcopy', x: 211.5, y: 15, skewY: 180, pivotY: 4.2, mask: pane },
    { show: 'Bitmap194', x: -95, y: -217, mask: pane },
    { show: 'Bitmap195', x: -85, y: -190 },
  ],
});

/** Water gathers along the lower edge of the ice and falls. */
const drop = { path: 'M0-11C4-3 6 0 6 4A6 6 0 1 1-6 4C-6 0-4-3 0-11z', fill: '#dff3ff', line: '#7fc4f2', width: 1.6 };
const drops = (): Layer[] => {
  const random = chance(77);
  return Array.from({ length: 26 }, (_, index): Layer => {
    const [x, from, size] = [-215 + 17 * index + random() * 8, 3 + Math.round(random() * 22), 0.7 + random() * 0.7];
    const falls = from + 3 + Math.round(random() * 3);
    return {
      draw: [drop],
      x,
      y: 24 + 8 * Math.sin(index),
      scale: size * 0.2,
      from,
      to: falls + 11,
      keys: { [falls]: { scale: size }, [falls + 11]: { y: 250, scaleY: size * 1.3, opacity: 0.2, ease: -0.8 } },
    };
  });
};
clip('water of the ice', { layers: drops(), scripts: { 59: stopHere } });

thing('yuyuyuy', {
  layers: [
    {
      name: 'ice1',
      show: 'ui8981copy2',
      scale: 0.132,
      pivotX: 197.5,
      pivotY: 4.5,
      from: 1,
      keys: { 10: { x: -14.4, y: -131.5, scale: 0.94 }, 14: { y: -135.7, scale: 0.9 } },
    },
    { show: 'water of the ice', x: -14, from: 14 },
  ],
  scripts: {
    14: (me, game) => {
      me.stop();
      game.allClapSND = game.playSound('AllClap_Frondisel', true);
      turnsLight('to thaw')(me, game);
      game.currentStep?.find('gold')?.playFrom(1);
      game.currentBaby?.stopAt('clap');
      me.find('ice1')?.find('duvad')?.playFrom(1);
    },
  },
});
