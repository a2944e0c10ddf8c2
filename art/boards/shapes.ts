// Every shared shape once, to choose from.
import type { Boards, Part } from '../boards.ts';
import { at, fill, form, inPoints, picture } from '../drawing.ts';
import * as palette from '../palette.ts';
import { bow } from '../shapes/dress.ts';
import { eye, pupil } from '../shapes/eyes.ts';
import { frontHead, turnedHead } from '../shapes/face.ts';
import { backHair, topHair } from '../shapes/hair.ts';
import { mouth } from '../shapes/mouths.ts';
import { cloud, cloudWhite, crown, flower, heart, leaf, sparkle, star, wing } from '../shapes/nature.ts';

const { tivvy, zaveda, zazor, dazoz, zir, duvad, vir, gold } = palette;

/** Shapes that spread `reach` points around (0, 0), at a place of the board. */
const show = (x: number, y: number, reach: number, ...shapes: string[]): Part => [
  picture(reach * 2, reach * 2, inPoints(1, [reach, reach], ...shapes)),
  { x, y, pivotX: reach, pivotY: reach },
];

const face = (iris: readonly [string, string, string], lash: string) =>
  [-1, 1]
    .map((side) => at(36 * side, 38, { scale: [-side, 1] }, eye('open', lash)) + at(35 * side, 38, pupil(iris)))
    .join('') + at(0, 80, mouth('smile'));

const turned = (x: number, wide: number) =>
  at(x, 4, { scale: [0.7 * wide, 0.72] }, eye('open', tivvy.hair[3]), at(-2, 0, pupil(tivvy.iris)));

const wings = [zaveda, zazor, dazoz, zir, duvad].map(({ wings }, i) => show(60 + i * 100, 330, 90, wing(wings!)));

export default {
  shapes: {
    width: 760,
    height: 520,
    ground: '#eef6ff',
    parts: [
      show(
        110,
        125,
        130,
        backHair(zaveda.hair, 110),
        frontHead(),
        topHair(zaveda.hair, zaveda.gloss, 'parted'),
        face(zaveda.iris, '#4a2412'),
      ),
      show(
        320,
        125,
        130,
        backHair(dazoz.hair, 70),
        frontHead(),
        topHair(dazoz.hair, dazoz.gloss, 'straight'),
        face(dazoz.iris, '#2a1440'),
      ),
      show(530, 125, 130, backHair(vir.hair, 60), frontHead(), topHair(vir.hair, vir.gloss), face(vir.iris, '#23406b')),
      show(690, 125, 80, turnedHead(), turned(-36, 0.72), turned(4, 1), at(-22, 39, { scale: 0.7 }, mouth('smile'))),
      ...wings,
      show(590, 300, 60, flower(26, zazor.dress, 5)),
      show(650, 300, 60, flower(22, tivvy.dress, 6)),
      show(710, 300, 60, flower(12, ['#fff', '#fff', '#e6dcff', '#a79bd6'], 8)),
      show(590, 390, 60, leaf(44, 20, zaveda.dress)),
      show(630, 390, 60, leaf(22, 11, zaveda.dress)),
      show(680, 370, 40, form(heart(36), tivvy.dress)),
      show(725, 370, 40, form(star(18), gold)),
      show(80, 460, 60, crown()),
      show(170, 460, 60, crown(vir.dress, ['#58b7ec', '#ffffff'])),
      show(260, 440, 60, bow(palette.dresses[0]!.trim, gold)),
      show(330, 440, 40, sparkle(20)),
      show(460, 450, 90, fill(cloud(150, 80), cloudWhite)),
      show(630, 450, 90, form(cloud(130, 70), ['#ffffff', '#ffffff', '#dcebff', '#8fb2dc'])),
    ],
  },
} satisfies Boards;
