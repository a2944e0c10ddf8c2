// Vir's ice. It comes softly from the left, over the garden, the rainbow and the flowers at once: first up to Tivvy's toes, then
// over everything, and at last back to where it came from. In between it rests until the story sends it on.

import { between } from '../../../kit/between.ts';
import { times } from '../../../kit/list.ts';
import { box } from '../../../kit/path.ts';
import type { Layer } from '../../../kit/plan.ts';
import type { Outline } from '../../../kit/still.ts';
import { shades } from '../../art/art.ts';
import { bandsWide, bow, outer } from '../../art/rainbow.ts';
import { evenly, everyFrame, fades } from '../../keys.ts';
import { ends, stopHere, waits } from '../../scripts.ts';
import { clip, once } from '../../symbols.ts';

/** Where the scene has the ice over the garden, and that over the flowers and the rainbow. */
export const overGarden = { x: 316, y: 243, scale: 0.605 };
export const overFlowers = { ...overGarden, x: 400 };
/** A place on the stage, in the points of one of them. */
const within = (ice: typeof overGarden, x: number) => (x - ice.x) / ice.scale;

/** Where on the stage the edge of the ice is: it wanders along, and then it goes back. */
const reach: Readonly<Record<number, number>> = { 0: -80, 18: 470, 31: 470, 49: 900, 50: 900, 69: -80 };
const last = 69;
const edgeAt = (frame: number) => evenly(reach, frame);
/** The frame on which it has come so far. */
const reaches = (x: number) => times(last, edgeAt).findIndex((edge) => edge >= x);

/** Mist lies along the edge. */
const mist = shades(
  [-190, 0],
  [90, 0],
  'rgba(255,255,255,0)',
  [0.6, 'rgba(255,255,255,0.6)'],
  [1, 'rgba(255,255,255,0)'],
);
const mists = ([from, to]: readonly [number, number]): Layer => ({
  draw: [{ path: box([-190, -460, 280, 880]), fill: mist }],
  x: within(overGarden, reach[from]!),
  from,
  to: to + 8,
  keys: { [to]: { x: within(overGarden, reach[to]!), ease: 0.3 }, [to + 8]: { opacity: 0 } },
});

/** It thins out to the right: first over what is close to Vir, then as far as the dance floor, at last over everything. */
const [begins, halfWay, everywhere] = [
  fades({ 1: 0, 9: 1, 16: 1, 22: 0 }),
  fades({ 6: 0, 18: 1, 31: 1, 49: 1, 69: 0 }),
  fades({ 31: 0, 49: 1, 50: 1, 69: 0 }),
];

/** What it has just reached glitters once. */
once('ice glitters', { show: 'starring', scale: 0, keys: { 5: { scale: 0.9, turn: 30 }, 14: { scale: 0, turn: 80 } } });
const glitter = times(36, (index): Layer => {
  const x = 24 * index;
  return { show: 'ice glitters', x: within(overFlowers, x), y: -300 + ((index * 277) % 640), from: reaches(x) };
});

const stages = { 0: waits, 29: stopHere, 49: stopHere, 69: stopHere };

clip('ytytyvvff', {
  layers: [
    mists([0, 18]),
    mists([31, 49]),
    { show: 'Bitmap379', x: -756.9, y: -446.3, scale: 0.5, ...everywhere },
    { show: 'frost halfway', x: -522.3, y: -401.7, scale: 0.826, ...halfWay, to: 49 },
    { show: 'frost begins', x: -522.3, y: -401.7, scale: 0.826, ...begins, to: 22 },
  ],
  scripts: {
    ...stages,
    49: ends((game) => {
      game.stopSound(game.snowAmbieanceSND);
      game.snowAmbieance1SND = game.playSound('SnowAmbience_Frondisel', true);
      game.snowAmbieance1SND.volume = 0.4;
    }),
    69: ends((game) => game.stopSound(game.snowAmbieance1SND)),
  },
});

clip('ytytyvvffflower', {
  layers: [
    { show: 'Bitmap378', x: -678.7, y: 117.7, scale: 0.826, ...everywhere },
    { show: 'frost on the bed', x: -678.7, y: 117.7, scale: 0.826, ...halfWay, to: 49 },
  ],
  scripts: stages,
});

// The rainbow freezes along its way. All its colours shimmer through the ice; snow lies on it, and icicles hang from it.

