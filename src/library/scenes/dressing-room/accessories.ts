// Ear rings, necklaces, hair styles, bows and bands: as the panels offer them, and as they hang on the finger. Each clip has
// one page an item.

import type { Bounds } from '../../../kit/display.ts';
import type { Layer, Plan } from '../../../kit/plan.ts';
import { album, counted, type Page } from '../../album.ts';
import { inStep, still } from '../../characters/rig.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { option } from './option.ts';

const waits: Plan = { whole: true, scripts: { 0: stopHere } };

/** The things as they lie in a panel, and as they are carried. */
function offers(
  kind: string,
  first: number,
  inPanel: readonly [name: string, bounds: Bounds, pages: readonly Page[]],
  carried: readonly [name: string, bounds: Bounds, pages: readonly Page[]],
) {
  for (const [name, bounds, pages] of [inPanel, carried]) {
    const labels = counted(kind, first, first + pages.length - 1);
    const plan = album(pages.length, pages, { labels, bounds, ...waits });
    clip(name, name === inPanel[0] ? option(plan, bounds) : plan);
  }
}

// Ear rings hang in pairs.

const mirrored = { skewY: 180 };
const earRings: readonly Layer[] = [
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
];
clip('earring', album(10, earRings));

const offered: Bounds = [-57.5, -46.2, 114.2, 85];
clip(
  'mc_ear_ring_step6',
  option(
    {
      frames: 10,
      labels: counted('EarRing', 1, 10),
      layers: [
        { show: 'earring', ...inStep(), x: -28.7, y: -0.2 },
        { show: 'earring', ...inStep(), x: 28.8, y: -0.5, ...mirrored },
      ],
      ...waits,
    },
    offered,
  ),
);
clip(
  'tivvy_earRing_p',
  album(
    10,
    [1, 2, 3, 4, 5, 6, 7, 8, 9, 0].map((ring): Layer[] => [
      { show: 'earring', ...still(ring), x: -21 },
      { show: 'earring', ...still(ring), x: 21, ...mirrored },
    ]),
    { labels: { ...counted('DEarRing', 2, 10), DEarRing1: 9 }, bounds: [-45.1, -33.6, 86.8, 77.4], ...waits },
  ),
);

// Necklaces

const necklaces = (scale: number): Page[] =>
  Array.from({ length: 10 }, (_, index) =>
    index === 1
      ? { show: 'Tivvy_Necklace2', scale }
      : { show: `_${516 + index}`, scaleX: 0.39, scaleY: 0.43, ...mirrored, pivotX: 109, pivotY: 122.5 },
  );
offers(
  'Necklace',
  1,
  ['necklace11', [-53.8, -50.2, 100.7, 107.7], necklaces(0.818)],
  ['necklace_dragObject_step6', [-43, -47, 85.2, 105.4], necklaces(0.818)],
);

// Hair, on a head of its own. The first style is hers, so they count from 2.

const styles = [0, 1, 2, 3, 4, 5];
const onHead = { x: -76, y: -106, scale: 0.5 };
clip(
  'hhairnewall',
  album(
    6,
    styles.map((style) => ({ show: `_${301 + style}`, ...onHead })),
    { layers: [{ show: 'Bitmap166', ...onHead }] },
  ),
);
const heads = styles.map(
  (style): Layer => ({ show: 'hhairnewall', ...still(style), x: -3.6, y: -12.4, scaleX: 1.479, scaleY: 1.415 }),
);
offers(
  'Hair',
  2,
  ['mc_option_hair_style_step7', [-123.6, -177.9, 243.1, 292.3], heads],
  ['mc_option_hair_style_p', [-115.9, -162.4, 243.1, 260.4], heads],
);

// Bows and bands for new hair

const bows: readonly Layer[] = [
  { show: '_289', scale: 0.67, pivotX: 56, pivotY: 36 },
  { show: '_290', scale: 0.67, pivotX: 49, pivotY: 41 },
  { show: '_291', scale: 0.67, pivotX: 42, pivotY: 39 },
  { show: 'clip4', scale: 0.499 },
  { show: 'clip1', ...mirrored },
  { show: 'jghjgjgj' },
];
offers(
  'HairBow',
  1,
  ['hairbow1', [-44.6, -34.4, 89.1, 67.9], bows],
  ['HairBow_dragObject_Step6', [-37, -21, 74.3, 48.4], bows],
);

const bands: readonly Layer[] = [
  { show: 'band03', scale: 0.353 },
  { show: 'band02', scale: 0.254 },
  { show: 'band04', scale: 0.179 },
  { show: 'hband2', scale: 0.344 },
  { show: 'hband1' },
  { show: 'Symbol55' },
];
offers(
  'HairRubber',
  1,
  ['band11', [-70.4, -38.3, 140.8, 75.7], bands],
  ['hairBand_dragObject_step6', [-67.1, -21.8, 134.6, 43.5], bands],
);
