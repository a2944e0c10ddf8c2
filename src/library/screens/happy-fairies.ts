// The six fairies on the win screen, each laughing in a rhythm of her own.

import { shadows } from '../art/shadows.ts';
import { dazozWaits } from '../characters/fairies/dazoz.ts';
import { duvadWaits } from '../characters/fairies/duvad.ts';
import { virWaits } from '../characters/fairies/vir.ts';
import { zavedaWaits } from '../characters/fairies/zaveda.ts';
import { zazorWaits } from '../characters/fairies/zazor.ts';
import { zirWaits } from '../characters/fairies/zir.ts';
import type { Part } from '../characters/figure.ts';
import { clip, clips } from '../symbols.ts';

const shadow: Part = { show: shadows.fairy, x: -10.2, y: 135, behind: 'wings' };
const does = 'laughs';

clips(['ZavedaHappyyouwin', 'ZavedaHappycopy2'], zavedaWaits({ does, ticks: 16 }));
clip('ZazorHappyyouwin', zazorWaits({ does, ticks: 16 }));
clip('L_laughyouwin', dazozWaits({ does, ticks: 14, looks: { shadow } }));
clip('J_laughyouwin', zirWaits({ does, ticks: 14, looks: { shadow: { ...shadow, x: -12.1, y: 134.1 } } }));
clip('KAYLAhappy_without_crown_step7', duvadWaits({ does, ticks: 14, whole: true }));
/** Her other hand is on her belly: held out, it would be seen under Tivvy's arm. */
const besideTivvy = { rightArm: { turn: -6 }, rightForearm: { turn: -74 } };
clip('KAYLAhappy_without_crown_youwin', duvadWaits({ does, but: besideTivvy, ticks: 14, whole: true }));
clip('vinahappy', virWaits({ does, ticks: 12 }));

clip('MC_You_Win_Mai', {
  labels: { laugh: 0 },
  layers: [
    { show: 'vinahappy', x: 8.2, y: 3.1, scale: 0.705, skewY: 180 },
    { show: shadows.wide, x: 8.5, y: 96.7, scaleX: 0.404, scaleY: 0.496 },
  ],
});
