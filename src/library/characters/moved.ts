// A face that goes with the story: Tivvy looks worried as long as things are bad, and is herself as soon as they are not.
//
//   movedBy((game) => game.nextAction === 'h_baby8', ['bodyBabynormalclipcopy5'], tivvy, (looks) => moods.atEase(looks));

import { Clip } from '../../kit/clip.ts';
import type { Plan, Script, World } from '../../kit/plan.ts';
import { stopHere } from '../scripts.ts';
import { clip, clips, plans } from '../symbols.ts';
import { feltClips } from './feelings.ts';
import { type Build, free, type Looks } from './rig.ts';

/** It is not there until somebody sends it to frame 1. */
const mayShow = (show: string) => {
  const name = `${show} or nothing`;
  if (!plans.has(name)) clip(name, { pages: [null, { show }], scripts: { 0: stopHere } });
  return name;
};

/** By symbol: how somebody looks now. */
export const faces = new Map<string, Script>();

/** A clip's own script comes a tick too late when she takes over from herself, and there would be a smile among the tears. */
export const looksHowThingsAre: Script = (me, game) => {
  for (const child of me.children) if (child instanceof Clip) faces.get(child.symbol)?.(child, game);
};

export function movedBy(
  isBad: (game: World) => boolean,
  names: readonly string[],
  build: Build,
  mood: (looks: Looks) => Plan,
  worriedEyes = feltClips('sad').eyes,
) {
  const face: Script = (me, game) => {
    const bad = isBad(game);
    for (const part of ['eyes', 'lips']) {
      me.part(part).visible = !bad;
      me.part(`${part}Worried`).stopAt(bad ? 1 : 0);
    }
  };
  for (const name of names) faces.set(name, face);
  const worried = (part: 'eyes' | 'lips', show: string) => ({
    [part]: { name: part },
    [`${part}Worried`]: { ...build[part], ...free, name: `${part}Worried`, show: mayShow(show), behind: part },
  });
  const looks = { ...worried('eyes', worriedEyes), ...worried('lips', feltClips('sad').lips) };
  clips(names, () => {
    const { scripts, ...plan } = mood(looks);
    return { ...plan, scripts: { ...scripts, 0: face } };
  });
}
