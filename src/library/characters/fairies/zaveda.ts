// Zaveda, the nature fairy: her build, her moods and how she tells something.
//
//   clip('Zavedawatch', zavedaWaits({ eyes: 'Tivlyeyewatch', mouth: mouths.zaveda.murmuring }));

import { bookOf } from '../../../../audio/lines.ts';
import { shadows } from '../../art/shadows.ts';
import { clip, clips } from '../../symbols.ts';
import type { Pose } from '../act.ts';
import { type Build, type Move, type Part, still } from '../figure.ts';
import { both, hung, mirrored, pose } from '../rig.ts';
import { arms, legs, zavedas } from './acts.ts';
import { blinks, type EyePieces, fairyEyes, sharp } from './eyes.ts';
import { fairyHand } from './hands.ts';
import { leaping } from './leaping.ts';
import { waiting } from './moods.ts';
import { mouths } from './mouths.ts';
import { teller } from './telling.ts';
import { wingsOf } from './wings.ts';
import { lands, landsAmongFriends, straightUp, takesOff } from './zaveda-flights.ts';

/**
 * The right arm, forearm and hand are mirrored from the left ones but lie 1.1 higher, and so do
 * their joints: this arm is at -6 and the right one at -7.1, the elbows at 7.5 and 6.4. Keep that
 * step when moving either side.
 */
const arm: Part = { show: 'Ashlyarmcopy2', x: 31, y: -6, rides: 'body' };
const forearm: Part = { show: 'Ashlyhandcopy', x: 37.3, y: 23.7, rides: 'leftArm' };
const palm = { ...still(), show: 'jhandcopy', scaleX: 0.882, scaleY: 1.019, turn: 10 };
const hand: Part = { ...palm, x: 37.5, y: 50.4, rides: 'leftForearm' };

/**
 * What comes before the body in the list of parts. front and back are kept apart so that the
 * standing and the flying build can each put a body of their own between them and share everything
 * else.
 */
const front: Build = {
  leftHand: hung([41, 39.5], hand),
  leftForearm: hung([35, 7.5], forearm),
  eyes: { show: 'Tivlyeye032', x: -3.2, y: -75.4, turn: -1.5, rides: 'head' },
  mouth: { ...still(), show: 'Tivlylips', x: -5.9, y: -43.9, turn: 0.7, rides: 'head' },
  leftArm: hung([26.5, -18.5], arm),
  head: hung([-2.4, -31.8], { show: 'Ashlyface', x: 1.1, y: -77.2, rides: 'body' }),
  rightHand: hung([-41, 38.4], { ...mirrored(hand), x: -37.5, y: 49.3, rides: 'rightForearm' }),
  rightForearm: hung([-35, 6.4], { ...mirrored(forearm), x: -37.2, y: 22.6, rides: 'rightArm' }),
};

/**
 * The right arm comes after the body though its forearm and hand come before it, so it cannot move
 * into front without changing the order of the parts.
 */
const back: Build = {
  rightArm: hung([-26.5, -19.6], { ...mirrored(arm), x: -31, y: -7.1 }),
  backHair: { show: 'Ashlybackhair', x: -0.7, y: -74.8, rides: 'head' },
};

const wings: Part = { show: wingsOf.zaveda, x: 8.3, y: -14, rides: 'body' };
/**
 * Only the flying build has legs, each a single piece; the right one is the same picture at
 * another place.
 */
const leg: Part = { show: '_032dfgdfgdfgdfgcopy', x: 12.4, y: 99, rides: 'body' };

/** From the front, standing in her gown. Her left is the right of the screen. */
export const zaveda: Build = {
  ...front,
  body: { role: 'gown', show: 'Symbol135', x: -2.4, y: 44.9, joint: [-2.4, 122] },
  ...back,
  wings,
  shadow: { show: shadows.fairy, x: 0.2, y: 124.5 },
};

/** In the air her legs swing. */
export const zavedaFlying: Build = {
  ...front,
  body: { show: 'Ashlydresscopy3', x: 2.8, y: 20.2 },
  ...back,
  leftThigh: hung([18, 40.7], leg),
  rightThigh: hung([-11, 40.4], { ...leg, x: -16.6, y: 98.7 }),
  wings,
};

