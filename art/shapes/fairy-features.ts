// What tells the six fairies apart by their heads alone: eyes, brows, cheeks and lips. Each part is told about its own middle,
// the eye and the brow for the left of the picture, on a face 182 wide: twice as large as in the game. fairy-faces.ts draws them.
import type { Fairy } from '../../src/library/characters/fairies/faces.ts';
import { edged, fill, form, line, oval, shine, type Tone } from '../drawing.ts';
import { dazoz, duvad, lipsticks, vir, zaveda, zazor, zir } from '../palette.ts';
import { at, spots } from '../places.ts';
import { star } from './nature.ts';

/**
 * One state of an eye, read by fairyEye. The eyeball is not told here: its outline comes from
 * `faces` under the same state's name, and where that is missing the eye counts as closed and no
 * eyeball is drawn. `lid` is left out for open and wide eyes, which have no skin over them; the
 * half, shut and merry ones all bring it.
 */
interface Lid {
  /** The skin that has come down over the eyeball. */
  lid?: string;
  /** The dark edge of the lid. */
  edge: string;
  /**
   * Stroked and not filled, so these are open curves, one `M` for each lash, while `edge` is a
   * closed outline that carries its own thickness. The strokes are 3 wide on an eye that shows its
   * eyeball and 2.8 on a closed one, and they are drawn last, over the edge.
   */
  lashes: string;
}

/**
 * A mouth told by the shape of its lips. fairyMouth asks `'lips' in mouth` to tell it from an open
 * one, so an OpenMouth must not get a key of that name, not even one that holds undefined: it
 * would be drawn as closed.
 */
interface ClosedMouth {
  /**
   * A closed outline, painted with the whole four-part tone of the fairy's lips.
   */
  lips: string;
  /** The line between the lips and the corners of the mouth. */
  lines: string;
  /**
   * A short stroke on the lower lip. It is drawn after `lines`, so it lies on top of everything
   * else in the mouth.
   */
  gloss: string;
}

/**
 * A mouth told by its hole. It has no outline for the lips: fairyMouth strokes `opening` three
 * times, 7.2, 4.2 and 1.5 wide, in the edge, middle and light colours, and then paints the inside
 * over the inner half of those strokes. What is left are lips that reach 3.6 beyond the opening,
 * with a dark rim of (7.2 - 4.2) / 2 = 1.5.
 */
interface OpenMouth {
  /**
   * It must be a closed outline, for it is stroked as the lips, filled as the dark of the mouth,
   * and also cuts off tongue, teeth and gap.
   */
  opening: string;
  /**
   * An oval whose middle lies near the lower rim, so that the opening cuts off its lower part.
   * Zaveda's when laughing is 9 high from its middle at y 18, just where her opening ends: its top
   * shows from y 9 on.
   */
  tongue?: string;
  /**
   * Painted over the tongue and drawn larger than the opening at the top and sides, where it is
   * cut off; what counts is the lower edge. Zaveda's laughing teeth span x -29 to 29 in an opening
   * from -26 to 26, and `V-3Q0 5-29-3` brings them down to y 1 in the middle, halfway between -3
   * and 5.
   */
  teeth?: string;
  /** Between her front teeth. */
  gap?: string;
  /**
   * Strokes in the lips' edge colour. They are drawn first, so the lips cover the ends that run
   * into them.
   */
  corners?: string;
}

/**
 * An oval of colour that fades towards its rim. It is told for the cheek on the left, about the
 * middle of the face and not about the eye; the head from the front mirrors it for the other
 * cheek, and fairyAside moves it by `apart` to set it beside an eye.
 */
interface Blush {
  /**
   * The middle, then half the width and half the height. Zaveda's [-58, 36, 25, 18] reaches from x
   * -83 to -33, which is -41.5 to -16.5 once it is halved for the game, and so stays within a face
   * that ends near -45.5.
   */
  at: readonly [x: number, y: number, across: number, down: number];
  colour: string;
  /**
   * How opaque the colour is in the middle; it sinks to three quarters of that and then to
   * nothing. Vir's 0.4 goes to 0.3 and 0, her warm 0.95 to about 0.71 and 0.
   */
  strength: number;
  /**
   * Adds a shine whose place is fixed in fairyCheek, from (-67, 28) to (-57, 23). It does not
   * follow `at`, so a glossy cheek has to lie about there.
   */
  glossy?: boolean;
}

/**
 * All that the drawing functions of fairy-faces.ts need to know of one fairy. The names of the eye
 * states, the brows and the mouths are looked up by key there, so renaming one here means renaming
 * it in EyeState or Brow too; Feeling follows from `mouths` by itself.
 */
