// All fairies together, as the first page shows them: each does what she does in the game.
//
//   npm run look -- Fairies --with docs/fairies.ts --size 700 --out docs/fairies.png
import type { Layer } from '../src/kit/plan.ts';
import { still } from '../src/library/characters/figure.ts';
import { clip } from '../src/library/symbols.ts';

const shadow = (x: number, y: number, scale = 1): Layer => ({ show: 'shadoqw', x, y, scale });
const trail = (x: number, y: number, turn: number): Layer => ({ show: 'uyuy7jjjy', x, y, scale: 0.6, turn });

clip('Fairies', {
  layers: [
    { show: 'KAYLAhappy', x: 497, y: 474, scale: 1.36 },
    { show: 'ZavedaHappycopy2', x: 124, y: 452, scale: 1.12 },
    { show: 'ZazorHappy', x: 310, y: 448, scale: 1.08 },
    { show: 'L_normalplay', x: 713, y: 438, scale: 1.08 },
    { show: 'vinanormalcopy10', ...still(10), x: 906, y: 438, scale: 1.1 },
    { show: 'J_normal0411copy', x: 500, y: 172, scale: 0.92 },
    { show: 'Zavedanormalcopy3', x: 250, y: 150, scale: 0.62, turn: 14 },
    { show: 'L_normalcopy3', ...still(14), x: 745, y: 150, scale: 0.62, turn: -8 },
    trail(200, 250, -30),
    trail(560, 280, 10),
    trail(800, 240, 30),
    shadow(497, 616, 1.5),
    shadow(695, 588, 1.2),
    shadow(896, 588, 1.2),
    { show: 'credit_screen800X480', x: -34, y: 0, scale: 1.334 },
  ],
});
