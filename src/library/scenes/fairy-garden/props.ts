// The ice fairy's poster and the house that Zaveda conjures up. Each stands on its frame until the story sends it to another.

import type { Key, Layer } from '../../../kit/plan.ts';
import { ends, stopHere } from '../../scripts.ts';
import { clip } from '../../symbols.ts';

// The poster. It hangs small on the tree, comes close when it is touched, and the ice fairy speaks.

const small: Key = { x: -245.5, y: 119.2, scaleX: 0.178, scaleY: 0.169, skewX: -6.3, skewY: -4.7 };
const [close, leaves, away] = [14, 15, 29];

clip('erere', {
  layers: [
    { show: 'uuiuiui', ...small, x: -365.2, to: 0 },
    { name: 'p1', show: 'yuyuyuyu', x: -119.7, from: 1 },
  ],
  whole: true,
  scripts: { 0: stopHere },
});

const glint = (x: number, y: number, size: number, at: number): Layer => ({
  show: 'starring',
  x,
  y,
  scale: 0,
  keys: { [at]: { scale: 0 }, [at + 7]: { scale: size, turn: 40 }, [at + 15]: { scale: 0, turn: 80 } },
});
/** While the ice fairy speaks out of her poster, her crown and her ice glitter. */
clip('posterGlitters', {
  frames: 54,
  layers: [glint(-2, -128, 0.8, 1), glint(-70, -40, 0.5, 14), glint(86, -92, 0.45, 24), glint(-64, 96, 0.5, 34)],
});

clip('yuyuyuyu', {
  labels: { go_back: leaves, b1: leaves + 1 },
  layers: [
    { show: 'posterGlitters', x: 57.7, y: 76.5, closed: true, from: close, to: close },
    {
      show: 'uuiuiui',
      ...small,
      keys: { [close]: { x: 57.7, y: 76.5, scale: 1, skewX: 0, skewY: 0, ease: 0.6 }, [leaves]: {}, [away]: small },
    },
    // Everything else steps back into the dark.
    {
      show: 'ewewedffd',
      x: 31.1,
      y: 20.4,
      scaleX: 1.143,
      scaleY: 0.88,
      opacity: 0,
      from: 1,
      to: away - 1,
      keys: { 1: {}, [close]: { opacity: 0.852 }, [leaves]: {}, [away - 1]: { opacity: 0 } },
    },
  ],
  scripts: {
    [close]: ends((game) => {
      game.maiChallengeSND = game.playSound('MiasChallenge_Frondisel');
      game.isCan1 = true;
    }),
    [away]: ends((game) => game.posterZoomOut()),
  },
});

// The royal house. It grows out of the ground, glows, and opens its door.

const [shut, glows, open, grows] = [0, 1, 2, 3];
const house: Layer = { show: 'mc_royal_house', x: 241.3, y: 304.2 };
/** As wide and as high as told, it stands where it stands. */
const standing = (wide: number, high: number, ease = 0): Key => ({
  y: 155.6 * (1 - high),
  scaleX: wide,
  scaleY: high,
  ease,
});

clip('ccsdsdcopy', {
  labels: { appearHouse: grows },
  layers: [
    { show: '_269', x: 194, y: 272, scale: 0.667, from: open, to: open },
    { ...house, keys: { [glows]: { on: false }, [open]: { on: true }, [grows]: { on: false } } },
    { ...house, show: 'houseSettles', from: glows, to: glows },
    { ...house, show: 'mc_royal_house_appearing', from: grows, to: grows },
    { show: 'uyuyuy', x: 241.3, y: 267, from: glows, to: glows },
  ],
  whole: true,
  scripts: { [shut]: stopHere },
});

clip('mc_royal_house_appearing', {
  layers: [
    {
      show: 'mc_royal_house',
      ...standing(0.2, 0.2),
      keys: { 4: standing(0.46, 0.28), 9: standing(0.74, 0.94, 0.5), 14: standing(0.9, 1.13, 0.5) },
    },
  ],
  scripts: {
    14: ends((game) => game.royalHouseAppeared()),
  },
});

/** It shot up higher than it is, and sways until it has found its height. */
clip('houseSettles', {
  layers: [
    {
      show: 'mc_royal_house',
      ...standing(0.9, 1.13),
      keys: { 4: standing(1.08, 0.91), 8: standing(0.97, 1.05), 12: standing(1.01, 0.985), 15: standing(1, 1) },
    },
  ],
  scripts: { 15: stopHere },
});

clip('light rises', {
  layers: [{ show: 'rtrt', scale: 0.5, opacity: 0, keys: { 16: { scale: 1, opacity: 1, ease: 1 } } }],
  scripts: { 16: stopHere },
});
clip('uyuyuy', {
  frames: 13,
  layers: [
    {
      show: 'light rises',
      x: 2.6,
      y: -55.9,
      scale: 0.68,
      keys: { 6: { scale: 0.77, turn: 12.5 }, 12: { scale: 0.68, turn: 0 } },
    },
  ],
});
