// What small fingers do in a level. Each touch goes from here to whom it concerns: carrying.ts has what hangs on a finger,
// strokes.ts swipes and rubbing, aim.ts what a touch beside a thing means. Only what the story waits for can be meant at all.

import type { Clip } from '../kit/clip.ts';
import { times } from '../kit/list.ts';
import { apart, type Point } from '../kit/matrix.ts';
import { isOn, meant, misses } from './aim.ts';
import type { Level } from './level.ts';
import { rock } from './lulls.ts';
import { everybody } from './people.ts';
import type { Setting } from './setting.ts';

/** A hand that rests on the glass moves no further at once. */
const tremble = 3;

/** A quick finger is seen only now and then; what lies between is looked at every so many points. */
const stride = 16;

/** Among the fingers */
const mouse = 0;

const linkButtons = new Set(['BtnFacebook', 'BtnYouTube', 'BtnQDM', 'moreBtn', 'fullScreenBtn']);

export function fingers(setting: Setting) {
  const { stage } = setting;
  /** Where each finger was last. */
  const trail = new Map<number, Point>();
  const played = () => (setting.level?.over ? null : setting.level);

  stage.on('press', ({ x, y, finger, target }) => {
    trail.set(finger, { x, y });
    const level = played();
    level?.strokes.begin(finger);
    const [screen] = setting.game.root.children.slice(-1);
    if (!level && screen && !target.handy) answer('twinkle', screen as Clip, { x, y });
    if (finger !== mouse) level?.happen({ hide: 'bigHand' });
    if (!level?.clip.open || linkButtons.has(target.name)) return;
    level.lulls.touched();
    if (level.carrying.press({ x, y }, finger)) touch(level, { x, y }, finger);
  });

  stage.on('release', ({ x, y, finger }) => {
    trail.delete(finger);
    played()?.carrying.release({ x, y }, finger);
  });

  stage.on('move', ({ x, y, finger }) => {
    const level = played();
    if (!level) return;
    const { strokes, carrying } = level;
    const from = trail.get(finger) ?? { x, y };
    trail.set(finger, { x, y });
    const steps = Math.max(1, Math.ceil(apart(from, { x, y }) / stride));
    const way = times(steps + 1, (step) => ({
      x: from.x + ((x - from.x) * step) / steps,
      y: from.y + ((y - from.y) * step) / steps,
    }));
    const isDown = stage.fingers.has(finger);
    if (apart(from, { x, y }) > tremble) carrying.changeHands(finger);
    level.scene.move?.(level, { x, y, down: isDown });
    if (level.held) {
      carrying.move({ x, y }, finger, way);
      return;
    }
    if (finger === mouse) showPointer(level, x, y);
    for (const row of level.scene.story) {
      if (setting.level !== level || level.over) return;
      if (!('hovering' in row && row.hovering) && !isDown) continue;
      if ('swipe' in row) strokes.swipe(row, finger, way);
      else if ('rub' in row && !('carry' in row)) strokes.rub(row, way);
    }
  });

  function touch(level: Level, point: Point, finger: number) {
    const rows = level.touchable;
    for (const miss of misses) {
      for (const row of rows) {
        const things = level.offered(row);
        const bubble = row.wish === undefined ? undefined : level.hints.open;
        // Whoever touches the bubble means whom or what it shows.
        const isShown = bubble !== undefined && meant(level, bubble, point, miss) !== undefined;
        const shown = isShown ? (things.find((name) => level.sees(name)) ?? things[0]) : undefined;
        const thing = meant(level, things, point, miss) ?? shown;
        if (thing === undefined) continue;
        if ('tap' in row) level.answer(row, { ...point, thing });
        else level.carrying.take(row, thing, point, finger);
        return;
      }
    }
    // Nothing comes by itself to where it is wanted, but it stirs.
    const wanted = rows.flatMap((row) =>
      'to' in row && isOn(level, row.to, point) ? level.offered(row).slice(0, 1) : [],
    );
    for (const thing of wanted) rock(level, thing);
    if (!wanted.length) elsewhere(level, point);
  }

  /** All else twinkles under her finger, or comforts somebody sad. Whoever asks for something nods with her bubble, and help
   * comes sooner. */
  function elsewhere(level: Level, point: Point) {
    const near = peopleAt(level, point);
    const isSad = everybody.some((person) => near.includes(person) && level.gazes.isSad(person));
    answer(isSad ? 'comfort' : 'twinkle', level.clip, point, behind(level, near));
    level.gazes.touched(point);
    level.helpingHand.comeSooner();
    if (level.hints.open) rock(level, level.hints.open);
  }

  function answer(symbol: string, screen: Clip, { x, y }: Point, index?: number) {
    const stars = setting.build(symbol);
    const under = screen.fromStage(x, y);
    stars.at(under.x, under.y);
    stars.open = false;
    screen.add(stars, index);
  }

  function peopleAt(level: Level, point: Point): string[] {
    const faces = [...everybody, ...(level.scene.guests ?? [])];
    return faces.filter((person) => level.sees(person) && isOn(level, person, point, [0, 40]));
  }

  /** No star lies on anybody's face: they come out from behind whoever is touched. */
  const behind = (level: Level, near: readonly string[]): number | undefined =>
    near.length ? Math.min(...near.map((person) => level.clip.indexOf(level.find(person)!))) : undefined;

  /** Not on a phone: a big soft hand stands in for the mouse pointer. */
  function showPointer({ clip, game }: Level, x: number, y: number) {
    const pointer = clip.find('bigHand');
    if (!pointer || game.isMobile || game.Paused) return;
    pointer.open = false;
    pointer.visible = true;
    const tip = clip.fromStage(x, y);
    pointer.at(tip.x, tip.y);
    game.hideMouse();
  }
}
