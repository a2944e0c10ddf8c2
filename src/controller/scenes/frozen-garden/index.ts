// The frozen garden (level 12). Four fairies wake a garden, and a flying ship brings Tivvy into it. She dances with what is
// in four bubbles; Vir answers each dance and turns the garden to ice, until she slips. Under an umbrella Tivvy dances the
// ice away. Duvad wakes, Vir is sorry, and the third crown is Tivvy's.

import type { Scene } from '../../story.ts';
import { crownsWon } from '../crowns.ts';
import { contest } from './contest.ts';
import { crown } from './crown.ts';
import { waking } from './waking.ts';

/** What the story waits for once Vir has said that she is sorry. */
const reconciled = ['j_zir2', 'k_duvad1', 'k_duvad2'];

export const frozenGarden = (): Scene => ({
  symbol: 'Step7',
  plays: ['VirDance_Frondisel', 'TivvyDance_Frondisel', 'Piccolo_Frondisel', 'SnowAmbience_Frondisel'],
  hidden: [
    ...['baby1', 'baby2', 'zir1', 'zir2', 'zazor1', 'zazor2', 'zaveda1', 'zaveda2', 'zaveda3'],
    ...['dazoz1', 'dazoz2', 'dazoz3', 'duvad', 'vir1', 'vir2', 'vir3'],
    ...['bubble1', 'animals', 'ship', 'wind', 'rainbow', 'ice_melting', 'ice_effect', 'snowMC'],
  ],
  // Until she is sorry, Vir is too proud to weep; and nobody weeps at the feast.
  proud: ['vir1', 'vir2'],
  patience: { zir2: 5000, duvad: 5000 },
  // What Tivvy wishes for first at her new place is Vir: it is her to whom the bubble points.
  bubbles: { baby2: [276, 262], zir2: [220, 198, -0.8, 0.8], dazoz2: [660, 204, -1], vir3: [270, 250, -1] },
  handInHand: [
    { hands: { vir: 'rightHand', tivvy: 'rightHand' }, when: reconciled },
    { hands: { tivvy: 'leftHand', duvad: 'rightHand' }, when: reconciled },
  ],

  levels: {
    12: { next: 'j_zir1', cast: { zir: 'zir1' }, send: { zir: 'come_inZir' }, also: crownsWon(2) },
  },

  story: [...waking, ...contest(), ...crown],
});
