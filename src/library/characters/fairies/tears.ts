// Tears on a sobbing fairy's lids swell and shrink, and never fall; and the mouths that go with them.
import { clip, clips } from '../../symbols.ts';
import { still } from '../rig.ts';
import { feelings } from './mouths.ts';

clips(['teardrop', 'sobingdropcopy'], {
  layers: [
    { show: 'eyedropshspe01dsd', x: 0.1, y: 0.7, keys: { 6: { y: -0.5, scaleY: 0.69 }, 12: { y: 0.7, scaleY: 1 } } },
  ],
});

const sad = (show: string) => [{ ...still(feelings.worried), show }];
clip('jmouth_sad', { layers: sad('dazozLips'), bounds: [-14.2, -4.3, 24.6, 11.8] });
clip('j_lip_sad', { layers: sad('zirLips'), bounds: [-13.3, -4.8, 24.6, 13.3] });
