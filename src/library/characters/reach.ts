// Inverse kinematics for two bones. A clip tells where a hand is; upper arm and forearm turn until they meet it, the elbow down
// and away from her, and grow a little where the hand is farther than they are long. A leg follows its foot in the same way.
//
//   reaching(parts, moves, { 12: { rightHand: { at: [-96, 56] } } }, 24)
//     gives back `moves` and two tables more, in which rightArm and rightForearm turn towards that place until frame 12

import { between } from '../../kit/between.ts';
import { degrees, nearest, type Point, radians } from '../../kit/matrix.ts';
import type { Build, Move, Moves, Part } from './figure.ts';
import { bonesOf, isFoot, isHand } from './limbs.ts';
import { Motion } from './motion.ts';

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

/** Both hands at places that a mirror would show alike, told for her right one. That mirror may stand a little aside. */
export const bothHands = (x: number, y: number, { turn, ...more }: Move = {}, aside = 0) => ({
  rightHand: { ...more, ...(turn !== undefined && { turn }), at: [aside + x, y] as const },
  leftHand: { ...more, ...(turn !== undefined && { turn: -turn }), at: [aside - x, y] as const },
});

/** What a clip tells of her parts, by frame. */
export type Told = Readonly<Record<number, Readonly<Record<string, Move & { at?: At }>>>>;

/** All that moves her, `moves`, and a table more for each bone of a limb whose hand or foot alone is told at some frames. */
export function reaching(parts: Build, moves: readonly Moves[], told: Told, last: number): Moves[] {
  const ends = new Set(
    Object.values(told).flatMap((at) => Object.keys(at).filter((name) => isHand(name) || isFoot(name))),
  );
  const limbs = [...ends].flatMap((end) => {
    const [upper, lower] = bonesOf(end);
    const goals = Object.entries(told).flatMap(([frame, { [end]: place, [upper]: above, [lower]: below }]) =>
      place?.at && !above && !below ? [{ frame: Number(frame), goal: { x: place.at[0], y: place.at[1] } }] : [],
    );
    return goals.length && parts[upper] && parts[lower] ? follow(parts, moves, end, goals, last) : [];
  });
  return [...moves.map((table) => unwound(table, limbs)), ...limbs];
}

/** However an arm has come up, its hand turns the shorter way on it. */
function unwound(table: Moves, limbs: readonly Moves[]): Moves {
  const turnOf = (frame: number, bone: string) =>
    limbs.map((limb) => limb[frame]?.[bone]?.turn).find((turn) => turn !== undefined);
  return Object.fromEntries(
    Object.entries(table).map(([frame, pose]) => {
      const turned = Object.entries(pose).map(([name, move]): [string, Move] => {
        const forearm = isHand(name) ? turnOf(Number(frame), bonesOf(name)[1]) : undefined;
        if (move.turn === undefined || forearm === undefined) return [name, move];
        return [name, { ...move, turn: forearm + nearest(move.turn - forearm) }];
      });
      return [frame, Object.fromEntries(turned)];
    }),
  );
}

interface Reach {
  frame: number;
  goal: Point;
}

/** A table for each of the two bones that carry a hand or a foot from goal to goal. */
function follow(parts: Build, moves: readonly Moves[], end: string, goals: readonly Reach[], last: number): Moves[] {
  const [upper, lower] = bonesOf(end);
  const body = new Motion(parts, moves);
  const [shoulder, elbow, wrist] = [upper, lower, end].map((name) => body.restingJoint(name)) as [Point, Point, Point];
  const [upperBone, lowerBone] = [way(shoulder, elbow), way(elbow, wrist)];
  // On from where it was, or it would swing all the way round her; and from rest, where she ends if she begins elsewhere.
  const backwards = goals[0]!.frame === 0;
  const order = backwards ? [...goals].reverse() : goals;

  /** `to` says how the bone lies when the hand is there. */
  const turning = (name: string, resting: Point, to: (reach: Reach) => Point): Moves => {
    const part = parts[name]!;
    const { scale = 1, scaleY = scale } = part;
    const moved: Record<number, Moves[number]> = { 0: {}, [last]: {} };
    let [turn, was] = [0, wrist];
    for (const reach of order) {
      const wanted = to(reach);
      const [bone, longer] = stretched(part, resting, length(wanted));
      turn += wayRound(angle(bone) + turn, angle(wanted), length(way(was, reach.goal)), shoulder.x);
      was = reach.goal;
      moved[reach.frame] = { [name]: { turn, scaleY: scaleY * longer } };
    }
    // Whoever has raised it on one side of her and lowers it on the other is at rest after a whole turn.
    if (!backwards && !goals.some(({ frame }) => frame === last)) {
      moved[last] = { [name]: { turn: Math.round(turn / 360) * 360 } };
    }
    return moved;
  };

  const first = turning(upper, upperBone, ({ frame, goal }) =>
    bent(upperBone, lowerBone, way(body.joint(upper, frame), goal), shoulder.x, isFoot(end)),
  );
  const raised = new Motion(parts, [...moves, first]);
  return [first, turning(lower, lowerBone, ({ frame, goal }) => way(raised.joint(lower, frame), goal))];
}

