// A child of three at play. She knows the stories, so nobody has to tell her what to do in a new scene. She touches what she
// sees, or right where the hand points, and starts a swipe wherever on the arrow her finger comes down.
//
//   const [first, ...way] = nextTouch(game);
//
// She needs nothing but the game's published names and can move into a real browser as text (`childForPages`), so whatever
// she does stands in functions of this file.
import { scenes } from '../src/controller/scenes/index.ts';
import type { Area, Carry, Row, Rub, Swipe, Tap } from '../src/controller/story.ts';
import type { Clip } from '../src/kit/clip.ts';
import { list } from '../src/kit/list.ts';
import type { Point } from '../src/kit/matrix.ts';
import type { Game } from '../src/library/game.ts';

/** From tail to head. */
type Zones = [Point, Point, Point, Point];

interface Habits {
  /** From 0 to 1, 1 excluded. */
  random?: () => number;
  /** As long as the hand points, she touches only what it touches. */
  followsHand?: boolean;
  /** Rows of the story by their index. She does these first, the last one before all others, and leads on when all are done. */
  longsFor?: ReadonlySet<number>;
}

type Deed = (Tap | Carry | Swipe | Rub) & { index: number };
const isDeed = (row: Row & { index: number }): row is Deed => !('after' in row || 'quiet' in row);
const tellings = scenes.map((tell) => tell());
/** What a player does in each scene, as far as text can tell it. */
const deeds: Readonly<Record<string, Deed[]>> = JSON.parse(
  JSON.stringify(
    Object.fromEntries(
      tellings.map(({ symbol, story }) => [symbol, story.map((row, index) => ({ ...row, index })).filter(isDeed)]),
    ),
  ),
);

/** The points that her finger passes: one for a touch, several for a stroke, none while there is nothing to do. */
export function nextTouch(
  game: Game,
  { random = Math.random, followsHand = false, longsFor }: Habits = {},
): [number, number][] {
  const any = <T>(things: readonly T[]) => things.slice(Math.floor(random() * things.length)).slice(0, 1);
  const seen = (names: string | readonly string[]) => list(names).flatMap((name) => middleOf(game, name));
  const touch = (names: string | readonly string[]) => (followsHand && fingertip(game)) || any(seen(names));
  const rub = ({ rub }: { rub: string | readonly (string | Area)[] }) =>
    (typeof rub === 'string' ? [rub] : rub)
      .flatMap((place) => (typeof place === 'string' ? middleOf(game, place) : middleOfArea(place)))
      .flatMap(({ x, y }) => Array.from({ length: 25 }, (_, move) => ({ x: x + (move % 2 ? 9 : -9), y })));

  // What grants nothing she touches only if she longs for it.
  const wished = (deeds[game.currentStep?.symbol ?? ''] ?? []).filter((row) =>
    row.wish || row.when ? [...list(row.wish), ...list(row.when)].includes(game.nextAction) : longsFor?.has(row.index),
  );
  const does = (): Point[] => {
    if (game.dragObject) {
      const carries = wished.filter((row) => 'carry' in row);
      // Of several kinds of things, those that lie beside this one can be seen.
      const row = carries.find(({ carry }) => seen(carry).length > 0) ?? carries[0];
      return row ? ('to' in row ? touch(row.to) : rub(row)) : [];
    }
    const possible = wished.filter((row) => stands(game, row.while));
    const ways = possible.flatMap((row): { row: Deed; touches: () => Point[] }[] => {
      if ('swipe' in row)
        return seen(row.swipe).length ? [{ row, touches: () => alongArrow(find(game, row.swipe)!, random) }] : [];
      if ('rub' in row && !('carry' in row)) return [{ row, touches: () => rub(row) }];
      const things = 'tap' in row ? row.tap : row.carry;
      return seen(things).length ? [{ row, touches: () => touch(things) }] : [];
    });
    const longed = ways.filter(({ row }) => longsFor?.has(row.index)).reverse();
    const [first] = [...longed.filter(({ row }) => !row.next), ...longed, ...any(ways)];
    return first ? first.touches() : [];
  };
  return does().map(({ x, y }) => [x, y]);
}

