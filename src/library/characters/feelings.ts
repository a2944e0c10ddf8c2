// What Tivvy's face does when she feels something. A clip, or an act, says the feeling and perhaps when; brows, eyes, cheeks,
// tears and mouth come by themselves, and whatever make-up she wears stays on:
//
//   pose(dressed, feels(dressed, 'startled'))
//   pose(dressed, feels(dressed, { 8: 'startled', 22: 'delighted', 43: null }))   // by frame; null is her face as it was
//
// It works for all her builds, from the front and from the side. The result is a table of changes like any other, so a clip
// can override it: { ...feels(...), lips: { ... } }.
// `npm run boards -- feelings` shows all of them. The pieces stand in art/shapes/feelings.ts, their clips in felt-faces.ts.

import { atRest, type Build, free, type Part, type Shown } from './figure.ts';

type Eye = 'open' | 'wide' | 'shut' | 'bow' | 'squeezed';
type Brow = readonly [shape: 'calm' | 'high' | 'sad' | 'steep' | 'knit' | 'bent', x: number, y: number];

export interface Face {
  /** Her right one is on the left of the screen. */
  eyes: readonly [right: Eye, left: Eye];
  pupil?: 'wet' | 'spark';
  /** Places are told from the middle of her head, to the side and down. */
  brows: readonly [right: Brow, left: Brow];
  cheeks?: readonly [shape: 'up' | 'hot' | 'pale', y: number];
  underLid?: boolean;
  tears?: 'streams' | 'drops';
  mouth: readonly [shape: string, y: number];
}
const same = <T>(both: T) => [both, both] as const;

const table = {
  content: { eyes: same('open'), brows: same(['calm', 35, 2]), mouth: ['smile', 80] },
  glad: { eyes: same('open'), brows: same(['high', 35, 0]), mouth: ['laugh', 80] },
  sad: { eyes: same('open'), brows: same(['sad', 35, 1]), mouth: ['sad', 80] },
  laughing: { eyes: same('bow'), brows: same(['high', 35, -0.8]), cheeks: ['up', 63], mouth: ['roar', 80] },
  giggling: { eyes: same('squeezed'), brows: same(['high', 35, 1]), cheeks: ['up', 63], mouth: ['giggle', 80] },
  crying: {
    eyes: same('squeezed'),
    brows: same(['steep', 33, 6]),
    cheeks: ['hot', 67],
    tears: 'streams',
    mouth: ['wail', 82],
  },
  sobbing: {
    eyes: same('open'),
    pupil: 'wet',
    brows: same(['steep', 33, 4]),
    cheeks: ['hot', 67],
    tears: 'drops',
    mouth: ['wail', 82],
  },
  startled: { eyes: same('wide'), brows: same(['bent', 35, -1]), cheeks: ['pale', 67], mouth: ['gasp', 84] },
  tense: {
    eyes: same('open'),
    brows: same(['knit', 30, 7]),
    cheeks: ['pale', 67],
    mouth: ['sadClosed', 80],
  },
  /** Against wind and snow. */
  shielding: { eyes: same('squeezed'), brows: same(['knit', 32, 6]), cheeks: ['hot', 67], mouth: ['sad', 80] },
  /** One eye open, towards what she shields herself from. */
  peeping: {
    eyes: ['open', 'squeezed'],
    brows: [
      ['knit', 31, 5],
      ['steep', 33, 5],
    ],
    cheeks: ['hot', 67],
    mouth: ['sad', 80],
  },
  curious: {
    eyes: ['open', 'wide'],
    brows: [
      ['high', 35, 6],
      ['bent', 37, -4],
    ],
    mouth: ['ask', 80],
  },
  /** Hush! She smiles, and all of her looks. */
  wondering: {
    eyes: same('wide'),
    pupil: 'spark',
    brows: same(['high', 35, -3]),
    cheeks: ['up', 67],
    mouth: ['smile', 80],
  },
  /** How beautiful it is! */
  amazed: { eyes: same('wide'), pupil: 'spark', brows: same(['high', 35, -3]), cheeks: ['up', 67], mouth: ['ask', 80] },
  proud: { eyes: same('shut'), brows: same(['high', 35, 4]), cheeks: ['up', 67], mouth: ['proud', 79] },
  pleading: {
    eyes: same('wide'),
    pupil: 'wet',
    brows: same(['steep', 33, 1]),
    cheeks: ['up', 63],
    mouth: ['plead', 78],
  },
  unwilling: { eyes: same('shut'), brows: same(['sad', 35, 5]), mouth: ['sadClosed', 80] },
  sleepy: { eyes: same('shut'), brows: same(['high', 35, 0.4]), mouth: ['gasp', 84] },
  asleep: { eyes: same('shut'), brows: same(['calm', 35, 4]), mouth: ['smile', 80] },
  delighted: {
    eyes: same('wide'),
    pupil: 'spark',
    underLid: true,
    brows: same(['bent', 35, 0]),
    cheeks: ['up', 67],
    mouth: ['delight', 80],
  },
} as const satisfies Record<string, Face>;

export type Feeling = keyof typeof table;
export const faces: Readonly<Record<Feeling, Face & Pick<(typeof table)[Feeling], 'mouth'>>> = table;
export const feelings = Object.keys(faces) as Feeling[];

/** Whoever feels like that has a sad mouth, also while she speaks. */
export const isSad = (feeling: Feeling) => /sad|steep|knit/.test(faces[feeling].brows[0][0]);

/** What a piece of the face is called: browHigh, mouthGasp. */
export const pieceNamed = (kind: string, shape: string) => `${kind}${shape[0]!.toUpperCase()}${shape.slice(1)}`;

/** The clips of a feeling: eyes with all that lies about them, and lips. */
export const feltClips = (feeling: Feeling, view: 'front' | 'side' = 'front') => {
  const seen = view === 'side' ? 'Aside' : '';
  return { eyes: pieceNamed(`eyes${seen}`, feeling), lips: pieceNamed(`lips${seen}`, feeling) };
};

/** A clip where a part has its place. Whatever can be reached by name stays, and is not seen. */
const seenInstead = (name: string, part: Part, seen: Part): Record<string, Part> => ({
  [name]: { ...seen, name: undefined },
  ...(part.name && { [`${name}Behind`]: { ...part, rides: undefined, mask: '', behind: name } }),
});

/** By frame; null is her face as it was. */
export type Felt = Readonly<Record<number, Feeling | null>>;

/** What her face shows, as changes for a pose. */
export function feels(build: Build, told: Feeling | Felt): Record<string, Part> {
  const view = build.eyes!.show?.startsWith('Btvy') ? 'side' : 'front';
  const change = (name: string, piece: 'eyes' | 'lips'): Record<string, Part> => {
    const part = build[name]!;
    if (typeof told === 'string') return seenInstead(name, part, { ...free, show: feltClips(told, view)[piece] });
    const shows = Object.entries(told).map(([frame, feeling]): [string, Shown] => [
      frame,
      feeling ? feltClips(feeling, view)[piece] : atRest(part),
    ]);
    return { [name]: { shows: Object.fromEntries(shows) } };
  };
  return { ...change('eyes', 'eyes'), ...change('lips' in build ? 'lips' : 'mouth', 'lips') };
}
