// The first crown: it comes in a cloud, which drifts off it, and then it rises through the sky until the child catches it.

import type { Clip } from '../../../kit/clip.ts';
import type { Layer } from '../../../kit/plan.ts';
import { crowns } from '../../art/crowns.ts';
import { burstOfLight } from '../../art/sky.ts';
import { ends } from '../../scripts.ts';
import { clip, once } from '../../symbols.ts';
import { fingertip } from '../hints.ts';
import { thing } from '../places.ts';

function isSeen(clip: Clip): boolean {
  const { y } = clip.toStage();
  return clip.isShown && y > 0 && y < 480;
}

/** Its glow swells once in a while, and it chimes. */
clip('crown_with_glow', {
  frames: 60,
  layers: [
    { show: '_182_1', x: -52, y: -40, scale: 0.605 },
    {
      show: burstOfLight,
      x: -1.1,
      y: -5.5,
      scale: 0.898,
      keys: { 9: { x: -2.2, y: -20.2, scale: 1.25 }, 19: { x: -1.1, y: -5.5, scale: 0.9 } },
    },
  ],
  scripts: {
    4: (me, game) => {
      if (!isSeen(me)) return;
      game.stopSound(game.highLightSND);
      game.highLightSND = game.playSound('HighLight_Frondisel');
    },
  },
});

const crown: Layer = { show: 'crown_with_glow', x: 15.8, y: -26.8, scale: 0.825 };
/** Its picture stands on its head, so this turns it upright. */
const cloud: Layer = { show: 'rtrrtcopy5', x: 20, y: 24, scale: 2.7, skewX: 180 };
const finger: Layer = { show: 'handCursor123', ...fingertip, x: 40, y: -8, scale: 1.05, skewX: 80, skewY: 260 };

thing('mc_cloud_with_crown_Step2', {
  pages: [[cloud, crown], { show: 'dfdghghj' }, [finger, crown], { show: 'dfdghghjcopy' }],
});

/** The cloud draws off to the left and thins out. */
clip('dfdghghj', {
  layers: [{ ...cloud, keys: { 10: { x: -130, ease: 0.5 }, 19: { x: -274, opacity: 0, ease: -0.5 } } }, crown],
  scripts: { 19: ends((game) => game.crownCloudGone()) },
});

once('dfdghghjcopy', {
  ...crown,
  show: crowns.onCloud,
  to: 18,
  keys: { 12: { x: 41.1, y: -356.4, scale: 0.44, ease: -0.5 }, 15: { scale: 0.55 }, 18: { scale: 0.44 } },
});

thing('mc_cloud_with_crown_moving_Step2', {
  layers: [
    {
      name: 'cloud11',
      show: 'mc_cloud_with_crown_Step2',
      x: -135,
      y: 472.2,
      keys: { 37: { y: 171.5 }, 109: { y: -130 } },
    },
  ],
  scripts: {
    37: (me, game) => {
      if (game.nextAction !== 'h_crownCloud') return;
      me.stop();
      game.appearCrownCloud();
    },
    109: ends((game) => game.crownCloudMoving()),
  },
});
