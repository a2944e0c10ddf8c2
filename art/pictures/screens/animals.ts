// The parrot and the bee. Each piece of the parrot is drawn in the points of the clip that shows it, from the side she
// turns to: the right of the screen.
import {
  fill,
  form,
  line,
  oval,
  type Picture,
  type Pictures,
  type Point,
  round,
  shine,
  type Tone,
} from '../../drawing.ts';
import { gold } from '../../palette.ts';
import { anchored, at, centred, inside, spots } from '../../places.ts';
import { buttonEye, eyeLight } from '../../shapes/animals.ts';

/** The parrot is seen at about half the size of her clips. */
const thick = 2;

const red: Tone = ['#ffb199', '#ff6a5c', '#d93a4c', '#8f2036'];
const yellow: Tone = ['#fff3a6', '#ffd23e', '#f29a2e', '#a85a12'];
const blue: Tone = ['#a9ecff', '#3fb4ee', '#2474c8', '#174a8c'];
const cream: Tone = ['#ffffff', '#fff4e2', '#f3d9bf', '#8f2036'];

const parts = {
  head: () =>
    [
      form('M-7-15C-12-20-6-24-2-20C-1-24.5 6-24 5-19C9-22 13-18 9-13z', yellow, thick),
      form(
        round(...spots<Point>('-1 -20, 12 -16, 18.5 -4, 18 9, 10 19, 0 21, -11 18.5, -18.5 8, -18 -6, -12 -16')),
        red,
        thick,
      ),
      fill(oval(-5.5, 3, 10, 10.5) + oval(11, 3, 7, 10), '#fffaf0'),
      shine('M-13-5Q-11-12-5-15', 2.4, 0.65),
    ].join(''),
  beak: () =>
    form('M-6.8-4.5C-4-9.5 4-9.5 6.4-4.5C7 1 3 6.5-.5 8.8C-3.5 6-7.2 1-6.8-4.5z', yellow, thick * 0.9) +
    line('M-5.4 .8Q0 4 5.3 .8', yellow[3], 1.4) +
    shine('M-3-5.2Q0-7 3-5.2', 1.9, 0.9),
  body: () => form(oval(0, 0, 10.5, 7.8), red, thick * 0.8) + fill(oval(1.8, 0.4, 6.8, 5.6), yellow[1]),
  // Raised; they beat downwards.
  nearWing: () =>
    form(round([8, 2], [6, -4], [0, -8], [-6.8, -7.4], [-7, -1], [-3, 4.5], [3, 5]), blue, thick * 0.9) +
    line('M-4.5-4.5Q0-4 4 0M-4.5 .5Q-1 .5 2.5 2.5', yellow[1], 1.5),
  farWing: () =>
    form(
      round([-7, 3.5], [-5.4, -3], [0.6, -6.8], [6, -6.2], [6.5, -0.5], [3, 5], [-2.4, 6]),
      [blue[1], blue[1], blue[2], blue[3]],
      thick * 0.9,
    ),
  tail: () =>
    form('M5.5-3.5C0-4-5-2-7 1C-7.5 3-5 4.5-2 4C2 3.5 6 1 5.5-3.5z', blue, thick * 0.85) +
    line('M3-1.5Q-1 0-5 1.8', yellow[1], 1.4),
  foot: () =>
    line('M1-6V-.6M1-.6L-3 2.2M1-.6L1.4 2.9M1-.6L4 1.8', gold[3], 3.6) +
    line('M1-6V-.6M1-.6L-3 2.2M1-.6L1.4 2.9M1-.6L4 1.8', yellow[1], 1.7),
} as const;

/** A piece whose clip shows the picture's corner at a place, at some scale. */
const piece = (width: number, height: number, scale: number, [x, y]: Point, shapes: string): Picture =>
  anchored(width, height, [-x / scale, -y / scale], scale, shapes);

/** By its middle and its reach, each eye; the far one is narrower. */
const sockets = [
  [-8.2, 1.2, 5.4, 6.4],
  [10.5, 0.8, 4.1, 5.9],
] as const;

/** Both eyes' lids. What they leave open shows the eyeballs behind; shut, they are two happy arcs and nothing else. */
const eyelids = (state: 'open' | 'half' | 'shut') =>
  sockets
    .map(([x, y, across, down]) => {
      if (state === 'shut') return line(`M${x - across} ${y + 3}Q${x} ${y - 8} ${x + across} ${y + 3}`, '#3a1420', 2.5);
      const opening = oval(x, y, across, down);
      const lid = inside(opening, fill(`M-20-12H20V${y}H-20z`, cream[2]));
      const rim = line(`M${x - across} ${y}Q${x} ${y + 0.6} ${x + across} ${y}`, red[3], 1.7);
      return line(opening, red[3], 1.6) + (state === 'half' ? lid + rim : '');
    })
    .join('');

