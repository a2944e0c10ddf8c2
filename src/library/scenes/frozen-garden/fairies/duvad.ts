// Duvad is awake again. She flies in, still shy, thanks Tivvy and gives her the crown; with every scene she opens a little more.

import { bookOf } from '../../../../../audio/lines.ts';
import { times } from '../../../../kit/list.ts';
import { oval } from '../../../../kit/path.ts';
import type { Layer } from '../../../../kit/plan.ts';
import { shades } from '../../../art/art.ts';
import type { Pose } from '../../../characters/act.ts';
import { heldAs } from '../../../characters/act-moves.ts';
import { acting } from '../../../characters/acting.ts';
import { arms, duvads, legs, pace } from '../../../characters/fairies/acts.ts';
import { duvad, duvadWaits } from '../../../characters/fairies/duvad.ts';
import { along, flies, type Way } from '../../../characters/fairies/flying.ts';
import { duvadsHand } from '../../../characters/fairies/hands.ts';
import { grounded, waiting } from '../../../characters/fairies/moods.ts';
import { mouths } from '../../../characters/fairies/mouths.ts';
import { fairyStates, waitingStates } from '../../../characters/fairies/states.ts';
import { teller } from '../../../characters/fairies/telling.ts';
import { type Build, free, still } from '../../../characters/figure.ts';
import { thumbOf } from '../../../characters/hands.ts';
import { bothHands } from '../../../characters/reach.ts';
import { both, pose, resting, toAndFro } from '../../../characters/rig.ts';
import { ends, sounds, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { heart } from '../heart.ts';
import {
  byItsRim,
  crowned,
  crownedHead,
  crownWorn,
  duvadFlying,
  duvadLooksAside,
  gives,
  giving,
  looksOn,
  stretched,
} from './duvad-parts.ts';

const standing = { x: -0.1, scaleX: 0.864, scaleY: 0.894, pivotX: -0.1 };
const at = { x: 7.6, y: -7.9 };
/** So far to the right of the ice she lands: there is room for Vir between her and Tivvy. */
const fromIce = 114.5;
const shadow = { show: 'jfgjghjlpjhlhjh', x: -3.2, y: 85.8, scaleX: 0.864, scaleY: 0.894 };
fairyStates('zozodamain1', { ticks: pace.duvad, stands: standing, shadow }, [
  ...waitingStates('KAYLAnormal', 'KAYLAwatch', 'KAYLAsob'),
  { label: 'go_out', show: 'duvadAwake', at: { x: at.x - fromIce, y: at.y } },
  { label: 'laugh', show: 'KAYLAhappy' },
  { label: 'laugh_without_crown', show: 'KAYLAhappy_without_crown_step7' },
  {},
  { label: 'come_in2', show: 'kaylacome', at },
  { label: 'look_zir2', show: 'DUVAD_look_zir2_step7' },
  { label: 'look_baby2', show: 'DUVAD_look_zir2_step7' },
  { label: 'thanx', show: 'DUVAD_say_thanx' },
  { label: 'remove_crown', show: 'DUVAD_remove_crown' },
  { label: 'this_crown_fr_u', show: 'DUVAD_say_this_for_u' },
  { label: 'normal_crown', show: 'KAYLAnormalcrown' },
  { label: 'its_ok', show: 'DUVAD_say_ok' },
  { label: 'laugh_crown', show: 'KAYLAcrownlaugh' },
  { label: 'look_baby21', show: 'DUVAD_look_zir2_without_crown_step7' },
  { label: 'normal_without_crown', show: 'KAYLAnormal_without_crown' },
  { show: 'KAYLAnormal_without_crown' },
]);

// Waiting

const bounds = [-60.5, -120.8, 138.6, 223.2] as const;
const crown = { head: { show: crownedHead } };

clip('KAYLAnormal', duvadWaits({ looks: crown }));
clip('KAYLAnormal_without_crown', duvadWaits({ bounds }));
clip('KAYLAhappy', duvadWaits({ does: 'laughs', looks: crown, ticks: 14 }));
clip(
  'KAYLAwatch',
  duvadWaits({ does: 'worries', eyes: 'kgirleyeswatchtense', mouth: mouths.duvad.worried, looks: crown }),
);
clip(
  'KAYLAsob',
  duvadWaits({ does: 'sobs', eyes: 'kgirleyessob', mouth: mouths.duvad.worried, looks: crown, ticks: 19 }),
);

/** Her hands low before her, and all her attention on whoever speaks. */
const listens = { does: looksOn, eyes: duvadLooksAside, mouth: mouths.duvad.smiling, ticks: 23, bounds } as const;
clip('DUVAD_look_zir2_step7', duvadWaits({ ...listens, looks: crown }));
clip('DUVAD_look_zir2_without_crown_step7', duvadWaits(listens));

// Speaking

const duvadTells = teller({
  book: bookOf.duvad,
  build: crowned,
  speaks: duvads.speaks,
  gaze: duvadLooksAside,
  mouth: still(mouths.duvad.laughing),
  at: [22, -112],
  letters: 23,
  bounds,
});
duvadTells('DUVAD_say_ok', ['ItsOkDuvad_Frondisel', 7, 37], (game) => game.duvadSaidItsOK(), {
  frames: 45,
  gaze: 'duvadKindEyes',
  acts: [[duvads.listens, 15, 37]],
});
duvadTells('DUVAD_say_thanx', ['ThanxDuvad_Frondisel', 7, 38], (game) => game.duvadSaidThanx());

// The crown in her far hand, before her chest

const holding = arms([], [14.7, -112, -92]);
const crownInHand = still(5);
const withCrown: Build = { ...duvad, rightHand: { ...duvad.rightHand, ...crownInHand } };

const holdsCrown = waiting(resting(withCrown, holding), duvads);
clip('KAYLAnormalcrown', holdsCrown({ bounds }));
clip(
  'KAYLAcrownlaugh',
  holdsCrown({
    eyes: 'duvadLaughingEyes',
    mouth: mouths.duvad.laughing,
    ticks: 14,
    moved: duvads.rocks,
    bounds: [-60.5, -121.1, 138.6, 223.5],
  }),
);
duvadTells('DUVAD_say_this_for_u', ['ThisCrownIsForYou_Frondisel', 7, 49], (game) => game.thisCrownIsForYou(), {
  build: withCrown,
  acts: [[{ ...duvads.speaks, height: { ...duvads.speaks.height, ...holding } }, 15, 49]],
});

/** She bows, and lifts it off with both hands. Before her chest it is Tivvy's already. */
const rim = (x: number, y: number) =>
  ({ crown: { at: [x, y] }, ...bothHands(-36, y + 17, { turn: -130 }, x) }) as const;
clip('DUVAD_remove_crown', () =>
  acting(giving, {
    frames: 22,
    looks: {
      ...thumbOf(giving, 'right', { show: duvadsHand.thumb, from: 8 }),
      ...thumbOf(giving, 'left', { show: duvadsHand.thumb, from: 8 }),
      crown: crownWorn,
      eyes: { show: duvadLooksAside },
      mouth: still(mouths.duvad.laughing),
      ...both('Hand', { 4: duvadsHand.behindRim }),
    },
    exact: {
      // Her friends stand close: her hands go up beside her cheeks.
      0: { rightHand: [-4, 16], leftHand: [2, 16] },
      2: { rightHand: [-32, 14], leftHand: [28, 14] },
      5: { rightHand: [-46, -32], leftHand: [42, -34] },
      8: { head: { turn: -8, y: 9, x: -3 }, body: { y: 2 }, ...rim(-13, -88) },
      // High up, and quickly down past her face.
      12: { head: { turn: 4, y: 4, x: 4 }, ...rim(-16, -116) },
      14: { head: { turn: 4, y: -2, x: 4 }, ...rim(-16, -92) },
      15: { head: { turn: 4, y: -3, x: 4 }, ...byItsRim(-16, -66) },
      16: { head: { turn: 2, y: -4, x: 2 }, ...byItsRim(-15, -36) },
      17: { head: { y: -4 }, ...byItsRim(-14, -6) },
      18: { head: { turn: -2, y: -2 }, ...byItsRim(-14, 8) },
      19: { head: { turn: -4 }, ...byItsRim(-14, 17) },
      21: { ...gives, crown: { at: gives.crown, turn: 0, scale: 1.07 } },
    },
    done: (game) => game.removedCrown(),
    bounds,
  }),
);

// Coming

/** Between going and coming she hangs in the air at the right, and sees all that happens below. */
const hangs = [184, -133, 0.7] as const;
/** Her legs trail behind her; her arms are not quite open yet. */
clip('DUVAD_flying_come_in_flyy', {
  layers: pose(
    duvadFlying,
    {},
    {
      0: {},
      5: {
        body: { y: -2.2 },
        head: { turn: 1.4, y: -2.5 },
        ...arms([-16, -24], [16, 24]),
        ...legs([-10, -26], [-8, -22]),
      },
      10: {},
    },
  ),
});

const dark = shades([0, 0], [0, 0, 28], 'rgba(64,44,56,0.5)', [0.55, 'rgba(64,44,56,0.3)'], 'rgba(64,44,56,0)');
clip('jfgjghjlpjhlhjh', { layers: [{ draw: [{ path: oval(0, 0, 28), fill: dark }], scaleY: 0.3 }] });

clip('duvadLands', {
  layers: pose(duvadFlying, {}, { 0: {}, 10: heldAs(duvadFlying, grounded(duvadFlying, duvads.rests)) }),
});
/** She has eyes for Tivvy only, and does not see yet who stands behind her. */
clip('duvadIsBack', duvadWaits({ looks: crown, eyes: 'duvadCarefreeEyes', mouth: mouths.duvad.laughing }));

const lands = [-7.6, 7.9, [0.86, 0.89]] as const;
flies('kaylacome', {
  shows: { 0: { show: 'DUVAD_flying_come_in_flyy', ...free }, 57: 'duvadLands', 68: { show: 'duvadIsBack', ...free } },
  way: {
    // From where she hung in the air
    0: [hangs[0] - fromIce, hangs[1], hangs[2]],
    9: [hangs[0] - fromIce + 3, hangs[1] - 12, 0.72, -4],
    24: [62, -126, 0.75, -10],
    38: [34, -84, 0.79, -8],
    48: [6, -34, [0.82, 0.84], 2],
    57: lands,
    62: [-7.6, 11.8, [0.86, 0.86]],
    68: lands,
  },
  sparkles: {
    0: [hangs[0] - 84, hangs[1] - 26, 0.159, 0.284, 45.4, -127.5],
    56: [-71.9, -8.3, 0.32, 0.58, -60.4, -233.3, -0.2],
    62: [-37, 18, 0.32, 0.45, -61, -233.3],
  },
  layers: [
    {
      show: 'jfgjghjlpjhlhjh',
      x: -10.8,
      y: 93.7,
      scaleX: 0.864,
      scaleY: 0.894,
      from: 57,
      to: 67,
      keys: { 62: { scaleX: 1.01 }, 67: { scaleX: 0.864 } },
    },
  ],
  scripts: { 9: sounds('FairyFlying1_Frondisel', 'fairyFlySND'), 68: ends((game) => game.duvadCameIn()) },
});

// Up into the air. The ice is gone. Where she stood in it she hangs, awake and glad, and everybody can see her; then she flies a
// golden bow, and watches the others from up there.

const greets = 28;
const bow: Way = {
  0: [-71, -54, 0.86],
  12: [-71, -62, 0.86],
  [greets]: [-71, -54, 0.86],
  [greets + 7]: [-77, -51, 0.85, -4],
  [greets + 14]: [-60, -124, 0.78, 6],
  // Her crown stays in the picture.
  [greets + 22]: [6, -200, 0.76, 16],
  [greets + 30]: [112, -230, 0.7, 20],
  [greets + 37]: [214, -222, 0.67, 8],
  [greets + 43]: [228, -176, 0.68, -8],
  [greets + 50]: hangs,
};
/** Gold hangs in the air where she has been. */
const golden = times(18, (index): Layer => {
  const from = greets + 10 + 2 * index;
  const [x, y] = along(bow, from) as [number, number];
  const keys = { [from]: {}, [from + 30]: { y: y + 66, scale: 0.4, opacity: 0 } };
  return { show: 'gold-dust', centred: true, x, y: y + 40, scale: 1.9, from, to: from + 30, keys };
});
/** Thank you! One hand on her heart, and with the other one she blows Tivvy a kiss. */
const blows = 21;
const kisses = { head: { turn: 4, y: 2 }, ...arms([8, 108, 102], [24, 214, 220]) };
const blown = { head: { turn: -6, y: -1 }, ...arms([8, 108, 102], [84, 100, 96]) };
const kiss: Layer = {
  draw: [{ path: heart, fill: '#ff7fae', line: '#fff6c8', width: 2.4 }],
  x: -50,
  y: -78,
  scale: 0.4,
  from: blows,
  to: blows + 24,
  keys: {
    [blows + 5]: { x: -24, y: -84, scale: 1.5 },
    // Not over her face.
    [blows + 12]: { x: 20, y: -22, scale: 1.5 },
    [blows + 20]: { x: 80, y: 36, scale: 1.5 },
    [blows + 24]: { x: 86, y: 40, scale: 2.4, opacity: 0 },
  },
};
/** She waves for as long as Tivvy can see her. */
const waves = (turn: number) => ({ head: { turn: -5, y: -2 }, ...arms([-14, -24], [84, 132 + turn, 132 + 2 * turn]) });
/** One hand on her heart, and her feet trail behind her, pointed. */
const floats = (up: number): Pose => ({
  body: { y: -up, turn: 7 },
  head: { turn: -3, y: 4 },
  ...arms([8, 106, 100], [26 + up, 34 + up, 20]),
  ...legs([-8, -40, -70], [-2, -28, -60]),
});
clip('duvadTakesOff', {
  layers: pose(
    duvadFlying,
    {},
    {
      0: stretched,
      5: stretched,
      13: kisses,
      [blows - 2]: kisses,
      [blows + 3]: blown,
      [blows + 9]: blown,
      ...toAndFro(blows + 14, greets + 41, 5, waves(-18), waves(18)),
      [greets + 49]: floats(-3),
    },
    { [greets + 7]: {}, [greets + 16]: legs([-10, -26], [-8, -22]) },
  ),
});
clip('duvadWatches', {
  layers: pose(
    duvadFlying,
    { eyes: { show: duvadLooksAside }, mouth: still(mouths.duvad.smiling) },
    toAndFro(0, 60, 15, floats(-3), floats(5)),
  ),
});
flies('duvadAwake', {
  shows: { 0: 'duvadTakesOff', [greets + 50]: { show: 'duvadWatches', ...free } },
  way: bow,
  turns: [0, greets + 40],
  layers: [kiss, ...golden],
  scripts: { [greets + 12]: sounds('FairyFly_Frondisel'), [greets + 75]: stopHere },
});
