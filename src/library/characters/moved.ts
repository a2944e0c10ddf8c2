// A face that goes with the story: Tivvy looks worried as long as things are bad, and is herself as soon as they are not.
//
//   const unheard = movedBy(tivvy, (game) => game.nextAction === 'h_baby8');
//   clip('bodyBabynormalclipcopy5', () => unheard(moods.atEase));

import type { Plan, World } from '../../kit/plan.ts';
import { feltClips } from './feelings.ts';
import { type Build, free, type Looks } from './rig.ts';

/** With every breath she looks how things are. `looks` are hers when all is well. */
export function movedBy(build: Build, isBad: (game: World) => boolean, worriedEyes = feltClips('sad').eyes) {
  const worried = (part: 'eyes' | 'lips', show: string) => ({
    [part]: { name: part },
    [`${part}Worried`]: { ...build[part], ...free, name: `${part}Worried`, show, behind: part },
  });
  const faces = { ...worried('eyes', worriedEyes), ...worried('lips', feltClips('sad').lips) };
  return (mood: (looks: Looks) => Plan, { eyes, ...looks }: Looks = {}): Plan => {
    const { scripts, ...plan } = mood({
      ...looks,
      ...faces,
      ...(typeof eyes === 'string' && { eyes: { name: 'eyes', show: eyes } }),
    });
    return {
      ...plan,
      scripts: {
        ...scripts,
        0: (me, game) => {
          const bad = isBad(game);
          for (const part of ['eyes', 'lips']) {
            me.part(part).visible = !bad;
            me.part(`${part}Worried`).visible = bad;
          }
        },
      },
    };
  };
}