const eyes = (state: 'open' | 'half' | 'shut') => piece(160, 86, 0.2, [-16.1, -8.6], eyelids(state));

/** Where each piece lies on the whole bird. */
const whole = [
  at(14.5, 5.5, { scale: 1.25 }, parts.farWing()),
  at(6, 23.4, parts.foot()),
  at(-4.6, 23.6, parts.foot()),
  at(-13, 19.4, { scale: 1.2 }, parts.tail()),
  at(1.6, 12.6, { scale: [1.15, 1.3] }, parts.body()),
  at(-11.6, 7.4, { scale: 1.25 }, parts.nearWing()),
  at(3.3, -14.8, parts.head()),
].join('');

// The bee looks to the left of the screen; the game shows it at about a quarter of these pixels.

const stripes: Tone = ['#8a5a3a', '#5e3620', '#3b1f12', '#3b1f12'];
const honey: Tone = ['#fff3a6', '#ffd23e', '#f2a02e', '#7a3f12'];
const glass: Tone = ['#ffffff', '#e6f6ff', '#b5ddf8', '#5f95c4'];

/** Without a turn for its wings it has none: then they beat by themselves. */
export function bee(wingTurn?: number, worries = false): string {
  const belly = round([-8, -1], [-3, -7.5], [5, -8], [11, -3], [12, 3], [6, 8], [-2, 8], [-8, 5]);
  const wing = (more: number, size: number) =>
    wingTurn === undefined
      ? ''
      : at(2, -6, { turn: wingTurn + more, scale: size }, [
          form('M0 0C-6-5-6-13 0-15C6-13 6-5 0 0z', glass, 1.3),
          line('M0-3V-11', '#ffffff', 1.2, 0.9),
        ]);
  return [
    wing(30, 0.85),
    form('M11-1.2L13.8 1L11 3.2z', stripes, 1),
    form(belly, honey, 1.5),
    inside(belly, line('M2.5-10Q5 0 2.5 10M8-10Q10.5 0 8 10', stripes[1], 3)),
    line(belly, honey[3], 1.5),
    wing(0, 1),
    line('M-9-6Q-11-11-14-11M-6-7Q-6-12-9-14', honey[3], 1.2),
    fill(oval(-14.2, -11, 1.3) + oval(-9.2, -14.2, 1.3), honey[3]),
    form(oval(-7.5, 0, 7.2, 7.2), honey, 1.5),
    fill(oval(-10.2, -0.8, 1.7, 2.3) + oval(-5, -0.8, 1.7, 2.3), '#2a1410'),
    fill(oval(-10.7, -1.7, 0.7) + oval(-5.5, -1.7, 0.7), '#ffffff'),
    fill(oval(-12.2, 2.6, 1.6, 1.1) + oval(-3.2, 2.6, 1.6, 1.1), '#ff9a7a', 0.85),
    worries
      ? line('M-9.7 4.1Q-7.7 1.7-5.6 4.1M-12.4-2.6Q-10.9-4.5-8.9-4.8M-6.6-4.8Q-4.6-4.5-3.1-2.6', honey[3], 1.1)
      : line('M-9.5 3Q-7.6 5-5.7 3', honey[3], 1.1),
  ].join('');
}

export default {
  _162: piece(77, 99, 0.2, [-8, -10], parts.beak()),
  _163: piece(134, 156, 0.3, [-20, -24], parts.head()),
  _164: eyes('open'),
  _165: eyes('half'),
  _166: eyes('shut'),
  _167: centred(69, 85, 0.129, eyeLight(23)),
  _168: centred(88, 105, 0.132, buttonEye(13.6, '#241016')),
  _169: piece(81, 61, 0.3, [-12, -9], parts.body()),
  _170: piece(87, 88, 0.2, [-9, -9], parts.farWing()),
  _171: piece(87, 88, 0.2, [-9, -9], parts.nearWing()),
  _172: piece(77, 52, 0.2, [-8, -5], parts.tail()),
  _173: piece(58, 70, 0.2, [-5.6, -9.2], parts.foot()),
  fdfsdf: anchored(138, 192, [64.5, 99], 0.2015, at(-0.2, -6.8, { scale: [-0.587, 0.587] }, at(-3.3, 14.8, whole))),
  _266: anchored(97, 121, [48.5, 74], 0.33, bee(4)),
  _267: anchored(93, 118, [49, 75], 0.33, bee(40)),
} satisfies Pictures;
