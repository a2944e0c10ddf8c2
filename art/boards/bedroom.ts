// The bedroom as the game shows it: by lamplight, with the door open, and asleep in the dark.
import type { Clip } from '../../src/kit/clip.ts';
import type { Boards, Part } from '../boards.ts';
import { symbol } from '../symbols.ts';

const beside = ['baby1', 'baby3', 'remote1', 'arrowLeft', 'arrowRight', 'BtnFacebook', 'BtnYouTube', 'BtnQDM'];
const hidden = [...beside, 'moreBtn', 'fullScreenBtn', 'blackPatch'];

/** The room with some of its things at the frames or labels told; the night has fallen when the light is off. */
const room = (things: Readonly<Record<string, number | string>> = {}, ticks = 12): Part =>
  symbol(
    'Step1',
    (scene) => {
      for (const name of hidden) scene.part(name).visible = false;
      scene.part('baby2').visible = 'baby2' in things;
      scene.part('blackPatch').visible = things.lightSwitch === 1;
      for (const [name, place] of Object.entries(things)) scene.part(name).stopAt(place);
    },
    ticks,
  );

const stage = { width: 800, height: 480 };
const night = { lightSwitch: 1, machine: 2, bedSheet: 1 };

const hints = ['h_baby1', 'h_baby3', 'h_Dremote', 'h_Dtablet', 'move_hand'];
const wish = (label: string) => (bubble: Clip) => bubble.stopAt(label);

export default {
  bedroom: { ...stage, parts: [room()] },
  bedroomOpen: { ...stage, parts: [room({ door: 1, tv: 1, baby2: 'tv' })] },
  tabletGame: { ...stage, parts: [room({ tablet_zoom: 2 })] },
  tabletWon: { ...stage, parts: [room({ tablet_zoom: 2 }, 155)] },
  bedroomDark: { ...stage, parts: [room({ ...night, baby2: 'sleep_dream1' }, 40)] },
  bedroomEnd: { ...stage, parts: [room({ ...night, clock: 1, baby2: 'sleep_dream2' }, 40)] },
  cartoon: {
    width: 680,
    height: 270,
    parts: [
      [[symbol('Mrmonkeyinwelcome')], { x: 90, y: 130, scale: 1.2 }],
      [[symbol('Symbol28n')], { x: 240, y: 150 }],
      [[symbol('McElephant03')], { x: 420, y: 156 }],
      [[symbol('L_normaltappingcopy2')], { x: 580, y: 110 }],
    ],
  },
  hints: {
    width: 800,
    height: 130,
    ground: '#c4abe6',
    parts: hints.map((label, i): Part => [[symbol('Mc_hintbubbletvy1', wish(label))], { x: 8 + i * 158, y: 122 }]),
  },
} satisfies Boards;
