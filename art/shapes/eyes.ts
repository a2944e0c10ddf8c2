// Eyes and brows from the front: the eye on the left of the screen; the other is its mirror image. (0, 0) is the place of
// the pupil at rest, so lids, lashes, make-up and pupil of one eye lie over one another without further measuring.
import { around, downwards, fill, inside, line, oval } from '../drawing.ts';
import { skin } from '../palette.ts';

/** What can be seen of the eyeball. The pupil is cut to these outlines. */
export const eyeOpening = {
  open: 'M-20.5 3C-20.5-8-11-15.5 1-15.5C13-15.5 20.5-8 20.5 2C20.5 10.5 12 16 1 16C-11 16-20 11-20.5 3z',
  half: 'M-20 4C-12-1-6-3 1-3C9-3 15-1 20 2C20 10.5 12 16 1 16C-11 16-19 11-20 4z',
} as const;

/** The dark edge of the upper lid, thick above and thin towards the nose. */
const upperLid = {
  open: 'M-24.5 6C-25-12-13-23.5 2-23.5C16-23.5 24-12 22.5 2C17-9 10-14.5 1-14.5C-9-14.5-17-8-20 4C-21 7-23.5 8-24.5 6z',
  half: 'M-24 7C-16-4-7-8 1-8C11-8 18-4 22 2C15 0 9-1.5 1-1.5C-7-1.5-14 1-19.5 5C-21 8-23 9-24 7z',
  shut: 'M-24 1C-17 9-8 11.5 1 11.5C9 11.5 16 9 21 4C17 11.5 10 16 1 16C-10 16-20 11-24 1z',
} as const;

const lashes = {
  open: 'M-22-2Q-28-3-32-8M-19.5-10Q-25-12-28-18M-14-17Q-18-20-20-26',
  half: 'M-22 5Q-28 5-32 2M-18 0Q-24-1-28-6M-12-4Q-16-7-18-12',
  shut: 'M-21 6Q-27 8-32 6M-16 10.5Q-21 14-27 14M-9.5 14Q-13 17-18 17',
} as const;

export type Opening = keyof typeof upperLid;

const eyeball = downwards('#c9cdec', '#f4f5ff', '#ffffff', '#ffffff');
const lidSkin = downwards(['#f0a080', 0.05], ['#f0a080', 0.4]);

/** An eye without pupil and brow. */
export function eye(opening: Opening, lash: string): string {
  const { open } = eyeOpening;
  const ball = opening === 'shut' ? '' : fill(eyeOpening[opening], eyeball) + line(eyeOpening[opening], '#8c4a34', 1.2);
  const lid = opening === 'open' ? '' : fill(open, lidSkin);
  return [
    lid,
    ball,
    opening === 'open'
      ? line('M-17-23C-10-30 8-31 17-22', skin[3], 1.3, 0.45)
      : line('M-18-11C-10-19 10-19 18-11', skin[3], 1.3, 0.45),
    fill(upperLid[opening], lash),
    line(lashes[opening], lash, 2.6),
  ].join('');
}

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
