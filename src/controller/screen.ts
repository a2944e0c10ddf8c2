// One screen at a time: showing one takes down whatever was there. A button answers the moment it is touched, and one
// that leads away closes its screen to further touches, so that hammering on everything leads to one place only. What comes
// on rests for a moment: a second tap still means the screen before.

import type { Clip } from '../kit/clip.ts';
import { backOut, tween } from '../kit/tween.ts';
import type { Screens, SoundId } from '../library/game.ts';
import type { Setting } from './setting.ts';
import { settleSound } from './sounds.ts';

export type Slot = { [K in keyof Screens]: Screens[K] extends Clip | null ? K : never }[keyof Screens];

const slots = [
  'welcome',
  'instruction',
  'creditScreen',
  'levelInstruction',
  'levelUp',
  'youWin',
  'currentStep',
] as const satisfies Slot[];

/** Takes down all screens, the scene and the panel over it. */
export function clear(setting: Setting) {
  setting.level = null;
  for (const slot of slots) {
    setting.game[slot]?.leave();
    setting.game[slot] = null;
  }
}

/** Whatever is new on the stage takes no touches at first: they were meant for what was there before. */
export function restAtFirst({ clock }: Setting, screen: Clip, longer = 0) {
  screen.open = false;
  clock.after(400 + longer, () => {
    screen.open = true;
  });
}

/** Changes to another screen or scene. */
export function show(setting: Setting, slot: Slot, symbol: string): Clip {
  const { game, build } = setting;
  // The win screen's button leads on at the touch, any other 200 ms later.
  const longer = game.youWin ? 200 : 0;
  clear(setting);
  const screen = game.root.add(build(symbol));
  restAtFirst(setting, screen, longer);
  game[slot] = screen;
  game.currentScreen = screen;
  if (screen.find('BtnQDM')) {
    game.allBtnName();
    game.toogleFullScreenBtn();
    // The button's own first frame must not have the last word.
    screen.once('tick', () => game.toogleFullScreenBtn());
  }
  screen.on('click', ({ target }) => game.allBtnLinks(target.name));
  settleSound(game);
  return screen;
}

interface Button {
  /** What it plays at the touch. */
  sound?: SoundId | null;
  /** Happens at the touch, not only when the button has sprung back. */
  atOnce?: () => void;
  /** It leads to another screen. */
  leads?: boolean;
}

export function onPress(
  { game, clock }: Setting,
  screen: Clip,
  name: string,
  act: () => void,
  { sound = 'ClickSound_Frondisel', atOnce, leads = false }: Button = {},
) {
  const button = screen.part(name);
  button.name = name;
  button.childrenOpen = false;
  button.handy = true;
  button.on('press', () => {
    if (leads) screen.childrenOpen = false;
    if (sound) game.playSound(sound);
    atOnce?.();
    tween(clock, button).to({ scale: 0.9 }, 100).to({ scale: 1 }, 100, backOut).call(act);
  });
}
