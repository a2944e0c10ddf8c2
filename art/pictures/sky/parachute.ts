// Tivvy's parachute. Its lines meet behind her chest.
import { type Pictures, picture } from '../../drawing.ts';
import { at, inPoints } from '../../places.ts';
import { parachute } from '../../shapes/sky.ts';

export default {
  _155: picture(535, 650, inPoints(0.459, [304, 642], at(-4, 0, parachute()))),
} satisfies Pictures;