function find(game: Game, path: string): Clip | undefined {
  const { currentStep: scene } = game;
  const people: Readonly<Record<string, Clip | null>> = {
    scene,
    tivvy: game.currentBaby,
    zazor: game.currentZazor,
    zaveda: game.currentZaveda,
    dazoz: game.currentDazoz,
    duvad: game.currentDuvad,
    vir: game.currentVir,
    zir: game.currentZir,
  };
  const [first, ...rest] = path.split('/') as [string, ...string[]];
  const start = people[first] ?? scene?.find(first);
  return rest.reduce<Clip | undefined>((clip, name) => clip?.find(name), start ?? undefined);
}

const stands = (game: Game, where: Row['while'] = {}) =>
  Object.entries(where).every(([name, place]) => {
    const clip = find(game, name);
    return place === (typeof place === 'number' ? clip?.frame : clip?.label);
  });

/** If it can be seen. */
function middleOf(game: Game, name: string): Point[] {
  const thing = find(game, name);
  const own = thing?.isShown && thing.middle;
  if (!own) return [];
  const middle = thing.toStage(own.x, own.y);
  return middle.x >= 0 && middle.x < 800 && middle.y >= 0 && middle.y < 480 ? [middle] : [];
}

const middleOfArea = ({ x: [left, right], y: [top, bottom] }: Area): Point[] => [
  { x: (left + right) / 2, y: (top + bottom) / 2 },
];

/** Where the hand taps, if it shows. */
function fingertip(game: Game): Point[] | undefined {
  const scene = game.currentStep;
  const helps = scene?.children.find((child) => (child as Clip).symbol === 'handCursor123');
  const hand = find(game, 'hand1')?.children[0] ?? helps;
  return hand && [hand.toStage(hand.pivotX, hand.pivotY)];
}

/** A hundred points along an arrow, from anywhere on its picture; round and round, if it is bent. */
function alongArrow(arrow: Clip, random: () => number): Point[] {
  const gates = [1, 2, 3, 4].map((zone) => arrow.part(`hit${zone}`));
  const picture = arrow.children.find((child) => !gates.includes(child as Clip))!;
  const [left, top, width, height] = picture.extent()!;
  let start = { x: Number.NaN, y: Number.NaN };
  for (let tries = 0; tries < 99 && !picture.touches(start.x, start.y); tries++)
    start = picture.toStage(left + random() * width, top + random() * height);

  const [tail, next, , head] = gates.map((gate) => gate.toStage(0, 0)) as Zones;
  const long = Math.hypot(head.x - tail.x, head.y - tail.y);
  const isBent = long < 2.5 * Math.hypot(next.x - tail.x, next.y - tail.y);
  const middle = arrow.toStage(0, 0);
  const angle = ({ x, y }: Point) => Math.atan2(y - middle.y, x - middle.x);
  const radius = Math.hypot(start.x - middle.x, start.y - middle.y);
  const turn = Math.sign(Math.sin(angle(next) - angle(tail))) / radius;
  return Array.from({ length: 11 }, (_, step) => {
    const far = 10 * step;
    const at = angle(start) + turn * far;
    return isBent
      ? { x: middle.x + radius * Math.cos(at), y: middle.y + radius * Math.sin(at) }
      : { x: start.x + (far * (head.x - tail.x)) / long, y: start.y + (far * (head.y - tail.y)) / long };
  });
}

/** In a page, `nextTouch(globalThis)` then says the same as here. */
export const childForPages = [
  `var deeds = ${JSON.stringify(deeds)}, list = ${list}, stands = ${stands}, middleOfArea = ${middleOfArea};`,
  ...[nextTouch, find, middleOf, fingertip, alongArrow],
  'globalThis.nextTouch = nextTouch;',
].join('\n');
