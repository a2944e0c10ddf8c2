// The game as every clip, the page and the shell know it: what they may read, change and call, all under one name each.
// A frame script is handed this object, so a misspelt name in a script is a mistake that the compiler finds.

import type { SoundId } from '../../audio/manners.ts';
import type { Clip } from '../kit/clip.ts';
import type { Container } from '../kit/container.ts';
import type { Sound } from '../kit/sound.ts';
import type { Calls } from './calls.ts';

declare module '../kit/plan.ts' {
  interface World extends Game {}
}

export interface Game extends Shell, Screens, Progress, Characters, Wardrobe, Mixture, KeptSounds, Calls {}

export type { Sound, SoundId };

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
  playSound(id: SoundId, loop?: boolean | number): Sound;
  stopSound(sound: Sound | null | undefined): void;
  /** Nothing is heard any more, but everything plays on. */
  mute(): void;
  unmute(): void;
  /** All that is heard stops where it is, or goes on from there. */
  holdSounds(still: boolean): void;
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
  /** Counted from 1. */
  currentLevel: number;
  /** The one action that the game waits for, and the label under which the hint bubbles ask for it. */
  nextAction: string;
  /** An action is being played; most touches have to wait. */
  busy: boolean;
  /** Raised by clips; the story takes it up on the same tick and lowers it again. */
  isHappy: boolean;
  isCan1: boolean;
  babyGone: boolean;
  /** What the finger carries. */
  dragObject: Clip | null;
  /** The body that Tivvy shows now, found by the wardrobe: nobody has to set it. */
  innerBaby: Clip | null;
  /** The crowns that were caught on the tablet. */
  tabGameCnt: number;
}

/** Tivvy is H; E is Zazor, A Zaveda, L Dazoz, K Duvad, M Vir and J Zir. */
export type Letter = 'H' | 'E' | 'A' | 'L' | 'K' | 'M' | 'J';

type Name = 'Baby' | 'Zazor' | 'Zaveda' | 'Dazoz' | 'Duvad' | 'Vir' | 'Zir';
export type Characters = Record<`current${Name}`, Clip | null> &
  /** How many ticks she has waited for the player since her mood last changed. */
  Record<`responseTime${Letter}`, number> &
  /** How often her clip has repeated a stretch. */
  Record<`loopCnt${'H' | 'A' | 'L' | 'M' | '1'}`, number>;

type Garment = 'Juice' | 'Dress' | 'Stocking' | 'Shoe' | 'EarRing' | 'Necklace' | 'Hair' | 'HairBow' | 'HairRubber';
export const cosmetics = ['Mascara', 'EyeLiner', 'EyeShadow', 'Lipstick'] as const;
export type Cosmetic = (typeof cosmetics)[number];
export type Choice = Garment | Cosmetic;

/** Each choice is a kind and a number, such as "Dress4" or "Lipstick2", or "" for none. */
export type Wardrobe = Record<`current${Choice}`, string> &
  /** Every piece to wear exists once: "objDress4", "objLShoe2". */
  Record<`obj${string}`, Container> & {
    /** Zazor has given her a crown of flowers, and she wears it until the chapter is over. */
    hasFlowerCrown: boolean;
    /** Dresses the body that Tivvy shows now. That happens by itself before each picture; who cannot wait may call. */
    changeD(): void;
  };

/** What a dress is put into. Whichever clip shows one of these is a body of Tivvy's. */
export const dressHolders: ReadonlySet<string> = new Set([
  'swim_dress_all',
  'tivvy_dress',
  'swim_dress_all_without_necklace',
]);

/** The perfume that is being made, by the names of the bottles and of the colours that they make together. */
export interface Mixture {
  /** What is being poured, and what was poured first and second. */
  colorC: string;
  color1: string;
  color2: string;
  /** What it will be in the end: purple, green or orange. */
  finalColor: string;
}

export const soundNames = [
  'ingame1MSC',
  'ingame2MSC',
  'ingame3MSC',
  'ingame5MSC',
  'winMSC',
  'welcomeMSC',
  'ingame21MSC',
  'watchSND',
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
  'natureSND',
  'tivvyDanceSND',
  'surpriseSND',
  'dropSND',
  'sureSND',
  'ingame32MSC',
  'shockSND',
  'clickOnflowerSND',
  'scareSpiderSND',
  'AllLaughSND',
  'raysAppearSND',
] as const;

/** What Tivvy utters by herself. */
export const moods = ['watchSND', 'tenseSND', 'sobbingSND', 'clapSND', 'laughSND'] as const;

/** Sounds that somebody may have to stop later: music ends in MSC, all else in SND. */
export type KeptSounds = { [name in (typeof soundNames)[number]]?: Sound };
