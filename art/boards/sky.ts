// The sky as the game shows it: while Tivvy falls, when the crown comes, and when the fairies' realm has risen.
import type { Clip } from '../../src/kit/clip.ts';
import type { Boards, Part } from '../boards.ts';
import { symbol } from '../symbols.ts';

const stage = { width: 800, height: 480 };
/**
 * Hidden at first on every board that sky makes; a board brings back what it needs with show.
 */
const absent = ['baby1', 'baby2', 'bird1', 'bird2', 'musicWave', 'crownCloud', 'BtnFacebook', 'BtnYouTube', 'moreBtn'];

/**
 * Hiding comes before prepare. The other way round, it would take away again what a board has just
 * shown.
 */
const sky = (prepare: (scene: Clip) => void, ticks = 12): Part =>
  symbol(
    'Step2',
    (scene) => {
      for (const name of [...absent, 'fullScreenBtn']) scene.part(name).visible = false;
      prepare(scene);
    },
    ticks,
  );

/**
 * The place is a frame's number or its label; without one the part stops at 0.
 */
const show = (scene: Clip, name: string, place: number | string = 0) => {
  scene.part(name).visible = true;
  scene.part(name).stopAt(place);
};

export default {
  falling: {
    ...stage,
    parts: [
      sky((scene) => {
        // The second baby and the second bird stay hidden here.
        show(scene, 'baby1', 'normal');
        show(scene, 'bird1', 79);
      }),
    ],
  },
  crown: {
    ...stage,
    parts: [
      sky((scene) => {
        // Same baby as while falling, stopped at another label.
        show(scene, 'baby1', 'look_crown1');
        show(scene, 'crownCloud');
      }),
    ],
  },
  realm: {
    ...stage,
    parts: [
      sky((scene) => {
        // These two are not in absent, because the other scenes keep them; only this one hides
        // them.
        for (const clouds of ['cloud1', 'cloud2']) scene.part(clouds).visible = false;
        show(scene, 'baby2', 'see_dancing_fairy1');
        show(scene, 'BG1', 21);
        // The fairies sit two levels down, inside BG2 within BG1, so they are reached after BG1
        // has been stopped at 21.
        for (const fairy of ['zazor', 'dazoz']) scene.part('BG1').part('BG2').part(fairy).stopAt('dance');
      }, 28),
    ],
  },
  clouds: {
    width: 1000,
    height: 600,
    ground: '#a9c8f4',
    parts: [
      ['_159', { x: 10, y: 10 }],
      ['_180_1', { x: 350, y: 30, scale: 0.95 }],
      ['_160', { x: 20, y: 250 }],
      ['_181_1', { x: 600, y: 430 }],
    ],
  },
} satisfies Boards;
