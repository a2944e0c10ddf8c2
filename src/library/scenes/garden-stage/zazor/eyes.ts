// Where Zazor looks, and how she feels, on the garden stage and in the frozen garden.
import { fairyEyes } from '../../../characters/fairies/eyes.ts';
import { zazorEyes } from '../../../characters/fairies/zazor.ts';

fairyEyes('Tivlyeye2copy3', zazorEyes, { gaze: [1.6, 3] });
fairyEyes('Tivlyeye2copy2', zazorEyes, { gaze: [-5.4, 1] });
fairyEyes('Tivlyeyesidecopy2', zazorEyes, { gaze: [-3.6, 0.8] });
/** To one side and to the other, after the blink. */
fairyEyes('Tivlyeyewatchelisa', zazorEyes, {
  frames: 73,
  glances: { 16: -1.6, 19: -2.8, 29: -1, 32: 0.6, 42: 1.8, 46: 3, 57: 1.6, 60: -0.2 },
});

fairyEyes('Tivlyeyesadcopy', zazorEyes, { worried: true });
fairyEyes('Tivlyeyesobcopy', zazorEyes, { worried: true, tears: 'teardrop' });
