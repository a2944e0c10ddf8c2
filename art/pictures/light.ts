// The light of each scene: soft films that lie between a place and the figures in it, so that the eye goes where the light
// falls. Told in stage points, drawn at an eighth of them: the stage enlarges a film, and that is what makes it soft.
// src/library/scenes/light.ts lays them, `npm run boards -- light` shows them over their places.
//
//   'light-ice': film({ air: '#e8f2ff', veil: 0.7, light: '#fff', shade: '#9cc2f6', ground: '#deecfe', falls: [560, 300, 190, 200] }),
//
// Four layers, one over the other: air pales what is far away, the ground takes its colour towards the viewer, shade lies in
// the corners, and the light falls.
import {
  around,
  at,
  downwards,
  fill,
  inPoints,
  oval,
  type Picture,
  type Pictures,
  picture,
  times,
} from '../drawing.ts';

interface Film {
  /** What covers the distance, and how much of it at the horizon. */
  air: string;
  veil?: number;
  /** Where the ground meets the sky, or the floor the wall. */
  horizon?: number;
  ground: string;
  shade: string;
  /** How deep the shade is in the corners. */
  depth?: number;
  light: string;
  /** The middle of the light, and how far it reaches to the sides, up and down. */
  falls: readonly [x: number, y: number, across: number, down: number];
  strength?: number;
  /** The way that it takes through the air: its left and right edge at the top, and where it ends. */
  beam?: readonly [top: readonly [left: number, right: number], end: readonly [left: number, right: number, y: number]];
}

const [width, height] = [800, 480];
/** How many stage points a pixel of a film covers. */
const softness = 8;

/** A beam is brightest along its middle. */
function rays([[left, right], [farLeft, farRight, end]]: NonNullable<Film['beam']>, light: string, strength: number) {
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
  const { air, veil = 0, horizon = 270, ground, shade, depth = 0.6, light, falls, strength = 0.4, beam } = told;
  const [x, y, across, down] = falls;
  const toCorner = [Math.max(x, width - x), Math.max(y, height - y)].map((way) => way * Math.SQRT2) as [number, number];
  return picture(
    100,
    60,
    inPoints(
      softness,
      [0, 0],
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
    ),
  );
}

/** Where the light never changes, it is painted into the place: there it costs nothing. */
const painted = {
  title: film({
    air: '#ffdcae',
    veil: 0.6,
    horizon: 270,
    ground: '#bfe47c',
    shade: '#ff9a9a',
    depth: 0.22,
    light: '#fff3b8',
    falls: [590, 250, 260, 260],
  }),
  evening: film({
    air: '#a98fe0',
    ground: '#c8948c',
    horizon: 350,
    shade: '#3c1f9c',
    depth: 0.85,
    light: '#ffd27e',
    falls: [680, 190, 270, 230],
    strength: 0.5,
  }),
  morning: film({
    air: '#fff6ec',
    veil: 0.2,
    horizon: 350,
    ground: '#fae0b8',
    shade: '#ffd9ec',
    light: '#fff2a8',
    falls: [570, 230, 280, 210],
    beam: [
      [350, 448],
      [400, 720, 440],
    ],
  }),
  landing: film({
    air: '#d2f6ec',
    veil: 0.36,
    horizon: 270,
    ground: '#7ed672',
    shade: '#2f9e94',
    depth: 0.46,
    light: '#faffbe',
    falls: [330, 300, 270, 220],
    beam: [
      [190, 350],
      [140, 470, 440],
    ],
  }),
  party: film({
    air: '#f4a8e2',
    veil: 0.5,
    horizon: 280,
    ground: '#b4e48c',
    shade: '#9a60ea',
    light: '#fff0a0',
    falls: [400, 330, 330, 210],
  }),
} satisfies Pictures;

/** The same light in stage points, a little larger than the stage. */
export const daylight = (name: keyof typeof painted) => at(-16, -10, { scale: softness * 1.04 }, painted[name].svg);

