// Hands in all their poses. A hand hangs from its wrist at (0, 0); drawn is her left hand, the one on the right of the
// screen, and the other is its mirror image. Directions are degrees: 0 points down, 90 to the left, -90 to the right.
import { cutOff, fill, line, type Point, pen } from '../drawing.ts';
import { spread } from '../paints.ts';
import { skin } from '../palette.ts';
import { at, inside, spots, times } from '../places.ts';

type Finger = readonly [direction: number, length: number, bend?: number];

export interface HandPose {
  /** Middle of the palm, half its width and half its height. */
  palm: readonly [x: number, y: number, across: number, down: number];
  /** Fingers behind the palm: direction, length beyond it, and by how many degrees the tip bends away. */
  fingers?: readonly Finger[];
  /** Fingers in front of it, each by the places that it goes through: a thumb laid over the palm, a closed fist. */
  front?: readonly string[];
  thickness?: number;
  /** Turns the whole hand in its wrist. */
  turn?: number;
}

/** Fingers side by side from one direction to another, the middle ones a little longer. */
const fan = (from: number, to: number, length: number, bend = 0, count = 4): Finger[] =>
  times(count, (i) => {
    const part = i / (count - 1);
    return [from + (to - from) * part, length * (0.86 + 0.5 * part * (1 - part)), bend];
  });

/** Four fingers closed into a fist, and the thumb across them. */
const closed = (x: number, y: number) => [
  ...[5.4, 1.8, -1.8, -5.4].map((side) => `${x + side} ${y - 1}, ${x + side * 1.04} ${y + 4}`),
  `${x - 7} ${y - 6}, ${x - 4} ${y - 3.5}, ${x + 1.5} ${y - 3}`,
];

