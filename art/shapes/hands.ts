// Hands in all their poses. A hand hangs from its wrist at (0, 0); drawn is her left hand, the one on the right of the
// screen, and the other is its mirror image. Directions are degrees: 0 points down, 90 to the left, -90 to the right.
import { radians } from '../../src/kit/matrix.ts';
import { cutOff, fill, line, oval, type Point, pen } from '../drawing.ts';
import { spread } from '../paints.ts';
import { skin } from '../palette.ts';
import { at, inside, spots, times } from '../places.ts';

type Finger = readonly [direction: number, length: number, bend?: number];

export interface HandPose {
  /** Middle of the palm, half its width and half its height; or its outline, from one side of the wrist round to the other. */
  palm: readonly [x: number, y: number, across: number, down: number] | string;
  /** Fingers behind the palm: direction, length beyond it, and by how many degrees the tip bends away; or the places that
   * each goes through. */
  fingers?: readonly (Finger | string)[];
  /** Fingers in front of it, each by the places that it goes through: a closed fist. */
  front?: readonly string[];
  /** It grows out of the palm, and lies in front of it. */
  thumb?: string;
  thickness?: number;
  /** How many times larger than a resting hand it is drawn, because it is shown like that. */
  larger?: number;
  /** Turns the whole hand in its wrist. */
  turn?: number;
}

/** Four fingers side by side from one direction to another, the middle ones a little longer. */
const fan = (from: number, to: number, length: number): Finger[] =>
  times(4, (i) => {
    const part = i / 3;
    return [from + (to - from) * part, length * (0.86 + 0.5 * part * (1 - part))];
  });

const openPalm = 'C-5 4-10.8 6-12 12.6C-12.6 17-12.4 20-11.8 23L11.4 23C12.6 19 12.8 15 12 11.6C10.6 5.6 5 4';

