// Tivvy's upper arm when it points at us: her hands lie together before her chest.
import type { Pictures } from '../../drawing.ts';
import { centred } from '../../places.ts';
import { limb } from '../../shapes/body.ts';

export default {
  _260: centred(60, 134, 0.447, limb([0, -19.5, 8.5], [0, 20.3, 7.6], { closed: true })),
} satisfies Pictures;
