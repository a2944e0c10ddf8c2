// Eyes from the front: the eye on the left of the screen; the other is its mirror image. (0, 0) is the place of the pupil at
// rest, so lids, lashes, make-up and pupil of one eye lie over one another without further measuring. They are drawn in the
// points of the head; what else a face can do stands in shapes/feelings.ts.
import { openings } from '../../src/library/characters/tivvys-eyes.ts';
import { edged, fill, line, oval, type Tone } from '../drawing.ts';
import { across, around, downwards } from '../paints.ts';
import { skin, tivvy } from '../palette.ts';
import { at, inside } from '../places.ts';

/** The dark edge of the upper lid: an arch, thick in the middle. */
const upperLid = {
  open: 'M-23.8 5C-25-12.5-13.5-22.6 .6-22.6C14-22.6 23-12.5 21.4 2.4C17.5-8 10.5-14 0-14C-10.5-14-17.5-8-20.4 3.4C-21.4 6.6-23.4 7.4-23.8 5z',
  quarter:
    'M-24.4 6C-24-7-13-15.8-.2-15.8C12.4-15.8 21.6-8.6 21.8 3C17-5.4 10-9 0-8.8C-10-8.6-17-4.6-20.6 4.6C-21.6 7.6-24 8.4-24.4 6z',
  half: 'M-24.8 10.4C-22.6-4.4-12-11.4 .4-11.4C13-11.4 22.4-4.8 22.4 7.6C17-1 9.6-5 0-5C-9.6-5-17.2-.4-21 9C-22.2 11.8-24.6 12.6-24.8 10.4z',
  shut: 'M-24 1C-17 9-8 11.5 1 11.5C9 11.5 16 9 21 4C17 11.5 10 16 1 16C-10 16-20 11-24 1z',
  wide: 'M-24.8 4C-26.4-16-14-27.4 .6-27.4C15-27.4 24-16 22.6 2C18.4-12 11-19 0-19C-11-19-18-11-21.4 3C-22.4 6-24.4 6.6-24.8 4z',
  bow: 'M-25 11C-22-7-11.4-17-.4-17C12-17 21.6-7 24 9.6C24.4 13 21 13.6 19.8 10.6C16-.6 9-8.6 0-8.6C-9-8.6-16.4-.6-20.4 12C-21.6 15-25.6 14.4-25 11z',
  squeezed:
    'M-24-9.4C-10-11 7-5 19.6 3.4C22 5.4 20 8 17.4 7C6 2-8-1.6-22-3.4C-26-4-27-8.6-24-9.4zM-22 16C-25 15.6-24.6 12-21 11.4C-9 11 5 8 16.6 4C19 3.2 20.6 5.4 18.6 6.8C6 11.8-9 15.8-22 16z',
} as const;

/** The same edge under make-up: finer, or so much colour would be a bar across her face. */
const fineLid: Partial<Record<Opening, string>> = {
  open: 'M-23.4 5C-23.4-8.2-12.4-17 .6-17C13.8-17 21.6-9 21.2 2.4C17.5-8 10.5-14 0-14C-10.5-14-17.5-8-20.4 3.4C-21.4 6.4-23 7-23.4 5z',
  quarter:
    'M-24 6C-22.6-3.6-12.2-11.6-.2-11.6C11.8-11.6 20.2-5.6 21.6 3C17-5.4 10-9 0-8.8C-10-8.6-17-4.6-20.6 4.6C-21.6 7.4-23.6 8-24 6z',
  wide: 'M-24.4 4C-24.8-11.8-13.2-22 .6-22C14.4-22 22.6-12.4 22.4 2C18.4-12 11-19 0-19C-11-19-18-11-21.4 3C-22.4 5.8-24 6.2-24.4 4z',
  bow: 'M-24.6 11C-21.6-3.4-11.2-12.8-.4-12.8C11.8-12.8 21.2-3.4 23.6 9.6C24 12.6 21 13.2 19.8 10.6C16-.6 9-8.6 0-8.6C-9-8.6-16.4-.6-20.4 12C-21.6 14.6-25.2 14-24.6 11z',
  squeezed:
    'M-24-8.8C-10-10.2 7-4.4 19.6 3.6C21.4 5.2 20 7.4 17.4 6.4C6 1.8-8-3.6-22-5.6C-25.4-6.2-26.2-8.8-24-8.8zM-22 15.4C-24.4 15.2-24 12.8-21 12.2C-9 11.6 5 8.6 16.6 4.6C19 3.8 20.2 5.6 18.2 6.6C6 11.2-9 15.2-22 15.4z',
};

