// Tivvy is made up. She holds still, offers her lashes, lids or lips, and only breathes; the story paints.

import { touchable } from '../../../art/art.ts';
import type { Part } from '../../../characters/figure.ts';
import { eyesFor } from '../../../characters/offered-eyes.ts';
import { pose, sway } from '../../../characters/rig.ts';
import { breath, dressed } from '../../../characters/tivvy.ts';
import { clip } from '../../../symbols.ts';

const still = sway(12, 24, { ...breath, head: { turn: 0.8 } });

const offers = (name: string, changes: Record<string, Part>) =>
  clip(name, () => ({ layers: pose(dressed, { dress: { show: 'tivvy_dress' }, ...changes }, still) }));

offers('bodyBabynormal_apply_mascara_step6', { eyes: { show: eyesFor.Mascara } });
offers('bodyBabynormal_apply_liner_shadow_step6', { eyes: { show: eyesFor.EyeShadow } });
offers('bodyBabynormal_apply_liner_shadow_step6copy', { eyes: { show: eyesFor.EyeLiner } });

/** Her bare lips lie under the painted ones, and go wherever those go. */
offers('bodyBabynormalclip_apply_lipstick_blush_step6', {
  lipsHit: { name: 'lipsHit', show: 'Symbol114', x: -1.7, y: -7.1, scaleX: 3.064 },
  bareLips: { ...dressed.lips!, role: 'lips', name: undefined, mode: 'single', behind: 'lips' },
  head: { show: 'tivvy_head_add_hair_blush_step6' },
});
clip('Symbol114', {
  layers: [touchable('M-7.6-6.5h15.3v17.1h-15.3z')],
  bounds: [-7.6, -6.5, 15.3, 17.1],
});
