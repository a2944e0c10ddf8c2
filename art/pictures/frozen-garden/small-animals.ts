// All that is small and comes along: a flock of birds, fireflies, a bee, a ladybird and one more butterfly. They cross the stage
// at the size of a fingernail, so they are a few clear shapes with thick lines.
import {
  fill,
  form,
  line,
  oval,
  type Picture,
  type Pictures,
  type Point,
  picture,
  shine,
  type Tone,
} from '../../drawing.ts';
import { around } from '../../paints.ts';
import { anchored, at, centred, inside } from '../../places.ts';
import { pasted } from '../../portraits.ts';
import { gauze } from '../../shapes/animals.ts';
import butterflies from '../globe/butterflies.ts';
import { bee } from '../screens/animals.ts';

// A bird of the flock flies to the left; its three pictures share one body and differ in how high the wings are.

const bluebird: Tone = ['#d4f1ff', '#6fc3f2', '#3a8cd8', '#1f5590'];
const dove: Tone = ['#ffffff', '#fff2f7', '#f0c4d8', '#a8587f'];

/** Told in pixels from the middle of the body. */
function bird(tone: Tone, belly: string, beat: 'up' | 'level' | 'down'): string {
  const edge = 9;
  const wing = {
    up: 'M-18-16C-14-70 20-118 74-124C78-86 60-40 34-8z',
    level: 'M-20-10C10-44 70-62 122-48C104-20 64 2 26 8z',
    down: 'M-20-4C0 26 40 82 96 92C94 54 66 18 30-4z',
  }[beat];
  const far = {
    up: 'M-28-14C-44-60-34-104-6-124C10-92 8-50-4-12z',
    level: 'M-26-12C-10-48 30-70 70-70C60-42 30-16 0-4z',
    down: 'M-28-4C-40 28-36 62-14 86C2 60 6 26 0 0z',
  }[beat];
  const body = 'M-92-4C-84-34-48-42-10-30C30-20 60-10 118-26C110-8 112 4 120 18C70 22 40 34 0 34C-48 34-84 26-92-4z';
  return [
    form(far, [tone[1], tone[1], tone[2], tone[3]], edge),
    form('M-88-8L-118 2L-90 12z', ['#fff3a6', '#ffd23e', '#f29a2e', '#a85a12'], 6),
    form(body, tone, edge),
    inside(body, fill(oval(-46, 30, 62, 24), belly)),
    line(body, tone[3], edge),
    form(wing, tone, edge),
    fill(oval(-66, -10, 8, 9.5), '#2a1c34'),
    fill(oval(-69, -14, 3.4), '#ffffff'),
  ].join('');
}

/** The body lies at one height in all three; the pictures begin at different ones. */
const flock = (ids: readonly [string, string, string], tone: Tone, belly: string): Pictures => ({
  [ids[0]]: picture(279, 216, at(134, 146, bird(tone, belly, 'up'))),
  [ids[1]]: picture(279, 141, at(134, 76, { scale: 0.97 }, bird(tone, belly, 'level'))),
  [ids[2]]: picture(292, 172, at(134, 56, bird(tone, belly, 'down'))),
});

const light = '#f6ff9a';
const fireflyBody = [
  fill(oval(9, 2, 15, 12), around(light, 1, [light, 0.7], [light, 0])),
  form('M0-5C10-8 19-4 19 2C19 8 9 10 0 6z', ['#ffffff', '#fbffb0', '#e6ee4a', '#8a9a1c'], 1.8),
  form('M-9-6C-2-9 5-6 5 0C5 6-2 9-8 6C-12 4-12-4-9-6z', ['#d49a72', '#9c5f44', '#6b3a2c', '#4a241c'], 1.8),
  form(oval(-13, -1, 6.4), ['#ffe0c0', '#f0b488', '#c98458', '#6b3a2c'], 1.8),
  line('M-15-7Q-17-12-20-11.5M-11-7.5Q-11-12-14-13', '#6b3a2c', 1.5),
  fill(oval(-15.5, -1.6, 1.5, 1.9), '#2a1410'),
  line('M-17 2Q-15 3.6-13 2.6', '#6b3a2c', 1.2),
].join('');

/** A ladybird from above; she crawls to the left. */
const ladybird = [
  line('M-3-6L-5-8.5M2-7L2-9M6-5.5L8-8M-3 6L-5 8.5M2 7L2 9M6 5.5L8 8', '#3a1f2a', 1.6),
  form(oval(-7, 0, 4.2), ['#6b4a5e', '#45293a', '#2c1824', '#2c1824'], 1.2),
  line('M-10-2Q-12-5-11.5-6M-10 2Q-12 5-11.5 6', '#2c1824', 1.1),
  form(oval(2, 0, 8.6, 7.2), ['#ffb0a0', '#f4534f', '#cc2f3f', '#7a1a2a'], 1.6),
  line('M-6 0H10.5', '#7a1a2a', 1.3),
  fill([oval(-1, -3.6, 1.6), oval(-1, 3.6, 1.6), oval(4.6, -3.2, 1.5), oval(4.6, 3.2, 1.5)].join(''), '#45182a'),
  shine('M-2-5.4Q1-6.4 4-5.8', 1.1, 0.8),
].join('');

/** Another look of the globe room's butterflies, turned as the garden shows it. */
const butterfly = (width: number, height: number, source: Picture, scale: number): Picture =>
  picture(width, height, pasted(source, [width / 2, height / 2] as Point, scale, -60));

const { fhsdjfjsd, fsd } = butterflies as Pictures;

export default {
  ...flock(['Bitmap196', 'Bitmap197', 'Bitmap198'], bluebird, '#fff6e6'),
  ...flock(['Bitmap199', 'Bitmap200', 'Bitmap201'], dove, '#ffffff'),
  _658: centred(146, 93, 0.3, fireflyBody),
  Bitmap202: anchored(89, 209, [44.5, 201], 0.5, gauze(97, 19, 4.4, '#e6ffb0')),
  _655: centred(141, 119, 0.295, at(0, 3, { scale: 1.24 }, bee())),
  _656: anchored(72, 65, [67, 58], 0.3, at(0, 0, { turn: -48 }, gauze(20.5, 6.6, 1.7))),
  _657: centred(84, 59, 0.3, at(0, 0, { scale: 0.9 }, ladybird)),
  _676: butterfly(147, 149, fhsdjfjsd!, 0.43),
  _677: butterfly(115, 112, fsd!, 0.42),
} satisfies Pictures;
