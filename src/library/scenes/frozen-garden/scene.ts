// The frozen garden, front to back, as it stands when the finale begins: empty, with everybody waiting beside it or hidden.
// The story (the controller's frozen-garden) shows, hides, moves and carries what is named here.
//
// What the names say: whoever ends in 1 comes first; 2 and 3 are where she stands later.

import { cornerButtons } from '../../screens/corner-buttons.ts';
import { bigHand } from '../../screens/hands.ts';
import { clip } from '../../symbols.ts';
import { place } from '../places.ts';
import { overFlowers, overGarden } from './frost.ts';
import { handPlace } from './hints.ts';

const cloud = 'M-58 24A20 20 0 0 1-60-14A22 20 0 0 1-24-26A32 24 0 0 1 30-27A24 22 0 0 1 66-13A19 19 0 0 1 66 24z';
const shade = 'rgba(84,132,184,0.1)';
clip('cloud of the crowns', {
  layers: [
    { draw: [{ path: cloud, fill: 'rgba(255,255,255,0.8)' }] },
    // A soft shade under it: before the snow on the rainbow it would be white on white.
    { draw: [8, 5, 2].map((width) => ({ path: cloud, line: shade, width })), y: 1.5 },
  ],
});

clip('Step7', {
  layers: [
    // Beside the stage, until a finger brings them in.
    { name: 'bigHand', show: bigHand, x: 1233.5, y: 77, scale: 0.698 },
    { name: 'Dbaby', show: 'TivvyDrag', x: 967.4, y: 430.9, scale: 0.504 },
    { name: 'dragObj', show: 'tytyytyjjjcopy5', x: 1315, y: 278.3, scale: 1.187, pivotX: 18.6, pivotY: 6.5 },
    { name: 'hand1', show: 'handCursor_level7', ...handPlace },
    { name: 'dreamCloses', show: 'the dream closes', closed: true },

    ...cornerButtons,

    { name: 'hintM', show: 'hint_bubble_vir_ice_step7', x: 268.1, y: 254.2, scale: 0.873 },
    { name: 'hintA', show: 'hint_bubble_zaveda_nature_step7', x: 433.3, y: 235.6, scale: 0.873 },
    { name: 'hintE', show: 'hint_bubble_zazor_garden_step7', x: 435.4, y: 225.1, scale: 0.873 },
    { name: 'hintL', show: 'hint_bubble_dazoz_music_step7', x: 450.1, y: 250.1, scale: 0.912 },
    { name: 'hintK', show: 'hint_bubble_duvad_statue_step7', x: 481, y: 210, scale: 0.873 },
    { name: 'hintJ', show: 'hint_bubble_jasmine_rainBow_step7', x: 444, y: 240.1, scale: 0.873 },
    { name: 'hintH', show: 'hint_bubble_tvy_step7', x: 498.7, y: 246.3, scale: 0.873, skewY: 180 },

    // From Vir's side to where Tivvy will stand: in its middle nobody lands on Vir.
    { name: 'hitBaby2', ...place(359, 346.6, 154, 209) },
    { name: 'bubble1', show: 'bubble', x: 368.2, y: 432.5, scale: 0.87 },
    { name: 'near', show: 'frozenGardenNear', closed: true },
    { name: 'ice_effect1', show: 'ytytyvvffflower', ...overFlowers },
    { name: 'zaveda2', show: 'Mc_Zaveda5', x: 430, y: 370.3, scale: 0.707, skewY: 180, pivotX: -5.4, pivotY: 121.3 },
    { name: 'flowers', show: 'ytytytjs', x: 387.7, y: 430.1, scaleX: 0.655, scaleY: 0.604 },
    { name: 'baby2', show: 'Tivvy4', x: 383.2, y: 299.3, scale: 0.395 },
    // Duvad's wing flutters behind their heads.
    { name: 'zaveda3', show: 'Mc_Zaveda5', x: 613, y: 361, scale: 0.68, pivotX: -5, pivotY: 121.2 },
    { name: 'dazoz3', show: 'Dazoz1', x: 539, y: 291, scale: 0.62 },
    // Later she comes closer to Tivvy.
    { name: 'duvad', show: 'zozodamain1', x: 572, y: 295, scale: 0.873 },
    { name: 'fromHerHeart', show: 'warmth for the sleeper', closed: true },
    // Behind whoever stands at their edge, and before Tivvy, who dances in the middle of them.
    { name: 'warmth', show: 'flowers on the ice', closed: true },
    { name: 'baby1', show: 'Tivvy4', x: 551, y: 299.3, scale: 0.403 },
    { name: 'onUmbrella', show: 'snow on the umbrella', closed: true },
    { name: 'umbrella', show: 'umbrella flies off', closed: true },
    // She flies off behind Tivvy's head.
    { name: 'dazoz2', show: 'Dazoz1', x: 668, y: 282.6, scale: 0.682 },
    { name: 'ship', show: 'sheep3', x: 414.6, y: 171.1, scale: 0.469, pivotX: 192.8, pivotY: 274.2 },
    { name: 'animals', show: 'ggruyw', x: 732.6, y: 317.2, scale: 0.605 },
    // No note of hers lies on its face.
    { name: 'cat', show: 'Mc_catstnd1', x: 222.2, y: 308.9, scale: 0.478, skewY: 180 },
    { name: 'dazoz1', show: 'Dazoz1', x: 397.7, y: 279.5, scale: 0.693 },
    // Whatever flies passes behind her.
    { name: 'fliers', show: 'animalsInTheAir', x: 732.6, y: 317.2, scale: 0.605, closed: true },
    { name: 'charli', show: 'Mc_charli', x: 639.9, y: 228.9, scale: 0.343 },
    { name: 'zaveda1', show: 'Mc_Zaveda5', x: 391.7, y: 368, scale: 0.742, pivotX: -5, pivotY: 121.2 },
    { name: 'zir2', show: 'Jasmine', x: 216, y: 321, scale: 0.62, skewY: 180 },
    { name: 'zazor2', show: 'Mc_Zazor5', x: 158, y: 283, scale: 0.69, skewY: 180 },
    // So far from Tivvy that her bunch does not lie on Vir's face.
    { name: 'vir3', show: 'Mc_vinastep2', x: 287, y: 290.7, scale: 0.615, skewY: 180 },
    { name: 'vir1', show: 'bellafrontstep02', x: 218.1, y: 290.3, scale: 0.619 },
    { name: 'zazor1', show: 'Mc_Zazor5', x: 394.9, y: 278.8, scale: 0.732 },
    { name: 'zir1', show: 'Jasmine', x: 398.1, y: 277.6, scale: 0.693 },
    { name: 'vir2', show: 'Mc_vinastep2', x: 217.6, y: 289.8, scale: 0.625, skewY: 180 },
    // Behind everybody: no flake lies on a face.
    { name: 'snowMC', show: 'mc_snow_fall', x: 3, y: 6 },
    { name: 'whoIsWho', show: 'flakes and petals', closed: true },
    // Behind everybody who stands in it, and before the ice that rises behind it.
    { name: 'meadow', show: 'meadow on the ice', closed: true },
    // Whoever looks at the ice stands before it.
    { name: 'ice_melting', show: 'yuyuyuy', x: 412, y: 251, scale: 0.605, pivotX: 18.9, pivotY: -1.8 },
    { name: 'petals', show: 'petals of joy', closed: true },
    {
      name: 'wind',
      show: 'tornado_with_snow_effect',
      x: 91.2,
      y: 239.5,
      scale: 0.621,
      skewY: 180,
      pivotX: 2.8,
      pivotY: -1.2,
    },
    { name: 'crownCollected', show: 'mc_crown_collected_score_step2', x: 290.8, y: 32, scale: 1.153 },
    { name: 'crownCloud', show: 'cloud of the crowns', x: 290.8, y: 32, closed: true },

    // The rainbow steps back, too, while the buds open.
    { name: 'budLight', show: 'light over the buds', closed: true },
    { name: 'ice_effect2', show: 'icerainbow', ...overFlowers },
    { name: 'rainbow', show: 'rainbow8', x: 388.3, y: 191.8, scaleX: 1.476, scaleY: 1.37, skewX: -1.9, opacity: 0.859 },
    { name: 'gold', show: 'gold of the thaw', closed: true },
    { name: 'day', show: 'day breaks', closed: true },
    // So close to us that no air lies before it.
    { name: 'topTree', show: 'tyty6565', x: 492, y: 81.2, scale: 0.601 },
    { name: 'light', show: 'frozenGardenLight', closed: true },
    { name: 'ice_effect', show: 'ytytyvvff', ...overGarden },
    { name: 'trees', show: 'trtrhy', x: 389, y: 210.8, scaleX: 0.751, scaleY: 0.607 },
    { name: 'dusk', show: 'evening behind the trees', closed: true },
    { show: 'marble floor', x: 71.75, y: 303, scale: 0.505 },
    { show: 'bg_03', x: -4, y: -2, scale: 1.01 },
  ],
});
