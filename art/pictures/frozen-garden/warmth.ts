// What comes up when they dance against each other: round Tivvy's feet grass and small flowers, beside Vir small crystals of
// ice. Told in the stage's points from where they stand.
import { fill, line, oval, type Pictures, type Tone } from '../../drawing.ts';
import { around } from '../../paints.ts';
import { anchored, at, both, times } from '../../places.ts';
import { blossoms } from '../../shapes/dreamland.ts';
import { grass, leafGreen } from '../../shapes/garden.ts';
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

const [pink, white, yellow] = blossoms as readonly [Tone, Tone, Tone];
const violet: Tone = ['#efe0ff', '#c49cf4', '#8f62d4', '#5c3a9c'];
const orange: Tone = ['#ffe6cc', '#ffb27a', '#ee8450', '#b4552c'];

export default {
  'warm flower 0': blooming(15, 8.6, pink),
  'warm flower 1': blooming(30, 8.2, violet),
  'warm flower 2': blooming(17, 7.4, yellow),
  'warm flower 3': blooming(15, 7.6, orange),
  'warm flower 4': blooming(19, 6.6, white),
  'warm grass': anchored(520, 130, [260, 70], shown, [
    fill(oval(0, 0, 128, 28), around('#8fdc6a', 0.95, ['#8fdc6a', 0.85], ['#a8e884', 0.5], ['#c8f4a0', 0])),
    ...times(11, (i) => at(-100 + i * 20, ((i * 7) % 5) * 5 - 9, grass(13, 9, i + 2, ['#a4e87c', '#5fbc58']))),
  ]),
  'ice from her dance': anchored(100, 84, [50, 76], shown, [crystals(32)]),
} satisfies Pictures;
