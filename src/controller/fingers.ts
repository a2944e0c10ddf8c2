// What small fingers do in a level: touch, carry, swipe and rub. A child of three does not aim, so a touch beside a thing
// still means it, and only what the story waits for can be meant at all.

import type { Clip } from '../kit/clip.ts';
import type { Level } from './level.ts';
import type { Setting } from './setting.ts';
import {
  type Area,
  type Carry,
  list,
  type Names,
  type Row,
  type Rub,
  type Swipe,
  type Tap,
  type Wipe,
} from './story.ts';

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

const directions = [0, 45, 90, 135, 180, 225, 270, 315].map((turn) => (turn * Math.PI) / 180);

const touches = (clip: Clip, { x, y }: Point, miss: number) =>
  miss === 0
    ? clip.touches(x, y)
    : directions.some((turn) => clip.touches(x + miss * Math.cos(turn), y + miss * Math.sin(turn)));

/** Which of some things a finger means. */
function meant(level: Level, names: Names, point: Point, miss: number): string | undefined {
  return list(names).find((name) => {
    const clip = level.find(name);
    return clip && level.sees(name) && touches(clip, point, miss);
  });
}

/** Whether a finger is on one of some things, or near enough. */
const isOn = (level: Level, names: Names, point: Point, far = misses) =>
  far.some((miss) => meant(level, names, point, miss) !== undefined);

const isIn = (level: Level, place: string | Area, point: Point) =>
  typeof place === 'string'
    ? isOn(level, place, point)
    : point.x >= place.x[0] && point.x <= place.x[1] && point.y >= place.y[0] && point.y <= place.y[1];

export function fingers(setting: Setting) {
  const { game, stage } = setting;
  /** Whose finger the carried thing follows; others may rest on the glass. */
  let carrier = 0;
  let pickedUp: Point = { x: 0, y: 0 };
  /** Where each finger was last. */
  const trail = new Map<number, Point>();
  let begun: { level: Level; arrow: string; zones: number } | null = null;
  /** How often each place of a row has been rubbed, and when last. */
  const rubbed = new WeakMap<Row, { times: number[]; at: number }>();

  stage.on('press', ({ x, y, finger, target }) => {
    const { level } = setting;
    trail.set(finger, { x, y });
    if (!level || level.over || linkButtons.has(target.name)) return;
    level.lulls.touched();
    if (!level.held) {
      touch(level, { x, y }, finger);
      return;
    }
    if (!stage.fingers.has(carrier)) carrier = finger;
    if (carrier === finger) level.held.image.at(x, y);
    if (!putDown(level, { x, y })) changeMind(level, { x, y }, finger);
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
    level.scene.move?.(level, { x, y, down: stage.fingers.has(finger) });
    for (const row of level.scene.story) {
      if (setting.level !== level || level.over) return;
      if ('swipe' in row && !level.held && (row.hovering || stage.fingers.has(finger))) swipe(level, row, path);
      else if ('rub' in row && (!('carry' in row) || (level.held?.row === row && finger === carrier)))
        rub(level, row, path);
    }
  });

  /** Near enough is good enough, but only for a finger that has gone somewhere. */
  function putDown(level: Level, point: Point): boolean {
    const { row, thing } = level.held!;
    const far = Math.hypot(point.x - pickedUp.x, point.y - pickedUp.y) > aDrag;
    if (!('to' in row) || !isOn(level, row.to, point, far ? dropMisses : [0])) return false;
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
    if (!arrow || !level.sees(row.swipe) || !level.awaits(row)) return;
    if (begun?.level !== level || begun.arrow !== row.swipe) {
      begun = { level, arrow: row.swipe, zones: 0 };
    }
    for (const point of path) {
      if (isOn(level, `${row.swipe}/hit${begun.zones + 1}`, point)) begun.zones++;
      if (begun.zones < 4) continue;
      begun = null;
      arrow.visible = false;
      level.answer(row, { ...point, thing: row.swipe });
      return;
    }
  }

  /** At most one move a tick counts: a quick phone reports many. */
  function rub(level: Level, row: Rub | Wipe, path: readonly Point[]) {
    if (!('carry' in row) && !level.awaits(row)) return;
    const { now } = level.time;
    const places: readonly (string | Area)[] = typeof row.rub === 'string' ? [row.rub] : row.rub;
    const done = rubbed.get(row) ?? { times: places.map(() => 0), at: -1 };
    if (done.at === now) return;
    // What is rubbed with shows beside the finger; either may touch the place.
    const points = level.held ? [...path, { x: level.held.image.x, y: level.held.image.y }] : path;
    places.forEach((place, index) => {
      const point = points.find((point) => isIn(level, place, point));
      if (!point) return;
      done.times[index]!++;
      done.at = now;
      const thing = typeof place === 'string' ? place : place.part.join('/');
      if (row.each) level.happen(row.each, { ...point, thing, rubbed: Math.min(1, done.times[index]! / row.times) });
    });
    rubbed.set(row, done);
    if (done.times.some((times) => times < row.times)) return;
    rubbed.delete(row);
    const last = { ...path.at(-1)!, thing: level.held?.thing ?? list(row.rub as Names)[0]! };
    level.letGo();
    level.answer(row, last);
  }
}
