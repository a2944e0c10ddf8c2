// What the game calls to be heard, and to hide the mouse pointer while its own hand follows the finger.
import { type Sound, type Sounds, silent } from '../kit/sound.ts';
import type { SoundId } from '../library/game.ts';
import type { PageElements } from './page.ts';

export const soundFunctions = ({ sounds, page }: { sounds: Sounds; page: PageElements }) => ({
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
  holdSounds(still: boolean): void {
    sounds.hold(still);
  },
  hideMouse(): void {
    page.gameContainer.className = 'mouseless';
  },
  showMouse(): void {
    page.gameContainer.className = '';
  },
});
