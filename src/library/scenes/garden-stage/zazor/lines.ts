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
zazorTells('ZazorThankyoukid', {
  says: [['ThanxToRescueIMGardenFairy_Frondisel', 16, 69]],
  ...onTheLeft,
  done: (game) => game.thanxRescueMeGardenFairy(),
});
zazorTells('Elisawow', {
  says: [['AllTheBest_Frondisel', 16, 69, 22]],
  ...onTheLeft,
  done: (game) => game.zazorSaidWow(),
});

// On the other side of the stage
zazorTells('Elisasurprisefor', {
  says: [['SurpriseForYouInFlowers_Frondisel', 16, 73]],
  ...onTheRight,
  done: (game) => game.surpriseForU(),
});
zazorTells('ZazorIllgo', {
  says: [['IWlGoAndComeInSmtym_Frondisel', 16, 69]],
  ...onTheRight,
  done: (game) => game.iWlGoComeInSmtym(),
});

zazorTells('ZazorYourhairstyle', {
  says: [['BeautifulHairStyleCrownForYou_Frondisel', 16, 69]],
  ...onTheRight,
  acts: [[offers, 16, 69]],
  looks: { crown: { ...flowerCrown, from: 13, to: 73 } },
  done: (game) => game.zazorSaidBeautifulHairStyle(),
});
zazorTells('Elisacan', {
  says: [['CanYouShoeMeAnyDance_Frondisel', 16, 69]],
  ...onTheRight,
  done: (game) => game.canYouShowDance(),
});
zazorTells('Elisasuperb', {
  says: [['Bravo_Frondisel', 13, 63, 19]],
  ...onTheRight,
  acts: [[zazors.laughs, 13, 63]],
  done: (game) => game.zazorSaidBravo(),
});
zazorTells('Elisasurprise', {
  says: [['AnotherSurpriseInBuds_Frondisel', 16, 91]],
  ...below,
  done: (game) => game.surpriseInFlowers(),
});
zazorTells('Elisaready', {
  says: [['URReadyForDanceShow_Frondisel', 16, 64]],
  ...onTheRight,
  done: (game) => game.youAreReadyForDanceShow(),
});
