// From one place to the next the dream goes through light. It fills the stage, and out of it the other place appears. The story
// of the place that she leaves ends with it (the controller's scenes/places.ts).

import type { Layer } from '../../kit/plan.ts';
import { fades } from '../keys.ts';
import { stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';
import { dreamlight } from './bedroom/tivvy/dream.ts';

const light: Layer = { draw: [{ path: 'M-300-200H1100V680H-300z', fill: dreamlight }] };
const [gone, fills, full] = [15, 16, 28];
clip('light fades', {
  labels: { fills },
  layers: [
    { ...light, keys: { 14: { opacity: 0, ease: 1 } }, to: 14 },
    { ...light, ...fades({ [fills]: 0, [full]: 1 }) },
  ],
  scripts: { [gone]: stopHere, [full]: stopHere },
});

/** In both places, behind nothing but the buttons. */
export const throughLight: Layer = { name: 'betweenPlaces', show: 'light fades', closed: true };
