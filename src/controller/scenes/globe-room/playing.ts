// Tivvy has the room to herself. Two posters hang there, with a laughing dancer and a pose to copy; then there are headphones,
// a jar full of butterflies and music, and she dances.

import type { Happening, Play, Row } from '../../story.ts';
import { laughter } from '../joy.ts';
import { carriedTo } from '../places.ts';
import { globe, tivvyAsks } from './moments.ts';

/** Two posters, in either order, and back to the front. */
export const posters: Happening = {
  oneOf: [
    { next: 'h_baby1', asks: 'tivvy' },
    { next: 'h_baby2', asks: 'tivvy' },
  ],
  lastly: { next: 'h_baby3', asks: 'tivvy' },
};

/** From the left poster, all ways lead to the right, and her bubble shows them so. */
function seenFromTheLeft({ game }: Play) {
  game.nextAction += '1';
}

const besideHer: Happening = { put: { hintH: [334, 146] } };
/** Her bubble hangs down from the wall while it shows what hangs there. */
const fromTheWall: Happening = { put: { hintH: [460, 100, -1, -1] } };

/** Headphones and butterflies, in either order, then music. */
const games: Happening = {
  oneOf: [
    { next: 'h_DheadPhone', ...fromTheWall, ...tivvyAsks },
    {
      next: 'h_DbutterFly',
      play: { butterFly: 1 },
      sound: { butterflyJarAppearSND: 'ButterflyJarAppear_Frondisel' },
    },
  ],
  lastly: { next: 'h_DmusicPlayer', ...fromTheWall, ...tivvyAsks },
};

export const playing: readonly Row[] = [
  // A laughing dancer hangs on the left, a pose to copy on the right.
  { wish: 'h_baby1', ...carriedTo('baby2'), send: { tivvy: 'look_poster1' }, about: [116, 120] },
  {
    after: 'movedHandOnPoster',
    send: { tivvy: 'laugh' },
    ...laughter({ send: { tivvy: 'normal' }, ...posters, also: seenFromTheLeft }),
  },
  { wish: ['h_baby2', 'h_baby21'], ...carriedTo('baby3'), send: { tivvy: 'look_poster' }, about: [718, 130] },
  { after: 'showRandomHint', send: { tivvy: 'normal' }, ...posters },
  { wish: ['h_baby3', 'h_baby31'], ...carriedTo('baby1'), send: { tivvy: 'normal' }, ...games },

  // Headphones, a jar full of butterflies, music and a ribbon to dance with.
  {
    wish: 'h_DheadPhone',
    carry: 'headPhone',
    to: 'tivvy',
    ...besideHer,
    send: { tivvy: 'headPhone' },
    loop: { headPhoneSND: 'Headphone_Frondisel' },
  },
  { after: 'headPhoneDone', back: ['headPhone', 2], send: { tivvy: 'normal' }, hush: 'headPhoneSND', ...games },
  {
    wish: 'h_DbutterFly',
    tap: 'butterFly',
    resume: 'butterFly',
    send: { tivvy: 'look_butterFly1' },
    sound: 'ButterflyAppear_Frondisel',
    // They burst out, and she is amazed.
    later: { ticks: 7, sound: 'Surprise_Frondisel' },
  },
  { after: 'butterFlyGone', send: { tivvy: 'normal' }, ...games },
  {
    wish: 'h_DmusicPlayer',
    tap: 'musicPlayer',
    next: 'h_Dribbon',
    ...besideHer,
    send: { musicPlayer: 1, tivvy: 'musicPlayer_thinking' },
    hush: 'ingame3MSC',
    loop: { musicPlayerSND: 'MusicPlayer_Frondisel' },
  },
  { wish: 'h_Dribbon', carry: 'ribbon', to: 'tivvy', next: 'h_baby15', send: { tivvy: 'think_ribbon' } },
  {
    after: 'ribbonDone',
    back: 'ribbon',
    send: { musicPlayer: 0, tivvy: 'normal' },
    hush: 'musicPlayerSND',
    music: ['ingame3MSC', 'IngameSound3_Frondisel', 0.4],
    asks: 'tivvy',
  },

  // Two dance steps, and a spin that takes her to the globe.
  { wish: 'h_baby15', tap: 'tivvy', next: 'h_baby16', send: { tivvy: 'dance_step1' } },
  { when: 'h_baby16', after: 'danceStep1Done', ...tivvyAsks },
  { wish: 'h_baby16', tap: 'tivvy', next: 'h_gestureMove', send: { tivvy: 'dance_step3' } },
  {
    when: 'h_gestureMove',
    after: 'danceStepDone',
    send: { tivvy: 'normal' },
    later: {
      ticks: 20,
      show: 'arrowRound',
      play: { arrowRound: 1 },
      loop: { arrowIndicatorSND: 'ArrowIndicator_Frondisel' },
    },
  },
  {
    when: 'h_gestureMove',
    swipe: 'arrowRound',
    hovering: true,
    next: 'h_baby4',
    send: { tivvy: 'move_round' },
    hush: 'arrowIndicatorSND',
  },
  {
    after: 'spinDone',
    cast: { tivvy: 'baby4' },
    hide: globe,
    send: { tivvy: 'hands_on_globe_deep_breath' },
    hush: 'spinSND',
  },
  { after: 'deepBreathDone', hand: 'baby5' },
];
