// Tivvy's dances in the contest: with a fan, a hoop, a tambourine and a ribbon, and one step of her own. The last one stands in
// umbrella.ts. They are warm and a little clumsy, where Vir's are cold and perfect. What she dances with goes where her hand goes.

import { album } from '../../../album.ts';
import { at, dances, to } from '../../../characters/dancing.ts';
import { hand } from '../../../characters/hands.ts';
import { ribbonEnd } from '../../../characters/ribbon.ts';
import { both, inStep, type Part } from '../../../characters/rig.ts';
import { shapes } from '../../../characters/telling.ts';
import { dressed } from '../../../characters/tivvy.ts';
import type { Game } from '../../../game.ts';
import { again, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';

/** Whoever counts next begins anew. */
const danced = (game: Game) => {
  game.loopCntH = 0;
  game.propActDone();
};
const laughs = (name: string, from: number, until: number, show: string): Part => ({
  shows: { [from]: { name, show }, [until]: { name: 'lips', show: 'Babymouth_normal' } },
});
export const chuckles = (game: Game) => {
  game.cunningLaughSND = game.playSound('CunningLaugh_Frondisel');
};

const sways = { rightFoot: at(-9.4, 208.3, 5) };
const home = to(0, -81.5, 0);

// The fan sweeps up across her, flutters over her head like a bird, and once more before her chest.

/** It is held where its feathers meet. */
const fan = (x: number, y: number, turn: number, more = {}) => ({
  fan: at(x, y, turn, more),
  rightHand: at(x - 7, y - 9, undefined, more),
});
const jump = { jump: true };
const overHead = (frame: number) =>
  frame % 4 === 1
    ? to(35.5, -101.6, 7.5, { ...fan(-80.1, -37.2, 41, jump), leftHand: at(125, 70) })
    : to(36.9, -101.5, 8.2, { ...fan(-74.8, -39.3, 60, jump), leftHand: at(127, 66) });
const atChest = (frame: number) =>
  frame % 4 === 1 ? to(0, -81.5, 0, fan(1.3, 83, 43.4, jump)) : to(3, -81.4, 1.7, fan(2.3, 87.3, 57, jump));
clip('bodyBabyFeatherfan', () =>
  dances(dressed, {
    frames: 70,
    looks: {
      head: { show: 'Babyface1_all' },
      lips: { shows: { 14: { name: 'lips1', show: 'Babymouthnormal5' } } },
      rightHand: shapes({ 11: hand.atChest, 34: hand.resting }),
      leftHand: shapes({ 11: hand.dancing, 67: hand.resting }),
      fan: { show: 'featherfan', x: -48.3, y: 127.4, scale: 0.326, pivotX: 8.6, pivotY: 82.2, behind: 'rightHand' },
    },
    steps: {
      0: to(0, -81.5, 0, fan(-48.3, 127.4, 156.5)),
      7: to(26.9, -66, 5.7, { ...sways, ...fan(-21.4, 120.9, 128.5) }),
      14: to(31.7, -94.2, 6.5, fan(-2.9, 50, 96)),
      17: to(33.6, -98, 7, { ...fan(-7.1, 40.3, 90), leftHand: at(96, 84) }),
      21: to(35.5, -101.6, 7.5, { ...fan(-80.1, -37.2, 41), leftHand: at(125, 70) }),
      ...Object.fromEntries([23, 25, 27, 29].map((frame) => [frame, overHead(frame)])),
      33: to(20, -78, 6.5, { ...sways, ...fan(-116, 22.5, -37.7, { scaleX: 0.21 }) }),
      37: to(26.9, -66, 5.7, { ...sways, ...fan(-17.2, 122.4, -38) }),
      44: to(8, -76, 3, fan(10.6, 84.7, 20)),
      49: to(0, -81.5, 0, fan(1.3, 83, 43.4)),
      ...Object.fromEntries([51, 53, 55, 57, 59, 61].map((frame) => [frame, atChest(frame)])),
      63: to(0, -81.5, 0, fan(1.3, 83, 43.4)),
      69: to(0, -81.5, 0, fan(-48.3, 127.4, 156.5)),
    },
    scripts: { 14: (_me, game) => chuckles(game) },
    done: danced,
  }),
);

// The hoop turns round her waist eight times; her hips go one way and her hands the other.

clip(
  'hulahoop2',
  album(2, [
    { show: '_572', x: -197, y: 3, scaleX: 0.669, scaleY: 0.676 },
    { show: '_573', x: -197, y: -73, scaleX: 0.667, scaleY: 0.669 },
  ]),
);
const hoop = (half: number, behind: string): Part => ({
  show: 'hulahoop2',
  mode: 'single',
  start: half,
  x: 0,
  y: 66,
  scale: 0.681,
  behind,
});
const turns = (
  hips: number,
  x: number,
  y: number,
  turn: number,
  right: readonly [number, number],
  left: readonly [number, number],
) => ({
  hips: { x: hips },
  near: at(x, y, turn),
  far: at(x, y, turn),
  rightHand: at(...right),
  leftHand: at(...left),
});
const onHerRight = to(10, -80.8, 4.2, turns(-13, -84.1, 69, 11.5, [-106.2, 19.6], [116.2, 68.5]));
clip('bodyBabyHulahoop', () =>
  dances(dressed, {
    frames: 19,
    looks: {
      head: { show: 'Babyface1_all' },
      lips: { show: 'Babymouthnormal5' },
      near: hoop(0, 'leftBunch'),
      far: hoop(1, 'leftArm'),
      ...both('Hand', shapes({ 0: hand.dancing })),
    },
    steps: {
      0: onHerRight,
      4: to(2.1, -81.3, 1.3, turns(2, -2.8, 122.5, 3, [-105.4, 47.4], [104.4, 31.7])),
      9: to(-10, -81.5, -4, turns(11, 80.2, 65, -13.9, [-116.8, 64.9], [105.3, 13.6])),
      14: to(5.1, -81.3, 2.7, turns(-8, -2.2, 64.5, -0.5, [-104, 32], [109.3, 34.1])),
      18: onHerRight,
    },
    scripts: {
      1: sounds('RingMove_Frondisel'),
      4: (_me, game) => {
        if (game.loopCntH === 0) chuckles(game);
      },
      18: (me, game) => {
        game.loopCntH++;
        if (game.loopCntH < 8) return;
        me.stop();
        danced(game);
      },
    },
  }),
);

// The tambourine over her head, and again beside her hip.

const shakes = (x: number, y: number, turn: number, more = {}) => ({
  tambourine: at(x, y, turn, more),
  rightHand: at(x + 8, y + 22, undefined, more),
});
const rattles =
  (keep: 'tabourineSND' | 'tamb1SND') =>
  (_me: unknown, game: Game): void => {
    game.stopSound(game.tabourineSND);
    game.stopSound(game.tamb1SND);
    game[keep] = game.playSound('Tabourine1_Frondisel');
  };
const onOneLeg = { rightFoot: at(6, 179, 30) };
clip('bodyBabyTambourine', () =>
  dances(dressed, {
    frames: 104,
    looks: {
      head: { show: 'Babyface1_all' },
      lips: laughs('lips1', 15, 59, 'Babymouth_laughing1'),
      rightHand: shapes({ 12: hand.waiting, 55: hand.resting }),
      leftHand: shapes({ 12: hand.dancing, 101: hand.resting }),
      tambourine: { show: 'Tambourine', x: -22.6, y: 145.8, scale: 0.857, behind: 'rightHand' },
    },
    steps: {
      0: to(0, -81.5, 0, shakes(-22.6, 145.8, 0)),
      9: to(26.9, -66, 5.7, { ...sways, ...shakes(6.9, 133.7, 0) }),
      11: to(33, -74, 7, shakes(-77.8, 122, 63.7)),
      15: to(46.1, -90, 9, { ...onOneLeg, ...shakes(-75.9, -54.3, 238), leftHand: at(120, 62) }),
      21: to(67.5, -99.5, 16.1, { ...onOneLeg, ...shakes(-53.5, -86.7, 260), leftHand: at(142, 50) }),
      26: to(52, -98, 10.2, { ...onOneLeg, ...shakes(-119.8, 19.1, 197), leftHand: at(138, 66) }),
      35: to(70, -99, 17.8, { ...onOneLeg, ...shakes(-47.6, -88.4, 262), leftHand: at(144, 48) }),
      41: to(50, -84, 9.4, { ...onOneLeg, ...shakes(-112.5, 9, 209), leftHand: at(136, 70) }),
      49: to(67.5, -99.5, 16.1, { ...onOneLeg, ...shakes(-53.5, -86.7, 260), leftHand: at(142, 50) }),
      54: to(10, -88, 0, shakes(-139.3, -1.4, 180)),
      59: to(-29.5, -77.8, -12, { ...shakes(-140.9, 123.1, 36), leftHand: at(70, 70) }),
      64: to(-2.8, -81.5, -0.1, shakes(-150.9, 94, 52)),
      70: to(13.6, -81.5, 0, { ...shakes(-111, 118.1, 97), leftFoot: at(63.7, 215.8) }),
      78: to(30, -80, 11.4, { ...shakes(-122.7, -3.4, 162), leftFoot: at(75, 215.8) }),
      83: to(27, -80, 9.8, { ...shakes(-112.5, 100.1, 96), leftFoot: at(75, 215.8) }),
      90: to(30, -80, 11.4, { ...shakes(-122.7, -3.4, 162), leftFoot: at(75, 215.8) }),
      97: to(30, -80, 11.4, { ...shakes(-122.7, -3.4, 162), leftFoot: at(75, 215.8) }),
      103: to(0, -81.5, 0, shakes(-22.6, 145.8, 0)),
    },
    scripts: { 21: rattles('tabourineSND'), 78: rattles('tamb1SND') },
    done: danced,
  }),
);

// The ribbon circles before her feet, and then once round all of her.

/** Its end is tied to the stick, and the stick points from her shoulder to it. */
function swings(x: number, y: number, turn = 0, more = {}) {
  const angle = (turn * Math.PI) / 180;
  const end = {
    x: x + ribbonEnd.x * Math.cos(angle) - ribbonEnd.y * Math.sin(angle),
    y: y + ribbonEnd.x * Math.sin(angle) + ribbonEnd.y * Math.cos(angle),
  };
  const way = Math.atan2(end.y - shoulder.y, end.x - shoulder.x);
  const wrist = [end.x - stick * Math.cos(way), end.y - stick * Math.sin(way)] as const;
  return { ribbon: at(x, y, turn, more), rightHand: at(...wrist, (way * 180) / Math.PI, more) };
}
const shoulder = { x: -30, y: 40 };
const stick = 85;
const crossed = { rightFoot: at(53.4, 211.9, -20) };
const circles = (frame: number) =>
  (frame - 29) % 6 === 0
    ? to(73.3, -99.5, 16.1, { ...crossed, ...swings(10, 224.8), leftHand: at(146, 44) })
    : to(68.6, -100.5, 13.9, { ...crossed, ...swings(-33, 256.3), leftHand: at(144, 52) });
const [first, last] = [35, 50];
clip('bodyBabyRibbonadd', () => {
  const plan = dances(dressed, {
    frames: 105,
    labels: { ribbonA: first },
    looks: {
      leftLeg: { show: 'B_leg1_step4' },
      lips: laughs('lips1', 19, 59, 'Babymouth_laughing1'),
      rightHand: shapes({ 0: hand.ribbonStick }),
      leftHand: shapes({ 14: hand.dancing, 101: hand.resting }),
      ribbon: {
        show: 'Ribbon1',
        ...inStep(),
        x: 70,
        y: 240,
        behind: 'rightHand',
      },
    },
    steps: {
      0: to(0, -81.5, 0, swings(59, 226)),
      9: to(26.9, -66, 5.7, { ...sways, ...swings(44.6, 255.9) }),
      19: to(53.9, -90, 9, { rightFoot: at(51.5, 212.9, -20), ...swings(13.2, 237.9), leftHand: at(130, 62) }),
      29: to(73.3, -99.5, 16.1, { ...crossed, ...swings(32.6, 193.5), leftHand: at(146, 44) }),
      ...Object.fromEntries([32, 35, 38, 41, 44, 47, 50, 53].map((frame) => [frame, circles(frame)])),
      59: to(26.9, -66, 5.7, { ...sways, ...swings(0.9, 226.3) }),
      66: to(15.3, -59.6, 2.5, swings(117, 154.5, -59.6)),
      71: to(28, -72, 8, swings(220, 41.4, -95.6)),
      75: to(35.8, -78.1, 12.4, swings(-49.5, 60, -180)),
      79: to(14, -70, 0, swings(-209.7, 160, -250)),
      84: to(-4.7, -64.7, -8.7, swings(146.7, 206.6, -360)),
      91: to(-15.5, -62.1, -13.5, swings(164, 142, -380)),
      99: to(-4.8, -81.7, -2.2, swings(100, 260, -360)),
      104: to(0, -81.5, 0, swings(59, 226, -360)),
    },
    scripts: {
      29: sounds('RibbonMove_Frondisel', 'ribbonMoveSND', true),
      [last]: (me, game) => {
        again('ribbonA', 3)(me, game);
        if (game.loopCntH === 0) game.stopSound(game.ribbonMoveSND);
      },
      53: sounds('RibbonSwing_Frondisel', 'ribbonSND'),
    },
    done: danced,
  });
  return plan;
});

// The step that she knows best, without anything in her hands.

const hands = (right: readonly [number, number], left: readonly [number, number]) => ({
  rightHand: at(...right),
  leftHand: at(...left),
});
const behind = { rightFoot: at(49.3, 204.6, -18), leftFoot: at(46.6, 216.7) };
const quivers = (turn: number, x: number) =>
  to(x, -79.1, turn, { rightFoot: at(27.4, 207.6), leftFoot: at(46.6, 216.7), ...hands([-17, 109.4], [78.8, 110.4]) });
clip('Babydancestp3_step7', () =>
  dances(dressed, {
    frames: 85,
    looks: {
      lips: laughs('lips1', 10, 80, 'Babymouthnormal5'),
      ...both('Hand', shapes({ 6: hand.dancing, 80: hand.resting })),
    },
    steps: {
      10: to(26.9, -68.9, 2.7, { rightFoot: at(-7, 211.6), ...hands([-22.7, 103.6], [49.1, 108.2]) }),
      20: to(20.1, -82.1, -6.3, { ...behind, ...hands([-71, 78.1], [129.4, 86.5]) }),
      32: to(36.2, -82.1, 2.5, { ...behind, ...hands([-76.2, -1.6], [143.6, 23.4]) }),
      40: to(32.8, -80.5, 0.9, { ...behind, ...hands([-60.8, 100.2], [109.7, 104.4]) }),
      47: quivers(4.9, 40),
      54: quivers(8.9, 45.4),
      56: quivers(7, 42.4),
      58: quivers(8.9, 45.4),
      60: quivers(7, 42.4),
      67: to(45.4, -54.9, 8.9, {
        rightFoot: at(27.4, 207.6),
        leftFoot: at(46.6, 216.7),
        ...hands([-14, 124], [80, 126]),
      }),
      72: to(6.2, -124.3, -1.7, {
        rightFoot: at(-1.6, 177.8, 12),
        leftFoot: at(55.2, 176.7, -12),
        ...hands([-92.8, 49], [111.9, 52.3]),
      }),
      78: to(0, -69.5, 0, {
        rightFoot: at(-41.1, 213),
        leftFoot: at(42.8, 213),
        ...hands([-47.4, 121.2], [41.6, 120.3]),
      }),
      84: home,
    },
    scripts: { 72: sounds('Jump_Frondisel') },
    done: (game) => game.propActDone(),
  }),
);
