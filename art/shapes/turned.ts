// Tivvy turned to the left of the screen, as she sits in bed and stands at the door. Her head is made of the same pieces as
// her front view, so she stays the same girl whichever way she looks. (0, 0) lies in the middle of the face; the near eye
// belongs at (14, 13), the far one at (-48, 14), the mouth at (-26, 54).
import { fill, form, line, oval, type Shapes, shine } from '../drawing.ts';
import { around } from '../paints.ts';
import { blush, skin, tivvy } from '../palette.ts';
import { at, faded, inside } from '../places.ts';
import { beads, bunch, strands } from './hair.ts';

/** The outline of her turned face: forehead at y -84, chin at 80, the far cheek a little rounder than the temple. */
export const outline =
  'M6-84C-47-84-76-52-77-13C-77-3-76 5-78.5 12C-82.5 21-80.5 28-76 34C-68 61-42 80-10 80C36 80 76 52 78 0C78-51 52-84 6-84z';

/** What lies on the face, for those who move it by itself. */
export const ear = [
  form('M66 6C76-4 87 3 87.5 17C88 33 78 46 68 43C63 41 60 38 59 33z', skin),
  fill('M72 12c8-3 11 5 9 14c-2 8-7 13-12 10z', '#f9b394', 0.55),
  line('M71 12c7-4 11 2 10 9M71 24c3-3 6 0 5 4', skin[3], 1.3, 0.7),
].join('');
export const nose = line('M-25 29q-7 3.5-.5 7.5', skin[3], 2.1) + shine('M-23 23h2', 2.4, 0.7);
export const farBlush = fill(oval(-65, 37, 12, 14), around(blush, 0.8));
export const nearBlush = fill(oval(36, 39, 23, 16), around(blush, 0.8)) + shine('M28 32q5-4 10-3', 2.6, 0.55);

export const face = (...over: string[]) =>
  form(outline, skin) + inside(outline, fill(oval(2, 86, 64, 30), around('#f2a585', 0.5)), ...over);

export const head = () => ear + face(farBlush, nearBlush) + nose;

const { hair: tone, gloss } = tivvy;

/** One bunch on the left of the screen; it hangs from its bead at (0, 0). */
export const bunchOnBead = () =>
  at(86, 45, bunch(tone, gloss)) + form(oval(0, 0, 8.5), beads) + shine('M-4-2q1-3 4-4', 2.2, 0.8);

/** Her hair without the bunches. It lies over the face, so it leaves that free. */
export function topHair(): string {
  const crown =
    'M-78 4C-83 12-91 2-91-14C-94-70-62-134 8-134C68-134 102-96 101-48C101-26 96-6 84 5C78 11 69 14 67 6C69-14 65-34 50-47C43-51 35-55 27-58C25-49 20-42 14-37C15-43 14-49 11-53C-5-42-24-37-42-37C-39-41-38-45-38-49C-55-44-67-33-72-18C-74-11-75-4-78 4z';
  return [
    inside(outline, at(1, 5, fill(crown, skin[3], 0.3))),
    form(crown, tone),
    strands(
      'M14-62C-8-78-42-76-66-48M18-70C0-98-44-100-78-62M26-70C42-80 62-70 76-44M26-76C46-92 76-78 90-40M11-53C2-62-14-64-32-60',
      tone,
    ),
    fill('M-76-78C-62-106-34-121 0-121C5-121 5-114 0-113C-28-112-52-98-69-76C-72-71-79-73-76-78z', gloss, 0.62),
    fill('M16-119C30-117 42-112 50-105C54-101 50-97 46-100C38-106 28-110 16-112C11-113 11-120 16-119z', gloss, 0.48),
  ].join('');
}

export const hair = () =>
  at(-88, -62, { scale: [0.72, 0.93] }, bunchOnBead()) +
  topHair() +
  at(90, -62, { scale: [-0.9, 0.98] }, bunchOnBead());

/** What is drawn from the front, as it looks on somebody turned to the left: the half that leads away is narrower. */
const turn =
  (far: number, near: number, reach: number) =>
  (...shapes: Shapes[]) => {
    const half = (from: number, to: number, wide: number) =>
      // Drawn as one sheet before it is cut; else the shapes below shine through along the cut.
      at(0, 0, { scale: [wide, 1] }, inside(`M${from} ${-reach}H${to}V${reach}H${from}z`, faded(0.999, ...shapes)));
    return half(-reach, 1.5, far) + half(-1, reach, near);
  };
export const turnedFeature = turn(0.74, 0.95, 60);
export const turnedBody = turn(0.58, 0.95, 260);
/** The same for a back that is turned away to the left. */
export const turnedBack = turn(0.95, 0.58, 260);
