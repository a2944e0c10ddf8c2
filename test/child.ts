// What a child's finger does next, going by what the hand and the bubbles ask for. It needs nothing but the game's
// published names, so that it can play without a page as well as inside a real browser.
//
// A new scene needs its own lines here, one a wish; then every test that plays levels plays it, too.
import type { Clip } from '../src/kit/clip.ts';
import type { Display } from '../src/kit/display.ts';
import type { Game } from '../src/library/game.ts';

type Point = [x: number, y: number];

/** The points that the finger passes: one for a touch, several for a stroke, none while there is nothing to do. */
export function nextTouch(game: Game): Point[] {
  // Inside the function, which travels into the browser as text.
  type Answer = { tap: string } | { carry: string; to: string } | { swipe: string } | { rub: string };
  const answers: Readonly<Record<string, Readonly<Record<string, Answer>>>> = {
    LevelToCome: { '': { tap: 'sign' } },
    // The bedroom
    Step1: {
      h_door: { tap: 'door' },
      h_baby1: { carry: 'tivvy', to: 'hitBaby2' },
      h_Dremote: { carry: 'remote', to: 'tivvy' },
      h_baby3: { tap: 'tivvy' },
      h_baby4: { carry: 'tivvy', to: 'hitBaby3' },
      gesture_dance1: { swipe: 'arrowLeft' },
      gesture_dance2: { swipe: 'arrowRight' },
      h_baby5: { carry: 'tivvy', to: 'hitBaby2' },
      h_Dremote1: { carry: 'remote1', to: 'tivvy' },
      h_Dtablet: { carry: 'tablet', to: 'tivvy' },
      h_Dtablet1: { carry: 'hitTab', to: 'hitTab1' },
      click_machine: { tap: 'machine' },
      click_lightSwitch: { tap: 'lightSwitch' },
      h_bedSheet: { tap: 'bedSheet' },
      move_hand: { rub: 'hitFace' },
      h_dream: { tap: 'tivvy/dreamBubble' },
      click_alarm: { tap: 'clock' },
    },
    // The sky
    Step2: {
      h_cloud: { tap: 'hitCloud' },
      h_Dbird: { carry: 'bird1', to: 'tivvy' },
      h_baby1: { tap: 'tivvy' },
      h_crownCloud: { tap: 'crownCloud' },
      h_crown: { tap: 'movingCloud' },
      h_baby2: { tap: 'tivvy' },
      h_baby3: { tap: 'tivvy' },
      h_baby4: { tap: 'tivvy' },
      clickFairies: { tap: 'zazor' },
    },
    // The fairy garden
    Step3: {
      h_baby1: { carry: 'tivvy', to: 'hitBaby2' },
      h_baby2: { carry: 'tivvy', to: 'hitBaby3' },
      h_baby6: { tap: 'tivvy' },
      h_statue: { tap: 'tivvy' },
      a_zaveda1: { tap: 'zaveda' },
      h_baby3: { tap: 'tivvy' },
      h_baby4: { tap: 'tivvy' },
      h_baby7: { tap: 'tivvy' },
      a_zaveda4: { tap: 'zaveda' },
      h_poster: { tap: 'poster' },
      h_baby8: { tap: 'tivvy' },
      a_zaveda3: { tap: 'zaveda' },
      h_baby5: { carry: 'tivvy', to: 'hitBaby4' },
    },
  };
  const people: Readonly<Record<string, Clip | null>> = {
    tivvy: game.currentBaby,
    zazor: game.currentZazor,
    zaveda: game.currentZaveda,
    dazoz: game.currentDazoz,
    duvad: game.currentDuvad,
    vir: game.currentVir,
    zir: game.currentZir,
  };
  const middle = (path: string): Point[] => {
    const [first, ...rest] = path.split('/') as [string, ...string[]];
    const start = people[first] ?? game.currentStep?.find(first);
    const thing = rest.reduce<Clip | undefined>((clip, name) => clip?.find(name), start ?? undefined);
    const extent = thing?.extent();
    if (!thing || !extent) return [];
    for (let at: Display | null = thing; at; at = at.parent) if (!at.visible) return [];
    const [left, top, width, height] = extent;
    const { x, y } = thing.toStage(left + width / 2, top + height / 2);
    return [[x, y]];
  };

  const answer = answers[game.currentStep?.symbol ?? '']?.[game.nextAction];
  if (!answer) return [];
  if ('tap' in answer) return middle(answer.tap);
  if ('carry' in answer) return middle(game.dragObject ? answer.to : answer.carry);
  if ('swipe' in answer) return [1, 2, 3, 4].flatMap((zone) => middle(`${answer.swipe}/hit${zone}`));
  return middle(answer.rub).flatMap(([x, y]) =>
    Array.from({ length: 25 }, (_, move): Point => [x + (move % 2 ? 9 : -9), y]),
  );
}
