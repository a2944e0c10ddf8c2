// The fairy garden, front to back, as it stands when the level begins. The story (the controller's fairy-garden) opens, hides,
// moves and carries what is named here.

import { fairySky } from '../../art/gardens.ts';
import { frozenFairy } from '../../characters/fairies/statue.ts';
import { parrotOrCrown } from '../../screens/animals.ts';
import { cornerButtons } from '../../screens/corner-buttons.ts';
import { bigHand } from '../../screens/hands.ts';
import { clip } from '../../symbols.ts';
import { lights } from '../light.ts';
import { place } from '../places.ts';
import { flowerBed } from './flowers.ts';
import { handPlace } from './hints.ts';

/** The morning is painted into the garden. With the royal house the late afternoon comes. */
clip('fairyGardenLight', lights('painted', 'flower-house'));

clip('Step3', {
  layers: [
    // Beside the stage, until a finger brings them in.
    { name: 'bigHand', show: bigHand, x: 1306.4, y: 90, scale: 0.722 },
    { name: 'dragObj', show: parrotOrCrown, x: 1357.3, y: 199.5 },
    { name: 'Dbaby', show: 'Baby_p', x: 1182.8, y: 303.5, scale: 0.599 },
    { name: 'hand1', show: 'handCursor_level3', ...handPlace },

    ...cornerButtons,

    { name: 'hintA', show: 'hint_bubble_zaveda_step3', x: 208, y: 248, scale: 1.279 },
    { name: 'hintH', show: 'hint_bubble_tvy_step3', x: 659.1, y: 297.5, scale: 1.057, skewY: 180 },

    // She has landed before the buds. As soon as she is carried, she stands among them.
    { name: 'baby1', show: 'Mc_BabystandingSTEP02a', x: 698.6, y: 342.9, scale: 0.384 },
    { name: 'frontFlowers', show: flowerBed, x: 383.8, y: 506.5, pivotX: -211.1, pivotY: 8.9, scale: 1.171 },
    { name: 'bee', show: 'rtrtrtrtt', x: 566, y: 381.9, scale: 1.3 },

    { name: 'hitBaby4', ...place(670, 300, 110, 200) },
    { name: 'hitBaby3', ...place(372, 329, 90, 188) },
    { name: 'hitStatue', ...place(272, 318, 110, 230) },
    { name: 'hitBaby2', ...place(608, 445, 400, 110) },
    { name: 'baby2', show: 'Mc_BabystandingSTEP02a', x: 634, y: 395.7, scale: 0.572 },
    { name: 'baby4', show: 'Mc_BabystandingSTEP02a', x: 668, y: 319, scale: 0.34 },
    // Both stand beside the frozen fairy, one on each side: whoever points at her points at nobody else.
    { name: 'zaveda', show: 'Mc_Zaveda3', x: 177, y: 322, scale: 0.711, skewY: 180 },
    { name: 'baby3', show: 'Mc_BabystandingSTEP02a', x: 386, y: 337, scale: 0.427 },
    { name: 'frozenFairy', show: frozenFairy, x: 270.8, y: 322, scale: 0.622, skewY: 180 },
    { name: 'crownShines', show: 'crownShines', x: 287, y: 243, closed: true },

    // It hangs on the tree. To be read, it comes before everybody.
    { name: 'posterComesForward', show: 'posterComesForward', x: 89, y: 294, closed: true },
    { name: 'poster', show: 'erere', x: 472.8, y: 168.5, scale: 1.05 },
    { name: 'posterShines', show: 'posterShines', x: 89, y: 294, closed: true },
    { name: 'royalHouse', show: 'ccsdsdcopy', x: 669.6, y: 168, pivotX: 240.5, pivotY: 229.2, scale: 0.82 },
    { show: 'butterfliesOnFlowers', closed: true },
    { show: 'zdfdf', x: 59, y: 209.9 },
    { name: 'light', show: 'fairyGardenLight' },
    // The lower part of the sky's backdrop: she still sees what she saw when she landed, just as sharp.
    { show: fairySky, x: -217.8, y: -416.1, scale: 0.4755 },
  ],
});
