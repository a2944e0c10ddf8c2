// Every scene's light over its place, from the title to the party, with Tivvy where she stands then. Seen small or blurred,
// these tell the story by their colours alone: `npm run boards -- light`.
import type { Boards, Part, Place } from '../board.ts';
import { symbol } from '../symbols.ts';

const film = (name: string): Part => [`light-${name}`, { scale: 8 }];

const tivvy = (x: number, y: number, scale: number): Part => [
  [symbol('Mc_body_baby_normal_for_hint')],
  { x, y, scale: scale * 0.8 },
];

const globeRoom: Part = [[['bg_02'], ['bggggggg']]];
const fairyGarden: Part = [[['sdzsd'], ['Bitmap28', { x: -113.7, y: -60.3 }]]];
/** Most of the evening lies behind the trees. */
const goldenGarden: Part = [[['bg_03'], film('dusk'), ['land at dusk', { x: 0, y: 100, scale: 2 / 3 }]]];
const gardenStage: Part = [[['bg41'], ['_455', { x: 150, y: 290, scale: 0.833 }]]];

/** Place, film and people of each scene. Where the light never changes, it is painted into the place. */
const scenes: Record<string, readonly [place: Part, film: string | null, ...people: Part[]]> = {
  title: [['wellcome'], null, tivvy(610, 270, 0.8)],
  evening: [['bg_01'], null, tivvy(200, 280, 0.6)],
  night: [[[['bg_01'], ['_717', { x: -8.4, y: -4.1, scaleX: 1.165, scaleY: 0.89 }]]], null],
  sky: [['Bitmap1copy', { x: -217.8, y: 0, scale: 0.4755 }], null, tivvy(400, 260, 0.6)],
  landing: [fairyGarden, null, tivvy(400, 330, 0.5)],
  poster: [fairyGarden, 'poster', tivvy(386, 300, 0.4)],
  flowerHouse: [fairyGarden, 'flower-house', tivvy(400, 330, 0.5)],
  globeRoom: [globeRoom, 'globe-room', tivvy(400, 260, 0.7)],
  dressChoice: [globeRoom, 'dress-choice', tivvy(400, 260, 0.9)],
  perfume: [globeRoom, 'perfume'],
  climb: [['_723', { x: -16, y: -9.1 }], 'climb', tivvy(400, 290, 0.8)],
  mist: [gardenStage, 'mist', tivvy(400, 250, 0.5)],
  hush: [gardenStage, 'hush', tivvy(240, 210, 0.4)],
  sunshine: [gardenStage, 'sunshine', tivvy(400, 250, 0.5)],
  spell: [gardenStage, 'spell', tivvy(400, 250, 0.5)],
  dressingRoom: [['Bitmap102', { x: -20, y: -14 }], 'dressing-room', tivvy(400, 350, 1.6)],
  spring: [['bg_03'], 'spring', tivvy(400, 330, 0.5)],
  buds: [['bg_03'], 'buds', tivvy(400, 330, 0.5)],
  dance: [['bg_03'], 'dance', tivvy(570, 330, 0.5)],
  storm: [['bg_03'], 'storm', tivvy(570, 330, 0.5)],
  contest: [['bg_03'], 'contest', tivvy(570, 330, 0.5)],
  warmth: [['bg_03'], 'warmth', tivvy(570, 330, 0.5)],
  ice: [['bg_03'], 'ice', tivvy(570, 330, 0.5)],
  thaw: [goldenGarden, 'thaw', tivvy(400, 330, 0.5)],
  crown: [goldenGarden, 'crown', tivvy(400, 330, 0.5)],
  triumph: [goldenGarden, 'triumph', tivvy(400, 330, 0.5)],
  morning: [['morning'], null, tivvy(590, 190, 0.4)],
  party: [['uwin'], null, tivvy(400, 330, 0.5)],
};

const inRow = (index: number): Place => ({
  x: (index % 6) * 810,
  y: Math.floor(index / 6) * 490,
  mask: 'M0 0H800V480H0z',
});

export default {
  row: {
    width: 4850,
    height: 490 * Math.ceil(Object.keys(scenes).length / 6) - 10,
    parts: Object.values(scenes).map(
      ([place, light, ...people], index): Part => [[place, ...(light ? [film(light)] : []), ...people], inRow(index)],
    ),
  },
} satisfies Boards;
