// Fits the stage to the window: a phone's screen is filled, anywhere else the picture keeps its shape between two bars.
// Held upright, the phone shows a hint to turn it, and the game falls silent.
import { settleSound } from '../controller/sounds.ts';
import { standsStill } from '../controller/state.ts';
import type { Around } from './app.ts';

/** 3 stretches the picture over the whole window, 1 keeps its shape. */
type ScaleType = 1 | 3;

export function fitting({ app, page, window, clock }: Around) {
  let scaling: ScaleType = 1;

  const fit = () => {
    const { stage } = app;
    const across = window.innerWidth / stage.width;
    const down = window.innerHeight / stage.height;
    const smaller = Math.min(across, down);
    const [scaleX, scaleY] = scaling === 3 ? [across, down] : [smaller, smaller];
    const pixels = window.devicePixelRatio || 1;
    stage.canvas.width = stage.width * scaleX * pixels;
    stage.canvas.height = stage.height * scaleY * pixels;
    stage.scaleX = scaleX * pixels;
    stage.scaleY = scaleY * pixels;
    for (const element of [page.canvas, page.anim_container, page.dom_overlay_container, page.splashContainer]) {
      element.style.width = `${stage.width * scaleX}px`;
      element.style.height = `${stage.height * scaleY}px`;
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

  return {
    /** From now on everything on the stage moves, unless the game is paused. */
    fnStartAnimation(): void {
      clock.ticking(() => {
        if (!standsStill(app)) app.stage.step();
      });
    },

    /** Fits the stage now and whenever the window changes. Only the last of its choices is one. */
    makeResponsive(_isResp: true, _respDim: 'both', _isScale: true, scaleType: ScaleType): void {
      scaling = scaleType;
      window.addEventListener('resize', app.resizeCanvas);
      fit();
      app.resizeCanvas();
    },

    /** A phone that is being turned tells its new size a little later than that it turns. */
    resizeCanvas(): void {
      clock.after(100, () => {
        fit();
        const { clientWidth, clientHeight } = page.gameContainer;
        if (clientHeight > clientWidth) holdUpright();
        else holdAcross();
      });
    },
  };
}
