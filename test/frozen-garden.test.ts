// A child plays the frozen garden, from the rainbow to the third crown.
import assert from 'node:assert/strict';
import test from 'node:test';
import { Player } from './player.ts';

test('a garden wakes, two dancers take turns, and Tivvy wins the third crown', () => {
  for (const seed of [1, 2, 3]) {
    const player = new Player({ level: 12, seed });
    const { game } = player;
    const danced = new Set<string>();
    const views = new Set<number>();
    const snow: number[] = [];
    const wishes = player.finish(() => {
      // However close the view has come, it is back before somebody shows what she wishes for.
      if (player.asking) assert.equal(game.currentStep!.scale, 1, game.nextAction);
      views.add(Math.round(game.currentStep!.scale * 10));
      const flakes = player.find('snowMC')!.children.length;
      if (snow.at(-1) !== flakes) snow.push(flakes);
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
    assert.deepEqual([danced.size, snow, game.currentLevel], [4, [0, 150, 0], 13]);
    assert.deepEqual(player.playing, ['IngameSound1_Frondisel', 'SleepingSound_Frondisel']);
  }
});