export const handPoses = {
  rest: {
    palm: [-2.5, 10, 7.6, 8],
    fingers: fan(-8, 40, 6),
    front: ['-6 6, -11.5 7, -13 11.5'],
  },
  loose: { palm: [-4, 10, 7.6, 7.8], fingers: [...fan(-6, 44, 6.5), [92, 6, -20]] },
  dancing: {
    palm: [-1.8, 11.5, 6, 8],
    fingers: fan(-12, 14, 12.5),
    front: ['-4.4 6.4, -6.4 10, -5.6 14.4'],
    thickness: 5.2,
  },
  snapping: {
    palm: [2.5, 15, 7.6, 8.6],
    fingers: [
      [-34, 9],
      [-10, 10.5],
      [40, 8.5, -46],
    ],
    front: ['5 20, 4 27, -1.5 29'],
  },
  // Soft hands, drawn as large as they are shown.
  onCheek: {
    larger: 1.5,
    palm: 'C-4.9 4-10.8 6-12.2 12.6C-12.9 16-12.6 19-12.2 22L12 22C12.6 18.6 12.7 15 12 11.8C10.6 5.6 4.9 4',
    fingers: [
      '-8.6 16, -9.8 26, -10.6 33.8',
      '-3 20, -3.6 30, -3.8 39.4',
      '2.9 20, 3.4 30, 3.6 39',
      '8.6 16, 9.6 24, 10 32',
    ],
    thickness: 9,
  },
  fistAcross: {
    palm: 'C-5 3-8.2 3.8-8.8 9C-9.2 13.4-8.2 17-5.2 18.2L5.2 18.2C8.2 17 9.2 13.4 8.8 9C8.2 3.8 5 3',
    front: ['6.6 16.4, 6.7 10.6', '2.3 17.4, 2.3 10', '-2.2 17.4, -2.3 10.2', '-6.5 16.4, -6.7 11'],
    thumb: '-6.4 5.4, -5.4 8.6, 1.4 8.4',
    thickness: 5.7,
  },
  fistAlong: {
    palm: 'C-5 3-7.8 3.6-8.6 8.6C-9.2 14-8.4 18.6-5 19.6L5 19.6C8.4 18.6 9.2 14 8.4 8.6C7.8 3.6 5 3',
    front: ['5.8 18, -2.4 18.4', '7.4 13.9, -3.8 14.3', '7.8 9.7, -4 10.1', '7 5.5, -3.4 5.9'],
    thumb: '-6 6.4, -6.4 10.6, 0.6 11.6',
    thickness: 5.6,
  },
  overRim: {
    larger: 1.3,
    palm: 'C-5 4-9.4 5-10.6 11C-11 14-11 16-10.9 18L10.9 18C11 16 11 14 10.6 11C9.4 5 5 4',
    fingers: [
      '-8 13, -8 18, -7.4 23',
      '-2.7 13, -2.7 19, -2.3 25.6',
      '2.7 13, 2.8 19, 2.8 25.8',
      '8 13, 8.1 18, 7.9 23.4',
    ],
    thickness: 7,
  },
  /** From its narrow side, as it comes to the end of a rim: the fingers go behind it, and a thumb of its own lies before it. */
  behindRim: {
    larger: 1.3,
    palm: 'C-5 3.4-8.4 4.4-9 10C-9.3 13-9.2 16-9 18.4L8.6 18.4C8.8 15 8.8 13 8.4 10.4C7.8 5 5 3.4',
    fingers: ['-5.6 13, -5.8 19, -5.2 25', '0 13, 0.2 20, 0.6 27', '5.4 13, 5.6 19, 5.2 25'],
    thickness: 7,
  },
  atChin: {
    larger: 1.3,
    palm: 'C-5 4-9.4 5-10.6 11C-11 14-11 16-10.4 18L10.4 18C11 16 11 14 10.6 11C9.4 5 5 4',
    fingers: [
      '-7.6 13, -9 18, -9.8 21.6',
      '-2.6 14, -3.4 20, -4 24.6',
      '2.7 14, 2.6 20, 2.2 25',
      '7.8 13, 8 18, 7.4 22',
    ],
    thumb: '6.8 8, 10.4 11, 10.2 15.6',
    thickness: 7,
  },
  flatAside: {
    larger: 1.4,
    palm: 'C-4.8 3-6.4 6-6.6 10C-6.7 13-6 16-5.4 19L5 19C5.8 15 6 10 5.6 6.4C5.2 3 4.6 2',
    fingers: ['2.2 15, 3 22, 1.6 28.6', '-1.9 15, -1.6 23, -2.6 31'],
    thumb: '1.4 8, -0.4 13, -2.6 18.6',
    thickness: 7.4,
  },
  laidOn: {
    palm: 'C-5 3.6-9 5-9.8 10.4C-10.2 13-10 16-9.4 18L9.2 18C9.8 16 10 13 9.6 10C9 5 5 3.6',
    fingers: [
      '-6.6 13, -8.4 19, -8.8 24.6',
      '-2.2 15, -2.8 22, -2.4 28',
      '2.3 15, 3.4 22, 4.4 27.4',
      '6.7 13, 8.8 18, 10.6 23',
    ],
    thumb: '-5.6 7.4, -11 8, -13.4 12.6',
    thickness: 6.8,
  },
  clasped: {
    larger: 1.3,
    palm: 'C-5 3-9.4 5-10.4 11C-11 17-9.6 22-6 24.6L5 24.6C8 22 9 17 8.6 11C8 5 5 3',
    front: [
      '-5 22.4, 2 24.4, 8.6 22.4',
      '-6.6 17.4, 2 20.2, 11 18',
      '-6.8 12.4, 2 15.2, 11.6 13',
      '-5.6 7.8, 2 10.4, 10.4 8',
    ],
    thickness: 6.9,
  },
  open: {
    larger: 1.5,
    palm: openPalm,
    fingers: [
      '-8.5 17, -11.4 26, -14.8 32.6',
      '-3 20, -4.4 31, -5.6 39.6',
      '3 20, 4 31, 4.8 40',
      '8.5 17, 10.8 26, 13.4 34',
    ],
    thumb: '7.6 10, 14.6 10.6, 20 17',
    thickness: 8.6,
  },
  inFright: {
    larger: 1.5,
    palm: openPalm,
    fingers: [
      '-8.3 17, -13.6 25, -19 30.4',
      '-3 20, -5.4 31, -8 39.2',
      '3 20, 4.6 31, 6.6 39.8',
      '8.3 17, 13 25.2, 18.4 31.4',
    ],
    thumb: '7.6 9.8, 15.6 9, 22 13.2',
    thickness: 8.2,
  },
  giving: {
    larger: 1.5,
    palm: openPalm,
    fingers: [
      '-8.4 17, -10.4 26, -12.8 32',
      '-2.9 20, -3.8 30, -4.4 38.4',
      '2.9 20, 3.6 30, 4 38.6',
      '8.4 17, 9.8 26, 11.6 32.8',
    ],
    thumb: '7.6 9.8, 14 10, 18.8 16',
    thickness: 8.6,
  },
  fromBack: {
    larger: 1.5,
    palm: openPalm,
    fingers: [
      '-8.4 17, -9.8 26, -11.6 32.8',
      '-2.9 20, -3.6 30, -4 38.6',
      '2.9 20, 3.8 30, 4.4 38.4',
      '8.4 17, 10.4 26, 12.8 32',
    ],
    thumb: '-7.6 9.8, -14 10, -18.8 16',
    thickness: 8.6,
  },
  pointing: {
    larger: 1.6,
    palm: 'C-5 4-9.6 5-10.6 11C-11 15-10.6 19-8.6 22L8 22C10.4 19 11 15 10.6 11C9.6 5 5 4',
    fingers: ['-6.4 16, -7 28, -7.4 42'],
    front: ['8 14.6, 8 20.4', '3.4 15, 3.2 22', '-1.4 15.4, -1.8 22.6'],
    thumb: '-6.6 8.6, -4.6 13, 3.4 12.8',
    thickness: 7.2,
  },
  dances: {
    palm: 'C-4.7 3-6 5-6.3 9.4C-6.4 12-6 14.6-5.6 17L5.4 17C6 14 6.3 12 6 9C5.6 5 4.7 3',
    fingers: ['-3.5 13, -4.2 20, -3.8 25.4', '-0.2 14, -0.6 22, 0.2 28.6', '3.2 13, 3.4 20, 3.6 26'],
    thumb: '-3 6.6, -4.4 10.4, -3.2 15.4',
    thickness: 5.2,
  },
} satisfies Record<string, HandPose>;

