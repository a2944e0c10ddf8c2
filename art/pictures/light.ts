// The light of each scene: soft films that lie between a place and the figures in it, so that the eye goes where the light
// falls. Told in stage points, drawn at an eighth of them: the stage enlarges a film, and that is what makes it soft.
// src/library/scenes/light.ts lays them, `npm run boards -- light` shows them over their places.
//
//   'light-ice': film({ air: ['#e8f2ff', 0.7], light: ['#fff', 0.4], shade: ['#9cc2f6', 0.6], ground: '#deecfe', ... }),
//
// Four layers, one over the other: air pales what is far away, the ground takes its colour towards the viewer, shade lies in
// the corners, and the light falls.
import { fill, oval, type Picture, type Pictures } from '../drawing.ts';
import { around, downwards } from '../paints.ts';
import { anchored, at, times } from '../places.ts';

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
  falls: readonly [x: number, y: number, across: number, down: number];
  /** The way that it takes through the air: its left and right edge at the top, and where it ends. */
  beam?: readonly [left: number, right: number, farLeft: number, farRight: number, end: number];
}

const [width, height] = [800, 480];
/** How many stage points a pixel of a film covers. */
const softness = 8;

/** A beam is brightest along its middle. */
function rays([left, right, farLeft, farRight, end]: NonNullable<Film['beam']>, light: string, strength: number) {
  const narrower = times(12, (i) => i * 0.038);
  return narrower.map((part) => {
    const [edge, farEdge] = [(right - left) * part, (farRight - farLeft) * part];
    return fill(
      `M${left + edge} 0H${right - edge}L${farRight - farEdge} ${end}H${farLeft + farEdge}z`,
      downwards([light, (strength * 1.2) / narrower.length], [light, 0]),
    );
  });
}

function film(told: Film): Picture {
  const { horizon, ground, falls, beam } = told;
  const [air, veil] = told.air;
  const [shade, depth] = told.shade;
  const [light, strength] = told.light;
  const [x, y, across, down] = falls;
  const toCorner = [Math.max(x, width - x), Math.max(y, height - y)].map((way) => way * Math.SQRT2) as [number, number];
  return anchored(100, 60, [0, 0], softness, [
    fill(`M0 0H${width}V${horizon}H0z`, downwards([air, veil * 0.75], [air, veil])),
    fill(`M0 ${horizon}H${width}V${horizon + 60}H0z`, downwards([air, veil], [air, veil * 0.4], [air, 0])),
    fill(`M0 ${horizon}H${width}V${height}H0z`, downwards([ground, 0], [ground, 0.2], [ground, 0.35])),
    fill(
      oval(x, y, ...toCorner),
      around(shade, 0, [shade, 0], [shade, depth * 0.3], [shade, depth * 0.75], [shade, depth]),
    ),
    ...(beam ? rays(beam, light, strength) : []),
    fill(
      oval(x, y, across, down),
      around(light, strength, [light, strength * 0.8], [light, strength * 0.35], [light, 0]),
    ),
  ]);
}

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
    air: ['#d2f6ec', 0.36],
    shade: ['#2f9e94', 0.46],
    light: ['#faffbe', 0.4],
    ground: '#7ed672',
    horizon: 270,
    falls: [330, 300, 270, 220],
    beam: [190, 350, 140, 470, 440],
  }),
  party: film({
    air: ['#f4a8e2', 0.5],
    shade: ['#9a60ea', 0.6],
    light: ['#fff0a0', 0.4],
    ground: '#b4e48c',
    horizon: 280,
    falls: [400, 330, 330, 210],
  }),
} satisfies Pictures;

/** The same light in stage points, a little larger than the stage. */
export const daylight = (name: keyof typeof painted) => at(-16, -10, { scale: softness * 1.04 }, painted[name].svg);

export default {
  'light-flower-house': film({
    air: ['#ffd8dc', 0.5],
    shade: ['#ff9cc0', 0.6],
    light: ['#ffec8e', 0.4],
    ground: '#c8dc70',
    horizon: 270,
    falls: [660, 260, 260, 230],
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
    air: ['#f0a2de', 0.35],
    shade: ['#c45cb8', 0.6],
    light: ['#ffe0ec', 0.4],
    ground: '#f8a8cc',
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
  'light-mist': film({
    air: ['#efe6fa', 0.8],
    shade: ['#a796da', 0.4],
    light: ['#fff4c0', 0.4],
    ground: '#a4d29c',
    horizon: 260,
    falls: [210, 130, 250, 190],
    beam: [180, 350, 80, 320, 280],
  }),
  /** Before a wonder the garden holds its breath: only where it is going to happen, some light is left. */
  'light-hush': film({
    air: ['#5a4aa0', 0.62],
    shade: ['#2c2468', 0.8],
    light: ['#ffe9a0', 0.4],
    ground: '#3c3a80',
    horizon: 260,
    falls: [310, 170, 170, 150],
  }),
  /** A fairy casts a spell on the flowers, and all light gathers over them. */
  'light-spell': film({
    air: ['#4f8fa0', 0.34],
    shade: ['#1d4f72', 0.62],
    light: ['#fff0a0', 0.4],
    ground: '#2f7f66',
    horizon: 260,
    falls: [400, 440, 460, 150],
  }),
  'light-sunshine': film({
    air: ['#fff2a0', 0.35],
    shade: ['#7cc83a', 0.6],
    light: ['#fffab0', 0.4],
    ground: '#a8e04c',
    horizon: 260,
    falls: [410, 290, 330, 240],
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
  'light-spring': film({
    air: ['#b0f2ea', 0.2],
    shade: ['#2fb8cc', 0.36],
    light: ['#fffed0', 0.4],
    ground: '#84e070',
    horizon: 250,
    falls: [400, 320, 340, 190],
  }),
  'light-ice': film({
    air: ['#e8f2ff', 0.7],
    shade: ['#9cc2f6', 0.6],
    light: ['#ffffff', 0.4],
    ground: '#deecfe',
    horizon: 260,
    falls: [560, 270, 280, 250],
  }),
  'light-thaw': film({
    air: ['#ffcf74', 0.64],
    shade: ['#ff9c74', 0.4],
    light: ['#fff4a8', 0.5],
    ground: '#ffdf62',
    horizon: 260,
    falls: [400, 240, 400, 290],
  }),
} satisfies Pictures;
