// What Tivvy's brows, cheeks and tears can do, each piece drawn about its own middle for the left of the screen, and whole
// faces made of them for pictures in which she does not move. What belongs to which feeling stands in
// src/library/characters/feelings.ts; eyes and mouths have files of their own.
import { type Feeling, faces } from '../../src/library/characters/feelings.ts';
import { openings } from '../../src/library/characters/tivvys-eyes.ts';
import { fill, line, type Shapes, type Tone, together } from '../drawing.ts';
import { around, spread } from '../paints.ts';
import { blush, skin, tivvy } from '../palette.ts';
import { at, both, inside, mirrored } from '../places.ts';
import { babyMouth } from './baby-mouths.ts';
import { babyIris, eye, pupil } from './eyes.ts';
import { frontHead } from './face.ts';
import { beads, bunches } from './hair.ts';

const lash = tivvy.hair[3];

const browLines = {
  calm: ['M-9 3Q0-3 10 1', 3],
  high: ['M-11 3Q0-6.5 11-.5', 3.4],
  sad: ['M-11 6Q-1 1 10-6', 3.4],
  steep: ['M-12 8C-7 6.4 3 1 8.6-9', 4],
  knit: ['M-12 1.4C-5 3.4 4 2.4 12-4.6', 4],
  bent: ['M-12 5C-8-6 3-9.6 12.4-1', 4],
} as const;
export type Brow = keyof typeof browLines;
export const brow = (shape: Brow) => line(browLines[shape][0], lash, browLines[shape][1]);

const hot = around('#ff7f83', 0.95, ['#ff8d8f', 0.6], [blush, 0]);

/** They lie over the blush of the face itself; pale ones hide it. */
export const cheeks = {
  up: fill('M-20.5 0a23 18 0 1 0 46 0a23 18 0 1 0-46 0z', hot) + line('M-11-8q5-5 11-5', '#fff', 3, 0.65),
  hot: fill('M-18 0a24 21 0 1 0 48 0a24 21 0 1 0-48 0z', hot),
  pale:
    fill('M-27 0a27 20 0 1 0 54 0a27 20 0 1 0-54 0z', around('#ffd8bf', 1, ['#ffd6bc', 0.85], ['#fed3b8', 0])) +
    fill('M-19 0a19 12 0 1 0 38 0a19 12 0 1 0-38 0z', around(blush, 0.4)),
} as const;
export type Cheek = keyof typeof cheeks;

const water: Tone = ['#f2fbff', '#a9dfff', '#5fb4ee', '#3d8fce'];
const waterFill = (path: string) => fill(path, spread(-2, -6, 20, water[0], water[1], water[2]));
const drop = 'M0-12C2.6-5 8.4-1.4 8.4 4.6C8.4 9.6 4.6 12.6 0 12.6C-4.6 12.6-8.4 9.6-8.4 4.6C-8.4-1.4-2.6-5 0-12z';
export const tear = waterFill(drop) + line(drop, water[3], 1.6) + line('M-4.4 4.4q.2 3.4 3 4.4', '#fff', 2.2, 0.95);
/** It wells up on the lower lid. */
export const welling =
  waterFill('M-8.4-2Q0 1.4 8.4-2.6C9 5 5 9 0 9C-5 9-9 5-8.4-2z') +
  line('M-8.4-2C-9 5-5 9 0 9C5 9 9 5 8.4-2.6', water[3], 1.6) +
  fill('M-4.9 3.4a1.9 1.9 0 1 0 3.8 0a1.9 1.9 0 1 0-3.8 0z', '#fff');

/** The lower lid, pushed up by a beaming cheek. */
export const underLid =
  fill('M-19 10.8C-12 8.4 12 8.4 18.8 10.4C15 16.4 8.6 19 0 19C-8.6 19-15.4 16.6-19 10.8z', '#fdd2b9') +
  line('M-19.4 11C-12 8.4 12 8.4 19.2 10.6', skin[3], 1.7);

/** It follows a look upwards, so that little of the white is seen. */
export const liftedLid =
  fill(
    'M-21.4 5C-17.6 11.4-9.4 13.8 0 13.8C9.4 13.8 17.6 11.4 21 4.4C21.4 14.6 11 19.4 0 19.4C-11 19.4-21.4 14.6-21.4 5z',
    '#fdd2b9',
  ) + line('M-20.6 5.4C-17 11.4-9 13.8 0 13.8C9 13.8 17 11.2 20.2 5', '#8c4a34', 1.2);

/** Eyes with brows, cheeks and tears, for a head from the front. */
export function feltEyes(feeling: Feeling): string {
  const { eyes, pupil: look, brows, cheeks: cheek, underLid: lid, tears } = faces[feeling];
  const one = (side: 0 | 1) => {
    const turn = (...shapes: Shapes[]) => (side ? mirrored(...shapes) : together(shapes));
    const opening = eyes[side];
    const [shape, x, y] = brows[side];
    // The light in a pupil is not mirrored.
    const iris = turn(at(0, 0, { scale: babyIris * (look ? 1.1 : 1) }, pupil(tivvy.iris, look)));
    return turn(
      cheek ? at(-54, cheek[1], cheeks[cheek[0]]) : '',
      at(-36, 38, [
        eye(opening, lash),
        opening === 'open' || opening === 'wide' ? inside(openings[opening], iris) : '',
        lid ? at(0, 1.5, underLid) : '',
      ]),
      at(-x, y, brow(shape)),
    );
  };
  const rolling = both(at(-58, 68, { turn: 8, scale: 1.15 }, tear), at(-66, 94, { scale: 0.9 }, tear));
  return one(0) + one(1) + (tears ? rolling : '');
}

export const feltMouth = (feeling: Feeling) => at(0, faces[feeling].mouth[1], babyMouth(faces[feeling].mouth[0]));

/** Her head from the front with her own hair, feeling something. */
export const tivvysHead = (feeling: Feeling = 'content') =>
  frontHead() + feltEyes(feeling) + feltMouth(feeling) + bunches(tivvy.hair, tivvy.gloss, beads);
