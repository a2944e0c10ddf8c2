// The faces of characters/feelings.ts as clips that play: eyes that blink, tears that roll, lips that tremble. They wear her
// make-up like all others; a bare face wears shade 0.

import { times } from '../../kit/list.ts';
import type { Layer, Plan } from '../../kit/plan.ts';
import { clip, clips } from '../symbols.ts';
import type { Eye, Gaze, Mood, Piece, Pieces } from './eyes.ts';
import { type Face, type Feeling, faces, feelings, feltClips, isSad, pieceNamed } from './feelings.ts';
import { lashes, shades } from './make-up.ts';
import { blinking, late, shut } from './pairs-of-eyes.ts';
import {
  aside,
  bothEyes,
  drawn,
  front,
  headPoint,
  inHead,
  madeUp,
  onEye,
  rollingTear,
  type Side,
  type Sockets,
  shadowAround,
} from './tivvys-eyes.ts';

// What wears make-up: lids and mouths that no other face has.

const inAllShades = (picture: string): Layer[] =>
  times(7, (shade) => ({ show: `${picture}${shade}`, centred: true, scale: 0.4 }));

for (const eye of ['wide', 'bow', 'squeezed']) {
  lashes(pieceNamed('lid', eye), inAllShades(`lid-${eye}-`), `lid-${eye}-fine`);
  clip(pieceNamed('liner', eye), shades('EyeLiner', [null, ...inAllShades(`liner-${eye}-`).slice(1)]));
}
/** Her everyday mouths. */
const everyday: Readonly<Record<string, string>> = {
  smile: 'Babymouth_normal',
  laugh: 'Babymouth_laughing',
  sad: 'Babymouth_sad',
};
const sadTalk = ['sadClosed', 'sadSmall', 'sadWide', 'sadRound'];
for (const mouth of new Set<string>([...feelings.map((feeling) => faces[feeling].mouth[0]), ...sadTalk])) {
  const name = pieceNamed('mouth', mouth);
  if (!everyday[mouth]) clip(name, shades('Lipstick', inAllShades(name)));
}

/** The corners of her mouth stay down while she says something sad. */
const [closed, small, wide, round] = sadTalk.map((mouth) => ({ show: pieceNamed('mouth', mouth) })) as [
  Layer,
  Layer,
  Layer,
  Layer,
];
clips(['lipsSadTalking', 'Babymouth01lipsynsad'], {
  frames: 36,
  pages: { 0: closed, 4: small, 8: wide, 12: closed, 15: round, 19: small, 24: closed, 27: wide, 32: round },
});

/** A tear wells up under the eye, rolls over the cheek and falls. */
const tearAfter = (wait: number): Plan => ({
  frames: wait + 32,
  layers: [
    {
      show: 'tearDrop',
      centred: true,
      scale: 0.1,
      opacity: 0,
      from: wait,
      keys: {
        [wait + 7]: { scale: 0.4, opacity: 1 },
        [wait + 12]: { scale: 0.46, x: -2, y: 6 },
        [wait + 25]: { scale: 0.4, x: -7, y: 34, ease: -0.8 },
        [wait + 30]: { x: -7, y: 46, opacity: 0 },
        [wait + 31]: { x: 0, y: 0, scale: 0.1, jump: true },
      },
    },
  ],
});
clip('tearRolls', tearAfter(0));
clip('tearRollsLater', tearAfter(16));

// Eyes

/** Wide eyes narrow as they blink. */
blinking(['wideLashes'], 42, late.blink, { open: 'lidWide', half: 'eyel02', shut: 'eyel03' });
blinking(['wideLiner'], 42, late.blink, { open: 'linerWide', half: 'eyeliner3', shut: 'eyeliner4' });

/** How far its eye shadow lies from that of an open eye. */
const shadowMoves: Partial<Record<Face['eyes'][number], number>> = { wide: -3.4, bow: 3, squeezed: 4 };

