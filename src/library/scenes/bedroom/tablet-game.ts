// The game that Tivvy wins on her tablet. It grows out of the tablet in her hands until it fills the stage, plays by
// itself, and shrinks back: a bunny with fairy wings flies from side to side and collects four crowns.

import type { Clip } from '../../../kit/clip.ts';
import { oval } from '../../../kit/path.ts';
import type { Key, Layer, Script, World } from '../../../kit/plan.ts';
import { shades } from '../../art/art.ts';
import { darkness } from '../../art/bedroom.ts';
import type { Build, Part } from '../../characters/figure.ts';
import { both, mirrored, pose } from '../../characters/rig.ts';
import { burstOfStars } from '../../screens/effects.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { written } from '../../text/letters.ts';
import { thing } from '../places.ts';
import { tabletScreen } from './outlines.ts';
import { bands, crownAt, largeCloud, smallCloud } from './tablet.ts';

/** The frames on which the bunny reaches a crown. */
const catches = [10, 42, 74, 104] as const;
/**
 * The picture changes here: what belongs to the play ends on frame 118, and the winning scene
 * begins on 119.
 */
const won = 119;
/**
 * Turns one script into a table by frame and tells it how many crowns are caught, counting from 1:
 * frame 10 gives 1, frame 104 gives 4. The sounds and the vanishing crowns both hang on this
 * table, so they keep the same time.
 */
const atEachCatch = (script: (me: Clip, game: World, caught: number) => void): Record<number, Script> =>
  Object.fromEntries(catches.map((frame, index) => [frame, (me, game) => script(me, game, index + 1)]));

/**
 * Sends the pop-up from the frame it is on to the next: from the opening to the game, and from the
 * game to the closing. It counts on the pop-up's frames standing in that order.
 */
const onwards: Script = ends((game) => {
  const popUp = game.currentStep?.part('tablet_zoom');
  popUp?.stopAt(popUp.frame + 1);
});

// The pop-up

const night: Layer = { show: darkness, pivotY: -0.1, scale: 1.01 };
/**
 * The opening darkens up to this value, the game keeps it, and the closing starts from it, so the
 * dusk does not jump between the three.
 */
const dim = 0.898;

// Frame 0 shows nothing, 1 the opening, 2 the game and 3 the closing. The pop-up is stopped on
// each, and the clip shown there moves it on when it ends.
thing('ytytyty', {
  labels: { blank: 0 },
  layers: [
    { name: 'tab1', show: 'ytytythhh', x: -136.3, y: -379.6, pivotY: -367, from: 1, to: 1 },
    { show: 'mc_mobilebody', x: 15.7, y: 2.2, scale: 1.051, from: 2, to: 2 },
    { ...night, x: 4.9, y: -8.2, opacity: dim, from: 2, to: 2 },
    { show: 'ytytythhhcopy', x: 0.1, y: -379.6, pivotY: -367, from: 3, to: 3 },
  ],
});

// The game is a still picture while it grows. It ends at scale 1.05 and x -136.3 + 151.8 = 15.5,
// close to the 1.051 and 15.7 of the running game, so the change hardly shows.
clip('ytytythhh', {
  layers: [
    {
      show: 'mc_mobilebody',
      mode: 'single',
      x: 302.8,
      y: -27,
      scale: 0.056,
      opacity: 0,
      keys: { 6: { x: 299.2, y: -21, scale: 0.08, opacity: 1 }, 15: { x: 151.8, y: 14.8, scale: 1.05 } },
    },
    { ...night, x: 155.6, y: 4.4, opacity: 0, keys: { 15: { opacity: dim } } },
  ],
  scripts: { 15: onwards },
});

