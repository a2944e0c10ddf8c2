// The thirteen levels make five chapters. A card opens each, its levels hand on to one another, and a panel ends it.

import { backOut, type Ease, tween } from '../kit/tween.ts';
import type { Game, SoundId } from '../library/game.ts';
import { onPress, restAtFirst, show } from './screen.ts';
import type { Setting } from './setting.ts';
import { changeMusic, hush, hushLevel, type SoundName } from './sounds.ts';
import { plainHairAndFace } from './state.ts';

interface Chapter {
  first: number;
  last: number;
  music: SoundName;
  plays: SoundId;
}

/** The card that opens each stands in three files of the library: its words in text/pages.ts, who waits on it in
 * screens/chapters.ts, and what is looked forward to in screens/card-wishes.ts. */
export const chapters: readonly Chapter[] = [
  { first: 1, last: 1, music: 'ingame1MSC', plays: 'IngameSound1_Frondisel' },
  { first: 2, last: 4, music: 'ingame21MSC', plays: 'IngameSound21_Frondisel' },
  { first: 5, last: 5, music: 'ingame3MSC', plays: 'IngameSound3_Frondisel' },
  { first: 6, last: 11, music: 'ingame32MSC', plays: 'SpeedBG_Frondisel' },
  { first: 12, last: 13, music: 'ingame5MSC', plays: 'IngameSound5_Frondisel' },
];

export function chapterOf(level: number): Chapter {
  const chapter = chapters.find(({ last }) => level <= last);
  if (!chapter) throw new Error(`Level ${level} belongs to no chapter: chapters.ts has none that goes so far`);
  return chapter;
}

/** It swings a little too far, yet its lower button never leaves the picture. */
const drops: Ease = (part) => {
  const far = backOut(part);
  return far > 1 ? 1 + (far - 1) * 0.5 : far;
};

type Chapters = Pick<Game, 'createLevelInstruction' | 'ShowLevelUp' | 'createWinScreen'>;

export function chapterScreens(setting: Setting): Chapters {
  const { game, clock, build } = setting;

  const playMusic = ({ music, plays }: Chapter) => {
    hushLevel(game);
    changeMusic(game, music, plays, 0.4);
  };

  function createLevelInstruction() {
    const chapter = chapterOf(game.currentLevel);
    const card = show(setting, 'levelInstruction', 'LevelInstruction');
    card.stopAt(chapters.indexOf(chapter));
    onPress(setting, card, 'BtnStart', game.startGame, { leads: true });
    playMusic(chapter);
  }

  /** The panel drops in over the last scene, which stays and plays on. */
  function ShowLevelUp() {
    hushLevel(game);
    game.playSound('LevelUp_Frondisel');
    const levelUp = game.root.add(build('Levelup'));
    game.levelUp = levelUp;
    const panel = levelUp.part('mc');
    panel.part('crown').visible = chapterOf(game.currentLevel) === chapters.at(-1);
    restAtFirst(setting, levelUp);
    tween(clock, panel).to({ y: 0 }, 600, drops);
    tween(clock, levelUp.part('alphaPatch')).to({ opacity: 0.5 }, 500, backOut);
    // Tivvy is on the panel now. Half of her would stick out behind it. In her bed, beside it, only her dream would.
    const behind = game.currentBaby?.find('dreamBubble') ?? game.currentBaby;
    if (behind) tween(clock, behind).to({ opacity: 0 }, 400);

    onPress(setting, panel, 'BtnNext', goOn, {
      leads: true,
      atOnce: () => {
        hushLevel(game);
        clock.after(5000, () => game.loadAd('interstitial'));
      },
    });
    const next = panel.part('BtnNext');
    next.open = false;
    next.part('face').stopAt('asleep');
    clock.after(3000, () => {
      next.open = true;
      next.part('face').playFrom('wakes');
    });
    onPress(setting, panel, 'BtnReplay', game.startGame, { leads: true, atOnce: rewind });
    onPress(setting, panel, 'BtnHome', () => goHome(1), { leads: true });
  }

  function goOn() {
    game.currentLevel++;
    if (game.currentLevel > chapters.at(-1)!.last) game.createWinScreen();
    else game.createLevelInstruction();
  }

  /** Back to where the chapter began. What was chosen in earlier chapters stays. */
  function rewind() {
    const chapter = chapterOf(game.currentLevel);
    game.currentLevel = chapter.first;
    if (chapter.first === 6) Object.assign(game, plainHairAndFace());
    playMusic(chapter);
  }

  function goHome(volume: number) {
    changeMusic(game, 'welcomeMSC', 'WelcomeSound_Frondisel', volume);
    game.createWelcome();
  }

  function createWinScreen() {
    if (game.youWin) return;
    const screen = show(setting, 'youWin', 'YouWin');
    hushLevel(game);
    changeMusic(game, 'winMSC', 'WinSound_Frondisel', 0.5);
    game.laughSND = game.playSound('LaughSound_Frondisel');
    game.laughSND.volume = 0.7;
    game.AllLaughSND = game.playSound('AllLaugh_Frondisel');

    const again = screen.part('BtnPlayAgain');
    again.x = 1000;
    again.childrenOpen = false;
    again.handy = true;
    clock.after(1500, () => tween(clock, again).to({ x: 735 }, 300, backOut));
    again.once('press', () => {
      hush(game, ['AllLaughSND']);
      goHome(0.7);
      game.showAd('interstitial');
    });
  }

  return { createLevelInstruction, ShowLevelUp, createWinScreen };
}
