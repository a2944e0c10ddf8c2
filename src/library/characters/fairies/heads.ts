// Faces, hair and dresses that are more than one picture.
import { clip } from '../../symbols.ts';

clip('Ashlyface', {
  layers: [
    { show: 'Bitmap14', x: -36, y: -54 },
    { show: '_207_1', x: -64.7, y: -63.9, scale: 0.553 },
  ],
});

clip('Ashlydresscopy3', {
  layers: [
    { show: 'Bitmap19', x: -24, y: -38 },
    { show: '_202', x: -68.4, y: -69, scale: 0.444 },
  ],
});

/** Her gown in the air: petals and sash over the blown skirt, and a light on it. */
clip('Ashlydresscopy', {
  layers: [
    { show: 'Bitmap21', centred: true },
    { show: 'Bitmap133', scale: 0.5, centred: true },
    { show: '_463', scale: 0.3, centred: true },
  ],
});

const earRing = { show: 'earring5', scale: 0.186 };
clip('Ashlyfacecopy', {
  layers: [
    { show: 'Bitmap16', x: -36, y: -54 },
    { show: '_459', x: -59.8, y: -56.6, scale: 0.444 },
    { show: 'Bitmap131', x: -54.3, y: 2.8, scale: 0.5 },
    { ...earRing, x: -48, y: 37 },
    { ...earRing, x: 39.4, y: 37, skewY: 180 },
    { show: 'Bitmap132', x: -74.3, y: 2.8, scale: 0.5 },
  ],
});

clip('fhaire4', {
  layers: [
    { show: 'Bitmap187', x: 34, y: 3, scale: 0.5 },
    { show: 'Bitmap13', x: -30, y: 2 },
    { show: '_614', x: -54.3, y: -26.4, scale: 0.445 },
  ],
});

clip('kbody', {
  layers: [
    { show: 'Bitmap20', x: -24, y: 32 },
    { show: '_194', x: -42.3, y: -35.5, scale: 0.445 },
  ],
});

clip('vinahairf', {
  layers: [
    { show: 'Bitmap17', x: -37, y: -20 },
    { show: '_599', x: -58, y: -65, scale: 0.443 },
  ],
});
