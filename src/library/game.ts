// The game as every clip, the page and the shell know it: what they may read, change and call, all under one name each.
// A frame script is handed this object, so a misspelt name in a script is a mistake that the compiler finds.

import type { Clip } from '../kit/clip.ts';
import type { Container, Display } from '../kit/display.ts';
import type { Sound } from '../kit/sound.ts';

declare module '../kit/plan.ts' {
  interface World extends Game {}
}

export interface Game extends Shell, Screens, Progress, Characters, Drag, Wardrobe, Sounds, Places, Calls {}

export type { Sound };

/** What the page around the game knows and does. */
export interface Shell {
  isMobile: boolean;
  isSound: boolean;
  Paused: boolean;
  /** The app is in the foreground. */
  active: boolean;
  gameStarted: boolean;
  isAdPlaying: boolean;
  /** 1 while the phone is held upright. */
  lockGame: 1 | null;
  gameMode: 'portrait' | 'landscape' | undefined;
  fullScreenMode: boolean;
  showLink: boolean;
  currentScreen: Clip | null;
  playSound(id: string, loop?: boolean | number): Sound;
  stopSound(sound: Sound | null | undefined): void;
  /** Nothing is heard any more, but everything plays on. */
  mute(): void;
  unmute(): void;
  hideMouse(): void;
  showMouse(): void;
  /** 2 shows the pause patch, 1 hides it. */
  showBlackPatch(state: 1 | 2): void;
  allBtnName(): void;
  allBtnLinks(name: string): void;
  toogleFullScreenBtn(): void;
  loadAd(adType: 'interstitial'): void;
  showAd(adType: 'interstitial'): void;
}

/** One screen or scene is on the stage at a time; each has its own slot, null while it is not there. */
export interface Screens {
  root: Clip;
  welcome: Clip | null;
  instruction: Clip | null;
  creditScreen: Clip | null;
  levelInstruction: Clip | null;
  levelUp: Clip | null;
  youWin: Clip | null;
  /** The scene of the running level. */
  currentStep: Clip | null;
  createWelcome(): void;
  createLevelInstruction(): void;
  createWinScreen(): void;
  ShowLevelUp(): void;
  removeLevelup(): void;
  startGame(): void;
  setLevel(): void;
  createStep2(): void;
  createStep12(): void;
  createStep13(): void;
  countDown2(): void;
  callPause(): void;
  callUnpause(): void;
  muteAllSounds(): void;
}

export interface Progress {
  /** 1 to 13. */
  currentLevel: number;
  /** The level has ended; nothing more happens in it. */
  levelPop: boolean;
  babyGone: boolean;
  timeCounter2: number;
  setting_open: boolean;
  orderWait: number;
  /** The one action that the game waits for, and the label under which the hint bubbles ask for it. */
  nextAction: string;
  /** An action is being played; most touches have to wait. */
  busy: boolean;
  isCan1: boolean;
  isCan2: boolean;
  isCan3: boolean;
  isCan4: boolean;
  isCan5: boolean;
  isCan6: boolean;
  isCan7: boolean;
  loopCnt: number;
  isHappy: boolean;
  happyCnt: number;
  canPick: boolean;
  waitingExp: boolean;
  waitingCnt: number;
  expArray: string[];
  positiveExpArray: string[];
  decideFirstAction(): void;
  updateScoreBar(): void;
}

/** Tivvy is H; E is Zazor, A Zaveda, L Dazoz, K Duvad, M Vir and J Zir. */
export type Letter = 'H' | 'E' | 'A' | 'L' | 'K' | 'M' | 'J';

interface CurrentClips {
  currentBaby: Clip | null;
  currentZazor: Clip | null;
  currentZaveda: Clip | null;
  currentDazoz: Clip | null;
  currentDuvad: Clip | null;
  currentVir: Clip | null;
  currentZir: Clip | null;
  /** The body that Tivvy shows now, to be dressed. */
  innerBaby: Clip | null;
}

export type Characters = CurrentClips &
  /** Her hint bubble is to be shown, after so many ticks. */
  Record<`showBubble${Letter}`, boolean> &
  Record<`hintCnt${Letter}`, number> &
  /** While false, her waiting is counted and she grows impatient. */
  Record<`isWaiting${Letter}`, boolean> &
  Record<`responseTime${Letter}`, number> &
  /** How often her clip has repeated a stretch. */
  Record<`loopCnt${'H' | 'A' | 'L' | 'M'}`, number>;

