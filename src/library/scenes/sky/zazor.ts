// Zazor in the realm, seen from afar, where she has Zaveda's figure: she is the first to see Tivvy, asks who she is, and flies
// off when she is touched. Each of her clips leads on to the next beat of the story.

import { bookOf } from '../../../../audio/lines.ts';
import { shades } from '../../art/art.ts';
import type { Act } from '../../characters/act.ts';
import { arms, pace, zavedas } from '../../characters/fairies/acts.ts';
import { fairyEyes } from '../../characters/fairies/eyes.ts';
import { flies } from '../../characters/fairies/flying.ts';
import { fairyHand } from '../../characters/fairies/hands.ts';
import { waiting } from '../../characters/fairies/moods.ts';
import { mouths } from '../../characters/fairies/mouths.ts';
import { fairyStates } from '../../characters/fairies/states.ts';
import { teller } from '../../characters/fairies/telling.ts';
import {
  spread,
  zaveda,
  zavedaEyes,
  zavedaFlying,
  zavedaSobs,
  zavedaWaits,
  zavedaWorries,
} from '../../characters/fairies/zaveda.ts';
import { hovers, inFlight, takesOff } from '../../characters/fairies/zaveda-flights.ts';
import { type Build, free, type Moves, still } from '../../characters/figure.ts';
import { both, partsBehind, pose } from '../../characters/rig.ts';
import { after, again, ends } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

fairyStates('Mc_Zaveda3new', { ticks: pace.zaveda }, [
  { label: 'normal', show: 'zazorBeckons' },
  { label: 'watch', show: 'zazorWaves' },
  { label: 'tense', show: zavedaWorries },
  { label: 'sob', show: zavedaSobs },
  { label: 'dance', show: 'Zavedanewdance' },
  { label: 'look_tivvy2', show: 'Zavedanormallooktvy_1' },
  { label: 'who_is_she', show: 'Zavedanewddd' },
  { label: 'go_inside', show: 'zavedago', at: inFlight },
]);

/** She leaps to one side and to the other, arms raised like wings: on both sides of her somebody stands close by. */
const leaps = (side: 1 | -1): Moves[number] => ({
  body: { x: 14 * side, y: -56, turn: 7 * side, ease: 0.7 },
  head: { turn: 10 * side },
  ...both('Arm', { turn: 46 }),
  ...both('Forearm', { turn: 142 }),
  ...both('Hand', { turn: 150 }),
  leftThigh: { turn: side > 0 ? -34 : -12 },
  rightThigh: { turn: side > 0 ? 12 : 34 },
  shadow: { scale: 0.9, opacity: 0.56 },
});
const lands: Moves[number] = { body: { y: 10, ease: -0.7 }, head: { turn: -4 }, ...both('Forearm', { turn: 20 }) };

clip('Zavedanewdance', {
  layers: pose(
    { ...zavedaFlying, shadow: zaveda.shadow! },
    { mouth: still(mouths.zaveda.beaming), ...both('Hand', still(fairyHand.open)) },
    { 0: {}, 7: lands, 14: leaps(1), 17: leaps(1), 23: lands, 30: leaps(-1), 33: leaps(-1), 40: lands, 46: {} },
  ),
  scripts: {
    46: (me, game) => {
      if (game.nextAction !== 'clickFairies') return;
      me.stop();
      game.loopCnt1 = 0;
      game.fairiesLookAtTivvy();
    },
  },
});

/** Up to where Tivvy hangs under her parachute. */
const upAtTivvy = 'Tivlyeyetop';
fairyEyes(upAtTivvy, zavedaEyes, { gaze: [-3.8, -2.9] });

clip(
  'Zavedanormallooktvy_1',
  zavedaWaits({
    does: 'listens',
    eyes: upAtTivvy,
    mouth: mouths.zaveda.beaming,
    scripts: {
      24: after(2, (game) => game.fairiesSawTivvy(), 'loopCnt1'),
    },
  }),
);

/** Her raised arm lies before her hair. */
const raising = partsBehind(zaveda, 'mouth', 'rightHand', 'rightForearm', 'rightArm');

/** A hand at her cheek while she wonders, and the other points up, past Dazoz, to whom she means; she asks three times, and
 * goes round once for each. The scene shows her mirrored. */
