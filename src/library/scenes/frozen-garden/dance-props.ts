// What Tivvy can dance with: a fan of feathers, a hoop, a tambourine or a ribbon, each in a soap bubble.
import type { Layer } from '../../../kit/plan.ts';
import type { Outline } from '../../../kit/still.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

/** Thirteen feathers spring from one joint. */
const turns = [-135.3, -124.6, -112.4, -101.9, -89.7, -79.2, -67, -57.6, -45.4, -34.9, -22.7, -12.2, 0];
clip('featherfan', {
  layers: [
    { show: 'Bitmap169', x: -8, y: 69, scale: 0.5 },
    ...turns.map(
      (turn, index): Layer => ({
        show: 'fdfdeeew',
        x: 4.9 + index * 0.35,
        y: 84,
        pivotX: -168.7,
        pivotY: 78.6,
        scale: 0.649,
        turn,
      }),
    ),
    { show: 'Bitmap168', x: -59, y: 18 },
  ],
});

const props: readonly (readonly [label: string, prop: Layer])[] = [
  ['fan', { show: 'featherfan', x: -3.1, y: 5.6, scale: 0.178, turn: 37.7, opacity: 0.898 }],
  ['hulahoop', { show: 'hulahoop', x: -1.6, y: 2.7, scaleX: 0.205, scaleY: 0.28, turn: -17.7, opacity: 0.898 }],
  ['dafli', { show: 'Tambourine', mode: 'single', x: -1.1, y: 3.1, scale: 0.857, turn: 44 }],
  ['ribbon', { show: 'Bitmap193', x: -31, y: -26, scale: 0.5 }],
];
/** Light inside the bubble, so that what floats in it can be told from the flowers behind. */
const bright: Outline = {
  path: 'M-45 4a45 45 0 1 0 90 0a45 45 0 1 0-90 0z',
  fill: {
    from: [0, 4, 0],
    to: [0, 4, 45],
    stops: [
      [0, 'rgba(255,255,255,0.92)'],
      [0.7, 'rgba(244,250,255,0.72)'],
      [1, 'rgba(214,236,255,0.3)'],
    ],
  },
};
clip('bubble1', {
  frames: props.length,
  labels: Object.fromEntries(props.map(([label], frame) => [label, frame])),
  layers: [
    ...props.map(([, prop], frame): Layer => ({ ...prop, from: frame, to: frame })),
    { show: 'poppoo', x: -50.8, y: -47.2, scale: 0.649, turn: -0.6 },
    { draw: [bright] },
  ],
  scripts: { 0: stopHere },
});
