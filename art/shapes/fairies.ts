// What all six fairies have in common: faces, eyes, sleeves and the cut of their clothes. Their faces are drawn about the
// middle between the two pupils, which is also the place that their eyes are laid on.
import { type Fairy, faces } from '../../src/library/characters/fairies/faces.ts';
import { fill, form, line, oval, type Picture, type Point, type Shapes, shine, type Tone } from '../drawing.ts';
import { across, around, short } from '../paints.ts';
import { skin } from '../palette.ts';
import { anchored, at, both, inside, times } from '../places.ts';
import { limb } from './body.ts';
import { turnedFace } from './face.ts';
import { fairyCheek, inGame } from './fairy-faces.ts';
import { type HandPose, hand, handPoses } from './hands.ts';

/** Shapes in another size, their lines as thick as before. */
export function resized(size: number | Point, ...shapes: Shapes[]): string {
  const [wide, tall] = typeof size === 'number' ? [size, size] : size;
  const thicker = 1 / Math.sqrt(wide * tall);
  const drawn = shapes
    .join('')
    .replace(/stroke-width="([\d.]+)"/g, (_, width) => `stroke-width="${short(Number(width) * thicker)}"`);
  return at(0, 0, { scale: size }, drawn);
}

/** A closed outline whose right half is told, from the middle line at the top to the middle line at the bottom. */
export function twofold(half: string): string {
  const numbers = (half.match(/-?\d*\.?\d+/g) ?? []).map(Number);
  const points = times(numbers.length / 2, (i) => [numbers[i * 2]!, numbers[i * 2 + 1]!] as const);
  const back = points
    .slice(0, -1)
    .reverse()
    .map(([x, y]) => `${short(-x)} ${short(y)}`);
  return `${half}C${back.join(' ')}z`;
}

/** The outline of a fairy's face from the front, 91 points wide. */
export const fairyFace = twofold('M0-50C27-50 45.5-34 45.5-12C45.5-5 45 0 44 6C41 26 22 40 0 40');

/** A face from the front with cheeks and nose, without eyes, brows and mouth. */
export function fairyHead(who: Fairy): string {
  return [
    form(fairyFace, skin),
    inside(fairyFace, [
      fill(oval(0, 46, 36, 17), around('#f2a585', 0.5)),
      at(0, 0, { scale: inGame }, both(fairyCheek(who))),
    ]),
    line('M-2.8 11.5q2.8 2.6 5.6 0', skin[3], 1.5),
    shine('M-.6 8h1.2', 1.6, 0.7),
  ].join('');
}

/** A hand that hangs from its wrist, `size` times as large as Tivvy's at rest. There the forearm is twice `radius` thick. */
export function fairyHand(pose: keyof typeof handPoses, turn = 0, size = 0.78, radius = 3.9): string {
  const shown: HandPose = handPoses[pose];
  const { larger = 0, thickness = 6.2 } = shown;
  // What a hand does is seen, also hers.
  const real = larger ? (size * 1.12) / larger : size;
  const drawn = larger ? { ...shown, thickness: thickness * real } : shown;
  return at(0, 0, { turn }, resized(real, hand(drawn, radius / real, real)));
}

/** Neck and shoulders from the front; the chin throws its shadow on them. */
export function neck(): string {
  const outline = twofold(
    'M0-44C4-44 6-44 7.5-44C7-36 7.5-31 10-28C15-25 20-25 23-22C21-12 17 0 15 10C10 12 4 12 0 12',
  );
  return (
    fill(outline, across('#fbcdb0', skin[1], '#ffe5d3', skin[1], '#fbcdb0')) +
    inside(outline, fill(oval(0, -32, 14, 8), skin[3], 0.3)) +
    line(outline, skin[3])
  );
}

/** Where the instep goes into it, the one on the right of the screen. */
const shoe = 'M2 122C2 117 6 120 8 120C11 120 14 117 15 121C17 126 17 131 10 131C3 131 2 127 2 122z';
/** A foot in its slipper below a long gown. */
export const slipper = (tone: Tone) =>
  fill('M3 109V121Q8 125 13 121V109z', skin[1]) + line('M3 110V121M13 110V121', skin[3]) + form(shoe, tone);