export const handPoses = {
  rest: {
    palm: [-2.5, 10, 7.6, 8],
    fingers: fan(-8, 40, 6),
    front: ['-6 6, -11.5 7, -13 11.5'],
  },
  admiring: { palm: [-5, 13, 8.4, 9], fingers: [...fan(0, 40, 10.5), [92, 6.5, -25]] },
  reaching: { palm: [-2, 10, 7.8, 8], fingers: [...fan(-20, 38, 8.5, 18), [84, 7.5, -30]] },
  loose: { palm: [-4, 10, 7.6, 7.8], fingers: [...fan(-6, 44, 6.5), [92, 6, -20]] },
  snapReady: {
    palm: [-3, 9, 7.4, 7.4],
    fingers: fan(0, 46, 5.2, 14),
    front: ['-7 5, -12 7, -11 14'],
  },
  waiting: { palm: [-2.5, 8.5, 8, 8], fingers: [...fan(-32, 34, 7.6), [92, 7, -15]] },
  small: {
    palm: [1, 10, 7, 7.8],
    fingers: fan(-14, 18, 6),
    front: ['-3 5, -3 11, 1 14'],
  },
  thoughtful: {
    palm: [1.5, 15, 7.4, 8.4],
    fingers: [[-4, 13.5]],
    front: ['-3 19, -2.5 23', '0.5 20.5, 1 24', '-4 11, -1 14.5, 5 14'],
  },
  besideFace: {
    palm: [3, 9.5, 7.2, 7.8],
    fingers: fan(-42, 4, 6.4),
    front: ['6 5, 9 9, 7 13.5'],
  },
  atChest: {
    palm: [1.5, 15, 7.2, 8],
    fingers: fan(-26, 14, 8.4),
    front: ['5.5 11, 7 15, 4.5 19'],
  },
  slender: {
    palm: [1.3, 15.5, 6, 8],
    fingers: fan(-14, 10, 12.5),
    front: ['-1.5 11.5, -2 15.5, 0 18.8'],
    thickness: 5.2,
  },
  dancing: {
    palm: [-1.8, 11.5, 6, 8],
    fingers: fan(-12, 14, 12.5),
    front: ['-4.4 6.4, -6.4 10, -5.6 14.4'],
    thickness: 5.2,
  },
  fist: { palm: [-4.2, 11.5, 8.6, 8.8], front: closed(-4.2, 14.5) },
  framing: { palm: [-0.8, 11.5, 7.8, 8.6], fingers: [...fan(-30, 22, 9.5), [66, 4.5]] },
  onGlobe: { palm: [-2.5, 12.5, 8, 9], fingers: [...fan(-20, 24, 11.5, 6), [76, 5.5, -25]] },
  gripping: { palm: [-1.5, 10.5, 7, 8], front: closed(-1.5, 12), turn: 55 },
  waggingNo: {
    palm: [-3, 12.5, 7.8, 8.8],
    fingers: [[6, 16.5]],
    front: ['-7.5 16, -7.5 20', '-0.5 17, 0 21', '2.6 15, 3 19', '-9 9, -5 12, 0.5 11.5'],
  },
  spread: { palm: [2, 9.5, 8, 8.4], fingers: [...fan(-58, 28, 9.5), [92, 6, -12]] },
  offering: { palm: [3, 10.5, 8, 8.6], fingers: [...fan(-44, 8, 10.5), [62, 5.5, -20]] },
  waving: { palm: [-4, 12.5, 8.6, 9], fingers: [...fan(-30, 32, 10.5), [88, 6, -18]] },
  aroundGlass: {
    palm: [1.5, 16.5, 6.8, 12],
    front: ['6.5 10, 1 9, -3 11', '7 15.5, 1 14.5, -3.8 16.5', '6.5 21, 1 20, -3.4 21.8', '5 26, 1 25.4, -2 26.5'],
  },
  pointing: {
    palm: [3.8, 10.5, 7, 8.2],
    fingers: [[-14, 14]],
    front: ['1 14, 1.5 18', '4.5 14.5, 5.5 18.5', '-0.8 7, 1 11, 5.5 10'],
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
  warning: {
    palm: [3, 12, 7.4, 8.6],
    fingers: [[-8, 18]],
    front: ['-1 16, -0.5 20', '6.5 15.5, 7.5 19', '-1.8 8, 1 12, 6 11'],
  },
  greeting: { palm: [-5, 9.5, 7.6, 7.6], fingers: [...fan(4, 60, 6.4), [108, 5, -10]] },
  shouting: { palm: [-3.5, 12.5, 8.8, 9.4], fingers: [], front: closed(-3.5, 16.5) },
} satisfies Record<string, HandPose>;

/** One light over palm and fingers, rosy towards the tips. */
const handSkin = spread(0, 0, 36, skin[1], skin[1], '#ffdac0', '#fdc2a8');

const through = ([start, ...rest]: readonly Point[]) => {
  const [first, second] = rest as [Point, Point?];
  return second ? `M${start}Q${first} ${second}` : `M${start}L${first}`;
};

const towards = ([x, y]: Point, direction: number, far: number): Point => {
  const angle = (direction * Math.PI) / 180;
  return [x - Math.sin(angle) * far, y + Math.cos(angle) * far];
};

/** Fingers alone, closed over something that lies between them and the hand. */
export const closedFingers = (paths: readonly (readonly Point[])[], thickness = 6.2) =>
  paths
    .map(through)
    .map((path) => line(path, skin[3], thickness + pen * 0.6) + line(path, handSkin, thickness - pen))
    .join('');

/** Between the fingers lines are thinner and paler than around the hand: it is soft. */
const crease = '#d8957a';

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

/** A hand in skin colour; `wrist` is half its width at the wrist. */
export function hand(pose: HandPose, wrist = 5.5): string {
  const { palm, fingers = [], thickness = 6.2, turn = 0 } = pose;
  const front = (pose.front ?? []).map((finger) => spots<Point>(finger));
  const [x, y] = palm;
  // The palm covers the roots of the fingers and with them half of its own line, which is drawn twice as wide instead.
  const [half, tall, root] = [palm[2], palm[3], wrist].map((size) => size - pen / 2) as [number, number, number];
  const flat = `M${-root} 0C${-root} ${y * 0.3} ${x - half} ${y - tall * 0.7} ${x - half} ${y}A${half} ${tall} 0 0 0 ${x + half} ${y}C${x + half} ${y - tall * 0.7} ${root} ${y * 0.3} ${root} 0`;
  const behind = fingers.map(([direction, length, bend = 0]) => {
    const knuckle = towards([x, y], direction, half * 0.6);
    const middle = towards(knuckle, direction, half * 0.4 + length * 0.45);
    return [knuckle, middle, towards(middle, direction + bend, length * 0.55)] as const;
  });
  const seams = (row: readonly (readonly Point[])[]) =>
    row.slice(1).map((finger, i) => seam(row[i]!, finger, thickness));
  const over = front.map(through);
  const all = [...behind.map(through), ...over];
  return at(0, 0, { turn }, [
    ...all.map((path) => line(path, skin[3], thickness + pen)),
    cutOff(line(flat, skin[3], pen * 2)),
    ...all.map((path) => line(path, handSkin, thickness - pen)),
    ...seams(behind),
    fill(`${flat}V-.4H${-root}z`, handSkin),
    ...over.map(
      (path) => inside(`${flat}z`, line(path, crease, thickness - pen + 2.4)) + line(path, handSkin, thickness - pen),
    ),
    ...seams(front),
  ]);
}
