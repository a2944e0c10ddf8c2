// Films of light, as pictures/light.ts tells them. They are drawn at an eighth of the stage's points: the stage enlarges a film, and
// that is what makes it soft.
//
//   film({ air: ['#8fb8ff', 0.12], shade: ['#2f62d8', 0.22], light: ['#fff3c4', 0.3], ground: '#58b4a0', ... })
//
// Four layers, one over the other: air pales what is far away, the ground takes its colour towards the viewer, shade lies in
// the corners, and the light falls.
//
//   hour({ sky: '#ff7a6c 0.1, #ff8a50 0.16, ...', ground: '#ffd85c 0.26, #e8c048 0.16, ...', ... })
//
// A moment that has to be another hour of the day, storm or gold, has several colours from the top to the horizon and from
// there to us: one alone would turn a blue sky grey.
import { fill, oval, type Picture } from './drawing.ts';
import { across, around, downwards } from './paints.ts';
import { floorPlace } from './pictures/frozen-garden/backdrop.ts';
import { anchored, masked, times } from './places.ts';

/** A colour and how strong it is. */
type Strong = readonly [colour: string, strength: number];

interface Film {
  /** What covers the distance, and how much of it at the horizon. */
  air: Strong;
  /** Where the ground meets the sky, or the floor the wall. */
  horizon: number;
  ground: string;
  /** In the corners. */
  shade: Strong;
  light: Strong;
  /** The middle of the light, and how far it reaches to the sides, up and down. */
  falls: Oval;
  /** The way that it takes through the air: its left and right edge at the top, and where it ends. */
  beam?: readonly [left: number, right: number, farLeft: number, farRight: number, end: number];
}

type Oval = readonly [x: number, y: number, across: number, down: number];

/** Its colours are written one after the other: '#262a6e 0.94, #3c4aa2 0.88'. */
interface Hour {
  /** From the top to the horizon. */
  sky: string;
  /** From there to us. */
  ground: string;
  /** The marble in the middle of the frozen garden takes this one instead: green, it would be mud. */
  marble?: string;
  /** What comes in from the left and from the right; the middle stays clear. */
  sides?: string;
  /** One over the other: where light falls, and how far it reaches. */
  falls?: readonly (readonly [light: string, ...where: Oval])[];
  /** What keeps its own colours but for its rim: under a pink sky, a green tree would be brown. */
  spares?: readonly Oval[];
}

const [width, height] = [800, 480];
/** Where the ground of the garden begins in which hours change. */
const horizon = 270;
/** How many stage points a pixel of a film covers. */
export const softness = 8;

/** A beam is brightest along its middle. No two of its layers are equally strong: all of them would pale by a shade at the same
 * height, and that is seen as a stripe. */
function rays([left, right, farLeft, farRight, end]: NonNullable<Film['beam']>, light: string, strength: number) {
  const narrower = times(12, (i) => i * 0.038);
  return narrower.map((part, i) => {
    const [edge, farEdge] = [(right - left) * part, (farRight - farLeft) * part];
    return fill(
      `M${left + edge} 0H${right - edge}L${farRight - farEdge} ${end}H${farLeft + farEdge}z`,
      downwards([light, (strength * (0.7 + i / 11)) / narrower.length], [light, 0]),
    );
  });
}

const falling = ([light, strength]: Strong, [x, y, wide, high]: Oval) =>
  fill(oval(x, y, wide, high), around(light, strength, [light, strength * 0.8], [light, strength * 0.35], [light, 0]));

export function film(told: Film): Picture {
  const { horizon, ground, falls, beam } = told;
  const [air, veil] = told.air;
  const [shade, depth] = told.shade;
  const [x, y] = falls;
  const toCorner = [Math.max(x, width - x), Math.max(y, height - y)].map((way) => way * Math.SQRT2) as [number, number];
  return anchored(100, 60, [0, 0], softness, [
    fill(`M0 0H${width}V${horizon}H0z`, downwards([air, veil * 0.75], [air, veil])),
    fill(`M0 ${horizon}H${width}V${horizon + 60}H0z`, downwards([air, veil], [air, veil * 0.4], [air, 0])),
    fill(`M0 ${horizon}H${width}V${height}H0z`, downwards([ground, 0], [ground, 0.2], [ground, 0.35])),
    fill(
      oval(x, y, ...toCorner),
      around(shade, 0, [shade, 0], [shade, depth * 0.3], [shade, depth * 0.75], [shade, depth]),
    ),
    ...(beam ? rays(beam, ...told.light) : []),
    falling(told.light, told.falls),
  ]);
}

const strong = (colours = ''): Strong[] =>
  [...colours.matchAll(/(#\w+) ([\d.]+)/g)].map(([, colour, strength]) => [colour!, Number(strength)]);

/** The dance floor of the frozen garden, with its rim. */
const [floorX, floorY, floorAcross, floorDown] = floorPlace;
const danceFloor = oval(floorX, floorY + 2, floorAcross + 2, floorDown + 2);

/** A film over everything but these ovals, whose rims it still colours. */
function sparing(ovals: readonly Oval[], ...film: string[]): string {
  if (!ovals.length) return film.join('');
  const seen =
    fill(`M0 0H${width}V${height}H0z`, '#fff') + ovals.map((spared) => falling(['#000', 0.8], spared)).join('');
  return masked(seen, ...film);
}

export function hour({ sky, ground, marble, sides, falls = [], spares = [] }: Hour): Picture {
  const [left, right] = strong(sides);
  const [onMarble] = strong(marble);
  // An oval runs the other way round, and so it is a hole in the lawn.
  const lawn = `M0 ${horizon}H${width}V${height}H0z${onMarble ? danceFloor : ''}`;
  return anchored(100, 60, [0, 0], softness, [
    sparing(
      spares,
      fill(`M0 0H${width}V${horizon}H0z`, downwards(...strong(sky))),
      fill(lawn, downwards(strong(sky).at(-1)!, ...strong(ground))),
    ),
    onMarble ? fill(danceFloor, ...onMarble) : '',
    left && right
      ? fill(
          `M0 0H${width}V${height}H0z`,
          across(left, [left[0], left[1] * 0.62], [left[0], 0], [right[0], 0], [right[0], right[1] * 0.62], right),
        )
      : '',
    ...falls.map(([light, ...where]) => falling(strong(light)[0]!, where)),
  ]);
}

/** What stands before the figures, along the lower edge and higher on the right, is in the same light. */
export const near = (colour: string, strength: number): Picture =>
  anchored(100, 60, [0, 0], softness, [
    fill(`M0 376H${width}V${height}H0z`, downwards([colour, 0], [colour, strength * 0.7], [colour, strength])),
    falling([colour, strength], [752, 396, 200, 140]),
    // As far as Tivvy's toes.
    falling([colour, strength * 0.8], [604, 404, 84, 46]),
    falling([colour, strength], [120, 424, 210, 96]),
  ]);
