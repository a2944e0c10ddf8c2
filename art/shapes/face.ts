// Heads, eyes, brows and mouths. Faces carry none of the last three: they are pictures of their own, laid over the face.
import { fill, form, line, oval, shine } from '../drawing.ts';
import { around } from '../paints.ts';
import { blush, skin } from '../palette.ts';
import { at, both, inside } from '../places.ts';

/** The outline of a face from the front, 164 points wide: forehead at y -86, chin at 107. */
export const frontFace =
  'M0-86C-50-86-83-52-83 4C-83 16-82 26-81 38C-78 78-44 107 0 107C44 107 78 78 81 38C82 26 83 16 83 4C83-52 50-86 0-86z';

export const ear =
  form('M-75 37C-86 31-92.5 40-91.8 54C-91 68-86 80-78 80C-73 80-70 76-70 70z', skin) +
  fill('M-79 46c-7-2-10 5-8 13c2 8 6 12 10 11z', '#f9b394', 0.55) +
  line('M-88 49c2-5 8-6 11-2M-84 57c3-1 5 2 4 6', skin[3], 1.3, 0.7);

/** It goes with the eyes when a face slides over its head; so a head whose eyes are laid on lacks it. */
export const frontNose = line('M-5 0q5 4.5 10 0', skin[3], 2.1) + shine('M-1-6h2', 2.4, 0.7);

/** A head from the front with ears, blush and nose; the ear rings' places are (-78, 80) and (74, 79). */
export function frontHead(withNose = true): string {
  return [
    both(ear),
    form(frontFace, skin),
    inside(frontFace, [
      fill(oval(0, 118, 66, 34), around('#f2a585', 0.5)),
      both(fill(oval(-54, 67, 23, 16), around(blush, 0.8))),
    ]),
    both(shine('M-62 60q4-4 9-4', 2.6, 0.55)),
    withNose ? at(0, 56.5, frontNose) : '',
  ].join('');
}

/** The outline of a turned face, 122 points wide, looking to the left of the screen. */
export const turnedFace =
  'M4-61C-34-61-55-36-55-9C-55-2-54 3-56.5 9C-60 15-58 20-55 24C-49 44-28 57-3 57C32 57 57 34 57 0C57-37 38-61 4-61z';
