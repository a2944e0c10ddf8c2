// The eyes of Tivvy's turned head, and its talking mouth. Eyes blink by themselves, and each pair looks somewhere else:
//
//   clip('Btvyeyecopy', eyes({ gaze: [-4.6, 3] }));   // down at what she holds

import type { Layer, Plan } from '../../../../kit/plan.ts';
import { inSocket, jumps, openings, type Steps } from '../../../characters/eyes.ts';
import { clip } from '../../../symbols.ts';

interface Eye {
  /** Its lids are three pictures: open, half closed and shut. Their pivot lies on the pupil. */
  lids: 'Left' | 'Right';
  pivotX: number;
  pivotY: number;
  scale: number;
  /** Where the pupil rests. */
  x: number;
  y: number;
  /** How wide it is; negative for the mirror image of the eye that the openings are drawn for. */
  across: number;
}
const far: Eye = { lids: 'Left', pivotX: 98, pivotY: 128, scale: 0.28, x: -28.6, y: 16.3, across: 0.78 };
const near: Eye = { lids: 'Right', pivotX: 90, pivotY: 138, scale: 0.29, x: 36.3, y: 15.9, across: -1.02 };

interface Look {
  /** How far the pupils lie from where they look ahead. */
  gaze?: readonly [x: number, y: number];
  /** After the blink they glance to one side and to the other: by frame, how far. */
  glance?: Steps;
  tense?: boolean;
  tears?: boolean;
}

// Every eye blinks on the same frames.
const [half, shut, open] = [4, 7, 10];

function eye({ lids, across, ...lid }: Eye, { gaze: [dx, dy] = [0, 0], glance = {}, tense, tears }: Look): Layer[] {
  const { x, y } = lid;
  const side = { scaleX: Math.min(1, Math.abs(across)), skewY: across < 0 ? 180 : 0 };
  const opening = (state: 'open' | 'half') => inSocket(openings[state], { x, y, across, down: 1.05 });
  // When she is tense, the inner ends of her brows rise.
  const brow = tense ? { show: 'browSteep', centred: true, scale: 0.42, y: y - 39 } : { show: 'Symbol4', y: y - 45 };
  const drops: Layer[] = [
    { show: 'tearRolls', x: x - 12 * across, y: 40, start: across < 0 ? 18 : 0, ...side },
    { show: 'sobingdrop', x, y: 33, ...side },
  ];
  return [
    ...(tears ? drops : []),
    {
      ...brow,
      ...side,
      ...(tense && { scaleX: side.scaleX * 0.42 }),
      x: x - 2 * across,
      keys: jumps({ [half]: 1.2, [shut]: 3.5, [open]: 0 }, (by) => ({ y: brow.y + by })),
    },
    {
      show: 'Symbol2',
      x: x + dx,
      y: y + dy,
      scaleX: side.scaleX,
      mask: { 0: opening('open'), [half]: opening('half'), [shut]: '', [open]: opening('open') },
      keys: jumps(glance, (by) => ({ x: x + dx + by })),
    },
    { show: `${lids}1`, ...lid, keys: { [half]: { on: false }, [open]: { on: true } } },
    { show: `${lids}2`, ...lid, from: half, to: shut - 1 },
    { show: `${lids}3`, ...lid, from: shut, to: open - 1 },
  ];
}

const eyes = (look: Look = {}, pair: readonly Eye[] = [far, near]): Plan => ({
  frames: look.glance ? 75 : 40,
  layers: pair.flatMap((each) => eye(each, look)),
});

const aside = [-7.6, -3.9] as const;
const toBothSides: Steps = { 16: -2.4, 19: -6, 29: -2.4, 32: -1.2, 42: 2.4, 46: 4.8, 57: 2.4, 60: 0 };
const searching: Steps = { 16: -1.6, 19: -5.2, 29: -1.6, 32: 1.6, 42: 5.2, 46: 8.6, 57: 5, 60: -0.2 };
const searchingFar: Steps = { ...searching, 29: -0.1, 32: 3.1, 42: 6.7, 46: 10.1, 57: 6.5 };

clip('Btvyeye', eyes());
clip('Btvyeyecopy7', eyes({ gaze: aside }));
clip('Btvyeyecopy', eyes({ gaze: [-4.6, 3] }));
clip('Btvyeyecopy2', eyes({ gaze: [2.3, 2.8] }));
clip('Btvyeyeuser', eyes({ gaze: [0.9, 0.2] }));
clip('BtvyeyeNwatch', eyes({ glance: toBothSides }));
clip('BtvyeyeTwatch', eyes({ glance: toBothSides, tense: true }));
clip('Btvyeyetensewwww', eyes({ gaze: aside, glance: searching, tense: true }));
clip('Btvyeyetens', eyes({ gaze: aside, glance: searchingFar, tense: true }));
clip('Btvyeyesobing', eyes({ gaze: aside, tense: true, tears: true }));
clip('Btvyeyesob', eyes({ tense: true, tears: true }));

/** A single eye about its pupil. */
const alone = { x: 0, y: 0 };
clip('Eyebkink001', eyes({}, [{ ...far, ...alone }]));
clip('Eyeblink002', eyes({}, [{ ...near, ...alone }]));
clip('Eyebkinkwatch', eyes({ glance: toBothSides }, [{ ...far, ...alone }]));
clip('Eyeblinkwacth1', eyes({ glance: toBothSides }, [{ ...near, ...alone }]));

const talking = (show: string, scale = 0.3): Layer => ({ show, scale, centred: true });
clip('leaps34lipsing', {
  frames: 42,
  pages: {
    0: talking('_21'),
    6: talking('_30', 0.33),
    11: talking('_64'),
    15: talking('_30', 0.26),
    20: talking('_21'),
    27: talking('_65'),
    32: talking('_30', 0.26),
    36: talking('_21'),
  },
});

clip('turnedLipsSadTalking', {
  frames: 24,
  layers: [{ show: 'lipsSadTalking', mode: 'synched', scaleX: 0.6, scaleY: 0.8 }],
});

/** The blanket over her lap and legs. */
clip('dfgdfg', { frames: 2, layers: [{ show: '_37', x: -94, y: -70, scale: 0.777 }] });