/** One at the corner; mascara brings out the others. */
const lashes = {
  open: ['M-21.5-6Q-26-8-29-13', 'M-17.4-10.4Q-21.4-13.4-23.4-17.8'],
  quarter: ['M-22-1Q-27-2-30.5-6.5', 'M-17.6-5Q-22-7.4-24.8-11.6'],
  half: ['M-21.6 3.4Q-27 4-31.4 .4', 'M-23.4 9Q-29 10.6-34 8.6M-17-2.4Q-21.6-4.4-25-9.4'],
  shut: ['M-19 8Q-24 10.5-28.5 9', 'M-13.6 12Q-17 15.6-21.6 16.4'],
  wide: ['M-22.5-9Q-27-12-29.5-17.5', 'M-17-15Q-21-18.4-22.8-23'],
  bow: ['M-22.6 1.6Q-27.4 .4-30.4-4', 'M-16.8-5.6Q-21-8.4-23.2-12.8'],
  squeezed: ['', 'M-24-6.4Q-29-7-32.6-11M-23 14Q-28 15.6-31.6 19'],
} as const;

/** Where the skin folds: above the lid, and about an eye that a cheek pushes shut. */
const folds: Record<Opening, string> = {
  open: line('M-16-26.6C-8-31.2 8-31.2 15-26.6', skin[3], 1.3, 0.35),
  quarter: '',
  half: line('M-18-18.4C-9-22.6 9-22.6 17-18.4', skin[3], 1.3, 0.4),
  shut: line('M-18-11C-10-19 10-19 18-11', skin[3], 1.3, 0.35),
  wide: '',
  bow: line('M-14 15.6Q0 8.6 14 15', skin[3], 1.6, 0.55),
  squeezed:
    line('M-27 1.4Q-30 1.6-32.6 0M-27 6.4Q-30 7.6-32 9.4', skin[3], 1.7, 0.7) +
    line('M-14-16Q4-16 17-5', skin[3], 1.5, 0.5),
};

export type Opening = keyof typeof upperLid;

export const eyeball = downwards('#c9cdec', '#f4f5ff', '#ffffff', '#ffffff');

/** The eye as far as a lid has come down over it. */
const covered = {
  quarter: 'M-22.6 4C-22.6-11-12.6-16.4 0-16.4C12.6-16.4 22-11 22 3C17-6 9-9.5 0-9.5C-9-9.5-17-6-22.6 4z',
  half: 'M-22.6 7C-22.6-11-12.6-16.4 0-16.4C12.6-16.4 22-11 22 6C17-1 9-5.4 0-5.4C-9-5.4-17-1-22.6 7z',
  shut: 'M-21.5 3C-21.5-11-12-18.5 0-18.5C12-18.5 21-11 21 3C16 10 10 13 1 13C-9 13-17 10-21.5 3z',
} as const;

const lidSkin = downwards('#ffdfc9', '#f8c3a5');

/** What lies under the lashes. */
const insideOf: Record<Opening, () => string> = {
  open: () => eyeballOf(),
  quarter: () => eyeballOf() + fill(covered.quarter, lidSkin),
  half: () => eyeballOf() + fill(covered.half, lidSkin),
  shut: () => fill(covered.shut, downwards(['#f0a080', 0.05], ['#f0a080', 0.4])),
  wide: () => eyeballOf('wide'),
  bow: () => '',
  squeezed: () => '',
};

/** An eye without pupil and brow. */
export const eye = (opening: Opening, lash: string) => insideOf[opening]() + lashesOf(opening, lash);

// The same eye in layers, for make-up: what lies on top can change its colour and still closes over the pupil.

/** The upper lid's edge with its lash and its fold; mascara brings out one more and colours the outer corner, but the edge stays
 * her own brown towards her nose, or she would look grown up. A bare lid that waits for it is fine, too. */
export function lashesOf(opening: Opening, colour: string, mascara = false, fine = mascara): string {
  const [corner, others] = lashes[opening];
  const own = tivvy.hair[2];
  return [
    folds[opening],
    mascara ? line(others, colour, 2.1) : '',
    fill((fine && fineLid[opening]) || upperLid[opening], mascara ? across(colour, colour, own, own) : colour),
    corner && line(corner, colour, fine ? 2.3 : 2.8),
  ].join('');
}

/** A fine line above the lashes, which hide its lower edge: with a coloured rim about her eyeball, she would look as if she had
 * cried. It ends a little way up: below the lashes it would be a tear. */
export const linerOf = (opening: keyof typeof liners, colour: string) => fill(liners[opening], colour);
const liners = {
  open: 'M21.2 1C19.6-8.4 12.6-18.6-.2-19.5C-10.2-20.2-18.4-16-22.4-8.4C-23.4-8.4-24.4-8.8-25.6-10C-25.6-6.6-24.8-3.6-23.2-1.6L-22.4 3C-20.6-7.6-10.6-15.5 0-15.5C10.6-15.5 17.6-8.6 21.2 1z',
  quarter:
    'M21.4 3C19.6-4.8 12.6-13.2-.2-14.1C-10.6-14.9-18.8-11-22.6-4C-23.8-4-24.8-4.4-26-5.6C-26-2.2-25.2 .4-23.8 2.2L-22.8 5C-19.6-4-9.8-10.2-.2-10.2C9.8-10.2 17-6 21.4 3z',
  wide: 'M22.2 1C20.8-12.2 13.4-23.6-.2-24.5C-11-25.2-19.2-20-23.2-11.4C-24.2-11.4-25.2-11.8-26.4-13C-26.4-9.6-25.6-6.6-24-4.6L-23 2C-21.6-12-11.6-20.5 0-20.5C11.6-20.5 19.6-12 22.2 1z',
  bow: 'M-24.6 7C-22.2-6.4-11.8-15.2-.4-15.2C12.2-15.2 21.6-6.4 23.4 6L20 8C16-4 9-11 0-11C-9-11-17-4-21 9z',
  squeezed: 'M-24.6-7.6C-24-10.4-22-11.2-18-11.2C-6-11 8-5.6 19 2.2L17 4C6-3-8-7-24.6-7.6z',
} as const;

