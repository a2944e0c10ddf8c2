// What the game calls to be heard, and to hide the mouse pointer while its own hand follows the finger.
import { type Sound, silent } from '../kit/sound.ts';
import type { SoundId } from '../library/game.ts';
import type { Around } from './app.ts';

export const soundFunctions = ({ sounds, page }: Around) => ({
  playSound: (id: SoundId, loop?: boolean | number): Sound => sounds.play(id, Boolean(loop)),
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
