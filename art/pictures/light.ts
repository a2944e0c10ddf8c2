// The light of each scene: soft films that lie between a place and the figures in it, so that the eye goes where the light
// falls. Told in stage points; ../films.ts draws them. src/library/scenes/light.ts lays them, and `npm run boards -- light` shows
// them over their places.
import type { Pictures } from '../drawing.ts';
import { film, hour, near, softness } from '../films.ts';
import { at } from '../places.ts';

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
      [522, 176, 56, 62],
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
