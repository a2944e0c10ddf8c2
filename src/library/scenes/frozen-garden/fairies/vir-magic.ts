// Vir's two spells, one jump each: the first lets the garden freeze, the second brings the snow, and she takes to her skates.

import { times } from '../../../../kit/list.ts';
import { oval } from '../../../../kit/path.ts';
import type { Key, Layer, Script } from '../../../../kit/plan.ts';
import { shades } from '../../../art/art.ts';
import type { Pose } from '../../../characters/act.ts';
import { widthAfter } from '../../../characters/dancing.ts';
import { arms, legs } from '../../../characters/fairies/acts.ts';
import { changing } from '../../../characters/fairies/leaping.ts';
import { mouths } from '../../../characters/fairies/mouths.ts';
import { virFront, virFrontFlying, virFrontLooksAside } from '../../../characters/fairies/vir-front.ts';
import { type Looks, type Moves, still } from '../../../characters/figure.ts';
import { both, pose, resting } from '../../../characters/rig.ts';
import { everyFrame } from '../../../keys.ts';
import { ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { shadow } from './vir-front.ts';

/**
 * Both spells push off from this at frame 9. The freezing spell spreads it and then gives its own
 * head and arms; a spread replaces a whole part, so only the body and the legs stay as they are
 * here.
 */
const crouches: Pose = {
  body: { y: 5, scaleY: 0.95 },
  head: { turn: -1.2, y: 2 },
  ...arms([-10, 16], [10, -16]),
  ...legs([-14, 12], [14, -12]),
};
/**
 * The two arms mirror each other, and the first angle of each stays 12 degrees short of the
 * second: 116 gives -104 and -116 on one side, 104 and 116 on the other.
 */
const armsUp = (turn: number) => arms([12 - turn, -turn], [turn - 12, turn]);
const inTheAir: Pose = { body: { y: -25 }, ...legs([-9], [10]) };
/**
 * Only the legs come from the pose before. Its body is replaced whole, so she rises to -38, not to
 * -25 and -38 together.
 */
const highest: Pose = { ...inTheAir, body: { y: -38, turn: -7, scaleY: 1.02 }, head: { turn: -4 } };
/** The skate magic is told from a little higher up. */
const casts = (looks: Looks, moves: Moves, y = 0) =>
  pose(
    resting(changing(virFront, virFrontFlying, { to: 0 }, { from: 1 }), { gown: { y }, body: { y }, wings: { y } }),
    { mouth: { ...still(mouths.virFront.smiling), shows: { 9: still() } }, ...looks },
    moves,
  );

/**
 * The shadow shrinks and pales as she leaves the ground, and is back at its usual 0.579 by 0.711
 * on the last frame. The floating frame must lie between 14 and the last one, or the keys would
 * overwrite each other or change places.
 */
const shadowUnder = (y: number, floatsUntil: number, last: number) => ({
  ...shadow,
  y,
  keys: {
    9: {},
    14: { scaleX: 0.34, scaleY: 0.42, opacity: 0.219 },
    [floatsUntil]: { scaleX: 0.27, scaleY: 0.34, opacity: 0.219 },
    [last]: { scaleX: 0.579, scaleY: 0.711, opacity: 1 },
  },
});
const column = (turn: number, keys: Record<number, Key>) => {
  // Whole-number keys come out in ascending order however they were written, so the first and last
  // are the column's lifetime: 4, 30 and 35 make it last from 4 to 35. It needs at least one key.
  const frames = Object.keys(keys).map(Number);
  return { show: 'trail of ice', from: frames[0], to: frames.at(-1), scale: 0.526, turn, keys };
};

/** All white in the garden comes to her, and breaks out again as ice. */
const [gathered, gone] = [18, 32];
const white: Layer[] = [
  ...times(18, (index): Layer => {
    const angle = (index / 18) * 2 * Math.PI;
    // Starts are staggered over frames 1 to 5 and distances over 250, 290 and 330, so the ring
    // does not close as one. Flake 7 starts at 3, 290 away. Even the latest is fully visible by
    // frame 10, well before all meet at 18.
    const [from, far] = [1 + (index % 5), 250 + 40 * (index % 3)];
    return {
      show: 'flake of the storm',
      x: far * Math.cos(angle),
      y: far * 0.8 * Math.sin(angle) - 20,
      scale: 0.16 + 0.03 * (index % 4),
      opacity: 0,
      from,
      to: gathered,
      keys: {
        [from + 5]: { opacity: 1 },
        [gathered]: { x: 0, y: -20, turn: 200, scale: 0.08, ease: -0.8 },
      },
    };
  }),
  {
    draw: [
      {
        path: oval(0, 0, 150),
        fill: shades([0, 0, 0], [0, 0, 150], 'rgba(255,255,255,0.95)', 'rgba(232,246,255,0.6)', 'rgba(214,238,255,0)'),
      },
    ],
    y: -20,
    scale: 0.2,
    opacity: 0,
    from: 2,
    to: gone,
    keys: { [gathered]: { scale: 1.3, opacity: 1 }, [gone]: { scale: 4, opacity: 0, ease: 0.5 } },
  },
];

/** She winds herself up, whirls about herself, and with a sweep of her hand sends the ice over the garden. */
const [whirls, stops] = [19, 28];
const onTiptoe: Pose = { ...highest, ...arms([-96, -112], [96, 112]), ...legs([-30, 52], [4]) };
/**
 * The last pose has the arm angles with which 'vir leads the ice' waits, and her right hand has
 * changed to the same picture by then. Change them together, or her arm jumps when one clip
 * follows the other.
 */
const freezes: Moves = {
  0: {},
  9: { ...crouches, head: { turn: -6, x: -3, y: 3 }, ...arms([26, 74, 80], [56, 82]) },
  14: { ...inTheAir, ...arms([-70, -100], [92, 124]) },
  [whirls]: onTiptoe,
  [stops - 5]: onTiptoe,
  [stops - 2]: { ...onTiptoe, ...arms([-44, -40], [44, 40]) },
  [stops + 1]: {
    body: { turn: -9, y: -30 },
    head: { turn: -7 },
    ...arms([10, 48, 56], [70, 96]),
    ...legs([-12, 6], [16]),
  },
  34: { body: { turn: 2, y: -14 }, head: { turn: 2 }, ...arms([-62, -54], [40, 30]), ...legs([-12], [10]) },
  37: { body: { turn: 3, y: 4, scaleY: 0.97 }, head: { turn: 5, y: -2 }, ...arms([-112, -122], [26, -20, -40]) },
  38: arms([-106, -112], [19, -39, -62]),
};

const turnsRound =
  (frame: number): Script =>
  (me) => {
    // The share of the whirl runs from 1/9 at frame 20 to 1 at frame 28. It is set on the whole
    // clip, so the column, the shadow and the white narrow along with her.
    me.scaleX = widthAfter((frame - whirls) / (stops - whirls));
  };

// Her sideways look and her smile wait for the frame on which the whirl ends. The mouth given here
// replaces the one that casts would supply.
clip('bellafrontnormalcopy3', () => ({
  layers: [
    ...casts(
      {
        eyes: { ...still(), shows: { [stops]: { ...still(), show: virFrontLooksAside } } },
        mouth: { ...still(), shows: { [stops]: still(mouths.virFront.smiling) } },
        rightHand: { shows: { 12: still(4), 35: still(2) } },
        leftHand: { shows: { 12: still(4), 36: still() } },
      },
      freezes,
    ),
    column(-88.2, { 4: { y: 73.8 }, 30: { y: -98.8, opacity: 1 }, 35: { y: -132, opacity: 0 } }),
    shadowUnder(134.6, 30, 38),
    ...white,
  ],
  scripts: {
    9: (_me, game) => {
      game.raysAppearSND = game.playSound('RaysAppear_Frondisel');
      game.raysAppearSND.volume = 0.5;
    },
    // This is the frame of whirls, written out, so it has to move along with it. The turning
    // scripts are spread in afterwards from frame 20; one that fell on 19 would replace this one.
    19: (_me, game) => {
      for (const name of ['ice_effect', 'ice_effect1', 'ice_effect2']) {
        const ice = game.currentStep?.find(name);
        // A step may lack one of the three; the others still start.
        if (!ice) continue;
        ice.visible = true;
        ice.playFrom(1);
      }
      game.snowAmbieanceSND = game.playSound('SnowAmbience_Frondisel', true);
      game.snowAmbieanceSND.volume = 0.2;
      game.playSound('Switch_Frondisel');
    },
    ...everyFrame(whirls + 1, stops, turnsRound),
    38: ends((game) => game.iceMagicDone()),
  },
}));

// The height of -7.3 is put into the pose here, because the state 'skate_magic' places this clip
// with an empty position. The shadow lies correspondingly higher than in the first spell.
clip('bellafrontmagic', () => ({
  layers: [
    ...casts(
      {
        // She closes her eyes in the air.
        eyes: { ...still(), shows: { 14: still(8), 30: still() } },
        ...both('Hand', { shows: { 12: still(4), 27: still() } }),
      },
      {
        0: {},
        9: crouches,
        14: { ...inTheAir, ...armsUp(116) },
        22: { ...highest, ...armsUp(124) },
        28: { body: { y: 3, scaleY: 0.98 } },
        30: {},
      },
      -7.3,
    ),
    column(-91.8, { 9: { y: -158.8 }, 22: { y: 9.5, opacity: 1 }, 27: { y: 54.3, opacity: 0.219 } }),
    shadowUnder(127.2, 22, 30),
  ],
  scripts: {
    11: sounds('RaysAppear_Frondisel'),
    // The snow is called as her arms reach up and her eyes close; the game hears that the spell is
    // over only at 30, when she stands again.
    14: (_me, game) => game.showSnowFall(),
    30: ends((game) => game.iceFallStarted()),
  },
}));
