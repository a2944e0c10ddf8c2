// The fairies who keep the screens company: each hovers on the spot, up and down in a time of her own.

import { dazozFlying } from '../characters/fairies/dazoz.ts';
import { vir } from '../characters/fairies/vir.ts';
import { zazor } from '../characters/fairies/zazor.ts';
import { pose, still, sway } from '../characters/rig.ts';
import { clip } from '../symbols.ts';

const { shadow, ...zazorInTheAir } = zazor;

clip('zazorInTheAir', () => ({
  layers: pose(
    zazorInTheAir,
    { mouth: still(1), leftHand: still(3), rightHand: still(3) },
    sway(20, 40, {
      head: { turn: 5 },
      leftArm: { turn: -24 },
      leftForearm: { turn: -70 },
      rightArm: { turn: 24 },
      rightForearm: { turn: 70 },
    }),
  ),
}));
clip('dazozInTheAir', () => ({ layers: pose(dazozFlying, {}, sway(20, 40, { head: { turn: 4 } })) }));
clip('virInTheAir', () => ({
  layers: pose(vir, {}, sway(20, 40, { head: { turn: 4 }, leftArm: { turn: -8 }, rightArm: { turn: 8 } })),
}));

const hovers = (name: string, fairy: string, frames: number) =>
  clip(name, {
    layers: [{ show: fairy, keys: { [frames / 2]: { y: -36, ease: 0.5 }, [frames]: { y: 0, ease: -0.5 } } }],
  });

hovers('hoveringZaveda', 'Zavedanormalcopy3', 120);
hovers('hoveringZazor', 'zazorInTheAir', 90);
hovers('hoveringDazoz', 'dazozInTheAir', 104);
hovers('hoveringVir', 'virInTheAir', 112);
