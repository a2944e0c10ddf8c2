// Where a hand can point at something: its fingertip on the thing, the rest of it beside, and nobody's face behind it.

import { type Box, touch } from '../kit/boxes.ts';
import type { Clip } from '../kit/clip.ts';
import type { Display } from '../kit/display.ts';
import { type Point, turnedBy } from '../kit/matrix.ts';
import type { Found } from './faces.ts';

/** The scene, and the faces in it that can be seen. */
export interface Picture {
  readonly clip: Clip;
  readonly gazes: { readonly faces: readonly Found[] };
}

/** How a hand lies that taps at a point: unturned it reaches in from the left, mirrored from the right. */
export interface Pointing extends Point {
  turn: number;
  mirrored: boolean;
}

/** What it covers, from its fingertip, in points of the stage. */
const palm = [
  [-13, -5],
  [-26, -2],
  [-36, -17],
  [-50, -10],
  [-36, 8],
  [-52, 10],
  [-26, 20],
  [-40, 26],
] as const;

const turns = [0, -30, 30, -60, 60, -90, 90];

const steps = [0.08, 0.22, 0.36, 0.5, 0.64, 0.78, 0.92];
/** On a skirt, below the hands and above the knees. */
const skirt = 0.71;

const holds = ({ left, top, right, bottom }: Box, { x, y }: Point) => x > left && x < right && y > top && y < bottom;

/** Eyes and mouth of everybody who can be seen, with so much around them. */
const boxesOfFaces = ({ gazes }: Pick<Picture, 'gazes'>, more: number): Box[] =>
  gazes.faces.flatMap(({ eyes, mouth }) => {
    const [upper, lower] = [eyes.edges, mouth?.edges];
    if (!upper) return [];
    const { left, top, right } = upper;
    return { left: left - more, top: top - more, right: right + more, bottom: (lower ?? upper).bottom + more };
  });

/** The best of all ways to tap on a thing. Somebody is tapped on below her face. */
export function tapOn(thing: Clip, isSomebody: boolean, level: Picture): Pointing | null {
  const whole = thing.edges;
  if (!whole) return null;
  // What belongs to her figure may reach far beyond her: the lines of a parachute, a floor that carries her.
  const eyes = isSomebody ? level.gazes.faces.find(({ eyes }) => thing.indexOf(eyes) >= 0)?.eyes.edges : null;
  const [middle, brow, wide] = eyes ? [(eyes.left + eyes.right) / 2, eyes.top, eyes.right - eyes.left] : [0, 0, 800];
  const box = {
    left: Math.max(6, whole.left, middle - wide),
    top: Math.max(6, whole.top, brow - 1.5 * wide),
    right: Math.min(794, whole.right, middle + wide),
    bottom: Math.min(474, whole.bottom),
  };
  const [width, height] = [box.right - box.left, box.bottom - box.top];
  const tips = steps.flatMap((across) =>
    (isSomebody ? [...steps, skirt] : steps).map((down) => ({
      x: box.left + width * across,
      y: box.top + height * down,
      cost: isSomebody
        ? Math.hypot(1.5 * (across - 0.5), 4 * (down - skirt))
        : 1.5 * Math.hypot(across - 0.5, down - 0.5),
    })),
  );
  const touched = tips.filter(({ x, y }) => thing.touches(x, y));
  // Not on the glow around it.
  const firm = touched.filter(({ x, y }) => thing.covers(x, y, 0.02));
  const onIt = firm.length ? firm : touched;
  const before = inFrontOf(thing, level);
  const seen = onIt.filter(({ x, y }) => !before.some((other) => hides(other, { x, y })));
  // A large thing is not hidden by a hand, nor is a whole figure.
  return bestOf(
    seen.length ? seen : onIt,
    boxesOfFaces(level, 10),
    box,
    isSomebody ? 0.5 : Math.min(1.2, 24000 / (width * height)),
  );
}

/** The best way to hold the hand with its fingertip at a point. */
export const holdAt = (point: Point, level: Picture) => bestOf([{ ...point, cost: 0 }], boxesOfFaces(level, 10));

/** On a face nothing but the fingertip lies over eyes and mouth. */
export const fromBelow = (point: Point): Pointing => ({ ...point, turn: -80, mirrored: false });

/** Whether the hand still lies well, now that somebody may have hung her head. */
export function liesWell(at: Pointing, thing: Clip, level: Picture): boolean {
  const faces = boxesOfFaces(level, 0);
  return thing.touches(at.x, at.y) && !covers(at).some((point) => faces.some((face) => holds(face, point)));
}

/** Whether a hand lies on the face of somebody who is carried past it, or soon will. */
export function isInWay({ edges }: Display, she: Clip, { gazes }: Picture): boolean {
  const faces = gazes.faces.filter(({ eyes }) => she.indexOf(eyes) >= 0);
  return edges !== null && boxesOfFaces({ gazes: { faces } }, 16).some((face) => touch(face, edges));
}

/** All that may lie before it, but for light. */
function inFrontOf(thing: Display, { clip }: Picture): Display[] {
  return clip.children.slice(clip.indexOf(thing) + 1).filter((other) => other.visible && other.open);
}

/** Places that are only there to be touched hide nothing: seen a little fainter, they are gone. */
const hides = (other: Display, { x, y }: Point) => other.touches(x, y) && other.covers(x, y, 0.2);

type Tip = Point & { cost: number };

function bestOf(tips: readonly Tip[], faces: readonly Box[], thing?: Box, weight = 0): Pointing | null {
  let best: Pointing | null = null;
  let least = Number.POSITIVE_INFINITY;
  for (const { x, y, cost: far } of tips) {
    const onFace = faces.some((face) => holds(face, { x, y })) ? 8 : 0;
    for (const turn of turns) {
      for (const mirrored of [false, true]) {
        const covered = covers({ x, y, turn, mirrored });
        const beyond = covered.filter(({ x, y }) => x < 4 || x > 796 || y < 4 || y > 476).length;
        const faced = covered.filter((point) => faces.some((face) => holds(face, point))).length;
        // It lies rather beside somebody than on her clothes.
        const below = covered.filter(({ x }) => faces.some(({ left, right }) => x > left && x < right)).length / 80;
        const hidden = thing ? covered.filter((point) => holds(thing, point)).length / palm.length : 0;
        const cost = far + onFace + 3 * faced + beyond + below + weight * hidden + Math.abs(turn) / 160;
        if (cost >= least) continue;
        least = cost;
        best = { x, y, turn, mirrored };
      }
    }
  }
  return best;
}

function covers({ x, y, turn, mirrored }: Pointing): Point[] {
  return palm.map(([right, down]) => {
    const from = turnedBy({ x: mirrored ? -right : right, y: down }, turn);
    return { x: x + from.x, y: y + from.y };
  });
}
