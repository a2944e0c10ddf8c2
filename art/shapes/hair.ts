// Hair from the front, made for the head of shapes/face.ts. It lies over the head, so its face is an opening.
import { fill, form, line, oval, shine, type Tone } from '../drawing.ts';
import { skin } from '../palette.ts';
import { at, both, inside } from '../places.ts';
import { frontFace } from './face.ts';

/** Lines along the locks, darker than the hair, thinning out by being short and soft. */
export const strands = (path: string, tone: Tone, width = 1.5) => line(path, tone[2], width, 0.5);

/** The line of the fringe, from the right temple to the left one. */
const fringes = {
  swept:
    'C74 8 69-8 59-21C53-28 47-32 40-35C38-27 33-19 27-14C28-20 27-26 25-30C10-19-8-13-27-13C-24-17-23-21-23-25C-42-20-56-9-64 7',
  parted: 'C73 4 62-20 36-36C20-46 6-56 1-70C-5-56-18-46-34-36C-54-22-62-8-66 7',
  straight:
    'C73 14 71 2 67-9C54-14 42-15 31-14C33-17 33-20 32-23C22-16 8-13-6-14C-4-17-4-20-5-24C-18-16-40-12-64-9C-67 0-68 8-68 14',
} as const;

const swell: Record<keyof typeof fringes, string> = {
  swept:
    'M28-40C6-56-28-54-56-26M32-48C12-76-36-78-68-42M40-48c14-10 28-6 36 14M40-54c16-20 34-18 42 4M25-30C16-40 2-42-16-38',
  parted: 'M-6-74C-30-66-58-44-68-14M-10-84C-40-78-70-54-78-20M8-74C32-66 60-44 70-14M12-84C42-78 72-54 80-20',
  straight:
    'M-4-90C-14-70-16-48-13-28M4-90C16-70 20-48 18-26M-16-88C-40-72-50-46-50-22M16-88C42-72 54-46 54-22M28-90C58-74 76-46 78-16M-28-90C-58-74-74-46-76-16',
};

/** The hair on top of a head from the front, with its fringe and the shadow that it throws on the forehead. */
export function topHair(tone: Tone, gloss: string, fringe: keyof typeof fringes = 'swept'): string {
  const outline = `M-76 33C-93 14-96-22-87-50C-74-92-38-114 2-114C42-114 76-92 88-50C97-22 94 14 77 33C73 35 71 31 72 27${fringes[fringe]}C-68 15-70 22-70 28C-70 33-73 36-76 33z`;
  return [
    inside(frontFace, at(1, 5, fill(outline, skin[3], 0.3))),
    form(outline, tone),
    strands(swell[fringe], tone),
    fill('M-67-55C-57-82-32-98 2-99C7-99 7-92 2-91C-26-89-46-76-60-53C-63-48-69-50-67-55z', gloss, 0.62),
    fill('M17-97C29-95 39-91 46-85C50-81 46-77 42-80C35-85 27-88 17-90C12-91 12-98 17-97z', gloss, 0.48),
  ].join('');
}

/** One bunch at the side of the head, the one on the left of the screen. */
export const bunch = (tone: Tone, gloss: string) =>
  form(
    'M-84-46C-100-70-126-58-126.5-28C-127 0-116 14-110 24C-107 30-110 36-116 38C-102 46-88 36-86 20C-84 4-74-18-84-46z',
    tone,
  ) +
  strands('M-92-44c-14-6-26 6-25 24c1 16 11 28 12 44M-88-34c-9 2-14 14-11 28c2 10 6 18 4 32', tone) +
  shine('M-120-30c1-11 7-19 15-20', 4, 0.55, gloss);

/** What holds her bunches. */
export const beads: Tone = ['#ffc4dd', '#ff8fbf', '#f0659f', '#c9447f'];

/** Where a bunch is tied, and what it swings about. */
export const tied = [-86, -45] as const;

/** Her own hair without the bunches: a swept fringe, and the coloured beads that hold them. */
export function tiedHair(tone: Tone, gloss: string, bead: Tone): string {
  const tie = at(...tied, form(oval(0, 0, 8.5), bead), shine('M-4-2q1-3 4-4', 2.2, 0.8));
  return topHair(tone, gloss) + both(tie);
}

export const bunches = (tone: Tone, gloss: string, bead: Tone) =>
  both(bunch(tone, gloss)) + tiedHair(tone, gloss, bead);
