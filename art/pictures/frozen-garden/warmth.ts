// What comes up when they dance against each other: round Tivvy's feet grass and small flowers, beside Vir small crystals of
// ice. Told in the stage's points from where they stand.
import { fill, line, oval, type Pictures, type Tone } from '../../drawing.ts';
import { around, downwards } from '../../paints.ts';
import { anchored, at, both, centred, times } from '../../places.ts';
import { blossoms } from '../../shapes/dreamland.ts';
import { clump, grass, leafGreen } from '../../shapes/garden.ts';
import { crystals } from '../../shapes/ice.ts';
import { flower, leaf } from '../../shapes/nature.ts';

/** Drawn twice as large as the stage shows it, since the view comes close to it. */
const shown = 0.5;

const blooming = (height: number, radius: number, tone: Tone) =>
  anchored(56, 96, [28, 92], shown, [
    line(`M0 0Q-1.4 ${-height / 2} 0 ${-height}`, leafGreen[3], 1.9),
    both(at(0, -1, { turn: 56 }, leaf(11, 6, leafGreen))),
    at(0, -height, flower(radius, tone, 6)),
  ]);

const [pink, yellow, white] = blossoms as readonly [Tone, Tone, Tone];
const violet: Tone = ['#efe0ff', '#c49cf4', '#8f62d4', '#5c3a9c'];
const orange: Tone = ['#ffe6cc', '#ffb27a', '#ee8450', '#b4552c'];

const lawn = clump(0, 0, 122, 34, 0, 1);

/** They bend apart from one root and melt into the ground there. */
const blades = [
  [-11, 6, '#5dbb55'],
  [11.5, 7, '#5dbb55'],
  [-7.5, 11, '#63c058'],
  [7, 12, '#63c058'],
  [-2.6, 14.5, '#74cd5f'],
  [2.6, 11, '#74cd5f'],
] as const;

export default {
  'warm flower 0': blooming(15, 8.6, pink),
  'warm flower 1': blooming(30, 8.2, violet),
  'warm flower 2': blooming(17, 7.4, white),
  'warm flower 3': blooming(15, 7.6, orange),
  'warm flower 4': blooming(19, 6.6, yellow),
  /** The inlaid petals of the dance floor fade under it: what the grass leaves free of one would look like something lost there. */
  'plain marble': centred(
    130,
    44,
    2,
    fill(
      oval(0, 0, 126, 40),
      around('#c4bcf8', 0.96, ['#c4bcf8', 0.94], ['#c0bcf8', 0.8], ['#bcbcf8', 0.36], ['#bcbcf8', 0]),
    ),
  ),
  'warm grass': anchored(560, 180, [280, 92], shown, [
    at(0, 7, { scale: [1, 0.28] }, fill(lawn, '#2f8a58')),
    at(0, 4, { scale: [1, 0.28] }, fill(lawn, downwards('#b4e468', '#84d058', '#5cb850'))),
    // Its edge: grass all round, and small flowers.
    ...times(30, (i) => {
      const angle = (i / 30) * Math.PI * 2 - Math.PI / 2;
      return { x: Math.cos(angle) * 121, y: 4 + Math.sin(angle) * 33, i };
    })
      .sort((one, other) => one.y - other.y)
      .map(({ x, y, i }) =>
        at(x, y + 2, [
          grass(20, 8 + (i % 3) * 2, i + 5, ['#a4e060', '#54b04c00']),
          i % 4 === 1 ? at(3, -5, flower(3, blossoms[i % 3]!, 5)) : '',
        ]),
      ),
  ]),
  'warm tuft': anchored(56, 96, [28, 92], shown, [
    fill(oval(0, 0, 13, 3.6), around('#7ccf5c', 0.8)),
    ...blades.map(([x, height, colour]) =>
      fill(
        `M-1.6 1.5C-2 ${-height * 0.5} ${x * 0.4 - 1} ${-height * 0.9} ${x} ${-height}C${x * 0.6 + 0.6} ${-height * 0.7} 1.8 ${-height * 0.4} 1.6 1.5z`,
        downwards(colour, colour, ['#8fdc6a', 0]),
      ),
    ),
  ]),
  'ice from her dance': anchored(100, 84, [50, 76], shown, [crystals(32)]),
  'high ice from her dance': anchored(200, 160, [100, 146], shown, [crystals(64)]),
} satisfies Pictures;
