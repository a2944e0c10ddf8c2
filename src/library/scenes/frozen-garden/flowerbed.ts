// The bed of flowers that Zazor brings into the frozen garden: its seven buds open one after the other, and when Zaveda has
// passed, all of it grows.

import { times } from '../../../kit/list.ts';
import type { Layer } from '../../../kit/plan.ts';
import { tallStar } from '../../art/make-up-room.ts';
import { still } from '../../characters/figure.ts';
import { fades } from '../../keys.ts';
import { stopHere, waits } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { gardenBud, inBloom, opens } from '../flowers.ts';
import { glow, grows, sparkle } from './growing.ts';

/**
 * These places serve three clips: the one in which gold dust opens the buds, the frosted bed, and
 * the one in which everything grows. In the last, each bud goes from its place here to an end of
 * its own, so a bud that is moved here starts from the new place but still grows towards the old
 * end.
 */
const buds = {
  farLeft: { show: gardenBud, x: -411.4, y: 35.1, scale: 0.495, turn: -11.3 },
  left: { show: gardenBud, x: -251.7, y: 79, scale: 0.535, skewX: 5, skewY: -175 },
  smallLeft: { show: gardenBud, x: -380.4, y: -23.4, scale: 0.325, turn: 7 },
  leaningLeft: { show: gardenBud, x: -292.6, y: -3.4, scale: 0.325, skewX: 42.2, skewY: -137.8 },
  right: { show: gardenBud, x: 319.9, y: 34.1, scale: 0.544, turn: -10.2 },
  smallRight: { show: gardenBud, x: 386.6, y: -4.2, scale: 0.325, turn: 7 },
  leaningRight: { show: gardenBud, x: 465.9, y: 63.3, scale: 0.325, turn: -66.4 },
} satisfies Record<string, Layer>;
/**
 * The frosted bed adds " in frost" to `show` for all but the evergreen ones, so a picture under
 * that name has to exist for each of those.
 */
const plants = {
  carpet: { show: 'Bitmap170', x: -592, y: -12 },
  leaf: { show: 'rttrerh', x: -444.5, y: -36 },
  grass: { show: 'erergfg', x: 352.5, y: 22.3 },
  left: { show: 'Bitmap171', x: -289, y: 33 },
  right: { show: 'Bitmap172_1', x: 323, y: -28 },
  farRight: { show: 'Bitmap175', x: 433, y: -58 },
  lowRight: { show: 'Bitmap176', x: 373, y: 47 },
  middle: { show: 'Bitmap174', x: 207, y: 15 },
  tall: { show: 'Bitmap173', x: 183, y: -160 },
} satisfies Record<string, Layer>;

/** Gold dust falls on a bud out of the sky, where Zazor has just passed, and it opens. */
const strewn = ({ x, y }: { x: number; y: number }, wakes: number) =>
  times(7, (mote): Layer => {
    // The first mote sets out 13 frames early and falls for 13, so it lands just on `wakes`; the
    // others follow two frames apart. For `wakes` 24 they start on 11, 13 and so on to 23, land on
    // 24 to 36, and the last is gone on 41.
    const from = wakes - 13 + 2 * mote;
    // 3 and 7 share no factor, so the seven motes get seven different places, out of order: -39,
    // 0, 39, -13, 26, -26, 13. On landing four fifths of that is left.
    const aside = ((mote * 3) % 7) * 13 - 39;
    return {
      show: mote % 3 === 1 ? tallStar : 'gold-dust',
      centred: true,
      x: x * 0.8 + aside,
      y: -330,
      scale: [0.8, 2.8, 1.2][mote % 3],
      opacity: 0,
      from,
      to: from + 18,
      keys: {
        [from + 3]: { opacity: 1 },
        [from + 13]: { x: x + 0.8 * aside, y: y - 20, ease: -0.3 },
        [from + 18]: { opacity: 0 },
      },
    };
  });

