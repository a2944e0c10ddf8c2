// Tivvy's parachute. Its lines meet behind her chest.
import type { Pictures } from '../../drawing.ts';
import { anchored, at } from '../../places.ts';
import { parachute } from '../../shapes/sky.ts';

export default {
  _155: anchored(535, 650, [304, 642], 0.459, at(-4, 0, parachute())),
} satisfies Pictures;
