// Tears on a sobbing fairy's lids swell and shrink, and never fall; and the mouths that go with them.
import { clip, clips } from '../../symbols.ts';
import { still } from '../rig.ts';

clips(['teardrop', 'sobingdropcopy'], {
  layers: [
    { show: 'eyedropshspe01dsd', x: 0.1, y: 0.7, keys: { 6: { y: -0.5, scaleY: 0.69 }, 12: { y: 0.7, scaleY: 1 } } },
  ],
});

const sadMouth = { ...still(4), show: 'girllips', scale: 0.767, skewX: 3.5, skewY: -176.5 };
clip('jmouth_sad', { layers: [{ ...sadMouth, x: -2.1, y: 0.2 }], bounds: [-14.2, -4.3, 24.6, 11.8] });
clip('j_lip_sad', { layers: [{ ...sadMouth, x: -1.2, y: 1.2 }], bounds: [-13.3, -4.8, 24.6, 13.3] });