// Starts from frame 159, the last of the game, so that the won picture with its score shrinks and
// not the beginning of a new game.
clip('ytytythhhcopy', {
  layers: [
    {
      show: 'mc_mobilebody',
      mode: 'single',
      start: 159,
      x: 15.1,
      y: 28,
      scale: 1.051,
      keys: { 10: { x: 160.9, y: -23, scale: 0.09, opacity: 1 }, 15: { x: 166.4, y: -26, scale: 0.04, opacity: 0 } },
    },
    { ...night, x: 3.8, y: 17.6, opacity: dim, keys: { 14: { opacity: 0 } } },
  ],
  scripts: {
    15: ends((game) => {
      // The story hears of the win first. Then the pop-up goes back to its empty frame, from which
      // it can be opened again.
      game.gameWon();
      game.currentStep?.part('tablet_zoom').stopAt('blank');
    }),
  },
});

// The game, full size

/** Two points for each crown. */
const counts = ['00', '02', '04', '06', '08'].map((count, caught): Layer => {
  // With none caught there is no earlier catch, so '00' stands from 0 to 9; '04' stands from 42 to
  // 73. After the last crown there is no next one, so '08' stands from 104 to 118.
  const [from, next] = [catches[caught - 1] ?? 0, catches[caught] ?? won];
  const digits = written(count, { size: 26, x: 223, y: -117.5, colour: '#FFC400', edge: '#5B2900' });
  return { ...digits, from, to: next - 1 };
});

/** The stars and hearts below spring up, and the score after them. */
const springsUp = { opacity: 0, from: 135, keys: { 141: { scale: 1, opacity: 1 } } };
const playing = { to: won - 1 };

clip('mc_mobilebody', {
  layers: [
    { show: 'errrecopy', x: -58, y: 111, pivotX: 25.7, scale: 0.277, ...springsUp },
    { show: 'errre', x: 78, y: 111, scale: 0.782, ...springsUp },
    {
      show: 'yuyuhjhjy',
      scale: 0.158,
      from: won,
      keys: { 135: { x: -6.6, y: 3.7, scale: 1.18 }, 141: { scale: 1.09 } },
    },
    {
      name: 'finalScore',
      show: 'dferbnb',
      x: 34.5,
      y: 106.5,
      scale: 1.06,
      opacity: 0,
      from: 141,
      keys: { 148: { y: 67, opacity: 1 } },
    },
    ...counts,
    // Close to the edges: crowns come down between them, and the bunny's ears reach as high.
    { show: '_718', x: -242, y: -121.7, scale: 0.447 },
    { show: 'crowna', x: 180, y: -118.8, scale: 0.3, ...playing },
    {
      draw: [
        {
          path: oval(0, 0, 155),
          fill: shades([0, 0, 0], [0, 0, 155], 'rgba(255,255,255,0.702)', 'rgba(255,255,255,0)'),
        },
      ],
      x: 15,
      mask: tabletScreen,
      from: won,
    },
    { show: 'ytyttytycopy', x: 35.5, y: -50.5, scale: 6.36, skewX: 180, mask: tabletScreen, ...playing },
    {
      show: 'rtrtrtrtrt',
      x: -13.8,
      y: 5.3,
      mask: tabletScreen,
      from: won,
      keys: { 135: { x: -11.9, y: -2.9, scaleX: 0.82, turn: -92.5 } },
    },
    { show: 'Bitmap236', x: -294, y: -180, ...playing },
    { show: 'Bitmap240', x: -294, y: -180, from: won },
  ],
  scripts: {
    ...atEachCatch((_me, game) => {
      game.tabGameCnt++;
      // Kept so that the win, 15 frames after the last crown, can stop it.
      game.crownColledSND = game.playSound('CrownCollected_Frondisel');
    }),
    [won]: (_me, game) => {
      // Both sounds of the play are stopped before the winning sound starts.
      game.stopSound(game.crownColledSND);
      game.stopSound(game.beeFlySND);
      game.playSound('TabGameWin_Frondisel');
    },
    159: onwards,
  },
});

// The world that sinks while the bunny climbs. It stands on its head and is shown so.

