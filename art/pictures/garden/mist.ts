// Morning mist on the garden stage: a few wisps that lie low over the far grass. The hedge behind it keeps its colours.
import { fill, oval, type Pictures } from '../../drawing.ts';
import { around } from '../../paints.ts';
import { anchored, spots } from '../../places.ts';

/** Each is long and thin, and lost at its ends. None crosses the posts of the gate. */
const wisps = spots('128 233 52, 188 240 70, 246 231 42, 346 234 36, 412 241 66, 458 232 30').map(([x, y, long]) =>
  fill(oval(x, y, long, 4 + long / 12), around('#ffffff', 0.95, ['#f8fbff', 0.75], ['#e2eeff', 0.3], ['#dceaff', 0])),
);

export default {
  'morning mist': anchored(1060, 80, [0, -440], 0.5, wisps),
} satisfies Pictures;
