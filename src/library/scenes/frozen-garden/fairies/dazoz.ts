// Dazoz in the frozen garden. She comes and goes in long waves, and plays her piccolo when she has landed: it calls the animals
// into the garden, and later Tivvy claps to it.

import { times } from '../../../../kit/list.ts';
import type { Key, Layer, Script } from '../../../../kit/plan.ts';
import { oneNote, twoNotes } from '../../../art/interface.ts';
import { acting } from '../../../characters/acting.ts';
import { arms, dazozs } from '../../../characters/fairies/acts.ts';
import {
  dazoz,
  dazozFlying,
  dazozLooksAhead,
  dazozLooksAside,
  dazozRests,
  dazozSobs,
  dazozStands,
  dazozWaits,
  dazozWorries,
} from '../../../characters/fairies/dazoz.ts';
import { along, fading, flies, type Trail, type Way } from '../../../characters/fairies/flying.ts';
import { leaping } from '../../../characters/fairies/leaping.ts';
import { atHerMouth, atPiccolo, blows, notesRise } from '../../../characters/fairies/piccolo.ts';
import { fairyStates, waitingStates } from '../../../characters/fairies/states.ts';
import { inStep, type Looks, still } from '../../../characters/figure.ts';
import { after, ends, sounds, stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

const at = { x: 19.3, y: 0.7 };
const listens = 'dazoz among friends';
// The labels are also used from inside the flights: the way in with the piccolo ends by stopping
// at play_piccolo, and the way out reads go_out1 or go_out2 to know whom to tell. Rename them in
// both places.
fairyStates('Dazoz1', dazozStands, [
  ...waitingStates(dazozRests, dazozWorries, dazozSobs),
  { label: 'laugh', show: 'L_laugh' },
  { label: 'come_in1', show: 'trtrtrtvcopy2', at },
  { label: 'come_in2', show: 'trtrtrtvcopy2' },
  { label: 'fly_piccolo', show: 'trtrtrtvcopy', at },
  { label: 'go_out1', show: 'trtrtrtvcopy3', at },
  { label: 'go_out2', show: 'dazozLeavesHerFriends', at },
  { label: 'play_piccolo', show: 'L_normalplay' },
  { label: 'play_piccolo1', show: 'dazozPlaysForTivvy' },
  { label: 'look_zir2', show: listens },
  { label: 'look_duvad', show: listens },
  { label: 'look_baby1', show: listens },
  { label: 'marvels', show: 'dazoz marvels' },
]);

/** They stand close to her: she keeps her piccolo to herself. */
const amongFriends = { does: 'listens', but: arms([-4], [-16]), ticks: 25 } as const;
clip(listens, dazozWaits({ ...amongFriends, eyes: dazozLooksAside }));
clip('dazoz marvels', dazozWaits({ ...amongFriends, eyes: 'dazozLaughingEyes' }));
const sways = { body: { turn: -9 }, skirt: { turn: -5 }, head: { turn: -7, y: -2 }, ...arms([], [6]) };
/** Between two friends, she has her free hand at her waist. */
const laughing = arms([4, 124, 124], [6]);
clip('L_laugh', dazozWaits({ does: 'laughs', but: laughing, ticks: 14, moved: sways }));

const [rises, settles] = ['L_normalcopy3', 'L_normalcopy'];
/**
 * Both moves are built from the same standing and flying figure and share one height in the air.
 * They run to frame 14, and the flights below count on that length when they set their shadows and
 * their last frames.
 */
const { takesOff, lands } = leaping(dazoz, dazozFlying, dazozs);
const inTheAir = dazozs.rests.height;
const looks = { eyes: { show: dazozLooksAhead } };
clip(rises, takesOff({ crouches: 4, until: 14, inTheAir, looks }));
clip(settles, lands({ crouches: 9, until: 14, inTheAir, looks }));
// She lands to play her piccolo, and puts it down when she flies off.
clip('dazozLandsToPlay', lands({ crouches: 9, until: 14, inTheAir, looks, does: atHerMouth }));
clip('dazozStopsPlaying', takesOff({ crouches: 6, until: 14, inTheAir, looks, does: atHerMouth }));

/**
 * The flights in end here and the flights out begin here, so she neither jumps when she lands nor
 * when she leaves.
 */
const ground = [-14.9, -0.7] as const;
const onTheGround = { ...dazozStands.shadow, x: -25, y: 133.7 };

// She arrives already in the air, so the rising clip is held at its frame 14. The landing starts
// at 26 and needs 14 frames, which brings it to 40; the game hears of it at 46, the last of the 47
// frames.
flies('trtrtrtvcopy2', {
  frames: 47,
  shows: { 0: { show: rises, ...still(14) }, 26: settles },
  way: {
    0: [636.1, -263.2, 0.622, 4.5],
    5: [506.4, -253.2, 0.64, 4.3, -1],
    11: [316.9, -224.3, 0.75, -8],
    18: [101.8, -220.8, 0.87, 9],
    25: [-11.1, -64.8],
    26: [-11.1, -59.6],
    30: [-11.1, -59.6],
    35: [...ground, 1, 0, 0.5],
  },
  sparkles: {
    0: [678, -287.7, 0.25, 0.45, 0],
    25: [27.1, -189.9, 0.33, 0.6, -20, -20, 1],
    34: [-11.6, -110.3, 0.33, 0.6, -60],
  },
  layers: [fading(onTheGround, null, [30, 39])],
  scripts: { 46: ends((game) => game.dazoz1Came()) },
});

// Out to the left, high across the garden, and back to her place. The air behind her is full of music, and a butterfly hears it.

const across: Way = {
  0: ground,
  5: ground,
  14: [-11.2, -37.2, 1, 0, 0.5],
  20: [-69.1, -115, 0.91, -3],
  28: [-205.4, -123.5, 0.79, -12],
  39: [-372.2, -157, 0.62, -4],
  40: [-371.9, -173.6, 0.62],
  // Below the crowns at the top.
  50: [-223.8, -204, 0.62, -6],
  60: [-62, -212, 0.62, 9],
  69: [80.1, -222, 0.62, 2],
  79: [234.2, -226, 0.62, 13.2, -0.6],
  80: [265.3, -221.5, 0.62, 4.5],
  87: [144.9, -205.5, 0.75, -8, 0.4],
  94: [16.3, -177, 0.89, 8],
  100: [-11.1, -64.8],
  101: [-11.1, -64.8],
  105: [-11.1, -64.8],
  110: [...ground, 1, 0, 0.5],
};
/**
 * Sixteen notes, one every five frames, each left where she is at that moment and then rising by
 * 50 while it fades. The last one starts at 16 + 5 * 15 = 91 and is gone at 121, the last frame of
 * the flight; a longer trail would be cut off.
 */
const trailOfNotes = times(16, (index): Layer => {
  const from = 16 + 5 * index;
  const [x, y] = along(across, from) as [number, number];
  return {
    show: index % 2 ? oneNote : twoNotes,
    x,
    y,
    scale: 1.2,
    opacity: 0,
    from,
    to: from + 30,
    keys: {
      [from + 5]: { y: y - 10, scale: 4.4, opacity: 1, ease: 0.5 },
      [from + 14]: { y: y - 26, turn: 14 },
      [from + 23]: { y: y - 38, turn: -10, opacity: 0.9 },
      [from + 30]: { y: y - 50, turn: 6, opacity: 0 },
    },
  };
});
const butterfly = { show: 'betterdsdsjcopyNSV', scale: 0.75 };
/** It stays beside her head for as long as she plays, and goes with her. */
const besideHer = { x: 84, y: -104, turn: 0 };
/**
 * The keys below lie four frames apart, so the sign changes from one to the next: 52 leaves a rest
 * of 4 and gives 14, 56 divides by 8 and gives -14. A start that is no multiple of four would lose
 * the flutter.
 */
const bobs = (frame: number) => (frame % 8 ? 14 : -14);
/** Where she was a moment ago. */
const follows = (way: Way, from: number, to: number): Record<number, Key> =>
  Object.fromEntries(
    times(Math.floor((to - from) / 4) + 1, (step) => {
      const frame = from + 4 * step;
      // Twelve frames behind her. The first key, at 52, takes her place at frame 40, which is
      // -371.9, -173.6, and the bob makes the height -159.6. From 52 to 100 there are 13 keys.
      const [x, y] = along(way, frame - 12);
      return [frame, { x, y: y! + bobs(frame), turn: bobs(frame) }];
    }),
  );
// The last key returns it to 0, 0 without a turn, where it began, so it can go round again without
// a jump. The places are offsets from wherever the layer that shows this clip is put.
clip('butterfly listens', {
  layers: [
    {
      ...butterfly,
      keys: {
        12: { x: 8, y: -10, turn: 10, ease: 0 },
        24: { x: 0, y: -16, turn: 0 },
        36: { x: -8, y: -8, turn: -10 },
        49: { x: 0, y: 0, turn: 0 },
      },
    },
  ],
});

// Her way runs left until 39, right from 40 to 80 and then left again, and the turns stand at
// those two changes. The butterfly waits at the left from 32, follows her from 52 to 100 and has
// reached its place beside her head at 112. Move a key in the way and these frames have to move
// too.
flies('trtrtrtvcopy', {
  frames: 122,
  shows: { 0: rises, 101: 'dazozLandsToPlay' },
  way: across,
  turns: [40, 80],
  sparkles: {
    14: [-11.7, -42.6, 0.33, 0.6, 30],
    27: [-111.3, -124.6, 0.3, 0.55, 20, 20, 0.68],
    39: [-360.3, -138.6, 0.25, 0.45, 10],
    40: [-359.5, -139.7, 0.25, 0.45, 140],
    60: [-97.5, -208, 0.25, 0.45, 170],
    82: [246.4, -220, 0.25, 0.45, 200],
    83: [264.3, -208.3, 0.25, 0.45, 0],
    99: [6.4, -166.5, 0.33, 0.6, -20],
    106: [-2.1, -106.1, 0.33, 0.6, -60],
  },
  layers: [
    { ...butterfly, x: -620, y: -60, from: 32, keys: { 32: {}, ...follows(across, 52, 100), 112: besideHer } },
    ...trailOfNotes,
    fading(onTheGround, [0, 14], [105, 114]),
  ],
  scripts: {
    29: sounds('FairyFly_Frondisel', 'fairyFlySND'),
    // So do the notes behind her sound.
    44: sounds('FlowerAppear_Frondisel'),
    84: sounds('FlowerAppear_Frondisel'),
    121: ends((game) => {
      // The sound of flying stops before the piccolo starts. The jump to play_piccolo comes last,
      // once the new sound is stored, and is skipped if there is no current Dazoz.
      game.stopSound(game.fairyFlySND);
      game.piccoloSND = game.playSound('Piccolo_Frondisel');
      game.currentDazoz?.stopAt('play_piccolo');
    }),
  },
});

/**
 * Both ways out share the take-off up to frame 14, with the same keys as the start of the flight
 * in. A caller adds only what follows, and its way has to be finished by 54, where the game is
 * told.
 */
const leaves = (name: string, way: Way, strewn: Trail, layers: readonly Layer[] = []) =>
  flies(name, {
    shows: { 0: 'dazozStopsPlaying' },
    way: { 0: ground, 5: ground, 14: [-11.2, -37.2, 1, 0, 0.5], ...way },
    sparkles: { 14: [-11.7, -42.6, 0.33, 0.6, 30], ...strewn },
    layers: [...layers, fading(onTheGround, [0, 14])],
    scripts: {
      14: sounds('FairyFlying1_Frondisel', 'fairyFly1SND'),
      54: ends((game) => {
        // One script serves both clips, so the state she is in decides which call is made. Under
        // another label nothing is reported.
        const label = game.currentDazoz?.label;
        if (label === 'go_out1') game.dazoz1Gone();
        else if (label === 'go_out2') game.dazoz2Gone();
      }),
    },
  });
// The butterfly starts at the very spot where the flight in left it, so the change of clips does
// not show. At 12 it is 30 higher, at -134, and then it goes off to the left with her.
leaves(
  'trtrtrtvcopy3',
  {
    23: [-160, -165, 0.89, -2.8, 0.3],
    34: [-330, -190, 0.77, -14],
    44: [-468, -225, 0.65],
    50: [-600, -280, 0.57, -14],
    54: [-917.2, -401, 0.5, -6],
  },
  { 53: [-873.4, -373.2, 0.2, 0.36, 20, 20, -0.1] },
  [
    {
      ...butterfly,
      ...besideHer,
      keys: {
        12: { y: besideHer.y - 30, turn: 12 },
        24: { x: -60, y: -196, turn: -14 },
        38: { x: -330, y: -196, turn: 10 },
        54: { x: -680, y: -300, turn: -14 },
      },
    },
  ],
);
/** First up, then over the heads of her friends. */
leaves(
  'dazozLeavesHerFriends',
  {
    19: [-4, -150, 0.92, 4],
    25: [-40, -242, 0.86, -6],
    34: [-300, -250, 0.78, -12],
    44: [-640, -236, 0.68, -10],
    54: [-1010, -250, 0.58, -8],
  },
  { 25: [20, -190, 0.33, 0.6, 40], 34: [-220, -225, 0.3, 0.55, 10], 53: [-900, -230, 0.2, 0.36, 10] },
);

const plays = (name: string, script: Script, looks: Looks = {}) =>
  clip(name, () => acting(atPiccolo, { frames: 25, acts: [], looks, exact: blows, scripts: { 24: script } }));

// The state play_piccolo is placed without the offset that the flight in has, so it is added to
// the butterfly here: 84 + 19.3 = 103.3 and -104 + 0.7 = -103.3. Without it the butterfly would
// jump as she begins to play.
plays(
  'L_normalplay',
  (_me, game) => {
    // The count is raised first and compared with 1, so the game is told at the end of the first
    // round; she plays on, and later rounds stay silent while the count keeps rising.
    if (++game.loopCntL === 1) game.flyPiccoloDone();
  },
  { butterfly: { show: 'butterfly listens', x: besideHer.x + at.x, y: besideHer.y + at.y } },
);
plays(
  'L_normalplaysymbol',
  after(3, (game) => game.playPiccoloDone1(), 'loopCntL'),
  { notes: notesRise },
);

/** Her piccolo comes up to her mouth before she plays. */
const raised = 7;
// The landing clip fills frames 0 to 6 and the playing takes over at 7, where this clip stops. The
// playing inside it runs on and counts its own rounds; without the stop she would raise the
// piccolo again and again.
clip('dazozPlaysForTivvy', {
  layers: [
    { show: 'dazozLandsToPlay', ...inStep(14), to: raised - 1 },
    { show: 'L_normalplaysymbol', from: raised },
  ],
  scripts: { [raised]: stopHere },
});
