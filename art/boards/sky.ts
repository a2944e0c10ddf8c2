import type { Boards } from '../boards.ts';

export default {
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
  backdrop: { width: 2625, height: 2009, parts: [['Bitmap1copy']] },
} satisfies Boards;
