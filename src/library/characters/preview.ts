// Tivvy as she is dressed at this moment, for the small figure in her hint bubbles and for the one that hangs on the
// finger while she is carried. Nothing is put into these parts: they hold every piece and show the chosen one.

import type { Clip } from '../../kit/clip.ts';
import { times } from '../../kit/list.ts';
import type { Layer, Script } from '../../kit/plan.ts';
import { type Album, album, type ChosenAs, counted, type Page, showChosen } from '../album.ts';
import type { Game } from '../game.ts';
import { stopHere } from '../scripts.ts';
import { clip, clips } from '../symbols.ts';
import { type Build, type Part, still } from './figure.ts';
import { hand } from './hands.ts';
import { dangles } from './lifted.ts';
import { bottleOfBubbles } from './props.ts';
import { both, pose } from './rig.ts';
import { dressPlaces, foot, headgear } from './slots.ts';
import { dressed } from './tivvy.ts';

const pieces = (symbol: string, first: number, last: number): Page[] =>
  times(last - first + 1, (index) => ({ show: `${symbol}${first + index}` }));

/** None, or one of so many. */
const jewellery = (kind: string, symbol: string, count: number, choice: ChosenAs): Album => ({
  pages: [null, ...pieces(symbol, 1, count)],
  labels: counted(kind, 0, count),
  scripts: { 0: showChosen(choice) },
});
clip('tivvy_necklace_add_inhint', jewellery('Necklace', 'Tivvy_Necklace', 10, 'currentNecklace'));
clip('tivvy_add_earRinghint', jewellery('EarRing', 'TivvyEarRing', 10, 'currentEarRing'));
clip('tivvy_hair_bow_add_step6hint', jewellery('HairBow', 'TivvyHairBow', 6, 'currentHairBow'));
clip('tivvy_hair_rubber_add_step6hint', jewellery('HairRubber', 'TivvyHairRubber', 6, 'currentHairRubber'));

const hairStyles = counted('Hair', 1, 7);
clip('tivvy_add_hairhint', {
  pages: pieces('TivvyHair', 1, 7),
  labels: hairStyles,
  scripts: Object.fromEntries(Object.keys(hairStyles).map((label) => [label, showChosen('currentHair')])),
});

const stockings = { labels: counted('Stocking', 1, 9), scripts: { 0: showChosen('currentStocking') } };
/** The bare leg, then the stockings with a shading over them. */
const leg = (symbol: string, shading: Layer): Album => ({
  pages: [...pieces(symbol, 1, 1), ...pieces(symbol, 2, 9).map((piece) => [shading, piece as Layer])],
  ...stockings,
});
clips(['B_leg1_step4hint', 'B_leg1_step4hint_1'], leg('Tivvy_Thigh', { show: 'Bitmap275', x: -16, y: 3, scale: 0.5 }));
clips(
  ['B_leg2_step4Rhint', 'B_leg2_step4Lhint'],
  leg('Tivvy_Stocking', { show: 'Bitmap276', x: -9, y: -13, scale: 0.5 }),
);

clip('sto001hint', { pages: [null, ...pieces('Tivvy_Socks', 2, 9)], ...stockings });
clip('shuwuhint', {
  pages: [null, ...pieces('TivvyShoe', 2, 9)],
  labels: {
    Shoe0: 0,
    ...Object.fromEntries(times(8, (index) => [`Shoe${index + 2}`, index + 1])),
  },
  scripts: { 0: showChosen('currentShoe') },
});

clip('tivvy_dresshint', { frames: 5 });
const { layers: dresses } = album({ pages: pieces('Tivvy_Dress', 1, 9) });
clip('swim_dress_allhint', {
  labels: counted('Dress', 1, 9),
  layers: [...dressPlaces('tivvy_necklace_add_inhint', 'tivvy_dresshint'), ...dresses],
  scripts: { 0: showChosen('currentDress') },
});