const crowns = [crownAt(-20.2, -38.6), crownAt(19.5, -3.5), crownAt(-20.2, 29.4), crownAt(19.5, 64.7)];
const clouds = bands(7, [
  ...[smallCloud(26.5, -43.7), smallCloud(4.8, -50.8), smallCloud(-24.6, -56)],
  ...[largeCloud(20, -55.5), largeCloud(-19.7, -67)],
]);
/** Each frame has one crown less, and stars where it was. */
clip('tftrtrtrtrt', {
  layers: [
    {
      name: 'smoke1',
      show: burstOfStars,
      scale: 0.024,
      pivotX: -421.9,
      pivotY: 372.8,
      from: 1,
      keys: Object.fromEntries(
        crowns.map(({ x, y }, index): [number, Key] => [index + 1, { jump: true, x: x! + 1, y }]),
      ),
    },
    ...crowns.map((crown, index): Layer => ({ ...crown, to: index })),
    ...clouds,
  ],
  scripts: { 0: stopHere },
});

// Inside its own clip the bunny climbs from -8.7 to 103.7, while that clip is moved the other way,
// from -3.2 to -102.3. So it stays near the middle and the world passes by.
clip('ytyttytycopy', {
  layers: [
    {
      show: 'trtrtvvv',
      mode: 'synched',
      loop: false,
      x: 14.5,
      y: -3.2,
      skewX: 5.7,
      skewY: -174.3,
      keys: { 104: { y: -102.3, start: 104 } },
    },
    {
      name: 'smoke11',
      show: 'tftrtrtrtrt',
      x: -5.7,
      y: 35.1,
      keys: { 10: { y: 25.5 }, 42: { y: -5.1 }, 74: { y: -35.7 }, 104: { y: -64.4 } },
    },
  ],
  scripts: atEachCatch((me, _game, caught) => {
    // Holds the world and the bunny at the last crown while the game around them runs on to its
    // win.
    if (caught === catches.length) me.stop();
    const world = me.find('smoke11');
    // The world's frame is the number of crowns caught: on frame 1 the first crown is gone and the
    // stars stand in its place.
    world?.stopAt(caught);
    // Comes after the move, since the stars are not in the world on frame 0. One burst serves all
    // four crowns and so has to start afresh each time.
    world?.find('smoke1')?.playFrom(0);
  }),
});

/** From side to side, a little higher each time. */
const turns = [10, 21, 31, 42, 52, 63, 74, 84, 94, 104];
/**
 * Read together with the turns and the heights by position: on frame 42 the bunny is at -2.7,
 * 37.2. The three lists must stay equally long, and the frames of the catches must stay among the
 * turns.
 */
const across = [41.7, -0.4, 38.4, -2.7, 35, -5, 33.4, -7.4, 30.7, -9.4];
const up = [5.9, 14.7, 29.5, 37.2, 51.6, 59.7, 74, 81.8, 96.7, 103.7];
clip('trtrtvvv', {
  layers: [
    {
      show: 'flaytoycopy',
      x: 2,
      y: -8.7,
      scale: 0.023,
      skewX: 180,
      keys: Object.fromEntries(turns.map((frame, index) => [frame, { x: across[index]!, y: up[index]! }])),
    },
  ],
});

const lower: Part = { show: 'hthjy', x: 41, y: -20, pivotX: -87, pivotY: -128 };
const upper: Part = { show: 'grw', x: 36, y: -84, pivotX: -107, pivotY: -67 };
const bunny: Build = {
  leftLower: { ...mirrored(lower), x: -41 },
  leftUpper: { ...mirrored(upper), x: -36 },
  rightLower: lower,
  rightUpper: upper,
  body: { show: 'Bitmap237', x: -248, y: -353, scale: 0.5 },
};
/**
 * One beat of the wings: out on frame 2 and back at rest on frame 4, where the next can begin
 * without a jump.
 */
const swungOut = { ...both('Lower', { turn: -40 }), ...both('Upper', { turn: -49 }) };
clip('flaytoycopy', () => ({ layers: pose(bunny, {}, { 2: swungOut, 4: {} }) }));