export default {
  'light-flower-house': film({
    air: '#ffd8dc',
    veil: 0.5,
    horizon: 270,
    ground: '#c8dc70',
    shade: '#ff9cc0',
    light: '#ffec8e',
    falls: [660, 260, 260, 230],
  }),
  // Royal house
  'light-globe-room': film({
    air: '#6f78d8',
    ground: '#3cb0ba',
    horizon: 270,
    shade: '#2a2694',
    light: '#9cf6f0',
    falls: [400, 400, 300, 220],
  }),
  'light-dress-choice': film({
    air: '#f0a2de',
    veil: 0.35,
    horizon: 270,
    ground: '#f8a8cc',
    shade: '#c45cb8',
    light: '#ffe0ec',
    falls: [400, 260, 330, 260],
  }),
  'light-perfume': film({
    air: '#86d8c4',
    veil: 0.35,
    horizon: 270,
    ground: '#94dab8',
    shade: '#3aa79a',
    light: '#ffd796',
    falls: [400, 260, 330, 240],
  }),
  'light-climb': film({
    air: '#f6b8ea',
    veil: 0.2,
    horizon: 400,
    ground: '#ffc0d2',
    shade: '#5a48d0',
    light: '#fff0b4',
    falls: [400, 230, 210, 330],
    beam: [
      [330, 470],
      [270, 530, 460],
    ],
  }),
  // Garden stage
  'light-mist': film({
    air: '#efe6fa',
    veil: 0.8,
    horizon: 260,
    ground: '#a4d29c',
    shade: '#a796da',
    depth: 0.4,
    light: '#fff4c0',
    falls: [210, 130, 250, 190],
    beam: [
      [180, 350],
      [80, 320, 280],
    ],
  }),
  /** Before a wonder the garden holds its breath: only where it is going to happen, some light is left. */
  'light-hush': film({
    air: '#5a4aa0',
    veil: 0.62,
    horizon: 260,
    ground: '#3c3a80',
    shade: '#2c2468',
    depth: 0.8,
    light: '#ffe9a0',
    falls: [310, 170, 170, 150],
  }),
  /** A fairy casts a spell on the flowers, and all light gathers over them. */
  'light-spell': film({
    air: '#4f8fa0',
    veil: 0.34,
    horizon: 260,
    ground: '#2f7f66',
    shade: '#1d4f72',
    depth: 0.62,
    light: '#fff0a0',
    falls: [400, 440, 460, 150],
  }),
  'light-sunshine': film({
    air: '#fff2a0',
    veil: 0.35,
    horizon: 260,
    ground: '#a8e04c',
    shade: '#7cc83a',
    light: '#fffab0',
    falls: [410, 290, 330, 240],
    beam: [
      [210, 390],
      [240, 560, 350],
    ],
  }),
  'light-dressing-room': film({
    air: '#ffd9d4',
    ground: '#fcccb4',
    horizon: 330,
    shade: '#f6a4b6',
    light: '#fff6e0',
    falls: [400, 210, 300, 260],
  }),
  // Frozen garden
  'light-spring': film({
    air: '#b0f2ea',
    veil: 0.2,
    horizon: 250,
    ground: '#84e070',
    shade: '#2fb8cc',
    depth: 0.36,
    light: '#fffed0',
    falls: [400, 320, 340, 190],
  }),
  'light-ice': film({
    air: '#e8f2ff',
    veil: 0.7,
    horizon: 260,
    ground: '#deecfe',
    shade: '#9cc2f6',
    light: '#ffffff',
    falls: [560, 270, 280, 250],
  }),
  'light-thaw': film({
    air: '#ffcf74',
    veil: 0.64,
    horizon: 260,
    ground: '#ffdf62',
    shade: '#ff9c74',
    depth: 0.4,
    light: '#fff4a8',
    falls: [400, 240, 400, 290],
    strength: 0.5,
  }),
} satisfies Pictures;
