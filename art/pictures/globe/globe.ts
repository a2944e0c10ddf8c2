// The magic globe: its crystal and its stand, its glow, and the burst of light when a bubble leaves it.
import { radians } from '../../../src/kit/matrix.ts';
import { burstMouth } from '../../../src/library/art/globe-outlines.ts';
import { fill, form, line, oval, type Pictures, picture, type Tone } from '../../drawing.ts';
import { around, spread } from '../../paints.ts';
import { gold, rainbow } from '../../palette.ts';
import { anchored, at, both, centred, inside, numbered, spots, times } from '../../places.ts';
import { chance } from '../../shapes/dreamland.ts';
import { sparkle, star } from '../../shapes/nature.ts';

/**
 * The ball and its stand are both scaled by this factor, so changing it resizes them together. The
 * ball comes to 0.443 * 1.526, about 0.676 points to a pixel, and its picture of 154 pixels to
 * about 104 points, which leaves some 3 points free on either side of the ball.
 */
const onTable = 1.526;
const velvet: Tone = ['#ffb9dc', '#e85aa4', '#b82f7c', '#821c56'];

/** A ball with the evening sky in it, 98 points wide. */
function crystal(): string {
  const radius = 49;
  const ball = oval(0, 0, radius);
  const wisps = [
    'M-40 16C-22-6 6 30 26 8C38-4 30-24 14-22C2-20 0-6 12-4',
    'M-34-14C-26-34 0-40 12-30M-18 36C0 42 24 36 34 20',
  ];
  // The soft lights are clipped to the ball because some reach past it: the lowest oval goes down
  // to y 58, while the ball ends at 49. The outline and the three reflections come afterwards, so
  // they lie on top and unclipped. The first wisp is drawn twice, broad and faint under narrow and
  // bright, which makes it glow.
  return [
    fill(ball, spread(-10, -12, 66, '#fffdf2', '#ffd6f0', '#d9a6ff', '#8f7bf4', '#4f8fe0', '#2a6fb8')),
    inside(ball, [
      fill(oval(6, 26, 44, 24), around('#7ff0e4', 0.85)),
      fill(oval(22, -16, 26), around('#ff9cd8', 0.6)),
      line(wisps[0]!, '#ffffff', 6, 0.35),
      line(wisps[0]!, '#ffffff', 2.4, 0.75),
      line(wisps[1]!, '#fff0b8', 2, 0.7),
      ...spots('-16 12 9, 20 -8 8, 2 -26 6, 24 22 6, -28 -6 5, -2 30 5').map(([x, y, size]) => at(x, y, sparkle(size))),
      fill(oval(0, 46, 50, 12), around('#ffffff', 0.5)),
    ]),
    line(ball, '#2f5fa8', 2.2),
    line('M-41-14A43 43 0 0 1-12-41', '#ffffff', 6.5, 0.95),
    line('M-42.5-3A43 43 0 0 0-42 3', '#ffffff', 5.5, 0.85),
    line('M40 16A43 43 0 0 1 22 37', '#c9fff6', 3.4, 0.75),
  ].join('');
}

/** Gold on a velvet cushion; the ball rests in it at y 3. */
const stand = [
  form('M-35 38C-41 28-36 20-25 21H25C36 20 41 28 35 38C28 43-28 43-35 38z', velvet, 1.7),
  line('M-33 33Q0 41 33 33', '#ffd8ec', 1.8, 0.7),
  both(form(oval(38, 35, 3.2), gold, 1.2)),
  form('M-25 1.5C-24 14-16 19-14 26Q0 30 14 26C16 19 24 14 25 1.5Q0 14-25 1.5z', gold, 1.6),
  ...[-12, 0, 12].map((x, i) =>
    form(
      oval(x, i === 1 ? 15 : 13.5, 2.9),
      i === 1 ? ['#ffd0e2', '#ff6fa5', '#d93a82', gold[3]] : ['#d6fff4', '#66dfcf', '#22a99f', gold[3]],
      1,
    ),
  ),
].join('');

/** Light of magic round a ball. */
const halo = (radius: number, inner: string, outer: string) =>
  fill(oval(0, 0, radius), around(inner, 0, [inner, 0.1], [inner, 0.75], [outer, 0.42], [outer, 0.14], [outer, 0]));

