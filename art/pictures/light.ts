// The light of each scene: soft films that lie between a place and the figures in it, so that the eye goes where the light
// falls. Told in stage points, drawn at an eighth of them: the stage enlarges a film, and that is what makes it soft.
// src/library/scenes/light.ts lays them, `npm run boards -- light` shows them over their places.
//
//   'light-mist': film({ air: ['#8fb8ff', 0.12], shade: ['#2f62d8', 0.22], light: ['#fff3c4', 0.3], ground: '#58b4a0', ... }),
//
// Four layers, one over the other: air pales what is far away, the ground takes its colour towards the viewer, shade lies in
// the corners, and the light falls.
//
//   'light-thaw': hour({ sky: '#ff7a6c 0.1, #ff8a50 0.16, ...', ground: '#ffd85c 0.26, #e8c048 0.16, ...', ... }),
//
// A moment that has to be another hour of the day, storm or gold, has several colours from the top to the horizon and from
// there to us: one alone would turn a blue sky grey.
import { fill, oval, type Picture, type Pictures } from '../drawing.ts';
import { across, around, downwards } from '../paints.ts';
import { anchored, at, masked, times } from '../places.ts';
import { floorPlace } from './frozen-garden/backdrop.ts';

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
const softness = 8;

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

function film(told: Film): Picture {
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

function hour({ sky, ground, marble, sides, falls = [], spares = [] }: Hour): Picture {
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
const near = (colour: string, strength: number): Picture =>
  anchored(100, 60, [0, 0], softness, [
    fill(`M0 376H${width}V${height}H0z`, downwards([colour, 0], [colour, strength * 0.7], [colour, strength])),
    falling([colour, strength], [752, 396, 200, 140]),
    // As far as Tivvy's toes.
    falling([colour, strength * 0.8], [604, 404, 84, 46]),
    falling([colour, strength], [120, 424, 210, 96]),
  ]);

/** Where the light never changes, it is painted into the place: there it costs nothing. */
const painted = {
  title: film({
    air: ['#ffdcae', 0.6],
    shade: ['#ff9a9a', 0.22],
    light: ['#fff3b8', 0.4],
    ground: '#bfe47c',
    horizon: 270,
    falls: [590, 250, 260, 260],
  }),
  evening: film({
    air: ['#a98fe0', 0],
    shade: ['#3c1f9c', 0.85],
    light: ['#ffd27e', 0.5],
    ground: '#c8948c',
    horizon: 350,
    falls: [680, 190, 270, 230],
  }),
  morning: film({
    air: ['#fff6ec', 0.2],
    shade: ['#ffd9ec', 0.6],
    light: ['#fff2a8', 0.4],
    ground: '#fae0b8',
    horizon: 350,
    falls: [570, 230, 280, 210],
    beam: [350, 448, 400, 720, 440],
  }),
  landing: film({
    air: ['#d2f6ec', 0.14],
    shade: ['#2a5fb8', 0.3],
    light: ['#faffbe', 0.28],
    ground: '#7ed672',
    horizon: 270,
    falls: [330, 300, 270, 220],
    beam: [190, 350, 140, 470, 440],
  }),
  party: film({
    air: ['#ff9cb4', 0],
    shade: ['#4c2ca8', 0.2],
    light: ['#fff2a0', 0.42],
    ground: '#3c9c50',
    horizon: 280,
    falls: [400, 350, 340, 170],
  }),
} satisfies Pictures;

/** The same light in stage points, a little larger than the stage. */
export const daylight = (name: keyof typeof painted) => at(-16, -10, { scale: softness * 1.04 }, painted[name].svg);

export default {
  /** Late in the afternoon the sky is pink. The flowers before everybody keep their colours. */
  'light-flower-house': hour({
    sky: '#ff74b4 0.78, #ff86c4 0.64, #ff90c4 0.44, #ffb08c 0.2',
    ground: '#ffc040 0.2, #ffc040 0.14, #ff9850 0.14',
    falls: [['#ffe47c 0.5', 660, 250, 270, 210]],
    spares: [
      [234, 166, 140, 100],
      [384, 174, 88, 84],
    ],
  }),
  /** Evening falls while the ice fairy's poster comes close. The three who look up at it stay in the light. */
  'light-poster': hour({
    sky: '#1c2cb0 0.84, #2c48d0 0.76, #4464e0 0.66',
    ground: '#2c58d0 0.66, #2444c4 0.72, #1c2cb0 0.84',
    spares: [
      [270, 330, 270, 190],
      [270, 336, 230, 150],
    ],
  }),
  // Royal house
  'light-globe-room': film({
    air: ['#6f78d8', 0],
    shade: ['#2a2694', 0.6],
    light: ['#9cf6f0', 0.4],
    ground: '#3cb0ba',
    horizon: 270,
    falls: [400, 400, 300, 220],
  }),
  'light-dress-choice': film({
    air: ['#d070f4', 0.16],
    shade: ['#a832e0', 0.44],
    light: ['#ffd6f2', 0.4],
    ground: '#f884e4',
    horizon: 270,
    falls: [400, 260, 330, 260],
  }),
  'light-perfume': film({
    air: ['#86d8c4', 0.35],
    shade: ['#3aa79a', 0.6],
    light: ['#ffd796', 0.4],
    ground: '#94dab8',
    horizon: 270,
    falls: [400, 260, 330, 240],
  }),
  'light-climb': film({
    air: ['#f6b8ea', 0.2],
    shade: ['#5a48d0', 0.6],
    light: ['#fff0b4', 0.4],
    ground: '#ffc0d2',
    horizon: 400,
    falls: [400, 230, 210, 330],
    beam: [330, 470, 270, 530, 460],
  }),
  // Garden stage
  /** Blue as early morning. The mist itself is a picture (garden/mist.ts). */
  'light-mist': film({
    air: ['#8fb8ff', 0.12],
    shade: ['#2f62d8', 0.22],
    light: ['#fff3c4', 0.3],
    ground: '#58b4a0',
    horizon: 260,
    falls: [400, 200, 260, 170],
  }),
  /** Before a wonder the garden holds its breath: only where it is going to happen, some light is left. */
  'light-hush': film({
    air: ['#3a5cf0', 0.5],
    shade: ['#1c30c0', 0.7],
    light: ['#ffb4d2', 0.4],
    ground: '#2468c8',
    horizon: 260,
    falls: [310, 170, 170, 150],
  }),
  /** A fairy casts a spell on the flowers, and all light gathers over them. */
  'light-spell': film({
    air: ['#5a84f8', 0.28],
    shade: ['#2040d0', 0.5],
    light: ['#fff0a0', 0.5],
    ground: '#2fa86a',
    horizon: 260,
    falls: [400, 440, 460, 170],
  }),
  /** Nearly white, with blue shade: under a yellow-green film, pink blossom is brown. */
  'light-sunshine': film({
    air: ['#fff4e6', 0.04],
    shade: ['#1c5fae', 0.26],
    light: ['#fffac8', 0.24],
    ground: '#4fb84e',
    horizon: 260,
    falls: [400, 250, 300, 200],
    beam: [210, 390, 240, 560, 350],
  }),
  'light-dressing-room': film({
    air: ['#ffd9d4', 0],
    shade: ['#f6a4b6', 0.6],
    light: ['#fff6e0', 0.4],
    ground: '#fcccb4',
    horizon: 330,
    falls: [400, 210, 300, 260],
  }),
  // Frozen garden
  'light-spring': hour({
    sky: '#3f9cf0 0.1, #86d8fb 0.06, #fff0c0 0.06, #fff0a8 0.2',
    ground: '#c8ec4c 0.42, #98dc48 0.14, #2f9e48 0.4',
    marble: '#ffe8d0 0.02',
    falls: [['#fff4d0 0.16', 400, 360, 200, 40]],
  }),
  /** While the buds open in the lower corners, golden light wells up there. It stays a bright day: Zazor is kind. */
  'light-buds': hour({
    sky: '#3f9cf0 0, #8adafb 0, #fff0c0 0.04, #fff0a8 0.16',
    ground: '#d8f070 0.3, #8ee070 0.24, #40b45c 0.34',
    marble: '#fff0c0 0.24',
    falls: [
      ['#ffe070 0.8', 118, 424, 230, 120],
      ['#ffe070 0.8', 690, 412, 210, 140],
      ['#fff8c0 0.9', 118, 430, 160, 70],
      ['#fff8c0 0.9', 690, 420, 150, 84],
    ],
  }),
  /** All light gathers where Tivvy dances; it is still a happy day. */
  'light-dance': hour({
    sky: '#2f6ee0 0.44, #3f8cf0 0.24, #5fb0e0 0.06, #d8f080 0.06',
    ground: '#a8e04c 0.34, #58b850 0.3, #1f8456 0.5',
    marble: '#b890f0 0.08',
    falls: [
      ['#fff0a0 0.26', 551, 290, 190, 220],
      ['#fff0b8 0.5', 551, 384, 140, 40],
    ],
  }),
  'light-storm': hour({
    sky: '#262a6e 0.94, #3c4aa2 0.88, #5468bc 0.78, #6a84cc 0.66',
    ground: '#5468bc 0.78, #3c4aa2 0.88, #262a6e 0.94',
  }),
  /** Cold from the left, warm from the right: who is who. */
  'light-contest': hour({
    sky: '#4f9cf0 0.1, #86d0f8 0.04, #d8f080 0, #d8f080 0.06',
    ground: '#d8f070 0.2, #98dc48 0.1, #2f9e68 0.3',
    marble: '#ffe8d0 0.02',
    sides: '#3c9cff 0.34, #ffe0a0 0',
    falls: [
      ['#ffdc78 0.2', 800, 320, 350, 190],
      ['#fff0a0 0.18', 610, 250, 200, 220],
      ['#eaf6ff 0.6', 215, 378, 130, 40],
      ['#fffbd6 0.7', 552, 378, 140, 44],
    ],
  }),
  /** Vir's side turns to ice, and gold wells up where Tivvy answers it. */
  'light-warmth': hour({
    sky: '#4f94f0 0.3, #74b4f8 0.14, #b4dcf8 0.04, #d8f080 0.04',
    ground: '#d8f080 0.04, #d8f080 0, #2f9e68 0.16',
    sides: '#3c9cff 0.16, #ffe0a0 0',
    falls: [
      ['#ffdc78 0.18', 800, 320, 350, 190],
      ['#ffec98 0.26', 561, 270, 190, 200],
    ],
  }),
  'light-ice': hour({
    sky: '#4f86ec 0.5, #6c9ef4 0.26, #98c4fc 0.08, #dcf0ff 0.04',
    ground: '#c4defe 0.04, #98c0f8 0.08, #5c8ce8 0.26',
    falls: [['#ffe0c4 0.4', 560, 320, 190, 140]],
  }),
  /** Behind the trees, which would be pale if all of the evening lay over them. */
  'light-dusk': hour({
    sky: '#f0645c 0.94, #ff8c4c 0.92, #ffb44c 0.84, #ffdc78 0.66',
    ground: '#ffd25c 0.3, #f0c850 0.12, #6ca048 0',
    falls: [
      ['#c43c80 0.7', 0, 20, 330, 190],
      ['#c43c80 0.7', 800, 20, 330, 190],
      ['#fff2a8 0.9', 396, 190, 290, 180],
    ],
  }),
  /** Gold that shines from where Duvad is. */
  'light-thaw': hour({
    sky: '#ff7a6c 0.1, #ff8a50 0.16, #ffac50 0.2, #ffd070 0.22',
    ground: '#ffd85c 0.26, #e8c048 0.16, #4a7a3c 0.3',
    marble: '#ffa870 0.26',
    falls: [['#fff4c0 0.16', 396, 170, 290, 200]],
  }),
  /** The corners of the evening grow deeper, and all light gathers round the last crown. */
  'light-crown': hour({
    sky: '#f0586c 0.24, #ff8c48 0.16, #ffc83c 0.16, #ffdc48 0.2',
    ground: '#f0e050 0.2, #a8d048 0.16, #3c9a40 0.3',
    marble: '#ffa478 0.36',
    sides: '#ff9430 0.16, #ff9430 0.16',
    falls: [['#fff0a0 0.34', 424, 300, 250, 190]],
  }),
  /** It is hers: a shaft of light falls on her. */
  'light-triumph': hour({
    sky: '#f8607c 0.2, #ff9048 0.16, #ffcc40 0.16, #ffe050 0.2',
    ground: '#f4e454 0.2, #b0d448 0.16, #449c40 0.28',
    marble: '#ffac78 0.28',
    sides: '#ff9c34 0.14, #ff9c34 0.14',
    falls: [
      ['#fff2ac 0.26', 392, 300, 310, 190],
      ['#ffffe0 0.6', 386, 130, 120, 330],
    ],
  }),
  'light-near-dance': near('#3c9060', 0.16),
  'light-near-storm': near('#262a6e', 0.72),
  'light-near-evening': near('#ff9450', 0.11),
} satisfies Pictures;
