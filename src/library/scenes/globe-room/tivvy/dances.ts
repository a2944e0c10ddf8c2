// The dance steps that Tivvy practises in the globe's room.

import { times } from '../../../../kit/list.ts';
import type { Layer } from '../../../../kit/plan.ts';
import { feet, hands, type Steps, stands, to } from '../../../characters/dancing.ts';
import { doing } from '../../../characters/doing.ts';
import { inStep } from '../../../characters/figure.ts';
import { hand } from '../../../characters/hands.ts';
import { laughingMouth } from '../../../characters/mouths.ts';
import { bareEyes, gaze } from '../../../characters/pairs-of-eyes.ts';
import { drawnUp, ribbonInHand } from '../../../characters/ribbon.ts';
import { both, toAndFro } from '../../../characters/rig.ts';
import { dressed } from '../../../characters/tivvy.ts';
import { again, anew, ends, sounds } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { does, ribbonHangs, ribbonLowered } from './figure.ts';

/**
 * The part's name changes with the mouth, lips while she smiles and lips1 while she laughs, so
 * whoever looks the mouth up by name must reckon with both.
 */
const smiling = { show: 'Babymouth_normal', mode: 'own', name: 'lips' } as const;
const laughing = { show: 'Babymouth_laughing1', mode: 'own', name: 'lips1' } as const;
const beaming = { show: laughingMouth };
const dancingHands = both('Hand', hand.dancing);

/** Low in her knees between two steps, her toes turned out. Her arms stay long: bent beside her, they would hang
 * like a scarecrow's. */
const sinks = (x: number, y: number, tilt: number) =>
  to(x, y, tilt, hands([x * 0.6 - 97, 108], [x * 0.6 + 97, 108]), feet([-8, 214, 42], [34, 215, -18]));

// One leg up to the side, and once across the other

const onOneLeg = (x: number, y: number, tilt: number, foot: number) =>
  to(x, y, tilt, hands([-60, -58, 160], [150, 52, -110]), { rightFoot: [-90, foot, 60] });
/**
 * Borrowed from the helper itself, so the arm positions can be passed straight on to it, and a
 * change of its parameters reaches these steps too.
 */
type Hands = Parameters<typeof hands>;
/**
 * Her right foot goes to x 74, beyond where her left one stands in the other steps (about 20 to
 * 34); that is what makes the legs cross.
 */
const crosses = (x: number, y: number, tilt: number, ...far: Hands) =>
  to(x, y, tilt, hands(...far), { rightFoot: [74, 204, -34] });
// The first half lifts the right leg out to the side, up to frame 38; she stands at 48, and from
// 68 the same leg crosses over. Her laugh begins at 15 with the leg's first lift and ends at 48,
// as she stands again.
does('bodyBabydance07', {
  frames: 96,
  looks: {
    ...both('Thigh', { show: 'B_leg2_step4' }),
    lips: { ...smiling, shows: { 15: laughing, 48: smiling } },
    rightHand: { 12: hand.waiting, 44: hand.dancing, 89: hand.resting },
    leftHand: { 12: hand.dancing, 89: hand.resting },
  },
  steps: {
    9: sinks(27, -62, 5.7),
    15: to(46, -90, 9, hands([-96, -10, 120], [130, 84, -60]), { rightFoot: [-44, 190, 30] }),
    21: onOneLeg(74, -98, 18, 140),
    30: onOneLeg(55, -82, 9, 148),
    38: onOneLeg(68, -100, 16, 136),
    48: stands(hands([-110, 70], [110, 70]), { rightFoot: [-60, 206] }),
    58: sinks(27, -62, 2.7),
    68: crosses(20, -82, -6.3, [-96, 60, 60], [112, 70, -50]),
    80: crosses(36, -92, 2.5, [-64, -56, 146], [148, 12, -110]),
    88: sinks(16, -72, 0.9),
  },
  done: (game) => game.danceStep1Done(),
});

// She hops to the left, and with great leaps back to the right

const build = { ...dressed, dress: { ...dressed.dress, show: 'tivvy_dress' } };
/**
 * Both feet close under her, right foot first, then left.
 */
const together = feet([-22, 215, 40], [20, 215, -18]);
/**
 * The feet come last in the spread, so they replace the turned-out ones that sinking would give
 * her.
 */
