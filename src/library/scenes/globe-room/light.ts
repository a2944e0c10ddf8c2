// The light of the great moments in the globe's room. When something wonderful is about to happen, the room grows dark and
// quiet but for the one place where it will happen; then light breaks out there.
//
// `hush` lies in front of everybody, `dusk` behind them: so whoever stands there is soon bright again before a dark room. Each
// has one stretch for each wonder, under its label. Both are sent by the thing that the wonder comes from.

import type { Key, Layer } from '../../../kit/plan.ts';
import type { Outline } from '../../../kit/still.ts';
import { wonderLight } from '../../art/globe-light.ts';
import { chance } from '../../chance.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { lights } from '../light.ts';

// The room's own light is blue, and rosy while she chooses her clothes.
const ownLight = lights('globe-room', 'dress-choice', 'globe-room');
clip('globeRoomLight', { ...ownLight, scripts: { ...ownLight.scripts, 0: stopHere } });

interface Wonder {
  /** The place that stays light, and how far its light reaches. */
  x: number;
  y: number;
  reach: number;
  /** By frame, counted from its label: how dark it is before everybody, and behind them. */
  hush: Readonly<Record<number, number>>;
  dusk: Readonly<Record<number, number>>;
  /** When the light breaks out. */
  breaks: number;
  lasts: number;
}

const wonders: Readonly<Record<string, Wonder>> = {
  jar: {
    x: 659,
    y: 322,
    reach: 150,
    hush: { 0: 0, 4: 0.82, 5: 0.7, 9: 0 },
    dusk: { 0: 0, 4: 0.5, 30: 0.72, 70: 0.6, 106: 0 },
    breaks: 5,
    lasts: 46,
  },
  rise: {
    x: 400,
    y: 300,
    reach: 210,
    hush: { 0: 0, 7: 0.62, 16: 0 },
    dusk: { 0: 0, 7: 0.72, 40: 0.8 },
    breaks: 7,
    lasts: 60,
  },
};

/** Light, each about its own middle. */
for (const [name, { pixel }] of Object.entries(wonderLight))
  clip(`wonder ${name}`, { layers: [{ show: `wonder-${name}`, scale: pixel, centred: true }] });

/** Dark everywhere but round one place. */
export const darkness = ({ x, y, reach }: Pick<Wonder, 'x' | 'y' | 'reach'>): Layer => ({
  show: 'wonder dark',
  x,
  y,
  scale: reach / 150,
});

const starts: Record<string, number> = {};
let next = 1;
for (const [name, { lasts, dusk, hush, breaks }] of Object.entries(wonders)) {
  starts[name] = next;
  next += Math.max(breaks + lasts, ...Object.keys({ ...dusk, ...hush }).map(Number)) + 1;
}

/** As dark as told by frame, from its label on. */
const falls = (from: number, depth: Readonly<Record<number, number>>): Pick<Layer, 'from' | 'opacity' | 'keys'> => ({
  from,
  opacity: 0,
  keys: Object.fromEntries(
    Object.entries(depth).map(([frame, opacity]): [number, Key] => [from + Number(frame), { opacity }]),
  ),
});
const ends = Object.values(starts).map((_start, index, all) => (all[index + 1] ?? next) - 1);

function stretches(layersOf: (wonder: Wonder, from: number) => Layer[]) {
  return {
    labels: starts,
    layers: Object.entries(wonders).flatMap(([name, wonder], index) =>
      layersOf(wonder, starts[name]!).map((layer) => ({ ...layer, to: ends[index]! })),
    ),
    scripts: { 0: stopHere, ...Object.fromEntries(ends.map((end) => [end, stopHere])) },
  };
}

clip(
  'hush',
  stretches((wonder, from) => [{ ...darkness(wonder), closed: true, ...falls(from, wonder.hush) }]),
);
clip(
  'dusk',
  stretches((wonder, from) => {
    const { x, y, dusk, breaks, lasts } = wonder;
    const out = from + breaks;
    return [
      {
        show: 'wonder beams',
        x,
        y,
        scale: 0.1,
        opacity: 0,
        from: out,
        keys: {
          [out]: { opacity: 1 },
          [out + 5]: { scale: 1, turn: 3, ease: 1 },
          [out + 14]: { opacity: 0.75, turn: 8 },
          [out + lasts]: { scale: 1.1, turn: 20, opacity: 0 },
        },
      },
      // It glows before anything breaks out of it.
      {
        show: 'wonder glow',
        x,
        y,
        scale: 0.3,
        opacity: 0,
        from,
        keys: { [from]: {}, [out]: { scale: 0.8, opacity: 1 }, [out + 10]: { scale: 1.1, opacity: 0 } },
      },
      { ...darkness(wonder), ...falls(from, dusk) },
    ];
  }),
);

// Dust

const spark = 'M0-10Q1.200-1.200 10 0Q1.200 1.200 0 10Q-1.200 1.200-10 0Q-1.200-1.200 0-10z';
const colours = ['#fffdf0', '#ffe58a', '#ffd0ec', '#c9f6ff'];
export const glitter = (index: number): Outline[] => [{ path: spark, fill: colours[index % colours.length] }];

/** Sparks that burst out, hang in the air and sink slowly. */
clip('dust of butterflies', () => {
  const random = chance(1103);
  return {
    frames: 102,
    layers: Array.from({ length: 34 }, (_, index): Layer => {
      const [x, y] = [-250 + random() * 1750, -640 + random() * 660];
      const size = 1 + random() * 2.2;
      const bursts = Math.round(random() * 10);
      const out = bursts + 14 + Math.round(random() * 14);
      const gone = 74 + Math.round(random() * 27);
      return {
        draw: glitter(index),
        scale: size * 0.5,
        opacity: 0,
        from: bursts,
        keys: {
          [bursts]: { opacity: 1 },
          [out]: { x, y, turn: 40, scale: size, ease: 1 },
          [Math.round((out + gone) / 2)]: { x: x + (index % 2 ? 14 : -14), y: y + 70, opacity: 0.8 },
          [gone]: { x, y: y + 190, turn: 130, opacity: 0 },
        },
      };
    }),
  };
});
