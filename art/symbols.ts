// The game's own clips on a board, put together from the pictures as they are drawn at this moment:
//
//   dark: { width: 800, height: 480, parts: [symbol('Step1', (room) => room.part('lightSwitch').stopAt(1))] }
import { newCanvas } from '../src/kit/canvas.ts';
import type { Clip } from '../src/kit/clip.ts';
import { Container } from '../src/kit/container.ts';
import type { Display } from '../src/kit/display.ts';
import { Stage } from '../src/kit/stage.ts';
import { type Outline, type Paint, Picture, Shape } from '../src/kit/still.ts';
import type { Images } from '../src/kit/symbols.ts';
import type { Game } from '../src/library/game.ts';
import { drawInNode } from '../tools/canvas.ts';
import { showQuietly } from '../tools/quiet-game.ts';
import type { Part, Place } from './board.ts';
import { spread } from './paints.ts';
import { allPictures } from './render.ts';

drawInNode();
const pictures = await allPictures(() => {});
const images = ((id: string) => pictures.get(id)) as unknown as Images;
const ids = new Map([...pictures].map(([id, picture]) => [picture as unknown, id]));

/** As it stands when it has begun. `prepare` says what else is to be seen of it, and after how many ticks; `choices` what
 * the player has chosen so far. */
export function symbol(
  name: string,
  prepare: (clip: Clip) => unknown = () => {},
  ticks = 0,
  choices: Partial<Game> = {},
): Part {
  const stage = new Stage(newCanvas(1, 1), 800, 480);
  const clip = showQuietly(stage, name, images, choices);
  stage.step();
  prepare(clip);
  for (let tick = 0; tick < ticks; tick++) stage.step();
  stage.look();
  return partOf(clip);
}

/** The same with its (0, 0) at a place. */
export const clip = (name: string, place: Place = {}): Part => [[symbol(name)], place];

function partOf(display: Display): Part {
  const { x, y, scaleX, scaleY, turn, skewX, skewY, pivotX, pivotY, opacity, mask } = display;
  if (mask === '') return [[]];
  const part: Part = [shown(display), { x, y, scaleX, scaleY, turn, skewX, skewY, pivotX, pivotY, opacity }];
  return mask === null ? part : [[part], { mask }];
}

function shown(display: Display): Part[0] {
  if (display instanceof Picture) return ids.get(display.image) ?? [];
  if (display instanceof Shape) return { width: 0, height: 0, svg: display.outlines.map(outline).join('') };
  if (!(display instanceof Container)) return [];
  return display.children.filter((child) => child.visible && child.opacity > 0).map(partOf);
}

const outline = ({ path, fill, line, width = 1, opacity = 1, x = 0, y = 0 }: Outline) =>
  `<path d="${path}" transform="translate(${x} ${y})" fill="${paint(fill)}" stroke="${paint(line)}" stroke-width="${width}" opacity="${opacity}"/>`;

/** Round gradients as they are; of straight ones the first colour will do for a board. */
function paint(colour: Paint | undefined): string {
  if (colour === undefined || typeof colour === 'string') return colour ?? 'none';
  const [x, y, radius] = colour.to;
  const stops = colour.stops.map(([, tone]) => tone);
  return radius === undefined ? stops[0]! : spread(x, y, radius, ...stops);
}
