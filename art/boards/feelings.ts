// All that Tivvy's face can say, as the game shows it: from the front, made up, and from the side.
import { type Feeling, feelings, feels } from '../../src/library/characters/feelings.ts';
import { type Build, pose } from '../../src/library/characters/rig.ts';
import { dressed, inOwnDress } from '../../src/library/characters/tivvy.ts';
import { turnedHead } from '../../src/library/scenes/bedroom/tivvy/face.ts';
import { clip } from '../../src/library/symbols.ts';
import type { Board, Boards, Part } from '../boards.ts';
import { symbol } from '../symbols.ts';

const aside: Build = turnedHead(0, 0, { eyes: 'Btvyeye', hair: 'bhair03' });

/** One head a feeling, eight in a row. */
function sheet(name: string, build: Build, [x, y]: readonly [number, number], made: object = {}, ticks = 20): Board {
  const heads = feelings.map((feeling: Feeling, index): Part => {
    const shown = `felt-${name}-${feeling}`;
    clip(shown, { layers: pose(build, feels(build, feeling)) });
    return [
      [symbol(shown, () => {}, ticks, made)],
      { x: x + (index % 8) * 270, y: y + Math.floor(index / 8) * 240, clip: 'M-134-210H134V90H-134z' },
    ];
  });
  return { width: 8 * 270, height: 2 * 240, ground: '#d6ebf6', parts: heads };
}

const madeUp = {
  currentMascara: 'Mascara1',
  currentEyeLiner: 'EyeLiner4',
  currentEyeShadow: 'EyeShadow2',
  currentLipstick: 'Lipstick2',
};

export default {
  feelings: sheet('front', inOwnDress, [135, 200]),
  'feelings-made-up': sheet('made-up', dressed, [135, 200], madeUp),
  'feelings-aside': sheet('aside', aside, [135, 130]),
} satisfies Boards;
