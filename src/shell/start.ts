// From the page to the title: the phone gets ready, the ad plugin has its word, everything is loaded, the game begins.
import { createGame } from '../controller/game.ts';
import { settleSound } from '../controller/sounds.ts';
import { Stage } from '../kit/stage.ts';
import type { Around } from './app.ts';
import { connectFingers } from './fingers.ts';
import { publish } from './publish.ts';

/** Whether the game is played with fingers on a small screen. */
export const isPhone = (window: Window) =>
  /iphone|ipad|ipod|android/i.test(window.navigator.userAgent) || isDisguisedTablet(window);

/** Some tablets say that they are computers, but no such computer feels several fingers. */
const isDisguisedTablet = ({ navigator }: Window) =>
  /Macintosh/.test(navigator.userAgent) && navigator.maxTouchPoints > 1;

/** In milliseconds. A phone may never say that it is ready, or have said it before anybody listened. */
const longestSilence = 5000;

export function startUp({ app, page, window, clock, phone, later }: Around) {
  let isReady = false;
  return {
    detectDevice: 'windows' as 'windows' | 'Android' | 'IOS',

    /** The page has loaded. */
    init(): void {
      page.portraitDiv.hidden = true;
      app.initGame();
    },

    initGame(): void {
      app.fullScreenMode = false;
      app.isMobile = isPhone(window);
      page.adContent.hidden = true;
      settleSound(app);
      phone.on('ready', app.onReady);
      later(longestSilence, app.onReady);
      app.getMobileOperatingSystem();
    },

    getMobileOperatingSystem(): void {
      const { userAgent } = window.navigator;
      if (/android/i.test(userAgent)) app.detectDevice = 'Android';
      const isApple = /iPad|iPhone|iPod/.test(userAgent) && !('MSStream' in window);
      if (isApple || isDisguisedTablet(window)) app.detectDevice = 'IOS';
    },

    onReady(): void {
      if (isReady) return;
      isReady = true;
      later(phone.device ? 0 : 1000, () => {
        app.initiatePlugin('kidozSDK');
        phone.on('pause', app.onPause);
        phone.on('resume', app.onResume);
        phone.on('online', app.onOnline);
        phone.on('offline', app.onOffline);
        window.document.addEventListener('visibilitychange', app.handleVisibilityChange);
      });
    },

    handleComplete(): void {
      app.openStage();
      app.onClick();
      app.letItRun();
    },

    /** The loading screen gives way to the stage, and the game waits on it for its first tick. */
    openStage(): void {
      page.progress_div.hidden = true;
      page.preloader_tivvyContainer.hidden = true;
      page.canvas.hidden = false;
      page.splashContainer.hidden = true;
      // No click comes while another finger rests on the glass.
      page.blackpatch.onpointerup = app.onTap;
      app.stage = new Stage(page.canvas, 800, 480);
      createGame({ game: app, stage: app.stage, clock, symbols: app.symbols, shell: () => app });
      connectFingers(app.stage, clock);
      app.stage.on('press', app.comeBack);
      app.stage.on('press', app.stageIsTouched);
      app.exportRoot = app.root;
      publish(app, window);
    },

    /** Nobody sees an empty page: before the browser paints it again, the title is drawn, or the hint to turn the phone is
     * there. */
    letItRun(): void {
      app.stage.step();
      app.makeResponsive(true, 'both', true, app.isMobile ? 3 : 1);
      app.fnStartAnimation();
    },

    /** Play begins. */
    onClick(): void {
      app.gameStarted = true;
      app.welcomeMSC = app.playSound('WelcomeSound_Frondisel', true);
      app.welcomeMSC.volume = 0.2;
      page.splashContainer.hidden = true;
    },
  };
}
