// The six fairies on the win screen, each laughing in a rhythm of her own.
import { laughing } from '../characters/fairies/laughing.ts';
import type { Part } from '../characters/rig.ts';
import { clip, clips } from '../symbols.ts';

const shadow: Part = { show: 'shadoqw', x: -10.2, y: 135, behind: 'wings' };

clips(['ZavedaHappyyouwin', 'ZavedaHappycopy2'], () => laughing.zaveda(8));
clip('ZazorHappyyouwin', () => laughing.zazor(8));
clip('L_laughyouwin', () => laughing.dazoz(7, { shadow }));
clip('J_laughyouwin', () => laughing.zir(7, { shadow: { ...shadow, x: -12.1, y: 134.1 } }));
clips(['KAYLAhappy_without_crown_youwin', 'KAYLAhappy_without_crown_step7'], () => ({
  ...laughing.duvad(7),
  whole: true,
}));
clip('vinahappy', () => laughing.vir(6));

clip('MC_You_Win_Mai', {
  labels: { laugh: 0 },
  layers: [
    { show: 'vinahappy', x: 8.2, y: 3.1, scale: 0.705, skewY: 180 },
    { show: 'shadow000', x: 8.5, y: 96.7, scaleX: 0.404, scaleY: 0.496 },
  ],
});