const dips = { ...sinks(9.4, -58, 8.7), ...together };
const opens = to(13.3, -86, 7.5, hands([-122, 68, 60], [128, 74, -60]));

/**
 * The pose that joins the pieces of this dance. The opening ends in it, each hop and leap begins
 * and ends in it, and the closing piece starts from it. Change it here for all of them, or she
 * jerks where one piece gives way to the next.
 */
const lands = to(-6, -60, -4, hands([-104, 92, 30], [98, 96, -30]), feet([-30, 215], [24, 215]));
/**
 * She leans to the left, the way she travels, while the leap back leans right and goes higher (y
 * -124 against -112). Smaller y is higher up.
 */
const hops = to(-16, -112, -10, hands([-116, -42, 140], [122, 20, -90]), feet([-16, 184, 30], [8, 190, 10]));
const leapsBack = to(22, -124, 9, hands([-126, 14, 100], [112, -66, -150]), feet([-78, 172, 56], [74, 180, -44]));

// Her mouth turns to laughing at 34, before the end, because the hops that follow start with the
// same mouth.
does('bodyBabydance08', {
  build,
  frames: 38,
  looks: { ...dancingHands, lips: { 34: laughingMouth } },
  steps: {
    8: opens,
    15: dips,
    23: to(38, -94, 14, hands([-66, -44, 150], [143, 49, -80]), feet([-6, 216], [34, 186, -30])),
    30: to(6, -94, 2, hands([-118, -40, 130], [142, 56, -80]), feet([-14, 215], [30, 192, -30])),
    37: lands,
  },
});
/**
 * Frames in one hop. The distance she travels is reckoned with the same number, so her steps and
 * her way across the floor stay together.
 */
const hop = 8;
/**
 * One hop on the spot: down at frame 0, highest at 4, down again at 7. It moves her nowhere; the
 * clip that holds it carries her sideways.
 */
const inTheAir = (step: Steps[number]) => ({
  build,
  frames: hop,
  looks: { ...dancingHands, lips: beaming },
  steps: { 0: lands, 4: step, [hop - 1]: lands },
});
does('bodyBabydance08copy', inTheAir(hops));
does('leapsBack', inTheAir(leapsBack));
// It takes up the landing pose, dips and opens her arms again, and the laugh fades to a smile at
// 10. Its 26 frames fill the stretch from 117 to 142 in the whole dance.
does('bodyBabydance08copy2', {
  build,
  frames: 26,
  looks: { ...dancingHands, lips: { ...beaming, shows: { 10: smiling } } },
  steps: { 0: lands, 10: dips, 18: opens },
});

/**
 * These frames follow from the lengths of the pieces. The opening lasts 38, six hops of 8 lead
 * from 38 to 86, and the closing 26 lead from 117 to 143. Four leaps would need 32 frames but have
 * 31, so the last gives way one frame early, just after its final key at 116.
 */
const [sets, turns, arrives, done] = [38, 86, 117, 143];
const [start, farLeft, end] = [0.7, -236.2, 291.2];
/**
 * Each dancer is a part of its own, all at the same height. One's last frame is just before the
 * next one's first, so there is one Tivvy at a time.
 */
const dancer = (name: string, show: string, x: number, more: Layer = {}): Layer => ({
  name,
  show,
  x,
  y: -6.2,
  ...more,
});
/** She gets on only while she is in the air. */
const travels = (from: number, to: number, count: number, begins: number) =>
  Object.fromEntries(
    times(count, (hopped) => {
      // A part of 0 is where this hop starts, 1 where it ends. Going left, each hop covers 236.9 /
      // 6, about 39.5: the first holds x 0.7 until frame 39 and reaches about -38.8 at 44. The
      // next key, at 47, repeats that x, so her feet do not slide while she is down.
      const at = (part: number) => ({ x: from + ((to - from) * (hopped + part)) / count });
      return [
        [begins + hopped * hop + 1, at(0)],
        [begins + hopped * hop + hop - 2, at(1)],
      ];
    }).flat(),
  );
