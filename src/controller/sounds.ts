// Which sounds belong together: what falls silent when a screen changes, and which music a chapter has.

import { type Game, moods, type Sounds } from '../library/game.ts';

export type SoundName = keyof Sounds;

const ambiences = ['goingUpSND', 'natureSND', 'nature1SND', 'skyAmbienceSND', 'sleepSND'] as const;

const music = [
  'ingame1MSC',
  'ingame2MSC',
  'ingame21MSC',
  'ingame3MSC',
  'ingame32MSC',
  'ingame5MSC',
  'winMSC',
  'welcomeMSC',
] as const;

export function hush(game: Game, names: readonly SoundName[]) {
  for (const name of names) {
    game.stopSound(game[name]);
    game[name] = undefined;
  }
}

export const hushLevel = (game: Game) => hush(game, [...moods, ...ambiences]);

/** Only one music plays at a time. */
export function changeMusic(game: Game, name: SoundName, id: string, volume: number) {
  hush(game, music);
  const sound = game.playSound(id, true);
  sound.volume = volume;
  game[name] = sound;
}

/** Sound is on or off; a game that waits in the background or behind the pause patch stays silent either way. */
export function settleSound(game: Game) {
  if (!game.isSound) game.mute();
  else if (!game.isAdPlaying && !game.Paused && game.active) game.unmute();
}
