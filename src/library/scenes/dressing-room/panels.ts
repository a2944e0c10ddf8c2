// Two panels swing down beside Tivvy, with three things each. They have a page for everything that the flowers offer.

import type { Clip } from '../../../kit/clip.ts';
import type { Layer } from '../../../kit/plan.ts';
import { still } from '../../characters/figure.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';
import { thing } from '../places.ts';

/** What hangs in the rings, and how large. */
const offers: Readonly<Record<string, readonly [show: string, wide: number, high?: number]>> = {
  Mascara: ['mc_mascare_shades_step6', 0.37],
  EyeLiner: ['mc_eye_liner_shades_step6', 1.15],
  Lipstick: ['lips22s', 0.77, 0.86],
  Necklace: ['necklace11', 1.04, 0.93],
  EyeShadow: ['gfgfgfgf', 0.59],
  EarRing: ['mc_ear_ring_step6', 0.98],
  HairRubber: ['band11', 1.08],
  HairBow: ['hairbow1', 1.2],
  Hair: ['mc_option_hair_style_step7', 0.4, 0.36],
};
/** The middles of the rings, from top to bottom. */
const rings = [
  [-54, -111],
  [66, 1],
  [-59, 107],
] as const;

/** What has been taken leaves a pale picture of itself, so that its place waits for it. It lies right below the thing, and only
 * shows when that goes. */
for (const [show] of Object.values(offers)) {
  clip(`${show} left behind`, {
    layers: [{ name: 'pale', show, ...still(0), opacity: 0.26 }],
    scripts: {
      0: (me) => {
        const { children } = me.parent!;
        const thing = children[children.indexOf(me) + 1] as Clip | undefined;
        if (!thing) return;
        // Of make-up only the tool is taken.
        const { visible, opacity } = thing.find('stick') ?? thing;
        const pale = me.part('pale');
        pale.led = thing.frame;
        pale.visible = !visible || opacity < 1;
      },
    },
  });
}

const [down, up] = [7, 14];
const hidden = -471.7;

for (const [panel, things, first] of [
  ['popup', 'popupanimation', 1],
  ['popup2', 'popupanimation2', 4],
] as const) {
  const pages = Object.entries(offers).map(([kind, [show, scaleX, scaleY = scaleX]]) => [
    kind,
    rings.flatMap(([x, y], ring): Layer[] => {
      // The left panel is the right one in a mirror; what lies in it is not. Only the mascara stands the other way round.
      const turned = (first === 4) !== (kind === 'Mascara');
      const option: Layer = { show, centred: true, x, y, scaleX, scaleY, skewY: turned ? 180 : 0 };
      const number = first + ring;
      return [
        { ...option, name: `option${number}_${kind}` },
        { ...option, show: `${show} left behind`, closed: true },
      ];
    }),
  ]);
  clip(things, { pages: { blank: null, ...Object.fromEntries(pages) }, layers: [{ show: '_545', x: -174, y: -289 }] });
  clip(panel, {
    labels: { lastF: down, goBack: down + 1, b1: down + 2 },
    layers: [
      { name: 'mc', show: things, x: -6.7, y: hidden, keys: { [down]: { y: 0 }, [up]: { y: hidden, ease: 1 } } },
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
thing('gh', {
  labels: { lastFrame: down, goBack1: down + 1, b11: down + 2 },
  layers: [{ show: 'hj', y: -112, keys: { [down]: { y: 0 }, [up]: { y: -112 } } }],
  scripts: { [down]: stopHere, [up]: (me) => me.stopAt(0) },
});
