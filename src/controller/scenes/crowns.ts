// The three crowns above the stage: those that Tivvy has won shine, the others are pale.
import type { Level } from '../level.ts';

export const crownsWon = (won: number) => (level: Level) => {
  for (const crown of [1, 2, 3]) level.find(`crownCollected/crown${crown}`)!.opacity = crown <= won ? 1 : 0.5;
};
