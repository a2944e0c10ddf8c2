// The freed bee writes her thanks into the air, shrinks to a spark, and is Zazor, the garden fairy.

import { times } from '../../../kit/list.ts';
import type { Layer, Script } from '../../../kit/plan.ts';
import { broadStar, pinkStar } from '../../art/gardens.ts';
import { zazorBeams } from '../../characters/fairies/zazor.ts';
import { inStep } from '../../characters/figure.ts';
import { flyingBee } from '../../screens/animals.ts';
import { burstOfStars } from '../../screens/effects.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip, once } from '../../symbols.ts';
import { turnsLight } from '../light.ts';
import { thing } from '../places.ts';
import { caught, web } from './rescue.ts';

/** Where the scene has this clip. */
export const freedBee = { x: 329.7, y: 150.9, scale: 0.66 } as const;
/** A place on the stage, in the points of this clip. */
const onStage = (x: number, y: number, scale: number) => ({
  x: (x - freedBee.x) / freedBee.scale,
  y: (y - freedBee.y) / freedBee.scale,
  scale: scale / freedBee.scale,
});
/** She begins as she hung in the web, so that nobody sees one bee take the other's place. */
const start = onStage(web.x + caught.x * web.scale, web.y + caught.y * web.scale, caught.scale * web.scale);

/** Where Zazor will stand from now on: in the gate, behind the stage, and so a little smaller. */
export const zazorAtFirst = { x: 398, y: 158, scale: 0.71 };
const zazor = onStage(zazorAtFirst.x, zazorAtFirst.y, zazorAtFirst.scale);

/** In five strokes she flies over Tivvy's head and down to that place. */
const arrived = 39;
const way = times(arrived + 1, (frame) => {
  const part = frame / arrived;
  const turn = -26 * Math.cos(5 * Math.PI * part);
  return {
    x: start.x + (zazor.x - start.x) * part,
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
      centred: true,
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
  layers: [
    { show: flyingBee, keys: { ...way } },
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

const [gone, wakes, done] = [9, 19, 34];
const burst = (x: number, y: number, scale: number): Layer => {
  const around = { x: zazor.x + x, y: zazor.y + y };
  return { show: 'starsdsdw', ...inStep(), ...around, scale, from: 17 };
};

/** It opens behind both of them, where the scene has a place for it, and sinks slowly. */
clip('flowerOfLight', {
  layers: [
    {
      show: 'flower-of-light',
      centred: true,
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

clip('Mc_Zazor', { labels: { normal: 0 }, layers: [{ show: zazorBeams }] });
once('Zazor springs up', {
  show: 'Mc_Zazor',
  y: 66,
  scale: 0.42,
  keys: {
    3: { y: -20, scaleX: 0.98, scaleY: 1.14, ease: 0.5 },
    5: { y: 10, scaleX: 1.06, scaleY: 0.92 },
    8: { y: 0, scale: 1 },
  },
});

clip('yytytyhh', {
  layers: [
    burst(0, -70, 0.9),
    burst(-6, 0, 1.1),
    burst(4, 60, 0.8),
    {
      show: burstOfStars,
      ...inStep(),
      x: zazor.x,
      pivotX: -422,
      pivotY: 372,
      scale: 0.1,
      // Hardly seen, since only the spark is to be left.
      opacity: 0.08,
      from: 8,
      to: 21,
    },
    {
      show: flyingBee,
      ...arrives,
      to: gone,
      keys: { 3: { scale: arrives.scale * 1.15 }, [gone]: { scale: arrives.scale * 0.375, opacity: 0 } },
    },
    { show: 'Zazor springs up', ...zazor, from: wakes },
    // The spark waits in the dark, and the flower opens around it.
    {
      show: 'gold-dust',
      centred: true,
      x: zazor.x,
      scale: 0,
      to: 22,
      keys: { [gone]: { scale: 1.5 }, 14: { scale: 1.1 }, 18: { scale: 2.2 }, 22: { scale: 6, opacity: 0 } },
    },
    {
      show: 'honey-light',
      centred: true,
      x: zazor.x,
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
      // The spark swells, and she holds her breath: so she ducks as the light bursts out, hops, and holds her cheeks.
      game.currentBaby?.stopAt('surprise_watching');
    },
    // From now on the sun shines.
    [wakes]: (me, game) => {
      game.currentStep?.find('flowerOfLight')?.playFrom(1);
      turnsLight('to sunshine')(me, game);
    },
    [done]: ends((game) => game.beeToZazor()),
  },
});

thing('tytytt', {
  pages: [
    { name: 'bee21', show: 'trtrtrtffe' },
    { name: 'bee22', show: 'yytytyhh' },
  ],
});

// Sparkles fly out in all directions and go out.

const sparkles: Layer[] = [
  { show: 'Symbol98', x: 92, y: -52, scale: 0.6 },
  { show: 'Symbol99', x: -96, y: -34, scale: 0.5 },
  { show: 'Symbol100', x: 62, y: 74, scale: 0.45 },
  { show: 'Symbol101', x: -70, y: 66, scale: 0.66 },
  { show: pinkStar, x: 14, y: -104, scale: 0.4 },
  { show: broadStar, x: 118, y: 22, scale: 0.6 },
  { show: broadStar, x: -122, y: 14, scale: 0.5 },
  { show: broadStar, x: -34, y: -88, scale: 0.4 },
];
clip('mcParticleInternal', {
  // On one point all of them together would look like a button.
  layers: sparkles.map(({ show, ...end }) => ({
    show,
    x: 0.35 * (end.x as number),
    y: 0.35 * (end.y as number),
    scale: 0.3,
    opacity: 0,
    keys: { 2: { opacity: 1 }, 13: { ...end, turn: 120, ease: 0.7 } },
  })),
});
clip('starsdsdw', {
  frames: 15,
  layers: [0, 34, 71, 118].map((turn) => ({ show: 'mcParticleInternal', turn, to: 13 })),
});
