// Tivvy comes down from the sky.

import { shadows } from '../../../art/shadows.ts';
import { landsWithParachute } from '../../../characters/parachute.ts';
import { stopHere } from '../../../scripts.ts';
import { clip } from '../../../symbols.ts';
import { hangsFromParachute } from '../../sky/tivvy/floating.ts';

/** She floats down onto her shadow, and there she lands. */
clip('TRTRTRcopy', {
  labels: { startL3: 79, startL4: 80 },
  layers: [
    { show: hangsFromParachute, x: 33.9, y: -1013.3, to: 79, keys: { 79: { y: 126.8 } } },
    { show: landsWithParachute, x: 33.9, y: 126.8, from: 80 },
    {
      show: shadows.tivvy,
      x: 34.7,
      y: 362.1,
      scale: 0.669,
      opacity: 0,
      from: 69,
      keys: { 79: { scale: 1, opacity: 1 } },
    },
  ],
  scripts: { startL4: stopHere },
});
