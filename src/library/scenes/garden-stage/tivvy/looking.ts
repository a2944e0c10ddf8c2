// Tivvy stands on the garden stage, waits, and looks at this and that.

import type { Pose } from '../../../characters/act.ts';
import { gently, looksUp, turnedOver } from '../../../characters/acts.ts';
import { looking, moodsOf } from '../../../characters/moods.ts';
import { laughingMouth } from '../../../characters/mouths.ts';
import { gaze, paintedEyes } from '../../../characters/pairs-of-eyes.ts';
import { bothHands } from '../../../characters/reach.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { after } from '../../../scripts.ts';
import { clips } from '../../../symbols.ts';
import { does } from './figure.ts';

/**
 * Looks made with this start from `dressed`, whereas `does` from figure.ts builds on `tivvy`,
 * whose dress has no necklace. A clip made here for an earlier moment must therefore name its own
 * dress.
 */
const looks = looking(dressed);
clips(['bodyBabynormalclip_after_makeupcopy2', 'bodyBabynormalclip_after_makeupcopy3'], () =>
  moodsOf(dressed).atEase({ head: { show: 'Babyface1_all' } }),
);

const laughing = { lips: { show: 'Babymouth_laughing' } };
/**
 * The same dress that `tivvy` has in figure.ts, so these looks match the clips made with `does`.
 */
const early = { ...laughing, dress: { show: 'swim_dress_all_without_necklace' } };
/** Towards something low at her right, with her hands on her knees. */
const bowed: Pose = {
  body: { turn: -5, y: 3 },
  head: { turn: -9, x: -6, y: 6 },
  rightForearm: { turn: 22 },
  leftForearm: { turn: 14 },
};
looks('bodyBabynormal_look_dustbin_step5', 'eyesAtBin', { leaning: bowed, looks: early });

looks('bodyBabynormal_look_bee1_step5', 'Eyefrontblinkm_look_vir', {
  leaning: {
    body: { turn: -4 },
    head: { turn: -8, x: -4, y: -2 },
    rightArm: { turn: 10 },
    rightForearm: { turn: 60 },
  },
});

const leaning: Pose = { body: { y: 3 }, head: { turn: 3, y: 9 } };
looks('bodyBabynormal_look_flowers_step5', 'Eyefrontblinkm_look_down', { leaning, looks: early });
// Pose and eyes are those of the clip before; only the dress differs, so a change to `leaning`
// moves both.
looks('bodyBabynormal_look_flowers_after_makeupstep5', 'Eyefrontblinkm_look_down', { leaning, looks: laughing });

/** Up to somebody at her left. */
const turned: Pose = { body: { turn: 4 }, head: { turn: 7, x: 4, y: -2 } };
const atFirst = { head: { show: 'tivvy_hair_style_1p' }, dress: { show: 'tivvy_dress' } };
looks('bodyBabynormal_look_zazor1_step5', paintedEyes.right, { leaning: turned, looks: atFirst });
looks('bodyBabynormal_look_zazor2_step5', paintedEyes.right, {
  leaning: turned,
  looks: { lips: { show: laughingMouth } },
});

// From side to side, three breaths each.

const thenTo = (label: string) => after(3, (game) => game.currentBaby?.stopAt(label));
// This clip sends the current baby to `leaf_right` and the next one sends her to `leaf_left`, so
// the two labels must keep pointing crosswise. Without a current baby nothing happens.
looks('bodyBabynormalleafleft', 'Eyefrontblinkmlookleft', {
  leaning: turned,
  looks: atFirst,
  next: thenTo('leaf_right'),
});
looks('bodyBabynormalleafright', 'Eyefrontblinkmlookright', {
  leaning: bowed,
  looks: atFirst,
  next: thenTo('leaf_left'),
});

// She looks about: first when she has come up, then for something that could help the bee.

const quickly = { takes: [3, 5, 6] } as const;
const toHerLeft = gently(looksUp, 0.5, quickly);
/**
 * A mirror of the look to her left, with the same strength and timing; positive head turns go to
 * her left, negative ones to her right.
 */
const toHerRight = gently(turnedOver(looksUp), 0.5, quickly);
/** Her arms leave her sides and help her to balance. */
const turns = (turn: number, y = -4) => ({ head: { turn, x: turn * 1.3, y }, ...bothHands(-84, 104) });
/**
 * She sinks and widens a little between one side and the other, so her head passes through a low
 * point instead of sliding straight across.
 */
const ducks = { head: { turn: 2.7, y: 9 }, body: { y: 3.6, scaleX: 1.18, scaleY: 1.03 } };

// Equal poses at two frames hold her still: `turns(6.7)` at 15 and 29 keeps her head 8.7 to the
// side, then she ducks at 37 and holds the other side from 46 to 54.
does('bodyBabynormallookroomcopy', {
  frames: 63,
  acts: [
    [toHerLeft, 15, 28],
    [toHerRight, 46, 53],
  ],
  looks: {
    eyes: gaze({ 9: paintedEyes.right, 35: 'Eyefrontblinkm_look_vir', 56: paintedEyes.ahead }),
    ...laughing,
  },
  exact: { 8: ducks, 15: turns(6.7), 29: turns(6.7), 37: ducks, 46: turns(-5.4), 54: turns(-5.4) },
  done: (game) => game.currentBaby?.stopAt('wow'),
});

does('bodyBabysearching', {
  frames: 77,
  acts: [
    [toHerLeft, 15, 28],
    [gently(toHerRight, 0.6), 46, 53],
    [toHerLeft, 68, 68],
  ],
  looks: {
    eyes: gaze({
      8: paintedEyes.right,
      36: 'Eyefrontblinkmlookright',
      62: paintedEyes.right,
      75: paintedEyes.ahead,
    }),
    lips: { 8: 'lipsTense', 75: 'Babymouth_normal' },
  },
  exact: {
    7: ducks,
    15: turns(5),
    28: turns(5),
    36: ducks,
    46: turns(-7, 4),
    54: turns(-7, 4),
    61: ducks,
    69: turns(5),
  },
  done: (game) => game.actionHDone(),
});
