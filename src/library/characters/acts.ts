// What somebody does, told once for every build: an act. A clip says who acts, how long, and what has to be exact:
//
//   clip('bodyBabyThankyou', () => acting(limber(inOwnDress), {
//     frames: 37,
//     acts: [[says, 9, 28]],
//     says: { ...beside, line: 'ThanxSound_Frondisel', shown: [5, 9, 28, 34] },
//     exact: { 22: { head: { turn: -2, at: [3, -80] } } },
//     done: (game) => game.actionDoneHWithA(),
//   }));
//
// She is at the height of an act from the first of its frames to the second; the way there and back is the act's own.
// What is exact holds on its frame. Head and body go on acting in between and bend until they pass through it; a limb that
// a clip leads is the clip's alone. Every clip begins and ends at rest.

import type { Plan, World } from '../../kit/plan.ts';
import { clip } from '../symbols.ts';
import { type Said, speaking, talks } from '../text/speaking.ts';
import { hand } from './hands.ts';
import { type Build, both, type Move, type Moves, type Part, pose, still } from './rig.ts';

type Pose = Readonly<Record<string, Move>>;

export interface Act {
  /** From her rest pose: places and turns are added to it, scales multiply it. Parts that she lacks do not matter. */
  height: Pose;
  /** Frames to the moment before, from there to the height, and from it back to rest. */
  takes: readonly [before: number, up: number, down: number];
  /** While it lasts she goes back by this share of the way and comes again, in so many frames. */
  beat: readonly [share: number, frames: number];
  /** The shape of her hands meanwhile. */
  hands?: number;
}

/** Where a part is in the clip's own points, and how it is turned there; a mirrored part has two angles. */
type At = readonly [x: number, y: number, turn?: number, skewY?: number];
/** By frame. What `at` leaves out is told as in any pose. */
export type Exact = Readonly<Record<number, Readonly<Record<string, Move & { at?: At }>>>>;

interface Acting extends Omit<Plan, 'layers'> {
  frames: number;
  acts: readonly (readonly [act: Act, from: number, to: number])[];
  says?: Said;
  /** What parts show, where it is not what the act or the voice would have them show. */
  looks?: Readonly<Record<string, Part | null>>;
  exact?: Exact;
  done?: (game: World) => void;
}

export function acting(build: Build, { acts, says, looks = {}, exact = {}, ...plan }: Acting): Plan {
  const last = plan.frames - 1;
  const mouth = 'lips' in build ? 'lips' : 'mouth';
  const shows: Record<string, Part | null> = {
    ...Object.assign(
      {},
      ...acts.map(([{ hands }, from, to]) => hands && both('Hand', shaped(hands, from - 3, to + 3))),
    ),
  };
  for (const [name, look] of Object.entries(looks)) shows[name] = look && { ...shows[name], ...look };
  if (says) {
    const talking = talks({ ...build[mouth], ...looks[mouth] }, says.shown[1], says.shown[2] - 1);
    shows[mouth] = { ...talking, shows: { ...talking.shows, ...looks[mouth]?.shows } };
  }
  const parts = { ...build, ...looks };
  const led = new Set(Object.values(exact).flatMap((at) => Object.keys(at).map(limbOf)));
  const flowing = acts.flatMap(([act, from, to]) =>
    Object.keys(act.height)
      .filter((name) => parts[name] && !led.has(limbOf(name) ?? 'none'))
      .map((name) => flow({ ...build[name], ...looks[name] }, name, act, from, to, last)),
  );
  const layers = pose(build, shows, ...flowing, ...pinned(build, looks, exact, last));
  return speaking({ ...plan, layers, says: says ?? [] });
}

/** The parts that can only be led together: an arm with its hand, or all that she stands on. */
const limbOf = (name: string): string | undefined =>
  /hips|thigh|leg|foot|shin|skate/i.test(name)
    ? 'stand'
    : name.match(/^(.*?)(arm|forearm|hand)$/i)?.[1]?.concat(' arm');

/** Among what is exact: she stands where she stands, whatever the act does with her hips and legs. */
export const feetStill = { hips: {} };

export const shaped = (shape: number, from: number, until: number): Part => ({
  shows: { [from]: still(shape), [until]: still(hand.resting) },
});

