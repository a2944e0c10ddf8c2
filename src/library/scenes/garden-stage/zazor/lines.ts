// What Zazor says on the garden stage. She speaks with both hands in the air, and cannot keep them still.
import type { World } from '../../../../kit/plan.ts';
import { type Act, acting } from '../../../characters/acting.ts';
import { zazors } from '../../../characters/fairies/acts.ts';
import { zazor } from '../../../characters/fairies/zazor.ts';
import { inStep, type Part, still } from '../../../characters/rig.ts';
import { clip } from '../../../symbols.ts';
import type { Said } from '../../../text/speaking.ts';
import { flowerCrown, offers } from './flower-crown.ts';

interface Line {
  frames: number;
  line: Said['line'];
  /** The frames on which the bubble is fully grown and begins to shrink. */
  shown: readonly [grown: number, shrinks: number];
  /** When she is heard, if not at once. */
  voice?: number;
  /** Towards Tivvy: most lines are said on the right of the stage. */
  beside?: 'her left' | 'her right';
  looks?: Readonly<Record<string, Part>>;
  act?: Act;
  done: (game: World) => void;
}

function says(
  name: string,
  { frames, line, shown, voice, beside = 'her right', looks, act = zazors.speaks, done }: Line,
) {
  const [grown, shrinks] = shown;
  const last = frames - 1;
  const [x, letters] = beside === 'her left' ? [56, 25] : [-56, 18];
  clip(name, () => ({
    ...acting(zazor, {
      frames,
      acts: [[act, grown, shrinks]],
      says: {
        book: 'textbcopy3',
        line,
        voice,
        shown: [grown - 4, grown, shrinks, shrinks + 5],
        at: [x, -112],
        letters,
      },
      looks: {
        // She blinks before she begins, and again when she has done.
        eyes: {
          show: 'Tivlyeye2copy2',
          ...inStep(),
          shows: { [grown]: still(), [shrinks]: inStep(3), [last]: { show: 'Tivlyeye2', ...still() } },
        },
        mouth: { ...still(6), shows: { [last]: still(0) } },
        ...looks,
      },
      done,
    }),
    bounds: [-72.1, -141.2, 159.5, 275.5],
  }));
}

// To Tivvy, who has freed her
says('ZazorThankyoukid', {
  frames: 78,
  line: 'ThanxToRescueIMGardenFairy_Frondisel',
  shown: [16, 69],
  beside: 'her left',
  done: (game) => game.thanxRescueMeGardenFairy(),
});
says('Elisawow', {
  frames: 78,
  line: 'AllTheBest_Frondisel',
  shown: [16, 69],
  voice: 22,
  beside: 'her left',
  done: (game) => game.zazorSaidWow(),
});

// On the other side of the stage
says('Elisasurprisefor', {
  frames: 82,
  line: 'SurpriseForYouInFlowers_Frondisel',
  shown: [16, 73],
  done: (game) => game.surpriseForU(),
});
says('ZazorIllgo', {
  frames: 78,
  line: 'IWlGoAndComeInSmtym_Frondisel',
  shown: [16, 69],
  done: (game) => game.iWlGoComeInSmtym(),
});

says('ZazorYourhairstyle', {
  frames: 78,
  line: 'BeautifulHairStyleCrownForYou_Frondisel',
  shown: [16, 69],
  act: offers,
  looks: { crown: { ...flowerCrown, from: 13, to: 73 } },
  done: (game) => game.zazorSaidBeautifulHairStyle(),
});
says('Elisacan', {
  frames: 78,
  line: 'CanYouShoeMeAnyDance_Frondisel',
  shown: [16, 69],
  done: (game) => game.canYouShowDance(),
});
says('Elisasuperb', {
  frames: 72,
  line: 'Bravo_Frondisel',
  shown: [13, 63],
  voice: 19,
  act: zazors.laughs,
  done: (game) => game.zazorSaidBravo(),
});
says('Elisasurprise', {
  frames: 100,
  line: 'AnotherSurpriseInBuds_Frondisel',
  shown: [16, 91],
  done: (game) => game.surpriseInFlowers(),
});
says('Elisaready', {
  frames: 73,
  line: 'URReadyForDanceShow_Frondisel',
  shown: [16, 64],
  done: (game) => game.youAreReadyForDanceShow(),
});
