// Ear rings, necklaces, hair styles, bows and bands: as the panels offer them, and as they hang on the finger. Each clip has
// one page an item.

import type { Bounds } from '../../../kit/matrix.ts';
import type { Layer } from '../../../kit/plan.ts';
import { counted } from '../../album.ts';
import { inStep, still } from '../../characters/figure.ts';
import { clip } from '../../symbols.ts';
import { roomy, thing } from '../places.ts';

/** The same things for a place in the panel, and for the finger. */
function offers(
  inPanel: string,
  place: Bounds,
  carried: string,
  kind: string,
  first: number,
  things: Layer[],
  taken = things,
) {
  const labels = counted(kind, first, first + things.length - 1);
  thing(inPanel, roomy(place, { pages: things, labels }));
  thing(carried, { pages: taken, labels });
}
const mirrored = { skewY: 180 };

// Ear rings hang in pairs.

clip('earring', {
  pages: [
    { show: 'earring2', ...mirrored },
    { show: 'earring8', scale: 0.353 },
    { show: 'earring3copy' },
    { show: 'earring5copy' },
    { show: 'earring6', scale: 1.373, ...mirrored },
    { show: 'earring5' },
    { show: 'earring4' },
    { show: 'earring3' },
    { show: 'earring1copy', scale: 0.67 },
    { show: 'earring1', scale: 0.67 },
  ],
});
const ring: Layer = { show: 'earring', ...inStep() };
const pair: Layer[] = [
  { ...ring, x: -28.7 },
  { ...ring, x: 28.7, ...mirrored },
];
thing('mc_ear_ring_step6', roomy([-57.5, -46.2, 114.2, 85], { labels: counted('EarRing', 1, 10), layers: pair }));
thing('tivvy_earRing_p', {
  pages: [1, 2, 3, 4, 5, 6, 7, 8, 9, 0].map((ring): Layer => ({ show: 'mc_ear_ring_step6', ...still(ring) })),
  labels: { ...counted('DEarRing', 2, 10), DEarRing1: 9 },
});

offers(
  'necklace11',
  [-53.8, -50.2, 100.7, 107.7],
  'necklace_dragObject_step6',
  'Necklace',
  1,
  [516, 0, 518, 519, 520, 521, 522, 523, 524, 525].map((picture) =>
    picture
      ? { show: `_${picture}`, scaleX: 0.39, scaleY: 0.43, ...mirrored, centred: true }
      : { show: 'Tivvy_Necklace2', scale: 0.818 },
  ),
);

// Hair, in the panel on a head of its own. The first style is hers, so they count from 2.

const styles = [0, 1, 2, 3, 4, 5];
const onHead = { x: -76, y: -106, scale: 0.5 };
const hair = styles.map((style): Layer => ({ show: `_${301 + style}`, ...onHead }));
clip('hhairnewall', { pages: hair, layers: [{ show: 'Bitmap166', ...onHead }] });
clip('hairAlone', { pages: hair });
const inPlace = { x: -3.6, y: -12.4, scaleX: 1.479, scaleY: 1.415 };
const worn = (show: string) => styles.map((style): Layer => ({ show, ...still(style), ...inPlace }));
offers(
  'mc_option_hair_style_step7',
  [-123.6, -177.9, 243.1, 292.3],
  'mc_option_hair_style_p',
  'Hair',
  2,
  worn('hhairnewall'),
  worn('hairAlone'),
);

// Bows and bands for new hair

offers('hairbow1', [-44.6, -34.4, 89.1, 67.9], 'HairBow_dragObject_Step6', 'HairBow', 1, [
  { show: '_289', scale: 0.67, pivotX: 56, pivotY: 36 },
  { show: '_290', scale: 0.67, pivotX: 49, pivotY: 41 },
  { show: '_291', scale: 0.67, pivotX: 42, pivotY: 39 },
  { show: 'clip4', scale: 0.499 },
  { show: 'clip1', ...mirrored },
  { show: 'jghjgjgj' },
]);
offers('band11', [-70.4, -38.3, 140.8, 75.7], 'hairBand_dragObject_step6', 'HairRubber', 1, [
  { show: 'band03', scale: 0.34 },
  { show: 'band02', scale: 0.254 },
  { show: 'band04', scale: 0.197 },
  { show: 'hband2', scale: 0.378 },
  { show: 'hband1' },
  { show: 'Symbol55' },
]);
