// The game as every clip, the page and the shell know it: what they may read, change and call, all under one name each.
// A frame script is handed this object, so a misspelt name in a script is a mistake that the compiler finds.

import type { Clip } from '../kit/clip.ts';
import type { Container } from '../kit/display.ts';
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
  startGame(): void;
  callPause(): void;
  callUnpause(): void;
  muteAllSounds(): void;
}

export interface Progress {
  /** 1 to 13. */
  currentLevel: number;
  /** The one action that the game waits for, and the label under which the hint bubbles ask for it. */
  nextAction: string;
  /** An action is being played; most touches have to wait. */
  busy: boolean;
  /** Raised by clips; the story takes it up on the same tick and lowers it again. */
  isHappy: boolean;
  isCan1: boolean;
  babyGone: boolean;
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
  /** How many ticks she has waited for the player since her mood last changed. */
  Record<`responseTime${Letter}`, number> &
  /** How often her clip has repeated a stretch. */
  Record<`loopCnt${'H' | 'A' | 'L' | 'M' | '1'}`, number>;

export interface Drag {
  /** What the finger carries. */
  dragObject: Clip | null;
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
  tabGameCnt: number;
}

export const soundNames = [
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

/** What Tivvy utters by herself. */
export const moods = ['watchSND', 'tenseSND', 'sobbingSND', 'crySND', 'clapSND', 'laughSND'] as const;

/** Sounds that somebody may have to stop later: music ends in MSC, all else in SND. */
export type Sounds = { [name in (typeof soundNames)[number]]?: Sound };

/** What the clips of each place call when a beat of the story has ended. The scene that is being played answers; where
 * it has nothing to say, nothing happens. */
export const calls = {
  /** The bedroom: levels 1, 2 and 13. */
  bedroom: [
    'actHintH_step1',
    'cameInRoom',
    'everyTimeSameCartoonShown',
    'danceWatchDone',
    'danceDone',
    'gestureDanceDone',
    'remoteDone',
    'tableLookDone',
    'gameWon',
    'gamePlayed',
    'yawnDone',
    'lovelyDream',
    'tabletTurnedOn',
  ],
  /** The sky: level 3. */
  sky: [
    'actHint_step2',
    'tivvyInSky',
    'appearCrownCloud',
    'crownCloudGone',
    'tivvySawCrown',
    'crownCloudMoving',
    'just2Crowns',
    'somethingIsThere',
    'tivvyWentBack',
    'skyGoingUp',
    'tivvySaidWow',
    'fairiesLookAtTivvy',
    'fairiesSawTivvy',
    'zazorWhoIsShe',
    'goingNext',
    'excited1Done',
    'actionHDone',
  ],
  /** The fairy garden: level 4. */
  fairyGarden: [
    'actHintH_step3',
    'actHintA_step3',
    'actionDoneH',
    'flowerOpened',
    'tryCatchCrown',
    'zavedaComing',
    'zavedaCame',
    'tivvySurprised',
    'welcomeToFairyLand',
    'actionDoneHWithA',
    'saidWant3CrownsHelpMe',
    'sheisNotAlive',
    'watHappendToHer',
    'actionDoneA',
    'posterZoomOut',
    'iWillDefeatMakeAlive',
    'royalHouseAppeared',
    'surprisedForHouse',
    'goPracticeInHouse',
    'tivvySaidOk',
    'zavedaGoOut',
    'tivvyWentInHouse',
    'movedWand',
    'lookRoyalHouse',
    'tivvyLanded',
  ],
  /** The magic globe: levels 5 and 6. */
  globeRoom: [
    'actHintH_step4',
    'actHintA_step4',
    'showRandomHint',
    'danceStepDone',
    'expDone',
    'movedHandOnPoster',
    'headPhoneDone',
    'butterFlyGone',
    'ribbonDone',
    'danceStep1Done',
    'spinDone',
    'deepBreathDone',
    'iAmThirsty',
    'JuiceSet',
    'JuiceCame',
    'giveJuiceHint',
    'juiceDone',
    'juiceGone',
    'lookGlobeDone',
    'wantBalletDress',
    'DressCame',
    'wowDressDone',
    'dressGone',
    'StockingCame',
    'stockingGone',
    'ShoeCame',
    'shoeGone',
    'setPerfumeHint',
    'perfumeHintCame',
    'endShakePerfume',
    'perfumeDroppedInJar',
    'perfumeMixed',
    'solutionInPerfumeBottle',
    'perfumeHintGone',
    'perfumeZoomedOut',
    'perfumeDone',
    'flowersDone',
    'perfumeGone',
    'askedForCrwonToGlobe',
    'desparatelyWantCrown',
    'endShakeEffect',
    'whatRUDoing',
    'wantCrownSoAskedToGlobe',
    'only2WishesRemaining',
    'yesINeedCrown',
    'getReadyForDance',
    'danceStep2Done',
    'lookBubbleBottle',
    'surprisedForFloor',
    'greenSolutionDropped',
    'tivvyGoneUp1',
    'tivvyStable',
    'crownCame',
    'crown2Collected',
    'wowLeavesDone',
  ],
  /** The garden stage: levels 7, 9 and 11. */
  gardenStage: [
    'actHintE',
    'actHintH_step5',
    'tivvyCameUp',
    'wowDone',
    'leafInDustbin',
    'shockingDone',
    'beeSaidRescueMe',
    'tivvySaidWait',
    'beeToZazor',
    'beautifulDone',
    'thanxRescueMeGardenFairy',
    'hiMTivvyToDefeatFairy',
    'zazorSaidWow',
    'zazorMagicDone',
    'surpriseForU',
    'tivvySaidThanx',
    'iWlGoComeInSmtym',
    'tivvySaidOK',
    'zazorGoneOut',
    'zazorCameIn',
    'zazorSaidBeautifulHairStyle',
    'tivvySaidThanxFrCrown',
    'canYouShowDance',
    'tivvySaidYes',
    'zazorSaidBravo',
    'zazorMagic1Done',
    'surpriseInFlowers',
    'youAreReadyForDanceShow',
  ],
  /** The frozen garden: level 12. */
  frozenGarden: [
    'actHintH_step12',
    'actHintE_step12',
    'actHintA_step12',
    'actHintJ_step12',
    'actHintM_step12',
    'actHintK_step12',
    'actHintL_step12',
    'zir1Came',
    'rainbowAppeared',
    'zirSaidRainbowFairy',
    'zir1Gone',
    'zazor1Came',
    'flowersAppeared',
    'IAmGardenFairy',
    'zazor1Gone',
    'zaveda1Came',
    'zavedaGrowingFlowers',
    'flowersGrowen',
    'IAmNatureSpirit',
    'zaveda1GoOut',
    'dazoz1Came',
    'flyPiccoloDone',
    'jumpDone',
    'playPiccoloDone',
    'dazoz1Gone',
    'tivvyComing',
    'babyAppeared',
    'tivvySaidthanx',
    'playPiccoloDone1',
    'dazoz2Gone',
    'zaveda2Gone',
    'lookedBubbles',
    'bubbleBurst',
    'propActDone',
    'virComing',
    'virCame',
    'youChallenged',
    'youShouldNotMakeAnyoneIce',
    'virSaidLetsStart',
    'tivvySaidOkLetsStart',
    'iceMagicDone',
    'shockDone',
    'showHandToFairy',
    'skateDanceDone',
    'virShowedHand',
    'showSnowFall',
    'iceFallStarted',
    'skateDanceFall',
    'umbrellaDanceDone',
    'duvadAlive',
    'dntDoThisAgain',
    'duvadCameIn',
    'sryBalletDancer',
    'duvadSaidItsOK',
    'giveMeHifi',
    'gaveHighFive',
    'virWent',
    'allCameIn',
    'tivvyDefeatIceFairy',
    'duvadSaidThanx',
    'tivvySaidWelcome',
    'removedCrown',
    'tookCrown',
    'thanxForCrown',
    'crown3Collected',
    'iWonCrown',
    'thisCrownIsForYou',
    'virSaidByeTC',
    'tivvySaidBye',
  ],
  /** The make-up room: levels 8 and 10. */
  makeUpRoom: ['mirrorCamein', 'wowInMirror', 'plzClickOnFlower', 'setFlower', 'flowerAnim'],
} as const;

export type Call = (typeof calls)[keyof typeof calls][number];
export type Calls = Record<Call, () => void>;
