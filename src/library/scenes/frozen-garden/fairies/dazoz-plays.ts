// Dazoz plays her piccolo, hovering: it calls the animals into the garden, and later Tivvy claps to it.
import type { Script } from '../../../../kit/plan.ts';
import { album } from '../../../album.ts';
import { acting, type Exact } from '../../../characters/acting.ts';
import { dazozFlying } from '../../../characters/fairies/dazoz.ts';
import { type Build, inStep, type Part } from '../../../characters/rig.ts';
import { clip } from '../../../symbols.ts';

// The hand on the keys, and the fingers that run over them

const half = (show: string) => ({ show, scale: 0.5 });
clip(
  'c_fingercopy4',
  album(33, {
    0: half('Bitmap177'),
    3: half('Bitmap178'),
    6: half('Bitmap179'),
    15: half('Bitmap180'),
    18: half('Bitmap181'),
    27: half('Bitmap178'),
    32: half('Bitmap182'),
  }),
);
clip('bpawcopy2', album(19, { 0: half('Bitmap184'), 6: half('Bitmap185'), 12: half('Bitmap186') }));

const hanging = ['skirt', 'leftLeg', 'leftThigh', 'rightLeg', 'rightThigh'].map((name): Part => {
  // The jleg clip has no body layer for these parts to ride, so that tie is dropped here; the
  // skirt layer in the build below rides the body and carries them all as one piece.
  const { rides, ...part } = dazozFlying[name]!;
  return part;
});
clip('jleg', { layers: hanging });

// Both hands are at the piccolo, whose far end points away from her mouth.

const { leftHand, rightHand, leftThigh, leftLeg, rightThigh, rightLeg, ...figure } = dazozFlying;
/**
 * A key keeps the place where it first stands, so leftForearm, named before the spread, comes
 * ahead of the figure, while mouth, eyes and skirt get new values without leaving their places in
 * it.
 */
const playing: Build = {
  notes: { show: 'music', x: -52.7, y: 18.6, scale: 2.255, skewX: 16.7, skewY: -163.3 },
  fingers: { show: 'c_fingercopy4', x: 26, y: 58, pivotX: 16, pivotY: 12, rides: 'leftHand', ...inStep() },
  leftHand: { show: 'bpawcopy2', x: 26, y: 58, pivotX: 17.5, pivotY: 24, rides: 'leftForearm', mode: 'synched' },
  leftForearm: figure.leftForearm!,
  rightHand: { show: 'hghg555', x: -34, y: 58, scale: 0.9, rides: 'rightForearm' },
  ...figure,
  mouth: { ...figure.mouth, show: 'jmouthwcopy' },
  eyes: { ...figure.eyes, show: 'laylaeyed' },
  skirt: { show: 'jleg', rides: 'body' },
};
/**
 * Moves both hands by the same amount, so they stay together on the piccolo: at(-1.5, -2) puts the
 * right one at -43.5, 4 and the left one at -25.5, -3.
 */
const at = (x: number, y: number) =>
  ({
    rightHand: { at: [-42 + x, 6 + y, -26] },
    leftHand: { at: [-24 + x, -1 + y, -30] },
  }) as const;
/**
 * Frame 24 repeats frame 0, so the round of 25 closes without a jump.
 */
const blows: Exact = {
  0: at(0, 0),
  12: { ...at(-1.5, -2), head: { turn: -3, x: -1, y: -1.5 }, body: { y: -3, turn: -2 }, mouth: { scale: 0.89 } },
  24: at(0, 0),
};
const plays = (name: string, script: Script) =>
  clip(name, () => acting(playing, { frames: 25, acts: [], exact: blows, scripts: { 24: script } }));

plays('L_normalplay', (_me, game) => {
  if (++game.loopCntL === 1) game.flyPiccoloDone();
});
// Two rounds only count. The third stops the clip and clears the counter before it tells the game.
plays('L_normalplaysymbol', (me, game) => {
  if (++game.loopCntL < 3) return;
  me.stop();
  game.loopCntL = 0;
  game.playPiccoloDone1();
});