/** Where the bow lies under its ice. */
const theBow = { x: 13.2, y: 115.7, scaleX: 2.44, scaleY: 2.264, skewX: -1.9 };
/** There it runs ahead: half of the bow is ice before Tivvy dances. */
const ahead = 70;
const edgeOnBow = (frame: number) => (within(overFlowers, edgeAt(frame) + ahead) - theBow.x) / theBow.scaleX;
/** A colour up to the edge of the ice, where it runs out softly. */
const upTo = (frame: number, colour: string, seen: number) => {
  const edge = edgeOnBow(frame);
  return shades([edge - 90, 0], [edge, 0], `rgba(${colour},${seen})`, `rgba(${colour},0)`);
};
/** The same along the bow, whose feet melt into the light. A slanting shade has both: it leaves the ground with the left foot. */
const alongBow = (frame: number, inwards: number, colour: string, seen: number) => {
  const edge = edgeOnBow(frame);
  const [wide, high] = [outer.wide - inwards, outer.high - inwards];
  const [there, gone] = [`rgba(${colour},${seen})`, `rgba(${colour},0)`];
  if (edge - 90 > wide) return shades([0, -29], [0, 0], there, gone);
  const steep = 2.6;
  const far = (x: number) => steep * x + high * Math.sqrt(Math.max(0, 1 - (x / wide) ** 2));
  const [foot, ends] = [far(-wide), far(Math.min(edge, 0.8 * wide))];
  if (ends <= foot) return gone;
  const at = (part: number) => [(part * steep) / (steep ** 2 + 1), -part / (steep ** 2 + 1)] as const;
  const share = (part: number) => between(0, (part - foot) / (ends - foot), 1);
  const full = share(foot + 34);
  return shades(
    at(foot),
    at(ends),
    gone,
    [full, there],
    [Math.max(full, share(far(Math.max(-wide, edge - 90)))), there],
    gone,
  );
};
/** A point on the bow; 0 is its left foot, 1 its right one. */
const onBow = (part: number, inwards: number) => {
  const angle = Math.PI * (1 + part);
  const [x, y] = [Math.cos(angle) * (outer.wide - inwards), Math.sin(angle) * (outer.high - inwards)];
  return `${x.toFixed(1)} ${y.toFixed(1)}`;
};
const along = (count: number, from: number, to: number) =>
  times(count + 1, (index) => from + ((to - from) * index) / count);
const heaps = along(15, 0.15, 0.85);
const snowOnTop = `M${onBow(0.15, 4)}${heaps
  .slice(1)
  .map((part, index) => `Q${onBow((part + heaps[index]!) / 2, index % 3 ? -7 : -10)} ${onBow(part, -1.5)}`)
  .join('')}L${onBow(0.85, 4)}${[...heaps]
  .reverse()
  .slice(1)
  .map((part, index) => `Q${onBow(part + 0.023, index % 2 ? 5 : 7)} ${onBow(part, 4)}`)
  .join('')}z`;
const icicles = along(26, 0.14, 0.86)
  .map((part, index) => {
    const long = 7 + ((index * 7) % 5) * 3.2;
    const [x, y] = onBow(part, bandsWide).split(' ').map(Number) as [number, number];
    return `M${x - 2.4} ${y - 2}h4.8L${x} ${y + long}z`;
  })
  .join('');
const iceOnBow = (frame: number): Outline[] => [
  { path: icicles, fill: upTo(frame, '214,238,255', 0.9), line: upTo(frame, '150,200,240', 0.7), width: 0.6 },
  { path: bow(6), line: alongBow(frame, 6, '248,252,255', 0.84), width: 13 },
  { path: bow(18), line: alongBow(frame, 18, '226,243,255', 0.8), width: 11 },
  { path: bow(28.6), line: alongBow(frame, 28.6, '190,226,252', 0.8), width: 10.4 },
  { path: bow(bandsWide), line: alongBow(frame, bandsWide, '134,190,236', 0.8), width: 1 },
  { path: bow(12), line: alongBow(frame, 12, '255,255,255', 0.7), width: 1.6 },
  { path: snowOnTop, fill: upTo(frame, '255,255,255', 0.96), line: upTo(frame, '160,204,240', 0.6), width: 0.6 },
];

/** Glints on the frozen rainbow. */
const glints: readonly Layer[] = [
  { x: -240, y: -60, scaleX: 1.2, scaleY: 1.8, opacity: 0.551 },
  { x: -196, y: -130, scaleX: 1.6, scaleY: 1.4, opacity: 0.66 },
  { x: -90, y: -196, scaleX: 1.99, scaleY: 1.242, opacity: 0.551 },
  { x: 16, y: -212, scaleX: 1.4, scaleY: 1.5, opacity: 0.66 },
  { x: 130, y: -180, scaleX: 1.2, scaleY: 1.6, opacity: 0.551 },
  { x: 222, y: -110, scaleX: 0.8, scaleY: 1.934, opacity: 0.66 },
  { x: 270, y: 10, scaleX: 0.429, scaleY: 1.8, opacity: 0.551 },
];
clip('icerainbow', {
  layers: [
    ...glitter,
    ...glints.map(({ opacity, ...glint }, index): Layer => {
      // It shines when the edge has passed.
      const reached = reaches(overFlowers.x + glint.x! * overFlowers.scale + 60);
      return {
        show: 'cghjh',
        ...glint,
        ...fades({ [reached]: 0, [reached + 4]: opacity!, 50: opacity!, [60 - index]: 0 }),
      };
    }),
    {
      draw: [],
      ...theBow,
      keys: everyFrame(1, last, (frame) => ({ draw: frame === last ? [] : iceOnBow(frame) })),
    },
  ],
  scripts: stages,
});
