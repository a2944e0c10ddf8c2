// Make-up is painted: the colour appears where the tip of the tool has been, in each place for itself. Where one still
// waits, something glitters; where one is done, it sparkles.

import type { Clip } from '../../kit/clip.ts';
import { oval } from '../../kit/still.ts';
import type { Level } from '../level.ts';
import type { Touch } from '../story.ts';
import { makeUpPlaces } from './make-up-places.ts';

type Cosmetic = keyof typeof makeUpPlaces;

/** How far the colour reaches beside the tip, in points of the stage. */
const reach = 17;

const partOf = ({ game }: Level, way: readonly string[]) =>
  way.reduce<Clip | undefined>((clip, name) => clip?.find(name), game.innerBaby ?? undefined);

/** What shows the new shade; what she is without it lies below. */
const colourOn = (part: Clip, shade: string) => part.find(shade) ?? part;

/** The tool is in the hand, and nothing is painted yet. */
export const begins = (kind: Cosmetic) => (level: Level) => {
  const shade = level.held!.image.label;
  makeUpPlaces[kind].forEach(({ part: way, x, y }, index) => {
    const part = partOf(level, way);
    if (!part) return;
    (part.find('liner') ?? part).stopAt(shade);
    colourOn(part, shade).mask = '';
    const waits = level.find(`waits${index + 1}`);
    if (!waits) return;
    waits.at((x[0] + x[1]) / 2, (y[0] + y[1]) / 2);
    waits.visible = true;
  });
};

/** A dab of colour under the tip. When a place has had enough of them, all of it is painted. */
export const paints =
  (kind: Cosmetic) =>
  (level: Level, { x, y, thing, rubbed = 0 }: Touch) => {
    const index = makeUpPlaces[kind].findIndex(({ part }) => part.join('/') === thing);
    const part = partOf(level, makeUpPlaces[kind][index]!.part);
    const colour = part && colourOn(part, level.held!.image.label);
    if (!colour?.parent || colour.mask === null) return;
    if (rubbed < 1) {
      const middle = colour.parent.fromStage(x, y);
      const edge = colour.parent.fromStage(x + reach, y);
      const radius = Math.hypot(edge.x - middle.x, edge.y - middle.y);
      colour.mask += oval(middle.x, middle.y, radius);
      return;
    }
    colour.mask = null;
    const waits = level.find(`waits${index + 1}`);
    const shines = level.find('shines');
    if (!waits?.visible || !shines) return;
    waits.visible = false;
    shines.at(waits.x, waits.y);
    shines.playFrom(1);
    level.game.playSound('ClickFlower_Frondisel');
  };
