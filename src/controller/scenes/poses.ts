// What Tivvy does when the child lets her wait among beautiful things. Each pose ends with expDone.
import type { Happening, Play } from '../story.ts';

const poses = (...labels: string[]) => labels.map((label): Happening => ({ send: { tivvy: label } }));

export const waiting = poses(
  'fold_hand',
  'waiting',
  'meditation',
  'strech_body',
  'strech_hand',
  'waiting_frondisel_pose',
);
/** The next one comes when she has stood for a while, not while she is still at the last one. */
export const isAtRest = (level: Play) => /^normal1?$/i.test(level.find('tivvy')?.label ?? '');
export const delighted = poses('very_nice', 'beautiful_exp');
export const poseSounds = ['hummSND', 'appreciateSND', 'yawnSND', 'perfectSND', 'superbSND'] as const;