/** One light over palm and fingers, rosy towards the tips. */
const handSkin = spread(0, 0, 36, skin[1], skin[1], '#ffdac0', '#fdc2a8');

const through = ([start, ...rest]: readonly Point[]) => {
  const [first, second] = rest as [Point, Point?];
  return second ? `M${start}Q${first} ${second}` : `M${start}L${first}`;
};

const towards = ([x, y]: Point, direction: number, far: number): Point => {
  const angle = radians(direction);
  return [x - Math.sin(angle) * far, y + Math.cos(angle) * far];
};

/** Fingers alone, closed over something that lies between them and the hand. */
export const closedFingers = (paths: readonly (readonly Point[])[], thickness = 6.2) =>
  paths
    .map(through)
    .map((path) => line(path, skin[3], thickness + pen * 0.6) + line(path, handSkin, thickness - pen))
    .join('');

/** Between the fingers lines are thinner and paler than around the hand: it is soft. */
const crease = '#dd9c80';
/** Where a finger lies before the palm. */
const fold = '#cf8a6c';
/** How far beyond the wrist the hand's own line begins. */
const wristLine = 1.3;

const between = ([x, y]: Point, [toX, toY]: Point, part: number): Point => [x + (toX - x) * part, y + (toY - y) * part];
const along = ([from, bend, to = bend]: readonly Point[], part: number): Point =>
  to === bend ? between(from!, bend!, part) : between(between(from!, bend!, part), between(bend!, to!, part), part);

