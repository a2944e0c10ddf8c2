// How Tivvy waits in bed: calm, watching, tense and in tears; with empty hands, with the remote control and with the tablet.
// Each pose is one breath in a loop.

import type { Plan } from '../../../../kit/plan.ts';
import { type Feeling, feels } from '../../../characters/feelings.ts';
import { turnedMouth } from '../../../characters/mouths.ts';
import { type Build, type Move, type Part, pose, sway } from '../../../characters/rig.ts';
import { clip } from '../../../symbols.ts';
import { inBed } from './in-bed.ts';
import { clasping, rubbingEyes } from './postures.ts';
import { sitting, tablet, withRemote, withTablet } from './sitting.ts';

type Moved = Record<string, Move>;

interface Mood {
  eyes: string;
  mouth: number;
  /** In place of those eyes and that mouth. */
  feels?: Feeling;
  /** The frames of the deepest breath and of rest. */
  breath: readonly [deepest: number, rest: number];
  moved: Moved;
}

const breathing: Move = { y: -1.2, scaleY: 1.01 };

/** She nods slowly towards the television. */
export const calm: Mood = {
  eyes: 'Btvyeyecopy7',
  mouth: turnedMouth.closed,
  breath: [11, 23],
  moved: { face: { turn: -2, x: -3 }, body: { ...breathing, turn: -0.3 } },
};
const watching: Mood = {
  eyes: 'BtvyeyeNwatch',
  mouth: turnedMouth.glad,
  breath: [12, 24],
  moved: { face: { turn: 0.6, y: -2.5, scale: 1.48 }, body: breathing },
};
/** Head and shoulders draw up. */
const tense: Mood = {
  eyes: 'Btvyeyetens',
  mouth: turnedMouth.unhappy,
  breath: [12, 24],
  moved: { face: { turn: 0.5, x: 0.8, y: -2.5 }, nearArm: { y: -1.7 }, farArm: { y: -1.7 }, body: breathing },
};
/** She heaves once in a breath. */
const sobbing: Mood = {
  eyes: 'Btvyeyesobing',
  mouth: turnedMouth.unhappy,
  feels: 'crying',
  breath: [10, 20],
  moved: {
    face: { turn: 1.2, x: 5, y: -3 },
    mouth: { scaleY: 1.17 },
    nearArm: { y: -1.8, scaleY: 1.02 },
    farArm: { y: -1.8, scaleY: 1.02 },
    body: { y: -1.7, scaleY: 1.02 },
  },
};

const handsLieStill: Moved = { nearHand: { x: 0, y: 0, turn: 0 }, farHand: { x: 0, y: 0, turn: 0 } };

export function waits(
  build: Build,
  { eyes, mouth, feels: feeling, breath, moved }: Mood,
  more: Record<string, Part> = {},
): Plan {
  const face = feeling ? feels(build, feeling) : { eyes: { show: eyes }, mouth: { start: mouth } };
  const hands = 'tablet' in more ? {} : handsLieStill;
  return {
    layers: pose(build, { ...face, ...more }, sway(...breath, { ...hands, ...moved })),
  };
}

clip('bodyBaby34normal_03copy', () => waits(sitting, calm));
clip('bodyBaby34watch', () => waits(sitting, watching));
clip('bodyBaby34tense', () =>
  waits(
    clasping(sitting),
    { ...tense, eyes: 'Btvyeyetensewwww' },
    { secondBody: { ...sitting.body, behind: 'body', rides: 'body' } },
  ),
);
clip('bodyBaby34sobbing', () => waits(rubbingEyes(sitting), sobbing));

clip('bodyBaby34normal_remote', () => ({
  ...waits(withRemote, calm),
  scripts: {
    23: (me, game) => {
      const tivvy = inBed(game);
      if (game.currentLevel !== 1 || tivvy?.label !== 'tv') return;
      me.stop();
      game.loopCntH = 0;
      tivvy.stopAt('sadly_move_face');
    },
  },
}));
clip('bodyBaby34tense_remote', () => waits(withRemote, tense));
clip('bodyBaby34sobbing_remote', () => waits(withRemote, sobbing));

clip('bodyBaby34normal_tab', () => waits(withTablet, { ...calm, breath: [12, 24] }, { tablet }));
clip('bodyBaby34tense_tab', () => waits(withTablet, tense, { tablet }));
clip('bodyBaby34sobtab', () => waits(withTablet, sobbing, { tablet }));