/** Eyes first, then the head, then the body; what hangs on it comes after. */
const late: Readonly<Record<string, number>> = { eyes: -2, lips: -2, head: -1, face: -1, dress: 2, backHair: 2 };
const lateness = (name: string) => late[name] ?? (/Bunch/.test(name) ? 3 : /Forearm|Hand/.test(name) ? 1 : 0);

/** One part on its way through an act: back a little, up, to and fro, and past its rest back to it. */
function flow(part: Part, name: string, act: Act, from: number, to: number, last: number): Moves {
  const [before, up, down] = act.takes;
  const [share, beat] = act.beat;
  const begins = Math.max(0, from - before - up);
  const ends = Math.min(last, to + down);
  const moves: Record<number, Pose> = { [begins]: {} };
  const goes = (frame: number, far: number, ease: number) => {
    const then = Math.min(Math.round(frame) + lateness(name), ends - 1);
    if (then > begins) moves[then] = { [name]: { ...towards(part, act.height[name]!, far), ease } };
  };
  goes(begins + ((from - begins) * before) / (before + up), -0.25, 1);
  goes(from, 1, 0.2);
  for (let frame = from + beat; frame <= to; frame += beat) {
    goes(frame - beat / 2, 1 - share, 0);
    goes(frame, 1, 0);
  }
  goes(to, 1, 0);
  goes(to + (ends - to) * 0.75, -0.1, 0);
  moves[ends] = {};
  return moves;
}

/** The share of a movement; scales become what the build makes of them. */
function towards({ scale = 1, scaleX = scale, scaleY = scale }: Part, move: Move, share: number): Move {
  const { scale: grows = 1, scaleX: wider = grows, scaleY: longer = grows, ...adds } = move;
  return {
    ...Object.fromEntries(Object.entries(adds).map(([number, by]) => [number, Number(by) * share])),
    scaleX: scaleX * (1 + (wider - 1) * share),
    scaleY: scaleY * (1 + (longer - 1) * share),
  };
}

/** A table for each part, so that it is bound only where something is said about it. */
function pinned(build: Build, looks: Acting['looks'], exact: Exact, last: number): Moves[] {
  const names = new Set(Object.values(exact).flatMap((at) => Object.keys(at)));
  return [...names].map((name) => {
    const moves: Record<number, Pose> = { [last]: {} };
    for (const [frame, { [name]: told }] of Object.entries(exact)) {
      if (!told) continue;
      const { at, ...move } = told;
      moves[Number(frame)] = { [name]: { ...move, ...(at && fromRest({ ...build[name], ...looks?.[name] }, at)) } };
    }
    return moves;
  });
}

function fromRest({ x = 0, y = 0, turn = 0, skewX = 0, skewY = 0 }: Part, [toX, toY, angle, other]: At): Move {
  const place = { x: toX - x, y: toY - y };
  if (angle === undefined) return place;
  if (other === undefined) return { ...place, turn: angle - turn };
  const turned = (angle - skewX + other - skewY) / 2;
  return { ...place, turn: turned, skewX: angle - skewX - turned, skewY: other - skewY - turned };
}

/** The same act towards the other side. */
export const turnedOver = (act: Act): Act => ({
  ...act,
  height: Object.fromEntries(
    Object.entries(act.height).map(([name, { x, turn, pivotX, ...same }]) => [
      name.replace(/^(right|left)/, (side) => (side === 'right' ? 'left' : 'right')),
      { ...same, ...(x && { x: -x }), ...(turn && { turn: -turn }), ...(pivotX && { pivotX: -pivotX }) },
    ]),
  ),
});

/** Tivvy with hips that carry her: they travel while her feet stand, and her body bends in them. */
export const limber = ({ body, rightThigh, leftThigh, ...build }: Build): Build => {
  const parts: Record<string, Part> = {};
  for (const [name, part] of Object.entries({ ...build })) {
    if (name === 'rightArm') parts.body = { ...body, rides: 'hips', joint: [0, 125] };
    parts[name] = part;
    if (name === 'leftLeg' && leftThigh) parts.leftThigh = { ...leftThigh, rides: 'hips' };
    if (name === 'rightLeg' && rightThigh) parts.rightThigh = { ...rightThigh, rides: 'hips' };
  }
  return { ...parts, hips: { x: 0, y: 125 } };
};

