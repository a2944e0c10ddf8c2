// The fairies' eyes in pieces: lids in three states, irises, brows and tears.
import { inPoints, line, type Pictures, picture } from '../../drawing.ts';
import { zaveda } from '../../palette.ts';
import { eyeLid, eyePicture, iris } from '../../shapes/fairies.ts';

const lashes = { zaveda: '#4a2412' };

export default {
  _207: eyePicture(99, 58, [0.327, 0.485], [-2.7, -3.9], 'open', lashes.zaveda),
  _208: eyePicture(99, 52, [0.327, 0.431], [-2.7, 0.3], 'half', lashes.zaveda),
  _209: eyePicture(98, 54, [0.321, 0.423], [-2.7, -0.5], 'shut', lashes.zaveda),
  _211: eyeLid(80, 77, 0.293, [40, 68]),
  _210: iris(40, 37, [0.378, 0.444], zaveda.iris),
  _212: picture(50, 20, inPoints([0.307, 0.352], [25, 11.5], line('M-6 1.5C-3-2 3-2.5 6.2 .5', zaveda.hair[2], 2.2))),
} satisfies Pictures;
