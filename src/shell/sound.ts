// What the game calls to be heard, and to hide the mouse pointer while its own hand follows the finger.
import { type Music, type Sound, silent } from '../kit/sound.ts';
import type { Around } from './app.ts';

/**
 * Music and the air of a place are recorded as softly as they should lie under the voices. From the volume at
 * which the game usually plays them, they are heard just so; turned down once more, they would be lost on a phone.
 */
export function usualVolume(id: string): number {
  if (/^(Welcome|Ingame|Speed|Win|TivvyDance|VirDance)/.test(id)) return 0.4;
  return /^(Sky|Snow)Ambience/.test(id) ? 0.2 : 1;
}

/** The music of a place falls silent while somebody in it plays or listens to music of her own. */
export function musicOf(id: string): Music | undefined {
  if (/^Ingame/.test(id)) return 'backdrop';
  return /^(Headphone|MusicPlayer|MusicWave|Piccolo|TV\d)/.test(id) ? 'solo' : undefined;
}

export const soundFunctions = ({ sounds, page }: Around) => ({
  playSound: (id: string, loop?: boolean | number): Sound => sounds.play(id, Boolean(loop)),
  stopSound(sound: Sound | null | undefined): void {
    sound?.stop();
  },
  mute(): void {
    sounds.volume = silent;
  },
  unmute(): void {
    sounds.volume = 1;
  },
  hideMouse(): void {
    page.gameContainer.className = 'mouseless';
  },
  showMouse(): void {
    page.gameContainer.className = '';
  },
});
