// Where Tivvy looks in the frozen garden: at the bubbles, at Vir, at Duvad, after her crown. Her eyes wear her make-up.

import type { Key, Plan } from '../../../../kit/plan.ts';
import { openMask } from '../../../characters/eyes.ts';
import { blinking, madeUpEyes } from '../../../characters/made-up-eyes.ts';
import { clip, clips } from '../../../symbols.ts';

/**
 * Frames of the blink: the open lid shows from 0 to 33, the half-closed one from 34, the shut one
 * from 37, and the open one again from 40 until the 42 frames of late run out. Each drawing goes
 * off on the frame where the next comes on, so the eye is never without a lid.
 */
const [half, shut, open] = [34, 37, 40];
const late = (plan: Plan): Plan => ({ ...plan, frames: 42 });
/** Whoever has just found something looks at it for long before she blinks. */
clips(
  ['Eyelid_qcopy2', 'Eyelid_qcopy3'],
  late(
    blinking('Mascara', [
      { name: 'lid1', show: 'juyuyu', on: [0, open], off: [half], sure: [0, open] },
      { name: 'lid2', show: 'eyel02', on: [half], off: [shut], sure: [half] },
      { name: 'lid3', show: 'eyel03', on: [shut], off: [open], sure: [shut] },
    ]),
  ),
);
// Switched on the same frames as the lids above; otherwise the liner would part from the lashes in
// the middle of a blink.
clips(
  ['Eyelinercopy2', 'Eyelinercopy3'],
  late(
    blinking('EyeLiner', [
      { name: 'liner1', show: 'eyeliner2', on: [0, open], off: [half], sure: [0, open] },
      { name: 'liner2', show: 'eyeliner3', on: [half], off: [shut], sure: [half] },
      { name: 'liner3', show: 'eyeliner4', y: 8.1, on: [shut], off: [open], sure: [shut] },
    ]),
  ),
);
// There is no drawing for the open eye, so no shadow shows before 34, nor from 40 on.
clips(
  ['eyeshadow21copy', 'eyeshadow21copy2'],
  late(
    blinking('EyeShadow', [
      { name: 'shadow1', show: 'eyes01', on: [half], off: [shut], sure: [half] },
      { name: 'shadow2', show: 'eyes02', on: [shut], off: [open], sure: [shut] },
    ]),
  ),
);

/** Lids that stay shut. */
const once = (plan: Plan): Plan => ({ ...plan, frames: 1 });
// One drawing, on at 0 and never off, in a clip of a single frame: there is nothing to open it
// again.
clips(
  ['Eyelid_qcopy4', 'Eyelid_qcopy5'],
  once(blinking('Mascara', [{ name: 'lid3', show: 'eyel03', on: [0], off: [], sure: [0] }])),
);
clip(
  'Eyelinercopy4',
  once(blinking('EyeLiner', [{ name: 'liner3', show: 'eyeliner4', y: 8.1, on: [0], off: [], sure: [0] }])),
);
clip(
  'eyeshadow21copy5',
  once(blinking('EyeShadow', [{ name: 'shadow2', show: 'eyes02', on: [0], off: [], sure: [0] }])),
);

const dips = { 4: 1.8, 6: 2.5, 10: 0 };
const looking = (gaze: readonly [number, number]) =>
  madeUpEyes({ named: true, gaze, dips, blinkShadow: 'eyeshadow21copy3' });
clip('Eyefrontblinkmcopy4', looking([5.8, -1.8]));
clip('Eyefrontblinkmcopy3', looking([-5.5, 0.3]));
clip('Eyefrontblinkm_look_at_up', looking([-3.7, -6.1]));
clip(
  'Eyefrontblinkmcopy2',
  madeUpEyes({ named: true, gaze: [-5.6, -2], brow: 'worried', blinkShadow: 'eyeshadow21copy3' }),
);

// Both pupils in one clip, so that follows can move the pair with the keys of a single layer.
clips(['Tween3', 'Tween4'], {
  layers: [
    { show: 'Symbol__G4', x: -24.8 },
    { show: 'Symbol__G4', x: 24.9 },
  ],
});
/** The same eyes with other lids, by the names of these. */
const wearing = (eyes: Plan, lids: Readonly<Record<string, string>>): Plan => ({
  ...eyes,
  layers: eyes.layers!.map((layer) => ({ ...layer, show: lids[layer.name ?? ''] ?? layer.show })),
});

// The lashes given here go to both eyes, and wearing then changes the right lid alone. The single
// frame has to come after the spread, or the length from madeUpEyes would win.
clip('Eyefrontblinkm_tense_closed', {
  ...wearing(
    madeUpEyes({
      named: true,
      brow: 'tense',
      gaze: [-5.5, 0.3],
      lashes: 'Eyelid_qcopy5',
      liner: 'Eyelinercopy4',
      blinkShadow: 'eyeshadow21copy5',
    }),
    { eyeLidR: 'Eyelid_qcopy4' },
  ),
  frames: 1,
});

/** Her gaze glides from one place to another, and rests there. */
function follows(frames: number, path: Readonly<Record<number, readonly [number, number]>>): Plan {
  const lashes = 'Eyelid_qcopy3';
  const eyes = madeUpEyes({
    frames,
    named: true,
    dips,
    lashes,
    liner: 'Eyelinercopy3',
    blinkShadow: 'eyeshadow21copy2',
  });
  // The index is taken before the pupils are filtered out. As it is that of the first of them,
  // nothing in front of it goes away, and the moving pair lands at the same depth between the
  // other layers.
  const pupil = eyes.layers!.findIndex(({ show }) => show === 'Symbol__G4');
  const keys = Object.fromEntries(Object.entries(path).map(([frame, [x, y]]): [string, Key] => [frame, { x, y }]));
  // The key at 0 also gives the layer its place to start from, so a path needs a frame 0.
  return {
    ...eyes,
    layers: eyes
      .layers!.filter(({ show }) => show !== 'Symbol__G4')
      .toSpliced(pupil, 0, { show: 'Tween3', mask: openMask, ...keys[0], keys }),
  };
}
// She has arrived by frame 25, at -2.9 and 11.7. The next clip rests at -2.7 and 11.3, so going
// over to it hardly moves her eyes.
clip('Eyefrontblinkmlookprop_bubble', follows(40, { 0: [-7.4, 9.1], 25: [-2.9, 11.7] }));
clip(
  'Eyefrontblinkmlookprop_bubble1',
  wearing(follows(40, { 0: [-2.7, 11.3] }), { EyelinerR: 'Eyelinercopy2', EyelinerL: 'Eyelinercopy2' }),
);
clip(
  'Eyefrontblinkmlook_picolo_music',
  wearing(follows(42, { 0: [0.7, 11.6], 25: [-7.8, 9] }), { eyeLidR: 'Eyelid_qcopy2', EyelinerR: 'Eyelinercopy2' }),
);
