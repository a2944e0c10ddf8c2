import { clip } from '../../symbols.ts';

clip('Ashlyface', { layers: [{ show: '_207_1', x: -64.7, y: -63.9, scale: 0.553 }] });
clip('Ashlydresscopy3', { layers: [{ show: '_202', x: -68.4, y: -69, scale: 0.444 }] });
clip('teardrop', {
  layers: [
    { show: 'eyedropshspe01dsd', x: 0.1, y: 0.7, keys: { 6: { y: -0.5, scaleY: 0.69 }, 12: { y: 0.7, scaleY: 1 } } },
  ],
});