clip('dance08copy', {
  layers: [
    dancer('baby', 'bodyBabydance08', start, { to: sets - 1 }),
    dancer('baby1', 'bodyBabydance08copy', start, {
      from: sets,
      to: turns - 1,
      keys: travels(start, farLeft, 6, sets),
    }),
    dancer('baby2', 'leapsBack', farLeft, {
      from: turns,
      to: arrives - 1,
      keys: travels(farLeft, end, 4, turns),
    }),
    dancer('baby3', 'bodyBabydance08copy2', end, { from: arrives }),
  ],
  scripts: {
    0: (me, game) => {
      // innerBaby has to follow the dancer now on stage, so it is set anew at each change of part.
      game.innerBaby = me.part('baby');
    },
    [sets]: (me, game) => {
      game.innerBaby = me.part('baby1');
      // The sound is kept on the game because another frame, 117, has to stop it; it runs on
      // through hops and leaps.
      game.footTappingSND = game.playSound('FootTapping_Frondisel', true);
    },
    [turns]: (me, game) => {
      game.innerBaby = me.part('baby2');
    },
    [arrives]: (me, game) => {
      game.innerBaby = me.part('baby3');
      // She has landed from her last leap, so the tapping ends before the closing bow of arms.
      game.stopSound(game.footTappingSND);
    },
    [done]: ends((game) => game.danceStep2Done()),
  },
});

// One leg crosses high over the other, and comes down

const dances = doing(dressed);
const crossedHigh = (x: number, y: number, tilt: number, ...far: Hands) =>
  to(x, y, tilt, hands(...far), { rightFoot: [76, 186, -40] });
/**
 * The same crossing with the foot 21 lower. It stays on that spot from 58 to 84 while her body
 * shifts from x 0 to 42 above it.
 */
const crossedLow = (x: number, y: number, tilt: number, ...far: Hands) =>
  to(x, y, tilt, hands(...far), { rightFoot: [72, 207, -34] });
dances('Babydancestp1_step4', {
  frames: 105,
  looks: {
    lips: { show: 'Babymouthnormal' },
    ...dancingHands,
  },
  steps: {
    10: sinks(27, -62, 2.7),
    15: to(24, -74, -3, hands([-100, 60, 60], [110, 106]), { rightFoot: [36, 206, -20] }),
    20: crossedHigh(21, -82, -7, [-112, 0, 110], [131, 98, -40]),
    30: crossedHigh(36, -86, 2.5, [-72, -52, 150], [141, 84, -60]),
    38: crossedHigh(33, -78, -3, [-100, -4, 110], [138, 92, -50]),
    45: crossedHigh(40, -84, 5, [-74, -46, 150], [143, 80, -60]),
    51: crossedHigh(36, -98, 2.3, [-70, -66, 160], [152, 24, -100]),
    58: crossedLow(5, -68, -12.4, [-60, 118], [107, 118]),
    66: crossedLow(0, -58, -12.4, [-10, 120], [64, 120]),
    73: crossedLow(18, -81, -4.7, [-56, 116], [122, 72, -60]),
    79: crossedLow(32, -88, 3, [-80, 98], [142, 0, -110]),
    84: crossedLow(42, -92, 7.5, [-72, 84], [146, -34, -140]),
    95: sinks(34, -66, 6),
  },
  // The jumping dance below reports with the same call and no argument, so the call alone does not
  // tell which of the two has ended.
  done: (game) => game.danceStepDone(),
});

// Two jumps, the second one higher

const apart = feet([-52, 216], [52, 216]);
/**
 * Feet wide, as in the squat after a landing, so they stay put while she straightens up.
 */
const upright = to(0, -90, 0, hands([-112, 60, 50], [112, 60, -50]), apart);
const squats = (y: number) => ({ ...sinks(-18, y, -7), ...together });
/**
 * The first number is her body's height and the second that of both feet. The second jump takes
 * her from -118 to -130 and her feet from 180 to 164.
 */
const leaps = (y: number, high: number) =>
  to(4, y, 2.5, hands([-116, -60, 150], [116, -60, -150]), feet([-74, high, 50], [74, high, -50]));
