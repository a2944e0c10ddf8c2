// The fairies' eyes, brows, cheeks and mouths, each about its own middle. A face is put together from back to front: head,
// cheeks, mouth, hair, eyes, irises, brows. Both eyes share one iris, which is never mirrored, or she would squint.
import { type Face, type Fairy, faces } from '../../src/library/characters/fairies/faces.ts';
import { edged, fill, form, line, oval, shine } from '../drawing.ts';
import { around, downwards } from '../paints.ts';
import { mouth as inner, skin } from '../palette.ts';
import { at, inside } from '../places.ts';
import { eyeball } from './eyes.ts';
import { features } from './fairy-features.ts';

/** How large a fairy's features are in the game. */
export const inGame = 0.5;

type EyeState = 'open' | 'half' | 'wide' | 'shut' | 'merry';

const eyelid = downwards('#fed9bf', '#fac9ac');

/** An eye without its iris and brow, for the left of the picture. */
export function fairyEye(who: Fairy, state: EyeState): string {
  const { lash, shade, lid: above, [state]: eye } = features[who];
  if (!eye) throw new Error(`The eyes of ${who} are never ${state}`);
  const [colour, strength, upper = 0.3] = shade;
  const { lid = '', edge, lashes } = eye;
  const opening = (faces[who] as Partial<Record<EyeState, string>>)[state];
  const skinOver = opening
    ? [
        fill(above.above, downwards([colour, strength * upper], [colour, strength])),
        line(above.fold, skin[3], 1.4, 0.35),
        lid && fill(lid, eyelid) + fill(lid, colour, strength * 0.6),
        edged(opening, eyeball, '#8c4a34', 1.2),
      ]
    : [
        fill(lid, downwards(['#f0a080', 0.05], ['#f0a080', 0.4])),
        state === 'shut' ? fill(lid, downwards([colour, strength * 0.2], [colour, strength * 0.75])) : '',
      ];
  return [...skinOver, fill(edge, lash), line(lashes, lash, opening ? 3 : 2.8)].join('');
}

/** An iris with its pupil and highlights. */
export function fairyIris(who: Fairy): string {
  const [[light, mid, dark], half] = features[who].iris;
  const ball = oval(0, 0, half, half * 0.97);
  const drawn = (x: number, y: number, across: number, down = across) =>
    oval(x * half, y * half, across * half, down * half);
  return [
    fill(ball, downwards(dark, mid, mid, light)),
    inside(ball, fill(drawn(0, 0.754, 0.827, 0.6), around(light, 0.95)), line(ball, dark, 3.6, 0.85)),
    fill(drawn(0, 0.036, 0.466, 0.497), '#101433'),
    fill(drawn(-0.35, -0.39, 0.308, 0.338), '#fff'),
    fill(drawn(0.377, 0.42, 0.166), '#fff', 0.95),
    at(0, 0, { scale: half / 19.5 }, line('M-9.5 12.5q5.9 4.4 11.7 2.9', '#fff', 1.2, 0.45)),
  ].join('');
}

export type Brow = 'calm' | 'worried';

export function fairyBrow(who: Fairy, brow: Brow = 'calm'): string {
  const { colour, [brow]: path } = features[who].brow;
  return edged(path, colour, colour, 1.8);
}

/** The cheek on the left of the picture, and what she has on it. */
export function fairyCheek(who: Fairy, warm = false): string {
  const { blush, warmth, mark } = features[who];
  const {
    at: [x, y, across, down],
    colour,
    strength,
    glossy,
  } = (warm && warmth?.blush) || blush;
  return [
    fill(oval(x, y, across, down), around(colour, strength, [colour, strength * 0.75], [colour, 0])),
    glossy ? shine('M-67 28q5-5 10-5', 2.8, 0.55) : '',
    at(...mark.at, mark.drawn),
  ].join('');
}

export type Feeling = keyof (typeof features)[Fairy]['mouths'];

export function fairyMouth(who: Fairy, feeling: Feeling = 'rest'): string {
  const { lips: cool, warmth, mouths } = features[who];
  const lips = ((feeling === 'laughing' || feeling === 'warm') && warmth?.lips) || cool;
  const [light, mid, , edge] = lips;
  // Whoever has no mouth of her own for it has Zaveda's, in her own colours.
  const mouth = mouths[feeling] ?? features.zaveda.mouths[feeling];
  if (!mouth) throw new Error(`${who} has no ${feeling} mouth`);
  if ('lips' in mouth) return form(mouth.lips, lips, 1.7) + line(mouth.lines, edge, 2.1) + shine(mouth.gloss, 2.2, 0.6);
  const { opening, tongue, teeth, gap, corners } = mouth;
  return [
    corners && line(corners, edge, 2.1),
    line(opening, edge, 7.2),
    line(opening, mid, 4.2),
    line(opening, light, 1.5, 0.8),
    inside(opening, [
      fill(opening, inner.inside),
      tongue ? fill(tongue, inner.tongue) : '',
      teeth ? fill(teeth, inner.teeth) : '',
      gap ? line(gap, inner.inside, 2.4) : '',
    ]),
    line(opening, edge, 1.2),
  ].join('');
}

interface Look {
  feeling?: Feeling;
  asleep?: boolean;
  /** Where her eyes lie, told from the middle between them; the far eye of a turned face is narrow. */
  eyes?: readonly { x: number; y: number; narrow: number }[];
  mouth?: readonly [x: number, y: number];
}

/** Eyes, brows and mouth together, for portraits: a face is 91 wide, as in the game. */
export function fairyFeatures(who: Fairy, { feeling = 'rest', asleep, eyes, mouth = [0, 25] }: Look = {}): string {
  const { apart, brow, raised = 0, iris, open }: Face = faces[who];
  const half = apart * inGame;
  const places = eyes ?? [
    { x: -half, y: 0, narrow: 1 },
    { x: half, y: 0, narrow: -1 },
  ];
  const [browX, browY] = brow;
  const worried = feeling === 'worried';
  const drawn = places.map(({ x, y, narrow }, side) =>
    at(x, y, { scale: [inGame * narrow, inGame] }, [
      fairyEye(who, asleep ? 'shut' : 'open'),
      asleep
        ? ''
        : inside(open, at(iris[0] * Math.sign(narrow), iris[1], { scale: [Math.sign(narrow), 1] }, fairyIris(who))),
      worried ? at(browX + 1, browY - 3, fairyBrow(who, 'worried')) : at(browX, browY - side * raised, fairyBrow(who)),
    ]),
  );
  return at(...mouth, { scale: inGame }, fairyMouth(who, feeling)) + drawn.join('');
}
