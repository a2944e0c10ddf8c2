// What the game remembers, and how it all begins.

import type { Characters, Drag, Letter, Places, Progress, Screens, Shell, Wardrobe } from '../library/game.ts';

type Values<T> = { [K in keyof T as T[K] extends (...args: never[]) => unknown ? never : K]: T[K] };
export type State = Values<Omit<Shell, 'currentScreen'>> &
  Values<Omit<Screens, 'root'>> &
  Values<Progress> &
  Characters &
  Values<Drag> &
  Pick<Wardrobe, Extract<keyof Wardrobe, `current${string}`>> &
  Places;

const letters: readonly Letter[] = ['H', 'E', 'A', 'L', 'K', 'M', 'J'];

/** What holds for each of the seven characters before anybody has asked for anything. */
const atRest = () =>
  Object.fromEntries(
    letters.flatMap((letter) => [
      [`showBubble${letter}`, false],
      [`hintCnt${letter}`, 0],
      [`isWaiting${letter}`, true],
      [`responseTime${letter}`, 0],
      [`loopCnt${letter}`, 0],
    ]),
  ) as Pick<Characters, `showBubble${Letter}` | `hintCnt${Letter}` | `isWaiting${Letter}` | `responseTime${Letter}`> &
    Pick<Characters, 'loopCntH' | 'loopCntA' | 'loopCntL' | 'loopCntM'>;

export const startState = (): State => ({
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
  levelPop: false,
  babyGone: false,
  timeCounter2: 0,
  setting_open: false,
  orderWait: 0,
  nextAction: '',
  busy: false,
  isCan1: false,
  isCan2: false,
  isCan3: false,
  isCan4: false,
  isCan5: false,
  isCan6: false,
  isCan7: false,
  loopCnt: 0,
  isHappy: false,
  happyCnt: 0,
  canPick: true,
  waitingExp: false,
  waitingCnt: 0,
  expArray: [],
  positiveExpArray: [],

  currentBaby: null,
  currentZazor: null,
  currentZaveda: null,
  currentDazoz: null,
  currentDuvad: null,
  currentVir: null,
  currentZir: null,
  innerBaby: null,
  ...atRest(),

  dragObject: null,
  buttonDownC: false,
  moveCnt: 0,
  h1: false,
  h2: false,
  h3: false,
  h4: false,

  currentDress: 'Dress1',
  currentStocking: 'Stocking1',
  currentShoe: 'Shoe1',
  currentJuice: '',
  currentHair: 'Hair1',
  currentHairBow: '',
  currentHairRubber: '',
  currentEarRing: '',
  currentNecklace: '',
  currentMascara: '',
  currentEyeLiner: '',
  currentEyeShadow: '',
  currentLipstick: '',

  randomHintArr: [],
  tabGameCnt: 4,
  isCloud: true,
  playCrownBlink: false,
  isCrownCloud: false,
  crownCloudCnt: 0,
});
