// Tivvy and the television: she presses the remote control, is sad about the same old cartoon, and laughs at the dancing
// fairy.

import { bookOf } from '../../../../../audio/lines.ts';
import type { Script } from '../../../../kit/plan.ts';
import type { Act } from '../../../characters/act.ts';
import { says, turnedOver } from '../../../characters/acts.ts';
import { doing } from '../../../characters/doing.ts';
import { feels } from '../../../characters/feelings.ts';
import type { Moves } from '../../../characters/figure.ts';
import { turnedHand } from '../../../characters/hands.ts';
import { turnedMouth } from '../../../characters/mouths.ts';
import { pose } from '../../../characters/rig.ts';
import { after } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { inBed } from './bed.ts';
import { sitting, withRemote } from './turned.ts';

/** Each press shows another programme, by the label of the pose in which she presses. */
const presses = ['remote', 'change_channel', 'close_tv'];

const press: Script = (_, game) => {
  const tivvy = inBed(game);
  if (!tivvy) return;
  // The label remote gives 1, change_channel 2 and close_tv 3. A label that is not in the list
  // gives -1 + 1 = 0: the set goes to 0, the old sounds stop and no new one starts.
  const programme = presses.indexOf(tivvy.label) + 1;
  game.currentStep!.part('tv').stopAt(programme);
  game.playSound('RemoteBtn_Frondisel');
  // All three stop before one starts, so no two programmes sound at once. Each new sound is kept
  // on the game, or the next press would have nothing to stop.
  for (const sound of [game.tv1SND, game.tv2SND, game.ingame1MSC]) game.stopSound(sound);
  if (programme === 1) game.tv1SND = game.playSound('TV1_Frondisel', true);
  if (programme === 2) game.tv2SND = game.playSound('TV2_Frondisel', true);
  if (programme === 3) {
    game.ingame1MSC = game.playSound('IngameSound1_Frondisel', true);
    game.ingame1MSC.volume = 0.7;
  }
};

const pressed: Script = (me, game) => {
  const tivvy = inBed(game);
  if (!tivvy) return;
  // The clip halts on its last frame first. If it went round again, frame 15 would press the
  // button once more.
  me.stop();
  if (tivvy.label === 'remote') tivvy.stopAt('tv');
  else if (tivvy.label === 'close_tv') game.remoteDone();
  else {
    // Any label other than remote and close_tv ends up here; among the presses that is
    // change_channel.
    game.isHappy = true;
    game.laughSND = game.playSound('LaughSound_Frondisel', true);
    tivvy.stopAt('laugh_tv');
  }
};

const aiming: Moves[number] = {
  rightArm: { turn: 12 },
  rightForearm: { turn: 25 },
  rightHand: { turn: 25 },
  head: { turn: 7 },
  body: { scaleY: 1.02 },
};
// One clip serves all three presses, and the label of the bed clip tells them apart. At 15 her
// forearm dips from 25 to 12 and the hand changes its shape, on the same frame on which press
// runs. The empty poses at 0 and 26 let it join the resting pose on both sides.
clip('bodyBaby343remote', () => ({
  layers: pose(
    withRemote,
    { lips: { 8: 5 }, rightHand: { 15: 26, 20: turnedHand.remote } },
    { 0: {}, 8: aiming, 15: { rightForearm: { turn: 12 }, head: { turn: 3.5 } }, 20: aiming, 26: {} },
  ),
  scripts: { 15: press, 26: pressed },
}));

// Two rounds of 17 frames, 34 ticks in all, pass before she complains.
clip('bodyBaby34no', () => ({
  layers: pose(withRemote, feels(withRemote, 'sad'), {
    5: { head: { turn: -7, x: -6 }, leftBunch: { turn: -14 }, rightBunch: { turn: -12 } },
    12: { head: { turn: 4, x: 3 }, leftBunch: { turn: 10 }, rightBunch: { turn: 8 } },
    16: {},
  }),
  scripts: { 16: after(2, (game) => inBed(game)?.stopAt('same_cartoon')) },
}));

const does = doing(sitting);
/** Her bubble opens over the pillow. */
const overPillow = { book: bookOf.tivvyInBed, letters: 43 } as const;

/** She throws up her free hand; the other one goes on pointing at the television. */
const { rightArm, rightForearm, rightHand, ...freeSide } = says.height;
/**
 * The turns of 40, 84 and 96 stay close to the 32, 72 and 82 of withRemote, so the remote control
 * hardly moves. Without hands of its own, the act leaves the shapes of her left hand to the looks
 * below.
 */
const complains: Act = {
  ...says,
  takes: [5, 12, 12],
  hands: undefined,
  height: { ...freeSide, rightArm: { turn: 40 }, rightForearm: { turn: 84 }, rightHand: { turn: 96 } },
};
does('bodyBaby34Every', {
  build: withRemote,
  frames: 83,
  acts: [[complains, 20, 70]],
  feels: 'sad',
  looks: { leftHand: { 14: turnedHand.complaining, 82: turnedHand.near }, lips: turnedMouth.unhappy },
  says: {
    ...overPillow,
    line: 'EveryTimeSameCartoon_Frondisel',
    at: [150, -66],
    to: [150, -50],
    shown: [8, 14, 75, 82],
    voice: 17,
  },
  done: (game) => game.everyTimeSameCartoonShown(),
});

/** Her arms already dance it, up on one side and then on the other. */
const dances: Act = {
  takes: [2, 6, 8],
  height: {
    head: { turn: -10 },
    body: { turn: 6 },
    rightBunch: { turn: 30 },
    leftBunch: { turn: 30 },
    rightArm: { turn: 60 },
    rightForearm: { turn: 130 },
    rightHand: { turn: 150 },
    leftArm: { turn: 10 },
    leftForearm: { turn: 80 },
    leftHand: { turn: 90 },
  },
};
// Set afterwards, because it is made from the act itself, which cannot be read before it exists.
// Only the heights of the mirrored act are taken.
dances.holds = { by: turnedOver(dances).height, away: 8, back: 8 };
does('bodyBaby34thisstep', {
  frames: 74,
  acts: dances,
  feels: 'delighted',
  looks: { rightHand: { 8: turnedHand.knowing, 66: turnedHand.far } },
  says: {
    ...overPillow,
    line: 'ThisStepIKnowWell_Frondisel',
    at: [136, -80],
    to: [152, -54],
    shown: [1, 8, 65, 73],
    voice: 11,
  },
  done: (game) => game.danceWatchDone(),
});
