// The eyes of Tivvy's turned head, and its talking mouth. Each pair looks somewhere else.

import { alike } from '../../../album.ts';
import { aside, eyes, type Look } from '../../../characters/tivvys-eyes.ts';
import { clip } from '../../../symbols.ts';

/** To one side and to the other after the blink. */
const about: Look = {
  frames: 75,
  glances: { 16: -1.6, 19: -4, 29: -1.6, 32: -0.8, 42: 1.6, 46: 3.2, 57: 1.6, 60: 0 },
};
const searching = { 16: -1, 19: -3.5, 29: -1, 32: 1, 42: 3.5, 46: 5.7, 57: 3.3, 60: 0 };
const searchingFar = { ...searching, 29: 0, 32: 2, 42: 4.5, 46: 6.7, 57: 4.3 };

const looks: Readonly<Record<string, Look>> = {
  Btvyeye: {},
  Btvyeyeuser: {},
  Btvyeyecopy7: {},
  Btvyeyecopy: { gaze: [-3, 2] },
  Btvyeyecopy2: { gaze: [1.5, 1.9] },
  BtvyeyeNwatch: about,
  BtvyeyeTwatch: { ...about, brow: 'worried' },
  Btvyeyetensewwww: { frames: 75, glances: searching, brow: 'worried' },
  Btvyeyetens: { frames: 75, glances: searchingFar, brow: 'worried' },
  Btvyeyesobing: { brow: 'worried', tears: true },
  Btvyeyesob: { brow: 'worried', tears: true },
};
const blink = { 4: 'half', 7: 'shut', 10: 'open' } as const;
for (const [name, look] of Object.entries(looks)) clip(name, eyes({ blink, ...look }, aside));

/** A single eye about its pupil. */
const [far, near] = aside.map((socket) => [{ ...socket, x: 0, y: 0 }]);
clip('Eyebkink001', eyes({ blink }, far));
clip('Eyeblink002', eyes({ blink }, near));
clip('Eyebkinkwatch', eyes({ blink, ...about }, far));
clip('Eyeblinkwacth1', eyes({ blink, ...about }, near));

clip('leaps34lipsing', {
  frames: 42,
  pages: alike(
    { scale: 0.3, centred: true },
    { 0: '_21', 6: '_30', 11: '_64', 15: '_30', 20: '_21', 27: '_65', 32: '_30', 36: '_21' },
  ),
});

clip('turnedLipsSadTalking', {
  frames: 24,
  layers: [{ show: 'lipsSadTalking', mode: 'synched', scaleX: 0.6, scaleY: 0.8 }],
});

export const blanketOverLap = 'dfgdfg';
/** The blanket over her lap and legs. */
clip(blanketOverLap, { frames: 2, layers: [{ show: '_37', x: -94, y: -70, scale: 0.777 }] });
