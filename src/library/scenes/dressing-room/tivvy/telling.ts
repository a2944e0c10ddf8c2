// What Tivvy says in the dressing room: she asks for a flower, admires herself in the mirror, and thanks the child.

import type { Plan, Script } from '../../../../kit/plan.ts';
import type { Call } from '../../../calls.ts';
import { type Act, acting } from '../../../characters/acting.ts';
import { laughs, says, thanks } from '../../../characters/acts.ts';
import { feltClips } from '../../../characters/feelings.ts';
import { hand } from '../../../characters/hands.ts';
import { type Move, type Moves, type Part, pose, still } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import type { Said } from '../../../text/speaking.ts';

// In the mirror

const last = 26;
/** She lifts the mirror beside her face and turns one cheek to it, then the other. */
const lifted: Record<string, Move> = {
  rightArm: { turn: 30 },
  rightForearm: { turn: 150 },
  rightHand: { turn: 262, scale: 1.5 },
};
const looking = { name: 'eyes', show: 'Eyefrontblinkmlookrightcopy' };
const admires: Moves = {
  0: {},
  6: { ...lifted, head: { turn: -3.2, y: -2 }, dress: { y: -1.5 } },
  13: { ...lifted, head: { turn: -9, x: -4, y: -3 }, dress: { y: -1.5 } },
  20: { ...lifted, head: { turn: 6, x: 2, y: -2 }, dress: { y: -0.8 } },
  [last]: {},
};

clip('bodyBabytopwowmirror', () => ({
  layers: [
    {
      show: 'Symbol5copy3',
      x: 96,
      y: -20,
      scale: 0.2,
      opacity: 0,
      from: 5,
      to: 21,
      keys: { 5: {}, 13: { x: 150, y: -90, scale: 0.8, opacity: 1 }, 21: { x: 166, y: -124, scale: 1, opacity: 0 } },
    },
    ...pose(
      dressed,
      {
        eyes: { ...looking, shows: { 5: { show: feltClips('delighted').eyes }, 21: looking } },
        lips: {
          shows: {
            6: { name: 'lips1', show: 'Babymouth_wow' },
            13: { name: 'lips2', show: 'Babymouth_laughing' },
            20: { name: 'lips', show: 'Babymouth_normal' },
          },
        },
        rightHand: { shows: { 3: still(hand.inMirror), 23: still(hand.resting) } },
      },
      admires,
    ),
  ],
  scripts: {
    5: sounds('Wow_Frondisel'),
    [last]: ends((game) => game.wowInMirror()),
  },
}));

// Her lines, all of one length

const laughing: Part = { show: 'Babymouth_laughing' };
/** Two clips of hers name their mouths, so that both can be found. */
const talking = (...names: readonly string[]): Part => ({
  ...laughing,
  shows: {
    7: { name: names[0], show: names.length > 1 ? 'Babymouth_normal' : 'Babymouth_normal_sync' },
    13: { name: names.at(-1), show: 'Babymouth_normal_sync', mode: 'own' },
    45: { name: 'lips', ...laughing },
  },
});

type Place = Pick<Said, 'at' | 'letters'>;
type Spoken = Pick<Said, 'line' | 'at' | 'letters' | 'keep'>;

function tells(name: string, act: Act, lips: Part, says: Spoken | null, done: Call, scripts: Plan['scripts'] = {}) {
  clip(name, () =>
    acting(dressed, {
      frames: 53,
      acts: [[act, 13, 42]],
      looks: { lips },
      ...(says && { says: { ...says, book: 'textbpppp', shown: [9, 13, 44, 50], voice: 10 } }),
      scripts,
      done: (game) => game[done](),
    }),
  );
}
/** Her head reaches up to the ceiling, so her words stand beside it. */
const left: Place = { at: [-100, -62], letters: 30 };
const right: Place = { at: [100, -44], letters: 27 };

tells(
  'bodyBabyThankyouuser',
  thanks,
  talking('lips_1', 'lips_2'),
  { ...left, line: 'ThanxSound_Frondisel' },
  'tivvySaidThanx',
);
tells('bodyBabymakeup', laughs, talking('lips_1'), { ...right, line: 'ThanxForMakeup_Frondisel' }, 'tivvySaidThanx');

/** She does not ask twice at once. */
const silent: Script = (_me, game) => game.stopSound(game.clickOnflowerSND);
const please = 'PleaseClickOnFlower_Frondisel';
tells(
  'bodyBabyPlease',
  says,
  talking('lips_1'),
  { ...right, line: please, keep: 'clickOnflowerSND' },
  'plzClickOnFlower',
  { 0: silent },
);
/** When she has been given something already, her voice is enough. */
tells('bodyBabyPlease_without_txt', says, talking('lips_1'), null, 'plzClickOnFlower', {
  0: silent,
  10: (_me, game) => {
    game.clickOnflowerSND = game.playSound(please);
  },
});
