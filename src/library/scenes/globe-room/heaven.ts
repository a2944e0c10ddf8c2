// The light in the sky. While the sky is still empty, sparks rise in it: somebody is awaited. Then a ray falls from above, and
// after it the crown. When Tivvy has caught it, light bursts out of it, and soon the whole sky shines and stays warm.

import type { Layer } from '../../../kit/plan.ts';
import { chance } from '../../chance.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { darkness, glitter } from './light.ts';

/** Where the crown waits for her. */
const crown = { x: 296, y: 186 };
const [awaited, falls, bursts, end] = [1, 130, 250, 330];

const rising = (): Layer[] => {
  const random = chance(77);
  return Array.from({ length: 44 }, (_, index) => {
    const from = awaited + Math.round(random() * 62);
    const x = 400 + (random() - 0.5) * 520;
    const lasts = 34 + Math.round(random() * 26);
    const size = 0.9 + random() * 1.8;
    return {
      draw: glitter(index),
      from,
      to: from + lasts,
      x,
      y: 500,
      scale: size * 0.4,
      keys: {
        [from]: {},
        [from + Math.round(lasts * 0.6)]: { x: x + (400 - x) * 0.5, y: 180, scale: size, turn: 60 },
        [from + lasts]: { x: 400 + (x - 400) * 0.3, y: -20, scale: size * 0.5, turn: 120, ease: -0.5 },
      },
    };
  });
};

const ray: Layer = {
  show: 'wonder ray',
  x: crown.x,
  y: 130,
  scaleX: 0.3,
  opacity: 0,
  from: falls,
  keys: {
    [falls + 46]: {},
    [falls + 78]: { scaleX: 1, opacity: 1, ease: 1 },
    [bursts]: {},
    [bursts + 20]: { scaleX: 1.6, opacity: 0 },
  },
};

/** Beside the ray the evening falls, until the crown shines. */
const evening: Layer = {
  ...darkness({ x: 350, y: 250, reach: 190 }),
  opacity: 0,
  from: falls,
  keys: { [falls + 40]: {}, [falls + 72]: { opacity: 0.6 }, [bursts]: {}, [bursts + 6]: { opacity: 0 } },
};

const warmth: Layer = {
  show: 'wonder warmth',
  x: 400,
  y: 250,
  opacity: 0,
  from: bursts,
  keys: {
    [bursts]: {},
    [bursts + 14]: { opacity: 0.25 },
    [bursts + 19]: { opacity: 1, ease: 1 },
    [end]: { opacity: 0.5 },
  },
};

clip('heaven', () => ({
  frames: end + 1,
  labels: { awaited, falls, bursts },
  layers: [
    ...rising(),
    {
      show: 'wonder beams',
      ...crown,
      scale: 0.1,
      from: bursts,
      keys: {
        [bursts]: {},
        [bursts + 5]: { scale: 1, turn: 4, ease: 1 },
        // It goes along when she puts the crown on.
        [bursts + 8]: { x: 330, y: 200 },
        [bursts + 18]: { x: 400, y: 140, turn: 12 },
        [bursts + 60]: { scale: 1.2, turn: 30, opacity: 0 },
      },
    },
    ray,
    evening,
    warmth,
  ],
  scripts: {
    // In the next dream she is here from the beginning.
    0: (me, game) => (game.currentLevel === 5 ? me.playFrom(awaited) : me.stop()),
    [falls - 1]: stopHere,
    // She looks up to the light before the crown comes.
    [falls + 54]: (_me, { currentBaby }) => {
      if (currentBaby?.label === 'normal') currentBaby.stopAt('look_above');
    },
    [bursts - 1]: stopHere,
    [end]: stopHere,
  },
}));
