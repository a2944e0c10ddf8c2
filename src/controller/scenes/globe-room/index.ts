// The room with the magic globe (level 5), and the way up to the stage (levels 5 and 6). Tivvy looks at posters and plays,
// then the globe grants her a juice, a dress, stockings and shoes; she mixes a perfume and wishes for a crown. A storm brings
// Zaveda, and a green potion lifts her through the sky, where the second crown comes down to her.

import type { Scene } from '../../story.ts';
import { crownsWon } from '../crowns.ts';
import { climb } from './climb.ts';
import { crown } from './crown.ts';
import { tivvyAsks } from './moments.ts';
import { perfume } from './perfume.ts';
import { playing, posters } from './playing.ts';
import { wishes } from './wishes.ts';

export const globeRoom = (): Scene => ({
  symbol: 'Step4',
  hidden: [
    ...['baby1', 'baby2', 'baby3', 'baby4', 'baby5', 'zaveda', 'wind'],
    ...['juiceLight', 'dressLight', 'arrowRound', 'flowers', 'bubbleBottle', 'BtnDone'],
  ],
  bubbles: {
    baby1: [334, 142],
    baby2: [252, 156, -1],
    baby3: [570, 175],
    baby4: [330, 200],
    baby5: [536, 195],
    'baby7/baby': [330, 175],
  },
  handInHand: [{ hands: { tivvy: 'leftHand', zaveda: 'rightHand' } }],

  levels: {
    5: { cast: { tivvy: 'baby1' }, send: { tivvy: 'normal' }, ...posters, also: crownsWon(1) },
    6: {
      next: 'h_baby11',
      cast: { tivvy: 'baby7/baby' },
      send: { scene: 1, panEffect1: 0, panEffect2: 0, baby7: 'stop3', tivvy: 'normal' },
      asks: 'tivvy',
      also: crownsWon(2),
    },
  },

  story: [
    ...playing,
    ...wishes,
    ...perfume,
    ...crown,
    ...climb,
    // After each of her thoughts she has a wish.
    { after: 'actionHDone', ...tivvyAsks },
  ],
});
