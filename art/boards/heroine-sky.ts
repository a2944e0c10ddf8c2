import type { Boards } from '../boards.ts';

export default {
  joy: {
    width: 420,
    height: 110,
    parts: [
      ['_175', { x: 10, y: 10, scale: 0.449 }],
      ['_176', { x: 120, y: 10, scale: 0.4 }],
      ['Bitmap49', { x: 420, y: 20, scale: 0.5, skew: [0, 180] }],
      ['_13', { x: 300, y: 10, scale: 0.447 }],
    ],
  },
} satisfies Boards;
