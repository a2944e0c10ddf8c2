// From one place to the next the dream goes through light. It fills the stage, and out of it the other place appears. The story
// of the place that she leaves ends with it (the controller's scenes/places.ts).

import type { Layer } from '../../kit/plan.ts';
import type { Paint } from '../../kit/still.ts';
import { shades } from '../art/art.ts';
import { stopHere } from '../scripts.ts';
import { clip } from '../symbols.ts';
import { dreamlight } from './bedroom/tivvy/dream.ts';

const [gone, fills, full] = [15, 16, 28];
function light(name: string, fill: Paint): Layer {
  const everywhere: Layer = { draw: [{ path: 'M-300-200H1100V680H-300z', fill }] };
  clip(name, {
    labels: { fills },
    layers: [
      { ...everywhere, keys: { 14: { opacity: 0, ease: 1 } }, to: 14 },
      // Nothing can be made out for a moment only.
      { ...everywhere, from: fills, opacity: 0, keys: { [full]: { opacity: 1, ease: -1 } } },
    ],
    scripts: { [gone]: stopHere, [full]: stopHere },
  });
  return { name: 'betweenPlaces', show: name, closed: true };
}

/** In both places, behind nothing but the buttons. It is warm as the morning sun, and brightest in the middle. */
export const throughLight = light(
  'light fades',
  shades([400, 240, 0], [400, 240, 620], '#fffdf0', [0.5, '#fff0cf'], '#ffd3c2'),
);
/** In the sky, which her dream at night becomes. */
export const outOfDreamlight = light('dreamlight fades', dreamlight);
