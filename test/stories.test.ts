// Every story holds together: what its rows name is there, and every wish can be granted.
import assert from 'node:assert/strict';
import test from 'node:test';
import { chapters } from '../src/controller/chapters.ts';
import { everybody, people } from '../src/controller/people.ts';
import { scenes } from '../src/controller/scenes/index.ts';
import type { Frames, Happening, Names, Person, Row, Scene } from '../src/controller/story.ts';
import { list } from '../src/kit/list.ts';
import type { World } from '../src/kit/plan.ts';
import { Symbols } from '../src/kit/symbols.ts';
import { plans } from '../src/library/index.ts';
import { clip } from '../src/library/symbols.ts';
import { wordsEnd } from '../src/library/text/pages.ts';

/**
 * Checks the scenes as data, without playing them. `faultsOf` collects what can happen in a scene,
 * follows its names through the layers of the plans to symbols, and asks those for the frames and
 * labels that the story wants. The tests run it on each scene, compare the levels told with the
 * chapters, and feed it a broken story to prove that it notices. Only plans are read here, so
 * `symbols` gets no pictures and an empty world.
 */
const symbols = new Symbols(plans, () => null, {} as World);

/** A happening and all that it brings about later. */
const withAllThatFollows = (what: Happening): Happening[] => [
  what,
  ...[what.later, what.lastly, ...(what.oneOf ?? [])].flatMap((next) => (next ? withAllThatFollows(next) : [])),
];

/**
 * Faults come in a fixed order: the scene's own lists, then the happenings, then the rows. The
 * last test compares them in that order.
 */
function faultsOf(scene: Scene): string[] {
  const faults: string[] = [];
  const rows = scene.story;
  // Rows are happenings themselves, and may hold further ones under `asked`, `picked` or `each`.
  const happenings = [
    ...Object.values(scene.levels),
    ...rows,
    ...rows.flatMap((row) => [
      'asked' in row ? row.asked : undefined,
      'picked' in row ? row.picked : undefined,
      'each' in row ? row.each : undefined,
    ]),
  ].flatMap((what) => (what ? withAllThatFollows(what) : []));

  // Gives undefined both when no layer has the name and when the layer shows no symbol.
  const childOf = (symbol: string, name: string) =>
    symbols.planOf(symbol).layers.find(({ layer }) => layer.name === name)?.layer.show;
  /** All symbols that a name may stand for: several clips play Tivvy, one after the other. */
  const symbolsOf = (path: string): string[] => {
    const [first, ...rest] = path.split('/') as [string, ...string[]];
    // A person may be cast as null, which is turned into undefined and adds no clip.
    const casts = happenings.flatMap((what) => list(what.cast?.[first as Person] ?? undefined));
    if (path === 'scene') return [scene.symbol];
    // A fairy may be called in the scene what she is called everywhere.
    const play = (name: string) => (name === first ? [childOf(scene.symbol, name)] : symbolsOf(name));
    // In the broken story below, "zir" is cast as "sign", so she leads to the layer "sign" of
    // Signpost and thus to "crown0".
    const starts = first in people && casts.length > 0 ? casts.flatMap(play) : [childOf(scene.symbol, first)];
    // Each further part of a path is looked up inside the symbols found so far. Those that lack it
    // drop out, and the name is missing only if none is left.
    return rest
      .reduce((found, name) => found.map((symbol) => symbol && childOf(symbol, name)), starts)
      .filter((symbol) => symbol !== undefined);
  };
  const mustBe = (names: readonly string[]) => {
    for (const name of names) if (symbolsOf(name).length === 0) faults.push(`there is no ${name}`);
  };
  const mustShow = (frames: Frames = {}) => {
    mustBe(Object.keys(frames));
    for (const [name, place] of Object.entries(frames)) {
      const found = symbolsOf(name).map((symbol) => symbols.planOf(symbol));
      // One fitting symbol is enough, as not every clip that plays a person needs each pose.
      // Frames count from 0, so a clip of 5 frames has 4 as its last.
      const can =
        typeof place === 'number'
          ? found.some(({ frames }) => place < frames)
          : found.some(({ labels }) => place in labels);
      // A name that leads nowhere has been reported by `mustBe` already.
      if (!can && found.length) faults.push(`${name} has no "${place}"`);
    }
  };

  const { hidden = [], guests = [], proud = [], bubbles = {}, patience = {} } = scene;
  mustBe([...hidden, ...guests, ...proud, ...Object.keys(bubbles), ...Object.keys(patience)]);
  for (const what of happenings) {
    // Of `back`, only the first entry is looked up as a name.
    mustBe([
      ...list(what.hide),
      ...list(what.show),
      ...(list(what.back).slice(0, 1) as string[]),
      ...list(what.resume),
      ...Object.keys(what.put ?? {}),
    ]);
    for (const played of Object.values(what.cast ?? {})) if (played) mustBe([played]);
    if (typeof what.about === 'string' && what.about !== 'child') mustBe([what.about]);
    mustShow(what.send);
    mustShow(what.play);
    if (what.hand) mustShow({ hand1: what.hand });
    if (what.asks) {
      // The labels of all clips that may play her are pooled, so a mood may be missing from one of
      // them.
      const states = symbolsOf(what.asks).flatMap((symbol) => Object.keys(symbols.planOf(symbol).labels));
      const moods = what.asks === 'tivvy' ? ['watch', 'tense', 'sob'] : ['tense', 'sob'];
      for (const mood of moods.filter((mood) => !states.includes(mood)))
        faults.push(`${what.asks} asks, but has no "${mood}" for when she waits in vain`);
    }
    // Rows with `after` do not count as granting a wish.
    const granted = rows.some(
      (row) => !('after' in row) && [...list(row.when), ...list(row.wish)].includes(what.next!),
    );
    if (what.next && !granted) faults.push(`nobody can grant "${what.next}"`);
  }
  for (const row of rows) {
    mustShow(row.while);
    if ('tap' in row) mustBe(list(row.tap));
    if ('swipe' in row) mustBe([1, 2, 3, 4].map((zone) => `${row.swipe}/hit${zone}`));
    if ('rub' in row && (typeof row.rub === 'string' || typeof row.rub[0] === 'string')) mustBe(list(row.rub as Names));
    if ('carry' in row) {
      mustBe([...list(row.carry), ...list(row.behind), ...('to' in row ? list(row.to) : [])]);
      // Without `as`, the thing needs a label on `dragObj` named after the last part of its path:
      // "shelf/cup" needs "cup". A function in `as` is not called, so its outcome goes unchecked.
      for (const name of list(row.carry)) {
        if (name === 'tivvy') mustBe(['Dbaby']);
        else if (typeof row.as !== 'function') mustShow(row.as ?? { dragObj: name.split('/').at(-1)! });
      }
    }
    for (const wish of list(row.wish)) {
      // Any one person's bubble will do, and people without a bubble in this scene are passed
      // over.
      const shown = everybody.some((person) => {
        const [wishes] = symbolsOf(`hint${people[person].letter}/hint`);
        return wishes !== undefined && wish in symbols.planOf(wishes).labels;
      });
      if (!shown) faults.push(`no bubble shows "${wish}"`);
    }
  }
  return faults;
}

