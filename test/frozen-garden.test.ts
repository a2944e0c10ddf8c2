// A child plays the frozen garden, from the rainbow to the third crown.
import assert from 'node:assert/strict';
import test from 'node:test';
import { people } from '../src/controller/people.ts';
import { Clip } from '../src/kit/clip.ts';
import { Container } from '../src/kit/container.ts';
import type { Display } from '../src/kit/display.ts';
import { Player } from './player.ts';

test('a garden wakes, two dancers take turns, and Tivvy wins the third crown', () => {
  // Three seeds have to lead to the same wishes in the same order.
  for (const seed of [1, 2, 3]) {
    const player = new Player({ level: 12, seed });
    const { game } = player;
    const danced = new Set<string>();
    const views = new Set<number>();
    const snow: number[] = [];
    let petals = 0;
    const wishes = player.finish(() => {
      // However close the view has come, whoever shows what she wishes for can be seen whole, with her bubble.
      const { asking } = player;
      // While nobody asks, the list is empty. Otherwise a bubble or a person that is missing makes
      // the next line throw, so that fails the test as well.
      for (const thing of asking ? [player.find(`hint${people[asking].letter}`), game[people[asking].role]] : []) {
        const { left, top, right, bottom } = thing!.edges!;
        assert.ok(left >= 0 && top >= 0 && right <= 800 && bottom <= 480, `${asking} asks for ${game.nextAction}`);
      }
      // Scales count as the same view when they round to the same tenth: 1.21 and 1.24 both give
      // 12, and 1.26 gives 13.
      views.add(Math.round(game.currentStep!.scale * 10));
      const flakes = player.find('snowMC')!.children as Clip[];
      // Numbers are noted when they change, so [0, 150, 0] below means that the flakes come once,
      // all together, and go once, all together.
      if (snow.at(-1) !== flakes.length) snow.push(flakes.length);
      petals = Math.max(petals, flakes.filter(({ frame }) => frame > 0).length);
      const label = game.currentBaby?.label ?? '';
      if (['fan', 'hulahoop', 'dafli', 'ribbon'].includes(label)) danced.add(label);
    });
    assert.deepEqual(wishes, [
      ...['j_zir1', 'e_zazor1', 'a_zaveda1', 'l_dazoz1', 'h_ship', 'l_dazoz2', 'a_zaveda2'],
      ...['click_bubble1', 'm_vir1', 'm_vir2', 'click_bubble2', 'm_vir3', 'click_bubble3', 'm_vir5'],
      ...['click_bubble4', 'm_vir6', 'h_baby6', 'h_baby2', 'm_vir4', 'h_baby1', 'h_baby2', 'h_vir1'],
      ...['m_duvad1', 'h_baby4', 'j_zir2', 'k_duvad1', 'k_duvad2'],
    ]);
    assert.ok(views.size > 3);
    assert.deepEqual([danced.size, snow, petals, game.currentLevel], [4, [0, 150, 0], 150, 13]);
    assert.deepEqual(player.playing, ['IngameSound1_Frondisel', 'SleepingSound_Frondisel']);
  }
});

/** The first such thing that can be seen in another one. */
const seenIn = (thing: Display, isIt: (thing: Display) => boolean): Display | undefined => {
  // What lies in a hidden thing cannot be seen either, so the search does not go down there. A
  // thing is tested before its children, so the outermost match is found.
  if (!thing.visible) return;
  if (isIt(thing)) return thing;
  if (!(thing instanceof Container)) return;
  for (const child of thing.children) {
    const found = seenIn(child, isIt);
    if (found) return found;
  }
};
const isClip = (symbol: string) => (thing: Display) => thing instanceof Clip && thing.symbol === symbol;
const isHead = ({ role }: Display) => role === 'head';

test('a crown that flies up from Tivvy ends just where its place among the others is seen', () => {
  for (const [level, place] of [
    [5, 'crown2'],
    [12, 'crown3'],
  ] as const) {
    const player = new Player({ level });
    let far = Number.POSITIVE_INFINITY;
    player.clock.ticking(() => {
      const { currentBaby: tivvy } = player.game;
      const light = tivvy && seenIn(tivvy, isClip('crown of light'));
      if (!light) return;
      const flying = seenIn(light, isClip('crown03copy'))!.edges!;
      const empty = player.find(`crownCollected/${place}`)!.edges!;
      // Written anew in each tick that shows the light, so the last one counts, at the end of the
      // flight. Infinity is left, and fails the test, if no light is seen. The lower edge is not
      // compared.
      far = Math.max(...(['left', 'top', 'right'] as const).map((side) => Math.abs(flying[side] - empty[side])));
    });
    player.finish();
    assert.ok(far < 2, `${place}: ${far} points beside it`);
  }
});

test('there is always somebody to look at, and nobody loses her crown at the upper edge', () => {
  const player = new Player({ level: 12 });
  // The first picture is the garden's.
  player.ticks(3);
  const wrong: string[] = [];
  let tick = 0;
  player.clock.ticking(() => {
    // Looks at one tick in three. The number in a message is already one further: the looks at 0,
    // 3 and 6 are told as 1, 4 and 7.
    if (tick++ % 3) return;
    const here = Object.entries(people).flatMap(([person, { role }]) => {
      const clip = player.game[role];
      const edges = clip && seenIn(clip, isHead)?.edges;
      // A head counts as long as a piece of it is within the width of the stage: one from -20 to
      // 30 does, one from -60 to -10 does not.
      return edges && edges.right > 0 && edges.left < 800 ? [{ person, ...edges }] : [];
    });
    // The ship is enough to look at while it is shown, even with nobody's head on the stage.
    if (!here.length && !player.find('ship')?.isShown) wrong.push(`nobody at ${tick}`);
    for (const { person, top } of here) if (top < -4) wrong.push(`${person} at ${tick}`);
  });
  player.finish();
  assert.deepEqual(wrong, []);
});

test('before a child grows restless, the umbrella dance and the thaw are over', () => {
  const player = new Player({ level: 12 });
  player.finish(() => player.game.nextAction === 'h_baby1' && player.asking === 'tivvy');
  player.tap('tivvy');
  player.until('her next wish', () => player.asking === 'tivvy', 13);
});
