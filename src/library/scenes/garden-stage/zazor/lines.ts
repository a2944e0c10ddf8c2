// What Zazor says on the garden stage.
import { zazors } from '../../../characters/fairies/acts.ts';
import { zazorTells } from '../../../characters/fairies/zazor-telling.ts';
import { flowerCrown, offers } from './flower-crown.ts';

// To Tivvy, who has freed her
zazorTells('ZazorThankyoukid', {
  frames: 78,
  line: 'ThanxToRescueIMGardenFairy_Frondisel',
  shown: [16, 69],
  beside: 'her left',
  done: (game) => game.thanxRescueMeGardenFairy(),
});
zazorTells('Elisawow', {
  frames: 78,
  line: 'AllTheBest_Frondisel',
  shown: [16, 69],
  voice: 22,
  beside: 'her left',
  done: (game) => game.zazorSaidWow(),
});

// On the other side of the stage
zazorTells('Elisasurprisefor', {
  frames: 82,
  line: 'SurpriseForYouInFlowers_Frondisel',
  shown: [16, 73],
  done: (game) => game.surpriseForU(),
});
zazorTells('ZazorIllgo', {
  frames: 78,
  line: 'IWlGoAndComeInSmtym_Frondisel',
  shown: [16, 69],
  done: (game) => game.iWlGoComeInSmtym(),
});

zazorTells('ZazorYourhairstyle', {
  frames: 78,
  line: 'BeautifulHairStyleCrownForYou_Frondisel',
  shown: [16, 69],
  act: offers,
  looks: { crown: { ...flowerCrown, from: 13, to: 73 } },
  done: (game) => game.zazorSaidBeautifulHairStyle(),
});
zazorTells('Elisacan', {
  frames: 78,
  line: 'CanYouShoeMeAnyDance_Frondisel',
  shown: [16, 69],
  done: (game) => game.canYouShowDance(),
});
zazorTells('Elisasuperb', {
  frames: 72,
  line: 'Bravo_Frondisel',
  shown: [13, 63],
  voice: 19,
  act: zazors.laughs,
  done: (game) => game.zazorSaidBravo(),
});
zazorTells('Elisasurprise', {
  frames: 100,
  line: 'AnotherSurpriseInBuds_Frondisel',
  shown: [16, 91],
  done: (game) => game.surpriseInFlowers(),
});
zazorTells('Elisaready', {
  frames: 73,
  line: 'URReadyForDanceShow_Frondisel',
  shown: [16, 64],
  done: (game) => game.youAreReadyForDanceShow(),
});