/** From so many points on, and so many degrees, an arm swings all the way up or down. */
const farSwing = { points: 110, degrees: 140 };

/** The turn from one angle to another: the shorter one, unless a far swing would then pass before her face and not beside her.
 * `side` is where her shoulder is. */
function wayRound(from: number, to: number, far: number, side: number): number {
  const by = nearest(to - from);
  const isFar = far > farSwing.points && Math.abs(by) > farSwing.degrees;
  const passesHerFace = Math.cos(radians(from + by / 2)) * side < 0;
  return isFar && passesHerFace ? by - Math.sign(by) * 360 : by;
}

/** Whatever her hips and her thigh do, her shin ends at a foot that is told where to stand. These are the moves that bring it
 * there, a table for each such foot. */
export function standing(parts: Build, moves: readonly Moves[]): Moves[] {
  const body = new Motion(parts, moves);
  return Object.keys(parts).flatMap((foot) => {
    const [thigh, leg] = isFoot(foot) ? bonesOf(foot) : [];
    const isTold = moves.some((table) => Object.values(table).some((pose) => pose[foot]));
    if (!isTold || !thigh || !leg || !parts[leg]) return [];
    const limb = ['hips', thigh, leg, foot];
    const frames = moves.flatMap((table) =>
      Object.values(table).some((pose) => limb.some((part) => pose[part])) ? Object.keys(table).map(Number) : [],
    );
    const bone = way(body.restingJoint(leg), body.restingJoint(foot));
    const { scale = 1, scaleY = scale } = parts[leg];
    const moved: Record<number, Moves[number]> = {};
    for (const frame of withHalves(frames)) {
      const gap = way(body.joint(leg, frame), body.joint(foot, frame));
      const [along, longer] = stretched(parts[leg], bone, length(gap));
      moved[frame] = { [leg]: { turn: nearest(angle(gap) - angle(along)), scaleY: scaleY * longer } };
    }
    return [moved];
  });
}

/** Between two poses, a thigh that turns takes the knee along a bow. */
function withHalves(frames: readonly number[]): number[] {
  const told = [...new Set(frames)].sort((one, other) => one - other);
  return told.flatMap((frame, index) => {
    const next = told[index + 1] ?? frame;
    return next - frame > 3 ? [frame, Math.round((frame + next) / 2)] : [frame];
  });
}

const way = (from: Point, to: Point): Point => ({ x: to.x - from.x, y: to.y - from.y });
const angle = ({ x, y }: Point) => degrees(Math.atan2(y, x));
const length = ({ x, y }: Point) => Math.hypot(x, y);

/** A limb grows along its picture, in which the bone lies a little askew: where the bone points when it is that long, and by how
 * much its picture has grown. */
function stretched(part: Part, bone: Point, long: number): [bone: Point, longer: number] {
  const { turn = 0, skewX = 0 } = part;
  const down = { x: -Math.sin(radians(turn + skewX)), y: Math.cos(radians(turn + skewX)) };
  const along = bone.x * down.x + bone.y * down.y;
  const beside = Math.hypot(bone.x - along * down.x, bone.y - along * down.y);
  const longer = Math.sqrt(Math.max(0, long ** 2 - beside ** 2)) / Math.abs(along);
  const by = along * (longer - 1);
  return [{ x: bone.x + by * down.x, y: bone.y + by * down.y }, longer];
}

/** From the shoulder to an elbow that lets both bones span `gap`; it points down and to her own side, if that is told. A thigh never
 * grows: its end would hang out behind the knee like a stump. */
export function bent(upper: Point, lower: Point, gap: Point, side: number, isLeg: boolean): Point {
  const span = length(gap);
  const longer = Math.max(1, span / (length(upper) + length(lower)));
  const one = length(upper) * (isLeg ? 1 : longer);
  const two = Math.max(length(lower), longer > 1 ? span - one : 0);
  const bend = Math.acos(between(-1, (one ** 2 + span ** 2 - two ** 2) / (2 * one * span), 1));
  const [first, second] = [bend, -bend].map((by): Point => {
    const towards = Math.atan2(gap.y, gap.x) + by;
    return { x: one * Math.cos(towards), y: one * Math.sin(towards) };
  }) as [Point, Point];
  const lowness = ({ x, y }: Point) => y + Math.sign(side) * x;
  return lowness(first) > lowness(second) ? first : second;
}
