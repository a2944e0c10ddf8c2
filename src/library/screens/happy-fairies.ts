// The six fairies on the win screen, each laughing in a rhythm of her own.
import { dazoz } from '../characters/fairies/dazoz.ts';
import { duvad } from '../characters/fairies/duvad.ts';
import { feelings, laughing as laughingLips } from '../characters/fairies/mouths.ts';
import { zaveda } from '../characters/fairies/zaveda.ts';
import { zazor } from '../characters/fairies/zazor.ts';
import { zir } from '../characters/fairies/zir.ts';
import { type Build, type Move, type Part, pose, still, sway } from '../characters/rig.ts';
import { clip, clips } from '../symbols.ts';

type Moved = Readonly<Record<string, Move>>;

/** Up to the `middle` frame and back. */
const laughing = (fairy: Build, middle: number, changes: Readonly<Record<string, Part>>, moved: Moved) => () => ({
  layers: pose(fairy, changes, sway(middle, 2 * middle, moved)),
});

/** From the front, she also spreads her arms a little. */
const fromTheFront: Moved = {
  face: { turn: 4.5, y: -1 },
  body: { y: -0.8, scaleY: 1.01 },
  leftArm: { turn: -1.7, y: -1 },
  rightArm: { turn: 1.7, y: -1 },
};
/** From the side, her far arm stays closer to her. */
const fromTheSide = (lean: number): Moved => ({
  face: { turn: lean, y: -1.6, scaleY: 1.01 },
  body: { y: -0.6, scaleY: 1.01 },
  arm: { turn: 1.2, y: -0.8 },
  farArm: { turn: -0.9, y: -0.8 },
});

clips(
  ['ZavedaHappyyouwin', 'ZavedaHappycopy2'],
  laughing(
    zaveda,
    8,
    { eyes: { show: 'zavedaLaughingEyes' }, mouth: { ...still(laughingLips), x: -4.8, y: -43.8, turn: -1.3 } },
    fromTheFront,
  ),
);
clip(
  'ZazorHappyyouwin',
  laughing(zazor, 8, { eyes: { show: 'zazorLaughingEyes' }, mouth: still(laughingLips) }, fromTheFront),
);

const onTheGround: Part = { show: 'shadoqw', x: -10.2, y: 135, behind: 'wings' };
clip(
  'L_laughyouwin',
  laughing(
    dazoz,
    7,
    {
      eyes: { show: 'dazozLaughingEyes' },
      mouth: { show: 'dazozLips', ...still(feelings.laughing) },
      shadow: onTheGround,
    },
    fromTheSide(2.4),
  ),
);
clip(
  'J_laughyouwin',
  laughing(
    zir,
    7,
    {
      eyes: { show: 'zirLaughingEyes' },
      mouth: { show: 'zirLips', ...still(feelings.laughing) },
      shadow: { ...onTheGround, x: -12.1, y: 134.1 },
    },
    fromTheSide(3.7),
  ),
);

clips(['KAYLAhappy_without_crown_youwin', 'KAYLAhappy_without_crown_step7'], () => ({
  ...laughing(
    duvad,
    7,
    { eyes: { show: 'duvadLaughingEyes' }, mouth: still(1) },
    { head: { turn: 2.2, y: -1 }, arm: { turn: 1.7 }, farArm: { turn: -1.2 } },
  )(),
  whole: true,
}));

clip('MC_You_Win_Mai', {
  labels: { laugh: 0 },
  layers: [
    { show: 'vinahappy', x: 8.2, y: 3.1, scale: 0.705, skewY: 180 },
    { show: 'shadow000', x: 8.5, y: 96.7, scaleX: 0.404, scaleY: 0.496 },
  ],
});
