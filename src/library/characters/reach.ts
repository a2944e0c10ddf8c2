// A hand is told by where it is, and the arm follows: upper arm and forearm turn until they meet it, the elbow down and
// away from her, and grow a little where the hand is farther than they are long. So does a leg with its foot.

import { nearest, type Point } from '../../kit/matrix.ts';
import { Motion } from './motion.ts';
import type { Build, Move, Moves, Part } from './rig.ts';

/** Where a part is in the clip's own points, and how it is turned there; a mirrored part has two angles. */
export type At = readonly [x: number, y: number, turn?: number, skewY?: number];

/** That place as the difference from rest, which a pose takes. */
export function fromRest({ x = 0, y = 0, turn = 0, skewX = 0, skewY = 0 }: Part, [toX, toY, angle, other]: At): Move {
  const place = { x: toX - x, y: toY - y };
  if (angle === undefined) return place;
  if (other === undefined) return { ...place, turn: angle - turn };
  const turned = (angle - skewX + other - skewY) / 2;
  return { ...place, turn: turned, skewX: angle - skewX - turned, skewY: other - skewY - turned };
}

/** Both hands at places that a mirror would show alike, told for her right one. */
export const bothHands = (x: number, y: number, more: Move = {}) => ({
  rightHand: { ...more, at: [x, y] as const },
  leftHand: { ...more, at: [-x, y] as const },
});

type Pose = Readonly<Record<string, Move>>;

/** What a clip tells of her parts, by frame. */
export type Told = Readonly<Record<number, Readonly<Record<string, Move & { at?: At }>>>>;

/** The two bones that carry a hand or a foot. */
const carriers = { hand: ['Arm', 'Forearm'], foot: ['Thigh', 'Leg'] } as const;

/** All that moves her, `moves`, and a table more for each limb whose hand or foot alone is told at some frames. */
export function reaching(parts: Build, moves: readonly Moves[], told: Told, last: number): Moves[] {
  const limbs = limbsFor(parts, moves, told, last);
  return [...moves.map((table) => unwound(table, limbs)), ...limbs];
}

/** However an arm has come up, its hand turns the shorter way on it. */
function unwound(table: Moves, limbs: readonly Moves[]): Moves {
  const turnOf = (frame: string, bone: string) =>
    limbs.map((limb) => limb[Number(frame)]?.[bone]?.turn).find((turn) => turn !== undefined);
  return Object.fromEntries(
    Object.entries(table).map(([frame, pose]) => {
      const turned = Object.entries(pose).map(([name, move]): [string, Move] => {
        const forearm = turnOf(
          frame,
          name.replace(/(h|H)and$/, (_, h) => (h === 'h' ? 'forearm' : 'Forearm')),
        );
        if (move.turn === undefined || forearm === undefined || !/hand$/i.test(name)) return [name, move];
        return [name, { ...move, turn: forearm + nearest(move.turn - forearm) }];
      });
      return [frame, Object.fromEntries(turned)];
    }),
  );
}

