// The small parts that only Tivvy in the sky has.
//
// There are two of her, one for each side of the clouds, and each has parts and clips of her own names. What one of them
// does, the other can do too: `forBoth` enters a clip for both of them, and the table below says whose parts are whose.

import type { Album } from '../../../album.ts';
import { about } from '../../../characters/pairs-of-eyes.ts';
import { eyes } from '../../../characters/tivvys-eyes.ts';
import { stopHere } from '../../../scripts.ts';
import { clip, clips, sameAs } from '../../../symbols.ts';

/** Her double's clip has the bare name, her own ends in _1. */
export const forBoth = (name: string, plan: Album | (() => Album)) => clips([`${name}_1`, name], plan);

forBoth('Eyefrontblinkcopy3', eyes({ gaze: [5.8, -5.5] }));

/** She searches the sky below her. */
forBoth('Babyst4happy1down', eyes({ ...about, gaze: [0, 4] }));

// A mouth, palms and a leg that she can put on; whoever shows her as the library names her finds them here.
forBoth('QDlips', {
  frames: 17,
  pages: { 0: null, 7: { show: '_175', x: -42, y: -18, scale: 0.449 }, 8: null },
  bounds: [-22, -12.1, 45.9, 19.2],
});
forBoth('QDpam', { frames: 38, pages: { 0: null, 32: { show: '_176', x: -12, y: -15, scale: 0.2 }, 33: null } });
forBoth('QDhand1copy2', { frames: 4, pages: [{ show: '_7', x: -13, y: -27, scale: 0.3 }, null] });
clip('B_leg3', { pages: [null, { show: '_153', x: -6, y: -8, scale: 0.3 }, null], scripts: { 1: stopHere } });

const doubles: Readonly<Record<string, string>> = {
  Eyefrontblink_1: 'Eyefrontblink',
  Eyefrontblinkd1_1: 'Eyefrontblinkd1',
  Eyefrontblinkcopy_1: 'Eyefrontblinkcopy',
  Eyefrontblinkcopy2_1: 'Eyefrontblinkcopy2',
  Eyefrontblinkcopy8_1: 'Eyefrontblinkcopy8',
  Babyst4happy1: 'Babyst4happy1_1',
  Babyst4happyteennss: 'Babyst4happyteennss_1',
  QDeyesob: 'QDeyesob_1',
  QDteardrop: 'QDteardrop_1',
  Babymouth01: 'Babymouth01_1',
  Babymouth01lipsyn: 'Babymouth01lipsyn_1',
  hand1_1: 'hand1',
  c_finger1copy: 'c_finger1_1',
  B_leg1copy2: 'B_leg1copy2_1',
  B_leg2copy2: 'B_leg2copy2_1',
  swimdressN_1: 'swimdressN',
  swimdressbelt_1: 'swimdressbelt',
  bodyBabynormalclipcopy4: 'bodyBabynormalclipcopy4_1',
};
for (const [double, original] of Object.entries(doubles)) clip(double, sameAs(original));
