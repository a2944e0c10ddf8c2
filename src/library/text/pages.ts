// What parents read: the task on each chapter's card, and how the game is played. All of it is ready to be placed on an
// 800 × 480 screen, in front of the text box:
//
//   layers: [...buttons, ...cardWords, box, ...]

import type { Layer } from '../../kit/plan.ts';
import { written } from './letters.ts';

const purple = { colour: '#660099', edge: '#FFFFFF' };

/** A paragraph as wide as the text box allows; `y` is the middle of its first row. */
const paragraph = (rows: readonly string[], y: number, step: number) => {
  const size = 19.5;
  const middle = y + ((rows.length - 1) / 2) * step;
  return written(rows, { size, x: 400, y: middle, spacing: step / size, width: 500, colour: '#FFFFFF' });
};

/** The game's five chapters. Each is called a level here; the thirteen small ones within go unnoticed. */
const tasks = [
  [
    'It is evening, and Tivvy has her room to herself.',
    'There is so much to tap and to try! Help her to',
    'play and to dance until she is ready for bed.',
  ],
  [
    'Good night, Tivvy! Put out the light and tuck her',
    'in. Then her dream begins, and away she flies over',
    'the clouds to the garden of the fairies. Somewhere',
    'on the way she finds a crown.',
  ],
  [
    'In the fairy house stands a magic globe that makes',
    'wishes come true. Choose a drink, a dress and shoes',
    'for Tivvy, and mix her a perfume. Then she will',
    'dance for her second crown.',
  ],
  [
    'Up she goes, to the stage in the garden! A little',
    'bee is caught in a web there and needs your help.',
    'Then get Tivvy ready for her big show. Hair, jewels',
    'and make-up are yours to choose, and there is no',
    'wrong choice: she loves them all.',
  ],
  [
    'The Ice Fairy has turned a whole garden to ice.',
    'Help the good fairies to bring back the rainbow,',
    'the flowers and the music! Then Tivvy will dance',
    'against the Ice Fairy, for the third crown and for',
    'the fairy who sleeps in the ice. And in the morning',
    'she will wake up in her own bed.',
  ],
];

/** One page a frame. */
export const cardWords: readonly Layer[] = tasks.flatMap((rows, page) => {
  const here = { from: page, to: page };
  return [
    { ...written(`Level ${page + 1}`, { ...purple, size: 36, x: 400, y: 145 }), ...here },
    { ...paragraph(rows, 195.8, rows.length > 4 ? 26.5 : 28.9), ...here },
  ];
});

export const howToPlayWords: readonly Layer[] = [
  written('Dear grown-up', { ...purple, size: 32, x: 402, y: 127.4 }),
  paragraph(
    [
      'Tivvy dreams that she dances among the fairies.',
      'Your child can lead her all the way: there is nothing',
      'to read, and no way to lose. A bubble shows what',
      'Tivvy wants, and a little hand shows what to touch.',
      'Tap it and see what happens! Some things can be',
      'carried: tap to pick them up, and tap again where',
      'they belong. Where there is an arrow, swipe along',
      'it. And if you sit down beside your child, you can',
      'read aloud what Tivvy and the fairies say.',
    ],
    172.5,
    26.4,
  ),
];
