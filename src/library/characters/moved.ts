// A plain face that goes with the story: she looks worried as long as things are bad, and content as soon as they are not.
//
//   const waits = movedBy((game) => game.nextAction === 'h_baby8');
//   clip('bodyBabynormalclipcopy5', () => waits(moods.atEase));

import type { Plan, World } from '../../kit/plan.ts';
import { clip } from '../symbols.ts';
import { feltClips } from './feelings.ts';
import { mouth } from './mouths.ts';
import { free, type Looks, still } from './rig.ts';

const lips = (shape: number) => ({ show: 'Babymouth01_1', ...still(shape) });
clip('lipsContentOrSad', { pages: [lips(mouth.closed), lips(mouth.sad)] });
clip('eyesContentOrSad', { pages: [{ show: 'Eyefrontblink' }, { show: feltClips('sad').eyes }] });

/** With every breath she looks how things are. */
export const movedBy =
  (isBad: (game: World) => boolean, eyes = 'eyesContentOrSad') =>
  (mood: (looks: Looks) => Plan): Plan => {
    const { scripts, ...plan } = mood({
      eyes: { name: 'eyes', show: eyes },
      lips: { name: 'lips', show: 'lipsContentOrSad', ...free },
    });
    return {
      ...plan,
      scripts: {
        ...scripts,
        0: (me, game) => {
          for (const part of ['eyes', 'lips']) me.part(part).stopAt(isBad(game) ? 1 : 0);
        },
      },
    };
  };
