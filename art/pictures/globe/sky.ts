// Tivvy's way into the sky on her rising plate: the evening sky, what rushes past her, and the light in which she rises.
import { fill, oval, type Pictures, picture } from '../../drawing.ts';
import { across, around, downwards } from '../../paints.ts';
import { at, faded, inside, spots, times } from '../../places.ts';
import { chance, rainbowBow } from '../../shapes/dreamland.ts';
import { sparkle, star } from '../../shapes/nature.ts';
import { cloudOf, type Heap, type Mist } from '../../shapes/sky.ts';

const rosy: Mist = ['#fffaf4', '#ffe0e8', '#d9b8ee'];
const far: Mist = ['#fff2ea', '#ffd6e4', '#e3bdec'];

/** Billows along a line that rises towards both sides. */
function bank(seed: number, y: number, size: number, rise: number): Heap {
  const random = chance(seed);
  const heap: [number, number, number][] = [];
  // Starts and ends beyond the picture's 832 points, so that no gap shows at the sides. A step is
  // 0.8 to 1.3 times `size`, which must be above 0 or the loop would never end.
  for (let x = -30; x < 880; x += size * (0.8 + random() * 0.5)) {
    // 0 in the middle and 1 at either edge; squared below, it lifts the bank ever faster. With y
    // 440 and rise 130 a billow at the edge lies near 310, give or take 5.
    const side = Math.abs(x - 416) / 416;
    heap.push([
      Math.round(x),
      Math.round(y - rise * side ** 2 + (random() - 0.5) * 10),
      Math.round(size * (0.75 + random() * 0.5)),
    ]);
  }
  return heap;
}

function heaven(): string {
  const random = chance(6);
  const stars = times(70, () => {
    // The power crowds the stars towards the top: a draw of 0.5 gives about 99, not 150. Since y
    // stays below 300, the opacity in the next line does not fall under 0.16.
    const y = random() ** 1.6 * 300;
    return at(random() * 832, y, fill(star(1.4 + random() * 3, 4, 0.3), '#ffffff', 0.95 - y / 380));
  });
  // Painted from far to near: the banks come last, each lower and with larger billows than the one
  // before.
  return [
    fill('M0 0H832V499H0z', downwards('#5a5fd6', '#8378ea', '#b294f2', '#e2aeea', '#ffc6d6', '#ffdcc0', '#ffe9c8')),
    ...stars,
    at(416, 470, rainbowBow(380, 13, 0.2)),
    fill(oval(416, 470, 420, 220), around('#fff3d0', 0.75)),
    faded(0.75, cloudOf([bank(4, 400, 24, 90)], far)),
    cloudOf([bank(9, 440, 34, 130)], far),
    cloudOf([bank(7, 486, 46, 110)], rosy),
    ...spots('70 70 12, 180 128 8, 690 60 11, 770 150 9, 600 110 7, 300 60 8').map(([x, y, size]) =>
      at(x, y, sparkle(size)),
    ),
  ].join('');
}

/** Light as tall as the picture, gone towards both sides, with sparks in it. */
function column(
  width: number,
  height: number,
  seed: number,
  colours: readonly [string, string],
  strength: number,
): string {
  const random = chance(seed);
  const everywhere = `M0 0H${width}V${height}H0z`;
  const [outer, inner] = colours;
  const beams = times(7, (i) => {
    // The beams' middles lie between 0.2 and about 0.785 of the width, so that even the widest
    // stays clear of the picture's sides.
    const x = width * (0.2 + (i + random() * 0.8) * 0.086);
    const wide = width * (0.02 + random() * 0.045);
    return fill(
      `M${x - wide} 0H${x + wide}V${height}H${x - wide}z`,
      across(['#ffffff', 0], ['#ffffff', 0.34 * strength], ['#ffffff', 0]),
    );
  });
  const sparks = times(30, () => at(width * (0.16 + random() * 0.68), random() * height, sparkle(3 + random() * 8)));
  // Both outer stops are fully clear, so the column has no visible edge. `strength` scales every
  // opacity; at 0.85 the white middle gets about 0.64.
  return [
    fill(
      everywhere,
      across(
        [outer, 0],
        [outer, 0.22 * strength],
        [inner, 0.6 * strength],
        ['#ffffff', 0.75 * strength],
        [inner, 0.6 * strength],
        [outer, 0.22 * strength],
        [outer, 0],
      ),
    ),
    ...beams,
    ...sparks,
  ].join('');
}

/** What rushes past: streaks of light and shreds of cloud, gone at both ends. */
function rushing(width: number, height: number, seed: number): string {
  // Streaks, shreds and sparks draw from this one source in that order, though the shreds are
  // painted first. Changing the number of streaks therefore moves the other two as well.
  const random = chance(seed);
  const streaks = times(Math.round(width / 13), () => {
    const [x, long, thick] = [8 + random() * (width - 16), 90 + random() * 210, 0.7 + random() * 1.5];
    // Keeps the streak within the height. As `long` can come near 300, the picture has to be
    // taller than that; the ones below are at least 544.
    const y = random() * (height - long);
    // The control points lie beyond both ends, but the curve goes only halfway to them: a streak
    // with `long` 200 shows from y + 40 to y + 160.
    return fill(
      `M${x - thick} ${y + long * 0.5}Q${x} ${y - long * 0.1} ${x + thick} ${y + long * 0.5}Q${x} ${y + long * 1.1} ${x - thick} ${y + long * 0.5}z`,
      downwards(['#ffffff', 0], ['#ffffff', 0.85], ['#fff0b8', 0.85], ['#ffffff', 0]),
    );
  });
  const shreds = times(Math.round((width * height) / 26000), () => {
    const [wide, high] = [width * (0.16 + random() * 0.14), 42 + random() * 50];
    return fill(
      oval(wide + random() * (width - 2 * wide), high + random() * (height - 2 * high), wide, high),
      around('#ffffff', 0.5, ['#ffffff', 0.26], ['#ffffff', 0]),
    );
  });
  const sparks = times(7, () =>
    at(12 + random() * (width - 24), 16 + random() * (height - 32), sparkle(5 + random() * 7)),
  );
  return inside(`M0 0H${width}V${height}H0z`, ...shreds, ...streaks, ...sparks);
}

/**
 * Width and height are given twice, to `picture` and to the function that fills it, and must
 * agree, or the light would stop short or be cut off.
 */
export default {
  _723: picture(832, 499, heaven()),
  Bitmap92: picture(327, 711, column(327, 711, 3, ['#ffd6f4', '#ffeaf6'], 0.85)),
  Bitmap93: picture(327, 711, column(327, 711, 14, ['#ffe3f6', '#fff4fa'], 1)),
  _383: picture(323, 650, column(323, 650, 8, ['#9df5dc', '#d6fff0'], 0.9)),
  _270: picture(140, 586, rushing(140, 586, 5)),
  _271: picture(250, 544, rushing(250, 544, 9)),
  _272: picture(245, 623, rushing(245, 623, 17)),
} satisfies Pictures;
