// Make-up is painted: the colour appears where the tip of the tool has been, in each place for itself, over whatever she
// wore there. Where one still waits, something glitters; where one is done, it sparkles.

import type { Clip } from '../../kit/clip.ts';
import { apart } from '../../kit/matrix.ts';
import { oval } from '../../kit/path.ts';
import type { Cosmetic } from '../../library/game.ts';
import type { Play, Touch } from '../story.ts';
import { makeUpPlaces } from './make-up-places.ts';

/** How far the colour reaches beside the tip, in points of the stage. */
const reach = 17;

/** What glitters. An eye may have more places than one, but it glitters once. */
export const waits = ['waits1', 'waits2'];

const partOf = ({ game }: Play, way: readonly string[]) =>
  way.reduce<Clip | undefined>((clip, name) => clip?.find(name), game.innerBaby ?? undefined);

/** Shows a shade in one place, as far as the mask lets it be seen. */
function show(part: Clip, shade: string, mask: string | null): Clip {
  (part.find('liner') ?? part).stopAt(shade);
  const colour = part.find(shade) ?? part;
  // What hid a part without any shade no longer hides it.
  part.mask = null;
  colour.mask = mask;
  return colour;
}

/** The tool is in the hand, and nothing is painted yet. */
export const begins = (kind: Cosmetic) => (level: Play) => {
  level.happen({ hide: waits });
  makeUpPlaces[kind].forEach(({ part: way, x, y }, index) => {
    const part = partOf(level, way);
    if (!part) return;
    const worn = level.game[`current${kind}`];
    show(part, worn || `${kind}0`, worn ? null : '');
    const glitter = level.find(waits[index] ?? '');
    if (!glitter) return;
    glitter.at((x[0] + x[1]) / 2, (y[0] + y[1]) / 2);
    glitter.visible = true;
  });
};

/** A dab of colour under the tip. When a place has had enough of them, all of it is painted. */
export const paints =
  (kind: Cosmetic) =>
  (level: Play, { x, y, thing, rubbed = 0 }: Touch) => {
    const index = makeUpPlaces[kind].findIndex(({ part }) => part.join('/') === thing);
    const part = partOf(level, makeUpPlaces[kind][index]!.part);
    if (!part) return;
    const shade = level.held!.image.label;
    const isNew = (part.find('liner') ?? part).label !== shade;
    const colour = isNew ? show(part, shade, '') : (part.find(shade) ?? part);
    if (!colour.parent || colour.mask === null) return;
    if (rubbed < 1) {
      const middle = colour.parent.fromStage(x, y);
      const edge = colour.parent.fromStage(x + reach, y);
      colour.mask += oval(middle.x, middle.y, apart(edge, middle));
      return;
    }
    colour.mask = null;
    const glitter = level.find(waits[index] ?? '');
    const shines = level.find('shines');
    if (!glitter?.visible || !shines) return;
    glitter.visible = false;
    shines.at(glitter.x, glitter.y);
    shines.playFrom(1);
    level.game.playSound('ClickFlower_Frondisel');
  };