/** Front to back. */
const bed = (plant: (layer: Layer) => Layer[], bud: (layer: Layer, at: number) => Layer): Layer[] => [
  ...plant(plants.grass),
  bud(buds.left, 30),
  bud(buds.farLeft, 24),
  ...plant(plants.carpet),
  bud(buds.leaningLeft, 30),
  bud(buds.smallLeft, 24),
  ...plant(plants.left),
  ...plant(plants.leaf),
  ...plant(plants.lowRight),
  ...plant(plants.farRight),
  bud(buds.leaningRight, 48),
  ...plant(plants.right),
  ...plant(plants.middle),
  bud(buds.smallRight, 48),
  bud(buds.right, 42),
  ...plant(plants.tall),
];

export const bedInBloom = 'fula11';
// Frames 0 to 74. The last dust is gone on 65 and the last glow on 73, so frame 74, on which a
// page further down holds this clip, shows neither. A later flower may need more frames, and then
// another number there.
clip(bedInBloom, {
  frames: 75,
  layers: [
    ...strewn(buds.farLeft, 24),
    ...strewn(buds.left, 30),
    ...strewn(buds.right, 42),
    ...strewn(buds.smallRight, 48),
    ...bed((plant) => [plant], opens),
    // Behind all of it: before them, light turns petals pale.
    glow(-411, 10, 3.4, 24),
    glow(-270, 50, 3.4, 31),
    glow(320, 20, 3.4, 42),
    glow(430, 30, 3.4, 49),
  ],
  scripts: { 0: waits },
});

/** The frost has spared them. */
const evergreen: readonly Layer[] = [plants.grass, plants.leaf];
/** Played from frame 1 as Zir takes off: the colours come back to the bed from left to right, as they do to the land behind it. */
clip('bed in frost', {
  layers: bed(
    (plant) => {
      // `includes` compares the objects themselves, so `bed` must hand on the very entries of
      // `plants`: a copy would count as a plant that freezes.
      if (evergreen.includes(plant)) return [plant];
      // The sign of `x` chooses the side. On the left the colours come in from 44 to 54 behind the
      // frosted picture, which stays whole until 54 and is gone on 70. On the right the same
      // happens on 72, 82 and 98, and 98 is where the clip stops.
      const from = plant.x! < 0 ? 44 : 72;
      return [
        {
          ...plant,
          show: `${plant.show} in frost`,
          to: from + 26,
          keys: { [from + 10]: {}, [from + 26]: { opacity: 0 } },
        },
        { ...plant, ...fades({ [from]: 0, [from + 10]: 1 }) },
      ];
    },
    (bud) => ({ ...bud, ...still() }),
  ),
  scripts: { 0: waits, 98: stopHere },
});

/**
 * The bud is held on its frame in bloom, so that growing changes its place and size but does not
 * open it again.
 */
const open = (bud: Layer): Layer => ({ ...bud, ...still(inBloom) });

/** A plant gets its own colours back. They come over the frosted one, which stays whole until they hide it. */
const thaws = (frosted: Layer, at: number, green?: Layer): Layer[] => {
  // With a `green` the frost waits eight frames, until the colours in front of it are full. For
  // the plant on the far right, `at` 20, they come in from 20 to 28 and the frost is gone on 39.
  // Without one it melts at once: `at` 10, it is gone on 21.
  const hidden = green ? at + 8 : at;
  const melts = { ...frosted, to: hidden + 11, keys: { [hidden]: {}, [hidden + 11]: { opacity: 0 } } };
  if (!green) return [melts];
  // `green` brings the keys by which it grows, and the opacity is worked into them. What it does
  // on `hidden` is kept, but its key on `at` is replaced. Nothing is lost as long as `at` is also
  // the frame on which it starts to grow, for there `grows` sets an empty key.
  const keys = { ...green.keys, [at]: { opacity: 0 }, [hidden]: { ...green.keys?.[hidden], opacity: 1 } };
  return [{ ...green, from: at, opacity: 0, keys }, melts];
};

// Two copies of one picture in a single clip, so that one call to `grows` swells both together.
clip('rtyyr', {
  layers: [
    { show: 'Bitmap172', scale: 0.635, centred: true },
    { show: 'Bitmap172', x: -52, y: 46, scale: 0.432, turn: -12.7, centred: true },
  ],
});