// Flying

/** Wide open, as she rests in the air: one could climb in. Her arms and legs rise and sink with the beat of her wings. */
export const spread = (by: number): Pose => ({
  head: { turn: 7 - by / 2 },
  ...arms([-34 - by, -60 - by, -100 - by], [34 + by, 60 + by, 100 + by]),
  ...legs([7 - by], [-5 + by]),
});
// The last key repeats the first, so the loop closes. At frame 10 spread(12) turns the head from 7
// to 1, opens the upper arms from 34 to 46 degrees, and lets the legs trade their angles of 7 and
// -5, while the body rises by 4.
clip('Zavedanormalcopy3', {
  layers: pose(
    zavedaFlying,
    { mouth: still(mouths.zaveda.beaming), ...both('Hand', still(fairyHand.open)) },
    { 0: spread(0), 10: { ...spread(12), body: { y: -4 } }, 19: spread(0) },
  ),
});

/** The whole of her as she flies, leaning and smaller. */
function aloft(x: number, y: number, turn: number, size: number): Pose {
  // The resting pose of hovers at its first frame, which the flight shows right before a landing
  // or right after a take-off.
  const posture = spread(0);
  // Sizes are multiplied part by part: the hand's scaleX of 0.882 at a size of 0.9 becomes 0.794.
  // Only scaleX and scaleY are read, so a part of this build should tell its size with those.
  const moves = Object.entries(zavedaFlying).map(([name, { scaleX = 1, scaleY = 1 }]): [string, Move] => {
    const own = posture[name]?.turn;
    // The lean is added to a part's own angle: the head's 7 with a lean of -18.8 gives -11.8.
    // Parts that have no angle in the pose get a size and no turn.
    return [name, { ...(own !== undefined && { turn: own + turn }), scaleX: scaleX * size, scaleY: scaleY * size }];
  });
  // The body must come last, to replace the entry the loop made for it: it alone carries the
  // place.
  return { ...Object.fromEntries(moves), body: { x, y, turn, scale: size } };
}

const leaps = leaping(zaveda, zavedaFlying, zavedas);
/**
 * A shadow that has shrunk and faded out. As a key it lets the shadow come and go gradually.
 */
const unseen = { scale: 0.81, opacity: 0 };
// The flight away changes from this clip to hovers at its frame 17, with a size of 0.891 and a
// lean of -18.9. The pose in the air has nearly the same, 0.9 and -18.8, so the change does not
// show; alter them together.
clip(
  takesOff,
  leaps.takesOff({
    crouches: 6,
    until: 14,
    inTheAir: aloft(-18.7, -84, -18.8, 0.9),
    shadow: { 9: { shadow: {} }, 14: { shadow: { x: 45.6, y: -48.4, turn: -18.4, ...unseen } } },
  }),
);
/** With a jump, both hands thrown up. Not aside: there is somebody on both sides of her. */
clip(
  straightUp,
  leaps.takesOff({
    crouches: 4,
    until: 9,
    inTheAir: { body: { y: -52 }, head: { turn: 3 }, ...arms([-78, -146], [78, 146]) },
    looks: { mouth: still(mouths.zaveda.beaming) },
    shadow: { 0: { shadow: {} }, 4: { shadow: unseen } },
  }),
);
/**
 * Both landings share this, since both flights change to them at frame 59, coming from a size of
 * 0.89 and a lean of 20.1. The flight runs landed at 75, which leaves 16 frames. The shadow is
 * told twice as unseen, or it would begin to appear at 0 and not at 3.
 */
const landing = {
  crouches: 8,
  until: 14,
  inTheAir: aloft(7.7, -43.9, 20, 0.89),
  looks: { mouth: still(mouths.zaveda.beaming) },
  shadow: { 0: { shadow: unseen }, 3: { shadow: unseen }, 8: { shadow: {} } },
};
clip(lands, leaps.lands(landing));
/** Beside friends she does not open her arms: there are faces. */
const amongFriends = leaping(zaveda, zavedaFlying, { ...zavedas, rests: zavedas.listens });
clip(landsAmongFriends, amongFriends.lands(landing));

