// Whoever worries about somebody else wears another face over her own. These are in no scene, and yet may be seen in each:
// controller/faces.ts puts them on.

import { clip } from '../symbols.ts';
import { mouths } from './fairies/mouths.ts';
import { still } from './figure.ts';

/** Eyes, a mouth, and one that speaks. */
export const worriedFaces: Readonly<Record<string, readonly [eyes: string, mouth: string, talks: string]>> = {
  tivvy: ['eyesSad', 'lipsPleading', 'lipsSadTalking'],
  'turned tivvy': ['eyesAsideSad', 'lipsAsideSad', 'turnedLipsSadTalking'],
  zaveda: ['Tivlyeyesad', 'zavedaLipsWorried', 'zavedaLipsTalkingSadly'],
  zazor: ['Tivlyeyesadcopy', 'zazorLipsWorried', 'zazorLipsTalkingSadly'],
  dazoz: ['laylaeye_tence', 'jmouth_sad', 'dazozLipsTalkingSadly'],
  zir: ['jaseye01_tence', 'j_lip_sad', 'zirLipsTalkingSadly'],
  duvad: ['kgirleyeswatchtense', 'duvadLipsWorried', 'duvadLipsTalkingSadly'],
  vir: ['vinagirleyeswatchtense', 'virLipsWorried', 'virLipsTalkingSadly'],
};

for (const [name, show, worries] of [
  ['zavedaLipsWorried', 'Tivlylips', mouths.zaveda.worried],
  ['zazorLipsWorried', 'zazorLips', mouths.zazor.worried],
  ['duvadLipsWorried', 'mokayla', mouths.duvad.worried],
  ['virLipsWorried', 'girllips', mouths.vir.sad],
] as const) {
  clip(name, { layers: [{ ...still(worries), show }] });
}