interface Features {
  /** Its colours and half its width. */
  iris: readonly [colours: readonly [string, string, string], half: number];
  /**
   * One colour for both the edge of the lid, which is filled with it, and the lashes, which are
   * stroked.
   */
  lash: string;
  /** What she wears on her lids: how strong below, and how much of that is left at the top. */
  shade: readonly [colour: string, strength: number, above?: number];
  /**
   * Her cheek as long as nothing has warmed her, and in every case if she has no `warmth`.
   */
  blush: Blush;
  /** Laughter warms her. */
  warmth?: { blush: Blush; lips: Tone };
  /** What she has on her cheek, as nobody else. */
  mark: { at: readonly [x: number, y: number]; drawn: string };
  /**
   * Light, middle, a third colour and the edge. Closed lips use the whole tone; an open mouth
   * passes over the third. When she laughs or has the `warm` mouth, the lips in `warmth` take
   * their place, if she has any.
   */
  lips: Tone;
  /**
   * The skin above the eyeball, where her shade is strongest at the bottom, and the crease over
   * it. Both are drawn for each state that shows an eyeball. The lower line of `above` is the same
   * curve as the lower line of `open.edge` and the upper line of `half.lid`; change one without
   * the others and a gap or an overlap appears between them.
   */
  lid: { above: string; fold: string };
  /**
   * Its edge is painted after the eyeball and hides the upper rim of it. The eyeball's outline
   * stands in `faces`, so a new curve here asks for a look at that one as well.
   */
  open: Lid;
  /**
   * If `faces` has an outline for it, the lid is painted as skin with her shade over it at 0.6 of
   * its strength: 0.27 for Zaveda's 0.45.
   */
  half: Lid;
  /**
   * Here the shade covers the whole lid, from 0.2 of its strength at the top to 0.75 at the
   * bottom: 0.19 to about 0.71 for Vir's 0.95. A merry eye gets no shade, just the warm shadow
   * that closed lids share. Sleeping faces in portraits use this state and leave out the iris.
   */
  shut: Lid;
  /** Shut with laughter. */
  merry?: Lid;
  /**
   * Vir alone has it. fairyEye throws for a state that a fairy lacks, so ask for it, or for
   * `merry`, only where it is given.
   */
  wide?: Lid;
  /**
   * Filled and edged in the one colour, which makes it a little thicker than its path. Its inner
   * end is on the right. In portraits the worried brow is also laid 3 higher: Zaveda's inner end
   * goes from y -1.1 to -10.1 and, with those 3, rises by 12, or 6 in the game.
   */
  brow: { colour: string; calm: string; worried: string };
  /**
   * The four named in the Record are a must. For one of the others fairyMouth falls back on
   * Zaveda's, in the fairy's own colours: so all can grieve with her mouth. She has no `warm` one,
   * however, and asking it of anybody but Vir throws.
   */
  mouths: Readonly<
    Record<'rest' | 'speaking' | 'laughing' | 'worried', ClosedMouth | OpenMouth> & {
      /** What she says is sad. */
      grieving?: OpenMouth;
      /** Since she has laughed. */
      warm?: ClosedMouth;
    }
  >;
}

// Few and pale, or they would look like a rash.
const freckles = spots('-64 29 2.5, -53 33 2.7, -42 29 2.4, -13 19 2.2')
  .map(([x, y, size]) => fill(oval(x, y, size), '#c07a48', 0.75))
  .join('');

/**
 * One petal, pointing up. It begins 2 away from (0, 0), about which it is turned, and ends 11
 * away; its control points at x -5 and 5 make it 7.5 wide.
 */
const petal = 'M0-2C-5-5-5-11 0-11C5-11 5-5 0-2z';
/**
 * Five petals, 360 / 5 = 72 degrees apart. The yellow middle comes last and, with its radius of
 * 3.4, covers their inner ends, which start at 2.
 */
const blossom =
  [0, 72, 144, 216, 288].map((turn) => at(0, 0, { turn }, edged(petal, '#ff6fa6', '#d8437f', 1.3))).join('') +
  fill(oval(0, 0, 3.4), '#ffe04a');

const bow = [
  [14, '#ff5f8f'],
  [10, '#ffd23e'],
  [6, '#3fb4f0'],
]
  .map(([radius, colour]) => line(`M-${radius} 0A${radius} ${radius} 0 0 1 ${radius} 0`, `${colour}`, 4.2))
  .join('');

/**
 * Its fill is partly see-through, and fairyCheek lays it over the blush, so the cheek's colour
 * tints it. The notch is at (0, -5.2), the tip at (0, 11.7).
 */
const blushingHeart =
  fill('M0 11.7C-19.5-1.3-10.4-15.6 0-5.2C10.4-15.6 19.5-1.3 0 11.7z', '#ff6f7c', 0.75) +
  shine('M-7-4q1-3 4-3', 2.4, 0.7);

/**
 * A line right through the middle, 22 long, with a barb at both ends: one path makes two opposite
 * arms.
 */
