// What the game remembers, and how it all begins. Each group goes back to its start at a moment of its own: the story
// whenever a level starts, the wardrobe when a new game or chapter asks for it.

import {
  type Characters,
  type KeptSounds,
  type Letter,
  type Mixture,
  type Progress,
  type Screens,
  type Shell,
  soundNames,
  type Wardrobe,
} from '../library/game.ts';

/** Behind the pause patch and behind an ad everything stands still, on the stage and in the ear, and then goes on together. */
export const standsStill = ({ Paused, isAdPlaying }: Pick<Shell, 'Paused' | 'isAdPlaying'>) => Paused || isAdPlaying;

type Values<T> = { [K in keyof T as T[K] extends (...args: never[]) => unknown ? never : K]: T[K] };
type Choices = Pick<Wardrobe, Extract<keyof Wardrobe, `current${string}`>>;
type Story = Omit<Progress, 'currentLevel'> & Characters & Mixture;
type GameState = Values<Omit<Shell, 'currentScreen'>> &
  Values<Omit<Screens, 'root'>> &
  Progress &
  Story &
  Choices &
  KeptSounds;

const letters: readonly Letter[] = ['H', 'E', 'A', 'L', 'K', 'M', 'J'];

/** What every level starts with. Many clips wait for an exact count, so none may be left over from the level before. */
export const storyState = (): Story => ({
  nextAction: '',
  busy: false,
  isHappy: false,
  isCan1: false,
  babyGone: false,

  currentBaby: null,
  currentZazor: null,
  currentZaveda: null,
  currentDazoz: null,
  currentDuvad: null,
  currentVir: null,
  currentZir: null,
  innerBaby: null,
  ...(Object.fromEntries(letters.map((letter) => [`responseTime${letter}`, 0])) as Record<
    `responseTime${Letter}`,
    number
  >),
  loopCntH: 0,
  loopCntA: 0,
  loopCntL: 0,
  loopCntM: 0,
  loopCnt1: 0,

  dragObject: null,

  tabGameCnt: 4,
  ...{ colorC: '', color1: '', color2: '', finalColor: '' },
});

/** Chosen at the magic globe. */
export const plainClothes = () => ({
  currentDress: 'Dress1',
  currentStocking: 'Stocking1',
  currentShoe: 'Shoe1',
  currentJuice: '',
});

/** Chosen in the make-up room. */
export const plainHairAndFace = () => ({
  currentHair: 'Hair1',
  currentHairBow: '',
  currentHairRubber: '',
  hasFlowerCrown: false,
  currentEarRing: '',
  currentNecklace: '',
  currentMascara: '',
  currentEyeLiner: '',
  currentEyeShadow: '',
  currentLipstick: '',
});

export const startState = (): GameState => ({
  isMobile: false,
  isSound: true,
  Paused: false,
  active: true,
  gameStarted: false,
  isAdPlaying: false,
  lockGame: null,
  gameMode: undefined,
  fullScreenMode: false,
  showLink: true,

  welcome: null,
  instruction: null,
  creditScreen: null,
  levelInstruction: null,
  levelUp: null,
  youWin: null,
  currentStep: null,

  currentLevel: 1,
  ...storyState(),
  ...plainClothes(),
  ...plainHairAndFace(),
  ...(Object.fromEntries(soundNames.map((name) => [name, undefined])) as KeptSounds),
});
