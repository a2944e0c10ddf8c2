// An umbrella comes out of the light, so low that it can be seen whole, and sinks down to Tivvy. She catches it and holds it over
// herself. Then she dances under it: it turns, and round it the snow becomes petals. At last she opens her hand, and it floats off.

import { turnedBy } from '../../../../kit/matrix.ts';
import type { Script } from '../../../../kit/plan.ts';
import { aside, feet, type Steps, stands, to, widthAfter } from '../../../characters/dancing.ts';
import { feltClips } from '../../../characters/feelings.ts';
import { inStep, type Part } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { laughingMouth } from '../../../characters/mouths.ts';
import { paintedEyes } from '../../../characters/pairs-of-eyes.ts';
import { both } from '../../../characters/rig.ts';
import { everyFrame, turnByTurn } from '../../../keys.ts';
import { again, goesOn, sounds, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { chucklesOnce } from './dances.ts';
import { does } from './figure.ts';

clip('umbrella turns', {
  pages: ['_577', ...[1, 2, 3, 4, 5].map((turned) => `umbrella turned ${turned}`)].map((show) => ({
    show,
    centred: true,
    scale: 0.3,
  })),
});

/** Her fist is round its handle, whatever her arm does, and its stick is before her hair: so everybody sees who holds it. */
const umbrella: Part = {
  show: 'umbrella1',
  mode: 'single',
  scale: 2.7,
  pivotX: -14,
  pivotY: 44.4,
  x: -53.5,
  y: 132,
  rides: 'rightHand',
  behind: 'rightHand',
};
/** The handle is there, and the stick leans so far to her left. In its picture it leans already. */
function holds(x: number, y: number, leans: number) {
  const wrist = turnedBy({ x: 0, y: -14.3 }, leans + 90);
  return { umbrella: { turn: leans - 12 }, rightHand: [x + wrist.x, y + wrist.y, leans + 104] } as const;
}
const overHer = holds(-102, -62, 19);
const under = stands(overHer);

clip('Eyefrontblinkmcopy', () => ({ layers: [{ show: feltClips('amazed').eyes }], frames: 40 }));

/** Is it for me? */
const reaches = (x: number, y: number) => ({ rightHand: [x, y, 150], leftHand: [92, 60] }) as const;
does('bodyBabyUmbrellacopy', {
  frames: 46,
  looks: {
    eyes: { 11: { name: 'eyes_1', show: 'Eyefrontblinkmcopy' }, 25: { name: 'eyes', show: paintedEyes.ahead } },
    lips: {
      0: { name: 'lips', show: laughingMouth },
      7: feltClips('amazed').lips,
      25: { name: 'lips', show: laughingMouth },
    },
    umbrella,
    rightHand: { 9: hand.reaching, 20: hand.fist },
    leftHand: { 9: hand.dancing, 40: hand.resting },
  },
  steps: {
    0: stands({ umbrella: { at: [-180, -196, -24], scale: 2.2, opacity: 0 } }),
    9: to(12, -84, 9, reaches(-110, 30), { umbrella: { at: [-172, -132, -6], scale: 2.8, opacity: 1 } }),
    14: to(10, -98, 10, reaches(-138, -20), { umbrella: { at: [-170, -124, -10], scale: 2.7 } }),
    22: to(-4, -104, 5, reaches(-146, -40), { umbrella: [-148, -50, -12] }),
    24: to(-6, -100, 3, holds(-146, -36, 2)),
    29: to(-4, -77, -4, holds(-128, 0, 4)),
    36: to(4, -100, 4, holds(-106, -72, 21)),
    45: under,
  },
  scripts: { 4: sounds('HouseLightAppear_Frondisel'), 45: goesOn('umbrella_dance') },
});

const open = { leftHand: [126, 30, -120] } as const;
const high = { leftHand: [104, -84, -160] } as const;
/** In bent knees, the umbrella close over her. */
const dips = to(0, -60, 0, holds(-104, -38, 17), { leftHand: [104, 88] }, feet([-40, 215, 30], [40, 215, -12]));
/** The same at the end of a round and at the beginning of the next one, when all that swings hangs still. */
const gathers = { ...dips, ...both('Bunch', { turn: 0 }), dress: { turn: 0 } };
/** From one foot to the other, and the free one kicks. */
const hopsRight = aside(-20, to(-12, -116, -9, holds(-110, -96, 13), high, feet([-26, 190, 30], [104, 164, -60])));
const hopsLeft = aside(20, to(12, -116, 9, holds(-94, -96, 24), open, feet([-104, 164, 66], [26, 190, -20])));
/** On one leg, and her skirt flies. */
const twirls = to(0, -104, 0, holds(-86, -100, 21), high, { rightFoot: [10, 180, -20], dress: { flare: 0.3 } });
const leaps = to(0, -172, 0, holds(-106, -150, 19), high, feet([-98, 132, 70], [98, 132, -60]));
const triumphs = to(6, -102, 6, holds(-106, -92, 19), open, { leftFoot: [92, 190, -50] });
const turning: Part = { ...umbrella, show: 'umbrella turns', mode: 'own' };

/** At last she holds it up, and there she opens her hand. */
const handle = { x: -108, y: -92 };
const offers = stands(holds(handle.x, handle.y, 17));
/** Still turning, it floats back to where it came from, slowly at first, and from side to side. */
const afloat = (ticks: number) => {
  const sways = Math.sin(ticks / 9);
  return { x: handle.x - 18 * sways, y: handle.y - 4 * ticks - 0.18 * ticks ** 2, turn: 5 - 12 * sways };
};
const aloft = 50;
clip('umbrella floats', {
  layers: [{ ...turning, ...afloat(0), keys: everyFrame(1, aloft, afloat) }],
  scripts: { [aloft]: stopHere },
});

/** Between its first and its last frames she dances three times, each time something else. */
const [frames, playA, goesBack, letsGo] = [50, 16, 38, 43];
const dances: readonly Steps[] = [
  { 0: under, 5: dips, 10: hopsLeft, [playA]: dips, 21: hopsRight, 27: dips, 32: hopsLeft, [goesBack]: gathers },
  { [playA]: gathers, 21: twirls, 33: twirls, [goesBack]: gathers },
  { [playA]: gathers, 23: leaps, 25: leaps, 29: dips, 34: triumphs, 38: triumphs, [letsGo]: offers, 49: stands() },
];
const lastDance = 2 * frames;
/** Twice about herself, in the second dance. */
const turnsRound =
  (frame: number): Script =>
  (me, game) => {
    if (game.loopCntH === 1) me.scaleX = widthAfter((frame - 20) / 8);
  };

does('bodyBabyUmbrella', {
  frames,
  byTurns: { count: dances.length },
  labels: { playA },
  looks: {
    umbrella: { ...turning, to: lastDance + letsGo },
    floating: { show: 'umbrella floats', ...inStep(), from: lastDance + letsGo + 1, behind: 'rightHand' },
    rightHand: { 0: hand.fist, [lastDance + letsGo + 1]: hand.reaching, [lastDance + frames - 1]: hand.resting },
    eyes: { [lastDance + 20]: 'eyesLaughing', [lastDance + 34]: paintedEyes.ahead },
    lips: { show: laughingMouth },
    leftHand: { 5: hand.dancing, [lastDance + 45]: hand.resting },
  },
  steps: turnByTurn(frames, dances, (steps) => steps),
  scripts: {
    11: chucklesOnce,
    ...everyFrame(21, 36, turnsRound),
    [goesBack]: (me, game) => {
      if (game.loopCntH < 2) me.turnTo(game.loopCntH + 1);
      again('playA', 3)(me, game);
    },
  },
  done: (game) => game.umbrellaDanceDone(),
});

/** The same in the scene, over the place where she stands: it floats on while she looks after it, and somebody wakes in the ice. */
clip('umbrella flies off', {
  layers: [
    { show: 'umbrella floats', ...inStep(frames - letsGo - 1), x: 550, y: 277, scale: 0.403, from: 1, to: aloft },
  ],
  scripts: { 0: stopHere, [aloft + 1]: stopHere },
});
