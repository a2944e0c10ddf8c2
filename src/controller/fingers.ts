// What small fingers do in a level. Here they touch things and carry them; strokes.ts has swipes and rubbing, aim.ts what a
// touch beside a thing means. Only what the story waits for can be meant at all.

import { apart, isOn, meant, misses, type Point } from './aim.ts';
import type { Held, Level } from './level.ts';
import type { Setting } from './setting.ts';
import { type Carry, list, type Row, type Tap } from './story.ts';
import { Strokes } from './strokes.ts';

/** Whoever brings something looks at what she carries, not at her finger, so near enough is good enough: once the finger
 * has gone as far as a drag. Two touches on the same spot bring nothing anywhere. */
const aDrag = 60;
const sameSpot = 24;
const dropMisses = [0, 40, 80];

/** A hand that rests on the glass moves no further at once. */
const tremble = 3;

/** A quick finger is seen only now and then; what lies between is looked at every so many points. */
const stride = 16;

const linkButtons = new Set(['BtnFacebook', 'BtnYouTube', 'BtnQDM', 'moreBtn', 'fullScreenBtn']);

/** What is carried hangs on the finger, or reaches out from it. */
const follow = ({ image, row }: Held, { x, y }: Point) => {
  const [right, down] = row.tip ?? [0, 0];
  image.at(x + right, y + down);
};

export function fingers(setting: Setting) {
  const { game, stage } = setting;
  /** Whose finger the carried thing follows; others may rest on the glass. */
  let carrier = 0;
  let pickedUp: Point = { x: 0, y: 0 };
  /** Where each finger was last. */
  const trail = new Map<number, Point>();
  let strokes: Strokes | null = null;
  const strokesOf = (level: Level) => {
    if (strokes?.level !== level) strokes = new Strokes(level);
    return strokes;
  };

  stage.on('press', ({ x, y, finger, target }) => {
    const { level } = setting;
    trail.set(finger, { x, y });
    strokes?.begin(finger);
    if (!level?.clip.open || level.over || linkButtons.has(target.name)) return;
    level.lulls.touched();
    if (!level.held) {
      touch(level, { x, y }, finger);
      return;
    }
    if (!stage.fingers.has(carrier)) carrier = finger;
    const { held } = level;
    if (carrier === finger) {
      follow(held, { x, y });
      // Whoever dabs instead of rubbing gets there, too.
      if ('rub' in held.row)
        strokesOf(level).rub(held.row, [
          { x, y },
          { x, y },
        ]);
    }
    if (level.held === held && !putDown(level, { x, y })) changeMind(level, { x, y }, finger);
  });

  stage.on('release', ({ x, y, finger }) => {
    const { level } = setting;
    trail.delete(finger);
    // Who drags instead of touching twice puts down where the finger lifts; elsewhere the thing waits for a touch.
    const dragged = finger === carrier && apart({ x, y }, pickedUp) > aDrag;
    if (level?.held && !level.over && dragged) putDown(level, { x, y });
  });

  stage.on('move', ({ x, y, finger }) => {
    const { level } = setting;
    if (!level || level.over) return;
    const from = trail.get(finger) ?? { x, y };
    // Whichever hand strokes has the brush, even if another one took it and lies there still.
    if (level.held && 'rub' in level.held.row && apart(from, { x, y }) > tremble) carrier = finger;
    if (level.held && finger === carrier) follow(level.held, { x, y });
    else if (!level.held) showPointer(level, x, y);
    const steps = Math.max(1, Math.ceil(apart(from, { x, y }) / stride));
    const way = Array.from({ length: steps + 1 }, (_, step) => ({
      x: from.x + ((x - from.x) * step) / steps,
      y: from.y + ((y - from.y) * step) / steps,
    }));
    trail.set(finger, { x, y });
    const strokes = strokesOf(level);
    level.scene.move?.(level, { x, y, down: stage.fingers.has(finger) });
    for (const row of level.scene.story) {
      if (setting.level !== level || level.over) return;
      if ('swipe' in row && !level.held && (row.hovering || stage.fingers.has(finger))) strokes.swipe(row, finger, way);
      else if ('rub' in row && (!('carry' in row) || (level.held?.row === row && finger === carrier)))
        strokes.rub(row, way);
    }
  });

  function putDown(level: Level, point: Point): boolean {
    const { row, thing } = level.held!;
    const far = apart(point, pickedUp);
    if (!('to' in row) || far <= sameSpot || !isOn(level, row.to, point, far > aDrag ? dropMisses : [0])) return false;
    level.letGo();
    level.answer(row, { ...point, thing });
    return true;
  }

  /** With one thing in her hand, she touches another one that is waited for. Tivvy is never left behind. */
  function changeMind(level: Level, point: Point, finger: number) {
    const { row, thing } = level.held!;
    if (thing === 'tivvy') return;
    const others = awaited(level).filter((other) => other.wish !== undefined || other.when !== undefined);
    if (!others.some((other) => meant(level, level.offered(other), point, 0))) return;
    if (meant(level, level.offered(row), point, 0) === thing) return;
    level.putBack();
    touch(level, point, finger);
  }

  const awaited = (level: Level) =>
    level.scene.story.filter((row: Row): row is Tap | Carry => ('tap' in row || 'carry' in row) && level.awaits(row));

  function touch(level: Level, point: Point, finger: number) {
    const rows = awaited(level);
    for (const miss of misses) {
      for (const row of rows) {
        const thing = meant(level, level.offered(row), point, miss);
        // Whoever touches the bubble means whom it shows.
        const shown = 'tap' in row && row.wish !== undefined && meant(level, level.hints.open ?? [], point, miss);
        if (thing === undefined && !shown) continue;
        if ('tap' in row) level.answer(row, { ...point, thing: thing ?? list(row.tap)[0]! });
        else take(level, row, thing!, point, finger);
        return;
      }
    }
  }

  function take(level: Level, row: Carry, thing: string, point: Point, finger: number) {
    const ofTivvy = thing === 'tivvy';
    const usual = ofTivvy ? { Dbaby: 0 } : { dragObj: thing.split('/').at(-1)! };
    const [name, place] = Object.entries((typeof row.as === 'function' ? row.as(level, thing) : row.as) ?? usual)[0]!;
    const image = level.find(name);
    if (!image) return;
    carrier = finger;
    pickedUp = point;
    level.lulls.rest();
    const gap = list(row.takes ? row.takes(thing) : thing).flatMap((taken) => level.find(taken) ?? []);
    for (const clip of gap) clip.visible = false;
    if (ofTivvy) level.hints.close();
    level.held = { image, row, thing, gap };
    game.dragObject = image;
    image.stopAt(place);
    image.visible = true;
    image.open = false;
    follow(level.held, point);
    game.playSound('ClickSound_Frondisel');
    game.hideMouse();
    const pointer = level.clip.find('bigHand');
    if (pointer) pointer.visible = false;
    if (row.picked) level.happen(row.picked, { ...point, thing });
  }

  /** Not on a phone: a big soft hand stands in for the mouse pointer. */
  function showPointer(level: Level, x: number, y: number) {
    const pointer = level.clip.find('bigHand');
    if (!pointer || game.isMobile || game.Paused) return;
    pointer.open = false;
    pointer.visible = true;
    pointer.at(x, y);
    game.hideMouse();
  }
}
