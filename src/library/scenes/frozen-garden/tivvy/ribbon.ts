// Tivvy dances with a ribbon. It winds out towards Vir in lively loops, like a hand that is held out to her: from one foot to the
// other, then in a leap, and once more on one leg.

import { times } from '../../../../kit/list.ts';
import { radians } from '../../../../kit/matrix.ts';
import type { Script } from '../../../../kit/plan.ts';
import { aside, feet, type Limbs, type Steps, stands, to, widthAfter } from '../../../characters/dancing.ts';
import { hand } from '../../../characters/hands.ts';
import type { At } from '../../../characters/reach.ts';
import { type Point, ribbonEnd, ribbonInHand, silk } from '../../../characters/ribbon.ts';
import { evenly, everyFrame } from '../../../keys.ts';
import { again, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { danced, laughs } from './dances.ts';
import { does } from './figure.ts';

/** Her hand is there, and the stick points so: 180 is to Vir, less is down. The ribbon is tied to its tip, and hangs in the air
 * as it is drawn, however the stick is turned. */
const holds = (x: number, y: number, way: number) => ({
  rightHand: [x, y, way] as const,
  ribbon: { turn: 0 },
});

const dips = (...limbs: readonly Limbs[]) => to(0, -62, 0, feet([-26, 215, 40], [24, 215, -18]), ...limbs);
const atRest = stands(holds(-58, 116, 110));
const high = to(24, -100, 8, holds(-112, -66, 222), { rightFoot: [-70, 196, 50], leftHand: [146, 44, -90] });
const sinks = dips(holds(-134, 28, 178), { leftHand: [124, 70, -60] });
const low = to(-24, -96, -8, holds(-128, 104, 140), { leftFoot: [72, 196, -40], leftHand: [112, -62, -150] });

const inTheAir = feet([-72, 150, 60], [86, 146, -50]);
/** One foot points at the other calf. */
const onOneLeg = (x: number, ribbon: Limbs) =>
  to(x, -98, x / 3, ribbon, { rightFoot: [12, 184, -26], leftHand: [150, 40, -110] });

/** From one wave to the next. */
const [ribbonA, wave] = [35, 15];
const steps: Steps = {
  0: atRest,
  5: dips(holds(-90, 112, 130)),
  ...Object.fromEntries(
    [12, 27, 42].flatMap((frame) => [
      [frame, low],
      [frame + 4, sinks],
      [frame + 8, high],
      [frame + 11, sinks],
    ]),
  ),
  57: dips(holds(-126, 100, 138), { leftHand: [96, 104] }),
  61: aside(-8, to(-8, -112, -3, holds(-138, 8, 184), feet([-64, 190, 40], [56, 190, -30]), { leftHand: [126, 20] })),
  65: aside(-18, to(-14, -158, -6, holds(-122, -106, 228), inTheAir, { leftHand: [126, -60, -150] })),
  70: aside(-26, dips(holds(-134, 30, 180), { leftHand: [124, 70, -60] })),
  75: aside(-18, to(0, -98, 0, holds(-120, 90, 140), { leftHand: [118, -40, -150] })),
  78: aside(-8, to(18, -98, 6, holds(-134, 10, 184), { rightFoot: [-24, 190, 10], leftHand: [140, 0, -130] })),
  82: onOneLeg(36, holds(-104, -72, 226)),
  88: onOneLeg(42, holds(-112, -46, 204)),
  92: onOneLeg(36, holds(-104, -72, 226)),
  98: to(12, -84, 4, holds(-124, 76, 150), { leftHand: [104, 90] }),
  104: atRest,
};

const stick = 85;
/** Where its tip is, across and down, on the told frames. */
const tip = [Math.cos, Math.sin].map((part, side) =>
  Object.fromEntries(
    Object.entries(steps).map(([frame, { rightHand }]) => {
      const held = rightHand as At;
      return [frame, held[side]! + stick * part(radians(held[2]!))];
    }),
  ),
);
/** Looked up again and again, for each piece of the ribbon. */
const ties = times(105, (frame) => tip.map((told) => evenly(told, frame)));
const tiedAt = (frame: number) => {
  const [from, to] = [ties[Math.floor(frame)] ?? ties.at(-1)!, ties[Math.ceil(frame)] ?? ties.at(-1)!];
  return [0, 1].map((side) => from[side]! + (to[side]! - from[side]!) * (frame % 1));
};
/** No corner of her way is sharp; and before her wave comes the same wave. */
const passed = (frame: number, ago: number, soft: number) => {
  const near = [-3, -2, -1, 0, 1, 2, 3].map((more) => {
    const then = frame - ago + more * soft;
    return tiedAt(Math.max(0, frame >= ribbonA && then < ribbonA ? then + wave : then));
  });
  return [0, 1].map((side) => near.reduce((sum, place) => sum + place[side]!, 0) / near.length);
};
/** It lies in the air where the stick has been, and is blown towards Vir. When she turns round, it is wound about her, and only
 * its beginning can be seen; at the end she winds it up. */
const [long, turned, wound] = [24, 76.5, 102];
/** Where it is tied it goes with the stick, and soon as it likes. */
const freely = (ago: number) => 1 - Math.exp(-ago / 3);
/** Her wrist goes round, too, and winds it like a spring. With each wave, two of its loops run out to its end and grow wider. */
const loops = 4;
const winds = (frame: number, ago: number) => {
  const round = 2 * Math.PI * ((2 * frame) / wave - (loops * ago) / long);
  const wide = 30 * freely(ago) * (0.75 + (0.5 * ago) / long);
  return [wide * Math.sin(round), -wide * Math.cos(round)];
};
const follows = (frame: number): Point[] => {
  const now = tiedAt(frame);
  const unwound = 5 + 6 * Math.max(0, Math.abs(frame - turned) - 3.5);
  const free = Math.max(0, Math.min(frame, long, unwound, (wound - frame) * 2));
  return times(4 * long, (piece) => {
    const ago = (free * (piece + 1)) / (4 * long);
    const [was, loop] = [passed(frame, ago, Math.min(1, ago / 6)), winds(frame, ago)];
    const [x, y] = [0, 1].map((side) => (was[side]! - now[side]!) * 0.4 * freely(ago) + loop[side]!);
    return [ribbonEnd.x + x! - 15 * ago, ribbonEnd.y + y! - ago];
  });
};
clip('ribbon in waves', () => {
  const drawn = (frame: number) => silk(follows(frame));
  return { layers: [{ draw: drawn(0), keys: everyFrame(0, 104, (frame) => ({ draw: drawn(frame) })) }] };
});

/** Once about herself, and the ribbon with her. */
const turnsRound =
  (frame: number): Script =>
  (me) => {
    me.scaleX = widthAfter((frame - 70) / 12);
  };

does('bodyBabyRibbonadd', {
  frames: 105,
  labels: { ribbonA },
  looks: {
    leftLeg: { show: 'B_leg1_step4' },
    lips: laughs(10, 98, 'Babymouth_laughing1'),
    rightHand: hand.ribbonStick,
    leftHand: { 5: hand.dancing, 101: hand.resting },
    ribbon: { ...ribbonInHand.ribbon, show: 'ribbon in waves', turn: 0, behind: 'rightHand' },
  },
  steps,
  scripts: {
    29: sounds('RibbonMove_Frondisel', 'ribbonMoveSND', true),
    [ribbonA + wave]: (me, game) => {
      again('ribbonA', 3)(me, game);
      if (game.loopCntH === 0) game.stopSound(game.ribbonMoveSND);
    },
    ...everyFrame(71, 82, turnsRound),
    53: sounds('RibbonSwing_Frondisel', 'ribbonSND'),
  },
  done: danced,
});
