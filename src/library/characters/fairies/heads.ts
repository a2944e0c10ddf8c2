// Faces, hair, clothes and shoes that are more than one picture, front to back.
import type { Layer } from '../../../kit/plan.ts';
import { clip, clips } from '../../symbols.ts';
import { still } from '../figure.ts';

const earRing = { show: 'earring5', scale: 0.186 };
const pictures: Readonly<Record<string, readonly Layer[]>> = {
  Ashlyface: [
    { show: 'Bitmap14', x: -36, y: -54 },
    { show: '_207_1', x: -64.7, y: -63.9, scale: 0.553 },
  ],
  Ashlydresscopy3: [
    { show: 'Bitmap19', x: -24, y: -38 },
    { show: '_202', x: -68.4, y: -69, scale: 0.444 },
  ],
  /** Zazor's gown: petals and sash over the skirt, and a light on it. */
  Ashlydresscopy: [
    { show: 'Bitmap21', centred: true },
    { show: 'Bitmap133', scale: 0.5, centred: true },
    { show: '_463', scale: 0.3, centred: true },
  ],
  Ashlyfacecopy: [
    { show: 'Bitmap16', x: -36, y: -54 },
    { show: '_459', x: -59.8, y: -56.6, scale: 0.444 },
    { show: 'Bitmap131', x: -54.3, y: 2.8, scale: 0.5 },
    { ...earRing, x: -48, y: 37 },
    { ...earRing, x: 39.4, y: 37, skewY: 180 },
    { show: 'Bitmap132', x: -74.3, y: 2.8, scale: 0.5 },
  ],
  fhaire4: [
    { show: 'Bitmap187', x: 34, y: 3, scale: 0.5 },
    { show: 'Bitmap13', x: -30, y: 2 },
    { show: '_614', x: -54.3, y: -26.4, scale: 0.445 },
  ],
  kbody: [
    { show: 'Bitmap20', x: -24, y: 32 },
    { show: '_194', x: -42.3, y: -35.5, scale: 0.445 },
  ],
  vinahairf: [
    { show: 'Bitmap17', x: -37, y: -20 },
    { show: '_599', x: -58, y: -65, scale: 0.443 },
  ],
  vinabody: [
    { show: 'Bitmap23', x: -31, y: -42 },
    { show: '_600', x: -23.6, y: -33.9, scale: 0.3 },
    // The same from the front: there her neck is longer.
    { show: 'Bitmap22', x: -31.2, y: -51 },
  ],
  vinashose1copy: [
    { show: '_598', x: -16.2, y: -8, scale: 0.3 },
    { show: '_597', x: -12.9, y: 3.4, scale: 0.3 },
  ],
  bellahead: [
    { ...still(2), show: 'crown', y: -60.4, scaleX: 0.661, scaleY: 0.613, skewY: 180 },
    { show: '_632', scale: 0.444, centred: true },
  ],
  belladress: [
    { show: 'Bitmap22', x: -33.5, y: -48 },
    { show: 'Bitmap188', x: -27.75, y: -22, scale: 0.5 },
  ],
  bellalegcopy: [
    { show: 'vinashose1copy', y: 17.5, scale: 0.98, skewY: 180 },
    { show: '_639', scale: 0.3, centred: true },
  ],

  // Standing, each wears what she wears in the air, over legs that stand.
  Symbol135: [
    { show: 'Ashlydresscopy3', x: 5.2, y: -24.7 },
    { show: 'Dressghash', scale: 0.347, centred: true },
  ],
  Symbol140: [
    { show: 'Ashlydresscopy', x: -3.3, y: -23.1 },
    { show: 'zazorBody125', scaleX: 0.354, scaleY: 0.35, centred: true },
  ],
  Symbol142: [
    { show: 'jbody', y: -16.4 },
    { show: 'Jaaswhew', scaleX: 0.348, scaleY: 0.347, centred: true },
  ],
  Symbol141: [
    { show: 'vinabody', x: -3.3, y: -41.8, scale: 0.98 },
    { show: 'vinahip', x: -0.2, y: -9.7, scale: 0.98 },
    { show: 'Miadgsadas', scaleX: 0.411, scaleY: 0.408, centred: true },
  ],
  Symbol143: [
    { show: 'belladress', y: -40 },
    { show: 'bellanappy', y: -5 },
    { show: 'Miadressnew', scaleX: 0.352, scaleY: 0.346, centred: true },
  ],
};
for (const [name, layers] of Object.entries(pictures)) clip(name, { layers });

/** Tears gather on a sobbing fairy's lid, roll down her cheek and are gone. Told on a face twice as large as in the game. */
clips(['teardrop', 'sobingdropcopy', 'teardropcopy'], {
  layers: [
    {
      show: 'eyedropshspe01dsd',
      scale: 0.5,
      keys: { 4: { y: 6, scale: 1.2 }, 9: { y: 24, scale: 1.2 }, 12: { y: 40, scale: 1, opacity: 0 } },
    },
  ],
});
