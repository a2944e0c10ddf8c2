// Tivvy as she is dressed at this moment, for the small figure in her hint bubbles and for the one that hangs on the
// finger while she is carried. Nothing is put into these parts: they hold every piece and show the chosen one.

import type { Layer, Plan, Script } from '../../kit/plan.ts';
import { clip, clips } from '../symbols.ts';
import { album, type Choice, counted, type Page, showChosen } from './album.ts';
import { headgear } from './slots.ts';

const pieces = (symbol: string, first: number, last: number): Page[] =>
  Array.from({ length: last - first + 1 }, (_, index) => ({ show: `${symbol}${first + index}` }));

/** None, or one of so many. */
const jewellery = (kind: string, symbol: string, count: number, choice: Choice): Plan =>
  album(count + 1, [null, ...pieces(symbol, 1, count)], {
    labels: counted(kind, 0, count),
    scripts: { 0: showChosen(choice) },
  });
clip('tivvy_necklace_add_inhint', jewellery('Necklace', 'Tivvy_Necklace', 10, 'currentNecklace'));
clip('tivvy_add_earRinghint', jewellery('EarRing', 'TivvyEarRing', 10, 'currentEarRing'));
clip('tivvy_hair_bow_add_step6hint', jewellery('HairBow', 'TivvyHairBow', 6, 'currentHairBow'));
clip('tivvy_hair_rubber_add_step6hint', jewellery('HairRubber', 'TivvyHairRubber', 6, 'currentHairRubber'));

const hairStyles = counted('Hair', 1, 7);
clip(
  'tivvy_add_hairhint',
  album(7, pieces('TivvyHair', 1, 7), {
    labels: hairStyles,
    scripts: Object.fromEntries(Object.keys(hairStyles).map((label) => [label, showChosen('currentHair')])),
  }),
);

const stockings = { labels: counted('Stocking', 1, 9), scripts: { 0: showChosen('currentStocking') } };
/** The bare leg, then the stockings with a shading over them. */
const leg = (symbol: string, shading: string): Plan =>
  album(
    9,
    [
      ...pieces(symbol, 1, 1),
      ...pieces(symbol, 2, 9).map((piece) => [{ show: shading, centred: true, scale: 0.5 }, piece as Layer]),
    ],
    stockings,
  );
clips(['B_leg1_step4hint', 'B_leg1_step4hint_1'], leg('Tivvy_Thigh', 'Bitmap275'));
clips(['B_leg2_step4Rhint', 'B_leg2_step4Lhint'], leg('Tivvy_Stocking', 'Bitmap276'));

clip('sto001hint', album(9, [null, ...pieces('Tivvy_Socks', 2, 9)], stockings));
clip(
  'shuwuhint',
  album(9, [null, ...pieces('TivvyShoe', 2, 9)], {
    labels: {
      Shoe0: 0,
      ...Object.fromEntries(Array.from({ length: 8 }, (_, index) => [`Shoe${index + 2}`, index + 1])),
    },
    scripts: { 0: showChosen('currentShoe') },
  }),
);

clip(
  'swim_dress_allhint',
  album(9, pieces('Tivvy_Dress', 1, 9), {
    labels: counted('Dress', 1, 9),
    scripts: {
      0: (me, game) => {
        me.stop();
        me.part('necklace').stopAt(game.currentNecklace || 'Necklace0');
        me.stopAt(game.currentDress);
      },
    },
  }),
);
