// The sky, front to back, as it is when the dream begins. The story (the controller's sky) shows, moves and plays what is
// named here.

import { crowns } from '../../art/crowns.ts';
import { parrotOrCrown } from '../../screens/animals.ts';
import { cornerButtons } from '../../screens/corner-buttons.ts';
import { bigHand } from '../../screens/hands.ts';
import { clip } from '../../symbols.ts';
import { place } from '../places.ts';
import { throughLight } from '../through-light.ts';
import { handPlace } from './hints.ts';

clip('Step2', {
  layers: [
    // Beside the stage, until a finger brings them in.
    { name: 'bigHand', show: bigHand, x: 1335.3, y: 138.7, scale: 0.76 },
    { name: 'dragObj', show: parrotOrCrown, x: 1538.7, y: 143.2, scale: 1.3 },

    ...cornerButtons,
    throughLight,
    { name: 'hand1', show: 'handCursor_level2', ...handPlace },

    { name: 'hitCloud', ...place(400, 270, 806, 420) },
    { name: 'hintH', show: 'hint_bubble_tvy_step2', x: 487.6, y: 314.8, scale: 1.062 },
    { name: 'crownCollected', show: 'mc_crown_collected_score_step2', x: 290.8, y: 28.5, scale: 1.153 },

    { name: 'bird2', show: 'bird1copy', x: 385.8, y: 375.1, scale: 0.937, turn: -6 },
    { name: 'bird1', show: 'bird1', x: 466.1, y: 388.3, scale: 0.951 },
    { name: 'movingCloud', show: 'mc_cloud_with_crown_moving_Step2', x: 245.7, y: 307.6, scale: 0.951 },
    { name: 'crown1', show: crowns.onCloud, x: -550, y: 210.1, scale: 0.785 },
    { name: 'crownCloud', show: 'mc_cloud_with_crown_Step2', x: 117.4, y: 339.5, scale: 0.951 },

    // No cloud comes before her, nor before what she says.
    // Her parachute stays below the makers' mark.
    { name: 'baby2', show: 'Mc_BabystandingSTEP02_1', x: 674.8, y: 248, scale: 0.4 },
    {
      name: 'baby1',
      show: 'Mc_BabystandingSTEP02',
      x: 411.2,
      y: 280.3,
      pivotX: -37,
      pivotY: -178.8,
      scaleX: 0.505,
      scaleY: 0.504,
    },
    { name: 'firstCloud', show: 'firstCloud', x: 410, y: 356 },
    // It comes from where she will float to see who plays.
    { name: 'musicWave', show: 'musicwavecopy', x: 834, y: 462, scale: 0.9, skewX: 18.2, skewY: 198.2 },
    { name: 'cloud1', show: 'rererererer', x: 404.4, y: 300.7, scale: 0.951 },
    { name: 'cloud2', show: 'trtrtrtrttrtr', x: 495.5, y: 301, scale: 0.951 },

    { name: 'sky1', show: 'bg01skycopy', x: 1601.2, y: 292.5, scale: 0.951 },
    { name: 'BG1', show: 'rtrtrggg', x: 461.7, y: 465.5, scale: 0.951 },
  ],
});