/** Where two fingers lie side by side; beyond that there is air between them. */
function seam(one: readonly Point[], other: readonly Point[], thickness: number): string {
  const points: Point[] = [];
  for (let part = 0; part <= 1; part += 0.1) {
    const [a, b] = [along(one, part), along(other, part)];
    if (Math.hypot(a[0] - b[0], a[1] - b[1]) > thickness - 0.4) break;
    points.push(between(a, b, 0.5));
  }
  return points.length > 1 ? line(`M${points.join('L')}`, crease, 1.2) : '';
}
const seams = (row: readonly (readonly Point[])[], thickness: number) =>
  row.slice(1).map((finger, i) => seam(row[i]!, finger, thickness));

/** The outline of a palm, beginning and ending a little beyond a wrist that is twice `root` wide. */
function palmOutline(palm: HandPose['palm'], root: number): string {
  if (typeof palm === 'string') return `M${-root} ${wristLine}${palm} ${root} ${wristLine}`;
  const [x, y] = palm;
  const [half, tall] = [palm[2] - pen / 2, palm[3] - pen / 2];
  return `M${-root} ${wristLine}C${-root} ${y * 0.3} ${x - half} ${y - tall * 0.7} ${x - half} ${y}A${half} ${tall} 0 0 0 ${x + half} ${y}C${x + half} ${y - tall * 0.7} ${root} ${y * 0.3} ${root} ${wristLine}`;
}

/** Where a finger goes that is told by its direction. */
function straight(palm: HandPose['palm'], [direction, length, bend = 0]: Finger): readonly Point[] {
  const [x, y, across] = palm as readonly [number, number, number, number];
  const half = across - pen / 2;
  const knuckle = towards([x, y], direction, half * 0.6);
  const middle = towards(knuckle, direction, half * 0.4 + length * 0.45);
  return [knuckle, middle, towards(middle, direction + bend, length * 0.55)];
}

/** A hand in skin colour; `wrist` is half its width at the wrist, and `size` how large it will be shown with lines as thick as
 * ever. At the wrist it is round, as the forearm's end is that it lies on: so no gap opens, however far it is turned. */
export function hand(pose: HandPose, wrist = 5.5, size = 1): string {
  const { palm, fingers = [], thumb, thickness = 6.2, turn = 0 } = pose;
  const root = wrist - pen / size / 2;
  const [behind, front, thumbs] = [
    fingers.map((finger) => (typeof finger === 'string' ? spots<Point>(finger) : straight(palm, finger))),
    (pose.front ?? []).map((finger) => spots<Point>(finger)),
    thumb ? [spots<Point>(thumb)] : [],
  ];
  const flat = palmOutline(palm, root);
  const over = [...front, ...thumbs].map(through);
  const all = [...behind.map(through), ...over];
  const skinWidth = thickness - pen;
  // The palm covers the roots of the fingers and with them half of its own line, which is drawn twice as wide instead.
  return at(0, 0, { turn }, [
    ...all.map((path) => line(path, skin[3], thickness + pen)),
    cutOff(line(flat, skin[3], pen * 2)),
    line(`M${-wrist} ${wristLine}h.01M${wrist} ${wristLine}h.01`, skin[3]),
    ...all.map((path) => line(path, handSkin, skinWidth)),
    fill(`${flat}z`, handSkin),
    fill(oval(0, 0, root), handSkin),
    ...seams(behind, thickness),
    ...over.map((path) => inside(`${flat}z`, line(path, fold, skinWidth + 2.8)) + line(path, handSkin, skinWidth)),
    ...thumbs.map(([begins]) => inside(`${flat}z`, line(`M${begins}h.01`, handSkin, skinWidth + 3.4))),
  ]);
}
