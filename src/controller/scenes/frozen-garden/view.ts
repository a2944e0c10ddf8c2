// Where something happens that is larger than the garden, the view comes closer, and stays for as long as all that matters is in
// it: whoever is asked for something is easier to touch. It stands still by then. All that is in the scene keeps its place in it;
// the crowns and the buttons at the edge of the screen stay there.
//
//   { after: 'virComing', also: closer(375, 255, 1.25) },     // that point is in the middle, and all is a quarter larger
//   { after: 'gaveHighFive', also: wholeGarden() },           // all can be seen again

import type { Clip } from '../../../kit/clip.ts';
import { quadInOut } from '../../../kit/tween.ts';
import type { Play } from '../../story.ts';

const [middleX, middleY] = [400, 240];
const buttons = ['BtnFacebook', 'BtnYouTube', 'fullScreenBtn', 'BtnQDM', 'moreBtn'];
const atTheEdge = ['crownCollected', 'crownCloud', ...buttons];

interface Place {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
}
const placeOf = ({ x, y, scaleX, scaleY }: Place): Place => ({ x, y, scaleX, scaleY });

/** Where the things at the edge stand on the screen, and how to end the movement that is under way. */
const views = new WeakMap<Clip, { places: ReadonlyMap<Clip, Place>; stop: () => void }>();

/** Hardly ever longer than that: each picture on the way is drawn whole. */
const soon = 20;

export const closer =
  (x: number, y: number, scale: number, ticks = soon) =>
  ({ clip: scene, time }: Play) => {
    const before = views.get(scene);
    before?.stop();
    const places = before?.places ?? new Map(atTheEdge.map((name) => [scene.part(name), placeOf(scene.part(name))]));
    const from = placeOf(scene);
    const to = { x: middleX - x * scale, y: middleY - y * scale };
    if (from.x === to.x && from.y === to.y && from.scaleX === scale) return;
    let passed = 0;
    const stop = time.ticking(() => {
      passed++;
      const scaleBefore = scene.scale;
      const part = quadInOut(Math.min(1, passed / ticks));
      scene.at(
        from.x + (to.x - from.x) * part,
        from.y + (to.y - from.y) * part,
        from.scaleX + (scale - from.scaleX) * part,
      );
      // It hangs nearer to us than all else, and is the first to be out of the picture.
      scene.part('topTree').y -= middleY * (scene.scale - scaleBefore);
      for (const [thing, place] of places) {
        thing.x = (place.x - scene.x) / scene.scale;
        thing.y = (place.y - scene.y) / scene.scale;
        thing.scaleX = place.scaleX / scene.scale;
        thing.scaleY = place.scaleY / scene.scale;
      }
      if (passed >= ticks) stop();
    });
    views.set(scene, { places, stop });
  };

export const wholeGarden = () => closer(middleX, middleY, 1);
