// Which sounds belong together: what falls silent when a screen changes, and which music a chapter has.

import type { Clock } from '../kit/clock.ts';
import { tween } from '../kit/tween.ts';
import { type Game, type KeptSounds, type Sound, type SoundId, soundNames } from '../library/game.ts';
import { standsStill } from './state.ts';

export type SoundName = keyof KeptSounds;

const music = soundNames.filter((name) => name.endsWith('MSC'));
const allElse = soundNames.filter((name) => name.endsWith('SND'));

export function hush(game: Game, names: readonly SoundName[]) {
  for (const name of names) {
    game.stopSound(game[name]);
    game[name] = undefined;
  }
}

/** What many do together does not end at one blow. */
export function fadeOut(time: Clock, sound: Sound | undefined) {
  if (sound)
    tween(time, sound)
      .to({ volume: 0 }, 700)
      .call(() => sound.stop());
}

export const hushLevel = (game: Game) => hush(game, allElse);

/** Only one music plays at a time. */
export function changeMusic(game: Game, name: SoundName, id: SoundId, volume: number) {
  hush(game, music);
  const sound = game.playSound(id, true);
  sound.volume = volume;
  game[name] = sound;
}

/** The game is heard unless its sound is off or nobody can see it: in the background, behind the pause patch or an ad, and on a
 * phone that is held upright. There it only falls silent, and the story goes on. */
export function settleSound(game: Game) {
  const still = standsStill(game);
  game.holdSounds(still);
  const isHidden = still || !game.active || game.lockGame !== null;
  if (game.isSound && !isHidden) game.unmute();
  else game.mute();
}