export interface Drag {
  /** What the finger carries. */
  dragObject: Display | null;
  buttonDownC: boolean;
  moveCnt: number;
  h1: boolean;
  h2: boolean;
  h3: boolean;
  h4: boolean;
  attachDragObject(image: Clip, source: Clip | null): void;
  removeDragObject(): void;
}

type Choice = 'Juice' | 'Dress' | 'Stocking' | 'Shoe' | 'EarRing' | 'Necklace' | 'Hair' | 'HairBow' | 'HairRubber';
type Shade = 'Mascara' | 'EyeLiner' | 'EyeShadow' | 'Lipstick';

/** Each choice is a kind and a number, such as "Dress4" or "Lipstick2", or "" for none. */
export type Wardrobe = Record<`current${Choice | Shade}`, string> &
  /** Every piece to wear exists once: "objDress4", "objLShoe2". */
  Record<`obj${string}`, Container> & {
    /** Dresses the body that Tivvy shows now. */
    changeD(): void;
  };

/** What only one place needs. */
export interface Places {
  randomHintArr: string[];
  tabGameCnt: number;
  /** The clouds still drift. */
  isCloud: boolean;
  playCrownBlink: boolean;
  isCrownCloud: boolean;
  crownCloudCnt: number;
}

const soundNames = [
  'ingame1MSC',
  'ingame2MSC',
  'ingame3MSC',
  'ingame4MSC',
  'ingame5MSC',
  'winMSC',
  'welcomeMSC',
  'ingame21MSC',
  'ingame31MSC',
  'watchSND',
  'crySND',
  'clapSND',
  'laughSND',
  'sobbingSND',
  'tenseSND',
  'okSND',
  'footTappingSND',
  'cunningLaughSND',
  'hurraySND',
  'tenseJSND',
  'sobbingJSND',
  'sobbingESND',
  'tenseESND',
  'sobbingMSND',
  'tenseMSND',
  'tenseASND',
  'sobbingASND',
  'tenseKSND',
  'sobbingKSND',
  'tenseLSND',
  'sobbingLSND',
  'tv1SND',
  'tv2SND',
  'shakeSND',
  'yawnSND',
  'crownColledSND',
  'sleepSND',
  'clockSND',
  'appearSND',
  'switchSND',
  'highLightSND',
  'musicalWaveSND',
  'skyAmbienceSND',
  'birdComingSND',
  'birdFlyingSND',
  'birdChirpSND',
  'fairyFlySND',
  'fairyFly1SND',
  'jumpSND',
  'thnxSND',
  'laughASND',
  'highLight1SND',
  'maiChallengeSND',
  'liqDrop1SND',
  'liqDrop2SND',
  'ribbonMoveSND',
  'ribbonSND',
  'musicPlayerSND',
  'spinSND',
  'goingUpSND',
  'smellingSND',
  'noSND',
  'spraySND',
  'hummSND',
  'appreciateSND',
  'relaxSND',
  'perfectSND',
  'fastBreathSND',
  'butterflyJarAppearSND',
  'drinkSND',
  'frastetedSND',
  'scaredSND',
  'windSND',
  'shakingSND',
  'superbSND',
  'nature1SND',
  'headPhoneSND',
  'perfumeMixSND',
  'arrowIndicatorSND',
  'wowSND',
  'honeyBeeSND',
  'insectMoveSND',
  'beeFlySND',
  'piccoloSND',
  'birdAmbienceSND',
  'tabourineSND',
  'tamb1SND',
  'yesSND',
  'laughLSND',
  'laughMSND',
  'laughKSND',
  'laughJSND',
  'allClapSND',
  'byeSND',
  'snowAmbieanceSND',
  'virDanceSND',
  'snowAmbieance1SND',
  'birdFlySND',
  'natureSND',
  'tivvyDanceSND',
  'surpriseSND',
  'dropSND',
  'sureSND',
  'ingame32MSC',
  'shockSND',
  'clickOnflowerSND',
  'scareSpiderSND',
  'popupAppearSND',
  'AllLaughSND',
  'raysAppearSND',
] as const;

/** Sounds that somebody may have to stop later: music ends in MSC, all else in SND. */
export type Sounds = { [name in (typeof soundNames)[number]]?: Sound };

