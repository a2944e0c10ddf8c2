// How Tivvy waits in bed: calm, watching, tense and in tears; with empty hands, with the remote control and with the tablet.
// Each pose is one breath in a loop.

import type { Plan } from '../../../../kit/plan.ts';
import { type Feeling, feels } from '../../../characters/feelings.ts';
import { turnedMouth } from '../../../characters/mouths.ts';
import { type Build, type Move, type Moves, type Part, pose, sway } from '../../../characters/rig.ts';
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
  /** How far her bunches swing. They are late. */
  bunches: number;
}

/** She nods slowly towards the television, and pats her blanket. */
export const calm: Mood = {
  eyes: 'Btvyeyecopy7',
  mouth: turnedMouth.closed,
  breath: [11, 23],
  bunches: 7,
  moved: {
    face: { turn: -3.5, x: -4 },
    nearArm: { y: -2, turn: 5 },
    farArm: { y: -2, turn: -4 },
    body: { y: -1.2, turn: -1, scaleY: 1.02 },
  },
};
/** She bobs to what she sees. */
const watching: Mood = {
  eyes: 'BtvyeyeNwatch',
  mouth: turnedMouth.glad,
  breath: [12, 24],
  bunches: 12,
  moved: {
    face: { turn: 5, y: -4, scale: 1.48 },
    nearArm: { y: -3, turn: 8 },
    farArm: { y: -3, turn: -8 },
    body: { y: -2, turn: 2, scaleY: 1.03 },
  },
};
/** Head and shoulders draw up. */
const tense: Mood = {
  eyes: 'Btvyeyetens',
  mouth: turnedMouth.unhappy,
  breath: [12, 24],
  bunches: 6,
  moved: {
    face: { turn: -3, x: 2, y: 5 },
    nearArm: { y: -5, turn: -3 },
    farArm: { y: -5, turn: 3 },
    body: { y: -1.2, scaleX: 0.97, scaleY: 1.03 },
  },
};
/** She heaves once in a breath. */
const sobbing: Mood = {
  eyes: 'Btvyeyesobing',
  mouth: turnedMouth.unhappy,
  feels: 'crying',
  breath: [10, 20],
  bunches: 14,
  moved: {
    face: { turn: 4, x: 5, y: -6 },
    mouth: { scaleY: 1.17 },
    nearArm: { y: -5, scaleY: 1.02 },
    farArm: { y: -5, scaleY: 1.02 },
    body: { y: -3, turn: 1, scaleY: 1.04 },
  },
};

const handsLieStill: Moved = { nearHand: { x: 0, y: 0, turn: 0 }, farHand: { x: 0, y: 0, turn: 0 } };

const swinging = (by: number, [deepest, rest]: Mood['breath']): Moves => {
  const both = (turn: number): Moved => ({ nearBunch: { turn }, farBunch: { turn: turn * 0.8 } });
  return { [Math.round(deepest * 0.4)]: both(-by), [Math.round(deepest * 1.4)]: both(by), [rest]: {} };
};

export function waits(
  build: Build,
  { eyes, mouth, feels: feeling, breath, moved, bunches }: Mood,
  more: Record<string, Part> = {},
): Plan {
  const face = feeling ? feels(build, feeling) : { eyes: { show: eyes }, mouth: { start: mouth } };
  const hands = 'tablet' in more ? {} : handsLieStill;
  return {
    layers: pose(build, { ...face, ...more }, sway(...breath, { ...hands, ...moved }), swinging(bunches, breath)),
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
