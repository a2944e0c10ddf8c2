// All that Tivvy's face can say, as the game shows it: from the front, made up, and from the side.

import { type Feeling, feelings, feels } from '../../src/library/characters/feelings.ts';
import type { Build } from '../../src/library/characters/figure.ts';
import { pose } from '../../src/library/characters/rig.ts';
import { dressed, inOwnDress } from '../../src/library/characters/tivvy.ts';
import { turnedHead } from '../../src/library/scenes/bedroom/tivvy/turned.ts';
import { clip } from '../../src/library/symbols.ts';
import type { Board, Boards, Part } from '../board.ts';
import { symbol } from '../symbols.ts';

const aside = { ...turnedHead([0, 0]), eyes: { ...turnedHead([0, 0]).eyes, show: 'Btvyeye' } };

const word = (text: string): Part => [
  {
    width: 0,
    height: 0,
    svg: `<text y="108" font-family="sans-serif" font-size="17" text-anchor="middle" fill="#4d6273">${text}</text>`,
  },
];

/** One head a feeling, eight in a row, each under its word; `throat` is where a head's clip has its origin. */
function sheet(name: string, build: Build, throat: number, made: object = {}): Board {
  const [wide, high] = [270, 290];
  const heads = feelings.flatMap((feeling: Feeling, index): Part[] => {
    const shown = `felt-${name}-${feeling}`;
    clip(shown, { layers: pose(build, feels(build, feeling)) });
    const [x, y] = [135 + (index % 8) * wide, 170 + Math.floor(index / 8) * high];
    return [
      [[[[symbol(shown, () => {}, 20, made)], { y: throat }]], { x, y, mask: 'M-134-150H134V85H-134z' }],
      [[word(feeling)], { x, y }],
    ];
  });
  return { width: 8 * wide, height: Math.ceil(feelings.length / 8) * high, ground: '#d6ebf6', parts: heads };
}

const madeUp = {
  currentMascara: 'Mascara1',
  currentEyeLiner: 'EyeLiner4',
  currentEyeShadow: 'EyeShadow2',
  currentLipstick: 'Lipstick2',
};

export default {
  feelings: sheet('front', inOwnDress, 45),
  'feelings-made-up': sheet('made-up', dressed, 45, madeUp),
  'feelings-aside': sheet('aside', aside, -15),
} satisfies Boards;