clip('Babyface1_allhint', {
  layers: headgear(
    'tivvy_add_earRinghint',
    'tivvy_hair_bow_add_step6hint',
    'tivvy_hair_rubber_add_step6hint',
    'tivvy_add_hairhint',
  ),
});

/** Her own shoe stays on until she has been given both shoes and stockings. */
function putOnShoe(foot: Clip, game: Game) {
  const { currentShoe, currentStocking } = game;
  foot.stopAt(currentShoe === 'Shoe1' || currentStocking === 'Stocking1' ? 1 : 0);
  foot.part('shoe').stopAt(currentShoe === 'Shoe1' ? 'Shoe0' : currentShoe);
  foot.part('socks').stopAt(currentStocking);
}
clip('B_leg3_step4hint', {
  frames: 3,
  layers: foot('shuwuhint', 'sto001hint'),
  scripts: {
    0: (me, game) => {
      me.stop();
      putOnShoe(me, game);
    },
  },
});

const { rightBunch, leftBunch, ...hairOnHead } = dressed;
/** Her small figure: she stands as always, but wears the parts of this file. */
export const preview: Build = {
  ...hairOnHead,
  head: { ...dressed.head!, show: 'Babyface1_allhint' },
  dress: { ...dressed.dress!, show: 'swim_dress_allhint' },
  leftThigh: { ...dressed.leftThigh!, show: 'B_leg1_step4hint_1' },
  rightThigh: { ...dressed.rightThigh!, show: 'B_leg1_step4hint' },
  leftLeg: { ...dressed.leftLeg!, show: 'B_leg2_step4Rhint' },
  rightLeg: { ...dressed.rightLeg!, show: 'B_leg2_step4Lhint' },
  leftFoot: { ...dressed.leftFoot!, show: 'B_leg3_step4hint' },
  rightFoot: { ...dressed.rightFoot!, show: 'B_leg3_step4hint' },
};

/** The figure has one frame and never stops, so it follows every change of clothes from one tick to the next. */
const followWardrobe: Script = (me, game) => {
  me.part('lips').stopAt(game.currentLipstick || 'Lipstick0');
  me.part('Dress').stopAt(game.currentDress);
  for (const leg of ['LLeg', 'RLeg', 'LThigh', 'RThigh']) me.part(leg).stopAt(game.currentStocking);
  for (const foot of ['LShoe', 'RShoe']) putOnShoe(me.part(foot), game);
};

clips(['Mc_body_baby_normal_for_hint', 'Mc_body_baby_normal_for_hintcopy12345'], {
  layers: pose(preview),
  scripts: { 0: followWardrobe },
});
/** Carried she flings up her arms. */
clip('Mc_body_baby_normal_for_Dragobject', () => ({
  ...dangles(preview, both('Hand', still(hand.spread)), {
    0: {
      head: { y: 7 },
      ...both('Arm', { turn: 42, y: -5 }),
      ...both('Forearm', { turn: 142 }),
      ...both('Hand', { turn: 142, scale: 0.9 }),
    },
  }),
  scripts: { 0: followWardrobe },
}));

const bottle: Part = {
  name: 'bubbleBottle',
  show: bottleOfBubbles,
  behind: 'rightForearm',
  x: 0,
  y: 60,
  scale: 0.306,
};
const holdsIt = { 0: both('Forearm', { turn: -48.7 }) };
clip('Mc_body_baby_normal_forhint', { layers: pose(preview, { bottle }, holdsIt), scripts: { 0: followWardrobe } });
clip('Mc_body_baby_normal_for_Dragobject2', () => ({
  ...dangles(preview, { bottle }, holdsIt),
  scripts: { 0: followWardrobe },
}));

/** Tivvy on the finger, and from frame 2 on with her bottle of soap bubbles. */
clip('TivvyDrag', {
  layers: [
    { show: 'Mc_body_baby_normal_for_Dragobject', scale: 0.731, to: 1 },
    { show: 'Mc_body_baby_normal_for_Dragobject2', scale: 0.731, from: 2 },
  ],
  scripts: { 0: stopHere },
  bounds: [-94, -162.6, 184.3, 327.8],
});
