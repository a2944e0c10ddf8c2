// Clouds on their way up behind Tivvy, who falls: a near layer and a far, slower one. When the fairies' realm comes into
// sight, they part.

import type { Layer } from '../../../kit/plan.ts';
import { clouds } from '../../art/sky.ts';
import type { Game } from '../../game.ts';
import { everyFrame } from '../../keys.ts';
import { stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

/** The wind moves each cloud a little to and fro, once in ten seconds. */
const to = (x: number, ease: number) => ({ x, ease });
for (const cloud of Object.values(clouds)) {
  clip(`drifting ${cloud}`, {
    frames: 240,
    layers: [{ show: cloud, keys: { 60: to(9, -1), 120: to(18, 1), 180: to(9, -1), 239: to(0, 1) } }],
  });
}

/** Clouds in the same row of two groups have to drift alike: one takes the place of the other unseen. */
const drifting = (cloud: string, start: number, place: Layer): Layer => ({
  show: `drifting ${cloud}`,
  start,
  ...place,
});
const mirrored = { skewY: 180 };

/** They pass on both sides, so that she is always to be seen. */
clip('rttrrtr', {
  layers: [
    drifting(clouds.long, 0, { x: 372, y: 196, scale: 1.4, ...mirrored }),
    drifting(clouds.long, 120, { x: -384, y: -150, scale: 1.569 }),
  ],
  bounds: [-484, -310.2, 968, 625.9],
});

/** From one row of far clouds to the same row again. */
const farRows = 420;
const rows: readonly Layer[] = [
  drifting(clouds.tall, 30, { x: 214, y: -262, scale: 0.66 }),
  drifting(clouds.long, 90, { x: -366, y: -176, scale: 0.8 }),
  drifting(clouds.broad, 160, { x: 40, y: -40, scale: 0.46 }),
  drifting(clouds.tall, 210, { x: -470, y: 60, scale: 0.5, ...mirrored }),
];

clip('rerererere', {
  layers: [0, farRows].flatMap((below) =>
    rows.map((cloud): Layer => ({ ...cloud, y: cloud.y! + below, opacity: 0.85 })),
  ),
  bounds: [-700.2, -269, 1393, 784.3],
});

/** In a round it rises by one `period`, and then it begins again, unseen. The second copy follows right below the first. */
function rising(name: string, group: string, last: number, period: number, height = period) {
  // On its last frame it stands where it did on frame 1.
  const way = (period * last) / (last - 1);
  clip(name, {
    layers: [
      { name: 'cloud12', show: group, y: height, keys: { [last]: { y: height - way } } },
      { name: 'cloud11', show: group, keys: { [last]: { y: -way } } },
    ],
    scripts: { 0: stopHere, [last]: (me) => me.playFrom(1) },
  });
}

rising('rererererer', 'rttrrtr', 74, 720);
rising('trtrtrtrttrtr', 'rerererere', 89, farRows, 2 * farRows);

/** On this frame the clouds are left behind. */
const gone = 19;

/** The nearer a cloud, the faster it is left behind. */
function part({ currentStep }: Game, frame: number) {
  for (const [name, speed] of [
    ['cloud1', 3.2],
    ['cloud2', 1.8],
  ] as const) {
    const layer = currentStep?.find(name);
    if (layer) layer.y -= speed * (gone - frame);
  }
}

/** Nothing to be seen, but it keeps the time in which the realm comes up. */
clip('bg01skycopy', {
  scripts: {
    0: stopHere,
    ...everyFrame(1, gone - 1, (frame) => (_: unknown, game: Game) => part(game, frame)),
    [gone]: (me, game) => {
      me.stop();
      me.visible = false;
      game.stopSound(game.skyAmbienceSND);
      game.natureSND = game.playSound('Nature_Frondisel', true);
      for (const name of ['cloud1', 'cloud2']) {
        const layer = game.currentStep?.find(name);
        layer?.stop();
        if (layer) layer.visible = false;
      }
      game.currentStep?.find('BG1')?.stopAt(21);
      game.isCan1 = true;
    },
    30: stopHere,
  },
});

/** The first cloud of all lies where the hand points. Light swells behind it until it is touched, and it gives way. */
clip('firstCloud', {
  labels: { parts: 60 },
  layers: [
    { show: `drifting ${clouds.long}`, x: 24, keys: { 60: {}, 72: { y: 20, scale: 1.3, opacity: 0 } } },
    {
      show: 'magicglow',
      centred: true,
      scaleX: 2.2,
      scaleY: 1.2,
      opacity: 0.2,
      keys: {
        14: { scaleX: 3.6, scaleY: 2.1, opacity: 1 },
        30: { scaleX: 2.2, scaleY: 1.2, opacity: 0.2 },
        60: {},
        66: { opacity: 0 },
      },
    },
  ],
  scripts: { 59: (me) => me.playFrom(0), 72: (me) => me.stop() },
});
