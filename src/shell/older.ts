// The older page, for browsers only: the same game behind a splash with a button to press, then one video ad, and full
// screen. Whoever runs the page puts the script of the ads beside it (www/public/AdSense.js stands in for it):
//
//   initAd()    gets ready, as soon as the page is there
//   playAds()   shows one ad in #adContainer, and calls adIsOver() when it has ended, however that was

import { settleSound } from '../controller/sounds.ts';
import { type Entry, wait } from '../kit/loader.ts';
import type { App, Around } from './app.ts';
import { isPhone } from './start.ts';

/** In milliseconds. A child does not know that she waits for a script. */
const longestScript = 3000;
const longestAd = 60_000;

interface AdScript {
  initAd?(): void;
  playAds?(): void;
}

const splashGround = 'linear-gradient(90deg, #708a7d, #a87e66, #708a7d)';

export function olderPage({ app: shared, page, window, clock }: Around) {
  const app = shared as App & ReturnType<typeof olderPage>;
  const { document } = window;
  const ads = window as AdScript;
  const { adIsOver } = app;

  const fullScreenChanged = () => {
    if (!app.stage || app.detectDevice === 'IOS') return;
    app.fullScreenMode = document.fullscreenElement !== null;
    app.makeResponsive(true, 'both', true, app.fullScreenMode ? 3 : 1);
    app.toogleFullScreenBtn();
  };

  return {
    gameName: 'baby-tivvy-tutuvale',
    isAPK: false,
    isInstantGames: false,
    isAdBlocker: false,
    manifest: [] as Entry[],
    sound_manifest: [] as Entry[],

    async init(): Promise<void> {
      const probe = document.getElementById('wrapfabtest')!;
      const blocked = probe.clientHeight === 0;
      app.checkAdBlocker(blocked ? 0 : 1);
      console.info(blocked ? '◘◘◘◘◘AdBlock Detected !!!' : '◘◘◘◘◘ No AdBlock !!!');
      if (app.isAdBlocker) return;
      page.portraitDiv.hidden = true;
      await Promise.race([app.getJSfile('AdSense.js?v=0.1'), wait(longestScript)]);
      app.initGame();
    },

    /** The game needs no word about blocked ads. */
    checkAdBlocker(_found: 0 | 1): void {},

    /** Comes back when the script has run, or is not to be had. */
    getJSfile: (src: string): Promise<void> =>
      new Promise((done) => {
        const script = document.createElement('script');
        script.src = src;
        script.onload = () => done();
        script.onerror = () => done();
        document.head.append(script);
      }),

    initGame(): void {
      app.fullScreenMode = false;
      app.isMobile = isPhone(window);
      page.adContent.hidden = true;
      try {
        ads.initAd!();
      } catch {
        settleSound(app);
      }
      void app.loadAssets();
      app.getMobileOperatingSystem();
      document.addEventListener('fullscreenchange', fullScreenChanged);
      document.addEventListener('visibilitychange', app.handleVisibilityChange);
    },

    getMobileOperatingSystem(): void {
      const { userAgent } = window.navigator;
      if (/Safari/.test(userAgent) && !/Chrome/.test(userAgent)) {
        console.info("it's safari");
        app.isMobile = true;
        app.detectDevice = 'IOS';
      }
      if (/android/i.test(userAgent)) app.detectDevice = 'Android';
      if (/iPad|iPhone|iPod/.test(userAgent) && !('MSStream' in window)) app.detectDevice = 'IOS';
    },

    async loadAssets(): Promise<void> {
      const files = await app.listFiles();
      app.sound_manifest = files.filter(({ src }) => src.startsWith('sounds/'));
      app.manifest = files.filter(({ src }) => src.startsWith('images/'));
      await app.loadFiles([...app.sound_manifest, ...app.manifest]);
      app.handleComplete();
    },

    /** The title is there already, under the splash. */
    handleComplete(): void {
      app.openStage();
      page.splashContainer.hidden = false;
      page.gameContainer.style.background = splashGround;
      document.getElementById('playBtnImg')!.onpointerup = app.onClick;
      app.letItRun();
    },

    /** Play was pressed. */
    onClick(): void {
      if (app.gameStarted) return;
      // Some browsers refuse it, and the game is as good without.
      if (app.isMobile && document.fullscreenEnabled) document.documentElement.requestFullscreen().catch(() => {});
      app.gameStarted = true;
      app.playAd();
      app.playSound('ClickSound_Frondisel');
      app.welcomeMSC = app.playSound('WelcomeSound_Frondisel', true);
      app.welcomeMSC.volume = 0.7;
      page.splashContainer.hidden = true;
      page.gameContainer.style.background = '#fff';
      app.createWelcome();
    },

    playAd(): void {
      app.adBegins();
      page.adContent.hidden = false;
      clock.after(longestAd, app.stageIsTouched);
      // A script may also say that it is over by clearing the flag.
      const look = clock.ticking(() => {
        if (app.isAdPlaying) return;
        look();
        app.adIsOver();
      });
      try {
        ads.playAds!();
      } catch {
        app.adIsOver();
      }
    },

    adIsOver(): void {
      page.adContent.hidden = true;
      adIsOver();
    },

    /** Between two games this page shows no ads. */
    loadAd(): void {},
    showAd(): void {},
  };
}
