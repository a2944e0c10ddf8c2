// Duvad sleeps in the ice until the finale, her hands on her heart. Only her crown glints.
import { fades } from '../../keys.ts';
import { clip } from '../../symbols.ts';
import { duvadEyes } from './duvad.ts';
import { fairyEyes } from './eyes.ts';

fairyEyes('kgirleyescopy10', duvadEyes, {
  worried: true,
  frames: 80,
  glances: { 23: -1.4, 24: -2.4, 38: -0.8, 39: 0, 51: 2.2, 52: 3.6, 67: 2.2 },
});

/** She is larger in the ice than alive. */
export const inIce = { x: -11.7, y: 12.1, scaleX: 1.323, scaleY: 1.37 };

/** All of her, where she lies about the middle of the ice. */
export const ofIce = { show: 'Bitmap365', x: -91, y: -154, scale: 0.5 };

clip('crownn', {
  frames: 30,
  layers: [
    { show: 'ghjghjgjj', x: -10.3, y: -11.6 },
    { show: 'Symbol144', x: -10.1, y: -11.6, ...fades({ 0: 0, 11: 1, 22: 0 }) },
    { show: 'Symbol145', x: 1.1, y: 0.1, ...fades({ 0: 0, 11: 0.859, 22: 0 }) },
    { show: 'cronnnnn' },
  ],
});

clip('HEADKAYLA_1', { layers: [{ show: 'crownn', x: 0.7, y: -40.2 }] });

/** Her crown, on her head in the ice. */
const crownInIce = {
  show: 'HEADKAYLA_1',
  x: -21.5,
  y: -74.5,
  scaleX: 1.2,
  scaleY: 1.24,
  turn: -8,
  pivotX: -0.1,
};

export const frozenFairy = 'trttrt';
clip(frozenFairy, {
  layers: [{ show: 'yuuyuyuyee', y: 4.1 }, crownInIce, ofIce],
});
