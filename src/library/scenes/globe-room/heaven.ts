// The light in the sky. While the sky is still empty, sparks rise in it: somebody is awaited. Then a ray falls from above, and
// after it the crown. When Tivvy has caught it, light bursts out of it, and soon the whole sky shines and stays warm.

import type { Layer } from '../../../kit/plan.ts';
import { fades } from '../../keys.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { darkAround, sparks } from './light.ts';

/** Where the crown waits for her. */
const crown = { x: 280, y: 178 };
const [awaited, falls, bursts, end] = [1, 130, 250, 330];

clip('sparksInSky', () => ({
  layers: sparks(44, 77, (random): Layer => {
    const from = Math.round(random() * 62);
    const aside = (random() - 0.5) * 520;
    const lasts = 34 + Math.round(random() * 26);
    const size = 0.9 + random() * 1.8;
    return {
      from,
      to: from + lasts,
      x: 400 + aside,
      y: 500,
      scale: size * 0.4,
      keys: {
        [from + Math.round(lasts * 0.6)]: { x: 400 + aside * 0.5, y: 180, scale: size, turn: 60 },
        [from + lasts]: { x: 400 + aside * 0.3, y: -20, scale: size * 0.5, turn: 120, ease: -0.5 },
      },
    };
  }),
  scripts: { 122: stopHere },
}));

clip('heaven', () => ({
  labels: { awaited, falls, bursts },
  layers: [
    // They go on rising when she is there.
    { show: 'sparksInSky', from: awaited, to: bursts - 1 },
    {
      show: 'wonder beams',
      ...crown,
      scale: 0.1,
      from: bursts,
      keys: {
        [bursts + 5]: { scale: 1, turn: 4, ease: 1 },
        // It goes along when she puts the crown on.
        [bursts + 8]: { x: 330, y: 200 },
        [bursts + 18]: { x: 400, y: 140, turn: 12 },
        // It shines until it is on her head.
        [bursts + 46]: { scale: 1.1, turn: 22, opacity: 0.8 },
        [end]: { scale: 1.2, turn: 36, opacity: 0 },
      },
    },
    {
      show: 'wonder ray',
      x: crown.x,
      y: 130,
      scaleX: 0.3,
      opacity: 0,
      from: falls + 46,
      keys: {
        [falls + 78]: { scaleX: 1, opacity: 1, ease: 1 },
        [bursts]: {},
        [bursts + 20]: { scaleX: 1.6, opacity: 0 },
      },
    },
    // Beside the ray the evening falls, until the crown shines.
    {
      ...darkAround(350, 250, 190),
      ...fades({ [falls + 40]: 0, [falls + 72]: 0.6, [bursts]: 0.6, [bursts + 6]: 0 }),
    },
    // In the end all of the sky is warm.
    {
      show: 'wonder warmth',
      x: 400,
      y: 250,
      ...fades({ [bursts]: 0, [bursts + 14]: 0.25, [bursts + 19]: 1, [end]: 0.5 }),
      to: end,
    },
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
