// An umbrella comes down to Tivvy out of nowhere. She catches it, swings it out and in, and rests it on her shoulder. Then she
// dances with it, and the ice melts.

import type { Plan } from '../../../../kit/plan.ts';
import { at, dances, to } from '../../../characters/dancing.ts';
import { feltClips } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import type { Part } from '../../../characters/rig.ts';
import { shapes } from '../../../characters/telling.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { again, goesOn, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { chuckles } from './dances.ts';

/** She swings it before her, and rests it behind her head. */
const umbrella = (before: Part['shows'], behind: Part['shows']): Record<string, Part> => {
  const part: Part = { show: 'umbrella1', mode: 'single', x: 0, y: 0, scale: 2.7 };
  return { umbrella: { ...part, shows: before }, umbrellaBehind: { ...part, behind: 'leftBunch', shows: behind } };
};
/** The handle stands below and to the left of the picture's middle. */
const carries = (x: number, y: number, turn: number, more = {}) => {
  const angle = (turn * Math.PI) / 180;
  const [dx, dy] = [-57 * 0.8, 193 * 0.8];
  return {
    umbrella: at(x, y, turn, more),
    umbrellaBehind: at(x, y, turn, more),
    rightHand: at(x + dx * Math.cos(angle) - dy * Math.sin(angle), y + dx * Math.sin(angle) + dy * Math.cos(angle)),
  };
};
const leans = { rightFoot: at(-92, 212), leftFoot: at(-16, 212), shadow: at(-54, 235.4) };
const out = { ...leans, leftHand: at(22, 92) };
const onShoulder = carries(-38.6, -57.1, -30.7);

clip('Eyefrontblinkmcopy', () => ({ layers: [{ show: feltClips('curious').eyes }], frames: 40 }));

clip('bodyBabyUmbrellacopy', (): Plan => {
  const plan = dances(dressed, {
    frames: 46,
    looks: {
      eyes: {
        shows: { 11: { name: 'eyes_1', show: 'Eyefrontblinkmcopy' }, 25: { name: 'eyes', show: 'Eyefrontblinkm' } },
      },
      lips: { show: 'Babymouthnormal5' },
      ...umbrella({ 35: null }, { 0: null, 35: {} }),
      rightHand: shapes({ 0: hand.resting, 16: hand.reaching, 24: hand.fist }),
      leftHand: shapes({ 19: hand.dancing, 35: hand.resting }),
    },
    steps: {
      0: to(0, -81.5, 0, { umbrella: at(-181.2, -792.4, -14.1) }),
      11: to(19.3, -63.6, 10.5, { umbrella: at(-193, -637, -14.5) }),
      19: to(-77.5, -79.2, -13.5, { ...out, umbrella: at(-216.9, -329.3, -15), rightHand: at(-164.5, 62.7) }),
      23: to(-85, -77, -18.5, { ...out, umbrella: at(-233.5, -113.1, -15.6), rightHand: at(-167.7, 62.7) }),
      25: to(-79.9, -78.8, -15.6, { ...out, ...carries(-254.4, -78.1, -49.5) }),
      30: to(-87.1, -76.6, -19.7, { ...out, ...carries(-289.4, -45.9, -65.3) }),
      34: to(-40, -71, -6, { ...leans, ...carries(-181.2, -68.6, -44.1) }),
      39: to(19.3, -63.6, 10.5, carries(-18.6, -51.7, -23.4)),
      45: to(0, -81.5, 0, onShoulder),
    },
    scripts: {
      4: sounds('HouseLightAppear_Frondisel'),
      45: goesOn('umbrella_dance'),
    },
  });
  return plan;
});

clip('bodyBabyUmbrella', () =>
  dances(dressed, {
    frames: 50,
    labels: { playA: 16 },
    looks: {
      ...umbrella({ 0: null, 16: {}, 39: null }, { 16: null, 39: {} }),
      rightHand: shapes({ 0: hand.fist }),
      lips: { show: 'Babymouthnormal5' },
      leftHand: shapes({ 16: hand.dancing, 39: hand.resting }),
    },
    steps: {
      0: to(0, -81.5, 0, onShoulder),
      11: to(19.3, -63.6, 10.5, carries(-18.6, -51.7, -23.4)),
      16: to(-41, -73.3, -4.5, { ...leans, ...carries(-181.2, -68.6, -44.1) }),
      19: to(-77.5, -79.2, -13.5, { ...out, ...carries(-262.5, -67.5, -53.5) }),
      24: to(-87.1, -76.6, -19.7, { ...out, ...carries(-288.5, -46.4, -65.3) }),
      29: to(-79.9, -78.8, -15.6, { ...out, ...carries(-254.4, -78.1, -49.5) }),
      34: to(-87.1, -76.6, -19.7, { ...out, ...carries(-289.4, -45.9, -65.3) }),
      38: to(-41, -73.3, -4.5, { ...leans, ...carries(-181.2, -68.6, -44.1) }),
      43: to(19.3, -63.6, 10.5, carries(-18.6, -51.7, -23.4)),
      49: to(0, -81.5, 0, onShoulder),
    },
    scripts: {
      11: (_me, game) => {
        if (game.loopCntH === 0) chuckles(game);
      },
      38: again('playA', 3),
    },
    done: (game) => game.umbrellaDanceDone(),
  }),
);
