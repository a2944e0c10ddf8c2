// Whoever is called away in the middle of everything finds the game as she left it.
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import test from 'node:test';
import { createCanvas } from '@napi-rs/canvas';
import { allLevels, dice, Player } from './player.ts';

/** A child who is called away again and again, by the phone, by an ad, or by an ad behind the patch. */
class Interrupted extends Player {
  private readonly fate = dice(7);
  private readonly away = () => super.ticks(1 + Math.floor(240 * this.fate() ** 3));

  override ticks(count: number) {
    for (let tick = 0; tick < count; tick++) {
      if (this.game.currentStep && this.fate() < 0.04) this.leaves();
      super.ticks(1);
    }
  }

  private leaves() {
    const { game } = this;
    const rings = this.fate() < 0.7;
    if (rings) game.callPause();
    if (rings) this.away();
    game.isAdPlaying = !rings || this.fate() < 0.3;
    this.away();
    // Whichever of them ends first, the other one holds on.
    if (game.isAdPlaying && rings) {
      if (this.fate() < 0.5) game.callUnpause();
      else game.isAdPlaying = false;
      this.away();
    }
    game.isAdPlaying = false;
    game.callUnpause();
  }
}

function look({ stage }: Player): string {
  const picture = createCanvas(200, 120);
  stage.renderOn(picture.getContext('2d') as unknown as CanvasRenderingContext2D, 0.25);
  return createHash('md5').update(picture.data()).digest('hex');
}

/** What she sees when a wish comes, and what she has heard by then, all through the game. */
function lives(player: Player): string[] {
  const { game } = player;
  return allLevels.flatMap((level) => {
    game.currentLevel = level;
    game.startGame();
    // What is new on the stage rests at first.
    player.ticks(12);
    const moments: string[] = [];
    let wish = '';
    player.finish(() => {
      if (wish === game.nextAction) return;
      wish = game.nextAction;
      moments.push(`level ${level}, "${wish}", ${player.sounds.length} sounds: ${look(player)}`);
    });
    return moments;
  });
}

test('whoever is called away at any moment, for any time, misses nothing and finds all as it was', () => {
  const [calm, interrupted] = [lives(new Player()), lives(new Interrupted())];
  const differs = calm.findIndex((moment, index) => moment !== interrupted[index]);
  assert.equal(interrupted[differs], calm[differs]);
});