type Callbacks<Name extends string> = Record<Name, () => void>;

/** What the clips of each place call when a beat of the story has ended. */
export type Calls = BedroomCalls &
  SkyCalls &
  FairyGardenCalls &
  GlobeRoomCalls &
  GardenStageCalls &
  MakeUpRoomCalls &
  FrozenGardenCalls;

/** The bedroom: levels 1, 2 and 13. */
export type BedroomCalls = Callbacks<
  | 'showDanceStep'
  | 'actHintH_step1'
  | 'getRandomHint'
  | 'cameInRoom'
  | 'everyTimeSameCartoonShown'
  | 'danceWatchDone'
  | 'danceDone'
  | 'gestureDanceDone'
  | 'remoteDone'
  | 'tableLookDone'
  | 'gameWon'
  | 'gamePlayed'
  | 'yawnDone'
  | 'lovelyDream'
>;

/** The sky: level 3. */
export type SkyCalls = Callbacks<
  | 'actHint_step2'
  | 'tivvyInSky'
  | 'appearCrownCloud'
  | 'crownCloudGone'
  | 'tivvySawCrown'
  | 'crownCloudMoving'
  | 'showCrownTween'
  | 'crownCntCollected'
  | 'just2Crowns'
  | 'somethingIsThere'
  | 'tivvyWentBack'
  | 'skyGoingUp'
  | 'tivvySaidWow'
  | 'fairiesLookAtTivvy'
  | 'fairiesSawTivvy'
  | 'zazorWhoIsShe'
  | 'goingNext'
  | 'excited1Done'
  | 'actionHDone'
>;

/** The fairy garden: level 4. */
export type FairyGardenCalls = Callbacks<
  | 'actHintH_step3'
  | 'actHintA_step3'
  | 'actionDoneH'
  | 'flowerOpened'
  | 'tryCatchCrown'
  | 'zavedaComing'
  | 'zavedaCame'
  | 'tivvySurprised'
  | 'welcomeToFairyLand'
  | 'actionDoneHWithA'
  | 'saidWant3CrownsHelpMe'
  | 'sheisNotAlive'
  | 'watHappendToHer'
  | 'actionDoneA'
  | 'posterZoomOut'
  | 'iWillDefeatMakeAlive'
  | 'royalHouseAppeared'
  | 'surprisedForHouse'
  | 'goPracticeInHouse'
  | 'tivvySaidOk'
  | 'zavedaGoOut'
  | 'tivvyWentInHouse'
  | 'movedWand'
  | 'lookRoyalHouse'
>;

/** The magic globe: levels 5 and 6. */
export type GlobeRoomCalls = Callbacks<
  | 'actHintH_step4'
  | 'actHintA_step4'
  | 'showRandomHint'
  | 'giveWaitingExp'
  | 'spacialExp'
  | 'danceStepDone'
  | 'expDone'
  | 'movedHandOnPoster'
  | 'headPhoneDone'
  | 'butterFlyGone'
  | 'ribbonDone'
  | 'danceStep1Done'
  | 'spinDone'
  | 'deepBreathDone'
  | 'iAmThirsty'
  | 'JuiceSet'
  | 'JuiceCame'
  | 'giveJuiceHint'
  | 'juiceDone'
  | 'juiceGone'
  | 'lookGlobeDone'
  | 'wantBalletDress'
  | 'DressCame'
  | 'wowDressDone'
  | 'giveDressHint'
  | 'dressGone'
  | 'StockingCame'
  | 'giveStockingHint'
  | 'stockingGone'
  | 'ShoeCame'
  | 'giveShoeHint'
  | 'shoeGone'
  | 'setPerfumeHint'
  | 'perfumeHintCame'
  | 'shakePerfume'
  | 'endShakePerfume'
  | 'perfumeDroppedInJar'
  | 'perfumeMixed'
  | 'solutionInPerfumeBottle'
  | 'perfumeHintGone'
  | 'perfumeZoomedOut'
  | 'perfumeDone'
  | 'flowersDone'
  | 'perfumeGone'
  | 'askedForCrwonToGlobe'
  | 'desparatelyWantCrown'
  | 'shakeEffect'
  | 'onEnter2'
  | 'endShakeEffect'
  | 'whatRUDoing'
  | 'wantCrownSoAskedToGlobe'
  | 'only2WishesRemaining'
  | 'yesINeedCrown'
  | 'getReadyForDance'
  | 'danceStep2Done'
  | 'lookBubbleBottle'
  | 'surprisedForFloor'
  | 'greenSolutionDropped'
  | 'tivvyGoneUp1'
  | 'tivvyStable'
  | 'crownCame'
  | 'crown2Collected'
  | 'wowLeavesDone'
