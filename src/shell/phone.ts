// The phone around the app: it tells when it is ready, when it puts the app away or brings it back, and when the network
// comes and goes. An app that shows this page in a web view offers its phone to the page before the page loads:
//
//   window.phone = { device, network, on(event, run) { ... }, ads: { initiate, loadAds, showAds } };
//
// Anywhere else the browser stands in for it. Whether anybody sees the page, the app finds out by itself.

import type { AdPlugin } from './ad-plugin.ts';

export interface Phone {
  /** What the phone knows about itself; missing until it does. */
  readonly device?: object;
  /** The kind of network; "none" without one. */
  readonly network: string;
  /** A phone that is ready already answers "ready" at once. */
  on(event: 'ready' | 'pause' | 'resume' | 'online' | 'offline', run: () => void): void;
  /** Missing in an app without ads. */
  readonly ads?: AdPlugin;
}

export const phoneOf = (window: Window & { phone?: Phone }): Phone => window.phone ?? browserAsPhone(window);

const browserAsPhone = (window: Window): Phone => ({
  device: window.navigator,
  get network() {
    return window.navigator.onLine ? 'unknown' : 'none';
  },
  on(event, run) {
    if (event === 'ready') run();
    else window.addEventListener(event, run);
  },
});
