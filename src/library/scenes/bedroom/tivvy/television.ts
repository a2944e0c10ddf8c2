// Tivvy and the television: she presses the remote control, is sad about the same old cartoon, and laughs at the dancing
// fairy.

import type { Script } from '../../../../kit/plan.ts';
import { feels } from '../../../characters/feelings.ts';
import { turnedHand } from '../../../characters/hands.ts';
import { turnedMouth } from '../../../characters/mouths.ts';
import { type Moves, pose, still, sway, toAndFro } from '../../../characters/rig.ts';
import { after } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { ticksOf } from '../../../text/lengths.ts';
import { speaking, talks } from '../../../text/speaking.ts';
import { headInPieces } from './face.ts';
import { inBed } from './in-bed.ts';
import { middleOfFace, sitting, withRemote } from './sitting.ts';

const aiming: Moves[number] = {
  farArm: { turn: 12 },
  farForearm: { turn: 25 },
  farHand: { turn: 25 },
  face: { turn: 7 },
  body: { scaleY: 1.02 },
};

/** What each press shows, by the label of the pose in which she presses. */
const programmes: Record<string, number> = { remote: 1, change_channel: 2, close_tv: 3 };

const press: Script = (_, game) => {
  const tivvy = inBed(game);
  if (game.currentLevel !== 1 || !tivvy) return;
  const television = game.currentStep!.part('tv');
  game.playSound('RemoteBtn_Frondisel');
  game.stopSound(game.tv1SND);
  game.stopSound(game.tv2SND);
  const programme = programmes[tivvy.label];
  if (programme) television.stopAt(programme);
  if (television.frame === 1) game.tv1SND = game.playSound('TV1_Frondisel', true);
  if (television.frame === 2) game.tv2SND = game.playSound('TV2_Frondisel', true);
  if (television.frame === 3) {
    game.ingame1MSC = game.playSound('IngameSound1_Frondisel', true);
    game.ingame1MSC.volume = 0.7;
  } else game.stopSound(game.ingame1MSC);
};

const pressed: Script = (me, game) => {
  const tivvy = inBed(game);
  if (game.currentLevel !== 1 || !tivvy) return;
  me.stop();
  if (tivvy.label === 'remote') tivvy.stopAt('tv');
  else if (tivvy.label === 'change_channel') {
    game.currentStep!.part('remote1').visible = true;
    game.isHappy = true;
    game.laughSND = game.playSound('LaughSound_Frondisel', true);
    tivvy.stopAt('laugh_tv');
  } else if (tivvy.label === 'close_tv') game.remoteDone();
};

clip('bodyBaby343remote', () => ({
  layers: pose(
    withRemote,
    { mouth: { shows: { 8: still(5) } }, farHand: { shows: { 15: still(26), 20: still(turnedHand.remote) } } },
    {
      0: { farForearm: { turn: 8 }, farHand: { turn: 8 } },
      8: aiming,
      15: { farArm: { turn: 8 }, farForearm: { turn: 14 }, farHand: { turn: 8 }, face: { turn: 3.5 } },
      20: aiming,
      26: {},
    },
  ),
  scripts: { 15: press, 26: pressed },
}));

clip('bodyBaby34no', () => ({
  layers: pose(
    withRemote,
    { ...headInPieces(...middleOfFace), mouth: { start: turnedMouth.unhappy } },
    sway(8, 16, {
      face: { turn: -2, x: -5 },
      nearBunch: { turn: -6 },
      farBunch: { turn: -6 },
      body: { x: -0.8 },
    }),
  ),
  scripts: { 16: after(2, (game) => inBed(game)?.stopAt('same_cartoon')) },
}));

const complaining: Moves[number] = {
  face: { turn: 3 },
  nearArm: { turn: 10 },
  nearForearm: { turn: 45 },
  nearHand: { turn: 60 },
};
const sighing: Moves[number] = {
  face: { turn: -6, x: -4, y: 3 },
  body: { scaleY: 0.98 },
  nearArm: { turn: 4 },
  nearForearm: { turn: 62 },
  nearHand: { turn: 84 },
  nearBunch: { turn: 14 },
  farBunch: { turn: 12 },
};
const sameAgain = 'EveryTimeSameCartoon_Frondisel';
clip('bodyBaby34Every', () =>
  speaking({
    frames: 83,
    layers: pose(
      withRemote,
      {
        eyes: feels(withRemote, 'sad').eyes!,
        mouth: talks({ ...sitting.mouth, start: turnedMouth.unhappy }, 17, 17 + ticksOf(sameAgain)),
        nearHand: { shows: { 14: still(turnedHand.complaining), 82: still(turnedHand.near) } },
      },
      {
        8: { face: { turn: -11, y: 4 }, farArm: { turn: 15 }, farForearm: { turn: 85 }, farHand: { turn: 100 } },
        ...toAndFro(14, 75, 10, complaining, sighing),
        82: {},
      },
    ),
    says: {
      book: 'textbpp',
      line: sameAgain,
      at: [150, -66],
      to: [150, -50],
      pivot: [91.7, 80.4],
      size: 1.62,
      shown: [8, 14, 75, 82],
      voice: 17,
    },
    done: (game) => game.everyTimeSameCartoonShown(),
  }),
);

clip('bodyBaby34laugh', () => ({
  layers: pose(
    sitting,
    feels(sitting, 'laughing'),
    sway(6, 12, {
      face: { turn: 8, y: -3 },
      nearBunch: { turn: 18 },
      farBunch: { turn: 14 },
      nearArm: { y: -4, turn: 10 },
      farArm: { y: -4, turn: -10 },
      body: { turn: 3, scaleY: 1.04 },
    }),
  ),
}));

const sure: Moves[number] = {
  face: { turn: 6 },
  farArm: { turn: 30 },
  farForearm: { turn: 125 },
  farHand: { turn: 130 },
};
/** Her arms already dance it. */
const dancing: Moves[number] = {
  face: { turn: -5, x: 4 },
  body: { turn: 4, y: -2 },
  farArm: { turn: 12 },
  farForearm: { turn: 70 },
  farHand: { turn: 60 },
  nearArm: { turn: -24 },
  nearForearm: { turn: -70 },
  nearHand: { turn: -80 },
  nearBunch: { turn: 20 },
  farBunch: { turn: 16 },
};
const iKnow = 'ThisStepIKnowWell_Frondisel';
clip('bodyBaby34thisstep', () =>
  speaking({
    frames: 74,
    layers: pose(
      sitting,
      {
        eyes: feels(sitting, 'delighted', 4, 66).eyes!,
        mouth: talks(sitting.mouth, 11, 11 + ticksOf(iKnow)),
        farHand: { shows: { 8: still(turnedHand.knowing), 66: still(turnedHand.far) } },
      },
      { ...toAndFro(8, 65, 8, sure, dancing), 73: {} },
    ),
    says: {
      book: 'textbpp',
      line: iKnow,
      at: [136, -80],
      to: [152, -54],
      pivot: [91.7, 80.4],
      size: 1.62,
      shown: [1, 8, 65, 73],
      voice: 11,
    },
    done: (game) => game.danceWatchDone(),
  }),
);
