// Six juices fly out of the magic globe, each in its bubble, and rest in a bow beside it. Whoever has drunk enough touches
// the globe, and they fly back.

import { radians } from '../../../../kit/matrix.ts';
import type { Layer } from '../../../../kit/plan.ts';
import { only } from '../../../album.ts';
import { largeBubble } from '../../../art/globe-room.ts';
import { glitter } from '../../../screens/sparkle.ts';
import { ends, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { bobbing, hung, tilt } from './bubbles.ts';
import { atMouth, bow, burst, fresh, launched, mouth, type Point } from './flights.ts';
import { glasses } from './glasses.ts';

interface Bubble {
  /** The bubble, and the clip in which it bobs between two heights until it is taken. */
  bubble: string;
  resting: string;
  bob: readonly [high: number, low: number];
  /** When it leaves the globe, when it passes here on the way back, and the label after that. */
  out: number;
  back: number;
  passed: string;
}

/** From the top of the bow to the globe. */
const bubbles: readonly Bubble[] = [
  { bubble: 'Symbol82', resting: 'Symbol81', bob: [5.2, 10.6], out: 1, back: 0, passed: 'djh567' },
  { bubble: 'Symbol88', resting: 'Symbol83', bob: [0, 5.3], out: 6, back: 3, passed: 'sddfh67678' },
  { bubble: 'Symbol84', resting: 'Symbol79', bob: [0, 6.8], out: 9, back: 6, passed: 'zt66' },
  { bubble: 'Symbol85', resting: 'Symbol78', bob: [0, 6.8], out: 12, back: 9, passed: 'dfght685879' },
  { bubble: 'Symbol86', resting: 'Symbol77', bob: [0, 5.4], out: 15, back: 11, passed: 'xhk546' },
  { bubble: 'Symbol87', resting: 'Symbol76', bob: [0, 4.1], out: 19, back: 15, passed: 'fnsi' },
];

/** Where each rests on the stage: right of Tivvy, below the picture on the wall, and clear of one another. The perfume bottle
 * stands outside their bow, or it would look like a seventh. */
const places = bubbles.map((_, index): Point => {
  const along = radians(40 * index - 100);
  return [577 + 116 * Math.cos(along), 255 + 100 * Math.sin(along)];
});
/** So there is room for all of them. */
const size = 0.9;

/** How large a bubble is around its glass. */
const skin = 0.57;

// On the way out all are alike.

clip('yuyuuycopy2', {
  layers: [
    { name: 'glass3', show: 'drink1', scale: 1.637, turn: -tilt },
    { ...glitter, scale: 1.259, turn: 68.6 },
    { show: largeBubble, scale: skin / 0.492 },
  ],
});
clip('rtrtrta', { layers: [bobbing({ name: 'glass2', show: 'yuyuuycopy2', ...hung, x: 0, y: 0 })] });

const outwards = Object.fromEntries([22, 19, 16, 13, 10, 6].map((frame, index) => [frame, places[index]!]));
const flying = fresh * size;
const appears = { 0: [0, flying], 2: [0.398, flying], 5: [1, flying], 22: [1, flying] } as const;
clip('rtthh', {
  layers: [{ name: 'glass1', show: 'rtrtrta', keys: bow({ 0: mouth, ...outwards }, appears) }, burst],
  scripts: { 22: stopHere },
});

// At rest and on the way back each has its own juice. They fly out one after the other, rest, and fly back.

const [rest, going, gone] = [26, 27, 52];

const offered = bubbles.flatMap(({ bubble, resting, bob: [high, low], out, back }, index): Layer[] => {
  clip(bubble, {
    layers: [
      { name: 'glass', show: glasses[index], scale: 0.805, skewY: 180 },
      { ...glitter, scale: 0.619 },
      { show: largeBubble, scale: skin },
    ],
  });
  clip(resting, {
    layers: [{ name: 'glass1', show: bubble, y: high, keys: { 13: { y: low }, 27: { y: high } } }],
    whole: true,
  });
  const number = index + 1;
  const flight = `mc_juice_disappearing_step4${number}`;
  const left = bubbles.slice(index);
  const last = 22 - back;
  const way = {
    ...Object.fromEntries(left.map((next, further) => [next.back - back, places[index + further]!])),
    [last]: mouth,
  };
  const shrinks = { 0: [1, size], [last - 5]: [1, size], [last]: [0, flying] } as const;
  clip(flight, {
    labels: Object.fromEntries(
      left.flatMap((next, further) => [
        [`Juice${number + further}`, next.back - back],
        [next.passed, next.back - back + 1],
      ]),
    ),
    layers: [{ name: 'glass1', show: resting, keys: bow(way, shrinks) }],
    scripts: { 0: stopHere, [last]: stopHere },
  });
  const { x, y } = launched(places[index]!);
  return [
    { name: `Juice${number}`, show: 'rtthh', ...atMouth, from: out, to: rest - 1 },
    { name: `Juice${number}${number}`, show: resting, x, y, scale: size, ...only(rest) },
    { name: `Juice${number}0`, show: flight, ...atMouth, from: going, to: gone - out },
  ];
});

clip('fdffdfd', {
  labels: { stopJuice1: rest, juiceGoing: going, jg: going + 1 },
  layers: offered,
  scripts: {
    0: stopHere,
    // Each flight shows its own juice as soon as it is there.
    ...Object.fromEntries(bubbles.map(({ out }) => [out + 1, (_me, game) => game.JuiceSet()])),
    [rest]: ends((game) => game.JuiceCame()),
    [gone]: ends((game) => game.juiceGone()),
  },
});
