// The freed bee writes her thanks into the air, shrinks to a spark, and is Zazor, the garden fairy.

import type { Layer, Script } from '../../../kit/plan.ts';
import { album } from '../../album.ts';
import { inStep } from '../../characters/rig.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { turnsLight } from '../light.ts';
import { thing } from '../places.ts';
import { caught } from './rescue.ts';

/** The web's place on the stage, and this clip's own. */
const [web, here] = [
  { x: 146.3, y: 104.8, scale: 0.762 },
  { x: 329.7, y: 150.9, scale: 0.66 },
];
/** As she hung in the web, so that nobody sees one bee take the other's place. */
const start = {
  x: (web.x + caught.x * web.scale - here.x) / here.scale,
  y: (web.y + caught.y * web.scale - here.y) / here.scale,
  scale: (caught.scale * web.scale) / here.scale,
};

/** In five strokes she flies over Tivvy's head and down to the middle of the stage. */
const arrived = 39;
const way = Array.from({ length: arrived + 1 }, (_, frame) => {
  const part = frame / arrived;
  const turn = -26 * Math.cos(5 * Math.PI * part);
  return {
    x: start.x * (1 - part),
    y: start.y * (1 - part) - 125 * Math.sin(Math.PI * part) - 24 * Math.sin(5 * Math.PI * part),
    scale: start.scale * (1 - part / 8),
    skewX: turn,
    skewY: turn + 180,
  };
});
const arrives = way.at(-1)!;

/** What she writes stays in the air for a second. */
clip('golden thanks', {
  layers: way.map(
    ({ x, y }, frame): Layer => ({
      show: 'gold-dust',
      pivotX: 20,
      pivotY: 20,
      x,
      y: y + 6,
      scale: 0.7,
      from: frame + 1,
      to: frame + 26,
      keys: { [frame + 27]: { scale: 0.2, opacity: 0, y: y + 22, ease: -1 } },
    }),
  ),
});

/** Tivvy's eyes follow the bee from the web over her head. */
const overTivvy = 16;
const looksAfterHer: Script = (_me, game) => game.currentBaby?.stopAt('look_zazor1');

clip('trtrtrtffe', {
  frames: arrived + 1,
  layers: [
    { show: 'dsdsds', keys: { ...way } },
    { show: 'golden thanks', ...inStep() },
  ],
  scripts: {
    0: stopHere,
    1: turnsLight('to hush'),
    [overTivvy]: looksAfterHer,
    [arrived]: (me, game) => {
      me.stop();
      looksAfterHer(me, game);
      game.currentStep?.find('bee2')?.stopAt(1);
    },
  },
});

// The change. Hush: only a spark is left. Then a flower of light opens, and out of it Zazor springs up.

const [gone, wakes, highest, settled, done] = [9, 19, 22, 27, 34];
/** Where she will stand from now on, and how large. */
const zazor = { x: (321.7 - here.x) / here.scale, y: (171.8 - here.y) / here.scale, scale: 0.605 / here.scale };

const burst = (x: number, y: number, scale: number): Layer => ({
  show: 'starsdsdw',
  ...inStep(),
  x: zazor.x + x,
  y: zazor.y + y,
  scale,
  from: 17,
});

const glow = (show: string, middle: number): Layer => ({ show, pivotX: middle, pivotY: middle });

/** It opens behind both of them, where the scene has a place for it, and sinks slowly. */
clip('flowerOfLight', {
  layers: [
    {
      ...glow('flower-of-light', 200),
      from: 1,
      keys: {
        1: { scale: 0.1, turn: -50 },
        5: { scale: 1.28, turn: 0, ease: 0.6 },
        8: { scale: 1.16, turn: 4 },
        36: { scale: 1.6, turn: 20, opacity: 0, ease: -0.3 },
      },
    },
  ],
  scripts: { 0: stopHere, 36: (me) => me.stopAt(0) },
});

