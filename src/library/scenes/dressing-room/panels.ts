// Two panels swing down beside Tivvy, with three things each. They have a page for everything that the flowers offer.

import type { Layer } from '../../../kit/plan.ts';
import { album } from '../../album.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

/** x and y of three things, from top to bottom. */
type Places = readonly [number, number, number, number, number, number];

interface Offer {
  kind: string;
  show: string;
  scale: readonly [x: number, y: number];
  /** Shown as it is on one side, mirrored on the other: here the sides differ. */
  turned?: true;
  right: Places;
  left: Places;
}

const offers: readonly Offer[] = [
  {
    kind: 'Mascara',
    show: 'mc_mascare_shades_step6',
    scale: [0.276, 0.276],
    turned: true,
    right: [-56.8, -110.7, 65.6, 2.3, -58.4, 107.3],
    left: [-55.5, -112, 65.6, 2.3, -58.4, 107.3],
  },
  {
    kind: 'EyeLiner',
    show: 'mc_eye_liner_shades_step6',
    scale: [0.85, 0.85],
    right: [-54.5, -111.6, 63.1, 0.4, -59.3, 106.2],
    left: [-54.6, -111.6, 62.7, 1.7, -59.3, 106.2],
  },
  {
    kind: 'Lipstick',
    show: 'lips22s',
    scale: [0.567, 0.634],
    right: [-53.5, -108.4, 67.8, 3.5, -59.5, 109.5],
    left: [-55.3, -108.4, 62.7, 4.6, -62.5, 109.5],
  },
  {
    kind: 'Necklace',
    show: 'necklace11',
    scale: [0.769, 0.69],
    right: [-53.9, -116.7, 67, -2.1, -59.7, 101.7],
    left: [-55.7, -116.7, 62.6, -2.1, -62.1, 101.7],
  },
  {
    kind: 'EyeShadow',
    show: 'gfgfgfgf',
    scale: [0.437, 0.437],
    right: [-51.2, -114.8, 68.4, -2, -54.2, 105.2],
    left: [-57.7, -114.8, 60.6, -0.7, -65.9, 103.9],
  },
  {
    kind: 'EarRing',
    show: 'mc_ear_ring_step6',
    scale: [0.729, 0.729],
    right: [-55.7, -110.8, 64.5, 1.6, -59, 109.3],
    left: [-55.7, -110.8, 64.5, 1.6, -59, 109.3],
  },
  {
    kind: 'HairRubber',
    show: 'band11',
    scale: [0.603, 0.603],
    right: [-53.1, -112.3, 66.5, 1.4, -58.9, 105.8],
    left: [-55.7, -112.3, 63.9, 1.4, -61.5, 105.8],
  },
  {
    kind: 'HairBow',
    show: 'hairbow1',
    scale: [0.81, 0.81],
    right: [-54.8, -115.3, 66.1, -0.5, -59, 103.5],
    left: [-56.8, -115.3, 64.1, -0.5, -62.9, 103.5],
  },
  {
    kind: 'Hair',
    show: 'mc_option_hair_style_step7',
    scale: [0.294, 0.267],
    right: [-54.1, -103.7, 65.3, 11, -59.4, 113],
    left: [-56, -105.4, 63.3, 9.4, -62.7, 112.6],
  },
];

const panels = {
  right: { panel: 'popup', things: 'popupanimation', first: 1 },
  left: { panel: 'popup2', things: 'popupanimation2', first: 4 },
} as const;

/** Large enough for a small finger. */
const size = 1.35;

const [down, up] = [7, 14];
const hidden = -471.7;

for (const side of ['right', 'left'] as const) {
  const { panel, things, first } = panels[side];
  const pages = offers.map(({ kind, show, scale: [scaleX, scaleY], turned = false, ...places }): Layer[] =>
    [0, 1, 2].map((slot) => ({
      name: `option${first + slot}_${kind}`,
      show,
      x: places[side][2 * slot]!,
      y: places[side][2 * slot + 1]!,
      scaleX: scaleX * size,
      scaleY: scaleY * size,
      // The left panel is the right one in a mirror; what lies in it is not.
      skewY: turned === (side === 'right') ? 180 : 0,
    })),
  );
  clip(
    things,
    album(offers.length + 1, [null, ...pages], {
      labels: { blank: 0, ...Object.fromEntries(offers.map(({ kind }, index) => [kind, index + 1])) },
      layers: [{ show: '_545', x: -174, y: -289 }],
      scripts: { 0: stopHere },
    }),
  );
  clip(panel, {
    labels: { lastF: down, goBack: down + 1, b1: down + 2 },
    layers: [
      {
        name: 'mc',
        show: things,
        x: -6.7,
        y: hidden,
        keys: { [down]: { y: 0 }, [up]: { y: hidden, ease: 1 } },
      },
    ],
    scripts: {
      0: stopHere,
      [down]: ends((game) => {
        if (game.currentLevel === 10) game.setFlower();
      }),
      [up]: (me) => {
        me.stop();
        me.part('mc').stopAt('blank');
      },
    },
  });
}

/** A way back for the player, which the room never shows. */
clip('gh', {
  labels: { lastFrame: down, goBack1: down + 1, b11: down + 2 },
  layers: [{ show: 'hj', y: -112, keys: { [down]: { y: 0 }, [up]: { y: -112 } } }],
  whole: true,
  scripts: { 0: stopHere, [down]: stopHere, [up]: (me) => me.stopAt(0) },
});
