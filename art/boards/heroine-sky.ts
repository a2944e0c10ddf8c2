/*
 * Lays ten parts out on one 700 by 280 board, each a picture shrunk by its own scale and put at a
 * fixed place.
 */
import type { Boards } from '../boards.ts';

/**
 * The second _150 and Bitmap49 are flipped by their skew, so they run left from their x.
 */
export default {
  'heroine-sky': {
    width: 700,
    height: 280,
    parts: [
      ['_1009', { x: 10, y: 10, scale: [0.621, 0.62] }],
      ['ggg', { x: 180, y: 10, scale: [0.698, 0.6935] }],
      ['_149', { x: 350, y: 10, scale: 0.61 }],
      ['_150', { x: 389, y: 13, scale: 0.27 }],
      ['_150', { x: 470.4, y: 13, scale: 0.27, skew: [0, 180] }],
      ['_13', { x: 350, y: 200, scale: 0.447 }],
      ['_153', { x: 470, y: 200, scale: 0.3615 }],
      ['_175', { x: 530, y: 20, scale: 0.449 }],
      ['_176', { x: 640, y: 20, scale: 0.2 }],
      ['Bitmap49', { x: 680, y: 90, scale: 0.3, skew: [0, 180] }],
    ],
  },
} satisfies Boards;