clip('yytytyhh', {
  layers: [
    burst(0, -70, 0.9),
    burst(-6, 0, 1.1),
    burst(4, 60, 0.8),
    {
      show: '_2130201poesmokecompcopy',
      ...inStep(),
      pivotX: -422,
      pivotY: 372,
      x: 0,
      y: 4,
      scaleX: 0.16,
      scaleY: 0.1,
      opacity: 0.3,
      from: 8,
      to: 21,
    },
    {
      show: 'dsdsds',
      ...arrives,
      to: gone,
      keys: { 3: { scale: arrives.scale * 1.15 }, [gone]: { scale: arrives.scale * 0.375, opacity: 0 } },
    },
    {
      show: 'Mc_Zazor',
      ...zazor,
      from: wakes,
      keys: {
        [wakes]: { y: zazor.y + 66, scale: zazor.scale * 0.42 },
        [highest]: { y: zazor.y - 20, scaleX: zazor.scale * 0.98, scaleY: zazor.scale * 1.14, ease: 0.5 },
        24: { y: zazor.y + 10, scaleX: zazor.scale * 1.06, scaleY: zazor.scale * 0.92 },
        [settled]: zazor,
      },
    },
    // The spark waits in the dark, and the flower opens around it.
    {
      ...glow('gold-dust', 20),
      scale: 0,
      to: highest,
      keys: {
        [gone]: { scale: 1.5 },
        14: { scale: 1.1 },
        [wakes - 1]: { scale: 2.2 },
        [highest]: { scale: 6, opacity: 0 },
      },
    },
    {
      ...glow('honey-light', 50),
      scale: 0.4,
      opacity: 0,
      to: wakes,
      keys: { [gone]: { scale: 1.6, opacity: 0.9 }, [wakes]: { scale: 2.6, opacity: 1 } },
    },
    { show: 'golden thanks', ...inStep(arrived) },
  ],
  scripts: {
    12: (_me, game) => {
      game.stopSound(game.beeFlySND);
      game.playSound('ZazorAppear_Frondisel');
    },
    // From now on the sun shines. Tivvy ducks before so much light, hops, and holds her cheeks.
    [wakes]: (me, game) => {
      game.currentStep?.find('flowerOfLight')?.playFrom(1);
      turnsLight('to sunshine')(me, game);
      game.currentBaby?.stopAt('surprise_watching');
    },
    [done]: ends((game) => game.beeToZazor()),
  },
});

clip(
  'tytytt',
  thing(
    album(2, [
      { name: 'bee21', show: 'trtrtrtffe' },
      { name: 'bee22', show: 'yytytyhh' },
    ]),
  ),
);

clip('Mc_Zazor', { labels: { normal: 0 }, layers: [{ show: 'Elisanormal' }] });

// Sparkles fly out in all directions and go out.

const sparkles: readonly (readonly [show: string, x: number, y: number, scale: number])[] = [
  ['Symbol98', 92, -52, 0.6],
  ['Symbol99', -96, -34, 0.5],
  ['Symbol100', 62, 74, 0.45],
  ['Symbol101', -70, 66, 0.66],
  ['Symbol46', 14, -104, 0.4],
  ['Tween1', 118, 22, 0.6],
  ['Tween1', -122, 14, 0.5],
  ['Tween1', -34, -88, 0.4],
];
clip('mcParticleInternal', {
  layers: sparkles.map(
    ([show, x, y, scale], index): Layer => ({
      show,
      x: x * 0.1,
      y: y * 0.1,
      keys: { 13: { x, y, scale, turn: index % 2 ? 140 : -110, ease: 0.7 } },
    }),
  ),
});

clip('starsdsdw', {
  frames: 15,
  layers: [
    [-6, -4, 0, 1],
    [7, -2, 34, 0.86],
    [-3, 7, 71, 1.12],
    [5, 5, 118, 0.74],
  ].map(([x, y, turn, scale]): Layer => ({ show: 'mcParticleInternal', x, y, turn, scale, to: 13 })),
});
