// What comes next is ready before it is needed.
import assert from 'node:assert/strict';
import test from 'node:test';
import { mannerOf } from '../../audio/manners.ts';
import { nextTouch } from '../../test/child.ts';
import { play } from '../../test/phone.ts';
import { drawnPictures } from '../../tools/canvas.ts';
import { chapters } from '../controller/chapters.ts';

test('no music has to be decoded first, from the title to the last laugh', () => {
  const pictures = drawnPictures();
  const { app, sounds, wait } = play();
  // Every id has a picture, and the stage below claims to have drawn everything, so `app.draw`
  // goes straight on to preparing what comes next.
  app.images = new Proxy({}, { get: (_, id) => pictures(String(id)) });
  app.stage.render = () => true;
  const ready = new Set<string>();
  const late = new Set<string>();
  Object.assign(sounds, { ready: (id: string) => ready.add(id) });
  const playSound = app.playSound;
  // Checked before the sound is played, so a `ready` that comes only with the playing is too late.
  // Noises and voices are exempt.
  app.playSound = (id, loop) => {
    if (!ready.has(id) && mannerOf(id).part !== 'noise' && mannerOf(id).part !== 'voice')
      late.add(`${app.currentLevel} ${id}`);
    return playSound(id, loop);
  };
  app.draw();
  app.createLevelInstruction();
  // Plays the whole game in looks of 250 ms. The limit turns a level that cannot be finished into
  // a failure that names the place, instead of a test without end.
  for (let look = 0; !app.youWin; look++) {
    assert.ok(look < 20_000, `stuck in level ${app.currentLevel} at ${app.nextAction}`);
    // The first point is pressed, any others are dragged through, and the finger lifts at the
    // last. While a panel is open or no step is running, nothing is touched.
    const [first, ...way] = app.currentStep && !app.levelUp ? nextTouch(app) : [];
    if (first) {
      app.stage.press(1, ...first);
      for (const point of way) app.stage.move(1, ...point);
      app.stage.release(1, ...(way.at(-1) ?? first));
    }
    const next = app.levelUp?.part('mc').part('BtnNext') ?? app.levelInstruction?.find('BtnStart');
    if (next?.open) next.tell('press', { target: next, x: 0, y: 0, finger: 0 });
    wait(250);
    // Drawing is what looks and listens ahead, so it must follow each change.
    app.draw();
  }
  assert.deepEqual([...late], []);
});

test("whatever the panel at a chapter's end leads to has been got ready", () => {
  for (const { last } of chapters) {
    for (const name of ['BtnNext', 'BtnReplay', 'BtnHome']) {
      const { app, wait } = play();
      app.currentLevel = last;
      app.startGame();
      app.ShowLevelUp();
      let ready: readonly string[] = [];
      // Catches the names instead of unpacking them. `lookAhead` calls this before it first waits,
      // so the list is filled by the time `app.draw` returns.
      app.getReady = async (names) => {
        ready = names;
      };
      app.draw();
      const button = app.levelUp!.part('mc').part(name);
      button.tell('press', { target: button, x: 0, y: 0, finger: 0 });
      wait(300);
      // Read only after the wait, when the button has led to its new screen.
      const { symbol } = app.currentScreen!;
      assert.ok(ready.includes(symbol), `${name} after level ${last}: ${symbol}`);
    }
  }
});