// Standing

export const zavedaLooksAside = 'Tivlyeye032copy';
/**
 * A call replaces only what it names: with just a mouth given, the laughing eyes stay.
 */
export const zavedaWaits = waiting(zaveda, zavedas, { eyes: 'zavedaLaughingEyes', mouth: mouths.zaveda.laughing });
clip('Zavedanormall', zavedaWaits({ mouth: mouths.zaveda.smiling }));
clip('Zavedanormalcopy2', zavedaWaits({ mouth: mouths.zaveda.beaming }));
clips(
  ['Zavedanormal_look_tivvy', 'Zavedanormallooktvy'],
  zavedaWaits({ does: 'listens', eyes: zavedaLooksAside, mouth: mouths.zaveda.smiling }),
);
clip('Zavedawatch', zavedaWaits({ eyes: 'Tivlyeyewatch', mouth: mouths.zaveda.murmuring }));
export const [zavedaWorries, zavedaSobs] = ['Zavedasadcopy3', 'Zavedasobcopy2'];
clip(zavedaWorries, zavedaWaits({ does: 'worries', eyes: 'Tivlyeyesad', mouth: mouths.zaveda.worried, ticks: 22 }));
clip(zavedaSobs, zavedaWaits({ does: 'sobs', eyes: 'Tivlyeyesob', mouth: mouths.zaveda.worried, ticks: 17 }));

/**
 * With a rest of 6, a line from 15 to 94 makes a clip of 100 frames. Its bubble grows from 11 and
 * is gone at 99, and her body speaks from 18 to 94.
 */
export const zavedaTells = teller({
  book: bookOf.zaveda,
  build: zaveda,
  speaks: zavedas.speaks,
  gaze: zavedaLooksAside,
  mouth: still(mouths.zaveda.beaming),
  at: [58, -118],
  letters: 25,
  rests: 6,
});

// Her eyes

export const zavedaEyes: EyePieces = {
  who: 'zaveda',
  size: 0.5,
  sockets: [
    { x: -18.4, y: 5.8 },
    { x: 17.6, y: 5.8, across: -1 },
  ],
  brow: { show: 'Symbol44', x: -0.4, y: -0.5, scaleX: 1.26, scaleY: 1.3 },
  worriedBrow: { show: 'zavedaBrowWorried', x: -0.4, y: -0.5, ...sharp },
  pupil: { show: 'Symbol43', scaleX: 1.74, scaleY: 1.84 },
  lids: {
    open: { show: 'Symbol41', x: -2.7, y: -3, scaleX: 0.99, scaleY: 1.69 },
    half: { show: 'Symbol42', x: -3.2, y: -3, scaleX: 1.02, scaleY: 1.94 },
    shut: { show: 'Symbol45', x: -2.6, y: 2.1, scaleX: 1.02, scaleY: 1.62 },
  },
  base: { show: '_211', x: -11.7, y: -19.9, scale: 0.293 },
  blink: blinks.quick,
  frames: 45,
  dip: [0.7, 1.1],
};

fairyEyes('Tivlyeye032', zavedaEyes);
// A negative x looks to the left of the screen, where her listener stands in zaveda-telling.ts.
fairyEyes(zavedaLooksAside, zavedaEyes, { gaze: [-4.4, 0.2] });
// Her pieces have no wide lid, so unlike Vir she laughs without laughs, by raised alone.
fairyEyes('zavedaLaughingEyes', zavedaEyes, { raised: 2 });
fairyEyes('Tivlyeyesad', zavedaEyes, { worried: true });
fairyEyes('Tivlyeyesob', zavedaEyes, { worried: true, tears: 'teardrop' });
/** Glances to both sides after the blink. */
fairyEyes('Tivlyeyewatch', zavedaEyes, {
  frames: 73,
  glances: { 16: -1.5, 19: -2.4, 29: -1.5, 32: -0.5, 42: 1.5, 46: 2.5, 57: 1.4, 60: 0.1 },
});
