// Snow, for as long as `snowMC` can be seen: each flake falls at its own pace, and all of them sway together. While Tivvy
// dances under her umbrella, it turns to petals. Then it thins out.

import type { Clip } from '../../../kit/clip.ts';
import { times } from '../../../kit/list.ts';
import { apart } from '../../../kit/matrix.ts';
import { tween } from '../../../kit/tween.ts';
import type { Play } from '../../story.ts';

const count = 150;
/** So many milliseconds to one side, and as many back. */
const sway = 2000;

export function snows(level: Play) {
  const { random, time } = level;
  const sky = level.find('snowMC')!;
  const flakes = times(count, (index) => ({
    flake: sky.add(level.build(`flake or petal ${index % 3}`)).at(random() * 800, random() * 480, 0.3 + random()),
    falls: 0.5 + 2 * random(),
    drifts: random() < 0.5 ? -0.5 : 0.5,
  }));
  const begun = time.now;
  const off = time.ticking(() => {
    const back = Math.floor((time.now - begun) / sway) % 2 === 1;
    for (const { flake, falls, drifts } of flakes) {
      flake.at(flake.x + (back ? -drifts : drifts), flake.y + falls);
      if (flake.y > 500) flake.at(random() * 800, 0);
    }
    if (level.sees('snowMC')) return;
    for (const { flake } of flakes) flake.leave();
    off();
  });
}

/** Tivvy's umbrella turns here, and its edge is so far from there. */
const umbrella = { x: 536, y: 190 };
const edge = 70;
/** With each tick, it goes on so much farther away. */
const farther = 6;
/** Round the umbrella, and then all over the garden, each flake becomes a petal. */
export function snowBlossoms(level: Play) {
  const sky = level.find('snowMC')!;
  let far = edge;
  const off = level.time.ticking(() => {
    far += farther;
    for (const flake of sky.children as Clip[]) {
      if (flake.frame === 0 && apart(flake, umbrella) < far) flake.playFrom(1);
    }
    if (!sky.children.length) off();
  });
}

export function snowEnds(level: Play) {
  const sky = level.find('snowMC')!;
  tween(level.time, sky)
    .to({ opacity: 0 }, 1000)
    .call(() => {
      sky.visible = false;
    });
}
