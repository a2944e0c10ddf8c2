// What Zazor says on the garden stage.
import { zazors } from '../../../characters/fairies/acts.ts';
import { zazorTells } from '../../../characters/fairies/telling.ts';
import { flowerCrown, offers } from './flower-crown.ts';

// Her words open beside her cheek: above her head, the stage is too low.
const onTheLeft = { at: [62, -46], letters: 27 } as const;
/** Here they stand as high as they can, or they would hide half of Tivvy's face. */
const onTheRight = { at: [-40, -65], letters: 18.8 } as const;
/** So many words hang below their faces. */
const below = { ...onTheRight, at: [-56, 14] } as const;

// To Tivvy, who has freed her
zazorTells(
  'ZazorThankyoukid',
  ['ThanxToRescueIMGardenFairy_Frondisel', 16, 69],
  (game) => game.thanxRescueMeGardenFairy(),
  onTheLeft,
);
zazorTells('Elisawow', ['AllTheBest_Frondisel', 16, 69, 22], (game) => game.zazorSaidWow(), onTheLeft);

// On the other side of the stage
zazorTells(
  'Elisasurprisefor',
  ['SurpriseForYouInFlowers_Frondisel', 16, 73],
  (game) => game.surpriseForU(),
  onTheRight,
);
zazorTells('ZazorIllgo', ['IWlGoAndComeInSmtym_Frondisel', 16, 69], (game) => game.iWlGoComeInSmtym(), onTheRight);

zazorTells(
  'ZazorYourhairstyle',
  ['BeautifulHairStyleCrownForYou_Frondisel', 16, 69],
  (game) => game.zazorSaidBeautifulHairStyle(),
  {
    ...onTheRight,
    acts: [[offers, 16, 69]],
    looks: { crown: { ...flowerCrown, from: 13, to: 73 } },
  },
);
zazorTells('Elisacan', ['CanYouShoeMeAnyDance_Frondisel', 16, 69], (game) => game.canYouShowDance(), onTheRight);
zazorTells('Elisasuperb', ['Bravo_Frondisel', 13, 63, 19], (game) => game.zazorSaidBravo(), {
  ...onTheRight,
  acts: [[zazors.laughs, 13, 63]],
});
zazorTells('Elisasurprise', ['AnotherSurpriseInBuds_Frondisel', 16, 91], (game) => game.surpriseInFlowers(), below);
zazorTells(
  'Elisaready',
  ['URReadyForDanceShow_Frondisel', 16, 64],
  (game) => game.youAreReadyForDanceShow(),
  onTheRight,
);
