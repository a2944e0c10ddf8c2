// Eyes and brows from the front: the eye on the left of the screen; the other is its mirror image. (0, 0) is the place of
// the pupil at rest, so lids, lashes, make-up and pupil of one eye lie over one another without further measuring.
import { around, at, downwards, fill, inside, line, oval } from '../drawing.ts';
import { skin } from '../palette.ts';

/** What can be seen of the eyeball. The pupil is cut to these outlines. */
export const eyeOpening = {
  open: 'M-21.5 1C-21.5-11-12-18.5 0-18.5C12-18.5 21-11 21 0C21 11 12 17.5 0 17.5C-12 17.5-21.5 11-21.5 1z',
  half: 'M-21 3.6C-14-.2-7-2.2 0-2.2C8-2.2 14.5-.9 20.5 1.6C20 11 12 17.5 0 17.5C-12 17.5-20.5 12-21 3.6z',
} as const;

/** The dark edge of the upper lid, thick above and thin towards the nose. */
const upperLid = {
  open: 'M-24.5 4C-26-14-14-26 1-26C15-26 23-14 21.6 1C17-11 10-17 0-17C-10-17-18-10-21 2C-22 5.5-24 6.5-24.5 4z',
  half: 'M-24.5 6C-16-4-8-8 0-8C10-8 18-4 22.5 1.5C15-.5 8-1.7 0-1.7C-8-1.7-15 .5-20.5 4C-22 7-24 8-24.5 6z',
  shut: 'M-24 1C-17 9-8 11.5 1 11.5C9 11.5 16 9 21 4C17 11.5 10 16 1 16C-10 16-20 11-24 1z',
} as const;

const lashes = {
  open: 'M-22-5Q-27-6-31-10.5M-18-14Q-22-17-25-23',
  half: 'M-21 3Q-27 3-31-.5M-16-2Q-21-4-25-9',
  shut: 'M-21 6Q-27 8-32 6M-15 11Q-20 14.5-26 14.5',
} as const;

/** Where the skin folds above the lid; it comes down with it. */
const folds = {
  open: 'M-16-26.6C-8-31.2 8-31.2 15-26.6',
  half: 'M-18-11C-10-19 10-19 18-11',
  shut: 'M-18-11C-10-19 10-19 18-11',
} as const;

export type Opening = keyof typeof upperLid;

const eyeball = downwards('#c9cdec', '#f4f5ff', '#ffffff', '#ffffff');

/** The eye as far as a lid has come down over it. */
const covered = {
  half: 'M-21.5 3C-21.5-11-12-18.5 0-18.5C12-18.5 21-11 21 1.5C14-1.5 8-3 0-3C-7-3-13-1-21.5 3z',
  shut: 'M-21.5 3C-21.5-11-12-18.5 0-18.5C12-18.5 21-11 21 3C16 10 10 13 1 13C-9 13-17 10-21.5 3z',
} as const;

/** An eye without pupil and brow. */
export const eye = (opening: Opening, lash: string): string =>
  [
    opening === 'open' ? '' : fill(covered[opening], downwards(['#f0a080', 0.05], ['#f0a080', 0.4])),
    opening === 'shut' ? '' : eyeballOf(opening),
    lashesOf(opening, lash),
  ].join('');

// The same eye in layers, for make-up: what lies on top can change its colour and still closes over the pupil.

/** The upper lid's edge with its lashes and its fold. */
export const lashesOf = (opening: Opening, colour: string, width = 2.8) =>
  line(folds[opening], skin[3], 1.3, 0.35) + fill(upperLid[opening], colour) + line(lashes[opening], colour, width);

/** A line drawn between lashes and eyeball, which runs out to the side. */
export const linerOf = (opening: 'open' | 'half', colour: string, width: number) =>
  line(liners[opening], colour, width) + line(wings[opening], colour, width);
const liners = {
  open: 'M-21 1.6C-18-9-10-16.2 0-16.2C10-16.2 17-10 20.4 0',
  half: 'M-20 4C-14 1-8-1 0-1C8-1 14 .4 20 2.2',
} as const;
const wings = { open: 'M-30-1Q-25 4-21 1.6', half: 'M-30 2Q-25 6-20 4' } as const;

/** Bare eyes have no such line: theirs stays under the lashes. */
export const bareLinerOf = (opening: 'open' | 'half', colour: string) =>
  line(
    {
      open: 'M-19.5-6C-16-13-9-18.6 0-18.6C9-18.6 15.5-14 18.5-8',
      half: 'M-16-.5C-10-3-5-3.6 0-3.6C6-3.6 12-2.6 16-1',
    }[opening],
    colour,
    1,
  );

/** A lid that hides the eyeball and its outline, bare or under eye shadow that goes on around it. */
export function lidOf(opening: 'half' | 'shut', colour?: string): string {
  const lid = [
    fill(covered[opening], downwards('#fed9bf', '#fcd0b5', '#fac9ac')),
    colour ? fill(covered[opening], downwards([colour, 0.5], [colour, 0.95])) : '',
  ];
  const reaching = { scale: 1.06 };
  return opening === 'shut'
    ? at(0, 0, reaching, fill('M-21 5H21C18 12 11 17.5 0 17.5C-11 17.5-19 13-21 5z', '#fdd0b6'), ...lid)
    : inside('M-26-24H26V1.2C14-2.5 8-4 0-4C-8-4-15-1-20.5 2.5L-26 5z', at(0, 0, reaching, ...lid));
}

export const eyeballOf = (opening: 'open' | 'half' = 'open') =>
  fill(eyeOpening[opening], eyeball) + line(eyeOpening[opening], '#8c4a34', 1.2);

/** An iris with its pupil and highlights, 27 points wide; it looks ahead. */
export function pupil([light, mid, dark]: readonly [string, string, string]): string {
  const ball = oval(0, 0, 13.3, 12.6);
  return [
    fill(ball, downwards(dark, dark, mid, light)),
    inside(ball, fill(oval(0, 10, 11, 8), around(light, 0.95)), line(oval(0, 0, 12.9, 12.2), dark, 2, 0.85)),
    fill(oval(0, 0.5, 6.2, 6.6), '#101433'),
    fill(oval(-4.6, -5.2, 4.1, 4.5), '#fff'),
    fill(oval(5, 5.6, 2.1), '#fff', 0.95),
    line('M-6.5 8.5q4 3 8 2', '#fff', 1, 0.45),
  ].join('');
}
