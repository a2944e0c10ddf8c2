// The cloud above Tivvy while she dreams.

import { oval } from '../../../../kit/path.ts';
import type { Layer } from '../../../../kit/plan.ts';
import { crowns } from '../../../art/crowns.ts';
import { inStep, still } from '../../../characters/figure.ts';
import { fades } from '../../../keys.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { thing } from '../../places.ts';
import { fullLight, lightAround, lightWithin } from '../../through-light.ts';
import { cloudAround, dreamCloud } from '../outlines.ts';

/** A figure in her dream, told by where its feet are: it sways to one side and to the other, and rises in between. */
const dreamt = (show: string, x: number, y: number, pivotY: number, sways: number, rises: number): Layer => ({
  show,
  x,
  y,
  pivotX: 100,
  pivotY,
  turn: -sways,
  keys: {
    12: { turn: 0, y: y - rises, ease: 0.5 },
    24: { turn: sways, y, ease: -0.5 },
    36: { turn: 0, y: y - rises, ease: 0.5 },
    47: { turn: -sways, y, ease: -0.5 },
  },
});
clip('dreamDance', {
  layers: [
    dreamt('dreamtTivvy', 258, 424, 243, 6, 16),
    dreamt('dreamtZaveda', 139, 390, 188, 6, 10),
    dreamt('dreamtDazoz', 378, 390, 188, 6, 12),
  ],
});

const mirrored = { skewY: 180, mask: dreamCloud };
const inCloud = { x: 139.9, y: -192.3, scale: 0.532, ...mirrored, to: 0 };
thing('thinkbubble', {
  layers: [
    // She sees herself in whatever she wears by now, and with the crown that she has won.
    { show: crowns.worn, x: -2, y: -79, scale: 0.088, ...mirrored, from: 2 },
    { show: 'Mc_body_baby_normal_for_hint', x: -0.5, y: -26, scale: 0.26, ...mirrored, from: 2 },
    { show: 'dreamDance', ...inCloud },
    { show: 'dream', ...inCloud },
    { show: 'dddd', x: 159.5, y: -153.9, scale: 0.781, ...mirrored, from: 2 },
    { show: '_1007', x: -139, y: -140, scale: 0.771 },
  ],
});

/** As she falls asleep, small clouds rise one after the other. The last of them is her dream, which has its own. */
const smallCloud = (at: number, x: number, y: number, size: number): Layer => ({
  draw: [{ path: oval(0, 0, size, size * 0.86), fill: '#F6F0FF', line: '#8D74C8', width: 3.5 }],
  x,
  y,
  from: at,
  scale: 0,
  keys: {
    [at + 6]: { scale: 1.2 },
    [at + 9]: { scale: 1 },
    [at + 30]: { scale: 0.88 },
    151: { scale: 1, opacity: 1 },
    157: { opacity: 0 },
  },
});
clip('dreamComes', {
  layers: [smallCloud(50, -71.4, -71.8, 9.5), smallCloud(80, -46.6, -96.5, 15.7), smallCloud(110, -6.2, -130.2, 24.7)],
  scripts: { 158: stopHere },
});

/** It grows out of her sleep and settles. */
clip('tytyt', {
  labels: { lastFrame: 11 },
  layers: [
    {
      name: 'Bubble',
      show: 'thinkbubble',
      x: -44,
      y: 77.3,
      scale: 0.092,
      keys: { 6: { x: 108, y: -76, scale: 1.5 }, 11: { x: 98, y: -68, scale: 1.4 } },
    },
  ],
  scripts: { lastFrame: stopHere },
  whole: true,
});

/** The cloud alone: once it has left her, its tail would lead to somewhere else. */
clip('dreamWithoutTail', {
  frames: 3,
  layers: [{ show: 'thinkbubble', ...inStep(), mask: cloudAround(-0.2, -32) }],
  scripts: { 0: stopHere },
});
const bubble = { show: 'dreamWithoutTail', pivotY: -32, skewY: 180 };

/** Where it hangs in the room, and where whoever dances in it fills the stage. */
const inTheRoom = { x: 515.7, y: 75.4, scale: 0.609 };
const allAround = { x: 400, y: 242, scale: 2.25 };
const inLight = [400, 225] as const;
/** It stays with her. */
const tail = { ...bubble, show: 'thinkbubble', ...inTheRoom, mask: 'M545 136H600V182H545z' };

const opened = 18;
/** Once it is touched, the dream grows out of the room. Light spreads behind it, covers the night, and closes round whoever
 * dances: out of it the sky opens. */
clip('dreamOpens', {
  layers: [
    { ...fullLight, from: opened },
    ...lightAround({ [opened - 2]: 150, [opened - 1]: 110 }, inLight),
    { ...bubble, ...inTheRoom, keys: { 12: { ...allAround, ease: 0.4 }, [opened]: { scale: 2.4 } } },
    { ...fullLight, from: 12 },
    ...lightWithin({ 2: 60, 11: 600 }, [480, 110]),
    tail,
  ],
  scripts: { 0: stopHere, [opened]: stopHere },
});

const over = 26;
const [ends, gone] = [over + 2, over + 9];
/** In the morning it opens out of the light again and shrinks back to where it hangs. When she wakes up, it bursts softly. */
clip('dreamCloses', {
  labels: { ends },
  layers: [
    { ...fullLight, to: 0 },
    ...lightAround({ 1: 110, 2: 150 }, inLight),
    { ...bubble, ...still(2), ...allAround, to: over, keys: { 6: {}, [over]: { ...inTheRoom, ease: 0.4 } } },
    { ...fullLight, to: 6 },
    ...lightWithin({ 7: 600, 18: 60 }, [480, 110]),
    { ...tail, to: over },
    {
      ...bubble,
      ...still(2),
      ...inTheRoom,
      from: ends,
      keys: { [gone]: { scale: 1.25 * inTheRoom.scale, opacity: 0, ease: 0.5 } },
    },
    { ...tail, ...fades({ [ends]: 1, [ends + 3]: 0 }) },
  ],
  scripts: { [over + 1]: stopHere, [gone]: stopHere },
});