const blossom = { centred: true } as const;
/** The scene shows the bed a little flatter than it is told. */
const wideOpen = { scaleX: 0.458, scaleY: 0.497 };
// Everything has to be done by frame 49, where the clip stops. `grows` takes 24 frames unless told
// otherwise, so 25, the start of the pink blossom, is the latest that fits. The grass starts on 0
// and passes 49 itself, to take the whole time.
clip('fula11copy', {
  layers: [
    sparkle(250.9, 27.1, 0.48),
    sparkle(385, 32.3, 0.573),
    sparkle(484, 4.4, 0.573),
    sparkle(-431.9, -21.4, 0.573),
    sparkle(-299, 32.3, 0.573),
    sparkle(-155.6, 16.1, 0.573),
    ...thaws(plants.lowRight, 10),
    ...thaws(plants.middle, 6),
    grows(open(buds.farLeft), 2, { x: -414.5, y: 3.7, scale: 0.71 }),
    grows(open(buds.left), 9, { x: -245.8, y: 67.5, scale: 0.73 }),
    grows({ ...blossom, show: 'pink blossom', x: 398.7, y: 73.5, scale: 0.21 }, 25, { x: 391, y: 54, ...wideOpen }),
    ...thaws(
      plants.farRight,
      20,
      grows({ ...blossom, show: 'yellow blossom', x: 479.5, y: -36, scale: 0.21 }, 20, { y: -40, ...wideOpen }),
    ),
    grows(open(buds.leaningRight), 0, { x: 473.2, y: 53.6, scale: 0.49 }),
    grows(open(buds.smallRight), 0, { x: 391.1, y: -32.7, scale: 0.52 }),
    grows(plants.grass, 0, { x: 362, y: -12, scaleX: 2.2, scaleY: 1.75 }, 49),
    ...thaws(plants.right, 11, grows({ show: 'ty656u7', x: 455, y: 63.9 }, 11, { x: 461.2, y: 54.3, scale: 1.09 })),
    ...thaws(plants.tall, 10),
    grows({ show: 'rtyyr', x: 316.9, y: 7.9 }, 11, { x: 310.4, y: -21.3, scaleX: 1.09, scaleY: 1.25 }),
    grows(open(buds.right), 11, { x: 310.5, y: 14, scale: 0.7 }),
    grows({ show: 'ghhgrr', x: 371.2, y: 49.9 }, 11, { x: 369.7, y: 47.7, scaleX: 1.09, scaleY: 1.34 }),
    grows({ show: 'tytytyjjyy', x: 495.6, y: -22.9 }, 16, { x: 505.6, y: -40.5, scale: 1.09 }),
    grows({ show: 'dewewgfgtf', x: -130.6, y: 59.1 }, 0, { x: -58.9, y: 44.9, scale: 1.6, turn: 15 }, 49),
    ...thaws(
      { show: 'Symbol128', x: -342, y: 40.5 },
      16,
      grows({ show: 'rtrtrtrtrs', x: -341.8, y: 35.1 }, 16, { y: 40.7, scale: 1.07 }),
    ),
    grows(open(buds.smallLeft), 7, { x: -383, y: -27.5, scale: 0.35 }),
    grows(open(buds.leaningLeft), 7, { x: -289.4, y: -6.2, scale: 0.48 }),
    ...thaws(plants.left, 7, grows({ show: 'rtrt454545', x: -386.8, y: 38.6 }, 7, { x: -389.7, scale: 1.07 })),
    grows(plants.leaf, 9, { x: -412, y: -52, scale: 1.95, turn: 12 }),
    // Behind all of it: before them, light turns petals brown.
    glow(-430, 0, 5, 9),
    glow(-180, 50, 5, 14),
    glow(330, 0, 5, 20),
    glow(490, 0, 5, 25),
  ],
  scripts: { 49: stopHere },
});

// The second page is held on the last frame of its clip, and the third begins with the same buds
// open in the same places, so they do not jump when the page changes.
clip('ytytytjs', {
  pages: [{ name: 'bed', show: 'bed in frost' }, { show: bedInBloom, ...still(74) }, { show: 'fula11copy' }],
  scripts: { 0: waits },
});
