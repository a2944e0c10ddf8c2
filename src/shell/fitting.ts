// Fits the stage to the window: a phone's screen is filled, anywhere else the picture keeps its shape between two bars.
// Held upright, the phone shows a hint to turn it, and the game falls silent.
import { settleSound } from '../controller/sounds.ts';
import type { Around } from './app.ts';

/** 3 stretches the picture over the whole window, 1 keeps its shape. */
type ScaleType = 1 | 3;

/** Moved or stretched by a part of a pixel, all of the picture would be soft. So it has whole ones, and so have both bars. */
function wholePixels(wanted: number, room: number) {
  const all = Math.round(room);
  return all - 2 * Math.round((all - wanted) / 2);
}

export function fitting({ app, page, window, clock }: Around) {
  let scaling: ScaleType = 1;

  const fit = () => {
    const { stage } = app;
    const pixels = window.devicePixelRatio || 1;
    const across = (window.innerWidth / stage.width) * pixels;
    const down = (window.innerHeight / stage.height) * pixels;
    const smaller = Math.min(across, down);
    const [scaleX, scaleY] = scaling === 3 ? [across, down] : [smaller, smaller];
    const width = wholePixels(stage.width * scaleX, window.innerWidth * pixels);
    const height = wholePixels(stage.height * scaleY, window.innerHeight * pixels);
    Object.assign(stage.canvas, { width, height });
    stage.scaleX = width / stage.width;
    stage.scaleY = height / stage.height;
    for (const element of [page.canvas, page.anim_container, page.dom_overlay_container, page.splashContainer]) {
      element.style.width = `${width / pixels}px`;
      element.style.height = `${height / pixels}px`;
    }
    // A canvas that changes its size is empty, and the next tick may be two frames away.
    stage.render();
  };

  const holdUpright = () => {
    app.gameMode = 'portrait';
    page.portraitDiv.hidden = false;
    page.splashContainer.hidden = true;
    app.showBlackPatch(1);
    if (app.lockGame) return;
    app.lockGame = 1;
    app.mute();
  };

  const holdAcross = () => {
    app.gameMode = 'landscape';
    page.portraitDiv.hidden = true;
    page.splashContainer.hidden = app.gameStarted;
    if (!app.lockGame) return;
    app.lockGame = null;
    settleSound(app);
    if (app.Paused) app.showBlackPatch(2);
  };

  const settle = () => {
    fit();
    const { clientWidth, clientHeight } = page.gameContainer;
    if (clientHeight > clientWidth) holdUpright();
    else holdAcross();
  };

  return {
    /** From now on everything on the stage moves. */
    fnStartAnimation(): void {
      clock.ticking(() => app.stage.step());
    },

    /** Fits the stage now and whenever the window changes. Only the last of its choices is one. */
    makeResponsive(_isResp: true, _respDim: 'both', _isScale: true, scaleType: ScaleType): void {
      scaling = scaleType;
      window.addEventListener('resize', app.resizeCanvas);
      settle();
      app.resizeCanvas();
    },

    /** A phone that is being turned tells its new size a little later than that it turns. */
    resizeCanvas(): void {
      clock.after(100, settle);
    },
  };
}
