// The freed bee writes her thanks into the air, shrinks to a spark, and is Zazor, the garden fairy.

import type { Key, Layer, Script } from '../../../kit/plan.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { turnsLight } from '../light.ts';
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

/** Five strokes, over Tivvy's head and down to the middle of the stage. */
const strokes: readonly (readonly [frame: number, x: number, y: number, turn: number])[] = [
  [0, start.x, start.y, 0],
  [6, -268, -112, -30],
  [14, -186, -136, 6],
  [23, -104, -62, 38],
  [31, -22, -92, -12],
  [39, 0, 0, 22],
];
const arrived = 39;
const small = start.scale * 0.875;

/** A soft line through all of them, so that she swings and never turns a corner. */
function along(frame: number): readonly [x: number, y: number] {
  const next = Math.max(
    1,
    strokes.findIndex(([at]) => at >= frame),
  );
  const at = (index: number) => strokes[Math.min(strokes.length - 1, Math.max(0, index))]!;
  const [before, from, to, after] = [at(next - 2), at(next - 1), at(next), at(next + 1)];
  const part = (frame - from[0]) / (to[0] - from[0]);
  const curve = (axis: 1 | 2) => {
    const [a, b, c, d] = [before[axis], from[axis], to[axis], after[axis]];
    return b + 0.5 * part * (c - a + part * (2 * a - 5 * b + 4 * c - d + part * (3 * (b - c) + d - a)));
  };
  return [curve(1), curve(2)];
}

const everyFrame = Array.from({ length: arrived + 1 }, (_, frame) => frame);

const flying: Layer = {
  show: 'dsdsds',
  ...start,
  skewY: 180,
  keys: Object.fromEntries(
    everyFrame.map((frame): [number, Key] => {
      const [x, y] = along(frame);
      const stroke = strokes.find(([at]) => at === frame);
      return [
        frame,
        {
          x,
          y,
          scale: start.scale + ((small - start.scale) * frame) / arrived,
          ...(stroke && { skewX: stroke[3], skewY: stroke[3] + 180 }),
        },
      ];
    }),
  ),
};

/** What she writes stays in the air for a second. `later`: how many frames ago it began when it is shown. */
const writing = (later = 0): Layer[] =>
  everyFrame.slice(1).flatMap((frame): Layer[] => {
    const [x, y] = along(frame - 1);
    const [comes, goes] = [frame - later, frame + 26 - later];
    if (goes <= 0) return [];
    const faded = comes < 0 ? 1 + comes / 26 : 1;
    return [
      {
        show: 'gold-dust',
        pivotX: 20,
        pivotY: 20,
        x,
        y: y + 6,
        scale: 0.7 * faded,
        opacity: faded,
        from: Math.max(0, comes),
        to: Math.min(goes, later ? 34 : arrived),
        keys: { [Math.max(0, comes)]: {}, [goes]: { scale: 0.2, opacity: 0, y: y + 22 } },
      },
    ];
  });

/** Tivvy's eyes follow the bee from the web over her head. */
const overTivvy = 16;
const looksAfterHer: Script = (_me, game) => game.currentBaby?.stopAt('look_zazor1');

clip('trtrtrtffe', {
  frames: arrived + 1,
  layers: [flying, ...writing()],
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

const inStep = { mode: 'synched', loop: false } as const;
const burst = (x: number, y: number, scale: number): Layer => ({
  show: 'starsdsdw',
  ...inStep,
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
      ...inStep,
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
      scale: small,
      skewX: 22,
      skewY: 202,
      to: gone,
      keys: { 3: { scale: small * 1.15 }, [gone]: { scale: small * 0.375, opacity: 0 } },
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
    ...writing(arrived),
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

clip('tytytt', {
  layers: [
    { name: 'bee21', show: 'trtrtrtffe', to: 0 },
    { name: 'bee22', show: 'yytytyhh', from: 1 },
  ],
  whole: true,
  scripts: { 0: stopHere },
});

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
