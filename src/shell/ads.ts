// Ads between two games. The ad plugin is asked to start, to load an ad and to show it, and answers each time with one
// word. Whatever it answers, or if it answers nothing at all, the game goes on.

import { settleSound } from '../controller/sounds.ts';
import { type AdType, type Answer, noAds } from './ad-plugin.ts';
import type { Around } from './app.ts';

const startLimit = 5000;
const retryAfter = 15000;
/** So long after an ad was asked for, a quick hand may still touch what was there before. */
const lastTouches = 1000;

export function ads({ app, clock, phone, later }: Around) {
  const plugin = phone.ads ?? noAds;
  let stopRetrying = () => {};
  /** A plugin that has fallen asleep is woken at once, but only once: from then on whenever the timer asks for an ad. */
  let mayWake = true;
  const wake = () => {
    if (!mayWake) return app.offerCheckTimer('interstitial');
    mayWake = false;
    app.initiatePlugin('interstitial');
  };
  let askedAt = 0;
  /** The plugin has not said yet what became of the ad. */
  let awaited = false;
  /** A plugin that breaks does not take the game with it. */
  const ask = (request: () => void, failed: Answer) => {
    try {
      request();
    } catch (mistake) {
      console.warn('The ad plugin fails', mistake);
      failed('');
    }
  };
  const startLoading = () => {
    if (!app.isFirstTime) return;
    app.isFirstTime = false;
    app.loadAssets();
  };
  return {
    /** The plugin has started. */
    isSDK: false,
    /** The loading of the game still waits for the plugin's first word. */
    isFirstTime: true,
    /** No ad is on its way, and none waits to be shown. */
    canIniterstitialLoad: false,

    initiatePlugin(sdk: 'kidozSDK' | 'interstitial'): void {
      later(startLimit, startLoading);
      ask(() => plugin.initiate(`init${sdk}`, app.onInitSDK, app.onInitSDKError), app.onInitSDKError);
    },

    onInitSDK(reply: string): void {
      if (reply === 'sdk initialized') {
        startLoading();
        app.isSDK = true;
        app.canIniterstitialLoad = true;
      } else if (reply === 'initInterstitial') {
        app.canIniterstitialLoad = true;
        app.loadAd('interstitial');
      }
    },

    onInitSDKError(reply: string): void {
      if (reply !== 'Init SDK Errror') return;
      app.isSDK = false;
      startLoading();
    },

    loadAd(adType: AdType): void {
      if (!app.isSDK) app.initiatePlugin('kidozSDK');
      else if (adType === 'interstitial' && app.canIniterstitialLoad) {
        app.canIniterstitialLoad = false;
        const { onInterstitialLoaded: done, onInterstitialLoadFailed: failed } = app;
        ask(() => plugin.loadAds(adType, done, failed), failed);
      }
    },

    onInterstitialLoaded(reply: string): void {
      if (reply !== 'ready') return;
      app.canIniterstitialLoad = false;
      mayWake = true;
      stopRetrying();
    },

    onInterstitialLoadFailed(reply: string): void {
      app.canIniterstitialLoad = true;
      if (reply === 'not initialised') wake();
      else if (reply === 'failed' || reply === 'no offers') app.offerCheckTimer('interstitial');
    },

    /** Asks for an ad again and again, whenever that disturbs nobody. */
    offerCheckTimer(adType: AdType): void {
      stopRetrying();
      stopRetrying = clock.every(retryAfter, () => {
        if (app.Paused || app.isAdPlaying || !app.checkConnection()) return;
        mayWake = true;
        app.loadAd(adType);
      });
    },

    showAd(adType: AdType): void {
      if (!app.isSDK) app.initiatePlugin('kidozSDK');
      else if (adType === 'interstitial') {
        awaited = true;
        app.adBegins();
        const { onInterstitialClose: done, onInterstitialFailed: failed } = app;
        ask(() => plugin.showAds(adType, done, failed), failed);
      }
    },

    /** The game waits in silence until it is over. */
    adBegins(): void {
      app.isAdPlaying = true;
      askedAt = clock.now;
      settleSound(app);
    },

    /** Whoever can touch the game is not behind an ad, even if the plugin never said that it is over. */
    stageIsTouched(): void {
      if (app.isAdPlaying && clock.now > askedAt + lastTouches) app.adIsOver();
    },

    /** Whatever has become of it, the game is heard again. */
    adIsOver(): void {
      app.isAdPlaying = false;
      settleSound(app);
    },

    onInterstitialClose(reply: string): void {
      const isNews = awaited;
      awaited = false;
      app.adIsOver();
      if (reply !== 'closed') return;
      app.canIniterstitialLoad = true;
      // Said twice, it would wake a phone that was put away since.
      if (!isNews) return;
      app.callUnpause();
      app.showBlackPatch(1);
    },

    onInterstitialFailed(reply: string): void {
      awaited = false;
      app.adIsOver();
      app.canIniterstitialLoad = true;
      if (reply === 'not initialised') wake();
      else if (reply === 'not loaded') app.loadAd('interstitial');
    },
  };
}
