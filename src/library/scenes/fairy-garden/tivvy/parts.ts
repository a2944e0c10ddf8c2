// What only Tivvy in the fairy garden shows of her face.

import { album } from '../../../album.ts';
import { eyes } from '../../../characters/eyes.ts';
import { clip } from '../../../symbols.ts';

clip('Eyefrontblink_look_flowers_step3', eyes({ gaze: [-2.6, 4] }));
clip('Eyefrontblinktensee', eyes({ gaze: [5.5, -1.8], brow: 'tense', dips: { 4: 0.6, 6: 0.9, 10: 0 } }));

/**
 * Most mouths are drawn at 0.3; only the closed one brings its own scale.
 */
const shape = (show: string, x: number, y: number, scale = 0.3) => ({ show, x, y, scale });
const closed = shape('_14', -22, -12, 0.306);
// Each key is the frame on which a mouth takes over, so `_261` stays from 5 to 8. The closed mouth
// both begins and ends the 36 frames, so a repeat joins without a jump.
clip(
  'Babymouth01lipsynsad',
  album(36, {
    0: closed,
    5: shape('_261', -23, -13),
    9: shape('_262', -23, -11),
    13: shape('_78', -19, -12),
    20: shape('_70', -11, -9),
    24: shape('_83', -21, -12),
    28: closed,
  }),
);
