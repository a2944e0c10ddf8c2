// The three crowns above the stage: those that Tivvy has won shine, the others are pale.
import { tickLength } from '../../kit/clock.ts';
import { sineOut, tween } from '../../kit/tween.ts';
import type { Play } from '../story.ts';

export const crownsWon = (won: number) => (level: Play) => {
  for (const crown of [1, 2, 3]) level.find(`crownCollected/crown${crown}`)!.opacity = crown <= won ? 1 : 0.5;
};

/** All three hop, one after the other. */
export function crownsHop(level: Play) {
  for (const [index, number] of [1, 2, 3].entries()) {
    const crown = level.find(`crownCollected/crown${number}`)!;
    const { y } = crown;
    tween(level.time, crown)
      .wait(4 * index * tickLength)
      .to({ y: y - 13 }, 4.5 * tickLength, sineOut)
      .to({ y }, 4.5 * tickLength, (part) => 1 - sineOut(1 - part));
  }
}