const ray = 'M0-11V11M-3.6-8.6L0-5L3.6-8.6M-3.6 8.6L0 5L3.6 8.6';
/**
 * Three turns are enough for six arms, since each path reaches both ways; a turn of 180 would draw
 * the first one again.
 */
const rays = (colour: string, width: number) =>
  [0, 60, 120].map((turn) => at(0, 0, { turn }, line(ray, colour, width))).join('');
/**
 * The same star twice, the broad white one below: it leaves a rim of (5.4 - 2.6) / 2 = 1.4 around
 * the blue. All the white has to come before any blue, or the white of a later ray would cut
 * through the blue of an earlier one in the middle.
 */
const crystal = rays('#fff', 5.4) + rays('#3f9be6', 2.6);

/**
 * The type asks for an entry for each Fairy. In the eyes and brows, negative x points to the outer
 * side of the face, where the lashes are; the right side is the same drawing mirrored, except for
 * the iris, which is turned back. All of it is halved by `inGame` when drawn, so a change of 2
 * here moves a line by 1 in the game. Zaveda's mouths also serve the others wherever they lack
 * one, so a change to her `grieving` mouth shows on all six.
 */
export const features: Readonly<Record<Fairy, Features>> = {
  zaveda: {
    iris: [zaveda.iris, 19.5],
    lash: '#4a2412',
    shade: ['#f2a27a', 0.45],
    blush: { at: [-58, 36, 25, 18], colour: '#ffa69a', strength: 0.6, glossy: true },
    mark: { at: [0, 0], drawn: freckles },
    lips: lipsticks[0]!,
    lid: {
      above:
        'M-23 1C-21.5-23.4-12-34.5 0-34.5C12-34.5 21.5-23.4 21.5 1C21.5-13 12-21.5 0-21.5C-12-21.5-21.5-13-21.5 1z',
      fold: 'M-16 -29C-8 -34.3 8 -34.3 15 -29',
    },
    open: {
      edge: 'M-24.9 2.5C-25.5-18.2-13.5-28.5 0-28.5C13.5-28.5 23.7-17.2 22.5 2.2C21.5-13 12-21.5 0-21.5C-12-21.5-21.5-13-20.7 2.8C-22.1 5.6-24.5 5.8-24.9 2.5z',
      lashes: 'M-21-10Q-28-12-32-19M-14-21Q-19-24-21-31',
    },
    half: {
      lid: 'M-21.5 1C-21.5-13-12-21.5 0-21.5C12-21.5 21.5-13 21.5 1C21.5-7.2 12-12 0-11.9C-12-12-21.5-7.2-21.5 1z',
      edge: 'M-24.9 2.5C-25.5-11.4-13.5-17.5 0-17.5C13.5-17.5 23.7-10.6 22.5 2.2C21.5-7.2 12-12 0-11.9C-12-12-21.5-7.2-20.7 2.8C-22.1 5.6-24.5 5.8-24.9 2.5z',
      lashes: 'M-22 2Q-30 2-34-3M-16-4Q-22-6-26-12',
    },
    shut: {
      lid: 'M-24 4C-22-12-12-20 0-20C12-20 21-12 22 4C14 14-14 16-24 4z',
      edge: 'M-25 2C-18 11-9 14 0 14C9 14 17 11 23 3C19 13 10 19 0 19C-11 19-21 13-25 2z',
      lashes: 'M-20 10Q-26 13-32 11M-13 16Q-17 21-24 22M-4 19Q-5 24-10 27',
    },
    brow: {
      colour: '#a04a1c',
      calm: 'M15-1.1C7.5-11.1-9-11.1-18 6C-9-7.6 7.5-6.9 15 3.1C17.1 3.1 17.1-1.1 15-1.1z',
      worried: 'M14-10.1C8-8.1-7.5-8.1-17 8C-7.5-4.6 8-3.9 14-5.9C16.1-5.9 16.1-10.1 14-10.1z',
    },
    mouths: {
      rest: {
        lips: 'M-22-8C-14-2.6-7-1.6-3-2.4Q0-1 3-2.4C7-1.6 14-2.6 22-8C18 4 10 9 0 9C-10 9-18 4-22-8z',
        lines: 'M-25-10.6Q-24-8-21-7.4C-11 3.4 11 3.4 21-7.4Q24-8 25-10.6',
        gloss: 'M-5 5.6q5 1 10 0',
      },
      speaking: {
        opening: 'M-15-6C-7-8 7-8 15-6C16 5 9 12 0 12C-9 12-16 5-15-6z',
        tongue: 'M-9 12a9 6 0 1 0 18 0a9 6 0 1 0 -18 0z',
        teeth: 'M-18-11H18V-3.5Q0 0-18-3.5z',
      },
      laughing: {
        opening: 'M-26-10C-12-5 12-5 26-10C26 8 14 18 0 18C-14 18-26 8-26-10z',
        tongue: 'M-14 18a14 9 0 1 0 28 0a14 9 0 1 0 -28 0z',
        teeth: 'M-29-15H29V-3Q0 5-29-3z',
        corners: 'M-29.4 -11Q-28.4 -8 -25 -9M29.4 -11Q28.4 -8 25 -9',
      },
      worried: {
        lips: 'M-13 5C-9-3-5-4.6-2-4.6Q-.5-4.6 0-3.4Q.5-4.6 2-4.6C5-4.6 9-3 13 5C9 6-9 6-13 5z',
        lines: 'M-15 6.6C-8-1 8-1 15 6.6',
        gloss: 'M-3 3.6q3-.6 6 0',
      },
      grieving: {
        opening: 'M-14 9C-14-3-8-8 0-8C8-8 14-3 14 9C8 6-8 6-14 9z',
        tongue: 'M-8 9a8 5 0 1 0 16 0a8 5 0 1 0 -16 0z',
        teeth: 'M-16-11H16V-3.5Q0-6-16-3.5z',
        corners: 'M-14 9Q-15.5 11-17.5 11M14 9Q15.5 11 17.5 11',
      },
    },
  },
  zazor: {
    iris: [zazor.iris, 21.5],
    lash: '#5b3312',
    shade: ['#ffb850', 0.5],
    blush: { at: [-56, 28, 24, 17], colour: '#ff9c70', strength: 0.85 },
    mark: { at: [-66, 33], drawn: blossom },
    lips: ['#ffb98f', '#f7804e', '#dd6235', '#a54422'],
    lid: {
      above: 'M-24.5 0C-23-24.4-14-35-1-35C12-35 22-23.4 22.5 1C22.5-14 13-24-.5-24C-14-24-23-14-23 0z',
      fold: 'M-16 -30.5C-8 -35.3 8 -35.3 15 -30.5',
    },
    open: {
      edge: 'M-26.4 2C-27-19.2-15-30.5-.5-30.5C14-30.5 24.6-18.2 23.6 3.2C22.5-14 13-24-.5-24C-14-24-23-14-22.2 2.4C-23.6 5.2-26 5.4-26.4 2z',
      lashes: 'M-23-10Q-30-13-34-21M-16-22Q-21-25-23-32',
    },
    half: {
      lid: 'M-23 0C-23-14-14-24-.5-24C13-24 22.5-14 22.5 1C22.5-9.5 13-17-.5-17C-14-17-23-10-23 0z',
      edge: 'M-26.4 2C-27-14.6-15-23.2-.5-23.2C14-23.2 24.6-14 23.6 3.2C22.5-9.5 13-17-.5-17C-14-17-23-10-22.2 2.4C-23.6 5.2-26 5.4-26.4 2z',
      lashes: 'M-24-5Q-32-8-35-15M-17-14Q-23-17-26-24',
    },
    shut: {
      lid: 'M-25 0C-22-17-12-22 0-21C12-20 20-10 21 8C8 14-14 12-25 0z',
      edge: 'M-27-3C-20 6-10 10 0 11C9 11.6 16 11 22 7C17 15 9 17.6 0 16.6C-12 15-24 9-27-3z',
      lashes: 'M-22 5Q-29 7-35 3M-14 12Q-19 15-26 14M-5 16Q-8 20-13 21',
    },
    merry: {
      lid: 'M-24 2C-18-16-8-20 0-19C10-18 18-8 21 7z',
      edge: 'M-26 3C-20-11-10-16 0-15C11-14 19-4 22 9C15-2 8-8 0-9C-10-10-18-5-26 3z',
      lashes: 'M-23-3Q-30-4-35-10M-16-10Q-21-14-24-20',
    },
    brow: {
      colour: '#c07a1e',
      calm: 'M-15 2.6C-10-11.5 7-13.5 13.4-2.4C14.6 .2 12 1.4 10.4-.4C4-7-7-5.6-13 3.8C-14.4 5.2-15.6 4.2-15 2.6z',
      worried: 'M11-10C5.5-9-6.5-9-13 6C-6.5-4 5.5-3 11-4C14-4 14-10 11-10z',
    },
    mouths: {
      rest: {
        opening: 'M-21-10C-11-5 11-5 21-10C20.4 3 12 11.4 0 11.4C-12 11.4-20.4 3-21-10z',
        tongue: 'M-11 12a11 7 0 1 0 22 0a11 7 0 1 0 -22 0z',
        teeth: 'M-24-14H24V-4.5Q0 4-24-4.5z',
        gap: 'M0-8V.5',
        corners: 'M-24.4 -11Q-23.4 -8 -20 -9M24.4 -11Q23.4 -8 20 -9',
      },
      speaking: {
        opening: 'M-18-8C-7-5 7-5 18-8C18 6 10 14 0 14C-10 14-18 6-18-8z',
        tongue: 'M-10 14a10 6 0 1 0 20 0a10 6 0 1 0 -20 0z',
        teeth: 'M-20-12H20V-1Q0 4-20-1z',
        gap: 'M0-7V1.5',
      },
      laughing: {
        opening: 'M-28-12C-12-6 12-6 28-12C29 8 16 20 0 20C-16 20-29 8-28-12z',
        tongue: 'M-16 20a16 9 0 1 0 32 0a16 9 0 1 0 -32 0z',
        teeth: 'M-31-17H31V-3Q0 6-31-3z',
        gap: 'M0-9V1.5',
        corners: 'M-31.4 -13Q-30.4 -10 -27 -11M31.4 -13Q30.4 -10 27 -11',
      },
      worried: {
        lips: 'M-13 5.4C-9-2-5-4.4-2-4Q0-2.6 2-4C5-4.4 9-2 13 5.4C8 6.6 4 5.6 0 6.4C-4 5.6-8 6.6-13 5.4z',
        lines: 'M-15 6.8C-8-.6 8-.6 15 6.8',
        gloss: 'M-3 4q3-.6 6 0',
      },
    },
  },
  dazoz: {
    iris: [dazoz.iris, 21.5],
    lash: '#2a1440',
    shade: ['#d9b0f6', 0.85],
    blush: { at: [-55, 42, 25, 15], colour: '#f07cc8', strength: 0.75 },
    mark: { at: [-69, 42], drawn: form(star(11), ['#a86cf0', '#a86cf0', '#a86cf0', '#6a38b8'], 1.5) },
    lips: ['#f3b0ea', '#c860c4', '#a646a8', '#6d2a7c'],
    lid: {
      above: 'M-31.5 8C-30-21-16-34.5 1-34.5C17-34.5 27-22 27 1C27-12 17-22 1-22C-16-22-30-11-30 8z',
      fold: 'M-16 -29C-8 -34.3 8 -34.3 15 -29',
    },
    open: {
      edge: 'M-33.4 9.5C-34-15.1-17.5-27.5 1-27.5C18.5-27.5 29.2-15.3 28 2.2C27-12 17-22 1-22C-16-22-30-11-29.2 9.8C-30.6 12.6-33 12.8-33.4 9.5z',
      lashes: 'M-29-2Q-36-2-41-7M-25-13Q-31-15-35-22M-16-22Q-20-26-21-33',
    },
    half: {
      lid: 'M-30 8C-30-11-16-22 1-22C17-22 27-12 27 1C27-6.6 17-11.9 1-11.1C-16-10.5-30-3.5-30 8z',
      edge: 'M-33.4 9.5C-34-6.8-17.5-14.9 1-15.5C18.5-16.3 29.2-9.2 28 2.2C27-6.6 17-11.9 1-11.1C-16-10.5-30-3.5-29.2 9.8C-30.6 12.6-33 12.8-33.4 9.5z',
      lashes: 'M-28 6Q-35 7-40 3M-22 0Q-29-1-34-6',
    },
    shut: {
      lid: 'M-28 6C-26-12-14-20 1-20C14-20 23-12 24 4C14 16-18 20-28 6z',
      edge: 'M-32 6C-23 14-11 17 0 16C11 15 21 10 28 3C23 14 12 20.5 0 21C-13 21.6-27 17-32 6z',
      lashes: 'M-24 15Q-31 18-37 16M-15 19Q-20 25-27 26M-5 21Q-7 27-13 30',
    },
    brow: {
      colour: '#5a36a8',
      calm: 'M18-4.4C10-10.4-10-10.4-22 8C-10-8.1 10-7.6 18-1.6C19.4-1.6 19.4-4.4 18-4.4z',
      worried: 'M17-11.4C10.5-7.4-8-7.4-20 8C-8-5.1 10.5-4.6 17-8.6C18.4-8.6 18.4-11.4 17-11.4z',
    },
    mouths: {
      rest: {
        lips: 'M-8-2C-5-.6-4-2-2-2Q-.5-2 0-1Q.5-2 2-2C4-2 5-.6 8-2C7 4 5 6.6 0 6.6C-5 6.6-7 4-8-2z',
        lines: 'M-11-5C-7 1.8 7 1.8 11-5',
        gloss: 'M-2.5 4q2.5 .8 5 0',
      },
      speaking: {
        opening: 'M-7.5 1a7.5 8.5 0 1 0 15 0a7.5 8.5 0 1 0 -15 0z',
        tongue: 'M-6 10a6 4 0 1 0 12 0a6 4 0 1 0 -12 0z',
      },
      laughing: {
        opening: 'M-13-8C-6-6 6-6 13-8C15 6 8 15 0 15C-8 15-15 6-13-8z',
        tongue: 'M-8 15a8 6 0 1 0 16 0a8 6 0 1 0 -16 0z',
        teeth: 'M-16-12H16V-4Q0 0-16-4z',
      },
      worried: { opening: 'M-7 4C-8-3-4-6 0-6C4-6 8-3 7 4C4 6-4 6-7 4z' },
    },
  },
  zir: {
    iris: [zir.iris, 19.5],
    lash: '#181e3c',
    shade: ['#86dcf6', 0.85],
    blush: { at: [-56, 38, 22, 14], colour: '#ff9a97', strength: 0.45 },
    mark: { at: [-63, 42], drawn: bow },
    lips: ['#ff9cc4', '#f2559a', '#d93a82', '#a82562'],
    lid: {
      above: 'M-30.5-4C-21-25.2-11-31.5 0-31C11-30.5 20-20.2 26 4C20-11 11-19 0-19.5C-11-20-21-16-29-4z',
      fold: 'M-16 -25.5C-8 -30.8 8 -30.8 15 -25.5',
    },
    open: {
      edge: 'M-32.4-2.5C-25-20.9-12.5-26.5 0-26C12.5-25.5 22.2-14.9 27 5.2C20-11 11-19 0-19.5C-11-20-21-16-28.2-2.2C-29.6 .6-32 .8-32.4-2.5z',
      lashes: 'M-28-7Q-33-9-38-16M-20-16Q-25-20-27-27',
    },
    half: {
      lid: 'M-29-4C-21-16-11-20 0-19.5C11-19 20-11 26 4C20-5.2 11-10 0-10.8C-11-11.8-21-10.5-29-4z',
      edge: 'M-32.4-2.5C-25-14.4-12.5-17 0-16C12.5-15.2 22.2-8.3 27 5.2C20-5.2 11-10 0-10.8C-11-11.8-21-10.5-28.2-2.2C-29.6 .6-32 .8-32.4-2.5z',
      lashes: 'M-29-9Q-36-11-41-18',
    },
    shut: {
      lid: 'M-29-7C-18-18-8-20 1-18C12-16 20-6 25 8C8 14-18 8-29-7z',
      edge: 'M-32-11C-22 0-11 6 0 8C9 9.6 18 10 26 7C18 14 9 15 0 13.6C-14 11.4-27 3-32-11z',
      lashes: 'M-26-3Q-33-4-39-9M-17 6Q-23 8-30 6',
    },
    merry: {
      lid: 'M-28-2C-18-16-8-19 0-18C10-17 20-6 25 10z',
      edge: 'M-30 0C-20-13-10-17 0-15.6C11-14 20-4 26 11C18 0 9-8 0-9.4C-10-11-20-8-30 0z',
      lashes: 'M-27-5Q-34-7-39-13',
    },
    brow: {
      colour: '#20284e',
      calm: 'M14-4.7C5.5-11.2-10.5-11.2-18 4C-10.5-6.7 5.5-5.8 14 .7C16.7 .7 16.7-4.7 14-4.7z',
      worried: 'M15-9.8C8-7.8-8-7.8-17 8C-8-3.1 8-2.2 15-4.2C17.8-4.2 17.8-9.8 15-9.8z',
    },
    mouths: {
      rest: {
        lips: 'M-15-2.4C-6 2.6 10 2 18-5.4C15 4.4 9 8.8 1 8.6C-6 8.4-12 4.6-15-2.4z',
        lines: 'M-18-5C-9 5 11 4.6 20-7.6M-20-6.4Q-19.4-3.8-16.8-3.8M17.6-9.4Q19.4-6.8 22.2-8.2',
        gloss: 'M-2 5.6q4 .6 8-.8',
      },
      speaking: {
        opening: 'M-12-2C-6-6 8-9 16-9C18 3 10 10 2 10C-6 10-12 5-12-2z',
        tongue: 'M-5 11a8 5 0 1 0 16 0a8 5 0 1 0 -16 0z',
        teeth: 'M-16-9L18-15V-5Q4 0-14 0z',
      },
      laughing: {
        opening: 'M-18-5C-6-3 10-7 24-15C27 4 15 16 3 16C-9 16-18 8-18-5z',
        tongue: 'M-7 16a11 7 0 1 0 22 0a11 7 0 1 0 -22 0z',
        teeth: 'M-22-10L26-20V-7Q6 4-20 2z',
        corners: 'M-21.4 -6Q-20.4 -3 -17 -4M27.4 -16Q26.4 -13 23 -14',
      },
      worried: {
        lips: 'M-14 3C-8-2-5-4-2-4Q0-4 1-2.6Q2-4 4-3.4C8-2 11 0 14 5C9 7 4 7 0 6.6C-5 6-10 6-14 3z',
        lines: 'M-16 2.4C-8 4 6-1 15.6 6',
        gloss: 'M-3 4q3 .6 5 .4',
      },
    },
  },
  duvad: {
    iris: [duvad.iris, 17.5],
    lash: '#5a2a18',
    shade: ['#f59a92', 0.95, 0.6],
    blush: { at: [-57, 38, 25, 17], colour: '#ff9a97', strength: 0.7 },
    mark: { at: [-61, 38], drawn: blushingHeart },
    lips: ['#ffc0b4', '#f58a82', '#e06a6c', '#ac4250'],
    lid: {
      above: 'M-26.5 6C-21-18.2-11-26 0-26C11-26 18-18.2 23 4C18-5 11-9.5 0-9.5C-11-9.5-21-5-25 6z',
      fold: 'M-16 -20.5C-8 -25.8 8 -25.8 15 -20.5',
    },
    open: {
      edge: 'M-28.4 7.5C-25-8.4-12.5-14 0-14C12.5-14 20.2-7.7 24 5.2C18-5 11-9.5 0-9.5C-11-9.5-21-5-24.2 7.8C-25.6 10.6-28 10.8-28.4 7.5z',
      lashes: 'M-24 4Q-32 5-38 1M-19-4Q-27-5-32-11',
    },
    half: {
      lid: 'M-25 6C-21-5-11-9.5 0-9.5C11-9.5 18-5 23 4C18-.9 11-2.8 0-2.6C-11-2.5-21-.3-25 6z',
      edge: 'M-28.4 7.5C-25-3-12.5-6.1 0-6.2C12.5-6.4 20.2-3 24 5.2C18-.9 11-2.8 0-2.6C-11-2.5-21-.3-24.2 7.8C-25.6 10.6-28 10.8-28.4 7.5z',
      lashes: 'M-25 7Q-33 10-38 7M-19 2Q-26 2-31-2',
    },
    shut: {
      lid: 'M-26 6C-24-14-13-24 0-24C13-24 22-14 23 4C14 16-16 18-26 6z',
      edge: 'M-27 5C-19 13-9 16 0 16C9 16 18 12 24 4C20 15 10 21 0 21C-12 21-23 16-27 5z',
      lashes: 'M-22 13Q-28 17-35 16M-14 18Q-19 24-26 26',
    },
    merry: {
      lid: 'M-25 8C-22-14-11-22 0-22C12-22 21-12 23 8z',
      edge: 'M-27 9C-20-5-10-10 0-10C10-10 18-6 24 8C17 0 9-4.4 0-4.4C-10-4.4-19 0-27 9z',
      lashes: 'M-24 4Q-31 4-37 0',
    },
    brow: {
      colour: '#c98a4a',
      calm: 'M14-5C6.5-10-9-10-17 7C-9-5 6.5-4 14 1C17 1 17-5 14-5z',
      worried: 'M14-11C7.5-8-7.5-8-16 8C-7.5-3 7.5-2 14-5C17-5 17-11 14-11z',
    },
    mouths: {
      rest: {
        lips: 'M-13-3.4C-8-3-5-4.6-2.6-4.2Q-.6-4 0-2.6Q.6-4 2.6-4.2C5-4.6 8-3 13-3.4C10 5 5.6 9 0 9C-5.6 9-10 5-13-3.4z',
        lines: 'M-16.6-6C-8 2.6 8 2.6 16.6-6',
        gloss: 'M-3 5.4q3 1 6 0',
      },
      speaking: {
        opening: 'M-10-2C-7-6-3-6 0-4.6C3-6 7-6 10-2C10 5 5 9 0 9C-5 9-10 5-10-2z',
        tongue: 'M-7 10a7 4 0 1 0 14 0a7 4 0 1 0 -14 0z',
      },
      laughing: {
        opening: 'M-18-6C-12-10-5-8 0-5C5-8 12-10 18-6C18 8 9 15 0 15C-9 15-18 8-18-6z',
        tongue: 'M-10 15a10 6 0 1 0 20 0a10 6 0 1 0 -20 0z',
        teeth: 'M-20-12H20V-2Q0 2-20-2z',
        corners: 'M-21.4 -7Q-20.4 -4 -17 -5M3.4 -6Q2.4 -3 -1 -4',
      },
      worried: {
        lips: 'M-11 4C-9-4-5-8-3-8Q-.6-8 0-5.6Q.6-8 3-8C5-8 9-4 11 4C7 9-7 9-11 4z',
        lines: 'M-12.6 5C-6-1 6-1 12.6 5',
        gloss: 'M-3 5q3-.6 6 0',
      },
    },
  },
  vir: {
    iris: [vir.iris, 16],
    lash: '#2f5c9a',
    shade: ['#a2d8fe', 0.95],
    blush: { at: [-57, 40, 20, 12], colour: '#e8a4d8', strength: 0.4 },
    warmth: {
      blush: { at: [-57, 36, 26, 18], colour: '#ff7f96', strength: 0.95, glossy: true },
      lips: ['#ffb3d4', '#f07ab4', '#d85a98', '#a03a74'],
    },
    mark: { at: [-66, 32], drawn: crystal },
    lips: ['#f6c8e6', '#dc8cc0', '#b96aa6', '#7f4680'],
    lid: {
      above: 'M-26.5-1C-20-21-10-26 0-26C10-26 18-19 22.5 2C18-9 10-13.5 0-13.5C-10-13.5-20-11-25-1z',
      fold: 'M-16 -20.5C-8 -25.8 8 -25.8 15 -20.5',
    },
    open: {
      edge: 'M-28.4 .5C-24-15.1-11.5-19 0-19C11.5-19 20.2-12.3 23.5 3.2C18-9 10-13.5 0-13.5C-10-13.5-20-11-24.2 .8C-25.6 3.6-28 3.8-28.4 .5z',
      lashes: 'M-26-3Q-33-5-38-11M-19-12Q-25-15-28-22',
    },
    half: {
      lid: 'M-25-1C-20-11-10-13.5 0-13.5C10-13.5 18-9 22.5 2C18-4.4 10-6.6 0-6.7C-10-7-20-6.5-25-1z',
      edge: 'M-28.4 .5C-24-9.8-11.5-11.4 0-11.1C11.5-11 20.2-7 23.5 3.2C18-4.4 10-6.6 0-6.7C-10-7-20-6.5-24.2 .8C-25.6 3.6-28 3.8-28.4 .5z',
      lashes: 'M-26 0Q-33 1-38-3',
    },
    wide: {
      edge: 'M-27.4 2.5C-27-18.1-14.5-26.5 0-26.5C14.5-26.5 25.2-16.3 24 2.2C23-13 13-21 0-21C-13-21-23-14-23.2 2.8C-24.6 5.6-27 5.8-27.4 2.5z',
      lashes: 'M-23-9Q-30-11-35-18M-16-20Q-21-24-23-31',
    },
    shut: {
      lid: 'M-27 0C-20-14-10-18 0-18C11-18 19-12 24 1C14 9-16 10-27 0z',
      edge: 'M-29-1C-20 5-10 7 0 7C10 7 18 5 25 0C19 8 10 11.6 0 11.6C-12 11.6-23 8-29-1z',
      lashes: 'M-24 5Q-31 7-37 4M-15 10Q-21 14-28 13',
    },
    brow: {
      colour: '#6f9cc8',
      calm: 'M16-2.7C7-5.7-10.5-5.7-19 1C-10.5-2.9 7-2.3 16 .7C17.7 .7 17.7-2.7 16-2.7z',
      worried: 'M15-14C8-11-9-7-18 9C-8.5-2 8-5 15-9.6C17-10 17-14 15-14z',
    },
    mouths: {
      rest: {
        lips: 'M-11-1C-7-2-4-4-2-4Q-.4-4 0-2.8Q.4-4 2-4C4-4 7-2 11-1C8 3.6 4 5 0 5C-4 5-8 3.6-11-1z',
        lines: 'M-14-2.8C-6 1 6 1 14-2.8',
        gloss: 'M-2 3q2 .5 4 0',
      },
      speaking: { opening: 'M-10-3C-4-5 4-5 10-3C10 3 5 6.6 0 6.6C-5 6.6-10 3-10-3z', teeth: 'M-12-8H12V-2Q0 0-12-2z' },
      laughing: {
        opening: 'M-24-11C-11-6 11-6 24-11C25 8 14 19 0 19C-14 19-25 8-24-11z',
        tongue: 'M-14 19a14 9 0 1 0 28 0a14 9 0 1 0 -28 0z',
        teeth: 'M-27-16H27V-3Q0 5-27-3z',
        corners: 'M-27.4 -12Q-26.4 -9 -23 -10M27.4 -12Q26.4 -9 23 -10',
      },
      worried: {
        lips: 'M-10 2.6C-7-2-4-4.6-2-4.6Q-.4-4.6 0-3.4Q.4-4.6 2-4.6C4-4.6 7-2 10 2.6C6 5.4-6 5.4-10 2.6z',
        lines: 'M-12 3.6C-6-1 6-1 12 3.6',
        gloss: 'M-2 3h4',
      },
      warm: {
        lips: 'M-18-7C-12-2.6-6-2-3-2.8Q0-1.4 3-2.8C6-2 12-2.6 18-7C15 3.4 8 7.4 0 7.4C-8 7.4-15 3.4-18-7z',
        lines: 'M-21-9.4Q-20-7-17-6.4C-9 2.8 9 2.8 17-6.4Q20-7 21-9.4',
        gloss: 'M-4 4.6q4 1 8 0',
      },
    },
  },
};
