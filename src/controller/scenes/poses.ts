// What Tivvy does when the child lets her wait among beautiful things. Each pose ends with expDone.
import type { Happening } from '../story.ts';

const poses = (...labels: string[]) => labels.map((label): Happening => ({ send: { tivvy: label } }));

export const waiting = poses(
  'fold_hand',
  'waiting',
  'meditation',
  'strech_body',
  'strech_hand',
  'waiting_frondisel_pose',
);
export const delighted = poses('very_nice', 'beautiful_exp');
export const poseSounds = ['hummSND', 'appreciateSND', 'yawnSND', 'perfectSND', 'superbSND'] as const;
