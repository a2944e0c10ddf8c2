// The thaw: a drop of clear ice grows out of the garden, and somebody sleeps in it. Hush! Then light wells up in her, her
// colour comes back, she opens her eyes, and the ice is only water. Everybody claps.

import { Clip } from '../../../kit/clip.ts';
import { times } from '../../../kit/list.ts';
import { oval } from '../../../kit/path.ts';
import type { Layer } from '../../../kit/plan.ts';
import { shades } from '../../art/art.ts';
import { chance } from '../../chance.ts';
import { arms } from '../../characters/fairies/acts.ts';
import { dreams, duvad } from '../../characters/fairies/duvad.ts';
import { mouths } from '../../characters/fairies/mouths.ts';
import { inIce, ofIce } from '../../characters/fairies/statue.ts';
import { inStep, still } from '../../characters/figure.ts';
import { pose, resting } from '../../characters/rig.ts';
import { fades } from '../../keys.ts';
import { ends, sounds, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { turnsLight } from '../light.ts';
import { thing } from '../places.ts';
import { crownedHead, crownWorn, stretched } from './fairies/duvad-parts.ts';

const [shut, half] = [still(7), still(6)];

/** Nobody breathes in ice. */
clip('tytytythh', {
  layers: [{ show: 'duvad sleeps', mode: 'single', ...inIce }],
});
clip('duvad sleeps', () => ({
  layers: pose(resting(duvad, dreams), { eyes: shut, mouth: still(), wings: still() }),
}));

/** No ice is on it: it is the one that she wears when she wakes. */
clip('crown of the sleeper', () => {
  const { show, ...head } = duvad.head!;
  return {
    layers: pose(resting({ crown: crownWorn, head }, { head: dreams.head })),
  };
});

/** She looks up, and stretches. */
clip('duvad wakes', () => ({
  layers: pose(
    duvad,
    {
      head: { show: crownedHead },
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

/** Warmth wells up in her for so long. Only then is it all over the garden; she wakes, and the last water falls. */
const warms = 20;
const [wells, spreads, melted] = [4, 5, 39];
export const wakes = 25;
const shine = shades([0, 0, 0], [0, 0, 150], '#ffffff', [0.45, 'rgba(255,250,220,0.9)'], 'rgba(255,240,180,0)');
const light: Layer = { draw: [{ path: oval(0, 0, 150), fill: shine }], x: -11.7, scale: 0.1, opacity: 0 };
clip('warmth in the ice', {
  layers: [
    {
      ...light,
      keys: {
        8: { scale: 0.6, opacity: 1 },
        [warms]: { scale: 1.1 },
        [warms + 20]: { scale: 1.5 },
        [warms + 32]: { scale: 2.2, opacity: 0 },
      },
    },
  ],
  scripts: { [warms + 32]: stopHere },
});
clip('her colour comes back', {
  layers: [
    // Blue turns to gold behind it.
    { ...light, keys: { 10: { scale: 0.75, opacity: 0.9 }, [warms]: { scale: 1, opacity: 0 } } },
    { ...ofIce, ...fades({ 0: 1, 6: 1, [warms]: 0 }) },
    { show: 'tytytythh', from: 6 },
  ],
  scripts: {
    [warms]: (me) => {
      me.stop();
      if (me.parent instanceof Clip) me.parent.play();
    },
  },
});
const ice = { x: -11.7, y: -14, centred: true, scale: 0.95 };
clip('trttrtcopy', {
  layers: [
    { ...ice, show: 'Bitmap195', skewY: 180, ...fades({ 0: 1, [wakes - 8]: 1, [wakes + 8]: 0 }) },
    { show: 'crown of the sleeper', ...inIce, to: wakes - 1 },
    { ...ofIce, to: wells - 1 },
    { show: 'her colour comes back', from: wells, to: wakes - 1 },
    { show: 'duvad wakes', ...inStep(), ...inIce, from: wakes },
    { show: 'warmth in the ice', from: wells },
    { ...ice, y: -15, show: 'Bitmap194', ...fades({ 0: 1, [wakes - 8]: 1, [wakes + 7]: 0 }) },
  ],
  scripts: {
    0: stopHere,
    // It rises slowly, and shines as she wakes.
    [wells]: (me, game) => {
      me.stop();
      game.playSound('CrownCloudAppear_Frondisel');
    },
    [spreads]: (me, game) => {
      for (const name of ['ice_effect', 'ice_effect1', 'ice_effect2', 'whoIsWho']) game.currentStep?.find(name)?.play();
      turnsLight('to thaw')(me, game);
    },
    [wakes]: (_me, game) => {
      game.playSound('RaysAppear_Frondisel').volume = 0.5;
      if (game.allClapSND) game.allClapSND.volume = 1;
      game.currentBaby?.stopAt('laugh2');
    },
    // Until then nobody could see it behind all that light.
    [wakes + 1]: (_me, game) => game.currentStep?.find('gold')?.playFrom(20),
    [melted]: ends((game) => game.duvadAlive()),
  },
});

/** The ice has come up, and its water has its own time from here. So long nothing else happens: hush, somebody sleeps. Then
 * warmth has come to her from Tivvy (heart.ts). */
const [comes, sleeps] = [14, 30];
const thaws = comes + sleeps + wells + warms + 2;

// It comes up out of a bank of snow, behind whoever looks at it.

const snow = (path: string, top: number, bottom: number, white: string): Layer => ({
  draw: [{ path, fill: shades([0, top], [0, bottom], '#ffffff', [0.4, white], 'rgba(232,245,255,0)') }],
  x: 174,
  y: 214,
  scaleY: 0,
  keys: { 6: { scaleY: 1.15, ease: 0.5 }, 10: { scaleY: 1 }, [thaws]: {}, [thaws + 9]: { opacity: 0 } },
  to: thaws + 9,
});
const shade = shades(
  [0, 0, 0],
  [0, 0, 100],
  'rgba(62,122,196,0.5)',
  [0.6, 'rgba(62,122,196,0.3)'],
  'rgba(62,122,196,0)',
);
const bank = (name: string, ...layers: Layer[]) => clip(name, { layers, scripts: { [thaws + 9]: stopHere } });
bank(
  'snow before the ice',
  snow(
    'M-150 34C-176-6-138-34-104-28C-88-52-44-54-22-38C2-58 48-54 66-36C98-50 142-34 138-6C168 4 160 34 150 34z',
    -50,
    34,
    '#f4faff',
  ),
);
bank(
  'snow behind the ice',
  {
    draw: [{ path: oval(0, 0, 100), fill: shade }],
    x: 190,
    y: 208,
    scaleX: 2.6,
    scaleY: 0.34,
    ...fades({ 4: 0, 16: 1, [thaws]: 1, [thaws + 9]: 0 }),
  },
  snow(
    'M-400 60C-400 10-330-30-270-22C-230-62-150-66-110-46C-60-78 60-78 110-46C160-66 240-58 270-22C340-30 400 10 400 60z',
    -64,
    60,
    'rgba(244,250,255,0.9)',
  ),
);
const sleeper: Layer = { show: 'trttrtcopy', x: 185.8, y: 18, skewY: 180 };
clip('ui8981copy2', { layers: [{ ...sleeper, name: 'duvad' }] });

/** Calmly it comes up, and then the ice that can melt is in its place. */
const rises = 34;
clip('ice comes up', {
  layers: [
    {
      ...sleeper,
      mode: 'single',
      y: 400,
      mask: 'M-400-400H800V196H-400z',
      keys: { [rises]: { y: 18, ease: 0.35 } },
    },
  ],
  scripts: {
    1: sounds('GlowSound'),
    [rises]: (me) => {
      me.stop();
      me.visible = false;
      if (me.parent instanceof Clip) me.parent.find('ice1')!.opacity = 1;
    },
  },
});

/** Then water gathers along the lower edge of the ice and falls. */
const drop = { path: 'M0-11C4-3 6 0 6 4A6 6 0 1 1-6 4C-6 0-4-3 0-11z', fill: '#dff3ff', line: '#7fc4f2', width: 1.6 };
const drops = (): Layer[] => {
  const random = chance(77);
  return times(26, (index): Layer => {
    const [x, from, size] = [
      -92 + 7 * index + random() * 8,
      sleeps - 4 + Math.round(random() * (warms + 30)),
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
    [sleeps + warms + 50]: stopHere,
  },
});

const inMiddle = { scale: 0.9, pivotX: 197.5, pivotY: 4.5, x: 7, y: -44, from: 1 };
thing('yuyuyuy', {
  layers: [
    { ...inMiddle, show: 'snow before the ice' },
    { ...inMiddle, show: 'ice comes up' },
    { ...inMiddle, name: 'ice1', show: 'ui8981copy2', opacity: 0 },
    { ...inMiddle, show: 'snow behind the ice' },
    { show: 'water of the ice', x: 7, from: comes },
  ],
  scripts: {
    [comes]: (me, game) => {
      me.stop();
      game.allClapSND = game.playSound('AllClap_Frondisel', true);
      game.allClapSND.volume = 0.25;
    },
  },
});
