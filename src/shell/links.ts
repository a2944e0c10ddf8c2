// The five buttons in the corners of every screen: two links, the makers' logo, more games, full screen. In the phone's
// app only the logo is seen, and it leads nowhere: a small child shall not find herself outside the game.
import type { Clip } from '../kit/clip.ts';
import { Picture } from '../kit/still.ts';
import type { Around } from './app.ts';

const names = ['BtnFacebook', 'BtnYouTube', 'BtnQDM', 'moreBtn', 'fullScreenBtn'] as const;

export function links({ app, window }: Around) {
  const icon = (path: string) => new Picture(app.images[path.replace(/^images\/|\.png$/g, '')] ?? null);
  return {
    /** The screen or scene that is shown. */
    currentScreen: null as Clip | null,
    /** The game is built for a phone's app. */
    isAPK: true,
    fb_Link: true,
    youtube_Link: true,
    qdmlogo_Link: true,
    circlelogo_Link: true,
    btn1Img: 'images/fb.png',
    btn2Img: 'images/utube.png',

    /** Names, places and opens the buttons of a new screen. */
    allBtnName(): void {
      const screen = app.currentScreen;
      if (!screen) return;
      const buttons = names.map((name) => Object.assign(screen.part(name), { name }));
      const [first, second, logo, more, fullScreen] = buttons as [Clip, Clip, Clip, Clip, Clip];
      first.add(icon(app.btn1Img)).at(-30.5, -29.7, 0.4);
      second.add(icon(app.btn2Img)).at(-31.1, -30.3, 0.41);

      // The others close up where a link is missing. A screen may ask for this twice, and they move only once.
      if (!app.youtube_Link) fullScreen.x = app.fb_Link ? second.x : first.x;
      else if (!app.fb_Link && second.x !== first.x) {
        fullScreen.x = second.x;
        second.x = first.x;
      }

      if (app.isAPK) {
        for (const button of buttons) {
          button.open = false;
          button.visible = button === logo;
        }
        return;
      }
      first.visible = app.fb_Link;
      second.visible = app.youtube_Link;
      for (const button of [first, second, logo, more]) button.childrenOpen = false;
      first.open = app.fb_Link;
      second.open = app.youtube_Link;
      logo.open = app.qdmlogo_Link;
      more.open = app.circlelogo_Link;
      if (app.creditScreen) app.creditScreen.part('orvoURL').open = app.showLink;
    },

    /** Shows the full-screen button as it is now: no phone has one. */
    toogleFullScreenBtn(): void {
      const button = app.currentScreen?.find('fullScreenBtn');
      if (!button) return;
      if (app.detectDevice !== 'windows') button.visible = false;
      if (app.isMobile) return;
      button.part('fullScreen1').visible = !app.fullScreenMode;
      button.part('fullScreen2').visible = app.fullScreenMode;
    },

    /** A link button was pressed. */
    allBtnLinks(name: string): void {
      const { document } = window;
      if (name !== 'fullScreenBtn' || !document.fullscreenEnabled) return;
      const leaves = !app.isMobile && document.fullscreenElement;
      const turned = leaves ? document.exitFullscreen() : document.documentElement.requestFullscreen();
      turned.then(
        () => {
          app.fullScreenMode = !leaves;
          app.toogleFullScreenBtn();
        },
        () => {},
      );
    },
  };
}
