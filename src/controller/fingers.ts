// What small fingers do in a level: touch, carry, swipe and rub. A child of three does not aim, so a touch beside a thing
// still means it, and only what the story waits for can be meant at all.

import type { Clip } from '../kit/clip.ts';
import type { Display } from '../kit/display.ts';
import type { Level } from './level.ts';
import type { Setting } from './setting.ts';
import { type Carry, list, type Names, type Row, type Rub, type Swipe, type Tap } from './story.ts';

interface Point {
  x: number;
  y: number;
}

/** How far beside a thing a touch may be, in points of the 800 × 480 stage; nearer things come first. */
const misses = [0, 12, 24];
/** Whoever brings something looks at what she carries, not at her finger. */
const dropMisses = [0, 40, 80];

/** A finger that has gone this far has dragged. */
const aDrag = 60;

/** A quick finger is seen only now and then; what lies between is looked at every so many points. */
const stride = 16;

const linkButtons = new Set(['BtnFacebook', 'BtnYouTube', 'BtnQDM', 'moreBtn', 'fullScreenBtn']);

function isShown(display: Display): boolean {
  for (let at: Display | null = display; at; at = at.parent) {
    if (!at.visible || at.opacity <= 0) return false;
    if (at.parent?.isStage) return true;
  }
  return false;
}

const directions = [0, 45, 90, 135, 180, 225, 270, 315].map((turn) => (turn * Math.PI) / 180);

const touches = (clip: Clip, { x, y }: Point, miss: number) =>
  miss === 0
    ? clip.touches(x, y)
    : directions.some((turn) => clip.touches(x + miss * Math.cos(turn), y + miss * Math.sin(turn)));

/** Which of some things a finger means. */
function meant(level: Level, names: Names, point: Point, miss: number): string | undefined {
  return list(names).find((name) => {
    const clip = level.find(name);
    return clip && isShown(clip) && touches(clip, point, miss);
  });
}

/** Whether a finger is on one of some things, or near enough. */
const isOn = (level: Level, names: Names, point: Point, far = misses) =>
  far.some((miss) => meant(level, names, point, miss) !== undefined);

export function fingers(setting: Setting) {
  const { game, stage } = setting;
  /** Whose finger the carried thing follows; others may rest on the glass. */
  let carrier = 0;
  let pickedUp: Point = { x: 0, y: 0 };
  /** Where each finger was last. */
  const trail = new Map<number, Point>();
  let begun: { level: Level; arrow: string; zones: number } | null = null;
  const rubbed = new WeakMap<Rub, { level: Level; times: number }>();

  stage.on('press', ({ x, y, finger, target }) => {
    const { level } = setting;
    trail.set(finger, { x, y });
    if (!level || level.over || linkButtons.has(target.name)) return;
    if (!level.held) {
      touch(level, { x, y }, finger);
      return;
    }
    if (!stage.fingers.has(carrier)) carrier = finger;
    if (carrier === finger) level.held.image.at(x, y);
    putDown(level, { x, y });
  });

  stage.on('release', ({ x, y, finger }) => {
    const { level } = setting;
    trail.delete(finger);
    // Who drags instead of touching twice puts down where the finger lifts; elsewhere the thing waits for a touch.
    const dragged = finger === carrier && Math.hypot(x - pickedUp.x, y - pickedUp.y) > aDrag;
    if (level?.held && !level.over && dragged) putDown(level, { x, y });
  });

  stage.on('move', ({ x, y, finger }) => {
    const { level } = setting;
    if (!level || level.over) return;
    if (level.held && finger === carrier) level.held.image.at(x, y);
    else if (!level.held) showPointer(level, x, y);
    const from = trail.get(finger) ?? { x, y };
    const steps = Math.max(1, Math.ceil(Math.hypot(x - from.x, y - from.y) / stride));
    const path = Array.from({ length: steps }, (_, step) => ({
      x: from.x + ((x - from.x) * (step + 1)) / steps,
      y: from.y + ((y - from.y) * (step + 1)) / steps,
    }));
    trail.set(finger, { x, y });
    for (const row of level.scene.story) {
      if (setting.level !== level) return;
      if ('swipe' in row && !level.held && (row.hovering || stage.fingers.has(finger))) swipe(level, row, path);
      else if ('rub' in row) rub(level, row, path);
    }
    level.scene.move?.(level, { x, y, down: stage.fingers.has(finger) });
  });

  function putDown(level: Level, point: Point) {
    const { row, thing } = level.held!;
    if (!isOn(level, row.to, point, dropMisses)) return;
    level.letGo();
    level.granted();
    level.happen(row, { ...point, thing });
  }

  function touch(level: Level, point: Point, finger: number) {
    const awaited = level.scene.story.filter(
      (row: Row): row is Tap | Carry => ('tap' in row || 'carry' in row) && level.awaits(row),
    );
    for (const miss of misses) {
      for (const row of awaited) {
        const thing = meant(level, 'tap' in row ? row.tap : row.carry, point, miss);
        if (thing === undefined) continue;
        if ('tap' in row) {
          level.granted();
          level.happen(row, { ...point, thing });
        } else {
          carrier = finger;
          pickedUp = point;
          pickUp(level, row, thing, point);
        }
        return;
      }
    }
  }

  function pickUp(level: Level, row: Carry, thing: string, point: Point) {
    const ofTivvy = thing === 'tivvy';
    const usual = ofTivvy ? { Dbaby: 0 } : { dragObj: thing.split('/').at(-1)! };
    const [name, place] = Object.entries((typeof row.as === 'function' ? row.as(level, thing) : row.as) ?? usual)[0]!;
    const image = level.find(name);
    if (!image) return;
    const source = level.find(thing);
    if (source && !row.stays) source.visible = false;
    if (ofTivvy) level.granted();
    level.held = { image, row, thing };
    game.dragObject = image;
    image.stopAt(place);
    image.visible = true;
    image.open = false;
    image.at(point.x, point.y);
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

  /** A swipe passes the arrow's four zones in their order. */
  function swipe(level: Level, row: Swipe, path: readonly Point[]) {
    const arrow = level.find(row.swipe);
    if (!arrow || !isShown(arrow) || !level.holds(row)) return;
    if (begun?.level !== level || begun.arrow !== row.swipe) {
      begun = { level, arrow: row.swipe, zones: 0 };
    }
    for (const point of path) {
      if (isOn(level, `${row.swipe}/hit${begun.zones + 1}`, point)) begun.zones++;
      if (begun.zones < 4) continue;
      begun = null;
      arrow.visible = false;
      level.granted();
      level.happen(row, { ...point, thing: row.swipe });
      return;
    }
  }

  function rub(level: Level, row: Rub, path: readonly Point[]) {
    if (!level.holds(row)) return;
    const point = path.find((point) => isOn(level, row.rub, point));
    if (!point) return;
    const before = rubbed.get(row);
    const times = before?.level === level ? before.times + 1 : 1;
    rubbed.set(row, { level, times });
    const touched = { ...point, thing: list(row.rub)[0]! };
    if (row.each) level.happen(row.each, touched);
    if (times < row.times) return;
    rubbed.delete(row);
    level.letGo();
    level.granted();
    level.happen(row, touched);
  }
}
