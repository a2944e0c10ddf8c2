// The title, with its settings that fan out, and the how-to-play and credits screens behind them.

import { backIn, quadInOut, sineOut, type Tween, tween } from '../kit/tween.ts';
import type { Game } from '../library/game.ts';
import { onPress, show } from './screen.ts';
import type { Setting } from './setting.ts';
import { hush, settleSound } from './sounds.ts';
import { plainClothes, plainHairAndFace, storyState } from './state.ts';

/**
 * Only createWelcome is handed out; the two pages are reached from the title's buttons and lead
 * back through it.
 */
export function menu(setting: Setting): Pick<Game, 'createWelcome'> {
  const { game, clock } = setting;

  /** Whoever comes to the title begins anew. */
  function createWelcome() {
    hush(game, ['laughSND', 'AllLaughSND']);
    // This comes before the check below, so the game is reset even when the title is already there
    // and is not built again.
    Object.assign(game, storyState(), plainClothes(), plainHairAndFace(), { currentLevel: 1 });
    if (game.welcome) {
      settleSound(game);
      return;
    }

    const title = show(setting, 'welcome', 'Welcome');
    onPress(setting, title, 'BtnPlay', game.createLevelInstruction, { leads: true });
    onPress(setting, title, 'BtnInstruction', () => page('instruction', 'Instruction'), { leads: true });
    onPress(setting, title, 'BtnCredit', () => page('creditScreen', 'CreditScreen'), { leads: true });
    invite(title.part('BtnPlay'));

    const sound = title.part('BtnSound');
    const showSound = () => {
      sound.part('s1').visible = game.isSound;
      sound.part('s2').visible = !game.isSound;
    };
    showSound();
    const toggleSound = () => {
      game.isSound = !game.isSound;
      settleSound(game);
      showSound();
    };
    onPress(setting, title, 'BtnSound', toggleSound, { sound: null });

    const settings = title.part('BtnSetting');
    const fan = ['BtnCredit', 'BtnInstruction', 'BtnSound'].map((name) => title.part(name));
    // The first button of the fan comes to lie nearest: with a step of 76 they stop 76, 152 and
    // 228 above the settings button.
    const step = settings.bounds?.[3] ?? 76;
    let open = false;
    let slides: Tween<object>[] = [];
    // Slides still under way are stopped first; otherwise an unfinished closing could pull against
    // the opening and hide a button that has just been shown.
    const turn = (opening: boolean) => {
      open = opening;
      for (const slide of slides) slide.stop();
      slides = fan.map((button, index) => {
        if (opening) button.visible = true;
        const slide = tween(clock, button);
        if (opening) return slide.to({ y: settings.y - step * (index + 1) }, 300, sineOut);
        // It stays visible until it is back behind the settings button, and only then disappears.
        return slide.to({ y: settings.y }, 300, backIn).call(() => {
          button.visible = false;
        });
      });
    };
    onPress(setting, title, 'BtnSetting', () => {}, { atOnce: () => turn(!open) });
    // A press beside the buttons folds the fan. Named targets are left out, or a press on
    // BtnSetting could close it here as well as turn it there.
    title.on('press', ({ target }) => {
      const isButton = target.name !== '';
      if (open && !isButton) turn(false);
    });
  }

  /** Play breathes for as long as it is there. */
  function invite(button: ReturnType<Setting['build']>) {
    const breath = tween(clock, button, { loop: true })
      .to({ scale: 0.9 }, 700, quadInOut)
      .to({ scale: 1 }, 700, quadInOut)
      .call(() => {
        // Looked at once per breath, every 1400 ms, so the loop ends with the first full breath
        // after the button has left the stage.
        if (!button.stage) breath.stop();
      });
  }

  function page(slot: 'instruction' | 'creditScreen', symbol: string) {
    const screen = show(setting, slot, symbol);
    // The way back runs through createWelcome, so it resets the story and the clothes too.
    onPress(setting, screen, 'BtnBack', createWelcome, { leads: true });
  }

  return { createWelcome };
}
