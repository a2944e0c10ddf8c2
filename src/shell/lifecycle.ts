// The phone puts the app away and brings it back. A level that was running then waits behind the pause patch for a tap.
import { settleSound } from '../controller/sounds.ts';
import type { Around } from './app.ts';

export function lifecycle({ app, page, window, clock, phone }: Around) {
  let stayAway = () => {};
  return {
    onPause(): void {
      // It may be put away again before it has quite come back.
      stayAway();
      if (!app.gameStarted) return;
      app.active = false;
      app.mute();
      if (!app.isAdPlaying && app.gameMode === 'landscape') app.callPause();
    },

    onResume(): void {
      // The phone says it, and so does the page.
      stayAway();
      stayAway = clock.after(phone.device ? 0 : 500, app.comeBack);
    },

    /** Whoever touches the game is back, too, even if the phone never said so. */
    comeBack(): void {
      if (!app.gameStarted) return;
      app.active = true;
      settleSound(app);
    },

    /** Not every app tells that it is put away. */
    handleVisibilityChange(): void {
      if (window.document.hidden) app.onPause();
      else app.onResume();
    },

    onOnline(): void {
      if (!app.isSDK) app.initiatePlugin('kidozSDK');
    },

    onOffline(): void {
      app.showToast('No internet');
    },

    checkConnection: (): boolean => phone.network !== 'none',

    /** A child cannot read what it would say. */
    showToast(_message: string): void {},

    /** 1 hides the pause patch, 2 shows it. */
    showBlackPatch(state: 1 | 2): void {
      page.blackpatch.className = state === 1 ? '' : 'shown';
    },

    /** A tap on the pause patch. */
    onTap(): void {
      app.showBlackPatch(1);
      app.callUnpause();
      app.comeBack();
      app.playSound('ClickSound_Frondisel');
    },
  };
}