/** Bare eyes have no such line: theirs stays under the lashes. */
export const bareLinerOf = (opening: 'open' | 'quarter', colour: string) =>
  line(
    {
      open: 'M-18-5C-15-12-9-16 0-16C9-16 15-12 17.6-6',
      quarter: 'M-17-3C-12-9-6-11 0-11C6-11 12-9 16.6-4',
    }[opening],
    colour,
    1,
  );

/** Eye shadow about an open eye: strongest at the lashes, it has melted into her skin before it comes near the brow. */
export const wash = ([, mid]: Tone) =>
  fill(oval(0, -5, 24, 24.5), around(mid, 0.95, [mid, 0.95], [mid, 0.95], [mid, 0.9], [mid, 0.55], [mid, 0]));

/** Eye shadow on a lid. On a shut one it is strongest at the lashes and pales towards the brow; a light ground keeps it clear on
 * her skin. Where the lid ends it is as strong as around it, or she would seem to wear goggles. */
const tints = {
  quarter: ([, mid]: Tone) => fill(covered.quarter, mid, 0.6),
  shut: ([light, mid]: Tone) => {
    const lid = oval(-0.5, 9, 26, 29);
    return inside(covered.shut, [
      fill(lid, around(light, 0.5, [light, 0.5], [light, 0.45], [light, 0.35], [light, 0.2], [light, 0])),
      fill(lid, around(mid, 0.46, [mid, 0.45], [mid, 0.4], [mid, 0.32], [mid, 0.22], [mid, 0.12])),
    ]);
  },
};

/** A lid that hides the eyeball and its outline, bare or under eye shadow that goes on around it. */
export function lidOf(opening: 'quarter' | 'shut', shadow?: Tone): string {
  const lid = [
    fill(covered[opening], downwards('#fed9bf', '#fcd0b5', '#fac9ac')),
    shadow ? tints[opening](shadow) : '',
  ];
  const reaching = { scale: 1.06 };
  return opening === 'shut'
    ? at(0, 0, reaching, fill('M-21 5H21C18 12 11 17.5 0 17.5C-11 17.5-19 13-21 5z', '#fdd0b6'), ...lid)
    : at(0, 0, reaching, ...lid);
}

export const eyeballOf = (opening: 'open' | 'wide' = 'open') => edged(openings[opening], eyeball, '#8c4a34', 1.2);

/** How much larger than drawn here a baby's iris is: it nearly fills the opening. */
export const babyIris = 1.22;

/** Pupil and lights: calm, swimming in tears, or sparkling. */
const looks = {
  calm: [
    fill(oval(0, 0.5, 6.2, 6.6), '#101433'),
    fill(oval(-4.6, -5.2, 4.1, 4.5), '#fff'),
    fill(oval(5, 5.6, 2.1), '#fff', 0.95),
    line('M-6.5 8.5q4 3 8 2', '#fff', 1, 0.45),
  ].join(''),
  wet: [
    fill(oval(0, 0.2, 7.6, 7.8), '#101433'),
    fill(oval(-4.4, -4.4, 5, 5.2), '#fff'),
    fill(oval(5.2, 4.6, 3, 2.9), '#fff', 0.95),
    fill('M-9.5 6.5Q-4 10.5 2 9.8Q-4 13.4-9.5 6.5z', '#fff', 0.75),
  ].join(''),
  spark: [
    fill(oval(0, 0.4, 6.8, 7.1), '#101433'),
    fill('M-3.4-11.4Q-2.4-5.4 3.6-4.2Q-2.4-3-3.4 3Q-4.4-3-10.4-4.2Q-4.4-5.4-3.4-11.4z', '#fff'),
    fill(oval(-3.4, -4.2, 2.8), '#fff'),
    fill(oval(5.6, 4, 2.6), '#fff'),
  ].join(''),
} as const;

/** An iris with its pupil and highlights, 27 points wide; it looks ahead. */
export function pupil([light, mid, dark]: readonly [string, string, string], look: keyof typeof looks = 'calm') {
  const ball = oval(0, 0, 13.3, 12.6);
  return [
    fill(ball, downwards(dark, mid, mid, light)),
    inside(ball, fill(oval(0, 10, 11, 8), around(light, 0.95)), line(oval(0, 0, 12.9, 12.2), dark, 2, 0.85)),
    looks[look],
  ].join('');
}