/** A sleeve that puffs over the near shoulder of those who look to the left of the screen, and the fold at its hem. */
export const puff = {
  sleeve: 'M14.4 11C13.6 4.5 20 2.5 25 5.5C30 9 31.5 16 30.5 21C26 22.5 17.5 20 15.4 16.5C14.4 15 14.4 13 14.4 11z',
  hem: 'M16 17.6C19.5 20.8 25.5 22.6 30.4 21.6',
};

/** The legs on which a fairy stands who faces us, from under her skirt down. */
export const standingLegs = (tone: Tone) => both(limb([8.4, 60, 6.6], [8, 122, 4.5]), form(shoe, tone));

/** A picture of a figure's part, drawn in the figure's points; its middle lies at `middle`. */
export function partOf(
  width: number,
  height: number,
  shown: number | Point,
  middle: Point,
  ...shapes: Shapes[]
): Picture {
  const [wide, tall] = typeof shown === 'number' ? [shown, shown] : shown;
  return anchored(width, height, [width / 2 - middle[0] / wide, height / 2 - middle[1] / tall], shown, ...shapes);
}

/** Where the eyes of a turned face lie, and how wide each is beside one from the front. */
export const eyesAside = [
  { x: -31.5, y: 6, narrow: 0.75 },
  { x: 9.3, y: 5.5, narrow: -1 },
] as const;

/** A turned face without hair, eyes, brows and mouth, looking to the left of the screen: 98 points wide about (0, 0). */
export function fairyAside(who: Fairy): string {
  const cheeks = eyesAside.map(({ x, y, narrow }) =>
    // The far cheek bulges, and brings what she has on it into view.
    at(narrow > 0 ? x + 5 : x, y, { scale: [inGame * narrow, inGame] }, at(faces[who].apart, 0, fairyCheek(who))),
  );
  const outline = resized(0.85, form(turnedFace, skin));
  return [
    outline,
    at(0, 0, { scale: 0.85 }, [
      inside(turnedFace, fill(oval(4, 62, 46, 20), around('#f2a585', 0.5)), at(0, 0, { scale: 1 / 0.85 }, ...cheeks)),
    ]),
    line('M-18.5 16.5q-4.2 2.2-.4 4.8', skin[3], 1.5),
  ].join('');
}

/** A foot in its slipper from the side, pointing to the left of the screen; the ankle lies at (0, 0). */
export const slipperAside = (tone: Tone) =>
  form('M-4.6-3C-5 3-8 6-13 7.5C-18 9-18.5 13.5-14 13.8L1.5 13.8C6 13.8 6.5 6 4.6-3Q0 0-4.6-3z', tone) +
  shine('M-12 10q4-1 6-4', 1.6, 0.5);

/** The leg of a fairy who flies to the left, and its foot, whose picture has a size of its own. */
export const trailingLeg = <Leg extends string, Foot extends string>(
  leg: Leg,
  foot: Foot,
  [width, height]: Point,
  shoe: Tone,
) =>
  ({
    [leg]: partOf(76, 162, 0.3, [0.4, 13.3], limb([-3.5, -4.4, 5], [7, 32.5, 3.8], { closed: true })),
    [foot]: partOf(width, height, 0.3, [0, 0], at(7.8, height * -0.15 + 3.6, slipperAside(shoe))),
  }) as Record<Leg | Foot, Picture>;

/** The leg of a fairy who flies towards us. */
export const hangingLeg = (shoe: Tone) =>
  [
    limb([0, -58, 7.2], [-0.5, -22, 5.8], { closed: true }),
    limb([-0.5, -22, 5.8], [-2.5, 16, 3.8]),
    form('M-7 14C-8 20-9 27-6.5 31C-4 33 0 30 1 25C2 20 2 17 1.5 14Q-3 18-7 14z', shoe),
    shine('M-4.5 20v5', 1.6, 0.5),
  ].join('');
