// Tivvy stands behind the flowers, dressed and made up, and is delighted with each new thing that she is given.

import { feels } from '../../../characters/feelings.ts';
import { type Move, type Moves, pose, sway } from '../../../characters/rig.ts';
import { breath, dressed } from '../../../characters/tivvy.ts';
import { goesOn } from '../../../scripts.ts';
import { clip, clips } from '../../../symbols.ts';

clips(
  ['bodyBabynormal1clip_after_makeup', 'bodyBabynormalclip_after_makeup', 'bodyBabynormalclip_after_makeupcopy'],
  () => ({
    layers: pose(dressed, { head: { show: 'Babyface1_all' } }, sway(12, 24, breath)),
  }),
);

// She turns what is new to us: the ring at her ear, the necklace, her hair.

const last = 24;

function shows(name: string, there: Move, back: Move) {
  const moves: Moves = {
    0: {},
    4: { head: { y: 3, ease: 1 }, dress: { y: 1.5 } },
    9: { head: there, dress: { y: -2 }, body: { y: -1.5, scaleY: 1.07 } },
    13: { head: back, dress: { y: -1 } },
    18: { head: there, dress: { y: -2 }, body: { y: -1.5, scaleY: 1.07 } },
    [last]: {},
  };
  clip(name, () => ({
    layers: pose(dressed, feels(dressed, 'delighted', 3), moves),
    scripts: {
      [last]: goesOn('normal'),
    },
  }));
}
shows('bodyBabynormal_look_at_necklace_step6', { turn: 2, y: -6 }, { turn: -2, y: -3 });
shows('bodyBabynormal_look_at_necklace_step6copy', { turn: -9, x: -4 }, { turn: 9, x: 4 });
shows('bodyBabynormal_look_at_necklace_step6copy2', { turn: 7, y: 4 }, { turn: -7, y: 4 });
