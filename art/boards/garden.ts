import type { Boards, Part } from '../boards.ts';
import { symbol } from '../symbols.ts';
import '../../src/library/scenes/fairy-garden/flowers.ts';
import '../../src/library/scenes/fairy-garden/hints.ts';
import '../../src/library/scenes/fairy-garden/props.ts';

const bed = (frame: number) =>
  symbol(
    'aflowers_1',
    (flowers) =>
      Object.assign(flowers, { x: 383.8, y: 506.5, pivotX: -211.1, pivotY: 8.9, scale: 1.171 }).stopAt(frame),
    30,
  );
const house = (frame: number) =>
  symbol(
    'ccsdsdcopy',
    (flowers) =>
      Object.assign(flowers, { x: 669.6, y: 233.2, pivotX: 240.5, pivotY: 229.2, scale: 0.693 }).stopAt(frame),
    30,
  );

const wishes = (name: string, labels: readonly string[]): Part[] =>
  labels.map((label, i) => [[symbol(name, (bubble) => bubble.stopAt(label))], { x: 8 + i * 158, y: 122 }]);

const tree: Part = ['Bitmap28', { x: -113.7, y: -60.3 }];
export default {
  garden: { width: 800, height: 480, parts: [['sdzsd'], tree, bed(0)] },
  gardenOpen: { width: 800, height: 480, parts: [['sdzsd'], house(1), tree, bed(2)] },
  poster: { width: 320, height: 405, parts: [['Bitmap29']] },
  gardenHints: {
    width: 960,
    height: 130,
    ground: '#a9dc8a',
    parts: [
      ...wishes('Mc_hintbubbletvy3', ['h_baby1', 'h_baby2', 'h_statue', 'h_poster', 'h_baby5']),
      [wishes('Mc_hintbubblezaveda3', ['a_zaveda1']), { x: 790 }],
    ],
  },
  carried: { width: 300, height: 500, origin: [150, 220], parts: [symbol('Baby_p')] },
  house: {
    width: 620,
    height: 340,
    parts: [['Bitmap27'], ['Bitmap27', { x: 300 }], ['_269', { x: 396, y: 136, scale: 0.667 }]],
  },
} satisfies Boards;
