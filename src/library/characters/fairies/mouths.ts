// The fairies' mouths.
import { alike } from '../../album.ts';
import { clip } from '../../symbols.ts';
import { still } from '../figure.ts';

/** The frames of their shapes, so that a pose can ask for `mouths.vir.laughing`. */
const fromTheFront = { smiling: 0, beaming: 1, worried: 2, murmuring: 3, laughing: 5 };
const fromTheSide = { calm: 0, speaking: 1, laughing: 2, worried: 3 };
export const mouths = {
  zaveda: fromTheFront,
  zazor: fromTheFront,
  dazoz: fromTheSide,
  zir: fromTheSide,
  /** As long as she neither laughs nor worries. */
  zirTalking: { closed: 0, open: 5 },
  vir: { calm: 0, smiling: 1, speaking: 2, laughing: 3, sad: 4, warm: 5, hurt: 7 },
  virFront: { calm: 0, smiling: 1, worried: 2 },
  duvad: { smiling: 0, laughing: 1, worried: 3 },
};

/** Zaveda's and Zazor's: shapes to choose from by their frame, and a mouth that talks. */
const front = { x: 2.3, y: 0.4, scale: 0.3, centred: true };
const worried = { ...front, show: '_388', scale: 0.2 };
clip('Tivlylips', {
  pages: {
    ...alike(front, ['_209_1', '_211___h', null, '_215___h', null, 'zavedaLaughs', '_211___h']),
    2: worried,
  },
});
clip('zazorLips', {
  pages: alike(front, ['zazorSmiles', 'zazorBeams', 'zazorWorries', 'zazorMurmurs', null, 'zazorLaughs', 'zazorBeams']),
});
const says = (speaks: string, calls: string, beams: string, murmurs: string) => ({
  frames: 30,
  pages: alike(front, { 0: speaks, 5: calls, 9: beams, 13: speaks, 21: murmurs, 25: beams }),
});
clip('Tivlylipsing', says('_213___h', '_214___h', '_211___h', '_215___h'));
/** What she says is sad: the corners of her mouth stay down. */
clip('zavedaLipsTalkingSadly', {
  frames: 30,
  pages: {
    ...alike(front, { 0: 'zavedaMourns', 5: 'zavedaGrieves', 13: 'zavedaMourns', 21: 'zavedaGrieves' }),
    9: worried,
    25: worried,
  },
});
clip('zazorLipsTalking', says('zazorSpeaks', 'zazorCalls', 'zazorBeams', 'zazorMurmurs'));

/** For those who look to the side. */
const turned = { scale: 0.3, centred: true };
clip('dazozLips', { pages: alike(turned, ['_220', 'dazozSpeaks', 'dazozLaughs', 'dazozWorries']) });
clip('zirLips', { pages: alike(turned, ['_617', '_618', 'zirLaughs', 'zirWorries']) });
const sad = (show: string) => [{ ...still(fromTheSide.worried), show }];
clip('jmouth_sad', { layers: sad('dazozLips'), bounds: [-14.2, -4.3, 24.6, 11.8] });
clip('j_lip_sad', { layers: sad('zirLips'), bounds: [-13.3, -4.8, 24.6, 13.3] });
const closed = { show: '_617', x: -11, y: -5, scale: 0.3 };
const open = { show: '_618', x: -12.5, y: -8.6, scale: 0.3 };
clip('j_lip_diloge', { pages: { 0: closed, 5: open, 10: closed, 15: open, 20: closed } });

/** Vir's from the side. */
const virs = { x: -0.4, y: 1.7, scale: 0.3, centred: true };
clip('girllips', {
  pages: {
    ...alike(virs, ['_605', '_612', '_602', '_606', null, 'virSmiles', null, '_608']),
    4: { show: '_230', x: -16, y: -5, scale: 0.3 },
  },
});
clip('girllipsing', {
  frames: 32,
  pages: alike(virs, { 0: '_605', 4: '_612', 8: '_605', 16: '_602', 20: '_605', 24: '_606', 28: '_605' }),
});

/** Duvad's. */
const small = { x: -1.5, y: 1, scale: 0.3, centred: true };
clip('mokayla', {
  frames: 30,
  pages: { ...alike(small, ['_583', '_201', null]), 3: { ...small, show: '_631', scale: 0.2 }, 4: null },
});

/** How they say something sad, or anything while they worry about somebody else. */
for (const [name, look, worries, grieves] of [
  ['zazorLipsTalkingSadly', front, 'zazorWorries', 'zazorGrieves'],
  ['dazozLipsTalkingSadly', turned, 'dazozWorries', 'dazozGrieves'],
  ['zirLipsTalkingSadly', turned, 'zirWorries', 'zirGrieves'],
  ['duvadLipsTalkingSadly', small, '_631', 'duvadGrieves'],
  ['virLipsTalkingSadly', virs, '_608', 'virGrieves'],
] as const) {
  const shut = { ...look, show: worries, ...(worries === '_631' && { scale: 0.2 }) };
  const open = { ...look, show: grieves };
  clip(name, { frames: 30, pages: { 0: open, 4: shut, 9: open, 13: shut, 19: open, 25: shut } });
}
