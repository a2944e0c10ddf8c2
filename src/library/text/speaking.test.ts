// Whoever speaks says one thing after the other, and her words can be read.
import assert from 'node:assert/strict';
import test from 'node:test';
import { bookOf } from '../../../audio/lines.ts';
import { drawInNode } from '../../../tools/canvas.ts';
import { newCanvas } from '../../kit/canvas.ts';
import { Clip } from '../../kit/clip.ts';
import type { Container } from '../../kit/container.ts';
import type { Plan, World } from '../../kit/plan.ts';
import { Stage } from '../../kit/stage.ts';
import { Shape } from '../../kit/still.ts';
import { Symbols } from '../../kit/symbols.ts';
import { again } from '../scripts.ts';
import { plans } from '../symbols.ts';
import { speaking } from './speaking.ts';
import './books.ts';

drawInNode();

/**
 * The extra plans come after the game's own, so one of the same name would replace it. No picture
 * is ever found, and `game` holds only what a test puts in: a script that reaches for more fails
 * here.
 */
function play(extra: Record<string, Plan>, name: string, game: Partial<World> = {}) {
  const symbols = new Symbols(new Map([...plans, ...Object.entries(extra)]), () => null, game as World);
  const stage = new Stage(newCanvas(1, 1), 800, 480);
  return { stage, clip: stage.add(symbols.build(name)) };
}

/** The drawn words of a phrase book that stands somewhere in a clip. */
function wordsIn(clip: Container): Shape | undefined {
  // Searches depth first and knows the words by their black first outline, the colour that
  // `written` uses unless told otherwise. A book drawn in another colour would not be found.
  for (const child of clip.children) {
    if (child instanceof Shape && child.outlines[0]?.fill === '#000000') return child;
    const found = child instanceof Clip && wordsIn(child);
    if (found) return found;
  }
  return undefined;
}

test('two lines follow each other, the first through a repeated stretch, and then the story goes on', () => {
  const diary: string[] = [];
  const game: Partial<World> = {
    loopCntH: 0,
    playSound: (id) => {
      diary.push(id);
      return { volume: 1, stop() {} };
    },
    saidWant3CrownsHelpMe: () => diary.push('done'),
  };
  // The voices begin on frames 4 and 16, where their bubbles are fully grown. Frame 4 lies before
  // the repeated stretch, so the first line is heard once although its bubble stays longer.
  const talk = speaking({
    frames: 26,
    says: [
      { book: bookOf.tivvy, line: 'PlayingGameWant3Crowns_Frondisel', at: [-152, -102], shown: [2, 4, 10, 13] },
      {
        book: bookOf.tivvy,
        line: 'HelpToGetCrown_Frondisel',
        at: [-131, -104],
        shown: [14, 16, 20, 23],
        keep: 'okSND',
      },
    ],
    scripts: { 8: again(5, 3), 25: () => diary.push('last frame') },
    done: (world) => world.saidWant3CrownsHelpMe(),
  });
  const { stage, clip } = play({ talk }, 'talk', game);
  let film = '';
  for (let tick = 0; tick < 40; tick++) {
    stage.step();
    // The two bubbles share no frame, so the first child is the only book there can be.
    const [book] = clip.children as Clip[];
    film += !book ? '.' : book.opacity === 0 ? '_' : book.opacity < 1 ? '-' : book.frame;
  }
  // Words are never half there.
  assert.equal(film, '..44444444444444444.555555555...........');
  // Both last entries belong to frame 25: the plan's own script runs before `done`.
  assert.deepEqual(diary, ['PlayingGameWant3Crowns_Frondisel', 'HelpToGetCrown_Frondisel', 'last frame', 'done']);
  assert.equal(game.loopCntH, 0);
  assert.ok(game.okSND);
});

test('words read from left to right and stand upright, however their bubble is turned', () => {
  const cases = [
    { book: bookOf.tivvy, line: 0 },
    { book: bookOf.tivvy, line: 8 },
    { book: bookOf.tivvy, line: 19, mirrored: true, inMirror: true },
    { book: bookOf.bee, line: 0 },
  ];
  for (const { inMirror, ...said } of cases) {
    // `voice: null` is needed because `play` gets no game here, and so there is no `playSound` to
    // call.
    const talk = speaking({ frames: 9, says: { ...said, at: [0, 0], shown: [0, 2, 6, 8], voice: null } });
    const scene: Plan = { layers: [{ show: 'talk', skewY: inMirror ? 180 : 0 }] };
    const { stage, clip } = play({ talk, scene }, 'scene');
    for (let tick = 0; tick < 4; tick++) stage.step();
    const words = wordsIn(clip)!;
    // Two points of the words are compared on the stage, after all turns and mirrors around them:
    // the second must lie further right and further down.
    const [start, end] = [words.toStage(0, 0), words.toStage(100, 100)];
    assert.ok(end.x > start.x && end.y > start.y, `${said.book} ${said.line}`);
  }
});
