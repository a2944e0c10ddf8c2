// What comes up when they dance against each other: round Tivvy's feet grass and small flowers, beside Vir small crystals of
// ice. Told in the stage's points from where they stand.
import { fill, line, oval, type Pictures, type Tone } from '../../drawing.ts';
import { around, downwards } from '../../paints.ts';
import { anchored, at, both } from '../../places.ts';
import { blossoms } from '../../shapes/dreamland.ts';
import { leafGreen } from '../../shapes/garden.ts';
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
  'warm grass': anchored(520, 130, [260, 70], shown, [
    fill(
      oval(0, 0, 128, 30),
      around('#8fdc6a', 0.95, ['#8fdc6a', 0.92], ['#97e072', 0.8], ['#b4ec90', 0.36], ['#c8f4a0', 0]),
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
