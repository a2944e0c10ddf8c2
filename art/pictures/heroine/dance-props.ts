// What Tivvy dances with in the frozen garden: the feathers of her fan, and her umbrella.
import { between } from '../../../src/kit/between.ts';
import { radians } from '../../../src/kit/matrix.ts';
import { cord, fill, form, line, oval, type Pictures, shine } from '../../drawing.ts';
import { around, downwards, spread } from '../../paints.ts';
import { gold, nightdress, pink } from '../../palette.ts';
import { anchored, at, centred, inside, numbered, times } from '../../places.ts';
import { heart } from '../../shapes/nature.ts';

const [pale, bright, rose, edge] = pink;

/** It grows upwards from its quill at (0, 0); thirteen of them make the fan. */
function feather(): string {
  const vane =
    'M0-11C-6-14-11-23-12.5-34Q-12-37-9-38Q-12.6-39-13-43C-12.5-56-8-69 0-76C5-74 8-69 9-64Q8.6-61 6-60.5Q9.6-60 10.5-56C12-49 12-42 11-35Q10.4-32 7.6-31.5Q9.8-30.5 9-27C7-19 4-14 0-11z';
  return [
    line('M0-2V-16', edge, 3.6),
    fill(vane, downwards('#ffffff', pale, bright, rose)),
    at(-1.4, -58, { turn: -4 }, fill(oval(0, 0, 5.4, 7.6), rose, 0.5), fill(oval(0, 1, 3, 4.6), '#ffffff', 0.9)),
    line('M-9-46Q-4-40 0-36M-9-30Q-5-25 0-22M9-46Q5-41 0-38M8-26Q5-21 0-18', rose, 1.2, 0.5),
    line(vane, edge, 1.4),
    line('M0-3C0-22-.6-38-1-50', '#ffffff', 1.5, 0.85),
  ].join('');
}

/** So wide is each of its ten panels, in degrees. One is yellow, the next one pink with a heart: after two, it looks the same. */
const onePanel = 36;

/** Upright, its tip at (0, 0), and turned so far about its stick. */
function umbrella(turned: number): string {
  const wide = 152;
  const seen = (degree: number) => Math.abs(degree) < 90;
  const across = (degree: number) => wide * Math.sin(radians(degree));
  const low = (x: number) => 104 - (x / wide) ** 2 * 8;
  const seams = times(10, (i) => (i - 4.5) * onePanel + turned).filter(seen);
  const ribs = [-wide, ...seams.map(across), wide];
  const rim = ribs
    .slice(1)
    .map((x, i) => `Q${(x + ribs[i]!) / 2} ${low(x) - Math.min(15, (x - ribs[i]!) / 4)} ${x} ${low(x)}`)
    .join('');
  const canopy = `M${-wide} ${low(wide)}${rim}C146 40 82 2 0 2C-82 2-146 40-152 ${low(wide)}z`;
  const seam = (x: number) => `M0 2C${x * 0.72} 14 ${x * 0.98} 58 ${x} ${low(x)}`;
  const panel = (from: number, to: number) => `${seam(from)}V130H${to}V${low(to)}C${to * 0.98} 58 ${to * 0.72} 14 0 2z`;
  const edgeOf = (degree: number) => across(between(-90, degree, 90));
  /** Where the yellow panels end, and pink ones begin. */
  const ends = times(4, (i) => (2 * i - 2.5) * onePanel + turned);
  const hook = 'M0 246V286C0 318-38 318-38 290';
  return [
    fill(`M${-wide} ${low(wide)}Q0 124 152 ${low(wide)}Q0 40-152 ${low(wide)}z`, downwards(rose, edge)),
    cord('M0 60V250', gold, 8.6, 4.8),
    line('M-1.2 120V246', gold[0], 1.5, 0.9),
    line(hook, edge, 14),
    line(hook, bright, 10),
    line('M-2.4 250V286C-2.4 308-33 310-36 293', '#ffffff', 2.4, 0.6),
    form('M-4 4L-2.6-12Q0-16 2.6-12L4 4z', gold),
    fill(canopy, spread(-60, 0, 250, '#ffffff', pale, bright, rose)),
    inside(canopy, [
      ...ends.map((end) =>
        fill(
          panel(edgeOf(end - onePanel), edgeOf(end)),
          spread(-60, 0, 250, '#ffffff', ...nightdress.cloth.slice(0, 3)),
        ),
      ),
      ...ends
        .map((end) => end + onePanel / 2)
        .filter(seen)
        .map((middle) => {
          const narrow = Math.cos(radians(middle));
          return at(across(middle) * 0.94, 74, { turn: middle / 5, scale: [narrow, 1] }, fill(heart(24), rose));
        }),
      fill(oval(70, 110, 130, 60), around(edge, 0.22)),
    ]),
    ...seams.map((degree) => line(seam(across(degree)), edge, 1.4, 0.6)),
    line(canopy, edge),
    shine('M-116 50C-98 28-72 18-50 14', 6, 0.75),
    ...ribs.map((x) => form(oval(x, low(x) + 1, 3), gold, 1.3)),
  ].join('');
}
/** Her hand closes round the stick, which leans a little, 152 points below the middle. */
const held = (turned: number) => centred(400, 460, 0.81, at(18, -142, { turn: 12 }, umbrella(turned)));

export default {
  _570: anchored(449, 225, [6, 223], 0.163, at(0, 0, { turn: 63.9 }, feather())),
  _577: held(0),
  ...numbered('umbrella turned 1', [12, 24, 36, 48, 60], held),
} satisfies Pictures;
