// The parrot of the frozen garden, in the points of its flying loop: it looks to the left of the screen and trails its tail. The
// stage shows it at a third of that size, so its lines are thick.
import { fill, form, line, oval, type Pictures, type Point, picture, round, shine, type Tone } from '../../drawing.ts';
import { around, lit } from '../../paints.ts';
import { blush, gold } from '../../palette.ts';
import { anchored, asShown, at, centred, inside, put, times } from '../../places.ts';
import { buttonEye, eyeLight, parrot } from '../../shapes/animals.ts';
import { partOf } from '../../shapes/fairies.ts';

const { red, yellow, blue, green, cream } = parrot;
const thick = 4;

const head = (() => {
  const path = round([-40, -77], [-24, -70], [-17, -54], [-22, -37], [-38, -31], [-55, -34], [-63, -47], [-59, -66]);
  return [
    form('M-44-74C-50-80-46-84-40-80C-40-86-31-86-31-79C-26-83-20-79-24-72z', yellow, thick * 0.8),
    form(path, red, thick),
    inside(path, fill(oval(-48, -48, 23, 17), cream[1]), fill(oval(-27, -43, 7, 5), around(blush, 0.9))),
    shine('M-54-66Q-48-73-40-74', 3.2, 0.7),
  ].join('');
})();

const beak = [
  form('M-8-6C-4-11 6-11 9-4C11 4 4 10-3 10.5C-1 6-9 5-9.5 0Q-9.5-4-8-6z', yellow, 3.4),
  line('M-7.5 2Q1 4 9-1', yellow[3], 2),
  shine('M-3-6Q1-8 5-5', 2, 0.85),
].join('');

const body = (() => {
  const path = round([-34, -38], [-12, -42], [6, -28], [11, -6], [2, 13], [-17, 17], [-38, 10], [-49, -8], [-46, -26]);
  return [
    form(path, red, thick),
    inside(path, [
      fill(oval(-36, -6, 20, 24), lit(yellow[0], yellow[1], yellow[1])),
      line('M-46-14q5 5 9 0t9 0M-44-2q5 5 9 0t9 0M-40 9q5 4 9 0', yellow[3], 2, 0.45),
    ]),
  ].join('');
})();

/** From its root at (0, 0). */
const tail = [
  form('M-4-2C18 2 58 22 82 44C86 50 80 54 74 51C48 42 14 26-8 14z', green, thick),
  form('M-2-6C26-6 68 8 90 28C94 34 88 38 82 35C56 26 20 14-6 8z', blue, thick),
  form('M0-10C24-14 58-8 76 4C81 9 76 13 70 12C46 10 18 8-4 4z', red, thick),
  line('M14 0Q46 8 74 25M12-5Q36-6 58 2', '#ffffff', 2.6, 0.45),
].join('');

/** A wing of long feathers, from its root at (0, 0) to the upper right. `lift` turns the outer feathers upwards. */
function wing(lift: number): string {
  const feathers = times(7, (i) => {
    const part = i / 6;
    const long = 238 - part * 92;
    const turn = 24 + lift + part * (62 - lift * 1.2);
    const tone: Tone = i % 2 ? blue : [blue[0], blue[1], '#1f7fd8', blue[3]];
    return at(18 + part * 30, -14 + part * 12, { turn }, [
      form(
        `M-16 0C-26 ${-long * 0.4}-24 ${-long * 0.9} 0 ${-long}C24 ${-long * 0.9} 26 ${-long * 0.4} 16 0z`,
        tone,
        11,
      ),
      line(`M0-30V${-long * 0.8}`, '#ffffff', 5, 0.35),
    ]);
  });
  const covert = (count: number, long: number, tone: Tone) =>
    times(count, (i) => {
      const part = i / (count - 1);
      return at(14 + part * 26, -10 + part * 10, { turn: 27 + lift + part * (58 - lift * 1.2) }, [
        form(
          `M-18 0C-28 ${-long * 0.4}-24 ${-long * 0.92} 0 ${-long}C24 ${-long * 0.92} 28 ${-long * 0.4} 18 0z`,
          tone,
          10,
        ),
      ]);
    });
  return [
    ...feathers.reverse(),
    ...covert(6, 138, yellow).reverse(),
    ...covert(5, 84, red).reverse(),
    fill(oval(18, -8, 26), red[1]),
  ].join('');
}

/** Pictures of both beats share their root, which lies at the lower left. */
const beat = (width: number, height: number, [x, y]: Point, lift: number) =>
  picture(width, height, at(x, y, { scale: 0.86 }, wing(lift)));

const eyeBase = [fill(oval(0, 0, 8, 8.6), red[3]), at(0.3, 0.5, buttonEye(14.6, '#241016'))].join('');
/** A soft lid over the eye. */
const lid = fill('M-5.3-2.2C-3-3.6 3-3.6 5.3-2.2C3-.4-3-.4-5.3-2.2z', red[1], 0.01);
const light = eyeLight(12);
const brow = line('M-2.8 .9Q0-1.3 2.8 .5', red[3], 1.3);

const leg = line('M0-8V7', gold[3], 7) + line('M0-8V7', yellow[1], 3.6);
/** The clips turn it by about 130 degrees; its toes point down and forwards then. */
const toes = 'M6-6L-5-4M6-6L-4 3M6-6L3 6';
const foot = line(toes, gold[3], 6.4) + line(toes, yellow[1], 3);

export default {
  _689: partOf(
    162,
    170,
    0.296,
    [0, 0],
    asShown([put(-39.6, -55.6, 1, [-6.2, -6.2])], at(-5.6, -7.4, { scale: 0.84 }, head)),
  ),
  ppp5: centred(65, 60, 0.37, at(0, -0.4, { scale: 0.88 }, beak)),
  _684: partOf(217, 210, 0.3, [-19.3, -12.8], at(-1.2, -0.8, { scale: 0.94 }, body)),
  _685: anchored(358, 194, [10.5 / 0.3, 14 / 0.3], 0.3, at(0, 0, { scale: [0.98, 0.78] }, tail)),
  _682: beat(297, 233, [9.7, 210], 16),
  _683: beat(324, 263, [16.2, 231.6], 2),
  _686: centred(42, 62, 0.3, at(0, 0, { scale: [1, 0.76] }, leg)),
  _687: centred(96, 63, 0.3, foot),
  _127: centred(91, 95, 0.199, eyeBase),
  _127pngcopy: centred(91, 95, 0.199, eyeBase),
  _128: centred(176, 95, 0.064, lid),
  _128pngcopy: centred(176, 95, 0.064, lid),
  _129: centred(56, 56, 0.141, light),
  _129pngcopy: centred(56, 56, 0.141, light),
  _130: centred(86, 49, 0.09, brow),
  _130pngcopy: centred(86, 49, 0.09, brow),
} satisfies Pictures;
