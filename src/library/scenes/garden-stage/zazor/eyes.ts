// Where Zazor looks, and how she feels, on the garden stage and in the frozen garden.
import { fairyEyes } from '../../../characters/fairies/eyes.ts';
import { zazorEyes } from '../../../characters/fairies/zazor.ts';

fairyEyes('Tivlyeye2copy3', zazorEyes, { gaze: [1.6, 3] });
fairyEyes('Tivlyeye2copy2', zazorEyes, { gaze: [-5.4, 1] });
fairyEyes('Tivlyeyesidecopy2', zazorEyes, { gaze: [-3.6, 0.8] });
/** To one side and to the other, after the blink. */
fairyEyes('Tivlyeyewatchelisa', zazorEyes, {
  frames: 73,
  gaze: {
    0: [0, 0],
    16: [-1.6, 0],
    19: [-2.8, 0],
    29: [-1, 0],
    32: [0.6, 0],
    42: [1.8, 0],
    46: [3, 0],
    57: [1.6, 0],
    60: [-0.2, 0],
  },
});

const sorrowful = { worried: true, dip: [0.9, 1.5] } as const;
fairyEyes('Tivlyeyesadcopy', zazorEyes, sorrowful);
fairyEyes('Tivlyeyesobcopy', zazorEyes, {
  ...sorrowful,
  tears: 'teardrop',
});