clip('actingHead', { layers: [{ show: 'headWithoutBunches', x: -130, y: -117, scale: 0.667 }] });
clip('actingBunch', { layers: [{ show: 'bunch', x: -60, y: -26.7, scale: 0.667 }] });
const bunch: Part = { show: 'actingBunch', x: -83, y: -125, scale: 0.966, rides: 'head', behind: 'head' };
/** Her own hair, with bunches that swing. */
export const bunches: Readonly<Record<string, Part>> = {
  head: { show: 'actingHead' },
  rightBunch: bunch,
  leftBunch: { ...bunch, x: 83, skewY: 180 },
};

/** Her face slides over her head. */
const slides = (x: number, y: number): Pose => ({
  eyes: { pivotX: x, pivotY: y },
  lips: { pivotX: x * 1.4, pivotY: y * 1.4 },
});

/** To somebody at her right: her belly comes forward, and her hands give. */
export const says: Act = {
  takes: [5, 5, 8],
  beat: [0.25, 8],
  hands: hand.reaching,
  height: {
    hips: { x: 7, y: 10 },
    body: { turn: -10 },
    dress: { turn: -4, scaleX: 1.06 },
    head: { turn: -17 },
    ...slides(6, -4),
    rightBunch: { turn: 5 },
    leftBunch: { turn: -31 },
    ...both('Arm', { turn: -19, scaleY: 1.1 }),
    rightForearm: { turn: 117, scaleY: 1.15 },
    leftForearm: { turn: -100, scaleY: 1.15 },
    rightHand: { turn: 133, scale: 1.5 },
    leftHand: { turn: -116, scale: 1.5 },
    rightThigh: { turn: -18 },
    leftThigh: { turn: 18 },
    rightLeg: { turn: 22, scaleY: 0.82 },
    leftLeg: { turn: -3, scaleY: 0.73 },
    ...both('Foot', { x: 0, y: 0, turn: 0 }),
  },
};

/** She hops, arms and legs and bunches flung out. */
export const startles: Act = {
  takes: [3, 4, 6],
  beat: [0, 8],
  hands: hand.spread,
  height: {
    hips: { y: -24 },
    body: { scaleY: 1.1 },
    dress: { scaleX: 1.17, scaleY: 0.96 },
    head: { turn: 4 },
    rightBunch: { turn: 82 },
    leftBunch: { turn: -74 },
    ...both('Arm', { turn: 67, scaleY: 1.35 }),
    ...both('Forearm', { turn: 149, scaleY: 1.25 }),
    ...both('Hand', { turn: 159, scale: 1.7 }),
    ...both('Thigh', { turn: 26 }),
    ...both('Leg', { turn: 19, scaleY: 1.27 }),
    ...both('Foot', { x: -30, y: -24, turn: 36 }),
  },
};

/** She fills from the belly up. */
export const breathes: Act = {
  takes: [8, 18, 10],
  beat: [0.1, 8],
  hands: hand.loose,
  height: {
    hips: { y: -15 },
    body: { scaleX: 1.07, scaleY: 1.14 },
    dress: { scaleX: 1.1, scaleY: 1.05 },
    head: { turn: 4 },
    ...slides(0, 12),
    rightBunch: { turn: -16 },
    leftBunch: { turn: 24 },
    ...both('Arm', { turn: 39, scaleY: 1.4 }),
    ...both('Forearm', { turn: 29, scaleY: 1.05 }),
    ...both('Hand', { turn: 19, scale: 1.3 }),
    ...both('Leg', { turn: -1, scaleY: 1.19 }),
    ...both('Foot', { x: 0, y: -5, turn: 8 }),
  },
};

/** Zazor speaks with both hands in the air. */
export const zazorSays: Act = {
  takes: [4, 4, 8],
  beat: [0.2, 10],
  height: {
    body: { turn: -8 },
    face: { turn: 16 },
    leftArm: { turn: -50 },
    rightArm: { turn: 50 },
    leftForearm: { turn: -130 },
    rightForearm: { turn: 165 },
  },
};
