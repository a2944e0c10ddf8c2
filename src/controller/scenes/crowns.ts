// The three crowns above the stage: those that Tivvy has won shine, the others are pale.
import type { Play } from '../story.ts';

export const crownsWon = (won: number) => (level: Play) => {
  for (const crown of [1, 2, 3]) level.find(`crownCollected/crown${crown}`)!.opacity = crown <= won ? 1 : 0.5;
};

const [hops, after] = [9, 4];
/** All three hop, one after the other. */
export function crownsHop(level: Play) {
  const crowns = [1, 2, 3].map((crown) => level.find(`crownCollected/crown${crown}`)!);
  const ground = crowns.map(({ y }) => y);
  let ticks = 0;
  const off = level.time.ticking(() => {
    ticks++;
    crowns.forEach((crown, index) => {
      const part = (ticks - index * after) / hops;
      crown.y = ground[index]! - (part > 0 && part < 1 ? 13 * Math.sin(part * Math.PI) : 0);
    });
    if (ticks > 2 * after + hops) off();
  });
}