const [playA, asked] = [17, 51];
const wonders: Act = {
  ...zavedas.worries,
  hands: [fairyHand.pointing, fairyHand.open],
  height: { ...zavedas.worries.height, ...arms([-38, -198, -168], [144, 128, 139]) },
  holds: { by: 0.05, away: 17, back: 17 },
};
teller({
  book: bookOf.zavedaInTheSky,
  build: raising,
  speaks: wonders,
  gaze: upAtTivvy,
  mouth: still(mouths.zaveda.beaming),
  // Her bubble opens to the side where Tivvy is.
  at: [-44, -128],
  letters: 27,
})('Zavedanewddd', ['WhoIsShe_Frondisel', 14, asked], (game) => game.zazorWhoIsShe(), {
  labels: { playA, nhjdif: playA + 1 },
  acts: [[wonders, playA - 1, asked]],
  mirrored: true,
  scripts: { [asked]: again('playA', 3) },
});

/** Come with us! */
const beckons = waiting(raising, zavedas);
clip(
  'zazorBeckons',
  beckons({
    but: arms([-20, 50], [118, 158, 170]),
    eyes: upAtTivvy,
    mouth: mouths.zaveda.beaming,
    ticks: 16,
    moved: { body: { y: -1 }, head: { turn: -4 }, rightForearm: { turn: -38 }, rightHand: { turn: -70 } },
  }),
);

/** She waves with the arm that has room, and hops. */
clip(
  'zazorWaves',
  zavedaWaits({
    but: arms([-92, -134, -146], [34, 60, 100]),
    eyes: upAtTivvy,
    mouth: mouths.zaveda.beaming,
    ticks: 10,
    moved: { body: { y: -12 }, head: { turn: -8 }, leftForearm: { turn: 34 }, leftHand: { turn: 48 } },
  }),
);

/** From behind, her hair falls in locks over all of her head below the wreath. */
const locks =
  'M-42-24C-54 4-47 26-46 44C-45 58-42 68-38 77Q-31 72-28 60Q-24 80-15 89Q-6 82-3 66Q2 82 12 90Q22 80 26 61Q30 72 38 78C43 68 45 56 46 44C47 26 54 4 42-24';
clip('zazorHairFromBehind', {
  layers: [
    {
      draw: [
        {
          path: `${locks}Q24-49 0-49Q-24-49-42-24z`,
          fill: shades([-16, -46], [8, 84], '#dd7a3e', '#b04e22', '#7d3214'),
        },
        { path: locks, line: '#7d3214', width: 2.4 },
        { path: 'M-28 58Q-34 28-25-8M-3 64Q-9 32-4-14M26 59Q33 30 25-6', line: '#7d3214', width: 1.6 },
        { path: 'M-36 6Q-35-18-19-31M14 70Q18 44 14 20', line: '#f5a25a', width: 3 },
      ],
    },
  ],
});
const { eyes, mouth, head, wings, backHair, ...below } = zavedaFlying;
/** Her wings grow out of her back, and so they lie before everything else. */
const fromBehind: Build = {
  wings: wings!,
  hair: { ...backHair!, show: 'zazorHairFromBehind', x: 1.1, y: -77.2 },
  head: head!,
  ...below,
};
clip('zazorFliesOff', {
  layers: pose(fromBehind, both('Hand', still(fairyHand.open)), {
    0: spread(0),
    8: { ...spread(14), body: { y: -4 } },
    16: spread(0),
  }),
});

/** She takes off and is gone through the gate of the castle, far behind the trees. */
flies('zavedago', {
  frames: 34,
  shows: { 0: takesOff, 14: hovers, 18: { show: 'zazorFliesOff', ...free } },
  turns: [18],
  way: {
    0: [0, 0],
    13: [0, 0],
    14: [-30.8, -88.4, 0.891, -18.9],
    19: [-80, -138, 0.66, -14],
    25: [-156, -190, 0.4, -10],
    32: [-200, -194, 0.14],
  },
  to: 32,
  sparkles: { 9: [-39, 80, 0.46, 0.8, 0], 25: [-137, -156, 0.3, 0.5, 0], 32: [-199, -188, 0.12, 0.2, 0] },
  scripts: {
    33: ends((game) => game.actionHDone()),
  },
});
