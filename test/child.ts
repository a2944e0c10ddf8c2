// What a child's finger does next, going by what the hand and the bubbles ask for. It needs nothing but the game's
// published names, so that it can play without a page as well as inside a real browser.
import type { Clip } from '../src/kit/clip.ts';
import type { Display } from '../src/kit/display.ts';
import type { Game } from '../src/library/game.ts';

type Point = [x: number, y: number];

/** The points that the finger passes: one for a touch, several for a stroke, none while there is nothing to do. */
export function nextTouch(game: Game): Point[] {
  /** What she touches, and where she brings it. */
  const answers: Readonly<Record<string, readonly string[]>> = {
    h_door: ['door'],
    h_baby1: ['tivvy', 'hitBaby2'],
    h_Dremote: ['remote', 'tivvy'],
    h_baby3: ['tivvy'],
    h_baby4: ['tivvy', 'hitBaby3'],
    h_baby5: ['tivvy', 'hitBaby2'],
    h_Dremote1: ['remote1', 'tivvy'],
    h_Dtablet: ['tablet', 'tivvy'],
    h_Dtablet1: ['hitTab', 'hitTab1'],
    click_machine: ['machine'],
    click_lightSwitch: ['lightSwitch'],
    h_bedSheet: ['bedSheet'],
    h_dream: ['tivvy/dreamBubble'],
    click_alarm: ['clock'],

    h_cloud: ['hitCloud'],
    h_Dbird: ['bird1', 'tivvy'],
    h_crownCloud: ['crownCloud'],
    h_crown: ['movingCloud'],
    h_baby2: ['tivvy'],
    clickFairies: ['BG1/BG2/zazor'],
    // The same wishes mean other places in the fairy garden.
    ...(game.currentLevel === 4 && {
      h_baby2: ['tivvy', 'hitBaby3'],
      h_baby4: ['tivvy'],
      h_baby5: ['tivvy', 'hitBaby4'],
      h_baby6: ['tivvy'],
      h_baby7: ['tivvy'],
      h_baby8: ['tivvy'],
      h_statue: ['tivvy'],
      h_poster: ['poster'],
      a_zaveda1: ['zaveda'],
      a_zaveda3: ['zaveda'],
      a_zaveda4: ['zaveda'],
    }),
  };
  const middle = (path: string): Point[] => {
    const [first, ...rest] = path.split('/') as [string, ...string[]];
    const people: Record<string, Clip | null> = { tivvy: game.currentBaby, zaveda: game.currentZaveda };
    const start = people[first] ?? game.currentStep?.find(first);
    const thing = rest.reduce<Clip | undefined>((clip, name) => clip?.find(name), start ?? undefined);
    const extent = thing?.extent();
    if (!thing || !extent) return [];
    for (let at: Display | null = thing; at; at = at.parent) if (!at.visible) return [];
    const [left, top, width, height] = extent;
    const { x, y } = thing.toStage(left + width / 2, top + height / 2);
    return [[x, y]];
  };

  const wish = game.nextAction;
  if (wish === 'move_hand') {
    const [x, y] = middle('hitFace')[0]!;
    return Array.from({ length: 25 }, (_, move) => [x + (move % 2 ? 9 : -9), y]);
  }
  if (wish.startsWith('gesture')) {
    const arrow = wish === 'gesture_dance1' ? 'arrowLeft' : 'arrowRight';
    return [1, 2, 3, 4].flatMap((zone) => middle(`${arrow}/hit${zone}`));
  }
  const [thing, place] = answers[wish] ?? [];
  const next = game.dragObject ? place : thing;
  return next ? middle(next) : [];
}
