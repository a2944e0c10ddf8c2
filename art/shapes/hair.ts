// Hair lies in front of the head, so its face is an opening.
import { at, both, fill, form, inside, line, oval, shine, type Tone } from '../drawing.ts';
import { skin } from '../palette.ts';
import { frontFace } from './face.ts';

/** Lines along the locks, darker than the hair, thinning out by being short and soft. */
export const strands = (path: string, tone: Tone, width = 1.5) => line(path, tone[2], width, 0.5);

/** Her own hair: a swept fringe and two bunches. */
export function bunches(tone: Tone, gloss: string, tie: Tone): string {
  const cap =
    'M-76 33C-93 14-96-22-87-50C-74-92-38-114 2-114C42-114 76-92 88-50C97-22 94 14 77 33C73 35 71 31 72 27C74 8 69-8 59-21C53-28 47-32 40-35C38-27 33-19 27-14C28-20 27-26 25-30C10-19-8-13-27-13C-24-17-23-21-23-25C-42-20-56-9-64 7C-68 15-70 22-70 28C-70 33-73 36-76 33z';
  const bunch =
    'M-84-46C-100-70-127-58-128-28C-129 0-116 14-110 24C-107 30-110 36-116 38C-102 46-88 36-86 20C-84 4-74-18-84-46z';
  return [
    both(
      form(bunch, tone),
      strands('M-92-44c-14-6-26 6-25 24c1 16 11 28 12 44M-88-34c-9 2-14 14-11 28c2 10 6 18 4 32', tone),
      shine('M-120-30c1-11 7-19 15-20', 4, 0.55, gloss),
    ),
    inside(frontFace, at(1, 5, {}, fill(cap, skin[3], 0.3))),
    form(cap, tone),
    strands(
      'M28-40C6-56-28-54-56-26M32-48C12-76-36-78-68-42M40-48c14-10 28-6 36 14M40-54c16-20 34-18 42 4M25-30C16-40 2-42-16-38',
      tone,
    ),
    fill('M-67-55C-57-82-32-98 2-99C7-99 7-92 2-91C-26-89-46-76-60-53C-63-48-69-50-67-55z', gloss, 0.62),
    fill('M17-97C29-95 39-91 46-85C50-81 46-77 42-80C35-85 27-88 17-90C12-91 12-98 17-97z', gloss, 0.48),
    both(bobble(tie)),
  ].join('');
}

const bobble = (tie: Tone) => at(-86, -45, {}, form(oval(0, 0, 8.5), tie), shine('M-4-2q1-3 4-4', 2.2, 0.8));