const squatsWide = to(0, -62, 0, hands([-128, 40, 80], [128, 40, -80]), apart);
const heard = { ...beaming, name: 'lips_1' };
// Upright stands twice in each half, at 39 and 43 and at 76 and 80, to hold her still between
// keys. The jump sounds are set at 27 and 63, the tops of the leaps, so they must move along with
// those steps.
dances('Babydancestp4', {
  frames: 89,
  looks: {
    ...dancingHands,
    eyes: { name: undefined },
    lips: { show: 'Babymouthnormal', shows: { 27: heard, 80: { show: 'Babymouthnormal' } } },
  },
  steps: {
    8: opens,
    19: squats(-56),
    27: leaps(-118, 180),
    33: squatsWide,
    39: upright,
    43: upright,
    53: squats(-50),
    63: leaps(-130, 164),
    70: squatsWide,
    76: upright,
    80: upright,
  },
  scripts: Object.fromEntries([27, 63].map((top) => [top, sounds('Jump_Frondisel', 'jumpSND')])),
  done: (game) => game.danceStepDone(),
});

// The ribbon: over her head in long waves, then once around herself

const highWave = (wave: number) =>
  to(
    70 + 3 * wave,
    -98,
    15 + wave,
    hands([-76 - 6 * wave, -64 + 10 * wave, -128 - 26 * wave], [146, 50 - 8 * wave, -90]),
    feet([46, 208, -24], [37.8, 212]),
    { ribbon: { turn: 120 + 14 * wave, scale: 1.5 } },
  );
/**
 * The stretch of waving that is repeated, from the label to the frame that sends her back.
 */
const [ribbonA, waved] = [35, 50];
// The waves swing between two poses: at 1 her body is at x 73 and the ribbon turned 134, at -1
// they are 67 and 106. From 66 on, her fist and the ribbon go round her.
does('bodyBabyRibbon', {
  frames: 105,
  labels: { ribbonA, b2: ribbonA + 1 },
  bounds: [-125.6, -194.6, 251.2, 452.8],
  looks: {
    ...ribbonInHand,
    ribbon: {
      ...ribbonInHand.ribbon,
      shows: { 0: { ...inStep(), show: 'ribbonHangs' }, [drawnUp]: { ...inStep(drawnUp), show: 'Ribbon1' } },
    },
    leftHand: { 14: hand.dancing, 96: hand.resting },
    eyes: gaze({ 16: bareEyes.left, 72: bareEyes.ahead }),
    lips: { ...smiling, shows: { 19: laughing, 59: smiling } },
  },
  steps: {
    0: stands(ribbonHangs),
    9: to(22, -62, 5.7, hands([-74, 110, 156], [80, 104]), { ribbon: { turn: 20 } }),
    19: to(52, -92, 9, hands([-104, 6, -90], [128, 70, -60]), {
      rightFoot: [51, 212, -20],
      ribbon: { turn: 100, scale: 1.4 },
    }),
    ...toAndFro(29, 53, 3, highWave(1), highWave(-1)),
    59: to(20, -66, 5.7, hands([-104, 84, -100], [96, 90]), { ribbon: { turn: 130, scale: 1.3 } }),
    66: to(6, -88, 2.5, hands([-92, -30, -150], [110, 70, -50]), { ribbon: { turn: 100, scale: 1.4 } }),
    75: to(36, -86, 12.4, hands([-60, -70, -200], [130, 60, -70]), { ribbon: { turn: 60, scale: 1.5 } }),
    // Her fist goes round beside her, not before her face.
    79: to(10, -85, 3, hands([-96, 46, -262], [126, 64, -66]), { ribbon: { turn: 34, scale: 1.5 } }),
    84: to(-24, -84, -8.7, hands([30, 60, -330], [120, 70, -60]), { ribbon: { turn: -6, scale: 1.5 } }),
    91: to(-36, -78, -13.5, hands([-90, 90, 130], [110, 80, -50]), { ribbon: { turn: 60, scale: 1.3 } }),
    99: to(-6, -82, -2.2, { rightHand: [-72, 106, 132] }, { ribbon: { turn: 40 } }),
    104: stands({ rightHand: ribbonLowered, ribbon: { turn: 0 } }),
  },
  scripts: {
    9: anew('Ribbon_Frondisel', 'ribbonSND'),
    29: anew('RibbonMove_Frondisel', 'ribbonMoveSND'),
    [waved]: (me, game) => {
      again(ribbonA, 3)(me, game);
      // Read after the repeat has had its turn with the count. The sound of waving stops only when
      // the count stands at zero, so it lasts through the earlier rounds.
      if (game.loopCntH === 0) game.stopSound(game.ribbonMoveSND);
    },
    66: anew('Ribbon_Frondisel', 'ribbonSND'),
  },
  done: (game) => game.ribbonDone(),
});
