// The page's own few lines: real time, real sound, the phone around it. All else is in src/shell/.
import { Clock, runWithPage } from '../src/kit/clock.ts';
import { reportMistakes } from '../src/kit/safely.ts';
import { soundsHere } from '../src/kit/sound.ts';
import { createApp } from '../src/shell/app.ts';
import { quietGestures } from '../src/shell/fingers.ts';
import { olderPage } from '../src/shell/older.ts';
import { pageFrom } from '../src/shell/page.ts';
import { phoneOf } from '../src/shell/phone.ts';

// Thrown where nobody waits for an answer, a mistake is in the console, and the game goes on.
reportMistakes((mistake) =>
  setTimeout(() => {
    throw mistake;
  }),
);

const page = pageFrom((id) => document.getElementById(id));
const clock = new Clock();
const sounds = soundsHere();
const later = (milliseconds: number, run: () => void) => void setTimeout(run, milliseconds);
const own = document.body.id === 'older' ? olderPage : undefined;
const app = createApp({ page, window, clock, sounds, phone: phoneOf(window), later }, own);

quietGestures(document, [page.anim_container, page.preloader_tivvyContainer, page.portraitDiv]);
for (const touch of ['pointerdown', 'pointerup', 'touchend', 'keydown']) {
  window.addEventListener(touch, () => sounds.wake(), { capture: true });
}
runWithPage(clock, () => app.draw());
app.init();
