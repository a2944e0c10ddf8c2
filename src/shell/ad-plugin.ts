// What the app's native part can do with ads. Each request is answered once, with one word, as done or as failed.

export type AdType = 'interstitial';
export type Answer = (reply: string) => void;

export interface AdPlugin {
  /** "init" and the name of what is to start: "initkidozSDK", "initinterstitial". */
  initiate(message: string, done: Answer, failed: Answer): void;
  loadAds(adType: AdType, done: Answer, failed: Answer): void;
  showAds(adType: AdType, done: Answer, failed: Answer): void;
}

/** Starts well and never finds an ad. */
export const noAds: AdPlugin = {
  initiate: (message, done) => done(message === 'initinterstitial' ? 'initInterstitial' : 'sdk initialized'),
  loadAds: (_adType, _done, failed) => failed('no offers'),
  showAds: (_adType, _done, failed) => failed('not loaded'),
};
