import { clip } from '../../symbols.ts';

clip('Ashlyface', { layers: [{ show: '_207_1', x: -64.7, y: -63.9, scale: 0.553 }] });
clip('Ashlydresscopy3', { layers: [{ show: '_202', x: -68.4, y: -69, scale: 0.444 }] });
const earRing = { show: 'earring5', scale: 0.186 };
clip('Ashlyfacecopy', {
  layers: [
    { show: '_459', x: -59.8, y: -56.6, scale: 0.444 },
    { show: 'Bitmap131', x: -54.3, y: 2.8, scale: 0.5 },
    { ...earRing, x: -50, y: 34 },
    { ...earRing, x: 41.4, y: 34, skewY: 180 },
    { show: 'Bitmap132', x: -74.3, y: 2.8, scale: 0.5 },
  ],
});

clip('fhaire4', { layers: [{ show: '_614', x: -54.3, y: -26.4, scale: 0.445 }] });

clip('kbody', { layers: [{ show: '_194', x: -42.3, y: -35.5, scale: 0.445 }] });

clip('vinahairf', { layers: [{ show: '_599', x: -58, y: -65, scale: 0.443 }] });
