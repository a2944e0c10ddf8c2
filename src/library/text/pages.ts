// What parents read: the task on each chapter's card, how the game is played, and whom it thanks. All of it is ready to be
// placed on an 800 × 480 screen, in front of the text box:
//
//   layers: [...buttons, ...cardWords, box, ...]

import type { Layer } from '../../kit/plan.ts';
import { only } from '../album.ts';
import { written } from './letters.ts';

const purple = { colour: '#660099', edge: '#FFFFFF' };

const top = 195.8;
/** The game's five chapters. Each is called a level here; the thirteen small ones within go unnoticed. */
const tasks = [
  [
    'It is bedtime, but Tivvy is wide awake!',
    'First she wants to play and to dance.',
    'Then you can help her to fall asleep.',
  ],
  [
    'Sweet dreams, Tivvy! Touch her dream,',
    'and off she flies, high over the clouds.',
    'A golden crown is waiting for her there,',
    'and a garden full of fairies.',
  ],
  [
    'In the fairy house, a magic globe',
    'makes wishes come true. Choose a drink,',
    'a dress, shoes and a perfume for Tivvy,',
    'and she will dance for her second crown.',
  ],
  [
    'A little bee is caught in a web,',
    'and it needs your help!',
    'Then make Tivvy ready for her big show.',
    'Choose her hair, jewels and make-up',
    'just as you like: she loves them all.',
  ],
  [
    'The Ice Fairy has frozen a whole garden!',
    'Bring back the rainbow, the flowers',
    'and the music. Then Tivvy will dance',
    'for her third crown, and to free the fairy',
    'who sleeps in the ice. And in the morning',
    'she will wake up in her own bed.',
  ],
];
const row = (rows: readonly string[]) => (rows.length > 4 ? 26.5 : 28.9);

/** One page a frame. */
export const cardWords: readonly Layer[] = tasks.flatMap((rows, page) => [
  { ...written(`Level ${page + 1}`, { ...purple, size: 36, x: 400, y: 145 }), ...only(page) },
  { ...paragraph(rows, top, row(rows)), ...only(page) },
]);
/** Where the words of each card end. */
export const wordsEnd = tasks.map((rows) => top + (rows.length - 0.5) * row(rows));

export const howToPlayWords: readonly Layer[] = [
  written('Dear grown-up', { ...purple, size: 32, x: 402, y: 127.4 }),
  paragraph(
    [
      'Tivvy dreams of dancing among the fairies,',
      'and your child can lead her all the way.',
      'A bubble shows what Tivvy wishes for,',
      'and a little hand shows what to touch.',
      'Some things can be carried: drag them along,',
      'or touch them first and then their place.',
      'Where there is an arrow, swipe along it.',
      'Nobody has to read, and nobody can lose.',
      'And it is loveliest when you play together!',
    ],
    172.5,
    26.4,
    true,
  ),
];

export const thanks: readonly Layer[] = [
  written('Thank you', { size: 66, x: 436, y: 136, ...purple }),
  written(['to everyone', 'who dreams of dancing'], { size: 28, x: 430, y: 220, spacing: 1.2, ...purple }),
];

/** `y` is the middle of the first row. */
function paragraph(rows: readonly string[], y: number, step: number, flush = false) {
  const middle = y + ((rows.length - 1) / 2) * step;
  return written(rows, { size: step / 1.23, x: 400, y: middle, spacing: 1.23, colour: '#FFFFFF', flush });
}