function limbsFor(parts: Build, moves: readonly Moves[], told: Told, last: number): Moves[] {
  const ends = new Set(
    Object.values(told).flatMap((at) => Object.keys(at).filter((name) => /(hand|foot)$/i.test(name))),
  );
  return [...ends].flatMap((hand) => {
    const side = hand.slice(0, -4);
    const bones = carriers[/foot$/i.test(hand) ? 'foot' : 'hand'];
    const [arm, forearm] = bones.map((bone) => (side ? side + bone : bone.toLowerCase())) as [string, string];
    const frames = Object.keys(told).map(Number);
    const reaches = frames.filter((frame) => told[frame]![hand]?.at && !told[frame]![arm] && !told[frame]![forearm]);
    if (!reaches.length || !parts[arm] || !parts[forearm]) return [];
    const rest = new Motion(parts, moves);
    const [shoulder, elbow, wrist] = [arm, forearm, hand].map((name) => rest.restingJoint(name)) as [
      Point,
      Point,
      Point,
    ];
    const [upper, lower] = [way(shoulder, elbow), way(elbow, wrist)];
    const goals = reaches.map((frame) => {
      const [x, y] = told[frame]![hand]!.at!;
      return { frame, goal: { x, y } };
    });
    const table = (name: string, at: (frame: number, goal: Point) => [bone: Point, to: Point]): Moves => {
      const part = parts[name]!;
      const { scale = 1, scaleY = scale } = part;
      const moved: Record<number, Pose> = { 0: {}, [last]: {} };
      let [turn, was] = [0, wrist];
      // On from where it was, or it would swing all the way round her; and from rest, where she ends if she begins elsewhere.
      const backwards = goals[0]!.frame === 0;
      for (const { frame, goal } of backwards ? [...goals].reverse() : goals) {
        const [straight, to] = at(frame, goal);
        const [bone, longer] = stretched(part, straight, length(to));
        let by = nearest(angle(to) - angle(bone) - turn);
        // All the way up or down, it swings out beside her and not before her face.
        const halfWay = Math.cos((angle(bone) + turn + by / 2) / degrees) * shoulder.x;
        if (length(way(was, goal)) > 110 && Math.abs(by) > 140 && halfWay < 0) by -= Math.sign(by) * 360;
        [turn, was] = [turn + by, goal];
        moved[frame] = { [name]: { turn, scaleY: scaleY * longer } };
      }
      // Whoever has raised it on one side of her and lowers it on the other is at rest after a whole turn.
      if (!backwards && !goals.some(({ frame }) => frame === last)) {
        moved[last] = { [name]: { turn: Math.round(turn / 360) * 360 } };
      }
      return moved;
    };
    const raised = table(arm, (frame, goal) => [
      upper,
      bent(upper, lower, way(rest.joint(arm, frame), goal), shoulder.x, bones === carriers.foot),
    ]);
    const arms = new Motion(parts, [...moves, raised]);
    return [raised, table(forearm, (frame, goal) => [lower, way(arms.joint(forearm, frame), goal)])];
  });
}

const way = (from: Point, to: Point): Point => ({ x: to.x - from.x, y: to.y - from.y });
const degrees = 180 / Math.PI;
const angle = ({ x, y }: Point) => Math.atan2(y, x) * degrees;
const length = ({ x, y }: Point) => Math.hypot(x, y);

/** A limb grows along its picture, in which the bone lies a little askew: where the bone points when it is that long, and by how
 * much its picture has grown. */
function stretched(part: Part, bone: Point, long: number): [bone: Point, longer: number] {
  const { turn = 0, skewX = 0 } = part;
  const down = { x: -Math.sin((turn + skewX) / degrees), y: Math.cos((turn + skewX) / degrees) };
  const along = bone.x * down.x + bone.y * down.y;
  const beside = Math.hypot(bone.x - along * down.x, bone.y - along * down.y);
  const longer = Math.sqrt(Math.max(0, long ** 2 - beside ** 2)) / Math.abs(along);
  const by = along * (longer - 1);
  return [{ x: bone.x + by * down.x, y: bone.y + by * down.y }, longer];
}

/** From the shoulder to an elbow that lets both bones span `gap`; it points down and to her own side. A thigh never grows: its end
 * would hang out behind the knee like a stump. */
function bent(upper: Point, lower: Point, gap: Point, side: number, isLeg: boolean): Point {
  const span = length(gap);
  const longer = Math.max(1, span / (length(upper) + length(lower)));
  const one = length(upper) * (isLeg ? 1 : longer);
  const two = Math.max(length(lower), longer > 1 ? span - one : 0);
  const bend = Math.acos(Math.max(-1, Math.min(1, (one ** 2 + span ** 2 - two ** 2) / (2 * one * span))));
  const [first, second] = [bend, -bend].map((by): Point => {
    const towards = angle(gap) / degrees + by;
    return { x: one * Math.cos(towards), y: one * Math.sin(towards) };
  }) as [Point, Point];
  const lowness = ({ x, y }: Point) => y + Math.sign(side) * x;
  return lowness(first) > lowness(second) ? first : second;
}
