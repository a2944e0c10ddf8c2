// The light of the great moments in the globe's room. When something wonderful is about to happen, evening falls in the room
// but for the one place where it will happen; then light breaks out there.
//
// `dusk` lies behind everybody, so that whoever stands there stays bright. It has one stretch for each wonder, under its label,
// and whatever the wonder comes from sends it.

import { times } from '../../../kit/list.ts';
import type { Layer, Script } from '../../../kit/plan.ts';
import { wonderLight } from '../../art/globe-light.ts';
import { chance } from '../../chance.ts';
import { fades } from '../../keys.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { lights } from '../light.ts';

// The room's own light is blue, and rosy while she chooses her clothes.
clip('globeRoomLight', lights(['evening', 'globe-room'], 'dress-choice', 'globe-room'));

/** Light, each about its own middle. */
for (const [name, { pixel }] of Object.entries(wonderLight))
  clip(`wonder ${name}`, { layers: [{ show: `wonder-${name}`, scale: pixel, centred: true }] });

/** Dark everywhere but round one place. */
export const darkAround = (x: number, y: number, reach: number): Layer => ({
  show: 'wonder dark',
  x,
  y,
  scale: reach / 150,
});

/** Where the jar stands. */
export const jarPlace = { x: 686, y: 346, scale: 0.405, skewY: 180 };
const [aboutJar, aboutPlate] = [darkAround(jarPlace.x, 341, 150), darkAround(400, 300, 210)];

/** A frame script of whatever the wonder comes from. */
export const wonderBegins =
  (wonder: 'jar' | 'rise'): Script =>
  (_me, game) =>
    game.currentStep?.find('dusk')?.playFrom(wonder);

/** The place glows before anything breaks out of it, and then beams turn about it. */
const breaksOut = ({ x, y }: Layer, begins: number, out: number, gone: number): Layer[] => [
  {
    show: 'wonder beams',
    x,
    y,
    scale: 0.1,
    from: out,
    keys: {
      [out + 5]: { scale: 1, turn: 3, ease: 1 },
      [out + 14]: { opacity: 0.6, turn: 8 },
      [gone]: { scale: 1.1, turn: 20, opacity: 0 },
    },
  },
  {
    show: 'wonder glow',
    x,
    y,
    scale: 0.3,
    opacity: 0,
    from: begins,
    keys: { [out]: { scale: 0.8, opacity: 1 }, [out + 10]: { scale: 1.1, opacity: 0 } },
  },
];

clip('dusk', {
  labels: { jar: 1, rise: 108 },
  layers: [
    { show: 'ribbons of butterflies', ...jarPlace, ...fades({ 8: 0, 16: 0.9, 50: 0.8, 96: 0 }), to: 96 },
    ...breaksOut(aboutJar, 1, 6, 52),
    { ...aboutJar, ...fades({ 1: 0, 5: 0.46, 31: 0.42, 71: 0.36, 107: 0 }) },
    ...breaksOut(aboutPlate, 108, 115, 175),
    { ...aboutPlate, ...fades({ 108: 0, 115: 0.5, 148: 0.56 }) },
  ],
  scripts: { 0: stopHere, 107: stopHere, 175: stopHere },
});

// Dust

const spark = 'M0-10Q1.200-1.200 10 0Q1.200 1.200 0 10Q-1.200 1.200-10 0Q-1.200-1.200 0-10z';
const colours = ['#fffdf0', '#ffe58a', '#ffd0ec', '#c9f6ff'];
/** Sparks in all colours of light. Each goes a way of its own, always the same one. */
export function sparks(count: number, seed: number, way: (random: () => number) => Layer): Layer[] {
  const random = chance(seed);
  return times(count, (index) => ({
    draw: [{ path: spark, fill: colours[index % colours.length] }],
    ...way(random),
  }));
}

/** They burst out, hang in the air and sink slowly. */
clip('dust of butterflies', () => ({
  frames: 102,
  layers: sparks(34, 1103, (random) => {
    const [x, y, size] = [-250 + random() * 1750, -640 + random() * 660, 1 + random() * 2.2];
    const from = Math.round(random() * 10);
    const out = from + 14 + Math.round(random() * 14);
    const gone = 74 + Math.round(random() * 27);
    return {
      scale: size * 0.5,
      from,
      keys: {
        [out]: { x, y, turn: 40, scale: size, ease: 1 },
        [Math.round((out + gone) / 2)]: { x: x + 14, y: y + 70, opacity: 0.8 },
        [gone]: { x, y: y + 190, turn: 130, opacity: 0 },
      },
    };
  }),
}));
