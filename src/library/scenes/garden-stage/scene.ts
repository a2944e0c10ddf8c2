// The garden stage, front to back, as it stands when level 7 begins. The story (the controller's garden-stage) shows, hides,
// moves and carries what is named here.

import { oval } from '../../../kit/path.ts';
import type { Layer } from '../../../kit/plan.ts';
import { shades } from '../../art/art.ts';
import { garland, stageFloor } from '../../art/gardens.ts';
import { cornerButtons } from '../../screens/corner-buttons.ts';
import { bigHand } from '../../screens/hands.ts';
import { stopHere } from '../../scripts.ts';
import { clip, loops } from '../../symbols.ts';
import { lights } from '../light.ts';
import { place } from '../places.ts';
import { throughLight } from '../through-light.ts';
import { freedBee, zazorAtFirst } from './bee.ts';
import { muslinCloth, web } from './rescue.ts';

// The floor on which Tivvy dances. Before she comes up through it, it is open, and light shines out.

const closed: Layer = { show: stageFloor };
clip('trtttrtnew', { pages: [{ show: 'ytytytytycopy' }, closed], scripts: { 0: stopHere } });
/** What it throws on the grass around it. */
const dark = '#1d5a3ca0';
const soft = shades([0, 0, 0], [0, 0, 100], dark, [0.8, dark], '#1d5a3c00');
clip('shadow of the stage', {
  layers: [{ draw: [{ path: oval(0, 0, 100), fill: soft }], x: 6, y: 34, scaleX: 2.95, scaleY: 0.86 }],
});
clip('trtttrtnewcopy12345678', { layers: [closed, { show: 'shadow of the stage' }], scripts: { 0: stopHere } });

/** The light rises a little and sinks again. */
const light = shades([0, -63], [0, 63], '#ffffcc00', '#FFFF69');
loops('rayscomecopy', {
  draw: [{ path: 'M-198-63H198V90H-198z', fill: light }],
  mask: 'M-198-63H198L150 40Q0 84-150 40z',
  keys: { 9: { y: -20 }, 18: { y: 0 } },
});

/** Mist lies low over the grass, far away, until the bee is free. The garden holds its breath for a wonder, and then the sun comes
 * out; and when Zazor enchants the flowers, all light gathers over them. */
const films = lights('mist', 'hush', 'sunshine', 'spell', ['day', 'sunshine']);
const [morning] = films.layers!;
clip('gardenStageLight', {
  ...films,
  layers: [...films.layers!, { ...morning, show: 'morning mist', y: 220, scale: 0.5 }],
});

const flowerbed = { x: 426, y: 447.7, scaleX: 0.758, scaleY: 0.542 };
clip('Step5', {
  layers: [
    // Beside the stage, until a finger brings them in.
    { name: 'bigHand', show: bigHand, x: 1248.7, y: 63.1, scale: 0.72 },
    { name: 'dragObj', show: 'tytyytyjjjcopy3', x: 1215.1, y: 245.8, scale: 0.904 },
    { name: 'Dbaby', show: 'TivvyDrag', x: 1029.4, y: 310.3, scale: 0.729 },
    { name: 'hand1', show: 'handCursor_level5', x: 903.3, y: 23.2, scale: 1.35 },

    ...cornerButtons,
    throughLight,

    { name: 'hintE', show: 'hint_bubble_Zazor_step5', x: 438, y: 112, scale: 0.9 },
    { name: 'hintH', show: 'hint_bubble_tvy_step5', x: 352.8, y: 123.6, scale: 0.9, skewY: 180 },

    { name: 'hitBaby1', ...place(395.7, 205.3, 99, 200.8) },
    { name: 'hitBaby2', ...place(238, 166, 103, 200) },
    { name: 'hitHead', ...place(394.8, 91.6, 118.9, 78.7) },
    { name: 'flowerCrown', ...place(660.8, 254.3, 45, 36.5) },
    { name: 'hitHiFi', ...place(195, 140, 37, 40) },
    { name: 'hitDustbin', ...place(51.1, 221.3, 85.5, 94.8) },
    { name: 'arrowLeft', show: 'arrow11', x: 238.3, y: 250, scale: 0.572, turn: -45.2 },

    { name: 'flowers', show: 'tytyjhjhjq', ...flowerbed },
    { name: 'surprise', show: 'surpriseInTheFlowers', ...flowerbed, closed: true },
    { name: 'bee2', show: 'tytytt', ...freedBee },
    { name: 'leaf5', show: 'ereregg', x: 272.4, y: 248.8, scale: 0.66 },
    { name: 'leaf2', show: '_45445g', x: 215.7, y: 270.6, scale: 0.66 },
    { name: 'leaf4', show: 'ereregg', x: 614.8, y: 301.1, scale: 0.66 },
    { name: 'leaf3', show: '_45445g', x: 553.4, y: 255.5, scale: 0.66, turn: 19.5 },
    { name: 'leaf1', show: 'sdsdw', x: 172.1, y: 309.7, scale: 0.66 },
    { name: 'spider', show: 'mc_spider_step5', x: 121, y: 157, scale: 0.9, turn: 25.7 },
    { name: 'zazor1', show: 'Mc_Zazor_Step5', ...zazorAtFirst },
    { name: 'zazor2', show: 'Mc_Zazor_Step5', x: 615.9, y: 188.7, scale: 0.856 },
    // From Tivvy's hand it flies back past her.
    { name: 'showel', show: 'mc_showel', x: 614.4, y: 241.3, scale: 0.66, opacity: 0.8 },
    { name: 'babyCheck', show: 'Tivvy3copy', x: 398.9, y: 196.1, scale: 0.531 },
    { name: 'baby1', show: 'Tivvy3', x: 398.9, y: 196.1, scale: 0.531 },
    { name: 'baby2', show: 'Tivvy3', x: 240, y: 168, scale: 0.44 },
    // The web hangs in the tree, behind her.
    { name: 'bee1', show: 'mc_spider_web_step5', ...web },
    { name: 'flowerOfLight', show: 'flowerOfLight', x: zazorAtFirst.x, y: 160, scale: 0.72, closed: true },
    // Pale until it is wanted, as the shovel.
    { name: 'musklinCloth', show: muslinCloth, x: 527.2, y: 190.7, scale: 0.817, opacity: 0.8 },
    { name: 'dustbin', show: 'dustbin', x: 52.6, y: 258.2, scale: 0.506 },

    { name: 'light', show: 'gardenStageLight' },
    { show: garland, x: 395, y: 331.8, scale: 0.66 },
    { name: 'floor_rays', show: 'rayscomecopy', x: 401, y: 290, scale: 0.9 },
    { name: 'floor112', show: 'trtttrtnewcopy12345678', x: 396.5, y: 309.7, scale: 0.66 },
    { name: 'floor1', show: 'trtttrtnew', x: 396.5, y: 309.7, scale: 0.66 },
    { show: 'Bitmap31copy', x: 229.2, y: 254.9, scale: 0.45 },
    { show: 'Bitmap32', x: 192.1, y: 289.2, scale: 0.472 },
    { show: 'bg41' },
  ],
});
