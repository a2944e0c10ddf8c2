// The rainbow, and the same in ice, in its own pixels. In the frozen garden the view comes so close to it that it is drawn in lines:
// src/library/scenes/frozen-garden/rainbow.ts.
import { band, outer, rainbow, bandsWide as width } from '../../../src/library/art/rainbow.ts';
import { fill, line, type Pictures, type Point, picture } from '../../drawing.ts';
import { downwards } from '../../paints.ts';
import { anchored, asShown, at, faded, inside, put, times } from '../../places.ts';
import { chance } from '../../shapes/dreamland.ts';
import { crystals, flake, glints, icicles } from '../../shapes/ice.ts';
import { star } from '../../shapes/nature.ts';

const foot = { x: 139.5, y: 151 };

/** A bow `inwards` pixels inside the rainbow's outer edge, from the left foot to the right one. */
const bow = (inwards: number, backwards = false) => {
  const [across, down] = [outer.wide - inwards, outer.high - inwards];
  const ends = [foot.x - across, foot.x + across];
  if (backwards) ends.reverse();
  return `${ends[0]} ${foot.y}A${across} ${down} 0 0 ${backwards ? 0 : 1} ${ends[1]} ${foot.y}`;
};
/** Everything between two bows. */
const arch = (from: number, to: number) => `M${bow(from)}L${bow(to, true)}z`;

/** A place on the arch; `part` goes from the left foot to the right one. */
const on = (part: number, inwards: number): Point => {
  const angle = Math.PI * (1 + part);
  return [foot.x + Math.cos(angle) * (outer.wide - inwards), foot.y + Math.sin(angle) * (outer.high - inwards)];
};

const colours = [
  ...rainbow.map((colour, i) => line(`M${bow((i + 0.5) * band)}`, colour, band + 0.5)),
  line(`M${bow(0.8)}`, '#ffffff', 1.2, 0.7),
  faded(0.5, line(`M${bow(band * 1.2)}`, '#ffffff', 1.6)),
  // It fades into the light where it touches the ground.
  fill(`M0 128H279V153H0z`, downwards(['#ffffff', 0], ['#ffffff', 0.5])),
].join('');

function frozen(): string {
  const random = chance(31);
  const shell = arch(-2.6, width + 2.6);
  const cracks = times(26, (i) => {
    const part = (i + random()) / 26;
    const [from, to] = [on(part, -2), on(part + (random() - 0.5) * 0.03, width * (0.35 + random() * 0.5))];
    const [bendX, bendY] = on(part + 0.014, width * 0.3);
    return line(`M${from.join(' ')}L${bendX} ${bendY}L${to.join(' ')}`, '#ffffff', 0.5, 0.85);
  });
  const facets = times(22, (i) => {
    const part = (i + random() * 0.5) / 22;
    const corners = [on(part, -3), on(part + 0.03, -3), on(part + 0.045, width + 3), on(part + 0.02, width + 3)];
    return fill(
      `M${corners.map((corner) => corner.join(' ')).join('L')}z`,
      i % 2 ? '#ffffff' : '#7fc4f2',
      i % 2 ? 0.34 : 0.2,
    );
  });
  const hanging = times(15, (i) => {
    const [x, y] = on(0.14 + (i / 14) * 0.72, width + 1.4);
    return at(x, y, { scale: 0.42 }, icicles(22, 34 * (0.6 + random() * 0.5), i + 3));
  });
  return [
    ...hanging,
    fill(shell, downwards(['#ffffff', 0.86], ['#d4f0ff', 0.74], ['#a4d8f8', 0.78])),
    inside(shell, [
      ...facets,
      ...cracks,
      line(`M${bow(width * 0.3)}`, '#ffffff', 3, 0.5),
      glints(8, 60, [4, 2], [274, 150], 4),
      ...[0.1, 0.26, 0.44, 0.62, 0.8, 0.93].map((part) =>
        at(...on(part, width / 2), {}, flake(9, '#ffffff', 0.9, 0.85)),
      ),
    ]),
    line(`M${bow(-2.6)}`, '#5f9fd4', 1.1),
    line(`M${bow(width + 2.6)}`, '#5f9fd4', 1.1),
    line(`M${bow(-1.5)}`, '#ffffff', 1.3),
    at(on(0, width / 2)[0], 153, { scale: 0.44 }, crystals(46)),
    at(on(1, width / 2)[0], 153, { scale: 0.44 }, crystals(46)),
  ].join('');
}

/** The garden shows the rainbow a little askew, the ice upright. */
const leaningLikeTheRainbow = (shapes: string) =>
  at(129, 62.6, asShown([put(0, 0, 1, [1.9, 0])], at(-129, -62.6, shapes)));

export default {
  rainbowice: picture(279, 153, colours),
  Bitmap216: anchored(1395, 756, [2.4 / 0.205, 1 / 0.2053], [0.205, 0.2053], leaningLikeTheRainbow(frozen())),
  Bitmap217: picture(56, 44, [
    at(28, 22, fill(star(21, 4, 0.2), '#ffffff'), at(13, -9, fill(star(8, 4, 0.2), '#ffffff'))),
  ]),
} satisfies Pictures;
