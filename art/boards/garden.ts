// The fairy garden as the game shows it: with closed flowers, with Zaveda, and with the house; then the garden stage, in the
// mist and in bloom.
import type { Clip } from '../../src/kit/clip.ts';
import type { Boards, Part } from '../boards.ts';
import { symbol } from '../symbols.ts';

const stage = { width: 800, height: 480 };
const beside = ['BtnFacebook', 'BtnYouTube', 'BtnQDM', 'moreBtn', 'fullScreenBtn', 'bee'];
const guests = ['baby1', 'baby2', 'baby3', 'baby4', 'zaveda', 'royalHouse'];

/** The garden with whoever is named, at these frames or labels. */
const garden = (things: Readonly<Record<string, number | string>> = {}): Part =>
  symbol(
    'Step3',
    (scene) => {
      for (const name of [...beside, ...guests]) scene.part(name).visible = name in things;
      for (const [name, place] of Object.entries(things)) scene.part(name).stopAt(place);
    },
    90,
  );

const wish = (label: string) => (bubble: Clip) => bubble.stopAt(label);
const wishes = ['h_baby1', 'h_baby2', 'h_statue', 'h_poster', 'h_baby5'];

// The garden stage

const others = ['baby2', 'babyCheck', 'zazor1', 'bee2', 'arrowLeft', 'floor1', 'floor_rays', 'light'];

/** The stage with everybody at these frames or labels; who is told null is not there. */
const gardenStage = (things: Readonly<Record<string, number | string | null>>): Part =>
  symbol(
    'Step5',
    (scene) => {
      for (const name of [...beside, ...others]) {
        const thing = scene.find(name);
        if (thing) thing.visible = name in things;
      }
      for (const [name, place] of Object.entries(things)) {
        if (place === null) scene.part(name).visible = false;
        else scene.part(name).stopAt(place);
      }
    },
    40,
  );
const tidy = { bee1: null, spider: null, leaf1: null, leaf2: null, leaf3: null, leaf4: null, leaf5: null };

export default {
  garden: { ...stage, parts: [garden({ baby1: 'normal' })] },
  gardenGuests: { ...stage, parts: [garden({ baby3: 'normal', zaveda: 'normal', frontFlowers: 2 })] },
  gardenHouse: { ...stage, parts: [garden({ baby3: 'normal', royalHouse: 1, frontFlowers: 2 })] },
  gardenPoster: { ...stage, parts: [garden({ poster: 1 })] },
  gardenHints: {
    width: 960,
    height: 130,
    ground: '#a9dc8a',
    parts: [
      ...wishes.map((label, i): Part => [[symbol('Mc_hintbubbletvy3', wish(label))], { x: 8 + i * 158, y: 122 }]),
      [[symbol('Mc_hintbubblezaveda3')], { x: 798, y: 122 }],
    ],
  },

  gardenStage: { ...stage, parts: [gardenStage({ light: 'mist', baby1: 'normal', zazor2: null })] },
  gardenStageInBloom: {
    ...stage,
    parts: [gardenStage({ ...tidy, light: 'sunshine', baby1: 'normal', zazor2: 'normal', flowers: 'flowerStop1' })],
  },
} satisfies Boards;
