// The whole app on a phone made of code: a window that can be turned, a phone that puts the app away, ads that come when
// they are told to.
//
//   const it = play();            // Past the loading screen, at the title.
//   it.phone('pause');
//   it.state();                   // 'silent running': all that a player hears and sees of it

import { createCanvas } from '@napi-rs/canvas';
import { Clock } from '../src/kit/clock.ts';
import { QuietSounds } from '../src/kit/sound.ts';
import type { AdPlugin, Answer } from '../src/shell/ad-plugin.ts';
import { createApp } from '../src/shell/app.ts';
import { pageFrom } from '../src/shell/page.ts';
import type { Phone } from '../src/shell/phone.ts';
import { drawInNode } from '../tools/canvas.ts';

drawInNode();

export const android = 'Mozilla/5.0 (Linux; Android 14)';
const element = () => ({ hidden: false, className: '', textContent: 'Loading...', style: {}, addEventListener() {} });

/** Remembers what the app asked for, until a test answers. */
class Ads implements AdPlugin {
  readonly asked: string[] = [];
  done: Answer = () => {};
  failed: Answer = () => {};
  private hear(request: string, done: Answer, failed: Answer) {
    this.asked.push(request);
    Object.assign(this, { done, failed });
  }
  initiate = (message: string, done: Answer, failed: Answer) => this.hear(message, done, failed);
  loadAds = (adType: string, done: Answer, failed: Answer) => this.hear(`load ${adType}`, done, failed);
  showAds = (adType: string, done: Answer, failed: Answer) => this.hear(`show ${adType}`, done, failed);
}

export function turnOn({ userAgent = android, maxTouchPoints = 5, knowsItself = true } = {}) {
  const screen = { clientWidth: 960, clientHeight: 540 };
  const elements: Record<string, object> = {
    container: Object.assign(element(), screen),
    canvas: Object.assign(createCanvas(800, 480), element()),
  };
  const page = pageFrom((id) => elements[id] ?? element());
  const window = Object.assign(new EventTarget(), {
    innerWidth: 960,
    innerHeight: 540,
    devicePixelRatio: 2,
    navigator: { userAgent, maxTouchPoints },
    document: Object.assign(new EventTarget(), { hidden: false }),
  });
  const events: Record<string, () => void> = {};
  const ads = new Ads();
  const phone: Phone = {
    ...(knowsItself && { device: {} }),
    network: 'wifi',
    ads,
    on: (event, run) => Object.assign(events, { [event]: run }),
  };
  const clock = new Clock();
  const sounds = new QuietSounds();
  const app = createApp({
    page,
    window: window as unknown as Window,
    clock,
    sounds,
    phone,
    later: (milliseconds, run) => void clock.after(milliseconds, run),
  });
  let loads = 0;
  app.loadAssets = async () => {
    loads++;
  };
  app.init();
  return {
    app,
    page,
    window,
    ads,
    sounds,
    loads: () => loads,
    wait: (milliseconds: number) => clock.pass(milliseconds),
    phone: (event: 'ready' | 'pause' | 'resume' | 'online' | 'offline') => events[event]?.(),
    /** Whether anybody sees the page. */
    see(seen: boolean) {
      window.document.hidden = !seen;
      window.document.dispatchEvent(new Event('visibilitychange'));
      clock.pass(0);
    },
    resize(width: number, height: number) {
      Object.assign(window, { innerWidth: width, innerHeight: height });
      Object.assign(page.gameContainer, { clientWidth: width, clientHeight: height });
      window.dispatchEvent(new Event('resize'));
      clock.pass(101);
    },
    tapPatch: () => page.blackpatch.onpointerup!({} as PointerEvent),
    state: () =>
      [
        sounds.volume === 1 ? 'heard' : 'silent',
        app.Paused ? 'paused' : 'running',
        ...(page.blackpatch.className === 'shown' ? ['patch'] : []),
        ...(page.portraitDiv.hidden ? [] : ['hint']),
      ].join(' '),
  };
}

/** Past the loading screen, at the title. */
export function play(options?: Parameters<typeof turnOn>[0]) {
  const it = turnOn(options);
  it.phone('ready');
  it.wait(1000);
  it.ads.done('sdk initialized');
  it.app.handleComplete();
  it.wait(100);
  return it;
}