>;

/** The garden stage: levels 7, 9 and 11. */
export type GardenStageCalls = Callbacks<
  | 'actHintE'
  | 'actHintH_step5'
  | 'endShakeEffect1'
  | 'tivvyCameUp'
  | 'wowDone'
  | 'leafInDustbin'
  | 'shockingDone'
  | 'beeSaidRescueMe'
  | 'tivvySaidWait'
  | 'bee1Gone'
  | 'beeToZazor'
  | 'beautifulDone'
  | 'thanxRescueMeGardenFairy'
  | 'hiMTivvyToDefeatFairy'
  | 'zazorSaidWow'
  | 'zazorMagicDone'
  | 'surpriseForU'
  | 'tivvySaidThanx'
  | 'iWlGoComeInSmtym'
  | 'tivvySaidOK'
  | 'zazorGoneOut'
  | 'zazorCameIn'
  | 'zazorSaidBeautifulHairStyle'
  | 'tivvySaidThanxFrCrown'
  | 'canYouShowDance'
  | 'tivvySaidYes'
  | 'showDanceStep9'
  | 'zazorSaidBravo'
  | 'zazorMagic1Done'
  | 'surpriseInFlowers'
  | 'youAreReadyForDanceShow'
  | 'hurrayReadyForDance'
>;

/** The frozen garden: level 12. */
export type FrozenGardenCalls = Callbacks<
  | 'actHintH_step12'
  | 'actHintE_step12'
  | 'actHintA_step12'
  | 'actHintJ_step12'
  | 'actHintM_step12'
  | 'actHintK_step12'
  | 'actHintL_step12'
  | 'zir1Came'
  | 'rainbowAppeared'
  | 'zirSaidRainbowFairy'
  | 'zir1Gone'
  | 'zazor1Came'
  | 'flowersAppeared'
  | 'IAmGardenFairy'
  | 'zazor1Gone'
  | 'zaveda1Came'
  | 'zavedaGrowingFlowers'
  | 'flowersGrowen'
  | 'IAmNatureSpirit'
  | 'zaveda1GoOut'
  | 'dazoz1Came'
  | 'flyPiccoloDone'
  | 'jumpDone'
  | 'playPiccoloDone'
  | 'dazoz1Gone'
  | 'tivvyComing'
  | 'babyAppeared'
  | 'tivvySaidthanx'
  | 'playPiccoloDone1'
  | 'dazoz2Gone'
  | 'zaveda2Gone'
  | 'lookedBubbles'
  | 'bubbleBurst'
  | 'propActDone'
  | 'virComing'
  | 'virCame'
  | 'youChallenged'
  | 'youShouldNotMakeAnyoneIce'
  | 'virSaidLetsStart'
  | 'tivvySaidOkLetsStart'
  | 'iceMagicDone'
  | 'shockDone'
  | 'appearBubble'
  | 'showHandToFairy'
  | 'skateDanceDone'
  | 'virShowedHand'
  | 'showSnowFall'
  | 'iceFallStarted'
  | 'skateDanceFall'
  | 'umbrellaDanceDone'
  | 'duvadAlive'
  | 'dntDoThisAgain'
  | 'duvadCameIn'
  | 'sryBalletDancer'
  | 'duvadSaidItsOK'
  | 'giveMeHifi'
  | 'gaveHighFive'
  | 'virWent'
  | 'allCameIn'
  | 'tivvyDefeatIceFairy'
  | 'duvadSaidThanx'
  | 'tivvySaidWelcome'
  | 'removedCrown'
  | 'tookCrown'
  | 'thanxForCrown'
  | 'crown3Collected'
  | 'iWonCrown'
  | 'thisCrownIsForYou'
  | 'virSaidByeTC'
  | 'tivvySaidBye'
  | 'removeSnow'
>;

/** The make-up room: levels 8 and 10. */
export type MakeUpRoomCalls = Callbacks<
  'onEnter28' | 'mirrorCamein' | 'wowInMirror' | 'plzClickOnFlower' | 'setFlower' | 'flowerAnim'
>;