/** Five pictures from the first flash to the last sparks. They grow out of the mouth of the globe. */
const bursts = [
  [251, 363],
  [419, 599],
  [517, 639],
  [516, 667],
  [525, 559],
] as const;

/**
 * `step` runs from 0 to 4 and picks from `bursts`, `burstMouth`, `fading` and `hollow`, so a
 * further picture needs an entry in all four. One random sequence serves the rays and then the
 * sparks: an extra draw in the rays changes the sparks too.
 */
function burst(step: number): string {
  const [width, height] = bursts[step]!;
  const [x, y] = burstMouth[step]!;
  const reach = height - 60;
  const random = chance(20 + step);
  const fading = [1, 1, 0.9, 0.7, 0.42][step]!;
  const hollow = [0, 0.04, 0.14, 0.34, 0.56][step]!;
  const rays = times(11, (i) => {
    const turn = -44 + i * 8.8 + (random() - 0.5) * 5;
    // The length at which a ray leaning by `turn` comes within 8 pixels of the side, taking the
    // mouth as midway across. For a width of 251 and 44 degrees that is 117.5 / 0.695, about 169.
    // An upright ray gives Infinity, and `Math.min` then takes the other length.
    const free = (width / 2 - 8) / Math.abs(Math.sin(radians(turn)));
    const long = Math.min(free, reach * (0.66 + random() * 0.32) * Math.cos((turn * Math.PI) / 220));
    const wide = 9 + random() * 13;
    const start = long * hollow;
    return at(0, 0, { turn }, [
      fill(
        `M0 ${-start}Q${wide} ${-(start + long) / 2} 0 ${-long}Q${-wide} ${-(start + long) / 2} 0 ${-start}z`,
        i % 3 ? '#fff3b8' : '#ffffff',
        fading * (0.5 + random() * 0.4),
      ),
    ]);
  });
  const sparks = times(9 + step * 5, (i) => {
    const turn = radians((random() - 0.5) * 84);
    // However hollow the burst, a spark stays below 0.96 of `reach`, since the two parts with
    // `hollow` cancel at the far end. Only the near end moves out, from 0.28 in the first picture
    // to 0.56 in the last.
    const far = reach * (0.28 + hollow * 0.5 + random() * (0.68 - hollow * 0.5));
    const size = 10 + random() * 22;
    const colour = i % 2 ? '#ffffff' : rainbow[Math.floor(random() * 6)]!;
    // Sideways the middle of a spark is held its own `size` away from the edge, so that its glow
    // is not cut off: in a picture 251 wide, a spark of size 32 stays within 93.5 of the mouth.
    return at(Math.max(size - width / 2, Math.min(width / 2 - size, Math.sin(turn) * far)), -Math.cos(turn) * far, [
      fill(oval(0, 0, size), around(colour, 0.55)),
      fill(star(size, 4, 0.2), i % 2 ? '#ffffff' : '#fff8d0'),
    ]);
  });
  return at(x, y, [
    fill(
      oval(0, -reach * 0.42, width * 0.47, reach * 0.5),
      around('#ffe9a0', 0.55 * fading, ['#ffc4ec', 0.22 * fading], ['#ffc4ec', 0]),
    ),
    ...rays,
    fill(oval(0, -6, 34 + step * 6, 30), around('#ffffff', fading)),
    ...sparks,
  ]);
}

export default {
  _342: centred(154, 154, 0.443 * onTable, crystal()),
  _341: anchored(187, 96, [93.5, 0], 0.3 * onTable, stand),
  _343: picture(159, 159, at(79.5, 79.5, halo(78, '#fff6d0', '#ffb6ec'))),
  magicglow: picture(109, 108, [
    at(54.5, 54, [
      halo(53, '#ffffff', '#ffe27a'),
      ...times(10, (i) => at(0, 0, { turn: i * 36 + 9 }, at(0, -44, fill(star(i % 2 ? 8 : 5, 4, 0.2), '#fffbe0')))),
    ]),
  ]),
  ...numbered('Bitmap107', bursts, ([width, height], step) => picture(width, height, burst(step))),
} satisfies Pictures;
