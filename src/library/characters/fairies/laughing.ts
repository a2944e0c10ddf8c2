// The six fairies laugh, each in a way of her own: `laughing.zazor(8)` goes up for eight frames and down for eight.
import type { Plan } from '../../../kit/plan.ts';
import type { Pose } from '../acting.ts';
import { type Part, still } from '../rig.ts';
import { dazozs, duvads, virs, virsFromTheFront, zavedas, zazors, zirs } from './acts.ts';
import { dazoz } from './dazoz.ts';
import { duvad } from './duvad.ts';
import { handsFirst, inMood } from './moods.ts';
import { laughing as aloud, feelings } from './mouths.ts';
import { vir } from './vir.ts';
import { virFront } from './vir-front.ts';
import { zaveda } from './zaveda.ts';
import { zazor } from './zazor.ts';
import { zir } from './zir.ts';

/**
 * Keyed by the names of a figure's parts, such as `eyes` and `mouth`.
 */
type Looks = Readonly<Record<string, Part>>;

/**
 * Names the clip as well as the frame, where a bare `still` gives only a frame.
 */
const lips = (show: string): Part => ({ show, ...still(feelings.laughing) });
/**
 * `more` is spread last and not merged: a `head` or `body` in it would replace the whole entry
 * here, lift included.
 */
const rocks = (turn: number, more: Pose = {}): Pose => ({
  head: { turn, y: -2 },
  body: { y: -1.6 },
  ...more,
});

/**
 * With `top` 8 the breath is [8, 16, pose]. Callers' `looks` come last, so an `eyes` or `mouth` of
 * theirs replaces that whole part.
 */
export const laughing = {
  zaveda: (top: number, looks: Looks = {}): Plan =>
    inMood(zaveda, zavedas.laughs, {
      looks: { eyes: { show: 'zavedaLaughingEyes' }, mouth: still(aloud), ...looks },
      breath: [top, 2 * top, rocks(-5)],
    }),
  // Her head tips farthest of them all, and her forearms turn by equal and opposite angles.
  zazor: (top: number, looks: Looks = {}): Plan =>
    inMood(zazor, zazors.laughs, {
      looks: { eyes: { show: 'zazorLaughingEyes' }, mouth: still(aloud), ...looks },
      breath: [top, 2 * top, rocks(-12, { leftForearm: { turn: -16 }, rightForearm: { turn: 16 } })],
    }),
  dazoz: (top: number, looks: Looks = {}): Plan =>
    inMood(dazoz, dazozs.laughs, {
      looks: { eyes: { show: 'dazozLaughingEyes' }, mouth: lips('dazozLips'), ...looks },
      breath: [top, 2 * top, rocks(-6, { leftArm: { turn: 8 } })],
    }),
  zir: (top: number, looks: Looks = {}): Plan =>
    inMood(zir, zirs.laughs, {
      looks: { eyes: { show: 'zirLaughingEyes' }, mouth: lips('zirLips'), ...looks },
      breath: [top, 2 * top, rocks(6, { leftArm: { turn: -6 } })],
    }),
  // `handsFirst` makes a reordered copy with her forearms and hands foremost, so `duvad` itself
  // keeps its order.
  duvad: (top: number, looks: Looks = {}): Plan =>
    inMood(handsFirst(duvad), duvads.laughs, {
      looks: { eyes: { show: 'duvadLaughingEyes' }, mouth: still(1), ...looks },
      breath: [top, 2 * top, rocks(-4)],
    }),
  // Frame numbers belong to each mouth: 3 is laughing for Vir, but worried for Duvad, who laughs
  // on 1.
  vir: (top: number, looks: Looks = {}): Plan =>
    inMood(vir, virs.laughs, {
      looks: { eyes: { show: 'virLaughingEyes' }, mouth: still(3), ...looks },
      breath: [top, 2 * top, rocks(-5)],
    }),
  // Seen from the front, her mouth has no laughing frame in `mouths.virFront`, so a picture of its
  // own stands in.
  virFromTheFront: (top: number, looks: Looks = {}): Plan =>
    inMood(virFront, virsFromTheFront.laughs, {
      looks: {
        eyes: { show: 'virFrontLaughingEyes' },
        mouth: { show: 'virLaughs', scaleX: 0.3, scaleY: 0.3, centred: true },
        ...looks,
      },
      breath: [top, 2 * top, rocks(5)],
    }),
};