for (const scene of scenes.map((tell) => tell())) {
  // The same happening can be reached by several ways, so equal faults are merged.
  test(`the story of ${scene.symbol} holds together`, () => assert.deepEqual([...new Set(faultsOf(scene))], []));
}

test('every level has one scene and a chapter, and every chapter has a card', () => {
  const told = scenes.flatMap((tell) => Object.keys(tell().levels).map(Number));
  // A chapter from 3 to 5 gives the levels 3, 4 and 5.
  const inChapters = chapters.flatMap(({ first, last }) =>
    Array.from({ length: last - first + 1 }, (_, at) => first + at),
  );
  // A level counts as told twice from its second mention on, where `indexOf` still points to the
  // first.
  const faults = [
    ...told.filter((level, index) => told.indexOf(level) < index).map((level) => `two scenes tell level ${level}`),
    ...told.filter((level) => !inChapters.includes(level)).map((level) => `level ${level} belongs to no chapter`),
    ...inChapters
      .filter((level) => !told.includes(level))
      .map((level) => `no scene that src/controller/scenes/index.ts names tells level ${level}`),
  ];
  if (symbols.planOf('LevelInstruction').frames !== chapters.length)
    faults.push('each chapter needs company on its card');
  if (wordsEnd.length !== chapters.length) faults.push('each chapter needs words on its card');
  assert.deepEqual(faults, []);
});

// A scene with a single named layer, so that whatever else the story below names is missing.
clip('Signpost', { layers: [{ name: 'sign', show: 'crown0' }] });
test('a story that does not hold together is found out', () => {
  const story: Row[] = [
    { tap: 'sgin', next: 'h_moon' },
    { tap: 'sign', send: { sign: 99 }, cast: { zir: 'sign' }, asks: 'zir' },
  ];
  assert.deepEqual(faultsOf({ symbol: 'Signpost', levels: {}, story, proud: ['mayor'] }), [
    'there is no mayor',
    'nobody can grant "h_moon"',
    'sign has no "99"',
    'zir asks, but has no "tense" for when she waits in vain',
    'zir asks, but has no "sob" for when she waits in vain',
    'there is no sgin',
  ]);
});
