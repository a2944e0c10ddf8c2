// Tivvy's joy in the sky: she cheers for her first crown and tells how many are still to come, is amazed, and can hardly
// wait.

import type { Act } from '../../../characters/act.ts';
import { acting } from '../../../characters/acting.ts';
import { isStartled, says } from '../../../characters/acts.ts';
import { hurray, wow } from '../../../characters/cries.ts';
import { hand } from '../../../characters/hands.ts';
import { aloft, dangling, hanging, holdingOn, onLines } from '../../../characters/parachute.ts';
import { both } from '../../../characters/rig.ts';
import { sounds, stops } from '../../../scripts.ts';
import { standingBounds } from './moods.ts';
import { forBoth } from './parts.ts';
import { beside } from './saying.ts';

/**
 * The feet of the startled pose are left out, so the cheer does not take them over. The rest is
 * spread into the height of cheers, where body and head come after the spread and so replace the
 * startled ones whole.
 */
const { rightFoot, leftFoot, ...flungOut } = isStartled.height;
/** Her legs are drawn up and the lines give; then all of her flies up. */
const cheers: Act = {
  takes: [7, 7, 15],
  before: {
    body: { y: 20 },
    head: { turn: 3, y: 12 },
    ...both('Bunch', { turn: 26 }),
    ...both('Thigh', { turn: 24 }),
    ...both('Leg', { turn: -20 }),
  },
  height: { ...flungOut, body: { x: 11, y: -72, turn: 5 }, head: { turn: 13 } },
};

// The cheer and the spoken line share one clip, and their frames hang together: the shout sounds
// from 6 and is cut at 38, before she takes up her speaking pose at 46. The parachute is back at
// rest by 33. The stop at 0 ends a shout still sounding from an earlier run.
forBoth('bodyBabyhurray', () =>
  acting(hanging, {
    frames: 121,
    before: [hurray(7, 18, 33)],
    acts: [
      [cheers, 14, 18],
      [aloft(says), 46, 112],
    ],
    feels: 'delighted',
    looks: both('Hand', { 5: hand.fist, 40: hand.offering, 116: hand.gripping }),
    // It follows her a little late and is still again when she speaks.
    exact: {
      7: { parachute: { y: 17, scaleY: 0.99 } },
      15: { parachute: { x: 17, y: -58, turn: 2.2, scaleY: 0.93 } },
      19: { parachute: { x: 18, y: -66, turn: 2.6, scaleY: 0.97 } },
      25: { parachute: { x: -6, y: -5, scale: 1.03 } },
      33: { parachute: {} },
    },
    says: { ...beside, line: 'IHaveToJustCollect2Crowns_Frondisel', shown: [36, 40, 115, 121] },
    done: (game) => game.just2Crowns(),
    scripts: {
      0: stops('hurraySND'),
      6: sounds('Hurray_Frondisel', 'hurraySND'),
      38: stops('hurraySND'),
    },
  }),
);

// The cry's first number and the sound both stand at frame 5; move them together, or her mouth and
// voice part.
forBoth('bodyBabynormal_say_wow_step2', () =>
  acting(holdingOn, {
    frames: 27,
    before: [wow(5, 13, 21)],
    acts: [[aloft(isStartled), 10, 17]],
    bounds: standingBounds,
    scripts: { 5: sounds('Wow_Frondisel') },
    done: (game) => game.tivvySaidWow(),
  }),
);

/**
 * The sign of side tips body, head and legs over, while the arms stay symmetrical. Between
 * clapping(257, 194, 1.28, 1) and clapping(252, 220, 1, -1) her body goes from 5 to -5 and her
 * head from 8 to -8.
 */
const clapping = (lower: number, palm: number, longer: number, side: number) => ({
  body: { turn: 5 * side },
  head: { turn: 8 * side },
  ...both('Bunch', { turn: 20 }),
  ...dangling(side),
  ...both('Arm', { turn: -3 }),
  ...both('Forearm', { turn: lower, scaleY: longer }),
  ...both('Hand', { turn: palm }),
});
/** Her palms meet at her chin, and she rocks in her straps. */
const canHardlyWait: Act = {
  feels: 'delighted',
  takes: [3, 6, 6],
  hands: hand.admiring,
  before: { ...onLines, head: { y: 4 } },
  height: clapping(257, 194, 1.28, 1),
  holds: { by: clapping(252, 220, 1, -1), away: 4, back: 4 },
};
// One clip serves three beats of the story. What follows depends on the label baby1 has at the
// last frame, 24, not on the one it had at the start.
forBoth('QD_tivvyexcited', () =>
  acting(holdingOn, {
    frames: 25,
    acts: [[canHardlyWait, 9, 18]],
    bounds: [-126.2, -202.3, 263.9, 461.7],
    scripts: {
      24: (me, game) => {
        const tivvy = game.currentStep?.find('baby1');
        const next: Record<string, () => void> = {
          excited: () => game.tivvySawCrown(),
          excited1: () => game.excited1Done(),
          // hasLooked in floating.ts sends her to excited2 once she has looked for the crown, and
          // from here she goes on to tell of it.
          excited2: () => tivvy?.stopAt('there_is_1Crown'),
        };
        const goesOn = next[tivvy?.label ?? ''];
        // Under another label, or without baby1, the clip is not stopped here.
        if (!goesOn) return;
        // Stopped before the call, so that the stop cannot undo what the call sets going.
        me.stop();
        goesOn();
      },
    },
  }),
);
