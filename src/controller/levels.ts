// Starts levels, and holds them still while the game is paused.

import type { Game } from '../library/game.ts';
import { chapterOf } from './chapters.ts';
import { Level } from './level.ts';
import { clear, show } from './screen.ts';
import type { Setting } from './setting.ts';
import { hushLevel, settleSound } from './sounds.ts';
import { plainClothes, plainHairAndFace, storyState } from './state.ts';
import { sceneOf } from './story.ts';

/** Until then Tivvy is in her own clothes, and afterwards in those that were chosen for her. */
const lastInOwnClothes = 5;

type Levels = Pick<Game, 'startGame' | 'callPause' | 'callUnpause' | 'muteAllSounds'>;

export function levels(setting: Setting): Levels {
  const { game } = setting;

  /** A panel ends each chapter; within one, a level follows at once. */
  function next() {
    if (chapterOf(game.currentLevel).last === game.currentLevel) game.ShowLevelUp();
    else {
      game.currentLevel++;
      game.startGame();
    }
  }

  return {
    startGame() {
      hushLevel(game);
      Object.assign(game, storyState());
      if (game.currentLevel <= lastInOwnClothes) Object.assign(game, plainClothes(), plainHairAndFace());
      const scene = sceneOf(game.currentLevel, setting.scenes);
      if (!scene) {
        console.warn(`No scene tells level ${game.currentLevel}`);
        clear(setting);
        return;
      }
      setting.level = new Level({ ...setting, next }, scene, show(setting, 'currentStep', scene.symbol));
    },

    /** Only a level waits behind the pause patch; everywhere else it is enough to be silent. */
    callPause() {
      game.mute();
      const { level } = setting;
      if (!level || level.over || game.Paused) return;
      game.Paused = true;
      settleSound(game);
      level.happen({ hide: 'bigHand' });
      game.showMouse();
      game.showBlackPatch(2);
    },

    callUnpause() {
      game.Paused = false;
      settleSound(game);
    },

    muteAllSounds: () => game.mute(),
  };
}
