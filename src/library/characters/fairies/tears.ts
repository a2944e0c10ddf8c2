// Tears that gather on a sobbing fairy's lid, roll down her cheek and are gone; and the mouths that go with them.
import { clip, clips } from '../../symbols.ts';
import { still } from '../rig.ts';
import { feelings } from './mouths.ts';

/** Told on a face twice as large as in the game. */
clips(['teardrop', 'sobingdropcopy', 'teardropcopy'], {
  layers: [
    {
      show: 'eyedropshspe01dsd',
      scale: 0.5,
      keys: { 4: { y: 6, scale: 1.2 }, 9: { y: 24, scale: 1.2 }, 12: { y: 40, scale: 1, opacity: 0 } },
    },
  ],
});

const sad = (show: string) => [{ ...still(feelings.worried), show }];
clip('jmouth_sad', { layers: sad('dazozLips'), bounds: [-14.2, -4.3, 24.6, 11.8] });
clip('j_lip_sad', { layers: sad('zirLips'), bounds: [-13.3, -4.8, 24.6, 13.3] });