/** Eyes that laugh or are squeezed have one lid for good, and show no eye shadow below its line. */
const aboveLid = {
  bow: 'M-40-44L40-44L40 10L22 10C16-4 9-12 0-12C-9-12-16.4-4-22.6 12L-40 12z',
  squeezed: 'M-40-44L40-44L40 5L18.6 5C6 0-8-4-22-6L-40-6z',
};

/** A piece of the face. Its place is told from the middle of her head, where her eyes lie 36 to the side and 38 down. */
const piece = (kind: string, shape: string, [across, down]: readonly [number, number]): Piece => ({
  ...drawn,
  show: pieceNamed(kind, shape),
  x: (36 - across) * headPoint,
  y: (down - 38) * headPoint,
});

/** Whom it touches when somebody else is sad. */
const moodOf = (feeling: Feeling): Mood => {
  // Nobody has to worry about the wind.
  if (feeling === 'shielding' || feeling === 'peeping') return 'own';
  if (isSad(feeling)) return 'sad';
  if (feeling === 'content') return 'calm';
  return ['glad', 'laughing', 'giggling', 'delighted', 'proud'].includes(feeling) ? 'glad' : 'own';
};

/** Eyes with all that lies about them. */
function feltEyes({ eyes, pupil, brows, cheeks, underLid, tears }: Face, mood: Mood, sockets: Sockets): Plan {
  const blink = eyes[0] === 'open' || eyes[0] === 'wide' ? late.blink : undefined;
  const eye = (side: Side): Eye => {
    const shape = eyes[side];
    const [brow, ...browAt] = brows[side];
    const wide = shape === 'wide';
    const about = {
      mood,
      brow: piece('brow', brow, browAt),
      over: [
        tears && rollingTear(side),
        tears === 'streams' && { ...rollingTear(side ? 0 : 1), x: -15.4, y: 17.3 },
        // Whoever beams and looks down still sees.
        underLid && { ...drawn, show: 'underLid', y: 1, lids: 'open', note: { lid: { looking: 'down', moves: 3 } } },
      ] as Pieces,
    };
    const shadow = (gaze: Gaze) => {
      const around = shadowAround(side, gaze);
      return { ...around, y: around.y! + (shadowMoves[shape] ?? 0) };
    };
    const cheek = cheeks && {
      ...piece('cheek', cheeks[0], [51, cheeks[1]]),
      // The far one bends away from us.
      ...(sockets === aside && side === 0 && { scaleX: 0.76 * drawn.scale }),
    };
    if (shape === 'bow' || shape === 'squeezed') {
      return {
        ...about,
        over: [
          ...about.over,
          { ...onEye, show: pieceNamed('lid', shape) },
          { ...onEye, show: pieceNamed('liner', shape) },
        ],
        under: [{ ...shadow({}), mask: inHead(aboveLid[shape]) }, cheek],
      };
    }
    return madeUp(side, {
      ...about,
      worn: shape === 'shut' ? shut.worn : wide ? ['wideLashes', 'wideLiner', late.worn[2]] : late.worn,
      wide,
      pupil: pupil && { ...drawn, show: pieceNamed('pupil', pupil) },
      under: [shadow(shape === 'shut' ? shut : { blink }), cheek],
    });
  };
  return {
    frames: blink ? 42 : 1,
    layers: bothEyes(eye, { blink }, sockets),
  };
}

function feltLips({ mouth: [shape, low] }: Face, aside: boolean): Plan {
  const show = everyday[shape] ?? pieceNamed('mouth', shape);
  // Turned heads show their mouths wider and higher than they are.
  const place = aside ? { y: (low - 80) * 0.8, scaleX: 0.6, scaleY: 0.8 } : { y: low - 80 };
  return { layers: [{ show, ...place }] };
}

for (const feeling of feelings) {
  for (const view of ['front', 'side'] as const) {
    const { eyes, lips } = feltClips(feeling, view);
    clip(eyes, feltEyes(faces[feeling], moodOf(feeling), view === 'front' ? front : aside));
    clip(lips, feltLips(faces[feeling], view === 'side'));
  }
}
