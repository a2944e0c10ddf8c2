// What the game calls to be heard, and to hide the mouse pointer while its own hand follows the finger.
import type { Sound } from '../kit/sound.ts';
import type { Around } from './app.ts';

/** Not quite nothing: some phones stop a sound that is turned down to 0, and it would have to begin anew. */
const muted = 0.0001;

export const soundFunctions = ({ sounds, page }: Around) => ({
  playSound: (id: string, loop?: boolean | number): Sound => sounds.play(id, Boolean(loop)),
  stopSound(sound: Sound | null | undefined): void {
    sound?.stop();
  },
  mute(): void {
    sounds.volume = muted;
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
