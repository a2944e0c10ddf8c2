// Tivvy's morning, the end of the game: she wakes, tells of her lovely dream and laughs.

import { bookOf } from '../../../../../audio/lines.ts';
import { heldAs } from '../../../characters/act-moves.ts';
import { laughs } from '../../../characters/acts.ts';
import { inStep, type Moves, type Part, still } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { moodsOf } from '../../../characters/moods.ts';
import { mouth } from '../../../characters/mouths.ts';
import { bareEyes } from '../../../characters/pairs-of-eyes.ts';
import { both, pose, toAndFro } from '../../../characters/rig.ts';
import { again, ends, sounds, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { ticksOf } from '../../../text/lengths.ts';
import { speaking } from '../../../text/speaking.ts';
import { inBed } from './bed.ts';
import { drawnUp, lyingDown, tuckedIn, upright } from './front.ts';

const yawning: Moves[number] = {
  head: { turn: 4.1, y: -10 },
  lips: { scale: 1.7 },
  rightForearm: { turn: -45 },
  rightHand: { turn: -45 },
};
clip('bodyBabyeyeopenlookgrandapa', () => ({
  layers: pose(
    tuckedIn,
    {
      eyes: { 38: { show: bareEyes.up, ...inStep(7) }, 41: inStep() },
      lips: { 13: mouth.wow, 41: mouth.closed },
    },
    { 9: { head: { x: 2, y: -2 } }, 21: yawning, 36: yawning, 48: {}, 54: {} },
  ),
  scripts: {
    13: sounds('YawnSound_Frondisel', 'yawnSND'),
    54: ends((game) => inBed(game)?.stopAt('lovely_dream')),
  },
}));

const line = 'SuchALovelyDreamItWas_Frondisel';
const spoken = ticksOf(line) + 4;
/** Her lips talk on by themselves while she repeats what her hands do, and rest when all is said. */
clip('lipsOfHerDream', {
  layers: [
    { show: 'Babymouth01lipsyn_1', to: spoken - 1 },
    { show: 'Babymouth01_1', ...still(mouth.closed), from: spoken },
  ],
  scripts: { [spoken]: stopHere },
});

/** Her hands lie on her heart while she rocks from side to side. */
const dreamily = (side: number): Moves[number] => ({
  ...both('Arm', { turn: 20 }),
  ...both('Forearm', { turn: -42 }),
  rightHand: { turn: -62 },
  leftHand: { turn: 62 },
  body: { turn: side * 3 },
  head: { turn: side * 8 },
  cover: { y: 6 },
});

/** She sits up out of her pillow, the blanket slides down, and in the end she bursts out laughing. */
const underBlanket = { ...lyingDown, cover: drawnUp };
clip('bodyBabyyawningcopy3', () =>
  speaking({
    frames: 64,
    labels: { repeatA: 22, ghvh1: 23 },
    layers: pose(
      upright,
      {
        lips: { 16: 'lipsOfHerDream', 55: { show: 'Babymouth01_1', ...still(mouth.closed) } },
        // They come out from under the blanket.
        ...both('Forearm', { from: 7 }),
        ...both('Hand', { from: 7, shows: { 12: hand.admiring } }),
      },
      {
        0: underBlanket,
        3: { ...underBlanket, head: { ...lyingDown.head, turn: -48 } },
        10: { head: { turn: 6, y: -6 }, body: { scaleY: 1.04 }, cover: { y: 6 } },
        ...toAndFro(22, 54, 16, dreamily(1), dreamily(-1)),
        63: heldAs(upright, laughs, 0.7),
      },
    ),
    says: {
      book: bookOf.tivvy,
      line,
      at: [70, -80],
      to: [86, -54],
      letters: 39,
      shown: [11, 16, 55, 61],
      voice: 20,
      mirrored: true,
    },
    scripts: { 54: again('repeatA', 3) },
    done: (game) => game.lovelyDream(),
  }),
);

/** They rise behind her, or they would dot her face. */
const balloons = (x: number, y: number, scale: number, turn: number): Part => ({
  show: 'Heart001',
  x,
  y,
  scale,
  turn,
  behind: 'shadow',
});
clip('bodyBabyyawningcopy5', () => ({
  frames: 13,
  ...moodsOf(upright).laughing({
    ...both('Hand', hand.reaching),
    hearts1: balloons(205, 30, 1.25, 6),
    hearts2: balloons(170, 60, 0.9, -8),
    hearts3: balloons(-215, 20, 1.15, 10),
    hearts4: balloons(-190, 80, 0.8, -6),
  }),
}));
